#pragma once
#include <QAbstractSocket>
#include <QMutex>
#include <QThread>

class VCMapObjeto;
class VCProcesador;
class VCTcpBlockingSocket;

// The whole life of one connection to a VCTcpServer.
class VCTcpServerThread : public QThread
{
    Q_OBJECT
public:
    VCTcpServerThread(long long nDescriptor, int nNumero, VCProcesador *pProcesador, QObject *pPadre);

    void run() override;
    virtual bool EjecutarProceso(VCProcesador *pProcesador, VCMapObjeto const *pObjeto) const;
    void Corta();                            // from another thread: whoever waits for data there waits no longer

    const int m_nNumero;

signals:
    void error(QAbstractSocket::SocketError socketError);

private:
    void Atiende(VCTcpBlockingSocket &socket);
    void Ejecuta(VCProcesador &procesador, VCMapObjeto const *pObjeto, VCTcpBlockingSocket &socket);

    QMutex m_mutex;                          // the descriptor, which belongs to the system again after the end
    long long m_nDescriptor;
    VCProcesador *m_pProcesador;             // the server's: only to be copied
};
