#pragma once
#include <QAbstractListModel>

// The top rows of several models, one after another. Of their changes it follows only resets.
class VCModelUnion : public QAbstractListModel
{
    Q_OBJECT
public:
    using QAbstractListModel::QAbstractListModel;

    void AddModel(QAbstractItemModel *pModel);
    QAbstractItemModel *GetModelIndex(int nFila, int nColumna, QModelIndex &index) const;    // null beyond the last row

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    QList<QAbstractItemModel *> m_aModels;                   // not owned
};
