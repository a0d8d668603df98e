/*
 * Joins a list model, a table view and a delegate into a grid control that scripts and record
 * forms can drive. Init() gives the processor to the model and then sets up columns, totals, menus
 * and keys; several methods use the list without a check and so need Init() first. Signals of the
 * view come in through the on... handlers, which pass them on both as script signals and as Qt
 * signals. Changes to the list go to the model first and are announced with tabladirChanged, which
 * also refreshes the totals. The position of the current record is kept in m_nDirActual of the
 * processor's owner, so it can be restored after a model reset.
 */
#include "vcpvcontrolrejilla.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/grids/columna.h"
#include "catalogue/genericos.h"
#include "catalogue/grids/rejilla.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "model/values/vccolor.h"
#include "model/values/vcdato.h"
#include "model/values/vcimagen.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "processes/vcthreadlectorclientlista.h"
#include "script/admin/vsysinfo.h"
#include "records/vcclientficha.h"
#include "shell/itemviews/vcfootview.h"
#include "shell/menus/vcmenulistas.h"
#include "shell/widgets/vcscroller.h"
#include "vcrejilladelegate.h"
#include "vcrejillamodel.h"
#include <QApplication>
#include <QLayout>
#include <QScopedValueRollback>
#include <QScrollBar>

using Seleccion = QItemSelectionModel;

VCPVControlRejilla::VCPVControlRejilla(QWidget *pParent)
    : VCPVControlLista(DataViewGrid, pParent)
    , m_pModelo(new VCRejillaModel)
    , m_pVista(new VCMapRejillaTableView(this))
    , m_pDelegado(new VCRejillaDelegate(this))
{
    if (VSysInfo::TienePantallaTactil())
        VCScroller::GrabGesture(m_pVista);
    // Has to come before all uses of selectionModel() below: setModel() gives the view a new
    // selection model, and connections made to an earlier one would be lost.
    m_pVista->setModel(m_pModelo.get());
    m_pVista->setItemDelegate(m_pDelegado);
    m_pVista->setEditTriggers(QAbstractItemView::DoubleClicked | QAbstractItemView::SelectedClicked | QAbstractItemView::EditKeyPressed);
    m_pVista->setTabKeyNavigation(false);
    // The control decides when a record is written. By default this happens whenever another row becomes current.
    disconnect(m_pVista->selectionModel(), &Seleccion::currentRowChanged, m_pModelo.get(), nullptr);
    m_pVista->horizontalHeader()->setSortIndicator(-1, Qt::AscendingOrder);      // the list has its own order at first
    // Enabling sorting makes the view sort at once by the section that the indicator shows, so the
    // indicator has to be cleared before this line.
    m_pVista->setSortingEnabled(true);
    connect(m_pModelo.get(), &QAbstractItemModel::modelReset, m_pVista, [this] { m_pVista->horizontalHeader()->setSortIndicator(-1, Qt::AscendingOrder); });

    ConectaEdicion();
    connect(m_pVista->selectionModel(), &Seleccion::currentChanged, this, &VCPVControlRejilla::onSelectChanged);
    connect(m_pVista, &QAbstractItemView::activated, this, &VCPVControlRejilla::onItemActivated);
    connect(m_pVista, &QAbstractItemView::clicked, this, &VCPVControlRejilla::onItemClicked);
    connect(m_pVista, &QAbstractItemView::doubleClicked, this, [this](QModelIndex const &index) {
        emitSignalItemDoubleClicked(m_pVista, index);
        emit itemDoubleClicked(index);
    });
    connect(this, &VCPVControlLista::tabladirChanged, this, &VCPVControlRejilla::onPieChanged);
    m_pVista->installEventFilter(this);
    SetMainWidget(m_pVista);
}

// Cuts the signals first, so that taking the model away can't call handlers of a control that is
// being destroyed. The views are children and are deleted only by the base class, after the member
// m_pModelo is gone; therefore they must let go of the model here.
VCPVControlRejilla::~VCPVControlRejilla()
{
    m_pVista->disconnect(this);
    m_pDelegado->disconnect(this);
    m_pVista->selectionModel()->disconnect(this);
    m_pModelo->disconnect(this);
    m_pVista->setModel(nullptr);                          // also discards what is being typed
    if (m_pPie)
        m_pPie->setModel(nullptr);
}

// --- Set-up ------------------------------------------------------------------------------------------------------------

