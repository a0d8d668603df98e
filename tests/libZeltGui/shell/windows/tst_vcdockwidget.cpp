/*
 * Checks dock widgets that hide at the edge of a main window and come back when the mouse reaches
 * their tab, and the saving of that state. VCVentanaPrueba builds a window with one dock per
 * letter, and most checks compare the letters of the docks that hide automatically. Hiding is
 * decided for a whole side, whose toolbar holds the tabs. The second half writes windows to
 * settings or to a byte record and restores them into new windows, also when docks are gone or the
 * record is damaged.
 */
#include "flujo.h"
#include "shell/windows/vcdockwidget.h"
#include "shell/windows/vcsettingsmainwindow.h"
#include <QMainWindow>
#include <QScreen>
#include <QSignalSpy>
#include <QTabBar>
#include <QTemporaryDir>
#include <QToolBar>
#include <QToolButton>
#include <QtTest/QTest>
#include <memory>

// A window of 600 x 400 pixels with docks on the right. Each letter of szDocks is the name of one.
struct VCVentanaPrueba : QMainWindow
{
    explicit VCVentanaPrueba(QString const &szDocks)
    {
        resize(600, 400);
        setCentralWidget(new QWidget);
        for (QChar letra : szDocks) {
            auto *pDock = new VCDockWidget(letra, this);
            // The object name is what Dock() searches for, and QMainWindow also uses it to
            // recognise docks in a saved state. It stays the same when a test changes the window
            // title.
            pDock->setObjectName(letra);
            pDock->setWidget(new QWidget);
            addDockWidget(Qt::RightDockWidgetArea, pDock);
        }
        show();
    }
    VCDockWidget *Dock(char const *pszNombre) const { return findChild<VCDockWidget *>(pszNombre); }
    // Looks in the toolbar of the right side, where the constructor puts the docks.
    QTabBar *Tabs() const { return VCDockWidget::GetToolbarMain(this, VCDockWidget::eDerecha)->findChild<QTabBar *>(); }
    void Apunta(QPoint const &pos)                       // as if the mouse moved over the window
    {
        QHoverEvent evento(QEvent::HoverMove, pos, pos);
        // sendEvent delivers the event at once, so its immediate effects can be checked after the
        // call. Delayed hiding still needs the event loop.
        QCoreApplication::sendEvent(this, &evento);
    }
    // Joins the names of the docks that hide automatically, so "AB" means both and an empty string
    // means that all are pinned.
    QString Ocultables() const
    {
        QString szNombres;
        for (VCDockWidget const *pDock : findChildren<VCDockWidget *>())
            if (pDock->IsAutoOcultable())
                szNombres += pDock->objectName();
        return szNombres;
    }
};

class tst_VCDockWidget : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void ladoEntero();
    void punteroMuestraYOculta();
    void flotante();
    void dockDestruidoOMovido();
    void guardaYRestaura();
    void sinUnoDeSusDocks();
    void registroAjeno_data();
    void registroAjeno();
    void ventanaMaximizada();

private:
    QTemporaryDir m_carpeta;
};

void tst_VCDockWidget::initTestCase()
{
    QCoreApplication::setApplicationName("tst_VCDockWidget");
    // Must run before a test opens settings, because the path applies to objects created later.
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, m_carpeta.path());
}

