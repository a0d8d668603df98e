/*
 * Drives the script editors of the main window through key presses, actions and dialogs, and
 * checks what reaches the stored files and handlers. The tests share one open environment:
 * initTestCase opens it and locks the box MUESTRAS, and cleanup closes the views after each test,
 * but files put in the box stay there. A test typically creates a file or an event handler, opens
 * it, types, and compares the stored content with the text on screen. Answers to dialogs are
 * registered before the action that opens them, because the dialog appears while that action is
 * still running.
 */
#include "boxes/files/vcbankfile.h"
#include "browse/filebank/vcbankdirmodel.h"
#include "browse/filebank/vcbankdirtreewidget.h"
#include "browse/filebank/vcfoundinfilesmodel.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/proceso.h"
#include "entornoabierto.h"
#include "libZeltGuiMap/browse/tiendaprueba.h"
#include "properties/formula/vceditorformulasdlg.h"
#include "properties/script/vceditscript.h"
#include "scripts/editoresscript.h"
#include "servidorweb.h"
#include "web/vcwebview.h"
#include <QFileDialog>
#include <QLabel>
#include <QLineEdit>
#include <QPainter>
#include <QStatusBar>
#include <QSvgWidget>
#include <QTabWidget>

using ETipo = EMITipoMapObjeto;

class tst_EntornoScripts : public QObject
{
    Q_OBJECT

    static VCMapCaja *Caja() { return EntornoAbierto::Caja("MUESTRAS"); }
    static VCBankFile *Fichero(char const *pszNombre, QByteArray const &baContenido)
    {
        return TiendaPrueba::Fichero(&Caja()->m_bankDir, pszNombre, baContenido);
    }
    VCEditScript *Abre(VCBankFile const *pFichero)
    {
        VCEditScript *pEditor = AbreFichero(e->Ventana(), pFichero->GetFullPath());
        e->Calma();
        return pEditor;
    }
    // Null when the current view is of another type or there is none. Tests use this to check that
    // a script editor has opened or closed.
    VCEditScript *Actual() const { return qobject_cast<VCEditScript *>(e->Ventana().GetCurrentVistaMDI()); }
    // The keys go to whichever widget has the focus, so the caller must first have put it in the
    // right editor.
    static void Teclea(QString const &szTexto) { QTest::keyClicks(QApplication::focusWidget(), szTexto); }
    // Call this before triggering the action that opens the dialog. The row is captured by value
    // because the handler runs after this method has returned.
    static void EligeEnArbol(QString const &szFila)
    {
        AlAbrirDialogo([szFila](QWidget *pDialogo) {
            auto *pArbol = pDialogo->findChild<QTreeView *>();
            pArbol->setCurrentIndex(Fila(*pArbol->model(), szFila));
            Boton(pDialogo, "Aceptar")->click();
        });
    }
    // Creates a form with an event handler in JavaScript. Returns the handler.
    static VCMapObjeto *Manejador(char const *pszFormulario, QString const &szScript)
    {
        // The form is the parent of the handler, so callers reach it again with GetObjetoPadre().
        VCMapObjeto *pManejador = TiendaPrueba::Hijo(TiendaPrueba::Hijo(Caja(), ETipo::Formulario, pszFormulario), ETipo::EventoSlot, "AL_PULSAR");
        SetLenguajeEventoSlot(pManejador, 1);
        SetFileScriptEventoSlot(pManejador, szScript);
        return pManejador;
    }
    QString Estado() const
    {
        e->Calma();
        return e->Ventana().statusBar()->currentMessage();
    }
    // Opens the dock "Ficheros" and returns its tree. Changes the current box and back first, so that
    // the tree shows files that the test has added.
    VCBankDirTreeWidget *Banco() const
    {
        e->Ventana().SetCajaActual(EntornoAbierto::Caja("TALLER"));
        e->Calma();
        e->Ventana().SetCajaActual(Caja());
        e->Pulsa("Alt+5");
        return e->EnDock<VCBankDirTreeWidget>("Ficheros");
    }

    // Held by pointer so that cleanupTestCase can destroy the environment while the test object
    // still exists.
    std::unique_ptr<EntornoAbierto> e = std::make_unique<EntornoAbierto>();

private slots:
    void initTestCase()
    {
        // The tests look for child widgets inside the dialogs, and pdf() casts one to QFileDialog.
        // A native dialog would have no such widgets.
        QCoreApplication::setAttribute(Qt::AA_DontUseNativeDialogs);
        QVERIFY(e->AbreLocal());
        // Without the lock the editors are read-only, as sinBloqueoNadaCambia shows.
        QVERIFY(e->Solucion().Bloquea(Caja()));
        e->Ventana().SetCajaActual(Caja());
    }
    // Runs after every data row too, so each row of bytesQueSeConservan and sintaxis starts with
    // no view open.
    void cleanup() { e->Ventana().CierraVistas([](QWidget *) { return true; }); }
    void cleanupTestCase() { e.reset(); }