bool VCPVControlRejilla::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *pRejilla = pProcesador->m_pMOMain;
    m_pVista->Init(pRejilla);
    m_pModelo->Init(pProcesador, this);
    // Before EmpiezaInit(): its handler may already change the list.
    while (m_visibles.size() < columnCount())
        m_visibles.append(eSegunCondicion);
    // If this fails, the grid stays without totals, menus, keys and timer, because all of them are
    // set up below.
    if (!EmpiezaInit())
        return false;
    m_pVista->RedimensionaColumnas(true);
    ShowHideColumnas();
    if (EsPieActivoRejilla(pRejilla))
        PonPie(pRejilla);
    // The filter reports size changes of the row header to eventFilter(), which then adapts the
    // totals.
    if (IsVisibleCabeceraVertical(pRejilla)) {
        QHeaderView *pCabecera = m_pVista->verticalHeader();
        pCabecera->installEventFilter(this);
        if (EsMultiseleccionRejilla(pRejilla) && IsToggleCabeceraVertical(pRejilla)) {
            // Removes every receiver of this signal, including the view's own one that selects the
            // pressed row. Otherwise a press would replace the selection before
            // onVerticalSectionPressed() toggles the row.
            disconnect(pCabecera, &QHeaderView::sectionPressed, nullptr, nullptr);
            connect(pCabecera, &QHeaderView::sectionPressed, this, &VCPVControlRejilla::onVerticalSectionPressed);
        }
    }
    PonMenuYTeclas(pRejilla);
    PonToolbarDeObjeto(GetToolbarRejilla(pRejilla), GetPosicionToolbarRejilla(pRejilla));
    // Slots run in the order of their connection. The view has been connected to the model since
    // the constructor, so it has already dropped its current index and selection when
    // ReponeActual() sets them again.
    connect(m_pModelo.get(), &QAbstractItemModel::modelReset, this, &VCPVControlRejilla::ReponeActual);
    TerminaInit(int(GetTimerRejilla(pRejilla)));
    return true;
}

// The totals are a second horizontal header below the grid with a model of its own. Their sections
// never decide their own width: they copy the columns, here at first and later through the signals
// connected at the end.
void VCPVControlRejilla::PonPie(VCMapObjeto const *pRejilla)
{
    m_pPie = new VCFootView(Qt::Horizontal, this);
    m_pPie->setFrameStyle(m_pVista->frameStyle());
    m_pPie->setLineWidth(m_pVista->lineWidth());
    m_pPie->setMidLineWidth(m_pVista->midLineWidth());
    // Runs now and again after each change of the application's palette, since the background
    // colour is worked out anew from the grid's definition. With m_pPie as context, the connection
    // ends together with the footer.
    const auto colores = [this, pRejilla] {
        QPalette paleta = m_pPie->palette();
        const QColor fondo = GetColorFondoPieRejilla(pRejilla).getColor(QPalette::Active);
        paleta.setColor(QPalette::Window, fondo);
        paleta.setColor(QPalette::Button, fondo);
        m_pPie->setPalette(paleta);
    };
    colores();
    connect(qGuiApp, &QGuiApplication::paletteChanged, m_pPie, colores);
    auto *pModelo = new VCRejillaModel_Pie(m_pModelo.get(), m_pPie);
    // With a visible row header the columns start further to the right, so the footer gets an
    // empty section in front. The other methods don't read this flag; they find the shift from the
    // difference between the section counts.
    pModelo->m_bPrimeraVacia = IsVisibleCabeceraVertical(pRejilla);
    m_pPie->setModel(pModelo);
    // The user can't drag the totals; their widths come only from the columns.
    m_pPie->setSectionResizeMode(QHeaderView::Fixed);
    m_pPie->setMinimumSectionSize(0);
    m_pPie->setTextElideMode(Qt::ElideRight);
    // Connected only if there is a footer: a modified record may change the totals, so the reader
    // has to run again.
    connect(m_pModelo.get(), &VCRejillaModel::signalFichaModificada, m_pModelo.get(), &VCRejillaModel::RelanzaLector);     // totals
    PonAnchosPie();
    const int nAlto = GetAltoPieRejilla(pRejilla);
    // A height of 0 in the definition means the same height as the column header.
    m_pPie->setFixedHeight(nAlto ? nAlto : m_pVista->horizontalHeader()->sizeHint().height());
    layout()->addWidget(m_pPie);

    // Uses nAncho: when a stretching column emits this signal, sectionSize() still returns its old width.
    connect(m_pVista->horizontalHeader(), &QHeaderView::sectionResized, this, [this](int nCol, int, int nAncho) {
        // Example: with 5 columns and an empty first section the footer has 6 sections, so column
        // 2 resizes section 2 + 6 - 5 = 3. Without the empty section the numbers are equal.
        m_pPie->resizeSection(nCol + m_pPie->count() - m_pVista->horizontalHeader()->count(), nAncho);
        m_pPie->setOffset(m_pVista->horizontalHeader()->offset());
    });
    connect(m_pVista->horizontalScrollBar(), &QScrollBar::valueChanged, this, &VCPVControlRejilla::PonAnchosPie);
    // Should the reader emit this from its own thread, Qt queues the call, and the footer is
    // repainted in the thread of this control.
    connect(m_pModelo->GetLista()->GetThreadLectorFichas(), &VCThreadLectorClientLista::pieChanged, this, &VCPVControlRejilla::onPieChanged);
}

