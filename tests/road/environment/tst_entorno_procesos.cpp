// The editor of processes in the development environment.
#include "browse/commands/vccomandosdlg.h"
#include "catalogue/processes/instruccion.h"
#include "editoresprueba.h"
#include "editviews/order/vcordenfisicotabview.h"
#include "editviews/processes/listadoproceso.h"
#include "editviews/processes/vcmapinstruccioneditor.h"
#include "editviews/processes/vcmapinstruccionesmodel.h"
#include "web/vcwebview.h"
#include <QAbstractItemModelTester>
#include <QIdentityProxyModel>
#include <QLabel>
#include <QScrollBar>

using C = EMIComandoInstruccion;
using E = EntornoAbierto;

// QAbstractItemModelTester expects that the root index has no flags.
struct ConRaizSinMarcas : QIdentityProxyModel
{
    Qt::ItemFlags flags(QModelIndex const &index) const override { return index.isValid() ? QIdentityProxyModel::flags(index) : Qt::NoItemFlags; }
};

// Operates the editor of processes with keys, mouse, lists and commands, and checks the tree of
// instructions, the panel below it, and the undo stack. Each slot gets a new environment from
// init, so the slots don't depend on each other. They open a process, which sets the view that the
// helpers read, move to a line with Senala, and compare the tree with the short text of Forma.
// Several slots finish by undoing everything and comparing the stored contents with those from the
// beginning.
class tst_EntornoProcesos : public QObject, EditoresPrueba
{
    Q_OBJECT

    QModelIndex Linea(QList<int> const &anFilas) const
    {
        QModelIndex linea;
        for (const int nFila : anFilas)
            linea = Modelo()->index(nFila, 0, linea);
        return linea;
    }
    void Senala(QList<int> const &anFilas) const
    {
        Arbol()->selectionModel()->setCurrentIndex(Linea(anFilas), QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Rows);
        m_p->Calma();
    }
    // Returns the first word of each line, such as "Set If{Libre}". ">" marks the current line, "-" a deactivated one.
    QString Forma(QModelIndex const &padre = QModelIndex()) const
    {
        QStringList aszLineas;
        for (int n = 0; n < Modelo()->rowCount(padre); n++) {
            const QModelIndex linea = Modelo()->index(n, 0, padre);
            const QString szDentro = Forma(linea);
            // The current index may be in any column, so column 0 of its row is compared. Lines
            // inside another follow it in braces, by recursion: "Cargar lista" with one inner line
            // becomes "Cargar{Recorrer}".
            aszLineas.append(QString(linea == Arbol()->currentIndex().siblingAtColumn(0) ? ">" : "")
                             + (GetDesactivadaInstruccion(Modelo()->GetMapObjeto(linea)) ? "-" : "")
                             + linea.data().toString().section(' ', 0, 0) + (szDentro.isEmpty() ? "" : '{' + szDentro + '}'));
        }
        return aszLineas.join(' ');
    }
    QString Texto() const { return Arbol()->currentIndex().siblingAtColumn(0).data().toString(); }
    VCMapInstruccionEditor *Panel() const { return m_pVista->findChild<VCMapInstruccionEditor *>(); }
    // The panel hands its focus on to the list of commands, which is how the list is found here.
    QComboBox *Comando() const { return qobject_cast<QComboBox *>(Panel()->focusProxy()); }
    QStringList Etiquetas() const
    {
        QStringList aszTextos;
        for (QLabel const *pEtiqueta : Panel()->findChildren<QLabel *>(QString(), Qt::FindDirectChildrenOnly)) {
            if (!pEtiqueta->text().isEmpty())
                aszTextos.append((pEtiqueta->font().bold() ? "*" : "") + pEtiqueta->text());
        }
        return aszTextos;
    }

private slots:
    void init()
    {
        m_p = std::make_unique<EntornoAbierto>();
        QVERIFY(m_p->AbreLocal());
    }
    void cleanup() { m_p.reset(); }

    void losSubobjetosSiguenALaLineaNueva()
    {
        Abre(T::Proceso, "SUMA_LINEAS");
        m_p->Ventana().findChild<QDockWidget *>("Subobjetos")->raise();
        Senala({0});
        m_p->Pulsa("Ctrl+Return");
        m_p->Calma();
        auto const *pOrden = m_p->EnDock<VCOrdenFisicoTabView>("Subobjetos");
        QList<VCMapObjeto *> elegidos;
        pOrden->GetMapObjetosSeleccionados(elegidos);
        // The dock has to select exactly the object of the new line, not the one selected before
        // Ctrl+Return.
        QCOMPARE(elegidos, {Modelo()->GetMapObjeto(Arbol()->currentIndex())});
    }

