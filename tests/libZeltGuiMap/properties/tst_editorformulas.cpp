/*
 * Drives the formula editor with real keys, actions and dialogs, and then the fields and lists
 * that open it or hold several formulas. Abre() creates the dialog on a form and its table, the
 * tests type or pick from lists, and Texto() reads back what the user would see. Formulas have two
 * forms: the stored one refers to boxes by internal identifier, as in Iva(), and the visible one
 * by name. Many checks are about the way from one to the other. One project serves all the tests,
 * so what a test adds to it remains for the next ones, while cleanup() drops the dialog each time.
 */
#include "catalogue/forms/fichaextension.h"
#include "designer/highlighters/scripthighlighter.h"
#include "dialogosprueba.h"
#include "libZeltGuiMap/browse/tiendaprueba.h"
#include "properties/formula/vceditbrowserformulalist.h"
#include "properties/formula/vceditbrowserreferencias.h"
#include "properties/formula/vceditformulaidentificadorlist.h"
#include "properties/formula/vceditformulanativa.h"
#include "properties/formula/vceditorformulasdlg.h"
#include "properties/formula/vcformulahighlighter.h"
#include "properties/formula/vformulaeditbrowser.h"
#include "properties/script/vceditorcodigo.h"
#include "shell/vcapplicationmap.h"
#include "temaprueba.h"
#include <QAction>
#include <QComboBox>
#include <QScopedValueRollback>
#include <QSignalSpy>
#include <QStatusBar>
#include <QTextBlock>
#include <QToolTip>
#include <QTreeWidget>
#include <Qsci/qscilexer.h>

class tst_EditorFormulas : public QObject
{
    Q_OBJECT

    void Abre(int nLenguaje = VCFormula::eKorlan, QString const &szTexto = QString())
    {
        // Replaces the dialog of an earlier call, so a test may open it several times, once for
        // each language.
        m_pDlg = std::make_unique<VCEditorFormulasDlg>();
        // The origin goes in before the text, because names such as #TOTAL or PLAZO mean something
        // only for this table and this form.
        m_pDlg->SetOrigen(t->pFormulario, t->pPedidos);
        // The last argument puts the cursor at the end, where the keys of the tests are expected
        // to go.
        m_pDlg->SetFormulaEditable(nLenguaje, szTexto, szTexto.size());
        m_pDlg->show();
        // The tests send their keys to QApplication::focusWidget(), which is null until a window
        // of the application is active.
        QVERIFY(QTest::qWaitForWindowActive(m_pDlg.get()));
    }
    QString Texto() const
    {
        QString szTexto;
        m_pDlg->GetFormulaEditable(szTexto);
        return szTexto;
    }
    // The text must match in full, with the & of its shortcut, as in "&Verificar".
    QAction *Accion(QString const &szTexto) const
    {
        for (QAction *pAccion : m_pDlg->findChildren<QAction *>()) {
            if (pAccion->text() == szTexto)
                return pAccion;
        }
        return nullptr;
    }
    // Types into the open popup, or into the widget with the focus. \n is Return.
    static void Teclea(QString const &szTeclas)
    {
        for (QChar c : szTeclas) {
            // The target is looked up again for every key, since the one before may have opened
            // the list of completions or closed it.
            QWidget *pDestino = QApplication::activePopupWidget() ? QApplication::activePopupWidget() : QApplication::focusWidget();
            if (c == '\n')
                QTest::keyClick(pDestino, Qt::Key_Return);
            else
                QTest::keyClick(pDestino, c.toLatin1());
            // Lets the popup appear before the next key is sent. Otherwise "#to\n" could reach the
            // editor whole, and the Return would break the line instead of choosing TOTAL.
            QCoreApplication::processEvents();
        }
    }
    // For windows that are opened within a test: it makes them active, so that focusWidget()
    // points into them when the keys are sent.
    static void Activa(QWidget *pVentana)
    {
        pVentana->show();
        QApplication::setActiveWindow(pVentana);
        QCoreApplication::processEvents();
    }
    // Two identifiers are enough to fill a list completely: once both are used there is none left
    // to offer.
    static QList<QVariant> Candidatos()
    {
        return {QVariant::fromValue(VCIdentificadorPrimario("FECHA")), QVariant::fromValue(VCIdentificadorPrimario("TOTAL"))};
    }
    // The constant IVA as it is stored. In the editor the same reference reads "~Tienda
    // datos@IVA".
    QString Iva() const { return "~" + t->pDatos->m_szID + "@IVA"; }