// All docks of a side hide automatically, or none. When they are pinned again, all are shown.
void tst_VCDockWidget::ladoEntero()
{
    VCVentanaPrueba ventana("AB");
    QToolBar *pToolbar = VCDockWidget::GetToolbarMain(&ventana, VCDockWidget::eDerecha);
    QVERIFY(!pToolbar->isVisible());
    // The last tool button of A switches the whole side, so B changes as well.
    ventana.Dock("A")->findChildren<QToolButton *>().last()->click();
    QCOMPARE(ventana.Ocultables(), QString("AB"));
    QVERIFY(pToolbar->isVisible());
    QCOMPARE(ventana.Tabs()->count(), 2);
    ventana.Dock("A")->setWindowTitle("Propiedades");
    QCOMPARE(ventana.Tabs()->tabText(0), QString("Propiedades"));

    ventana.Dock("A")->hide();
    ventana.Dock("B")->hide();
    // Both docks are hidden at this point. Pinning A must bring B back too, and the toolbar goes
    // away because it has no tabs left to offer.
    ventana.Dock("A")->SetAutoOcultable(false, true);
    QCOMPARE(ventana.Ocultables(), QString());
    QVERIFY(ventana.Dock("A")->isVisible() && ventana.Dock("B")->isVisible());
    QVERIFY(!pToolbar->isVisible());

    // If the docks of a side hide automatically, a dock that is shown there does so, too.
    ventana.Dock("B")->hide();
    ventana.Dock("A")->SetAutoOcultable(true, true);
    // B is hidden and so isn't included yet. It joins as soon as it is shown.
    QCOMPARE(ventana.Ocultables(), QString("A"));
    ventana.Dock("B")->show();
    QCOMPARE(ventana.Ocultables(), QString("AB"));
}

void tst_VCDockWidget::punteroMuestraYOculta()
{
    VCVentanaPrueba ventana("AB");
    VCDockWidget *pA = ventana.Dock("A"), *pB = ventana.Dock("B");
    pA->SetAutoOcultable(true, true);
    QCoreApplication::processEvents();
    // This point lies over the central widget, away from the docks on the right.
    ventana.Apunta(QPoint(50, 200));
    // Hiding is delayed, so the check is repeated for up to two seconds.
    QTRY_VERIFY_WITH_TIMEOUT(!pA->isVisible() && !pB->isVisible(), 2000);

    // Works out the centre of a tab in window coordinates at each call, because Apunta expects
    // those and the tabs may have moved.
    const auto tab = [&](int n) { return ventana.Tabs()->mapTo(&ventana, ventana.Tabs()->tabRect(n).center()); };
    ventana.Apunta(tab(0));
    // Showing isn't delayed: the dock is there when the event has been handled.
    QVERIFY(pA->isVisible() && !pB->isVisible());
    ventana.Apunta(QPoint(50, 200));                     // A is about to hide when the mouse reaches the tab of B
    ventana.Apunta(tab(1));
    QVERIFY(!pA->isVisible() && pB->isVisible());
    QCOMPARE(ventana.Tabs()->currentIndex(), 1);
    // Lets queued events run before the position of B is read.
    QCoreApplication::processEvents();
    ventana.Apunta(QPoint(50, 200));
    // Reaching the dock itself must cancel the hiding that began when the mouse left. The wait
    // gives a hide that was still pending time to happen.
    ventana.Apunta(pB->mapTo(&ventana, pB->rect().center()));
    QTest::qWait(700);
    QVERIFY(pB->isVisible());                            // the mouse came back in time
}

void tst_VCDockWidget::flotante()
{
    VCVentanaPrueba ventana("AB");
    VCDockWidget *pA = ventana.Dock("A");
    pA->SetAutoOcultable(true, true);
    pA->onFloating();
    QVERIFY(pA->isFloating());
    QVERIFY(!pA->titleBarWidget());                      // has the platform's title bar
    // A floating dock no longer hides automatically, but the rest of its side still does.
    QCOMPARE(ventana.Ocultables(), QString("B"));
    pA->onFloating();
    QVERIFY(pA->titleBarWidget());
    // Back on its side, A takes over the behaviour that B still has.
    QCOMPARE(ventana.Ocultables(), QString("AB"));
}

void tst_VCDockWidget::dockDestruidoOMovido()
{
    VCVentanaPrueba ventana("ABC"), otra("");
    ventana.Dock("A")->SetAutoOcultable(true, true);
    QCOMPARE(ventana.Tabs()->count(), 3);
    // The dock is deleted without being hidden first, so its tab must go when it is destroyed.
    delete ventana.Dock("A");
    QCOMPARE(ventana.Tabs()->count(), 2);
    // Adding B to another window takes it away from this one, which must drop its tab just as for
    // a deleted dock.
    otra.addDockWidget(Qt::LeftDockWidgetArea, ventana.Dock("B"));
    QCOMPARE(ventana.Tabs()->count(), 1);
    // Saving must cope with docks that were deleted or moved away, and still give a record.
    QVERIFY(!VCDockWidget::SaveMainWindowState(&ventana).isEmpty());
    delete ventana.Dock("C");
    // With the last dock of the side gone, its toolbar has nothing to show.
    QVERIFY(!VCDockWidget::GetToolbarMain(&ventana, VCDockWidget::eDerecha)->isVisible());
}