    void seEscribeConElTeclado()
    {
        VCMapObjeto const *pProceso = Abre(T::Proceso, "SUMA_LINEAS");
        const QByteArray baAntes = Contenido(pProceso);
        m_p->Pulsa("Ctrl+Return");
        QCOMPARE(Forma(), QString("Set Cargar{Recorrer{Set}} Set >Libre"));
        m_p->Pulsa("Return");
        // Set before Shift+F4, because the dialog for commands blocks until it is closed. The
        // handler types into whatever has the focus in it, so this also checks that the user can
        // type at once.
        AlAbrirDialogo([](QWidget *) {
            QTest::keyClicks(QApplication::activeModalWidget()->focusWidget(), "for");
            QTest::keyClick(QApplication::activeModalWidget()->focusWidget(), Qt::Key_Return);
        });
        m_p->Pulsa("Shift+F4");
        Comando()->setFocus();
        EligeEnLista(Comando(), "For");
        // For takes inner lines, so it has to come with a free one and be expanded to show it.
        QVERIFY(Forma().endsWith(">For{Libre}") && Arbol()->isExpanded(Linea({3})));
        // The "\t" at the beginning of each text isn't typed: "+ 1" skips it, and the Tab key is
        // sent on its own to reach the next field.
        for (char const *pszParametro : {"\tvuelta", "\t1", "\tVUELTA < 3", "\t1"}) {
            QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
            QTest::keyClicks(QApplication::focusWidget(), pszParametro + 1);
        }
        QCOMPARE(Etiquetas().last(), QString("*Fórmula de valor de incremento (opcional)"));
        m_p->Foto("proceso_escrito");
        // Tab in the last field goes round to the list of commands, and Return from there goes
        // back to the tree.
        m_p->Pulsa("Tab");
        QVERIFY(Comando()->hasFocus());
        m_p->Pulsa("Return");
        QVERIFY(Arbol()->hasFocus());
        QCOMPARE(Texto(), QString("For ( VUELTA, 1, VUELTA < 3, 1 )"));
        // "vuelta" didn't exist as a variable. Entering it in the first parameter creates it, in
        // capitals.
        QVERIFY(pProceso->GetObjeto(T::Variable, VCIdentificadorPrimario("VUELTA")));
        QCOMPARE(E::GetErrores(), QStringList());

        m_p->Pulsa("Ctrl+Z");
        // Each parameter is an undo step of its own, so one undo empties only the last one.
        QCOMPARE(Texto(), QString("For ( VUELTA, 1, VUELTA < 3,  )"));
        QCOMPARE(m_p->Ventana().GetObjetoActual(), Actual());
        // Goes back to the state before the first step. The contents must match completely, so the
        // new variable has to be gone too.
        m_pVista->GetUndoStack()->setIndex(0);
        QVERIFY(Contenido(pProceso) == baAntes);
    }

    // Text that is being typed is stored before a command runs, as an undo step of its own.
    void loEscritoNoSePierde()
    {
        Abre(T::Proceso, "SUMA_LINEAS");
        Panel()->GetEditorParametro(2)->setFocus();
        m_p->Pulsa("End");
        QTest::keyClicks(QApplication::focusWidget(), "+5");
        Haz("Insertar línea");
        // The new line went in above, so the edited one is now in row 1. It already has the typed
        // text, although the field never lost the focus through a key.
        QCOMPARE(Linea({1}).data().toString(), QString("Set ( SUMA, 0+5 )"));
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(Texto(), QString("Set ( SUMA, 0+5 )"));
        Panel()->GetEditorParametro(2)->setFocus();
        QTest::keyClicks(QApplication::focusWidget(), "9");
        // Escape gives up the typed "9", so the parameter keeps its stored value.
        m_p->Pulsa("Escape");
        m_p->Pulsa("Return");
        QCOMPARE(Texto(), QString("Set ( SUMA, 0+5 )"));
    }

