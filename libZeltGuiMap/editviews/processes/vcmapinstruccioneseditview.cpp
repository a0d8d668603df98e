/*
 * Joins a tree of instruction lines to a panel that edits the current one; both work on the same
 * model, so a change made in either shows in the other. Commands that alter lines first ask
 * EmpiezaCambio(), and the changes to lines are recorded on the undo stack that the view shares
 * with its model. MuestraActual() brings the panel and the actions into step with the current
 * line. Breakpoints take another path: they need only EsEditable() and end in OnMarcasCambiadas().
 */
#include "vcmapinstruccioneseditview.h"
#include "ayudacomando.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/instruccion.h"
#include "editviews/base/vcundocommandmo.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "listadoproceso.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcaction.h"
#include "vcinstruccionestreeview.h"
#include "vcmapinstruccioneditor.h"
#include "vcmapinstruccionesmodel.h"
#include "web/estiloayuda.h"
#include "web/vcwebview.h"
#include <QApplication>
#include <QDockWidget>
#include <QKeyEvent>
#include <QScrollArea>

VCMapInstruccionesEditView::VCMapInstruccionesEditView(VCMapObjeto *pMapObjeto, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoTreeEditView(pMapObjeto, new VCInstruccionesTreeView, new VCMapInstruccionesModel, pParent, flags)
{
    // Needed before the first edit: the model's setData() refuses every change while its stack is
    // null.
    GetModel()->m_pUndoStack = m_pUndoStack;
    m_pTreeView->setSelectionMode(QAbstractItemView::ExtendedSelection);
    m_pTreeView->setMinimumHeight(10 * fontMetrics().height());              // in a low window the dock shrinks instead
    m_pTreeView->setItemDelegate(new VCMapInstruccionesDelegate(m_pTreeView));
    static_cast<VCInstruccionesTreeView *>(m_pTreeView)->SetColumnasMargen({VCMapInstruccionesModel::eColPunto});
    connect(GetModel(), &QAbstractItemModel::dataChanged, this, &VCMapInstruccionesEditView::OnModelDataChanged);
    connect(m_pTreeView, &QAbstractItemView::clicked, this, &VCMapInstruccionesEditView::onClickedInstruccion);
    // The tree and the widgets of the panel share this view as event filter, which lets Return
    // jump in both directions.
    m_pTreeView->installEventFilter(this);
    // MuestraActual() uses the panel, the docks and the line actions without testing them, so all
    // of them are created before Reset() and the first selection.
    CreaDocks();
    CreaToolbar(tr("Instrucciones"), "TbarInstrucciones");
    CreaAccionesDeLineas();
    CreaOtrasAcciones();
    Reset();
    SelectMapObjeto(GetModel()->GetInstruccion(GetModel()->index(0, 0)));
}

VCMapInstruccionesModel *VCMapInstruccionesEditView::GetModel() const
{
    // The cast holds because the constructor hands a VCMapInstruccionesModel to the base class.
    return static_cast<VCMapInstruccionesModel *>(m_pModeloObjetos);
}

QModelIndex VCMapInstruccionesEditView::GetLineaActual() const
{
    // Column 0 stands for the line, whichever of its cells is current. Without a current cell the
    // result is an invalid index, whose row is -1.
    return m_pTreeView->currentIndex().siblingAtColumn(0);
}

void VCMapInstruccionesEditView::OnViewCreated()
{
    VCMapObjetoTreeEditView::OnViewCreated();
    // Comes after the base call, so that the help starts closed whatever state that call leaves
    // the dock in.
    m_pDockAyuda->close();
}

// --- Docks and actions ---------------------------------------------------------------------------------------------------

namespace {
// Makes the dock initially high enough for four parameters.
struct ScrollDeParametros : QScrollArea
{
    // Scales with the font: a line height of 15 pixels gives a hint of 450 x 240.
    QSize sizeHint() const override { return QSize(30, 16) * fontMetrics().height(); }
};
}

void VCMapInstruccionesEditView::CreaDocks()
{
    m_pEditor = new VCMapInstruccionEditor(Qt::Vertical);
    m_pEditor->SetModel(GetModel());
    m_pEditor->SetFiltroTeclas(this);
    connect(m_pEditor, &VCMapInstruccionEditor::ayudaPedida, this, &VCMapInstruccionesEditView::onVerAyuda);
    auto *pScroll = new ScrollDeParametros;
    pScroll->setFrameShape(QFrame::NoFrame);
    pScroll->setFocusPolicy(Qt::ClickFocus);
    // Lets the panel follow the width of the dock and grow or shrink when its parameter editors
    // are replaced.
    pScroll->setWidgetResizable(true);
    pScroll->setWidget(m_pEditor);
    // Scrolls to an editor that gets the focus by Tab while it is out of sight. pScroll is also
    // the context object, so the connection ends with it and the lambda can't use a deleted
    // pointer.
    connect(qApp, &QApplication::focusChanged, pScroll, [pScroll](QWidget *, QWidget *pFoco) {
        if (pFoco)
            pScroll->ensureWidgetVisible(pFoco, 0, 24);  // ignores widgets outside pScroll
    });

    const auto anade = [this](QString const &szTitulo, char const *pszNombre, Qt::DockWidgetArea eLado) {
        auto *pDock = new QDockWidget(szTitulo, this);
        // QMainWindow::saveState() and restoreState() recognise a dock by its object name. It must
        // therefore be unique and, unlike the title, untranslated; a saved layout no longer finds
        // a renamed dock.
        pDock->setObjectName(QLatin1String(pszNombre));
        addDockWidget(eLado, pDock);
        return pDock;
    };
    m_pDockInstruccion = anade(tr("Instrucción"), "DockInstruccion", Qt::BottomDockWidgetArea);
    m_pDockInstruccion->setWidget(pScroll);
    m_pDockAyuda = anade(tr("Ayuda"), "DockAyuda", Qt::RightDockWidgetArea);
    m_pDockAyuda->hide();
}

static QIcon IconoDeLineas(VCGestorRecursos::EIdIcono eIcono)
{
    return GetGestorRecursos()->GetIcono(eIcono);
}

// The tool tip contains the first nEnTip keys.
static void PonTeclasDeLinea(QAction *pAction, QList<QKeySequence> const &teclas, QString szTip, int nEnTip)
{
    pAction->setShortcuts(teclas);
    // The keys work only while a widget that holds the action has the focus, so they don't get in
    // the way of typing in other widgets.
    pAction->setShortcutContext(Qt::WidgetShortcut);
    // Each arg() fills the lowest placeholder left, so nEnTip must match the placeholders in szTip
    // and not exceed the number of keys. Insertar línea has five keys but shows two: %1 becomes
    // Key_Insert and %2 Shift with Key_Enter.
    for (int i = 0; i < nEnTip; i++)
        szTip = szTip.arg(teclas.at(i).toString(QKeySequence::NativeText));
    pAction->setToolTip(szTip);
}

void VCMapInstruccionesEditView::CreaAccionesDeLineas()
{
    using R = VCGestorRecursos;
    m_pActAnadir = AddAccion(IconoDeLineas(R::tl_add), tr("Añadir línea"), [this] { OnNuevaInstruccion(); });
    // Key_Enter is the key of the numeric keypad and Key_Return the one of the main block, so both
    // are listed for the same gesture.
    PonTeclasDeLinea(m_pActAnadir, {Qt::CTRL + Qt::Key_Enter, Qt::CTRL + Qt::Key_Return, QKeySequence::New},
                     tr("Añadir línea (%1, %2, %3)"), 3);
    m_pActInsertar = AddAccion(IconoDeLineas(R::tl_insert), tr("Insertar línea"), [this] { OnInsertaInstruccion(); });
    PonTeclasDeLinea(m_pActInsertar, {Qt::Key_Insert, Qt::SHIFT + Qt::Key_Enter, Qt::SHIFT + Qt::Key_Return,
                                      Qt::META + Qt::Key_Return, Qt::META + Qt::Key_O}, tr("Insertar línea (%1 ó %2)"), 2);
    m_pActBorrar = AddAccion(IconoDeLineas(R::tl_delete), tr("Borrar línea"), [this] { OnDeleteObjetoSelect(); });
    m_pActBorrar->SetShortcut(Qt::Key_Delete, Qt::WidgetShortcut, true);
    AddSeparador();
    m_pActActivar = AddAccion(IconoDeLineas(R::tl_comentar), tr("Activar/Desactivar línea"), [this] { OnActivaDesactivaInstruccion(); });
    m_pActActivar->SetShortcut(Qt::SHIFT + Qt::Key_F6, Qt::WidgetShortcut, true);
    AddSeparador();
}

void VCMapInstruccionesEditView::CreaOtrasAcciones()
{
    using R = VCGestorRecursos;
    AddAccion(IconoDeLineas(R::ta_expandirtodo), tr("Expandir todo el árbol"), [this] { m_pTreeView->expandAll(); });
    AddAccion(IconoDeLineas(R::ta_contraertodo), tr("Contraer todo el árbol"), [this] { m_pTreeView->collapseAll(); });
    m_pActExpandirRama = AddAccion(IconoDeLineas(R::ta_expandirrama), tr("Expandir rama"), [this] { OnExpandeRama(); });
    m_pActContraerRama = AddAccion(IconoDeLineas(R::ta_contraerrama), tr("Contraer rama"), [this] { OnContraeRama(); });
    AddSeparador();
    AddAccion(IconoDeLineas(R::ta_seleccionartodo), tr("Seleccionar todo"), [this] { m_pTreeView->selectAll(); })
        ->SetShortcut(QKeySequence::SelectAll, Qt::WidgetShortcut, true);
    AddSeparador();
    AddAccion(IconoDeLineas(R::tg_imprimir), tr("Imprimir"), [this] { onPrint(); });
    AddAccion(IconoDeLineas(R::tg_print_pdf), tr("Imprimir a fichero pdf"), [this] { onExportToPDF(); });
    AddSeparador();
    m_pActConmutarPunto = AddAccion(IconoDeLineas(R::td_conmutarpunto), tr("Conmutar punto de interrupción"),
                                    [this] { onBreakPointToggle(); });
    // Unlike the line actions it has the window as context, so F9 also works while a parameter
    // editor has the focus.
    m_pActConmutarPunto->SetShortcut(Qt::Key_F9, Qt::WindowShortcut, true);
    m_pActQuitarPuntos = AddAccion(IconoDeLineas(R::td_borrartodospuntos), tr("Eliminar todos los puntos de interrupción"),
                                   [this] { onBreakPointRemoveAll(); });
}

// Return moves the focus from the tree to the panel and back.
bool VCMapInstruccionesEditView::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    // Stays 0 for other events, which then fail the test below; the cast is valid only for key
    // events.
    const int nTecla = pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento)->key() : 0;
    auto *pWidget = qobject_cast<QWidget *>(pObjeto);
    // Qt offers an unhandled key press to the parent widgets too, and their filters run again.
    // hasFocus() limits the jump to the widget in which the key was pressed.
    if ((nTecla != Qt::Key_Return && nTecla != Qt::Key_Enter) || !pWidget || !pWidget->hasFocus())
        return false;
    if (pWidget == m_pTreeView) {
        // The user may have closed the dock, and a hidden panel can't take the focus.
        m_pDockInstruccion->show();
        m_pEditor->setFocus(Qt::OtherFocusReason);
    } else {
        m_pTreeView->setFocus(Qt::OtherFocusReason);
    }
    // Consumes the key, so that the widget that had the focus doesn't act on it as well.
    return true;
}

