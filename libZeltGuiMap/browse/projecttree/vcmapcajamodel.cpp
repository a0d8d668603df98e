/*
 * Shows one box as a tree: the box, a folder for each kind of object, the objects, and below them
 * their VIP sub-objects. SetCaja() builds the box and its folders at once, and CargarNodo() fills
 * folders and objects later. Edits in a cell go through setData() to the object, and notices of
 * changes come back through OnUpdateView(), which adds, removes, reloads or repaints rows.
 * GetItemObjeto() links both sides by finding an object's row. Rows not loaded yet are left alone,
 * since loading will read the current state.
 */
#include "vcmapcajamodel.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/data/trigger.h"
#include "editviews/base/edicion.h"
#include "palabras.h"
#include "shell/itemviews/vctreeitem.h"

// Row of an object. The QPointer turns null when the object is destroyed, so a row that outlives
// its object shows empty cells instead of reading freed memory. Only nodes tagged eObjeto are of
// this type; box and folder nodes are plain VCTreeItems and must not be cast to it.
struct VCMapCajaModel::Nodo : VCTreeItem
{
    Nodo(VCMapObjeto *p, VCTreeItem *pPadre) : VCTreeItem(p, eObjeto, pPadre), pObjeto(p) {}
    QPointer<VCMapObjeto> pObjeto;
};

static QString ClaveOrdenTipo(EMITipoMapObjeto eTipo)
{
    // Key for sorting only, never shown: without accents, a name with an accented initial sorts
    // among those with the plain letter.
    QString szClave = GetNombreTipos(eTipo);
    QuitarAcentos(szClave);
    return szClave;
}

static QList<VCMapObjeto *> HijosPorIdentificador(VCContenedorMapObjetos const *pContenedor, EMITipoMapObjeto eTipo)
{
    VCMapObjeto::Subcaja const *pHijos = pContenedor->GetSubcaja(eTipo);
    return pHijos ? pHijos->values() : QList<VCMapObjeto *>();
}

static QList<VCMapObjeto *> SubObjetosVIP(VCMapObjeto const *pObjeto)
{
    QList<VCMapObjeto *> hijos;
    // Only an object without a parent object gets rows below it, which limits the tree to four
    // levels. The null test comes first because the QPointer of a node may have been cleared.
    for (int i = 0; pObjeto && !pObjeto->GetObjetoPadre() && i < VCMapObjeto::GetNumeroTiposSubObjetos(pObjeto->GetTipo()); i++) {
        const EMITipoMapObjeto eTipo = VCMapObjeto::GetTipoSubObjeto(pObjeto->GetTipo(), i);
        if (VCMapObjeto::EsSubObjetoVIP(eTipo))
            hijos += HijosPorIdentificador(pObjeto, eTipo);
    }
    return hijos;
}

VCMapCajaModel::VCMapCajaModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels << VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Identificador)
                 << VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Nombre);
}

QModelIndex VCMapCajaModel::SetCaja(VCMapCaja const *pCaja)
{
    beginResetModel();
    m_pCaja = pCaja;
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
    // value(0) gives null instead of failing when the root is empty, as it is without a box or
    // while m_bVacio is set.
    return GetIndexItem(root->children.value(0));
}

void VCMapCajaModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (!m_pCaja || m_bVacio)
        return;
    if (pItem == root) {
        auto *pCaja = const_cast<VCMapCaja *>(m_pCaja.data());
        // The box row must exist before the loop, because GetPosInsertCarpeta() searches among its
        // children.
        VCTreeItem *pItemCaja = root->AddChild(pCaja, eCaja);
        // Its folders are made right here, so it counts as loaded. The folders themselves stay
        // unloaded until they are needed.
        pItemCaja->loaded = true;
        for (int n = 0; n < NumeroTiposMapObjeto; n++) {
            if (pCaja->GetNumeroObjetos(EMITipoMapObjeto(n)) > 0 && pCaja->EsTipoValidoParaContenerlo(EMITipoMapObjeto(n)))
                pItemCaja->InsertChild(GetPosInsertCarpeta(EMITipoMapObjeto(n)), DatoDeNumero(n), eTipo);
        }
        return;
    }
    // The box row never gets here because it is marked as loaded when it is made. What remains is
    // a folder or an object, so the cast to Nodo holds.
    const QList<VCMapObjeto *> hijos = pItem->tag == eTipo ? HijosPorIdentificador(m_pCaja, EMITipoMapObjeto(NumeroDeItem(pItem)))
                                                           : SubObjetosVIP(static_cast<Nodo *>(pItem)->pObjeto);
    for (VCMapObjeto *pHijo : hijos)
        pItem->children.append(new Nodo(pHijo, pItem));
}

