#pragma once
#include <QFile>
#include <QSslKey>
#include <QSslSocket>
#include <QTcpServer>
#include <QUrl>

// An HTTP server on loopback. It replies to each path as the test has set with Sirve() or
// SirveSinFin(), and with 404 to all others.
class ServidorWeb : public QTcpServer
{
public:
    ServidorWeb() { listen(QHostAddress::LocalHost); }

    QUrl Url(QString const &szSenda) const
    {
        return QUrl(QString("%1://127.0.0.1:%2%3").arg(m_baPem.isEmpty() ? "http" : "https").arg(serverPort()).arg(szSenda));
    }
    // Sets the reply for a path and returns its URL. Each header ends in \r\n. If nLongitud is more than the length
    // of the body, the connection seems to be cut.
    QUrl Sirve(QByteArray const &baSenda, QByteArray const &baCuerpo, QByteArray const &baCabeceras = "Content-Type: text/html\r\n",
               int nLongitud = -1, QByteArray const &baEstado = "200 OK")
    {
        m_respuestas[baSenda] = "HTTP/1.1 " + baEstado + "\r\nConnection: close\r\nCache-Control: no-store\r\nContent-Length: "
            + QByteArray::number(qMax(nLongitud, baCuerpo.size())) + "\r\n" + baCabeceras + "\r\n" + baCuerpo;
        return Url(baSenda);
    }

    // Sets a reply that never ends.
    QUrl SirveSinFin(QByteArray const &baSenda)
    {
        m_respuestas[baSenda] = aszSinFin;
        return Url(baSenda);
    }

    qint64 m_nSinFin = 0;                                    // bytes sent in replies that never end
    QHash<QByteArray, QByteArray> m_peticiones;              // last request for each path
    QByteArray m_baPem;                                      // key and certificate; empty: no TLS
    bool m_bCierra = true;

private:
    void incomingConnection(qintptr nDescriptor) override
    {
        auto *pSocket = new QSslSocket(this);
        pSocket->setSocketDescriptor(nDescriptor);
        if (!m_baPem.isEmpty()) {
            pSocket->setLocalCertificate(QSslCertificate(m_baPem));
            pSocket->setPrivateKey(QSslKey(m_baPem, QSslCertificate(m_baPem).publicKey().algorithm()));
            pSocket->startServerEncryption();
        }
        connect(pSocket, &QIODevice::readyRead, this, [this, pSocket] {
            if (!pSocket->peek(65536).contains("\r\n\r\n"))
                return;
            const QByteArray baPeticion = pSocket->readAll();
            const QByteArray baSenda = baPeticion.split(' ').value(1);
            m_peticiones[baSenda] = baPeticion;
            pSocket->write(m_respuestas.value(baSenda, "HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n"));
            if (m_respuestas.value(baSenda) == aszSinFin)
                connect(pSocket, &QIODevice::bytesWritten, this, [this, pSocket] {
                    m_nSinFin += pSocket->bytesToWrite() < 1 << 20 ? pSocket->write(QByteArray(1 << 20, 'x')) : 0;
                });
            else if (m_bCierra)
                pSocket->disconnectFromHost();
        });
    }

    static constexpr char aszSinFin[] = "HTTP/1.1 200 OK\r\n\r\n";
    QHash<QByteArray, QByteArray> m_respuestas;
};
