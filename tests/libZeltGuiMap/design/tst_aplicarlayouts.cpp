// The command "Aplicar layouts" stores the positions that the layouts of a form give to its controls. Random
// forms must look and work the same afterwards.
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "design/canvas/vcctrlbase.h"
#include "design/canvas/vcformulario.h"
#include "design/views/vcmapformularioeditview.h"
#include "design/vcmapformulariocontroles.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include "shell/vcapplicationmap.h"
#include <QRandomGenerator>
#include <QUndoStack>
#include <QtTest>

using Layout = EMITipoLayout;
using Tipo = EMITipoControl;

// Draws a form as a developer does: rows, columns and grids of controls, some of them in
// boxes and layouts that contain more.
class FormularioAlAzar
{
public:
    // The whole form follows from the seed, so a seed named in a failure rebuilds the same form.
    // Each random number depends on those drawn before it: an additional draw anywhere changes the
    // forms of all seeds.
    FormularioAlAzar(VCMapObjeto *pFormulario, quint32 nSemilla) : m_pFormulario(pFormulario), m_azar(nSemilla)
    {
        SetAnchoFormulario(pFormulario, 900);
        SetAltoFormulario(pFormulario, 700);
        const Layout eLayout = UnLayout();
        SetTipoLayoutFormulario(pFormulario, eLayout);
        SetEspaciadoFormulario(pFormulario, Menor(3) - 1);
        // Leaves a margin of 10 on each side, so the controls are drawn within 880 x 680.
        Llena(QRect(0, 0, 900, 700).adjusted(10, 10, -10, -10), eLayout, 0);
        auto &controles = *pFormulario->GetSublista(EMITipoMapObjeto::Control);
        // Makes one move for every three controls: with 30 controls, 10 moves. The rectangles stay
        // as they are; only the order in the list changes.
        for (int i = 0; i < controles.size() / 3; i++)           // changes the order of some controls, as boxes are often drawn last
            pFormulario->MoverObjeto(EMITipoMapObjeto::Control, Menor(controles.size()), Menor(controles.size()));
    }

private:
    // Returns a number from 0 to n - 1, so n must be greater than 0.
    int Menor(int n) { return int(m_azar.bounded(n)); }
    // Gives the enumeration values 1 to 3; the value 0 is never drawn.
    Layout UnLayout() { return Layout(1 + Menor(3)); }

    VCMapObjeto *Control(Tipo eTipo, QRect const &rect, Layout eLayout = Layout::Ninguno)
    {
        VCMapObjeto *pControl = m_pFormulario->NewObjeto(EMITipoMapObjeto::Control);
        SetTipoControl(pControl, eTipo);
        SetRectControl(pControl, rect);
        SetTipoLayoutControl(pControl, eLayout);
        SetAnchoEnLayoutControl(pControl, EMITipoRedimensionEnLayoutControl(Menor(3)));
        SetAltoEnLayoutControl(pControl, EMITipoRedimensionEnLayoutControl(Menor(3)));
        SetEspaciadoControl(pControl, Menor(3) - 1);
        return pControl;
    }

    // Divides the rectangle into equal cells and has Pon fill each of them. The two call each
    // other, and nNivel counts how many containers are around.
    void Llena(QRect const &en, Layout eLayout, int nNivel)
    {
        // A vertical layout gets one column and a horizontal one a single row; only a grid has
        // several of both. There is at least one part, so the divisions below never divide by
        // zero.
        const int nPartes = 1 + Menor(3), nColumnas = eLayout == Layout::Vertical ? 1 : nPartes;
        const int nFilas = eLayout == Layout::Horizontal ? 1 : eLayout == Layout::Vertical ? nPartes : 1 + Menor(3);
        // Whole numbers, so a few units may stay free at the right and at the bottom: 880 in three
        // columns gives cells of 293. After the adjustment by 2 on each side, neighbours stand 4
        // apart.
        const QSize celda(en.width() / nColumnas, en.height() / nFilas);
        for (int y = 0; y < nFilas; y++) {
            for (int x = 0; x < nColumnas; x++)
                Pon(QRect(en.topLeft() + QPoint(x * celda.width(), y * celda.height()), celda).adjusted(2, 2, -2, -2), eLayout, nNivel);
        }
    }

