/*
 * Connects a tree view with its code-based model, the handlers of the map object and the record
 * forms. Callers use positions in the list or record numbers, and the control converts them to
 * indexes through the model. An event of the view first goes to the handlers, then out as a Qt
 * signal, and may finally open a form. Handlers can delete the control or its items, so the event
 * functions hold a QPointer and persistent indexes across those calls. When a form has added,
 * changed or deleted a record, the tree is updated here and the listeners are told.
 */
#include "vcpvcontrolarbol.h"
#include "catalogue/genericos.h"
#include "catalogue/lists/arbol.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "shell/itemviews/vcdragtreeview.h"
#include "vcarbolpromodel.h"
#include <QGuiApplication>
#include <QHeaderView>

VCPVControlArbol::VCPVControlArbol(QWidget *pParent)
    : VCPVControlDeArbol(DataViewTree, new VCDragTreeView, new VCArbolProModel, pParent)
{
    // Needs the base constructor to have given the view its model, because a view has no selection
    // model before that.
    connectSelectChanged();
    connect(m_pVista, &QAbstractItemView::activated, this, &VCPVControlArbol::onItemActivated);
    connect(m_pVista, &QAbstractItemView::clicked, this, &VCPVControlArbol::onItemClicked);
    connect(m_pVista, &QAbstractItemView::doubleClicked, this, &VCPVControlArbol::onItemDoubleClicked);
    connect(GetModelo(), &QAbstractItemModel::modelReset, this, &VCPVControlArbol::ReponeActual);
}

bool VCPVControlArbol::Init(VCProcesadorListaClient *pProcesador)
{
    // Kept in a variable because the processor is handed over to InitArbol(), while the object is
    // needed until the end.
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    m_pVista->setRootIsDecorated(EsVerBotonesArbol(pObjeto));
    if (!InitArbol(pProcesador))
        return false;
    constexpr int nLetrasCodigo = 20;                     // with room for the indentation of some levels
    // Must follow InitArbol(), because the header has no sections until the model has its columns.
    // With digits 8 pixels wide the code column gets 20 * 8 = 160 pixels.
    if (EsVerCampoCodigoArbol(pObjeto))
        m_pVista->header()->resizeSection(0, nLetrasCodigo * fontMetrics().horizontalAdvance(QLatin1Char('0')));
    SetFormularios(GetFormularioAltaArbol(pObjeto), GetFormularioModificacionArbol(pObjeto), GetFormularioBajaArbol(pObjeto),
                   eAvisaBaja | eCedeAlAnfitrion);
    PonToolbarDeObjeto(GetToolbarArbol(pObjeto), GetPosicionToolbarArbol(pObjeto));
    QMenu const *pMenu = PonMenuDeObjeto(m_pVista, GetTipoDeMenupopupArbol(pObjeto), GetMenupopupArbol(pObjeto),
                                         {VCMenuListas::eFichaListaCortaCestas});
    // The cast also gives null when there is no menu, so the form keys are set in that case too.
    if (!qobject_cast<VCMenuListas const *>(pMenu))
        PonTeclasDeFormularios();
    // Uses pressed and not clicked, because onItemClickedDispara() looks at the buttons held down,
    // and at a click the button is already up.
    if (pObjeto->TieneEstilo(VCMapObjeto::SimpleClick))
        connect(m_pVista, &QAbstractItemView::pressed, this, &VCPVControlArbol::onItemClickedDispara);
    TerminaInit(0);
    return true;
}

VCArbolProModel *VCPVControlArbol::GetModelo() const { return static_cast<VCArbolProModel *>(m_pModelo.get()); }

VCFicha *VCPVControlArbol::GetFichaAtPoint(QPoint const &punto)
{
    // indexAt() expects viewport coordinates, which differ from those of the control by the header
    // and the frame. A point without an item gives null.
    return GetModelo()->GetFicha(m_pVista->indexAt(m_pVista->viewport()->mapFrom(this, punto)));
}

// --- The list ----------------------------------------------------------------------------------------------------------

