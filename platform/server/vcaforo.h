#pragma once
#include <QDeadlineTimer>
#include <QMutex>
#include <QThread>
#include <atomic>
#include <list>
#include <memory>

class VCServidor;

// The thread of one connection. Until its client has shown who he is, it may have to make room for another one.
class VCHiloConexion : public QThread
{
public:
    VCHiloConexion(VCServidor &servidor, int nDescriptor);
    ~VCHiloConexion() override;

    void SetOcupado(bool bOcupado);          // this thread: a command that is being done isn't broken off
    void Reconoce();                         // this thread: it keeps its place from now on
    bool Echa();                             // main thread: false when it keeps its place

protected:
    void run() override;

private:
    VCServidor &m_servidor;
    const int m_nDescriptor;                 // the connection closes it whenever it likes
    std::atomic<bool> m_bAcabando {false};
    QMutex m_mutex;                          // guards everything below
    int m_nTirador;                          // the same socket, to end it from outside; -1 once the client is known
    bool m_bOcupado = false;
};

// Lets in as many connections as the limit of open files has room for. Main thread only.
class VCAforo : public QObject
{
public:
    explicit VCAforo(VCServidor &servidor);

    void Admite(int nDescriptor);            // takes it over
    bool Espera(QDeadlineTimer const &plazo);            // for the end of all; false when one goes on

private:
    bool HazSitio();

    VCServidor &m_servidor;
    size_t m_nPlazas;
    std::list<std::shared_ptr<VCHiloConexion>> m_hilos;  // the oldest first
    QDeadlineTimer m_sinAvisos;
};
