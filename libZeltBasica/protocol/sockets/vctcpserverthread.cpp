/*
 * Serves one connection in its own thread. run() puts the descriptor into a socket on its stack,
 * Atiende() gives this socket to a copy of the server's processor, and Ejecuta() runs the
 * protocol's process with that copy. Corta() comes from other threads and only shuts the
 * descriptor down; the socket's owner remains run().
 */
#include "vctcpserverthread.h"
#include "catalogue/integration/intercomunicador.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesador.h"
#include "protocol/sockets/vcsocketexception.h"
#include "protocol/sockets/vctcpblockingsocket.h"
#ifdef Q_OS_WIN
#include <winsock2.h>
#else
#include <sys/socket.h>
#endif

VCTcpServerThread::VCTcpServerThread(long long nDescriptor, int nNumero, VCProcesador *pProcesador, QObject *pPadre)
    : QThread(pPadre), m_nNumero(nNumero), m_nDescriptor(nDescriptor), m_pProcesador(pProcesador)
{
}

void VCTcpServerThread::Corta()
{
    QMutexLocker cierre(&m_mutex);
    if (m_nDescriptor >= 0)
        ::shutdown(int(m_nDescriptor), 2);   // both directions
}

void VCTcpServerThread::run()
{
    VCTcpBlockingSocket socket;
    if (!socket.setSocketDescriptor(qintptr(m_nDescriptor))) {
        emit error(socket.error());
        return;
    }
    try {
        Atiende(socket);
    } catch (VCSocketException const &) {    // from Cleanup() or Cierra() at the end
    }
    // Corta() either gets the lock before this or finds -1. It must not use the number after the
    // close, when the system may give it to another connection.
    QMutexLocker cierre(&m_mutex);
    m_nDescriptor = -1;
    socket.abort();
}

void VCTcpServerThread::Atiende(VCTcpBlockingSocket &socket)
{
    VCMapObjeto const *pProtocolo = m_pProcesador->m_pMOMain;
    // Without a server process in the protocol nothing is run, and only Cierra() follows.
    if (VCMapObjeto const *pObjeto = GetIntercomunicadorProtocoloTCP(pProtocolo, EMITipoIntercomunicador::Servidor)) {
        // Connections run at the same time and each sets its own socket, so they can't share one
        // processor.
        const VCProcesadorDestroyer pProcesador(m_pProcesador->DuplicarProcesador());
        pProcesador->InitObjetoMain(pProtocolo);
        pProcesador->GetProcesadorPrincipal()->m_pSocketTcp = &socket;
        if (pProcesador->CreaEngancheFantasmaForTcpServer()) {
            Ejecuta(*pProcesador, pObjeto, socket);
            pProcesador->FinalizarEngancheFantasmaForTcpServer();
        } else {
            socket.Cleanup();
        }
    }
    socket.Cierra();
}

// Received data must never end the program: any exception from the process ends only this connection.
void VCTcpServerThread::Ejecuta(VCProcesador &procesador, VCMapObjeto const *pObjeto, VCTcpBlockingSocket &socket)
{
    try {
        EjecutarProceso(&procesador, pObjeto);
        return;
    } catch (VCSocketException const &) {    // the other side has closed it
    } catch (...) {
        SendMensajeError(tr("Protocolo %1: la conexión ha terminado por un error").arg(m_pProcesador->m_pMOMain->GetNombre()),
                         VCGestorMensajes::Aviso);
    }
    // Reached only after an exception; a normal end has returned above.
    socket.Cleanup();
    if (procesador.GetProcesadorPrincipal()->HayTransaccionPrevia())
        procesador.PierdeTransaccion();
}

// Virtual, so that a thread class created by an override of CrearTcpServerThread() can run the
// process differently.
bool VCTcpServerThread::EjecutarProceso(VCProcesador *pProcesador, VCMapObjeto const *pObjeto) const
{
    return pProcesador->EjecutarProceso(pObjeto, nullptr, nullptr);
}
