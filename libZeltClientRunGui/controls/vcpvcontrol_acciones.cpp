/*
 * Builds the menus and toolbar buttons of a control and runs the commands that users pick from
 * them. A click reaches RunActionDelUsuario, which first finishes edited rows if the command needs
 * it, and then goes through RunAction to EjecutaAction. That switch either handles the command in
 * this control or emits a signal from the principal control. Ready-made menus are global, so a
 * control puts in its own just while it builds a menu. Since a command can close the control that
 * started it, code that continues after such a step checks a QPointer first.
 */
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/reglas.h"
#include "model/vcgestormensajes.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcmetralleta.h"
#include "processes/vcprocesadorfichaclient.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "records/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrun.h"
#include "shell/login/vccambiarpassworddlg.h"
#include "shell/menus/menusmap.h"
#include "shell/vcmainwindowdezazodaz.h"
#include "shell/menus/vcmenulistas.h"
#include "shell/menus/vcrunaction.h"
#include "vcpvcontrollista.h"
#include "tools/caches/vccachesregistrosdlg.h"
#include <QAbstractSpinBox>
#include <QActionGroup>
#include <QComboBox>
#include <QDialog>
#include <QLineEdit>
#include <QMenu>
#include <QMetaMethod>
#include <QToolBar>
#include <QToolButton>

// Replaces one of the global ready-made menus while a control builds its own menus.
namespace {
// The exchange lasts as long as the object lives: the destructor puts the earlier menu back, also
// when building throws. If a second exchange of the same menu happens inside the first, they are
// undone in reverse order, so each restores what it found. Copying is disabled because a copy
// would restore the menu a second time.
class VCMenuPrestado
{
public:
    // The initialiser reads the earlier menu before the body replaces it; the other way round, the
    // destructor would restore the borrowed menu. pMenu may be null, which leaves that place empty
    // during the build.
    VCMenuPrestado(EMIMenuStockLanzadorAction eMenu, QMenu *pMenu) : m_eMenu(eMenu), m_pAnterior(GetMenuEnStock(eMenu)) { SetMenuEnStock(eMenu, pMenu); }
    ~VCMenuPrestado() { SetMenuEnStock(m_eMenu, m_pAnterior); }
    Q_DISABLE_COPY(VCMenuPrestado)

private:
    EMIMenuStockLanzadorAction m_eMenu;
    QMenu *m_pAnterior;
};
}

// construye creates a menu or toolbar that may contain ready-made menus.
void VCPVControl::ConMenusPropios(std::function<void()> const &construye)
{
    using S = EMIMenuStockLanzadorAction;
    using M = VCMenuListas;
    // Null if this control isn't a list. Then the menus for Ficha, Lista and ListaExtendida stay
    // as they were, and just the first two exchanges below are made.
    auto *pLista = qobject_cast<VCPVControlLista *>(this);
    // These objects need names: an unnamed one would be destroyed at the end of its own statement,
    // and the global menu would be back before construye runs.
    const VCMenuPrestado vistas(S::VistasAlternativas, CreateMenuAlternador());
    const VCMenuPrestado cestas(S::Cestas, pLista && HayCestas() ? pLista->CreateMenuCestas() : nullptr);
    if (!pLista) {
        construye();
        return;
    }
    // The window's own menus work on the active view, not on the list that shows these.
    const VCMenuPrestado ficha(S::Ficha, pLista->CreaMenuDeComandos(M::eFicha, 0, this));
    const VCMenuPrestado lista(S::Lista, pLista->CreaMenuDeComandos(M::eLista, 0, this));
    const VCMenuPrestado extendida(S::ListaExtendida,
                                   pLista->CreaMenuDeComandos(M::eLista2, M::eModificarCampos | M::eExportarXml | M::eCopiar, this));
    construye();
}

