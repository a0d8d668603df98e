/*
 * Checks how a main window passes notifications to its views, how the current window is tracked,
 * and how menus, full screen and the progress bar behave. A view joins the current main window
 * when it is created. Notifications end in OnUpdateView, where VCViewPrueba appends its name and
 * the hint to a list shared by the views of a test, so the list shows the order of delivery.
 * Reactions may delete views or windows or notify again in the middle of a round. The global list
 * of windows must be empty after each test.
 */
#include "shell/vcapplication.h"
#include "shell/windows/vcmainwindow.h"
#include "shell/windows/vcview.h"
#include <QAction>
#include <QLabel>
#include <QLineEdit>
#include <QMenuBar>
#include <QMessageBox>
#include <QProgressBar>
#include <QStatusBar>
#include <QTimer>
#include <QToolBar>
#include <QtTest/QTest>
#include <functional>
#include <memory>

// Records the notifications that it gets, and may react to them.
struct VCViewPrueba : VCView
{
    explicit VCViewPrueba(QString const &szNombre, QStringList &aOidos) : m_szNombre(szNombre), m_aOidos(aOidos) {}
    void OnUpdateView(VCView *, int nHint, void *, void *, void *, void *, void *, void *) override
    {
        // The entry is written before the reaction runs, so nested notifications appear after the
        // one that caused them. It also remains when the reaction deletes something.
        m_aOidos.append(m_szNombre + QString::number(nHint));
        if (m_reaccion)
            m_reaccion(nHint);
    }
    QString m_szNombre;
    // A reference, so the list must be declared before the views and outlive them.
    QStringList &m_aOidos;
    std::function<void(int)> m_reaccion;
};

class tst_VCMainWindow : public QObject
{
    Q_OBJECT
private slots:
    void cleanup();
    void avisoDentroDeAviso();
    void emisorYVistasNuevas();
    void variasVentanas();
    void ventanaCerradaPorUnAviso();
    void ventanaActual();
    void menuVer();
    void pantallaCompleta();
    void avisoAlAbrirUnMenu();
    void progreso();
    void dobleClicEnUnaAccion();
};

void tst_VCMainWindow::cleanup()
{
    // Some tests switch this mode on. Qt Test calls cleanup after each test function, so the next
    // one starts with the mode off.
    SetMultiplesMainWindows(false);
    QVERIFY(!g_pTheMainWindow);
    QVERIFY(g_aMainWindows.isEmpty());
}

// While the second view handles a notification, it deletes the first view and sends another notification.
void tst_VCMainWindow::avisoDentroDeAviso()
{
    VCMainWindow ventana("prueba");
    QStringList aOidos;
    // Owned by a pointer so that the reaction of b can delete it in the middle of the round.
    auto a = std::make_unique<VCViewPrueba>("a", aOidos);
    VCViewPrueba b("b", aOidos), c("c", aOidos), d("d", aOidos);
    b.m_reaccion = [&](int nHint) {
        // b also receives the notification that it sends below. Without this test it would answer
        // that one too and never stop.
        if (nHint != VCView::eHintAntesEliminar)
            return;
        a.reset();
        b.NotificaUpdate(nullptr, VCView::eHintEliminado);
    };
    ventana.UpdateAllViews(nullptr, VCView::eHintAntesEliminar, nullptr, nullptr, nullptr, nullptr, nullptr, nullptr);
    // Hint 4 reaches a and b. Then b deletes a and sends hint 5 to b, c and d, and after that the
    // first round goes on with c and d. The deleted view is not called again.
    QCOMPARE(aOidos, QStringList({"a4", "b4", "b5", "c5", "d5", "c4", "d4"}));
}

