/*
 * Shows a list of records in a GridKit grid and lets the user edit, pick, add and remove them.
 * Init() fills the model from the list processor, hands it to the view, sets up the columns and
 * then connects the view's signals. The handlers of those signals write the edited row, update the
 * current place kept by the list's owner and pass the event on. Changes to the list go through the
 * model first and are then announced with tabladirChanged. Outside handlers may delete the
 * control, so several methods watch it with a QPointer before they touch members again.
 */
#include "vcpvcontroltitangrid.h"
#include "campotecleado.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/titangrid.h"
#include "editorestitangrid.h"
#include "editviews/titangrid/aspectotitangrid.h"
#include "gridkit/grid.h"
#include "gridkit/gridmodelcontroller.h"
#include "gridkit/gridviewbase.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "records/vctabladir.h"
#include "vctitangridmodel.h"
#include <QApplication>
#include <QKeyEvent>
#include <QToolBar>

VCPVControlTitanGrid::VCPVControlTitanGrid(QWidget *pParent)
    : VCPVControlLista(DataViewAdvancedGrid, pParent)
    , m_pModelo(new VCTitanGridModel)
    , m_pGrid(new GridKit::Grid(this))
{
    PonEditoresDeFecha();
    m_pGrid->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    SetMainWidget(m_pGrid);
    // Writes the edited row when the focus moves from the grid to another widget of the window. Doesn't use the signal's
    // parameters: another grid may have already deleted these widgets in its own slot.
    connect(qApp, &QApplication::focusChanged, this, [this, bDentro = false]() mutable {
        QWidget const *pFoco = QApplication::focusWidget();
        // bDentro lives in the mutable lambda, so it remembers between signals whether the focus
        // was inside. Going from a cell to a button of this window gives bAntes true and bDentro
        // false, and the row is written. Going to a dialog or to no widget at all leaves the row
        // in edition.
        const bool bAntes = std::exchange(bDentro, pFoco && isAncestorOf(pFoco));
        if (bAntes && !bDentro && pFoco && pFoco->window() == window())
            TerminaEdicion(eFilas);
    });
}

VCPVControlTitanGrid::~VCPVControlTitanGrid()
{
    // Handlers must not run in a half-destroyed control when the view loses its model below. The
    // grid is a child widget, which Qt deletes after m_pModelo is gone, so the columns can't be
    // left for that moment.
    GetVista()->disconnect(this);
    // Deletes the columns before the model: the records of their delegates need the model's branch.
    GetVista()->setModel(nullptr);
}

GridKit::GridViewBase *VCPVControlTitanGrid::GetVista() const { return m_pGrid->rootView(); }
VCProcesador *VCPVControlTitanGrid::GetProcesadorInterno() { return m_pModelo->GetLista(); }
QWidget *VCPVControlTitanGrid::GetWidgetMain() { return m_pGrid; }
QAbstractItemModel *VCPVControlTitanGrid::GetModeloExportado() { return m_pModelo.get(); }

VCFicha *VCPVControlTitanGrid::GetFichaAtPoint(QPoint const &punto)
{
    // The point comes in this control's coordinates, but hitTest() expects those of the viewport,
    // which a toolbar or the grid's frame can shift.
    return m_pModelo->GetFicha(m_pGrid->hitTest(m_pGrid->viewport()->mapFrom(this, punto)).row);
}

// --- Set-up ------------------------------------------------------------------------------------------------------------

