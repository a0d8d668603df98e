/*
 * Presents several models as one flat list by reducing a row number by the size of each model
 * until it falls inside one.
 */
#include "vcmodelunion.h"

void VCModelUnion::AddModel(QAbstractItemModel *pModel)
{
    beginResetModel();
    m_aModels.append(pModel);
    endResetModel();
    connect(pModel, &QAbstractItemModel::modelAboutToBeReset, this, &VCModelUnion::beginResetModel);
    connect(pModel, &QAbstractItemModel::modelReset, this, &VCModelUnion::endResetModel);
}

QAbstractItemModel *VCModelUnion::GetModelIndex(int nFila, int nColumna, QModelIndex &index) const
{
    for (QAbstractItemModel *pModel : m_aModels) {
        if (nFila < pModel->rowCount()) {
            // With models of 3 and 4 rows, row 5 is row 2 of the second one.
            index = pModel->index(nFila, nColumna);
            return pModel;
        }
        nFila -= pModel->rowCount();
    }
    return nullptr;
}

int VCModelUnion::rowCount(QModelIndex const &parent) const
{
    int nFilas = 0;
    for (QAbstractItemModel const *pModel : m_aModels)
        nFilas += pModel->rowCount();
    return parent.isValid() ? 0 : nFilas;
}

QVariant VCModelUnion::data(QModelIndex const &index, int nRole) const
{
    QModelIndex original;
    GetModelIndex(index.row(), index.column(), original);
    // For a row beyond the end the index stays invalid, and its data() is an empty QVariant.
    return original.data(nRole);
}