// Gives the totals the same widths and scroll position as their columns.
void VCPVControlRejilla::PonAnchosPie()
{
    // eventFilter() also calls this for grids without totals.
    if (!m_pPie)
        return;
    QHeaderView const *pCabecera = m_pVista->horizontalHeader();
    const int nPrimera = m_pPie->count() - pCabecera->count();
    if (nPrimera > 0)
        m_pPie->resizeSection(0, m_pVista->verticalHeader()->width());
    // For a hidden column sectionSize() is 0, so its total disappears with it.
    for (int i = 0; i < pCabecera->count(); i++)
        m_pPie->resizeSection(i + nPrimera, pCabecera->sectionSize(i));
    m_pPie->setOffset(pCabecera->offset());
}

// Makes the footer fetch and paint all its sections again. An empty footer is left out, because
// its last section would be -1.
void VCPVControlRejilla::onPieChanged()
{
    if (m_pPie && m_pPie->count())
        m_pPie->headerDataChanged(Qt::Horizontal, 0, m_pPie->count() - 1);
}

// Sets up one of two ways of working. In a read-only grid, activating a row or clicking the empty
// area opens forms, and the method returns early. In an editable grid the same actions edit in
// place, and the forms move to keys with Shift. pMenu may be null in both cases, so each use
// checks it.
void VCPVControlRejilla::PonMenuYTeclas(VCMapObjeto const *pRejilla)
{
    SetFormularios(GetFormularioAltaRejilla(pRejilla), GetFormularioModificacionRejilla(pRejilla), GetFormularioBajaRejilla(pRejilla),
                   eAvisaBaja | eCedeAlAnfitrion);
    using M = VCMenuListas;
    const VCFormaMenu forma {M::eFichaListaCestas, 0, M::eModificarCampos | M::eExportarXml | M::eCopiar};
    auto const *pMenu = qobject_cast<M *>(PonMenuDeObjeto(m_pVista, GetTipoDeMenupopupRejilla(pRejilla), GetMenupopupRejilla(pRejilla), forma));
    if (QAction *pCopiar = pMenu ? pMenu->GetAction(M::eAccionCopiar) : nullptr)
        pCopiar->setShortcut(QKeySequence::Copy);         // otherwise the view would only copy its current cell
    // The style decides which click on the empty area adds a record. With SimpleClick a single
    // click adds and, in an editable grid, a double click submits the row being edited; without
    // the style it is the other way round.
    const bool bSimpleClick = pRejilla->TieneEstilo(VCMapObjeto::SimpleClick);
    const auto vacio = bSimpleClick ? &VCMapRejillaTableView::signalSimpleClickNoIndex : &VCMapRejillaTableView::signalDoubleClickNoIndex;
    const auto otroVacio = bSimpleClick ? &VCMapRejillaTableView::signalDoubleClickNoIndex : &VCMapRejillaTableView::signalSimpleClickNoIndex;

    if (!EsEditableRejilla(pRejilla)) {
        // With m_bElegir, activating a row doesn't open the form; onItemActivated() still reports
        // it. The editable branch below follows the same rule.
        if (!m_bElegir) {
            connect(m_pVista, &QAbstractItemView::activated, this, &VCPVControlRejilla::onFormularioModificacionAtIndex);
            if (bSimpleClick)
                connect(m_pVista, &QAbstractItemView::pressed, this, [this](QModelIndex const &index) {
                    // The signal comes for every mouse button. Without this test, a right click
                    // meant for the context menu would open the form too.
                    if (QApplication::mouseButtons() == Qt::LeftButton)
                        onFormularioModificacionAtIndex(index);
                });
        }
        if (!pMenu)
            PonTeclasDeFormularios();
        connect(m_pVista, vacio, this, &VCPVControlRejilla::onFormularioAlta);
        return;
    }

    // Plain keys edit in the grid; with Shift they open forms.
    const std::pair<int, QStringList> aTeclas[] = {
        {VCMenuListas::eAccionAlta, {tr("Shift+Ins")}},
        {VCMenuListas::eAccionModificacion, {tr("Shift+Enter"), tr("Shift+Return")}},
        {VCMenuListas::eAccionBaja, {tr("Shift+Del")}},
    };
    for (auto const &teclas : aTeclas) {
        QList<QKeySequence> secuencias;
        // The key names are translated, so they must be parsed as native text; the portable format
        // knows only the English names.
        for (QString const &szTecla : teclas.second)
            secuencias.append(QKeySequence(szTecla, QKeySequence::NativeText));
        if (QAction *pAction = pMenu ? pMenu->GetAction(teclas.first) : nullptr) {
            pAction->setShortcuts(secuencias);
            // The key works only while the widget that has the action holds the focus, so it isn't
            // taken from other widgets in the same window.
            pAction->setShortcutContext(Qt::WidgetShortcut);
        }
    }
    m_pVista->m_bEnSitio = !m_bElegir;
    if (!m_bElegir)
        connect(m_pVista, &QAbstractItemView::activated, this, &VCPVControlRejilla::OnEnLineaModificacion);
    for (QKeySequence const &tecla : {QKeySequence(QKeySequence::New), QKeySequence(Qt::Key_Insert)})
        PonTecla(tecla, [this] { OnEnLineaAlta(); });
    PonTecla(QKeySequence::Delete, [this] { OnEnLineaBaja(); });
    connect(m_pVista, vacio, this, &VCPVControlRejilla::OnEnLineaAlta);
    connect(m_pVista, otroVacio, this, [this] { m_pModelo->submit(); });
    PonMenusDeColumnas();
}

