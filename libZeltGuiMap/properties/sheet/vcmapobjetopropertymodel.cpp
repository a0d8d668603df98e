/*
 * Presents an object and its sub-objects as a tree of folders and carries edits from the cells to
 * the object. CargarNodo() creates the rows of a node when it is loaded. Property rows hold no
 * data: their position and the nearest sub-object above them say what they show. setData()
 * notifies the views, writes and then updates the rows. OnUpdateView() receives changes made
 * elsewhere and leads to Refresca(), which keeps the rows that still apply, or to Muestra(), which
 * resets the model. Both can remove rows, so an index kept across them must be persistent.
 */
#include "vcmapobjetopropertymodel.h"
#include "browse/pickers/filasselector.h"
#include "model/values/vcidentificadortotal.h"
#include "shell/vcwaitcursor.h"
#include "valorpropiedad.h"
#include <QScopedValueRollback>
#include <QSet>
#include <optional>

namespace {
// Row of a sub-object. Folders and properties belong to the nearest sub-object above them, otherwise to the object shown.
struct ItemSubObjeto : VCTreeItem
{
    // Hangs itself in the folder, so callers create it with new and drop the result. The base gets
    // null data, as the object is kept in pObjeto.
    ItemSubObjeto(VCMapObjeto const *p, VCTreeItem *pCarpeta)
        : VCTreeItem(nullptr, VCPropertyModel::eSubObjeto, pCarpeta), pObjeto(const_cast<VCMapObjeto *>(p))
    {
        pCarpeta->children.append(this);
    }
    // Becomes null when the object is destroyed. The row then shows nothing until
    // SincronizaCarpeta() removes it.
    QPointer<VCMapObjeto> pObjeto;
};
}

VCMapObjetoPropertyModel::VCMapObjetoPropertyModel(QObject *pParent) : VCPropertyModel(pParent)
{
}

void VCMapObjetoPropertyModel::setMapObjeto(VCMapObjeto *pMapObjeto)
{
    Muestra(pMapObjeto, true);
}

// With bConFilas false the model keeps the object but has no rows, so that an undo can empty it
// and later show the same object again.
void VCMapObjetoPropertyModel::Muestra(VCMapObjeto *pMapObjeto, bool bConFilas)
{
    const VCObjetoVivo pNuevo(pMapObjeto);
    beginResetModel();
    m_pMapObjeto = pNuevo;
    root->ReinitRoot(nullptr);
    if (bConFilas)
        CargarNodo(root);
    // Set even if no rows were created, so that the root stays empty until the next call instead
    // of being loaded on demand.
    root->loaded = true;
    SetEditable(!m_pMapObjeto || !m_pMapObjeto->EsObjetoAuto());
    endResetModel();
}

// --- Rows ----------------------------------------------------------------------------------------------------------------

VCMapObjeto *VCMapObjetoPropertyModel::GetObjetoItem(VCTreeItem const *pItem) const
{
    // The item itself counts: a sub-object row gives its own object, and a property row climbs
    // through its folder to the sub-object that owns it. Reaching the top means that the row
    // belongs to the object shown.
    while (pItem && pItem->tag != eSubObjeto)
        pItem = pItem->parent;
    return pItem ? static_cast<ItemSubObjeto const *>(pItem)->pObjeto.data() : m_pMapObjeto.Get();
}

VCMapObjeto *VCMapObjetoPropertyModel::GetMapObjeto(QModelIndex const &index) const
{
    return GetObjetoItem(ItemDeIndex(index));
}

// Ninguno stands for the folder of properties and also for rows that aren't folders. Where the
// difference matters, the caller checks the tag first.
EMITipoMapObjeto VCMapObjetoPropertyModel::GetTipoCarpeta(VCTreeItem const *pCarpeta) const
{
    return pCarpeta->tag == eCarpeta ? EMITipoMapObjeto(NumeroDeItem(pCarpeta)) : EMITipoMapObjeto::Ninguno;
}

QList<VCMapObjeto const *> VCMapObjetoPropertyModel::GetSubObjetos(VCTreeItem const *pCarpeta) const
{
    VCMapObjeto const *pObjeto = GetObjetoItem(pCarpeta);
    return pObjeto ? FilasSelector::Hijos(pObjeto, GetTipoCarpeta(pCarpeta)) : QList<VCMapObjeto const *>();
}

