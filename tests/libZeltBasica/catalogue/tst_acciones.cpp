/*
 * Checks how the properties of actions, launchers, charts, axes and series depend on each other:
 * which are visible, which choices they offer, and which values are cleared when another one
 * changes. Each test creates its own SolucionPrueba, changes an object with the setters and then
 * asks the object through IsVisiblePropiedad() and GetItemsPropiedad(). The last test follows the
 * references between the standard objects that the wizard functions create.
 */
#include "catalogue/data/tubolista.h"
#include "catalogue/frames/action.h"
#include "catalogue/graphics/chart.h"
#include "catalogue/frames/dock.h"
#include "catalogue/graphics/eje.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/frames/marco.h"
#include "catalogue/frames/objetosestandar.h"
#include "catalogue/graphics/serie.h"
#include "catalogue/frames/toolbar.h"
#include "solucionprueba.h"
#include <QtTest/QTest>

using C = EMIComandoAction;

class tst_Acciones : public QObject
{
    Q_OBJECT
private slots:
    void comandos();
    void cadenaDeObjetos();
    void cambioDeComando();
    void objetoDelMaestro();
    void lanzadores();
    void chart();
    void ejesYSeries();
    void objetosEstandar();
};

void tst_Acciones::comandos()
{
    SolucionPrueba solucion;
    VCMapObjeto *pAction = solucion.Nuevo(EMITipoMapObjeto::Action);
    VCEnumList lista;
    pAction->GetItemsPropiedad(FilaAction::Comando, lista);
    // The choices have an order of their own, not that of the numbers: 37 and 40 follow directly
    // on 0, and 36 is last. So a choice has to be identified by its entry in m_aValores, not by
    // its position.
    QCOMPARE(lista.m_aValores.size(), 42);
    QCOMPARE(lista.m_aValores.mid(0, 4), QVariantList({0, 37, 40, 1}));
    QCOMPARE(lista.m_aValores.last().toInt(), 36);
    // This command can be set and has a description although the list doesn't offer it.
    SetComandoAction(pAction, C::ListaCombinar);
    QCOMPARE(GetDescripcionComandoAction(pAction), QString("Lista: Combinar"));
    QVERIFY(!lista.m_aszTextos.contains("Lista: Combinar"));
    QVERIFY(Elecciones(pAction, FilaAction::Origen).isEmpty());                          // without a table there is no origin
}

void tst_Acciones::cadenaDeObjetos()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pCliente = solucion.Tabla("CLIENTE"), *pFactura = solucion.Tabla("FACTURA");
    VCMapObjeto *pAction = solucion.Nuevo(EMITipoMapObjeto::Action, pCliente);
    SetOrigenAction(pAction, EMIOrigenDeDatos::Lista);
    // The tube leads from CLIENTE to FACTURA. Objects behind it in the chain must therefore fit
    // FACTURA, no longer the table of the action.
    VCMapObjeto *pTubo = solucion.Nuevo(EMITipoMapObjeto::TuboLista, pCliente);
    pTubo->SetDataPropiedad(FilaTuboLista::TablaDestino, pFactura->GetFullID());
    VCMapObjeto const *pDeFacturas = solucion.Nuevo(EMITipoMapObjeto::Rejilla, pFactura);

    // Tells whether place n of the chain, counted from 0, offers this object. It compares
    // identifiers rather than captions, and adds n to Objeto1, so the rows Objeto1, Objeto2 and so
    // on must stay consecutive.
    const auto ofrece = [pAction](int n, VCMapObjeto const *pObjeto) {
        VCEnumList lista;
        pAction->GetItemsPropiedad(FilaAction::Objeto1 + n, lista);
        for (QVariant const &valor : qAsConst(lista.m_aValores)) {
            if (valor.value<VCIdentificadorTotal>() == IdTotal(pObjeto))
                return true;
        }
        return false;
    };
    // The chain starts at CLIENTE, the table of the action, so the tube fits here and the grid of
    // FACTURA doesn't yet.
    QVERIFY(ofrece(0, pTubo) && !ofrece(0, pDeFacturas));
    SetIdObjetosAction(pAction, {IdTotal(pTubo), IdTotal(pDeFacturas), IdTotal(pDeFacturas)});
    // One place further on it is the other way round, as the tube has led to FACTURA.
    QVERIFY(ofrece(1, pDeFacturas) && !ofrece(1, pTubo));
    // Three places are filled, so the fourth is visible as the next free one, and the fifth stays
    // hidden.
    QVERIFY(pAction->IsVisiblePropiedad(FilaAction::Objeto4) && !pAction->IsVisiblePropiedad(FilaAction::Objeto5));

    // Emptying a place also empties those behind it, since they depended on where it led. Of tube,
    // grid, grid only the tube remains, and GetIdObjetosAction() returns no empty entries for the
    // rest.
    SetIdObjetoAction(pAction, 1, VCIdentificadorTotal());
    QVERIFY(GetIdObjetoAction(pAction, 2).IsEmpty());
    QList<VCIdentificadorTotal> ids;
    GetIdObjetosAction(pAction, ids);
    QCOMPARE(ids, QList<VCIdentificadorTotal> {IdTotal(pTubo)});
}