    // While the user types the name of a command, the line doesn't change. Otherwise it could become a command without
    // inner lines for a moment, which would delete these lines.
    void unComandoAMediasSigueTrasOtroPrograma()
    {
        Abre(T::Proceso, "SUMA_LINEAS");
        Senala({1});
        const QString szAntes = Forma();
        QVERIFY2(szAntes.contains(">Cargar{"), qPrintable(szAntes));
        Comando()->setFocus();
        QTest::keyClicks(Comando(), "arr");
        // Without an active window the list loses its focus as if the user had changed to another
        // program. Only leaving it with Tab, further down, may store the command.
        QApplication::setActiveWindow(nullptr);
        QCOMPARE(Forma(), szAntes);
        m_p->Calma();
        // Checked a second time, because a reaction to the lost focus could also come later from
        // the event loop.
        QCOMPARE(Forma(), szAntes);
        m_p->Pulsa("Tab");
        QVERIFY2(Forma().contains(">Array"), qPrintable(Forma()));
    }

    void parametrosQueDependenDeOtro()
    {
        Abre(T::Proceso, "DEUDA");
        const QString szAntes = Texto();
        QVERIFY2(szAntes.startsWith("Cargar lista ( PROVEEDORES") && szAntes.contains(", ID,"), qPrintable(szAntes));
        EligeEnLista(Panel()->GetEditorParametro(1), "CLIENTES");
        // CLIENTES also has an index ID, so the second parameter stays when the table changes.
        // ARTICULOS, below, has no NIF, so there the parameter is dropped.
        QVERIFY2(Texto().contains("( CLIENTES") && Texto().contains(", ID,"), qPrintable(Texto()));
        EligeEnLista(Panel()->GetEditorParametro(2), "NIF");
        EligeEnLista(Panel()->GetEditorParametro(1), "ARTICULOS");
        QVERIFY2(!Texto().contains("NIF"), qPrintable(Texto()));
        m_p->Pulsa("Ctrl+Z");
        // Table and index were changed in one step, so a single undo brings back both.
        QVERIFY2(Texto().contains("( CLIENTES") && Texto().contains(", NIF,"), qPrintable(Texto()));

        EligeEnLista(Comando(), "Mensaje");               // one undo step: sets default parameters, deletes inner lines
        QCOMPARE(Forma(), QString(">Mensaje Mensaje"));
        QCOMPARE(GetParamInstruccion(Actual(), 2), QString("0"));
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(Forma(), QString(">Cargar{Recorrer{Set}} Mensaje"));
        EligeEnLista(Comando(), "Modificar campo");       // this command needs a record
        QCOMPARE(Etiquetas(), QStringList("Este comando no puede usarse aquí. Origen que necesita: Ficha."));
    }

    // The panel shows an editor for each parameter of every command. Storing an unchanged parameter changes nothing.
    void todosLosComandos()
    {
        Abre(T::Proceso, "CERRAR_ORDENES");
        // One line at the top level and one inside a loop over records, because the place decides
        // which commands are permitted.
        for (QList<int> const &anFilas : {QList<int> {0}, {1, 0, 0}}) {
            Senala(anFilas);
            for (int nFila = 0; nFila < Comando()->count(); nFila++) {
                const auto eComando = C(Comando()->itemData(nFila).toInt());
                Panel()->SeleccionaComando(int(eComando));
                const bool bPermitido = GetPermiteComandoInstruccion(Actual(), eComando);
                // A permitted command shows one label for each parameter. Any other shows a single
                // label, which says why it can't be used here.
                QVERIFY2(GetComandoInstruccion(Actual()) == eComando
                         && Etiquetas().size() == (bPermitido ? GetNumeroParametrosComandoInstruccion(eComando) : 1), qPrintable(Texto()));
                QVERIFY(bPermitido || Etiquetas().first().startsWith("Este comando no puede usarse aquí. "));
                const QString szTexto = Texto();
                // Writes the first parameter back as it is, through the column that holds it. The
                // text of the line must stay the same.
                Modelo()->setData(Linea(anFilas).siblingAtColumn(2), GetParamInstruccion(Actual(), 1));
                QCOMPARE(Texto(), szTexto);
                m_p->Calma();
            }
        }
        QCOMPARE(Comando()->count(), 250);
    }

