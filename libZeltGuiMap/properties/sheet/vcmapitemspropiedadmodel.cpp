/*
 * Turns the values that a property may take into a tree and supplies the text, icon and font of
 * its rows. SetMapObjeto() rebuilds all rows inside one model reset, and AddObjeto() finds or adds
 * the group rows above each object. The tag of a row tells how to read its data: as a box, as a
 * kind stored as a number, or as an object. data() and GetObjeto() therefore check the tag before
 * they use the data.
 */
#include "vcmapitemspropiedadmodel.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "editviews/base/edicion.h"
#include "model/values/vcenumlist.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjeto.h"
#include "shell/vcgestorrecursos.h"

VCMapItemsPropiedadModel::VCMapItemsPropiedadModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = FilasSelector::Cabeceras();
}

// Only these two types of data have objects to choose from. For a property of another type the
// tree ends up empty.
void VCMapItemsPropiedadModel::SetMapObjeto(VCMapObjeto *pObjeto, int nPropiedad, bool bAgruparPorTipo)
{
    const EMITipoDeDato eDato = pObjeto->ResuelveTipoDeDatoPropiedad(nPropiedad);
    const EMITipoMapObjeto eTipo = pObjeto->ResuelveTipoMapObjetoPropiedad(nPropiedad);
    VCEnumList elecciones;
    if (eDato == EMITipoDeDato::Referencia || eDato == EMITipoDeDato::IdentificadorTotal)
        pObjeto->GetItemsPropiedad(nPropiedad, elecciones);
    beginResetModel();
    root->ReinitRoot(nullptr);
    for (QVariant const &valor : qAsConst(elecciones.m_aValores)) {
        // A Referencia value doesn't hold the kind of its object, so the kind comes from the
        // property. An IdentificadorTotal value brings its own.
        const VCIdentificadorTotal id = eDato == EMITipoDeDato::Referencia
            ? VCIdentificadorTotal(eTipo, valor.value<VCIdentificadorRef>()) : valor.value<VCIdentificadorTotal>();
        // An empty identifier is the choice of no object and gets a row at the top level. An
        // identifier whose object isn't found gets no row.
        if (id.IsEmpty())
            root->AddChild(nullptr, eNodoNinguno);
        else if (VCMapObjeto const *pElegible = id.GetMapObjeto())
            AddObjeto(pElegible, bAgruparPorTipo);
    }
    endResetModel();
}

void VCMapItemsPropiedadModel::AddObjeto(VCMapObjeto const *pObjeto, bool bAgruparPorTipo)
{
    // Returns the group with this data and tag, or appends it, so groups keep the order of their
    // first object: boxes A, B, A give the rows A and B. The tag must match too, as the row for no
    // object also has null data.
    const auto grupo = [](VCTreeItem *pPadre, void *pDato, ENodo eNodo) {
        for (VCTreeItem *pGrupo : qAsConst(pPadre->children)) {
            if (pGrupo->data == pDato && pGrupo->tag == eNodo)
                return pGrupo;
        }
        return pPadre->AddChild(pDato, eNodo);
    };
    VCTreeItem *pCaja = grupo(root, pObjeto->GetCaja(), eNodoCaja);
    FilasSelector::Cuelga(bAgruparPorTipo ? grupo(pCaja, DatoDeNumero(int(pObjeto->GetTipo())), eNodoTipo) : pCaja, pObjeto, eNodoObjeto);
}

// Nothing to load: SetMapObjeto() creates the whole tree.
void VCMapItemsPropiedadModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
}

VCMapObjeto const *VCMapItemsPropiedadModel::GetObjeto(QModelIndex const &index) const
{
    return index.isValid() && ItemDeIndex(index)->tag == eNodoObjeto ? FilasSelector::Objeto(ItemDeIndex(index)) : nullptr;
}

QModelIndex VCMapItemsPropiedadModel::GetIndex(VCMapObjeto const *pObjeto) const
{
    return GetIndexItem(root->FindData(const_cast<VCMapObjeto *>(pObjeto), eNodoObjeto));
}

QVariant VCMapItemsPropiedadModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid())
        return QVariant();
    VCTreeItem const *pItem = ItemDeIndex(index);
    if (nRole == Qt::FontRole)
        return FilasSelector::Fuente(pItem->tag == eNodoCaja);
    if (nRole == Qt::DisplayRole && pItem->tag == eNodoObjeto)
        return FilasSelector::IdentificadorONombre(GetObjeto(index), index.column());
    // Only objects have text in the other columns. Groups and the row for no object stop here.
    if (index.column() != 0 || (nRole != Qt::DisplayRole && nRole != Qt::DecorationRole))
        return QVariant();
    const bool bTexto = nRole == Qt::DisplayRole;
    switch (pItem->tag) {
    case eNodoCaja: {
        auto const *pCaja = static_cast<VCMapCaja const *>(pItem->data);
        return bTexto ? QVariant(FilasSelector::NombreYVersion(pCaja)) : FilasSelector::IconoCaja(pCaja);
    }
    case eNodoTipo: {
        const auto eTipo = EMITipoMapObjeto(NumeroDeItem(pItem));
        return bTexto ? QVariant(GetNombreTipos(eTipo)) : GetIconoTipo(eTipo);
    }
    case eNodoObjeto: return GetIconoTipo(GetObjeto(index)->GetTipo());
    default: return bTexto ? QVariant(tr(".Ninguno")) : GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_delete);
    }
}
