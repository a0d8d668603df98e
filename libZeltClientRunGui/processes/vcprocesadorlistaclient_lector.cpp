// Reads records ahead for the views of a list, and computes the totals of their footers.
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include "protocol/llamadaremota.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientcalculador.h"
#include "records/vcclientficha.h"
#include "records/vckeyarray.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "session/vcgestorsucursalesrun.h"
#include "vcprocesadorlistaclient.h"
#include "vcthreadlectorclientlista.h"
#include <QScopedValueRollback>
#include <QSet>
#include <map>

void VCProcesadorListaClient::InitThreadLectorFichas()
{
    m_pLector = std::make_unique<VCThreadLectorClientLista>(this);
}

// Also starts the reader threads of the processors that share this list.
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

VCCacheRegistrosTabla const *VCProcesadorListaClient::GetCache() const
{
    VCMainSucursalRunData const *pSucursal = GetClientFicha()->GetSucursal();
    VCIdentificadorPrimario const &idTabla = GetClientFicha()->GetIDTabla();
    return pSucursal->GetTablaEnMemoria(idTabla) ? nullptr : pSucursal->GetCacheRegistros(idTabla);
}

namespace {

// Keys of masters that aren't in the caches, by the record object that can read them.
struct MaestrosPedidos
{
    struct DeTabla
    {
        QSet<QByteArray> vistas;
        std::vector<QByteArray> pedidas;
    };
    std::map<VCClientFicha *, DeTabla> porFicha;
    bool bConMaestros = false;                            // some of these masters have masters to read, too

    // Adds the missing masters of ficha, for the pointer fields whose masters recorrida
    // has used. Both are records of the same table.
    void Anota(VCClientFicha &recorrida, VCClientFicha &ficha)
    {
        const QList<VCIdentificadorPrimario> campos = recorrida.GetCamposConFichaMaestro();
        for (VCIdentificadorPrimario const &idCampo : campos) {
            if (GetTipoCampoPuntero(GetCampoByIDPrimario(ficha.GetMapTabla(), idCampo)) != EMITipoCampoPuntero::Maestro)
                continue;
            QByteArray clave;
            bool bHallada = false;
            auto *pMaestro = static_cast<VCClientFicha *>(ficha.TicarMaestroFromCache(idCampo, clave, bHallada));
            auto &recorrido = static_cast<VCClientFicha &>(*recorrida.GetFichaMaestro(idCampo));
            if (pMaestro && bHallada) {
                Anota(recorrido, *pMaestro);
            } else if (pMaestro && !clave.isEmpty()) {
                DeTabla &deTabla = porFicha[pMaestro];
                bConMaestros = bConMaestros || !recorrido.GetCamposConFichaMaestro().isEmpty();
                if (!deTabla.vistas.contains(clave)) {
                    deTabla.vistas.insert(clave);
                    deTabla.pedidas.push_back(clave);
                }
            }
        }
    }
    // Reads the masters, with one request for each record object. False: there was nothing to read.
    bool Lee()
    {
        bool bAlguna = false;
        for (auto &[pFicha, deTabla] : porFicha) {
            if (deTabla.pedidas.empty())
                continue;
            bAlguna = true;
            VCKeyArray claves(deTabla.pedidas.front().size()), noHalladas(claves.GetKeylen());
            for (QByteArray const &clave : deTabla.pedidas)
                claves.Add(clave);
            deTabla.pedidas.clear();
            VCTabladir halladas;
            pFicha->BuscaMultiLeeKeyCodigo(claves, halladas, noHalladas);
        }
        return bAlguna;
    }
};

}

// Reads the masters of many records together. Otherwise a loop over the list would send a request for each master.
void VCProcesadorListaClient::OptimizaMaestros(VCClientFicha &recorrida, unsigned int nDesde, unsigned int nHasta) const
{
    constexpr unsigned int nMuestra = 8;
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    VCClientFicha ficha(recorrida);
    MaestrosPedidos maestros;
    unsigned int nPaso = (nHasta - nDesde) / nMuestra + 1;            // first checks a sample; ends if no masters are missing
    do {                                                  // then all records; and again for the masters of the masters
        maestros.bConMaestros = false;
        for (unsigned int n = nDesde; n < nHasta; n += nPaso) {
            if (ficha.LeerFromCache(GetTabladir().GetDir(n)))
                maestros.Anota(recorrida, ficha);
        }
    } while (std::exchange(nPaso, 1) > 1 ? !maestros.porFicha.empty() : maestros.Lee() && maestros.bConMaestros);
}

