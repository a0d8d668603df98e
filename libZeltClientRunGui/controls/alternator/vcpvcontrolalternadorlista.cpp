/*
 * Replaces the view of a list while the list and its processor stay. Init() collects the possible
 * views, creates their actions and shows the first one. Menu actions, shortcuts and calls from
 * processes end up in ChangeToPVCHijo(), which finishes editing and lets CreaPVCHijo() retire the
 * old view and build the new one. Between the two m_pHijo is null, and it stays so if no view can
 * be created, so the other methods check it.
 */
#include "vcpvcontrolalternadorlista.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/views/alternadorlista.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "shell/vcwaitcursor.h"
#include <QAbstractScrollArea>
#include <QAction>
#include <QEvent>
#include <QLayout>

VCPVControlAlternadorLista::VCPVControlAlternadorLista(QWidget *pParent)
    : VCPVControlCompuesto(DataViewListAlternator, pParent)
{
}

// Deletes all child controls: earlier views may still be waiting for deleteLater().
VCPVControlAlternadorLista::~VCPVControlAlternadorLista()
{
    const QList<VCPVControl *> hijos = findChildren<VCPVControl *>(QString(), Qt::FindDirectChildrenOnly);
    // Cleared first, so that nothing called during the deletions finds a current view.
    m_pHijo = nullptr;
    for (VCPVControl *pHijo : hijos) {
        // Signals that a view emits while it is being destroyed must not reach this half-destroyed
        // object.
        pHijo->disconnect(this);
        delete pHijo;
    }
}

bool VCPVControlAlternadorLista::Init(VCProcesadorListaClient *pProcesador)
{
    m_pProcesador.reset(pProcesador);
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    GetIdObjetosAlternadorLista(pObjeto, m_vistas);
    // Entries without a map object stay in the list; CreaAcciones() passes over them.
    m_vistas.erase(std::remove_if(m_vistas.begin(), m_vistas.end(), [this, pObjeto](VCIdentificadorTotal const &vista) {
        VCMapObjeto const *pVista = vista.GetMapObjeto();
        return pVista && (pVista == pObjeto || EstaDentroDe(pVista));
    }), m_vistas.end());                                  // otherwise the alternator would contain itself endlessly
    // Starts at the first record, or at none if the list is empty.
    pProcesador->GetPropietario()->m_nDirActual = listSize() ? 0 : -1;
    if (!EmpiezaInit())
        return false;
    // If the change of view is private, the user gets no actions for it, but ChangeToPVCHijo()
    // still works for code.
    if (!EsCambioVistaPrivadoAlternadorLista(pObjeto))
        CreaAcciones();
    PonToolbarDeObjeto(GetToolbarAlternadorLista(pObjeto), GetPosicionToolbarAlternadorLista(pObjeto));
    if (!m_pHijo)                                         // a handler may already have chosen a view
        CreaPVCHijo(0);
    TerminaInit(int(GetTimerAlternadorLista(pObjeto)));
    return true;
}

// ConectaDespues(): the actions delete the view whose menu shows them.
void VCPVControlAlternadorLista::CreaAcciones()
{
    for (int i = 0; i < m_vistas.size(); i++) {
        VCMapObjeto const *pVista = m_vistas.at(i).GetMapObjeto();
        if (!pVista)
            continue;
        QString szIcono;
        pVista->GetMapInfoMimeSourceIcos(szIcono, 0);
        auto *pAction = new QAction(QIcon(szIcono), pVista->GetNombre(), this);
        // The number in m_vistas, not in m_acciones. If the second of three views has no map
        // object, the two actions carry 0 and 2.
        pAction->setData(i);
        VCEsperaServidor::ConectaDespues(pAction, &QAction::triggered, this, [this, i](bool) { ChangeToPVCHijo(i); });
        m_acciones.append(pAction);
    }
    // A null entry separates the views from the two steps, so loops over m_acciones must test for
    // it.
    m_acciones.append(nullptr);
    const auto paso = [this](QString const &szTexto, Qt::Key eTecla, int nPasos) {
        auto *pAction = new QAction(szTexto, this);
        pAction->setShortcut(Qt::ALT + eTecla);
        pAction->setShortcutContext(Qt::WidgetWithChildrenShortcut);
        VCEsperaServidor::ConectaDespues(pAction, &QAction::triggered, this, [this, nPasos](bool) { Avanza(nPasos); });
        // Qt needs the action on this widget, or the shortcut with its widget context wouldn't
        // work here.
        addAction(pAction);
        m_acciones.append(pAction);
    };
    paso(tr("Siguiente"), Qt::Key_F6, 1);
    paso(tr("Anterior"), Qt::Key_F5, -1);
}

// --- Changing the view -------------------------------------------------------------------------------------------------

