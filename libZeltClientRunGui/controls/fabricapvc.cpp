#include "catalogue/genericos.h"
#include "grids/vcpvcontrolrejilla.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcprocesadorpropio.h"
#include "vcpvcontrollistview.h"

static VCPVControl *InitLista(VCPVControlLista *pControl, VCProcesador *pProcesador, bool bElegir, VCPVControl *pPadre)
{
    pControl->m_pPVCPadre = pPadre;
    pControl->m_bElegir = bElegir;
    if (pControl->Init(static_cast<VCProcesadorListaClient *>(pProcesador)))
        return pControl;
    delete pControl;
    return nullptr;
}

template <typename Control>
static VCPVControl *CreaLista(VCProcesador *pProcesador, bool bElegir, VCPVControl *pPadre, QWidget *pParent)
{
    return InitLista(new Control(pParent), pProcesador, bElegir, pPadre);
}

// A row for each kind of object that a control shows. The row's function takes the processor.
static const struct
{
    EMITipoMapObjeto eTipo;
    EMIOrigenDeDatos eOrigen;
    VCPVControl *(*pCrea)(VCProcesador *, bool, VCPVControl *, QWidget *);
} aControles[] = {
    {EMITipoMapObjeto::Rejilla, EMIOrigenDeDatos::Lista, CreaLista<VCPVControlRejilla>},
    {EMITipoMapObjeto::ListView, EMIOrigenDeDatos::Lista, CreaLista<VCPVControlListView>},
};

VCPVControl *VCPVControl::CrearPVC(VCProcesador *pProcesador, bool bElegir, VCPVControl *pPadre, QWidget *pParent)
{
    VCProcesadorPropio<VCProcesador> propio(pProcesador);
    for (auto const &fila : aControles) {
        if (pProcesador->m_pMOMain && fila.eTipo == pProcesador->m_pMOMain->GetTipo() && fila.eOrigen == pProcesador->m_eOrigen)
            return fila.pCrea(propio.release(), bElegir, pPadre, pParent);
    }
    return nullptr;
}
