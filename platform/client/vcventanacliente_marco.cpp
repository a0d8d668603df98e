/*
 * Builds the main window from the frame stored in the application's box, or with default menus if
 * there is none. The constructor connects actions, branches and messages; Abre then creates the
 * frame's control, lets PonMarco add menus, docks and the first form, restores the saved layout
 * and shows the window. Actions from menus and toolbars meet in one group, whose signal runs them.
 * Changes of views are passed on to the frame's control by AvisaMarco. The maps of docks, toolbars
 * and their contents share the dock's identifier as key.
 */
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "catalogue/frames/dock.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/frames/marco.h"
#include "catalogue/processes/eventoconnect.h"
#include "controls/vcpvcontrollista.h"
#include "model/values/vcdato.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "records/vcmainsucursalrundata.h"
#include "session/cestas.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/menus/menusmap.h"
#include "shell/menus/vcrunaction.h"
#include "shell/windows/vcsettingsmainwindow.h"
#include "tools/baskets/vccestadock.h"
#include "vccontrolmarco.h"
#include "vcventanacliente.h"
#include <QActionGroup>
#include <QApplication>
#include <QDockWidget>
#include <QMenuBar>
#include <QScreen>
#include <QStatusBar>
#include <QToolBar>

VCVentanaCliente::VCVentanaCliente(VCMainSucursalRunApp *pRaiz)
    : VCMainWindowDezAzodaz(QStringLiteral("Pellow"))
    , m_pRaiz(pRaiz)
    , m_pGrupoActions(new QActionGroup(this))
{
    // Actions are grouped only to share one signal. An exclusive group would uncheck one checkable
    // entry when another is checked.
    m_pGrupoActions->setExclusive(false);
    // Runs actions later (ConectaDespues), because a command may close the menu or toolbar with its entry.
    VCEsperaServidor::ConectaDespues(m_pGrupoActions, &QActionGroup::triggered, this, [this](QAction *pAction) {
        if (QWidget *pLista = QApplication::activePopupWidget())
            pLista->close();                              // the list of a field, which would keep the keyboard from a new view
        // An action in the group must carry its map object in data(). For other contents value()
        // gives a null pointer.
        RunAction(pAction->data().value<VCMapObjeto const *>());
    });
    const QList<VCMainSucursalRunData *> datos = GetGestorSucursalesRun()->GetSucursalesDatos();
    for (VCMainSucursalRunData *pDatos : datos)
        connect(pDatos, &VCMainSucursalRunData::refrescoVariableGlobal, this, &VCVentanaCliente::OnRefrescoVariableGlobal);
    // Connects all branches: the one that has run a transaction emits the signal, and processes without
    // data run on the branch of the application.
    const QList<VCMainSucursalRun *> sucursales = GetGestorSucursalesRun()->GetSucursales();
    for (VCMainSucursalRun *pSucursal : sucursales)
        connect(pSucursal, &VCMainSucursalRun::refrescoCache, this, &VCVentanaCliente::OnRefrescoCache);
    statusBar();
    // The slot is named as text, so a change of its name or parameters isn't noticed when
    // compiling. The queued connection runs it later from the event loop, not inside the call that
    // sends the message.
    GetGestorMensajes()->ConnectOutput(VCGestorMensajes::Salida2 | VCGestorMensajes::SalidaErrorLog, this, SLOT(OnNoticia(QString,int)),
                                       Qt::QueuedConnection);
    connect(pRaiz, &VCMainSucursalRun::contactoCambiado, this, [this](bool bContacto) {
        statusBar()->showMessage(bContacto ? QString() : tr("El servidor %1 no responde").arg(m_pRaiz->m_szServidor));
        if (bContacto)
            OnRefrescoCache();                            // reads the rows and totals that couldn't be read before
    }, Qt::QueuedConnection);
    PrestaMenus();
}

// Deletes the frame's control first, so that its handlers don't run while the window is destroyed.
VCVentanaCliente::~VCVentanaCliente()
{
    // exchange() clears the member before the control is deleted. If a view's signal arrives
    // meanwhile, AvisaMarco sees null and doesn't reach into a half-destroyed object.
    delete std::exchange(m_pMarco, nullptr);
}

// Returns false if the frame's PreInicializa refuses; the window is then neither filled nor shown.
// Otherwise the order matters: the window's mode is set before views are added, and Inicializa
// runs when menus, docks and layout are in place.
bool VCVentanaCliente::Abre()
{
    VCMapCaja const *pCaja = GetEstibador()->GetCaja(m_pRaiz->GetInstancia()->m_szCaja);
    VCMapObjeto const *pMarco = pCaja->GetObjeto(EMITipoMapObjeto::Marco, VCIdentificadorPrimario("AUTOEXEC"));
    if (pMarco) {
        m_pMarco = new VCControlMarco(m_pRaiz, pMarco, this);
        AtiendeControl(m_pMarco);
        Init(GetModoArranqueMarco(pMarco));
        if (!m_pMarco->PreInicializa())
            return false;
    }
    PonMarco(pMarco);
    menuBar()->addMenu(CreaMenuHerramientas());
    // Must follow PonMarco, because a saved state is applied to toolbars and docks found by their
    // object names. Those created later would miss it.
    CargaDisposicion();
    if (m_pMarco)
        m_pMarco->Inicializa();
    show();
    return true;
}

