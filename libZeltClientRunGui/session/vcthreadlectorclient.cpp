/*
 * Reads records and object contents for the cells of a grid in a background thread, many keys per
 * call. The AddCola methods sort the waiting cells into groups by queue, table and index. run()
 * takes batches from these groups until nothing is left, and signals the cells whose data has
 * arrived. m_mutex guards groups and records but is released during readings and signals, so new
 * requests can come in meanwhile. Groups and records are held by unique_ptr, so pointers to them
 * stay valid when the vectors grow.
 */
#include "vcthreadlectorclient.h"
#include "model/vckeyarray.h"
#include "processes/vcregistro.h"
#include "processes/vctabladir.h"
#include "vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrundata.h"
#include <QScopeGuard>

// Indexed by ECola, so the order must match its values. With a limit of 48, 100 waiting keys of
// one group are read in batches of 48, 48 and 4.
static constexpr size_t anClavesPorLote[] = {48, 10, 48};                    // by queue

VCThreadLectorClient::VCThreadLectorClient(QObject *pParent)
    : QThread(pParent)
{
}

VCThreadLectorClient::~VCThreadLectorClient()
{
    // A QThread must not be destroyed while it runs, so this blocks until run() has returned.
    stop();
}

// --- Start and end -----------------------------------------------------------------------------------------------------

void VCThreadLectorClient::Arranca()
{
    {
        QMutexLocker cierre(&m_mutex);
        // A request must be added before this call. If the thread is still active, its last check
        // in run() then finds the request.
        if (m_bEjecutando)
            return;
        m_bEjecutando = true;
    }
    wait();                                               // the last run has decided to end and is only returning
    // start() has no effect on a thread that is still running, which is why the wait above can't
    // be left out.
    start(QThread::LowPriority);
}

void VCThreadLectorClient::stop()
{
    requestInterruption();
    wait();
}

void VCThreadLectorClient::run()
{
    for (;;) {
        LeePorDelante();
        ProcesarColas(true);
        GetGestorSucursalesRun()->CierraSocketsAllSucursales();
        // A request that came meanwhile would find the thread running, and wait for ever.
        QMutexLocker cierre(&m_mutex);
        // The check and the change of m_bEjecutando share one lock with Anade(). A request is
        // therefore either seen here, or comes when the flag is already false, and Arranca() then
        // starts a new run.
        if (!Sigue() || !(QuedaPorLeer() || HayPeticiones(eMaestros) || HayPeticiones(eObjetos) || HayPeticiones(eVarios))) {
            m_bEjecutando = false;
            return;
        }
    }
}

// --- Requests ----------------------------------------------------------------------------------------------------------

int VCThreadLectorClient::BuscaIndexFicha(VCClientFicha const *pFicha)
{
    // The caller must hold m_mutex. One record serves all requests for the same branch and table.
    for (size_t i = 0; i < m_fichas.size(); i++) {
        if (m_fichas[i]->GetSucursal() == pFicha->GetSucursal() && m_fichas[i]->GetIDTabla() == pFicha->GetIDTabla())
            return int(i);
    }
    // The thread reads into its own copy, so it doesn't touch the caller's record.
    m_fichas.push_back(std::make_unique<VCClientFicha>(*pFicha));
    return int(m_fichas.size()) - 1;
}

void VCThreadLectorClient::Anade(ECola eCola, VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave, Celda celda)
{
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
    std::vector<Celda> &celdas = pGrupo->celdas[clave];
    // Only the first cell of a key puts the key in the order. If five rows show the same code, it
    // is queued once with five cells, and one reading serves them all. The number gives the age of
    // the request across all groups.
    if (celdas.empty())
        pGrupo->orden.emplace_back(m_nPeticiones++, clave);
    celdas.push_back(celda);
}

void VCThreadLectorClient::AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna)
{
    // No index is needed, because LeeLote() reads this queue by the code key.
    Anade(eMaestros, pFicha, VCIdentificadorPrimario(), claveCodigo, {nFila, nColumna});
}

void VCThreadLectorClient::AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna)
{
    // References become Latin-1 bytes so that all queues can share one key type. LeeLote()
    // converts them back, so only Latin-1 characters survive the round trip.
    Anade(eObjetos, pFicha, VCIdentificadorPrimario(), szReferencia.toLatin1(), {nFila, nColumna});
}

void VCThreadLectorClient::AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice,
                                                           QByteArray const &clave, int nFila, int nColumna)
{
    Anade(eVarios, pFicha, idIndice, clave, {nFila, nColumna});
}

// --- Serving them ------------------------------------------------------------------------------------------------------