// Creates the edit menus once, with the column object as key. A column without such a menu gets no
// entry, so whoever looks one up must expect to find none.
void VCPVControlRejilla::PonMenusDeColumnas()
{
    for (int i = 0; i < columnCount(); i++) {
        VCMapObjeto const *pColumna = m_pModelo->GetColumna(i);
        if (VCMapObjeto const *pMenu = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, GetMenuEdicionCuerpoColumna(pColumna)))
            m_menusColumna.insert(pColumna, CreateMenu(pMenu));
    }
}

// --- Widgets and processor ---------------------------------------------------------------------------------------------

VCProcesador *VCPVControlRejilla::GetProcesadorInterno() { return m_pModelo->GetLista(); }
QWidget *VCPVControlRejilla::GetWidgetMain() { return m_pVista; }
QAbstractItemModel *VCPVControlRejilla::GetModeloExportado() { return m_pModelo.get(); }

// While a cell is being edited, indexWidget() returns its editor, and dialogs belong to that;
// otherwise it returns null and the control itself is used.
QWidget *VCPVControlRejilla::GetParentWidgetForDialogs()
{
    QWidget *pEditor = m_pVista->indexWidget(m_pVista->currentIndex());
    return pEditor ? pEditor : this;
}

VCFicha *VCPVControlRejilla::GetFichaAtPoint(QPoint const &punto)
{
    // The point is relative to this control, but indexAt() expects coordinates of the viewport,
    // which begins after the headers.
    return m_pModelo->GetFichaAt(m_pVista->indexAt(m_pVista->viewport()->mapFrom(this, punto)));
}

bool VCPVControlRejilla::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    // The empty first section of the totals is as wide as the row header and has to follow it. The
    // event isn't consumed: the base class gets it as well.
    if (pObjeto == m_pVista->verticalHeader() && pEvento->type() == QEvent::Resize)
        PonAnchosPie();
    return VCPVControlLista::eventFilter(pObjeto, pEvento);
}

// --- Columns -----------------------------------------------------------------------------------------------------------

void VCPVControlRejilla::ShowHideColumnas()
{
    // A choice made with setColumnVisible() wins over the column's condition. Without a choice the
    // condition is calculated, and a result of zero hides the column. If there is neither, the
    // view's state isn't touched.
    for (int i = 0; i < columnCount(); i++) {
        VCMapObjeto const *pColumna = m_pModelo->GetColumna(i);
        if (m_visibles.at(i) != eSegunCondicion)
            m_pVista->setColumnHidden(i, m_visibles.at(i) == eOculta);
        else if (TieneCondicionDeVisibleColumna(pColumna))
            m_pVista->setColumnHidden(i, m_pModelo->GetLista()->CalcularFormula(GetCondicionDeVisibleColumna(pColumna)).GetValor().IsZero());
    }
}