// --- The current line ----------------------------------------------------------------------------------------------------

void VCMapInstruccionesEditView::RotulaPanel(VCMapObjeto const *pInstr)
{
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = pInstr->GetOrigen(tabla);
    // The table is named only for Ficha and Lista; any other origin is shown as Ninguno.
    const QString szOrigen = eOrigen == EMIOrigenDeDatos::Ficha || eOrigen == EMIOrigenDeDatos::Lista
        ? tr("%1 de %2").arg(GetDescripcionOrigenDeDatos(eOrigen), tabla.ObtenerIDLegible())
        : GetDescripcionOrigenDeDatos(EMIOrigenDeDatos::Ninguno);
    m_pDockInstruccion->setWindowTitle(tr("Instrucción | Origen - ") + szOrigen);
}

void VCMapInstruccionesEditView::MuestraActual()
{
    VCMapObjeto const *pInstr = GetModel()->GetInstruccion(GetLineaActual());
    // bLinea is false without a line and also for automatic objects, which can't be edited,
    // deleted or deactivated here.
    const bool bEditable = EsEditable(), bLinea = pInstr && !pInstr->EsObjetoAuto();
    if (pInstr)
        RotulaPanel(pInstr);
    m_pEditor->SetCurrentModelIndex(GetLineaActual());
    // Must follow SetCurrentModelIndex(), which sets the enabled state by itself; this adds the
    // conditions of the view.
    m_pEditor->setEnabled(bLinea && bEditable);
    m_pActAnadir->setEnabled(bEditable);
    // Also enabled without a line, since OnInsertaInstruccion() then appends. On an automatic
    // object it is off, while adding stays possible.
    m_pActInsertar->setEnabled((bLinea || !pInstr) && bEditable);
    for (QAction *pAction : {m_pActBorrar, m_pActActivar, m_pActExpandirRama, m_pActContraerRama})
        pAction->setEnabled(bLinea && bEditable);
    m_pActConmutarPunto->setEnabled(bEditable);
    m_pActQuitarPuntos->setEnabled(bEditable && GetModel()->hasBreakPoints());
}