    void ficheroNuevoHastaEliminarlo();
    void loQueNombraUnFicheroLoSigue();
    void bytesQueSeConservan_data();
    void bytesQueSeConservan();
    void sinBloqueoNadaCambia();
    void completaYBusca();
    void sintaxis_data();
    void sintaxis();
    void seCierraAntesDeEstarLaAyuda();
    void asistentes();
    void puntoDeInterrupcion();
    void manejadorTrasDeshacer();
    void buscaYReemplazaEnTodos();
    void vistasPrevias();
    void ayuda();
    void pdf();
    void navegador();
    void editorDeFormulas();
};

void tst_EntornoScripts::ficheroNuevoHastaEliminarlo()
{
    VCBankDirTreeWidget *pBanco = Banco();
    QWidget *pPanel = pBanco->parentWidget();
    Accion(pPanel, "Nueva carpeta")->trigger();
    e->Escribe("lib");
    Accion(pPanel, "JavaScript")->trigger();
    e->Escribe("iva");                                   // the extension .js is kept
    e->Pulsa("Return");
    QVERIFY(Actual());
    Teclea("21;");
    auto *pFichero = static_cast<VCBankFile *>(Caja()->m_bankDir.GetItemFromPath("lib/iva.js"));
    // Typing reaches the stored bytes at once, with no saving step, and marks the box as modified.
    // A single undo then takes back all three characters.
    QCOMPARE(pFichero->m_baContenido, "21;");
    QVERIFY(Caja()->IsModified());
    e->Pulsa("Ctrl+Z");
    QCOMPARE(pFichero->m_baContenido, "");

    e->Pulsa("Alt+5");
    // The renaming is interrupted halfway: "tip" is typed, the window loses activation, and
    // "os.js" follows. The tab can only read "tipos.js" if the name editor stayed open and kept
    // the first half.
    e->Pulsa("F2");
    QTest::keyClicks(QApplication::focusWidget(), "tip");
    QApplication::setActiveWindow(nullptr);              // the user changes to another program
    e->Calma();
    e->Escribe("os.js");
    QCOMPARE(e->Ventana().centralWidget()->findChild<QTabWidget *>()->tabText(0), "tipos.js");
    // Moves from the file to its folder "lib". Deleting the folder must take the file with it and
    // close the file's open editor, hence no views at the end.
    pBanco->setCurrentIndex(pBanco->currentIndex().parent());
    QString szPregunta;
    AlAvisar(szPregunta, QMessageBox::Yes);
    e->Pulsa("Del");
    QVERIFY(!Caja()->m_bankDir.GetItem("lib"));
    QCOMPARE(e->Ventana().GetNumeroVistasMDI(), 0);
}