    // Declared before the project and the dialog, so that it is destroyed after them.
    VCApplicationMap m_app {"Prueba"};
    std::unique_ptr<TiendaPrueba> t;
    std::unique_ptr<VCEditorFormulasDlg> m_pDlg;

private slots:
    void initTestCase()
    {
        m_app.SetCurrentLocale(QLocale("es_ES"), false);
        t = std::make_unique<TiendaPrueba>();
        VCMapObjeto *pExtension = t->pFormulario->NewObjeto(EMITipoMapObjeto::FichaExtension);
        // The extension follows the field CLIENTE, so that EXT offers the fields of the record it
        // points to, such as NAME.
        pExtension->SetDataPropiedad(FilaFichaExtension::CampoPuntero, VCIdentificadorPrimario("CLIENTE"));
        t->Nombra(pExtension, "EXT");
    }
    // Runs after each row of data too. The dialog refers to objects of the project, so it must be
    // gone before cleanupTestCase() releases t.
    void cleanup() { m_pDlg.reset(); }
    void cleanupTestCase() { t.reset(); }

    void inserta_data();
    void inserta();
    void constanteDeVariasLineas();
    void completa_data();
    void completa();
    void sinCompletar();
    void colores_data();
    void colores();
    void coloresEnOscuro();
    void lenguajes();
    void verifica();
    void scriptSinFin();
    void aceptaConErrores();
    void importaScript();
    void campoDeFormula();
    void listaDeFormulas();
    void formulasPorIdentificador();
    void listaIncrustada();
    void campoDeScript();
};

void tst_EditorFormulas::inserta_data()
{
    QTest::addColumn<int>("tecla");
    QTest::addColumn<QString>("fila");
    QTest::addColumn<QString>("nativa");
    QTest::addColumn<QString>("script");
    // Names the row after the entry to pick and fills in the first two columns. It returns the
    // row, so that each line below can add the expected text for both languages.
    const auto caso = [](Qt::Key eTecla, char const *pszFila) -> QTestData & { return QTest::newRow(pszFila) << int(eTecla) << pszFila; };
    // In a script the function depends on the type of the field: fieldToDouble for this one,
    // fieldToInt and fieldToString for the next two.
    caso(Qt::Key_F5, "PEDIDOS/TOTAL") << "#TOTAL" << "theRegister.fieldToDouble(\"TOTAL\")";
    caso(Qt::Key_F5, "PEDIDOS/CLIENTE/ID") << "#CLIENTE.ID" << "theRegister.fieldToInt(\"CLIENTE.ID\")";
    caso(Qt::Key_F5, "PEDIDOS/ESTADO/NAME") << "#ESTADO.NAME" << "theRegister.fieldToString(\"ESTADO.NAME\")";
    // An icon has no value that a formula could use, so choosing it inserts nothing in either
    // language.
    caso(Qt::Key_F5, "PEDIDOS/ESTADO/ICON") << "" << "";
    caso(Qt::Key_F5, "EXT/NAME") << "##EXT.NAME" << "theRegister.fieldToString(\"EXT.NAME\")";
    caso(Qt::Key_F2, "IVA") << "~Tienda datos@IVA" << "theApp.constant(\"DAT/IVA\")";
    caso(Qt::Key_F6, "CIERRE") << "$Tienda datos@CIERRE" << "theApp.globalVarToDate(\"DAT/CIERRE\")";
    caso(Qt::Key_F7, "PLAZO") << "PLAZO" << "theRegister.varToInt(\"PLAZO\")";
    caso(Qt::Key_F8, "sysUserName") << "sysUserName" << "theRegister.userName()";
    caso(Qt::Key_F3, "&") << "&" << "&&";
    // This function and the one of the library below can be inserted only in the native language.
    // The script must stay empty.
    caso(Qt::Key_F10, "DESCUENTO") << "fun:Tienda@DESCUENTO(Base)" << "";
    caso(Qt::Key_F11, "BASCULA/PESAR") << "dll:Tienda@BASCULA.PESAR(PUERTO, Tara)" << "";
}

