#include "vcparada.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "vcgestorprocesadores.h"
#include "vcintento.h"
#include "vcprocesador.h"
#include <QApplication>
#include <QThread>
#include <QTimer>

static constexpr int MilisegundosMirada = 100;
// If there was no check for so long, a dialog was open or the run was waiting for the server. The time before the
// dialog with "Detener" appears then begins again.
static constexpr int MilisegundosAusente = 1000;

thread_local VCParada *VCParada::s_pActual = nullptr;

static bool EnInterfaz()
{
    return qobject_cast<QApplication *>(QCoreApplication::instance()) && QThread::currentThread() == qApp->thread();
}

VCParada::VCParada(VCProcesador &procesador)
    : m_procesador(procesador)
    , m_pExterior(EnInterfaz() ? s_pActual : nullptr)
    , m_nBucle(QThread::currentThread()->loopLevel())
    , m_nPaciencia(m_nBucle == s_nBucleDeReloj ? 30000 : 3000)
{
    if (EnInterfaz() && (!s_pActual || s_pActual->m_nBucle != m_nBucle))
        s_pActual = this;
    m_desde.start();
    m_mirada.start();
}

VCParada::~VCParada()
{
    delete m_pDialogo;
    if (EnInterfaz())
        s_pActual = m_pExterior;
}

// Like the checks between instructions, this does nothing in event handlers or for runs that weren't started from a window.
void VCParada::MiraEnScript()
{
    if (s_pActual && s_pActual->m_procesador.m_pParentWidget && !GetGestorProcesadores()->EstaEnEventoSlot())
        s_pActual->Atiende();
}

void VCParada::Atiende()
{
    if (m_mirada.elapsed() < MilisegundosMirada || QThread::currentThread()->loopLevel() != m_nBucle)
        return;
    if (m_pDialogo && !m_pDialogo->isVisible() && !m_pDialogo->wasCanceled())
        delete m_pDialogo;                                // was hidden for another dialog, which is closed now
    if (m_mirada.restart() > MilisegundosAusente && !m_pDialogo)
        m_desde.start();
    if (!m_pDialogo && m_desde.elapsed() > m_nPaciencia)
        Muestra();
    if (!m_pDialogo)
        return;
    VCIntento::AtiendeEventos(QEventLoop::AllEvents);     // only the dialog gets input from the user
    if (m_pDialogo && m_pDialogo->wasCanceled()) {
        delete m_pDialogo;
        m_desde.start();
        VCIntento::Detiene();
    }
}

void VCParada::Muestra()
{
    m_pDialogo = new VCProgressModalDialog(m_procesador.m_szTitulo, VCProcesador::tr("Detener"), 0, m_procesador.m_pParentWidget);
    m_pDialogo->setAutoClose(false);
    m_pDialogo->setAutoReset(false);
    QObject::connect(&m_procesador, &VCProcesador::titleChanged, m_pDialogo, &VCProgressModalDialog::setLabelText);
    QObject::connect(&m_procesador, &VCProcesador::progressChanged, m_pDialogo, [this](int nPorcentaje) {
        m_pDialogo->setMaximum(100);
        m_pDialogo->setValue(nPorcentaje);
    });
    auto *pReloj = new QTimer(m_pDialogo);
    QObject::connect(pReloj, &QTimer::timeout, m_pDialogo, [this] {
        if (QThread::currentThread()->loopLevel() != m_nBucle && !m_pDialogo->wasCanceled())
            m_pDialogo->hide();                           // not deleted: a window that is open now may be its child
    });
    pReloj->start(MilisegundosMirada);
    m_pDialogo->presentar();
}
