/*
 * Exercises fields that join an inner editor with a button and an optional menu button, and checks
 * which part gets the focus, the keys, the clicks and the events. Tests that depend on focus show
 * their window through Muestra first, because a widget only has the focus in an active window.
 * Where a test must see what reaches the field itself, it uses Navegador, which counts presses and
 * records events. Slots ending in _data supply the rows that the slot of the same name reads with
 * QFETCH.
 */
#include "shell/browsers/vlineeditbrowser.h"
#include "shell/browsers/vnumberspinboxbrowser.h"
#include <QAction>
#include <QMenu>
#include <QScreen>
#include <QSignalSpy>
#include <QTimer>
#include <QToolButton>
#include <QVBoxLayout>
#include <QtTest/QTest>

class tst_VAbstractBrowser : public QObject
{
    Q_OBJECT
private slots:
    void tecla_data();
    void tecla();
    void ordenTabulador();
    void lados();
    void menu();
    void soloLectura();
    void posicion_data();
    void posicion();
    void captura();
    void ratonRebotado();
};

// Counts the calls of onPressBrowser, which a key and a click both lead to, and keeps the types of
// the events that reach the field itself, as opposed to those that stay in its inner editor.
class Navegador : public VLineEditBrowser
{
public:
    using VLineEditBrowser::VLineEditBrowser;
    void onPressBrowser() override { nPulsado++; }
    bool event(QEvent *pEvento) override
    {
        // Recorded before the base class handles the event, so the type is in the list even if the
        // event is consumed there.
        eventos.append(pEvento->type());
        return VLineEditBrowser::event(pEvento);
    }
    int nPulsado = 0;
    QList<int> eventos;
};

template <typename Ventana>
static void Muestra(Ventana &ventana)
{
    ventana.show();
    ventana.activateWindow();
    // On a timeout this returns from Muestra only: the failure is recorded, but the calling test
    // goes on.
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
}

void tst_VAbstractBrowser::tecla_data()
{
    QTest::addColumn<bool>("bFocoEnBoton");
    QTest::newRow("focus in the field") << false;
    QTest::newRow("focus on the button") << true;
}

void tst_VAbstractBrowser::tecla()
{
    QFETCH(bool, bFocoEnBoton);
    // The second argument decides which part takes the focus, so the steps below ask
    // GetWidgetFoco() for the target of the keys and work for both rows.
    Navegador navegador(nullptr, bFocoEnBoton);
    Muestra(navegador);
    navegador.setFocus();
    QVERIFY(navegador.GetWidgetFoco()->hasFocus());
    QTest::keyClick(navegador.GetWidgetFoco(), Qt::Key_F4);
    QCOMPARE(navegador.nPulsado, 1);
    QTest::mouseClick(navegador.findChild<QToolButton *>(), Qt::LeftButton);
    QCOMPARE(navegador.nPulsado, 2);

    // The press by F4 and the click have made 2; the newly set key must bring the count to 3.
    navegador.SetTeclaAceleradora(QKeySequence(Qt::Key_F7));
    QTest::keyClick(navegador.GetWidgetFoco(), Qt::Key_F7);
    QCOMPARE(navegador.nPulsado, 3);

    // Without its button the field must ignore both the key and a direct call of the slot, so the
    // count stays at 3. The focus must now go to the line edit, also in the row that had it on the
    // button.
    navegador.hideButton();
    navegador.setFocus();
    QVERIFY(navegador.getLineEdit()->hasFocus());
    QTest::keyClick(navegador.getLineEdit(), Qt::Key_F7);
    QMetaObject::invokeMethod(&navegador, "OnClickBoton");
    QCOMPARE(navegador.nPulsado, 3);
}

// Tab stops once at each field, whichever part of it has the focus.
void tst_VAbstractBrowser::ordenTabulador()
{
    QWidget ventana;
    auto *pLayout = new QVBoxLayout(&ventana);
    QMenu menu;
    QList<VAbstractBrowser *> campos {new VLineEditBrowser(&ventana, false), new VLineEditBrowser(&ventana, true),
                                      new VNumberSpinBoxBrowser(&ventana, false)};
    for (VAbstractBrowser *p : qAsConst(campos)) {
        pLayout->addWidget(p);
        // The menu gives each field a second button, one more widget at which Tab could wrongly
        // stop.
        p->SetMenu(&menu);
    }
    Muestra(ventana);
    campos.first()->setFocus();
    for (int i = 0; i < campos.size(); i++) {
        QVERIFY2(campos.at(i)->GetWidgetFoco()->hasFocus(), qPrintable(QString::number(i)));
        // The key goes to whichever widget has the focus, since that is the editor in some fields
        // and the button in another. After the last field, Tab wraps round to the first, and
        // Backtab goes from there to the last.
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
    }
    QVERIFY(campos.first()->GetWidgetFoco()->hasFocus());
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Backtab);
    QVERIFY(campos.last()->GetWidgetFoco()->hasFocus());
}

