/*
 * Holds a process at an instruction inside a nested event loop and shows where it stands, until
 * the user picks a command. A stop enters at onStopDebug(), which checks that the process may be
 * seen, updates the instruction tree and the panels, and then blocks in EsperaComando(). The
 * command slots leave their request in the main processor and end the loop through
 * onRunContinuar(), so the process acts on the request only after onStopDebug() has returned. The
 * processors stay known after a stop, which lets the next stop of the same process keep the tree
 * as it was.
 */
#include "vcdebuggerprocesos.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/instruccion.h"
#include "editviews/processes/vcinstruccionestreeview.h"
#include "model/vcgestormensajes.h"
#include "processes/vcparadadebug.h"
#include "processes/vcprocesador.h"
#include "shell/windows/vcsettingsmainwindow.h"
#include "vcdebuginstruccionesmodel.h"
#include <QAction>
#include <QCloseEvent>
#include <QDockWidget>
#include <QEventLoop>
#include <QInputDialog>
#include <QLabel>
#include <QScopeGuard>
#include <QStatusBar>

// Turns null by itself when the window is deleted, so createDebuggerProcesos() can then make
// another one.
static QPointer<VCDebuggerProcesos> g_pDebuggerProcesos;

void createDebuggerProcesos(QWidget *pParent, Qt::WindowFlags flags)
{
    if (g_pDebuggerProcesos)
        return;
    g_pDebuggerProcesos = new VCDebuggerProcesos(pParent, flags);
    // The nested loop of a stop goes on handling events. Modality keeps the user's input away from
    // the program's other windows meanwhile.
    g_pDebuggerProcesos->setWindowModality(Qt::ApplicationModal);
}

VCDebuggerProcesos *GetDebuggerProcesos()
{
    return g_pDebuggerProcesos;
}

// --- Stopping a process ------------------------------------------------------------------------------------------------

void VCDebuggerProcesos::onStopDebug(VCProcesador *pProcesador, VCMapObjeto const *pMOInstruccion)
{
    if (std::exchange(m_bParado, true))                   // another process, started by an event during a stop, isn't stopped
        return;
    // The window can be deleted while the event loop runs, so the guard asks this pointer before
    // it touches a member. It runs on each way out from here on, also when the process may not be
    // seen: m_bParado left at true would block all later stops.
    const QPointer<VCDebuggerProcesos> pEste(this);
    const auto fin = qScopeGuard([&pEste] {
        if (pEste) {
            pEste->VaciaPaneles();
            pEste->m_bParado = false;
        }
    });
    VCMapObjeto const *pProceso = GetProcesoInstruccion(const_cast<VCMapObjeto *>(pMOInstruccion));
    if (!PuedeVerse(pProceso->GetCaja()))
        return;
    m_pProcesador = pProcesador;
    // std::exchange() returns the main processor of the previous stop, so bOtro is true if this is
    // another run, even of the same process.
    const bool bOtro = std::exchange(m_pProcesadorPrincipal, pProcesador->GetProcesadorPrincipal()) != pProcesador->GetProcesadorPrincipal();
    // With the same run and the same process, the tree keeps its current row and its collapsed
    // branches from the last stop.
    if (bOtro || pProceso != m_pModeloInstrucciones->GetMapObjeto(QModelIndex()))
        MuestraProceso(pProceso);
    m_pModeloInstrucciones->m_pMOInstruccionParada = pMOInstruccion;
    m_pActEntrarOtroProceso->setEnabled(PuedeEntrarEn(pMOInstruccion));
    m_pActSalirProceso->setEnabled(m_pProcesadorPrincipal->m_bProcesoLlamado);
    // Called by hand: the current row may be the same as before, and then no signal comes, but the
    // stopped instruction it is compared with has changed.
    onCurrentInstruccionChanged(m_pViewInstrucciones->currentIndex());
    LlenaPaneles(bOtro);
    if (!EsperaComando())
        VCParadaDebug::SetAbandonada(true);
}

// Shows the window and waits for a command of the user. False: the program is quitting, or the window was deleted.
bool VCDebuggerProcesos::EsperaComando()
{
    // Also brings back the docks that the last stop hid, and sets m_bMaximizado, which is read
    // just below.
    LoadSettings(VCSettingsMainWindow::eTodo);
    if (m_bMaximizado)
        showMaximized();
    else
        show();
    activateWindow();
    m_pViewInstrucciones->scrollTo(m_pModeloInstrucciones->GetIndexObjeto(m_pModeloInstrucciones->m_pMOInstruccionParada));
    // The stopped instruction was assigned as a plain member, which sends no signal to the view,
    // so the mark is repainted here.
    m_pViewInstrucciones->viewport()->update();

    const QPointer<VCDebuggerProcesos> pEste(this);
    QEventLoop loop;
    // Without this the loop would go on after the window's deletion, and the process would never
    // get out of the stop.
    connect(this, &QObject::destroyed, &loop, &QEventLoop::quit);
    m_pLoopDebug = &loop;
    loop.exec();
    // From here on no member can be used if the window is gone. The caller has the same limit when
    // it gets false.
    if (!pEste)
        return false;
    // Must come before the docks are hidden, or they would be saved as hidden and the next stop
    // wouldn't show them.
    SaveSettings(VCSettingsMainWindow::eTodo);
    hide();
    for (QDockWidget *pDock : findChildren<QDockWidget *>())
        pDock->hide();                                    // floating docks would stay open; the next stop shows them again
    // onRunContinuar() sets the pointer to null before it quits the loop. If it still has a value,
    // something else ended the loop, such as the program's exit, and the result is false.
    return !std::exchange(m_pLoopDebug, nullptr);
}

