#include "vcprocesadorlistaclient.h"
#include "catalogue/dictionary/campo.h"
#include "model/values/vcdato.h"
#include "model/vcgestormensajes.h"
#include "model/records/vckeyarray.h"
#include "processes/records/vcregistro.h"
#include "processes/records/vctabladir.h"
#include "processes/vctransaccionexception.h"
#include "session/vcclientcalculador.h"
#include "session/vcclientficha.h"
#include "session/vcmainsucursalrundata.h"
#include "vcprocesadorfichaclient.h"
#include "vcthreadlectorclientlista.h"
#include <QCoreApplication>
#include <QScopeGuard>

VCProcesadorListaClient::VCProcesadorListaClient(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla)
    : VCProcesadorListaClient(new VCClientFicha(pSucursal, idTabla))
{
}

VCProcesadorListaClient::VCProcesadorListaClient(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla)
    : VCProcesadorListaClient(new VCClientFicha(pSucursal, tabla))
{
}

VCProcesadorListaClient::VCProcesadorListaClient(VCClientFicha *pFicha)
    : m_pFicha(pFicha)
{
    SetCalculador(new VCClientCalculador(pFicha));
}

VCProcesadorListaClient::VCProcesadorListaClient(VCProcesadorListaClient const &otro)
    : VCProcesadorClient(otro)
    , m_pFicha(new VCClientFicha(*otro.m_pFicha))
{
    SetCalculador(new VCClientCalculador(m_pFicha.get()));
    m_bEnEventoSlot = otro.GetProcesadorPrincipal()->m_bEnEventoSlot;
}

VCProcesadorListaClient::~VCProcesadorListaClient()
{
    m_pLector.reset();                                    // it reads from all the rest
    m_pCalculador.reset();                                // bound to the record
}

VCProcesadorListaClient *VCProcesadorListaClient::CreaDeHistorico(VCClientFicha &ficha, VCIdentificadorPrimario const &idHistorico, bool bModo)
{
    auto pTabladir = std::make_unique<VCTabladir>();
    VCClientFicha *pFicha = ficha.CargarHistorico(idHistorico, *pTabladir, bModo) ? ficha.CrearFichaHistorico(idHistorico) : nullptr;
    if (!pFicha)
        return nullptr;
    auto *pLista = new VCProcesadorListaClient(pFicha);
    pLista->SetTabladir(pTabladir.release());
    return pLista;
}

VCFicha *VCProcesadorListaClient::GetFicha() const { return m_pFicha.get(); }
VCMainSucursalRun *VCProcesadorListaClient::GetSucursal() const { return m_pFicha->GetSucursal(); }

bool VCProcesadorListaClient::EresTu(unsigned int nInstancia, VCIdentificadorPrimario const &idTabla)
{
    return m_pFicha->GetIDTabla() == idTabla && unsigned(GetSucursal()->GetInstancia()->m_nCodigo) == nInstancia;
}

VCProcesador *VCProcesadorListaClient::DuplicarProcesador()
{
    auto *pDuplicado = new VCProcesadorListaClient(*this);
    pDuplicado->SetTabladir(new VCTabladir(GetTabladir()));
    const int nActual = GetPropietario()->m_nDirActual;
    pDuplicado->m_nDirActual = nActual >= 0 && unsigned(nActual) < GetTabladir().GetCuenta() ? nActual : -1;
    return pDuplicado;
}

VCProcesador *VCProcesadorListaClient::CrearProcesadorFichaMismaTabla()
{
    return new VCProcesadorFichaClient(m_pFicha.get());
}

// --- Formulas ----------------------------------------------------------------------------------------------------------

static void PonLugar(VCCalculador &calculador, VCProcesadorLista const &lista)
{
    calculador.SetVariableSistema(VCCalculador::eListSize, lista.GetTabladir().GetCuenta());
    calculador.SetVariableSistema(VCCalculador::eListPos, unsigned(lista.GetPropietario()->m_nDirActual + 1));
}

VCValorFormula VCProcesadorListaClient::CalcularValor(VCFormula const &formula)
{
    PonLugar(*m_pCalculador, *this);
    return m_pCalculador->CalcularValor(formula);
}

VCDato VCProcesadorListaClient::CalcularFormulaConFichaExterna(VCClientFicha *pFicha, VCFormula const &formula)
{
    if (pFicha == m_pFicha.get())
        return CalcularFormula(formula);
    // With the same local variables as the formulas of the list.
    VCCalculador &calculador = *pFicha->m_pCalculador;
    bool bPropias = false;
    VCRunVariables *pVariables = calculador.SoltarRunVariables(bPropias);
    const auto repone = qScopeGuard([&] { calculador.SetRunVariables(pVariables, bPropias); });
    calculador.SetRunVariables(m_pRunVariables.get(), false);
    PonLugar(calculador, *this);
    return calculador.Calcular(formula);
}

// --- The current record ------------------------------------------------------------------------------------------------

bool VCProcesadorListaClient::LeerFicha(unsigned int nDir) { return m_pFicha->Leer(nDir); }
bool VCProcesadorListaClient::IsEmptyCampo(int nCampo) { return m_pFicha->IsEmpty(nCampo); }
void VCProcesadorListaClient::GetCampo(int nCampo, VCDato &dato) { m_pFicha->GetCampo(nCampo, dato); }
void VCProcesadorListaClient::GetCampo(int nCampo, QVariant &valor) { m_pFicha->GetCampo(nCampo, valor); }
void VCProcesadorListaClient::GetCampo(QString const &szCampo, VCDato &dato) { m_pFicha->GetCampo(szCampo, dato); }
void VCProcesadorListaClient::GetCampoBuffer(int nCampo, QByteArray &bytes) { m_pFicha->GetCampoBuffer(nCampo, bytes); }
void VCProcesadorListaClient::GetCampoBuffer(QString const &szCampo, QByteArray &bytes) { m_pFicha->GetCampoBuffer(szCampo, bytes); }

