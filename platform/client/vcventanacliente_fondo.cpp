// The dock for background processes, and the end of these processes when the window closes.
#include "background/vcgestormultitareaclient.h"
#include "background/vcgestormultitareaclientwidget.h"
#include "catalogue/frames/action.h"
#include "model/values/vcidentificadortotal.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "session/vcmainsucursalrunapp.h"
#include "vcventanacliente.h"
#include <QDockWidget>
#include <QMessageBox>
#include <QPushButton>
#include <QTimer>

// The dock is built on the first call and kept afterwards. Later calls only show it and bring it
// to the front, so its place and size survive hiding.
void VCVentanaCliente::showDockBackgroundProcesses()
{
    if (!m_pDockFondo) {
        auto *pMonitor = new VCGestorMultitareaClientWidget(m_pRaiz);
        m_pDockFondo = new QDockWidget(pMonitor->windowTitle(), this);
        // restoreDockWidget finds the saved place by this name, so it must be set before that call
        // and stay the same between runs.
        m_pDockFondo->setObjectName(QStringLiteral("MULTITAREA"));
        m_pDockFondo->setWidget(pMonitor);
        // The monitor's timer runs only while the dock can be seen. The signal also comes when
        // another tab covers the dock, so a covered dock stops it too.
        connect(m_pDockFondo, &QDockWidget::visibilityChanged, pMonitor, [pMonitor](bool bVisible) {
            if (bVisible)
                pMonitor->StarTimer();
            else
                pMonitor->StopTimer();
        });
        // Succeeds only if a layout restored earlier has a place for this name. Otherwise the dock
        // goes to the right, at most 640 wide: a window of 1100 gives 640, one of 900 gives 600.
        if (!restoreDockWidget(m_pDockFondo)) {
            addDockWidget(Qt::RightDockWidgetArea, m_pDockFondo);
            resizeDocks({m_pDockFondo}, {qMin(640, width() * 2 / 3)}, Qt::Horizontal);
        }
    }
    m_pDockFondo->show();
    m_pDockFondo->raise();
}

void VCVentanaCliente::hideDockBackgroundProcesses()
{
    if (m_pDockFondo)
        m_pDockFondo->hide();
}

void VCVentanaCliente::toggleDockBackgroundProcesses()
{
    if (m_pDockFondo && m_pDockFondo->isVisible())
        hideDockBackgroundProcesses();
    else
        showDockBackgroundProcesses();
}

void VCVentanaCliente::LanzaAlFondo(VCMapObjeto const *pAction)
{
    if (VCMapObjeto const *pProceso = GetIDObjetoComandoAction(pAction).GetMapObjeto())
        VCProcesadorSinOrigenClient(m_pRaiz, pProceso).EjecutarProcesoPlano2(pProceso, GetIDColaComandoAction(pAction));
}

// If processes are running in the background, asks the user whether to stop them. The
// question closes by itself when they have ended.
bool VCVentanaCliente::PuedeDejarElFondo()
{
    if (!GetGestorMultitarea()->HayThreadsEjecutandose())
        return true;
    QMessageBox pregunta(QMessageBox::Question, windowTitle(), tr("Hay procesos en segundo plano. El programa se cerrará cuando terminen."),
                         QMessageBox::Cancel, this);
    pregunta.setInformativeText(tr("Si los detiene se deshará lo que tengan a medias, y los que esperan en una cola no se ejecutarán."));
    QPushButton *pDetener = pregunta.addButton(tr("&Detener y salir"), QMessageBox::DestructiveRole);
    pregunta.setDefaultButton(QMessageBox::Cancel);
    QTimer reloj;
    // exec() runs its own event loop, so the timer can check every 100 ms. The click closes the
    // question and makes pDetener the clicked button, so processes that end by themselves give the
    // same true as the user's choice.
    connect(&reloj, &QTimer::timeout, pDetener, [pDetener] {
        if (!GetGestorMultitarea()->HayThreadsEjecutandose())
            pDetener->click();
    });
    reloj.start(100);
    pregunta.exec();
    // Cancel and Escape give false. Nothing is stopped here; the caller gets only the answer.
    return pregunta.clickedButton() == pDetener;
}
