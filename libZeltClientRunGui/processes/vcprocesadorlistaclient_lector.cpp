// What lists on the screen live from: records read ahead of them, and the totals of their footers.
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include "processes/records/vcregistro.h"
#include "processes/records/vctabladir.h"
#include "session/vccacheregistrostabla.h"
#include "session/vcclientcalculador.h"
#include "session/vcclientficha.h"
#include "session/vcmainsucursalrundata.h"
#include "vcprocesadorlistaclient.h"
#include "vcthreadlectorclientlista.h"

void VCProcesadorListaClient::InitThreadLectorFichas()
{
    m_pLector = std::make_unique<VCThreadLectorClientLista>(this);
}

// Those that show this one's list have readers of their own.
void VCProcesadorListaClient::StartThreadLectorFichas()
{
    if (m_pLector)
        m_pLector->Arranca();
    for (VCProcesadorLista *pHijo : qAsConst(m_aHijos))
        pHijo->StartThreadLectorFichas();
}

void VCProcesadorListaClient::StopThreadLectorFichas()
{
    if (m_pLector)
        m_pLector->stop();
    for (VCProcesadorLista *pHijo : qAsConst(m_aHijos))
        pHijo->StopThreadLectorFichas();
}

void VCProcesadorListaClient::ResetThreadLectorFichas()
{
    if (m_pLector)
        m_pLector->Reset();
    for (VCProcesadorLista *pHijo : qAsConst(m_aHijos))
        pHijo->ResetThreadLectorFichas();
}

// One request for the next records that the cache lacks.
unsigned int VCProcesadorListaClient::OptimizaLecturas(unsigned int nPosicion)
{
    constexpr unsigned int nPrimeraPagina = 48;
    VCTabladir const &lista = GetTabladir();
    const bool bPrimera = nPosicion == 0xFFFFFFFF;
    const unsigned int nFin = bPrimera ? qMin(lista.GetCuenta(), nPrimeraPagina) : lista.GetCuenta();
    const unsigned int nLongitud = m_pFicha->m_pRegistro->GetLongitud();
    const unsigned int nBloque = qBound(nPrimeraPagina, 20480 / qMax(1u, nLongitud), 240u);
    VCMainSucursalRunData *pSucursal = m_pFicha->GetSucursal();
    VCCacheRegistrosTabla *pCache = pSucursal->GetCacheRegistros(m_pFicha->GetIDTabla());
    VCTabladir pedidas;
    unsigned int n = bPrimera ? 0 : nPosicion;
    n = pCache ? pCache->BuscaNoLeidos(lista, n, nFin, nBloque, pedidas) : nFin;
    if (pedidas.GetCuenta()) {
        VCRegistro registro(m_pFicha->GetMapTabla());
        pSucursal->MultiLeerRegistros(&registro, &pedidas);
    }
    return n;
}

bool VCProcesadorListaClient::EstaLeida(unsigned int nPosicion) const
{
    VCCacheRegistrosTabla const *pCache = m_pFicha->GetSucursal()->GetCacheRegistros(m_pFicha->GetIDTabla());
    VCTabladir pedidas;
    if (pCache)
        pCache->BuscaNoLeidos(GetTabladir(), nPosicion, nPosicion + 1, 1, pedidas);
    return !pedidas.GetCuenta();
}

// --- Requests of the views ---------------------------------------------------------------------------------------------

bool VCProcesadorListaClient::PideFila(unsigned int nPosicion)
{
    if (EstaLeida(nPosicion))
        return false;
    m_pLector->PideFila(nPosicion);
    m_pLector->Arranca();
    return true;
}

bool VCProcesadorListaClient::AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna)
{
    if (!m_pLector->AddColaThreadLectorFichasMaestras(pFicha, claveCodigo, nFila, nColumna))
        return false;
    m_pLector->Arranca();
    return true;
}

bool VCProcesadorListaClient::AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna)
{
    if (!m_pLector->AddColaThreadLectorObjetos(pFicha, szReferencia, nFila, nColumna))
        return false;
    m_pLector->Arranca();
    return true;
}

bool VCProcesadorListaClient::AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice,
                                                              QByteArray const &clave, int nFila, int nColumna)
{
    if (!m_pLector->AddColaThreadLectorFichasVarias(pFicha, idIndice, clave, nFila, nColumna))
        return false;
    m_pLector->Arranca();
    return true;
}

// --- Totals ------------------------------------------------------------------------------------------------------------

void VCProcesadorListaClient::AddAcumulador(int n, VCFormula const *pFormula)
{
    if (size_t(n) >= m_formulas.size()) {
        m_formulas.resize(size_t(n) + 1, nullptr);
        m_acumulados.resize(size_t(n) + 1);
    }
    m_formulas[size_t(n)] = pFormula;
}

void VCProcesadorListaClient::ResetAcumulados()
{
    if (!m_pFichaAcumulador) {
        m_pFichaAcumulador = std::make_unique<VCClientFicha>(*m_pFicha);
        m_pCalculadorAcumulador = std::make_unique<VCClientCalculador>(m_pFichaAcumulador.get());
    }
    m_pCalculadorAcumulador->SetVariableSistema(VCCalculador::eListSize, GetTabladir().GetCuenta());
    m_bAcumulados = false;
    QMutexLocker cierre(&m_mutexAcumulados);
    std::fill(m_acumulados.begin(), m_acumulados.end(), VCDecimal());
}

// Reads and computes without the lock, which the views take while they paint.
void VCProcesadorListaClient::AcumularAt(unsigned int nPosicion)
{
    if (!m_pFichaAcumulador->Leer(GetTabladir().GetDir(nPosicion)))
        return;
    std::vector<VCDecimal> valores(m_formulas.size());
    for (size_t i = 0; i < m_formulas.size(); i++) {
        if (m_formulas[i])
            valores[i] = m_pCalculadorAcumulador->Calcular(*m_formulas[i]).GetValor();
    }
    QMutexLocker cierre(&m_mutexAcumulados);
    for (size_t i = 0; i < valores.size(); i++)
        m_acumulados[i] += valores[i];
}

VCDecimal VCProcesadorListaClient::GetAcumulado(int n) const
{
    QMutexLocker cierre(&m_mutexAcumulados);
    return n >= 0 && size_t(n) < m_acumulados.size() ? m_acumulados[size_t(n)] : VCDecimal();
}
