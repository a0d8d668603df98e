/*
 * Builds the debugger's window once, in the constructor, and keeps its layout and its two logs.
 * The instruction tree goes in the centre, the commands in a tool bar and the panels in tabbed
 * docks below. Each widget is wired to the slots that handle stops, commands and inspection, so
 * most later work is only a reaction to signals. The saved layout is applied last, because it can
 * only be given to bars and docks that already exist. The logs take messages at any time, not just
 * during a stop.
 */
#include "vcdebuggerprocesos.h"
#include "editviews/processes/vcdebugvariablesmodel.h"
#include "editviews/processes/vcinstruccionestreeview.h"
#include "model/vcgestormensajes.h"
#include "processes/vcgestorprocesadores.h"
#include "processes/vcprocesador.h"
#include "shell/editors/vctextedit.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/acciones.h"
#include "shell/windows/vcsettingsmainwindow.h"
#include "vcdebugdetalle.h"
#include "vcdebuginstruccionesmodel.h"
#include <QBoxLayout>
#include <QDockWidget>
#include <QHeaderView>
#include <QLabel>
#include <QMenu>
#include <QSplitter>
#include <QTextEdit>
#include <QToolBar>

VCDebuggerProcesos::VCDebuggerProcesos(QWidget *pParent, Qt::WindowFlags flags) : QMainWindow(pParent, flags)
{
    setWindowTitle(tr("Korlan Mirrin"));
    setTabShape(QTabWidget::Triangular);
    // CustomizeWindowHint is what makes Qt respect the missing close button; the other hints then
    // have to be asked for one by one.
    setWindowFlags((windowFlags() & ~Qt::WindowCloseButtonHint) | Qt::CustomizeWindowHint | Qt::WindowTitleHint
                   | Qt::WindowSystemMenuHint | Qt::WindowMinMaxButtonsHint);
    // The methods below fill member pointers that have no initial value, so all three must run
    // before a signal can reach a slot that uses them.
    CreaCentro();
    CreateActionsAndToolBar();
    CreaDocks();
    // The process waits because the signal calls onStopDebug() directly, on the same thread. With
    // a queued connection the process would run on at once, and the stop would come too late.
    connect(GetGestorProcesadores(), &VCGestorProcesadores::signalStopDebug, this, &VCDebuggerProcesos::onStopDebug);
    connect(GetGestorProcesadores(), &VCGestorProcesadores::signalEndProcesoDebug, this, &VCDebuggerProcesos::onEndProcesoDebug);
    // The size for a user with no saved settings; LoadSettings() replaces it otherwise.
    resize(1000, 680);
    LoadSettings(VCSettingsMainWindow::eTodo);
}

void VCDebuggerProcesos::LoadSettings(unsigned short nFlags)
{
    // The name must be the same as in SaveSettings(), or the saved layout won't be found.
    const VCSettingsMainWindow ajustes(QStringLiteral("DebuggerProcesos"));
    ajustes.LoadSettings(this, nFlags, false);
    // Only remembered here: EsperaComando() decides with it how to show the window, which must
    // stay hidden until a process stops.
    m_bMaximizado = ajustes.GetMaximized();
}

void VCDebuggerProcesos::SaveSettings(unsigned short nFlags)
{
    VCSettingsMainWindow(QStringLiteral("DebuggerProcesos")).SaveSettings(this, nFlags);
}

void VCDebuggerProcesos::CreaCentro()
{
    m_pLabelIcono = new QLabel;
    m_pLabelProceso = new QLabel;
    // Otherwise the label could take a descriptor with tags in it as rich text and not show it as
    // written.
    m_pLabelProceso->setTextFormat(Qt::PlainText);
    QFont negrita = m_pLabelProceso->font();
    negrita.setBold(true);
    m_pLabelProceso->setFont(negrita);

    m_pModeloInstrucciones = new VCDebugInstruccionesModel(this);
    m_pViewInstrucciones = new VCInstruccionesTreeView;
    m_pViewInstrucciones->setModel(m_pModeloInstrucciones);
    // Several lines can be selected at once so that onActivaInstruccionToggle() can switch them
    // together. The other commands look at the current row alone.
    m_pViewInstrucciones->setSelectionMode(QAbstractItemView::ExtendedSelection);
    m_pViewInstrucciones->setRootIsDecorated(false);
    m_pViewInstrucciones->SetColumnasMargen({VCDebugInstruccionesModel::eColEstado, VCDebugInstruccionesModel::eColPunto});
    connect(m_pViewInstrucciones, &QAbstractItemView::clicked, this, &VCDebuggerProcesos::onClickedInstruccion);
    // The selection model is made by setModel(), so this connection has to come after it. A later
    // setModel() with another model would bring a new selection model and leave this connection
    // behind.
    connect(m_pViewInstrucciones->selectionModel(), &QItemSelectionModel::currentRowChanged, this,
            &VCDebuggerProcesos::onCurrentInstruccionChanged);

    auto *pTitulo = new QHBoxLayout;
    pTitulo->setContentsMargins(6, 0, 6, 0);
    pTitulo->addWidget(m_pLabelIcono);
    pTitulo->addWidget(m_pLabelProceso);
    pTitulo->addStretch(10);
    setCentralWidget(new QWidget);
    // The labels and the tree were created without a parent. The layout gives them to the central
    // widget, which deletes them.
    auto *pLayout = new QVBoxLayout(centralWidget());
    pLayout->setContentsMargins(0, 6, 0, 0);
    pLayout->addLayout(pTitulo);
    pLayout->addWidget(m_pViewInstrucciones);
    m_pViewInstrucciones->setFocus();
}