// Creates one level only. An object gets its folders, the folder of properties gets its rows, and
// a folder of sub-objects gets a row for each, whose own folders wait until that row is loaded.
void VCMapObjetoPropertyModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    VCMapObjeto const *pObjeto = GetObjetoItem(pItem);
    if (!pObjeto || pItem->tag == ePropiedad)
        return;
    const EMITipoMapObjeto eTipo = pObjeto->GetTipo();
    if (pItem->tag != eCarpeta) {
        // Must be the first child: GetIndexFila() looks for the properties in row 0, and
        // GetItemCarpetaSubObjetos() starts its search at row 1.
        FilasSelector::CuelgaNumero(pItem, int(EMITipoMapObjeto::Ninguno), eCarpeta);
        for (int n = 0; n < VCMapObjeto::GetNumeroTiposSubObjetos(eTipo); n++)
            FilasSelector::CuelgaNumero(pItem, int(VCMapObjeto::GetTipoSubObjeto(eTipo, n)), eCarpeta);
    } else if (GetTipoCarpeta(pItem) == EMITipoMapObjeto::Ninguno) {
        // The loop only counts. The rows are all alike, so with 5 common properties and 12 others
        // it adds 17 rows, and the row number tells them apart.
        for (int n = getNumeroPropiedadesComunes(pObjeto) + VCMapObjeto::GetNumeroPropiedades(eTipo); n > 0; n--)
            pItem->AddChild(nullptr, ePropiedad);
    } else {
        for (VCMapObjeto const *pSubObjeto : GetSubObjetos(pItem))
            new ItemSubObjeto(pSubObjeto, pItem);
    }
}

int VCMapObjetoPropertyModel::GetTipoDato(QModelIndex const &index) const
{
    return !esNodoPropiedad(index) ? eSinDato : GetPropiedadMapInfo(index) < 0 ? ePropiedadComun : ePropiedadMapInfo;
}

EPropiedadComun VCMapObjetoPropertyModel::GetPropiedadComun(QModelIndex const &index) const
{
    // The values of EPropiedadComun are row numbers in the folder of properties, so the common
    // rows must stay first and in the order of the enumeration.
    return GetTipoDato(index) == ePropiedadComun ? EPropiedadComun(index.row()) : VCMapObjeto::NingunaComun;
}

int VCMapObjetoPropertyModel::GetPropiedadMapInfo(QModelIndex const &index) const
{
    // With 5 common properties, row 7 is property 2, while row 1 would give -4 and is raised to
    // -1. Rows that aren't properties, or whose object was deleted, also give -1.
    return esNodoPropiedad(index) ? qMax(-1, index.row() - getNumeroPropiedadesComunes(GetMapObjeto(index))) : -1;
}

QModelIndex VCMapObjetoPropertyModel::GetIndexFila(int nFila, int nColumna) const
{
    const QModelIndex carpeta = index(0, 0);
    return carpeta.isValid() && nFila < rowCount(carpeta) ? index(nFila, nColumna, carpeta) : QModelIndex();
}

QModelIndex VCMapObjetoPropertyModel::GetIndex(EPropiedadComun eComun, int nColumna) const
{
    return m_pMapObjeto && eComun < getNumeroPropiedadesComunes(m_pMapObjeto) ? GetIndexFila(eComun, nColumna) : QModelIndex();
}

QModelIndex VCMapObjetoPropertyModel::GetIndex(int nPropiedad, int nColumna) const
{
    if (!m_pMapObjeto || nPropiedad < 0)
        return QModelIndex();
    return GetIndexFila(getNumeroPropiedadesComunes(m_pMapObjeto) + nPropiedad, nColumna);
}

