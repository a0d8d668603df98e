/*
 * Shows the project folders of a box and the objects in them as a tree of rows that mirrors
 * m_carpetaProyecto. Rows hold a pointer to their folder item; data() reads the texts and icons
 * when asked, and finds an object in the box by its kind and identifier. The tree is loaded
 * completely at every reset, so a search needs no loading on the way. A move takes the row out,
 * changes the folders and then adds a row at the place the folders now give. OnUpdateView()
 * repaints changed objects, and empties and refills the tree around an undo of the project.
 */
#include "vcproyectomodel.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/genericos.h"
#include "editviews/base/edicion.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/vcgestorrecursos.h"
#include <QSet>

// Also stores the object's kind and identifier: when the model hears of a deleted or moved
// object, its item may be deleted already.
class VCProyectoModel::Nodo : public VCTreeItem
{
public:
    // The item also goes to VCTreeItem as data, by which GetNodo() finds the row of a folder.
    // pItem becomes null by itself when the item is deleted.
    Nodo(VCProyectoItem *p, VCTreeItem *pPadre)
        : VCTreeItem(p, p->EsCarpeta() ? eCarpeta : eObjeto, pPadre), pItem(p), eTipo(p->m_eTipo), id(p->m_id) {}

    // Compares kind and identifier, not pointers. The identifier of a living item wins over the
    // stored one, which may be older; the stored one serves only when the item is gone.
    bool EsDe(VCMapObjeto const *pObjeto) const
    {
        return tag == eObjeto && eTipo == pObjeto->GetTipo() && (pItem ? pItem->m_id : id) == pObjeto->GetIdentificador();
    }

    QPointer<VCProyectoItem> pItem;
    EMITipoMapObjeto eTipo;
    VCIdentificadorPrimario id;
};

VCProyectoModel::VCProyectoModel(QObject *pParent) : VCTreeModel(pParent)
{
    // The order must match EColumna, because DataObjeto() chooses the content by column number.
    headerLabels << VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Identificador)
                 << VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Nombre) << tr("Entrada") << tr("Salida");
}

// Rebuilds everything, also when called with the current box, as after a sort or an undo. With
// null the tree stays empty. The box must be set before CargarNodo(), which reads it. A reset
// makes earlier indexes invalid.
void VCProyectoModel::SetCaja(VCMapCaja *pCaja)
{
    beginResetModel();
    m_pCaja = pCaja;
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
}

VCMapCaja *VCProyectoModel::GetCaja() const
{
    return m_pCaja;
}

// Loads the whole branch below the node by recursion, without telling the views. Callers must
// therefore wrap it in a model reset or a row insertion.
void VCProyectoModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (!m_pCaja || m_bVacio || pItem->tag == eObjeto)
        return;
    // The root row stands for m_carpetaProyecto and has no Nodo of its own. The folder of another
    // row is null if it was deleted; the loop then runs over an empty list.
    auto const *pCarpeta = pItem == root ? &m_pCaja->m_carpetaProyecto
                                         : static_cast<VCProyectoCarpeta *>(static_cast<Nodo *>(pItem)->pItem.data());
    for (VCProyectoItem *pHijo : pCarpeta ? pCarpeta->GetItems() : QList<VCProyectoItem *>()) {
        pItem->children.append(new Nodo(pHijo, pItem));
        CargarNodo(pItem->children.last());
    }
}

// p1 is the object in notices about objects, but the box in those about the project.
void VCProyectoModel::OnUpdateView(VCView *, int nHint, void *p1, void *, void *p3, void *, void *, void *)
{
    if (nHint == eHintModificado) {
        UpdateObjeto(GetObjetoAviso(p1), GetComunAviso(p3) == VCMapObjeto::Identificador);
    } else if (nHint == eHintDeshechoObjeto) {
        // An undo can bring back another identifier, so the whole row is repainted.
        UpdateObjeto(GetObjetoAviso(p1), true);
    } else if ((nHint == eHintAntesDeshacerProyecto || nHint == eHintDeshechoProyecto) && p1 == m_pCaja) {
        // Must be set before SetCaja(), because CargarNodo() reads it. Before the undo the tree is
        // emptied, so that no row refers to items about to be replaced; afterwards it is filled
        // from the new folders.
        m_bVacio = nHint == eHintAntesDeshacerProyecto;
        SetCaja(m_pCaja);
    }
}

