#pragma once
#include <QObject>

class VCMapObjeto;
class VCTcpServer;

// What runs on a port, as it was at one moment.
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