// Loads only the nodes on the way to the object.
VCTreeItem *VCMapObjetoPropertyModel::GetItemObjeto(VCMapObjeto const *pObjeto) const
{
    // Climbs through the parents until it meets the object shown, which is the root, and then
    // finds its way down folder by folder. An object outside the one shown climbs to a null parent
    // and gives null.
    if (!pObjeto || pObjeto == m_pMapObjeto)
        return pObjeto ? root : nullptr;
    VCTreeItem *pCarpeta = GetItemCarpetaSubObjetos(pObjeto->GetObjetoPadre(), pObjeto->GetTipo());
    // Asks rowCount() and not the size of the list of children, as the folder may not be loaded
    // yet.
    for (int n = 0; pCarpeta && n < rowCount(GetIndexItem(pCarpeta)); n++) {
        if (GetObjetoItem(pCarpeta->children.at(n)) == pObjeto)
            return pCarpeta->children.at(n);
    }
    return nullptr;
}

VCTreeItem *VCMapObjetoPropertyModel::GetItemCarpetaSubObjetos(VCMapObjeto const *pObjeto, EMITipoMapObjeto eTipo) const
{
    VCTreeItem const *pItem = GetItemObjeto(pObjeto);
    for (int n = 1; pItem && n < rowCount(GetIndexItem(pItem)); n++) {
        if (GetTipoCarpeta(pItem->children.at(n)) == eTipo)
            return pItem->children.at(n);
    }
    return nullptr;
}

QModelIndex VCMapObjetoPropertyModel::AddSubObjeto(VCMapObjeto const *pPadre, VCMapObjeto const *pSubObjeto)
{
    // Returns an invalid index if the parent isn't shown here or has no folder for this kind. The
    // search also loads the nodes down to the parent, and Refresca() skips nodes that aren't
    // loaded.
    if (!GetItemCarpetaSubObjetos(pPadre, pSubObjeto->GetTipo()))
        return QModelIndex();
    Refresca();
    return GetIndexItem(GetItemObjeto(pSubObjeto));
}

// --- Cells ---------------------------------------------------------------------------------------------------------------

QVariant VCMapObjetoPropertyModel::data(QModelIndex const &index, int nRole) const
{
    // The row of a deleted object can still be painted before it is removed, so its cells are
    // empty. The code below may then rely on an object.
    if (!index.isValid() || !GetMapObjeto(index))
        return QVariant();
    if (index.column() == eValor)
        return nRole == Qt::ToolTipRole ? QString() : esNodoPropiedad(index) ? GetValor(index, nRole) : QVariant();
    if (nRole == Qt::DisplayRole || nRole == Qt::ToolTipRole)
        return GetDescripcion(index);
    const EMITipoMapObjeto eTipo = GetTipoCarpeta(ItemDeIndex(index));
    return nRole == Qt::DecorationRole && EsTipoMapObjeto(eTipo) ? GetIconoTipo(eTipo) : QVariant();
}

QVariant VCMapObjetoPropertyModel::GetDescripcion(QModelIndex const &index) const
{
    const EMITipoMapObjeto eTipo = GetTipoCarpeta(ItemDeIndex(index));
    if (GetTag(index) == eCarpeta)
        return eTipo == EMITipoMapObjeto::Ninguno ? tr("Propiedades") : GetNombreTipos(eTipo);
    if (GetTag(index) == eSubObjeto)
        return GetMapObjeto(index)->GetIdentificador().GetTexto();
    if (GetTipoDato(index) == ePropiedadComun)
        return VCMapObjeto::GetNombrePropiedadComun(GetPropiedadComun(index));
    QString szNombre;
    VCMapObjeto::GetNombrePropiedad(GetMapObjeto(index)->GetTipo(), GetPropiedadMapInfo(index), szNombre);
    return szNombre;
}

// Kind of object whose icon goes beside the value. It follows from the property, except for an
// IdentificadorTotal, where it depends on the value stored now. Common properties have a negative
// nFila and reach the default case.
static EMITipoMapObjeto GetTipoReferido(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun)
{
    switch (nFila < 0 ? EMITipoDeDato::Ninguno : VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nFila)) {
    case EMITipoDeDato::Identificador:
    case EMITipoDeDato::Referencia: return VCMapObjeto::GetTipoMapObjetoPropiedad(pObjeto->GetTipo(), nFila);
    case EMITipoDeDato::IdentificadorTotal: return GetValorPropiedad(pObjeto, nFila).value<VCIdentificadorTotal>().GetTipo();
    default: return eComun == VCMapObjeto::TablaAsociada ? EMITipoMapObjeto::Tabla : EMITipoMapObjeto::Ninguno;
    }
}