// --- Cells ---------------------------------------------------------------------------------------------------------------

static QVariant DataOrigenProyecto(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, int nRole)
{
    if (eOrigen == EMIOrigenDeDatos::Ninguno)
        return QVariant();
    if (nRole == Qt::DisplayRole)
        return QStringLiteral("%1: %2").arg(GetDescripcionOrigenDeDatos(eOrigen), tabla.ObtenerIDLegible());
    // Only the icon role gets this far, since DataObjeto() has handled or refused the others.
    // Every origin except Ficha shares the list icon.
    const QLatin1String szIcono(eOrigen == EMIOrigenDeDatos::Ficha ? "mti_fichacampos" : "mti_listas");
    return FilasSelector::Icono(GetGestorRecursos()->GetPathResource(szIcono, 0));
}

QVariant VCProyectoModel::DataObjeto(VCProyectoItem const *pItem, int nColumna, int nRole) const
{
    if (nRole != Qt::DisplayRole && nRole != Qt::DecorationRole && nRole != Qt::FontRole)
        return QVariant();
    // The item itself has what this column shows, so identifier and icon appear even if the box
    // doesn't find the object. All other cells need the object.
    if (nColumna == eIdentificador && nRole != Qt::FontRole)
        return nRole == Qt::DisplayRole ? QVariant(pItem->m_id.GetTexto()) : GetIconoTipo(pItem->m_eTipo);
    VCMapObjeto const *pObjeto = GetObjeto(pItem);
    if (!pObjeto)
        return QVariant();
    if (nRole == Qt::FontRole)
        return pObjeto->TieneEstilo(VCMapObjeto::PuntoInsercion) ? FuenteCursiva() : QVariant();
    if (nColumna == eNombre)
        return nRole == Qt::DisplayRole ? pObjeto->GetNombre() : QVariant();
    VCIdentificadorRef tabla;
    // Only eEntrada and eSalida are left here. The call returns the kind of origin and fills in
    // the table.
    const EMIOrigenDeDatos eOrigen = nColumna == eEntrada ? pObjeto->GetOrigen(tabla) : pObjeto->GetDestino(tabla);
    return DataOrigenProyecto(eOrigen, tabla, nRole);
}

QVariant VCProyectoModel::data(QModelIndex const &index, int nRole) const
{
    VCProyectoItem const *pItem = GetItem(index);
    // Folders have content only in the first column.
    if (!pItem || !m_pCaja || (pItem->EsCarpeta() && index.column() > 0))
        return QVariant();
    // Applies to folders and objects alike. Without a colour of its own, the row keeps the one of
    // the view.
    if (nRole == Qt::ForegroundRole)
        return pItem->m_color.isValid() ? pItem->m_color : QVariant();
    if (!pItem->EsCarpeta())
        return DataObjeto(pItem, index.column(), nRole);
    auto const *pCarpeta = static_cast<VCProyectoCarpeta const *>(pItem);
    if (nRole == Qt::DecorationRole) {
        QString szIcono;
        VCProyectoCarpeta::GetMimeSourceIcos(pCarpeta->m_nIcono, szIcono);
        return FilasSelector::Icono(szIcono);
    }
    return nRole == Qt::DisplayRole ? pCarpeta->m_szTitulo : nRole == Qt::FontRole ? FuenteNegrita() : QVariant();
}

// --- Finding -------------------------------------------------------------------------------------------------------------

VCProyectoItem *VCProyectoModel::GetItem(QModelIndex const &index) const
{
    return index.isValid() ? static_cast<Nodo *>(ItemDeIndex(index))->pItem.data() : nullptr;
}