void tst_EditorFormulas::inserta()
{
    QFETCH(int, tecla);
    QFETCH(QString, fila);
    for (int nLenguaje : {VCFormula::eKorlan, VCFormula::eJavaScript}) {
        Abre(nLenguaje);
        QTest::keyClick(QApplication::focusWidget(), Qt::Key(tecla));
        // A key need not open a list in both languages. Without one the text stays empty, and that
        // is what the comparison below then expects.
        if (QWidget *pLista = QApplication::activePopupWidget()) {
            auto *pVista = pLista->findChild<QTreeView *>();
            pVista->setCurrentIndex(Fila(*pVista->model(), fila));
            // Gives the number of the function key: F5 makes "lista5".
            Retrata(pLista, QString("lista%1").arg(tecla - Qt::Key_F1 + 1));
            QTest::keyClick(pVista, Qt::Key_Return);
            QVERIFY(!pLista->isVisible());
        }
        QTEST(Texto(), nLenguaje == VCFormula::eKorlan ? "nativa" : "script");
        if (Texto().startsWith("theRegister.")) {
            // What the list inserts must also be valid as it stands, so these scripts are verified
            // without any further typing.
            m_pDlg->onVerificaFormula();
            QCOMPARE(m_pDlg->findChild<QStatusBar *>()->currentMessage(), QString("No se encontraron errores"));
        }
    }
}

// A constant with line breaks must not stretch its row in the list. Only its first line is shown,
// and the row stays as high as that of IVA.
void tst_EditorFormulas::constanteDeVariasLineas()
{
    TiendaPrueba::Hijo(t->pDatos, EMITipoMapObjeto::Constante, "PLANTILLA", "<ul>\n<li>\n</ul>");
    Abre();
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_F2);
    auto *pVista = QApplication::activePopupWidget()->findChild<QTreeView *>();
    const QModelIndex plantilla = Fila(*pVista->model(), "PLANTILLA");
    QCOMPARE(plantilla.siblingAtColumn(1).data().toString(), "<ul>");
    QCOMPARE(pVista->visualRect(plantilla).height(), pVista->visualRect(Fila(*pVista->model(), "IVA")).height());
}

// In the keys, \n is Return and takes the suggestion of the open popup. Thus "#cl\n.na\n"
// completes CLIENTE, goes on through the link with the dot and completes NAME.
void tst_EditorFormulas::completa_data()
{
    QTest::addColumn<QString>("teclas");
    QTest::addColumn<QString>("texto");
    QTest::newRow("field") << "1+#to\n" << "1+#TOTAL";
    QTest::newRow("through a link") << "#cl\n.na\n" << "#CLIENTE.NAME";
    QTest::newRow("extension") << "##ex\n.na\n" << "##EXT.NAME";
    QTest::newRow("field function") << "#TOTAL:fo\n" << "#TOTAL:formatValue(formato)";
    // The letter is compared with the constant and not with its box, whose name the completion
    // puts in front.
    QTest::newRow("constant") << "~i\n" << "~Tienda datos@IVA";
    QTest::newRow("global variable") << "$c\n" << "$Tienda datos@CIERRE";
    QTest::newRow("project function") << "2*fun:d\n" << "2*fun:Tienda@DESCUENTO(Base)";
    QTest::newRow("library, then its function") << "dll:b\n.p\n" << "dll:Tienda@BASCULA.PESAR(PUERTO, Tara)";
    QTest::newRow("local variable") << "1 + pla\n" << "1 + PLAZO";
    QTest::newRow("system variable") << "sysu\n" << "sysUserName";
    QTest::newRow("built-in function") << "leng\n" << "length(texto)";
    // The escaped quote does not end the text, so #to is still inside it. No popup opens, and the
    // Return stays as a line break.
    QTest::newRow("nothing in a text") << "\"a\\\" #to\n" << "\"a\\\" #to\n";
    QTest::newRow("nothing after an operator") << "#TOTAL+\n" << "#TOTAL+\n";
}

