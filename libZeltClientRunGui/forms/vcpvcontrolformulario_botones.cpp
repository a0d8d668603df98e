/*
 * Connects the buttons, menus and shortcuts of a form to commands and runs them.
 * ConectaBotonPulsado reads the command of a control once and attaches a menu or a click handler.
 * The handler first finishes rows being edited, then announces the click with signalPVC and calls
 * EjecutaComando, which hands over to the method for that command. Many of these steps can open
 * dialogs or run handlers that destroy the form, so a QPointer to it is tested before its members
 * are used again. Embedded forms work on the same data as their main form, so the main form
 * refreshes its controls after a change.
 */
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "catalogue/forms/control.h"
#include "catalogue/processes/eventoconnect.h"
#include "dialogs/vcformulariodlg.h"
#include "dialogs/vcformulariopopup.h"
#include "model/values/vcidentificadortotal.h"
#include "processes/lanzador.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "records/vcregistro.h"
#include "processes/vcrunvariables.h"
#include "processes/vctransaccionexception.h"
#include "script/records/vregister.h"
#include "records/vcclientficha.h"
#include "services/http/vcnetworkaccessmanager.h"
#include "session/vcgestorsucursalesrun.h"
#include "shell/menus/stockactions.h"
#include "shell/menus/vcrunaction.h"
#include "shell/browsers/vabstractbrowser.h"
#include "shell/vcgestorrecursos.h"
#include "vcpvcontrolformulario.h"
#include <QMenu>
#include <QPushButton>
#include <QShortcut>

using Formulario = VCPVControlFormulario;
using Comando = EMIComandosControl;

// --- Menus -------------------------------------------------------------------------------------------------------------

QMenu *Formulario::CreaMenuBoton(VCMapObjeto const *pControl, VAbstractBrowser *pBrowser)
{
    // Null means that the control has no menu, or that none could be created. The browser is then
    // left as it was.
    VCMapObjeto const *pObjeto = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, GetMenuBotonControl(pControl));
    QMenu *pMenu = pObjeto ? CreateMenu(pObjeto) : nullptr;
    if (!pMenu)
        return nullptr;
    const QList<QAction *> entradas = pMenu->actions();
    // Limits each shortcut to the widget that has the action and its children. With a wider
    // context, two lists in one window that use the same key would make it ambiguous.
    for (QAction *pEntrada : entradas)
        pEntrada->setShortcutContext(Qt::WidgetWithChildrenShortcut);
    pBrowser->SetMenu(pMenu);
    pBrowser->ShowButton(false);
    switch (GetTipoMenuBotonControl(pControl)) {
    case EMITipoMenuBotonControl::BotonIzquierda: pBrowser->SetAlignBotonMenu(Qt::AlignLeft); break;
    case EMITipoMenuBotonControl::BotonDerecha: pBrowser->SetAlignBotonMenu(Qt::AlignRight); break;
    case EMITipoMenuBotonControl::BotonOculto: pBrowser->ShowBotonMenu(false); break;    // the shortcuts still work
    case EMITipoMenuBotonControl::Ninguno: break;
    }
    // The browser itself must have the actions, because with this context Qt looks for the focus
    // in a widget to which the action was added. Being in the menu alone isn't enough while the
    // menu is closed.
    pBrowser->addActions(entradas);
    return pMenu;
}

QMenu *Formulario::CreaMenuContexto(VCMapObjeto const *pControl, QWidget *pWidget)
{
    VCMapObjeto const *pObjeto = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, GetMenuContextoControl(pControl));
    QMenu *pMenu = pObjeto ? CreateMenu(pObjeto) : nullptr;
    if (!pMenu)
        return nullptr;
    // For a browser the menu goes to its inner widget, for any other control to the control
    // itself.
    auto *pBrowser = qobject_cast<VAbstractBrowser *>(pWidget);
    PonMenuContexto(pBrowser ? pBrowser->GetWidget() : pWidget, pMenu);
    return pMenu;
}

