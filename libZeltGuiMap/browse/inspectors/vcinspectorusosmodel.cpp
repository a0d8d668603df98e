/*
 * Builds a tree of three levels: the inspected object, the objects related to it by use, and the
 * places with the references. setMapObjeto() gets the entries from Busca(), which the derived
 * classes implement for either direction. GetUsuario() tells from the position of a place which
 * object is the user: the top row in one direction, the middle row in the other. The texts, icons
 * and tooltips of the places depend on that.
 */
#include "vcinspectorusosmodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "editviews/base/edicion.h"
#include "model/values/vcidentificadortotalconusos.h"

// Stands in nCodigo where a property number would, for a use shown under the common name of
// TablaAsociada.
static constexpr int nUsoComoTablaAsociada = -1;

QModelIndex VCInspectorUsosModel::setMapObjeto(VCMapObjeto const *pObjeto)
{
    QList<VCIdentificadorTotalConUsos> entradas;
    if (pObjeto)
        Busca(pObjeto, entradas);
    Rehaz([&] {
        // With a null object there are no entries either, so the loop never uses the null parent.
        Nodo *pInspeccionado = pObjeto ? Cuelga(root, eInspeccionado, pObjeto) : nullptr;
        for (VCIdentificadorTotalConUsos const &entrada : qAsConst(entradas)) {
            VCMapObjeto const *pOtro = entrada.GetMapObjeto();
            if (!pOtro)
                continue;
            Nodo *pEntrada = Cuelga(pInspeccionado, eEntrada, pOtro);
            for (VCInspectorUsoItem const &uso : entrada.m_aUsos) {
                VCMapCaja const *pCaja = uso.m_pMapObjeto->GetCaja();
                // Only the place is hidden; the row of the object above it remains.
                if (!pCaja || pCaja->EsAccesible())      // hides places in boxes whose password hasn't been entered
                    Cuelga(pEntrada, eUso, uso.m_pMapObjeto, uso.m_nPropiedad);
            }
        }
    });
    return index(0, 0);
}

void VCInspectorUsosModel::OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6)
{
    VCMapObjeto const *pObjeto = GetObjetoAt(index(0, 0));
    VCMapObjeto const *pBorrado = nHint == eHintAntesEliminar ? GetObjetoAviso(p1) : nullptr;
    // Clears the tree if the inspected object is the one to be deleted, lies inside it or contains
    // it. This happens before the deletion, while the parents can still be followed.
    if (pObjeto && pBorrado && (pObjeto == pBorrado || pObjeto->EsDescendienteDe(pBorrado) || pBorrado->EsDescendienteDe(pObjeto)))
        setMapObjeto(nullptr);
    VCHallazgosModel::OnUpdateView(pEmisor, nHint, p1, p2, p3, p4, p5, p6);
}

// If the reference is in a sub-object of the object that uses it, the columns contain sub-object
// and property, otherwise only the property.
QVariant VCInspectorUsosModel::GetTextoUso(QModelIndex const &index) const
{
    Nodo const *pNodo = GetNodo(index);
    QString szPropiedad = VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::TablaAsociada);
    // Replaces the default name when the place has a property number.
    if (pNodo->nCodigo != nUsoComoTablaAsociada)
        VCMapObjeto::GetNombrePropiedad(pNodo->pObjeto->GetTipo(), pNodo->nCodigo, szPropiedad);
    if (pNodo->pObjeto == GetUsuario(index))
        return index.column() == 0 ? szPropiedad : QVariant();
    return index.column() == 0 ? GetTextoObjeto(pNodo->pObjeto) : szPropiedad;
}

QVariant VCInspectorUsosModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pObjeto = GetObjetoAt(index);
    if (!pObjeto)
        return QVariant();
    const int nTag = GetNodo(index)->tag;
    const bool bPrimera = index.column() == 0;
    switch (nRole) {
    case Qt::FontRole:
        return FilasSelector::Fuente(nTag == eInspeccionado);
    case Qt::DecorationRole:
        // When the place is the user itself, the first column shows a property, so an object icon
        // would mislead.
        return bPrimera && (nTag != eUso || pObjeto != GetUsuario(index)) ? GetIconoTipo(pObjeto->GetTipo()) : QVariant();
    case Qt::ToolTipRole:
        if (bPrimera && nTag == eUso)
            return GetAyudaUso(index);
        return bPrimera && nTag == eInspeccionado && pObjeto->GetObjetoPadre() ? GetCadena(pObjeto) : QString();
    case Qt::DisplayRole:
        if (nTag == eUso)
            return GetTextoUso(index);
        if (nTag == eEntrada && bPrimera) {
            QString szDescriptor;
            pObjeto->GetFullDescriptor(szDescriptor);
            return szDescriptor;
        }
        return FilasSelector::IdentificadorONombre(pObjeto, index.column());
    }
    return QVariant();
}

void VCInspectorUsadosModel::Busca(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotalConUsos> &entradas) const
{
    pObjeto->GetObjetosQueUsas(entradas);
}

VCInspectorUsosDeModel::VCInspectorUsosDeModel(QObject *pParent) : VCInspectorUsosModel(pParent)
{
    // An object that loses its last listed place goes from the tree, and so does the inspected
    // object when nothing is left below it.
    m_bPodaVacios = true;
}

void VCInspectorUsosDeModel::Busca(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotalConUsos> &entradas) const
{
    // Objects without a parent are searched for by their total identifier, the others by the
    // object itself.
    if (pObjeto->GetObjetoPadre())
        GetEstibador()->GetObjetosQueLoUsan(pObjeto, entradas);
    else
        GetEstibador()->GetObjetosQueLoUsan(GetIdTotal(pObjeto), entradas);
}