void tst_EditorFormulas::completa()
{
    QFETCH(QString, teclas);
    Abre();
    Teclea(teclas);
    QTEST(Texto(), "texto");
    // A Return that chooses a completion must not reach the dialog as well and accept it.
    QVERIFY(m_pDlg->isVisible());
}

void tst_EditorFormulas::sinCompletar()
{
    // Text set from code opens no popup. Ctrl+E asks for one, and Tab chooses from it just as
    // Return does.
    Abre(VCFormula::eKorlan, "#fe");
    QWidget *pEditor = QApplication::focusWidget();
    QTest::keyClick(pEditor, Qt::Key_E, Qt::ControlModifier);
    QTest::keyClick(QApplication::activePopupWidget(), Qt::Key_Tab);
    QCOMPARE(Texto(), "#FECHA");
    // Each piece is added to the text of the previous one, starting from "#FECHA".
    for (char const *pszEntero : {"+#TOTAL", "+sysListSize", "+PLAZO"}) {      // complete names: nothing to choose
        Teclea(pszEntero);
        QVERIFY2(!QApplication::activePopupWidget(), pszEntero);
    }
    // Ctrl+Shift+E turns off the popup that opens while typing. The same "#to" completes to TOTAL
    // in completa(), but here nothing may appear.
    QTest::keyClick(pEditor, Qt::Key_E, Qt::ControlModifier | Qt::ShiftModifier);
    Teclea("+#to");
    QVERIFY(!QApplication::activePopupWidget());
}

// colores: a letter for the colour of each character. Capitals: italic.
void tst_EditorFormulas::colores_data()
{
    // Each row pairs a text with a pattern of the same length, where a dot is a character without
    // colour and a bar separates lines. In "#A + $B@C" the pattern "bbb..cccc" means that the
    // blank after A belongs to the name, while the operator and the blank after it have no colour.
    QTest::addColumn<QString>("texto");
    QTest::addColumn<QString>("colores");
    QTest::newRow("blanks belong to names") << "#A + $B@C" << "bbb..cccc";
    // A comma usually ends a name, but not when it is part of the name of a known box. All 16
    // characters up to the V are one reference, and the second comma is plain.
    QTest::newRow("a comma in a box's name") << "$Ventas, datos@V, 1" << "cccccccccccccccc...";
    QTest::newRow("field function") << "#A:isEmpty()" << "bb.BBBBBBB..";
    // A built-in name counts as a function only when a parenthesis follows, even after blanks. The
    // last abs has none and stays plain.
    QTest::newRow("function before blanks") << "abs (1)+abs" << "MMMM.......";
    QTest::newRow("variables") << "PLAZO+sysListPos" << "CCCCC.rrrrrrrrrr";
    QTest::newRow("calls") << "fun:A@B(FUN:C(" << "mmmmmmm.......";
    QTest::newRow("escaped quote") << "\"a\\\"#\"+1" << "gggggg..";
    // The highlighter works line by line, so an open text has to be carried over to the next one,
    // here even through an empty line.
    QTest::newRow("text over lines") << "\"a\n\nb\"+1" << "gg||gg..";
    QTest::newRow("name over lines") << "#A\nB+1" << "bb|b..";
}

