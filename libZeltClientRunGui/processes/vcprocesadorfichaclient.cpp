#include "vcprocesadorfichaclient.h"
#include "processes/records/vctabladir.h"
#include "session/vcclientcalculador.h"
#include "session/vcclientficha.h"
#include "session/vcmainsucursalrundata.h"
#include "vcprocesadorlistaclient.h"

VCProcesadorFichaClient::VCProcesadorFichaClient(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla)
{
    PonFicha(new VCClientFicha(pSucursal, idTabla));
}

VCProcesadorFichaClient::VCProcesadorFichaClient(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla)
{
    PonFicha(new VCClientFicha(pSucursal, tabla));
}

VCProcesadorFichaClient::VCProcesadorFichaClient(VCClientFicha const *pFicha)
{
    PonFicha(new VCClientFicha(*pFicha));
}

VCProcesadorFichaClient::VCProcesadorFichaClient(VCProcesadorFichaClient const &otro)
    : VCProcesadorClient(otro)
{
    PonFicha(new VCClientFicha(*otro.GetClientFicha()));
    m_bEnEventoSlot = otro.GetProcesadorPrincipal()->m_bEnEventoSlot;
}

VCProcesadorFichaClient::~VCProcesadorFichaClient() = default;

void VCProcesadorFichaClient::PonFicha(VCClientFicha *pFicha)
{
    m_pFicha = pFicha;
    SetCalculador(new VCClientCalculador(pFicha));
}

VCClientFicha *VCProcesadorFichaClient::GetClientFicha() const { return static_cast<VCClientFicha *>(m_pFicha); }
VCMainSucursalRun *VCProcesadorFichaClient::GetSucursal() const { return GetClientFicha()->GetSucursal(); }
bool VCProcesadorFichaClient::ModificarFichaNoAsegurada() { return GetClientFicha()->ModificarNoAsegurada(); }

void VCProcesadorFichaClient::SetFichaDeTrabajo(VCFicha *pFicha)
{
    // The calculator is bound to the record: a new one takes its place, with the variables that were the old one's own.
    VCFicha *pAnterior = m_bFichaAjena ? nullptr : m_pFicha;
    bool bPropias = false;
    VCRunVariables *pVariables = m_pCalculador->SoltarRunVariables(bPropias);
    m_bFichaAjena = true;
    PonFicha(static_cast<VCClientFicha *>(pFicha));
    if (bPropias)
        m_pCalculador->SetRunVariables(pVariables, true);
    if (pAnterior != pFicha)
        delete pAnterior;
}

VCProcesador *VCProcesadorFichaClient::DuplicarProcesador()
{
    auto *pDuplicado = new VCProcesadorFichaClient(*this);
    pDuplicado->m_pFicha->CopyFrom(m_pFicha);
    return pDuplicado;
}

VCProcesadorFicha *VCProcesadorFichaClient::DuplicarProcesadorConMismaFicha()
{
    auto *pDuplicado = new VCProcesadorFichaClient(*this);
    pDuplicado->SetFichaDeTrabajo(m_pFicha);
    return pDuplicado;
}

VCProcesador *VCProcesadorFichaClient::HijoConCopia(VCFicha const *pMaestro)
{
    if (!pMaestro)
        return nullptr;
    auto *pHijo = new VCProcesadorFichaClient(static_cast<VCClientFicha const *>(pMaestro));
    pHijo->m_pFicha->CopyFrom(pMaestro);
    return Hijo(pHijo);
}

VCProcesador *VCProcesadorFichaClient::CrearSubProcesadorFichaMaestroLee(VCIdentificadorPrimario const &idCampo)
{
    return HijoConCopia(m_pFicha->TicarMaestro(idCampo));
}

VCProcesador *VCProcesadorFichaClient::CrearSubProcesadorFichaMaestroLockLee(unsigned int nTransaccion, VCIdentificadorPrimario const &idCampo)
{
    return HijoConCopia(m_pFicha->LockTicarMaestro(idCampo, nTransaccion));
}

VCProcesador *VCProcesadorFichaClient::CargarHistorico(VCIdentificadorPrimario const &idHistorico, bool bModo)
{
    return VCProcesadorListaClient::CreaDeHistorico(*GetClientFicha(), idHistorico, bModo);
}

bool VCProcesadorFichaClient::EresTu(unsigned int nInstancia, VCIdentificadorPrimario const &idTabla)
{
    return GetClientFicha()->GetIDTabla() == idTabla && unsigned(GetSucursal()->GetInstancia()->m_nCodigo) == nInstancia;
}

// --- Reader thread -----------------------------------------------------------------------------------------------------

void VCProcesadorFichaClient::InitThreadLectorFichas()
{
    m_pLector = std::make_unique<VCThreadLectorClient>(nullptr);
}

void VCProcesadorFichaClient::StartThreadLectorFichas()
{
    if (m_pLector)
        m_pLector->Arranca();
}

void VCProcesadorFichaClient::StopThreadLectorFichas()
{
    if (m_pLector)
        m_pLector->stop();
}

void VCProcesadorFichaClient::AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna)
{
    m_pLector->AddColaThreadLectorFichasMaestras(pFicha, claveCodigo, nFila, nColumna);
    StartThreadLectorFichas();
}

void VCProcesadorFichaClient::AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna)
{
    m_pLector->AddColaThreadLectorObjetos(pFicha, szReferencia, nFila, nColumna);
    StartThreadLectorFichas();
}

void VCProcesadorFichaClient::AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice,
                                                              QByteArray const &clave, int nFila, int nColumna)
{
    m_pLector->AddColaThreadLectorFichasVarias(pFicha, idIndice, clave, nFila, nColumna);
    StartThreadLectorFichas();
}
