#pragma once
#include <QAbstractSocket>
#include <QMutex>
#include <QThread>

class VCMapObjeto;
class VCProcesador;
class VCTcpBlockingSocket;

// The thread of one connection to a VCTcpServer.
class VCTcpServerThread : public QThread
{
    Q_OBJECT
public:
    VCTcpServerThread(long long nDescriptor, int nNumero, VCProcesador *pProcesador, QObject *pPadre);

    void run() override;
    virtual bool EjecutarProceso(VCProcesador *pProcesador, VCMapObjeto const *pObjeto) const;
    void Corta();                            // closes the connection; called by other threads

    const int m_nNumero;

signals:
    void error(QAbstractSocket::SocketError socketError);

private:
    void Atiende(VCTcpBlockingSocket &socket);
    void Ejecuta(VCProcesador &procesador, VCMapObjeto const *pObjeto, VCTcpBlockingSocket &socket);

    QMutex m_mutex;                          // protects m_nDescriptor, which is -1 after the end
    long long m_nDescriptor;
    VCProcesador *m_pProcesador;             // owned by the server; only copies of it are run
};