bool VCPVControlTitanGrid::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *pMapGrid = pProcesador->m_pMOMain;
    // Comes first because GetProcesadorInterno() and InitColumnas() take the list from the model.
    m_pModelo->Init(pProcesador, this);
    if (!EmpiezaInit())
        return false;
    m_pGrid->installEventFilter(this);
    m_pGrid->setViewType(GetViewTypeTitanGrid(pMapGrid));
    GetVista()->setModel(m_pModelo.get());
    m_pModelo->SetVista(GetVista());
    InitGridOptionsTitanGrid(m_pGrid, pMapGrid);
    if (EsMultiseleccionTitanGrid(pMapGrid))
        GetVista()->options().setSelectionPolicy(GridKit::MultiRows);
    // Needs the model in the view already, since the columns are asked from the view by their
    // index in the model.
    InitColumnas();
    ConectaVista();
    // Placed after ConectaVista() so that a change of the focused row reaches onSelectChanged().
    SetCurrentPundir(0);

    SetFormularios(GetFormularioAltaTitanGrid(pMapGrid), GetFormularioModificacionTitanGrid(pMapGrid), GetFormularioBajaTitanGrid(pMapGrid),
                   eAvisaBaja | eCedeAlAnfitrion);
    InitMenu(pMapGrid);
    PonToolbarDeObjeto(GetToolbarTitanGrid(pMapGrid), GetPosicionToolbarTitanGrid(pMapGrid));
    // Must come before the user's file is loaded, or resetLayoutToDefault() would return to the
    // user's layout instead of the one from the map object. Both need the finished columns.
    saveDefaultLayout();
    loadLayoutFromFile();
    TerminaInit(int(GetTimerTitanGrid(pMapGrid)));
    return true;
}

void VCPVControlTitanGrid::InitColumnas()
{
    VCProcesadorListaClient *pLista = m_pModelo->GetLista();
    // The bands are made before the columns, which are then placed in them. A band title is a
    // formula, so the list processor computes its text.
    const VCBandasTitanGrid bandas = InitBandsTitanGrid(GetVista(), pLista->m_pMOMain, [pLista](VCFormula const &titulo) {
        return pLista->CalcularFormula(titulo).GetTexto();
    });
    // View column i and model column i are taken as the same one, so both must have the same order
    // here.
    for (int i = 0; i < m_pModelo->columnCount(); i++) {
        GridKit::GridColumnBase *pColumna = GetVista()->getColumn(i);
        InitColumnaTitanGrid(pColumna, m_pModelo->GetColumna(i), bandas);
        if (InitEditorColumna(pColumna, this))
            InitActivacionTitanCol(pColumna, m_pModelo->GetColumna(i));
    }
}

void VCPVControlTitanGrid::ConectaVista()
{
    using V = GridKit::GridViewBase;
    V const *pVista = GetVista();
    // These connections are to the root view of the moment. The destructor cuts them all by
    // receiver, so a new one needs no extra care if its receiver is this control.
    connect(pVista, &V::focusRowChanged, this, &VCPVControlTitanGrid::onSelectChanged);
    connect(pVista, &V::editorStarting, this, &VCPVControlTitanGrid::onItemActivated);
    connect(pVista, &V::rowClicked, this, &VCPVControlTitanGrid::onItemClicked);
    connect(pVista, &V::rowDblClicked, this, &VCPVControlTitanGrid::onItemDoubleClicked);
    connect(pVista, &V::summaryFooterTextChanging, this, &VCPVControlTitanGrid::onSummaryTextChanging);
    connect(pVista, &V::summaryGroupTextChanging, this, &VCPVControlTitanGrid::onSummaryTextChanging);
    connect(pVista, &V::contextMenu, this, &VCPVControlTitanGrid::onContextMenu);
}

