#include "vcventanacliente.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/views/multivista.h"
#include "controls/runviews/vcrunview.h"
#include "controls/vcpvcontrollista.h"
#include "controls/vcviewpvc.h"
#include "dialogs/vcformulariodlg.h"
#include "forms/vcpvcontrolformulario.h"
#include "records/vcficha.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjdetabla.h"
#include "model/values/vcdato.h"
#include "model/values/vcidentificadortotal.h"
#include "processes/lanzador.h"
#include "processes/procesadorclient.h"
#include "records/vcregistro.h"
#include "processes/vcmetralleta.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlista.h"
#include "processes/vctransaccionexception.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "records/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/menus/menusmap.h"
#include "shell/login/vccambiarpassworddlg.h"
#include "shell/vcgestorrecursos.h"
#include "vccontrolmarco.h"
#include "vcvistacliente.h"
#include <QActionGroup>
#include <QCloseEvent>
#include <QScopedValueRollback>
#include <QStatusBar>

// --- Functions that the libraries call ---------------------------------------------------------------------------------

QString VCVentanaCliente::GetUrlServidorKurio() { return m_pRaiz->m_szServidor; }
QString VCVentanaCliente::GetUsuarioKurio() { return m_pRaiz->m_szUsuario; }
QString VCVentanaCliente::GetClaveConexionKurio() { return m_pRaiz->m_szClave; }

void VCVentanaCliente::dialogChangeUserPassword()
{
    DoCambiarContrasenaUsuario(QString(), m_pRaiz->m_szServidor, m_pRaiz->m_szClave, true, this);
}

QMenu *VCVentanaCliente::createMenu(VCMapObjeto const *pMenu, QWidget *pParent, QList<VCMapObjeto const *> &aVisitados)
{
    QMenu *pResultado = ::createMenu(pMenu, pParent, m_actions, aVisitados);
    ConectaActions();
    return pResultado;
}

QMenu *VCVentanaCliente::getStockMenuForMenuBar(EMIMenuStockLanzadorAction eMenu)
{
    return GetMenuEnStock(eMenu);
}

// --- Views -------------------------------------------------------------------------------------------------------------

VCPVControl *VCVentanaCliente::GetControlActual() const
{
    auto *pView = qobject_cast<VCViewPVC *>(GetCurrentView());
    return pView ? pView->GetPVControl() : nullptr;
}

VCViewDezAzodaz *VCVentanaCliente::addNewViewPVC(VCProcesador *pProcesador, QString const *pszTitulo)
{
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    auto *pVista = new VCVistaCliente(this);
    VCPVControl *pControl = VCPVControl::CrearPVC(pProcesador, false, nullptr, pVista);
    if (!pControl) {
        delete pVista;
        return nullptr;
    }
    pVista->PonControl(pControl);
    AtiendeControl(pControl);
    const bool bConFoco = pVista->focusWidget();          // true: a handler has set the focus
    AddView(pVista, pObjeto, pszTitulo);
    if (pControl->EsTipoLista() && !bConFoco)
        pControl->setFocus(Qt::OtherFocusReason);         // otherwise its toolbar would have the focus
    PonTitulo(pVista);
    if (auto *pFormulario = qobject_cast<VCPVControlFicha *>(pControl)) {
        const auto cierra = [this, pVista] { CierraFormulario(pVista); };
        VCEsperaServidor::ConectaDespues(pFormulario, &VCPVControlFicha::aceptado, pVista, cierra);
        VCEsperaServidor::ConectaDespues(pFormulario, &VCPVControlFicha::cancelado, pVista, cierra);
        connect(pFormulario, &VCPVControlFicha::fichaAgregada, pVista, [this, pVista] { PonTitulo(pVista); });
    }
    return pVista;
}

void VCVentanaCliente::AbreObjeto(VCProcesador *pProcesador)
{
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    const bool bAsistente = pObjeto->GetTipo() == EMITipoMapObjeto::MultiVista && GetModoMultiVista(pObjeto) == EMIModoMultiVista::Wizard;
    if (bAsistente || GetSiempreCuadroDeDialogo(pObjeto))
        LanzarObjetoPVC(pProcesador, this);
    else
        addNewViewPVC(pProcesador, nullptr);
}