// Three things name a.js: an #include in otro.js, an #include in a handler, which uses the box's
// identifier instead of (CurrentProject), and the script file of a process. Renaming a.js must
// update all three, and deleting it must list all three as users.
void tst_EntornoScripts::loQueNombraUnFicheroLoSigue()
{
    Fichero("a.js", "21;");
    VCBankFile const *pOtro = Fichero("otro.js", "#include \"(CurrentProject)/a.js\"\n1;");
    VCMapObjeto *pManejador = Manejador("F_SIGUE", "#include \"" + Caja()->m_szID + "/a.js\"\n2;");
    VCMapObjeto *pProceso = Caja()->NewObjeto(EMITipoMapObjeto::Proceso);
    // With this form open as well, closing the view of the process leaves a view of another
    // object. The check on GetObjetoActual() shows that the process is still the current object
    // even so.
    e->Abre(ETipo::Formulario, "F_CLIENTE");
    e->Ventana().AbreObjeto(pProceso);
    QVERIFY(e->Ventana().GetVista(pProceso));
    // The notifications before and after enclose the direct write, in that order, so that the
    // window learns of the new language and closes the view of the process.
    NotificaAntesModificar(nullptr, pProceso, FilaProceso::Lenguaje, VCMapObjeto::NingunaComun);
    pProceso->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(VCFormula::eJavaScript));
    NotificaModificado(nullptr, pProceso, FilaProceso::Lenguaje, VCMapObjeto::NingunaComun);
    QVERIFY(!e->Ventana().GetVista(pProceso));               // a process in JavaScript has no instructions to edit
    QCOMPARE(e->Ventana().GetObjetoActual(), pProceso);      // the property grid still shows the process
    pProceso->SetDataPropiedad(FilaProceso::FicheroScript, QString("(CurrentProject)/a.js"));
    // Baseline of the error list. Renaming must leave it exactly as it is, and the deletion
    // further down is measured against its size.
    const QStringList aszErrores = EntornoAbierto::GetErrores();
    VCEditScript *pEditor = Abre(pOtro);

    VCBankDirTreeWidget *pBanco = Banco();
    pBanco->setCurrentIndex(static_cast<VCBankDirModel *>(pBanco->model())->GetIndexByPath(Caja()->m_szID + "/a.js"));
    e->Pulsa("F2");
    e->Escribe("iva.js");
    QCOMPARE(pProceso->variantDataPropiedad(FilaProceso::FicheroScript).toString(), "(CurrentProject)/iva.js");
    QCOMPARE(pOtro->m_baContenido, "#include \"(CurrentProject)/iva.js\"\n1;");
    // The open editor must show the rewritten #include too, not only the stored file.
    QCOMPARE(pEditor->GetEditor()->text(), QString(pOtro->m_baContenido));
    QVERIFY(GetFileScriptEventoSlot(pManejador).contains("/iva.js"));
    QCOMPARE(EntornoAbierto::GetErrores(), aszErrores);

    e->Senala(pProceso);                                     // its only editor is that of the script file
    e->Pulsa("Return");
    QCOMPARE(Actual()->GetBankFile()->m_szNombre, "iva.js");

    e->Pulsa("Alt+5");
    QString szPregunta;
    AlAvisar(szPregunta, QMessageBox::Yes);
    e->Pulsa("Del");
    // Only the text after "Lo usan" is searched, so a name elsewhere in the question does not
    // count. If the phrase is absent, section() gives an empty string and the check fails.
    for (QString const &szQuien : {pProceso->GetIdentificador().GetTexto(), QString("otro.js"), QString("F_SIGUE")})
        QVERIFY2(szPregunta.section("Lo usan", 1).contains(szQuien), qPrintable(szPregunta));
    QCOMPARE(EntornoAbierto::GetErrores().size(), aszErrores.size() + 2);    // one in the process, one in the form
    // Both still name the deleted file, so they are removed from the shared box before the next
    // test. Deleting the form takes its handler with it.
    Caja()->DeleteObjeto(pProceso);
    Caja()->DeleteObjeto(pManejador->GetObjetoPadre());
}

void tst_EntornoScripts::bytesQueSeConservan_data()
{
    QTest::addColumn<QByteArray>("antes");
    QTest::addColumn<QByteArray>("despues");                 // after typing "1" at the start
    // The length is given because a QByteArray built from the literal alone would end at the zero
    // byte.
    const QByteArray baBinario("a\0b", 3);
    QTest::newRow("line ends and accents") << QByteArray("año\r\nb\r\n") << QByteArray("1año\r\nb\r\n");
    // The second literal is split because "1" is a hexadecimal digit and would otherwise be read
    // as part of the escape \xBF. The first needs no split, since ";" is not one.
    QTest::newRow("byte order mark") << QByteArray("\xEF\xBB\xBF;") << QByteArray("\xEF\xBB\xBF" "1;");
    // A lone F1 byte followed by "o" is not valid UTF-8. The typed "1" must be ignored, so both
    // columns are equal.
    QTest::newRow("Latin-1 is read-only") << QByteArray("a\xF1o") << QByteArray("a\xF1o");
    QTest::newRow("a zero byte is read-only") << baBinario << baBinario;
}

void tst_EntornoScripts::bytesQueSeConservan()
{
    QFETCH(QByteArray, antes);
    VCBankFile const *pFichero = Fichero("datos.txt", antes);
    Abre(pFichero);
    Teclea("1");
    // QTEST compares with the column "despues" of the current row.
    QTEST(pFichero->m_baContenido, "despues");
}

void tst_EntornoScripts::sinBloqueoNadaCambia()
{
    VCBankFile const *pFichero = Fichero("fijo.js", "1;");
    // Opened while the box is still locked, so the editor starts out writable and has to find out
    // about the lost lock when a key arrives.
    VCEditScript *pEditor = Abre(pFichero);
    Caja()->m_bBloqueada = false;                            // removes the lock without notifying the window
    Teclea("2");
    e->Calma();
    VCFoundInFilesModel model;
    model.SetCaja(Caja());
    const bool bReemplazado = model.ReemplazarEnContenidoFiles("1;", Qt::CaseSensitive, "3;");
    // The lock is restored before the checks: a failing QVERIFY leaves the method at once, and the
    // shared box would stay unlocked for the tests that follow.
    Caja()->m_bBloqueada = true;
    QVERIFY(!bReemplazado);
    QCOMPARE(pFichero->m_baContenido, "1;");
    QCOMPARE(pEditor->GetEditor()->text(), "1;");
    QVERIFY(pEditor->GetEditor()->isReadOnly() && !Accion(pEditor, "Pegar")->isEnabled());
    // The flag was set back by hand, so the signal is sent by hand too. Only then must the editor
    // accept typing again.
    emit e->Ventana().bloqueoCambiado(Caja());
    Teclea("2");
    QVERIFY(pFichero->m_baContenido.contains('2'));
}

