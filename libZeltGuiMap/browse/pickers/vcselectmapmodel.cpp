/*
 * Builds, node by node, the trees for picking an object of a box or of the boxes it inherits from.
 * A node's tag says how to read its data pointer: as a box, as a kind of object stored as a
 * number, as an object, or as nothing for the two rows of a static table. SetCaja() loads the box
 * rows, and CargarNodo() fills each deeper node on demand, leaving the contents of boxes and
 * objects to the two subclasses. BuscaNodo() goes the other way, from an object to its row. Nodes
 * hold plain pointers, so boxes and objects must outlive them.
 */
#include "vcselectmapmodel.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "editviews/base/edicion.h"
#include "filasselector.h"
#include "model/vcmapobjeto.h"
#include "palabras.h"

using namespace FilasSelector;

VCSelectMapModel::VCSelectMapModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = Cabeceras();
}

void VCSelectMapModel::SetCaja(VCMapCaja const *pCaja)
{
    // The old nodes go and the box rows come within one reset, so views never see a half-built
    // tree.
    beginResetModel();
    m_pCaja = pCaja;
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
}

VCMapObjeto const *VCSelectMapModel::GetObjeto(QModelIndex const &index) const
{
    VCTreeItem const *pNodo = Nodo(index);
    if (!pNodo || pNodo->tag == eNodoCaja || pNodo->tag == eNodoCarpeta)
        return nullptr;
    // The two rows of a static table have no object of their own and stand for the field above
    // them.
    return Objeto(pNodo->tag == eNodoObjeto ? pNodo : pNodo->parent);
}

QModelIndex VCSelectMapModel::localizarObjeto(VCMapObjeto const *pObjeto)
{
    VCTreeItem *pNodo = pObjeto ? BuscaNodo(pObjeto) : nullptr;
    return GetIndexItem(pNodo);
}

// Finds the object's node below the node of its container, or below the folder for its kind there. Null if there is none.
VCTreeItem *VCSelectMapModel::BuscaNodo(VCMapObjeto const *pObjeto) const
{
    VCMapObjeto const *pPadre = pObjeto->GetObjetoPadre();
    // The recursion climbs to the outermost object, whose container is the box row, and comes back
    // down one level per call. It follows the object's real parents, so a field is found below its
    // own table and not below a link that leads there.
    VCTreeItem *pContenedor = pPadre ? BuscaNodo(pPadre) : BuscaHijo(root, pObjeto->GetCaja(), eNodoCaja);
    if (!pContenedor)
        return nullptr;
    // Folder nodes carry their kind as a number in the data pointer, so the kind is cast the same
    // way to compare. Where objects hang directly below the container, as tables do below a box in
    // VCSelectMapTablaModel, there is no folder and the container itself is searched.
    VCTreeItem *pCarpeta = BuscaHijo(pContenedor, reinterpret_cast<void *>(qintptr(pObjeto->GetTipo())), eNodoCarpeta);
    return BuscaHijo(pCarpeta ? pCarpeta : pContenedor, pObjeto, eNodoObjeto);
}

VCTreeItem *VCSelectMapModel::BuscaHijo(VCTreeItem *pItem, void const *pDato, int nTag) const
{
    if (!pItem->loaded)
        CargarNodo(pItem);
    for (VCTreeItem *pHijo : qAsConst(pItem->children)) {
        // The pointer alone isn't enough: a folder's data is a number and not an address, so the
        // tag must match too.
        if (pHijo->data == pDato && pHijo->tag == nTag)
            return pHijo;
    }
    return nullptr;
}

void VCSelectMapModel::CargarNodo(VCTreeItem *pItem) const
{
    // Set before loading, so that a node that turns out to be empty isn't loaded again at each
    // search.
    pItem->loaded = true;
    if (pItem == root && m_pCaja) {
        for (VCMapCaja const *pCaja : CajaYHeredadas(m_pCaja)) {
            if (MuestraCaja(pCaja))
                Cuelga(root, pCaja, eNodoCaja);
        }
    } else if (pItem->tag == eNodoCaja) {
        CargaCaja(pItem, static_cast<VCMapCaja const *>(pItem->data));
    } else if (pItem->tag == eNodoObjeto) {
        CargaObjeto(pItem, Objeto(pItem));
    } else if (pItem->tag == eNodoCarpeta) {
        const auto eTipo = EMITipoMapObjeto(Numero(pItem));
        VCTreeItem const *pPadre = pItem->parent;
        // A folder knows only its kind. Whose objects it lists depends on the node above, which is
        // a box or, for sub-objects, an object.
        CuelgaObjetos(pItem, pPadre->tag == eNodoCaja ? Hijos(static_cast<VCMapCaja const *>(pPadre->data), eTipo)
                                                      : Hijos(Objeto(pPadre), eTipo));
    }
}

