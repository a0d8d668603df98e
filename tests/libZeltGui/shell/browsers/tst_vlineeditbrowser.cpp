/*
 * Exercises complete fields that open a file dialog, a font dialog or a menu. The dialogs block
 * the call that opens them, so each test first registers with AlAbrirDialogo what to do in the
 * dialog and only then calls onPressBrowser. Accepting must change the field, and rejecting must
 * leave it alone. The menu test builds a menu in the field, then uses it by shortcut and by key.
 */
#include "dialogosprueba.h"
#include "shell/browsers/vceditbrowserfont.h"
#include "shell/browsers/vceditbrowsermenu.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include <QFileDialog>
#include <QFontDialog>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QToolButton>

class tst_VLineEditBrowser : public QObject
{
    Q_OBJECT
private slots:
    void propiedades();
    void senda();
    void carpeta();
    void fuente();
    void menu();
};

void tst_VLineEditBrowser::propiedades()
{
    VLineEditBrowser campo;
    QSignalSpy cambios(&campo, &VLineEditBrowser::textChanged);
    // Goes through the meta-object system, so the test fails if a property or an invokable method
    // disappears, even though the C++ calls would still compile.
    QVERIFY(campo.setProperty("text", "hola"));
    // Moves the cursor to the end so that the next call appends: hola becomes hola!
    QVERIFY(QMetaObject::invokeMethod(&campo, "end", Q_ARG(bool, false)));
    QVERIFY(QMetaObject::invokeMethod(&campo, "insert", Q_ARG(QString, "!")));
    QCOMPARE(campo.property("displayText").toString(), QString("hola!"));
    QVERIFY(campo.setProperty("echoMode", int(QLineEdit::Password)));
    QVERIFY(campo.property("displayText").toString() != "hola!");
    // Setting the text and inserting count; the password mode changes only what is displayed.
    QCOMPARE(cambios.count(), 2);
}

void tst_VLineEditBrowser::senda()
{
    QTemporaryDir carpeta;
    // The files must exist, because the dialog is to accept one as an existing file.
    for (QString const &szNombre : {QString("a.txt"), QString("b.txt")}) {
        QFile fichero(carpeta.filePath(szNombre));
        QVERIFY(fichero.open(QIODevice::WriteOnly));
    }
    VFilePathEditBrowser campo;
    campo.show();
    campo.setDialogDir(carpeta.path());
    QSignalSpy tecleos(&campo, &VLineEditBrowser::textEdited);
    QString szDonde;
    // Answers one dialog with this name, or rejects it if the name is empty, and notes the folder
    // in which it started. The name is captured by value because the inner function runs later,
    // from the dialog.
    const auto elige = [&](QString const &szNombre) {
        AlAbrirDialogo<QFileDialog>([&, szNombre](QFileDialog *p) {
            szDonde = p->directory().path();
            if (szNombre.isEmpty())
                return p->reject();
            p->findChild<QLineEdit *>()->setText(szNombre);      // selectFile() doesn't change a field that has the focus
            // accept() is protected in QFileDialog but public in QDialog, hence the cast.
            static_cast<QDialog *>(p)->accept();
        });
        campo.onPressBrowser();
    };
    elige("a.txt");
    QCOMPARE(szDonde, carpeta.path());
    QCOMPARE(campo.text(), carpeta.filePath("a.txt"));
    QCOMPARE(tecleos.count(), 1);
    QVERIFY(campo.isModified());
    campo.setModified(false);
    // The field already has a path, and its folder must win over this one.
    campo.setDialogDir("/");
    elige("a.txt");                                // starts in the field's folder; the same path isn't a change
    QCOMPARE(szDonde, carpeta.path());
    // A rejected dialog must neither emit textEdited nor mark the field as modified.
    elige(QString());
    QCOMPARE(tecleos.count(), 1);
    QVERIFY(!campo.isModified());
    campo.setReadOnly(true);
    QTest::keyClick(campo.GetEditor(), Qt::Key_F4);    // must not open a dialog: it would never be closed
    campo.findChild<QToolButton *>()->click();
}

void tst_VLineEditBrowser::carpeta()
{
    QTemporaryDir carpeta;
    // The third argument makes the field ask for a folder in place of a file.
    VFilePathEditBrowser campo(nullptr, false, true);
    campo.show();
    QVERIFY(campo.isShowDirsOnly());
    AlAbrirDialogo<QFileDialog>([&](QFileDialog *p) {
        p->findChild<QLineEdit *>()->setText(carpeta.path());
        static_cast<QDialog *>(p)->accept();
    });
    campo.onPressBrowser();
    QCOMPARE(campo.text(), carpeta.path());
}

void tst_VLineEditBrowser::fuente()
{
    VCEditBrowserFont campo;
    campo.show();
    campo.setFont(QFont("Inter", 12));
    QCOMPARE(campo.text(), QFont("Inter", 12).toString());
    // Rejection comes first, so that 20 can't be left over from an accepted round: the dialog is
    // set to 20 both times, but the field must keep 12 until it is accepted.
    for (bool bAcepta : {false, true}) {
        AlAbrirDialogo<QFontDialog>([bAcepta](QFontDialog *p) {
            p->setCurrentFont(QFont("Inter", 20));
            bAcepta ? p->accept() : p->reject();
        });
        campo.onPressBrowser();
        QCOMPARE(campo.getFont().pointSize(), bAcepta ? 20 : 12);
        QCOMPARE(campo.text(), campo.getFont().toString());
    }
}

void tst_VLineEditBrowser::menu()
{
    VCEditBrowserMenu campo;
    QAction uno("Uno"), dos("Dos");
    uno.setShortcut(QKeySequence(Qt::CTRL + Qt::Key_U));
    campo.addAction(&uno);
    campo.addSeparador();
    // The returned index counts submenus only: the action and the separator before it don't
    // matter, so the two get 0 and 1.
    QCOMPARE(campo.addSubMenu("Más"), 0);
    QCOMPARE(campo.addSubMenu(QIcon(), "Y más"), 1);
    QVERIFY(campo.addActionToSubMenu(&dos, 1));
    // With two submenus only 0 and 1 are valid; an index beyond the end or below zero must be
    // refused.
    QVERIFY(!campo.addActionToSubMenu(&dos, 2));
    QVERIFY(!campo.addSeparadorToSubMenu(-1));

    campo.show();
    campo.activateWindow();
    QVERIFY(QTest::qWaitForWindowActive(&campo));
    campo.setFocus();
    QSignalSpy elegida(&uno, &QAction::triggered);
    // The action's shortcut must work from the field while the menu is closed.
    QTest::keyClick(campo.GetWidgetFoco(), Qt::Key_U, Qt::ControlModifier);
    QCOMPARE(elegida.count(), 1);
    QTest::keyClick(campo.GetWidgetFoco(), Qt::Key_F4);
    auto *pMenu = qobject_cast<QMenu *>(QApplication::activePopupWidget());
    QVERIFY(pMenu);
    // One action, one separator and two submenus; the other action is inside a submenu and doesn't
    // count.
    QCOMPARE(pMenu->actions().size(), 4);
    // The menu may not open above the top of the field.
    QVERIFY(pMenu->y() >= campo.mapToGlobal(QPoint()).y());
    pMenu->close();
}

QTEST_MAIN(tst_VLineEditBrowser)
#include "tst_vlineeditbrowser.moc"