void VCMapInstruccionesEditView::OnModelDataChanged(QModelIndex const &celda)
{
    // A new command makes the model replace the children of the line, so the branch is expanded
    // again, and breakpoints may have gone with the old children. Parameter changes report other
    // columns: parameter 2 reports column 3 and then the text in column 0, and the tree stays as
    // it is.
    if (celda.column() == VCMapInstruccionesModel::eColComando) {
        m_pTreeView->expandWhithChilds(celda.siblingAtColumn(0));
        m_pActQuitarPuntos->setEnabled(GetModel()->hasBreakPoints());
    }
}

void VCMapInstruccionesEditView::OnExpandeRama()
{
    m_pTreeView->expandWhithChilds(GetLineaActual());
}

void VCMapInstruccionesEditView::OnContraeRama()
{
    m_pTreeView->collapse(GetLineaActual());
}

// --- Changes -------------------------------------------------------------------------------------------------------------

void VCMapInstruccionesEditView::NuevaLinea(QAction const *pAction, int nPosicion)
{
    // Tested before the undo command is created, so a refused change leaves no empty step.
    if (!EmpiezaCambio())
        return;
    // Has to be a named variable: the step covers what happens during its life, and a temporary
    // would end before the line is created.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, pAction));
    const QModelIndex actual = GetLineaActual();
    // With a current line the new one becomes its sibling in the same block; without one, as in an
    // empty process, it goes directly into the edited object.
    SelectMapObjeto(actual.isValid() ? GetModel()->NewInstruccionHermana(actual, nPosicion) : GetModel()->NewInstruccion());
}

