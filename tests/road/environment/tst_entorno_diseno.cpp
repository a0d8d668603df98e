// The designers of forms and reports (informes), operated with mouse and keys.
#include "catalogue/forms/formulario.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/forms/svgcontrol.h"
#include "catalogue/reports/controlinforme.h"
#include "catalogue/reports/informe.h"
#include "catalogue/reports/seccioninforme.h"
#include "design/canvas/vcctrlbase.h"
#include "design/canvas/vcformulario.h"
#include "design/report/vcsplitterinforme.h"
#include "design/report/vcwidgetseccioninforme.h"
#include "design/trackers/geometriadiseno.h"
#include "disenoprueba.h"
#include "model/values/vcidentificadortotal.h"
#include "shell/widgets/vimagewidget.h"
#include <QActionGroup>
#include <QDialog>
#include <QLabel>
#include <QPushButton>
#include <QRadioButton>
#include <QScreen>
#include <QScrollArea>
#include <QScrollBar>
#include <QSignalSpy>

using Rects = QList<QRect>;

// Drives the form and report designers through real mouse and key events, then compares three
// things: what the canvas shows, what the edited object holds and how many undo steps were made. A
// form test begins with AbreNuevo and a report test with AbreInforme. Both keep the opening
// contents in m_baAlAbrir, and DeshaceTodo later returns to them. Expected step counts cover the
// whole test, so an added action that changes the object also changes the number at its end.
class tst_EntornoDiseno : public QObject, DisenoPrueba
{
    Q_OBJECT
    VCMapObjeto *m_pFormulario = nullptr;
    // Contents of the object before the first edit. A complete undo must give exactly these bytes
    // again.
    QByteArray m_baAlAbrir;

    // Opens a new form of 400 by 300, with a button in each rectangle.
    void AbreNuevo(Rects const &rects = {}, std::function<void()> const &completa = {})
    {
        // A QVERIFY that fails in a helper only leaves the helper; the calling slot goes on.
        QVERIFY(m_p->AbreLocal());
        m_pFormulario = m_p->Caja("MUESTRAS")->NewObjeto(T::Formulario);
        static_cast<VCMapObjDeTabla *>(m_pFormulario)->SetTablaAsociada(m_p->Objeto(T::Tabla, "ORDENES")->GetFullID());
        SetAnchoFormulario(m_pFormulario, 400);
        SetAltoFormulario(m_pFormulario, 300);
        for (QRect const &rect : rects)
            Nuevo(K::Boton, rect);
        // Runs before the contents are kept and the designer opens, so what it adds belongs to the
        // starting state and is no undo step.
        if (completa)
            completa();
        m_baAlAbrir = Contenido(m_pFormulario);
        Abre(T::Formulario, m_pFormulario->GetIdentificador().GetBytes());
    }
    VCMapObjeto *Nuevo(K eTipo, QRect const &rect) const
    {
        VCMapObjeto *pControl = m_pFormulario->NewObjeto(T::Control);
        SetTipoControl(pControl, eTipo);
        SetRectControl(pControl, rect);
        return pControl;
    }
    // Gives the control at position n at this moment. Positions shift when a frame is put behind
    // the others or a control is deleted, so keep the pointer, not the number, across such edits.
    VCMapObjeto *N(int n) const { return GetControl(m_pFormulario, n); }
    // The control must be on the active canvas, since the result of the search is used without a
    // check.
    QWidget *WidgetDe(VCMapObjeto const *pControl) const { return Lienzo()->BuscaFantasma(pControl)->m_pControl->GetWidget(); }
    // Returns the rectangle of each control; an empty one if the control isn't shown where its object says.
    Rects Guardados() const
    {
        Rects rects;
        // The empty rectangle can't equal an expected one with a real size. So one comparison
        // covers both the stored position and the one on the screen.
        for (VCMapObjeto const *pControl : Controles())
            rects.append(Visto(pControl) == GetRectControl(pControl) ? Visto(pControl) : QRect());
        return rects;
    }
    // Needs exactly nPasos steps on the undo stack. It undoes them all and expects the opening
    // contents, then redoes them all and expects the present ones, so the object ends as it was
    // before the call.
    void DeshaceTodo(int nPasos) const
    {
        QCOMPARE(Pasos(), nPasos);
        const QByteArray baHecho = Contenido(m_pVista->GetMapObjeto());
        for (char const *pszTeclas : {"Ctrl+Z", "Ctrl+Shift+Z"}) {
            for (int n = 0; n < nPasos; n++)
                m_p->Pulsa(pszTeclas);
            // Pasos() tells the two rounds apart: it is 0 after the undo round, which selects
            // m_baAlAbrir, and nPasos after the redo round, which selects baHecho.
            QVERIFY2(Contenido(m_pVista->GetMapObjeto()) == (Pasos() ? baHecho : m_baAlAbrir), pszTeclas);
        }
        QCOMPARE(Pasos(), nPasos);
    }
    // Changes the object as the property grid does.
    static void Cambia(VCMapObjeto *pObjeto, int nFila, std::function<void()> const &cambio)
    {
        // The change must lie between the two notifications. Done this way it counts as one undo
        // step, and the other selected controls take it over too.
        NotificaAntesModificar(nullptr, pObjeto, nFila, VCMapObjeto::NingunaComun);
        cambio();
        NotificaModificado(nullptr, pObjeto, nFila, VCMapObjeto::NingunaComun);
    }