void Formulario::CreateShortcutEnterAceptar()
{
    // Qt treats Return and the Enter key of the numeric keypad as different keys, so each needs
    // its own shortcut.
    for (int nTecla : {Qt::Key_Return, Qt::Key_Enter}) {
        auto *pTecla = new QShortcut(QKeySequence(nTecla), this, nullptr, nullptr, Qt::WidgetWithChildrenShortcut);
        connect(pTecla, &QShortcut::activated, this, &Formulario::accept);
        // If another active shortcut has the same key, Qt emits this signal instead of activated.
        // Without the connection the key would then do nothing.
        connect(pTecla, &QShortcut::activatedAmbiguously, this, &Formulario::accept);
    }
}

void Formulario::onTreeMenuActivated(VCMapObjeto *pObjeto)
{
    // Menu entries of other types, and null, are ignored here.
    if (pObjeto && pObjeto->GetTipo() == EMITipoMapObjeto::Action)
        RunActionDelUsuario(pObjeto);
}

// Sends the command to the window, which runs it like those of its own menus.
void Formulario::onTreeMenuActionStockActivated(int nStockActionCode)
{
    using C = EMIComandoAction;
    // The stock action code is the index into this table: code 0 sends FichaFormularioDeAlta, code
    // 3 ListaInvertir. The order must therefore match the codes. The assertion below compares only
    // the number of entries, so two swapped entries would compile and run the wrong commands.
    static constexpr C aeComandos[] = {
        C::FichaFormularioDeAlta, C::FichaFormularioDeModificacion, C::FichaFormularioDeBaja, C::ListaInvertir, C::ListaFiltrar,
        C::ListaReordenar, C::ListaPartir, C::ListaMultipartir, C::ListaQuitarSeleccionado, C::ListaCamposDuplicados,
        C::ListaModificarCampo, C::ListaModificarCampoCondicionado, C::ListaGenerarConSeleccionados, C::NaveganteNavegarAMaestros,
        C::NaveganteNavegarAPluralesDeUno, C::NaveganteNavegarAPluralesDeTodos, C::VentanaPestanas, C::VentanaMdi, C::VentanaSdi,
        C::VentanaCascada, C::VentanaMosaico, C::VentanaPanelSiguiente, C::VentanaPanelAnterior, C::VentanaCerrar,
        C::VentanaCerrarTodas, C::VerPantallaCompleta, C::ListaGenerarVista
    };
    static_assert(std::size(aeComandos) == NumeroStockActions, "a command for each code");
    // The code arrives as a plain int, so a value outside the table is dropped before it is used
    // as an index.
    if (nStockActionCode >= 0 && nStockActionCode < NumeroStockActions)
        EmitSignalComandoRun(aeComandos[nStockActionCode]);
}

// --- Buttons -----------------------------------------------------------------------------------------------------------

// Returns true if rows being edited needn't be saved before the command. All other
// commands work on the records as they are shown.
static bool AbandonaLoEscrito(Comando eComando)
{
    // A new command that isn't listed gets false, so rows are saved before it runs. List it only
    // if it may run while a row is still unsaved.
    switch (eComando) {
    case Comando::Cancelar: case Comando::CancelarControlado:
    case Comando::Eliminar: case Comando::EliminarControlado:
    case Comando::Deshacer: case Comando::DeshacerControlado:
    case Comando::MoverFocoAlSiguiente: case Comando::MoverFocoAlAnterior: return true;
    default: return false;
    }
}