void tst_EditorFormulas::colores()
{
    QFETCH(QString, texto);
    // The project is shared, and the other tests expect the box to be called "Tienda datos". The
    // old name comes back when the test ends, also when a check fails.
    const QScopedValueRollback<QString> nombre(t->pDatos->m_szNombre, "Ventas, datos");
    QTextDocument documento(texto);
    VCFormulaHighlighter highlighter(&documento);
    highlighter.m_pMOOrigen = t->pFormulario;
    // The origin was set after the highlighter had been attached to the document, so the colours
    // have to be worked out again for the form's own variables.
    highlighter.rehighlight();
    const QMap<QString, QChar> letras {{"#0000ff", 'b'}, {"#008080", 'c'}, {"#800000", 'r'}, {"#008000", 'g'}, {"#800080", 'm'}};
    QStringList lineas;
    for (QTextBlock bloque = documento.begin(); bloque.isValid(); bloque = bloque.next()) {
        QString szLinea(bloque.text().size(), '.');
        // A highlighter keeps its colours in the layout of each block and not in the formats of
        // the document, so they are read from there.
        for (QTextLayout::FormatRange const &tramo : bloque.layout()->formats()) {
            // A colour outside the table gives a null character, which matches no pattern, so an
            // unexpected colour makes the row fail.
            const QChar letra = letras[tramo.format.foreground().color().name()];
            szLinea.replace(tramo.start, tramo.length, QString(tramo.length, tramo.format.fontItalic() ? letra.toUpper() : letra));
        }
        lineas.append(szLinea);
    }
    QTEST(lineas.join('|'), "colores");
}

// On a dark desktop all colours are readable. Code with its own light background keeps its colours.
void tst_EditorFormulas::coloresEnOscuro()
{
    // Comes first and lives until the end, so that the highlighters and the editor are created and
    // checked under the dark theme.
    const TemaOscuro tema;
    QTextDocument documento("#A+$B+\"a\"+sysListPos"), deInforme("int f(\"a\") /* b */");
    VCFormulaHighlighter formulas(&documento);
    ScriptHighlighter scripts(&deInforme);
    for (QSyntaxHighlighter *pColores : std::initializer_list<QSyntaxHighlighter *> {&formulas, &scripts}) {
        pColores->rehighlight();
        // Both documents are a single line, so the first block holds all there is to check.
        for (QTextLayout::FormatRange const &tramo : pColores->document()->begin().layout()->formats())
            QVERIFY(SeLee(tramo.format.foreground().color(), QPalette().color(QPalette::Base)));
    }
    const VCEditorCodigo editor("js");
    // The styles of the script editor are compared with their own paper and not with the palette.
    // The loop ends at the first number without a description, which is how QScintilla marks a
    // style that is not in use.
    for (int nEstilo = 0; !editor.lexer()->description(nEstilo).isEmpty(); nEstilo++)
        QVERIFY2(SeLee(editor.lexer()->color(nEstilo), editor.lexer()->paper(nEstilo)), qPrintable(editor.lexer()->description(nEstilo)));
}

void tst_EditorFormulas::lenguajes()
{
    Abre();
    VCFormula formula;
    // The mark at the start of a stored formula selects the language. It is hidden while editing
    // and put back by GetFormula().
    m_pDlg->SetFormula(VCFormula("/*JAVASCRIPT*/1 + 1"));
    QCOMPARE(Texto(), "1 + 1");
    m_pDlg->GetFormula(formula);
    QCOMPARE(formula.GetFormula(), "/*JAVASCRIPT*/1 + 1");
    // The identifier of the box is shown as its name, and GetFormula() must return the identifier
    // again.
    m_pDlg->SetFormula(VCFormula(Iva() + "*2"));
    QCOMPARE(Texto(), "~Tienda datos@IVA*2");
    m_pDlg->GetFormula(formula);
    QCOMPARE(formula.GetFormula(), Iva() + "*2");

    // Setting a formula from code is not a change by the user, so there is nothing to undo until a
    // key is typed.
    QVERIFY(!Accion("&Deshacer cambios")->isEnabled());
    Teclea("3+");
    Accion("&Deshacer cambios")->trigger();
    QCOMPARE(Texto(), "~Tienda datos@IVA*2");
    // Each language keeps its own text. Changing to JavaScript brings back the script set at the
    // beginning, not a translation of the native formula.
    m_pDlg->findChild<QComboBox *>()->setCurrentIndex(VCFormula::eJavaScript);
    QCOMPARE(Texto(), "1 + 1");
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Return, Qt::ControlModifier);
    QCOMPARE(m_pDlg->result(), QDialog::Accepted);
}