    // Opens an existing report instead of building one. It doesn't set m_pFormulario, so N() and
    // Nuevo() are not for report tests.
    void AbreInforme()
    {
        QVERIFY(m_p->AbreLocal());
        m_p->Ventana().resize(1700, 860);                // shows the whole width of the paper
        m_baAlAbrir = Contenido(Abre(T::Informe, "INF_LINEAS"));
    }
    // Returns the first section widget of this type. The open report must have one, because the
    // search result is dereferenced directly.
    VCWidgetSeccionInforme *Seccion(EMITipoSeccionInforme eTipo) const
    {
        const auto secciones = m_pVista->findChildren<VCWidgetSeccionInforme *>();
        return *std::find_if(secciones.begin(), secciones.end(), [=](auto *p) { return GetTipoSeccionInforme(p->GetSeccion()) == eTipo; });
    }

private slots:
    // Qt Test calls init and cleanup around each test and each data row, so no test sees the edits
    // or the undo stack of another.
    void init() { m_p = std::make_unique<EntornoAbierto>(); }
    void cleanup() { m_p.reset(); }

    void ajustes_data()
    {
        QTest::addColumn<QRect>("rect");
        QTest::addColumn<bool>("bGrid");
        QTest::addColumn<bool>("bRedimension");
        QTest::addColumn<QRect>("esperado");
        // The grid step is 10: x 37 becomes 40, y 44 becomes 40, and the size of 43 by 26 becomes
        // 40 by 30.
        QTest::newRow("seven goes up, four down") << QRect(37, 44, 43, 26) << true << false << QRect(40, 40, 40, 30);
        // The exact middle goes to the lower grid line: 35 becomes 30 and 45 becomes 40.
        QTest::newRow("five goes down") << QRect(35, 45, 20, 20) << true << false << QRect(30, 40, 20, 20);
        // A side of 3 would round to 0, which would make the control vanish, so it gets one whole
        // grid step.
        QTest::newRow("never rounded to nothing") << QRect(10, 10, 3, 3) << true << true << QRect(10, 10, 10, 10);
        // The container is 200 wide and the right edge would be at 230, so the rectangle moves 30
        // to the left and keeps its size.
        QTest::newRow("shifted back") << QRect(190, 5, 40, 20) << false << false << QRect(160, 5, 40, 20);
        // When resizing, the left edge must stay where it is, so the width shrinks to the 10 that
        // remain between 190 and 200.
        QTest::newRow("cut when resizing") << QRect(190, 5, 40, 20) << false << true << QRect(190, 5, 10, 20);
        // On the left side the part outside is lost even without resizing: 10 of the 40 pixels go.
        QTest::newRow("cut on the left") << QRect(-10, 5, 40, 20) << false << false << QRect(0, 5, 30, 20);
        // What is too large in both directions ends as the whole container, 200 by 100.
        QTest::newRow("larger than all") << QRect(50, 50, 300, 300) << false << false << QRect(0, 0, 200, 100);
    }
    void ajustes()
    {
        QFETCH(QRect, rect);
        QFETCH(bool, bGrid);
        QFETCH(bool, bRedimension);
        QTEST(GeometriaDiseno::AjustaRectToContenedor(rect, QSize(200, 100), bGrid, bRedimension), "esperado");
    }

    void elRatonEligeMueveYRedimensiona()
    {
        AbreNuevo({{20, 20, 80, 30}, {120, 20, 80, 30}, {20, 100, 80, 30}});
        QSignalSpy actual(&m_p->Ventana(), &VCVentanaEntorno::objetoActualCambiado);
        Clic(N(1));
        QCOMPARE(actual.last().at(0).value<VCMapObjeto *>(), N(1));
        // The selection frame runs from 5,5 to 135,35. It only touches the first two buttons,
        // which end at y 50, so touching is enough. The third begins at y 100 and stays out.
        Arrastra({5, 5}, {130, 30});
        QCOMPARE(Elegidos(), QList({N(0), N(1)}));
        // Ctrl adds the third button, and Shift on a button that is already selected takes it out
        // again.
        Clic(N(2), Qt::ControlModifier);
        Clic(N(0), Qt::ShiftModifier);
        QCOMPARE(Elegidos(), QList({N(1), N(2)}));
        // Selecting is not an edit and must leave the undo stack empty.
        QCOMPARE(Pasos(), 0);

        Arrastra({50, 110}, {-40, 7});                   // both stop when one of them reaches the edge
        // The third button has only 20 pixels to its left, so the drag of -40 moves both buttons
        // by -20. The 7 downwards fit and are kept in full.
        QCOMPARE(Guardados(), Rects({{20, 20, 80, 30}, {100, 27, 80, 30}, {0, 107, 80, 30}}));
        Clic(N(0));
        // The handle lies just outside the corner at 20,20. The opposite corner stays, so 6 more
        // to the left and 8 more upwards turn 80 by 30 into 86 by 38.
        Arrastra({16, 16}, {-6, -8});
        QCOMPARE(Guardados().first(), QRect(14, 12, 86, 38));
        Raton(QTest::MousePress, Lienzo(), {50, 30});
        Raton(QTest::MouseMove, Lienzo(), {150, 130});
        // Esc comes while the button is still down. It must give up the move, and the later
        // release must neither apply it nor add an undo step.
        m_p->Pulsa("Esc");
        Raton(QTest::MouseRelease, Lienzo(), {150, 130});
        QCOMPARE(Guardados().first(), QRect(14, 12, 86, 38));

        Haz("Cuadrícula");
        // With the grid on, x 14 + 23 = 37 goes to 40 and y 12 + 132 = 144 goes to 140. Moving
        // rounds only the position, so the odd size of 86 by 38 remains.
        Arrastra({50, 30}, {23, 132});
        QCOMPARE(Guardados().first(), QRect(40, 140, 86, 38));
        Clic({450, 350});                                // clicks beside the form
        QCOMPARE(actual.last().at(0).value<VCMapObjeto *>(), m_pFormulario);
        // A width of 10 is asked for, but the second button ends at 100 + 80 = 180. The height of
        // 347 is rounded to the grid, which gives 350.
        Arrastra({402, 302}, {-390, 47});                // the form can't get narrower than its controls
        QCOMPARE(QSize(GetAnchoFormulario(m_pFormulario), GetAltoFormulario(m_pFormulario)), QSize(180, 350));
        // The four steps are the move, the resize, the move on the grid and the new form size. The
        // cancelled drag and the grid switch don't count.
        DeshaceTodo(4);
        // The grid switch isn't bound to one form: another form opened afterwards has it on as
        // well.
        QVERIFY(Abre(T::Formulario, "F_ORDEN") && Accion(m_pVista, "Cuadrícula")->isChecked());
    }

