#pragma once
#include "protocol/sockets/vckrtlblockingsocket.h"
#include <QTcpServer>

// Both ends of a loopback connection, in the test's thread. Data wait in the system's buffers, so they must be small.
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
    QByteArray Recibido(int nBytes)          // bytes that the server's end has received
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