void tst_VCMainWindow::emisorYVistasNuevas()
{
    VCMainWindow ventana("prueba");
    QStringList aOidos;
    std::unique_ptr<VCViewPrueba> nueva;
    VCViewPrueba a("a", aOidos), b("b", aOidos);
    b.m_reaccion = [&](int) {
        // The view is created once, while the round is running.
        if (!nueva)
            nueva = std::make_unique<VCViewPrueba>("nueva", aOidos);
    };
    a.NotificaUpdate(&a, 1);
    // The first argument names the sender, which is left out, so a records nothing. A view that
    // joins during the round is still notified in it.
    QCOMPARE(aOidos, QStringList({"b1", "nueva1"}));
}

// All windows are notified of a change. A view leaves the window that it had joined, whichever window is current.
void tst_VCMainWindow::variasVentanas()
{
    SetMultiplesMainWindows(true);
    QStringList aOidos;
    VCMainWindow primera("1");
    auto a = std::make_unique<VCViewPrueba>("a", aOidos);
    VCMainWindow segunda("2");
    // b joins the second window because that one is now current, while a belongs to the first.
    VCViewPrueba b("b", aOidos);
    b.NotificaUpdate(nullptr, 3);
    QCOMPARE(aOidos, QStringList({"a3", "b3"}));
    // The second window is current, but a must leave the first. Otherwise the next round would
    // call a deleted view.
    a.reset();
    aOidos.clear();
    b.NotificaUpdate(nullptr, 3);
    QCOMPARE(aOidos, QStringList("b3"));
}

void tst_VCMainWindow::ventanaCerradaPorUnAviso()
{
    QStringList aOidos;
    auto *pVentana = new VCMainWindow("prueba");
    VCViewPrueba a("a", aOidos), b("b", aOidos);
    // The window is deleted while it is still notifying. The round must end without touching it
    // again, so b hears nothing, and both views are later destroyed without their window.
    a.m_reaccion = [&](int) { delete pVentana; };
    a.NotificaUpdate(nullptr, 1);
    QCOMPARE(aOidos, QStringList("a1"));
}

void tst_VCMainWindow::ventanaActual()
{
    auto primera = std::make_unique<VCMainWindow>("1");
    auto segunda = std::make_unique<VCMainWindow>("2");
    QCOMPARE(GetMainWindow(), segunda.get());
    // Destroying an older window doesn't change which one is current.
    primera.reset();
    QCOMPARE(GetMainWindow(), segunda.get());
    segunda.reset();
    QVERIFY(!GetMainWindow());

    SetMultiplesMainWindows(true);
    VCMainWindow tercera("3"), cuarta("4");
    QCOMPARE(GetMainWindow(), &cuarta);
    tercera.show();
    tercera.activateWindow();
    // Activation is asynchronous, so the window system needs time before the current window can
    // change.
    QVERIFY(QTest::qWaitForWindowActive(&tercera));
    QCOMPARE(GetMainWindow(), &tercera);
}

void tst_VCMainWindow::menuVer()
{
    VCApplication app("tst_VCMainWindow");
    app.SetCurrentEstilo("Windows", false);
    VCMainWindow ventana("prueba");
    ventana.addToolBar("Barra");
    QMenu *pVer = ventana.createMenuVer();
    // A second call returns the existing menu and doesn't build another.
    QCOMPARE(ventana.createMenuVer(), pVer);
    QStringList aTextos;
    for (QAction *pAction : pVer->actions())
        aTextos.append(pAction->isSeparator() ? "-" : pAction->text());
    QCOMPARE(aTextos, QStringList({"Herramientas", "Personalizar", "-", "Pantalla completa", "-"}));

    // The submenu was opened twice and copied for a second menu bar, but lists each toolbar once.
    QMenu *pHerramientas = pVer->actions().first()->menu();
    ventana.DuplicarSubMenusVer();
    emit pHerramientas->aboutToShow();
    // The list is filled on aboutToShow, so it must be emptied first or the toolbar would appear
    // twice.
    emit pHerramientas->aboutToShow();
    QCOMPARE(pHerramientas->actions().size(), 1);
    QCOMPARE(pHerramientas->actions().first()->text(), QString("Barra"));

    // The styles are the first submenu of the second entry, "Personalizar".
    QMenu *pEstilos = pVer->actions().at(1)->menu()->actions().first()->menu();
    QStringList aMarcados;
    for (QAction *pAction : pEstilos->actions())
        if (pAction->isChecked())
            aMarcados.append(pAction->text());
    QCOMPARE(aMarcados, QStringList("Windows"));
    for (QAction *pAction : pEstilos->actions())
        if (pAction->text() == "Fusion")
            pAction->trigger();
    QString szEstilo;
    app.GetNombreCurrentEstilo(szEstilo);
    QCOMPARE(szEstilo, QString("Fusion"));
    // The first style entry stands for the style of the system, which is kept as a flag.
    pEstilos->actions().first()->trigger();
    QVERIFY(app.m_bEstiloSistema);
}

