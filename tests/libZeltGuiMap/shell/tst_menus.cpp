#include "catalogue/frames/action.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/frames/menu.h"
#include "catalogue/frames/toolbar.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include "shell/menus/menusmap.h"
#include "shell/menus/stockactions.h"
#include "shell/vcgestorrecursos.h"
#include "shell/menus/vcmenulistas.h"
#include "shell/menus/vcrunaction.h"
#include <QLabel>
#include <QMainWindow>
#include <QToolBar>
#include <QToolButton>
#include <QtTest>

using Modo = EMIEstiloLanzadorAction;

class tst_Menus : public QObject
{
    Q_OBJECT
    static VCMapObjeto *Lanzador(VCMapObjeto *pMenu, Modo eModo, VCMapObjeto const *pObjeto = nullptr)
    {
        VCMapObjeto *pLanzador = pMenu->NewObjeto(EMITipoMapObjeto::LanzadorAction);
        SetEstiloLanzadorAction(pLanzador, eModo);
        if (pObjeto && eModo == Modo::Accion)
            SetActionLanzadorAction(pLanzador, pObjeto->GetFullID());
        else if (pObjeto)
            SetMenuLanzadorAction(pLanzador, pObjeto->GetFullID());
        return pLanzador;
    }
    // Returns the entries of a menu, with submenus in brackets and separators as "|".
    static QString Contenido(QMenu const *pMenu)
    {
        QStringList aszPartes;
        for (QAction const *pAction : pMenu->actions())
            aszPartes += pAction->isSeparator() ? "|" : pAction->menu() ? pAction->text() + '(' + Contenido(pAction->menu()) + ')' : pAction->text();
        return aszPartes.join(' ');
    }

private slots:
    void menusQueSeContienen()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pA = solucion.Nuevo(EMITipoMapObjeto::Menu), *pB = solucion.Nuevo(EMITipoMapObjeto::Menu);
        VCMapObjeto *pVer = solucion.Nuevo(EMITipoMapObjeto::Action), *pFalta = solucion.Nuevo(EMITipoMapObjeto::Action);
        pA->SetNombre("A");
        pB->SetNombre("B");
        pVer->SetNombre("Ver");
        Lanzador(pA, Modo::Accion, pVer);
        Lanzador(pA, Modo::Accion, pFalta);
        solucion.pAplicacion->DeleteObjeto(pFalta);
        Lanzador(pA, Modo::Separador);
        Lanzador(pA, Modo::Menu, pB);
        Lanzador(pA, Modo::Menu, pB);
        Lanzador(pB, Modo::Menu, pA);
        Lanzador(pB, Modo::Accion, pVer);
        QWidget ventana;
        QMap<VCIdentificadorRef, QAction *> entradas;
        QMenu const *pMenu = createMenu(pA, &ventana, entradas);
        QCOMPARE(pMenu->title(), QString("A"));
        QCOMPARE(Contenido(pMenu), QString("Ver | B(Ver) B(Ver)"));
        QCOMPARE(entradas.size(), 1);
        QCOMPARE(entradas.first()->parent(), static_cast<QObject *>(&ventana));
    }

    void toolbar()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pToolbar = solucion.Nuevo(EMITipoMapObjeto::Toolbar), *pMenu = solucion.Nuevo(EMITipoMapObjeto::Menu);
        pToolbar->SetIdentificador(VCIdentificadorPrimario("PRINCIPAL"), true);
        pMenu->SetNombre("Pan & agua");
        SetSizeIconoToolbar(pToolbar, EMISizeIconoToolbar::Mediano);
        Lanzador(pToolbar, Modo::Menu, pMenu);
        VCMapObjeto *pStock = Lanzador(pToolbar, Modo::MenuEnStock);
        SetMenuEnStockLanzadorAction(pStock, EMIMenuStockLanzadorAction::Cestas);
        QWidget ventana;
        QMap<VCIdentificadorRef, QAction *> entradas;
        QCOMPARE(createToolbar(pToolbar, &ventana, entradas)->actions().size(), 1);      // this stock menu doesn't exist yet
        {
            QMenu cestas("&Cestas");
            SetMenuEnStock(EMIMenuStockLanzadorAction::Cestas, &cestas);
            QVERIFY(!GetMenuEnStock(EMIMenuStockLanzadorAction::Ver));
            QToolBar const *pBarra = createToolbar(pToolbar, &ventana, entradas);
            QCOMPARE(pBarra->objectName(), QString("TOOL_PRINCIPAL"));
            QCOMPARE(pBarra->iconSize(), QSize(32, 32));
            const auto aBotones = pBarra->findChildren<QToolButton *>(QString(), Qt::FindDirectChildrenOnly);
            QStringList aszTextos;
            for (QToolButton const *pBoton : aBotones) {
                if (pBoton->menu() && !pBoton->text().isEmpty())          // skips the button for entries that don't fit
                    aszTextos += pBoton->text() + ": " + pBoton->toolTip();
            }
            QCOMPARE(aszTextos, (QStringList {"Pan & agua: Pan & agua", "&Cestas: Cestas"}));
        }
        QVERIFY2(!GetMenuEnStock(EMIMenuStockLanzadorAction::Cestas), "a menu that has gone is no longer lent");
    }

    void dobleClicEnLaBarra()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pToolbar = solucion.Nuevo(EMITipoMapObjeto::Toolbar);
        QMainWindow ventana;
        QMap<VCIdentificadorRef, QAction *> entradas;
        for (auto const &[eComando, nVeces] : {std::pair(EMIComandoAction::DispararObjetos, 1), {EMIComandoAction::VentanaPanelSiguiente, 2}}) {
            VCMapObjeto *pAction = solucion.Nuevo(EMITipoMapObjeto::Action);
            SetComandoAction(pAction, eComando);
            Lanzador(pToolbar, Modo::Accion, pAction);
            QToolBar *pBarra = createToolbar(pToolbar, &ventana, entradas);
            ventana.addToolBar(pBarra);
            ventana.show();
            QWidget *pBoton = pBarra->widgetForAction(entradas.value(pAction->GetFullID()));
            QSignalSpy pulsada(entradas.value(pAction->GetFullID()), &QAction::triggered);
            QTest::mouseClick(pBoton, Qt::LeftButton);
            QTest::mouseDClick(pBoton, Qt::LeftButton);
            QTest::mouseRelease(pBoton, Qt::LeftButton);
            QCOMPARE(pulsada.size(), nVeces);
        }
    }

    void entradaDeUnaAccion()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pAction = solucion.Nuevo(EMITipoMapObjeto::Action);
        pAction->SetNombre("Cerrar órdenes");
        pAction->SetEstadoRun(VCMapObjeto::Visible, false);
        const VCRunAction entrada(pAction, nullptr);
        QCOMPARE(entrada.data().value<const VCMapObjeto *>(), static_cast<const VCMapObjeto *>(pAction));
        QVERIFY(!entrada.isVisible());
        pAction->SetEstadoRun(VCMapObjeto::Visible, true);
        QVERIFY(entrada.isVisible() && entrada.isEnabled());
        pAction->SetEstadoRun(VCMapObjeto::Habilitado, false);
        QVERIFY(!entrada.isEnabled());
    }

    void menusEnStock()
    {
        using Menu = EMIMenuStockLanzadorAction;
        QCOMPARE(GetNumeroItemsMenuStock(Menu::ListaExtendida), 11);
        QCOMPARE(GetStockActionCode(Menu::ListaExtendida, 10), 26);
        QCOMPARE(GetStockActionCode(Menu::Ventana, 8), 24);
        QCOMPARE(GetStockActionCode(Menu::Cestas, 0), -1);
        QCOMPARE(GetNumeroItemsMenuStock(Menu(12)), 0);
        QCOMPARE(GetStockActionDescripcion(24), QString("Cerrar todas"));
        QVERIFY(GetStockActionIcon(16).isNull() && !GetStockActionIcon(26).isNull() && !GetStockActionIcon(-1).isNull());
    }

    void menuDeListas_data()
    {
        QTest::addColumn<int>("tipo");
        QTest::addColumn<int>("opciones");
        QTest::addColumn<QString>("entradas");
        QTest::newRow("list") << 1 << 0 << "3 4 5 6 7 8 9 | 12 | 19";
        QTest::newRow("list, changes, XML, copy") << 6 << 35 << "3 4 5 6 7 8 9 | 10 11 | 12 | 19 | 20 | 25";
        QTest::newRow("one separator for printing") << 3 << 4 << "0 1 2 | 3 4 5 8 | 21 22";
        QTest::newRow("one separator for XML and printing") << 3 << 6 << "0 1 2 | 3 4 5 8 | 20 21 22";
        QTest::newRow("baskets and the grid's settings") << 4 << 24 << "0 1 2 | 3 4 5 8 | 16 17 18 | 23 24";
        QTest::newRow("only one option counts") << 5 << 63 << "3 4 5 8 | 10 11";
        QTest::newRow("no option counts") << 2 << 63 << "13 14 15";
        QTest::newRow("no such menu") << 13 << 63 << "";
    }
    void menuDeListas()
    {
        QFETCH(int, tipo);
        QFETCH(int, opciones);
        QFETCH(QString, entradas);
        VCMenuListas menu(VCMenuListas::ETipoMenu(tipo), static_cast<unsigned char>(opciones), nullptr);
        QStringList aszEntradas;
        for (QAction *pAction : menu.actions()) {
            int n = 0;
            while (n < 26 && menu.GetAction(n) != pAction)
                n++;
            aszEntradas += pAction->isSeparator() ? "|" : QString::number(n);
        }
        QCOMPARE(aszEntradas.join(' '), entradas);
        menu.addAction("Otra");
        menu.RemoveActionsExtra();
        QCOMPARE(menu.actions().size(), aszEntradas.size() - aszEntradas.count("|"));
    }
    void teclasDeListas()
    {
        VCMenuListas menu(VCMenuListas::eFicha, 0, nullptr);
        QCOMPARE(menu.GetAction(0)->shortcuts().first(), QKeySequence(Qt::Key_Insert));
        QCOMPARE(menu.GetAction(0)->shortcutContext(), Qt::WidgetShortcut);
        QVERIFY(menu.GetAction(1)->shortcut().isEmpty());
        QVERIFY(!menu.CreateAction(26) && !menu.CreateAction(-1));
    }

    void iconos()
    {
        VCGestorRecursos const *pGestor = GetGestorRecursos();
        QCOMPARE(pGestor->GetPathResource(VCGestorRecursos::mi_app, 1), QString(":/Resources/mi_app_m.png"));
        QCOMPARE(pGestor->GetPathResource(VCGestorRecursos::EIdIcono(98), 3), QString(":/Resources/mi_app.png"));
        QCOMPARE(int(VCGestorRecursos::NumeroIconos), 265);
        for (int i = 0; i < VCGestorRecursos::NumeroIconos; i++)
            QVERIFY2(!pGestor->GetIcono(VCGestorRecursos::EIdIcono(i)).pixmap(16).isNull(), qPrintable(pGestor->GetPathResource(VCGestorRecursos::EIdIcono(i), 0)));
    }
};

QTEST_MAIN(tst_Menus)
#include "tst_menus.moc"
