// The edit views of grids, menus, toolbars, pipes (tubos), searches and SVG images, and the wizards of grids and charts.
#include "browse/pickers/vccampostreemodel.h"
#include "catalogue/data/tuboficha.h"
#include "catalogue/graphics/serie.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "editviews/data/vcmapbusquedaeditview.h"
#include "editviews/data/vcmaptuboeditview.h"
#include "editviews/grid/vcmaprejillaeditview.h"
#include "editviews/image/vcmapsvgeditview.h"
#include "editviews/menus/vcmaplanzadoresactioneditview.h"
#include "entornoabierto.h"
#include "ficheros.h"
#include "model/vcmapobjdetabla.h"
#include "properties/values/vceditbrowseridiomas.h"
#include "shell/itemviews/vccombotree.h"
#include "shell/itemviews/vctreeview.h"
#include <QComboBox>
#include <QHeaderView>
#include <QListWidget>
#include <QTableView>
#include <QToolBar>
#include <QTreeWidget>
#include <QUndoStack>

using T = EMITipoMapObjeto;

// Drives the edit views as a user does, with keys, clicks and menu actions, and checks the edited
// object as well as what the widgets show. The tests share m_p, the environment that init() builds
// anew and cleanup() destroys. Most tests open a view with Abre or AbreNuevo, take Contenido() of
// its object, edit, check, and finish with DeshaceTodo(), which counts the undo steps and compares
// the content again. That copy has to be taken before the first edit, or the comparison after
// undoing proves nothing. The wizard tests instead register a handler with AlAbrirDialogo before
// they choose the command that opens the dialog.
class tst_EntornoVistasMenores : public QObject
{
    Q_OBJECT
    std::unique_ptr<EntornoAbierto> m_p;