void VCVentanaCliente::PonTitulo(VCVistaCliente *pVista)
{
    VCProcesador *pProcesador = pVista->GetProcesadorInterno();
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Formulario && !GetTituloOpcionalFormulario(pObjeto).IsEmpty())
        SetTituloView(pVista, pProcesador->CalcularFormula(GetTituloOpcionalFormulario(pObjeto)).GetTexto());
}

// Releases the records of a form that is being closed. Then corrects the list from which the form was opened: it
// shows a new record only if this is stored.
static void SueltaFicha(VCVistaCliente &vista, VCPVControlFicha &formulario, bool bDeshecho)
{
    const bool bGuardada = formulario.SueltaFichas() && !bDeshecho;
    VCPVControlLista *pLista = vista.m_bAlta && formulario.GetDir() ? vista.GetListaDeAlta() : nullptr;
    if (pLista && bGuardada && vista.m_nDirEnLista != formulario.GetDir())
        pLista->onFichaAgregada(formulario.GetDir());
    else if (pLista && !bGuardada && vista.m_nDirEnLista == formulario.GetDir())
        pLista->onFichaBorrada(formulario.GetDir());
}

bool VCVentanaCliente::onPreCloseView(VCViewDezAzodaz *pView)
{
    auto *pVista = qobject_cast<VCVistaCliente *>(pView);
    const QPointer<VCPVControl> pControl(pVista ? pVista->GetPVControl() : nullptr);
    if ((pControl && pControl->EstaRetenido()) || !AvisaMarco(EMISignalEventoConnect::PreVistaCerrada))
        return false;
    if (!pControl) {
        auto *pRunView = pView->findChild<VCRunView *>();
        return !pRunView || pRunView->TerminaEdicion();
    }
    if (pView != m_pViewTerminada) {
        if (pControl->TerminaEdicion(VCPVControl::eMira) == VCPVControl::eSigue)
            SetCurrentView(pView);                        // shows the view that the user is asked about
        if (!pControl || pControl->TerminaEdicion(VCPVControl::ePregunta) == VCPVControl::eSigue || !pControl)
            return false;
    }
    if (auto *pFormulario = qobject_cast<VCPVControlFicha *>(pControl))
        SueltaFicha(*pVista, *pFormulario, pFormulario->GetTransaccion().EstaDeshecha());
    else
        pControl->SueltaFichas();
    return true;
}

// --- Record forms ------------------------------------------------------------------------------------------------------

// Opens a form for a record in a view, which closes with the form. When the record is saved or deleted,
// updates the list from which the form was opened.
void VCVentanaCliente::AbreFormulario(VCProcesador *pProcesador, VCPVControl *pControl, bool bAlta)
{
    auto *pVista = static_cast<VCVistaCliente *>(addNewViewPVC(pProcesador, nullptr));
    auto *pFormulario = qobject_cast<VCPVControlFicha *>(pVista ? pVista->GetPVControl() : nullptr);
    if (!pFormulario)
        return;
    selectAllText(pVista->focusWidget());                 // typing replaces the text
    pVista->m_bAlta = bAlta;
    pVista->SetLista(qobject_cast<VCPVControlLista *>(pControl));
    const bool bDelMaestro = pVista->GetLista() && !bAlta && pControl->EsDelMaestro(*pFormulario->GetFicha());
    connect(pFormulario, &VCPVControlFicha::signalAceptado, pVista, [this, pVista, bAlta, bDelMaestro](unsigned int nDir) {
        statusBar()->clearMessage();                      // removes the message of a failed attempt
        VCPVControlLista *pLista = bAlta ? pVista->GetListaDeAlta() : pVista->GetLista();
        if (!pLista || !nDir)
            return;
        pVista->m_nDirEnLista = nDir;
        pLista->AnotaFila(pLista->GetMapTabla(), nDir, bAlta);
        if (!bAlta)
            return pLista->FichaCambiada(nDir, bDelMaestro);
        pLista->onFichaAgregada(nDir);
    });
    connect(pFormulario, &VCPVControlFicha::signalEliminado, this, [pLista = QPointer<VCPVControlLista>(pVista->GetLista())](unsigned int nDir) {
        if (!pLista)
            return;
        pLista->AnotaFila(pLista->GetMapTabla(), nDir, false);
        pLista->onFichaBorrada(nDir);
    });
}