void tst_VAbstractBrowser::lados()
{
    VLineEditBrowser navegador;
    QMenu menu;
    navegador.SetMenu(&menu);
    Muestra(navegador);
    const auto botones = navegador.findChildren<QToolButton *>();
    QVERIFY(botones.at(0)->x() > botones.at(1)->x());
    navegador.SetAlignBoton(Qt::AlignLeft);
    // Not a side, so it must change nothing: the button stays at the left, where the call before
    // put it.
    navegador.SetAlignBoton(Qt::AlignHCenter);
    QCOMPARE(navegador.menuButtonAlign(), int(Qt::AlignRight));
    // Retried because the layout moves the buttons only when its events are processed.
    QTRY_VERIFY(botones.at(0)->x() < botones.at(1)->x());
    // The two buttons keep to opposite sides, so moving the menu button to the left must send the
    // other one to the right.
    navegador.SetAlignBotonMenu(Qt::AlignLeft);
    QCOMPARE(navegador.buttonAlign(), int(Qt::AlignRight));
}

void tst_VAbstractBrowser::menu()
{
    VLineEditBrowser navegador;
    QMenu uno("Acciones"), otro("Otras");
    uno.addAction("a");
    otro.addAction("b");
    navegador.SetMenu(&uno);
    Muestra(navegador);
    QVERIFY(navegador.isMenuButtonVisible());
    QCOMPARE(navegador.findChildren<QToolButton *>().last()->toolTip(), QString("Acciones(Shift+F4)"));

    navegador.SetMenu(nullptr);
    QVERIFY(!navegador.isMenuButtonVisible());
    // There is no menu now, so the key only has to return without effect.
    QTest::keyClick(navegador.getLineEdit(), Qt::Key_F4, Qt::ShiftModifier);

    navegador.SetMenu(&otro);                   // the key still works with a second menu
    navegador.setFocus();
    bool bAbierto = false;
    // Started before the key, because the menu runs its own event loop inside keyClick. The timer
    // fires in that loop, notes that the menu is visible and closes it, which lets keyClick
    // return.
    QTimer::singleShot(0, [&] { bAbierto = otro.isVisible(); otro.close(); });
    QTest::keyClick(navegador.getLineEdit(), Qt::Key_F4, Qt::ShiftModifier);
    QVERIFY(bAbierto);
}

void tst_VAbstractBrowser::soloLectura()
{
    VLineEditBrowser navegador;
    QMenu menu;
    QAction *pAccion = menu.addAction("a");
    navegador.SetMenu(&menu);
    QVERIFY(!navegador.actions().contains(pAccion));
    navegador.setReadOnly(true);
    QVERIFY(navegador.getLineEdit()->isReadOnly());
    QVERIFY(!navegador.findChildren<QToolButton *>().last()->isEnabled());
    navegador.setReadOnly(false);
    // A repeated call must not add the menu's action again: the list below has it exactly once.
    navegador.setReadOnly(false);
    QCOMPARE(navegador.actions(), QList<QAction *> {pAccion});
    // Taking the menu away must also take its actions from the field.
    navegador.SetMenu(nullptr);
    QVERIFY(navegador.actions().isEmpty());
}

void tst_VAbstractBrowser::posicion_data()
{
    const QRect zona = QGuiApplication::primaryScreen()->availableGeometry();
    const QSize tam(200, 150);
    QTest::addColumn<QPoint>("campo");          // top-left of a field of 100 x 20
    QTest::addColumn<QPoint>("popup");
    // The field covers y 50 to 69, so the popup starts on its last row of pixels: 50 + 20 - 1 =
    // 69.
    QTest::newRow("below") << zona.topLeft() + QPoint(50, 50) << zona.topLeft() + QPoint(50, 69);
    // About 30 pixels remain below the field, too few for a popup of 150, so it goes above and
    // ends where the field begins.
    QTest::newRow("no room below") << QPoint(zona.left() + 50, zona.bottom() - 50)
                                   << QPoint(zona.left() + 50, zona.bottom() - 50 - tam.height());
    // QRect::right() is the last column inside, so a field of 100 that starts at right - 99 just
    // fits. The popup of 200 is moved left until it ends at that same column.
    QTest::newRow("no room to the right") << QPoint(zona.right() - 99, zona.top())
                                          << QPoint(zona.right() + 1 - tam.width(), zona.top() + 19);
}

