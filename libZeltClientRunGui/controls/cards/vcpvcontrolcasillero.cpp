/*
 * Shows the records of a list as equal cards in a table view with hidden headers. The model turns
 * list positions into cells, the delegate holds the editor, and this control keeps the view, the
 * list's current position and the handlers in step. Clicks and keys arrive as view signals, go to
 * the handlers and may end in Dispara(), which runs a process or opens a form. Layout changes go
 * through Reparte(), which restores the selection. Before code selects a card or changes the
 * direction or number of lines, TerminaEdicion() ends an open edit.
 */
#include "vcpvcontrolcasillero.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/genericos.h"
#include "catalogue/lists/casillero.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "records/vctabladir.h"
#include "script/admin/vsysinfo.h"
#include "shell/itemviews/vcdragtableview.h"
#include "shell/widgets/vcscroller.h"
#include "vccasilleroprodelegate.h"
#include "vccasilleropromodel.h"
#include <QGuiApplication>
#include <QHeaderView>
#include <QScrollBar>

VCPVControlCasillero::VCPVControlCasillero(QWidget *pParent)
    : VCPVControlLista(DataViewSlot, pParent)
    , m_pModelo(new VCCasilleroProModel)
    , m_pVista(new VCDragTableView(this))
    , m_pDelegado(new VCCasilleroProDelegate(m_pModelo.get(), m_pVista, this))
{
    // Qt applies a minimum section size of its own to headers, even hidden ones. Zero lets a row
    // or column be as small as the form.
    for (QHeaderView *pCabecera : {m_pVista->horizontalHeader(), m_pVista->verticalHeader()}) {
        pCabecera->hide();
        pCabecera->setMinimumSectionSize(0);
    }
    m_pVista->setShowGrid(false);
    m_pVista->setTabKeyNavigation(false);
    m_pVista->setEditTriggers(QAbstractItemView::DoubleClicked | QAbstractItemView::EditKeyPressed);     // typing doesn't start an edit
    m_pVista->setHorizontalScrollMode(QAbstractItemView::ScrollPerPixel);
    m_pVista->setVerticalScrollMode(QAbstractItemView::ScrollPerPixel);
    m_pVista->viewport()->setBackgroundRole(QPalette::Window);
    m_pVista->setModel(m_pModelo.get());
    m_pVista->setItemDelegate(m_pDelegado);
    if (VSysInfo::TienePantallaTactil())
        VCScroller::GrabGesture(m_pVista);
    m_pVista->installEventFilter(this);
    // Must come after setModel(), which gives the view a new selection model. A connection to the
    // earlier one would be lost.
    connect(m_pVista->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCPVControlCasillero::onSelectChanged);
    connect(m_pVista, &QAbstractItemView::activated, this, &VCPVControlCasillero::onItemActivated);
    connect(m_pVista, &QAbstractItemView::clicked, this, &VCPVControlCasillero::onItemClicked);
    connect(m_pVista, &QAbstractItemView::doubleClicked, this, &VCPVControlCasillero::onItemDoubleClicked);
    // Queued, so the delegate has finished its own work before the handlers run. They may do
    // anything, even delete this control and the delegate with it.
    connect(m_pDelegado, &VCCasilleroProDelegate::fichaModificada, this, &VCPVControlCasillero::onFichaModificada, Qt::QueuedConnection);
    connect(m_pDelegado, &VCCasilleroProDelegate::fichaBorrada, this, &VCPVControlCasillero::onFichaBorrada);
    // AjustaAlTamano() does nothing while an editor is open, so a resize during an edit is made up
    // for here. The zero timer lets the closing finish first.
    connect(m_pDelegado, &QAbstractItemDelegate::closeEditor, this, [this] { QTimer::singleShot(0, this, [this] { AjustaAlTamano(); }); });
    SetMainWidget(m_pVista);
}

VCPVControlCasillero::~VCPVControlCasillero()
{
    // Cuts the ties first, so that events and signals from the dying view don't reach a control
    // that is already half destroyed.
    m_pVista->removeEventFilter(this);
    m_pVista->disconnect(this);
    m_pVista->selectionModel()->disconnect(this);
    // Left to the QWidget destructor, the view would be deleted after the members, and so after
    // the model it still uses.
    delete m_pVista;                                      // before the model; also deletes the editor
}