VCMapObjeto *VCProyectoModel::GetObjeto(VCProyectoItem const *pItem) const
{
    // Looks the object up at each call instead of keeping a pointer, so an object that has left
    // the box gives null.
    return m_pCaja && pItem && !pItem->EsCarpeta() ? m_pCaja->GetObjeto(pItem->m_eTipo, pItem->m_id) : nullptr;
}

// The parent index of a top row is invalid and gives null, which callers read as the root folder.
// The cast is right for a parent too, as only folders have rows below them.
VCProyectoCarpeta *VCProyectoModel::GetCarpeta(QModelIndex const &index) const
{
    VCProyectoItem *pItem = GetItem(index);
    return static_cast<VCProyectoCarpeta *>(pItem && pItem->EsCarpeta() ? pItem : GetItem(index.parent()));
}

// Adds one entry per index: two cells of the same row give the same object twice. Objects that the
// box doesn't find are left out.
void VCProyectoModel::GetObjetosCarpetas(QList<QModelIndex> const &indices, QList<VCMapObjeto *> &objetos,
                                         QList<VCProyectoCarpeta *> &carpetas) const
{
    for (QModelIndex const &index : indices) {
        VCProyectoItem *pItem = GetItem(index);
        if (pItem && pItem->EsCarpeta())
            carpetas.append(static_cast<VCProyectoCarpeta *>(pItem));
        else if (VCMapObjeto *pObjeto = GetObjeto(pItem))
            objetos.append(pObjeto);
    }
}

VCTreeItem *VCProyectoModel::GetNodo(VCProyectoItem const *pItem) const
{
    if (!pItem || !m_pCaja)
        return nullptr;
    // The root folder has no row of its own, so it is compared before the search.
    return pItem == &m_pCaja->m_carpetaProyecto ? root : root->FindData(const_cast<VCProyectoItem *>(pItem));
}

VCTreeItem *VCProyectoModel::GetNodo(VCTreeItem *pDesde, VCMapObjeto const *pObjeto) const
{
    // EsDe() doesn't look at the box, so an object of another box with the same kind and
    // identifier would match without this test.
    if (!pObjeto || !m_pCaja || pObjeto->GetParent() != m_pCaja)
        return nullptr;
    for (VCTreeItem *pHijo : qAsConst(pDesde->children)) {
        if (static_cast<Nodo *>(pHijo)->EsDe(pObjeto))
            return pHijo;
        if (VCTreeItem *pDentro = pHijo->tag == eCarpeta ? GetNodo(pHijo, pObjeto) : nullptr)
            return pDentro;
    }
    return nullptr;
}

QModelIndex VCProyectoModel::LocalizarObjeto(VCMapObjeto const *pObjeto) const
{
    return GetIndexItem(GetNodo(root, pObjeto));
}

QModelIndex VCProyectoModel::LocalizarCarpeta(VCProyectoCarpeta const *pCarpeta) const
{
    return GetIndexItem(GetNodo(pCarpeta));
}

// --- Adding, removing and updating rows ----------------------------------------------------------------------------------

void VCProyectoModel::InsertaBloque(VCTreeItem *pPadre, int nFila, QList<VCProyectoItem *> const &items)
{
    // An empty block would give beginInsertRows() a last row before the first, which Qt doesn't
    // allow.
    if (items.isEmpty())
        return;
    // The last row is included: three items at row 2 take rows 2 to 4.
    beginInsertRows(GetIndexItem(pPadre), nFila, nFila + items.size() - 1);
    for (VCProyectoItem *pItem : items) {
        pPadre->children.insert(nFila, new Nodo(pItem, pPadre));
        // Loads the contents of a new folder within the same insertion, so they need no notice of
        // their own.
        CargarNodo(pPadre->children.at(nFila++));
    }
    endInsertRows();
}