// The command is read here and captured by value, so a click runs the command that the control had
// when it was connected. Only the control number is looked up at each click. Menus need a
// QPushButton, because QAbstractButton has no setMenu().
void Formulario::ConectaBotonPulsado(VCMapObjeto const *pControl, QAbstractButton *pBoton)
{
    const Comando eComando = GetComandoControl(pControl);
    VCMapObjeto const *pObjeto = GetMapObjetoComandoControl(pControl);
    auto *pPushBoton = qobject_cast<QPushButton *>(pBoton);
    if (eComando == Comando::Menu && pPushBoton && pObjeto && pObjeto->GetTipo() == EMITipoMapObjeto::Menu)
        pPushBoton->setMenu(CreateMenu(pObjeto));
    // The menu pointer is read now, not at the click, so the member must be set before the buttons
    // are connected.
    if (eComando == Comando::AltaEnTablaDeExtension && pPushBoton)
        pPushBoton->setMenu(m_pMenuAltaTablaExtension);
    if (eComando == Comando::AltaControladaEnTablaDeExtension && pPushBoton)
        pPushBoton->setMenu(m_pMenuAltaTablaExtensionControlada);
    if (eComando == Comando::Accion && pObjeto && pObjeto->GetTipo() == EMITipoMapObjeto::Action) {
        connect(pObjeto, &VCMapObjeto::signalRun, this, &Formulario::EnDisableControles);
        EscuchaUnClic(pBoton, pObjeto);
    }
    if (eComando == Comando::AceptarSinCerrar)
        EscuchaUnClic(pBoton);
    // The click must leave the focus in the field where the user is. Otherwise the button itself
    // would have the focus when setFocusToNext() or setFocusToPrev() runs.
    if (eComando == Comando::MoverFocoAlSiguiente || eComando == Comando::MoverFocoAlAnterior)
        pBoton->setFocusPolicy(Qt::NoFocus);
    // The object from GetConexiones() is the context of the connection: when it is destroyed, Qt
    // disconnects the handler.
    connect(pBoton, &QAbstractButton::clicked, GetConexiones(), [this, pBoton, eComando] {
        // The flag belongs to the form that saves, which may be another one than this. Once that
        // form has finished, further clicks do nothing.
        if (GetQuienGuarda()->m_bAcabada)
            return;
        const QPointer<Formulario> este(this);
        // If the form is in a cell of an advanced grid, this cell stays open until the user has accepted. Closing it
        // earlier would save the record without asking.
        VCPVControl const *pEn = GetQuienGuarda()->m_pPVCPadre;
        const bool bEnCelda = pEn && pEn->GetTipo() == DataViewAdvancedGrid;
        // The two calls report in opposite ways: in a cell eSigue means that the user stays,
        // elsewhere false does. The form is tested last, because finishing a row can also close
        // it.
        if (!AbandonaLoEscrito(eComando) && ((bEnCelda ? TerminaEdicion(eFilas) == eSigue : !TerminaFilasDeLaVentana()) || !este))
            return;                                       // a row can't be saved, or the form is closed
        // Taken after the rows have been saved, so that their requests don't count. What is
        // compared at the end comes from the signal handlers and the command alone.
        const unsigned int nEnviadas = VCNetworkAccessManager::s_nEnviadas;
        emit signalPVC(EMISignalEventoConnect::BotonPulsado, pBoton);
        // Looked up only after the signal, since its handlers may have changed the form. The
        // pointer is tested first because GetControlNumber reads members.
        const int nControl = este ? GetControlNumber(pBoton) : -1;
        if (nControl < 0)
            return;                                       // a handler has closed the form
        // Qt doesn't support exceptions that leave a slot, so a broken transaction has to end
        // here. The command may already have closed the form, hence the test before
        // TransaccionDeshecha().
        try {
            EjecutaComando(eComando, nControl);
        } catch (VCTransaccionException const &) {
            if (este)
                TransaccionDeshecha();
        }
        if (este && GetControlNumber(pBoton) >= 0 && VCNetworkAccessManager::s_nEnviadas != nEnviadas)
            EscuchaUnClic(pBoton);                        // ignores double clicks: they would send a second request
        // Makes up for the step skipped above: in a cell the other rows of the window were left
        // open. They are finished only if accepting has really ended the form; after a refusal
        // they stay as they are.
        if (este && bEnCelda && eComando == Comando::Aceptar && GetQuienGuarda()->m_bAcabada)
            TerminaFilasDeLaVentana();
    });
}

// Returns true if "Aceptar" means deleting the record, after a question: a list has opened the form in
// order to delete, the form has a button for that, and the user has changed nothing. Just closing the
// form would look as if the record were deleted.
bool Formulario::AceptarElimina()
{
    // The button is searched for in this form, but the processor and the changes are those of the
    // form that saves. A disabled delete button doesn't count.
    Formulario *pPrincipal = GetQuienGuarda();
    auto const *pProcesador = qobject_cast<VCProcesadorFichaClient const *>(pPrincipal->m_pProcesador.get());
    bool bHayBoton = false;
    for (int i = 0; i < m_aControles.size(); i++) {
        const Comando eComando = GetComandoControl(GetMapControl(i));
        bHayBoton |= (eComando == Comando::Eliminar || eComando == Comando::EliminarControlado)
            && qobject_cast<QAbstractButton *>(m_aControles[i]) && m_aControles[i]->isEnabled();
    }
    if (!bHayBoton || !pProcesador || !pProcesador->m_bParaEliminar)
        return false;
    // Brings what has been typed into the record first. Otherwise a change that is still only in a
    // control would go unnoticed, and the record would be deleted instead of saved.
    pPrincipal->ControlesToFicha();
    return !pPrincipal->HaCambiadoAlguna();
}

