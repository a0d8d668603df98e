/*
 * Fills the cache in two ways: rows that views have asked for come first, then the list is read
 * from the start. PideFila() only widens or replaces a range under m_mutexPedidas; LeePedidas()
 * takes that range and reads it, also between the blocks of LeePorDelante(). The latter adds up
 * local totals record by record, asks for the server's once, and reports progress by signals.
 * m_nLeidas and m_bCompleta carry its state from one run to the next.
 */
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
    // Stops here and not later, because the running thread uses this class's mutex and overrides,
    // which are gone once this destructor ends.
    stop();
}

void VCThreadLectorClientLista::Reset()
{
    // These have no lock, so the thread must not be running. Requested rows stay; LeePedidas()
    // cuts them to the new list's length.
    m_bCompleta = false;
    m_nLeidas = 0;
}

void VCThreadLectorClientLista::PideFila(unsigned int n)
{
    constexpr unsigned int nPantalla = 500;               // rows further away are no longer visible
    QMutexLocker cierre(&m_mutexPedidas);
    // With rows 1000 to 1039 waiting, asking for 1200 gives 1000 to 1200, but asking for 5000
    // drops them and leaves only 5000. An end of 0 means that nothing is waiting.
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
            // Takes and empties the range under one lock, so rows requested during the reading
            // form a new range for the next turn of the outer loop.
            QMutexLocker cierre(&m_mutexPedidas);
            n = std::exchange(m_nPedidasDesde, 0);
            nHasta = qMin(std::exchange(m_nPedidasHasta, 0), m_pLista->GetTabladir().GetCuenta());
        }
        if (n >= nHasta)
            return;
        while (n < nHasta && Sigue()) {
            const unsigned int nSiguiente = m_pLista->OptimizaLecturas(n);
            if (!m_pLista->EstaLeida(n))
                return;                                   // no connection; views ask again when they repaint
            emit fichasLeidas(int(n), int(nSiguiente) - 1);
            n = nSiguiente;
        }
    }
}

// Reads the record again if the cache has removed it since its block was read. False: it couldn't be read.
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
    // Views repaint at each signal, so one signal is emitted now and then for all records read meanwhile.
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
    // Asks the server for its totals only once, after the records of the first screens were read.
    bool bPedidos = !bTotales;
    const auto pideTotales = [&] {
        if (std::exchange(bPedidos, true) || !Sigue())
            return;
        avisa();
        m_pLista->AcumularPlano3();
        emit pieChanged();
    };
    // Local totals need every record of the list; otherwise reading ahead ends at
    // m_nLeerPorDelante.
    while (n < nCuenta && !m_bFaltanFichas && (bLocales || n < m_pLista->m_nLeerPorDelante)) {
        const unsigned int nHasta = m_pLista->OptimizaLecturas(n);
        if (!Sigue())
            break;
        m_nLeidas = nHasta;
        LeePedidas();
        ProcesarColas(false);
        for (; n < nHasta && Sigue(); n++) {
            // Shorter lists never get here; the call after the loop asks for their totals.
            if (n == nAntesDelServidor)
                pideTotales();
            if (bLocales && !AseguraLeida(n)) {
                // A read that fails because the thread is stopping doesn't count as a missing
                // record.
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
    // Interrupted totals stay incomplete, so the next run adds them up again from row 0. Without
    // totals, the next run goes on at m_nLeidas.
    m_bCompleta = bTotales ? Sigue() : n >= nCuenta;
    avisa();
    if (m_bCompleta && bTotales) {
        if (!m_bFaltanFichas)
            m_pLista->SetAcumulados();
        emit pieChanged();
    }
}