// deleteLater(): one of the view's own handlers may have asked for the change.
void VCPVControlAlternadorLista::RetiraHijo()
{
    // The member is null before the view is hidden and removed, so calls that this causes don't
    // use a view on its way out.
    VCPVControl *pHijo = std::exchange(m_pHijo, nullptr);
    if (!pHijo)
        return;
    pHijo->disconnect(this);
    pHijo->GetWidgetMain()->removeEventFilter(this);
    pHijo->stopTimer();
    pHijo->hide();
    layout()->removeWidget(pHijo);
    // Deletion is deferred, so the reading of records is stopped now and not when the event loop
    // gets to it.
    pHijo->GetProcesadorInterno()->StopThreadLectorFichas();
    pHijo->deleteLater();
}

void VCPVControlAlternadorLista::CreaPVCHijo(int nIndex)
{
    // Record and focus are noted before RetiraHijo(), which takes away the view that they are read
    // from.
    const unsigned int nDir = GetDirActual();
    const bool bFoco = m_pHijo && m_pHijo->isAncestorOf(window()->focusWidget());
    RetiraHijo();
    m_nActiva = nIndex;
    // value() tolerates the 0 that Init() passes even if m_vistas is empty.
    if (VCMapObjeto const *pVista = m_vistas.value(nIndex).GetMapObjeto())
        m_pHijo = CreaHijoConLista(pVista);
    for (QAction *pAction : qAsConst(m_acciones)) {
        // Disables the action of the view now shown. The two steps carry no number and stay
        // enabled.
        if (pAction)
            pAction->setEnabled(pAction->data() != nIndex);
    }
    ActualizaMenus();
    if (!m_pHijo)
        return;
    m_pHijo->GetWidgetMain()->installEventFilter(this);
    // In a scroll area the mouse events go to the viewport, so the filter on the main widget alone
    // would miss them.
    if (auto const *pArea = qobject_cast<QAbstractScrollArea *>(m_pHijo->GetWidgetMain()))
        pArea->viewport()->installEventFilter(this);
    SetMainWidget(m_pHijo);
    m_pHijo->show();                                      // now, because a hidden view can't get the focus
    const unsigned int nActual = GetPosicion(nDir);       // trees sort the list, so the place may have changed
    if (m_pHijo->GetCurrentPundir() != nActual)
        m_pHijo->SetCurrentPundir(nActual);
    if (bFoco)
        m_pHijo->setFocus(Qt::OtherFocusReason);
}

void VCPVControlAlternadorLista::ChangeToPVCHijo(int nIndex)
{
    // The range is tested first, so a wrong number doesn't disturb an edit in progress. If the
    // user chooses to go on editing, the view stays.
    if (nIndex < 0 || nIndex >= m_vistas.size() || TerminaEdicion(ePregunta) == eSigue)
        return;
    SueltaFichas();
    const VCWaitCursor espera;
    CreaPVCHijo(nIndex);
}

// An identifier that isn't in the list gives -1, which is ignored.
void VCPVControlAlternadorLista::ChangeToPVCHijo(VCIdentificadorTotal const &id) { ChangeToPVCHijo(m_vistas.indexOf(id)); }

void VCPVControlAlternadorLista::Avanza(int nPasos)
{
    // Adding the size keeps the remainder from being negative. With three views, a step back from
    // 0 gives (0 - 1 + 3) % 3 = 2, and a step on from 2 gives 6 % 3 = 0. With a single view
    // nothing happens, as the change would just build it again.
    if (m_vistas.size() > 1)
        ChangeToPVCHijo((m_nActiva + nPasos + m_vistas.size()) % m_vistas.size());
}

void VCPVControlAlternadorLista::activateDataView(int nTipoObjeto, QString szIdRefObjeto)
{
    VCIdentificadorRef objeto;
    if (GetEstibador()->ConvertStringToIdRef(szIdRefObjeto, objeto))
        ChangeToPVCHijo(m_vistas.lastIndexOf(VCIdentificadorTotal(EMITipoMapObjeto(nTipoObjeto), objeto)));
}

// --- The view that is shown --------------------------------------------------------------------------------------------

void VCPVControlAlternadorLista::Refrescar()
{
    if (m_pHijo)
        m_pHijo->Refrescar();
}

void VCPVControlAlternadorLista::RefrescarVariableGlobal(VCIdentificadorPrimario const &id)
{
    if (m_pHijo)
        m_pHijo->RefrescarVariableGlobal(id);
}

// Emits focus, key and mouse events of the current view also as events of the alternator.
bool VCPVControlAlternadorLista::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    EMISignalEventoConnect eSignal;
    if (!WidgetDeEvento(pObjeto, pEvento, eSignal) || eSignal > EMISignalEventoConnect::RatonMovimiento)
        return false;
    // A handler of the signal may delete the widget. Then true is returned, so that Qt doesn't
    // deliver the event to an object that is gone. True also swallows an event for which a handler
    // has cleared bOK.
    const QPointer<QObject> vista(pObjeto);
    bool bOK = true;
    emit signalPVC(eSignal, this, pEvento, &bOK);
    return !bOK || !vista;
}