void tst_VCDockWidget::guardaYRestaura()
{
    VCSettingsMainWindow settings("ventana");
    {
        VCVentanaPrueba ventana("ABC");
        // LoadSettings returns false when nothing is stored, which the caller can use to choose a
        // first layout.
        QVERIFY(!settings.LoadSettings(&ventana, VCSettingsMainWindow::eTodo, true));       // nothing stored yet
        ventana.move(30, 40);
        ventana.resize(500, 350);
        ventana.addDockWidget(Qt::LeftDockWidgetArea, ventana.Dock("C"));
        ventana.Dock("A")->SetAutoOcultable(true, true);
        settings.SaveSettings(&ventana, VCSettingsMainWindow::eTodo);
        // Saving doesn't change the open window.
        QVERIFY(VCDockWidget::GetToolbarMain(&ventana, VCDockWidget::eDerecha)->isVisible());
    }
    // A second window with the same dock names, since the stored state is matched by name.
    VCVentanaPrueba ventana("ABC");
    QVERIFY(settings.LoadSettings(&ventana, VCSettingsMainWindow::eTodo, true));
    QCOMPARE(ventana.pos(), QPoint(30, 40));
    QCOMPARE(ventana.size(), QSize(500, 350));
    QCOMPARE(ventana.dockWidgetArea(ventana.Dock("C")), Qt::LeftDockWidgetArea);
    // C was alone on the left and stays pinned. A and B share the right side, so both hide.
    QCOMPARE(ventana.Ocultables(), QString("AB"));
    QVERIFY(VCDockWidget::GetToolbarMain(&ventana, VCDockWidget::eDerecha)->isVisible());

    // Now all docks of the window hide automatically. The pinned one is still restored as pinned.
    ventana.Dock("C")->SetAutoOcultable(true, true);
    // Restoring must also undo automatic hiding and not just switch it on.
    QVERIFY(settings.LoadSettings(&ventana, VCSettingsMainWindow::eTodo, true));
    QCOMPARE(ventana.Ocultables(), QString("AB"));

    // With twice the scale, the same screen has room for half as much, and a second screen may be gone.
    const QRect pantalla = ventana.screen()->availableGeometry();
    // The width fits but the height is double the available one, so the height alone has to
    // shrink.
    settings.setValue("Size", QSize(pantalla.width() * 3 / 4, pantalla.height() * 2));
    // From the centre, a window of three quarters of the width would end at about 125 % of the
    // screen, so it must be moved back. The second position is far outside.
    for (QPoint const &pos : {pantalla.center(), QPoint(20000, 20000)}) {
        settings.setValue("Pos", pos);
        settings.LoadSettings(&ventana, VCSettingsMainWindow::ePosicion | VCSettingsMainWindow::eSize, true);
        QVERIFY(pantalla.contains(ventana.frameGeometry()));
        QCOMPARE(ventana.width(), pantalla.width() * 3 / 4);
    }
}