void VCPVControlTitanGrid::InitMenu(VCMapObjeto const *pMapGrid)
{
    using M = VCMenuListas;
    // Removes the grid's own shortcuts: this control copies by itself, and F5 is for the window.
    for (QAction *pAction : m_pGrid->actions())
        pAction->setShortcut(QKeySequence());
    constexpr int nOpciones = M::eImprimir | M::eRestaurarConfiguracion | M::eGuardarConfiguracion;
    // The last two masks differ in the options for fields, XML and copying, so an option has to be
    // put in the right one.
    m_pMenuContexto = PonMenuDeObjeto(m_pGrid, GetTipoDeMenupopupTitanGrid(pMapGrid), GetMenupopupTitanGrid(pMapGrid),
                                      {M::eFichaListaCestas, nOpciones, nOpciones | M::eModificarCampos | M::eExportarXml | M::eCopiar});
    m_pGrid->setContextMenuPolicy(Qt::DefaultContextMenu);                   // onContextMenu() shows the menu
    // The cast also gives null when there is no menu. So the keys of the record forms are set here
    // both for a menu of another class and for none.
    if (!qobject_cast<M *>(m_pMenuContexto))
        PonTeclasDeFormularios();
}

VCPVControlLista::Comando VCPVControlTitanGrid::GetComando(int nAccion)
{
    // Returns a function to be called later instead of running the action. It captures this, so it
    // must not be called once the control is gone. Actions that aren't listed go to the base
    // class.
    switch (nAccion) {
    case VCMenuListas::eAccionCopiar: return [this] { onCopy(); };
    case VCMenuListas::eAccionImprimir: return [this] { onPrint(); };
    case VCMenuListas::eAccionExportarPdf: return [this] { onExportToPDF(); };
    case VCMenuListas::eAccionRestaurarConfiguracion: return [this] { resetLayoutToDefault(); };
    case VCMenuListas::eAccionGuardarConfiguracion: return [this] { saveLayoutToFile(); };
    default: return VCPVControlLista::GetComando(nAccion);
    }
}

QSize VCPVControlTitanGrid::sizeHint() const
{
    GridKit::GridTableViewOptions const &opciones = GetVista()->options();
    // Adds room for the parts that are switched on: a grid hint of 200 x 150 with group header and
    // footer gives 200 x 220.
    QSize size = m_pGrid->sizeHint() + QSize(0, (opciones.groupsHeader() ? 40 : 0) + (opciones.footerSummaryVisible() ? 30 : 0));
    // Looks among direct children only, so a toolbar deeper inside the grid doesn't count.
    // Following the same example, a bar of 300 x 32 makes it 300 x 252.
    if (auto const *pBarra = findChild<QToolBar *>(QString(), Qt::FindDirectChildrenOnly))
        size = QSize(qMax(size.width(), pBarra->sizeHint().width()), size.height() + pBarra->sizeHint().height());
    return size;
}

void VCPVControlTitanGrid::showEvent(QShowEvent *pEvento)
{
    // Applied once, on the first show, so that hiding and showing the control doesn't override a
    // later change of the option. Without a main object the flag stays false and the next show
    // tries again.
    if (GetObjetoMain() && !std::exchange(m_bMostrada, true))
        GetVista()->options().setColumnAutoWidth(EsAutoWidthTitanGrid(GetObjetoMain()));
    VCPVControlLista::showEvent(pEvento);
}

// Handles these keys before the window gets them. Escape discards the edited row if its editor is already closed;
// without an edited row it is for the window.
bool VCPVControlTitanGrid::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    const bool bPulsada = pEvento->type() == QEvent::KeyPress;
    // Both event types are carried by a QKeyEvent, which makes the cast valid. For other events or
    // objects pTecla is null and the base class decides.
    auto const *pTecla = pObjeto == m_pGrid && (bPulsada || pEvento->type() == QEvent::ShortcutOverride)
        ? static_cast<QKeyEvent *>(pEvento) : nullptr;
    const bool bCopia = pTecla && pTecla->matches(QKeySequence::Copy);
    if (!bCopia && !(pTecla && pTecla->key() == Qt::Key_Escape && m_pModelo->GetFichaEdicion()))
        return VCPVControlLista::eventFilter(pObjeto, pEvento);
    // Accepting the ShortcutOverride tells Qt that the key is wanted here, so it comes back as a
    // KeyPress instead of firing a shortcut of the window.
    pEvento->accept();
    // Acts on the KeyPress only. Otherwise one keystroke would copy twice, since the
    // ShortcutOverride comes before it.
    if (bPulsada && bCopia)
        onCopy();
    else if (bPulsada)
        m_pModelo->revert();
    return true;
}

