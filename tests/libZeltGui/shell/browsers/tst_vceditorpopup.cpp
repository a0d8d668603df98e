/*
 * Checks the popup that holds an editor for a field: how it closes, who gets the keys meanwhile,
 * and how the chosen value returns to the field. Popup records which of its two closing methods
 * ran. The later tests work on whole fields: onPressBrowser opens the popup, the test changes the
 * list in it and closes it, and the field must then have the new value and emit editingFinished
 * once. Because a field may be opened several times, those tests ask for the active popup from the
 * second opening on.
 */
#include "shell/browsers/vceditbrowserestilos.h"
#include "shell/browsers/vceditbrowserstringlist.h"
#include "shell/browsers/vceditorpopupestilos.h"
#include "shell/itemviews/vclistboxcheckestilos.h"
#include "shell/itemviews/vclistboxtext.h"
#include <QApplication>
#include <QLineEdit>
#include <QPushButton>
#include <QSignalSpy>
#include <QSizeGrip>
#include <QWindow>
#include <QtTest/QTest>

class tst_VCEditorPopup : public QObject
{
    Q_OBJECT
private slots:
    void finales_data();
    void finales();
    void botones();
    void tam();
    void focoEnElCampo();
    void teclasEnEspera();
    void clicAlLado();
    void estilos();
    void estilosRenovados();
    void textos();
};

// Adds a letter for each call, so a single string shows which method ran, how often and in which
// order; an empty one means that neither did.
class Popup : public VCEditorPopup
{
public:
    explicit Popup(QWidget *pParent) : VCEditorPopup(pParent)
    {
        campo = new QLineEdit;
        setEditor(campo);
    }
    void onAceptar() override { szHecho += 'A'; }
    void onCancelar() override { szHecho += 'C'; }
    QLineEdit *campo;
    QString szHecho;
};

void tst_VCEditorPopup::finales_data()
{
    QTest::addColumn<bool>("bBotones");
    QTest::addColumn<QString>("szFinal");
    QTest::addColumn<QString>("szHecho");
    // Without buttons, all three ways to close commit, but only Return emits accepted(). With
    // buttons, Escape and a click outside call neither method, while the cancel button calls
    // onCancelar.
    QTest::addColumn<int>("nAceptado");            // times accepted() is emitted
    QTest::newRow("Return") << false << "\r" << "A" << 1;
    QTest::newRow("Escape commits") << false << "\x1b" << "A" << 0;
    QTest::newRow("click outside commits") << false << "fuera" << "A" << 0;
    QTest::newRow("Return, with buttons") << true << "\r" << "A" << 1;
    QTest::newRow("Escape, with buttons") << true << "\x1b" << "" << 0;
    QTest::newRow("click outside, with buttons") << true << "fuera" << "" << 0;
    QTest::newRow("accept button") << true << "Aceptar" << "A" << 1;
    QTest::newRow("cancel button") << true << "Cancelar" << "C" << 0;
}

void tst_VCEditorPopup::finales()
{
    QFETCH(bool, bBotones);
    QFETCH(QString, szFinal);
    QWidget campo;
    campo.resize(300, 20);
    campo.show();
    Popup popup(&campo);
    popup.SetVerBotones(bBotones);
    QSignalSpy aceptado(&popup, &VCEditorPopup::accepted);
    popup.show();
    QVERIFY(popup.campo->hasFocus());
    // The popup must be at least as wide as its field, which was made 300 wide above.
    QVERIFY(popup.width() >= 300);
    // An open popup also receives the clicks outside it, so the click is sent to the popup itself
    // with a negative position.
    if (szFinal == "\r")
        QTest::keyClick(popup.campo, Qt::Key_Return);
    else if (szFinal == "\x1b")
        QTest::keyClick(popup.campo, Qt::Key_Escape);
    else if (szFinal == "fuera")
        QTest::mouseClick(&popup, Qt::LeftButton, Qt::NoModifier, QPoint(-50, -50));
    // szFinal holds a key, the word for an outside click or the text of a button. Only the last
    // two rows match a button here.
    for (QPushButton *pBoton : popup.findChildren<QPushButton *>())
        if (pBoton->text() == szFinal)
            pBoton->click();
    QVERIFY(!popup.isVisible());
    QTEST(popup.szHecho, "szHecho");
    QTEST(aceptado.count(), "nAceptado");
}

void tst_VCEditorPopup::botones()
{
    QWidget campo;
    Popup popup(&campo);
    popup.SetVerBotones(true);
    popup.show();
    QPushButton *pCancelar = popup.findChildren<QPushButton *>().last();
    pCancelar->setFocus();
    // Return must press the button that has the focus. If the popup took it as acceptance, the
    // string would have an A.
    QTest::keyClick(pCancelar, Qt::Key_Return);
    QCOMPARE(popup.szHecho, QString("C"));
}