    void lineas()
    {
        VCMapObjeto const *pProceso = Abre(T::Proceso, "SUMA_LINEAS");
        ConRaizSinMarcas filas;
        filas.setSourceModel(Modelo());
        // Lives until the end of the slot and checks the model again at every change below.
        const QAbstractItemModelTester comprobador(&filas);
        const QByteArray baAntes = Contenido(pProceso);
        Senala({1, 0, 0});
        QVERIFY(m_pVista->findChild<QDockWidget *>("DockInstruccion")->windowTitle().startsWith("Instrucción | Origen - Ficha de LINEAS"));
        m_p->Pulsa("Ins");
        QCOMPARE(Forma(), QString("Set Cargar{Recorrer{>Libre Set}} Set"));
        m_p->Pulsa("Del");
        QCOMPARE(Forma(), QString("Set Cargar{Recorrer{>Set}} Set"));
        m_p->Pulsa("Ctrl+C");
        Senala({1, 0});
        m_p->Pulsa("Del");                                // deletes the only line of its block
        QCOMPARE(Forma(), QString("Set Cargar{>Libre} Set"));
        // Pasted lines go below the current one, while Ins puts a new line above it.
        m_p->Pulsa("Ctrl+V");
        QCOMPARE(Forma(), QString("Set Cargar{Libre >Set} Set"));

        Senala({1});
        m_p->Pulsa("Shift+F6");
        // Deactivating a line also deactivates the lines inside it.
        QCOMPARE(Forma(), QString("Set >-Cargar{-Libre -Set} Set"));
        m_p->Pulsa("Shift+Up");
        m_p->Pulsa("Shift+F6");
        // Each selected line changes its own state: the first Set was active and is now
        // deactivated, while Cargar and its inner lines are active again.
        QCOMPARE(Forma(), QString(">-Set Cargar{Libre Set} Set"));
        QTest::keyClicks(Arbol(), "Set d");
        m_p->Pulsa("Ctrl+A");
        m_p->Pulsa("Ctrl+X");
        QCOMPARE(Forma(), QString());
        // With all lines cut there is no current instruction, so the panel and the command for
        // deleting must be off.
        QVERIFY(!Panel()->isEnabled() && !Accion("Borrar línea")->isEnabled());
        m_p->Pulsa("Ins");
        m_p->Pulsa("Ctrl+V");
        QCOMPARE(Forma(), QString("Libre -Set Cargar{Libre Set} >Set"));
        // Ins, three pastes or deletions more, two changes with Shift+F6, and then cut, Ins and
        // paste, with the first Del, make 9 steps. Typing "Set d" in the tree isn't one of them.
        QCOMPARE(m_pVista->GetUndoStack()->count(), 9);
        m_pVista->GetUndoStack()->setIndex(0);
        QVERIFY(Contenido(pProceso) == baAntes);
    }

    void elPanelVuelveConLaAlturaQueSeLeDio()
    {
        const auto altura = [this] { return m_pVista->findChild<QDockWidget *>("DockInstruccion")->height(); };
        Abre(T::Proceso, "SUMA_LINEAS");
        // Two different heights, so that the check can't pass just because one of them is the
        // default.
        for (const int nAltura : {300, 200}) {
            m_pVista->resizeDocks({m_pVista->findChild<QDockWidget *>("DockInstruccion")}, {nAltura}, Qt::Vertical);
            m_p->Calma();
            QCOMPARE(altura(), nAltura);
            // Closes all views, so that the next one is built anew and has to get its height from
            // what was remembered.
            m_p->Ventana().CierraVistas([](QWidget *) { return true; });
            Abre(T::Proceso, "SUMA_LINEAS");
            m_p->Calma();
            QCOMPARE(altura(), nAltura);
        }
    }

    void unComandoSeEligeEscribiendoSuNombre()
    {
        Abre(T::Proceso, "CERRAR_ORDENES");
        Senala({2});
        m_p->Pulsa("Ctrl+N");
        Comando()->setFocus();
        QTest::keyClicks(Comando(), "cargar plu");
        // No list may pop up while the name is typed, as it would take the keys that follow.
        QVERIFY(!QApplication::activePopupWidget());
        QCOMPARE(Texto(), QString("Libre"));             // the line doesn't change while the name is typed
        m_p->Pulsa("Tab");
        QVERIFY2(Texto().startsWith("Cargar plurales"), qPrintable(Texto()));
    }