// nControl must be a valid index, which the click handler has checked. Nothing may be added after
// the switch that uses the form without a test, because commands such as accept() or cancel() can
// destroy it.
void Formulario::EjecutaComando(Comando eComando, int nControl)
{
    VCMapObjeto const *pControl = GetMapControl(nControl);
    VCClientFicha *pFicha = GetFichaDelControl(nControl);
    VCIdentificadorPrimario const &idCampo = GetIDCampoComandoControl(pControl);
    VCIdentificadorTotal const &id = GetIdObjetoComandoControl(pControl);
    if (eComando == Comando::Accion || eComando == Comando::EjecutarProceso || eComando == Comando::EjecutarManejadorDeEvento)
        GetGestorSucursalesRun()->AnotaEfectos();         // the command needs the data as stored
    switch (eComando) {
    // The cast makes both branches void, as the conditional operator requires when one of them is.
    // Deleting goes through eliminateConfirm() even for the plain command, so that "Aceptar"
    // doesn't delete without a question.
    case Comando::Aceptar: AceptarElimina() ? void(eliminateConfirm()) : accept(); break;
    case Comando::Cancelar: cancel(); break;
    case Comando::Eliminar: eliminate(); break;
    case Comando::AltaDeMaestro: onMaestroAlta(pFicha, idCampo, id); break;
    case Comando::EdicionDeMaestro: onMaestroEdicion(pFicha, idCampo, id); break;
    case Comando::LocalizarMaestro: onMaestroLocalizar(pFicha, idCampo, id); break;
    case Comando::Accion: PulsaAccion(nControl); break;
    case Comando::EjecutarProceso: PulsaProceso(nControl); break;
    case Comando::EjecutarManejadorDeEvento: PulsaEvento(nControl); break;
    case Comando::MoverseAHermano: PulsaMoverseHermano(nControl); break;
    case Comando::MostrarSubformularioModal: PulsaSubFormularioModal(nControl); break;
    case Comando::MostrarSubformularioPopup: PulsaSubFormularioPopup(nControl); break;
    case Comando::AceptarControlado: AceptarElimina() ? eliminateConfirm() : acceptConfirm(); break;
    case Comando::CancelarControlado: cancelConfirm(); break;
    case Comando::EliminarControlado: eliminateConfirm(); break;
    case Comando::Deshacer: undo(); break;
    case Comando::DeshacerControlado: undoConfirm(); break;
    case Comando::MoverFocoAlSiguiente: setFocusToNext(); break;
    case Comando::MoverFocoAlAnterior: setFocusToPrev(); break;
    case Comando::AceptarSinCerrar: acceptNoClose(); break;
    // Nothing is left to do: ConectaBotonPulsado has attached the menu, and Qt shows it when the
    // button is pressed.
    case Comando::Menu: case Comando::AltaEnTablaDeExtension: case Comando::AltaControladaEnTablaDeExtension: break;     // open a menu
    }
}

// Creates a processor that runs the process on pFicha itself, not on a copy. If pFicha is null, the process runs without a
// record. The processor joins the form's open transaction.
VCProcesadorDestroyer Formulario::CreaProcesadorDeProceso(VCMapObjeto const *pProceso, VCClientFicha *pFicha) const
{
    VCProcesadorDestroyer pProcesador;
    if (pFicha) {
        // pProcesador owns the object from the reset on. The typed pointer is kept only to call
        // the methods of the derived class.
        auto *pDeFicha = new VCProcesadorFichaClient(pFicha);
        pProcesador.reset(pDeFicha);
        // This call makes the process work on pFicha itself, so the form sees its changes without
        // copying anything back.
        pDeFicha->SetFichaDeTrabajo(pFicha);
        pDeFicha->InitObjetoMain(pProceso);
    } else {
        pProcesador.reset(new VCProcesadorSinOrigenClient(ProcesadorClient_GetSucursal(m_pProcesador.get()), pProceso));
    }
    pProcesador->m_nTransaccion = GetTransaccionEnCurso();
    return pProcesador;
}