void VCPVControlArbol::SetTabladir(VCTabladir *pTabladir)
{
    // Drops the current record while the old list is still there, because its position means
    // nothing in the new one.
    SetCurrentPundir(SinPosicion);
    VCPVControlDeArbol::SetTabladir(pTabladir);
}

void VCPVControlArbol::AddDir(unsigned int nDir)
{
    if (GetModelo()->AddDir(nDir).isValid())
        emit tabladirChanged();
}

void VCPVControlArbol::RemoveDir(unsigned int nDir)
{
    const QModelIndex index = GetModelo()->LocalizarDir(nDir);
    if (!index.isValid())
        return;
    const bool bActual = GetModelo()->GetDir(m_pVista->currentIndex()) == nDir;
    // Keeps the handlers from seeing the states in between. The signal is connected again before
    // Elige(), so they are called just for the record that ends up selected.
    disconnectSelectChanged();
    if (bActual)
        m_pVista->selectionModel()->clear();              // otherwise the view itself would select another one
    const QModelIndex siguiente = GetModelo()->RemoveItem(index);
    connectSelectChanged();
    if (bActual)
        Elige(siguiente);
    emit tabladirChanged();
}

void VCPVControlArbol::RemoveAt(unsigned int nPosicion)
{
    // Translates the position into a record number, because the rows of the tree don't follow the
    // positions in the list.
    if (nPosicion < unsigned(listSize()))
        RemoveDir(GetLista()->GetTabladir().GetDir(nPosicion));
}

// --- Selection ---------------------------------------------------------------------------------------------------------

unsigned int VCPVControlArbol::GetPundir(QModelIndex const &index) const { return GetModelo()->GetPundir(index); }
unsigned int VCPVControlArbol::GetCurrentPundir() const { return GetPundir(m_pVista->currentIndex()); }
void VCPVControlArbol::SelectDir(unsigned int nDir) { Elige(GetModelo()->LocalizarDir(nDir)); }
void VCPVControlArbol::ClearMultiSeleccion() { m_pVista->clearSelection(); }
void VCPVControlArbol::selectAll() { m_pVista->selectAll(); }

void VCPVControlArbol::SetCurrentPundir(unsigned int nPosicion)
{
    // A position outside the list, such as SinPosicion, becomes 0, the number for no record.
    SelectDir(nPosicion < unsigned(listSize()) ? GetLista()->GetTabladir().GetDir(nPosicion) : 0);
}

void VCPVControlArbol::AddToMultiSeleccion(unsigned int nDir)
{
    // Extends the selection without moving the current record, so onSelectChanged() isn't called.
    m_pVista->selectionModel()->select(GetModelo()->LocalizarDir(nDir), QItemSelectionModel::Select | QItemSelectionModel::Rows);
}

void VCPVControlArbol::RemoveFromMultiSeleccion(unsigned int nDir)
{
    m_pVista->selectionModel()->select(GetModelo()->LocalizarDir(nDir), QItemSelectionModel::Deselect | QItemSelectionModel::Rows);
}

void VCPVControlArbol::connectSelectChanged()
{
    // The unique connection matters when calls nest: a reset inside RemoveDir() makes
    // ReponeActual() connect first, and a second connection would call the handlers twice for each
    // change.
    connect(m_pVista->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCPVControlArbol::onSelectChanged, Qt::UniqueConnection);
}

void VCPVControlArbol::disconnectSelectChanged()
{
    disconnect(m_pVista->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCPVControlArbol::onSelectChanged);
}

// Selects the current record again after a reset. Calls no handlers, because it is still the same record.
void VCPVControlArbol::ReponeActual()
{
    disconnectSelectChanged();
    // Goes by record number, because a reset makes all earlier indexes invalid.
    SelectDir(GetDirActual());
    connectSelectChanged();
}

// --- Clicks and keys ---------------------------------------------------------------------------------------------------