void VCVentanaCliente::CierraFormulario(VCVistaCliente *pVista)
{
    QList<VCViewDezAzodaz *> aViews;
    GetAllViews(aViews);
    if (!aViews.contains(pVista))
        return;                                           // already closed
    auto *pFormulario = static_cast<VCPVControlFicha *>(pVista->GetPVControl());
    if (pFormulario->m_bAceptadoSinCerrar) {              // the user continues with the next record
        pFormulario->m_bAceptadoSinCerrar = false;
        if (pVista->m_bAlta)
            pFormulario->SetDir(0);
        PonTitulo(pVista);
        return;
    }
    const QScopedValueRollback<VCViewDezAzodaz *> terminada(m_pViewTerminada, pVista);
    closeView(pVista);
}

void VCVentanaCliente::addNewViewFormularioAlta(VCProcesador *pProcesador, VCPVControl *pControl) { AbreFormulario(pProcesador, pControl, true); }
void VCVentanaCliente::addNewViewFormularioBaja(VCProcesador *pProcesador, VCPVControl *pControl) { AbreFormulario(pProcesador, pControl, false); }

// If a view has this record open in the same form, or has locked it, activates that view. A second form would find the
// record locked, or overwrite what the first one saves.
void VCVentanaCliente::addNewViewFormularioModificacion(VCProcesador *pProcesador, VCPVControl *pControl)
{
    VCRegistro const &registro = *pProcesador->GetFicha()->m_pRegistro;
    const unsigned int nDir = registro.m_nDir;
    QList<VCViewDezAzodaz *> aViews;
    GetAllViews(aViews);
    for (VCViewDezAzodaz *pView : qAsConst(aViews)) {
        auto *pVista = qobject_cast<VCVistaCliente *>(pView);
        VCPVControl *pControlVista = pVista ? pVista->GetPVControl() : nullptr;
        auto *pAbierta = qobject_cast<VCPVControlFicha *>(pControlVista);
        const bool bMisma = nDir && pAbierta && pAbierta->GetObjetoMain() == pProcesador->m_pMOMain && pAbierta->GetDir() == nDir;
        if (!bMisma)
            pAbierta = pControlVista ? pControlVista->BuscaQuienBloquea(registro.GetMapTabla(), nDir) : nullptr;
        if (pAbierta) {
            delete pProcesador;
            SetCurrentView(pView);
            if (!bMisma)
                pAbierta->setFocus(Qt::OtherFocusReason);
            return;
        }
    }
    AbreFormulario(pProcesador, pControl, false);
}

// Starts a timer, because hundreds of records may change one after the other: the views are updated once.
void VCVentanaCliente::OnRefrescoCache()
{
    m_bFichasCambiadas = true;
    if (!m_refresco.isActive())
        m_refresco.start(50, this);
}

void VCVentanaCliente::OnRefrescoVariableGlobal(VCIdentificadorPrimario const &idVariable)
{
    if (!m_variablesCambiadas.contains(idVariable))
        m_variablesCambiadas.append(idVariable);
    if (!m_refresco.isActive())
        m_refresco.start(50, this);
}

void VCVentanaCliente::OnNoticia(QString const &szTexto, int)
{
    constexpr int nTiempo = 30000;                        // ms; longer than the pause between attempts to reach a server
    statusBar()->showMessage(szTexto.simplified(), nTiempo);
}

