/*
 * Gives each accepted connection a thread, which stays in m_hilos until its finished signal
 * arrives. After Termina(), the handler of the last thread to finish deletes the server, whereas
 * the destructor waits for the threads itself. The handlers run in the server's thread, as the
 * server is their context object, so m_hilos needs no mutex.
 */
#include "vctcpserver.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesador.h"
#include "protocol/sockets/vctcpserverthread.h"
#include <QNetworkProxy>
#include <QTcpSocket>

VCTcpServer::VCTcpServer(unsigned short nPuerto, VCProcesador *pProcesador, QObject *pPadre)
    : QTcpServer(pPadre), m_nPuerto(nPuerto), m_pProcesador(pProcesador)
{
    setProxy(QNetworkProxy::NoProxy);        // the application's proxy is for the web browser
}

// Waits for threads that are still running, for example when the program closes: their processes use its objects.
VCTcpServer::~VCTcpServer()
{
    for (VCTcpServerThread *pHilo : qAsConst(m_hilos)) {
        // The thread is deleted here, so the finished handler must not do it too.
        pHilo->disconnect(this);
        pHilo->Corta();
        pHilo->wait();
        delete pHilo;
    }
    // Only after the threads have ended, as they copy this processor.
    delete m_pProcesador;
}

QString VCTcpServer::GetNombre() const
{
    return m_pProcesador->m_pMOMain->GetNombre();
}

void VCTcpServer::Termina()
{
    close();
    m_bAceptando = false;
    for (VCTcpServerThread *pHilo : qAsConst(m_hilos))
        pHilo->Corta();
    // Without threads no finished handler would come to delete the server.
    if (m_hilos.isEmpty())
        deleteLater();
}

VCTcpServerThread *VCTcpServer::CrearTcpServerThread(qintptr nDescriptor)
{
    return new VCTcpServerThread(nDescriptor, m_nConexiones, m_pProcesador, this);
}

void VCTcpServer::incomingConnection(qintptr nDescriptor)
{
    if (m_hilos.size() >= MaximoDeConexiones) {
        QTcpSocket().setSocketDescriptor(nDescriptor);   // closes it
        return;
    }
    m_nConexiones++;
    VCTcpServerThread *pHilo = CrearTcpServerThread(nDescriptor);
    m_hilos.append(pHilo);
    connect(pHilo, &QThread::finished, this, [this, pHilo] {
        m_hilos.removeOne(pHilo);
        pHilo->deleteLater();
        if (!m_bAceptando && m_hilos.isEmpty())
            deleteLater();
    });
    pHilo->start();
}