// Settings group for toolbars and docks: each user has his own for each application. Position
// and size of the window are the same for all.
QString VCVentanaCliente::GetGrupoDisposicion() const
{
    return QStringLiteral("Layouts/%1/%2").arg(m_pRaiz->GetInstancia()->m_id.GetTexto(), m_pRaiz->m_szUsuario);
}

void VCVentanaCliente::CargaDisposicion()
{
    using S = VCSettingsMainWindow;
    // Takes 1100 x 700, but no more than 92% of the free screen. With 1024 x 768 available the
    // limit is 942 x 707, so the window gets 942 x 700.
    resize(QSize(1100, 700).boundedTo(screen()->availableSize() * 0.92));        // also the size after a maximised window is restored
    LoadSettings(S::ePosicion | S::eSize);
    S(GetGrupoDisposicion()).LoadSettings(this, S::eEstado, false);
}

void VCVentanaCliente::GuardaDisposicion() const
{
    using S = VCSettingsMainWindow;
    // Must use the same groups and flags as CargaDisposicion, or the values saved here won't be
    // found at the next start.
    SaveSettings(S::ePosicion | S::eSize);
    S(GetGrupoDisposicion()).SaveSettings(this, S::eEstado);
}

bool VCVentanaCliente::AvisaMarco(EMISignalEventoConnect eSignal)
{
    // A window without a frame counts as agreement, so callers that ask for permission get true.
    // The three view handlers below ignore the result.
    return !m_pMarco || m_pMarco->Avisa(eSignal);
}

void VCVentanaCliente::onChangedView(VCViewDezAzodaz *) { AvisaMarco(EMISignalEventoConnect::VistaActivada); }
void VCVentanaCliente::onAddedView(VCViewDezAzodaz *) { AvisaMarco(EMISignalEventoConnect::VistaAnadida); }
void VCVentanaCliente::onPostCloseView() { AvisaMarco(EMISignalEventoConnect::VistaCerrada); }

void VCVentanaCliente::ConectaActions()
{
    for (QAction *pAction : qAsConst(m_actions))
        m_pGrupoActions->addAction(pAction);              // no effect if it is already in the group
}

void VCVentanaCliente::PonMarco(VCMapObjeto const *pMarco)
{
    setWindowTitle(m_pRaiz->GetInstancia()->m_szNombre);
    // Abre has no control to create in this case, so m_pMarco stays null and the function must
    // return before it is dereferenced below.
    if (!pMarco) {
        Init(EMIModoArranqueMarco::Tab);
        menuBar()->addMenu(createMenuVer());
        menuBar()->addMenu(createMenuVentana());
        return;
    }
    VCProcesador &proceso = *m_pMarco->GetProcesadorInterno();
    if (!GetTituloMarco(pMarco).IsEmpty())
        setWindowTitle(proceso.CalcularFormula(GetTituloMarco(pMarco)).GetTexto());
    QIcon icono = windowIcon();
    GetIconoMarco(pMarco, icono);
    setWindowIcon(icono);
    QApplication::setWindowIcon(icono);                   // also for dialogs

    if (VCMapObjeto const *pMenu = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, GetMenuMarco(pMarco))) {
        QList<VCMapObjeto const *> aVisitados;
        // Only the entries of the menu are placed in the bar, not the menu itself, so its submenus
        // become the top-level menus.
        const QList<QAction *> entradas = createMenu(pMenu, this, aVisitados)->actions();
        menuBar()->addActions(entradas);
        for (QAction *pEntrada : entradas)
            pEntrada->setIcon(QIcon());                   // a menu bar would show the icon instead of the text
    }
    if (auto const *pDocks = pMarco->GetSublista(EMITipoMapObjeto::Dock)) {
        for (VCMapObjeto const *pDock : *pDocks) {
            PonDock(pDock);
            VCFormula const &visible = GetCondicionVisibleDock(pDock);
            // A dock without a condition keeps its default visibility. With one, zero hides it and
            // other values show it; this is calculated once, here. For a dock window the
            // surrounding QDockWidget is switched, since hiding just the content would leave an
            // empty frame.
            if (QWidget *pWidget = m_mapVistasDock.value(pDock->GetIdentificador()); pWidget && !visible.IsEmpty()) {
                QDockWidget *pMarcoDock = m_mapDocks.value(pDock->GetIdentificador());
                (pMarcoDock ? pMarcoDock : pWidget)->setVisible(!proceso.CalcularFormula(visible).GetValor().IsZero());
            }
        }
    }
    // Comes after the docks, because createToolbar is given m_actions too. Actions added to that
    // list later need another call before they react.
    ConectaActions();
    VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioMarco(pMarco));
    // The frame stores one identifier for either kind of form, so the QML form is tried only when
    // no ordinary form has it.
    if (!pFormulario)
        pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::FormularioQML, GetFormularioMarco(pMarco));
    if (pFormulario)
        addNewViewPVC(new VCProcesadorSinOrigenClient(m_pRaiz, pFormulario), nullptr);
}

