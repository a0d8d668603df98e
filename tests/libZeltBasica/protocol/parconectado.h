#pragma once
#include "protocol/sockets/vckrtlblockingsocket.h"
#include <QTcpServer>

// Two ends of one connection over the loopback, both in the test's thread: what is small enough waits in between.
class ParConectado : private QTcpServer
{
public:
    ParConectado()
    {
        listen(QHostAddress::LocalHost);
        if (!cliente.Conecta(QStringLiteral("127.0.0.1"), serverPort(), nullptr, false, false))
            qFatal("no connection over the loopback");
        waitForNewConnection(5000);
    }
    QByteArray Recibido(int nBytes)          // by the server's end, as it lies on the wire
    {
        QByteArray datos(nBytes, 0);
        servidor.ReadResponse(datos.data(), nBytes, 5);
        return datos;
    }
    void Responde(QByteArray const &datos) { servidor.Send(datos.constData(), datos.size(), 5); }

    VCKrtlBlockingSocket cliente;
    VCKrtlBlockingSocket servidor;

protected:
    void incomingConnection(qintptr nDescriptor) override { servidor.setSocketDescriptor(nDescriptor); }
};