QMenu *VCPVControl::CreateMenu(VCMapObjeto const *pMenu)
{
    // Set by the lambda through a reference, which works because ConMenusPropios calls construye
    // before it returns.
    QMenu *pResultado = nullptr;
    ConMenusPropios([&] { pResultado = createMenu(pMenu, this, m_actions); });
    // Before ConnectActions there is no group, so the loop does nothing and ConnectActions adds
    // the entries itself. Afterwards the loop goes through all of m_actions again; QActionGroup
    // ignores entries that it already has.
    for (auto it = m_actions.cbegin(); m_pGrupoAcciones && it != m_actions.cend(); ++it)
        m_pGrupoAcciones->addAction(*it);                 // for menus that scripts create later
    return pResultado;
}

QMenu *VCPVControl::CreateMenuAlternador()
{
    // The menu is built once and then shared by the context menu, the toolbar button and the
    // ready-made menus of this control. It is a child of the control and goes with it. When there
    // are no actions nothing is stored, so the next call asks again.
    if (m_pMenuAlternador)
        return m_pMenuAlternador;
    // An alternator offers its own views; other controls offer those of their parent. Without a
    // parent the list is empty and the result is null.
    VCPVControl const *pAlternador = m_eTipo == DataViewListAlternator ? this : m_pPVCPadre;
    const QList<QAction *> acciones = pAlternador ? pAlternador->GetAccionesAlternador() : QList<QAction *>();
    if (acciones.isEmpty())
        return nullptr;
    m_pMenuAlternador = new QMenu(tr("Vistas alternativas"), this);
    QString szIcono;
    VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::AlternadorLista, szIcono, 0);
    m_pMenuAlternador->setIcon(QIcon(szIcono));
    // A null pointer in the list stands for a separator.
    for (QAction *pAction : acciones) {
        if (pAction)
            m_pMenuAlternador->addAction(pAction);
        else
            m_pMenuAlternador->addSeparator();
    }
    return m_pMenuAlternador;
}

void VCPVControl::AddOpcionesAlternadorToMenu(QMenu *pMenu)
{
    // The separator is added after the test, so a control without alternative views doesn't leave
    // one at the end of the menu.
    if (QMenu *pVistas = CreateMenuAlternador()) {
        pMenu->addSeparator();
        pMenu->addMenu(pVistas);
    }
}

void VCPVControl::AddOpcionesAlternadorToToolbar(QToolBar *pBarra)
{
    QMenu *pVistas = CreateMenuAlternador();
    if (!pVistas)
        return;
    // Created without a parent, because addWidget() hands the button over to the toolbar. The menu
    // still belongs to the control: setMenu() doesn't take ownership.
    auto *pBoton = new QToolButton;
    pBoton->setPopupMode(QToolButton::InstantPopup);
    pBoton->setIcon(pVistas->icon());
    pBoton->setText(pVistas->title());
    // An ampersand in a title marks the shortcut letter, and a tooltip would show it as a
    // character. title() returns a copy, so the menu keeps its own.
    pBoton->setToolTip(pVistas->title().remove(QLatin1Char('&')));
    pBoton->setToolButtonStyle(pBarra->toolButtonStyle());
    pBoton->setMenu(pVistas);
    pBarra->addWidget(pBoton);
}

// Qt builds the context menu from the actions of the widget, so pMenu itself isn't shown here; it
// just supplies the entries. Adding them to pVista also makes their keys work, because a shortcut
// with this context needs the focus in a widget that has the action or in one of its children.
void VCPVControl::PonMenuContexto(QWidget *pVista, QMenu *pMenu)
{
    const QList<QAction *> entradas = pMenu->actions();
    for (QAction *pEntrada : entradas)
        pEntrada->setShortcutContext(Qt::WidgetWithChildrenShortcut);    // two open views may have the same keys
    pVista->addActions(entradas);
    pVista->setContextMenuPolicy(Qt::ActionsContextMenu);
}