void VCVentanaCliente::timerEvent(QTimerEvent *pEvento)
{
    if (pEvento->timerId() != m_refresco.timerId()) {
        VCMainWindowDezAzodaz::timerEvent(pEvento);
        return;
    }
    m_refresco.stop();
    if (!m_pRaiz->Contesta())                             // the views are updated when the server replies again
        return;
    // Shows no messages, because the user hasn't requested this update.
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    const bool bFichas = std::exchange(m_bFichasCambiadas, false);
    const QList<VCIdentificadorPrimario> variables = std::exchange(m_variablesCambiadas, {});
    QList<VCPVControl *> controles;
    QList<VCViewDezAzodaz *> aViews;
    GetAllViews(aViews);
    for (VCViewDezAzodaz *pView : qAsConst(aViews)) {
        auto *pVista = qobject_cast<VCViewPVC *>(pView);
        if (pVista && pVista->GetPVControl())
            controles.append(pVista->GetPVControl());
    }
    for (QWidget *pDock : qAsConst(m_mapVistasDock)) {
        if (auto *pControl = qobject_cast<VCPVControl *>(pDock))
            controles.append(pControl);
    }
    for (VCPVControl *pControl : qAsConst(controles)) {
        if (bFichas)
            pControl->Refrescar();
        for (VCIdentificadorPrimario const &idVariable : variables)
            pControl->RefrescarVariableGlobal(idVariable);
    }
    if (bFichas)
        GetGestorPVCDlg()->RefrescarAll();
    for (VCIdentificadorPrimario const &idVariable : variables)
        GetGestorPVCDlg()->RefrescarVariableGlobal(idVariable);
}

void VCVentanaCliente::closeEvent(QCloseEvent *pEvento)
{
    if (VCParadaDebug::GetActual() || !AvisaMarco(EMISignalEventoConnect::OnClose)) {
        pEvento->ignore();
        return;
    }
    // Forms first: if the user returns to one, the lists are still open.
    QList<VCViewDezAzodaz *> aViews;
    GetAllViews(aViews);
    QList<QPointer<VCViewDezAzodaz>> formularios;
    for (VCViewDezAzodaz *pView : qAsConst(aViews)) {
        auto *pVista = qobject_cast<VCViewPVC *>(pView);
        if (pVista && qobject_cast<VCPVControlFicha *>(pVista->GetPVControl()))
            formularios.append(pView);
    }
    for (QPointer<VCViewDezAzodaz> const &pFormulario : qAsConst(formularios)) {
        const int nAntes = GetNumeroViews();
        if (!pFormulario)
            continue;
        closeView(pFormulario);
        if (GetNumeroViews() == nAntes) {
            pEvento->ignore();
            return;
        }
    }
    if (!PuedeDejarElFondo()) {
        pEvento->ignore();
        return;
    }
    closeAllViews();
    pEvento->setAccepted(GetNumeroViews() == 0);
    if (pEvento->isAccepted())
        GuardaDisposicion();                              // now, because Qt then hides floating docks
}

// --- Commands ----------------------------------------------------------------------------------------------------------

namespace {
// Runs the objects of an action in order. Opens those that show data as views of the window.
class VCMetralletaVistas : public VCMetralleta
{
public:
    VCMetralletaVistas(VCVentanaCliente *pVentana, VCMainSucursalRun *pSucursal) : VCMetralleta(pVentana, pSucursal), m_pVentana(pVentana) {}

protected:
    void LanzarPVC(VCProcesador *pProcesador) override { m_pVentana->AbreObjeto(pProcesador); }

private:
    VCVentanaCliente *m_pVentana;
};
}

void VCVentanaCliente::DisparaObjetos(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen)
{
    VCMetralletaVistas(this, m_pRaiz).DispararObjetos(objetos, pOrigen);
}

void VCVentanaCliente::AtiendeControl(VCPVControl *pControl)
{
    connect(pControl, &VCPVControl::signalDispararObjetos, this, &VCVentanaCliente::DisparaObjetos);
    connect(pControl, &VCPVControl::signalComandoRun, this, &VCVentanaCliente::RunComando);
    connect(pControl, &VCPVControl::signalActionRun, this, &VCVentanaCliente::AbrePaginaDeAction);
}