QVariant VCMapObjetoPropertyModel::GetValor(QModelIndex const &index, int nRole) const
{
    VCMapObjeto *pObjeto = GetMapObjeto(index);
    const int nFila = GetPropiedadMapInfo(index);
    const EPropiedadComun eComun = GetPropiedadComun(index);
    if (nRole == Qt::EditRole)
        return nFila < 0 ? GetValorComun(pObjeto, eComun) : GetValorPropiedad(pObjeto, nFila);
    if (nRole == Qt::DisplayRole)
        return nFila < 0 ? GetVistaComun(pObjeto, eComun) : GetVistaPropiedad(pObjeto, nFila);
    const EMITipoMapObjeto eReferido = nRole == Qt::DecorationRole ? GetTipoReferido(pObjeto, nFila, eComun) : EMITipoMapObjeto::Ninguno;
    return EsTipoMapObjeto(eReferido) ? GetIconoTipo(eReferido) : QVariant();
}

// Properties in a box that may not be changed stay enabled, so that the user can select them.
Qt::ItemFlags VCMapObjetoPropertyModel::flags(QModelIndex const &index) const
{
    if (GetTag(index) != ePropiedad)
        return VCMapModel::flags(index);
    VCMapObjeto *pObjeto = GetMapObjeto(index);
    const int nFila = GetPropiedadMapInfo(index);
    // Cells that the object itself disables lose all their flags, unlike those that are only
    // protected from changes.
    if (!pObjeto || pObjeto->EsObjetoAuto() || (nFila >= 0 && !pObjeto->IsEnablePropiedad(nFila))
        || (GetPropiedadComun(index) == VCMapObjeto::Identificador && pObjeto->EsIdentificadorDisabled()))
        return Qt::NoItemFlags;
    const Qt::ItemFlags indicadores = VCPropertyModel::flags(index);
    return PuedeModificarse(pObjeto) ? indicadores : indicadores & ~Qt::ItemIsEditable;
}

bool VCMapObjetoPropertyModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    if (nRole != Qt::EditRole || index.column() != eValor || !esNodoPropiedad(index) || !PuedeModificarse(GetMapObjeto(index)))
        return false;
    // Restores the previous value on return, so a write nested in another one doesn't end the
    // outer state too early.
    const QScopedValueRollback<bool> escribiendo(m_bEscribiendo, true);
    // The notifications and Refresca() below can move or remove rows. The cell is therefore held
    // by a persistent index, and the object and property numbers are read before anything is
    // notified.
    const QPersistentModelIndex celda = index;
    VCMapObjeto *pObjeto = GetMapObjeto(index);
    const int nFila = GetPropiedadMapInfo(index);
    const EPropiedadComun eComun = GetPropiedadComun(index);
    std::optional<VCWaitCursor> espera;
    if (eComun == VCMapObjeto::Identificador)                // slow: also updates the references to the object
        espera.emplace();

    // Must come before the write, as listeners need the old value to create an undo step.
    NotificaAntesModificar(this, pObjeto, nFila, eComun);
    if (nFila < 0)
        SetValorComun(pObjeto, eComun, valor);
    else
        SetValorPropiedad(pObjeto, nFila, valor);
    if (celda.isValid())
        emit dataChanged(celda, celda);
    // The rows are brought up to date before the views are notified, so a listener that reads this
    // model finds the new state.
    Refresca();
    NotificaModificado(this, pObjeto, nFila, eComun);
    // A refused identifier shows only in the result: the object still has another one than the one
    // entered.
    const auto id = valor.value<VCIdentificadorPrimario>();
    if (eComun == VCMapObjeto::Identificador && pObjeto->GetIdentificador() != id)
        emit identificadorRechazado(id.GetTexto());
    // Compares what was stored with what was entered, for unsigned numbers only. If 300 is entered
    // and the object then holds 255, the signal carries 255.
    if (const QVariant tomado = nFila < 0 ? QVariant() : GetValorPropiedad(pObjeto, nFila);
        tomado.type() == QVariant::UInt && tomado.toInt() != valor.toInt()) {
        QString szPropiedad;
        VCMapObjeto::GetNombrePropiedad(pObjeto->GetTipo(), nFila, szPropiedad);
        emit numeroAjustado(szPropiedad, tomado.toInt());
    }
    // Also emitted after a refusal or an adjustment. The value is the one entered, which may
    // differ from the one stored.
    emit escrita(pObjeto, nFila, eComun, valor);
    return true;
}

