/*
 * Runs a main window through its handling of views in its frame modes: tabs, sub-windows and one
 * view at a time. The tests build their own VentanaPrueba, open views with one-letter titles and
 * then drive the window by method calls, shortcuts, menu actions or the close button of a
 * sub-window. They read the result back as short strings: the joined titles give the order of the
 * open views, and the current title or the focused field tells where the user is.
 */
#include "catalogue/frames/marco.h"
#include "dialogosprueba.h"
#include "shell/vcapplicationmap.h"
#include "ventanaprueba.h"
#include <QActionGroup>
#include <QMdiArea>
#include <QMdiSubWindow>
#include <QMenu>
#include <QSettings>
#include <QShortcut>
#include <QTabWidget>
#include <QTableWidget>
#include <QVBoxLayout>
#include <QtTest>

using Modo = EMIModoArranqueMarco;
// QTest::addColumn and QFETCH carry the mode inside a QVariant, so the enumeration has to be a
// known metatype.
Q_DECLARE_METATYPE(Modo)

class tst_VCMainWindowDezAzodaz : public QObject
{
    Q_OBJECT

private slots:
    // Must run before the first window, so that paths asked from QStandardPaths lead to test
    // directories and not to the user's own.
    void initTestCase() { QStandardPaths::setTestModeEnabled(true); }

    void enCadaModo_data()
    {
        QTest::addColumn<Modo>("modo");
        QTest::newRow("tabs") << Modo::Tab;
        QTest::newRow("sub-windows") << Modo::MDI;
        QTest::newRow("one at a time") << Modo::SDI;
    }
    void enCadaModo()
    {
        QFETCH(Modo, modo);
        VentanaPrueba ventana(modo);
        ventana.show();
        ventana.activateWindow();
        QVERIFY(QTest::qWaitForWindowActive(&ventana));
        // An empty window has no current view, and index 0 gives null instead of failing.
        QVERIFY(!ventana.GetCurrentView() && !ventana.GetView(0));
        const auto foco = [] {                           // returns the text of the field that has the focus
            auto *pLinea = qobject_cast<QLineEdit *>(QApplication::focusWidget());
            return pLinea ? pLinea->text() : QString();
        };
        // A new view takes the focus down to its field. As ViewPrueba puts its title in that
        // field, the focused text names the view.
        for (const char *pszNombre : {"A", "B", "C"}) {
            ventana.Nueva(pszNombre);
            QCOMPARE(foco(), QString(pszNombre));
        }
        QCOMPARE(ventana.Titulos(), QString("ABC"));
        QCOMPARE(ventana.Actual(), QString("C"));
        QVERIFY2(ventana.m_aszCambios.isEmpty(), "adding is no change of view");
        // Indexes outside 0 to 2 give null, negative ones too.
        QVERIFY(!ventana.GetView(5) && !ventana.GetView(-1));
        // The views form a ring: next after C, the last, is A, and previous from A is C again.
        // Both steps are reported to onChangedView, which gives the list A, C.
        ventana.nextView();
        QCOMPARE(ventana.Actual(), QString("A"));
        ventana.prevView();
        QCOMPARE(ventana.Actual(), QString("C"));
        QCOMPARE(ventana.m_aszCambios, (QStringList {"A", "C"}));

        // D is opened while A is current, so closing D has to lead back to A. Its neighbour in the
        // order would be C, so the check tells the two rules apart.
        ventana.SetCurrentView(ventana.GetView(0));
        ventana.Nueva("D");
        QTest::keyClick(&ventana, Qt::Key_F4, Qt::ControlModifier);
        QCOMPARE(ventana.Titulos(), QString("ABC"));
        QVERIFY2(ventana.Actual() == "A", "back where the last one was opened");
        QCOMPARE(foco(), QString("A"));

        // B refuses to close. closeAllViews still closes A and C around it, and closing B directly
        // by its new index 0 is refused as well.
        ventana.m_szSinCerrar = "B";
        ventana.closeAllViews();
        QCOMPARE(ventana.Titulos(), QString("B"));
        ventana.closeView(0);
        QCOMPARE(ventana.Titulos(), QString("B"));
    }