    void elTecladoBasta()
    {
        AbreNuevo({{20, 20, 80, 30}, {120, 20, 80, 30}});
        m_p->Pulsa("Shift+Tab");
        m_p->Pulsa("Tab");
        QCOMPARE(Elegidos(), QList({N(0)}));
        // Arrows move by 1, with Ctrl by 10, and with Shift they resize. So x goes from 20 to 21,
        // y from 20 to 30, the width from 80 to 79 and the height from 30 to 40.
        for (char const *pszTeclas : {"Right", "Ctrl+Down", "Shift+Left", "Ctrl+Shift+Down"})
            m_p->Pulsa(pszTeclas);
        QCOMPARE(Guardados().first(), QRect(21, 30, 79, 40));
        // Imitates a key that is held down: three presses, with releases between them, all marked
        // as repeats. Each press moves the control by 1, from 30 to 33.
        for (const QEvent::Type eTipo : {QEvent::KeyPress, QEvent::KeyRelease, QEvent::KeyPress, QEvent::KeyRelease, QEvent::KeyPress}) {
            QKeyEvent repetida(eTipo, Qt::Key_Down, {}, {}, true);
            QCoreApplication::sendEvent(Lienzo(), &repetida);
        }
        // Only this release is a real one. The whole series counts as a single undo step, the
        // fifth after the four key presses above.
        QTest::keyRelease(Lienzo(), Qt::Key_Down);
        QCOMPARE(Guardados().first().y(), 33);
        QCOMPARE(Pasos(), 5);

        m_p->Pulsa("F7");
        QCOMPARE(Guardados().first().size(), Lienzo()->BuscaFantasma(N(0))->m_pControl->GetSizeHint());
        Haz("Texto estático");
        // Return places the chosen tool's control without the mouse and selects it.
        m_p->Pulsa("Return");
        QCOMPARE(Elegidos(), QList({N(2)}));
        QCOMPARE(static_cast<QLabel *>(WidgetDe(N(2)))->text(), QString("Texto"));
        SenalaCampo("CLIENTES");
        m_p->Pulsa("Return");
        // The field refers to another table, so its control is bound to the name there. The canvas
        // must have the focus again, or the next keys would go elsewhere.
        QVERIFY(Control(m_pFormulario, K::EdicionAlfabetica, "#CLIENTES.NAME") && Lienzo()->hasFocus());
        // Without a selected control, the resize keys work on the form itself, here from 400 to
        // 410.
        m_p->Pulsa("Esc");
        m_p->Pulsa("Ctrl+Shift+Right");
        QCOMPARE(int(GetAnchoFormulario(m_pFormulario)), 410);
        m_p->Pulsa("Ctrl+A");
        m_p->Pulsa("Del");
        QCOMPARE(Controles().size(), 0);
        // To the five steps so far come F7, the label, the field, the form width and the deletion.
        // Ctrl+A adds none.
        DeshaceTodo(10);
    }

    // The label for a vehicle's name is "Vehículo", which is longer than the field's own name "Modelo".
    void laEtiquetaDeUnCampoCabeEntera()
    {
        AbreNuevo();
        QVERIFY(Lienzo()->AddCampos({"#VEHICULOS.NAME"}));
        // After a field has been added, its label is the first of the selected controls. The size
        // hint is the width that its text needs.
        const auto cabe = [this] {
            auto const *pEtiqueta = qobject_cast<QLabel const *>(WidgetDe(Elegidos().first()));
            return pEtiqueta && pEtiqueta->width() >= pEtiqueta->sizeHint().width();
        };
        QVERIFY(cabe());
        // Fitting to the content must not make the label shorter than its text either.
        m_p->Pulsa("F7");
        QVERIFY(cabe());

        QVERIFY(Lienzo()->AddCampos({"#ESTADOS"}));
        QWidget const *pEstados = WidgetDe(Control(m_pFormulario, K::ComboBox, "#ESTADOS"));
        QVERIFY(pEstados->width() > pEstados->fontMetrics().horizontalAdvance("Terminada") + 40);      // with icon and arrow

        QVERIFY(Lienzo()->AddCampos({"#FECHA", "#OBSERVACIONES"}));          // added together, so aligned in columns
        QCOMPARE(WidgetDe(Control(m_pFormulario, K::EdicionFecha, "#FECHA"))->x(),
                 WidgetDe(Control(m_pFormulario, K::CajaDeTextoEnriquecido, "#OBSERVACIONES"))->x());
    }