void tst_Acciones::cambioDeComando()
{
    SolucionPrueba solucion;
    VCMapObjeto *pAction = solucion.Nuevo(EMITipoMapObjeto::Action);
    // A change of command keeps the arguments that the new command still uses and clears the
    // others. The form survives the change to FichaEdicionDeMaestro, the field survives
    // FichaLocalizarMaestro, and PaginaWeb clears the field too.
    SetComandoAction(pAction, C::FichaAltaDeMaestro);
    SetIDCampoComandoAction(pAction, VCIdentificadorPrimario("CLIENTE"));
    SetIDObjetoComandoAction(pAction, IdTotal(solucion.Nuevo(EMITipoMapObjeto::Formulario)));
    SetComandoAction(pAction, C::FichaEdicionDeMaestro);
    QVERIFY(!GetIDObjetoComandoAction(pAction).IsEmpty());
    SetComandoAction(pAction, C::FichaLocalizarMaestro);                // this command needs no form
    QVERIFY(GetIDObjetoComandoAction(pAction).IsEmpty() && !GetIDCampoComandoAction(pAction).IsEmpty());
    SetComandoAction(pAction, C::PaginaWeb);
    QVERIFY(GetIDCampoComandoAction(pAction).IsEmpty());
    SetComandoAction(pAction, C::EjecutarProceso2Plano);
    SetIDColaComandoAction(pAction, IdTotal(solucion.Nuevo(EMITipoMapObjeto::Cola)));
    SetComandoAction(pAction, C::DispararObjetos);                      // a queue can't be triggered
    QVERIFY(GetIdObjetoAction(pAction, 0).IsEmpty());
}

void tst_Acciones::objetoDelMaestro()
{
    SolucionPrueba solucion;
    VCMapObjeto *pFactura = solucion.Tabla("FACTURA"), *pCliente = solucion.Tabla("CLIENTE");
    VCMapObjeto const *pPuntero = solucion.Puntero(pFactura, pCliente);
    solucion.Campo(pFactura, "TOTAL", EMITipoCampo::Numerico);
    VCMapObjeto const *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario, pCliente);
    solucion.Nuevo(EMITipoMapObjeto::Formulario, pFactura);
    VCMapObjeto *pAction = solucion.Nuevo(EMITipoMapObjeto::Action, pFactura);
    SetComandoAction(pAction, C::FichaAltaDeMaestro);
    // FACTURA has two fields, but TOTAL points to no master, so only the pointer is offered.
    QCOMPARE(Elecciones(pAction, FilaAction::Campo), QStringList("CLIENTE"));
    SetIDCampoComandoAction(pAction, pPuntero->GetIdentificador());
    QCOMPARE(pAction->GetObjetoPropiedad(FilaAction::Campo), pPuntero);
    VCEnumList lista;
    // The table of the form follows from the chosen field: CLIENTE points to the table CLIENTE, so
    // its form is the single choice, and the form of FACTURA is left out although the action
    // itself belongs to FACTURA.
    pAction->GetItemsPropiedad(FilaAction::Objeto, lista);
    QCOMPARE(lista.m_aValores.size(), 1);
    QCOMPARE(lista.m_aValores[0].value<VCIdentificadorTotal>(), IdTotal(pFormulario));
    SetComandoAction(pAction, C::FichaFormularioDeAlta);
    QCOMPARE(Elecciones(pAction, FilaAction::Formulario).size(), 3);
    // The first entry is none of the forms created above.
    QCOMPARE(Elecciones(pAction, FilaAction::Formulario).first(), QString(".Genérico"));
}