// Call this after the menus have been created, because it goes through the entries in m_actions.
// All of them share one handler through the group, so a menu created later needs no connection of
// its own.
void VCPVControl::ConnectActions()
{
    auto const *pVentana = qobject_cast<VCMainWindowMap *>(GetMainWindow());
    m_pGrupoAcciones = new QActionGroup(this);
    // A QActionGroup is exclusive by default, and checking one entry would then uncheck the
    // others.
    m_pGrupoAcciones->setExclusive(false);
    for (auto it = m_actions.cbegin(); it != m_actions.cend(); ++it) {
        m_pGrupoAcciones->addAction(*it);
        // The key is the full identifier of the action, so the main window's entry for the same
        // command gives the starting state. The state is copied once; EjecutaAction looks at the
        // global entry again before it runs the command. Without such an entry, ours keeps its own
        // state.
        if (QAction const *pGlobal = pVentana ? pVentana->GetAction(it.key()) : nullptr) {
            (*it)->setEnabled(pGlobal->isEnabled());
            (*it)->setVisible(pGlobal->isVisible());
        }
    }
    // ConectaDespues(): the command may close the widget that shows the entry.
    VCEsperaServidor::ConectaDespues(m_pGrupoAcciones, &QActionGroup::triggered, this, [this](QAction *pAction) { onActionRun(pAction); });
}

// Returns whether edited rows must be written before the command. Commands of lists do this themselves; those that
// edit text in an open cell must not close it.
static bool TrabajaConFichas(VCMapObjeto const *pAction)
{
    using C = EMIComandoAction;
    // For example, DispararObjetos gives true, so edited rows are written before the objects open.
    // EditarPegar gives false, so the cell that is to receive the text stays open.
    const C eComando = GetComandoAction(pAction);
    return eComando == C::DispararObjetos || eComando == C::FichaFormularioDeAlta || eComando == C::EjecutarProceso2Plano || eComando == C::DispararSenal;
}

void VCPVControl::RunActionDelUsuario(VCMapObjeto const *pAction)
{
    // Finishing the rows can lead to the control being deleted, so it is tested again before
    // RunAction. If the rows can't be finished, the command is dropped.
    const QPointer<VCPVControl> este(this);
    if (TrabajaConFichas(pAction)) {
        if (!TerminaFilasDeLaVentana())
            return;
        GetGestorSucursalesRun()->AnotaEfectos();         // the command needs what other users have saved, not the caches
    }
    if (este)
        RunAction(pAction);
}

void VCPVControl::onActionRun(QAction *pAction)
{
    // Entries that don't carry a map object give null here and are ignored.
    if (auto const *pObjeto = pAction->data().value<VCMapObjeto const *>())
        RunActionDelUsuario(pObjeto);
}

void VCPVControl::EmitSignalDispararObjetos(QList<VCIdentificadorTotal> &objetos, VCProcesador *pOrigen)
{
    // The signal leaves from the principal control, so a receiver connects to that one and also
    // gets the requests of the controls inside it.
    emit GetPVControlPrincipal()->signalDispararObjetos(objetos, pOrigen);
}

// Dialogs have no window around them that could run such a command.
static void AvisaNoOfrecidoAqui(EMIComandoAction eComando)
{
    GetGestorMensajes()->Send(VCPVControl::tr("Aquí no se ofrece \"%1\"").arg(GetDescripcionComandoAction(eComando)), VCGestorMensajes::Informacion, 0);
}

void VCPVControl::EmitActionRun(VCMapObjeto const *pAction)
{
    VCPVControl *pPrincipal = GetPVControlPrincipal();
    // Emitting a signal that nobody receives has no visible effect, so the user gets a message
    // instead. The test must be made on the same object that emits.
    if (pPrincipal->isSignalConnected(QMetaMethod::fromSignal(&VCPVControl::signalActionRun)))
        emit pPrincipal->signalActionRun(pAction);
    else
        AvisaNoOfrecidoAqui(GetComandoAction(pAction));
}

void VCPVControl::EmitSignalComandoRun(EMIComandoAction eComando)
{
    VCPVControl *pPrincipal = GetPVControlPrincipal();
    if (pPrincipal->isSignalConnected(QMetaMethod::fromSignal(&VCPVControl::signalComandoRun)))
        emit pPrincipal->signalComandoRun(eComando);
    else
        AvisaNoOfrecidoAqui(eComando);
}

// --- Running actions ----------------------------------------------------------------------------------------------------