void VCPVControlRejilla::GetColumnasInvisibles(QList<int> &columnas) const
{
    // Asks the view and not m_visibles, because a column can also be hidden by its condition.
    for (int i = 0; i < columnCount(); i++) {
        if (m_pVista->isColumnHidden(i))
            columnas.append(i);
    }
}

void VCPVControlRejilla::setColumnVisible(int nCol, bool bVisible)
{
    const EVisible eNueva = bVisible ? eVisible : eOculta;
    if (nCol < 0 || nCol >= columnCount() || m_visibles.at(nCol) == eNueva)
        return;
    // Remembers the choice instead of only hiding the column, since ShowHideColumnas() runs again
    // on each refresh or reset and would otherwise apply the condition.
    m_visibles[nCol] = eNueva;
    ShowHideColumnas();
}

void VCPVControlRejilla::resetColumnVisibility(int nCol)
{
    if (nCol < 0 || nCol >= columnCount() || m_visibles.at(nCol) == eSegunCondicion)
        return;
    // Hands the column back to its condition, which is calculated at once.
    m_visibles[nCol] = eSegunCondicion;
    ShowHideColumnas();
}

// --- The current row and the selection ---------------------------------------------------------------------------------

int VCPVControlRejilla::GetFilas() const
{
    // Before Init() there is no list, and the grid counts as empty.
    return m_pModelo->GetLista() ? int(m_pModelo->GetLista()->GetTabladir().GetCuenta()) : 0;
}

// Without a current row, row() is -1, which turns into the largest unsigned value. Callers must
// not take the result for a valid position without checking it.
unsigned int VCPVControlRejilla::GetCurrentPundir() const { return unsigned(m_pVista->currentIndex().row()); }

void VCPVControlRejilla::SetCurrentPundir(unsigned int nPosicion)
{
    if (nPosicion == SinPosicion || !m_pModelo->GetLista())
        return;
    const QModelIndex index = m_pModelo->index(int(nPosicion), 0);
    m_pVista->selectionModel()->setCurrentIndex(index, Seleccion::ClearAndSelect | Seleccion::Current | Seleccion::Rows);
    // Repeats what onSelectChanged() does, because the selection model emits no currentChanged if
    // this cell was current already. A row after the last record is stored as -1: with 3 records,
    // rows 0 to 2 are kept and row 3 gives -1.
    m_pModelo->GetLista()->GetPropietario()->m_nDirActual = int(nPosicion) < GetFilas() ? int(nPosicion) : -1;
}

// Selects the current record again after the model was reset. Emits no signals, because it is still the same record.
void VCPVControlRejilla::ReponeActual()
{
    // A stored position of -1, or one that the model no longer has, gives an invalid index, and
    // then no row becomes current.
    const QModelIndex actual = m_pModelo->index(m_pModelo->GetLista()->GetPropietario()->m_nDirActual, 0);
    if (!actual.isValid())
        return;
    const QSignalBlocker calla(m_pVista->selectionModel());
    m_pVista->selectionModel()->setCurrentIndex(actual, Seleccion::ClearAndSelect | Seleccion::Current | Seleccion::Rows);
    // The blocked signals don't reach the view either, so it wouldn't scroll to the row by itself.
    m_pVista->scrollTo(actual);
}

// The indexes are copies: a slot may change the current row again, and with it Qt's own indexes.
void VCPVControlRejilla::onSelectChanged(QModelIndex actual, QModelIndex anterior)
{
    // An invalid index has row -1, which passes the comparison and is stored as it is. Rows after
    // the last record become -1 too.
    if (VCProcesadorListaClient *pLista = m_pModelo->GetLista())
        pLista->GetPropietario()->m_nDirActual = actual.row() < GetFilas() ? actual.row() : -1;
    // A script handler may delete this control, so after the script signal no member may be used
    // until the pointer has been checked. The other handlers with this pointer follow the same
    // pattern.
    const QPointer<VCPVControl> este(this);
    // Scripts hear only of another row, while the Qt signal below also comes when just the column
    // changes.
    if (actual.row() != anterior.row())
        emitSignalCurrentChanged(m_pVista, actual.row());
    if (este)
        emit currentChanged(actual, anterior);
}

