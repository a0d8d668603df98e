/*
 * Calls the function of the thread's innermost heartbeat object, at most once per interval, from
 * loops and from waits that are cut into slices.
 */
#include "vclatido.h"
#include <QDeadlineTimer>
#include <QThread>

static thread_local VCLatido *pLatidoDelHilo = nullptr;

VCLatido::VCLatido(std::function<void()> alLatir)
    : m_alLatir(std::move(alLatir))
    , m_pExterior(std::exchange(pLatidoDelHilo, this))
{
    m_reloj.start();
}

VCLatido::~VCLatido()
{
    pLatidoDelHilo = m_pExterior;
}

bool VCLatido::Hay()
{
    return pLatidoDelHilo != nullptr;
}

void VCLatido::Late()
{
    VCLatido *pLatido = pLatidoDelHilo;
    if (!pLatido || pLatido->m_reloj.elapsed() < nMilisegundos)
        return;
    pLatido->m_alLatir();
    pLatido->m_reloj.start();                             // not after an exception: the next call then runs the function
}

void VCLatido::Espera(int nEspera)
{
    const QDeadlineTimer plazo(qMax(0, nEspera), Qt::PreciseTimer);
    // With a heartbeat, 120 ms are slept as about 50, 50 and 20. The deadline is fixed, so time
    // spent in Late() shortens the remaining wait.
    for (qint64 nQueda; (nQueda = plazo.remainingTime()) > 0; Late())
        QThread::msleep(static_cast<unsigned long>(Hay() ? qMin<qint64>(nQueda, nMilisegundos) : nQueda));
}