    // Puts into one cell either a container, which it fills through Llena, or a single control.
    void Pon(QRect const &en, Layout eDeFuera, int nNivel)
    {
        static constexpr Tipo aeTipos[] = {Tipo::TextoEstatico, Tipo::EdicionAlfabetica, Tipo::ComboBox, Tipo::CajaDeTexto, Tipo::Calendario,
            Tipo::Boton, Tipo::ObjetoDibujo, Tipo::Dibujo, Tipo::EdicionFormula, Tipo::CajaDeFormularios, Tipo::BotonDeCheck, Tipo::VistaDeDatos,
            Tipo::EdicionSendaDeFichero, Tipo::Splitter, Tipo::SeparadorDeFormularios, Tipo::PilaDeFormularios, Tipo::Reloj, Tipo::Manometro,
            Tipo::Termometro, Tipo::Deslizador, Tipo::Dial, Tipo::ListBox, Tipo::BarraDeProgreso, Tipo::EdicionNumerica, Tipo::EdicionFecha,
            Tipo::CajaDeTextoEnriquecido, Tipo::Rueda, Tipo::ImagenSvg, Tipo::MenuArbolado, Tipo::TreeWidget, Tipo::NombreDeCampo,
            Tipo::BotonDeRadio, Tipo::VisorHTML, Tipo::Espaciador};
        const QRect dentro = en.adjusted(6, 10, -6, -6);
        // The recursion ends here: from level 3 on, or where there is too little room, the answer
        // is 7, a single control. Otherwise 0 is a layout, 1 a group box with its own layout, 2
        // and 3 a group box around a layout, and 4 to 7 a single control.
        const int nQue = nNivel < 3 && dentro.width() > 60 && dentro.height() > 40 ? Menor(8) : 7;
        const Layout eLayout = UnLayout();
        if (nQue == 0) {
            Control(Tipo::Layout, en, eLayout);
            // The contents are drawn 1 further in, so that they lie strictly inside the layout,
            // whose place in the hierarchy follows from its rectangle.
            Llena(en.adjusted(1, 1, -1, -1), eLayout, nNivel + 1);
        } else if (nQue == 1) {
            Control(Tipo::CajaDeGrupo, en, eLayout);
            Llena(dentro, eLayout, nNivel + 1);
        } else if (nQue <= 3) {                                  // a group box takes the layout that is drawn inside it
            // With 2 the box has no layout of its own; with 3 it has one in addition to the layout
            // drawn inside it.
            Control(Tipo::CajaDeGrupo, en, nQue == 2 ? Layout::Ninguno : UnLayout());
            Control(Tipo::Layout, dentro, eLayout);
            Llena(dentro.adjusted(1, 1, -1, -1), eLayout, nNivel + 1);
        } else {
            // The comparison counts as 1 inside a grid, which takes the last type out of the draw.
            // The spacer must therefore remain the last element of aeTipos.
            const int nTipos = int(std::size(aeTipos)) - (eDeFuera == Layout::Grid);             // the last one is the spacer
            const Tipo eTipo = aeTipos[Menor(nTipos)];
            // The size is 40 to 339 by 18 to 77, but never larger than the cell, so single
            // controls don't overlap.
            VCMapObjeto *pControl = Control(eTipo, QRect(en.topLeft(), en.size().boundedTo({40 + Menor(300), 18 + Menor(60)})));
            SetTipoEspaciadorControl(pControl, EMITipoEspaciadorControl(Menor(2)));
        }
    }

    VCMapObjeto *m_pFormulario;
    QRandomGenerator m_azar;
};

// Compares each random form before and after the command in two ways: by the hierarchy of its
// layouts, written as text, and by the places of the widgets in a real view.
class tst_AplicarLayouts : public QObject
{
    Q_OBJECT
    VCApplicationMap m_app {"Prueba"};