// --- Commands ----------------------------------------------------------------------------------------------------------

void VCDebuggerProcesos::CreateActionsAndToolBar()
{
    using D = VCDebuggerProcesos;
    using R = VCGestorRecursos;
    m_pToolBar = addToolBar(tr("Comandos"));
    // The saved layout finds bars and docks by their object names, so changing one loses its saved
    // position.
    m_pToolBar->setObjectName(QStringLiteral("DEBUGCOMANDOS"));
    m_pToolBar->setIconSize(QSize(16, 16));
    // Adds a button whose slot is a method of this window. A key of 0 means no shortcut, and the
    // returned action is kept only where its state changes later.
    const auto anade = [this](QString const &szTexto, R::EIdIcono eIcono, void (D::*pSlot)(), int nTeclas = 0) {
        QAction *pAction = m_pToolBar->addAction(GetGestorRecursos()->GetIcono(eIcono), szTexto, this, pSlot);
        // The shortcut works only while this window is active, so the same keys stay free for the
        // rest of the program.
        if (nTeclas)
            SetShortcutToAction(pAction, nTeclas, Qt::WindowShortcut, true);
        return pAction;
    };
    anade(tr("Continuar"), R::td_depurar, &D::onRunContinuar, Qt::Key_F5);
    anade(tr("Paso a paso entrando en subniveles"), R::td_pasosubniveles, &D::onStepInto, Qt::Key_F11);
    anade(tr("Paso a paso saltando subniveles"), R::td_saltosubniveles, &D::onStepOver, Qt::Key_F10);
    m_pActEjecutarHastaSeleccionada = anade(tr("Ejecutar hasta la seleccionada"), R::td_hastaseleccionada, &D::onRunToCursor,
                                            Qt::CTRL + Qt::Key_F10);
    m_pActEntrarOtroProceso = anade(tr("Entrar en otro proceso"), R::td_otroproceso, &D::onRunToNewProceso);
    m_pActSalirProceso = anade(tr("Salir del proceso"), R::tg_salir, &D::onRunExitProceso);
    m_pToolBar->addSeparator();
    m_pActConmutarPunto = anade(tr("Conmutar punto de interrupción"), R::td_conmutarpunto, &D::onBreakPointToggle, Qt::Key_F9);
    m_pActQuitarPuntos = anade(tr("Quitar todos los puntos de interrupción"), R::td_borrartodospuntos, &D::onBreakPointRemoveAll);
    anade(tr("Activar/Desactivar línea"), R::tl_comentar, &D::onActivaInstruccionToggle);
    m_pToolBar->addSeparator();
    anade(tr("Limpiar ventana Error Log"), R::td_limpiarerrores, &D::onClearErrorLog);
    anade(tr("Limpiar ventana Debug Output"), R::td_limpiardebug, &D::onClearDebugOutput);
    // These four depend on where the process is stopped or on the current line. onStopDebug() and
    // onCurrentInstruccionChanged() enable them when they make sense.
    for (QAction *pAction : {m_pActEjecutarHastaSeleccionada, m_pActEntrarOtroProceso, m_pActSalirProceso, m_pActConmutarPunto})
        pAction->setEnabled(false);
}

// Removes the tool bar from the menu: if it were hidden, the user couldn't continue a stopped process.
QMenu *VCDebuggerProcesos::createPopupMenu()
{
    QMenu *pMenu = QMainWindow::createPopupMenu();
    // The action belongs to the tool bar, so this takes it out of the menu without deleting it.
    // The menu can't be null here because the window has a tool bar and docks.
    pMenu->removeAction(m_pToolBar->toggleViewAction());
    return pMenu;
}

