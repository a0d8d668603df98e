/*
 * Shows the records of a list as items of a Qt list view, and turns what happens in the view into
 * signals of the control and calls to its forms. The constructor joins view and model; Init then
 * gives the list to the model and applies look, forms, menu and toolbar from the map object. The
 * current row can change in the view or through SetCurrentPundir, and both ways reach
 * PonFilaActual. Slots may delete the control while a signal is sent, so handlers that go on
 * afterwards check that it still exists. The methods for scripts pass their values on to the view.
 */
#include "vcpvcontrollistview.h"
#include "catalogue/lists/listview.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "script/admin/vsysinfo.h"
#include "records/vcclientficha.h"
#include "shell/itemviews/vcdraglistview.h"
#include "shell/widgets/vcscroller.h"
#include "controls/models/vclistpromodel.h"
#include <QApplication>
#include <QStyledItemDelegate>

// All items get the size of the first one. So this delegate leaves enough room for longer texts.
namespace {
class VCDelegadoListView : public QStyledItemDelegate
{
public:
    using QStyledItemDelegate::QStyledItemDelegate;
    QSize sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const override
    {
        // Sets a minimum width and leaves the height alone. With 20 characters and an M of 10
        // pixels, items are at least 200 pixels wide.
        return QStyledItemDelegate::sizeHint(opcion, index).expandedTo(QSize(m_nCaracteres * opcion.fontMetrics.horizontalAdvance(QLatin1Char('M')), 0));
    }
    int m_nCaracteres = 0;
};
}

VCPVControlListView::VCPVControlListView(QWidget *pParent)
    : VCPVControlListPro(DataViewListView, pParent)
    , m_pVista(new VCDragListView(this))
{
    m_pVista->setResizeMode(QListView::Adjust);
    // Must come before the connection to selectionModel() below: setModel gives the view a new
    // selection model, and a connection to the former one would be of no use.
    m_pVista->setModel(m_pModelo.get());
    if (VSysInfo::TienePantallaTactil())
        VCScroller::GrabGesture(m_pVista);
    m_pVista->installEventFilter(this);
    connect(m_pVista->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCPVControlListView::onSelectChanged);
    connect(m_pVista, &QAbstractItemView::activated, this, &VCPVControlListView::onItemActivated);
    connect(m_pVista, &QAbstractItemView::clicked, this, [this](QModelIndex const &index) {
        emitSignalItemClicked(m_pVista, index);
        emit itemClicked(index);
    });
    connect(m_pVista, &QAbstractItemView::doubleClicked, this, [this](QModelIndex const &index) {
        emitSignalItemDoubleClicked(m_pVista, index);
        emit itemDoubleClicked(index);
    });
    SetMainWidget(m_pVista);
}

VCPVControlListView::~VCPVControlListView()
{
    // Signals are cut first, so that taking the model away doesn't call slots of a control that is
    // being destroyed. The selection model has to be disconnected before setModel replaces it.
    m_pVista->disconnect(this);
    m_pVista->selectionModel()->disconnect(this);
    // The view is a child widget and is deleted after the members of the base class, the model
    // among them. It mustn't keep pointing to the model.
    m_pVista->setModel(nullptr);
}

bool VCPVControlListView::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    // Goes first because PonVista asks the model for its list.
    InitModelo(pProcesador, GetFormulaContenidoListView(pObjeto), GetCampoIconoListView(pObjeto));
    if (!EmpiezaInit())
        return false;
    PonVista(pObjeto);
    SetFormularios(GetFormularioAltaListView(pObjeto), GetFormularioModificacionListView(pObjeto), GetFormularioBajaListView(pObjeto));
    PonMenuDeObjeto(m_pVista, GetTipoDeMenupopupListView(pObjeto), GetMenupopupListView(pObjeto));
    PonToolbarDeObjeto(GetToolbarListView(pObjeto), GetPosicionToolbarListView(pObjeto));
    // Selects in the view the position that the control already has. Without one, the call would
    // clear the current item.
    if (GetCurrentPundir() != SinPosicion)
        SetCurrentPundir(GetCurrentPundir());
    TerminaInit(int(GetTimerListView(pObjeto)));
    return true;
}

void VCPVControlListView::PonVista(VCMapObjeto const *pObjeto)
{
    PonAspecto(m_pVista, GetFuenteListView(pObjeto), GetColorTextListView(pObjeto), GetMapDibujoIconoVacioListView(pObjeto));
    m_pVista->setIconSize(GetQtSizeIconoListView(pObjeto));
    m_pVista->setViewMode(GetViewModeListView(pObjeto) == EMIViewModeListView::Lista ? QListView::ListMode : QListView::IconMode);
    m_pVista->setMovement(QListView::Static);             // items can be dragged to other controls, but not rearranged
    m_pVista->setWrapping(GetWrappingListView(pObjeto));
    m_pVista->setSpacing(GetEspaciadoListView(pObjeto));
    m_pVista->setUniformItemSizes(true);
    auto *pDelegado = new VCDelegadoListView(m_pVista);
    // Short contents get the room they need and long ones at most 20 characters: a length of 8
    // gives 8, one of 50 gives 20.
    pDelegado->m_nCaracteres = qMin(GetFormulaContenidoListView(pObjeto).GetLenResultado(m_pModelo->GetLista()->GetMapTabla()), 20);
    // A view doesn't take ownership of its delegate. This one is deleted as a child of the view.
    m_pVista->setItemDelegate(pDelegado);
    // Uses pressed and not clicked, because the slot looks at the buttons that are down, and on
    // clicked the button has already been released.
    if (pObjeto->TieneEstilo(VCMapObjeto::SimpleClick))
        connect(m_pVista, &QAbstractItemView::pressed, this, &VCPVControlListView::onItemClickedDispara);
}