void VCDebuggerProcesos::closeEvent(QCloseEvent *pEvento)
{
    // A stop ends only through a command. Closing the window would hide it while the loop still
    // waits.
    pEvento->setAccepted(!m_bParado);
    if (m_bParado)
        statusBar()->showMessage(tr("El proceso está parado aquí. Para cerrar la ventana, continúe (F5) o salga de él."), 10000);
}

bool VCDebuggerProcesos::PuedeVerse(VCMapCaja const *pCaja)
{
    if (!pCaja || !pCaja->TienePassword() || pCaja->YaEstaControladaPassword())
        return true;
    if (!pCaja->EsAutoProtegida()) {
        if (m_aCajasRechazadas.contains(pCaja))
            return false;
        bool bAceptada = false;
        const QString szPassword = QInputDialog::getText(this, tr("Proyecto protegido"),
            tr("Introduzca contraseña del proyecto %1:").arg(pCaja->m_szNombre), QLineEdit::Password, QString(), &bAceptada);
        // A cancelled question isn't remembered, so the next stop in this box asks again. A wrong
        // or empty password is remembered, and the box isn't asked for again.
        if (!bAceptada)
            return false;
        if (szPassword.isEmpty() || !pCaja->IsPassword(szPassword)) {
            m_aCajasRechazadas.append(pCaja);
            GetGestorMensajes()->Send(tr("Contraseña incorrecta"), VCGestorMensajes::Critico, 0);
            return false;
        }
    }
    // From now on the first check of this method accepts the box without a question.
    pCaja->SetControladaPassword();
    return true;
}

// Needs m_pProcesadorPrincipal, which onStopDebug() sets first, for the number in the title.
void VCDebuggerProcesos::MuestraProceso(VCMapObjeto const *pProceso)
{
    QString szDescriptor;
    pProceso->GetFullDescriptor(szDescriptor);
    m_pLabelIcono->setPixmap(GetIconoTipo(pProceso->GetTipo()).pixmap(16));
    // All three texts go into one arg() call. With chained calls, a "%1" inside the descriptor
    // would be taken as a place to fill.
    m_pLabelProceso->setText(tr("%1 %2: %3").arg(GetNombreTipo(pProceso->GetTipo()), QString::number(m_pProcesadorPrincipal->m_nCodigo),
                                                 szDescriptor));
    m_pModeloInstrucciones->SetMapObjeto(const_cast<VCMapObjeto *>(pProceso));
    m_pViewInstrucciones->expandAll();
    m_pActQuitarPuntos->setEnabled(m_pModeloInstrucciones->hasBreakPoints());
}

// Returns true if the instruction runs another process now, on this thread.
bool VCDebuggerProcesos::PuedeEntrarEn(VCMapObjeto const *pInstr) const
{
    switch (GetComandoInstruccion(pInstr)) {
    case EMIComandoInstruccion::EjecutarProceso:
        // A parameter that isn't a number, or is empty, also gives 0 here and counts as running
        // now.
        return GetParamInstruccion(pInstr, 2).toInt() == 0;
    case EMIComandoInstruccion::TCPEjecutarFuncionCliente:
        return true;
    case EMIComandoInstruccion::DispararObjeto: {
        // The value is calculated in the context of the stopped processor, so m_pProcesador must
        // already be the one of this stop.
        if (!m_pProcesador->CalculaParametroInstruccion(pInstr, 2).GetValor().IsZero())
            return false;
        VCProcesador const *pObjeto = m_pProcesadorPrincipal->GetObjetoMemoria(GetParamInstruccion(pInstr, 1));
        // An object that isn't in memory yet has an unknown type, so the command stays available.
        // One that is there must be a process: a record or a list has no instructions to stop at.
        return !pObjeto || (pObjeto->m_pMOMain && pObjeto->m_pMOMain->GetTipo() == EMITipoMapObjeto::Proceso);
    }
    default:
        return false;
    }
}

void VCDebuggerProcesos::onEndProcesoDebug(VCProcesador *pProcesador)
{
    // During a stop the tree still shows the stopped process, so the end of any process is ignored
    // until the stop is over.
    if (m_bParado || pProcesador != m_pProcesadorPrincipal)
        return;
    m_pProcesador = nullptr;
    m_pProcesadorPrincipal = nullptr;
    m_pLabelProceso->clear();
    // With no object in the model, the next stop finds a different one and calls MuestraProceso()
    // again.
    m_pModeloInstrucciones->SetMapObjeto(nullptr);
}

