#include "vcpvcontrollistview.h"
#include "boxes/vcmapestibador.h"
#include "catalogue/dibujo.h"
#include "catalogue/listview.h"
#include "model/vccolor.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vctabladir.h"
#include "script/vsysinfo.h"
#include "shell/vcdraglistview.h"
#include "shell/vcscroller.h"
#include "vclistpromodel.h"
#include <QApplication>
#include <QMenu>
#include <QStyledItemDelegate>
#include <QToolBar>

constexpr int CambioFicha = 14, CambioPintado = 15;       // told by "Lista cambiada" beside the changes of the list itself

// All items have the size of the first one: it leaves room for the longest text.
namespace {
class VCDelegadoListView : public QStyledItemDelegate
{
public:
    using QStyledItemDelegate::QStyledItemDelegate;
    QSize sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const override
    {
        return QStyledItemDelegate::sizeHint(opcion, index).expandedTo(QSize(m_nCaracteres * opcion.fontMetrics.horizontalAdvance(QLatin1Char('M')), 0));
    }
    int m_nCaracteres = 0;
};
}

VCPVControlListView::VCPVControlListView(QWidget *pParent)
    : VCPVControlLista(DataViewListView, pParent)
    , m_pModelo(new VCListProModel)
    , m_pVista(new VCDragListView(this))
{
    m_pVista->setResizeMode(QListView::Adjust);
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
    m_pVista->disconnect(this);
    m_pVista->selectionModel()->disconnect(this);
    m_pVista->setModel(nullptr);
}

bool VCPVControlListView::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    const VCFormula icono = GetCampoIconoListView(pObjeto);
    const int nClase = icono.GetClase();
    const bool bCampo = nClase == VCFormula::eCampo || nClase == VCFormula::eRutaCampo;
    m_pModelo->Init(pProcesador, GetFormulaContenidoListView(pObjeto), bCampo ? icono.GetTextoCompacto().mid(1) : QString());
    if (!EmpiezaInit())
        return false;
    PonVista(pObjeto);
    SetFormularios(GetFormularioAltaListView(pObjeto), GetFormularioModificacionListView(pObjeto), GetFormularioBajaListView(pObjeto));
    PonMenuDeObjeto(m_pVista, GetTipoDeMenupopupListView(pObjeto), GetMenupopupListView(pObjeto));
    PonToolbarDeObjeto(GetToolbarListView(pObjeto), GetPosicionToolbarListView(pObjeto));
    if (GetCurrentPundir() != SinPosicion)
        SetCurrentPundir(GetCurrentPundir());
    TerminaInit(int(GetTimerListView(pObjeto)));
    return true;
}

void VCPVControlListView::PonVista(VCMapObjeto const *pObjeto)
{
    m_pVista->setFont(GetFuenteListView(pObjeto).getFont());
    m_pVista->setIconSize(GetQtSizeIconoListView(pObjeto));
    if (VCMapObjeto const *pDibujo = GetMapDibujoIconoVacioListView(pObjeto)) {
        QIcon icono;
        GetIconoDibujo(pDibujo, icono);
        m_pModelo->SetIconoVacio(icono);
    }
    m_pVista->setViewMode(GetViewModeListView(pObjeto) == EMIViewModeListView::Lista ? QListView::ListMode : QListView::IconMode);
    m_pVista->setMovement(QListView::Static);             // dragging hands records over, it doesn't rearrange them
    m_pVista->setWrapping(GetWrappingListView(pObjeto));
    m_pVista->setSpacing(GetEspaciadoListView(pObjeto));
    m_pVista->setUniformItemSizes(true);
    auto *pDelegado = new VCDelegadoListView(m_pVista);
    pDelegado->m_nCaracteres = qMin(GetFormulaContenidoListView(pObjeto).GetLenResultado(m_pModelo->GetLista()->GetMapTabla()), 20);
    m_pVista->setItemDelegate(pDelegado);
    const VCColor color = GetColorTextListView(pObjeto);
    QPalette paleta = m_pVista->palette();
    for (const QPalette::ColorGroup eGrupo : {QPalette::Active, QPalette::Inactive, QPalette::Disabled}) {
        const bool bApagado = color.m_nTipo == VCColor::Fijo && eGrupo == QPalette::Disabled;
        paleta.setColor(eGrupo, QPalette::Text, bApagado ? color.getColor(eGrupo).darker(200) : color.getColor(eGrupo));
    }
    m_pVista->setPalette(paleta);
    if (pObjeto->TieneEstilo(VCMapObjeto::SimpleClick))
        connect(m_pVista, &QAbstractItemView::pressed, this, &VCPVControlListView::onItemClickedDispara);
}