void tst_EditorFormulas::verifica()
{
    Abre(VCFormula::eKorlan, "choose(PLAZO, #TOTAL * ~Tienda datos@IVA,\n       length(\"Sin plazo\") + sysListPos)");
    auto const *pEstado = m_pDlg->findChild<QStatusBar *>();
    // The first part uses a variable, a field, a constant, a function and a system variable, whose
    // values depend on the project. Multiplied by 0 they drop out, and 6 * 7 leaves 42, while
    // every name still has to be resolved.
    m_pDlg->SetFormulaEditable(VCFormula::eKorlan, Texto() + " * 0 + 6 * 7", 0);
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_F9);
    Retrata(m_pDlg.get(), "VCEditorFormulasDlg");
    QCOMPARE(pEstado->currentMessage(), "No se encontraron errores");
    QCOMPARE(QToolTip::text(), "Resultado = 42");
    m_pDlg->SetFormula(VCFormula("#NADA"));
    Accion("&Verificar")->trigger();
    QVERIFY(pEstado->currentMessage().contains("NADA"));
}

void tst_EditorFormulas::scriptSinFin()
{
    // The counter starts at 10 and goes up, so the condition i > 0 holds on every turn that could
    // be waited for.
    Abre(VCFormula::eJavaScript, "for (var i = 10; i > 0; i++);");
    // Has to be scheduled first, since trigger() returns only when the verification is over. The
    // key arrives while the script is running and must not close the dialog.
    QTimer::singleShot(100, this, [this] { QTest::keyClick(m_pDlg.get(), Qt::Key_Escape); });      // Escape has no effect meanwhile
    Accion("&Verificar")->trigger();
    QVERIFY(m_pDlg->findChild<QStatusBar *>()->currentMessage().contains("no termina"));
    QVERIFY(m_pDlg->isVisible());
    // The dialog and its script engine must still work after a script has been stopped.
    m_pDlg->SetFormulaEditable(VCFormula::eJavaScript, "6 * 7", 0);
    Accion("&Verificar")->trigger();
    QCOMPARE(QToolTip::text(), "Resultado = 42");
}

void tst_EditorFormulas::aceptaConErrores()
{
    Abre(VCFormula::eKorlan, "#NADA");
    // Only one button is tried here, the one that goes back to the text. The dialog must stay open
    // and the cursor ready, so the S typed next lands after #NADA.
    AlAbrirDialogo([](QWidget *pAviso) { Boton(pAviso, "Continuar editando")->click(); });
    Boton(m_pDlg.get(), "Aceptar")->click();
    QVERIFY(m_pDlg->isVisible());
    QTest::keyClick(m_pDlg->focusWidget(), 'S');         // the text has the focus again
    QCOMPARE(Texto(), "#NADAS");
    QString szAviso;
    // Registers the answer to the next message, and szAviso receives its text. It serves one
    // message, so it is repeated before each attempt to close.
    AlAvisar(szAviso, QMessageBox::Cancel);
    QTest::keyClick(m_pDlg.get(), Qt::Key_Escape);
    QVERIFY(m_pDlg->isVisible());                        // the dialog stays open, with its changes
    AlAvisar(szAviso, QMessageBox::Cancel);
    // close() returns false when the dialog refuses to close, which is what cancelling the
    // question must lead to.
    QVERIFY(!m_pDlg->close());
    // With the default answer the formula is accepted in spite of its error, and the message must
    // have named the unknown field.
    AlAvisar(szAviso);
    Boton(m_pDlg.get(), "Aceptar")->click();
    QVERIFY(szAviso.contains("NADA"));
    QCOMPARE(m_pDlg->result(), QDialog::Accepted);
}

