/*
 * Qt Test cases that drive a rich text editor, a plain text field, a cell with a text field and a
 * modal text dialog through keys, mouse events, clipboard and actions, and then read the resulting
 * document. The tests build their own widgets, so the clipboard is the main state that passes from
 * one to another. Actions and tool bars are found by their Spanish captions, so a changed caption
 * stops the run. Tests that depend on shortcuts or on focus first wait until their window is
 * active, because Qt delivers neither to an inactive one.
 */
#include "shell/editors/vcdlgtexteditor.h"
#include "shell/browsers/vceditbrowsertexto.h"
#include "shell/editors/vctextedit.h"
#include "shell/editors/vtextedit.h"
#include <QAction>
#include <QApplication>
#include <QClipboard>
#include <QComboBox>
#include <QDrag>
#include <QLineEdit>
#include <QMimeData>
#include <QMouseEvent>
#include <QSignalSpy>
#include <QStandardPaths>
#include <QTemporaryDir>
#include <QTextList>
#include <QTimer>
#include <QToolBar>
#include <QVBoxLayout>
#include <QtTest/QTest>

class tst_VTextEdit : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase()
    {
        // Runs before the other slots, so paths taken from QStandardPaths by later code lead to
        // Qt's test locations and not to the user's own files.
        QStandardPaths::setTestModeEnabled(true);
        QCoreApplication::setApplicationName("tst_vtextedit");
    }
    void texto();
    void toolbars();
    void formatoDePalabra();
    void tam();
    void listas();
    void teclas();
    void pegaConControlV();
    void pegaDibujos();
    void soloLectura();
    void tabulador();
    void arrastraFuera();
    void navegador();
    void dialogo_data();
    void dialogo();
    void retornoEnDialogo();
};

// Compares the whole caption, including the ampersand of the mnemonic, and returns the first match
// among the direct and indirect children.
static QAction *Accion(VTextEdit const &editor, QString const &szTexto)
{
    for (QAction *pAccion : editor.findChildren<QAction *>())
        if (pAccion->text() == szTexto)
            return pAccion;
    // qFatal ends the program, so callers use the result without a null check.
    qFatal("no such action");
}

// Works as Accion() does, but compares the window title, since a tool bar has no text of its own.
static QToolBar *ToolBar(VTextEdit const &editor, QString const &szTitulo)
{
    for (QToolBar *pToolBar : editor.findChildren<QToolBar *>())
        if (pToolBar->windowTitle() == szTitulo)
            return pToolBar;
    qFatal("no such toolbar");
}

void tst_VTextEdit::texto()
{
    VTextEdit editor;
    QSignalSpy cambios(&editor, &VTextEdit::textChanged);
    QCOMPARE(editor.GetText(), QString());
    editor.SetText("<b>hola</b>");
    // SetText() emits textChanged but must leave the document unmodified: loading a text is not an
    // edit by the user.
    QVERIFY(!editor.property("modified").toBool());
    QVERIFY(cambios.count() > 0);
    // The weight in the generated HTML shows that the tag was parsed as markup and not kept as
    // literal characters.
    QVERIFY(editor.GetText().contains("font-weight:600"));
    // Has line breaks, < and >, accents and a no-break space, but no markup, so it must be taken
    // as plain text even while rich text is accepted.
    const QString szLlano = QString::fromUtf8("Línea uno\nLínea dos\nStock < 5 y > 3, 10\u00a0000 €");
    editor.SetText(szLlano);
    // toPlainText() turns no-break spaces into ordinary ones, so the expected text needs the same
    // replacement.
    QCOMPARE(editor.GetTextEdit()->toPlainText(), QString(szLlano).replace(QChar::Nbsp, ' '));
    editor.SetAceptaTextoEnriquecido(false);
    editor.SetText(szLlano);
    // Without rich text, text() must return the string exactly as it was set, with the no-break
    // space; below, even tags come back as literal characters.
    QCOMPARE(editor.text(), szLlano);
    editor.SetText("<b>hola</b>");
    QCOMPARE(editor.text(), QString("<b>hola</b>"));
}