void tst_Acciones::lanzadores()
{
    SolucionPrueba solucion;
    VCMapObjeto *pMenu = solucion.Nuevo(EMITipoMapObjeto::Menu);
    VCMapObjeto const *pAction = solucion.Nuevo(EMITipoMapObjeto::Action), *pSubmenu = solucion.Nuevo(EMITipoMapObjeto::Menu);
    QVERIFY(!TienesMapObjetoEnAlgunLanzadorAction(pMenu, pAction));
    VCMapObjeto *pLanzador = pMenu->NewObjeto(EMITipoMapObjeto::LanzadorAction);
    // A new launcher starts as a separator, so its action and its stock menu are hidden until the
    // style changes.
    QVERIFY(EsSeparadorLanzadorAction(pLanzador));
    QVERIFY(pLanzador->IsVisiblePropiedad(FilaLanzadorAction::Modo) && !pLanzador->IsVisiblePropiedad(FilaLanzadorAction::Accion) && !pLanzador->IsVisiblePropiedad(FilaLanzadorAction::MenuEnStock));
    // Both references are stored at the same time, and the style decides which one counts.
    // TienesMapObjetoEnAlgunLanzadorAction() must therefore find the action only with the style
    // Accion and the submenu only with the style Menu.
    SetActionLanzadorAction(pLanzador, pAction->GetFullID());
    SetMenuLanzadorAction(pLanzador, pSubmenu->GetFullID());
    SetEstiloLanzadorAction(pLanzador, EMIEstiloLanzadorAction::Accion);
    QVERIFY(pLanzador->IsVisiblePropiedad(FilaLanzadorAction::Accion));
    QVERIFY(TienesMapObjetoEnAlgunLanzadorAction(pMenu, pAction) && !TienesMapObjetoEnAlgunLanzadorAction(pMenu, pSubmenu));
    SetEstiloLanzadorAction(pLanzador, EMIEstiloLanzadorAction::Menu);
    QVERIFY(!TienesMapObjetoEnAlgunLanzadorAction(pMenu, pAction) && TienesMapObjetoEnAlgunLanzadorAction(pMenu, pSubmenu));
}

void tst_Acciones::chart()
{
    SolucionPrueba solucion;
    VCMapObjeto *pChart = solucion.Nuevo(EMITipoMapObjeto::Chart);
    QCOMPARE(GetDuracionAnimacionChart(pChart), 1000u);
    QCOMPARE(GetMargenInferiorChart(pChart), -1);
    // The theme sets the fonts.
    QVERIFY(!pChart->IsVisiblePropiedad(FilaChart::FuenteTitulo) && !pChart->IsVisiblePropiedad(FilaChart::FuenteLeyenda));
    // Without a theme the chart needs fonts of its own, so both become visible. Hiding the legend
    // then makes its font pointless again.
    SetTemaChart(pChart, EMITemaChart::Ninguno);
    QVERIFY(pChart->IsVisiblePropiedad(FilaChart::FuenteTitulo) && pChart->IsVisiblePropiedad(FilaChart::FuenteLeyenda));
    SetModoLeyendaChart(pChart, EMIModoLeyendaChart::Oculta);
    QVERIFY(!pChart->IsVisiblePropiedad(FilaChart::FuenteLeyenda));
    QCOMPARE(Elecciones(pChart, FilaChart::Animacion), QStringList({"Ninguna", "Series"}));
    // GetTemaQtChart() translates the theme into the number for Qt: Verde gives 7, and the value
    // 12 falls back to 0.
    SetTemaChart(pChart, EMITemaChart::Verde);
    QCOMPARE(GetTemaQtChart(pChart), 7);
    SetTemaChart(pChart, EMITemaChart(12));
    QCOMPARE(GetTemaQtChart(pChart), 0);
}

