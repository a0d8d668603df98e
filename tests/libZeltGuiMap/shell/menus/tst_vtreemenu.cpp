#include "catalogue/frames/lanzadoraction.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include "shell/menus/vctreemenumodel.h"
#include "shell/menus/vtreemenu.h"
#include <QtTest>

using Modo = EMIEstiloLanzadorAction;

class tst_VTreeMenu : public QObject
{
    Q_OBJECT
    static VCMapObjeto *Lanzador(VCMapObjeto *pMenu, Modo eModo)
    {
        VCMapObjeto *pLanzador = pMenu->NewObjeto(EMITipoMapObjeto::LanzadorAction);
        SetEstiloLanzadorAction(pLanzador, eModo);
        return pLanzador;
    }
    static VCMapObjeto *Menu(SolucionPrueba &solucion, VCMapObjeto *pPadre, QString const &szNombre)
    {
        VCMapObjeto *pMenu = solucion.Nuevo(EMITipoMapObjeto::Menu);
        pMenu->SetNombre(szNombre);
        if (pPadre)
            SetMenuLanzadorAction(Lanzador(pPadre, Modo::Menu), pMenu->GetFullID());
        return pMenu;
    }
    static VCMapObjeto *Action(SolucionPrueba &solucion, VCMapObjeto *pPadre, QString const &szNombre)
    {
        VCMapObjeto *pAction = solucion.Nuevo(EMITipoMapObjeto::Action);
        pAction->SetNombre(szNombre);
        SetActionLanzadorAction(Lanzador(pPadre, Modo::Accion), pAction->GetFullID());
        return pAction;
    }
    // Returns the visible entries. Lower levels are in brackets, and disabled entries begin with "-".
    static QString Visible(QTreeView const &vista, QModelIndex const &padre = QModelIndex())
    {
        QStringList aszPartes;
        for (int n = 0; n < vista.model()->rowCount(padre); n++) {
            const QModelIndex index = vista.model()->index(n, 0, padre);
            aszPartes += (index.flags() & Qt::ItemIsEnabled ? "" : "-") + index.data().toString() + (vista.isExpanded(index) ? '(' + Visible(vista, index) + ')' : QString());
        }
        return aszPartes.join(' ');
    }

private slots:
    void sigueASusActions()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pMenu = Menu(solucion, nullptr, "Principal"), *pVentas = Menu(solucion, pMenu, "Ventas");
        VCMapObjeto *pPedidos = Action(solucion, pVentas, "Pedidos"), *pFacturas = Action(solucion, pVentas, "Facturas");
        Lanzador(pMenu, Modo::Separador);
        SetMenuEnStockLanzadorAction(Lanzador(pMenu, Modo::MenuEnStock), EMIMenuStockLanzadorAction::Ver);
        VTreeMenu arbol;
        QAbstractItemModelTester examen(arbol.model());
        arbol.SetMenu(pMenu);
        QCOMPARE(Visible(arbol), QString("Ventas(Pedidos Facturas) Ver(Pantalla completa)"));
        pPedidos->SetEstadoRun(VCMapObjeto::Habilitado, false);
        pFacturas->SetEstadoRun(VCMapObjeto::Visible, false);
        QCOMPARE(Visible(arbol), QString("Ventas(-Pedidos) Ver(Pantalla completa)"));
        pFacturas->SetEstadoRun(VCMapObjeto::Visible, true);
        QCOMPARE(Visible(arbol), QString("Ventas(-Pedidos Facturas) Ver(Pantalla completa)"));
        QVERIFY(!arbol.setMenu("nada/NADA"));

        // Deleting an object removes its entry. Deleting the menu removes all of them.
        solucion.pAplicacion->DeleteObjeto(pVentas);
        QCoreApplication::processEvents();
        QCOMPARE(Visible(arbol), QString("Ver(Pantalla completa)"));
        solucion.pAplicacion->DeleteObjeto(pMenu);
        QCoreApplication::processEvents();
        QCOMPARE(Visible(arbol), QString());
    }

    void ratonYTeclado_data()
    {
        QTest::addColumn<bool>("unClick");
        QTest::newRow("double click") << false;
        QTest::newRow("single click") << true;
    }
    void ratonYTeclado()
    {
        QFETCH(bool, unClick);
        qRegisterMetaType<VCMapObjeto *>();
        SolucionPrueba solucion;
        VCMapObjeto *pMenu = Menu(solucion, nullptr, "Principal");
        VCMapObjeto *pVentas = Menu(solucion, pMenu, "Ventas"), *pCompras = Menu(solucion, pMenu, "Compras");
        Action(solucion, pVentas, "Pedidos");
        Action(solucion, pCompras, "Albaranes");
        VTreeMenu arbol;
        arbol.setProperty("onlyOneExpanded", true);
        arbol.setProperty("singleClickActivate", unClick);
        arbol.SetMenu(pMenu);
        arbol.resize(300, 300);
        arbol.show();
        QCOMPARE(Visible(arbol), QString("Ventas(Pedidos) Compras"));
        QSignalSpy actions(&arbol, &VTreeMenu::objetoActivated);
        const auto punto = [&arbol](QModelIndex const &index) { return arbol.visualRect(index).center(); };
        const auto click = [&arbol](QPoint const &pos) { QTest::mouseClick(arbol.viewport(), Qt::LeftButton, {}, pos); };
        const auto dobleClick = [&](QPoint const &pos) {             // a real double click begins with a whole click
            click(pos);
            QTest::mouseDClick(arbol.viewport(), Qt::LeftButton, {}, pos);
            QTest::mouseRelease(arbol.viewport(), Qt::LeftButton, {}, pos);
        };
        const QModelIndex ventas = arbol.model()->index(0, 0), compras = arbol.model()->index(1, 0);

        click(punto(arbol.model()->index(0, 0, ventas)));
        QCOMPARE(actions.size(), unClick ? 1 : 0);
        dobleClick(punto(arbol.model()->index(0, 0, ventas)));
        QCOMPARE(actions.size(), unClick ? 2 : 1);
        QTest::keyClick(&arbol, Qt::Key_Return);
        QCOMPARE(actions.size(), unClick ? 3 : 2);

        dobleClick(punto(compras));
        QCOMPARE(Visible(arbol), QString("Ventas Compras(Albaranes)"));
    }
};

QTEST_MAIN(tst_VTreeMenu)
#include "tst_vtreemenu.moc"