void tst_EntornoScripts::completaYBusca()
{
    VCEditScript *pEditor = Abre(Fichero("totales.js", "// Sums the lines of an order.\nimportClass(\"VQuery\");\n\nfunction total(orden) {\n"
                                         "\tvar suma = 0;\n\tvar lineas = orden.loadPlurals(\"LINEAS\");\n"
                                         "\tfor (var i = 0; i < lineas.size(); i++)\n\t\tsuma += lineas.readAt(i).fieldToDouble(\"IMPORTE\");\n"
                                         "\treturn suma;\n}\n\n"));
    Banco();
    pEditor->setFocus();
    e->Pulsa("Ctrl+F");
    e->Escribe("suma");
    e->Pulsa("F3");
    QCOMPARE(pEditor->GetEditor()->selectedText(), "suma");
    // The line number is read from the first label that shares a parent with the line edit in the
    // status bar.
    const auto linea = [this] { return e->Ventana().statusBar()->findChild<QLineEdit *>()->parent()->findChild<QLabel *>()->text(); };
    QTRY_COMPARE(linea(), "Lín 8");
    e->Pulsa("Shift+F3");
    e->Pulsa("Shift+F3");                                    // continues from the end of the text
    QTRY_COMPARE(linea(), "Lín 9");
    e->Pulsa("Esc");

    pEditor->SetPos(12, 1, -1);
    Teclea("theRegisterIn.");
    const auto ofrece = [pEditor] {                          // the list of completions is loaded in the background
        pEditor->GetEditor()->autoCompleteFromAPIs();
        return pEditor->GetEditor()->isListActive();
    };
    // Each retry asks for the completions again, since a request made before the list has loaded
    // shows nothing.
    QTRY_VERIFY_WITH_TIMEOUT(ofrece(), 30000);
    Teclea("fieldToDou");
    e->Foto("script");
    QTest::keyClick(pEditor->GetEditor(), Qt::Key_Tab);
    QCOMPARE(pEditor->GetEditor()->text(11), "theRegisterIn.fieldToDouble");
    Teclea("; theApp.con");                                  // configure() exists only in VSqlDatabase
    QTest::keyClick(pEditor->GetEditor(), Qt::Key_Tab);
    // In alphabetical order "configure" comes before "constant", so Tab would have taken it if the
    // members of other classes were offered here.
    QCOMPARE(pEditor->GetEditor()->text(11), "theRegisterIn.fieldToDouble; theApp.constant");
    Teclea("; theRegister.");                                // theRegister exists only in formulas
    // One attempt is enough: the list has already been loaded, so an empty answer cannot mean that
    // it is still on its way.
    QVERIFY(!ofrece());
}

void tst_EntornoScripts::sintaxis_data()
{
    QTest::addColumn<QByteArray>("script");
    QTest::addColumn<QString>("mensaje");
    QTest::addColumn<int>("linea");                          // line with the note, from 0; -1: none
    QTest::newRow("sound") << QByteArray("var a = 1;") << "Script correcto" << -1;
    QTest::newRow("open") << QByteArray("function f() {") << "El script está incompleto" << -1;
    QTest::newRow("error") << QByteArray("1;\n2;\nvar = 3;") << "Error en script 3,5: " << 2;
    QTest::newRow("out of place") << QByteArray("uno(((;") << "Error en script 1,7: No se esperaba `;'" << 0;
    QTest::newRow("below an include") << QByteArray("#include \"(CurrentProject)/largo.js\"\n1;\nvar = 3;\n") << "Error en script 3,5: " << 2;
    QTest::newRow("inside an include") << QByteArray("// a\n#include \"(CurrentProject)/roto.js\"\n1;\n") << "Error en script 2,1: " << 1;
    // The data method runs once before the rows, so both included files exist by the time a script
    // is checked.
    Fichero("largo.js", "1;\n2;\n3;\n4;\n");
    Fichero("roto.js", "1;\nvar = 3;\n4;\n5;\n6;\n");
}

void tst_EntornoScripts::sintaxis()
{
    QFETCH(QByteArray, script);
    QFETCH(QString, mensaje);
    VCEditScript *pEditor = Abre(Fichero("prueba.js", script));
    Accion(pEditor, "Verificar sintaxis JavaScript")->trigger();
    // Only the beginning is compared, because some rows end after the position and leave the
    // wording of the parser open.
    QCOMPARE(Estado().left(mensaje.size()), mensaje);
    e->Foto("script_error");
    // Ends as the last line that carries a note, or -1 if no line has one, which is what the rows
    // "sound" and "open" expect.
    int nAnotada = -1;
    for (int n = 0; n < pEditor->GetEditor()->lines(); n++)
        nAnotada = pEditor->GetEditor()->annotation(n).isEmpty() ? nAnotada : n;
    QTEST(nAnotada, "linea");
}