    // Most commands adapt the controls to the one that was selected last.
    void maquetar()
    {
        // The third rectangle is selected last and so is the model for the others. Its right edge
        // is at 70 and its bottom edge at 110.
        const Rects antes {{0, 10, 10, 20}, {30, 45, 10, 10}, {50, 80, 20, 30}};
        // Aligning right gives x 70 - 10 = 60. Horizontal distribution leaves 30 free pixels
        // between the outer two, 15 on each side, so the middle one starts at 10 + 15 = 25.
        // Centring moves the group as a whole: it is 70 wide in a form of 400, so it starts at
        // (400 - 70) / 2 = 165.
        const QList<QPair<QString, Rects>> casos {
            {"Alinea izquierda", {{50, 10, 10, 20}, {50, 45, 10, 10}, antes[2]}},
            {"Alinea derecha", {{60, 10, 10, 20}, {60, 45, 10, 10}, antes[2]}},
            {"Alinea arriba", {{0, 80, 10, 20}, {30, 80, 10, 10}, antes[2]}},
            {"Alinea abajo", {{0, 90, 10, 20}, {30, 100, 10, 10}, antes[2]}},
            {"Reparto horizontal", {antes[0], {25, 45, 10, 10}, antes[2]}},
            {"Reparto vertical", {antes[0], {30, 50, 10, 10}, antes[2]}},
            {"Adjuntar horizontal", {{0, 80, 10, 20}, {10, 80, 10, 10}, {20, 80, 20, 30}}},
            {"Adjuntar vertical", {{50, 10, 10, 20}, {50, 30, 10, 10}, {50, 40, 20, 30}}},
            {"Centrar horizontal", {{165, 10, 10, 20}, {195, 45, 10, 10}, {215, 80, 20, 30}}},
            {"Centrar vertical", {{0, 100, 10, 20}, {30, 135, 10, 10}, {50, 170, 20, 30}}},
            {"Mismo ancho", {{0, 10, 20, 20}, {30, 45, 20, 10}, antes[2]}},
            {"Mismo alto", {{0, 10, 10, 30}, {30, 45, 10, 30}, antes[2]}},
            {"Mismo tamaño", {{0, 10, 20, 30}, {30, 45, 20, 30}, antes[2]}}};
        AbreNuevo(antes);
        // The order of the clicks makes N(2) the model. Aligning needs two controls, distributing
        // three, because the outer ones stay and only those between them move.
        for (int n = 0; n < 3; n++) {
            Clic(N(n), Qt::ShiftModifier);
            QCOMPARE(Accion(m_pVista, "Alinea abajo")->isEnabled(), n >= 1);
            QCOMPARE(Accion(m_pVista, "Reparto vertical")->isEnabled(), n >= 2);
        }
        for (auto const &[szAccion, despues] : casos) {
            Haz(szAccion);
            QVERIFY2(Guardados() == despues, qPrintable(szAccion));
            // Undo must bring back the selection too, since the next case works on the same three
            // controls from the same start.
            m_p->Pulsa("Ctrl+Z");
            QVERIFY2(Guardados() == antes && Elegidos().size() == 3, qPrintable(szAccion));
        }
    }

    void loPegadoSeMueveJuntoHaciaDondeHaySitio()
    {
        // The wide control ends at 395 in a form of 400, so a copy can't go 10 to the right.
        AbreNuevo({{5, 20, 390, 100}, {20, 30, 80, 30}});
        Clic(N(1));
        for (char const *pszTeclas : {"Ctrl+A", "Ctrl+C", "Ctrl+V"})
            m_p->Pulsa(pszTeclas);
        QCOMPARE(Guardados().size(), 4);
        // Both copies move by 0 to the right and 10 down. The narrow one would have had room, but
        // it must keep its place relative to the wide one.
        for (QRect const &rect : Rects({{5, 20, 390, 100}, {20, 30, 80, 30}, {5, 30, 390, 100}, {20, 40, 80, 30}}))
            QVERIFY(Guardados().contains(rect));
    }

    // A pasted group box is placed behind the controls. In front of them, it would get their mouse clicks.
    void unaCajaPegadaQuedaDetrasDeLosControles()
    {
        // The order of the controls is their stacking order, with the first one at the back.
        AbreNuevo({}, [this] {
            Nuevo(K::CajaDeGrupo, {20, 20, 200, 100});
            Nuevo(K::Boton, {40, 40, 80, 30});
        });
        Clic(N(0));
        for (char const *pszTeclas : {"Ctrl+C", "Esc", "Ctrl+V"})
            m_p->Pulsa(pszTeclas);
        QCOMPARE(Controles().size(), 3);
        // The button was N(1) and is now the last, so the copy was inserted before it instead of
        // being appended. Pasting and placing it there are one undo step.
        QCOMPARE(GetTipoControl(N(2)), K::Boton);
        DeshaceTodo(1);
    }