void VCMapInstruccionesEditView::OnNuevaInstruccion()
{
    // -1 appends to the block of the current line, which isn't the same as adding right after that
    // line.
    NuevaLinea(m_pActAnadir, -1);
}

void VCMapInstruccionesEditView::OnInsertaInstruccion()
{
    // The new line takes the row of the current one: with row 2 current it becomes row 2 and the
    // old line moves to row 3. Without a current line row() is -1, which means append, so the undo
    // step gets the name of the add action.
    NuevaLinea(GetLineaActual().isValid() ? m_pActInsertar : m_pActAnadir, GetLineaActual().row());
}

void VCMapInstruccionesEditView::OnDeleteObjetoSelect()
{
    if (EmpiezaCambio())
        DeleteObjetos(GetSeleccionados(), m_pActBorrar);
}

void VCMapInstruccionesEditView::OnActivaDesactivaInstruccion()
{
    // The list is empty if the change is refused or if nothing is selected; either way no undo
    // step is made.
    const QList<VCMapObjeto *> lineas = EmpiezaCambio() ? GetSeleccionados() : QList<VCMapObjeto *>();
    if (lineas.isEmpty())
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, m_pActActivar));
    // Passes the present deactivated state as the new active state, so each line is inverted by
    // itself: of an active and an inactive line selected together, the first is switched off and
    // the second on.
    for (VCMapObjeto const *pLinea : lineas)
        GetModel()->ActivaInstruccion(GetIndex(pLinea), GetDesactivadaInstruccion(pLinea));
    OnMarcasCambiadas();
}

bool VCMapInstruccionesEditView::IsCopiarEnabled() const
{
    // Doesn't ask EsEditable(), so lines can be copied from a view that can't be edited.
    return m_pTreeView->selectionModel()->hasSelection();
}