// --- Cells ---------------------------------------------------------------------------------------------------------------

QVariant VCMapCajaModel::DataObjeto(VCMapObjeto const *pObjeto, int nColumna, int nRole) const
{
    switch (nRole) {
    case Qt::FontRole:
        // Italics mark the objects with the style PuntoInsercion.
        return pObjeto->TieneEstilo(VCMapObjeto::PuntoInsercion) ? FuenteCursiva() : QVariant();
    case Qt::DecorationRole:
        return nColumna == 0 ? GetIconoTipo(pObjeto->GetTipo()) : QVariant();
    case Qt::DisplayRole:
    case Qt::EditRole:
        if (nColumna > 0)
            return pObjeto->GetNombre();
        return pObjeto->GetTipo() == EMITipoMapObjeto::Trigger
            ? GetDescripcionTipoTrigger(pObjeto) : pObjeto->GetIdentificador().GetTexto();
    default:
        return QVariant();
    }
}

QVariant VCMapCajaModel::data(QModelIndex const &index, int nRole) const
{
    VCTreeItem const *pItem = ItemDeIndex(index);
    if (!pItem || !m_pCaja)
        return QVariant();
    // The object can be gone while its row is still there; the row then stays blank.
    if (pItem->tag == eObjeto)
        return GetObjeto(index) ? DataObjeto(GetObjeto(index), index.column(), nRole) : QVariant();
    if (nRole == Qt::FontRole && pItem->tag == eCaja)
        return FuenteNegrita();
    if (index.column() > 0 || (nRole != Qt::DisplayRole && nRole != Qt::DecorationRole))
        return QVariant();
    if (pItem->tag == eTipo) {
        const auto eTipoFila = EMITipoMapObjeto(NumeroDeItem(pItem));
        return nRole == Qt::DisplayRole ? QVariant(GetNombreTipos(eTipoFila)) : GetIconoTipo(eTipoFila);
    }
    return nRole == Qt::DisplayRole ? QVariant(FilasSelector::NombreYVersion(m_pCaja)) : FilasSelector::IconoCaja(m_pCaja);
}

// Some identifiers can't be edited: that of a trigger, for instance, says when it runs.
Qt::ItemFlags VCMapCajaModel::flags(QModelIndex const &index) const
{
    if (!index.isValid())
        return Qt::ItemIsEnabled;
    VCMapObjeto const *pObjeto = GetObjeto(index);
    // Fixes only the identifier; the name in column 1 can still be edited.
    const bool bFijo = pObjeto && index.column() == 0 && pObjeto->EsIdentificadorDisabled();
    return VCTreeModel::flags(index).setFlag(Qt::ItemIsEditable, m_bEditable && PuedeModificarse(pObjeto) && !bFijo);
}

bool VCMapCajaModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    VCMapObjeto *pObjeto = GetObjeto(index);
    if (nRole != Qt::EditRole || !PuedeModificarse(pObjeto))
        return false;
    // Either change can be refused. Then nothing is announced and the view keeps the old text.
    const bool bCambiado = index.column() == 0 ? CambiaIdentificador(this, pObjeto, VCIdentificadorPrimario(valor.toString()))
                                               : CambiaNombre(this, pObjeto, valor.toString());
    if (bCambiado)
        emit dataChanged(index, index);
    return bCambiado;
}

// --- Finding -------------------------------------------------------------------------------------------------------------

VCMapObjeto *VCMapCajaModel::GetObjeto(QModelIndex const &index) const
{
    VCTreeItem *pItem = ItemDeIndex(index);
    // The tag is checked before the cast, so boxes and folders give null, and so does a row whose
    // object was destroyed.
    return pItem && pItem->tag == eObjeto ? static_cast<Nodo *>(pItem)->pObjeto.data() : nullptr;
}

