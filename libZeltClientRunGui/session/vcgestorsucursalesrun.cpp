/*
 * Keeps the open branches of the program, those of applications and those of data, each under its
 * instance code and server, and drives their refresh. It also notes per transaction which records
 * were written, so that after a rollback their cached copies can be dropped. The notes on
 * transactions are guarded by m_mutexTransacciones; the maps of branches have no lock here. A
 * branch has to go through Olvida before it is deleted, or the maps and notes would keep a
 * dangling pointer.
 */
#include "vcgestorsucursalesrun.h"
#include "operacionesrun.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcmainsucursalrundata.h"
#include "vcmainsucursalrunapp.h"

VCGestorSucursalesRun *GetGestorSucursalesRun()
{
    static VCGestorSucursalesRun gestor;
    return &gestor;
}

// --- Branches ----------------------------------------------------------------------------------------------------------

static VCGestorSucursalesRun::Clave ClaveDe(VCMainSucursalRun const *pSucursal)
{
    // Both parts are needed to keep equal instance codes of two servers apart.
    return {quint32(pSucursal->GetInstancia()->m_nCodigo), pSucursal->m_szServidor};
}

// A branch with a key already in use replaces the earlier one in the map without deleting it;
// AddSucursalRunData does the same.
void VCGestorSucursalesRun::AddSucursalRunApp(VCMainSucursalRunApp *pSucursal) { m_apps.insert(ClaveDe(pSucursal), pSucursal); }
void VCGestorSucursalesRun::AddSucursalRunData(VCMainSucursalRunData *pSucursal) { m_datos.insert(ClaveDe(pSucursal), pSucursal); }

VCMainSucursalRunApp *VCGestorSucursalesRun::GetSucursalRunApp(quint32 nInstancia, QString const &szServidor) const
{
    return m_apps.value({nInstancia, szServidor});
}

VCMainSucursalRunData *VCGestorSucursalesRun::GetSucursalRunData(quint32 nInstancia, QString const &szServidor) const
{
    return m_datos.value({nInstancia, szServidor});
}

bool VCGestorSucursalesRun::EstaEnUso(VCMapCaja const *pCaja) const
{
    for (VCMainSucursalRunData const *pSucursal : m_datos) {
        if (pSucursal->GetInstancia()->GetCaja() == pCaja)
            return true;
    }
    for (VCMainSucursalRunApp const *pSucursal : m_apps) {
        if (pSucursal->GetInstancia()->GetCaja() == pCaja)
            return true;
    }
    return false;
}

void VCGestorSucursalesRun::Olvida(VCMainSucursalRun const *pSucursal)
{
    const Clave clave = ClaveDe(pSucursal);
    // Removes the entry only if it is this very branch. If B has replaced A under the same key,
    // forgetting A must leave B in place.
    if (m_datos.value(clave) == pSucursal)
        m_datos.remove(clave);
    if (m_apps.value(clave) == pSucursal)
        m_apps.remove(clave);
    if (m_pRaiz == pSucursal)
        m_pRaiz = nullptr;
    m_preguntas.Olvida(pSucursal);
    QMutexLocker cierre(&m_mutexTransacciones);
    // OlvidaEscritas and RepiteAbortos use the branch through the pointers noted here, so none may
    // remain once it is deleted.
    for (QSet<Escrita> &escritas : m_escritas) {
        for (auto it = escritas.begin(); it != escritas.end();)
            it = it->pSucursal == pSucursal ? escritas.erase(it) : std::next(it);
    }
    for (int i = m_abortos.size() - 1; i >= 0; i--) {
        if (m_abortos.at(i).pSucursal == pSucursal)
            m_abortos.removeAt(i);
    }
}

// Deletes the branches for which cumple() returns true.
template <typename Cumple>
static void BorraSi(VCGestorSucursalesRun &gestor, QList<VCMainSucursalRun *> const &sucursales, Cumple cumple)
{
    // The list is a copy made by GetSucursales, as Olvida takes entries out of the maps during the
    // loop.
    for (VCMainSucursalRun *pSucursal : sucursales) {
        if (cumple(pSucursal)) {
            gestor.Olvida(pSucursal);
            delete pSucursal;
        }
    }
}