void tst_VTextEdit::toolbars()
{
    VTextEdit editor;
    editor.show();
    QVERIFY(editor.isVisible() && !editor.createPopupMenu());
    editor.SetAceptaTextoEnriquecido(false);
    for (QString const &szTitulo : {QString("Estilo"), QString("Formato"), QString("Alineacion"), QString("Numeración y viñetas")})
        QVERIFY(ToolBar(editor, szTitulo)->isHidden());
    QVERIFY(!ToolBar(editor, "Edición")->isHidden());
    QVERIFY(!Accion(editor, "&Negrita")->isVisible());

    // With rich text off, showStyleToolBar() makes the action visible again, yet its bar stays
    // hidden. The bar has to be back once showAllToolBars() was called and rich text is accepted.
    editor.hideAllToolBars();
    editor.showStyleToolBar();
    QVERIFY(Accion(editor, "&Negrita")->isVisible());
    QVERIFY(ToolBar(editor, "Estilo")->isHidden());
    editor.showAllToolBars();
    editor.SetAceptaTextoEnriquecido(true);
    QVERIFY(!ToolBar(editor, "Estilo")->isHidden());
}

void tst_VTextEdit::formatoDePalabra()
{
    VTextEdit editor;
    editor.SetText("uno dos tres");
    QTextCursor cursor = editor.GetTextEdit()->textCursor();
    // textCursor() returns a copy, so moving it has no effect on the editor until setTextCursor().
    cursor.setPosition(5);                         // d|os
    editor.GetTextEdit()->setTextCursor(cursor);
    // Nothing is selected, so the format must apply to the whole word around the cursor, and to
    // what is typed there next.
    Accion(editor, "&Negrita")->trigger();
    QTest::keyClicks(editor.GetTextEdit(), "X");
    // The text is now "uno dXos tres". charFormat() describes the character before the position: 2
    // is the n of uno, 5 the d, 6 the typed X, 8 the s, and 11 the r of tres. Only the middle word
    // may be bold.
    for (auto const &par : {qMakePair(2, false), qMakePair(5, true), qMakePair(6, true), qMakePair(8, true), qMakePair(11, false)}) {
        cursor.setPosition(par.first);
        QCOMPARE(cursor.charFormat().font().bold(), par.second);
    }
    // Inside "tres", so the action has to follow the cursor and lose its check mark.
    cursor.setPosition(12);
    editor.GetTextEdit()->setTextCursor(cursor);
    QVERIFY(!Accion(editor, "&Negrita")->isChecked());
}

void tst_VTextEdit::tam()
{
    VTextEdit editor;
    editor.SetText("hola");
    // Relies on the size box being the last combo box among the children of the bar; a combo box
    // added after it would be picked instead.
    auto *pTam = ToolBar(editor, "Formato")->findChildren<QComboBox *>().last();
    QVERIFY(pTam->findText("24") >= 0);
    // Emitting the signal by hand stands for a choice or an entry by the user. Text that is no
    // number must leave the size at 24, and a decimal comma must be understood: "10,5" gives 10.5.
    emit pTam->textActivated("24");
    QCOMPARE(editor.GetTextEdit()->fontPointSize(), 24.0);
    emit pTam->textActivated("abc");
    QCOMPARE(editor.GetTextEdit()->fontPointSize(), 24.0);
    emit pTam->textActivated("10,5");
    QCOMPARE(editor.GetTextEdit()->fontPointSize(), 10.5);
}

void tst_VTextEdit::listas()
{
    VTextEdit editor;
    editor.SetText("uno");
    // Asks for the list anew at each call, because the actions can replace or remove the list
    // object, and a kept pointer would dangle.
    const auto lista = [&] { return editor.GetTextEdit()->textCursor().currentList(); };
    Accion(editor, "&Numeración")->trigger();
    QCOMPARE(lista()->format().style(), QTextListFormat::ListDecimal);
    // The indent must be 1 both here and after the change to bullets: switching the style converts
    // the list and does not nest a new one.
    QCOMPARE(lista()->format().indent(), 1);
    Accion(editor, "&Viñetas")->trigger();
    QCOMPARE(lista()->format().style(), QTextListFormat::ListCircle);
    QCOMPARE(lista()->format().indent(), 1);
    Accion(editor, "&Viñetas")->trigger();          // again: no longer a list
    QVERIFY(!lista());
    // The states so far were decimal, circle, no list. Two undos must lead back to decimal, so
    // each action has to be a single undo step.
    editor.undo();
    editor.undo();
    QCOMPARE(lista()->format().style(), QTextListFormat::ListDecimal);

    // Numbering several paragraphs keeps the alignment of each.
    editor.SetText("<p align='center'>uno</p><p align='right'>dos</p>");
    editor.selectAll();
    Accion(editor, "&Numeración")->trigger();
    QCOMPARE(editor.GetTextEdit()->document()->firstBlock().blockFormat().alignment(), Qt::AlignHCenter);
    QVERIFY(editor.GetTextEdit()->document()->firstBlock().textList());
}