void tst_EditorFormulas::importaScript()
{
    Abre(VCFormula::eJavaScript, "doble(base) * 21");
    // Each import goes in above the earlier ones, so the text ends up with base.js before util.js.
    for (QString szFila : {"Tienda/js/util.js", "Tienda datos/base.js"}) {
        AlAbrirDialogo([&](QWidget *pBanco) {
            auto *pVista = pBanco->findChild<QTreeView *>();
            pVista->setCurrentIndex(Fila(*pVista->model(), szFila));
            Boton(pBanco, "Aceptar")->click();
        });
        Accion("Importar otro JavaScript")->trigger();
    }
    // A script of the project itself is written with the (CurrentProject) macro. One of another
    // box carries its identifier, with the name in a comment so that it can be read.
    QCOMPARE(Texto(), "#include \"" + t->pDatos->m_szID + "/base.js\"\t// Tienda datos\n#include \"(CurrentProject)/js/util.js\"\ndoble(base) * 21");
    Accion("&Verificar")->trigger();
    Retrata(m_pDlg.get(), "VCEditorFormulasDlg_js");
    // The result is 42 only if doble(base) gives 2, so both files must really have been loaded.
    QCOMPARE(QToolTip::text(), "Resultado = 42");
}

void tst_EditorFormulas::campoDeFormula()
{
    VFormulaEditBrowser campo;
    campo.m_pMapObjeto = t->pFormulario;
    campo.setFormula(Iva());
    QCOMPARE(campo.text(), "~Tienda datos@IVA");
    QSignalSpy delCampo(&campo, &VLineEditBrowser::textEdited);
    QSignalSpy deLaLinea(campo.getLineEdit(), &QLineEdit::textEdited);
    // Opens the editor from the field, replaces its text and accepts. The field opens this type of
    // dialog, so the cast is valid, and the action is registered before onPressBrowser() blocks.
    const auto edita = [&](int nLenguaje, QString const &szTexto) {
        AlAbrirDialogo([&](QWidget *pEditor) {
            static_cast<VCEditorFormulasDlg *>(pEditor)->SetFormulaEditable(nLenguaje, szTexto, 0);
            Boton(pEditor, "Aceptar")->click();
        });
        campo.onPressBrowser();
    };
    // Accepting the same formula must not count as an edit, although the visible text and the
    // stored one differ.
    edita(VCFormula::eKorlan, campo.text());
    QVERIFY(delCampo.isEmpty() && !campo.isModified());
    edita(VCFormula::eKorlan, "1 +\n~Tienda datos@IVA");
    // The signal carries the stored form, with the identifier in place of the name, and keeps the
    // line break that a single-line field cannot show. The inner line edit must emit the same.
    QCOMPARE(delCampo, QList<QVariantList> {{"1 +\n" + Iva()}});
    QCOMPARE(deLaLinea, delCampo);
    edita(VCFormula::eJavaScript, "2");
    QCOMPARE(campo.getFormula(), "/*JAVASCRIPT*/2");

    // A QLineEdit holds 32767 characters unless told otherwise. The field must not cut a longer
    // formula.
    const QString szLarga(200000, '1');
    campo.setFormula(szLarga);
    QCOMPARE(campo.getFormula().size(), szLarga.size());
}

void tst_EditorFormulas::listaDeFormulas()
{
    VCEditBrowserFormulaList campo;
    campo.m_aszNombres = QStringList {"Serie", "Año", "Número", "Línea"};
    // There are fewer formulas than names, and the list must still offer a row for each name.
    campo.m_aFormulas = {VCFormula(Iva())};
    AlAbrirDialogo([](QWidget *pLista) {
        Activa(pLista);
        // Each Tab goes down one row, so two of them lead from "Serie" to "Número" and skip "Año".
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
        Teclea("#ID");
        Retrata(pLista, "VCFormulaListDlg");
        Teclea("\n");
    });
    campo.onPressBrowser();
    // The skipped row becomes an empty formula to keep the third in its place, while the row after
    // the last one filled in is not stored. The text tells them apart: "Año()" has an empty
    // formula and "Línea" has none.
    QCOMPARE(campo.m_aFormulas, (QList<VCFormula> {VCFormula(Iva()), VCFormula(), VCFormula("#ID")}));
    QCOMPARE(campo.text(), "Serie(~Tienda datos@IVA), Año(), Número(#ID), Línea");
}