// --- The list ----------------------------------------------------------------------------------------------------------

VCPVControl::ETrasFin VCPVControlTitanGrid::TerminaEdicion(EFin eFin)
{
    if (m_pModelo->m_eEstado != VCTitanGridModel::eLibre)
        return eNada;                                     // called by a handler while the row is being written
    // Drops the editor instead of closing it, because closing would store its value in the row.
    // The editor goes first, while its row still exists.
    if (eFin == eDescarta) {
        GetVista()->dropEditor();
        m_pModelo->DeleteFichaEdicion();
        return eDescartado;
    }
    // Unfinished typing that can't be completed counts as an unsaved row, and FilaSinGuardar()
    // chooses the answer for this eFin.
    if (!TerminaDeTeclearEn(this))
        return FilaSinGuardar(eFin);
    const QPointer<VCPVControl> este(this);
    GetVista()->closeEditor();                            // stores the editor's value in the row
    // Closing the editor can run handlers that delete the control. The answer is then eSigue, on
    // which onQuitar() stops without touching any member. With the control alive and no edited
    // row, there is nothing to write.
    if (!este || !m_pModelo->GetFichaEdicion())
        return este ? eNada : eSigue;
    // eMira only asks and writes nothing. It comes after closeEditor() so that a text still in the
    // editor counts as a change.
    if (eFin == eMira)
        return m_pModelo->HaCambiadoEdicion() ? eSigue : eNada;
    const bool bEscrita = m_pModelo->submit();
    // Tests este first, because FilaSinGuardar() is a member and submit() may have run handlers
    // that deleted the control.
    return !este ? eSigue : bEscrita ? eGuardado : FilaSinGuardar(eFin);
}

bool VCPVControlTitanGrid::TecleaFila() const
{
    // Only looks: unlike TerminaEdicion(eMira), it leaves the editor open. The first part covers
    // typing that isn't in the row yet, the second one values already stored there.
    return (GetVista()->isEditing() && SeTecleaEn(m_pGrid->viewport())) || m_pModelo->HaCambiadoEdicion();
}

// Selects the same record again, because the grid would keep the same row.
void VCPVControlTitanGrid::ResetModel()
{
    // Keeps the record, not its place: a record at place 3 may be at place 5 after Reset().
    const unsigned int nDir = GetDirActual();
    m_pModelo->Reset();
    SelectDir(nDir);
}

// Any record may have changed, so the sums are computed again.
void VCPVControlTitanGrid::Refrescar()
{
    m_pGrid->viewport()->update();
    GetVista()->modelController()->requestSums();
    emitSignalListaCambiada(CambioPintado);
}

std::shared_ptr<VCProcesador> VCPVControlTitanGrid::SinOcultas(VCProcesador *pLista)
{
    GridKit::GridOrder const &orden = GetVista()->order();
    // With no hidden rows, as with 10 of 10 shown, the base class can handle the list without a
    // filtered copy.
    if (orden.shownCount() == orden.rowCount())
        return VCPVControlLista::SinOcultas(pLista);
    auto *pMostradas = new VCTabladir;
    // Goes through the model's rows, so the shown records keep the order of the list and not the
    // order on the screen.
    for (int nFila = 0; nFila < orden.rowCount(); nFila++) {
        if (orden.isShown(nFila))
            pMostradas->Add(m_pModelo->GetDir(m_pModelo->index(nFila, 0)));
    }
    // Works on a duplicate, since the filter of the grid must not remove records from the real
    // list.
    const std::shared_ptr<VCProcesadorLista> pCopia(static_cast<VCProcesadorLista *>(pLista->DuplicarProcesador()));
    CambiaConMismaFicha(*pCopia, [&] { pCopia->SetTabladir(pMostradas); });
    pCopia->SetDatosVariablesFrom(pLista);
    pCopia->m_nTransaccion = pLista->GetProcesadorPrincipal()->m_nTransaccion;
    return pCopia;
}