VCProcesador *VCPVControlListView::GetProcesadorInterno() { return m_pModelo->GetLista(); }
VCProcesador *VCPVControlListView::GetProcesadorActivo() { return m_pModelo->GetLista(); }
QWidget *VCPVControlListView::GetWidgetMain() { return m_pVista; }
void VCPVControlListView::ResetModel() { m_pModelo->Reset(); }

void VCPVControlListView::Refrescar()
{
    m_pVista->viewport()->update();
    emitSignalListaCambiada(CambioPintado);
}

VCFicha *VCPVControlListView::GetFichaAtPoint(QPoint const &punto)
{
    return m_pModelo->GetFicha(m_pVista->indexAt(m_pVista->viewport()->mapFrom(this, punto)));
}

// --- The current record ------------------------------------------------------------------------------------------------

unsigned int VCPVControlListView::GetCurrentPundir() const
{
    VCProcesadorListaClient *pLista = m_pModelo->GetLista();
    return pLista ? unsigned(pLista->GetPropietario()->m_nDirActual) : SinPosicion;
}

void VCPVControlListView::SetCurrentPundir(unsigned int nPosicion)
{
    const bool bEsta = nPosicion < unsigned(m_pModelo->rowCount());
    m_pVista->selectionModel()->setCurrentIndex(bEsta ? m_pModelo->index(int(nPosicion), 0) : QModelIndex(),
                                                QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Current);
    m_pModelo->GetLista()->GetPropietario()->m_nDirActual = bEsta ? int(nPosicion) : -1;
}

void VCPVControlListView::SelectDir(unsigned int nDir)
{
    const unsigned int n = m_pModelo->GetLista()->GetPropietario()->m_pTabladir->LocalizarDir(nDir);
    if (n != VCTabladir::NoEsta)
        SetCurrentPundir(n);
}

void VCPVControlListView::onSelectChanged(QModelIndex const &actual, QModelIndex const &anterior)
{
    if (VCProcesadorListaClient *pLista = m_pModelo->GetLista())
        pLista->GetPropietario()->m_nDirActual = actual.row();
    emitSignalCurrentChanged(m_pVista, actual, anterior);
    emit currentChanged(actual, anterior);
}

bool VCPVControlListView::GetMultiSeleccion(VCTabladir *pTabladir)
{
    pTabladir->LiberarAllBloques();
    const unsigned int nDir = GetDirActual();
    if (nDir)
        pTabladir->Add(nDir);
    return nDir;
}

void VCPVControlListView::onItemActivated(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    emitSignalItemActivated(m_pVista, index);
    if (este && !m_bElegir)
        onFormularioModificacion();
    if (este)
        emit activated(index);
}

void VCPVControlListView::onItemClickedDispara(QModelIndex const &index)
{
    if (QApplication::mouseButtons() == Qt::LeftButton)
        onFormularioModificacionAtIndex(unsigned(index.row()));
}

// --- The list ----------------------------------------------------------------------------------------------------------

void VCPVControlListView::SetTabladir(VCTabladir *pTabladir)
{
    m_pModelo->SetTabladir(pTabladir, false);
    emit tabladirChanged();
}

void VCPVControlListView::AddTabladir(VCTabladir *pTabladir)
{
    m_pModelo->AddTabladir(pTabladir);
    emit tabladirChanged();
}

void VCPVControlListView::RemoveTabladir(VCTabladir *pTabladir)
{
    const unsigned int nActual = GetCurrentPundir();
    m_pModelo->RemoveTabladir(pTabladir);
    SetCurrentPundir(nActual);
    emit tabladirChanged();
}