void VCPVControlRejilla::onVerticalSectionPressed(int nFila)
{
    // Toggles the row without changing the current record or deselecting other rows.
    m_pVista->selectionModel()->select(m_pModelo->index(nFila, 0), Seleccion::Toggle | Seleccion::Rows);
    m_pVista->verticalHeader()->viewport()->update();
}

bool VCPVControlRejilla::EsMultiSeleccion() const { return m_pVista->selectionMode() == QAbstractItemView::ExtendedSelection; }

bool VCPVControlRejilla::GetMultiSeleccion(VCTabladir *pTabladir)
{
    return m_pModelo->GetFichasDe(m_pVista->selectionModel()->selection(), *pTabladir);
}

void VCPVControlRejilla::ClearMultiSeleccion() { m_pVista->clearSelection(); }     // keeps the current record

void VCPVControlRejilla::AddToMultiSeleccion(unsigned int nDir)
{
    // A record that isn't in the list gives an invalid index and is ignored.
    const QModelIndex index = m_pModelo->index(m_pModelo->Localiza(nDir), 0);
    if (index.isValid())
        m_pVista->selectionModel()->select(index, Seleccion::Select | Seleccion::Rows);
}

void VCPVControlRejilla::AddTabladirToMultiSeleccion(VCTabladir const &tabladir)
{
    // Selects all the rows in one call, so the selection changes once and not once for each
    // record.
    m_pVista->selectionModel()->select(m_pModelo->GetFilasDe(tabladir), Seleccion::Select);
}

void VCPVControlRejilla::RemoveFromMultiSeleccion(unsigned int nDir)
{
    const QModelIndex index = m_pModelo->index(m_pModelo->Localiza(nDir), 0);
    if (index.isValid())
        m_pVista->selectionModel()->select(index, Seleccion::Deselect | Seleccion::Rows);
}

void VCPVControlRejilla::selectAll() { m_pVista->selectAll(); }

void VCPVControlRejilla::onItemActivated(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    emitSignalItemActivated(m_pVista, index);
    if (este)
        emit activated(index);
}

void VCPVControlRejilla::onItemClicked(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    emitSignalItemClicked(m_pVista, index);
    if (!este)
        return;
    emit itemClicked(index);
    // A click on an editable cell goes on with the edit; on any other cell it submits the row
    // being edited. The control is checked again, because the slots of itemClicked may have
    // deleted it too.
    if (este && !(m_pModelo->flags(index) & Qt::ItemIsEditable))
        m_pModelo->submit();
}

// --- The list ----------------------------------------------------------------------------------------------------------

void VCPVControlRejilla::ResetModel()
{
    m_pModelo->Reset();
    ShowHideColumnas();
    onPieChanged();
}

// For changes that leave the list itself as it is: conditions, painted values and totals are
// renewed, but tabladirChanged isn't emitted.
void VCPVControlRejilla::Refrescar()
{
    ShowHideColumnas();
    m_pVista->viewport()->update();
    m_pModelo->RelanzaLector();
    onPieChanged();
    emitSignalListaCambiada(CambioPintado);
}

void VCPVControlRejilla::SetTabladir(VCTabladir *pTabladir)
{
    m_pModelo->SetTabladir(pTabladir);
    emit tabladirChanged();
}

void VCPVControlRejilla::AddTabladir(VCTabladir *pTabladir)
{
    m_pModelo->AddTabladir(pTabladir);
    emit tabladirChanged();
}

void VCPVControlRejilla::RemoveTabladir(VCTabladir *pTabladir)
{
    m_pModelo->RemoveTabladir(pTabladir);
    emit tabladirChanged();
}

void VCPVControlRejilla::cruzarTabladir(VCTabladir *pTabladir)
{
    m_pModelo->cruzarTabladir(pTabladir);
    emit tabladirChanged();
}

void VCPVControlRejilla::AddDir(unsigned int nDir)
{
    // Scripts may add a record in vain; the signal comes only if the model gave it a position.
    if (m_pModelo->AddDir(nDir) != SinPosicion)
        emit tabladirChanged();
}

void VCPVControlRejilla::RemoveAt(unsigned int nPosicion)
{
    if (m_pModelo->RemoveAt(nPosicion))
        emit tabladirChanged();
}

void VCPVControlRejilla::SetFilaActual(int nFila)
{
    if (nFila >= 0) {
        SetCurrentPundir(unsigned(nFila));
        return;
    }
    // No row is left to become current, so the selection model has nothing to report. The stored
    // position and both signals are therefore set off by hand.
    m_pModelo->GetLista()->GetPropietario()->m_nDirActual = -1;
    emitSignalCurrentChanged(m_pVista, -1);
    emit currentChanged(QModelIndex(), QModelIndex());
}

