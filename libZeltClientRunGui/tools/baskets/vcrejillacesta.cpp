/*
 * Keeps a grid and a basket of the session equal. The grid starts with a copy of the basket's
 * list, then each side answers the other's change signal with a fresh copy. Both directions share
 * m_bCopiando, without which one change could bounce between them.
 */
#include "vcrejillacesta.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "session/vcmainsucursalrunapp.h"
#include <QScopedValueRollback>

bool VCRejillaCesta::InitCesta(VCMapObjeto const *pCesta, VCMainSucursalRunApp *pSucursal)
{
    m_pCesta = pCesta;
    m_pSucursal = pSucursal;
    VCProcesadorListaClient *pLista = pSucursal->CreaCopiaProcesadorCesta(pCesta->GetIdentificador());
    if (!pLista || !Init(pLista))
        return false;
    // Connected after Init, so that the first load isn't written back to the basket.
    connect(this, &VCPVControlLista::tabladirChanged, this, &VCRejillaCesta::onTabladirChanged);
    connect(pSucursal, &VCMainSucursalRunApp::cestaChanged, this, &VCRejillaCesta::onCestaChanged);
    connect(pSucursal, &VCMainSucursalRunApp::cestaMensaje, this, [this](VCIdentificadorPrimario const &idCesta, QString const &szTexto) {
        if (idCesta == m_pCesta->GetIdentificador())
            emit mensaje(szTexto);
    });
    return true;
}

void VCRejillaCesta::onTabladirChanged()
{
    if (m_bCopiando)
        return;
    // The rollback restores the flag however the method is left.
    const QScopedValueRollback<bool> copiando(m_bCopiando, true);
    m_pSucursal->SetTabladirCesta(m_pCesta->GetIdentificador(), &GetLista()->GetTabladir());
}

void VCRejillaCesta::onCestaChanged(VCIdentificadorPrimario const &idCesta)
{
    // The session's signal carries the id of the changed basket, so changes to others are dropped
    // here.
    if (m_bCopiando || idCesta != m_pCesta->GetIdentificador())
        return;
    const QScopedValueRollback<bool> copiando(m_bCopiando, true);
    // Without a copy, the grid keeps its present records.
    if (VCTabladir *pTabladir = m_pSucursal->CreaCopiaTabladirCesta(idCesta))
        SetTabladir(pTabladir);
}

VCProcesadorListaClient *VCRejillaCesta::CrearProcesadorListaSelect()
{
    return static_cast<VCProcesadorListaClient *>(CreateProcesadorMultiseleccion());
}

void VCRejillaCesta::QuitaSeleccionadas()
{
    VCTabladir seleccionadas;
    if (GetMultiSeleccion(&seleccionadas))
        RemoveTabladir(&seleccionadas);
}