    // A user who visits another view comes back to the list that he was using, not to the first field, even if a
    // cell was being edited: its editor has closed.
    void vuelveALaLista_data()
    {
        QTest::addColumn<Modo>("modo");
        QTest::newRow("tabs") << Modo::Tab;
        QTest::newRow("one at a time") << Modo::SDI;
    }
    void vuelveALaLista()
    {
        QFETCH(Modo, modo);
        VentanaPrueba ventana(modo);
        ventana.show();
        ventana.activateWindow();
        QVERIFY(QTest::qWaitForWindowActive(&ventana));
        ViewPrueba *pView = ventana.Nueva("A");
        auto *pFormulario = new QWidget;
        auto *pCampos = new QVBoxLayout(pFormulario);
        auto *pCampo = new QLineEdit("client");
        auto *pLista = new QTableWidget(2, 2);
        pCampos->addWidget(pCampo);
        pCampos->addWidget(pLista);
        pView->setCentralWidget(pFormulario);
        // Two rounds on the same view A: first the list with a cell in edition, then the field.
        // The casts give the braced list a single element type.
        for (QWidget *pQuien : {static_cast<QWidget *>(pLista), static_cast<QWidget *>(pCampo)}) {
            pQuien->setFocus();
            if (pQuien == pLista)
                pLista->edit(pLista->model()->index(1, 1));
            // In the round of the list the focus has moved on to the cell's editor; otherwise the
            // test wouldn't cover the case of an editor that goes away.
            QVERIFY(pQuien == pCampo || QApplication::focusWidget() != pLista);
            ventana.Nueva("B");
            // Deletes now what was left to deleteLater, such as the closed cell editor. The window
            // then can't pass the test by giving the focus back to a widget that is about to die.
            QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
            QTest::keyClick(&ventana, Qt::Key_F4, Qt::ControlModifier);
            QCOMPARE(ventana.Actual(), QString("A"));
            QCOMPARE(QApplication::focusWidget(), pQuien);
        }
    }

    void cambiaDeModoConLasVistasAbiertas()
    {
        VentanaPrueba ventana(Modo::Tab);
        ventana.show();
        // QPointer turns null if a change of mode deletes a view along with its old frame.
        QList<QPointer<ViewPrueba>> aViews;
        for (const char *pszNombre : {"A", "B", "C"})
            aViews.append(ventana.Nueva(pszNombre));
        ventana.SetCurrentView(aViews.at(1));
        // Starting from tabs, the sequence enters and leaves MDI twice and SDI once before it
        // returns to tabs. B, the middle view, has to stay current and visible all the way, and
        // the order has to stay ABC.
        for (Modo eModo : {Modo::MDI, Modo::SDI, Modo::MDI, Modo::Tab}) {
            ventana.changeModoMarcoTo(eModo);
            // Old frames that wait for deletion go here; a view that was still their child would
            // go with them and show up as null below.
            QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
            QCOMPARE(ventana.Titulos(), QString("ABC"));
            QCOMPARE(ventana.Actual(), QString("B"));
            QVERIFY2(aViews.at(1) && aViews.at(1)->isVisible(), QByteArray::number(int(eModo)));
        }
        // 7 is none of the modes used here, and the window stays in the mode that it had.
        ventana.changeModoMarcoTo(Modo(7));
        QVERIFY(ventana.m_nModoMarco == Modo::Tab);
        // After all those changes there is still one shortcut directly under the window.
        // Duplicates would make the key ambiguous, and Qt then activates none of them.
        QCOMPARE(ventana.findChildren<QShortcut *>(QString(), Qt::FindDirectChildrenOnly).size(), 1);
        // Ctrl+F6 goes forward from B to C and Ctrl+F5 back to B. The first key is sent to the
        // view itself, to see that it also works from inside a view.
        QTest::keyClick(ventana.Actual() == "B" ? static_cast<QWidget *>(aViews.at(1)) : &ventana, Qt::Key_F6, Qt::ControlModifier);
        QCOMPARE(ventana.Actual(), QString("C"));
        QTest::keyClick(&ventana, Qt::Key_F5, Qt::ControlModifier);
        QCOMPARE(ventana.Actual(), QString("B"));
    }

    // Closes a view in the background with the button of its tab.
    void cierraUnaDeDetras()
    {
        VentanaPrueba ventana(Modo::Tab);
        for (const char *pszNombre : {"A", "B", "C", "D"})
            ventana.Nueva(pszNombre);
        // B has index 1. Closing C, behind it at index 2, must not move the user; then a refused
        // close of B must not either.
        ventana.SetCurrentView(ventana.GetView(1));
        ventana.closeView(2);
        QCOMPARE(ventana.Actual(), QString("B"));
        ventana.m_szSinCerrar = "B";
        ventana.closeView(1);
        QCOMPARE(ventana.Actual(), QString("B"));
    }

    // The close button of a subwindow asks the view, like every other way to close it.
    void botonDeLaSubventana()
    {
        VentanaPrueba ventana(Modo::MDI);
        ventana.show();
        const QPointer<ViewPrueba> pView = ventana.Nueva("A");
        ventana.m_szSinCerrar = "A";
        ventana.GetMdiFrame(pView)->close();
        // Lets the event loop run for a moment, so that a deletion left for later would already
        // have happened when the view is checked.
        QTest::qWait(20);
        QVERIFY(pView && ventana.GetNumeroViews() == 1);
        ventana.m_szSinCerrar.clear();
        ventana.GetMdiFrame(pView)->close();
        // An accepted close deletes the view from the event loop, so the test polls for it.
        QTRY_VERIFY(!pView);
        QCOMPARE(ventana.GetNumeroViews(), 0);
    }