// The changed records may belong to other groups.
void VCPVControlTitanGrid::ModificaFichas(VCCambioLista const &modifica)
{
    const QPointer<VCPVControl> este(this);
    VCPVControlLista::ModificaFichas(modifica);
    if (este)
        GetVista()->modelController()->requestPass();
}

void VCPVControlTitanGrid::SetTabladir(VCTabladir *pTabladir)
{
    m_pModelo->SetTabladir(pTabladir);
    emit tabladirChanged();
}

void VCPVControlTitanGrid::AddTabladir(VCTabladir *pTabladir)
{
    m_pModelo->AddTabladir(pTabladir);
    emit tabladirChanged();
}

void VCPVControlTitanGrid::RemoveTabladir(VCTabladir *pTabladir)
{
    // Must be read before the removal, which can move the records to other places.
    // cruzarTabladir() does the same.
    const unsigned int nDir = GetDirActual();
    m_pModelo->RemoveTabladir(pTabladir);
    SelectDir(nDir);
    emit tabladirChanged();
}

void VCPVControlTitanGrid::cruzarTabladir(VCTabladir *pTabladir)
{
    const unsigned int nDir = GetDirActual();
    m_pModelo->cruzarTabladir(pTabladir);
    SelectDir(nDir);
    emit tabladirChanged();
}

void VCPVControlTitanGrid::AddDir(unsigned int nDir)
{
    // SinPosicion means that nothing was added, so the current place stays as it is and no signal
    // goes out.
    if (m_pModelo->AddDir(nDir) == SinPosicion)
        return;
    // In spite of its name, m_nDirActual gets a place in the list here and not a record number.
    m_pModelo->GetLista()->GetPropietario()->m_nDirActual = int(GetCurrentPundir());
    emit tabladirChanged();
}

void VCPVControlTitanGrid::RemoveAt(unsigned int nPosicion)
{
    const QPointer<VCPVControl> este(this);
    if (nPosicion == GetCurrentPundir())
        GetVista()->closeEditor();                        // a typed text is only stored when its editor closes
    // The control is checked on both sides of the model's call, because closing the editor and
    // removing the row can both run outside handlers.
    if (!este || !m_pModelo->RemoveAt(nPosicion) || !este)
        return;
    // Asks the view again, because a removal can shift the current place: with place 4 current,
    // removing place 2 leaves that record at place 3.
    m_pModelo->GetLista()->GetPropietario()->m_nDirActual = int(GetCurrentPundir());
    emit tabladirChanged();
}

// The next record on the screen becomes the current one, not the next one in the list.
void VCPVControlTitanGrid::onQuitar()
{
    // The place is read after the edition ends, since writing the row may change which record is
    // current.
    if (TerminaEdicion(eFilas) != eSigue)
        RemoveAt(GetCurrentPundir());
}

void VCPVControlTitanGrid::onFichaAgregada(unsigned int dir)
{
    // The record has to be in the list before it can be selected. SelectDir() runs even if
    // AddDir() added nothing.
    AddDir(dir);
    SelectDir(dir);
}

void VCPVControlTitanGrid::onFichaBorrada(unsigned int nDir) { RemoveDir(nDir); }

void VCPVControlTitanGrid::onFichaModificada(unsigned int nDir)
{
    m_pModelo->FichaModificada(nDir);
    emitSignalListaCambiada(CambioFicha);
}

// --- The current record and the selection ------------------------------------------------------------------------------