// Each editor is a temporary that is destroyed at the end of its own statement, possibly while its
// completions are still loading in the background. There is nothing to compare: the test passes if
// all 200 rounds end without a crash or a hang.
void tst_EntornoScripts::seCierraAntesDeEstarLaAyuda()
{
    for (int n = 0; n < 200; n++)
        VCEditorCodigo("js");
}

void tst_EntornoScripts::asistentes()
{
    VCBankFile const *pComun = Fichero("comun.js", "");
    VCBankFile const *pFichero = Fichero("asistido.js", "theMainWindow.addDataView( ");
    VCEditScript *pEditor = Abre(pFichero);
    // The object and field assistants insert at the cursor, so it is placed after the unfinished
    // call. The #include and importClass lines go to the top of the file although the cursor is at
    // the end.
    pEditor->SetPosAt(pFichero->m_baContenido.size(), -1);
    EligeEnArbol(EntornoAbierto::Caja("TALLERDAT")->m_szNombre + "/Tablas/CLIENTES");
    Accion(pEditor, "Asistente: IdentificadorRef de objeto")->trigger();
    EligeEnArbol(EntornoAbierto::Caja("TALLERDAT")->m_szNombre + "/CLIENTES/Campos/NAME");
    Accion(pEditor, "Asistente: Tablas")->trigger();
    EligeEnArbol(Caja()->m_szNombre + "/comun.js");
    Accion(pEditor, "Asistente: #include otro JavaScript")->trigger();
    // This action inserts its importClass line without asking, so no choice in a tree is prepared
    // for it.
    Accion(pEditor, "VFile")->trigger();
    QCOMPARE(pFichero->m_baContenido, "#include \"(CurrentProject)/comun.js\"\nimportClass(\"VFile\");\n"
                                      "theMainWindow.addDataView( VObjectInfo.TypeTable, \"TALLERDAT/CLIENTES\"\"NAME\"");

    QAction *pAbrir = Accion(pEditor, "Abrir script #include");
    QTRY_VERIFY(!pAbrir->isEnabled());
    pEditor->SetPos(1, 3, -1);
    QTRY_VERIFY(pAbrir->isEnabled());
    pAbrir->trigger();
    e->Calma();
    QCOMPARE(Actual()->GetBankFile(), pComun);
}

void tst_EntornoScripts::puntoDeInterrupcion()
{
    VCBankFile const *pFichero = Fichero("proceso.js", "1;");
    // No process runs suelto.js, so there is nothing to which a breakpoint could be attached.
    QVERIFY(!Accion(Abre(Fichero("suelto.js", "")), "Conmutar punto de interrupción")->isEnabled());
    QList<VCMapObjeto *> procesos;
    // Two processes run the same file. The breakpoint is kept as a style of the process, so F9 in
    // the file has to set it in both.
    for (char const *pszID : {"PROCESO_JS_A", "PROCESO_JS_B"}) {
        procesos.append(TiendaPrueba::Hijo(Caja(), ETipo::Proceso, pszID));
        procesos.last()->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
        procesos.last()->SetDataPropiedad(FilaProceso::FicheroScript, QString("(CurrentProject)/proceso.js"));
    }
    QAction const *pPunto = Accion(Abre(pFichero), "Conmutar punto de interrupción");
    e->Pulsa("F9");
    QVERIFY(pPunto->isChecked());
    for (VCMapObjeto *pProceso : procesos) {
        QVERIFY(pProceso->TieneEstilo(VCMapObjeto::PuntoInterrupcion));
        // Clears the styles from outside the editor, with the usual pair of notifications. Once
        // neither process has the breakpoint, the action of the open editor must be unchecked.
        NotificaAntesModificar(nullptr, pProceso, -1, VCMapObjeto::Estilos);
        pProceso->SetEstilos(0);
        NotificaModificado(nullptr, pProceso, -1, VCMapObjeto::Estilos);
    }
    QVERIFY(!pPunto->isChecked());
}