// The next record becomes the current one.
void VCPVControlRejilla::onQuitar()
{
    // The edit has to end first, because removing the row would move the rows under it. If the
    // edit goes on, nothing is removed.
    if (TerminaEdicion(eFilas) == eSigue)
        return;
    const unsigned int nActual = GetCurrentPundir();
    // Keeps onSelectChanged() from seeing the rows that become current for a moment during the
    // removal. This cuts every connection from the selection model to this control, and only
    // currentChanged is connected again below; a new connection of this kind must be restored
    // there as well.
    m_pVista->selectionModel()->disconnect(this);
    const bool bQuitada = m_pModelo->RemoveAt(nActual);
    if (bQuitada)
        m_pVista->selectionModel()->clear();              // otherwise the next row would become current without a signal
    connect(m_pVista->selectionModel(), &Seleccion::currentChanged, this, &VCPVControlRejilla::onSelectChanged);
    if (!bQuitada)
        return;
    // The following record moves up into the freed position. Of 3 records, removing position 0
    // makes the new position 0 current; removing position 2 leaves 2 records, and min(2, 1) picks
    // the last one. After the only record, min(0, -1) gives -1, which means no current row.
    SetFilaActual(qMin(int(nActual), GetFilas() - 1));
    emit tabladirChanged();
}

void VCPVControlRejilla::onFichaAgregada(unsigned int nDir)
{
    AddDir(nDir);
    SelectDir(nDir);
}

void VCPVControlRejilla::onFichaModificada(unsigned int)
{
    // The record's number isn't used: the whole visible area is repainted, and the reader starts
    // again.
    m_pVista->viewport()->update();
    m_pModelo->RelanzaLector();
    emitSignalListaCambiada(CambioFicha);
}

void VCPVControlRejilla::onFichaBorrada(unsigned int nDir)
{
    // The current record goes through onQuitar(), which picks its successor; for other records the
    // current one can stay. The first test keeps an nDir of 0 from being taken for the current
    // record.
    if (nDir && nDir == m_pModelo->GetDir(m_pVista->currentIndex()))
        onQuitar();
    else
        RemoveDir(nDir);
}

// --- Record forms ------------------------------------------------------------------------------------------------------

bool VCPVControlRejilla::Permite(EFormulario eFormulario) const
{
    VCProcesadorListaClient const *pLista = m_pModelo->GetLista();
    // An editable grid can add and modify records without a form, so these two are allowed even if
    // the base class refuses. Deleting still depends on the base class alone.
    return VCPVControlLista::Permite(eFormulario) || (eFormulario != eBaja && pLista && EsEditableRejilla(pLista->m_pMOMain));
}

VCPVControlLista::Comando VCPVControlRejilla::GetComando(int nAccion)
{
    if (nAccion == VCMenuListas::eAccionCopiar)
        return [this] { onCopy(); };
    return VCPVControlLista::GetComando(nAccion);
}

// Uses the form if the base class permits it. Otherwise the host hears doInsert first, and the
// grid adds a row in place only if it still exists, the forms haven't been ceded and adding is
// allowed. The result is then false, as no form has run.
bool VCPVControlRejilla::onFormularioAlta()
{
    if (VCPVControlLista::Permite(eAlta))
        return VCPVControlLista::onFormularioAlta();
    const QPointer<VCPVControl> este(this);
    emit doInsert();
    if (este && !FormulariosCedidos() && Permite(eAlta))
        OnEnLineaAlta();
    return false;
}

bool VCPVControlRejilla::onFormularioModificacion()
{
    if (VCPVControlLista::Permite(eModificacion))
        return onFormularioModificacionAtIndex(m_pVista->currentIndex());
    if (Permite(eModificacion))
        OnEnLineaModificacion();
    return false;
}

bool VCPVControlRejilla::onFormularioModificacionAtIndex(QModelIndex const &index)
{
    return ModificaConFormulario(m_pModelo->GetDir(index));
}

bool VCPVControlRejilla::onFormularioBaja()
{
    // The record is noted before the form runs, so that onFichaBorrada() gets the one that was
    // deleted even if the current row changes meanwhile.
    const QModelIndex index = m_pVista->currentIndex();
    const unsigned int nDir = m_pModelo->GetDir(index);
    if (!index.isValid() || !BorraConFormulario(nDir, index))
        return false;
    onFichaBorrada(nDir);
    return true;
}