VCTreeItem *VCMapCajaModel::GetItemCarpeta(EMITipoMapObjeto eTipoObjeto) const
{
    // An empty root has no box row to ask, so the search runs over an empty list and returns null.
    for (VCTreeItem *pCarpeta : root->children.isEmpty() ? QList<VCTreeItem *>() : root->children.first()->children) {
        if (NumeroDeItem(pCarpeta) == int(eTipoObjeto))
            return pCarpeta;
    }
    return nullptr;
}

int VCMapCajaModel::GetPosInsertCarpeta(EMITipoMapObjeto eTipoObjeto) const
{
    QList<VCTreeItem *> const &carpetas = root->children.first()->children;
    const auto vaAntes = [](QString const &szClave, VCTreeItem const *p) {
        return szClave < ClaveOrdenTipo(EMITipoMapObjeto(NumeroDeItem(p)));
    };
    // Finds the first folder whose key is greater than the new one. With the keys "Campos" and
    // "Tablas", "Indices" gets position 1. The folders must already be sorted by the same key.
    return int(std::upper_bound(carpetas.begin(), carpetas.end(), ClaveOrdenTipo(eTipoObjeto), vaAntes) - carpetas.begin());
}

VCTreeItem *VCMapCajaModel::GetItemObjeto(VCMapObjeto const *pObjeto, bool bCargar) const
{
    // An object of another box, an inherited one included, has no row here.
    if (!pObjeto || !m_pCaja || pObjeto->GetCaja() != m_pCaja)
        return nullptr;
    // A sub-object is looked for below its main object, and a main object below the folder of its
    // kind.
    VCTreeItem *pPadre = pObjeto->GetObjetoPadre()
        ? GetItemObjeto(pObjeto->GetObjetoPrincipal(), bCargar) : GetItemCarpeta(pObjeto->GetTipo());
    if (!pPadre)
        return nullptr;
    // With bCargar the branch is loaded on the way down, so the row is found even if it was never
    // opened. Without it, an object in an unloaded branch gives null.
    if (bCargar && !pPadre->loaded)
        CargarNodo(pPadre);
    for (VCTreeItem *pHijo : qAsConst(pPadre->children)) {
        if (static_cast<Nodo *>(pHijo)->pObjeto == pObjeto)
            return pHijo;
    }
    return nullptr;
}

QModelIndex VCMapCajaModel::LocalizarObjeto(VCMapObjeto const *pObjeto) const
{
    return GetIndexItem(GetItemObjeto(pObjeto, true));
}

// --- Adding and removing rows --------------------------------------------------------------------------------------------

// Adds nothing below a node that isn't loaded yet, because the row will be loaded with it.
QModelIndex VCMapCajaModel::AddFila(VCTreeItem *pPadre, VCMapObjeto *pObjeto)
{
    if (!pPadre || !pPadre->loaded)
        return QModelIndex();
    // The row may already be there, because the branch was loaded after the object entered the box
    // or the notice came twice.
    if (VCTreeItem const *pItem = GetItemObjeto(pObjeto))
        return GetIndexItem(pItem);
    // New rows go to the end, whatever their identifier. The next full load puts them in the order
    // of the Subcaja.
    beginInsertRows(GetIndexItem(pPadre), pPadre->children.size(), pPadre->children.size());
    pPadre->children.append(new Nodo(pObjeto, pPadre));
    endInsertRows();
    return GetIndexItem(pPadre->children.last());
}

QModelIndex VCMapCajaModel::AddObjeto(VCMapObjeto *pObjeto)
{
    // Takes only objects that hang directly from this box, and nothing while the tree is empty.
    if (root->children.isEmpty() || pObjeto->GetParent() != m_pCaja)
        return QModelIndex();
    if (!GetItemCarpeta(pObjeto->GetTipo())) {
        VCTreeItem *pItemCaja = root->children.first();
        const int nFila = GetPosInsertCarpeta(pObjeto->GetTipo());
        beginInsertRows(GetIndexItem(pItemCaja), nFila, nFila);
        // The new folder is marked as loaded although it is empty. Otherwise AddFila() would take
        // it for an unopened one and add no row.
        pItemCaja->InsertChild(nFila, DatoDeNumero(int(pObjeto->GetTipo())), eTipo)->loaded = true;
        endInsertRows();
    }
    return AddFila(GetItemCarpeta(pObjeto->GetTipo()), pObjeto);
}