    // Searches only the widget's own list of actions and skips a disabled one, so a command that
    // is present but disabled fails just like a missing one. QFAIL returns from this function
    // only: the calling test is marked as failed but runs on.
    static void Dispara(QWidget const *pVista, QString const &szTexto)
    {
        for (QAction *pAction : pVista->actions()) {
            // The text has to match exactly, accents included.
            if (pAction->text() == szTexto && pAction->isEnabled())
                return pAction->trigger();
        }
        QFAIL(qPrintable(szTexto));
    }
    // prepara runs before the view exists, so what it sets belongs to the initial state and isn't
    // among the steps that DeshaceTodo() counts. Returns null if the view that opens has another
    // class than Vista.
    template <typename Vista> Vista *AbreNuevo(T eTipo, char const *pszCaja, std::function<void(VCMapObjeto *)> const &prepara)
    {
        VCMapObjeto *pNuevo = m_p->Caja(pszCaja)->NewObjeto(eTipo);
        prepara(pNuevo);
        QWidget *pVista = m_p->Ventana().AbreObjeto(pNuevo);
        m_p->Calma();
        return dynamic_cast<Vista *>(pVista);
    }
    // Ctrl+Z goes through the keyboard like the edits, so the caller must first take the focus out
    // of any text editor. count() includes steps that are already undone, so nPasos is the number
    // of steps recorded since the view was opened.
    void DeshaceTodo(VCMapObjetoEditView *pVista, int nPasos, QByteArray const &baAntes)
    {
        // Checked before undoing: a gesture split into several steps, or an edit that recorded
        // none, shows up here and not as an unclear difference in content.
        QCOMPARE(pVista->GetUndoStack()->count(), nPasos);
        for (int n = 0; n < nPasos; n++)
            m_p->Pulsa("Ctrl+Z");
        QVERIFY(Contenido(pVista->GetMapObjeto()) == baAntes);
    }

private slots:
    // Qt Test calls this before each data row too, so the rows of one test don't see each other's
    // changes.
    void init()
    {
        m_p = std::make_unique<EntornoAbierto>();
        QVERIFY(m_p->AbreLocal());
    }
    void cleanup()
    {
        // The flags are cleared while the boxes still exist, so no box counts as modified when
        // reset() closes the environment.
        for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas())
            pCaja->SetUnModified();
        m_p.reset();
    }

    // Makes six undo steps: move, one width drag, new column, deletion, paste and row height.
    void lasColumnasSeCambianYSeDeshacen()
    {
        auto *pVista = m_p->Abre<VCMapRejillaEditView>(T::Rejilla, "REJ_CLIENTES");
        QVERIFY(pVista);
        VCMapObjeto *pRejilla = pVista->GetMapObjeto();
        const QByteArray baAntes = Contenido(pRejilla);
        const int nColumnas = NumeroColumnasRejilla(pRejilla);
        // Looks the column up by position at each call, so it sees the order after a move.
        const auto id = [pRejilla](int n) { return GetColumnaRejilla(pRejilla, n)->GetIdentificador().GetTexto(); };
        const QString szSegunda = id(1);
        auto *pTabla = pVista->findChild<QTableView *>();
        const int nAlto = pTabla->rowHeight(0);
        pTabla->setFocus(Qt::OtherFocusReason);
        QVERIFY(!pTabla->currentIndex().isValid());          // the grid itself is selected, not a column
        // Item views take mouse events in their viewport, and visualRect() gives its coordinates.
        QTest::mouseClick(pTabla->viewport(), Qt::LeftButton, {}, pTabla->visualRect(pTabla->model()->index(0, 1)).center());
        QCOMPARE(m_p->Ventana().GetObjetoActual(), GetColumnaRejilla(pRejilla, 1));
        m_p->Foto("rejilla");

        // Moves the clicked column from position 1 to 0, so the identifier that was second is now
        // first.
        m_p->Pulsa("Alt+Left");
        QCOMPARE(id(0), szSegunda);
        for (const int nAncho : {150, 160, 170})             // one drag, so one undo step
            pTabla->horizontalHeader()->resizeSection(0, nAncho);
        QCOMPARE(GetAnchoColumna(GetColumnaRejilla(pRejilla, 0)), 170);
        m_p->Pulsa("Ctrl+N");
        QCOMPARE(NumeroColumnasRejilla(pRejilla), nColumnas + 1);
        // Only the new column is selected, so the Del below can't take an old one with it.
        QCOMPARE(pTabla->selectionModel()->selectedIndexes().size(), 1);
        // Must exist before Del is pressed, since it answers the question with Yes.
        const Avisos avisos(QMessageBox::Yes);
        m_p->Pulsa("Del");
        QCOMPARE(NumeroColumnasRejilla(pRejilla), nColumnas);
        GetPortaPapeles()->CopiarFrom(QList<VCMapObjeto *> {GetColumnaRejilla(pRejilla, 0)});
        m_p->Pulsa("Ctrl+V");
        // A pasted column goes to the end: with nColumnas columns before, its position is
        // nColumnas, counted from 0.
        QCOMPARE(m_p->Ventana().GetObjetoActual(), GetColumnaRejilla(pRejilla, nColumnas));
        pTabla->verticalHeader()->resizeSection(0, 3 * nAlto);
        // The height set on row 0 has to show on row 1 too, as the rows of the grid share one
        // height.
        QCOMPARE(pTabla->rowHeight(1), 3 * nAlto);
        DeshaceTodo(pVista, 6, baAntes);
        // Undoing must reach the table as well as the object. Column 1 is the one that was moved
        // and widened to 170, back in its place.
        QCOMPARE(pTabla->columnWidth(1), int(GetAnchoColumna(GetColumnaRejilla(pRejilla, 1))));
        QCOMPARE(pTabla->rowHeight(1), nAlto);
    }

    void unMenuYUnaBarraMuestranLoQueLanzan_data()
    {
        // The enum travels as an int and the test casts it back. The row names also serve as names
        // of the pictures.
        QTest::addColumn<int>("nTipo");
        QTest::addColumn<QByteArray>("id");
        QTest::newRow("menu") << int(T::Menu) << QByteArray("TALLER");
        QTest::newRow("barra") << int(T::Toolbar) << QByteArray("TB_ORDENES");
    }
    // One view class serves both types, so the same keys must work for a menu and a toolbar. Ins,
    // Del, Ctrl+Up and Ctrl+Down make the four undo steps. The second half deletes an action
    // elsewhere and expects the open view to stop offering it.
    void unMenuYUnaBarraMuestranLoQueLanzan()
    {
        QFETCH(int, nTipo);
        QFETCH(QByteArray, id);
        auto *pVista = m_p->Abre<VCMapLanzadoresActionEditView>(T(nTipo), id);
        QVERIFY(pVista);
        const QByteArray baAntes = Contenido(pVista->GetMapObjeto());
        // The actions of a toolbar can be counted directly. For a menu, aboutToShow is emitted
        // first, so that it can be filled without being opened on the screen.
        const auto mostradas = [pVista] {
            if (auto *pBarra = pVista->findChild<QToolBar *>())
                return pBarra->actions().size();
            auto *pMenu = pVista->findChild<QMenu *>();
            emit pMenu->aboutToShow();
            return pMenu->actions().size();
        };
        const int nAntes = mostradas();
        auto *pCatalogo = pVista->findChild<QTreeWidget *>();
        pCatalogo->setFocus();
        pCatalogo->setCurrentItem(pCatalogo->topLevelItem(1));
        // setCurrentItem() has selected entry 1. This adds entry 2 to the selection, so Ins
        // inserts two launchers, and that counts as one undo step.
        pCatalogo->topLevelItem(2)->setSelected(true);
        m_p->Pulsa("Ins");
        QCOMPARE(mostradas(), nAntes + 2);
        m_p->Foto(QTest::currentDataTag());
        m_p->Pulsa("Del");
        // Of the two inserted entries only one goes, so one was selected after Ins.
        QCOMPARE(mostradas(), nAntes + 1);
        VCMapObjeto::Sublista const *pLanzadores = pVista->GetMapObjeto()->GetSublista(T::LanzadorAction);
        // Kept as a pointer: the checks below require that moving an entry keeps the same object
        // and only changes its position.
        VCMapObjeto const *pUltimo = pLanzadores->last();
        m_p->Pulsa("Ctrl+Up");
        QCOMPARE(pLanzadores->at(pLanzadores->size() - 2), pUltimo);
        m_p->Pulsa("Ctrl+Down");                             // the entry is still selected
        QCOMPARE(pLanzadores->last(), pUltimo);
        DeshaceTodo(pVista, 4, baAntes);
        QCOMPARE(mostradas(), nAntes);

        // Counted after undoing, so the number isn't affected by the edits above.
        const int nOfrecidas = pCatalogo->topLevelItemCount();
        const Avisos avisos(QMessageBox::Yes);
        m_p->Senala(m_p->Objeto(T::Action, "NUEVA_ORDEN"));
        m_p->Elige("Eliminar");
        QCOMPARE(pCatalogo->topLevelItemCount(), nOfrecidas - 1);
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(pCatalogo->topLevelItemCount(), nOfrecidas);
    }

    void unTuboEncuentraSusCapilares()
    {
        // Source and destination are both CLIENTES, so each field finds one with its own name and
        // the expected formula is "#" plus that name. Both tables are set before the view opens.
        auto *pVista = AbreNuevo<VCMapTuboEditView>(T::TuboFicha, "TALLER", [this](VCMapObjeto *pTubo) {
            static_cast<VCMapObjDeTabla *>(pTubo)->SetTablaAsociada(m_p->Objeto(T::Tabla, "CLIENTES")->GetFullID());
            pTubo->SetDataPropiedad(FilaTuboFicha::TablaDestino, m_p->Objeto(T::Tabla, "CLIENTES")->GetFullID());
        });
        QVERIFY(pVista);
        const QByteArray baAntes = Contenido(pVista->GetMapObjeto());
        const auto capilares = [pVista] { return GetFormulasResolucionCamposEnDestinoTuboFicha(pVista->GetMapObjeto()); };
        Dispara(pVista, "Capilares automáticos");
        const int nCapilares = capilares().size();
        // Enough must be found for the steps below, which move the second one, delete it and then
        // edit the second of the rest.
        QVERIFY(nCapilares > 3);
        for (auto const &[campo, formula] : capilares())
            QCOMPARE(formula.GetFormula(), '#' + campo.GetTexto());
        m_p->Foto("tubo");

        auto *pLista = pVista->findChild<QAbstractItemView *>();
        pLista->setFocus();
        // The rows hang below a root item. Its index is fetched anew each time, as an index may no
        // longer be valid after the model changes.
        const auto raiz = [pLista] { return pLista->model()->index(0, 0); };
        pLista->setCurrentIndex(pLista->model()->index(1, 0, raiz()));
        const VCIdentificadorPrimario segundo = capilares().at(1).first;
        Dispara(pVista, "Subir en la lista");
        QCOMPARE(capilares().first().first, segundo);
        // The selection has followed the moved row, so this deletes the one that is now first.
        Dispara(pVista, "Borrar capilar");
        QCOMPARE(capilares().size(), nCapilares - 1);

        // Column 1 holds the formula. The editor has to survive the change of window with its
        // text: "12" before and "3" after it must give "123", in one undo step.
        pLista->setCurrentIndex(pLista->model()->index(1, 1, raiz()));
        QTest::keyClicks(QApplication::focusWidget(), "12");
        QApplication::setActiveWindow(nullptr);              // the user changes to another program
        m_p->Calma();
        m_p->Escribe("3");
        QCOMPARE(capilares().at(1).second.GetFormula(), "123");
        // Takes the focus out of the formula editor, which could otherwise use Ctrl+Z for its own
        // text.
        pLista->setFocus();
        DeshaceTodo(pVista, 4, baAntes);
        QCOMPARE(pLista->model()->rowCount(raiz()), 0);
    }

    void unTuboPorPosicionesNoSePierde()
    {
        // The pairs have an empty field identifier, so only their order says which field each
        // formula fills.
        const QList<QPair<VCIdentificadorPrimario, VCFormula>> porPosiciones {{{}, VCFormula("1")}, {{}, VCFormula("#NIF")}};
        auto *pVista = AbreNuevo<VCMapTuboEditView>(T::TuboFicha, "TALLER", [&](VCMapObjeto *pTubo) {
            SetFormulasResolucionCamposEnDestinoTuboFicha(pTubo, porPosiciones);
        });
        VCMapObjeto *pTubo = pVista->GetMapObjeto();
        Dispara(pVista, "Nuevo capilar");                    // changes nothing, as the pipe has no destination
        QVERIFY(GetFormulasResolucionCamposEnDestinoTuboFicha(pTubo) == porPosiciones);

        pTubo->SetDataPropiedad(FilaTuboFicha::TablaDestino, m_p->Objeto(T::Tabla, "CLIENTES")->GetFullID());
        // The property was set directly on the object, so the open view has to be told, and only
        // after the value is in place.
        NotificaModificado(nullptr, pTubo, FilaTuboFicha::TablaDestino, VCMapObjeto::NingunaComun);
        Dispara(pVista, "Nuevo capilar");
        // value(1) gives an empty pair if the list is too short, so the comparison fails instead
        // of the access. The second formula, "#NIF", must have received the field NAME and not
        // have been replaced.
        const auto segundo = GetFormulasResolucionCamposEnDestinoTuboFicha(pTubo).value(1);
        QCOMPARE(segundo.first.GetTexto() + segundo.second.GetFormula(), QString("NAME#NIF"));
    }

    void unaBusquedaGanaYPierdeComponentes()
    {
        auto *pVista = m_p->Abre<VCMapBusquedaEditView>(T::Busqueda, "BUS_ORDENES");
        const QByteArray baAntes = Contenido(pVista->GetMapObjeto());
        QTreeView *pArbol = pVista->GetTreeView();
        // The components are children of the first top-level item, so the row counts from 0 below
        // it.
        const auto celda = [pArbol](int nFila, int nColumna) {
            return pArbol->model()->index(nFila, nColumna, pArbol->model()->index(0, 0));
        };
        pArbol->setFocus();
        m_p->Pulsa("Ctrl+N");
        QCOMPARE(celda(0, 2).data().toString(), QString("FECHA"));
        QCOMPARE(celda(0, 3).data().toString(), QString());  // the first component isn't combined with another
        const QString szMezcla = celda(1, 3).data().toString();
        // Switches between 0 and 1 depending on the present value, so the edit is a real change
        // and records an undo step.
        QVERIFY(pArbol->model()->setData(celda(1, 3), celda(1, 3).data(Qt::EditRole).toInt() ? 0 : 1));
        QVERIFY(celda(1, 3).data().toString() != szMezcla);
        const Avisos avisos(QMessageBox::Yes);
        pArbol->setFocus();
        m_p->Pulsa("Del");
        // The added component was row 1, so its index no longer exists. Adding, changing and
        // deleting make the three steps undone below.
        QVERIFY(!celda(1, 0).isValid());
        DeshaceTodo(pVista, 3, baAntes);
    }

    void unSvgSeImportaYSeExporta()
    {
        // The circle lies in the middle of the image, so the centre pixel is teal at whatever size
        // the view draws it.
        const QByteArray baSvg = R"(<svg xmlns="http://www.w3.org/2000/svg" width="200" height="100">)"
                                 R"(<circle cx="100" cy="50" r="40" fill="teal"/></svg>)";
        const QTemporaryDir carpeta;
        QVERIFY(EscribeFichero(carpeta.filePath("a.svg"), baSvg));
        auto *pVista = AbreNuevo<VCMapSvgEditView>(T::Svg, "TALLER", [](VCMapObjeto *) {});
        QVERIFY(pVista);
        const QByteArray baAntes = Contenido(pVista->GetMapObjeto());
        // The file has to be chosen in advance, because the action asks for it while it runs.
        EligeFichero(carpeta.filePath("a.svg"));
        Dispara(pVista, "Importar imagen svg");
        m_p->Calma();
        m_p->Foto("svg");
        const QImage imagen = pVista->centralWidget()->grab().toImage();
        QCOMPARE(imagen.pixelColor(imagen.rect().center()), QColor("teal"));

        EligeFichero(carpeta.filePath("b.svg"));
        Dispara(pVista, "Exportar imagen svg");
        QFile exportado(carpeta.filePath("b.svg"));
        QVERIFY(exportado.open(QIODevice::ReadOnly));
        // The export must give back the imported bytes themselves, not an equivalent svg written
        // anew.
        QCOMPARE(exportado.readAll(), baSvg);
        m_p->Calma();
        pVista->setFocus();
        // One step only: the import is recorded, the export changes nothing.
        DeshaceTodo(pVista, 1, baAntes);
    }

    void elAsistenteHaceUnaRejillaONoDejaNada_data()
    {
        QTest::addColumn<QString>("szBoton");
        QTest::newRow("finalizar") << "Finalizar";
        QTest::newRow("cancelar") << "Cancelar";
    }
    // Goes through the same pages in both rows and differs only in the last button. Either way the
    // number of main objects must end as it began: after "Finalizar" through one Ctrl+Z, after
    // "Cancelar" because nothing was made.
    void elAsistenteHaceUnaRejillaONoDejaNada()
    {
        QFETCH(QString, szBoton);
        m_p->Senala(m_p->Objeto(T::Rejilla, "REJ_CLIENTES"));
        const int nObjetos = Principales().size();
        // Registered before Elige() opens the wizard. The lambda captures by reference, which
        // works because it runs before this function ends.
        AlAbrirDialogo([&](QWidget *pAsistente) {
            const auto sigue = [&](char const *pszFoto) {
                m_p->Foto(QString("asistente_rejilla_") + pszFoto, pAsistente);
                Boton(pAsistente, "Siguiente >")->click();
            };
            QVERIFY(!Boton(pAsistente, "Siguiente >")->isEnabled());
            auto *pNombre = pAsistente->findChild<VCEditBrowserIdiomas *>();
            auto *pTabla = pAsistente->findChild<QComboBox *>();
            const int nClientes = pTabla->currentIndex();
            // The name field gets the focus without any typing. Merely entering it must not stop
            // the proposed name from following the table.
            QFocusEvent entra(QEvent::FocusIn);
            QCoreApplication::sendEvent(pNombre->GetEditor(), &entra);
            pTabla->setCurrentIndex(pTabla->findText("ARTICULOS", Qt::MatchContains));
            QCOMPARE(pNombre->text(), "Artículos");                          // the proposed name follows the table
            pTabla->setCurrentIndex(nClientes);
            // A typed name is the user's own. The new grid's identifier comes from it: "Cartera
            // nueva" gives CARTERA_NUEVA.
            pNombre->GetEditor()->setText("Cartera nueva");
            sigue("tabla");
            Boton(pAsistente, "Añadir todos")->click();
            sigue("campos");
            sigue("colores");
            Boton(pAsistente, szBoton)->click();
        });
        m_p->Elige("Nueva rejilla");
        if (szBoton == "Finalizar") {
            VCMapObjeto const *pRejilla = m_p->Ventana().GetEditViewActual()->GetMapObjeto();
            QCOMPARE(pRejilla, m_p->Objeto(T::Rejilla, "CARTERA_NUEVA"));
            QCOMPARE(NumeroColumnasRejilla(pRejilla), m_p->Objeto(T::Tabla, "CLIENTES")->GetSublista(T::Campo)->size());
            QCOMPARE(m_p->GetErrores(), QStringList());
            m_p->Pulsa("Ctrl+Z");
        } else {
            QVERIFY(!GetEstibador()->HayCajasModificadas());
        }
        QCOMPARE(Principales().size(), nObjetos);
    }

    void elAsistenteHaceUnGraficoDeCadaTipo()
    {
        // The row in the list of types is used as the value of EMITipoSerie, so both must keep the
        // same order. The loop stops before Cajas.
        for (int nTipo = 0; nTipo < int(EMITipoSerie::Cajas); nTipo++) {
            // Pointed at again in each round, since the previous one ended with the view of a new
            // chart.
            m_p->Senala(m_p->Objeto(T::Rejilla, "REJ_CLIENTES"));
            AlAbrirDialogo([&](QWidget *pAsistente) {
                pAsistente->findChild<QListWidget *>()->setCurrentRow(nTipo);
                m_p->Foto("asistente_grafico_tipos", pAsistente);
                Boton(pAsistente, "Siguiente >")->click();
                const QList<QComboBox *> combos = pAsistente->findChildren<QComboBox *>();
                // The table must be chosen before the fields, because the field trees list what it
                // contains.
                combos.first()->setCurrentIndex(combos.first()->findText("ORDENES", Qt::MatchContains));
                for (auto *pCampo : pAsistente->findChildren<VCComboTree *>()) {
                    auto const *pCampos = static_cast<VCCamposTreeModel *>(pCampo->model());
                    QVERIFY(pCampos->rowCount(pCampos->GetIndexTabla()) > 0);
                    // Takes the first field of the table, which is ID. That is why the category is
                    // expected to be "#ID" below.
                    pCampo->onSeleccionado(pCampos->index(0, 0, pCampos->GetIndexTabla()));
                }
                m_p->Foto("asistente_grafico_campos", pAsistente);
                Boton(pAsistente, "Finalizar")->click();
            });
            m_p->Elige("Nuevo gráfico");
            VCMapObjeto const *pChart = m_p->Ventana().GetEditViewActual()->GetMapObjeto();
            QCOMPARE(int(GetTipoSerie(pChart->GetSublista(T::Serie)->first())), nTipo);
            QCOMPARE(GetCategoriaSerie(pChart->GetSublista(T::Serie)->first()).GetFormula(), QString("#ID"));
        }
        QCOMPARE(m_p->GetErrores(), QStringList());
    }
};

ENTORNO_MAIN(tst_EntornoVistasMenores)
#include "tst_entorno_vistasmenores.moc"