bool VCPVControl::RunAction(VCMapObjeto const *pAction)
{
    // The object that SinOcultas() returns lives until EjecutaAction is back, because it belongs
    // to this full expression. Code below must not keep pOrigen for later use.
    return EjecutaAction(pAction, SinOcultas(GetProcesadorInterno()).get(), nullptr);
}

// Here the origin of the command is one record, wrapped in a processor on the stack, and not the
// data of the control. Passing pFicha on as well makes the master commands work on that record. A
// null record counts as done.
bool VCPVControl::RunAction(VCClientFicha *pFicha, VCMapObjeto const *pAction)
{
    if (!pFicha)
        return true;
    VCProcesadorFichaClient proceso(pFicha);
    proceso.SetFichaDeTrabajo(pFicha);
    return EjecutaAction(pAction, &proceso, pFicha);
}

// pFicha: the extension record, if the user has pressed a form's button for one; otherwise null.
bool VCPVControl::EjecutaAction(VCMapObjeto const *pAction, VCProcesador *pOrigen, VCClientFicha *pFicha)
{
    using C = EMIComandoAction;
    // The entry may have been disabled in the main window after our copy of its state was made, or
    // the command may come from a script or button. It is then skipped, and the result is still
    // true. Only DispararSenal can return something else, namely what RunAccionDisparada gives.
    auto const *pVentana = qobject_cast<VCMainWindowMap *>(GetMainWindow());
    QAction const *pGlobal = pVentana ? pVentana->GetAction(pAction->GetFullID()) : nullptr;
    if (pGlobal && !pGlobal->isEnabled())
        return true;
    const C eComando = GetComandoAction(pAction);
    switch (eComando) {
    case C::DispararObjetos: DisparaObjetos(pAction, pOrigen); break;
    case C::FichaFormularioDeAlta: AbreFormularioDeAlta(pAction); break;
    case C::FichaFormularioDeModificacion: onFormularioModificacion(); break;
    case C::FichaFormularioDeBaja: onFormularioBaja(); break;
    case C::FichaAltaDeMaestro:
    case C::FichaEdicionDeMaestro:
    case C::FichaLocalizarMaestro:
        // The command names a field, which has a meaning only in its own table. If the origin
        // holds records of another table, the user is told and nothing runs.
        if (pOrigen->EsTuTablaOrigen(static_cast<VCMapObjDeTabla const *>(pAction)->GetTablaAsociada()))
            RunComandoMaestro(eComando, pFicha, GetIDCampoComandoAction(pAction), GetIDObjetoComandoAction(pAction));
        else
            AvisaOtrosDatos(pAction, EMIOrigenDeDatos::Ficha, static_cast<VCMapObjDeTabla const *>(pAction)->GetTablaAsociada());
        break;
    case C::ListaInvertir: onInvertirOrden(); break;
    case C::ListaFiltrar: onFiltrar(); break;
    case C::ListaReordenar: onOrdenar(); break;
    case C::ListaQuitarSeleccionado: onQuitar(); break;
    case C::ListaModificarCampo: onModificarCampo(); break;
    case C::ListaModificarCampoCondicionado: onModificarCampoSi(); break;
    case C::EjecutarProceso2Plano:
        if (VCMapObjeto const *pProceso = GetIDObjetoComandoAction(pAction).GetMapObjeto())
            pOrigen->EjecutarProcesoPlano2(pProceso, GetIDColaComandoAction(pAction));
        break;
    case C::ArchivoCacheDeFichas: VCCachesRegistrosDlg().exec(); break;
    case C::ArchivoModificarContrasena: {
        VCMainSucursalRun const *pSucursal = ProcesadorClient_GetSucursal(pOrigen);
        DoCambiarContrasenaUsuario(QString(), pSucursal->m_szServidor, pSucursal->m_szClave, true, GetMainWindow());
        break;
    }
    // In a dialog this closes just the dialog. In any other frame it closes the main window, and
    // without a frame it does nothing.
    case C::ArchivoSalir: {
        QWidget *pMarco = GetParentFrame();
        if (auto *pDialogo = qobject_cast<QDialog *>(pMarco))
            pDialogo->close();
        else if (pMarco)
            GetMainWindow()->close();
        break;
    }
    case C::VentanaCerrar:
    case C::VentanaCerrarTodas:
        // Starts at the principal control and goes up through its parents. The first modal widget
        // is closed, for both commands, and the function returns at once because the control may
        // go with it. If none is modal, the signal passes the command on.
        for (QWidget *p = GetPVControlPrincipal(); p; p = p->parentWidget()) {
            if (p->isModal()) {
                p->close();
                return true;
            }
        }
        EmitSignalComandoRun(eComando);
        break;
    case C::EditarCortar:
    case C::EditarCopiar:
    case C::EditarPegar: EditaSeleccion(eComando); break;
    case C::DispararSenal: return RunAccionDisparada(pAction);
    // These send the whole action, because the receiver needs more than the command; the default
    // branch sends the command alone.
    case C::PaginaWeb:
    case C::PaginaWebConInspector: EmitActionRun(pAction); break;
    default: EmitSignalComandoRun(eComando);
    }
    return true;
}

