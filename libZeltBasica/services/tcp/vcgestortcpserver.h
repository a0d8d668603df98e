#pragma once
#include "model/punteromapobjeto.h"
#include "processes/vcprocesador.h"
#include <QMap>
#include <QRecursiveMutex>

class QCoreApplication;
class VCTcpServer;
class VCTcpServerInfo;

// The TCP protocols for which this process runs servers, one for each port. The servers live on the GUI thread, which also
// carries out requests of other threads. These wait for the result of a start; a stop returns true at once.
class VCGestorTcpServer : public QObject
{
    Q_OBJECT
public:
    using QObject::QObject;
    ~VCGestorTcpServer() override;

    void SetApp(QCoreApplication *pApp);                 // parent of the servers; without it other threads can't start any

    bool StartProtocolo(VCProcesador *pProcesador);      // takes ownership; its main object is the protocol
    bool StopProtocolo(quint16 nPuerto);
    bool StopProtocolo(VCMapObjeto const *pProtocolo);   // on all its ports
    void StopAllProtocolos();

    // GUI thread. Accepts connections that are waiting. Call it before a wait for a reply of one of these servers.
    void AceptaPendientes();
    // GUI thread, after a stop. Handles events until the processes of all connections have ended, or the time is over.
    void EsperaConexiones(int nMilisegundos);

    // Any thread.
    bool IsRunningProtocolo(VCMapObjeto const *pProtocolo, QList<quint16> &puertos) const;
    void GetInfo(QList<VCTcpServerInfo *> &lista) const;             // appends new objects, to be deleted by the caller

    virtual VCTcpServer *CrearTcpServer(int nPuerto, VCProcesador *pProcesador) const;

    quint16 m_nPuertoMinimo = 0;             // permitted ports, both included; maximum 0: all
    quint16 m_nPuertoMaximo = 0;

signals:
    void signalUpdate();                     // a server was started or stopped
    void startProtocolo(VCProcesador *pProcesador);
    void stopProtocolo(quint16 nListenPort);
    void stopProtocolo(VCMapObjeto const *pMOTCP);
    void stopAllProtocolos();

public slots:
    bool SlotStartProtocolo(VCProcesador *pProcesador);
    bool SlotStopProtocolo(quint16 nPuerto);
    bool SlotStopProtocolo(VCMapObjeto const *pProtocolo);
    void SlotStopAllProtocolos();

private:
    template <typename Cuales> bool Para(Cuales cuales);

    mutable QRecursiveMutex m_mutex;         // for the table
    QMap<quint16, VCTcpServer *> m_servers;
    QCoreApplication *m_pApp = nullptr;
};

VCGestorTcpServer *CreateGestorTcpServer();  // returns the existing one, or creates it
void SetGestorTcpServer(VCGestorTcpServer *pGestor);     // only if there is none yet
VCGestorTcpServer *GetGestorTcpServer();     // null if there is none yet
