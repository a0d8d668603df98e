/*
 * Checks how the rectangles and properties of a form's controls become Qt layouts. The first tests
 * compute only the hierarchy and compare it as text; the next ones create real layouts and look at
 * cells, stretch, margins and parents; the last one checks colours, borders and icon sizes. For
 * the creation of layouts, the list of widgets must have the order of the form's controls, with a
 * null pointer for each layout or spacer. The layout is then set on a window, which takes
 * ownership of the widgets.
 */
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "design/vcmapformulariocontroles.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include <QBoxLayout>
#include <QGridLayout>
#include <QGroupBox>
#include <QLineEdit>
#include <QPushButton>
#include <QStyle>
#include <QtTest>

using Layout = EMITipoLayout;
using Tipo = EMITipoControl;
// Lets the enumeration be a column of test data, for addColumn and QFETCH.
Q_DECLARE_METATYPE(Layout)

class tst_LayoutsFormulario : public QObject
{
    Q_OBJECT
    static VCMapObjeto *Control(VCMapObjeto *pFormulario, const char *pszID, Tipo eTipo, QRect const &rect, Layout eLayout = Layout::Ninguno)
    {
        // The order of the calls is the order in the form's list, which the tests rely on for ties
        // and for matching widgets to controls.
        VCMapObjeto *pControl = pFormulario->NewObjeto(EMITipoMapObjeto::Control);
        pControl->SetIdentificador(VCIdentificadorPrimario(pszID), true);
        SetTipoControl(pControl, eTipo);
        SetRectControl(pControl, rect);
        SetTipoLayoutControl(pControl, eLayout);
        return pControl;
    }
    static VCMapObjeto *Formulario(SolucionPrueba &solucion, Layout eLayout)
    {
        VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario);
        SetTipoLayoutFormulario(pFormulario, eLayout);
        return pFormulario;
    }
    // Returns the hierarchy below the form, as CONTAINER(CHILD CHILD).
    static QString Arbol(VCMapObjeto const *pObjeto, VCMapFormularioControles::Jerarquia const &jerarquia)
    {
        QStringList aszHijos;
        for (VCMapObjeto const *pHijo : jerarquia.value(pObjeto))
            aszHijos += Arbol(pHijo, jerarquia);
        // The form gets no name, so the text of a whole form begins with its bracket. Brackets
        // depend on being a key of the hierarchy: a container that is a key but has no children
        // would read as X().
        const QString szID = pObjeto->GetTipo() == EMITipoMapObjeto::Formulario ? QString() : pObjeto->GetIdentificador().GetTexto();
        return jerarquia.contains(pObjeto) ? szID + '(' + aszHijos.join(' ') + ')' : szID;
    }
    static QString Arbol(VCMapObjeto const *pFormulario)
    {
        VCMapFormularioControles::Jerarquia jerarquia;
        // The text "false" stands for a form without a hierarchy, which keeps it distinct from an
        // empty one.
        return VCMapFormularioControles().CalculaJerarquiaLayoutsMOFormulario(pFormulario, jerarquia) ? Arbol(pFormulario, jerarquia) : "false";
    }