void VCPVControlArbol::onSelectChanged(QModelIndex const &indexCurrent, QModelIndex const &indexPrevious)
{
    const int nPosicion = int(GetPundir(indexCurrent));
    // Stored before the handlers run, so that they already find the new position.
    GetLista()->GetPropietario()->m_nDirActual = nPosicion;
    const QPointer<VCPVControl> este(this);
    const QPersistentModelIndex actual(indexCurrent), anterior(indexPrevious);           // a handler may delete these items
    emitSignalCurrentChanged(m_pVista, nPosicion);
    if (este)
        emit currentChanged(actual, anterior);
}

void VCPVControlArbol::onItemActivated(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    const QPersistentModelIndex item(index);
    emitSignalItemActivated(m_pVista, index);
    if (este)
        emit activated(item);
    // Tested again because a slot of activated() may have deleted the control too. With m_bElegir
    // set, activating only reports the record and opens no form.
    if (este && !m_bElegir)
        onFormularioModificacionAtIndex(item);
}

void VCPVControlArbol::onItemClicked(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    const QPersistentModelIndex item(index);
    emitSignalItemClicked(m_pVista, index);
    if (este)
        emit itemClicked(item);
}

void VCPVControlArbol::onItemDoubleClicked(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    const QPersistentModelIndex item(index);
    emitSignalItemDoubleClicked(m_pVista, index);
    if (este)
        emit itemDoubleClicked(item);
}

void VCPVControlArbol::onItemClickedDispara(QModelIndex const &index)
{
    // Compares for equality, so the left button together with another one doesn't open the form.
    if (QGuiApplication::mouseButtons() == Qt::LeftButton)
        onFormularioModificacionAtIndex(index);
}

// --- Record forms ------------------------------------------------------------------------------------------------------

bool VCPVControlArbol::onFormularioModificacionAtIndex(QModelIndex const &index) { return ModificaConFormulario(GetModelo()->GetDir(index)); }

bool VCPVControlArbol::onFormularioBaja()
{
    const QModelIndex actual = m_pVista->currentIndex();
    // The number is taken before the form opens, because the index may no longer be valid when it
    // closes. Only a confirmed deletion reaches RemoveDir().
    const unsigned int nDir = GetModelo()->GetDir(actual);
    if (!nDir || !BorraConFormulario(nDir, actual))
        return false;
    RemoveDir(nDir);
    return true;
}

void VCPVControlArbol::onFichaAgregada(unsigned int nDir)
{
    const QModelIndex nuevo = GetModelo()->AddDir(nDir);
    // The model refuses a record that is already in the list; then neither the selection nor the
    // listeners are touched.
    if (!nuevo.isValid())
        return;
    Elige(nuevo);
    emit tabladirChanged();
}

// Builds the tree again because the record needs another parent. Open branches stay open.
void VCPVControlArbol::Recoloca(unsigned int nDir)
{
    // Keeps record numbers, because the indexes don't survive ResetModel(). indexBelow() walks the
    // visible items from top to bottom, so parents are opened again before their children, and a
    // branch inside a closed one isn't noted.
    QList<unsigned int> abiertas;
    for (QModelIndex index = GetModelo()->index(0, 0); index.isValid(); index = m_pVista->indexBelow(index)) {
        if (m_pVista->isExpanded(index))
            abiertas.append(GetModelo()->GetDir(index));
    }
    ResetModel();
    for (const unsigned int nAbierta : qAsConst(abiertas))
        m_pVista->expand(GetModelo()->LocalizarDir(nAbierta));
    SelectDir(nDir);
}

void VCPVControlArbol::onFichaModificada(unsigned int nDir)
{
    const QModelIndex index = GetModelo()->LocalizarDir(nDir);
    // Rebuilds only when the new code no longer fits the place. A new name for 0101 just needs
    // painting, while changing its code to 0201 moves it from 01 to 02.
    if (index.isValid() && !GetModelo()->EstaEnSuSitio(index))
        Recoloca(nDir);
    // The model keeps no texts and sends no signal for a changed record, so painting again is what
    // makes the new values appear.
    m_pVista->viewport()->update();
    emitSignalListaCambiada(CambioFicha);
}