// A window restored without one of its docks keeps the others as they were.
void tst_VCDockWidget::sinUnoDeSusDocks()
{
    VCSettingsMainWindow settings("sinuno");
    {
        VCVentanaPrueba ventana("ABC");
        ventana.addDockWidget(Qt::LeftDockWidgetArea, ventana.Dock("A"));
        // B and C are on the right, so both are stored as hiding. A is on the left and stays
        // pinned.
        ventana.Dock("B")->SetAutoOcultable(true, true);
        settings.SaveSettings(&ventana, VCSettingsMainWindow::eEstado);
    }
    VCVentanaPrueba ventana("AC");
    // Has to precede the call that writes the message. The test also fails if the message doesn't
    // come.
    QTest::ignoreMessage(QtDebugMsg, "Dock 'B' no encontrado");
    QVERIFY(settings.LoadSettings(&ventana, VCSettingsMainWindow::eEstado, true));
    // The entry of B is skipped without losing the one of C.
    QCOMPARE(ventana.Ocultables(), QString("C"));
    QCOMPARE(ventana.dockWidgetArea(ventana.Dock("A")), Qt::LeftDockWidgetArea);
    QCOMPARE(ventana.dockWidgetArea(ventana.Dock("C")), Qt::RightDockWidgetArea);
    QVERIFY(ventana.Dock("A")->isVisible());
}

// Makes one valid record from a real window and derives the damaged ones from it. The second
// column names the docks that must hide after restoring.
void tst_VCDockWidget::registroAjeno_data()
{
    QTest::addColumn<QByteArray>("registro");
    QTest::addColumn<QString>("ocultables");
    VCVentanaPrueba ventana("AB");
    ventana.Dock("A")->SetAutoOcultable(true, true);
    const QByteArray bueno = VCDockWidget::SaveMainWindowState(&ventana);
    // Fixes the start of the record, because the rows below change bytes by position: 0 belongs to
    // the magic number, 5 to the stream version (0x11, so 6 is older and 99 newer), 6 to the
    // version of the record, and 7 to the count.
    QCOMPARE(bueno.left(7), QByteArray::fromHex("0D0C0000001101"));
    // Changes one byte in a copy, so bueno stays intact for the other rows.
    const auto cambia = [&bueno](int nPos, char c) { return QByteArray(bueno).replace(nPos, 1, &c, 1); };
    QTest::newRow("good") << bueno << "AB";
    // The flag of B is missing, but the one of A was complete and still counts.
    QTest::newRow("cut before the last flag") << bueno.chopped(1) << "A";
    QTest::newRow("cut in the names") << bueno.left(12) << "";
    QTest::newRow("another magic") << cambia(0, 1) << "";
    QTest::newRow("older stream") << cambia(5, 6) << "";
    QTest::newRow("newer stream") << cambia(5, 99) << "";
    QTest::newRow("newer record") << cambia(6, 2) << "";
    // The count promises far more docks than there is data, so reading has to stop at the end of
    // the record.
    QTest::newRow("a count without end") << cambia(7, char(0x7F)) << "";
    QTest::newRow("empty") << QByteArray() << "";
}

void tst_VCDockWidget::registroAjeno()
{
    QFETCH(QByteArray, registro);
    // The docks of a new window are pinned, so an empty result means that the record had no effect
    // on them.
    VCVentanaPrueba ventana("AB");
    VCDockWidget::RestoreMainWindowState(&ventana, registro);
    QTEST(ventana.Ocultables(), "ocultables");
}

void tst_VCDockWidget::ventanaMaximizada()
{
    VCSettingsMainWindow settings("maximizada");
    settings.setValue("Pos", QPoint(5, 5));
    settings.setValue("Size", QSize(333, 222));
    settings.setValue("Maximized", true);
    QMainWindow ventana;
    ventana.setGeometry(50, 60, 300, 200);
    // The last argument says whether the window may be shown. With false, a window stored as
    // maximized stays hidden and keeps its geometry, though the settings count as loaded.
    QVERIFY(settings.LoadSettings(&ventana, VCSettingsMainWindow::ePosicion | VCSettingsMainWindow::eSize, false));
    QVERIFY(!ventana.isVisible());
    QCOMPARE(ventana.geometry(), QRect(50, 60, 300, 200));
    QVERIFY(settings.LoadSettings(&ventana, VCSettingsMainWindow::ePosicion | VCSettingsMainWindow::eSize, true));
    QVERIFY(ventana.isVisible() && ventana.isMaximized());
}

QTEST_MAIN(tst_VCDockWidget)
#include "tst_vcdockwidget.moc"