QList<EMITipoMapObjeto> VCSelectMapModel::GetTiposSubObjetos(VCMapObjeto const *pObjeto)
{
    QList<EMITipoMapObjeto> tipos;
    for (int n = 0; n < VCMapObjeto::GetNumeroTiposSubObjetos(pObjeto->GetTipo()); n++) {
        const EMITipoMapObjeto eTipo = VCMapObjeto::GetTipoSubObjeto(pObjeto->GetTipo(), n);
        // Kinds without objects are left out, so a folder made from this list has something to
        // show. hasChildren() relies on that.
        if (eTipo != EMITipoMapObjeto::Instruccion && pObjeto->GetNumeroObjetos(eTipo) > 0)
            tipos.append(eTipo);
    }
    return tipos;
}

void VCSelectMapModel::CuelgaCarpetasSubObjetos(VCTreeItem *pItem, VCMapObjeto const *pObjeto)
{
    for (EMITipoMapObjeto eTipo : GetTiposSubObjetos(pObjeto))
        CuelgaNumero(pItem, int(eTipo), eNodoCarpeta);
}

void VCSelectMapModel::CuelgaObjetos(VCTreeItem *pItem, QList<VCMapObjeto const *> const &objetos)
{
    for (VCMapObjeto const *pObjeto : objetos)
        Cuelga(pItem, pObjeto, eNodoObjeto);
}

QIcon VCSelectMapModel::GetIcono(VCMapObjeto const *pObjeto) const
{
    return GetIconoTipo(pObjeto->GetTipo());
}

QVariant VCSelectMapModel::data(QModelIndex const &index, int nRole) const
{
    VCTreeItem const *pNodo = Nodo(index);
    if (!pNodo)
        return QVariant();
    if (nRole == Qt::FontRole)
        return pNodo->tag == eNodoCaja ? Fuente(true) : QVariant();
    const bool bPrimera = index.column() == 0;
    const bool bTexto = nRole == Qt::DisplayRole;
    // Besides text, only icons in the first column get past this line, and only for boxes, folders
    // and objects. The comparison depends on the order of ENodo: the two static rows come after
    // eNodoObjeto, so their cases below are reached for text alone.
    if (!bTexto && !(nRole == Qt::DecorationRole && bPrimera && pNodo->tag <= eNodoObjeto))
        return QVariant();
    switch (pNodo->tag) {
    case eNodoCaja: {
        auto const *pCaja = static_cast<VCMapCaja const *>(pNodo->data);
        return !bTexto ? IconoCaja(pCaja) : bPrimera ? NombreYVersion(pCaja) : QVariant();
    }
    case eNodoCarpeta: {
        const auto eTipo = EMITipoMapObjeto(Numero(pNodo));
        return !bTexto ? GetIconoTipo(eTipo) : bPrimera ? GetNombreTipos(eTipo) : QVariant();
    }
    case eNodoNombreEstatica:
        return bPrimera ? GetIdentificadorCampoNombreTablaEstatica().GetTexto() : GetNombreCampoNombreTablaEstatica();
    case eNodoIconoEstatica:
        return bPrimera ? GetIdentificadorCampoIconoTablaEstatica().GetTexto() : GetNombreCampoIconoTablaEstatica();
    default:
        return bTexto ? IdentificadorONombre(Objeto(pNodo), index.column()) : GetIcono(Objeto(pNodo));
    }
}

// --- Objects -----------------------------------------------------------------------------------------------------------

void VCSelectMapObjetoModel::CargaCaja(VCTreeItem *pItem, VCMapCaja const *pCaja) const
{
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++) {
        if (pCaja->GetNumeroObjetos(EMITipoMapObjeto(nTipo)) > 0)
            CuelgaNumero(pItem, nTipo, eNodoCarpeta);
    }
    // The kinds were hung in the order of their numbers, which means nothing to the user.
    sortCarpetas(pItem);
}

