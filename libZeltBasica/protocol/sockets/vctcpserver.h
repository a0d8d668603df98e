#pragma once
#include <QTcpServer>

class VCProcesador;
class VCTcpServerThread;

// Accepts connections on a port, and runs the process of a TCP protocol for each. Each has its own thread and processor.
class VCTcpServer : public QTcpServer
{
    Q_OBJECT
public:
    // Connections at the same time; further ones are closed. Each has about four open files, and a
    // thread that can't open its own ends the program.
    static constexpr int MaximoDeConexiones = 200;

    // Takes ownership of pProcesador. Its main object is the protocol.
    VCTcpServer(unsigned short nPuerto, VCProcesador *pProcesador, QObject *pPadre);
    ~VCTcpServer() override;

    QString GetNombre() const;               // name of the protocol
    void Termina();                          // closes the connections, then deletes itself

    int m_nConexiones = 0;                   // accepted so far
    unsigned short m_nPuerto;
    VCProcesador *m_pProcesador;             // owned
    bool m_bAceptando = true;

protected:
    void incomingConnection(qintptr nDescriptor) override;
    virtual VCTcpServerThread *CrearTcpServerThread(qintptr nDescriptor);

private:
    QList<VCTcpServerThread *> m_hilos;      // threads that are still running
};