    void olvidaLaAnterior()
    {
        VentanaPrueba ventana(Modo::Tab);
        VCViewDezAzodaz *pA = ventana.Nueva("A");
        ventana.Nueva("B");
        VCViewDezAzodaz *pC = ventana.Nueva("C");                        // opened from B
        // Closes B, the view to which C would return. Closing C afterwards must not use the dead
        // B, and ends in A.
        ventana.closeView(ventana.GetView(1));
        ventana.closeView(pC);
        QCOMPARE(ventana.GetCurrentView(), pA);
    }

    // A view that closes may close another one, as event handlers of an application can.
    void unaCierraOtra()
    {
        struct : VentanaPrueba
        {
            using VentanaPrueba::VentanaPrueba;
            // The question comes before the view leaves the list: while A is being asked, index 2
            // is still C. The nested closeView therefore asks C and closes it in the middle of
            // closeAllViews.
            bool onPreCloseView(VCViewDezAzodaz *pView) override
            {
                m_szPreguntadas += pView->m_szTitulo;
                if (pView->m_szTitulo == "A")
                    closeView(GetView(2));
                return true;
            }
            QString m_szPreguntadas;
        } ventana {Modo::Tab};
        for (const char *pszNombre : {"A", "B", "C"})
            ventana.Nueva(pszNombre);
        ventana.closeAllViews();
        // A is asked first, C from inside that question, and B last. C appears once, so the outer
        // loop doesn't visit a view that is already gone.
        QCOMPARE(ventana.m_szPreguntadas, QString("ACB"));
        QCOMPARE(ventana.GetNumeroViews(), 0);
    }

    void menuVentana()
    {
        VentanaPrueba ventana(Modo::Tab);
        // Ten views, because the tenth is the first whose number has two digits: the ninth gets
        // the mnemonic "&9", while the tenth is a plain "10".
        for (int i = 1; i <= 10; i++)
            ventana.Nueva("Pan & agua");
        ventana.SetTituloView(ventana.GetView(9), "Otra");
        QMenu *pMenu = ventana.createMenuVentana();
        // A second call hands back the same menu and doesn't build another.
        QCOMPARE(ventana.createMenuVentana(), pMenu);
        QStringList aszMarcadas, aszTextos;
        for (QAction const *pAction : pMenu->actions()) {
            aszTextos.append(pAction->text());
            if (pAction->isChecked())
                aszMarcadas.append(pAction->text());
        }
        // Two marks at a time: the current frame mode and the current view.
        QCOMPARE(aszMarcadas, (QStringList {"&TAB", "10 Otra"}));
        // The modes exclude one another, so marking the second unmarks the first.
        pMenu->actions().at(1)->setChecked(true);
        QVERIFY(!pMenu->actions().first()->isChecked());
        // The ampersand of a title is doubled, or Qt would take it for a mnemonic and not show it.
        QVERIFY(aszTextos.contains("&9 Pan && agua"));
        // The views are the last ten actions, so size - 10 is the first view.
        pMenu->actions().at(pMenu->actions().size() - 10)->trigger();
        QCOMPARE(ventana.GetCurrentView(), ventana.GetView(0));
        ventana.closeView(ventana.GetView(9));            // while the menu is open
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        // The last action belonged to the view just closed. Triggering it has to do nothing, and
        // the first view stays current.
        pMenu->actions().last()->trigger();
        QCOMPARE(ventana.GetCurrentView(), ventana.GetView(0));
    }

    void idiomas()
    {
        VCApplicationMap app("Prueba");
        app.LoadSettings();
        VentanaPrueba ventana(Modo::Tab);
        QMenu *pMenu = ventana.createMenuAndActionsIdiomas();
        QCOMPARE(ventana.createMenuAndActionsIdiomas(), pMenu);
        QCOMPARE(pMenu->actions().size(), 4);                            // the system's, a separator, Spanish and English
        QVERIFY(pMenu->actions().first()->isChecked());
        QString szMensaje;
        // Has to be set up before the trigger, because the notice appears while the action runs.
        AlAvisar(szMensaje);
        pMenu->actions().last()->trigger();
        QCOMPARE(szMensaje, QString("Debe reiniciar la aplicación para que el cambio surta efecto"));
        // The choice is only stored, for the next start to read. It is cleared below so that it
        // doesn't reach a later run.
        QCOMPARE(QSettings("Korlan", "Prueba").value("Locale").toString(), QString("en_US"));
        QSettings("Korlan", "Prueba").clear();
    }
};

QTEST_MAIN(tst_VCMainWindowDezAzodaz)
#include "tst_vcmainwindowdezazodaz.moc"