// True: the action opens something without data, so it doesn't use the current view and its transaction.
static bool VaPorSuCuenta(VCMapObjeto const *pAction)
{
    VCIdentificadorRef tabla;
    switch (GetComandoAction(pAction)) {
    case EMIComandoAction::DispararObjetos: return GetOrigenAction(pAction, tabla) == EMIOrigenDeDatos::Ninguno;
    case EMIComandoAction::FichaFormularioDeAlta:
        return GetOrigenAction(pAction, tabla) == EMIOrigenDeDatos::Ninguno && !GetFormularioAction(pAction).IsEmpty();
    default: return false;
    }
}

void VCVentanaCliente::RunAction(VCMapObjeto const *pAction)
{
    const bool bSenal = GetComandoAction(pAction) == EMIComandoAction::DispararSenal;
    const bool bDelMarco = bSenal && m_pMarco && m_pMarco->GetObjetoMain()->GetEventoSlotAction(pAction->GetFullID());
    if (VCPVControl *pControl = bDelMarco ? m_pMarco : VaPorSuCuenta(pAction) ? nullptr : GetControlActual()) {
        pControl->RunActionDelUsuario(pAction);
        return;
    }
    switch (GetComandoAction(pAction)) {
    case EMIComandoAction::DispararObjetos: {
        QList<VCIdentificadorTotal> objetos;
        GetIdObjetosAction(pAction, objetos);
        if (AdmiteDatos(pAction, nullptr)) {
            GetGestorSucursalesRun()->AnotaEfectos();     // branches ask for changes before they use their caches
            DisparaObjetos(objetos, nullptr);
        }
        break;
    }
    case EMIComandoAction::FichaFormularioDeAlta:
        if (GetFormularioAction(pAction).IsEmpty())
            RunComando(EMIComandoAction::FichaFormularioDeAlta);
        else
            AbreFormularioDeAlta(pAction);
        break;
    case EMIComandoAction::FichaAltaDeMaestro:
    case EMIComandoAction::FichaEdicionDeMaestro:
    case EMIComandoAction::FichaLocalizarMaestro:
        AvisaOtrosDatos(pAction, EMIOrigenDeDatos::Ficha, static_cast<VCMapObjDeTabla const *>(pAction)->GetTablaAsociada());
        break;
    case EMIComandoAction::PaginaWeb:
    case EMIComandoAction::PaginaWebConInspector: AbrePaginaDeAction(pAction); break;
    case EMIComandoAction::EjecutarProceso2Plano: LanzaAlFondo(pAction); break;
    case EMIComandoAction::DispararSenal: break;          // there is no handler for the signal
    default: RunComando(GetComandoAction(pAction));
    }
}

void VCVentanaCliente::AbreFormularioDeAlta(VCMapObjeto const *pAction)
{
    VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioAction(pAction));
    VCIdentificadorRef tabla;
    if (!pFormulario || pFormulario->GetOrigen(tabla) != EMIOrigenDeDatos::Ficha)
        return;
    auto *pFicha = new VCProcesadorFichaClient(m_pRaiz, tabla);
    pFicha->InitObjetoMain(pFormulario);
    pFicha->GetFicha()->InitContenidos();
    QPointer<VCPVControlLista> pLista(qobject_cast<VCPVControlLista *>(GetControlActual()));
    if (pLista && !pLista->GetProcesadorInterno()->EsTuTablaOrigen(tabla))
        pLista = nullptr;
    if (!GetSiempreCuadroDeDialogo(pFormulario)) {
        addNewViewFormularioAlta(pFicha, pLista);
        return;
    }
    VCFormularioDlg dialogo(this);
    if (dialogo.InitOrigenFicha(pFicha) && dialogo.exec() == QDialog::Accepted && dialogo.Cierra() && pLista && dialogo.GetFormulario()->GetDir())
        pLista->onFichaAgregada(dialogo.GetFormulario()->GetDir());
}