void Formulario::PulsaProceso(int nControl)
{
    VCMapObjeto const *pProceso = GetMapObjetoComandoControl(GetMapControl(nControl));
    if (!pProceso)
        return;
    const VCProcesadorDestroyer pProcesador = CreaProcesadorDeProceso(pProceso, GetFichaDelControl(nControl));
    const QPointer<Formulario> este(this);
    AvisaEdicionPendiente();
    if (!este)
        return;
    // The process works on the record, so typed values must be there before it starts.
    ControlesToFicha();
    // Counted after the preparation, so that a difference later on comes from the process.
    const unsigned int nEscrituras = VCGestorSucursalesRun::GetEscriturasDelHilo();
    EnTransaccion(pProcesador.get(), [&] { pProcesador->EjecutarProceso(pProceso, this, nullptr); });
    if (!este)
        return;
    // The process may have changed the record in memory even if it has stored nothing, so the
    // controls are filled before the test below.
    GetFormularioPrincipal()->FichaToControles(-1);
    // With a count of 17 before and after, and nothing left firm by the processor, the method ends
    // here and the next click counts. With 18 afterwards, double clicks are ignored and the form
    // is refreshed.
    if (!pProcesador->DejaAlgoFirme() && VCGestorSucursalesRun::GetEscriturasDelHilo() == nEscrituras)
        return;                                           // nothing written: a double click must run it twice, as on a "+1" button
    EscuchaUnClic(m_aControles[nControl]);
    GetFormularioPrincipal()->Refrescar();                // the process has written: lists may have changed
}

void Formulario::PulsaEvento(int nControl)
{
    VCMapObjeto const *pSlot = GetMapEventoComandoControl(GetMapControl(nControl));
    if (!pSlot)
        return;
    // The variables must be set before the slot runs, because it finds the sender and the event
    // there. Without variables the slot still runs.
    if (VCRunVariables *pVariables = m_pProcesador->m_pRunVariables.get()) {
        const VCIdentificadorPrimario idParams("EVENT_PARAMS");
        // Values are appended, so those of an earlier event must go first. Afterwards the array
        // has one element, the code of BotonPulsado.
        pVariables->DeleteAllArray(idParams);
        pVariables->AppendDatoArray(idParams, int(EMISignalEventoConnect::BotonPulsado));
        pVariables->SetDato(VCIdentificadorPrimario("EVENT_SENDER_ID"), GetMapControl(nControl)->GetIdentificador().GetTexto());
        // A button has no column. The empty text replaces one that an earlier event may have left.
        pVariables->SetDato(VCIdentificadorPrimario("EVENT_SENDER_COL"), QString());
    }
    EjecutarEventoSlot(pSlot, m_aControles[nControl], false);
}

void Formulario::PulsaAccion(int nControl)
{
    VCMapObjeto const *pAction = GetMapObjetoComandoControl(GetMapControl(nControl));
    if (!pAction || pAction->GetTipo() != EMITipoMapObjeto::Action)
        return;
    VCClientFicha *pFicha = GetFichaDelControl(nControl);
    // A control can belong to another record than the form's own; the action then gets that
    // record. With the form's own record, or none, the form's usual overload runs.
    if (pFicha && pFicha != GetFicha())
        RunAction(pFicha, pAction);
    else
        RunAction(pAction);
}

void Formulario::PulsaMoverseHermano(int nControl)
{
    VCIdentificadorPrimario const &idCampo = GetIDCampoComandoControl(GetMapControl(nControl));
    VCFicha const *pHermano = GetFicha() && !idCampo.IsEmpty() ? GetFicha()->TicarMaestro(idCampo) : nullptr;
    // Only a record of the same table can take the place of the current one. If record 12 refers
    // to record 15 of its own table, nDir is 15; for a record of another table, or none, it is 0
    // and nothing happens. The number is kept because ending the edit may change the record from
    // which pHermano comes.
    const unsigned int nDir = pHermano && pHermano->m_pRegistro->GetMapTabla() == GetFicha()->GetMapTabla() ? pHermano->GetDir() : 0;
    const QPointer<Formulario> pPrincipal(GetFormularioPrincipal());
    if (!nDir || pPrincipal->GetFicha() != GetFicha())
        return;                                           // an additional record can't be replaced on its own
    // The question may end with the user staying, or with the form closed, so both are tested
    // before moving.
    if (pPrincipal->TerminaEdicion(ePregunta) != eSigue && pPrincipal)
        pPrincipal->SetDir(nDir);
}

