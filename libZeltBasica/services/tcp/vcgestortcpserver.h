#pragma once
#include "model/punteromapobjeto.h"
#include "processes/vcprocesador.h"
#include <QMap>
#include <QRecursiveMutex>

class QCoreApplication;
class VCTcpServer;
class VCTcpServerInfo;

// The TCP protocols that this process serves, one for each port. Servers live on the GUI thread: requests from others are
// carried out there. A start waits for its answer; a stop answers true at once.
class VCGestorTcpServer : public QObject
{
    Q_OBJECT
public:
    using QObject::QObject;
    ~VCGestorTcpServer() override;

    void SetApp(QCoreApplication *pApp);                 // servers are its children; without it other threads are refused

    bool StartProtocolo(VCProcesador *pProcesador);      // takes it over; its main object is the protocol
    bool StopProtocolo(quint16 nPuerto);
    bool StopProtocolo(VCMapObjeto const *pProtocolo);   // on all its ports
    void StopAllProtocolos();

    // GUI thread. Takes the connections that wait, for whoever is about to wait for one of these servers himself.
    void AceptaPendientes();
    // GUI thread, after a stop: handles events until the connections' processes have ended, or the time is over.
    void EsperaConexiones(int nMilisegundos);

    // From any thread.
    bool IsRunningProtocolo(VCMapObjeto const *pProtocolo, QList<quint16> &puertos) const;
    void GetInfo(QList<VCTcpServerInfo *> &lista) const;             // appends objects that the caller deletes

    virtual VCTcpServer *CrearTcpServer(int nPuerto, VCProcesador *pProcesador) const;

    quint16 m_nPuertoMinimo = 0;             // permitted ports, both included; all while the highest is 0
    quint16 m_nPuertoMaximo = 0;

signals:
    void signalUpdate();                     // other servers run now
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

    mutable QRecursiveMutex m_mutex;         // the table
    QMap<quint16, VCTcpServer *> m_servers;
    QCoreApplication *m_pApp = nullptr;
};

VCGestorTcpServer *CreateGestorTcpServer();  // answers the one there is, or a new one
void SetGestorTcpServer(VCGestorTcpServer *pGestor);     // only while there is none
VCGestorTcpServer *GetGestorTcpServer();     // null before
