/*
 * Collects requests for cells in groups by queue, table and index, and reads them in batches.
 * Anade() files the cell under its key, so that cells with the same key share one read.
 * ProcesaLote() takes the group with the oldest request of a queue, reads without the lock through
 * LeeLote(), then removes the keys and emits the signals. Adding a request doesn't start the
 * thread; that takes a call of Arranca(), and run() ends when nothing is left to read.
 */
#include "vcthreadlectorclient.h"
#include "records/vckeyarray.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "records/caches/vccacheregistrostabla.h"
#include "session/vcgestorsucursalesrun.h"
#include "records/vcmainsucursalrundata.h"
#include <QScopeGuard>

static constexpr size_t anClavesPorLote[] = {48, 10, 48};                    // for each queue

VCThreadLectorClient::VCThreadLectorClient(QObject *pParent)
    : QThread(pParent)
{
}

VCThreadLectorClient::~VCThreadLectorClient()
{
    stop();
}

// --- Start and end -----------------------------------------------------------------------------------------------------

void VCThreadLectorClient::Arranca()
{
    {
        QMutexLocker cierre(&m_mutex);
        if (m_bEjecutando)
            return;
        m_bEjecutando = true;
    }
    wait();                                               // the last run has ended; waits until its thread has returned
    start(QThread::LowPriority);
}

void VCThreadLectorClient::stop()
{
    // The batch that is being read is still completed. Requests that remain stay in m_grupos, and
    // the next run reads them.
    requestInterruption();
    wait();
}

void VCThreadLectorClient::run()
{
    VCLlamadaRemota::EnSilencio() = true;                 // views repeat their requests; each run has a new thread
    const VCMainSucursalRunData::SoloMuestra muestra;
    for (;;) {
        LeePorDelante();
        ProcesarColas(true);
        GetGestorSucursalesRun()->CierraSocketsAllSucursales();
        // Checks again under the lock. A request that was added meanwhile has found the
        // thread still running, and would wait forever.
        QMutexLocker cierre(&m_mutex);
        if (!Sigue() || !(QuedaPorLeer() || HayPeticiones(eMaestros) || HayPeticiones(eObjetos) || HayPeticiones(eVarios))) {
            m_bEjecutando = false;
            return;
        }
    }
}

// --- Requests ----------------------------------------------------------------------------------------------------------

int VCThreadLectorClient::BuscaIndexFicha(VCClientFicha const *pFicha)
{
    // One holder serves all requests for the same branch and table. Groups refer to it by its
    // index, so entries must keep their places.
    for (size_t i = 0; i < m_fichas.size(); i++) {
        if (m_fichas[i]->GetSucursal() == pFicha->GetSucursal() && m_fichas[i]->GetIDTabla() == pFicha->GetIDTabla())
            return int(i);
    }
    m_fichas.push_back(std::make_unique<VCClientFicha>(*pFicha));
    return int(m_fichas.size()) - 1;
}

bool VCThreadLectorClient::Anade(ECola eCola, VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave, Celda celda)
{
    if (clave.isEmpty())
        return false;                                     // the record has no key to look for
    QMutexLocker cierre(&m_mutex);
    const int nFicha = BuscaIndexFicha(pFicha);
    Grupo *pGrupo = nullptr;
    for (auto const &grupo : m_grupos) {
        if (grupo->eCola == eCola && grupo->nFicha == nFicha && grupo->idIndice == idIndice)
            pGrupo = grupo.get();
    }
    if (!pGrupo) {
        m_grupos.push_back(std::make_unique<Grupo>());
        pGrupo = m_grupos.back().get();
        pGrupo->eCola = eCola;
        pGrupo->nFicha = nFicha;
        pGrupo->idIndice = idIndice;
    }
    // While the time of a missing key runs, the view is told not to wait. After that the key is
    // requested again, since the record may have been added in the meantime.
    const auto itAusente = pGrupo->ausentes.find(clave);
    if (itAusente != pGrupo->ausentes.end()) {
        if (!itAusente->hasExpired())
            return false;
        pGrupo->ausentes.erase(itAusente);
    }
    // An empty list means that the key isn't queued yet. So a key is in orden once, however many
    // cells wait for it, and each key in orden has at least one cell.
    std::vector<Celda> &celdas = pGrupo->celdas[clave];
    if (celdas.empty())
        pGrupo->orden.emplace_back(m_nPeticiones++, clave);
    celdas.push_back(celda);
    return true;
}

bool VCThreadLectorClient::AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna)
{
    return Anade(eMaestros, pFicha, VCIdentificadorPrimario(), claveCodigo, {nFila, nColumna});
}

bool VCThreadLectorClient::AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna)
{
    return Anade(eObjetos, pFicha, VCIdentificadorPrimario(), szReferencia.toLatin1(), {nFila, nColumna});
}

bool VCThreadLectorClient::AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice,
                                                           QByteArray const &clave, int nFila, int nColumna)
{
    return Anade(eVarios, pFicha, idIndice, clave, {nFila, nColumna});
}

// --- Reading -----------------------------------------------------------------------------------------------------------