void VCSelectMapObjetoModel::sortCarpetas(VCTreeItem *pItem) const
{
    // QString compares character codes, so a name that starts with "Í" would sort behind one that
    // starts with "T". The key without accents puts it among the names with "I". It reads each
    // child as a folder, so call this only for a node with nothing but folders below it.
    const auto clave = [](VCTreeItem const *pCarpeta) {
        QString szNombre = GetNombreTipos(EMITipoMapObjeto(Numero(pCarpeta)));
        QuitarAcentos(szNombre);
        return szNombre;
    };
    std::stable_sort(pItem->children.begin(), pItem->children.end(),
                     [&](VCTreeItem const *pUna, VCTreeItem const *pOtra) { return clave(pUna) < clave(pOtra); });
}

void VCSelectMapObjetoModel::CargaObjeto(VCTreeItem *pItem, VCMapObjeto const *pObjeto) const
{
    if (m_bSubObjetos)
        CuelgaCarpetasSubObjetos(pItem, pObjeto);
}

// Loads nothing, because views call this for every row that they lay out.
bool VCSelectMapObjetoModel::hasChildren(QModelIndex const &parent) const
{
    VCTreeItem const *pNodo = Nodo(parent);
    // A folder is hung only for a kind that has objects, so the answer is known before it is
    // loaded. For an object, counting its sub-objects is enough. Nodes already loaded, boxes and
    // other columns are left to the base class.
    if (!pNodo || pNodo->loaded || pNodo->tag == eNodoCaja || parent.column() > 0)
        return VCSelectMapModel::hasChildren(parent);
    return pNodo->tag == eNodoCarpeta || (m_bSubObjetos && !GetTiposSubObjetos(Objeto(pNodo)).isEmpty());
}

// --- Tables ------------------------------------------------------------------------------------------------------------

bool VCSelectMapTablaModel::MuestraCaja(VCMapCaja const *pCaja) const
{
    return pCaja->m_eTipoCaja == VCMapCaja::CajaDatos;
}

void VCSelectMapTablaModel::CargaCaja(VCTreeItem *pItem, VCMapCaja const *pCaja) const
{
    CuelgaObjetos(pItem, Hijos(pCaja, EMITipoMapObjeto::Tabla));
}

void VCSelectMapTablaModel::CargaObjeto(VCTreeItem *pItem, VCMapObjeto const *pObjeto) const
{
    // A table gets one folder for each kind of sub-object. Below them only fields can go deeper,
    // so an index, for instance, stays a leaf.
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Tabla)
        CuelgaCarpetasSubObjetos(pItem, pObjeto);
    if (pObjeto->GetTipo() != EMITipoMapObjeto::Campo)
        return;
    if (VCMapObjeto const *pTabla = TablaTrasEnlace(pObjeto)) {
        // These fields hang straight below the link, without a folder, and can be links
        // themselves. Since each is loaded only on demand, a circle of links grows by one level at
        // a time.
        CuelgaObjetos(pItem, Hijos(pTabla, EMITipoMapObjeto::Campo));
    } else if (GetTipoCampoPuntero(pObjeto) == EMITipoCampoPuntero::Estatica) {
        // Both rows carry null data, so only the tag tells them apart.
        Cuelga(pItem, nullptr, eNodoNombreEstatica);
        Cuelga(pItem, nullptr, eNodoIconoEstatica);
    }
}

QIcon VCSelectMapTablaModel::GetIcono(VCMapObjeto const *pObjeto) const
{
    return pObjeto->GetTipo() == EMITipoMapObjeto::Campo ? IconoCampo(pObjeto) : VCSelectMapModel::GetIcono(pObjeto);
}

QString VCSelectMapTablaModel::getIdCampo(QModelIndex const &index) const
{
    QStringList partes;
    // Climbs from the row through the links above it and stops at the folder of the table where
    // the path starts, because a folder has no object. With NOMBRE below the link PAIS, it takes
    // NOMBRE, then PAIS, and returns "PAIS.NOMBRE". A static row adds its own text first and then
    // that of its field. For a table, an index or a folder the result is empty.
    for (QModelIndex nodo = index.siblingAtColumn(0); GetObjeto(nodo); nodo = nodo.parent()) {
        if (GetObjeto(nodo)->GetTipo() != EMITipoMapObjeto::Campo)
            break;
        partes.prepend(nodo.data().toString());
    }
    return partes.join(QLatin1Char('.'));
}