QList<VCMainSucursalRun *> VCGestorSucursalesRun::GetSucursales() const
{
    QList<VCMainSucursalRun *> todas;
    for (VCMainSucursalRunData *pSucursal : m_datos)
        todas.append(pSucursal);
    for (VCMainSucursalRunApp *pSucursal : m_apps)
        todas.append(pSucursal);
    return todas;
}

void VCGestorSucursalesRun::DeleteAllSucursalesRun()
{
    BorraSi(*this, GetSucursales(), [](VCMainSucursalRun *) { return true; });
    m_pRaiz = nullptr;
}

void VCGestorSucursalesRun::DeleteServerSucursalesRun(QString const &szServidor)
{
    BorraSi(*this, GetSucursales(), [&](VCMainSucursalRun *p) { return p->m_szServidor == szServidor; });
}

void VCGestorSucursalesRun::DeleteArbol(VCMainSucursalRun *pRaiz)
{
    // The root may be deleted before its other branches, so pRaiz is only compared and not
    // dereferenced.
    BorraSi(*this, GetSucursales(), [&](VCMainSucursalRun *p) { return p->m_pRaiz == pRaiz; });
}

// --- Refresh -----------------------------------------------------------------------------------------------------------

bool VCGestorSucursalesRun::RunControlRefrescoSucursalRaiz()
{
    VCMainSucursalRun *pRaiz = m_pRaiz;
    if (!pRaiz)
        return false;
    // m_bDatos decides which class the root is cast to. An application branch refreshes itself and
    // the result is false; a data branch is asked for its changes, and the result is what
    // TomaCaidos returns.
    if (!pRaiz->m_bDatos) {
        static_cast<VCMainSucursalRunApp *>(pRaiz)->RunControlRefresco();
        return false;
    }
    PreguntaCambios(static_cast<VCMainSucursalRunData *>(pRaiz));
    return m_preguntas.TomaCaidos();
}

bool VCGestorSucursalesRun::RunControlRefrescoSucursalesDatos()
{
    // Rollbacks that couldn't be sent are tried again on each data refresh, ahead of the questions
    // about changes.
    RepiteAbortos();
    const auto datos = m_datos;                          // a copy: a branch may open meanwhile
    for (VCMainSucursalRunData *pSucursal : datos) {
        if (pSucursal != m_pRaiz)
            PreguntaCambios(pSucursal);
    }
    return m_preguntas.TomaCaidos();
}

void VCGestorSucursalesRun::RunControlRefrescoSucursalesApp()
{
    const auto apps = m_apps;
    for (VCMainSucursalRunApp *pSucursal : apps) {
        if (pSucursal != m_pRaiz)
            pSucursal->RunControlRefresco();
    }
}

void VCGestorSucursalesRun::CierraSocketsAllSucursales()
{
    const QList<VCMainSucursalRun *> sucursales = GetSucursales();
    for (VCMainSucursalRun *pSucursal : sucursales)
        VCKrtlClientSocket().CierraIfConnectado(pSucursal->GetUrl(), pSucursal->m_szClave);
}

void VCGestorSucursalesRun::LiberarCache(int nPorcentaje)
{
    const auto datos = m_datos;
    for (VCMainSucursalRunData *pSucursal : datos)
        pSucursal->LiberarCache(nPorcentaje);
}

void VCGestorSucursalesRun::LiberarCache()
{
    const auto datos = m_datos;
    for (VCMainSucursalRunData *pSucursal : datos)
        pSucursal->LiberarCache();
}

// --- Transactions ------------------------------------------------------------------------------------------------------

static thread_local unsigned int nEscriturasDelHilo = 0;

// The count isn't reset here, so two readings on the same thread tell whether it has noted a write
// in between.
unsigned int VCGestorSucursalesRun::GetEscriturasDelHilo()
{
    return nEscriturasDelHilo;
}