    void cadaTipoSePoneMueveCopiaYBorra()
    {
        AbreNuevo();
        QList<K> tipos;
        // The tools exclude each other in one action group. Its first action means no tool, so the
        // list of real tools begins at index 1.
        const QList<QAction *> herramientas = Accion(m_pVista, "Ninguno")->actionGroup()->actions();
        // Expects a single control at 20,20 with 120 by 80. It moves it to 30,40, then drags the
        // corner at 150,120 to get 128 by 90, and leaves the form empty. That makes five undo
        // steps: move, resize, paste, cut and delete.
        const auto manosea = [&] {
            tipos.append(GetTipoControl(N(0)));
            Arrastra({80, 60}, {10, 20});
            Arrastra({152, 122}, {8, 10});
            m_p->Pulsa("Ctrl+C");
            m_p->Pulsa("Ctrl+V");
            QCOMPARE(Guardados(), Rects({{30, 40, 128, 90}, {40, 50, 128, 90}}));
            QCOMPARE(GetTipoControl(N(1)), GetTipoControl(N(0)));
            // The pasted copy is still selected, so the cut removes it and leaves the first
            // control for Del.
            m_p->Pulsa("Ctrl+X");
            Clic(N(0));
            m_p->Pulsa("Del");
            QCOMPARE(Controles().size(), 0);
        };
        for (QAction *pHerramienta : herramientas.mid(1)) {
            pHerramienta->trigger();
            Arrastra({20, 20}, {120, 80});
            // A tool works for one control only; afterwards the selection tool is on again.
            QVERIFY2(herramientas.first()->isChecked() && Guardados() == Rects({{20, 20, 120, 80}}), qPrintable(pHerramienta->text()));
            manosea();
            // A failed comparison inside the lambda only leaves the lambda. This line stops the
            // test and names the tool.
            QVERIFY2(!QTest::currentTestFailed(), qPrintable(pHerramienta->text()));
        }
        // Placing the control is one more step than the five in manosea.
        int nPasos = 6 * (herramientas.size() - 1);
        for (int nTipo = 0; nTipo < NumeroTiposControl; nTipo++) {           // types that only the property grid offers
            if (tipos.contains(K(nTipo)))
                continue;
            Haz("Botón");
            Arrastra({20, 20}, {120, 80});
            // These types have no tool, so a button is placed and then changed into the type. That
            // is one step more, seven for each type.
            Cambia(N(0), 0, [&] { SetTipoControl(N(0), K(nTipo)); });
            manosea();
            nPasos += 7;
        }
        QCOMPARE(Pasos(), nPasos);
        m_pVista->GetUndoStack()->setIndex(0);
        QVERIFY(Contenido(m_pFormulario) == m_baAlAbrir);
    }

    void todosLosTiposJuntos()
    {
        AbreNuevo({}, [this] {
            SetAnchoFormulario(m_pFormulario, 760);
            SetAltoFormulario(m_pFormulario, 650);
            // Six columns, 125 apart, and rows 80 apart: type 8 is at column 2, row 1, so at
            // 258,88. The last column ends at 751 and fits the width of 760. The names let the
            // preview's button be found by its text.
            for (int n = 0; n < NumeroTiposControl; n++)
                Nuevo(K(n), QRect(8 + n % 6 * 125, 8 + n / 6 * 80, 118, 72))->SetNombre(GetDescripcionTipoControl(K(n)));
        });
        Clic(N(8));
        m_p->Foto("diseno_tipos");
        QVERIFY(Lienzo()->hasFocus() && !Guardados().contains(QRect()));
        // The handler must be in place before End is pressed, since that key opens the preview.
        AlAbrirDialogo([&](QWidget *pDialogo) {
            m_p->Foto("diseno_vista_previa", pDialogo);
            QCOMPARE(pDialogo->findChild<VCFormulario *>()->size(), QSize(760, 650));
            QVERIFY(pDialogo->height() < pDialogo->screen()->availableSize().height());      // the preview scrolls
            // A button of the form works in the preview and closes it.
            Boton(pDialogo, "Botón")->click();
            QVERIFY(!pDialogo->isVisible());
        });
        m_p->Pulsa("End");
        // Neither selecting nor the preview may touch the form or add an undo step.
        QVERIFY(!Pasos() && Contenido(m_pFormulario) == m_baAlAbrir);
    }

    void losControlesSvgSalenDeSuMenu()
    {
        AbreNuevo();
        // The SVG control is in another box than the form, and the menu must still offer it.
        VCMapObjeto *pSvg = m_p->Caja("TALLER")->NewObjeto(T::Svgcontrol);
        pSvg->SetNombre("Aguja");
        pSvg->SetDataPropiedad(FilaSvgcontrol::TipoDeControl, static_cast<signed char>(K::RelojIndicadorSvg));
        QMenu *pMenu = Boton(m_pVista, "Controles SVG")->findChild<QMenu *>();
        emit pMenu->aboutToShow();
        // The menu is filled each time it is about to show. The second signal proves that the
        // entries are replaced, not added again.
        emit pMenu->aboutToShow();
        QCOMPARE(pMenu->actions().size(), 4);
        Haz("Aguja");
        QCOMPARE(GetSvgcontrolControl(Elegidos().first()), pSvg);
        DeshaceTodo(1);
    }

