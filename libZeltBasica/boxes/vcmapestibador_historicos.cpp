// Plural links: derived in the masters of the loaded data boxes, never stored.
#include "catalogue/historico.h"
#include "catalogue/tabla.h"
#include "vcmapcajadatos.h"
#include "vcmapestibador.h"

void VCMapEstibador::CreaHistoricos(VCMapCajaDatos *pCaja)
{
    QMutexLocker cerrojo(&m_mutex);
    if (VCContenedorMapObjetos::Subcaja const *pTablas = pCaja->GetSubcaja(EMITipoMapObjeto::Tabla)) {
        for (VCMapObjeto const *pTabla : *pTablas)
            CrearHistoricosEnLosMaestrosDe(pTabla);
    }
}

void VCMapEstibador::HeredarHistoricos_TablasExtension(VCMapCajaDatos *pCaja)
{
    QMutexLocker cerrojo(&m_mutex);
    if (VCContenedorMapObjetos::Subcaja const *pTablas = pCaja->GetSubcaja(EMITipoMapObjeto::Tabla)) {
        for (VCMapObjeto *pTabla : *pTablas) {
            if (GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension)
                HeredarHistoricosTablaExtension(pTabla);
        }
    }
}

// When the boxes that it inherits from are there.
void VCMapEstibador::DerivaHistoricos(VCMapCaja *pCaja)
{
    if (auto pDatos = qobject_cast<VCMapCajaDatos *>(pCaja)) {
        CreaHistoricos(pDatos);
        HeredarHistoricos_TablasExtension(pDatos);
    }
}

// A box read again has lost the links in its masters, those that other boxes made there too.
void VCMapEstibador::RehazHistoricos(VCMapCaja *pCaja)
{
    DerivaHistoricos(pCaja);
    for (VCMapCajaDatos *pOtra : QList<VCMapCajaDatos *>(m_cajasDatos)) {
        if (pOtra != pCaja && pOtra->HeredasDeLaCaja_Recursivo(pCaja->m_szID))
            DerivaHistoricos(pOtra);
    }
}

void VCMapEstibador::LimpiarHistoricos()
{
    for (VCMapCajaDatos *pCaja : qAsConst(m_cajasDatos))
        pCaja->LimpiarHistoricos();
}

void VCMapEstibador::ReinitHistoricos()
{
    QMutexLocker cerrojo(&m_mutex);
    LimpiarHistoricos();
    for (VCMapCajaDatos *pCaja : qAsConst(m_cajasDatos))
        CreaHistoricos(pCaja);
    for (VCMapCajaDatos *pCaja : qAsConst(m_cajasDatos))
        HeredarHistoricos_TablasExtension(pCaja);
}
