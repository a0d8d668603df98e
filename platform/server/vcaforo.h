#pragma once
#include <QDeadlineTimer>
#include <QMutex>
#include <QThread>
#include <atomic>
#include <list>
#include <memory>

class VCServidor;

// The thread of a connection. Until the client has logged in, the connection can be closed to make room for another one.
class VCHiloConexion : public QThread
{
public:
    VCHiloConexion(VCServidor &servidor, int nDescriptor);
    ~VCHiloConexion() override;

    void SetOcupado(bool bOcupado);          // called on this thread; true: Echa() doesn't close the connection
    void Reconoce();                         // called on this thread after the login; then Echa() does nothing
    bool Echa();                             // called on the main thread; false: the connection stays open

protected:
    void run() override;

private:
    VCServidor &m_servidor;
    const int m_nDescriptor;                 // the connection can close it at any time
    std::atomic<bool> m_bAcabando {false};
    QMutex m_mutex;                          // guards everything below
    int m_nTirador;                          // copy of the socket, to shut it down; -1 after the login
    bool m_bOcupado = false;
};

// Accepts as many connections as the limit of open files allows, 10,000 at most. Only for the main thread.
class VCAforo : public QObject
{
public:
    explicit VCAforo(VCServidor &servidor);

    void Admite(int nDescriptor);            // takes ownership
    bool Espera(QDeadlineTimer const &plazo);            // waits for the end of all threads; false: one is still running

private:
    bool HazSitio();

    VCServidor &m_servidor;
    size_t m_nPlazas;
    std::list<std::shared_ptr<VCHiloConexion>> m_hilos;  // the oldest first
    QDeadlineTimer m_sinAvisos;
};
