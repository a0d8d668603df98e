/*
 * Presents a list of objects as a tree with a single level. Init() keeps the pointers and hangs a
 * node for each from the root; getObjeto() goes back from an index to its object, from which
 * data() takes text, icon and font. The objects aren't owned, so they must outlive their use here.
 */
#include "vclistamapobjetosmodel.h"
#include "catalogue/data/trigger.h"
#include "editviews/base/edicion.h"
#include "filasselector.h"
#include "model/vcmapobjeto.h"

using namespace FilasSelector;

VCListaMapObjetosModel::VCListaMapObjetosModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = Cabeceras();
}

void VCListaMapObjetosModel::Init(QList<VCMapObjeto const *> const &objetos)
{
    beginResetModel();
    m_aObjetos = objetos;
    root->ReinitRoot(nullptr);
    // Loaded inside the reset, so that views find the rows in place when it ends.
    CargarNodo(root);
    endResetModel();
}

void VCListaMapObjetosModel::SetModoUsuarioFinal()
{
    m_bUsuarioFinal = true;
    headerLabels[0] = tr("Visor");
    // Only the heading is announced as changed, so call this before the rows are shown.
    emit headerDataChanged(Qt::Horizontal, 0, 0);
}

VCMapObjeto const *VCListaMapObjetosModel::getObjeto(QModelIndex const &index) const
{
    return Objeto(Nodo(index));
}

void VCListaMapObjetosModel::CargarNodo(VCTreeItem *pItem) const
{
    // Only the root has children; any other node is just marked as loaded.
    if (pItem == root) {
        for (VCMapObjeto const *pObjeto : m_aObjetos)
            Cuelga(root, pObjeto, 0);
    }
    pItem->loaded = true;
}

QVariant VCListaMapObjetosModel::GetTexto(VCMapObjeto const *pObjeto, int nColumna) const
{
    // Comes before the test for end users, so triggers show their type in both modes.
    if (nColumna == 0 && pObjeto->GetTipo() == EMITipoMapObjeto::Trigger)
        return GetDescripcionTipoTrigger(pObjeto);
    if (nColumna == 0 && m_bUsuarioFinal)
        return GetNombreTipo(pObjeto->GetTipo());
    return IdentificadorONombre(pObjeto, nColumna);
}

QVariant VCListaMapObjetosModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pObjeto = getObjeto(index);
    if (!pObjeto)
        return QVariant();
    if (nRole == Qt::DisplayRole)
        return GetTexto(pObjeto, index.column());
    if (nRole == Qt::DecorationRole && index.column() == 0)
        return GetIconoTipo(pObjeto->GetTipo());
    if (nRole == Qt::FontRole && pObjeto->TieneEstilo(VCMapObjeto::PuntoInsercion)) {
        QFont fuente;
        fuente.setItalic(true);
        return fuente;
    }
    return QVariant();
}
