/*
 * Builds the starting objects of an application inside a given box. The main window function calls
 * the other two, because the window refers to its menu and toolbar by identifier and they must
 * exist first.
 */
#include "objetosestandar.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/frames/dock.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/frames/marco.h"
#include <QCoreApplication>

// Gives the new object its identifier and name before any caller asks for its full identifier.
static VCMapObjeto *CreaObjeto(VCMapCaja *pCaja, EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id, QString const &szNombre)
{
    VCMapObjeto *pObjeto = pCaja->NewObjeto(eTipo);
    pObjeto->SetIdentificador(id, true);
    pObjeto->SetNombre(szNombre);
    return pObjeto;
}

VCMapObjeto *mapwizard_createMenuEstandar(VCMapCaja *pCaja, QString const &szNombre)
{
    using M = EMIMenuStockLanzadorAction;
    VCMapObjeto *pMenu = CreaObjeto(pCaja, EMITipoMapObjeto::Menu, VCIdentificadorPrimario(szNombre), szNombre);
    // The launchers are created in the order of this list, and each shows a stock menu.
    for (const M eMenu : {M::Ficha, M::Lista, M::Navegante, M::Ventana, M::Ver}) {
        VCMapObjeto *pLanzador = pMenu->NewObjeto(EMITipoMapObjeto::LanzadorAction);
        SetEstiloLanzadorAction(pLanzador, EMIEstiloLanzadorAction::MenuEnStock);
        SetMenuEnStockLanzadorAction(pLanzador, eMenu);
    }
    return pMenu;
}

VCMapObjeto *mapwizard_createToolBarEstandar(VCMapCaja *pCaja, QString const &szNombre)
{
    return CreaObjeto(pCaja, EMITipoMapObjeto::Toolbar, VCIdentificadorPrimario(szNombre), szNombre);
}

VCMapObjeto *mapwizard_createMarcoEstandar(VCMapCaja *pCaja, QString const &szNombre)
{
    // The identifier is AUTOEXEC whatever szNombre says; szNombre sets only the name.
    VCMapObjeto *pMarco = CreaObjeto(pCaja, EMITipoMapObjeto::Marco, VCIdentificadorPrimario("AUTOEXEC"), szNombre);
    const QString szPrincipal = QCoreApplication::translate("QObject", "Principal");
    SetMenuMarco(pMarco, mapwizard_createMenuEstandar(pCaja, szPrincipal)->GetFullID());
    VCMapObjeto const *pToolbar = mapwizard_createToolBarEstandar(pCaja, szPrincipal);
    // The type goes with the identifier because the menu and the toolbar are both identified by
    // the same translated text.
    SetIdObjetoDock(pMarco->NewObjeto(EMITipoMapObjeto::Dock), VCIdentificadorTotal(EMITipoMapObjeto::Toolbar, pToolbar->GetFullID()));
    return pMarco;
}