    void unMarcoQuedaDebajoYSusLayoutsSeAplican()
    {
        AbreNuevo({{30, 30, 80, 30}, {50, 90, 60, 20}, {40, 150, 90, 40}});
        // The frames will be put behind this button and shift its number, so the pointer is kept.
        VCMapObjeto const *pBoton = N(1);
        Haz(GetDescripcionTipoLayout(EMITipoLayout::Vertical));
        // The layout covers 20 to 220 in both directions and so encloses all three buttons. The
        // group box drawn next encloses the layout.
        Arrastra({20, 20}, {200, 200});
        Haz("Caja de grupo");
        Arrastra({10, 10}, {240, 240});
        // Each frame goes behind what it encloses, so the group box is first, the layout second,
        // and the buttons are N(2) to N(4). A click on a button still reaches the button.
        QCOMPARE(QList({GetTipoControl(N(0)), GetTipoControl(N(1))}), QList({K::CajaDeGrupo, K::Layout}));
        Clic(pBoton);
        QCOMPARE(Elegidos(), QList({N(3)}));

        Cambia(m_pFormulario, 12, [&] { SetTipoLayoutFormulario(m_pFormulario, EMITipoLayout::Vertical); });
        m_p->Pulsa("Ctrl+Return");
        const Rects rects = Guardados();
        // A vertical layout gives its controls the same x and the same size, each below the one
        // before.
        for (const int n : {3, 4})
            QVERIFY(rects[n].x() == rects[2].x() && rects[n].size() == rects[2].size() && rects[n].top() > rects[n - 1].bottom());
        QVERIFY(rects[0].contains(rects[1]) && rects[1].contains(rects[2] | rects[4]));
        // Applying the layouts again must change nothing and add no step. The four are the two
        // frames, the form's layout type and the first application.
        m_p->Pulsa("Ctrl+Return");
        QCOMPARE(Guardados(), rects);
        DeshaceTodo(4);
    }

    // Moving a layout also moves the controls in it, but not those beside it. Resizing it doesn't resize them.
    void unLayoutLlevaLoSuyo()
    {
        AbreNuevo({{30, 30, 80, 30}, {30, 70, 80, 30}, {200, 30, 80, 30}}, [this] { Nuevo(K::Layout, {20, 20, 120, 100}); });
        // The point 130,60 is in the layout but to the right of its buttons, which end at 110, so
        // the drag takes the layout. Both buttons in it follow by 40 and 130; the one at 200
        // stays.
        Arrastra({130, 60}, {40, 130});
        QCOMPARE(Guardados(), Rects({{70, 160, 80, 30}, {70, 200, 80, 30}, {200, 30, 80, 30}, {60, 150, 120, 100}}));
        // The layout's bottom right corner is now at 180,250, and the handle is just outside it.
        Arrastra({183, 253}, {30, 30});
        QCOMPARE(Guardados().mid(0, 2), Rects({{70, 160, 80, 30}, {70, 200, 80, 30}}));
        DeshaceTodo(2);
    }

    void unaPropiedadValeParaTodosLosElegidos()
    {
        AbreNuevo({{20, 20, 80, 30}, {120, 20, 80, 30}, {220, 20, 80, 30}});
        Arrastra({5, 5}, {130, 30});
        // Only N(0) is changed here. N(1) must follow because it is selected too, while N(2) stays
        // a button, and all that is one undo step.
        Cambia(N(0), 0, [&] { SetTipoControl(N(0), K::TextoEstatico); });
        QVERIFY(qobject_cast<QLabel *>(WidgetDe(N(1))) && qobject_cast<QPushButton *>(WidgetDe(N(2))));
        // A new type needs a new widget, but the selection belongs to the objects and must survive
        // the exchange.
        QCOMPARE(Elegidos(), QList({N(0), N(1)}));
        DeshaceTodo(1);
    }

    void unaPaginaSigueASuFormulario()
    {
        QVERIFY(m_p->AbreLocal());
        Abre(T::Formulario, "F_CLIENTE");
        Abre(T::Formulario, "S_NOTAS");
        Haz("Botón de radio");
        // A click without dragging is enough to place the control.
        Clic({2, 2});
        Abre(T::Formulario, "F_CLIENTE");
        // The radio button was added to the page only, yet the form that contains the page shows
        // it at once, without saving. Undo in the page takes it away from there too.
        QVERIFY(m_pVista->findChild<QRadioButton *>());
        Abre(T::Formulario, "S_NOTAS");
        m_p->Pulsa("Ctrl+Z");
        Abre(T::Formulario, "F_CLIENTE");
        QVERIFY(!m_pVista->findChild<QRadioButton *>());
    }

    void loRotoSeVeYLoDemasSeEdita()
    {
        AbreNuevo({{20, 240, 80, 30}}, [this] {
            // A reference to a table that doesn't exist in the form's own box.
            VCIdentificadorRef nada;
            nada.Componer(m_pFormulario->GetCaja()->m_szID, VCIdentificadorPrimario("NADA"));
            static_cast<VCMapObjDeTabla *>(m_pFormulario)->SetTablaAsociada(nada);
            // The form is made a page of itself, which would never end if the designer drew it
            // without a check.
            SetFormularioSubcontrol(Nuevo(K::SeparadorDeFormularios, {10, 10, 380, 100})->NewObjeto(T::Subcontrol), m_pFormulario->GetFullID());
            // The data view points to the form, an object of the wrong type.
            SetIdObjetoControl(Nuevo(K::VistaDeDatos, {10, 120, 150, 50}), 0, GetIdTotal(m_pFormulario));
            SetCampoControl(Nuevo(K::NombreDeCampo, {170, 120, 100, 24}), VCFormula("#FECHA"));
            Nuevo(K::Dibujo, {280, 120, 100, 100})->SetDataPropiedad(FilaControl::Dibujo, nada);
        });
        m_p->Foto("diseno_roto");
        QString szVisto;
        // Gathers the text of the visible labels only, so a warning that the user can't see
        // doesn't count.
        for (QLabel const *pRotulo : m_pVista->findChildren<QLabel *>())
            szVisto += pRotulo->isVisible() ? pRotulo->text() : QString();
        for (char const *pszAviso : {"dentro de sí mismo", "No se encuentra la tabla", "#FECHA"})
            QVERIFY2(szVisto.contains(pszAviso), pszAviso);
        QVERIFY(static_cast<VImageWidget *>(WidgetDe(N(4)))->imagen);
        // The button beside the broken controls can still be moved, from 20 to 120.
        Arrastra({50, 250}, {100, 0});
        QCOMPARE(Guardados().first().x(), 120);
        DeshaceTodo(1);
    }