VCThreadLectorClient::Grupo *VCThreadLectorClient::SiguienteGrupo(ECola eCola)
{
    Grupo *pPrimero = nullptr;
    for (auto const &grupo : m_grupos) {
        // The numbers come from one counter for all groups and only rise, so the front of orden is
        // the oldest request of its group. With fronts 7 and 4, the group with 4 is next.
        if (grupo->eCola == eCola && !grupo->orden.empty() && (!pPrimero || grupo->orden.front().first < pPrimero->orden.front().first))
            pPrimero = grupo.get();
    }
    return pPrimero;
}

void VCThreadLectorClient::ProcesarColas(bool bSeguir)
{
    bool bHubo = true;
    while (bHubo && Sigue()) {
        bHubo = false;
        // Each pass takes one batch from each queue, so a long queue can't hold up the other two.
        for (ECola eCola : {eMaestros, eObjetos, eVarios})
            bHubo |= Sigue() && ProcesaLote(eCola);
        if (!bSeguir)
            return;
    }
}

// Reads the records or contents with these keys into the caches. ausentes gets the keys that the server
// doesn't have. False: the request has failed.
bool VCThreadLectorClient::LeeLote(ECola eCola, VCClientFicha &ficha, VCIdentificadorPrimario const &idIndice,
                                   std::vector<QByteArray> const &claves, QSet<QByteArray> &ausentes)
{
    if (eCola == eObjetos) {
        QStringList referencias;
        for (QByteArray const &clave : claves)
            referencias.append(QString::fromLatin1(clave));
        if (!ficha.GetSucursal()->LoadMultiCampoObjeto(ficha.GetIDTabla(), referencias))
            return false;
        // The load only tells whether the request succeeded. A reference that isn't in the cache
        // afterwards counts as missing.
        VCCacheRegistrosTabla const *pCache = ficha.GetSucursal()->GetCacheRegistros(ficha.GetIDTabla());
        for (QByteArray const &clave : claves) {
            if (!pCache->HayCampoObjeto(QString::fromLatin1(clave)))
                ausentes.insert(clave);
        }
        return true;
    }
    // claves has at least one key here, because SiguienteGrupo() skips groups without requests.
    VCKeyArray pedidas(claves.front().size()), noHalladas(claves.front().size());
    for (QByteArray const &clave : claves)
        pedidas.Add(clave);
    VCTabladir halladas;
    const bool bLeidas = eCola == eMaestros
        ? ficha.BuscaMultiLeeKeyCodigo(pedidas, halladas, noHalladas)
        : bool(ficha.GetSucursal()->BusKeyMultiLeerRegistros(ficha.m_pRegistro, idIndice, pedidas, halladas, noHalladas));
    for (QByteArray const &clave : claves) {
        if (noHalladas.Contiene(clave, nullptr))
            ausentes.insert(clave);
    }
    return bLeidas;
}

bool VCThreadLectorClient::ProcesaLote(ECola eCola)
{
    QMutexLocker cierre(&m_mutex);
    Grupo *pGrupo = SiguienteGrupo(eCola);
    if (!pGrupo)
        return false;
    std::vector<QByteArray> claves;
    // The keys stay in orden during the request, so that Anade() doesn't queue them a second time.
    // 100 keys for masters are read in batches of 48, 48 and 4.
    for (auto it = pGrupo->orden.cbegin(); it != pGrupo->orden.cend() && claves.size() < anClavesPorLote[eCola]; ++it)
        claves.push_back(it->second);
    VCClientFicha &ficha = *m_fichas[size_t(pGrupo->nFicha)];
    QSet<QByteArray> ausentes;
    // Anade() can enlarge both vectors from here on. ficha and pGrupo stay valid, because the
    // vectors hold pointers and the objects themselves don't move.
    cierre.unlock();
    const bool bLeidas = LeeLote(eCola, ficha, pGrupo->idIndice, claves, ausentes);
    cierre.relock();

    // Emits signals also for cells that were added for these keys during the request, and for cells of missing records:
    // otherwise they would keep showing that the record is being read.
    constexpr int nEsperaAusente = 10000;
    std::vector<std::vector<Celda>> leidas;
    for (QByteArray const &clave : claves) {
        std::vector<Celda> celdas = pGrupo->celdas.take(clave);
        if (ausentes.contains(clave))
            pGrupo->ausentes.insert(clave, QDeadlineTimer(nEsperaAusente));
        // After a failed request the cells get no signal and their keys leave the queue. They are
        // read only when a view asks again.
        if (bLeidas)
            leidas.push_back(std::move(celdas));
        // New requests are added at the back, so the front entries are still the keys of this
        // batch, in the same order.
        pGrupo->orden.pop_front();
    }
    // Slots that are connected directly run inside emit, and would otherwise hold up the other
    // threads that need the lock.
    cierre.unlock();
    for (std::vector<Celda> const &celdas : leidas) {
        // Cells (2, 5) and (7, 1) give the range from (2, 1) to (7, 5), which can include cells
        // that didn't wait for this key.
        Celda primera = celdas.front(), ultima = primera;
        for (Celda celda : celdas) {
            emit celdillaLeida(celda.nFila, celda.nColumna);
            primera = {qMin(primera.nFila, celda.nFila), qMin(primera.nColumna, celda.nColumna)};
            ultima = {qMax(ultima.nFila, celda.nFila), qMax(ultima.nColumna, celda.nColumna)};
        }
        emit celdillasLeidas(primera.nFila, primera.nColumna, ultima.nFila, ultima.nColumna);
    }
    return true;
}