// The text field's own keys don't replace the shortcuts of formats.
void tst_VTextEdit::teclas()
{
    VTextEdit editor;
    editor.show();
    editor.activateWindow();
    // Shortcuts of actions fire only in the active window, so without this wait the counts below
    // could stay at 0.
    QVERIFY(QTest::qWaitForWindowActive(&editor));
    editor.SetText("hola");
    for (QString const &szTexto : {QString("&Negrita"), QString("&Cursiva"), QString("&Subrayado"), QString("C&entro"),
                                   QString("&Derecha"), QString("&Justificado"), QString("Iz&quierda"), QString("&Numeración")}) {
        QAction *pAccion = Accion(editor, szTexto);
        QSignalSpy elegida(pAccion, &QAction::triggered);
        // The keys go to the inner text field, which sees them first. A count of 0 would mean that
        // the field kept them, more than 1 that the action ran repeatedly.
        QTest::keySequence(editor.GetTextEdit(), pAccion->shortcut());
        QVERIFY2(elegida.count() == 1, qPrintable(szTexto));
    }
}

void tst_VTextEdit::pegaConControlV()
{
    VTextEdit editor;
    editor.show();
    editor.activateWindow();
    QVERIFY(QTest::qWaitForWindowActive(&editor));
    QGuiApplication::clipboard()->setText("pegado");
    QTest::keyClick(editor.GetTextEdit(), Qt::Key_V, Qt::ControlModifier);
    QCOMPARE(editor.GetTextEdit()->toPlainText(), QString("pegado"));
    // The key must paste and do nothing else; a list here would mean that it had also set off a
    // list action.
    QVERIFY(!editor.GetTextEdit()->textCursor().currentList());
}

// Word processors paste the paths of files that they later delete, so the pictures are embedded.
void tst_VTextEdit::pegaDibujos()
{
    VCTextEdit texto;
    {
        // The folder and its file are deleted at the end of this block, so what is checked
        // afterwards can't come from the disk.
        const QTemporaryDir carpeta;
        // Larger than the editor keeps: 2400 x 600 must arrive as 1200 x 300, half the size with
        // the same proportions, and transparent pixels must arrive as white.
        QImage dibujo(2400, 600, QImage::Format_ARGB32);
        dibujo.fill(Qt::transparent);
        QVERIFY(dibujo.save(carpeta.filePath("a & b.png")));
        auto *pDatos = new QMimeData;
        // The tag is awkward on purpose: upper case, a line break after its name, and another
        // attribute before SRC. The path needs two decodings: &amp; becomes &, then %20 becomes a
        // space, which gives "a & b.png". arg() replaces only the lowest marker, %1, so %20
        // survives.
        pDatos->setHtml(QString("<IMG\nname=x SRC=\"file://%1/a%20&amp;%20b.png\" width=30>").arg(carpeta.path()));
        // The clipboard takes ownership of the data, so it isn't deleted here.
        QGuiApplication::clipboard()->setMimeData(pDatos);
        texto.paste();
    }
    // After the paste the cursor stands behind the picture, so the current format is that of the
    // picture. Its width is the 30 from the HTML, independent of the pixels that are stored.
    const QTextImageFormat formato = texto.currentCharFormat().toImageFormat();
    QCOMPARE(formato.width(), 30.0);
    const QImage pegado = texto.document()->resource(QTextDocument::ImageResource, formato.name()).value<QImage>();
    QCOMPARE(pegado.size(), QSize(1200, 300));
    QCOMPARE(pegado.pixelColor(0, 0), QColor(Qt::white));
}

