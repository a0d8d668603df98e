/*
 * Listens on a free local port and relays each connection to the server on a thread of its own.
 * Corta sets up a cut, Trabaja assigns it to connections as it accepts them, and Pasa counts the
 * bytes and ends the relay. A cut therefore has no effect on connections that are already open.
 * The calling thread steers the others through atomics, which they check at least every 20
 * milliseconds while they wait for data.
 */
#pragma once
#include <QTcpServer>
#include <atomic>
#include <list>
#include <netinet/in.h>
#include <poll.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

// Stands between client and server and breaks connections after so many bytes.
class Cortador
{
public:
    explicit Cortador(int nPuertoServidor) : m_nServidor(nPuertoServidor)
    {
        m_nEscucha = ::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0);
        // Port 0 lets the system choose a free port; getsockname then tells which one it is.
        sockaddr_in direccion = Direccion(0);
        ::bind(m_nEscucha, reinterpret_cast<sockaddr *>(&direccion), sizeof direccion);
        ::listen(m_nEscucha, 50);
        socklen_t nTam = sizeof direccion;
        ::getsockname(m_nEscucha, reinterpret_cast<sockaddr *>(&direccion), &nTam);
        nPuerto = ntohs(direccion.sin_port);
        m_hilo = std::thread([this] { Trabaja(); });
    }
    ~Cortador()
    {
        m_bFin = true;
        // This thread adds to m_hilos, so it must have ended before the list is walked.
        m_hilo.join();
        for (std::thread &conexion : m_hilos)
            conexion.join();
        ::close(m_nEscucha);
    }
    // The next nConexiones break once nBytes of the server's answer, or of the client's request, have passed.
    void Corta(bool bRespuesta, int nBytes, int nConexiones)
    {
        m_bRespuesta = bRespuesta;
        m_nBytes = nBytes;
        m_nConexiones = nConexiones;
        bCortada = false;
    }
    // A counter and not a flag: each connection compares it with the value at its own start. So
    // all the open ones end, while later ones go on undisturbed.
    void CierraAbiertas() { m_nCierres++; }
    QString GetUrl() const { return QStringLiteral("krtl://127.0.0.1:%1").arg(nPuerto); }

    int nPuerto = 0;
    std::atomic<bool> bCortada {false};      // since Corta: false means that fewer bytes passed

private:
    static sockaddr_in Direccion(int nPuerto)
    {
        sockaddr_in direccion {};
        direccion.sin_family = AF_INET;
        direccion.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        direccion.sin_port = htons(uint16_t(nPuerto));
        return direccion;
    }
    // The short timeout lets Trabaja notice m_bFin when no client comes.
    bool Hay(int nDescriptor) const
    {
        pollfd espera {nDescriptor, POLLIN, 0};
        return ::poll(&espera, 1, 20) > 0;
    }
    void Trabaja()
    {
        while (!m_bFin) {
            if (!Hay(m_nEscucha))
                continue;
            const int nCliente = ::accept4(m_nEscucha, nullptr, nullptr, SOCK_CLOEXEC);
            // The first comparison keeps the counter from going below zero. With 2, the next two
            // connections break and the third doesn't.
            const bool bCorta = m_nConexiones > 0 && m_nConexiones-- > 0;
            // The thread gets copies of the descriptor and of bCorta, and closes both sockets when
            // Pasa returns.
            m_hilos.emplace_back([=] {
                const int nServidor = ::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0);
                const sockaddr_in direccion = Direccion(m_nServidor);
                if (::connect(nServidor, reinterpret_cast<sockaddr const *>(&direccion), sizeof direccion) == 0)
                    Pasa(nCliente, nServidor, bCorta);
                ::close(nCliente);
                ::close(nServidor);
            });
        }
    }
    void Pasa(int nCliente, int nServidor, bool bCorta)
    {
        int nQuedan = m_nBytes;
        const int nCierres = m_nCierres;
        while (!m_bFin && m_nCierres == nCierres) {
            pollfd esperas[] = {{nCliente, POLLIN, 0}, {nServidor, POLLIN, 0}};
            ::poll(esperas, 2, 20);
            for (int i = 0; i < 2; i++) {
                if (!esperas[i].revents)
                    continue;
                char datos[65536];
                // Index 0 is the client, whose data is the request; index 1 is the server. Only
                // the direction chosen in Corta is counted.
                const bool bContada = bCorta && (i == 1) == m_bRespuesta;
                // Never reads more than may still pass. If 100 bytes wait and 10 are left, 10 are
                // passed on and the connection breaks. With a limit of 0 nothing is read, and it
                // breaks as soon as data arrives in that direction.
                const size_t nMaximo = bContada ? size_t(qMin(nQuedan, int(sizeof datos))) : sizeof datos;
                const ssize_t n = nMaximo > 0 ? ::recv(esperas[i].fd, datos, nMaximo, 0) : 0;
                if (n > 0)
                    ::send(esperas[1 - i].fd, datos, size_t(n), MSG_NOSIGNAL);
                nQuedan -= bContada ? int(n) : 0;
                if (bContada && nQuedan == 0)
                    bCortada = true;
                if (n <= 0 || (bContada && nQuedan == 0))
                    return;
            }
        }
    }

    int m_nServidor;
    int m_nEscucha;
    std::thread m_hilo;
    std::list<std::thread> m_hilos;          // a connection each
    std::atomic<bool> m_bFin {false};
    std::atomic<bool> m_bRespuesta {false};
    std::atomic<int> m_nBytes {0};
    std::atomic<int> m_nCierres {0};
    std::atomic<int> m_nConexiones {0};
};