bool VCPVControlCasillero::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    m_pModelo->Init(pProcesador);
    // Without a form the size stays as it was, 0 x 0 at first. It has to be known before
    // ajustTableHorizontal(), which uses it for the sections.
    if (VCMapObjeto const *pFormulario = m_pModelo->GetFormulario())
        m_casilla = QSize(GetAnchoFormulario(pFormulario), GetAltoFormulario(pFormulario));
    ajustTableHorizontal(m_pModelo->EsHorizontal());
    if (!EmpiezaInit())
        return false;
    SetFormularios(GetFormularioAltaCasillero(pObjeto), GetFormularioModificacionCasillero(pObjeto), GetFormularioBajaCasillero(pObjeto),
                   eAvisaBaja | eCedeAlAnfitrion);
    PonToolbarDeObjeto(GetToolbarCasillero(pObjeto), GetPosicionToolbarCasillero(pObjeto));
    PonMenuDeObjeto(m_pVista, GetTipoDeMenupopupCasillero(pObjeto), GetMenupopupCasillero(pObjeto));
    // With this style, pressing the mouse button already triggers the card's command, in addition
    // to the normal activation.
    if (pObjeto->TieneEstilo(VCMapObjeto::SimpleClick))
        connect(m_pVista, &QAbstractItemView::pressed, this, &VCPVControlCasillero::onItemClickedDispara);
    // If the current record isn't in the list, the position is SinPosicion and nothing gets
    // selected.
    SetCurrentPundir(GetPosicion(GetDirActual()));
    TerminaInit(int(GetTimerCasillero(pObjeto)));
    return true;
}

VCProcesador *VCPVControlCasillero::GetProcesadorInterno() { return m_pModelo->GetLista(); }
QWidget *VCPVControlCasillero::GetWidgetMain() { return m_pVista; }

// Returns eNada if no card is being edited. With eMira the editor is only asked and stays open;
// eDescarta closes it without saving; other values save.
VCPVControl::ETrasFin VCPVControlCasillero::TerminaEdicion(EFin eFin)
{
    const QPointer<VCPVControl> este(this);
    if (!m_pDelegado->GetEditor())
        return eNada;
    if (eFin == eMira)
        return m_pDelegado->GetEditor()->TerminaEdicion(eMira);
    if (eFin != eDescarta) {
        const bool bGuardada = m_pDelegado->Guarda();
        // Saving can run handlers that delete this control, so este is tested before
        // FilaSinGuardar() is called on it. The result is then eSigue, at which setScrollHoriz(),
        // setRowsOrCols() and SelectPundir() stop without touching the object again.
        return !este ? eSigue : bGuardada ? eGuardado : FilaSinGuardar(eFin);
    }
    m_pDelegado->Cierra();
    return eDescartado;
}

bool VCPVControlCasillero::TecleaFila() const { return m_pDelegado->GetEditor(); }

VCFicha *VCPVControlCasillero::GetFichaAtPoint(QPoint const &punto)
{
    // The point is relative to this control, but indexAt() expects viewport coordinates.
    return m_pModelo->GetFicha(m_pVista->indexAt(m_pVista->viewport()->mapFrom(this, punto)));
}

void VCPVControlCasillero::ResetModel()
{
    TerminaEdicion(eFilas);
    m_pModelo->Reset();
    // The owner's m_nDirActual holds a position in the list, not a record number, as
    // onSelectChanged() stores it. Without a current record the announced one is forgotten, so
    // that the next card to become current is reported even if it is the same as before.
    if (GetDirActual())
        SelectPundir(unsigned(GetLista()->GetPropietario()->m_nDirActual));
    else
        m_nDirAnunciada = 0;
}

void VCPVControlCasillero::Refrescar()
{
    m_pDelegado->Caduca();
    emitSignalListaCambiada(CambioPintado);
}

// --- Rows and columns --------------------------------------------------------------------------------------------------

void VCPVControlCasillero::ajustTableHorizontal(bool bHorizontal)
{
    // Cards keep their form size in the scrolling direction and share the space in the other. With
    // a form of 200 x 80 and horizontal scrolling, columns are 200 wide and the rows divide the
    // height of the view among them.
    QHeaderView *pFija = bHorizontal ? m_pVista->horizontalHeader() : m_pVista->verticalHeader();
    QHeaderView *pEstirada = bHorizontal ? m_pVista->verticalHeader() : m_pVista->horizontalHeader();
    pFija->setSectionResizeMode(QHeaderView::Fixed);
    pFija->setDefaultSectionSize(bHorizontal ? m_casilla.width() : m_casilla.height());
    pEstirada->setSectionResizeMode(QHeaderView::Stretch);
    // Keeps room for at least one whole card in the scrolling direction. The other direction may
    // shrink freely because its sections stretch.
    m_pVista->setMinimumSize(bHorizontal ? m_casilla.width() : 0, bHorizontal ? 0 : m_casilla.height());
}