// Undoing a change of the form creates its handler again. The open editor continues with
// the new handler, and keeps what was typed.
void tst_EntornoScripts::manejadorTrasDeshacer()
{
    // VCObjetoVivo keeps leading to the handler after undo has created it anew, where a plain
    // pointer would be left dangling. The form itself survives the undo, so a plain pointer is
    // enough for it.
    const VCObjetoVivo pManejador = Manejador("F_DESHACE", ";");
    VCMapObjeto *pFormulario = pManejador->GetObjetoPadre();
    CambiaNombre(nullptr, pFormulario, "Otro nombre");
    auto *pEditor = qobject_cast<VCEditScript *>(e->Ventana().AbreObjeto(pManejador));
    QVERIFY(pEditor);
    e->Calma();
    Teclea("1");
    // Selecting the form takes the focus from the editor, so that Ctrl+Z undoes the change of name
    // and not the typed text.
    e->Senala(pFormulario);
    e->Pulsa("Ctrl+Z");
    QVERIFY(pFormulario->GetNombre() != "Otro nombre");
    pEditor->setFocus();
    Teclea("2");
    // The script began as ";", became "1;" before the undo and gets the "2" after it. "12;" shows
    // that both the text and the cursor survived the change of handler.
    QCOMPARE(GetFileScriptEventoSlot(pManejador), "12;");

    CambiaNombre(nullptr, pManejador, "Al abrir");       // undoing this must keep what is typed after it
    Teclea("3");
    e->Senala(pFormulario);
    e->Pulsa("Ctrl+Z");
    QVERIFY(pManejador->GetNombre() != "Al abrir");
    QCOMPARE(GetFileScriptEventoSlot(pManejador), "123;");

    // A handler that is no longer in JavaScript has no script to edit. Its editor closes with a
    // delay, so the check is retried.
    NotificaAntesModificar(nullptr, pManejador, FilaEventoSlot::Lenguaje, VCMapObjeto::NingunaComun);
    SetLenguajeEventoSlot(pManejador, 0);
    NotificaModificado(nullptr, pManejador, FilaEventoSlot::Lenguaje, VCMapObjeto::NingunaComun);
    QTRY_VERIFY(!Actual());
}

void tst_EntornoScripts::buscaYReemplazaEnTodos()
{
    VCBankFile const *pFichero = Fichero("precios.js", "var año = recargo();\r\n\t  return recargo * Recargo;\r\n");
    VCMapObjeto *pManejador = Manejador("F_PRECIOS", "recargo();");
    // The inherited box is locked as well, so that base.js staying unchanged further down cannot
    // be explained by a missing lock.
    QVERIFY(e->Solucion().Bloquea(EntornoAbierto::Caja("MUESTRASDAT")));
    VCBankFile const *pHeredado = TiendaPrueba::Fichero(&EntornoAbierto::Caja("MUESTRASDAT")->m_bankDir, "base.js", "recargo");
    VCEditScript *pDeManejador = qobject_cast<VCEditScript *>(e->Ventana().AbreObjeto(pManejador));

    e->Pulsa("Ctrl+Shift+F");
    auto *pArbol = e->EnDock<QTreeView>("BuscarEnFicheros");
    QWidget const *pPanel = pArbol->parentWidget();
    Boton(pPanel, "Distinguir mayúsculas")->click();
    Boton(pPanel, "Proyectos heredados")->click();
    e->Escribe("recargo");
    QCOMPARE(Filas(*pArbol->model()), "precios.js F_PRECIOS/AL_PULSAR base.js");
    // Places are listed by line, without the indentation and the line ends of the file.
    QCOMPARE(Filas(*pArbol->model(), pArbol->model()->index(0, 0)), "var año = recargo(); return recargo * Recargo;");
    e->Pulsa("Return");
    QCOMPARE(Actual()->GetEditor()->selectedText(), "recargo");
    e->Foto("buscar_en_scripts");

    // The results still work after the file, the handler and the form have been renamed.
    VCBankDirModel banco;
    // The file is renamed through a separate model, so the results panel has to learn of it by
    // itself. No new search is started before its rows are compared.
    banco.setBankDir(&Caja()->m_bankDir, false);
    QVERIFY(banco.setData(banco.GetIndexByPath("precios.js"), "tarifa.js")
            && CambiaIdentificador(nullptr, pManejador, VCIdentificadorPrimario("AL_SOLTAR"))
            && CambiaIdentificador(nullptr, pManejador->GetObjetoPadre(), VCIdentificadorPrimario("F_TARIFA")));
    QCOMPARE(Filas(*pArbol->model()), "tarifa.js F_TARIFA/AL_SOLTAR base.js");
    for (QString const &szTexto : {QString("recargo();"), QString("var año = recargo();\r\n\t  return recargo * Recargo;\r\n")}) {
        pArbol->setFocus();
        // The comparison serves as row number: true gives row 1, the handler, and false gives row
        // 0, the file. The file comes last in the loop, so its editor is the current one in the
        // steps that follow.
        pArbol->setCurrentIndex(pArbol->model()->index(szTexto == "recargo();", 0));
        e->Pulsa("Return");
        QCOMPARE(Actual()->GetEditor()->text(), szTexto);
    }

    // Editing a script updates its results in the list.
    const QString szAntes = Actual()->GetEditor()->text();
    const auto lugares = [pArbol] { return Filas(*pArbol->model(), pArbol->model()->index(0, 0)); };
    // Moves the word to the third line. Opening the result afterwards must select it there and not
    // at the place found by the first search.
    Actual()->GetEditor()->setText("\r\n\r\n  recargo");
    pArbol->setFocus();
    QTRY_COMPARE(lugares(), "recargo");
    pArbol->setCurrentIndex(pArbol->model()->index(0, 0, pArbol->model()->index(0, 0)));
    e->Pulsa("Return");
    QCOMPARE(Actual()->GetEditor()->selectedText(), "recargo");
    Actual()->GetEditor()->setText(szAntes);
    pArbol->setFocus();
    QTRY_COMPARE(lugares(), "var año = recargo(); return recargo * Recargo;");

    // The last line edit of the panel holds the replacement. The new word contains the old one, so
    // replacing inside text already replaced would show up as "sinsinrecargo".
    pPanel->findChildren<QLineEdit *>().last()->setText("sinrecargo");
    QString szPregunta;
    AlAvisar(szPregunta, QMessageBox::Yes);
    Boton(pPanel, "Reemplazar todo")->click();
    QCOMPARE(Actual()->GetEditor()->text(), QString(pFichero->m_baContenido));
    QCOMPARE(pFichero->m_baContenido, "var año = sinrecargo();\r\n\t  return sinrecargo * Recargo;\r\n");
    QCOMPARE(pDeManejador->GetEditor()->text(), "sinrecargo();");
    // Results in inherited boxes are found but not replaced, and the question tells how many are
    // left out. "Recargo" with a capital also stays, because the search distinguishes case.
    QCOMPARE(pHeredado->m_baContenido, "recargo");
    QVERIFY2(szPregunta.contains("heredados quedan como están: 1"), qPrintable(szPregunta));

    // The first notification still names the handler, while the one after the deletion passes null
    // because the object is gone by then.
    VCView::NotificaUpdate(nullptr, VCView::eHintAntesEliminar, pManejador);
    pManejador->GetObjetoPadre()->DeleteObjeto(pManejador);
    VCView::NotificaUpdate(nullptr, VCView::eHintEliminado, nullptr);
    QCOMPARE(Filas(*pArbol->model()), "tarifa.js");
    // cleanup closes views only, so the dock is hidden here.
    pPanel->parentWidget()->hide();
}