// --- Changes in the project ----------------------------------------------------------------------------------------------

// Removes the rows of deleted objects and appends rows for new ones. False: the rows are now in the wrong order.
bool VCMapObjetoPropertyModel::SincronizaCarpeta(VCTreeItem *pCarpeta)
{
    const QList<VCMapObjeto const *> objetos = GetSubObjetos(pCarpeta);
    // A reference to the live list, so that it follows the removals and insertions below and
    // estaEnOrden() can be asked again at the end.
    QList<VCTreeItem *> const &filas = pCarpeta->children;
    const auto estaEnOrden = [&] {
        return std::equal(objetos.begin(), objetos.end(), filas.begin(), filas.end(),
                          [this](VCMapObjeto const *pObjeto, VCTreeItem const *pFila) { return GetObjetoItem(pFila) == pObjeto; });
    };
    if (estaEnOrden())
        return true;
    // Starts with all objects and loses those that have a row; what remains needs a new one. With
    // objects A, C, D and rows A, B, C, the loop removes row B and leaves D, which is inserted as
    // row 2. With objects D, A, C the rows would also end as A, C, D, and the result is false.
    QSet<VCMapObjeto const *> sinFila(objetos.begin(), objetos.end());
    // Runs backwards, so that a removal doesn't shift the rows still to be checked. A row whose
    // object was deleted gives null, which isn't in the set, and is removed as well.
    for (int n = filas.size() - 1; n >= 0; n--) {
        if (sinFila.remove(GetObjetoItem(filas.at(n))))
            continue;
        beginRemoveRows(GetIndexItem(pCarpeta), n, n);
        // The code below counts on the deleted row having left the list of children.
        delete filas.at(n);
        endRemoveRows();
    }
    if (!sinFila.isEmpty()) {
        // Each row left matches one object, so the rows kept and the new ones together number
        // objetos.size(), which gives the last row.
        beginInsertRows(GetIndexItem(pCarpeta), filas.size(), objetos.size() - 1);
        for (VCMapObjeto const *pObjeto : objetos) {
            if (sinFila.contains(pObjeto))
                new ItemSubObjeto(pObjeto, pCarpeta);
        }
        endInsertRows();
    }
    return estaEnOrden();
}

void VCMapObjetoPropertyModel::SincronizaFilas(VCTreeItem *pItem, QList<VCTreeItem *> &desordenadas)
{
    // A node that isn't loaded has no rows to compare. It reads the current objects when it is
    // loaded.
    if (!pItem->loaded)
        return;
    // A folder is synchronised before its children are visited, so a folder already in the list
    // can't be deleted with a row removed later. The moves are left to Refresca(), which makes
    // them in one layout change.
    if (GetTipoCarpeta(pItem) != EMITipoMapObjeto::Ninguno && !SincronizaCarpeta(pItem))
        desordenadas.append(pItem);
    for (VCTreeItem *pHijo : qAsConst(pItem->children))
        SincronizaFilas(pHijo, desordenadas);
}