private slots:
    void orden_data()
    {
        QTest::addColumn<Layout>("layout");
        QTest::addColumn<QList<QPoint>>("lugares");
        QTest::addColumn<QString>("orden");
        using Puntos = QList<QPoint>;
        // The controls are A, B, C and D in the order of the points. B and D both have X = 10 and
        // stay in the order of the list, although D is higher up.
        QTest::newRow("by X, equals as they are listed") << Layout::Horizontal << Puntos {{200, 0}, {10, 90}, {100, 0}, {10, 5}} << "(B D C A)";
        QTest::newRow("by Y") << Layout::Vertical << Puntos {{200, 50}, {10, 90}, {100, 0}, {10, 5}} << "(C D A B)";
        // C at Y = 10 and D at Y = 14 are less than a height of 30 apart, so they form one row,
        // and D comes first by its X. B and A, at 50 and 55, form the next.
        QTest::newRow("row by row") << Layout::Grid << Puntos {{120, 55}, {10, 50}, {120, 10}, {10, 14}} << "(D C B A)";
    }
    void orden()
    {
        QFETCH(Layout, layout);
        QFETCH(QList<QPoint>, lugares);
        QFETCH(QString, orden);
        SolucionPrueba solucion;
        VCMapObjeto *pFormulario = Formulario(solucion, layout);
        QCOMPARE(Arbol(pFormulario), QString("false"));                  // no controls yet
        for (int i = 0; i < lugares.size(); i++)
            Control(pFormulario, QByteArray(1, char('A' + i)), Tipo::Boton, QRect(lugares.at(i), QSize(100, 30)));
        QCOMPARE(Arbol(pFormulario), orden);
    }

    void anidados()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pFormulario = Formulario(solucion, Layout::Vertical);
        // The button is listed before the layouts that surround it, so the result can't depend on
        // containers coming first. It must end in the innermost one.
        Control(pFormulario, "DENTRO", Tipo::Boton, QRect(30, 30, 50, 20));
        Control(pFormulario, "INTERIOR", Tipo::Layout, QRect(20, 20, 100, 100), Layout::Horizontal);
        Control(pFormulario, "EXTERIOR", Tipo::Layout, QRect(10, 10, 200, 200), Layout::Vertical);
        // Has the same rectangle as INTERIOR. Neither contains the other, so both stand side by
        // side in EXTERIOR, and the button goes to the one listed first.
        Control(pFormulario, "GEMELO", Tipo::Layout, QRect(20, 20, 100, 100), Layout::Vertical);
        // A layout without any size isn't put into the layouts around it, but directly into the
        // form. There it comes second, by its Y of 30, between 10 and 300.
        Control(pFormulario, "PUNTO", Tipo::Layout, QRect(30, 30, 0, 0), Layout::Vertical);
        // The group box has no layout of its own, so it takes the layout that is drawn inside it.
        Control(pFormulario, "CAJA", Tipo::CajaDeGrupo, QRect(0, 300, 200, 100));
        Control(pFormulario, "EN_CAJA", Tipo::Layout, QRect(10, 310, 180, 80), Layout::Vertical);
        Control(pFormulario, "NOMBRE", Tipo::EdicionAlfabetica, QRect(20, 320, 50, 20));
        QCOMPARE(Arbol(pFormulario), QString("(EXTERIOR(INTERIOR(DENTRO) GEMELO) PUNTO CAJA(EN_CAJA(NOMBRE)))"));
    }

    void filasYColumnas()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pFormulario = Formulario(solucion, Layout::Grid);
        QList<QWidget *> aWidgets;
        // The fifth control begins within the width of the second column, and overlaps the row above it.
        for (QPoint const &p : {QPoint(10, 10), QPoint(120, 10), QPoint(10, 50), QPoint(120, 50), QPoint(150, 80)}) {
            // Identifiers don't matter here; the controls are told apart by their position in the
            // list, which is also that of their widgets.
            Control(pFormulario, "C", Tipo::Boton, QRect(p, QSize(100, 30)));
            aWidgets.append(new QPushButton);
        }
        // The second control stands in column 1. Its drawn width of 100 becomes the stretch of
        // that column, checked at the end.
        SetAnchoEnLayoutControl(GetControl(pFormulario, 1), EMITipoRedimensionEnLayoutControl::Proporcional);
        QWidget ventana;
        auto *pGrid = qobject_cast<QGridLayout *>(VCMapFormularioControles().CreaLayoutMOFormulario(pFormulario, aWidgets));
        QVERIFY(pGrid);
        // From here the window owns the layout and its widgets, and deletes them at the end of the
        // test.
        ventana.setLayout(pGrid);
        QString szCeldas;
        for (QWidget *pWidget : qAsConst(aWidgets)) {
            int nFila, nColumna, nAlto, nAncho;
            pGrid->getItemPosition(pGrid->indexOf(pWidget), &nFila, &nColumna, &nAlto, &nAncho);
            szCeldas += QString("%1,%2 ").arg(nFila).arg(nColumna);
        }
        // The fifth control, at X = 150, falls within the 120 to 219 of column 1 and so gets 2,1
        // instead of opening a third column.
        QCOMPARE(szCeldas, QString("0,0 0,1 1,0 1,1 2,1 "));
        QCOMPARE(pGrid->columnStretch(1), 100);
    }

    void cajaConEspaciadoresYMedidas()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pFormulario = Formulario(solucion, Layout::Horizontal);
        SetAnchoEnLayoutControl(Control(pFormulario, "FIJO", Tipo::Boton, QRect(0, 0, 77, 20)), EMITipoRedimensionEnLayoutControl::Fijo);
        // A spacer has no widget, so the list below holds a null pointer in its place. It still
        // takes an index in the box, and its width of 40 becomes the stretch there.
        SetTipoEspaciadorControl(Control(pFormulario, "MUELLE", Tipo::Espaciador, QRect(80, 0, 40, 20)), EMITipoEspaciadorControl::Expandible);
        SetAnchoEnLayoutControl(Control(pFormulario, "ANCHO", Tipo::EdicionAlfabetica, QRect(130, 0, 60, 20)), EMITipoRedimensionEnLayoutControl::Proporcional);
        SetEspaciadoFormulario(pFormulario, 0);
        SetMargenIzquierdoFormulario(pFormulario, 5);
        QWidget ventana;
        const QList<QWidget *> aWidgets = {new QPushButton, nullptr, new QLineEdit};
        auto *pCaja = qobject_cast<QBoxLayout *>(VCMapFormularioControles().CreaLayoutMOFormulario(pFormulario, aWidgets));
        QVERIFY(pCaja && pCaja->direction() == QBoxLayout::LeftToRight);
        ventana.setLayout(pCaja);
        // A fixed control gets its drawn width as a minimum, while the proportional one below
        // turns its width of 60 into stretch.
        QCOMPARE(aWidgets.first()->minimumWidth(), 77);
        QCOMPARE(pCaja->stretch(1), 40);
        QCOMPARE(pCaja->stretch(2), 60);
        QCOMPARE(pCaja->spacing(), 0);
        // Only the left margin was set on the form. The other three must keep the default of the
        // style.
        const int nEstilo = QApplication::style()->pixelMetric(QStyle::PM_LayoutTopMargin);
        QCOMPARE(pCaja->contentsMargins(), QMargins(5, nEstilo, nEstilo, nEstilo));
    }

    void elDibujoConservaSuAltoDondeFaltaSitio()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pFormulario = Formulario(solucion, Layout::Vertical);
        Control(pFormulario, "NOMBRE", Tipo::EdicionAlfabetica, QRect(0, 0, 80, 20));
        Control(pFormulario, "FOTO", Tipo::ObjetoDibujo, QRect(0, 30, 80, 60));
        QWidget ventana;
        const QList<QWidget *> aWidgets = {new QLineEdit, new QWidget};
        ventana.setLayout(VCMapFormularioControles().CreaLayoutMOFormulario(pFormulario, aWidgets));
        // Far too low for both controls, whose heights add up to 80. The picture must keep its 60
        // all the same.
        ventana.resize(100, 10);
        // The window is never shown, so the layout has to be activated by hand for the heights to
        // be calculated.
        ventana.layout()->activate();
        QCOMPARE(aWidgets.last()->height(), 60);
    }

    void cajaDibujadaAlrededor()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pFormulario = Formulario(solucion, Layout::Vertical);
        Control(pFormulario, "CAJA", Tipo::CajaDeGrupo, QRect(0, 0, 200, 100));
        Control(pFormulario, "COLUMNA", Tipo::Layout, QRect(10, 10, 180, 80), Layout::Vertical);
        Control(pFormulario, "NOMBRE", Tipo::EdicionAlfabetica, QRect(20, 20, 50, 20));
        // Has the type of a layout control but names no layout. It must not prevent the rest of
        // the form from being laid out.
        VCMapObjeto *pDanado = Control(pFormulario, "DANADO", Tipo::Layout, QRect(0, 200, 50, 50));
        QVERIFY(GetTipoLayoutControl(pDanado) == Layout::Ninguno);
        QWidget ventana;
        auto *pCaja = new QGroupBox;
        auto *pNombre = new QLineEdit;
        // In the order of the controls: the box, COLUMNA, the edit field and DANADO. The two
        // layout controls have no widget.
        ventana.setLayout(VCMapFormularioControles().CreaLayoutMOFormulario(pFormulario, {pCaja, nullptr, pNombre, nullptr}));
        QVERIFY(ventana.layout());
        QCOMPARE(pNombre->parentWidget(), static_cast<QWidget *>(pCaja));
        // The box has no layout of its own, so the one drawn inside it is installed on the box
        // directly and carries its identifier. The edit field thereby becomes a child of the box.
        QCOMPARE(pCaja->layout()->objectName(), QString("COLUMNA"));
        SetTipoLayoutFormulario(pFormulario, Layout::Ninguno);
        // A form without a layout gives a null pointer, whatever its controls contain.
        QVERIFY(!VCMapFormularioControles().CreaLayoutMOFormulario(pFormulario, {}));
    }

    void aspecto()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pControl = Control(Formulario(solucion, Layout::Ninguno), "A", Tipo::Boton, QRect(0, 0, 10, 10));
        SetColorBackgroundControl(pControl, VCColor(QColor(Qt::red)));
        QPalette paleta(Qt::green);
        // Kept before the call, which changes the palette in place.
        const QColor inactivo = paleta.color(QPalette::Inactive, QPalette::Text);
        VCMapFormularioControles().SetColoresControl(paleta, pControl);
        QCOMPARE(paleta.color(QPalette::Inactive, QPalette::Window), QColor(Qt::red));
        // The disabled state gets the same colour at half the brightness: red goes from 255 to
        // about 127.
        QCOMPARE(paleta.color(QPalette::Disabled, QPalette::Window), QColor(Qt::red).darker(200));
        // No text colour was set on the control. The active text then comes from the application's
        // palette, while the inactive one keeps what the palette had.
        QCOMPARE(paleta.color(QPalette::Active, QPalette::Text), QApplication::palette().color(QPalette::Text));
        QCOMPARE(paleta.color(QPalette::Inactive, QPalette::Text), inactivo);

        // The properties are stored as raw data, so the values are passed with these exact types.
        pControl->SetDataPropiedad(FilaControl::Borde, static_cast<signed char>(8));
        pControl->SetDataPropiedad(FilaControl::TamanoDelBorde, static_cast<unsigned char>(2));
        QFrame marco;
        VCMapFormularioControles().SetBordeQtControl(pControl, &marco);
        QCOMPARE(marco.frameStyle(), int(QFrame::StyledPanel) | int(QFrame::Sunken));
        QCOMPARE(marco.lineWidth(), 2);

        // Starts with a size that neither case expects, so both results must really have been
        // written by the call.
        QSize size(9, 9);
        // Only the dimensions are used, so the pixels are never filled.
        const QImage imagen(48, 32, QImage::Format_ARGB32);
        VCMapFormularioControles().CalculaSizeIconoControl(&marco, &imagen, EMISizeIconoGeneric::Original, size);
        QCOMPARE(size, QSize(48, 32));
        // Without an image the size is zero, even if a large icon is asked for.
        VCMapFormularioControles().CalculaSizeIconoControl(&marco, nullptr, EMISizeIconoGeneric::Grande, size);
        QCOMPARE(size, QSize(0, 0));
    }
};

QTEST_MAIN(tst_LayoutsFormulario)
#include "tst_layouts_formulario.moc"