    void loQueTieneOtroSoloSeMira()
    {
        // Someone else holds the lock on the box, so each of the edits tried below has to be
        // refused.
        QVERIFY(m_p->AbreEnServidor() && m_p->OtroBloquea(m_p->Caja("TALLER")));
        VCMapObjeto const *pControl = Control(Abre(T::Formulario, "F_CLIENTE"), K::EdicionAlfabetica, "#NIF");
        const QRect rect = Visto(pControl);
        Arrastra(rect.center(), {30, 30});
        Arrastra(rect.bottomRight() + QPoint(3, 3), {30, 30});
        Clic(pControl);
        for (char const *pszTeclas : {"Right", "Shift+Down", "F7", "Del", "Ctrl+Return"})
            m_p->Pulsa(pszTeclas);
        // Copying only reads and stays possible, while the tools and layout commands are off.
        QVERIFY(m_pVista->IsCopiarEnabled() && !Accion(m_pVista, "Botón")->isEnabled() && !Accion(m_pVista, "Centrar vertical")->isEnabled());
        SueltaCampo("NAME", Lienzo(), {10, 10});
        // Besides the position and the undo stack, the box itself must not count as modified, or
        // it would be offered for saving.
        QVERIFY(Visto(pControl) == rect && !Pasos() && !GetEstibador()->HayCajasModificadas());
    }

    // --- Reports ---

    void unInformeSeDibujaSeccionPorSeccion()
    {
        using S = EMITipoSeccionInforme;
        AbreInforme();
        // A report has one canvas for each section, and none is active before the first click.
        QVERIFY(!Lienzo() && !m_pVista->IsPegarEnabled());
        VCTrackerContenedor *pCabecera = Seccion(S::CabeceraDeInforme)->GetTracker(), *pDetalle = Seccion(S::Detalle)->GetTracker();
        const auto controles = [this](S eTipo) { return FilasSelector::Hijos(Seccion(eTipo)->GetSeccion(), T::ControlInforme); };
        Raton(QTest::MouseClick, pDetalle, {50, 8});
        QVERIFY(Lienzo() == pDetalle && Elegidos().first() == controles(S::Detalle).first());
        m_p->Foto("diseno_informe");
        m_p->Pulsa("Ctrl+C");
        // A click in another section makes its canvas the active one and clears the selection in
        // the old one, so that keys work on one section only.
        Raton(QTest::MouseClick, pCabecera, {300, 52});
        QVERIFY(Lienzo() == pCabecera && pDetalle->GetMapObjetosSeleccionados().isEmpty());
        m_p->Pulsa("Ctrl+V");
        m_p->Pulsa("Ctrl+V");
        QCOMPARE(GetRectControlInforme(Elegidos().first()), QRect(10, 10, 290, 20));
        // On the screen, 96 pixels are 100 units of the report, so the control goes from x 10 to
        // about 110.
        Arrastra(Visto(Elegidos().first()).bottomRight() - QPoint(20, 2), {96, 0});
        // Takes x out of the comparison: the y and the size must be exact, while x may be off by 1
        // through the conversion.
        QCOMPARE(GetRectControlInforme(Elegidos().first()).translated(-GetXControlInforme(Elegidos().first()), 0), QRect(0, 10, 290, 20));
        QVERIFY(qAbs(GetXControlInforme(Elegidos().first()) - 110) <= 1);
        m_p->Pulsa("Del");

        const QList<QAction *> herramientas = Accion(m_pVista, "Ninguno")->actionGroup()->actions();
        QCOMPARE(herramientas.size(), 8);
        for (int n = 1; n < herramientas.size(); n++) {
            herramientas[n]->trigger();
            // The same ratio turns 72 pixels into 75 units, so tool 3 starts at pixel 144 and its
            // control at unit 150.
            Arrastra(Seccion(S::PieDeInforme)->GetTracker(), {n * 72 - 72, 0}, {66, 48});
            QVERIFY(herramientas.first()->isChecked());
            QCOMPARE(int(GetTipoControlInforme(controles(S::PieDeInforme).last())), herramientas[n]->data().toInt());
            QCOMPARE(GetRectControlInforme(Elegidos().first()).topLeft(), QPoint(n * 75 - 75, 0));
        }
        SueltaCampo("CANTIDAD", Seccion(S::PieDeAgrupamiento)->GetTracker(), {300, 2});
        QCOMPARE(GetContenidoControlInforme(controles(S::PieDeAgrupamiento).last()).GetFormula(), QString("#CANTIDAD"));
        SueltaCampo("IMPORTE", Seccion(S::PieDeAgrupamiento)->GetTracker(), {400, 2});
        VCMapObjeto const *pImporte = controles(S::PieDeAgrupamiento).last();
        // A plain field is shown as it is, but an amount is put into a formatting function.
        QCOMPARE(GetContenidoControlInforme(pImporte).GetFormula(), QString("formatNumber(#IMPORTE, 2, 1)"));
        QVERIFY(GetAnchoControlInforme(pImporte) >= 80 && GetAnchoControlInforme(pImporte) < 150);
        m_p->Foto("diseno_informe_tipos");
        // Two pastes, the move, the deletion, seven tools and two dropped fields make 13.
        DeshaceTodo(13);
    }