    void borrarYDeshacerDejanElArbolComoEstaba()
    {
        Abre(T::Proceso, "SUMA_LINEAS");
        Senala({1, 0, 0});
        m_p->Foto("proceso");
        Senala({2});
        // Enough lines to make the tree scroll, so that a jump of the scroll position can be
        // noticed.
        for (int n = 0; n < 60; n++)
            m_p->Pulsa("Ctrl+N");
        Senala({1});
        Haz("Contraer rama");
        const auto sigue = [this](int nScroll) {
            return nScroll > 0 && Arbol()->verticalScrollBar()->value() == nScroll && !Arbol()->isExpanded(Linea({1})) && Arbol()->isExpanded(Linea({1, 0}));
        };
        Senala({40});
        int nScroll = Arbol()->verticalScrollBar()->value();
        m_p->Pulsa("Del");
        QVERIFY(sigue(nScroll));
        Senala({0});
        m_p->Pulsa("Ins");                                // moves the lines below
        Senala({40});
        m_p->Pulsa("Shift+Down");
        nScroll = Arbol()->verticalScrollBar()->value();
        m_p->Pulsa("Ctrl+Z");
        QVERIFY(sigue(nScroll));
        QCOMPARE(Arbol()->selectionModel()->selectedRows(), (QModelIndexList {Linea({39}), Linea({40})}));

        Senala({1, 0, 0});                                // undoing a change selects its line
        EligeEnLista(Comando(), "Rem");
        Senala({0});
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(Arbol()->currentIndex(), Linea({1, 0, 0}));
    }

    void puntosDeInterrupcion()
    {
        VCMapObjeto const *pProceso = Abre(T::Proceso, "SUMA_LINEAS");
        QAction const *pQuitar = Accion("Eliminar todos los puntos de interrupción");
        // Looks the index up at each call, because the line is deleted and created again in
        // between.
        const auto marca = [this] { return Linea({1, 0, 0}).siblingAtColumn(VCMapInstruccionesModel::eColPunto); };
        const auto pulsaMargen = [&] { QTest::mouseClick(Arbol()->viewport(), Qt::LeftButton, {}, Arbol()->visualRect(marca()).center()); };
        QVERIFY(!pQuitar->isEnabled() && Arbol()->visualRect(marca()).left() == 0);
        m_p->Pulsa("Ins");
        m_p->Pulsa("Del");
        pulsaMargen();
        // Setting a breakpoint isn't an undo step: the 2 steps are Ins and Del.
        QVERIFY(pQuitar->isEnabled() && marca().data(Qt::DecorationRole).isValid() && m_pVista->GetUndoStack()->count() == 2);
        m_p->Pulsa("Ctrl+Z");                             // undo also restores the breakpoints
        // The breakpoint was set after Del, so the state before Del has none. Redo brings it back.
        QVERIFY(!pQuitar->isEnabled() && !pProceso->HayBreakPoints());
        m_p->Pulsa("Ctrl+Shift+Z");
        Senala({0});
        m_p->Pulsa("F9");
        // F9 sets a breakpoint on the current line, and the one set by mouse stays.
        QVERIFY(Actual()->HayBreakPoints() && marca().data(Qt::DecorationRole).isValid());
        Haz(pQuitar->text());
        QVERIFY(!pProceso->HayBreakPoints());

        // In a read-only view neither the margin nor F9 may set a breakpoint.
        m_pVista->SetSoloLectura(true);
        pulsaMargen();
        m_p->Pulsa("F9");
        QVERIFY(!pProceso->HayBreakPoints() && !Panel()->isEnabled());
    }

    void selectorDeComandos()
    {
        Abre(T::Proceso, "DEUDA");
        VCComandosDlg dlg(Actual());
        dlg.SetCurrentCmd(int(C::CargarLista));
        dlg.show();
        auto *pFiltro = dlg.findChild<QLineEdit *>();
        QAbstractItemModel const *pModel = dlg.findChild<QTreeView *>()->model();
        m_p->Foto("comandos", &dlg);
        QCOMPARE(pModel->rowCount(), 5);
        pFiltro->setText("insertar item");
        QCOMPARE(dlg.GetCmdSelected(), int(C::ArrayInsertarItem));
        pFiltro->clear();
        // Clearing the filter shows the 5 groups again and keeps the command that was found.
        QVERIFY(pModel->rowCount() == 5 && dlg.GetCmdSelected() == int(C::ArrayInsertarItem));
        pFiltro->setText("mensaje");                      // other commands with this word are listed before it
        QCOMPARE(dlg.GetCmdSelected(), int(C::Mensaje));
        pFiltro->setText("(obsoleto");                    // searched as a text, not as a pattern
        const int nPrimero = dlg.GetCmdSelected();
        // The focus stays in the filter, and the arrow key moves the selection in the list of
        // results.
        QTest::keyClick(pFiltro, Qt::Key_Down);
        QVERIFY(nPrimero && dlg.GetCmdSelected() != nPrimero);
        for (char const *pszNada : {"xyz", "Modificar campo solo"}) {        // the second command exists, but needs a record
            pFiltro->setText(pszNada);
            QTest::keyClick(pFiltro, Qt::Key_Return);
            QVERIFY(dlg.isVisible() && !Boton(&dlg, "Aceptar")->isEnabled());
        }
    }