// Adds rows for those items that have none. Inserts adjacent rows of a folder together.
void VCProyectoModel::AddItems(QList<VCProyectoItem *> const &items)
{
    const QSet<VCProyectoItem *> nuevos(items.begin(), items.end());
    QList<VCProyectoCarpeta *> carpetas;
    for (VCProyectoItem const *pItem : items) {
        // Skips null, which stands for an object without an item, and the root folder, which has
        // no parent.
        if (pItem && pItem->m_pParent && !carpetas.contains(pItem->m_pParent))
            carpetas.append(pItem->m_pParent);
    }
    for (VCProyectoCarpeta const *pCarpeta : qAsConst(carpetas)) {
        VCTreeItem *pPadre = GetNodo(pCarpeta);
        // A folder without a row needs no work here: when it gets one, CargarNodo() loads its
        // contents with it. So the order of a new folder and its items in the list doesn't matter.
        if (!pPadre)
            continue;
        QSet<VCProyectoItem *> conFila;
        for (VCTreeItem *pHijo : qAsConst(pPadre->children))
            conFila.insert(static_cast<Nodo *>(pHijo)->pItem);
        QList<VCProyectoItem *> bloque;
        int nFila = 0;
        // Walks the folder in its own order while nFila counts rows. Example: items A, N1, N2, B,
        // N3 with rows for A and B. A sets nFila to 1; at B the block N1, N2 goes into rows 1 and
        // 2, and nFila becomes 1 + 2 + 1 = 4; N3 is inserted at 4 after the loop. Items that have
        // no row and aren't in the list don't count.
        for (VCProyectoItem *pItem : pCarpeta->GetItems()) {
            if (conFila.contains(pItem)) {
                InsertaBloque(pPadre, nFila, bloque);
                // Empties the block and adds its former size, plus one for the row just passed.
                nFila += std::exchange(bloque, {}).size() + 1;
            } else if (nuevos.contains(pItem)) {
                bloque.append(pItem);
            }
        }
        InsertaBloque(pPadre, nFila, bloque);
    }
}

void VCProyectoModel::AddObjetos(QList<VCMapObjeto *> const &objetos, QList<QModelIndex> *pIndices)
{
    QList<VCProyectoItem *> items;
    for (VCMapObjeto const *pObjeto : objetos) {
        if (m_pCaja && !m_bVacio && pObjeto->GetParent() == m_pCaja)
            items.append(m_pCaja->m_carpetaProyecto.GetItem(pObjeto->GetTipo(), pObjeto->GetIdentificador()));
    }
    AddItems(items);
    // Indexes are taken after all insertions, since a later one could shift earlier rows. Objects
    // without a row are left out, so positions in pIndices needn't match those in objetos.
    for (int i = 0; pIndices && i < items.size(); i++) {
        if (VCTreeItem const *pNodo = GetNodo(items.at(i)))
            pIndices->append(GetIndexItem(pNodo));
    }
}

QModelIndex VCProyectoModel::AddObjeto(VCMapObjeto *pObjeto)
{
    QList<QModelIndex> indices;
    AddObjetos({pObjeto}, &indices);
    // An invalid index if the object got no row.
    return indices.value(0);
}

QModelIndex VCProyectoModel::AddCarpeta(VCProyectoCarpeta *pCarpeta)
{
    AddItems({pCarpeta});
    return LocalizarCarpeta(pCarpeta);
}

bool VCProyectoModel::QuitaNodo(VCTreeItem *pNodo)
{
    if (!pNodo || pNodo == root)
        return false;
    // Parent and row number must be read while the node still exists. The rows below a folder go
    // with it in this one notice.
    beginRemoveRows(GetIndexItem(pNodo->parent), pNodo->GetRow(), pNodo->GetRow());
    delete pNodo;
    endRemoveRows();
    return true;
}

// Call it while the box is still the object's parent, or GetNodo() won't find the row. Returns
// false if there was none.
bool VCProyectoModel::DelObjeto(VCMapObjeto *pObjeto)
{
    return QuitaNodo(GetNodo(root, pObjeto));
}

void VCProyectoModel::DelCarpeta(VCProyectoCarpeta *pCarpeta)
{
    QuitaNodo(GetNodo(pCarpeta));
}