void tst_EditorFormulas::formulasPorIdentificador()
{
    VCEditBrowserFormulaIdentificadorList campo;
    campo.m_candidatos.m_aValores = Candidatos();
    campo.m_aPares = {{VCIdentificadorPrimario("TOTAL"), VCFormula("1")}};
    AlAbrirDialogo([](QWidget *pLista) {
        Activa(pLista);
        // Below the only pair there is a row for a new one, and the arrow leads to its identifier.
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Down);
        auto *pCombo = qobject_cast<QComboBox *>(QApplication::focusWidget());
        QVERIFY(pCombo);
        // The first entry is empty, to leave the row without an identifier.
        QCOMPARE(Filas(*pCombo->model()), " FECHA");         // the other row already uses TOTAL
        Teclea("F\n");
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
        Teclea("#FECHA");
        Retrata(pLista, "VCFormulaIdentificadorListDlg");
        Boton(pLista, "Aceptar")->click();
    });
    campo.onPressBrowser();
    QCOMPARE(campo.text(), "TOTAL(1), FECHA(#FECHA)");
}

void tst_EditorFormulas::listaIncrustada()
{
    VCEditFormulaIdentificadorListTubos lista("Campos", QIcon());
    lista.reInit({{VCIdentificadorPrimario("FECHA"), VCFormula("1")}}, t->pFormulario, t->pPedidos, Candidatos(), t->pPedidos);
    Activa(&lista);
    QSignalSpy modificado(&lista, &VCEditFormulaIdentificadorList::itemModificado);
    // The only candidate not yet used is TOTAL, so the new pair takes it.
    lista.NewItem();
    lista.NewItem();                                         // adds nothing: no candidate is left
    QCOMPARE(lista.m_aPares.size(), 2);
    auto *pArbol = lista.findChild<QTreeWidget *>();
    // The new pair is the second child, and column 1 is the one with its formula.
    pArbol->setCurrentItem(pArbol->topLevelItem(0)->child(1), 1);
    Teclea("~Tienda datos@IVA\n");
    Retrata(&lista, "VCEditFormulaIdentificadorList");
    // The selection moves with the pair, from row 1 to row 0. The formula and the move together
    // have emitted one signal.
    lista.SubirItem(lista.GetCurrentItem());
    QCOMPARE(modificado.size(), 1);
    QCOMPARE(lista.GetCurrentItem(), 0);
    // After the move row 1 is FECHA, so the pair that remains is TOTAL with the formula just
    // typed, stored with the identifier of the box.
    lista.DeleteItem(1);
    QCOMPARE(lista.m_aPares, (QList<VCEditFormulaIdentificadorList::Par> {{VCIdentificadorPrimario("TOTAL"), VCFormula(Iva())}}));
}

void tst_EditorFormulas::campoDeScript()
{
    VCEditBrowserScriptFilePath campo(t->pAplicacion);
    campo.SetPath("(CurrentProject)/js/util.js");
    QSignalSpy editado(&campo, &VLineEditBrowser::textEdited);
    // Accepting the script already chosen must not report an edit, even though the path is written
    // with a macro.
    AlAbrirDialogo([](QWidget *pBanco) { Boton(pBanco, "Aceptar")->click(); });
    campo.onPressBrowser();
    QVERIFY(editado.isEmpty());
    AlAbrirDialogo([](QWidget *pBanco) {
        // Applying the macros replaces (CurrentProject) with the identifier of the project. The
        // file is the same but its path is not, so this time an edit is reported. The field shows
        // the name "Tienda" where the signal carries the identifier.
        Boton(pBanco, "Aplicar macros")->click();
        Boton(pBanco, "Aceptar")->click();
    });
    campo.onPressBrowser();
    QCOMPARE(editado, QList<QVariantList> {{t->pAplicacion->m_szID + "/js/util.js"}});
    QCOMPARE(campo.text(), "Tienda/js/util.js");
}

QTEST_MAIN(tst_EditorFormulas)
#include "tst_editorformulas.moc"