    void listadoYAyuda()
    {
        Abre(T::Proceso, "DEP_PASOS");
        const QString szHtml = printModelProceso(Modelo(), "Título");
        // The three pieces stand for a deactivated line, shown as a comment, a line in a colour of
        // its own, and an inner line with indentation and escaped quotes.
        for (char const *pszTrozo : {"<tr><td style=\"color:Green\"><i>// Set ( N, 99 )</i></td></tr>", "<td style=\"color:Red\">Debug Assert",
                                     "<td>&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;Modificar campo ( NAME, &quot;Eva&quot; )</td>"})
            QVERIFY2(szHtml.contains(pszTrozo), pszTrozo);
        Haz("Contraer todo el árbol");
        const QString szTexto = ExportaPdf("DEP_PASOS.pdf");
        QVERIFY2(szTexto.contains("Proceso: DEP_PASOS") && szTexto.contains("Array: Set ( SERIE, 1, 7"), qPrintable(szTexto));
        Haz("Expandir todo el árbol");

        // The view for the help is created only when it is first asked for.
        QVERIFY(!m_pVista->findChild<VCWebView *>());
        Senala({3});
        m_p->Pulsa("Ctrl+F1");
        QTRY_VERIFY(m_pVista->findChild<VCWebView *>());  // opens only after the button is shown as pressed
        auto const *pAyuda = m_pVista->findChild<VCWebView *>();
        QVERIFY(pAyuda && pAyuda->isVisible());
        QTRY_VERIFY_WITH_TIMEOUT(pAyuda->sourceCode().contains("<h1>Ejecutar proceso</h1>"), 30000);
        m_p->Foto("proceso_ayuda");
        m_p->Pulsa("Ins");
        m_p->Pulsa("Ctrl+Z");
        // Changing lines must not close the help or move the focus into it.
        QVERIFY(pAyuda->isVisible() && Arbol()->hasFocus());
    }

    void enUnTrigger()
    {
        VCMapObjeto *pTrigger = E::Objeto(T::Tabla, "MOV_ALMACEN")->GetObjeto(T::Trigger, VCIdentificadorPrimario("A1"));
        Abre(T::Tabla, "MOV_ALMACEN");
        // Kept before m_pVista changes to the view of the trigger, because the step of the table
        // is undone later while that view is open.
        QUndoStack const *pDeLaTabla = m_pVista->GetUndoStack();
        Haz("Nuevo campo");
        m_pVista = qobject_cast<VCMapObjetoTreeEditView *>(m_p->Ventana().AbreObjeto(pTrigger));
        QVERIFY(ExportaPdf("MOV_ALMACEN_A1.pdf").contains("MOV_ALMACEN Alta: Anterior"));
        Senala({0, 0});
        m_p->Pulsa("Ins");
        m_p->Pulsa("Del");
        m_p->Pulsa("Ins");
        const QString szForma = Forma();
        // The stack of the table still has just the new field; the changes in the trigger went
        // elsewhere.
        QCOMPARE(pDeLaTabla->count(), 1);
        const_cast<QUndoStack *>(pDeLaTabla)->undo();     // creates the trigger again
        // The view must show the same lines on the new objects, including the one inserted last.
        // The command chosen next shows that it can still edit them. pTrigger isn't used any more
        // after the undo.
        QCOMPARE(Forma(), szForma);
        EligeEnLista(Comando(), "Rem");
        QCOMPARE(GetComandoInstruccion(Actual()), C::Rem);
    }
};

ENTORNO_MAIN(tst_EntornoProcesos)
#include "tst_entorno_procesos.moc"
