/*
 * Holds the state of a processor that works on one record and answers questions about its table.
 * The table is that of the calculator, so without a calculator there is no table and lookups find
 * nothing. Derived classes set the record; this class deletes it unless m_bFichaAjena is set.
 */
#include "vcprocesadorficha.h"
#include "catalogue/genericos.h"
#include "formula/vccalculador.h"
#include "model/vcmapobjeto.h"
#include "processes/instructions/tablainstrucciones.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"

VCProcesadorFicha::VCProcesadorFicha()
    : VCProcesador(EMIOrigenDeDatos::Ficha)
{
}

VCProcesadorFicha::VCProcesadorFicha(VCProcesadorFicha const &otro)
    : VCProcesador(otro)
{
}

VCProcesadorFicha::~VCProcesadorFicha()
{
    m_pCalculador.reset();                                 // first, because it uses the record
    if (!m_bFichaAjena)
        delete m_pFicha;
}

VCMapObjeto const *VCProcesadorFicha::GetMapTabla() const
{
    return m_pCalculador ? m_pCalculador->m_pMapTabla : nullptr;
}

int VCProcesadorFicha::LocalizaObjetoTabla(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id) const
{
    VCMapObjeto const *pTabla = GetMapTabla();
    return pTabla ? pTabla->LocalizaIdObjeto(eTipo, id) : -1;
}

bool VCProcesadorFicha::EsTuTablaOrigen(VCIdentificadorRef const &tabla)
{
    return GetMapTabla() && GetMapTabla()->GetFullID() == tabla;
}

bool VCProcesadorFicha::EjecutarInstruccion(VCMapObjeto const *pInstr)
{
    // The result tells the caller whether the instruction has a version for one record; without
    // one nothing is run.
    VCPlanInstruccion const &plan = VCPlanInstruccion::De(pInstr);
    if (plan.m_pFicha)
        plan.m_pFicha(*this, pInstr);
    return plan.m_pFicha;
}

std::function<void()> VCProcesadorFicha::GuardaDatos()
{
    // Without a record or its m_pRegistro the function returned is empty, and calling an empty
    // std::function throws, so callers must test it.
    return m_pFicha && m_pFicha->m_pRegistro ? m_pFicha->GuardaContenido() : nullptr;
}

void VCProcesadorFicha::NotificacionRefresco(VCTabladir const *pCambios)
{
    const unsigned int nDir = m_pFicha ? m_pFicha->GetDir() : 0;
    for (unsigned int nCambiada : *pCambios) {
        if (nCambiada == nDir)
            emit fichaChanged(nDir);
    }
}