    // Writes the hierarchy as ID(CHILD CHILD) and counts in "veces" how often each control is met.
    // Only the first meeting is followed, so a control that stood inside itself couldn't cause
    // endless recursion, but would show in its count.
    static QString Arbol(VCMapObjeto const *pObjeto, VCMapFormularioControles::Jerarquia const &jerarquia, QMap<VCMapObjeto const *, int> &veces)
    {
        QStringList aszHijos;
        for (VCMapObjeto const *pHijo : jerarquia.value(pObjeto)) {
            if (veces[pHijo]++ == 0)
                aszHijos += Arbol(pHijo, jerarquia, veces);
        }
        return pObjeto->GetIdentificador().GetTexto() + (aszHijos.isEmpty() ? QString() : '(' + aszHijos.join(' ') + ')');
    }
    // Returns the rectangle of each control that has a widget, under its identifier. Positions are
    // mapped to the form, because a widget in a group box has its position relative to that box.
    static QMap<QString, QRect> Vistos(VCMapObjeto *pFormulario, QSize const &size)
    {
        QWidget ventana;                                         // a form that is itself a window has other margins
        VCFormulario *pVista = VCFormulario::CreaVista(pFormulario, &ventana);
        // Both views get the same size, as the layouts would otherwise distribute a different
        // space and the rectangles couldn't be compared.
        pVista->resize(size);
        ventana.show();
        pVista->AsientaLayouts();
        QMap<QString, QRect> rects;
        for (VCCtrlBase const *pControl : pVista->GetControles()) {
            if (QWidget const *pWidget = pControl->GetWidget())
                rects.insert(pControl->GetMapObjeto()->GetIdentificador().GetTexto(), QRect(pWidget->mapTo(pVista, QPoint()), pWidget->size()));
        }
        return rects;
    }

private slots:
    void nadaSeMueveNiCambiaDeSitio()
    {
        // Defects are collected and reported together at the end, each with its seed, so one run
        // shows every form that fails.
        QStringList aszDefectos;
        for (int nSemilla = 0; nSemilla < 150; nSemilla++) {
            SolucionPrueba solucion;
            VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario);
            const FormularioAlAzar azar(pFormulario, quint32(nSemilla));
            // Runs before and after the command, so it is checked both times that each control
            // stands in the hierarchy exactly once. A control that was left out has the count 0.
            const auto arbol = [&] {
                VCMapFormularioControles::Jerarquia jerarquia;
                VCMapFormularioControles().CalculaJerarquiaLayoutsMOFormulario(pFormulario, jerarquia);
                QMap<VCMapObjeto const *, int> veces;
                const QString szArbol = Arbol(pFormulario, jerarquia, veces);
                for (VCMapObjeto const *pControl : *pFormulario->GetSublista(EMITipoMapObjeto::Control)) {
                    if (veces.value(pControl) != 1)
                        aszDefectos += QString("%1: %2 stands %3 times").arg(nSemilla).arg(pControl->GetIdentificador().GetTexto()).arg(veces.value(pControl));
                }
                return szArbol;
            };
            const QString szAntes = arbol();
            VCMapFormularioEditView vista(pFormulario);
            vista.show();
            for (VCMapObjeto *pControl : *pFormulario->GetSublista(EMITipoMapObjeto::Control)) {
                if (GetTipoControl(pControl) == Tipo::Layout)
                    vista.SelectMapObjeto(pControl);                 // dragging it would also move the controls inside
            }
            // Receives the size that the layouts need, taken before the command changes any stored
            // position.
            QSize size;
            {
                QWidget ventana;
                VCFormulario prueba(&ventana);
                prueba.SetMapObjetoContenedor(pFormulario);
                prueba.CalculaRectsLayouts(size);
            }
            // Must be taken before the command runs, since a view built later would already show
            // the new positions.
            const QMap<QString, QRect> antes = Vistos(pFormulario, size);
            vista.OnAplicarLayouts();
            const QString szDespues = arbol();
            const QMap<QString, QRect> despues = Vistos(pFormulario, size);
            if (szAntes != szDespues)
                aszDefectos += QString("%1: %2\n      %3").arg(nSemilla).arg(szAntes, szDespues);
            for (auto it = antes.begin(); it != antes.end(); ++it) {
                const QRect ahora = despues.value(it.key());
                // Comparing both corners finds changes of size as well: a control that stays in
                // place but grows by 5 in width has 0 at the start and 5 at the end.
                const QPoint inicio = ahora.topLeft() - it->topLeft(), fin = ahora.bottomRight() - it->bottomRight();
                // Differences of up to 2 in total are accepted for each corner: (1, 1) passes, (2,
                // 1) doesn't. One control for each form is enough for the report.
                if (qMax(inicio.manhattanLength(), fin.manhattanLength()) > 2) {
                    QString szTexto;
                    QDebug(&szTexto) << nSemilla << it.key() << *it << ahora;
                    aszDefectos += szTexto;
                    break;
                }
            }
            // After the first run the stored positions already are those of the layouts. A second
            // run must find nothing to do and add no step to the undo stack.
            const int nPasos = vista.GetUndoStack()->count();
            vista.OnAplicarLayouts();
            if (vista.GetUndoStack()->count() != nPasos)
                aszDefectos += QString("%1: given twice it moves something").arg(nSemilla);
        }
        QVERIFY2(aszDefectos.isEmpty(), qPrintable(aszDefectos.join("\n")));
    }
};

QTEST_MAIN(tst_AplicarLayouts)
#include "tst_aplicarlayouts.moc"
