#pragma once
#include <QRandomGenerator>
#include <QTcpServer>
#include <QTcpSocket>
#include <QTimer>

// Connects a program to its server. Unless m_bSana is true, it sometimes changes bytes, in both directions, and closes the
// connection a second later, or closes it at once.
class LineaCorrupta : public QTcpServer
{
public:
    LineaCorrupta(quint16 nServidor, quint32 nSemilla) : m_nServidor(nServidor), m_azar(nSemilla)
    {
        listen(QHostAddress::LocalHost);
        connect(this, &QTcpServer::newConnection, this, [this] {
            QTcpSocket *pCliente = nextPendingConnection();
            auto *pServidor = new QTcpSocket(pCliente);
            pServidor->connectToHost(QHostAddress::LocalHost, m_nServidor);
            Une(pCliente, pServidor);
            Une(pServidor, pCliente);
        });
    }
    bool m_bSana = true;

private:
    static constexpr int nBytesPorFallo = 2000;
    void Une(QTcpSocket *pDesde, QTcpSocket *pHasta)
    {
        const auto pasa = [=] {
            QByteArray baDatos = pDesde->readAll();
            for (int n = m_bSana ? baDatos.size() : m_azar.bounded(nBytesPorFallo); n < baDatos.size(); n += 1 + m_azar.bounded(nBytesPorFallo)) {
                // The program may now wait for data that never arrive. Closing the
                // connection ends that: no user is there to cancel.
                QTimer::singleShot(1000, pDesde, &QTcpSocket::abort);
                if (m_azar.bounded(10) == 0)
                    return pDesde->abort();
                baDatos[n] = char(m_azar.bounded(2) ? m_azar.bounded(256) : baDatos[n] ^ (1 << m_azar.bounded(8)));
            }
            pHasta->write(baDatos);
        };
        connect(pDesde, &QTcpSocket::readyRead, pHasta, pasa);
        connect(pDesde, &QTcpSocket::disconnected, pHasta, &QTcpSocket::disconnectFromHost);
    }

    quint16 m_nServidor;
    QRandomGenerator m_azar;
};