// --- A field in every record -------------------------------------------------------------------------------------------

void VCProcesadorListaClient::AllFichasModificarCampo(VCIdentificadorPrimario const &idCampo, VCDato &dato)
{
    ModificaTodas(nullptr, idCampo, dato);
}

void VCProcesadorListaClient::AllFichasModificarCampoSi(VCFormula const &condicion, VCIdentificadorPrimario const &idCampo, VCDato &dato)
{
    ModificaTodas(&condicion, idCampo, dato);
}

// In the transaction of the running process: an undone one is then its affair. Without a process in one of its own.
void VCProcesadorListaClient::ModificaTodas(VCFormula const *pCondicion, VCIdentificadorPrimario const &idCampo, VCDato const &dato)
{
    VCMapObjeto const *pTabla = GetMapTabla();
    const int nCampo = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
    if (!GetTabladir().GetCuenta() || nCampo < 0)
        return;
    StopThreadLectorFichas();
    const auto reanuda = qScopeGuard([this] {
        ResetThreadLectorFichas();
        StartThreadLectorFichas();
    });
    const QString szNombre = tr("Modificar campo en %1 %2").arg(GetTabladir().GetCuenta()).arg(pTabla->GetNombre());
    unsigned int nTransaccion = GetProcesadorPrincipal()->m_nTransaccion;
    const bool bPropia = !nTransaccion;
    if (bPropia && !GetSucursal()->IniciarTransaccion(szNombre, &nTransaccion))
        return;
    auto deshace = qScopeGuard([&] {
        if (bPropia)
            GetSucursal()->AbortarTransaccion(nTransaccion);
    });
    VCClientFicha ficha(*m_pFicha);
    try {
        for (unsigned int i = 0; i < GetTabladir().GetCuenta(); i++) {
            ficha.LockLeer(GetTabladir().GetDir(i), nTransaccion);
            if (pCondicion && ficha.m_pCalculador->Calcular(*pCondicion).GetValor().IsZero())
                continue;
            ficha.SetCampo(nCampo, dato);
            ficha.Modificar(nTransaccion);
        }
    } catch (VCTransaccionException const &) {
        if (!bPropia)
            throw;
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, tr("La transacción %1 ha sido deshecha").arg(szNombre), VCGestorMensajes::Aviso, 0);
        return;
    }
    deshace.dismiss();
    if (bPropia)
        GetSucursal()->FinalizarTransaccion(nTransaccion);
}

// --- Related records ---------------------------------------------------------------------------------------------------

VCProcesadorLista *VCProcesadorListaClient::CargarHistoricoTodos(VCIdentificadorPrimario const &idHistorico, bool bModo, bool bProgreso)
{
    int nUltimo = -1;
    const auto avanza = [&](int nPorcentaje) {
        if (!bProgreso || nPorcentaje == nUltimo)
            return;
        nUltimo = nPorcentaje;
        emit progressChanged(nPorcentaje);
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
    };
    auto pTodas = std::make_unique<VCTabladir>();
    unsigned int nLeidas = 0;
    bool bAlguna = false;
    for (unsigned int i = 0; i < GetTabladir().GetCuenta(); i++) {
        avanza(int(quint64(i) * 100 / GetTabladir().GetCuenta()));
        if (i >= nLeidas)
            nLeidas = OptimizaLecturas(i);
        VCTabladir suyas;
        if (!LeerFicha(GetTabladir().GetDir(i)) || !m_pFicha->CargarHistorico(idHistorico, suyas, bModo))
            continue;
        bAlguna = true;
        for (unsigned int nDir : suyas)                   // no record belongs to two
            pTodas->Add(nDir);
    }
    avanza(100);
    VCClientFicha *pFicha = bAlguna ? m_pFicha->CrearFichaHistorico(idHistorico) : nullptr;
    if (!pFicha)
        return nullptr;
    auto *pLista = new VCProcesadorListaClient(pFicha);
    pLista->SetTabladir(pTodas.release());
    return pLista;
}

VCProcesadorLista *VCProcesadorListaClient::CargarMaestrosPrivada(VCIdentificadorPrimario const &idCampo, VCKeyArray const &claves)
{
    auto *pMaestro = static_cast<VCClientFicha *>(m_pFicha->GetFichaMaestro(idCampo));
    if (!pMaestro)
        return nullptr;
    auto pTabladir = std::make_unique<VCTabladir>();
    VCKeyArray noHalladas(claves.GetKeylen());
    if (!pMaestro->BuscaMultiLeeKeyCodigo(claves, *pTabladir, noHalladas))
        return nullptr;
    auto *pLista = new VCProcesadorListaClient(new VCClientFicha(*pMaestro));
    pLista->SetTabladir(pTabladir.release());
    return pLista;
}

VCProcesadorLista *VCProcesadorListaClient::CargarHistoricoFichaActual(VCIdentificadorPrimario const &idHistorico, bool bModo)
{
    return CreaDeHistorico(*m_pFicha, idHistorico, bModo);
}

VCProcesadorLista *VCProcesadorListaClient::CargarHistoricoFichaActualTabladirOnly(VCIdentificadorPrimario const &idHistorico, bool bModo)
{
    return CreaDeHistorico(*m_pFicha, idHistorico, bModo);
}