// Creates the widget of a dock for a form or a basket. Also returns the control in it. Both are null if this fails.
static std::pair<QWidget *, VCPVControl *> CreaContenidoDeDock(VCMainSucursalRunApp *pRaiz, VCMapObjeto const *pObjeto)
{
    if (pObjeto->GetTipo() != EMITipoMapObjeto::Cesta) {
        VCPVControl *pControl = VCPVControl::CrearPVC(new VCProcesadorSinOrigenClient(pRaiz, pObjeto), false, nullptr, nullptr);
        return {pControl, pControl};
    }
    auto pCesta = std::make_unique<VCCestaDock>();
    VCMainSucursalRunApp *pSucursal = GetSucursalDeCesta(pObjeto);
    // The smart pointer deletes the basket if it has no branch or can't be initialised. It is
    // released only when the widget is returned to the caller.
    if (!pSucursal || !pCesta->Init(pObjeto, pSucursal))
        return {};
    VCPVControl *pControl = pCesta->GetPVControl();
    return {pCesta.release(), pControl};
}

// Places a dock in one of three ways: a toolbar object as a real toolbar, other content inside a
// toolbar, or other content in a dock window. If the object or its control is missing, nothing is
// added to the maps.
void VCVentanaCliente::PonDock(VCMapObjeto const *pDock)
{
    static constexpr Qt::ToolBarArea aZonasToolbar[] = {Qt::TopToolBarArea, Qt::BottomToolBarArea, Qt::LeftToolBarArea, Qt::RightToolBarArea};
    static constexpr Qt::DockWidgetArea aZonasDock[] = {Qt::TopDockWidgetArea, Qt::BottomDockWidgetArea, Qt::LeftDockWidgetArea, Qt::RightDockWidgetArea};
    // Both arrays list the areas in the same order, so one index serves for both. The mask keeps
    // it from 0 to 3: position 2 is the left side, and 5 would give 1, the bottom.
    const size_t nZona = size_t(GetPosicionDock(pDock)) & 3;
    const VCIdentificadorPrimario &id = pDock->GetIdentificador();
    VCMapObjeto const *pObjeto = GetIdObjetoDock(pDock).GetMapObjeto();
    if (!pObjeto)
        return;
    const bool bToolbar = pObjeto->GetTipo() == EMITipoMapObjeto::Toolbar;
    QToolBar *pBarra = nullptr;
    if (bToolbar) {
        pBarra = createToolbar(pObjeto, this, m_actions);
        m_mapVistasDock.insert(id, pBarra);
    } else {
        const auto [pWidget, pControl] = CreaContenidoDeDock(m_pRaiz, pObjeto);
        if (!pControl)
            return;
        AtiendeControl(pControl);
        // The map holds the inner control, which for a basket is not the widget that is placed in
        // the window.
        m_mapVistasDock.insert(id, pControl);
        if (GetTipoWidgetDock(pDock) == EMITiposWidgetDock::Toolbar) {
            pBarra = new QToolBar(pObjeto->GetNombre(), this);
            pBarra->addWidget(pWidget);
        } else {
            auto *pMarco = new QDockWidget(pObjeto->GetNombre(), this);
            // The layout is saved under this name, so it must be unique and the same at each
            // start. It is built from the dock's identifier, not from the visible title, which may
            // be repeated.
            pMarco->setObjectName(QStringLiteral("DOCK_%1").arg(id.GetTexto()));
            pMarco->setWidget(pWidget);
            addDockWidget(aZonasDock[nZona], pMarco);
            m_mapDocks.insert(id, pMarco);
            return;
        }
    }
    pBarra->setObjectName(QStringLiteral("TOOL_%1").arg(id.GetTexto()));
    // With Anadir the break starts a new row or column in that area. Otherwise the toolbar
    // continues the current one.
    if (GetModoAparcamientoDock(pDock) == EMIModoAparcamientoDock::Anadir)
        addToolBarBreak(aZonasToolbar[nZona]);
    addToolBar(aZonasToolbar[nZona], pBarra);
    m_mapToolbars.insert(id, pBarra);
}
