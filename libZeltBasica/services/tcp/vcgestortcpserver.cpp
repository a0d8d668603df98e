/*
 * Runs TCP servers in a table by port, under a mutex. The public start and stop methods run the
 * matching slot directly on the GUI thread; from other threads a start is queued and waited for,
 * while a stop is sent as a signal. SetApp() must come first for requests of other threads, since
 * it connects those signals and supplies the parent of the servers. Stopping takes a server out of
 * the table at once, but EsperaConexiones() is needed to wait until the object is gone.
 */
#include "vcgestortcpserver.h"
#include "catalogue/integration/protocolotcp.h"
#include "formula/vcformula.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vclatido.h"
#include "protocol/sockets/vctcpserver.h"
#include "services/memoria.h"
#include "services/tcp/vctcpserverinfo.h"
#include <QCoreApplication>
#include <QDeadlineTimer>
#include <QScopeGuard>
#include <QThread>
#include <atomic>
#include <memory>

static VCGestorTcpServer *g_pGestor = nullptr;

VCGestorTcpServer *CreateGestorTcpServer()
{
    // If there is a manager already, passing null changes nothing, and the existing one is
    // returned.
    SetGestorTcpServer(g_pGestor ? nullptr : new VCGestorTcpServer);
    return g_pGestor;
}

// The first manager stays. One that comes later is ignored and not deleted, so it remains the
// caller's.
void SetGestorTcpServer(VCGestorTcpServer *pGestor)
{
    if (!g_pGestor)
        g_pGestor = pGestor;
}

VCGestorTcpServer *GetGestorTcpServer()
{
    return g_pGestor;
}

VCGestorTcpServer::~VCGestorTcpServer()
{
    StopAllProtocolos();
    // Only the registered manager clears the pointer; after that another can be set.
    if (g_pGestor == this)
        g_pGestor = nullptr;
}

// Call it once: each call would add a further set of connections, and a request would then be
// carried out more than once.
void VCGestorTcpServer::SetApp(QCoreApplication *pApp)
{
    m_pApp = pApp;
    connect(this, &VCGestorTcpServer::startProtocolo, this, &VCGestorTcpServer::SlotStartProtocolo);
    connect(this, qOverload<quint16>(&VCGestorTcpServer::stopProtocolo), this, qOverload<quint16>(&VCGestorTcpServer::SlotStopProtocolo));
    connect(this, qOverload<VCMapObjeto const *>(&VCGestorTcpServer::stopProtocolo), this,
            qOverload<VCMapObjeto const *>(&VCGestorTcpServer::SlotStopProtocolo));
    connect(this, &VCGestorTcpServer::stopAllProtocolos, this, &VCGestorTcpServer::SlotStopAllProtocolos);
}

// --- requests

bool VCGestorTcpServer::StartProtocolo(VCProcesador *pProcesador)
{
    if (isGuiThread())
        return SlotStartProtocolo(pProcesador);
    if (!m_pApp) {                           // SetApp() wasn't called: only the GUI thread can start servers
        delete pProcesador;
        return false;
    }
    // The GUI thread may be waiting for this thread to end, and the run may be stopped during this
    // wait. Then the protocol isn't started any more.
    enum { ePendiente, eEnCurso, eNo, eSi };
    // Shared, because the queued call can still be in the event queue after this method has
    // returned.
    const auto pEstado = std::make_shared<std::atomic<int>>(ePendiente);
    const auto empieza = [this, pEstado, pDueno = std::make_shared<VCProcesadorDestroyer>(pProcesador)] {
        int nEstado = ePendiente;
        // Either this exchange or the one in retira wins, never both. If the request was
        // withdrawn, release() isn't reached and the processor stays with pDueno.
        if (pEstado->compare_exchange_strong(nEstado, eEnCurso))
            *pEstado = SlotStartProtocolo(pDueno->release()) ? eSi : eNo;
    };
    // True only if the start hadn't begun; from then on it can't begin.
    const auto retira = [&pEstado] {
        int nEstado = ePendiente;
        return pEstado->compare_exchange_strong(nEstado, eNo);
    };
    // Withdraws the request on every way out, also by an exception. After a result it has no
    // effect, because the state is no longer ePendiente.
    const auto alSalir = qScopeGuard(retira);
    QMetaObject::invokeMethod(this, empieza, Qt::QueuedConnection);
    // Relies on eNo and eSi being the last values of the enumeration. The 10 seconds limit only
    // the wait for the start to begin: once it is under way, retira() fails and the loop goes on
    // until there is a result.
    for (const QDeadlineTimer plazo(10000); *pEstado < eNo && !(plazo.hasExpired() && retira());)
        VCLatido::Espera(10);
    return *pEstado == eSi;
}

bool VCGestorTcpServer::StopProtocolo(quint16 nPuerto)
{
    if (isGuiThread())
        return SlotStopProtocolo(nPuerto);
    emit stopProtocolo(nPuerto);
    return true;
}

bool VCGestorTcpServer::StopProtocolo(VCMapObjeto const *pProtocolo)
{
    if (isGuiThread())
        return SlotStopProtocolo(pProtocolo);
    emit stopProtocolo(pProtocolo);
    return true;
}

void VCGestorTcpServer::StopAllProtocolos()
{
    if (isGuiThread())
        SlotStopAllProtocolos();
    else
        emit stopAllProtocolos();
}

// --- on the GUI thread