void tst_VCEditorPopup::tam()
{
    QWidget campo;
    campo.show();
    VCEditorPopup popup(&campo);
    auto *pEditor = new QPushButton;               // a line edit would use Ctrl+Right itself
    popup.setEditor(pEditor);
    popup.SetSizeGripEnabled(true);
    popup.show();
    const QSize antes = popup.size();
    for (int i = 0; i < 3; i++)
        QTest::keyClick(pEditor, Qt::Key_Right, Qt::ControlModifier);
    QTest::keyClick(pEditor, Qt::Key_Down, Qt::ControlModifier);
    // Each key changes the size by 3 pixels: three times to the right makes 9, once down makes 3.
    QCOMPARE(popup.size(), antes + QSize(9, 3));
    popup.SetSizeGripEnabled(false);
    // The grip must be deleted at once; one that only waits for deletion would still be found as a
    // child.
    QVERIFY(!popup.findChild<QSizeGrip *>());
}

// Keys that were typed while the list was loading are all delivered when it opens.
void tst_VCEditorPopup::teclasEnEspera()
{
    QWidget ventana;
    QLineEdit campo(&ventana), siguiente(&ventana);
    ventana.show();
    ventana.activateWindow();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    campo.setFocus();
    VCEditorPopup popup(&ventana);
    auto *pLista = new QLineEdit;
    popup.setEditor(pLista);
    // The list passes its focus on to the field, so the field keeps the keyboard while the popup
    // is open.
    pLista->setFocusProxy(&campo);
    popup.SetWidgetMantenerFoco(&campo);
    popup.show();
    // Given to the popup but meant for the field, where Tab moves on to the next field. The keys
    // after it must therefore arrive there.
    QTest::keyClick(&popup, Qt::Key_Tab);
    popup.hide();
    // The popup is already hidden, but keys that were waiting for its window can still arrive at
    // it. They must reach the next field, none lost and in order.
    QTest::keyClick(popup.windowHandle(), Qt::Key_1);
    QTest::keyClick(popup.windowHandle(), Qt::Key_2);
    QCOMPARE(siguiente.text(), QString("12"));
    QCoreApplication::processEvents();
    // Nothing that was still queued may take the focus back to the first field.
    QVERIFY(siguiente.hasFocus());
}

// After a click beside the popup, the next keys are for the clicked field, even if the
// program was busy and gets them all at once.
void tst_VCEditorPopup::clicAlLado()
{
    enum Lista { eAbierta, eCerrada, eTrasElClic };       // eTrasElClic: the popup has opened since the click
    // Each state gets new windows, so no focus or pending input passes from one to the next.
    for (Lista eLista : {eAbierta, eCerrada, eTrasElClic}) {
        QWidget ventana;
        ventana.resize(300, 200);
        QLineEdit campo(&ventana), otro(&ventana);
        otro.move(0, 150);
        ventana.show();
        QVERIFY(QTest::qWaitForWindowActive(&ventana));
        campo.setFocus();
        VCEditorPopup popup(&ventana);
        popup.setEditor(new QWidget);
        popup.SetWidgetMantenerFoco(&campo);
        // Waiting input is delivered by a timer. It must not run before the popup has the keyboard.
        QTimer reloj;
        QSignalSpy entradas(&reloj, &QTimer::timeout);
        reloj.start(0);
        popup.show();
        QCOMPARE(entradas.count(), 0);
        reloj.stop();
        // The click goes to the popup's window while it is open and also just after it was hidden;
        // in the third state it goes straight to the main window.
        QWindow *pOyente = (eLista == eTrasElClic ? ventana : popup).windowHandle();
        if (eLista == eCerrada)
            popup.hide();
        // The place is kept in screen coordinates, because the receiving window differs and each
        // needs its own local position for the same point.
        const QPoint donde = otro.mapToGlobal(otro.rect().center());
        for (const QEvent::Type eTipo : {QEvent::MouseButtonPress, QEvent::MouseButtonRelease})
            qt_handleMouseEvent(pOyente, pOyente->mapFromGlobal(donde), donde, eTipo == QEvent::MouseButtonPress ? Qt::LeftButton : Qt::NoButton,
                                Qt::LeftButton, eTipo, Qt::NoModifier, 1000);
        // Follows the click with no return to the event loop, so the focus must already have
        // changed by now.
        qt_handleKeyEvent(ventana.windowHandle(), QEvent::KeyPress, Qt::Key_X, Qt::NoModifier, "x", false, 1);
        QVERIFY(!popup.isVisible());
        // The part before the bar is the old field, which must stay empty; the x belongs after it.
        QCOMPARE(campo.text() + '|' + otro.text(), QString("|x"));
    }
}