VCThreadLectorClient::Grupo *VCThreadLectorClient::SiguienteGrupo(ECola eCola)
{
    // Chooses the group whose oldest key has waited longest: of two groups that start with
    // requests 7 and 3, the one with 3. Null if the queue has no waiting keys. The caller must
    // hold m_mutex.
    Grupo *pPrimero = nullptr;
    for (auto const &grupo : m_grupos) {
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
        // Each round serves at most one batch per queue, so a long queue can't hold up the others.
        // The operator |= always evaluates its right side, so a queue is served even if an earlier
        // one had work.
        for (ECola eCola : {eMaestros, eObjetos, eVarios})
            bHubo |= Sigue() && ProcesaLote(eCola);
        if (!bSeguir)
            return;
    }
}

// Whether the reading was answered with something; the records and contents are then in the caches.
bool VCThreadLectorClient::LeeLote(ECola eCola, VCClientFicha &ficha, VCIdentificadorPrimario const &idIndice,
                                   std::vector<QByteArray> const &claves, VCKeyArray &noHalladas)
{
    if (eCola == eObjetos) {
        QStringList referencias;
        for (QByteArray const &clave : claves)
            referencias.append(QString::fromLatin1(clave));
        // noHalladas isn't filled for objects, so the batch succeeds or fails as a whole.
        return ficha.GetSucursal()->LoadMultiCampoObjeto(ficha.GetIDTabla(), referencias);
    }
    // The length of the first key is used for the whole batch, so the keys of a group must have
    // equal lengths.
    VCKeyArray pedidas(claves.front().size());
    for (QByteArray const &clave : claves)
        pedidas.Add(clave);
    VCTabladir halladas;
    const bool bLeidas = eCola == eMaestros
        ? ficha.BuscaMultiLeeKeyCodigo(pedidas, halladas, noHalladas)
        : ficha.GetSucursal()->BusKeyMultiLeerRegistros(ficha.m_pRegistro, idIndice, pedidas, halladas, noHalladas);
    // A reading that finds none of the keys counts as unanswered, and no cell is signalled.
    return bLeidas && halladas.GetCuenta();
}

bool VCThreadLectorClient::ProcesaLote(ECola eCola)
{
    QMutexLocker cierre(&m_mutex);
    Grupo *pGrupo = SiguienteGrupo(eCola);
    if (!pGrupo)
        return false;
    std::vector<QByteArray> claves;
    // The keys are copied but stay in the order during the reading. A new cell for one of them
    // then joins its list and doesn't queue the key again.
    for (auto it = pGrupo->orden.cbegin(); it != pGrupo->orden.cend() && claves.size() < anClavesPorLote[eCola]; ++it)
        claves.push_back(it->second);
    VCClientFicha &ficha = *m_fichas[size_t(pGrupo->nFicha)];
    VCKeyArray noHalladas(claves.front().size());
    cierre.unlock();
    const bool bLeidas = LeeLote(eCola, ficha, pGrupo->idIndice, claves, noHalladas);
    cierre.relock();

    // Also the cells that began to wait for these keys during the reading.
    std::vector<std::vector<Celda>> leidas;
    for (QByteArray const &clave : claves) {
        std::vector<Celda> celdas = pGrupo->celdas.take(clave);
        if (bLeidas && !noHalladas.Contiene(clave, nullptr))
            leidas.push_back(std::move(celdas));
        // New keys are added at the back, so the front entries are still those of this batch. They
        // are removed even after a failed reading; otherwise the same batch would be tried again
        // without end.
        pGrupo->orden.pop_front();
    }
    // Signals are emitted without the lock, so a directly connected slot can add requests without
    // a deadlock.
    cierre.unlock();
    for (std::vector<Celda> const &celdas : leidas) {
        // front() is valid because a queued key has at least one cell.
        Celda primera = celdas.front(), ultima = primera;
        for (Celda celda : celdas) {
            emit celdillaLeida(celda.nFila, celda.nColumna);
            // Widens the rectangle around the cells of one key. Cells (3, 1), (7, 1) and (5, 4)
            // give 3, 1, 7, 4, which also covers cells that weren't waiting for this key.
            primera = {qMin(primera.nFila, celda.nFila), qMin(primera.nColumna, celda.nColumna)};
            ultima = {qMax(ultima.nFila, celda.nFila), qMax(ultima.nColumna, celda.nColumna)};
        }
        emit celdillasLeidas(primera.nFila, primera.nColumna, ultima.nFila, ultima.nColumna);
    }
    // True means that a batch was handled, even if its reading failed, so ProcesarColas() goes on
    // to another round.
    return true;
}
