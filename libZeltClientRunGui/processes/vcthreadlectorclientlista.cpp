#include "vcthreadlectorclientlista.h"
#include "processes/vctabladir.h"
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

void VCThreadLectorClientLista::LeePorDelante()
{
    if (m_bCompleta)
        return;
    const bool bTotales = m_pLista->HayAcumuladores();
    if (bTotales) {
        m_nLeidas = 0;
        m_pLista->ResetAcumulados();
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
    while (n < nCuenta && (bTotales || n < nSuficientes)) {
        const unsigned int nHasta = m_pLista->OptimizaLecturas(n);
        if (!Sigue())
            break;
        m_nLeidas = nHasta;
        ProcesarColas(false);
        for (; n < nHasta && Sigue(); n++) {
            if (bTotales)
                m_pLista->AcumularAt(n);
            if (reloj.elapsed() >= nEntreAvisos)
                avisa();
        }
        if (!Sigue())
            break;
    }
    avisa();
    m_bCompleta = n >= nCuenta;
}