// layoutChanged() also makes the proxy model check again which properties apply.
void VCMapObjetoPropertyModel::Refresca()
{
    if (!m_pMapObjeto) {
        // Resets only if there are rows left, so repeated notifications without an object don't
        // reset the model again.
        if (!root->children.isEmpty())
            setMapObjeto(nullptr);
        return;
    }
    QList<VCTreeItem *> desordenadas;
    // Insertions and removals have signals of their own and must be finished before the layout
    // change begins.
    SincronizaFilas(root, desordenadas);
    emit layoutAboutToBeChanged();
    for (VCTreeItem *pCarpeta : qAsConst(desordenadas)) {
        QHash<VCMapObjeto const *, VCTreeItem *> filas;
        // Takes the rows out and hangs the same items back in the order of the objects, so
        // whatever was loaded below them is kept. Each object finds its row, because
        // SincronizaCarpeta() has already matched the two sets.
        for (VCTreeItem *pFila : std::exchange(pCarpeta->children, {}))
            filas.insert(GetObjetoItem(pFila), pFila);
        for (VCMapObjeto const *pObjeto : GetSubObjetos(pCarpeta))
            pCarpeta->children.append(filas.value(pObjeto));
    }
    const QModelIndexList antes = persistentIndexList();
    QModelIndexList despues;
    // The items are the same but their row numbers may not be. Each index is made again from its
    // item, otherwise selection and open editors would point to other rows.
    for (QModelIndex const &fila : antes)
        despues.append(GetIndexItem(ItemDeIndex(fila), fila.column()));
    changePersistentIndexList(antes, despues);
    emit layoutChanged();
}

bool VCMapObjetoPropertyModel::LeToca(VCMapObjeto const *pObjeto) const
{
    // Needs an object shown, which OnUpdateView() checks first. Objects under the same main object
    // count, as do those that the object shown uses.
    return pObjeto && (pObjeto->GetObjetoPrincipal() == m_pMapObjeto->GetObjetoPrincipal() || UsaObjeto(m_pMapObjeto, pObjeto));
}

void VCMapObjetoPropertyModel::OnModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun)
{
    const QModelIndex valor = eComun != VCMapObjeto::NingunaComun ? GetIndex(eComun, eValor) : GetIndex(nFila, eValor);
    // The index was looked up in the object shown, so it means nothing for another object. Changes
    // in a sub-object reach its cells through Refresca().
    if (pObjeto == m_pMapObjeto && valor.isValid())
        emit dataChanged(valor.siblingAtColumn(eDescripcion), valor);
    if (LeToca(pObjeto))
        Refresca();
}

void VCMapObjetoPropertyModel::OnUpdateView(VCView *, int nHint, void *p1, void *p2, void *p3, void *, void *, void *)
{
    if (!m_pMapObjeto)
        return Refresca();
    // The first argument is read as an object only for these hints.
    VCMapObjeto const *pObjeto = nHint <= eHintOrdenFisico ? GetObjetoAviso(p1) : nullptr;
    switch (nHint) {
    case eHintModificado:
        OnModificado(pObjeto, GetFilaAviso(p2), GetComunAviso(p3));
        break;
    case eHintAntesEliminar:
        // Deleting an object also takes its descendants, so the rows must go while the object
        // shown still exists.
        if (pObjeto && (pObjeto == m_pMapObjeto || m_pMapObjeto->EsDescendienteDe(pObjeto)))
            setMapObjeto(nullptr);
        break;
    case eHintInsertado:
    case eHintEliminado:
    case eHintOrdenFisico:
        if (LeToca(pObjeto))
            Refresca();
        break;
    case eHintHistoricos:
        Refresca();
        break;
    // Removes all rows, whichever object is undone: an open editor may point into it.
    case eHintAntesDeshacerObjeto:
    case eHintAntesDeshacerProyecto:
        Muestra(m_pMapObjeto, false);
        break;
    case eHintDeshechoObjeto:
    case eHintDeshechoProyecto:
        // Reads all rows again for the object that was kept while the model was empty.
        Muestra(m_pMapObjeto, true);
        break;
    }
}

// --- The filter ----------------------------------------------------------------------------------------------------------

bool VCMapObjetoPropertyProxyModel::filterAcceptsRow(int nFila, QModelIndex const &padre) const
{
    auto const *pModel = static_cast<VCMapObjetoPropertyModel const *>(sourceModel());
    const QModelIndex fila = pModel->index(nFila, 0, padre);
    const int nPropiedad = pModel->GetPropiedadMapInfo(fila);
    // Folders, sub-objects and common properties give a negative number and are always accepted.
    // So do rows of deleted objects, which keeps the call to IsVisiblePropiedad() from meeting
    // null.
    return nPropiedad < 0 || pModel->GetMapObjeto(fila)->IsVisiblePropiedad(nPropiedad);
}