// Runs the change, and selects the same cards again if their cells have changed.
void VCPVControlCasillero::Reparte(std::function<void()> const &cambio)
{
    // The current card is kept by its position and the selected ones by record number, because
    // indexes don't survive a change of cells. The positions stay valid since the change concerns
    // the layout and not the list.
    const unsigned int nActual = GetCurrentPundir();
    VCTabladir elegidas;
    GetMultiSeleccion(&elegidas);
    cambio();
    if (m_pVista->selectionModel()->hasSelection() || m_pVista->currentIndex().isValid())
        return;                                           // the selection is unchanged
    // NoUpdate moves the current card without selecting it, as it needn't have been part of the
    // selection. onSelectChanged() recognizes the same record and doesn't inform the handlers.
    m_pVista->selectionModel()->setCurrentIndex(m_pModelo->GetIndex(nActual), QItemSelectionModel::NoUpdate);
    AddTabladirToMultiSeleccion(elegidas);
}

// Changes the layout to fit the size, but not while a card is being edited.
void VCPVControlCasillero::AjustaAlTamano()
{
    // Compares the number of lines that would fit with the one in use, so most small steps of a
    // resize don't cause a new layout.
    if (!m_pDelegado->GetEditor() && m_pModelo->CalculaLineas(isHorizontalScroll(), size()) != getRowsOrCols())
        Reparte([this] { m_pModelo->RecalcularFilasColumnas(size()); });
}

void VCPVControlCasillero::resizeEvent(QResizeEvent *pEvento)
{
    AjustaAlTamano();
    VCPVControlLista::resizeEvent(pEvento);
}

void VCPVControlCasillero::setScrollHoriz(bool bHorizontal)
{
    // The edit is ended before the cards move to other cells. With eSigue the direction stays as
    // it is.
    if (TerminaEdicion(eFilas) == eSigue)
        return;
    Reparte([&] {
        for (QHeaderView *pCabecera : {m_pVista->horizontalHeader(), m_pVista->verticalHeader()})
            pCabecera->setSectionResizeMode(QHeaderView::Fixed);             // otherwise all cards would be squeezed into the view
        m_pModelo->SetHorizontal(bHorizontal, size());
        // Lets one of the two headers stretch again, now that the model has its new rows and
        // columns.
        ajustTableHorizontal(bHorizontal);
    });
}

void VCPVControlCasillero::setRowsOrCols(int nRowCols)
{
    if (TerminaEdicion(eFilas) != eSigue)
        Reparte([&] { m_pModelo->SetNumeroColsOrRows(nRowCols); });
}

bool VCPVControlCasillero::isHorizontalScroll() const { return m_pModelo->EsHorizontal(); }
bool VCPVControlCasillero::isAutoRowsOrCols() const { return m_pModelo->EsAutomatico(); }
int VCPVControlCasillero::getRowsOrCols() const { return m_pModelo->GetNumeroColsOrRows(); }

QSize VCPVControlCasillero::sizeHint() const
{
    // Asks for two cards in both directions plus a scroll bar and the frame. With a form of 200 x
    // 100, a bar of 17 and a frame of 1, nBarra is 19 and the hint at least 419 x 219.
    const int nBarra = m_pVista->verticalScrollBar()->sizeHint().width() + 2 * m_pVista->frameWidth();
    return VCPVControlLista::sizeHint().expandedTo(2 * m_casilla + QSize(nBarra, nBarra));
}

// --- Selection ---------------------------------------------------------------------------------------------------------

unsigned int VCPVControlCasillero::GetPundir(QModelIndex const &index) const { return m_pModelo->GetPundir(index); }
unsigned int VCPVControlCasillero::GetCurrentPundir() const { return GetPundir(m_pVista->currentIndex()); }
bool VCPVControlCasillero::EsMultiSeleccion() const { return m_pVista->selectionMode() == QAbstractItemView::ExtendedSelection; }
void VCPVControlCasillero::ClearMultiSeleccion() { m_pVista->clearSelection(); }
void VCPVControlCasillero::selectAll() { m_pVista->selectAll(); }

void VCPVControlCasillero::SetCurrentPundir(unsigned int nPosicion)
{
    // SinPosicion leaves the current card as it is, instead of clearing it.
    if (nPosicion != SinPosicion)
        SelectPundir(nPosicion);
}

void VCPVControlCasillero::SelectPundir(unsigned int nPosicion)
{
    // If the edit can't be ended, the current card doesn't move, so the editor stays on its
    // record.
    if (TerminaEdicion(eFilas) != eSigue)
        m_pVista->selectionModel()->setCurrentIndex(m_pModelo->GetIndex(nPosicion), QItemSelectionModel::Select);
}

bool VCPVControlCasillero::GetMultiSeleccion(VCTabladir *pTabladir)
{
    return m_pModelo->GetFichas(m_pVista->selectionModel()->selection(), *pTabladir);
}

void VCPVControlCasillero::Marca(unsigned int nDir, QItemSelectionModel::SelectionFlag eComo)
{
    // select() leaves the current card alone, so marking a record doesn't inform the handlers of a
    // new current one.
    m_pVista->selectionModel()->select(m_pModelo->GetIndex(GetPosicion(nDir)), eComo);
}

