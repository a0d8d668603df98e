#include "vcmodel.h"

VCModel::VCModel(QObject *pParent)
    : QAbstractItemModel(pParent)
{
}

QModelIndex VCModel::index(int nFila, int nColumna, QModelIndex const &parent) const
{
    if (nFila < 0 || nColumna < 0 || nColumna >= columnCount(QModelIndex()) || nFila >= rowCount(parent))
        return QModelIndex();
    return createIndex(nFila, nColumna);
}

QModelIndex VCModel::parent(QModelIndex const &) const
{
    return QModelIndex();
}

int VCModel::columnCount(QModelIndex const &) const
{
    return headerLabels.size();
}

QVariant VCModel::headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const
{
    if (nRole != Qt::DisplayRole)
        return QVariant();
    if (orientacion == Qt::Horizontal && nSeccion >= 0 && nSeccion < headerLabels.size())
        return headerLabels.at(nSeccion);
    return QString::number(nSeccion);
}

QVariant VCModel::GetPieData(int nSeccion, int nRole) const
{
    return VCModel::headerData(nSeccion, Qt::Horizontal, nRole);
}
