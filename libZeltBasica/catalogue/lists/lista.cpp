/*
 * Holds the rules for properties that many kinds of list share, so that each kind only states its
 * row numbers in a VCFilasLista. Its handlers pass the row number on: IsVisible() hides rows that
 * depend on another one, GetItems() fills the choices, and CheckMenupopup() keeps menu and menu
 * type consistent.
 */
#include "lista.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/accesores.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

static bool EsMenuPersonalizado(VCMapObjeto const *pLista, int nTipoMenu)
{
    // The row is read as signed char, so the type must be stored in one byte.
    return ValorFila<signed char>(pLista, nTipoMenu) == int(EMITipoDeMenupopupGeneric::Personalizado);
}

bool VCFilasLista::IsVisible(int nPropiedad, VCMapObjeto const *pLista) const
{
    if (nInforme >= 0 && nPropiedad == nInforme)
        return false;
    // The dependent row comes directly after the one that controls it. If a .def file separates
    // them, the wrong row is hidden.
    if (nTipoMenu >= 0 && nPropiedad == nTipoMenu + 1)
        return EsMenuPersonalizado(pLista, nTipoMenu);
    if (nToolbar >= 0 && nPropiedad == nToolbar + 1)
        return !ValorFila<VCIdentificadorRef>(pLista, nToolbar).IsEmpty();
    return true;
}

void VCFilasLista::GetItems(int nPropiedad, VCMapObjeto const *pLista, VCEnumList &lista) const
{
    // Covers three rows: with nFormularios = 5, rows 5, 6 and 7 get the same choices.
    if (nFormularios >= 0 && nPropiedad >= nFormularios && nPropiedad <= nFormularios + 2) {
        if (VCMapCaja const *pCaja = pLista->GetCaja())
            pCaja->GetAllObjetosAparcablesSegunOrigen(EMIOrigenDeDatos::Ficha, GetIDTablaAsociada(pLista), lista, true);
    } else if (nInforme >= 0 && nPropiedad == nInforme) {
        AddItemsObjetosCaja(pLista, EMITipoMapObjeto::Informe, lista, DeLaTabla(GetIDTablaAsociada(pLista)));
    } else if (nTipoMenu >= 0 && nPropiedad == nTipoMenu + 1) {
        AddItemsObjetosCaja(pLista, EMITipoMapObjeto::Menu, lista, {}, false);
    } else if (nToolbar >= 0 && nPropiedad == nToolbar) {
        AddItemsObjetosCaja(pLista, EMITipoMapObjeto::Toolbar, lista);
    }
}

void VCFilasLista::CheckMenupopup(VCMapObjeto *pLista) const
{
    // nTipoMenu is used unchecked here, so the kind must have that row; -1 is not accepted.
    if (!EsMenuPersonalizado(pLista, nTipoMenu))
        pLista->SetDataPropiedad(nTipoMenu + 1, VCIdentificadorRef());
}

void AddItemsOtrosAparcables(VCMapObjeto const *pLista, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla,
                             VCEnumList &lista, bool bNinguno)
{
    VCMapCaja const *pCaja = pLista->GetCaja();
    if (!pCaja)
        return;
    VCEnumList aparcables;
    pCaja->GetAllObjetosAparcablesSegunOrigen(eOrigen, tabla, aparcables, bNinguno);
    // The kind is part of the comparison, so an object of another kind with the same identifier
    // stays in the list.
    const VCIdentificadorTotal propio(pLista->GetTipo(), pLista->GetFullID());
    for (int i = 0; i < aparcables.m_aValores.size(); i++) {
        if (aparcables.m_aValores[i].value<VCIdentificadorTotal>() != propio)
            lista.addItem(aparcables.m_aszTextos[i], aparcables.m_aValores[i]);
    }
}