unsigned int VCPVControlTitanGrid::GetPundir(QModelIndex const &index) const
{
    return index.isValid() ? unsigned(index.row()) : SinPosicion;
}
// The cast turns a row index of -1 into 4294967295. Code that stores the place as int casts it
// back to -1.
unsigned int VCPVControlTitanGrid::GetCurrentPundir() const { return unsigned(GetVista()->focusedRowIndex()); }
QModelIndex VCPVControlTitanGrid::GetIndexActual() const { return m_pModelo->index(GetVista()->focusedRowIndex(), 0); }
void VCPVControlTitanGrid::SetCurrentPundir(unsigned int nPosicion) { GetVista()->setFocusedRowIndex(int(nPosicion)); }

void VCPVControlTitanGrid::onSelectChanged(int nOldRowIndex, int nRowIndex)
{
    const QPointer<VCPVControl> este(this);
    // Leaving a row writes it. This comes before the new place is announced, so listeners find the
    // old row already handled.
    m_pModelo->submit();
    if (!este)
        return;
    // Set before the signals, so that their handlers already read the new place from the owner.
    m_pModelo->GetLista()->GetPropietario()->m_nDirActual = nRowIndex;
    emitSignalCurrentChanged(m_pGrid, nRowIndex);
    if (este)
        emit currentChanged(m_pModelo->index(nRowIndex, 0), m_pModelo->index(nOldRowIndex, 0));
}

bool VCPVControlTitanGrid::EsMultiSeleccion() const { return GetVista()->options().selectionPolicy() == GridKit::MultiRows; }

bool VCPVControlTitanGrid::GetMultiSeleccion(VCTabladir *pTabladir)
{
    pTabladir->LiberarAllBloques();
    for (QModelIndex const &fila : GetVista()->selection()->selectedRowIndexes()) {
        // A record number of 0 means that the row has no record, and it is skipped. The table was
        // emptied above, so it ends up with this selection only, and the result is false if it's
        // empty.
        if (const unsigned int nDir = m_pModelo->GetDir(fila))
            pTabladir->Add(nDir);
    }
    return pTabladir->GetCuenta();
}

void VCPVControlTitanGrid::ClearMultiSeleccion() { GetVista()->modelController()->clearSelect(); }
// The view selects by place, so the record number is first looked up in the model.
void VCPVControlTitanGrid::AddToMultiSeleccion(unsigned int nDir) { GetVista()->selectRow(m_pModelo->Localiza(nDir), GridKit::Select); }
void VCPVControlTitanGrid::RemoveFromMultiSeleccion(unsigned int nDir)
{
    GetVista()->selectRow(m_pModelo->Localiza(nDir), GridKit::Deselect);
}
void VCPVControlTitanGrid::selectAll() { GetVista()->selectAll(); }

// --- Clicks, keys and record forms -------------------------------------------------------------------------------------

void VCPVControlTitanGrid::onItemActivated(GridKit::EditorEventArgs *pEditorEventArgs)
{
    // activation is a set of bits. Anything without the Opening bit is left to the grid.
    if (!(pEditorEventArgs->activation & GridKit::Opening))
        return;
    const QPointer<VCPVControl> este(this);
    // A persistent index follows its row if a handler adds or removes others before the form
    // opens.
    const QPersistentModelIndex index = m_pModelo->index(pEditorEventArgs->row.modelRowIndex(), pEditorEventArgs->column->index());
    const bool bConFormulario = !m_bElegir && !FormulariosCedidos() && Permite(eModificacion);
    // Filled in before the signals, whose handlers may delete the control. With m_bElegir the
    // event is handled but no form opens: listeners just get the signals.
    pEditorEventArgs->handled = bConFormulario || m_bElegir;
    emitSignalItemActivated(m_pGrid, index);
    if (este)
        emit activated(index);
    if (este && bConFormulario)
        onFormularioModificacionAtIndex(index);
}