// Reads the next records that aren't in the cache, with one request.
unsigned int VCProcesadorListaClient::OptimizaLecturas(unsigned int nPosicion, VCFicha *pFicha)
{
    constexpr unsigned int nPrimeraPagina = 48;
    VCTabladir const &lista = GetTabladir();
    const bool bPrimera = nPosicion == 0xFFFFFFFF;
    const unsigned int nLongitud = GetClientFicha()->m_pRegistro->GetLongitud();
    const unsigned int nBloque = qBound(nPrimeraPagina, 20480 / qMax(1u, nLongitud), 240u);
    const bool bRecorre = !bPrimera && thread() == QThread::currentThread();         // the reader thread gets requests for masters
    unsigned int nFin = bPrimera ? qMin(lista.GetCuenta(), nPrimeraPagina) : lista.GetCuenta();
    if (bRecorre)
        nFin = nPosicion + qMin(nFin - qMin(nFin, nPosicion), nBloque);
    VCMainSucursalRunData *pSucursal = GetClientFicha()->GetSucursal();
    VCCacheRegistrosTabla const *pCache = GetCache();
    VCTabladir pedidas;
    unsigned int n = bPrimera ? 0 : nPosicion;
    pSucursal->ValenCaches(VCMainSucursalRunData::EPara::Mostrar);
    n = pCache ? pCache->BuscaNoLeidos(lista, n, nFin, nBloque, pedidas) : nFin;
    if (pedidas.GetCuenta()) {
        // No message if this fails: the failure is reported when the records are read one by one.
        const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
        VCRegistro registro(GetClientFicha()->GetMapTabla());
        if (!pSucursal->MultiLeerRegistros(&registro, &pedidas) && bRecorre)
            return nPosicion + 1;
    }
    if (!bRecorre)
        return n;
    VCClientFicha &recorrida = pFicha ? static_cast<VCClientFicha &>(*pFicha) : *GetClientFicha();
    if (nPosicion == 0 && recorrida.GetCamposConFichaMaestro().isEmpty())
        return qMin(n, 1u);                               // only the first record will show which masters are used
    OptimizaMaestros(recorrida, nPosicion, n);
    return n;
}

bool VCProcesadorListaClient::EstaLeida(unsigned int nPosicion) const
{
    VCCacheRegistrosTabla const *pCache = GetCache();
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

// Totals of tables in memory, and scripts of several lines, can't be computed by the server.
void VCProcesadorListaClient::AddAcumulador(int n, VCFormula const *pFormula, bool bEnServidor)
{
    if (size_t(n) >= m_acumuladores.size())
        m_acumuladores.resize(size_t(n) + 1);
    m_acumuladores[size_t(n)] = {pFormula, bEnServidor && !EstaEnMemoria() && VCMainSucursalRun::PuedeCalcular(*pFormula), false, VCDecimal()};
}

bool VCProcesadorListaClient::HayAcumuladoresLocales() const
{
    return std::any_of(m_acumuladores.begin(), m_acumuladores.end(), [](Acumulador const &a) { return a.pFormula && !a.bEnServidor; });
}

void VCProcesadorListaClient::InitAcumulador()
{
    if (m_pFichaAcumulador)
        return;
    m_pFichaAcumulador = std::make_unique<VCClientFicha>(*GetClientFicha());
    m_pCalculadorAcumulador = std::make_unique<VCClientCalculador>(m_pFichaAcumulador.get());
}

void VCProcesadorListaClient::ResetAcumulados()
{
    InitAcumulador();
    m_pCalculadorAcumulador->SetVariableSistema(VCCalculador::eListSize, GetTabladir().GetCuenta());
    m_bAcumulados = false;
    QMutexLocker cierre(&m_mutexAcumulados);
    for (Acumulador &acumulador : m_acumuladores) {
        acumulador.bRecibido = false;
        acumulador.nTotal = VCDecimal();
    }
}

// Doesn't hold the lock while it reads and computes, because views need it to paint.
void VCProcesadorListaClient::AcumularAt(unsigned int nPosicion)
{
    if (!m_pFichaAcumulador->Leer(GetTabladir().GetDir(nPosicion)))
        return;
    for (Acumulador &acumulador : m_acumuladores) {
        if (!acumulador.pFormula || acumulador.bEnServidor)
            continue;
        const VCDecimal nValor = m_pCalculadorAcumulador->Calcular(*acumulador.pFormula).GetValor();
        QMutexLocker cierre(&m_mutexAcumulados);
        acumulador.nTotal += nValor;
    }
}

// A total that the server doesn't return stays marked as missing. Otherwise its 0 would look like the result.
void VCProcesadorListaClient::AcumularPlano3()
{
    for (Acumulador &acumulador : m_acumuladores) {
        if (!acumulador.pFormula || !acumulador.bEnServidor || acumulador.bRecibido)
            continue;
        VCDato total;
        if (!GetSucursal()->ServerRunCalculaFormulaLista(GetClientFicha()->GetIDTabla(), *acumulador.pFormula, eSuma, &GetTabladir(), total))
            continue;
        QMutexLocker cierre(&m_mutexAcumulados);
        acumulador.nTotal = total.GetValor();
        acumulador.bRecibido = true;
    }
}

VCDecimal VCProcesadorListaClient::GetAcumulado(int n) const
{
    QMutexLocker cierre(&m_mutexAcumulados);
    return size_t(n) < m_acumuladores.size() ? m_acumuladores[size_t(n)].nTotal : VCDecimal();
}

bool VCProcesadorListaClient::EstaAcumulado(int n) const
{
    QMutexLocker cierre(&m_mutexAcumulados);
    if (size_t(n) < m_acumuladores.size() && m_acumuladores[size_t(n)].bEnServidor)
        return m_acumuladores[size_t(n)].bRecibido;
    return m_bAcumulados;
}
