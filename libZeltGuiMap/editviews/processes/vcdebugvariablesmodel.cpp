/*
 * Shows sets of run variables as a tree: plain variables first, then arrays with their elements
 * below. Both setRunVariables() store the sets and call Reinit(), which drops the null ones and
 * builds the rows again through CargarNodo(). Values aren't stored in the items: data() asks
 * GetTexto(), which finds the set of the item with GetConjunto() and copies the value from it at
 * that moment.
 */
#include "vcdebugvariablesmodel.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/data/variable.h"
#include "editviews/base/edicion.h"
#include "processes/vcrunvariables.h"

VCDebugVariablesModel::VCDebugVariablesModel(QObject *pParent) : VCTreeModel(pParent)
{
    // Cabeceras() has to supply the titles of the first two columns, so that these two fall on
    // eColTipo and eColValor.
    headerLabels << FilasSelector::Cabeceras() << tr("Tipo") << tr("Valor");
}

void VCDebugVariablesModel::setRunVariables(VCRunVariables *pVariables)
{
    m_bVariosConjuntos = false;
    // A null pointer gives a list with one null entry, which Reinit() removes, so the tree stays
    // empty.
    m_aRunVariables = {pVariables};
    Reinit();
}

void VCDebugVariablesModel::setRunVariables(QList<VCRunVariables *> const &conjuntos)
{
    // Even a list with a single set gets a folder, unlike the overload for one set.
    m_bVariosConjuntos = true;
    m_aRunVariables = conjuntos;
    Reinit();
}

void VCDebugVariablesModel::Reinit()
{
    // The items are replaced between begin and end of the reset, since indexes held by views point
    // to the old ones.
    beginResetModel();
    m_aRunVariables.removeAll(nullptr);
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
}

VCRunVariables *VCDebugVariablesModel::GetConjunto(VCTreeItem const *pItem) const
{
    // With one set there may be no folder above the item, so it is returned directly, or null if
    // there is none.
    if (m_aRunVariables.size() < 2)
        return m_aRunVariables.value(0);
    // Climbs to the folder: from an element to its array and from there to the item that carries
    // the set.
    while (pItem && pItem->tag != eConjunto)
        pItem = pItem->parent;
    return pItem ? static_cast<VCRunVariables *>(pItem->data) : nullptr;
}

static void CuelgaVariablesDebug(VCTreeItem *pPadre, VCRunVariables const *pConjunto)
{
    pPadre->loaded = true;
    const QList<VCMapObjeto const *> variables = FilasSelector::Hijos(pConjunto->m_pContenedor, EMITipoMapObjeto::Variable);
    // Two passes, each sorted by itself: the array A and the plain variables C and B are listed as
    // B, C, A.
    for (const bool bArrays : {false, true}) {
        QList<VCMapObjeto const *> elegidas;
        std::copy_if(variables.begin(), variables.end(), std::back_inserter(elegidas), [&](VCMapObjeto const *pVariable) {
            return pConjunto->EsArray(pVariable->GetIdentificador()) == bArrays;
        });
        SortMapObjetosById(elegidas);
        for (VCMapObjeto const *pVariable : qAsConst(elegidas))
            FilasSelector::Cuelga(pPadre, pVariable, bArrays ? VCDebugVariablesModel::eArray : VCDebugVariablesModel::eVariable);
    }
}

void VCDebugVariablesModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (pItem == root) {
        for (VCRunVariables const *pConjunto : m_aRunVariables) {
            // A set without a container has no list of variables and is left out.
            if (pConjunto->m_pContenedor)
                CuelgaVariablesDebug(m_bVariosConjuntos ? FilasSelector::Cuelga(root, pConjunto, eConjunto) : root, pConjunto);
        }
    } else if (pItem->tag == eArray) {
        // The number of rows is the size of the array when the node is loaded; a later change
        // shows after Reinit().
        const int nElementos = GetConjunto(pItem)->GetSizeArray(FilasSelector::Objeto(pItem)->GetIdentificador());
        for (int n = 0; n < nElementos; n++)
            FilasSelector::CuelgaNumero(pItem, n, eElemento);
    }
}

QVariant VCDebugVariablesModel::GetTexto(VCTreeItem const *pItem, int nColumna) const
{
    const bool bElemento = pItem->tag == eElemento;
    // An element item only carries its number, so its variable is that of the parent.
    VCMapObjeto const *pVariable = FilasSelector::Objeto(bElemento ? pItem->parent : pItem);
    VCIdentificadorPrimario const &id = pVariable->GetIdentificador();
    if (nColumna == eColValor) {
        VCRunVariables *pConjunto = GetConjunto(pItem);
        // The array may have shrunk since its rows were made.
        if (bElemento && NumeroDeItem(pItem) >= pConjunto->GetSizeArray(id))         // CopiaDato() would create the element
            return QVariant();
        // The row of an array itself has no value, only its elements do.
        const std::optional<VCDato> dato = bElemento ? pConjunto->CopiaDato(id, NumeroDeItem(pItem))
            : pItem->tag == eVariable ? pConjunto->CopiaDato(id) : std::nullopt;
        return dato ? dato->GetTexto() : QVariant();
    }
    // Element 3 of the array PRECIO is shown as PRECIO[3], and its other columns stay empty.
    if (bElemento)
        return nColumna == eColIdentificador ? QStringLiteral("%1[%2]").arg(id.GetTexto()).arg(NumeroDeItem(pItem)) : QVariant();
    return nColumna == eColTipo ? GetDescripcionTipoVariable(pVariable) : FilasSelector::IdentificadorONombre(pVariable, nColumna);
}

static QVariant DatoDeConjuntoDebug(VCContenedorMapObjetos const *pContenedor, int nRole)
{
    // The container of a set is either a box, shown with its name, or an object, shown with its
    // identifier.
    auto const *pCaja = qobject_cast<VCMapCaja const *>(pContenedor);
    auto const *pObjeto = qobject_cast<VCMapObjeto const *>(pContenedor);
    if (nRole == Qt::DisplayRole)
        return pCaja ? pCaja->m_szNombre : pObjeto->GetIdentificador().GetTexto();
    if (nRole == Qt::DecorationRole)
        return pCaja ? FilasSelector::IconoCaja(pCaja) : GetIconoTipo(pObjeto->GetTipo());
    return QVariant();
}

QVariant VCDebugVariablesModel::data(QModelIndex const &index, int nRole) const
{
    VCTreeItem const *pItem = ItemDeIndex(index);
    if (!pItem)
        return QVariant();
    // Handled first, because the item of a folder carries a VCRunVariables and not a variable,
    // which GetTexto() expects.
    if (pItem->tag == eConjunto)
        return index.column() == 0 ? DatoDeConjuntoDebug(GetConjunto(pItem)->m_pContenedor, nRole) : QVariant();
    if (nRole == Qt::DisplayRole)
        return GetTexto(pItem, index.column());
    if (nRole != Qt::DecorationRole || index.column() != 0 || pItem->tag == eElemento)
        return QVariant();
    QString szPath;
    GetMimeSourceIcosTipoVariable(GetTipoVariable(FilasSelector::Objeto(pItem)), szPath, pItem->tag == eArray);
    return FilasSelector::Icono(szPath);
}