// Returns the text field with the focus; null if there is none. Spin boxes and combo boxes contain the field.
static QWidget *TextoConFoco(QWidget const *pVentana)
{
    // focusWidget() of a window remembers its focused child even while the window is inactive, for
    // example while a menu is open.
    QWidget *pFoco = pVentana->focusWidget();
    const bool bConLinea = qobject_cast<QAbstractSpinBox *>(pFoco) || qobject_cast<QComboBox *>(pFoco);
    QWidget *pTexto = bConLinea ? pFoco->findChild<QLineEdit *>() : pFoco;
    // A paste() slot is what identifies a text field, so QLineEdit, QTextEdit and QPlainTextEdit
    // are all found without being named. A combo box that can't be edited has no QLineEdit and
    // gives null.
    return pTexto && pTexto->metaObject()->indexOfSlot("paste()") >= 0 ? pTexto : nullptr;
}

// Works on the text field with the focus. If there is none, eCopia copies the selection of the control.
void VCPVControl::EditaSeleccion(EMIComandoAction eComando)
{
    const bool bCopia = eComando == EMIComandoAction::EditarCopiar;
    // Searches the whole window, so a field outside this control counts too. Without a field, cut
    // and paste do nothing. In a read-only field copying still works. A widget without the
    // property gives false and is treated as writable.
    QWidget *pTexto = TextoConFoco(window());
    if (!pTexto && bCopia)
        onCopy();
    else if (pTexto && (bCopia || !pTexto->property("readOnly").toBool()))
        QMetaObject::invokeMethod(pTexto, bCopia ? "copy" : eComando == EMIComandoAction::EditarCortar ? "cut" : "paste");
}

// EjecutaAction calls this for three commands only, so the last branch is FichaLocalizarMaestro. A
// null pFicha selects the overloads that work on the control's own record.
void VCPVControl::RunComandoMaestro(EMIComandoAction eComando, VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &objeto)
{
    if (eComando == EMIComandoAction::FichaAltaDeMaestro)
        pFicha ? onMaestroAlta(pFicha, idCampo, objeto) : onMaestroAlta(idCampo, objeto);
    else if (eComando == EMIComandoAction::FichaEdicionDeMaestro)
        pFicha ? onMaestroEdicion(pFicha, idCampo, objeto) : onMaestroEdicion(idCampo, objeto);
    else
        pFicha ? onMaestroLocalizar(pFicha, idCampo, objeto) : onMaestroLocalizar(idCampo, objeto);
}

