#include "vcthreadlectorclientlista.h"
#include "records/vctabladir.h"
#include "vcprocesadorlistaclient.h"
#include <QElapsedTimer>

VCThreadLectorClientLista::VCThreadLectorClientLista(VCProcesadorListaClient *pLista)
    : VCThreadLectorClient(nullptr)
    , m_pLista(pLista)
{
}

VCThreadLectorClientLista::~VCThreadLectorClientLista()
{
    stop();
}

void VCThreadLectorClientLista::Reset()
{
    m_bCompleta = false;
    m_nLeidas = 0;
}

void VCThreadLectorClientLista::PideFila(unsigned int n)
{
    constexpr unsigned int nPantalla = 500;               // what is further away nobody sees any more
    QMutexLocker cierre(&m_mutexPedidas);
    const bool bJuntas = m_nPedidasHasta && n < m_nPedidasHasta + nPantalla && n + nPantalla > m_nPedidasDesde;
    m_nPedidasDesde = bJuntas ? qMin(m_nPedidasDesde, n) : n;
    m_nPedidasHasta = bJuntas ? qMax(m_nPedidasHasta, n + 1) : n + 1;
}

bool VCThreadLectorClientLista::QuedaPorLeer() const
{
    QMutexLocker cierre(&m_mutexPedidas);
    return m_nPedidasHasta;
}

void VCThreadLectorClientLista::LeePedidas()
{
    while (Sigue()) {
        unsigned int n, nHasta;
        {
            QMutexLocker cierre(&m_mutexPedidas);
            n = std::exchange(m_nPedidasDesde, 0);
            nHasta = qMin(std::exchange(m_nPedidasHasta, 0), m_pLista->GetTabladir().GetCuenta());
        }
        if (n >= nHasta)
            return;
        while (n < nHasta && Sigue()) {
            const unsigned int nSiguiente = m_pLista->OptimizaLecturas(n);
            if (!m_pLista->EstaLeida(n))
                return;                                   // no connection: painted again, they are asked for again
            emit fichasLeidas(int(n), int(nSiguiente) - 1);
            n = nSiguiente;
        }
    }
}

// The cache may have let it go since its block was read.
bool VCThreadLectorClientLista::AseguraLeida(unsigned int n)
{
    if (m_pLista->EstaLeida(n))
        return true;
    m_pLista->OptimizaLecturas(n);
    return m_pLista->EstaLeida(n);
}

void VCThreadLectorClientLista::LeePorDelante()
{
    LeePedidas();
    if (m_bCompleta)
        return;
    const bool bTotales = m_pLista->HayAcumuladores();
    const bool bLocales = m_pLista->HayAcumuladoresLocales();
    if (bTotales) {
        m_nLeidas = 0;
        m_pLista->ResetAcumulados();
        m_bFaltanFichas = false;
        emit pieChanged();
    }
    // Views repaint at each signal: one now and then for all that was read meanwhile.
    constexpr int nEntreAvisos = 50;
    QElapsedTimer reloj;
    reloj.start();
    const unsigned int nCuenta = m_pLista->GetTabladir().GetCuenta();
    unsigned int nAvisadas = m_nLeidas, n = m_nLeidas;
    const auto avisa = [&] {
        if (n > nAvisadas)
            emit fichasLeidas(int(nAvisadas), int(n) - 1);
        if (n > nAvisadas && bTotales)
            emit pieChanged();
        nAvisadas = n;
        reloj.restart();
    };
    // The server's totals are asked for once, when the first screens have been read.
    bool bPedidos = !bTotales;
    const auto pideTotales = [&] {
        if (std::exchange(bPedidos, true) || !Sigue())
            return;
        avisa();
        m_pLista->AcumularPlano3();
        emit pieChanged();
    };
    while (n < nCuenta && !m_bFaltanFichas && (bLocales || n < m_pLista->m_nLeerPorDelante)) {
        const unsigned int nHasta = m_pLista->OptimizaLecturas(n);
        if (!Sigue())
            break;
        m_nLeidas = nHasta;
        LeePedidas();
        ProcesarColas(false);
        for (; n < nHasta && Sigue(); n++) {
            if (n == nAntesDelServidor)
                pideTotales();
            if (bLocales && !AseguraLeida(n)) {
                m_bFaltanFichas = Sigue();
                break;
            }
            if (bLocales)
                m_pLista->AcumularAt(n);
            if (reloj.elapsed() < nEntreAvisos)
                continue;
            avisa();
            LeePedidas();
            ProcesarColas(false);
        }
        if (!Sigue())
            break;
    }
    pideTotales();
    m_bCompleta = bTotales ? Sigue() : n >= nCuenta;
    avisa();
    if (m_bCompleta && bTotales) {
        if (!m_bFaltanFichas)
            m_pLista->SetAcumulados();
        emit pieChanged();
    }
}