void tst_EntornoScripts::vistasPrevias()
{
    // The extension is recognised in capitals too: the file opens as a picture, without a text
    // editor, even though its content is not one.
    QVERIFY(!Abre(Fichero("logo.PNG", "no picture"))->GetEditor());

    VCEditScript *pDibujo = Abre(Fichero("punto.svg", "<svg xmlns='http://www.w3.org/2000/svg' width='80' height='80'>\n"
                                                      "<circle cx='40' cy='40' r='36' fill='teal'/></svg>"));
    // Changes the colour in the text only. The circle has its centre at 40,40 and a radius of 36,
    // so the middle pixel turns red only if the preview was drawn again.
    pDibujo->GetEditor()->setText(pDibujo->GetEditor()->text().replace("teal", "red"));
    e->Calma();
    e->Foto("script_svg");
    auto *pSvg = pDibujo->findChild<QSvgWidget *>();
    QCOMPARE(pSvg->grab().toImage().pixelColor(pSvg->rect().center()), QColor(Qt::red));

    VCEditScript *pPagina = Abre(Fichero("hola.html", "<title>Uno</title><h1>Hola</h1>"));
    auto const *pWeb = pPagina->findChild<VCWebView *>();
    QTRY_COMPARE_WITH_TIMEOUT(pWeb->title(), "Uno", 30000);
    // "<title>" takes seven characters, so column 8 with length 3 selects "Uno". The typed "2"
    // replaces it and must become the title of the page.
    pPagina->SetPos(1, 8, 3);
    pPagina->setFocus();
    Teclea("2");
    e->Foto("script_html");
    pPagina->findChild<QTabWidget *>()->setCurrentIndex(0);
    QTRY_COMPARE(pWeb->title(), "2");
}

void tst_EntornoScripts::ayuda()
{
    VCEditScript *pEditor = Abre(Fichero("duda.js", "theRegisterIn.getField"));
    // The help view is created the first time it is asked for. With no address configured yet, it
    // shows a page that names the setting HelpUrl.
    QVERIFY(!pEditor->findChild<VCWebView *>());
    e->Pulsa("Ctrl+F1");
    auto const *pAyuda = pEditor->findChild<VCWebView *>();
    QVERIFY(pAyuda->GetUltimoHtml().contains("HelpUrl"));

    ServidorWeb sitio;
    VCSettings("ScriptEditor").setValue("HelpUrl", sitio.Url("/api").toString());
    sitio.Sirve("/api/vregister.html", "<title>VRegister</title><h1>VRegister</h1>");
    // "theRegisterIn." takes 14 characters, so column 18 lies inside "getField". The help has to
    // work out the class VRegister from the variable and open its page at the method, both in
    // lower case.
    pEditor->SetPos(1, 18, -1);
    e->Pulsa("Shift+F1");
    QTRY_COMPARE_WITH_TIMEOUT(pAyuda->title(), "VRegister", 30000);
    QCOMPARE(pAyuda->url(), sitio.Url("/api/vregister.html#getfield").toString());
    e->Foto("script_ayuda");
    // The same key hides the view without destroying it, so pAyuda can still be used.
    e->Pulsa("Ctrl+F1");
    QVERIFY(!pAyuda->isVisible());
}