VCTcpServer *VCGestorTcpServer::CrearTcpServer(int nPuerto, VCProcesador *pProcesador) const
{
    return new VCTcpServer(static_cast<unsigned short>(nPuerto), pProcesador, m_pApp);
}

bool VCGestorTcpServer::SlotStartProtocolo(VCProcesador *pProcesador)
{
    // Owns the processor from the first line, so each early return below leaves it with an owner.
    VCProcesadorDestroyer pDueno(pProcesador);
    VCMapObjeto const *pProtocolo = pProcesador->m_pMOMain;
    if (!pProtocolo || pProtocolo->GetTipo() != EMITipoMapObjeto::ProtocoloTCP)
        return false;
    const auto nPuerto = quint16(pProcesador->CalcularFormula(GetFormulaPuertoProtocoloTCP(pProtocolo)).GetValor().toInt32());
    QString szRechazo;
    {
        // One lock covers the test of the port and the insertion, so no other thread can change
        // the table in between.
        QMutexLocker cierre(&m_mutex);
        if (m_nPuertoMaximo != 0 && (nPuerto < m_nPuertoMinimo || nPuerto > m_nPuertoMaximo)) {
            szRechazo = tr("Protocolo %1: puerto %2 fuera de rango").arg(pProtocolo->GetNombre()).arg(nPuerto);
        } else if (m_servers.contains(nPuerto)) {
            szRechazo = tr("Protocolo %1: puerto %2 ya ocupado").arg(pProtocolo->GetNombre()).arg(nPuerto);
        } else {
            // The server belongs to pServer until listen() succeeds and the table takes it;
            // otherwise it is deleted at the end of this block, after its error text was read.
            std::unique_ptr<VCTcpServer> pServer(CrearTcpServer(nPuerto, pDueno.release()));
            if (pServer->listen(QHostAddress::AnyIPv4, nPuerto))
                m_servers.insert(nPuerto, pServer.release());
            else
                szRechazo = tr("No se puede arrancar el servidor %1: %2").arg(pServer->GetNombre(), pServer->errorString());
        }
    }
    if (!szRechazo.isEmpty()) {              // without the lock: the message box may stay open for long
        SendMensajeError(szRechazo, VCGestorMensajes::Aviso);
        return false;
    }
    emit signalUpdate();
    return true;
}

void VCGestorTcpServer::AceptaPendientes()
{
    const QMutexLocker cierre(&m_mutex);
    // A timeout of 0 only looks for a waiting connection, so one idle server doesn't delay the
    // others.
    for (VCTcpServer *pServer : qAsConst(m_servers))
        pServer->waitForNewConnection(0);
}

void VCGestorTcpServer::EsperaConexiones(int nMilisegundos)
{
    const QDeadlineTimer plazo(nMilisegundos);
    // Looks among the children of the application, because stopped servers are no longer in the
    // table. A server that still runs is found too and uses up the whole time.
    while (m_pApp && m_pApp->findChild<VCTcpServer *>(QString(), Qt::FindDirectChildrenOnly) && !plazo.hasExpired()) {
        QThread::msleep(1);
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
        // processEvents() doesn't carry out deferred deletions, so an object that used
        // deleteLater() would otherwise remain a child.
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    }
}

// Ends the servers that the predicate accepts and tells whether there were any. It emits nothing,
// so the callers can send signalUpdate after the lock is released.
template <typename Cuales> bool VCGestorTcpServer::Para(Cuales cuales)
{
    bool bAlguno = false;
    QMutexLocker cierre(&m_mutex);
    for (auto it = m_servers.begin(); it != m_servers.end();) {
        if (!cuales(**it)) {
            ++it;
            continue;
        }
        (*it)->Termina();
        // erase() returns the next entry; incrementing the old iterator after it would be invalid.
        it = m_servers.erase(it);
        bAlguno = true;
    }
    return bAlguno;
}

bool VCGestorTcpServer::SlotStopProtocolo(quint16 nPuerto)
{
    const bool bParado = Para([nPuerto](VCTcpServer const &server) { return server.m_nPuerto == nPuerto; });
    if (bParado)
        emit signalUpdate();
    return bParado;
}

bool VCGestorTcpServer::SlotStopProtocolo(VCMapObjeto const *pProtocolo)
{
    const bool bParado = Para([pProtocolo](VCTcpServer const &server) { return server.m_pProcesador->m_pMOMain == pProtocolo; });
    if (bParado)
        emit signalUpdate();
    return bParado;
}

void VCGestorTcpServer::SlotStopAllProtocolos()
{
    Para([](VCTcpServer const &) { return true; });
    // Sent even if no server was running, unlike in the other two stops.
    emit signalUpdate();
}

// --- for everybody

bool VCGestorTcpServer::IsRunningProtocolo(VCMapObjeto const *pProtocolo, QList<quint16> &puertos) const
{
    puertos.clear();
    QMutexLocker cierre(&m_mutex);
    // The map is ordered by key, so the ports come out in ascending order.
    for (VCTcpServer const *pServer : m_servers) {
        if (pServer->m_pProcesador->m_pMOMain == pProtocolo)
            puertos.append(pServer->m_nPuerto);
    }
    return !puertos.isEmpty();
}

void VCGestorTcpServer::GetInfo(QList<VCTcpServerInfo *> &lista) const
{
    // The lock stays until the last object is built, so no server leaves the table meanwhile.
    QMutexLocker cierre(&m_mutex);
    for (VCTcpServer const *pServer : m_servers)
        lista.append(new VCTcpServerInfo(pServer));
}