void VCProyectoModel::UpdateObjeto(VCMapObjeto *pObjeto, bool bIdentificador)
{
    if (VCTreeItem *pNodo = GetNodo(root, pObjeto)) {
        // Keeps the stored identifier current, so that the row can still be found after its item
        // is deleted.
        static_cast<Nodo *>(pNodo)->id = pObjeto->GetIdentificador();
        emit dataChanged(GetIndexItem(pNodo, bIdentificador ? eIdentificador : eNombre), GetIndexItem(pNodo, eSalida));
    }
}

void VCProyectoModel::UpdateCarpeta(VCProyectoCarpeta *pCarpeta)
{
    if (const QModelIndex index = LocalizarCarpeta(pCarpeta); index.isValid())
        emit dataChanged(index, index);
}

// Call it when the folders already hold the new place. The old row must go first, because
// AddItems() skips items that have one.
QModelIndex VCProyectoModel::onObjetoMoved(VCMapObjeto *pObjeto)
{
    DelObjeto(pObjeto);
    return AddObjeto(pObjeto);
}

// --- Changing the folders ------------------------------------------------------------------------------------------------

QModelIndex VCProyectoModel::MoveItemTo(EMITipoMapObjeto eTipo, VCIdentificadorPrimario id, VCProyectoCarpeta *pDestino, int nPosicion)
{
    VCMapObjeto *pObjeto = PuedeModificarse(m_pCaja) ? m_pCaja->GetObjeto(eTipo, id) : nullptr;
    if (!pObjeto)
        return QModelIndex();
    // The row is taken out before the folders change and added again from its new place, so the
    // rows never disagree with the folders in between.
    DelObjeto(pObjeto);
    m_pCaja->m_carpetaProyecto.MoveItemTo(eTipo, id, pDestino, nPosicion);
    m_pCaja->SetModified();
    return AddObjeto(pObjeto);
}

QModelIndex VCProyectoModel::MoveCarpetaTo(VCProyectoCarpeta *pCarpeta, VCProyectoCarpeta *pDestino, int nPosicion)
{
    // Moving a folder into its own descendant would cut the branch off from the root.
    if (!PuedeModificarse(m_pCaja) || (pDestino && pDestino->EresDescendienteDe(pCarpeta)))
        return QModelIndex();
    DelCarpeta(pCarpeta);
    m_pCaja->m_carpetaProyecto.MoveCarpetaTo(pCarpeta, pDestino, nPosicion);
    m_pCaja->SetModified();
    return AddCarpeta(pCarpeta);
}

void VCProyectoModel::sortCarpeta(QModelIndex const &index, bool bCarpetasPrimero)
{
    VCProyectoItem const *pItem = GetItem(index);
    if (!pItem || !PuedeModificarse(m_pCaja))
        return;
    pItem->m_pParent->sort(bCarpetasPrimero);
    m_pCaja->SetModified();
    // Loads the whole tree again instead of moving rows, so the caller's index is invalid
    // afterwards.
    SetCaja(m_pCaja);
}

// --- Clipboard -----------------------------------------------------------------------------------------------------------

bool VCProyectoModel::Copiar(QList<QModelIndex> const &indices, QList<VCMapObjeto *> &objetos, QList<VCProyectoCarpeta *> &carpetas)
{
    // Fills the lists before copying, so they may have new entries even when the result is false.
    GetObjetosCarpetas(indices, objetos, carpetas);
    return m_pCaja && GetPortaPapeles()->CopiarFrom(objetos, carpetas, m_pCaja);
}

bool VCProyectoModel::Copiar(QModelIndex const &index, QList<VCMapObjeto *> &objetos, QList<VCProyectoCarpeta *> &carpetas)
{
    // An invalid index leaves both lists as they are.
    return index.isValid() && Copiar(QList<QModelIndex> {index}, objetos, carpetas);
}

bool VCProyectoModel::Copiar(QList<QModelIndex> const &indices)
{
    QList<VCMapObjeto *> objetos;
    QList<VCProyectoCarpeta *> carpetas;
    return Copiar(indices, objetos, carpetas);
}