void VCGestorSucursalesRun::AddTrnConTablasMemoria(unsigned int nTransaccion)
{
    nEscriturasDelHilo++;
    QMutexLocker cierre(&m_mutexTransacciones);
    if (!m_trnConTablasMemoria.contains(nTransaccion))
        m_trnConTablasMemoria.append(nTransaccion);
}

bool VCGestorSucursalesRun::CheckTrnConTablasMemoria(unsigned int nTransaccion)
{
    QMutexLocker cierre(&m_mutexTransacciones);
    // Answers and forgets at once: a second question about the same transaction gets false unless
    // it has been added again.
    return m_trnConTablasMemoria.removeOne(nTransaccion);
}

void VCGestorSucursalesRun::AnotaEscrita(unsigned int nTransaccion, VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, unsigned int nDir)
{
    // A write under number 0 is neither counted nor noted, so HaEscrito doesn't report it.
    if (nTransaccion == 0)
        return;
    nEscriturasDelHilo++;
    QMutexLocker cierre(&m_mutexTransacciones);
    m_escritas[nTransaccion].insert({pSucursal, idTabla, nDir});
}

bool VCGestorSucursalesRun::HaEscrito(unsigned int nTransaccion, VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, unsigned int nDir)
{
    QMutexLocker cierre(&m_mutexTransacciones);
    const auto it = m_escritas.constFind(nTransaccion);
    return it != m_escritas.constEnd() && it->contains({pSucursal, idTabla, nDir});
}

void VCGestorSucursalesRun::AnotaCambio(unsigned int nTransaccion)
{
    QMutexLocker cierre(&m_mutexTransacciones);
    if (nTransaccion)
        m_conCambios.insert(nTransaccion);
}

bool VCGestorSucursalesRun::HaCambiadoAlgo(unsigned int nTransaccion)
{
    QMutexLocker cierre(&m_mutexTransacciones);
    return m_conCambios.contains(nTransaccion);
}

bool VCGestorSucursalesRun::OlvidaEscritas(unsigned int nTransaccion, bool bDeshecha)
{
    QMutexLocker cierre(&m_mutexTransacciones);
    if (!bDeshecha)
        m_conCambios.remove(nTransaccion);               // after a rollback VCTransaccion still needs this
    const QSet<Escrita> escritas = m_escritas.take(nTransaccion);
    // The list is now out of the map, so the caches are worked on without holding the mutex.
    cierre.unlock();
    bool bCaidas = false;
    if (bDeshecha) {
        // RemoveRegistro stands before the or, so it runs for each record even after one has given
        // true.
        for (Escrita const &escrita : escritas)
            bCaidas = escrita.pSucursal->GetCacheRegistros(escrita.idTabla)->RemoveRegistro(escrita.nDir) || bCaidas;
    }
    return bCaidas;
}

void VCGestorSucursalesRun::AplazaAborto(VCMainSucursalRun *pSucursal, unsigned int nTransaccion, bool bConFicheros)
{
    QMutexLocker cierre(&m_mutexTransacciones);
    m_abortos.append({pSucursal, nTransaccion, bConFicheros});
}

void VCGestorSucursalesRun::RepiteAbortos()
{
    QMutexLocker cierre(&m_mutexTransacciones);
    // Takes the whole list and releases the mutex, because AplazaAborto locks it again and QMutex
    // isn't recursive. What fails again goes to the new list and waits for the next call, so a
    // dead network can't keep this loop running.
    const QList<Aborto> abortos = std::exchange(m_abortos, {});
    cierre.unlock();
    for (Aborto const &aborto : abortos) {
        VCLlamadaRun llamada(*aborto.pSucursal, eOpFinalizarEnDuda);
        llamada.Deshecha(aborto.nTransaccion, aborto.bConFicheros);
        // Only a network failure is put off again; after any other outcome the abort is dropped.
        if (!llamada.Ejecuta() && llamada.EsFalloDeRed())
            AplazaAborto(aborto.pSucursal, aborto.nTransaccion, aborto.bConFicheros);
    }
}