void tst_EntornoScripts::pdf()
{
    const QTemporaryDir carpeta;
    VCEditScript *pEditor = Abre(Fichero("impreso.js", "var impreso = 1;"));
    QString szAviso;
    // Capturing by reference works because the dialog opens and closes within trigger(), before
    // this lambda returns.
    const auto exporta = [&](QString const &szPath) {
        AlAbrirDialogo([&](QWidget *pDialogo) {
            // Outside the temporary folder the export is expected to fail. The warning comes only
            // after this dialog is accepted, so its answer is registered from inside it.
            if (!szPath.startsWith(carpeta.path()))
                AlAvisar(szAviso);
            // Otherwise an existing file would raise a further question that nobody answers.
            static_cast<QFileDialog *>(pDialogo)->setOption(QFileDialog::DontConfirmOverwrite);
            pDialogo->findChild<QLineEdit *>("fileNameEdit")->setText(szPath);
            // accept() is protected in QFileDialog but public in QDialog. The call is virtual, so
            // the file dialog's own version still runs.
            static_cast<QDialog *>(pDialogo)->accept();
        });
        Accion(pEditor, "Imprimir a fichero pdf")->trigger();
    };
    exporta(carpeta.filePath("a.pdf"));
    QProcess texto;
    // Needs pdftotext on the machine; "-" sends the text to standard output. If the program cannot
    // start, the output is empty and the check fails.
    texto.start("pdftotext", {carpeta.filePath("a.pdf"), "-"});
    texto.waitForFinished();
    QVERIFY(texto.readAll().contains("impreso"));

    // Ordinary files cannot be created under /proc, not even by root, so writing fails for every
    // user.
    exporta("/proc/a.pdf");
    QVERIFY(szAviso.startsWith("No se ha podido escribir"));
}

void tst_EntornoScripts::navegador()
{
    e->Elige("Navegador web");
    auto *pWeb = qobject_cast<VCWebView *>(e->Ventana().GetCurrentVistaMDI());
    QVERIFY(pWeb && pWeb->isToolBarVisible());
    // The page loads in the background, so the address is awaited, with time for the web engine to
    // start.
    QTRY_COMPARE_WITH_TIMEOUT(pWeb->url(), "about:blank", 30000);
}

void tst_EntornoScripts::editorDeFormulas()
{
    VCMapObjeto const *pOrdenes = EntornoAbierto::Objeto(ETipo::Tabla, "ORDENES");
    VCEditorFormulasDlg dlg(&e->Ventana());
    dlg.SetOrigen(pOrdenes, pOrdenes);
    // Position 999 lies beyond the end of the formula, so the typing continues after the last "+"
    // and its line break.
    dlg.SetFormulaEditable(0, "\"Orden \" + #ID:formatValue(\"\") + \" del \" + today() + \" para \" +\n", 999);
    dlg.show();
    // Typing goes to the focused widget, so the dialog must be active before the first key.
    QTRY_COMPARE(QApplication::activeWindow(), &dlg);
    Teclea("#VEHICULOS.M");
    QWidget *pLista = QApplication::activePopupWidget();
    QVERIFY(pLista);
    // The list of completions is a window of its own and does not appear in the picture of the
    // dialog. It is painted in at its position, and only when FOTOS names a folder.
    if (qEnvironmentVariableIsSet("FOTOS")) {
        QPixmap foto = dlg.grab();
        QPainter(&foto).drawPixmap(dlg.mapFromGlobal(pLista->pos()), pLista->grab());
        foto.save(qEnvironmentVariable("FOTOS") + "/entorno_formula.png");
    }
    // Return is sent to the list and not to the dialog. It must complete the "M" already typed to
    // "MATRICULA" and not add the whole name after it.
    QTest::keyClick(pLista, Qt::Key_Return);
    QString szFormula;
    dlg.GetFormulaEditable(szFormula);
    QVERIFY2(szFormula.endsWith("#VEHICULOS.MATRICULA"), qPrintable(szFormula));
}

ENTORNO_MAIN(tst_EntornoScripts)
#include "tst_entorno_scripts.moc"