void VCPVControlTitanGrid::onItemClicked(GridKit::RowClickEventArgs *pArg)
{
    if (!pArg->row)
        return;
    const QPointer<VCPVControl> este(this);
    const QPersistentModelIndex index = m_pModelo->index(pArg->row->modelRowIndex(), 0);
    emitSignalItemClicked(m_pGrid, index);
    if (este)
        emit itemClicked(index);
    // A single click opens the form only if the map object has the SimpleClick style.
    if (este && !m_bElegir && GetObjetoMain()->TieneEstilo(VCMapObjeto::SimpleClick))
        onFormularioModificacionAtIndex(index);
}

void VCPVControlTitanGrid::onItemDoubleClicked(GridKit::RowClickEventArgs *pArg)
{
    if (!pArg->row)
        return;
    const QPointer<VCPVControl> este(this);
    const QPersistentModelIndex index = m_pModelo->index(pArg->row->modelRowIndex(), 0);
    // Opens no form by itself: that is done in onItemActivated(), when the view is about to start
    // an editor.
    emitSignalItemDoubleClicked(m_pGrid, index);
    if (este)
        emit itemDoubleClicked(index);
}

bool VCPVControlTitanGrid::onFormularioModificacion() { return onFormularioModificacionAtIndex(GetIndexActual()); }

bool VCPVControlTitanGrid::onFormularioModificacionAtIndex(QModelIndex const &index)
{
    const unsigned int nDir = m_pModelo->GetDir(index);
    return nDir && ModificaConFormulario(nDir);
}

bool VCPVControlTitanGrid::onFormularioBaja()
{
    const QModelIndex index = GetIndexActual();
    const unsigned int nDir = m_pModelo->GetDir(index);
    // Returns false without a record or if the form didn't delete it. The row leaves the list only
    // after the deletion succeeded.
    if (!nDir || !BorraConFormulario(nDir, index))
        return false;
    onFichaBorrada(nDir);
    return true;
}

// For records, shows the menu of this control, with the grid's own menu inside.
void VCPVControlTitanGrid::onContextMenu(GridKit::ContextMenuEventArgs *pArgs)
{
    const GridKit::HitKind eLugar = pArgs->hitInfo.info;
    // In other places, or without a menu, handled stays untouched and the grid goes on with its
    // own menu.
    if (!m_pMenuContexto || (eLugar != GridKit::HitCell && eLugar != GridKit::HitGroupRow && eLugar != GridKit::HitNothing))
        return;
    pArgs->handled = true;
    pArgs->contextMenu->setTitle(tr("Opciones avanzadas"));
    // Brings the actions up to date before they are shown.
    ActualizaMenus();
    // The local menu only borrows the actions and the grid's submenu, as QMenu doesn't take
    // ownership of them. Nothing uses this control after exec(), because the chosen command may
    // delete it.
    QMenu menu;
    menu.addActions(m_pMenuContexto->actions());
    menu.addSeparator();
    menu.addMenu(pArgs->contextMenu);
    menu.exec(pArgs->globalPos);
}

// Uses the decimals of the column's field, even for counts.
void VCPVControlTitanGrid::onSummaryTextChanging(GridKit::SummaryTextEventArgs *pArg)
{
    using T = EMITipoCampo;
    VCCampoLista const &campo = m_pModelo->GetCampoColumna(pArg->dataBinding->column());
    // A static column has no field to take decimals from, so its sum keeps the grid's text.
    VCMapObjeto const *pCampo = campo.GetEstatica() ? nullptr : campo.GetCampo();
    if (pCampo && (GetTipoCampo(pCampo) == T::Numerico || GetTipoCampo(pCampo) == T::Booleano
                   || GetTipoCampo(pCampo) == T::FormulaNumerica))
        pArg->text = GridKit::Grid::summaryText(pArg->type,
                                                QStringLiteral("%L1").arg(pArg->value.toDouble(), 0, 'f', GetDecimalesCampo(pCampo)));
    // Set for every sum, including those whose text wasn't changed.
    pArg->textColor = m_pGrid->palette().color(QPalette::Text);
}