// Opens the objects as views in the main window. They open as dialogs if the control is in a dialog, if one of its cells is
// being edited, or if the first object always opens as a dialog. The same holds while a transaction is open, because views
// couldn't change the records that it has locked.
void VCPVControl::DisparaObjetos(VCMapObjeto const *pAction, VCProcesador *pOrigen)
{
    QList<VCIdentificadorTotal> objetos;
    GetIdObjetosAction(pAction, objetos);
    if (!AdmiteDatos(pAction, pOrigen))
        return;
    // The first object alone decides whether this counts as a process; an empty list doesn't.
    // Processes look at a transaction of their own in the next line.
    const bool bProceso = !objetos.isEmpty() && objetos.first().GetTipo() == EMITipoMapObjeto::Proceso;
    bool bDialogos = EstaEnCuadroDialogo() || (bProceso ? GetTransaccionDeProcesos() : GetTransaccionEnCurso()) || GetParentWidgetForDialogs() != this;
    // Objects that can't be views are skipped. With such an object first, then a form that always
    // opens as a dialog, then an ordinary form, the second one decides and all three go to the
    // dialogs. An identifier without a map object ends the search and leaves the views.
    for (int i = 0; i < objetos.size() && !bDialogos; i++) {
        VCMapObjeto const *pObjeto = objetos[i].GetMapObjeto();
        if (pObjeto && !pObjeto->EsAparcable())
            continue;
        bDialogos = pObjeto && GetSiempreCuadroDeDialogo(pObjeto);
        break;                                            // the first object that can be a view decides
    }
    if (!bDialogos) {
        const auto dispara = [&] { EmitSignalDispararObjetos(objetos, pOrigen); };
        // Just a process started from a list goes through SinBloqueos; everything else is sent
        // directly.
        bProceso && pOrigen->m_eOrigen == EMIOrigenDeDatos::Lista ? SinBloqueos(dispara) : dispara();
        return;
    }
    EnTransaccion(pOrigen, [&] {
        VCMetralletaLanzaDialogos(GetParentWidgetForDialogs(), ProcesadorClient_GetSucursal(pOrigen)).DispararObjetos(objetos, pOrigen);
    });
}

void VCPVControl::AbreFormularioDeAlta(VCMapObjeto const *pAction)
{
    // Without a form in the action, the control uses its own way to add a record. Otherwise the
    // new record belongs to the table of that form, which may differ from the control's table.
    VCIdentificadorRef const &formulario = GetFormularioAction(pAction);
    if (formulario.IsEmpty()) {
        onFormularioAlta();
        return;
    }
    VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, formulario);
    VCMapObjeto const *pTabla = pFormulario ? GetTablaAsociada(pFormulario) : nullptr;
    if (!pTabla)
        return;
    // Owned here until a view or dialog takes it, so each early return destroys it.
    // InitContenidos() comes before InducirMaestrosTo(), which fills masters into a record that is
    // already initialised.
    auto pFicha = std::make_unique<VCProcesadorFichaClient>(ProcesadorClient_GetSucursal(GetProcesadorInterno()), pTabla->GetFullID());
    pFicha->InitObjetoMain(pFormulario);
    pFicha->GetFicha()->InitContenidos();
    VCPVControl *pActivo = EsTipoLista() && GetListaActiva() ? GetListaActiva() : this;
    if (!pActivo->InducirMaestrosTo(pFicha->GetFicha(), true))
        return;
    // The list that shows the new record afterwards.
    const auto esDeEsa = [pTabla](VCPVControl *p) { return p->EsTipoLista() && p->GetProcesadorInterno()->EsTuTablaOrigen(pTabla->GetFullID()); };
    // Tries the active control, then this one, then a child list of that table. If none fits, the
    // record can still be created but no list shows it.
    VCPVControl *pLista = esDeEsa(pActivo) ? pActivo : esDeEsa(this) ? this : BuscarPVCListaHijo(pTabla);
    // The form may stay open for long, and the list can be closed meanwhile.
    const QPointer<VCPVControlLista> pReceptor(qobject_cast<VCPVControlLista *>(pLista));
    if (AbreFichaEnVista(pFormulario)) {
        static_cast<VCMainWindowDezAzodaz *>(GetMainWindow())->addNewViewFormularioAlta(pFicha.release(), pReceptor);
        return;
    }
    unsigned int nDir = 0;
    bool bOtra = false;
    // nDir stays 0 unless the dialog sets it, and then nothing is added. The record goes into the
    // list first, because SelectDir() is meant to find it there.
    if (ExecPVCFichaDlg(pFicha.release(), &bOtra, &nDir) == eFichaGuardada && pReceptor && nDir) {
        pReceptor->AddDir(nDir);
        pReceptor->SelectDir(nDir);
    }
}
