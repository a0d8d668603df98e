#pragma once
#include <QTcpServer>

class VCProcesador;
class VCTcpServerThread;

// Serves the connections to one port with the process of a TCP protocol. Each has a thread and a processor of its own.
class VCTcpServer : public QTcpServer
{
    Q_OBJECT
public:
    // At once; further ones are closed. Each holds some four files, and a thread that can't get its own ends the program.
    static constexpr int MaximoDeConexiones = 200;

    // Takes the processor over; its main object is the protocol.
    VCTcpServer(unsigned short nPuerto, VCProcesador *pProcesador, QObject *pPadre);
    ~VCTcpServer() override;

    QString GetNombre() const;               // the protocol's
    void Termina();                          // deletes itself when its last connection has ended; nobody waits for it

    int m_nConexiones = 0;                   // accepted so far
    unsigned short m_nPuerto;
    VCProcesador *m_pProcesador;             // owned
    bool m_bAceptando = true;

protected:
    void incomingConnection(qintptr nDescriptor) override;
    virtual VCTcpServerThread *CrearTcpServerThread(qintptr nDescriptor);

private:
    QList<VCTcpServerThread *> m_hilos;      // those that have not ended
};