// --- Docks -------------------------------------------------------------------------------------------------------------

template <typename Arbol> static Arbol *ArbolDeDebug(Arbol *pArbol)
{
    // Common look of the debugger's trees. Returns its argument with its own type, so callers can
    // create and set up a tree in one expression.
    pArbol->setFrameShape(QFrame::NoFrame);
    pArbol->setRootIsDecorated(false);
    pArbol->setUniformRowHeights(true);
    // The header must already have a column 0. A QTreeWidget starts with one, but another view
    // needs its model first, which is why VistaDeVariablesDebug() calls setModel() before this
    // function.
    pArbol->header()->setSectionResizeMode(0, QHeaderView::ResizeToContents);
    return pArbol;
}

static VCTreeView *VistaDeVariablesDebug(VCDebugVariablesModel *pModel)
{
    auto *pVista = new VCTreeView;
    pVista->setModel(pModel);
    pVista->setColumnWidth(VCDebugVariablesModel::eColNombre, 2 * pVista->header()->defaultSectionSize());
    return ArbolDeDebug(pVista);
}

static QTextEdit *TextoDeDebug()
{
    auto *pTexto = new VCTextEdit;
    pTexto->setFrameShape(QFrame::NoFrame);
    pTexto->setReadOnly(true);
    // The logs are written by code, which read-only mode doesn't prevent. With undo enabled, each
    // message would also be kept as a step that nobody can use.
    pTexto->setUndoRedoEnabled(false);
    return pTexto;
}

QWidget *VCDebuggerProcesos::CreaPanel(Panel &panel, QStringList const &aszCabeceras, void (VCDebuggerProcesos::*pAlElegir)())
{
    panel.pLista = ArbolDeDebug(new QTreeWidget);
    panel.pLista->setHeaderLabels(aszCabeceras);
    // The stack passes no headers and so shows none; its rows have just one text.
    panel.pLista->setHeaderHidden(aszCabeceras.isEmpty());
    panel.pDetalle = new VCDebugDetalle;
    // The signal also comes when code selects a row, and the methods that fill the lists count on
    // that to show the details.
    connect(panel.pLista, &QTreeWidget::itemSelectionChanged, this, pAlElegir);
    auto *pSplitter = new QSplitter;
    pSplitter->addWidget(panel.pLista);
    pSplitter->addWidget(panel.pDetalle);
    // Extra width is shared 1 to 2: of 300 more pixels, the list gets 100 and the details 200.
    pSplitter->setStretchFactor(0, 1);
    pSplitter->setStretchFactor(1, 2);
    // The splitter has no parent yet. The dock that receives it becomes its owner, and with it the
    // owner of the list and the details.
    return pSplitter;
}

void VCDebuggerProcesos::CreaDocks()
{
    using D = VCDebuggerProcesos;
    m_pTreeTransaccion = ArbolDeDebug(new QTreeWidget);
    m_pTreeTransaccion->setColumnCount(2);
    m_pTreeTransaccion->setHeaderHidden(true);
    // The models are children of the window because a view doesn't own its model.
    m_pModeloVariablesGlobales = new VCDebugVariablesModel(this);
    m_pModeloVariablesLocales = new VCDebugVariablesModel(this);
    m_pViewVariablesGlobales = VistaDeVariablesDebug(m_pModeloVariablesGlobales);
    m_pViewVariablesLocales = VistaDeVariablesDebug(m_pModeloVariablesLocales);
    m_pTextErrorLog = CreaErrorLog();
    m_pTextDebugOutput = TextoDeDebug();

    QDockWidget *pAnterior = nullptr;
    // Puts each new dock as a tab on the one before: "Transacción" goes on "Stack", the next on
    // "Transacción", and so on, so that all of them share one area at the bottom. The assignment
    // in the return keeps the new dock for the next call.
    const auto anade = [&](QString const &szTitulo, char const *pszNombre, QWidget *pWidget) {
        auto *pDock = new QDockWidget(szTitulo, this);
        pDock->setObjectName(QLatin1String(pszNombre));
        pDock->setWidget(pWidget);
        addDockWidget(Qt::BottomDockWidgetArea, pDock);
        if (pAnterior)
            tabifyDockWidget(pAnterior, pDock);
        return pAnterior = pDock;
    };
    anade(tr("Stack"), "DEBUGSTACK", CreaPanel(m_stack, {}, &D::onCurrentStackChanged));
    anade(tr("Transacción"), "DEBUGTRANS", m_pTreeTransaccion);
    QDockWidget const *pGlobales = anade(tr("Variables globales"), "DEBUGVARGLOB", m_pViewVariablesGlobales);
    QDockWidget *pLocales = anade(tr("Variables locales"), "DEBUGVARLOC", m_pViewVariablesLocales);
    anade(tr("Fichas en memoria"), "DEBUGMEMREG",
          CreaPanel(m_fichas, {tr("Identificador ficha"), tr("Tabla")}, &D::onCurrentFichaMemoriaChanged));
    anade(tr("Objetos en memoria"), "DEBUGOBJETOS", CreaPanel(m_objetos, {tr("Identificador"), tr("Objeto")}, &D::onCurrentObjetoChanged));
    anade(tr("Error Log"), "DEBUGERRORLOG", m_pTextErrorLog);
    anade(tr("Debug Output"), "DEBUGOUTPUT", m_pTextDebugOutput);
    // The local variables are the tab in front by default. The global ones stay behind, so they
    // cost no requests until the user opens them.
    pLocales->raise();
    resizeDocks({pLocales}, {300}, Qt::Vertical);
    // The signal also comes when the dock's tab is chosen or covered, not only when the dock is
    // opened or closed. Since the dock shows again with the window at each stop, the variables are
    // read anew if its tab is in front.
    connect(pGlobales, &QDockWidget::visibilityChanged, this, [this](bool bVisible) {
        if (bVisible)
            ResetVariablesGlobales();
    });
}