// --- Forms that share the record ---------------------------------------------------------------------------------------

void Formulario::PulsaSubFormularioModal(int nControl)
{
    VCMapObjeto const *pObjeto = GetMapObjetoComandoControl(GetMapControl(nControl));
    const QPointer<Formulario> este(this);
    // Everything typed must be collected before the subform opens, since it shows the same data.
    // If that fails, or closes the form, no dialog appears.
    if (!pObjeto || !GetFormularioPrincipal()->RecogeTodo() || !este)
        return;
    // Null means that the subform works with the form's own processor. Otherwise this one must
    // outlive the dialog, which is why it is declared before it and the dialog is deleted within
    // the method.
    const VCProcesadorDestroyer pDeExtension = CreaProcesadorDeExtension(GetFichaDelControl(nControl));
    const QPointer<VCFormularioDlg> pDialogo(CreateFormularioDlg());
    // exec() runs its own event loop, in which the form or the dialog can be destroyed. Both are
    // tested before the result is taken over, and this happens only after accepting.
    if (pDialogo->InitSubFormulario(pObjeto, pDeExtension ? pDeExtension.get() : m_pProcesador.get())
        && pDialogo->exec() == QDialog::Accepted && este && pDialogo)
        GetFormularioPrincipal()->RecibeExtensiones(*pDialogo->GetFormulario());
    // Deleting is harmless if the dialog is already gone, because the QPointer is null then.
    delete pDialogo;
    if (este)
        GetFormularioPrincipal()->FichaToControles(-1);
}

void Formulario::PulsaSubFormularioPopup(int nControl)
{
    VCMapObjeto const *pObjeto = GetMapObjetoComandoControl(GetMapControl(nControl));
    QWidget *pBoton = m_aControles[nControl];
    // The popup is a child of its button: it is created at the first click, found again at later
    // ones, and destroyed together with the button.
    auto *pPopup = pBoton->findChild<VCFormularioPopup *>(QString(), Qt::FindDirectChildrenOnly);
    if (!pObjeto)
        return;
    if (pPopup) {
        pPopup->GetFormulario()->FichaToControles(-1);
    } else {
        pPopup = new VCFormularioPopup(pBoton);
        // Set before the initialisation, so that the subform already knows its parent. mainForm()
        // climbs through this link.
        pPopup->GetFormulario()->m_pPVCPadre = this;
        const VCProcesadorDestroyer pDeExtension = CreaProcesadorDeExtension(GetFichaDelControl(nControl));
        if (!pPopup->InitSubFormulario(pObjeto, pDeExtension ? pDeExtension.get() : m_pProcesador.get())) {
            delete pPopup;
            return;
        }
        pPopup->GetFormulario()->FichaToControles(-1);
        // Connected only when the popup is created. Doing so at each click would add one more
        // refresh every time.
        connect(pPopup, &VCFormularioPopup::seHaAceptado, this, [this] { GetFormularioPrincipal()->FichaToControles(-1); });
    }
    m_pFormularioPopup = pPopup->GetFormulario();
    // show() returns at once, unlike exec() of the modal dialog. Accepting is therefore reported
    // later by seHaAceptado.
    pPopup->show();
    // A reopened popup may still remember the widget that had the focus. The first control is
    // chosen only if there is none.
    if (!m_pFormularioPopup->focusWidget())
        m_pFormularioPopup->setFocusToFirst();
    if (QWidget *pFoco = m_pFormularioPopup->focusWidget())
        selectAllText(pFoco);
}

// --- Masters -----------------------------------------------------------------------------------------------------------

void Formulario::OtroMaestro(bool bEnlazado)
{
    // False means that no master has been linked, for example because the user cancelled. The
    // record is unchanged then, and contenidoChanged must not be emitted.
    if (!bEnlazado)
        return;
    GetFormularioPrincipal()->FichaToControles(-1);
    emit contenidoChanged();
}

