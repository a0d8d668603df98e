/*
 * Relays data between clients and a local server from a single thread, which owns the connections
 * and their queues. Lee takes what one end has sent and puts it, with the time when it is due,
 * into the queue of the other end; Pasa sends the pieces whose time has come. Limits on bytes and
 * changes to the data are applied in Lee, before the delay. Tests steer the thread through atomics
 * that Trabaja checks in its loop.
 */
#pragma once
#include <QString>
#include <algorithm>
#include <atomic>
#include <chrono>
#include <cerrno>
#include <deque>
#include <fcntl.h>
#include <limits>
#include <list>
#include <netinet/in.h>
#include <poll.h>
#include <string>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>
#include <vector>

// A proxy between a client and its server that simulates a bad network, on its own thread. It can delay all data, or
// break a connection after a number of bytes. It can also fall silent: then connections stay open but nothing
// arrives, and new connections get no reply either.
class LineaMala
{
    using Reloj = std::chrono::steady_clock;

public:
    explicit LineaMala(int nPuertoServidor, int nMilisegundos = 0) : m_nServidor(nPuertoServidor), m_nMilisegundos(nMilisegundos)
    {
        // Doesn't block, because Acepta tries it on every round without knowing whether a client
        // waits. A blocking accept would stop all the open connections.
        m_nEscucha = ::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC | SOCK_NONBLOCK, 0);
        sockaddr_in direccion = Direccion(0);
        ::bind(m_nEscucha, reinterpret_cast<sockaddr *>(&direccion), sizeof direccion);
        ::listen(m_nEscucha, nCola);
        socklen_t nTam = sizeof direccion;
        ::getsockname(m_nEscucha, reinterpret_cast<sockaddr *>(&direccion), &nTam);
        nPuerto = ntohs(direccion.sin_port);
        m_hilo = std::thread([this] { Trabaja(); });
    }
    ~LineaMala()
    {
        m_bFin = true;
        m_hilo.join();
        ::close(m_nEscucha);
    }
    // Holds for data read from now on; pieces already in a queue keep their time. With 100, a
    // request and its reply take at least 200 milliseconds together.
    void Retrasa(int nMilisegundos) { m_nMilisegundos = nMilisegundos; }             // in each direction
    void Calla(bool bCalla)                              // data on its way arrives after the silence
    {
        m_bCalla = bCalla;
        // Waits for the thread to take over the new state, so a test can rely on it after the
        // call.
        while (m_bCallada != bCalla)
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    // Breaks the next nConexiones connections after nBytes of the server's reply (bRespuesta) or of the client's request.
    void Corta(bool bRespuesta, int nBytes, int nConexiones)
    {
        m_bRespuesta = bRespuesta;
        m_nBytes = nBytes;
        // Set after the direction and the limit, because Acepta looks at this counter first.
        m_nConexiones = nConexiones;
        bCortada = false;
    }
    // The thread takes this request once. During a silence it stays pending until the silence
    // ends.
    void CierraAbiertas() { m_bCierra = true; }
    QString GetUrl() const { return QStringLiteral("krtl://127.0.0.1:%1").arg(nPuerto); }

    int nPuerto = 0;
    std::atomic<bool> bCortada {false};                  // true: a connection was broken since Corta()
    std::atomic<int> nCortes {0};
    // Runs on the relay thread, for each piece with data. It may change the length, but must not
    // leave the text empty, since an empty piece means the end of the stream. Limits count the
    // bytes as they were received.
    std::atomic<void (*)(bool bRespuesta, std::string &datos)> pAltera {nullptr};        // changes passing data

private:
    static constexpr int nCola = 50;
    struct Trozo
    {
        Reloj::time_point cuando;
        std::string datos;                               // empty: end of the stream
    };
    struct Extremo
    {
        int nDescriptor;
        bool bAbierto = true;
        qint64 nQuedan = std::numeric_limits<qint64>::max();         // bytes that this end can still send until the connection breaks
        std::deque<Trozo> llegan;                        // data on its way to this end
    };
    // Owns both descriptors. A copy would close them twice, so connections are built inside the
    // list and stay there.
    struct Conexion
    {
        Extremo aExtremos[2];                            // client, server
        ~Conexion()
        {
            for (Extremo const &extremo : aExtremos)
                ::close(extremo.nDescriptor);
        }
    };

    static sockaddr_in Direccion(int nPuerto)
    {
        sockaddr_in direccion {};
        direccion.sin_family = AF_INET;
        direccion.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        direccion.sin_port = htons(uint16_t(nPuerto));
        return direccion;
    }
    // Returns the descriptor even if the connection fails. Lee then gets an error from it and
    // passes that on to the client as the end of the stream.
    static int Conecta(int nPuerto, int nOpciones)
    {
        const int nDescriptor = ::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC | nOpciones, 0);
        const sockaddr_in direccion = Direccion(nPuerto);
        ::connect(nDescriptor, reinterpret_cast<sockaddr const *>(&direccion), sizeof direccion);
        return nDescriptor;
    }
    void CambiaSilencio()
    {
        m_bCallada = m_bCalla.load();
        for (int nDescriptor : m_relleno)
            ::close(nDescriptor);
        m_relleno.clear();
        ::listen(m_nEscucha, m_bCallada ? 0 : nCola);    // with a full queue, new connections get no reply
        // SOCK_NONBLOCK is needed because the connections that no longer fit into the queue would
        // otherwise hold up the thread. When a silence ends, none are made.
        for (int i = 0; m_bCallada && i < 4; i++)        // fills the queue
            m_relleno.push_back(Conecta(nPuerto, SOCK_NONBLOCK));
    }
    // Accepts at most one client per round; without one, accept4 fails at once.
    void Acepta()
    {
        const int nCliente = ::accept4(m_nEscucha, nullptr, nullptr, SOCK_CLOEXEC);
        if (nCliente < 0)
            return;
        m_conexiones.emplace_back();
        m_conexiones.back().aExtremos[0].nDescriptor = nCliente;
        m_conexiones.back().aExtremos[1].nDescriptor = Conecta(m_nServidor, 0);
        // The limit goes to the end whose data is counted: the server for a reply, the client for
        // a request. The other end keeps its practically unlimited value.
        if (m_nConexiones > 0 && m_nConexiones-- > 0)
            m_conexiones.back().aExtremos[m_bRespuesta ? 1 : 0].nQuedan = m_nBytes;
    }
    void Lee(Extremo &este, Extremo &otro, bool bRespuesta)
    {
        char datos[65536];
        // Asks for at least 1 byte, because recv with size 0 returns 0, which would look like the
        // end of the stream. With a limit of 0, one byte is thus read but not passed on, and the
        // connection breaks.
        const size_t nMaximo = std::clamp<size_t>(size_t(este.nQuedan), 1, sizeof datos);
        const ssize_t n = este.bAbierto ? ::recv(este.nDescriptor, datos, nMaximo, MSG_DONTWAIT) : -1;
        // Nothing to read for now, which is neither data nor an end.
        if (!este.bAbierto || (n < 0 && (errno == EAGAIN || errno == EINTR)))
            return;
        const auto cuando = Reloj::now() + std::chrono::milliseconds(m_nMilisegundos);
        // An end or an error becomes an empty piece, so it waits in the queue behind the data that
        // came before it.
        if (n <= 0 || este.nQuedan > 0) {
            otro.llegan.push_back({cuando, std::string(datos, n > 0 ? size_t(n) : 0)});
            if (auto *pPaso = pAltera.load(); pPaso && n > 0)
                pPaso(bRespuesta, otro.llegan.back().datos);
        }
        este.bAbierto = n > 0;
        // With 10 bytes left, recv takes no more than 10, so a limit above 0 is met exactly.
        if (n > 0 && (este.nQuedan -= n) <= 0) {
            // Neither end is read any more, but pieces already in the queues are still sent. Only
            // then does Pasa report the connection as finished.
            este.bAbierto = otro.bAbierto = false;
            bCortada = true;
            nCortes++;
        }
    }
    // Passes on the data that is due. False: both ends are closed and nothing is on its way.
    bool Pasa(Conexion &conexion)
    {
        // Both ends are read before anything is sent, so without a delay the data leaves in the
        // same round.
        Lee(conexion.aExtremos[0], conexion.aExtremos[1], false);
        Lee(conexion.aExtremos[1], conexion.aExtremos[0], true);
        for (Extremo &este : conexion.aExtremos) {
            // Only the first piece is looked at. If Retrasa has shortened the delay, later pieces
            // still wait behind it, which keeps the bytes in order.
            while (!este.llegan.empty() && este.llegan.front().cuando <= Reloj::now()) {
                std::string const &suyos = este.llegan.front().datos;
                // Closes just the sending direction, so this end can still finish its own data.
                if (suyos.empty())
                    ::shutdown(este.nDescriptor, SHUT_WR);
                // send may take only part of the data. If it fails, the rest of the piece is
                // dropped.
                for (size_t nIda = 0; nIda < suyos.size();) {
                    const ssize_t m = ::send(este.nDescriptor, suyos.data() + nIda, suyos.size() - nIda, MSG_NOSIGNAL);
                    if (m <= 0)
                        break;
                    nIda += size_t(m);
                }
                este.llegan.pop_front();
            }
        }
        return conexion.aExtremos[0].bAbierto || conexion.aExtremos[1].bAbierto || !conexion.aExtremos[0].llegan.empty()
            || !conexion.aExtremos[1].llegan.empty();
    }
    void Trabaja()
    {
        while (!m_bFin) {
            if (m_bCallada != m_bCalla)
                CambiaSilencio();
            // Nothing is accepted, read or sent in this state. Data stays in the sockets and
            // queues until the silence ends.
            if (m_bCallada) {
                std::this_thread::sleep_for(std::chrono::milliseconds(1));
                continue;
            }
            if (m_bCierra.exchange(false))
                m_conexiones.clear();
            Acepta();
            std::vector<pollfd> esperas {{m_nEscucha, POLLIN, 0}};
            // The moment when a piece is due doesn't wake poll, so with pieces on their way it
            // waits 1 millisecond at most, otherwise 5.
            bool bEnCamino = false;
            for (auto it = m_conexiones.begin(); it != m_conexiones.end();) {
                if (!Pasa(*it)) {
                    it = m_conexiones.erase(it);
                    continue;
                }
                for (Extremo const &extremo : it->aExtremos) {
                    // An end that has finished would be reported as ready over and over, and the
                    // loop would run without a pause.
                    if (extremo.bAbierto)
                        esperas.push_back({extremo.nDescriptor, POLLIN, 0});
                    bEnCamino = bEnCamino || !extremo.llegan.empty();
                }
                ++it;
            }
            ::poll(esperas.data(), esperas.size(), bEnCamino ? 1 : 5);
        }
        m_conexiones.clear();
    }

    const int m_nServidor;
    int m_nEscucha;
    std::thread m_hilo;
    std::atomic<bool> m_bFin {false};
    // m_bCalla is what the test asks for; m_bCallada is what the thread has put into effect, and
    // only the thread sets it.
    std::atomic<bool> m_bCalla {false}, m_bCallada {false};
    std::atomic<int> m_nMilisegundos;
    std::atomic<bool> m_bRespuesta {false}, m_bCierra {false};
    std::atomic<int> m_nBytes {0}, m_nConexiones {0};
    // Used by the relay thread alone, as is m_relleno, so neither needs a lock.
    std::list<Conexion> m_conexiones;
    std::vector<int> m_relleno;
};