// --- Logs --------------------------------------------------------------------------------------------------------------

// Icons for the kinds of messages. All other kinds have the first one.
static constexpr std::pair<char const *, QStyle::StandardPixmap> aIconosErrorLog[] = {
    {"ico://info.png", QStyle::SP_MessageBoxInformation},
    {"ico://warning.png", QStyle::SP_MessageBoxWarning},
    {"ico://critical.png", QStyle::SP_MessageBoxCritical},
};

QTextEdit *VCDebuggerProcesos::CreaErrorLog()
{
    // Assigned here and not only by the caller, because onClearErrorLog() works on the member.
    m_pTextErrorLog = TextoDeDebug();
    // An icon is up to 16 pixels wide, so the tab after it takes the text to pixel 20 in each
    // message.
    m_pTextErrorLog->setTabStopDistance(20);
    onClearErrorLog();
    return m_pTextErrorLog;
}

// Clearing the text also removes the icons from the document, so they are added again.
void VCDebuggerProcesos::onClearErrorLog()
{
    m_pTextErrorLog->clear();
    for (auto const &[pszNombre, eIcono] : aIconosErrorLog) {
        // The name is only a key inside the document, and no file is read. showMessageError()
        // inserts the image by the same name.
        m_pTextErrorLog->document()->addResource(QTextDocument::ImageResource, QUrl(QLatin1String(pszNombre)),
                                                 style()->standardIcon(eIcono, nullptr, this).pixmap(16));
    }
}

void VCDebuggerProcesos::showMessageError(QString const &szTexto, int nTipo)
{
    // This is a copy, so moving it to the end leaves the user's own cursor and selection where
    // they are.
    QTextCursor cursor = m_pTextErrorLog->textCursor();
    const bool bAlFinal = cursor.atEnd();
    cursor.movePosition(QTextCursor::End);
    // Aviso and Critico are used directly as positions in aIconosErrorLog, so their values and the
    // order of the array must match. Any other kind uses position 0.
    cursor.insertImage(QLatin1String(aIconosErrorLog[nTipo == VCGestorMensajes::Aviso || nTipo == VCGestorMensajes::Critico ? nTipo : 0].first));
    cursor.insertText(QLatin1Char('\t') + szTexto + QLatin1Char('\n'));
    // If the user's cursor was at the end, the new text has pushed it along, and the view follows
    // the log. If the user has clicked on an older message, the view stays there.
    if (bAlFinal)
        m_pTextErrorLog->ensureCursorVisible();
}

void VCDebuggerProcesos::showDebugOutput(QString const &szTexto)
{
    // append() starts a new paragraph, so the text needs no line break at its end. It scrolls down
    // only if the view was already at the bottom.
    m_pTextDebugOutput->append(szTexto);
}

void VCDebuggerProcesos::onClearDebugOutput()
{
    // No icons have to be added again here, since this log holds no images of its own.
    m_pTextDebugOutput->clear();
}