// --- Commands ----------------------------------------------------------------------------------------------------------

void VCDebuggerProcesos::onRunContinuar()
{
    // Taking the pointer first tells EsperaComando() that a command ended the loop. It also makes
    // a second command in the same stop, or one outside a stop, do nothing here.
    if (QEventLoop *pLoop = std::exchange(m_pLoopDebug, nullptr))
        pLoop->quit();
}

void VCDebuggerProcesos::ParaEn(VCMapObjeto const *pInstr)
{
    // With a null instruction no request is made, and the process just continues.
    if (m_pProcesadorPrincipal && pInstr)
        m_pProcesadorPrincipal->debugSetStopNextInstruccion(pInstr);
    onRunContinuar();
}

void VCDebuggerProcesos::onStepInto()
{
    if (m_pProcesadorPrincipal)
        m_pProcesadorPrincipal->debugSetStopNext(true);
    onRunContinuar();
}

// If the process ends before this instruction, its caller stops instead.
void VCDebuggerProcesos::onStepOver()
{
    VCMapObjeto const *pSiguiente = m_pModeloInstrucciones->getNextOverInstruccion();
    // With no instruction left to step to, the target is the stopped one itself: the process stops
    // there if it comes round to it again, and otherwise the caller stops.
    ParaEn(pSiguiente ? pSiguiente : m_pModeloInstrucciones->m_pMOInstruccionParada);
}

void VCDebuggerProcesos::onRunExitProceso()
{
    ParaEn(m_pModeloInstrucciones->GetMapObjeto(QModelIndex()));             // not an instruction: only the caller will stop
}

void VCDebuggerProcesos::onRunToCursor()
{
    ParaEn(m_pModeloInstrucciones->GetInstruccion(m_pViewInstrucciones->currentIndex()));
}

void VCDebuggerProcesos::onRunToNewProceso()
{
    if (m_pProcesadorPrincipal)
        m_pProcesadorPrincipal->debugSetEntrarEnOtroProceso(true);
    onRunContinuar();
}

// --- Breakpoints and disabled lines ------------------------------------------------------------------------------------

void VCDebuggerProcesos::onClickedInstruccion(QModelIndex const &index)
{
    if (index.column() != VCDebugInstruccionesModel::eColPunto)
        return;
    m_pModeloInstrucciones->toggleBreakPoint(index);
    m_pActQuitarPuntos->setEnabled(m_pModeloInstrucciones->hasBreakPoints());
}

void VCDebuggerProcesos::onBreakPointToggle()
{
    // With no current row the index is invalid and its column is -1, so onClickedInstruccion()
    // ignores it.
    onClickedInstruccion(m_pViewInstrucciones->currentIndex().siblingAtColumn(VCDebugInstruccionesModel::eColPunto));
}

void VCDebuggerProcesos::onBreakPointRemoveAll()
{
    m_pModeloInstrucciones->removeAllBreakPoint();
    m_pActQuitarPuntos->setEnabled(false);
}

void VCDebuggerProcesos::onActivaInstruccionToggle()
{
    QList<VCMapObjeto *> lineas;
    // The selection is turned into objects first, and each index is looked up just before its use,
    // so no index is kept while lines are toggled.
    m_pModeloInstrucciones->GetMapObjetos(m_pViewInstrucciones->selectionModel()->selectedRows(), lineas, false);
    for (VCMapObjeto const *pLinea : qAsConst(lineas))
        m_pModeloInstrucciones->toggleActivaInstruccion(m_pModeloInstrucciones->GetIndexObjeto(pLinea));
}

// Gives the row numbers from the top level down to the index: the second child of the fourth top
// row is {3, 1}. An invalid index gives an empty list.
static QList<int> FilasDesdeLaRaiz(QModelIndex index)
{
    QList<int> anFilas;
    for (; index.isValid(); index = index.parent())
        anFilas.prepend(index.row());
    return anFilas;
}

// A line counts as not reached yet if it comes after the stopped one at any level of the tree.
void VCDebuggerProcesos::onCurrentInstruccionChanged(QModelIndex const &actual)
{
    const QList<int> anParada = FilasDesdeLaRaiz(m_pModeloInstrucciones->GetIndexObjeto(m_pModeloInstrucciones->m_pMOInstruccionParada));
    const QList<int> anActual = FilasDesdeLaRaiz(actual);
    bool bPorLlegar = false;
    // With the stop at {2, 1}, line {2, 3} is still to come because 1 < 3. The default of -1
    // covers lines below the stopped one: for a stop at {2}, its child {2, 0} counts because -1 <
    // 0.
    for (int n = 0; n < anActual.size(); n++)
        bPorLlegar |= anParada.value(n, -1) < anActual.at(n);
    m_pActConmutarPunto->setEnabled(actual.isValid());
    // An empty path means that no stopped instruction is in the tree. Without this check the -1
    // would make each line count as still to come.
    m_pActEjecutarHastaSeleccionada->setEnabled(bPorLlegar && !anParada.isEmpty());
}