void tst_VCEditorPopup::focoEnElCampo()
{
    // Notes whether it is ever told that the focus is about to change, which would cut off an
    // accent that is being composed.
    struct Campo : QLineEdit
    {
        using QLineEdit::QLineEdit;
        bool event(QEvent *pEvento) override
        {
            bAcaba |= pEvento->type() == QEvent::FocusAboutToChange;         // Qt then ends the current composition
            return QLineEdit::event(pEvento);
        }
        bool bAcaba = false;
    };
    QWidget ventana;
    Campo campo(&ventana);
    ventana.show();
    ventana.activateWindow();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    campo.setFocus();
    VCEditorPopup popup(&ventana);
    popup.setEditor(new QLineEdit);
    popup.SetWidgetMantenerFoco(&campo);
    popup.show();
    // The window keeps the focus: a popup with the focus would ask for the keyboard, even
    // if the user is in another program.
    QCOMPARE(QGuiApplication::focusWindow(), ventana.windowHandle());
    QFocusEvent alPopup(QEvent::FocusAboutToChange);      // some platforms give the popup the keyboard for a moment
    QCoreApplication::sendEvent(ventana.windowHandle(), &alPopup);
    QVERIFY(!campo.bAcaba);
    // The popup must report that it accepts input methods, or accents couldn't be composed while
    // it is open.
    QInputMethodQueryEvent acentos(Qt::ImEnabled);
    QCoreApplication::sendEvent(&popup, &acentos);
    QVERIFY(acentos.value(Qt::ImEnabled).toBool());
    // Typed at the popup, the text must land in the field, and the popup must stay open.
    QTest::keyClicks(&popup, "hola");
    QCOMPARE(campo.text(), QString("hola"));
    QVERIFY(popup.isVisible());
    QTest::keyClick(&popup, Qt::Key_Escape);
    QVERIFY(!popup.isVisible());
    QVERIFY(campo.hasFocus());
}

void tst_VCEditorPopup::estilos()
{
    const QStringList nombres {"Rojo", "Verde", "Azul"};
    VCEditBrowserEstilos campo;
    campo.show();
    // The arguments are the value, the names of its bits from bit 0 on, and a mask of the bits
    // offered in the list.
    campo.setEstilos(0, nombres, 7);
    QCOMPARE(campo.text(), QString());
    // 5 | 0x100 sets bits 0, 2 and 8. The text names 0 and 2, although the mask 3 hides bit 2 in
    // the list; bit 8 has no name and isn't shown.
    campo.setEstilos(5 | 0x100, nombres, 3);       // a bit without name, and a hidden one
    QCOMPARE(campo.text(), QString("Rojo & Azul"));
    QSignalSpy terminado(&campo, &VLineEditBrowser::editingFinished);
    campo.onPressBrowser();
    auto *pLista = campo.findChild<VCListBoxCheckEstilos *>();
    QVERIFY(pLista->item(2)->isHidden());
    pLista->item(1)->setCheckState(Qt::Checked);
    QTest::keyClick(pLista, Qt::Key_Return);
    // Checking the second item adds 2 to the 5, which makes 7. The hidden bit and the nameless one
    // must come back unchanged.
    QCOMPARE(campo.getEstilos(), 7u | 0x100u);
    QCOMPARE(campo.text(), QString("Rojo & Verde & Azul"));
    QCOMPARE(terminado.count(), 1);
}

// If it is opened again for another value, the popup shows the new one.
void tst_VCEditorPopup::estilosRenovados()
{
    VCEditBrowserEstilos campo;
    campo.show();
    campo.setEstilos(1, {"a", "b"}, 3);
    campo.onPressBrowser();
    QTest::keyClick(campo.findChild<VCListBoxCheckEstilos *>(), Qt::Key_Return);
    campo.setEstilos(2, {"a", "b"}, 3);
    campo.onPressBrowser();
    // A search among the field's children could find the list of the first popup, so this one asks
    // for the active popup.
    QTest::keyClick(QApplication::activePopupWidget()->findChild<VCListBoxCheckEstilos *>(), Qt::Key_Return);
    // If the popup still showed the first value, Return would write 1 into the field.
    QCOMPARE(campo.getEstilos(), 2u);
}

void tst_VCEditorPopup::textos()
{
    VCEditBrowserStringList campo;
    campo.show();
    campo.setStringList({"uno", "tres"});
    // The field shows only the first of its texts.
    QCOMPARE(campo.text(), QString("uno"));
    QSignalSpy terminado(&campo, &VLineEditBrowser::editingFinished);
    campo.onPressBrowser();
    auto *pLista = campo.findChild<VCListBoxText *>();
    // Opens an editor for the new item, and the editor takes the focus; that's why the keys below
    // go to the focus widget.
    pLista->onNuevoItem();
    QTest::keyClicks(QApplication::focusWidget(), "dos");
    QApplication::activePopupWidget()->close();    // with the new text still being typed
    // Closing must commit the unfinished text, and the list comes back sorted, although it was set
    // as uno, tres.
    QCOMPARE(campo.getStringList(), QStringList({"dos", "tres", "uno"}));
    QCOMPARE(terminado.count(), 1);

    campo.onPressBrowser();
    pLista = QApplication::activePopupWidget()->findChild<VCListBoxText *>();
    QCOMPARE(QApplication::focusWidget(), &pLista->list);              // the list has the focus, so keys work at once
    while (pLista->list.count())
        pLista->delItem(0);
    QTest::keyClick(&pLista->list, Qt::Key_Return);
    // An emptied list must give no texts at all, not a single empty one.
    QCOMPARE(campo.getStringList(), QStringList());
    QCOMPARE(campo.text(), QString());
    QCOMPARE(terminado.count(), 2);
}

QTEST_MAIN(tst_VCEditorPopup)
#include "tst_vceditorpopup.moc"