void tst_Acciones::ejesYSeries()
{
    SolucionPrueba solucion;
    VCMapObjeto *pChart = solucion.Nuevo(EMITipoMapObjeto::Chart);
    VCMapObjeto *pSerie = pChart->NewObjeto(EMITipoMapObjeto::Serie), *pEje = pChart->NewObjeto(EMITipoMapObjeto::Eje);
    // The diameter is limited to 100, so 150 is cut down.
    SetDiametroInteriorTartaSerie(pSerie, 150);
    QCOMPARE(GetDiametroInteriorTartaSerie(pSerie), 100);
    QCOMPARE(Elecciones(pSerie, FilaSerie::TipoSerie).size(), 11);
    QCOMPARE(Elecciones(pSerie, FilaSerie::Eje), QStringList(pEje->GetIdentificador().GetTexto()));
    QVERIFY(!pSerie->IsVisiblePropiedad(FilaSerie::FuenteEtiquetas));
    // The theme belongs to the chart, yet it decides on a property of the series, which has to
    // look at its parent for that.
    SetTemaChart(pChart, EMITemaChart::Ninguno);
    QVERIFY(pSerie->IsVisiblePropiedad(FilaSerie::FuenteEtiquetas));

    QVERIFY(pEje->IsVisiblePropiedad(FilaEje::EstiloLineaRejilla) && !pEje->IsVisiblePropiedad(FilaEje::ColorRejilla) && !pEje->IsVisiblePropiedad(FilaEje::EstiloLineaMenor));
    QVERIFY(!pEje->IsVisiblePropiedad(FilaEje::PrefijoEtiquetas));
    SetTipoEje(pEje, EMITipoEje::Valores);
    QVERIFY(EsNumericoEje(pEje) && pEje->IsVisiblePropiedad(FilaEje::PrefijoEtiquetas) && !pEje->IsVisiblePropiedad(FilaEje::TipoCategoria));
    // Only the type of the axis has changed since it was offered above, and that is enough to take
    // it off the list of this series.
    QVERIFY(Elecciones(pSerie, FilaSerie::Eje).isEmpty());
    SetTipoSerie(pSerie, EMITipoSerie::Cajas);
    QCOMPARE(GetTipoSerieQtSerie(pSerie), 11);
}

// The standard objects of a new application.
void tst_Acciones::objetosEstandar()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pMarco = mapwizard_createMarcoEstandar(solucion.pAplicacion, "Ventana");
    // The frame is identified as AUTOEXEC whatever name it is given; "Ventana" is only its name.
    QCOMPARE(pMarco->GetIdentificador().GetTexto(), QString("AUTOEXEC"));
    QCOMPARE(pMarco->GetNombre(), QString("Ventana"));
    VCMapObjeto const *pMenu = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, GetMenuMarco(pMarco));
    QVERIFY(pMenu);
    QList<int> menus;
    for (VCMapObjeto const *pLanzador : *pMenu->GetSublista(EMITipoMapObjeto::LanzadorAction)) {
        QCOMPARE(GetEstiloLanzadorAction(pLanzador), EMIEstiloLanzadorAction::MenuEnStock);
        menus.append(int(GetMenuEnStockLanzadorAction(pLanzador)));
    }
    // The five launchers must show the stock menus 0 to 4 in this order.
    QCOMPARE(menus, QList<int>({0, 1, 2, 3, 4}));
    // The toolbar is reached through the first dock of the frame, which must refer to an existing
    // object.
    VCMapObjeto const *pToolbar = GetIdObjetoDock(pMarco->GetSublista(EMITipoMapObjeto::Dock)->first()).GetMapObjeto();
    QVERIFY(pToolbar);
    QCOMPARE(pToolbar->GetTipo(), EMITipoMapObjeto::Toolbar);
    // The identifier comes from the name, in capitals and with a number added.
    QCOMPARE(mapwizard_createMenuEstandar(solucion.pAplicacion, "Principal")->GetIdentificador().GetTexto(), QString("PRINCIPAL1"));
}

QTEST_MAIN(tst_Acciones)
#include "tst_acciones.moc"