void VCPVControlListView::cruzarTabladir(VCTabladir *pTabladir)
{
    const unsigned int nDir = GetDirActual();
    m_pModelo->CruzarTabladir(pTabladir);
    SelectDir(nDir);
    emit tabladirChanged();
}

void VCPVControlListView::AddDir(unsigned int nDir)
{
    const unsigned int n = m_pModelo->AddDir(nDir);
    if (n == VCTabladir::NoEsta)
        return;
    SetCurrentPundir(n);
    emit tabladirChanged();
}

void VCPVControlListView::RemoveDir(unsigned int nDir)
{
    RemoveAt(m_pModelo->GetLista()->GetPropietario()->m_pTabladir->LocalizarDir(nDir));
}

void VCPVControlListView::RemoveAt(unsigned int nPosicion)
{
    if (QuitaFila(nPosicion))
        emit tabladirChanged();
}

// The view keeps its current record, which then stands elsewhere.
bool VCPVControlListView::QuitaFila(unsigned int nPosicion)
{
    if (!m_pModelo->RemoveAt(nPosicion))
        return false;
    m_pModelo->GetLista()->GetPropietario()->m_nDirActual = m_pVista->currentIndex().row();
    return true;
}

void VCPVControlListView::onQuitar()
{
    const unsigned int nActual = GetCurrentPundir();
    if (!QuitaFila(nActual))
        return;
    SetCurrentPundir(nActual);
    emit tabladirChanged();
}

void VCPVControlListView::selectAll() { m_pVista->selectAll(); }

// --- Records changed elsewhere -----------------------------------------------------------------------------------------

void VCPVControlListView::onFichaAgregada(unsigned int nDir)
{
    AddDir(nDir);
    SelectDir(nDir);
}

void VCPVControlListView::onFichaBorrada(unsigned int nDir)
{
    const bool bActual = GetDirActual() == nDir;
    const unsigned int n = m_pModelo->GetLista()->GetPropietario()->m_pTabladir->LocalizarDir(nDir);
    if (!QuitaFila(n))
        return;
    if (bActual)
        SetCurrentPundir(qMin(n, unsigned(m_pModelo->rowCount() - 1)));
    emit tabladirChanged();
}

void VCPVControlListView::onFichaModificada(unsigned int)
{
    m_pVista->viewport()->update();
    emitSignalListaCambiada(CambioFicha);
}

bool VCPVControlListView::onFormularioAlta()
{
    return AltaConFormulario();
}

bool VCPVControlListView::onFormularioModificacion()
{
    return onFormularioModificacionAtIndex(GetCurrentPundir());
}

bool VCPVControlListView::onFormularioModificacionAtIndex(unsigned int nPosicion)
{
    return nPosicion < unsigned(m_pModelo->rowCount())
        && ModificaConFormulario(m_pModelo->GetDir(m_pModelo->index(int(nPosicion), 0)));
}

bool VCPVControlListView::onFormularioBaja()
{
    const unsigned int nActual = GetCurrentPundir();
    if (!BorraConFormulario(GetDirActual(), QModelIndex()))
        return false;
    QuitaFila(nActual);
    SetCurrentPundir(nActual);
    emit tabladirChanged();
    return true;
}

// --- For scripts -------------------------------------------------------------------------------------------------------

int VCPVControlListView::flow() const { return m_pVista->flow(); }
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
void VCPVControlListView::setViewMode(int n) { m_pVista->setViewMode(QListView::ViewMode(n)); }
bool VCPVControlListView::wordWrap() const { return m_pVista->wordWrap(); }
void VCPVControlListView::setWordWrap(bool b) { m_pVista->setWordWrap(b); }
int VCPVControlListView::gridWidth() const { return m_pVista->gridSize().width(); }
int VCPVControlListView::gridHeight() const { return m_pVista->gridSize().height(); }
void VCPVControlListView::setGridSize(int nWidth, int nHeight) { m_pVista->setGridSize(QSize(nWidth, nHeight)); }
void VCPVControlListView::scrollToBottom() { m_pVista->scrollToBottom(); }
void VCPVControlListView::scrollToTop() { m_pVista->scrollToTop(); }
void VCPVControlListView::scrollToItem(int nIndex) { m_pVista->scrollTo(m_pModelo->index(nIndex, 0)); }