// --- Copying -----------------------------------------------------------------------------------------------------------

void VCPVControlRejilla::onCopy()
{
    QModelIndexList celdas;
    // The selection model also returns cells of hidden columns, since selecting a row takes in all
    // its columns. They are dropped here, so that only what can be seen is copied.
    const QModelIndexList elegidas = m_pVista->selectionModel()->selectedIndexes();
    for (QModelIndex const &celda : elegidas) {
        if (!m_pVista->isColumnHidden(celda.column()) && !m_pVista->isRowHidden(celda.row()))
            celdas.append(celda);
    }
    m_pModelo->CopiaCeldas(celdas, m_pVista);
}

// --- For scripts -------------------------------------------------------------------------------------------------------

bool VCPVControlRejilla::showGrid() const { return m_pVista->showGrid(); }
void VCPVControlRejilla::setShowGrid(bool bShow) { m_pVista->setShowGrid(bShow); }
bool VCPVControlRejilla::isSortingEnabled() const { return m_pVista->isSortingEnabled(); }
void VCPVControlRejilla::setSortingEnabled(bool bSet) { m_pVista->setSortingEnabled(bSet); }
int VCPVControlRejilla::columnCount() const { return m_pModelo->columnCount(); }
bool VCPVControlRejilla::isColumnHidden(int nCol) const { return m_pVista->isColumnHidden(nCol); }
int VCPVControlRejilla::columnWidth(int nCol) const { return m_pVista->columnWidth(nCol); }
void VCPVControlRejilla::setColumnWidth(int nCol, int nWidth) { m_pVista->setColumnWidth(nCol, nWidth); }
void VCPVControlRejilla::resizeColumnToContents(int nCol) { m_pVista->resizeColumnToContents(nCol); }
void VCPVControlRejilla::resizeColumnsToContents() { m_pVista->resizeColumnsToContents(); }
bool VCPVControlRejilla::isRowHidden(int nRow) const { return m_pVista->isRowHidden(nRow); }
void VCPVControlRejilla::setRowVisible(int nRow, bool bVisible) { m_pVista->setRowHidden(nRow, !bVisible); }
void VCPVControlRejilla::resizeRowToContents(int nRow) { m_pVista->resizeRowToContents(nRow); }
void VCPVControlRejilla::resizeRowsToContents() { m_pVista->resizeRowsToContents(); }
int VCPVControlRejilla::dataType(int nCol) const { return m_pModelo->dataType(nCol); }

int VCPVControlRejilla::visibleColumnCount() const
{
    QList<int> ocultas;
    GetColumnasInvisibles(ocultas);
    return columnCount() - ocultas.size();
}

QVariant VCPVControlRejilla::data(int nRow, int nCol) const
{
    const int nTipo = dataType(nCol);
    const QModelIndex index = m_pModelo->index(nRow, nCol);
    // Scripts get an empty string for a cell outside the grid and for columns without text;
    // pictures are read with dataImage().
    if (!index.isValid() || nTipo == TypeNone || nTipo == TypeImage)
        return QString();
    // A script needs the value now and can't wait for the background reader. The flag is off only
    // during this call and gets its earlier value back on every way out.
    const QScopedValueRollback<bool> deVerdad(m_pModelo->m_bLecturaEnFondo, false);
    m_pModelo->AdelantaMaestros(nRow);
    return m_pModelo->data(index);
}

void VCPVControlRejilla::dataImage(int nRow, int nCol, VCImagen *pImagen) const
{
    if (!pImagen)
        return;
    const QModelIndex index = m_pModelo->index(nRow, nCol);
    const QScopedValueRollback<bool> deVerdad(m_pModelo->m_bLecturaEnFondo, false);
    // In an image column the picture is the value itself; in other columns it is the decoration
    // beside the text. An invalid index ends as a null image, so the caller's old picture doesn't
    // remain.
    const QVariant valor = index.isValid() ? m_pModelo->data(index, dataType(nCol) == TypeImage ? Qt::DisplayRole : Qt::DecorationRole) : QVariant();
    // The size is an upper limit for icons made of pixmaps: Qt doesn't enlarge them, so a 32 x 32
    // icon doesn't become 4096 pixels wide.
    pImagen->SetImage(valor.type() == QVariant::Icon ? valor.value<QIcon>().pixmap(QSize(4096, 4096)).toImage() : valor.value<QImage>());
}
