/*
 * Ties a processor to one record and to a calculator made for that record, and replaces both
 * together in PonFicha(). Duplicates start from the copy constructor with an empty record, which
 * is then filled or exchanged for the shared one. Processors for masters get a copy of the
 * master's record, and plural links become list processors.
 */
#include "vcprocesadorfichadatos.h"
#include "vccalculadordatos.h"
#include "vcfichadatos.h"
#include "vcprocesadorlistadatos.h"

VCProcesadorFichaDatos::VCProcesadorFichaDatos(VCFichaDatos *pFicha)
{
    PonFicha(pFicha);
}

VCProcesadorFichaDatos::VCProcesadorFichaDatos(VCProcesadorFichaDatos const &otro)
    : VCProcesadorDatos(otro)
{
    PonFicha(otro.GetFichaDatos()->CreaVacia());
    m_bEnEventoSlot = otro.GetProcesadorPrincipal()->m_bEnEventoSlot;
}

void VCProcesadorFichaDatos::PonFicha(VCFichaDatos *pFicha)
{
    m_pFicha = pFicha;
    SetCalculador(pFicha->GetEntorno()->CreaCalculador(pFicha));
}

VCFichaDatos *VCProcesadorFichaDatos::GetFichaDatos() const { return static_cast<VCFichaDatos *>(m_pFicha); }
VCEntornoDatos *VCProcesadorFichaDatos::GetEntorno() const { return GetFichaDatos()->GetEntorno(); }
bool VCProcesadorFichaDatos::ModificarFichaNoAsegurada() { return GetFichaDatos()->ModificarNoAsegurada(); }

void VCProcesadorFichaDatos::SetFichaDeTrabajo(VCFicha *pFicha)
{
    // Creates a new calculator, because the old one uses the old record. The new one gets
    // the variables that the old one owned.
    VCFicha *pAnterior = m_bFichaAjena ? nullptr : m_pFicha;
    bool bPropias = false;
    VCRunVariables *pVariables = m_pCalculador->SoltarRunVariables(bPropias);
    m_bFichaAjena = true;
    PonFicha(static_cast<VCFichaDatos *>(pFicha));
    if (bPropias)
        m_pCalculador->SetRunVariables(pVariables, true);
    // Deleted last, because the old calculator used this record until PonFicha() replaced it. If
    // the same record is set again it survives, but now counts as borrowed.
    if (pAnterior != pFicha)
        delete pAnterior;
}

VCProcesador *VCProcesadorFichaDatos::DuplicarProcesador()
{
    VCProcesadorFichaDatos *pDuplicado = CreaIgual();
    pDuplicado->m_pFicha->CopyFrom(m_pFicha);
    return pDuplicado;
}

VCProcesadorFicha *VCProcesadorFichaDatos::DuplicarProcesadorConMismaFicha()
{
    VCProcesadorFichaDatos *pDuplicado = CreaIgual();
    // Deletes the empty record that the copy constructor made, and marks the shared one as
    // borrowed, so the duplicate won't delete it.
    pDuplicado->SetFichaDeTrabajo(m_pFicha);
    return pDuplicado;
}

VCProcesador *VCProcesadorFichaDatos::HijoConCopia(VCFicha const *pMaestro)
{
    // The new processor takes ownership of its record, so it gets a copy and not the master that
    // m_pFicha returned. Without a master the result is null.
    return pMaestro ? Hijo(GetEntorno()->CreaProcesadorFicha(static_cast<VCFichaDatos const *>(pMaestro)->CreaCopia())) : nullptr;
}

VCProcesador *VCProcesadorFichaDatos::CrearSubProcesadorFichaMaestroLee(VCIdentificadorPrimario const &idCampo)
{
    return HijoConCopia(m_pFicha->TicarMaestro(idCampo));
}

VCProcesador *VCProcesadorFichaDatos::CrearSubProcesadorFichaMaestroLockLee(unsigned int nTransaccion, VCIdentificadorPrimario const &idCampo)
{
    return HijoConCopia(m_pFicha->LockTicarMaestro(idCampo, nTransaccion));
}

VCProcesador *VCProcesadorFichaDatos::CargarHistorico(VCIdentificadorPrimario const &idHistorico, bool bModo)
{
    return VCProcesadorListaDatos::CreaDeHistorico(*GetFichaDatos(), idHistorico, bModo);
}

bool VCProcesadorFichaDatos::EresTu(unsigned int nInstancia, VCIdentificadorPrimario const &idTabla)
{
    return GetFichaDatos()->EsDeTabla(nInstancia, idTabla);
}