void tst_VTextEdit::soloLectura()
{
    VTextEdit editor;
    editor.SetText("hola");
    // Cutting needs a selection; without it the action would be disabled anyway, and the checks
    // below would prove nothing.
    editor.selectAll();
    QVERIFY(Accion(editor, "Cor&tar")->isEnabled());
    editor.SetReadOnly(true);
    for (char const *psz : {"&Negrita", "&Deshacer", "Cor&tar", "&Pegar"})
        QVERIFY(!Accion(editor, psz)->isEnabled());
    QVERIFY(Accion(editor, "&Copiar")->isEnabled());
    // New clipboard content normally makes pasting possible, but it must not enable the action
    // while the editor is read-only.
    QGuiApplication::clipboard()->setText("otro");
    QVERIFY(!Accion(editor, "&Pegar")->isEnabled());
    editor.SetReadOnly(false);
    QVERIFY(Accion(editor, "Cor&tar")->isEnabled() && Accion(editor, "&Pegar")->isEnabled());
}

void tst_VTextEdit::tabulador()
{
    QWidget ventana;
    auto *pLayout = new QVBoxLayout(&ventana);
    QLineEdit antes, despues;
    auto *pTexto = new VCTextEdit;
    auto *pCelda = new VCEditBrowserTexto;
    // The layout makes the widgets children of the window. The order of adding gives the focus
    // chain that the Tab checks below follow.
    for (QWidget *p : {static_cast<QWidget *>(&antes), static_cast<QWidget *>(pTexto), static_cast<QWidget *>(pCelda), static_cast<QWidget *>(&despues)})
        pLayout->addWidget(p);
    ventana.show();
    ventana.activateWindow();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    pTexto->setFocus();
    QTest::keyClick(pTexto, Qt::Key_Tab);
    QCOMPARE(pTexto->toPlainText(), QString("\t"));
    // From here a plain Tab moves the focus, and Alt+Tab is the way to type a tab character. The
    // cell further down lets Backtab leave it without this setting.
    pTexto->setTabChangesFocus(true);
    QTest::keyClick(pTexto, Qt::Key_Tab, Qt::AltModifier);
    QCOMPARE(pTexto->toPlainText(), QString("\t\t"));
    QTest::keyClick(pTexto, Qt::Key_Tab);
    QVERIFY(pCelda->GetTextEdit()->hasFocus());
    QTest::keyClick(pCelda->GetTextEdit(), Qt::Key_Backtab);
    QVERIFY(pTexto->hasFocus());
    QTest::keyClick(pTexto, Qt::Key_Backtab);
    QVERIFY(antes.hasFocus());
    antes.setParent(nullptr);
    despues.setParent(nullptr);
}

// When a text is dragged out, the drag gets the release of the button, not the editor. The editor must not begin another
// drag then: the mouse would never be free again.
void tst_VTextEdit::arrastraFuera()
{
    struct Arrastres : QObject
    {
        bool eventFilter(QObject *, QEvent *pEvento) override
        {
            // A QDrag is created as a child of its source, here the viewport, so each drag shows
            // up as one ChildAdded event.
            nCuantos += pEvento->type() == QEvent::ChildAdded;
            return false;
        }
        int nCuantos = 0;
    } arrastres;
    VCTextEdit texto;
    texto.setPlainText("hola");
    texto.selectAll();
    texto.show();
    texto.viewport()->installEventFilter(&arrastres);
    // After selectAll() the cursor is at the end of the text, so five pixels to its left lies
    // within the selection, where a press can begin a drag. The other point is well outside the
    // field.
    const QPoint dentro = texto.cursorRect().center() - QPoint(5, 0), fuera = texto.rect().bottomRight() + QPoint(50, 50);
    QCursor::setPos(texto.mapToGlobal(fuera));
    for (auto const &[eTipo, punto] : {std::pair(QEvent::MouseButtonPress, dentro), {QEvent::MouseMove, fuera}}) {
        QMouseEvent evento(eTipo, punto, Qt::LeftButton, Qt::LeftButton, {});
        QCoreApplication::sendEvent(texto.viewport(), &evento);
    }
    // Leaves the event loop time to begin a second drag, which would raise the count to 2.
    QTest::qWait(300);
    QCOMPARE(arrastres.nCuantos, 1);
    QCOMPARE(texto.textCursor().selectedText(), QString("hola"));
}

