/*
 * Checks toolbars and actions: menus that open when the mouse points at a button, button styles
 * that follow the side of the window, shortcuts with their tooltips, and editors that drop down
 * from a button. The menu check moves the real mouse cursor, so it needs an exposed window and
 * waits for the window system to deliver the events. The other slots call the widgets directly and
 * compare the result at once.
 */
#include "shell/windows/acciones.h"
#include "shell/windows/vcaction.h"
#include "shell/browsers/vceditorpopup.h"
#include "shell/windows/vckeysequence.h"
#include "shell/windows/vctoolbar.h"
#include <QAction>
#include <QMainWindow>
#include <QMenu>
#include <QToolButton>
#include <QtTest/QTest>

class tst_VCToolBar : public QObject
{
    Q_OBJECT
private slots:
    void menusAlApuntar();
    void segunOrientacion();
    void atajos();
    void editorDesplegable();
};

// The button is the parent of the menu because setMenu doesn't take ownership. The button itself
// has no parent until addWidget puts it in a bar.
static QToolButton *CreaBotonMenu(char const *pszTexto)
{
    auto *pBoton = new QToolButton;
    pBoton->setText(pszTexto);
    pBoton->setMenu(new QMenu(pBoton));
    pBoton->menu()->addAction("Alta");
    return pBoton;
}

// Pointing at a button opens its menu and closes that of another button. Pointing elsewhere closes all menus. Escape
// closes the menu, even if the mouse is still on the button. A click on the button leaves the menu open. If a button
// appears under the mouse, its menu doesn't open.
void tst_VCToolBar::menusAlApuntar()
{
    QMainWindow ventana;
    ventana.resize(500, 400);
    ventana.setCentralWidget(new QWidget);
    auto *pBarra = new VCToolBar(&ventana, VCToolBar::eMenusInstantaneos);
    QToolButton *pUno = CreaBotonMenu("Clientes"), *pDos = CreaBotonMenu("Artículos");
    pBarra->addWidget(pUno);
    pBarra->addWidget(pDos);
    ventana.addToolBar(pBarra);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowExposed(&ventana));
    const auto apunta = [](QWidget *pWidget) { QCursor::setPos(pWidget->mapToGlobal(pWidget->rect().center())); };
    // Starting away from the bar makes the next move a real entry into the button.
    apunta(ventana.centralWidget());
    apunta(pUno);
    QTRY_VERIFY(pUno->menu()->isVisible());
    QVERIFY(pUno->isDown());
    QVERIFY(pUno->menu()->y() > pUno->mapToGlobal(QPoint()).y());
    QTest::keyClick(pUno->menu(), Qt::Key_Escape);
    // A closing menu can bring an Enter event to the button under the mouse. Sending one here
    // shows that it doesn't reopen the menu. sendEvent doesn't delete the event, so it's used
    // again below.
    QEvent devuelto(QEvent::Enter);
    QCoreApplication::sendEvent(pUno, &devuelto);
    // Nothing should happen, so there is no condition to wait for. The pause gives a wrong menu
    // time to open.
    QTest::qWait(50);
    QVERIFY(!pUno->menu()->isVisible());
    apunta(pDos);
    QTRY_VERIFY(pDos->menu()->isVisible());
    QVERIFY(!pUno->menu()->isVisible() && !pUno->isDown());
    // The cursor is over the button, outside the menu. An open popup receives such clicks itself,
    // so the position is converted to its coordinates.
    QTest::mouseClick(pDos->menu(), Qt::LeftButton, {}, pDos->menu()->mapFromGlobal(QCursor::pos()));
    QVERIFY(pDos->menu()->isVisible());
    apunta(pDos->menu());
    QTest::qWait(50);
    QVERIFY(pDos->menu()->isVisible());
    QCursor::setPos(ventana.mapToGlobal(QPoint(450, 350)));
    QTRY_VERIFY(!pDos->menu()->isVisible());
    // The cursor stays at (450, 350), so this Enter doesn't come from pointing at the button.
    QCoreApplication::sendEvent(pUno, &devuelto);
    QTest::qWait(50);
    QVERIFY(!pUno->menu()->isVisible());
}

void tst_VCToolBar::segunOrientacion()
{
    QMainWindow ventana;
    auto *pBarra = new VCToolBar(&ventana, VCToolBar::eSegunOrientacion);
    QToolButton *pMenu = CreaBotonMenu("Clientes");
    auto *pLlano = new QToolButton;
    pLlano->setToolButtonStyle(Qt::ToolButtonTextOnly);
    pBarra->addWidget(pMenu);
    pBarra->addWidget(pLlano);
    // The left area makes the bar vertical, and the button with a menu shows just its icon. Adding
    // the same bar to the top area moves it and brings the text back.
    ventana.addToolBar(Qt::LeftToolBarArea, pBarra);
    QCOMPARE(pMenu->toolButtonStyle(), Qt::ToolButtonIconOnly);
    ventana.addToolBar(Qt::TopToolBarArea, pBarra);
    QCOMPARE(pMenu->toolButtonStyle(), Qt::ToolButtonTextBesideIcon);
    QCOMPARE(pLlano->toolButtonStyle(), Qt::ToolButtonTextOnly);
}

void tst_VCToolBar::atajos()
{
    QCOMPARE(VCKeySequence(VCKeySequence::eKeyPantallaCompleta).toString(), QString("F11"));
    QCOMPARE(VCKeySequence(VCKeySequence::eKeyAnteriorVentana).toString(), QString("Ctrl+Shift+Tab"));
    QAction action("Cor&tar");
    SetShortcutToAction(&action, QKeySequence(Qt::CTRL + Qt::Key_X), Qt::WidgetShortcut, true);
    // The tooltip drops the & of the mnemonic and adds the shortcut. The native text depends on
    // the platform, so the expected value is computed in the same way.
    QCOMPARE(action.toolTip(), QString("Cortar (%1)").arg(QKeySequence(Qt::CTRL + Qt::Key_X).toString(QKeySequence::NativeText)));
    QCOMPARE(action.shortcutContext(), Qt::WidgetShortcut);
    setupActionIconQtPrintPreview(&action, QLatin1String("page-setup"));
    QCOMPARE(action.icon().availableSizes(), QList<QSize>({{24, 24}, {32, 32}}));
}

// After two calls, only the second editor remains. It opens below the button.
void tst_VCToolBar::editorDesplegable()
{
    QToolBar barra;
    VCAction action(QIcon(), "Zoom");
    barra.addAction(&action);
    barra.show();
    const QPointer<QWidget> pPrimero = new QWidget;
    action.SetWidgetPopup(pPrimero, &barra);
    auto *pSegundo = new QWidget;
    action.SetWidgetPopup(pSegundo, &barra);
    // The QPointer becomes null when the widget is destroyed, which proves that the second call
    // deleted the first editor.
    QVERIFY(!pPrimero);
    QCOMPARE(barra.findChildren<VCEditorPopup *>().size(), 1);
    QVERIFY(!action.GetEditorPopup()->isVisible());
    action.GetEditorPopup()->show();
    QVERIFY(pSegundo->isVisible());
    QWidget const *pBoton = barra.widgetForAction(&action);
    // The popup starts on the last pixel row of the button, hence height - 1.
    QCOMPARE(action.GetEditorPopup()->pos(), pBoton->mapToGlobal(QPoint(0, pBoton->height() - 1)));
}

QTEST_MAIN(tst_VCToolBar)
#include "tst_vctoolbar.moc"