void Formulario::onMaestroAlta(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario)
{
    OtroMaestro(AltaDeMaestro(pFicha, idCampo, formulario, GetParentDeFormularios()));
}

void Formulario::onMaestroEdicion(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario)
{
    // Editing a master leaves the link in this record as it is. The controls that show its data
    // are refreshed, but contenidoChanged isn't emitted as in OtroMaestro.
    if (EdicionDeMaestro(pFicha, idCampo, formulario, GetParentDeFormularios()))
        GetFormularioPrincipal()->FichaToControles(-1);
}

void Formulario::onMaestroLocalizar(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &localizador)
{
    OtroMaestro(LocalizaMaestro(pFicha, idCampo, localizador, m_pProcesador.get(), this));
}

// --- For scripts -------------------------------------------------------------------------------------------------------

static VCIdentificadorTotal ObjetoDeTexto(EMITipoMapObjeto eTipo, QString const &szIdRef)
{
    VCIdentificadorRef id;
    // A text that can't be converted gives a default identifier instead of an error.
    return GetEstibador()->ConvertStringToIdRef(szIdRef, id) ? VCIdentificadorTotal(eTipo, id) : VCIdentificadorTotal();
}

// Copies the form's record into the script's object. The result is false without an object or
// without a record.
bool Formulario::getRegister(VRegister *pRegister) { return pRegister && GetFicha() && pRegister->CopiaDe(GetFicha()); }

bool Formulario::setRegister(VRegister *pRegister)
{
    VCClientFicha *pFicha = GetFicha();
    VCFicha const *pOtra = pRegister ? pRegister->GetFicha() : nullptr;
    // Only a record of the same table can be taken over. The test comes before any change, so
    // after false the form is as it was.
    if (!pFicha || !pOtra || pOtra->m_pRegistro->GetMapTabla() != pFicha->GetMapTabla())
        return false;
    // Must be paired with SigueFicha() below. There must be no return between them.
    SueltaFicha();
    // The flag can only be cleared here, never set. If the form has the stored new record 401 and
    // the script passes 402, it becomes false; with 401 it keeps its value. It is compared before
    // the copy overwrites the record.
    m_bAltaGuardada &= pOtra->GetDir() == GetDir();
    pFicha->CopyFrom(pOtra);
    pFicha->CheckAllFichasMaestros();
    const unsigned int nDir = GetDir();
    // The record is read only if it has a number and the lock couldn't be opened. So the flag
    // becomes true only if both the lock and the read fail; with number 0 neither is tried.
    m_bLecturaFallida = nDir && !OpenBloqueoDuro() && !pFicha->Leer(nDir);
    // The extension records follow the main one, so they are set up after it is complete and
    // before the controls show them.
    ReinitFichasExtension();
    FichaToControles(-1);
    SigueFicha();
    return true;
}

void Formulario::execNewMaster(QString szIdCampoMaes, QString szIdRefForm)
{
    onMaestroAlta(VCIdentificadorPrimario(szIdCampoMaes), ObjetoDeTexto(EMITipoMapObjeto::Formulario, szIdRefForm));
}

void Formulario::execEditMaster(QString szIdCampoMaes, QString szIdRefForm)
{
    onMaestroEdicion(VCIdentificadorPrimario(szIdCampoMaes), ObjetoDeTexto(EMITipoMapObjeto::Formulario, szIdRefForm));
}

void Formulario::execFindMaster(QString szIdCampoMaes, QString szIdRefLoc)
{
    // The text is resolved as a Localizador here, while the two methods above expect a Formulario.
    // All three use the overloads without a record.
    onMaestroLocalizar(VCIdentificadorPrimario(szIdCampoMaes), ObjetoDeTexto(EMITipoMapObjeto::Localizador, szIdRefLoc));
}

QObject *Formulario::mainForm()
{
    Formulario *pFormulario = this;
    // Climbs only while the parent is itself a form. A form within a grid cell has the grid as its
    // parent, so it counts as its own main form.
    while (auto *pPadre = qobject_cast<Formulario *>(pFormulario->m_pPVCPadre))
        pFormulario = pPadre;
    return pFormulario;
}

QObject *Formulario::dataViewActive() { return GetPVCHijoActivo(); }
