/*
 * Joins a QTreeView to a tree model and lets the rest of the program use the pair as a list
 * control. A derived class hands both over in the constructor and later calls InitArbol, which
 * fills the model before the common initialisation starts. Changes to the list go to the model
 * first and are then announced with tabladirChanged. The settings for scripts go straight to the
 * view.
 */
#include "vcpvcontroldearbol.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "script/admin/vsysinfo.h"
#include "shell/vcwaitcursor.h"
#include "shell/widgets/vcscroller.h"
#include "vcmodeloarboldelista.h"
#include <QTreeView>

VCPVControlDeArbol::VCPVControlDeArbol(Tipo eTipo, QTreeView *pVista, VCModeloArbolDeLista *pModelo, QWidget *pParent)
    : VCPVControlLista(eTipo, pParent)
    , m_pVista(pVista)
    , m_pModelo(pModelo)
{
    m_pVista->setUniformRowHeights(true);                 // otherwise a jump would measure all rows in between
    // The view doesn't own the model. It gets its selection model in this call, so connections to
    // selectionModel() can only be made afterwards.
    m_pVista->setModel(pModelo);
    if (VSysInfo::TienePantallaTactil())
        VCScroller::GrabGesture(m_pVista);
    SetMainWidget(m_pVista);
    m_pVista->installEventFilter(this);
}

VCPVControlDeArbol::~VCPVControlDeArbol()
{
    // The view is a child widget and is deleted by the QWidget destructor, after m_pModelo is
    // gone. So it must let go of the model here. The connections are cut first, because setModel
    // also replaces the selection model and could otherwise call handlers of a half-destroyed
    // control.
    m_pVista->removeEventFilter(this);
    m_pVista->disconnect(this);
    m_pVista->selectionModel()->disconnect(this);
    m_pVista->setModel(nullptr);
}

bool VCPVControlDeArbol::InitArbol(VCProcesadorListaClient *pProcesador)
{
    if (pProcesador->m_pMOMain->TieneEstilo(VCMapObjeto::SoloUnaRama))
        connect(m_pVista, &QTreeView::expanded, this, &VCPVControlDeArbol::onItemExpanded);
    {
        // The block ends the wait cursor before EmpiezaInit, where handlers can run.
        const VCWaitCursor espera;
        m_pModelo->Init(pProcesador);
    }
    return EmpiezaInit();
}

VCProcesador *VCPVControlDeArbol::GetProcesadorInterno() { return m_pModelo->GetLista(); }
QWidget *VCPVControlDeArbol::GetWidgetMain() { return m_pVista; }
void VCPVControlDeArbol::ResetModel() { m_pModelo->Reinit(); }

void VCPVControlDeArbol::Refrescar()
{
    m_pVista->viewport()->update();
    emitSignalListaCambiada(CambioPintado);
}

VCPVControlLista::Comando VCPVControlDeArbol::GetComando(int nAccion)
{
    // Sorting and inverting get an empty command, in line with the empty slots in the header.
    const bool bOrden = nAccion == VCMenuListas::eAccionInvertir || nAccion == VCMenuListas::eAccionOrdenar;
    return bOrden ? Comando() : VCPVControlLista::GetComando(nAccion);
}

void VCPVControlDeArbol::Elige(QModelIndex const &index)
{
    // Handlers of the selection change may delete this control, which the QPointer detects. They
    // may also select something else or rebuild the tree, so the scroll uses the view's current
    // index and not the one passed in.
    const QPointer<VCPVControl> este(this);
    m_pVista->selectionModel()->setCurrentIndex(index, QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Rows);
    if (este)
        m_pVista->scrollTo(m_pVista->currentIndex());
}

void VCPVControlDeArbol::onItemExpanded(QModelIndex const &index)
{
    // Keeps one branch open among siblings: when row 2 of 5 is expanded, rows 0, 1, 3 and 4 are
    // checked and the open ones collapsed. For a top-level item the parent is invalid, which makes
    // rowCount count the top rows. Other levels aren't touched.
    for (int n = 0, nFilas = m_pModelo->rowCount(index.parent()); n < nFilas; n++) {
        const QModelIndex hermano = index.sibling(n, 0);
        if (n != index.row() && m_pVista->isExpanded(hermano))
            m_pVista->collapse(hermano);
    }
}

// --- The list ----------------------------------------------------------------------------------------------------------

void VCPVControlDeArbol::SetTabladir(VCTabladir *pTabladir)
{
    // The signal comes after the change, here and in the next three methods, so that receivers
    // already find the new list.
    m_pModelo->SetTabladir(pTabladir);
    emit tabladirChanged();
}

void VCPVControlDeArbol::AddTabladir(VCTabladir *pTabladir)
{
    m_pModelo->AddTabladir(pTabladir);
    emit tabladirChanged();
}

void VCPVControlDeArbol::RemoveTabladir(VCTabladir *pTabladir)
{
    m_pModelo->RemoveTabladir(pTabladir);
    emit tabladirChanged();
}

void VCPVControlDeArbol::cruzarTabladir(VCTabladir *pTabladir)
{
    m_pModelo->cruzarTabladir(pTabladir);
    emit tabladirChanged();
}

// --- For scripts -------------------------------------------------------------------------------------------------------

bool VCPVControlDeArbol::expandsOnDoubleClick() const { return m_pVista->expandsOnDoubleClick(); }
void VCPVControlDeArbol::setExpandsOnDoubleClick(bool bEnable) { m_pVista->setExpandsOnDoubleClick(bEnable); }
bool VCPVControlDeArbol::isHeaderHidden() const { return m_pVista->isHeaderHidden(); }
void VCPVControlDeArbol::setHeaderHidden(bool bHide) { m_pVista->setHeaderHidden(bHide); }
int VCPVControlDeArbol::indentation() const { return m_pVista->indentation(); }
void VCPVControlDeArbol::setIndentation(int nPixels) { m_pVista->setIndentation(nPixels); }
bool VCPVControlDeArbol::itemsExpandable() const { return m_pVista->itemsExpandable(); }
void VCPVControlDeArbol::setItemsExpandable(bool bEnable) { m_pVista->setItemsExpandable(bEnable); }
bool VCPVControlDeArbol::rootIsDecorated() const { return m_pVista->rootIsDecorated(); }
void VCPVControlDeArbol::setRootIsDecorated(bool bShow) { m_pVista->setRootIsDecorated(bShow); }
bool VCPVControlDeArbol::uniformRowHeights() const { return m_pVista->uniformRowHeights(); }
// Turning this off brings back the measuring of rows that the constructor avoids.
void VCPVControlDeArbol::setUniformRowHeights(bool bUniform) { m_pVista->setUniformRowHeights(bUniform); }
void VCPVControlDeArbol::collapseAll() { m_pVista->collapseAll(); }
void VCPVControlDeArbol::expandAll() { m_pVista->expandAll(); }
// Depth counts from 0, which expands just the top-level items.
void VCPVControlDeArbol::expandToDepth(int nDepth) { m_pVista->expandToDepth(nDepth); }