void tst_VAbstractBrowser::posicion()
{
    QFETCH(QPoint, campo);
    // Without a frame, the geometry that is set is also the place of the field's content on the
    // screen.
    QWidget fijo(nullptr, Qt::FramelessWindowHint), popup(nullptr, Qt::Popup);
    fijo.setGeometry(QRect(campo, QSize(100, 20)));
    popup.resize(200, 150);
    VAbstractBrowser::PosicionaWidgetRespectoOtro(&popup, &fijo);
    QTEST(popup.pos(), "popup");
    QCOMPARE(popup.size(), QSize(200, 150));
    // A null reference widget must be accepted.
    VAbstractBrowser::PosicionaWidgetRespectoOtro(&popup, nullptr);
}

// In a grid cell, the field notifies its container of focus changes and navigation keys, and no typed text is lost.
void tst_VAbstractBrowser::captura()
{
    QWidget ventana;
    auto *pLayout = new QVBoxLayout(&ventana);
    auto *pTexto = new Navegador(&ventana);
    auto *pNumero = new VNumberSpinBoxBrowser(&ventana);
    pLayout->addWidget(pTexto);
    pLayout->addWidget(pNumero);
    pTexto->SetCaptureAndSendTabs();
    pNumero->SetCaptureAndSendTabs();
    Muestra(ventana);

    pTexto->setFocus();
    // User + 1 tells the container that the field got the focus, and User + 2, checked below, that
    // it lost it.
    QVERIFY(pTexto->eventos.contains(QEvent::User + 1));
    pTexto->eventos.clear();
    // Sent to the inner line edit, yet it must also arrive at the outer field, where a grid can
    // use it to change rows.
    QTest::keyClick(pTexto->getLineEdit(), Qt::Key_Down);
    QVERIFY(pTexto->eventos.contains(QEvent::KeyPress));
    QTest::keyClick(pTexto->getLineEdit(), Qt::Key_Tab);
    QVERIFY(pTexto->eventos.contains(QEvent::User + 2));
    QVERIFY(pNumero->GetEditor()->hasFocus());

    // The value is set before the event that makes the container close the editor.
    pNumero->GetEditor()->setKeyboardTracking(false);
    // With keyboard tracking off, the 42 is still pending after these keys; the loss of focus has
    // to turn it into the value.
    QTest::keyClicks(pNumero->GetEditor(), "42");
    // Reads the value at the very moment User + 2 arrives. A check after setFocus() couldn't tell
    // whether the value was set before or after the event.
    struct Celda : QObject {
        bool eventFilter(QObject *p, QEvent *e) override
        {
            if (e->type() == QEvent::User + 2)
                dValor = p->property("value").toDouble();
            return false;
        }
        double dValor = 0;
    } celda;
    pNumero->installEventFilter(&celda);
    QSignalSpy terminado(pNumero->GetEditor(), &QAbstractSpinBox::editingFinished);
    pTexto->setFocus();
    QCOMPARE(celda.dValor, 42.0);
    // Setting the value early must not make the spin box announce the end of editing a second
    // time.
    QCOMPARE(terminado.count(), 1);
}

void tst_VAbstractBrowser::ratonRebotado()
{
    Navegador navegador;
    navegador.setRebotarEventos();
    navegador.setText("hola");
    Muestra(navegador);
    // The second round shows that the first leaves nothing behind. A press on the line edit must
    // reach the field exactly once, neither lost nor sent round twice.
    for (int i = 1; i <= 2; i++) {
        navegador.eventos.clear();
        QTest::mouseClick(navegador.getLineEdit(), Qt::LeftButton);
        QCOMPARE(navegador.eventos.count(QEvent::MouseButtonPress), 1);
        QCOMPARE(navegador.eventos.count(QEvent::MouseButtonRelease), 1);
    }
    // The line edit must still get the mouse events itself, or a double click would select no
    // word.
    QTest::mouseDClick(navegador.getLineEdit(), Qt::LeftButton);
    QCOMPARE(navegador.getLineEdit()->selectedText(), QString("hola"));
}

QTEST_MAIN(tst_VAbstractBrowser)
#include "tst_vabstractbrowser.moc"
