/*
 * Allows editing only in the value cell of a property, and redirects edits from a name to the
 * value beside it.
 */
#include "vcpropertymodel.h"
#include "shell/itemviews/vcmodelindex.h"
#include "shell/itemviews/vctreeitem.h"

VCPropertyModel::VCPropertyModel(QObject *pParent) : VCMapModel(pParent)
{
    headerLabels = QStringList {tr("Descripción"), tr("Valor")};
}

int VCPropertyModel::GetTag(QModelIndex const &index)
{
    return index.isValid() ? ItemDeIndex(VCModelIndexSource(index))->tag : -1;
}

Qt::ItemFlags VCPropertyModel::flags(QModelIndex const &index) const
{
    // While editing is off, cells have no flags at all: they can't be selected, and buddy()
    // doesn't redirect.
    if (!index.isValid() || !m_bEditable)
        return Qt::NoItemFlags;
    return VCMapModel::flags(index).setFlag(Qt::ItemIsEditable, GetTag(index) == ePropiedad && index.column() == eValor);
}

QModelIndex VCPropertyModel::buddy(QModelIndex const &index) const
{
    const QModelIndex valor = index.siblingAtColumn(eValor);
    return index.column() == eDescripcion && flags(valor).testFlag(Qt::ItemIsEnabled) ? valor : index;
}