bool VCMapInstruccionesEditView::IsPegarEnabled() const
{
    // Tests only the edited object as container; Pegar() looks at the block of the current line
    // first.
    return EsEditable() && GetPortaPapeles()->EsValidoParaContenedor(m_pMapObjeto, false);
}

void VCMapInstruccionesEditView::Copiar() const
{
    GetPortaPapeles()->CopiarFrom(GetSeleccionados());
}

void VCMapInstruccionesEditView::Cortar()
{
    // The lines are deleted only after the copy has succeeded, so a failed copy loses nothing.
    if (EmpiezaCambio() && GetPortaPapeles()->CopiarFrom(GetSeleccionados()))
        OnDeleteObjetoSelect();
}

// Pastes into the block of the current line, or into the edited object if the block can't
// contain the copied objects (variables).
void VCMapInstruccionesEditView::Pegar(bool bRenombrar)
{
    if (!EmpiezaCambio())
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, VCUndoCommandMO::ePegar));
    VCMapObjeto const *pActual = GetModel()->GetInstruccion(GetLineaActual());
    QList<VCMapObjeto *> pegados;
    // pActual is null without a current line, and then the edited object receives the paste as
    // well.
    if (pActual && GetPortaPapeles()->EsValidoParaContenedor(pActual->GetParent(), false))
        GetPortaPapeles()->PegarTo(pActual->GetParent(), *pActual, &pegados, nullptr, nullptr, bRenombrar);
    else
        GetPortaPapeles()->PegarTo(m_pMapObjeto, -1, &pegados, nullptr, nullptr, bRenombrar);
    // PegarTo() works on the objects and not through this model, so the tree must be reloaded
    // before Select() can find the new lines in it.
    Reset();
    Select(pegados);
}

// --- Breakpoints: saved with the lines, but without undo steps -----------------------------------------------------------

// Also notifies the property grid, which shows the breakpoint of the current line.
void VCMapInstruccionesEditView::OnMarcasCambiadas()
{
    // The first breakpoint may have appeared or the last one gone.
    m_pActQuitarPuntos->setEnabled(GetModel()->hasBreakPoints());
    NotificaModificado(this, GetObjetoActual(), -1, VCMapObjeto::Estilos);
}

void VCMapInstruccionesEditView::onClickedInstruccion(QModelIndex const &index)
{
    // Only the breakpoint column reacts to clicks. An invalid index has column -1 and stops here
    // too.
    if (index.column() != VCMapInstruccionesModel::eColPunto || !EsEditable())
        return;
    GetModel()->toggleBreakPoint(index);
    OnMarcasCambiadas();
}

void VCMapInstruccionesEditView::onBreakPointToggle()
{
    // Uses the click handler with the breakpoint cell of the current line; without a line the
    // index is invalid and nothing happens.
    onClickedInstruccion(GetLineaActual().siblingAtColumn(VCMapInstruccionesModel::eColPunto));
}

void VCMapInstruccionesEditView::onBreakPointRemoveAll()
{
    if (!EsEditable())
        return;
    GetModel()->removeAllBreakPoint();
    OnMarcasCambiadas();
}

// --- Listing and help ----------------------------------------------------------------------------------------------------

void VCMapInstruccionesEditView::onPrint()
{
    if (m_pMapObjeto)
        GetListadoProceso(m_pMapObjeto, GetModel()).Imprime(this);
}

void VCMapInstruccionesEditView::onExportToPDF()
{
    if (m_pMapObjeto)
        GetListadoProceso(m_pMapObjeto, GetModel()).ExportaPdf(this);
}

void VCMapInstruccionesEditView::onVerAyuda()
{
    // Takes the command stored in the line, not one that is typed in the panel but still pending.
    VCMapObjeto const *pInstr = GetModel()->GetInstruccion(GetLineaActual());
    if (!pInstr)
        return;
    if (!m_pWebAyuda) {
        m_pWebAyuda = new VCWebView(false);
        m_pWebAyuda->setMinimumWidth(300);
        // The dock takes ownership of the web view, which is then reused for every later page.
        m_pDockAyuda->setWidget(m_pWebAyuda);
    }
    m_pDockAyuda->show();
    m_pWebAyuda->setEnabled(false);                      // else the page would take the focus
    m_pWebAyuda->setHtml(GetEstiloAyuda(this) + GetPaginaAyudaComando(GetComandoInstruccion(pInstr)));
    m_pWebAyuda->setEnabled(true);
}
