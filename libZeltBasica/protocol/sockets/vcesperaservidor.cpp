/*
 * Lets a thread wait for a server in short steps, and on the GUI thread of a QApplication links
 * the wait to the shared VCAvisoEspera. An object decides once, when it is created, whether it
 * belongs to the GUI, while the static functions ask again at each call. Two atomic flags connect
 * the threads: ConPrisa sets bTermina, and the first wait that then lasts nSilencioAlSalir sets
 * bSinServidor, which ends the waits of all threads.
 */
#include "vcesperaservidor.h"
#include "services/dialogs/vcavisoespera.h"
#include "services/memoria.h"
#include <QApplication>
#include <QThread>
#include <atomic>

static constexpr int nSilencioAlSalir = 3000;

// For all threads of a program that is closing (ConPrisa).
static std::atomic<bool> bTermina {false};
static std::atomic<bool> bSinServidor {false};

static bool EsInterfaz()
{
    return isGuiThread() && qobject_cast<QApplication *>(QCoreApplication::instance());
}

VCEsperaServidor::VCEsperaServidor()
    : m_bInterfaz(EsInterfaz())
{
    m_reloj.start();
    if (m_bInterfaz)
        VCAvisoEspera::Get()->Empieza();
}

VCEsperaServidor::~VCEsperaServidor()
{
    if (m_bInterfaz)
        VCAvisoEspera::Get()->Termina(int(m_reloj.elapsed()));
}

bool VCEsperaServidor::Sigue()
{
    // While closing, a wait of 2900 ms still goes on, but one of 3000 ms gives up for the other
    // threads too.
    if (bTermina && m_reloj.elapsed() >= nSilencioAlSalir)
        bSinServidor = true;
    return !bSinServidor && !QThread::currentThread()->isInterruptionRequested() && (!m_bInterfaz || VCAvisoEspera::Get()->Sigue(int(m_reloj.elapsed())));
}

bool VCEsperaServidor::Pausa(int nMilisegundos)
{
    VCEsperaServidor espera;
    while (espera.Sigue()) {
        // Measured by the clock, as a sleep may last longer than asked. An undisturbed pause of
        // 250 ms sleeps about 100, 100 and 50.
        const qint64 nQueda = nMilisegundos - espera.m_reloj.elapsed();
        if (nQueda <= 0)
            return true;
        QThread::msleep(ulong(qMin<qint64>(nQueda, nTramo)));
    }
    return false;
}

bool VCEsperaServidor::CanceloElUsuario()
{
    // The first condition also holds on worker threads, which have no notice to cancel.
    return bSinServidor || (EsInterfaz() && VCAvisoEspera::Get()->EstaCancelada());
}

bool VCEsperaServidor::PonCancelada(bool bCancelada)
{
    return EsInterfaz() && VCAvisoEspera::Get()->PonCancelada(bCancelada);
}

bool VCEsperaServidor::EstaCancelada()
{
    return QThread::currentThread()->isInterruptionRequested() || CanceloElUsuario();
}

int VCEsperaServidor::GetPreguntas()
{
    return EsInterfaz() ? VCAvisoEspera::Get()->GetPreguntas() : 0;
}

void VCEsperaServidor::DejaPasarEventos(QEventLoop::ProcessEventsFlags flags)
{
    EsInterfaz() ? VCAvisoEspera::Get()->DejaPasar(flags) : QCoreApplication::processEvents(flags);
}

void VCEsperaServidor::Ejecuta(QEventLoop &bucle)
{
    if (EsInterfaz())
        VCAvisoEspera::Get()->Ejecuta(bucle);
    else
        bucle.exec(QEventLoop::ExcludeUserInputEvents);
}

void VCEsperaServidor::Despues(QObject const *pContexto, std::function<void()> const &haz)
{
    if (EsInterfaz())
        VCAvisoEspera::Get()->Despues(pContexto, haz);
    else
        haz();
}

void VCEsperaServidor::Encola(QObject const *pContexto, std::function<void()> const &haz)
{
    // Goes through the event loop of pContexto's thread first, and only then checks for a wait. Qt
    // drops the call if pContexto is destroyed before.
    QMetaObject::invokeMethod(const_cast<QObject *>(pContexto), [=] { Despues(pContexto, haz); }, Qt::QueuedConnection);
}

VCEsperaServidor::ConPrisa::ConPrisa() { bTermina = true; }
VCEsperaServidor::ConPrisa::~ConPrisa() { bTermina = bSinServidor = false; }