QModelIndex VCMapCajaModel::onAddedSubObjetoVIP(VCMapObjeto *pObjeto)
{
    // If the main object has no row yet, AddFila() gets null and does nothing.
    return AddFila(GetItemObjeto(pObjeto->GetObjetoPrincipal()), pObjeto);
}

void VCMapCajaModel::DelObjeto(VCMapObjeto *pObjeto)
{
    // Call it while the object still belongs to the box, since GetItemObjeto() checks that. The
    // folder stays even when it is left empty, and AddObjeto() uses it again.
    if (VCTreeItem const *pItem = GetItemObjeto(pObjeto))
        removeRows(pItem->GetRow(), 1, GetIndexItem(pItem->parent));
}

bool VCMapCajaModel::removeRows(int nFila, int nFilas, QModelIndex const &parent)
{
    VCTreeItem const *pPadre = ItemDeIndex(parent);
    if (!pPadre)
        return false;
    // Cuts the range to the rows that exist. With 5 rows, removing 10 from row 3 gives 3 to 4;
    // removing 3 from row -1 gives 0 to 1.
    const int nPrimera = qMax(nFila, 0), nUltima = qMin(nFila + nFilas, pPadre->children.size()) - 1;
    // An empty range is a success without signals, because beginRemoveRows() needs a last row that
    // isn't before the first. RecargaSubObjetos() comes here for an object without rows below it.
    if (nPrimera > nUltima)
        return true;
    beginRemoveRows(parent, nPrimera, nUltima);
    // Going backwards leaves the positions of the rows still to be deleted unchanged.
    for (int n = nUltima; n >= nPrimera; n--)
        delete pPadre->children.at(n);
    endRemoveRows();
    return true;
}

void VCMapCajaModel::RecargaSubObjetos(VCMapObjeto const *pObjeto)
{
    VCTreeItem *pItem = GetItemObjeto(pObjeto);
    if (!pItem || !pItem->loaded)
        return;
    // Undoing may have added or removed any number of sub-objects, so the rows are replaced rather
    // than compared.
    removeRows(0, pItem->children.size(), GetIndexItem(pItem));
    for (VCMapObjeto *pHijo : SubObjetosVIP(pObjeto))
        AddFila(pItem, pHijo);
}

void VCMapCajaModel::OnUpdateView(VCView *, int nHint, void *p1, void *, void *, void *, void *, void *)
{
    if ((nHint == eHintAntesDeshacerProyecto || nHint == eHintDeshechoProyecto) && p1 == m_pCaja) {
        // The tree is emptied before the project is undone and filled again afterwards, so no row
        // points to objects that the undo replaces. The two notices must come as a pair, or the
        // tree stays empty.
        m_bVacio = nHint == eHintAntesDeshacerProyecto;
        SetCaja(m_pCaja);
    }
    // Only for notices up to eHintDeshechoObjeto is p1 taken as an object.
    VCMapObjeto *pObjeto = nHint <= eHintDeshechoObjeto ? GetObjetoAviso(p1) : nullptr;
    if (!pObjeto)
        return;
    // Rows are added and removed here only for VIP sub-objects. An object directly in the box gets
    // its row through AddObjeto().
    if (nHint == eHintInsertado && pObjeto->EsSubObjetoVIP())
        onAddedSubObjetoVIP(pObjeto);
    else if (nHint == eHintAntesEliminar && pObjeto->EsSubObjetoVIP())
        onDeletedSubObjetoVIP(pObjeto);
    else if (nHint == eHintDeshechoObjeto && !pObjeto->GetObjetoPadre())
        RecargaSubObjetos(pObjeto);
    // Repaints identifier and name. An object in a branch that isn't loaded has no row, so nothing
    // is sent.
    if (VCTreeItem const *pItem = nHint == eHintModificado || nHint == eHintDeshechoObjeto ? GetItemObjeto(pObjeto) : nullptr)
        emit dataChanged(GetIndexItem(pItem, 0), GetIndexItem(pItem, 1));
}