void VCPVControlCasillero::AddTabladirToMultiSeleccion(VCTabladir const &tabladir)
{
    // Selects the cells in a single call, so the view reports one change of selection and not one
    // per record.
    m_pVista->selectionModel()->select(m_pModelo->GetCeldasDe(tabladir), QItemSelectionModel::Select);
}

// --- Clicks and keys ---------------------------------------------------------------------------------------------------

// The indexes are copies: a slot may change the current card again, and with it Qt's own indexes.
void VCPVControlCasillero::onSelectChanged(QModelIndex indexCurrent, QModelIndex indexPrevious)
{
    // Stored before any signal goes out, so that handlers already find the new position in the
    // list.
    GetLista()->GetPropietario()->m_nDirActual = int(GetPundir(indexCurrent));
    const unsigned int nDir = m_pModelo->GetDir(indexCurrent);
    // The exchange notes the new record in either case. If record 57 was announced and Reparte()
    // makes it current again, there is no previous index and the method ends here. A move from 57
    // to 58 is reported.
    if (std::exchange(m_nDirAnunciada, nDir) == nDir && !indexPrevious.isValid())
        return;                                           // still the same card, after a new layout
    // A handler may close the form and delete this control. The pointer then becomes null and the
    // second signal is left out. The other slots here do the same.
    const QPointer<VCPVControl> este(this);
    emitSignalCurrentChanged(m_pVista, indexCurrent, indexPrevious);
    if (este)
        emit currentChanged(indexCurrent, indexPrevious);
}

void VCPVControlCasillero::onItemActivated(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    emitSignalItemActivated(m_pVista, index);
    if (este)
        emit activated(index);
    // este comes first in the test because m_bElegir is itself a member. While a record is being
    // chosen, activation must not also run the card's command.
    if (este && !m_bElegir)
        Dispara(index);
}

void VCPVControlCasillero::onItemClicked(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    emitSignalItemClicked(m_pVista, index);
    if (este)
        emit itemClicked(index);
}

void VCPVControlCasillero::onItemDoubleClicked(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    emitSignalItemDoubleClicked(m_pVista, index);
    if (este)
        emit itemDoubleClicked(index);
}

void VCPVControlCasillero::onItemClickedDispara(QModelIndex const &index)
{
    // The view sends pressed() for other buttons too, for example when the context menu is opened.
    // The comparison also excludes the left button held together with another.
    if (QGuiApplication::mouseButtons() == Qt::LeftButton)
        Dispara(index);
}

void VCPVControlCasillero::Dispara(QModelIndex const &index)
{
    const EMIComandoCasillero eComando = GetComandoCasillero(GetObjetoMain());
    if (eComando == EMIComandoCasillero::EjecutarProceso)
        onEjecutarProcesoAtIndex(index);
    else if (eComando == EMIComandoCasillero::AbrirFormularioDeModificacion)
        onFormularioModificacionAtIndex(index);
}

void VCPVControlCasillero::onEjecutarProcesoAtIndex(QModelIndex const &index)
{
    // Nothing runs if no process is set, if the cell has record number 0 or if
    // FormulariosCedidos() is true.
    VCMapObjeto const *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetProcesoCasillero(GetObjetoMain()));
    if (!pProceso || !m_pModelo->GetDir(index) || FormulariosCedidos())
        return;
    const QPointer<VCPVControl> este(this);
    EjecutaConFicha(*GetLista(), m_pModelo->GetDir(index), pProceso);
    // The process may have changed the record, so the cards are brought up to date, provided the
    // control still exists.
    if (este)
        Refrescar();
}

// --- Records -----------------------------------------------------------------------------------------------------------

bool VCPVControlCasillero::onFormularioModificacionAtIndex(QModelIndex const &index) { return ModificaConFormulario(m_pModelo->GetDir(index)); }

bool VCPVControlCasillero::onFormularioBaja()
{
    const QModelIndex actual = m_pVista->currentIndex();
    // The record number is read before the deletion, because afterwards the index may stand for
    // another card.
    const unsigned int nDir = m_pModelo->GetDir(actual);
    // If the deletion doesn't take place, the list is left unchanged and the card stays.
    if (!actual.isValid() || !BorraConFormulario(nDir, actual))
        return false;
    onFichaBorrada(nDir);
    return true;
}

void VCPVControlCasillero::onFichaAgregada(unsigned int nDir)
{
    // The record needs a position in the list before it can be selected. The old selection is
    // cleared in between because selecting a position adds to it.
    AddDir(nDir);
    ClearMultiSeleccion();
    SelectDir(nDir);
}

void VCPVControlCasillero::onFichaModificada(unsigned int)
{
    const QPointer<VCPVControl> este(this);
    emitSignalListaCambiada(CambioFicha);
    if (este)
        Refrescar();
}