void tst_VTextEdit::navegador()
{
    VCEditBrowserTexto campo(nullptr, false);
    QSignalSpy cambios(&campo, &VCEditBrowserTexto::textChanged);
    campo.SetTexto("uno");
    QCOMPARE(cambios.count(), 0);
    // With this flag a plain Return must not change the text, Ctrl+Return breaks the line, and
    // Ctrl+Up moves the cursor up within the text.
    campo.m_bTeclasControl = true;
    QTextEdit *pTexto = campo.GetTextEdit();
    pTexto->moveCursor(QTextCursor::End);
    QTest::keyClick(pTexto, Qt::Key_Return);
    QCOMPARE(pTexto->toPlainText(), QString("uno"));
    QTest::keyClick(pTexto, Qt::Key_Return, Qt::ControlModifier);
    QTest::keyClicks(pTexto, "dos");
    QTest::keyClick(pTexto, Qt::Key_Up, Qt::ControlModifier);
    QCOMPARE(pTexto->textCursor().blockNumber(), 0);
    QString szTexto;
    campo.GetTexto(szTexto);
    QCOMPARE(szTexto, QString("uno\ndos"));
    QVERIFY(cambios.count() > 0 && pTexto->document()->isModified());
}

void tst_VTextEdit::dialogo_data()
{
    QTest::addColumn<bool>("bEnriquecido");
    QTest::addColumn<bool>("bCambia");
    QTest::addColumn<bool>("bAcepta");
    QTest::newRow("plain") << false << true << true;
    QTest::newRow("rich") << true << true << true;
    QTest::newRow("nothing changed") << true << false << true;
    QTest::newRow("cancelled") << false << true << false;
}

void tst_VTextEdit::dialogo()
{
    QFETCH(bool, bEnriquecido);
    QFETCH(bool, bCambia);
    QFETCH(bool, bAcepta);
    VCEditBrowserTexto campo(nullptr, bEnriquecido);
    campo.show();
    campo.SetTexto("uno");
    QSignalSpy cambios(&campo, &VCEditBrowserTexto::textChanged);
    // Must be set before onPressBrowser(), which doesn't return until the dialog closes. The timer
    // fires inside the dialog's event loop, when the dialog is the active modal widget.
    QTimer::singleShot(0, &campo, [=] {
        auto *pDialogo = qobject_cast<VCDlgTextEditor *>(QApplication::activeModalWidget());
        if (bCambia)
            QTest::keyClicks(pDialogo->GetEditor()->GetTextEdit(), "X");
        bAcepta ? pDialogo->accept() : pDialogo->reject();
    });
    campo.onPressBrowser();
    const bool bCambiado = bCambia && bAcepta;
    // The cursor of the fresh dialog is at the start, so the typed X comes before "uno".
    QCOMPARE(campo.GetTextEdit()->toPlainText(), QString(bCambiado ? "Xuno" : "uno"));
    QCOMPARE(campo.GetTextEdit()->document()->isModified(), bCambiado);
    // An accepted change must be reported exactly once; cancelling, or accepting without a change,
    // must report nothing and leave the document unmodified.
    QCOMPARE(cambios.count(), int(bCambiado));
}

void tst_VTextEdit::retornoEnDialogo()
{
    VCDlgTextEditor dialogo("x", nullptr);
    // show() returns at once, unlike exec(), so the keys can be sent from here. A plain Return
    // belongs to the text; only with Ctrl does it accept the dialog.
    dialogo.show();
    QTextEdit *pTexto = dialogo.GetEditor()->GetTextEdit();
    QTest::keyClick(pTexto, Qt::Key_Return);
    QVERIFY(dialogo.isVisible());
    QTest::keyClick(pTexto, Qt::Key_Return, Qt::ControlModifier);
    QCOMPARE(dialogo.result(), int(QDialog::Accepted));
}

QTEST_MAIN(tst_VTextEdit)
#include "tst_vtextedit.moc"