QWidget *VCPVControlListView::GetWidgetMain() { return m_pVista; }
int VCPVControlListView::GetFilaActual() const { return m_pVista->currentIndex().row(); }

VCFicha *VCPVControlListView::GetFichaAtPoint(QPoint const &punto)
{
    // The point is relative to this control, but indexAt expects viewport coordinates, which
    // differ by the frame and the place of the view.
    return m_pModelo->GetFichaAt(m_pVista->indexAt(m_pVista->viewport()->mapFrom(this, punto)));
}

// --- The current record ------------------------------------------------------------------------------------------------

void VCPVControlListView::SetCurrentPundir(unsigned int nPosicion)
{
    // A position beyond the last row leaves the list without a current item.
    const bool bEsta = nPosicion < unsigned(m_pModelo->rowCount());
    m_pVista->selectionModel()->setCurrentIndex(bEsta ? m_pModelo->index(int(nPosicion), 0) : QModelIndex(),
                                                QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Current);
    // Qt sends no currentChanged if the index is the same as before, so the row is also passed on
    // here. If it did change, onSelectChanged has already done so.
    PonFilaActual(bEsta ? int(nPosicion) : -1);
}

// The indexes are copies: a slot may change the current row again, and with it Qt's own indexes.
void VCPVControlListView::onSelectChanged(QModelIndex actual, QModelIndex anterior)
{
    const QPointer<VCPVControl> este(this);
    // Before the signals, so that slots find the new record as the current one. Without a current
    // item the row is -1.
    PonFilaActual(actual.row());
    emitSignalCurrentChanged(m_pVista, actual, anterior);
    if (este)
        emit currentChanged(actual, anterior);
}

void VCPVControlListView::onItemActivated(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    emitSignalItemActivated(m_pVista, index);
    // If the control is for choosing a record, activating it doesn't open the form. The form can
    // also end with the control deleted, hence the second check below.
    if (este && !m_bElegir)
        onFormularioModificacion();
    if (este)
        emit activated(index);
}

void VCPVControlListView::onItemClickedDispara(QModelIndex const &index)
{
    // Keeps a press of the right button, which asks for the menu, from opening the form.
    if (QApplication::mouseButtons() == Qt::LeftButton)
        onFormularioModificacionAtIndex(unsigned(index.row()));
}

void VCPVControlListView::selectAll() { m_pVista->selectAll(); }

// --- For scripts -------------------------------------------------------------------------------------------------------

int VCPVControlListView::flow() const { return m_pVista->flow(); }
// Scripts use the numbers of Qt's enums, here 0 for LeftToRight and 1 for TopToBottom. The other
// setters with a cast work the same way.
void VCPVControlListView::setFlow(int n) { m_pVista->setFlow(QListView::Flow(n)); }
bool VCPVControlListView::isWrapping() const { return m_pVista->isWrapping(); }
void VCPVControlListView::setWrapping(bool b) { m_pVista->setWrapping(b); }
int VCPVControlListView::layoutMode() const { return m_pVista->layoutMode(); }
void VCPVControlListView::setLayoutMode(int n) { m_pVista->setLayoutMode(QListView::LayoutMode(n)); }
int VCPVControlListView::movement() const { return m_pVista->movement(); }
void VCPVControlListView::setMovement(int n) { m_pVista->setMovement(QListView::Movement(n)); }
int VCPVControlListView::resizeMode() const { return m_pVista->resizeMode(); }
void VCPVControlListView::setResizeMode(int n) { m_pVista->setResizeMode(QListView::ResizeMode(n)); }
int VCPVControlListView::spacing() const { return m_pVista->spacing(); }
void VCPVControlListView::setSpacing(int n) { m_pVista->setSpacing(n); }
bool VCPVControlListView::uniformItemSizes() const { return m_pVista->uniformItemSizes(); }
void VCPVControlListView::setUniformItemSizes(bool b) { m_pVista->setUniformItemSizes(b); }
int VCPVControlListView::viewMode() const { return m_pVista->viewMode(); }
// Qt also adapts the properties that nobody has set, such as the flow. Movement, wrapping and
// spacing stay as PonVista left them.
void VCPVControlListView::setViewMode(int n) { m_pVista->setViewMode(QListView::ViewMode(n)); }
bool VCPVControlListView::wordWrap() const { return m_pVista->wordWrap(); }
void VCPVControlListView::setWordWrap(bool b) { m_pVista->setWordWrap(b); }
// Negative until a grid size is set, as Qt starts with an invalid size.
int VCPVControlListView::gridWidth() const { return m_pVista->gridSize().width(); }
int VCPVControlListView::gridHeight() const { return m_pVista->gridSize().height(); }
// A size that isn't empty makes Qt lay the items out in a grid; an empty one goes back to their
// own sizes.
void VCPVControlListView::setGridSize(int nWidth, int nHeight) { m_pVista->setGridSize(QSize(nWidth, nHeight)); }
void VCPVControlListView::scrollToBottom() { m_pVista->scrollToBottom(); }
void VCPVControlListView::scrollToTop() { m_pVista->scrollToTop(); }
void VCPVControlListView::scrollToItem(int nIndex) { m_pVista->scrollTo(m_pModelo->index(nIndex, 0)); }
