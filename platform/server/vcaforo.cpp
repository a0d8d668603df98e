#include "vcaforo.h"
#include "vcconexion.h"
#include "vcservidor.h"
#include <fcntl.h>
#include <sys/resource.h>
#include <sys/socket.h>
#include <unistd.h>

// File descriptors of a connection: its socket, the event loop, the database, its log, and a
// transferred file or, before the login, m_nTirador.
static constexpr rlim_t nFicherosPorConexion = 5;
static constexpr rlim_t nFicherosPropios = 64;
static constexpr rlim_t nMaximoConexiones = 10000;

VCHiloConexion::VCHiloConexion(VCServidor &servidor, int nDescriptor)
    : m_servidor(servidor), m_nDescriptor(nDescriptor), m_nTirador(::fcntl(nDescriptor, F_DUPFD_CLOEXEC, 0))
{
}

VCHiloConexion::~VCHiloConexion()
{
    wait();
    Reconoce();
}

void VCHiloConexion::run()
{
    VCConexion::Atiende(m_servidor, *this, m_nDescriptor);
    m_bAcabando = true;
    Reconoce();                              // the client sees the end only when both descriptors are closed
    VCAlmacen::CierraHilo();
}

void VCHiloConexion::SetOcupado(bool bOcupado)
{
    QMutexLocker cierre(&m_mutex);
    m_bOcupado = bOcupado;
}

void VCHiloConexion::Reconoce()
{
    QMutexLocker cierre(&m_mutex);
    if (m_nTirador >= 0)
        ::close(std::exchange(m_nTirador, -1));
}

bool VCHiloConexion::Echa()
{
    QMutexLocker cierre(&m_mutex);
    if (m_nTirador < 0 || m_bOcupado)
        return m_bAcabando;
    ::shutdown(m_nTirador, SHUT_RDWR);
    return true;
}

VCAforo::VCAforo(VCServidor &servidor)
    : m_servidor(servidor)
{
    rlimit limite {};
    ::getrlimit(RLIMIT_NOFILE, &limite);
    const rlimit mayor {limite.rlim_max, limite.rlim_max};
    const rlim_t nFicheros = ::setrlimit(RLIMIT_NOFILE, &mayor) == 0 ? limite.rlim_max : limite.rlim_cur;
    m_nPlazas = qBound<rlim_t>(1, (nFicheros - qMin(nFicheros, nFicherosPropios)) / nFicherosPorConexion, nMaximoConexiones);
}

// Frees places of connections that have ended, otherwise of the oldest one whose client
// hasn't logged in. False: there is no free place.
bool VCAforo::HazSitio()
{
    m_hilos.remove_if([](auto const &pHilo) { return pHilo->isFinished(); });
    for (auto it = m_hilos.begin(); m_hilos.size() >= m_nPlazas && it != m_hilos.end();)
        it = (*it)->Echa() && (*it)->wait(1000) ? m_hilos.erase(it) : std::next(it);
    return m_hilos.size() < m_nPlazas;
}

void VCAforo::Admite(int nDescriptor)
{
    if (m_hilos.size() < m_nPlazas || HazSitio()) {
        const auto pHilo = std::make_shared<VCHiloConexion>(m_servidor, nDescriptor);
        connect(pHilo.get(), &QThread::finished, this, [this, pAcabado = std::weak_ptr(pHilo)] {
            if (const auto pVivo = pAcabado.lock())
                m_hilos.remove(pVivo);
        });
        pHilo->start();
        if (pHilo->isRunning() || pHilo->isFinished())   // false: the system has no more threads
            return m_hilos.push_back(pHilo);
    }
    ::close(nDescriptor);
    if (m_sinAvisos.hasExpired()) {
        m_servidor.Avisa(QStringLiteral("Connections are refused: %1 are at work, and the system's limits allow no more").arg(m_hilos.size()));
        m_sinAvisos.setRemainingTime(60000);
    }
}

bool VCAforo::Espera(QDeadlineTimer const &plazo)
{
    return std::all_of(m_hilos.begin(), m_hilos.end(), [&plazo](auto const &pHilo) { return pHilo->wait(plazo); });
}
