#pragma once
#include <QObject>

class VCMapObjeto;
class VCTcpServer;

// The state of the server on a port when this object was created.
class VCTcpServerInfo : public QObject
{
    Q_OBJECT
public:
    explicit VCTcpServerInfo(VCTcpServer const *pServer);

    quint16 m_nPuerto;
    VCMapObjeto const *m_pProtocolo;         // not owned
    bool m_bAceptando;
    int m_nConexiones;                       // accepted so far
};