    void loQueNoCabeNoSaltaAlMoverlo()
    {
        AbreInforme();
        m_p->Ventana().resize(1100, 860);
        // The new window size must have reached the scroll area before the click, or the page step
        // below would still be the old one.
        QCoreApplication::processEvents();
        QScrollBar const *pBarra = m_pVista->findChild<QScrollArea *>()->horizontalScrollBar();
        Raton(QTest::MouseClick, Seccion(EMITipoSeccionInforme::CabeceraDeInforme)->GetTracker(), {50, 10});
        QVERIFY(Visto(Elegidos().first()).width() > pBarra->pageStep());
        for (char const *pszTecla : {"Down", "Up", "Down"}) {
            m_p->Pulsa(pszTecla);
            // The control is wider than the visible part, so it can't be scrolled fully into view.
            // Trying to do so after each key would make the picture jump.
            QCOMPARE(pBarra->value(), 0);
        }
    }

    void lasSeccionesSeEstiranPorSusAsas()
    {
        using S = EMITipoSeccionInforme;
        AbreInforme();
        auto *pSplitter = m_pVista->findChild<VCSplitterInforme *>();
        const auto arrastra = [this](QSplitterHandle *pAsa, QPoint const &delta) { Arrastra(pAsa, QPoint(1, 1), delta); };
        // In a QSplitter, handle i lies before widget i, so the one below a section has the index
        // of the next section.
        const auto asaDebajo = [&](S eTipo) { return pSplitter->handle(pSplitter->indexOf(Seccion(eTipo)) + 1); };
        const auto alto = [this](S eTipo) { return int(GetAltoSeccionInforme(Seccion(eTipo)->GetSeccion())); };
        const int nAltoTotal = pSplitter->height();
        // 48 pixels are 50 units. The section below keeps its 25: the whole report gets higher
        // instead of taking the space from the neighbour.
        arrastra(asaDebajo(S::Detalle), {0, 48});
        QVERIFY(qAbs(alto(S::Detalle) - 70) <= 1 && alto(S::PieDeAgrupamiento) == 25);
        QCOMPARE(pSplitter->height(), nAltoTotal + 48);
        QCOMPARE(Lienzo(), Seccion(S::Detalle)->GetTracker());
        arrastra(asaDebajo(S::CabeceraDeInforme), {0, -80});                 // can't get smaller: its line is at 90
        QVERIFY(qAbs(alto(S::CabeceraDeInforme) - 91) <= 1);

        const int nAncho = GetAnchoSeccionInforme(Seccion(S::Detalle)->GetSeccion());
        // The section widget has a handle of its own for the width; 24 pixels are 25 units.
        arrastra(Seccion(S::Detalle)->handle(1), {24, 0});
        QVERIFY(qAbs(GetAnchoSeccionInforme(Seccion(S::Detalle)->GetSeccion()) - nAncho - 25) <= 1);
        m_p->Pulsa("Shift+Down");
        // Two heights, one width and the key press.
        DeshaceTodo(4);
    }

    void lasColumnasDelDetalleEnsanchanLasDemasSecciones()
    {
        using S = EMITipoSeccionInforme;
        AbreInforme();
        // Set directly on the object, without the notifications, so it isn't an undo step. The
        // single step counted at the end is the key press.
        SetColumnasDeDetalleInforme(m_pVista->GetMapObjeto(), 2);
        VCTrackerContenedor *pPie = Seccion(S::PieDeAgrupamiento)->GetTracker();
        Raton(QTest::MouseClick, pPie, {20, 8});
        m_p->Pulsa("Shift+Down");
        QCOMPARE(pPie->GetContenedor()->width(), 2 * Seccion(S::Detalle)->GetTracker()->GetContenedor()->CalculaSizeMin().width());
        QCOMPARE(Pasos(), 1);
    }

    void lasSeccionesSiguenElOrdenDeSusAgrupamientos()
    {
        AbreInforme();
        VCMapObjeto *pInforme = m_pVista->GetMapObjeto(), *pNuevo = pInforme->NewObjeto(T::AgrupamientoInforme);
        VCMapObjeto *pCabecera = pInforme->NewObjeto(T::SeccionInforme);
        SetTipoSeccionInforme(pCabecera, EMITipoSeccionInforme::CabeceraDeAgrupamiento);
        SetAgrupamientoSeccionInforme(pCabecera, pNuevo->GetIdentificador());
        // Tells the view that the order has changed and selects the header, which makes its canvas
        // the active one. The result is the position of that canvas from the top.
        const auto lugar = [&] {
            VCView::NotificaUpdate(nullptr, VCView::eHintOrdenFisico, pInforme);
            m_pVista->SelectMapObjeto(pCabecera);
            return m_pVista->findChild<VCSplitterInforme *>()->GetTrackers().indexOf(Lienzo());
        };
        QCOMPARE(lugar(), 3);
        // Only the grouping is moved; the section object stays where it is. Its header must still
        // go up by one place, from 3 to 2.
        pInforme->MoverObjeto(pNuevo, 0);
        QCOMPARE(lugar(), 2);
    }
};

ENTORNO_MAIN(tst_EntornoDiseno)
#include "tst_entorno_diseno.moc"