void tst_VCMainWindow::pantallaCompleta()
{
    VCMainWindow ventana("prueba");
    ventana.resize(400, 300);
    ventana.show();
    ventana.OnFullScreen();
    QVERIFY(ventana.isFullScreen());
    // The same call switches back, and the window regains its former size.
    ventana.OnFullScreen();
    QVERIFY(!ventana.isFullScreen());
    QCOMPARE(ventana.size(), QSize(400, 300));
}

void tst_VCMainWindow::dobleClicEnUnaAccion()
{
    VCMainWindow ventana("prueba");
    int nVeces = 0;
    QAction *pAccion = ventana.menuBar()->addAction("Importa", [&] { nVeces++; });
    ventana.show();
    // The position of the menu entry is read once the window is on screen.
    QVERIFY(QTest::qWaitForWindowExposed(&ventana));
    const QPoint lugar = ventana.menuBar()->actionGeometry(pAccion).center();
    QTest::mouseClick(ventana.menuBar(), Qt::LeftButton, {}, lugar);
    // A double click brings further mouse events after the first click, and the action must still
    // run just once.
    QTest::mouseDClick(ventana.menuBar(), Qt::LeftButton, {}, lugar);
    QTest::mouseRelease(ventana.menuBar(), Qt::LeftButton, {}, lugar);
    QCOMPARE(nVeces, 1);
}

void tst_VCMainWindow::progreso()
{
    VCMainWindow ventana("prueba");
    ventana.setValueProgressBar(3);                    // there is no progress bar yet
    ventana.show();
    // The second round checks that the bar can be shown again after it was ended.
    for (int i = 0; i < 2; i++) {
        ventana.InitProgressBar("Calculando", "");
        ventana.setValueProgressBar(40);
        auto *pBarra = ventana.statusBar()->findChild<QProgressBar *>();
        QVERIFY(pBarra && pBarra->isVisible());
        QCOMPARE(pBarra->value(), 40);
        ventana.EndProgressBar();
        QVERIFY(!pBarra->isVisible());
    }
}

void tst_VCMainWindow::avisoAlAbrirUnMenu()
{
    struct Quejica : QLineEdit
    {
        void focusOutEvent(QFocusEvent *) override
        {
            // The message box takes the focus as well, so the field may lose it again. Later
            // losses are counted but open no second box.
            if (m_nQuejas++)
                return;
            QMessageBox aviso(this);
            // exec blocks, so the closing is arranged beforehand. The timer fires inside the box's
            // own event loop.
            QTimer::singleShot(0, &aviso, &QDialog::accept);
            aviso.exec();
        }
        int m_nQuejas = 0;
    };
    VCMainWindow ventana("Prueba");
    auto *pCampo = new Quejica;
    ventana.setCentralWidget(pCampo);
    ventana.menuBar()->addMenu("&Menu")->addAction("Entrada");
    ventana.show();
    pCampo->setFocus();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    // Sent to the native window and not to a widget, so the key takes the path of real input.
    // Opening the menu moves the focus, and the message box then runs its event loop in the middle
    // of that.
    QTest::keyClick(ventana.windowHandle(), Qt::Key_M, Qt::AltModifier);
    QVERIFY(pCampo->m_nQuejas > 0);
}

QTEST_MAIN(tst_VCMainWindow)
#include "tst_vcmainwindow.moc"
