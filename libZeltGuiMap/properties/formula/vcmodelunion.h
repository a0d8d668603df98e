#pragma once
#include <QAbstractListModel>

// List of the top-level rows of several models, one model after another. Notices when one of them is reset,
// but not when rows are inserted or removed.
class VCModelUnion : public QAbstractListModel
{
    Q_OBJECT
public:
    using QAbstractListModel::QAbstractListModel;

    void AddModel(QAbstractItemModel *pModel);
    QAbstractItemModel *GetModelIndex(int nFila, int nColumna, QModelIndex &index) const;    // null if nFila is too large

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    QList<QAbstractItemModel *> m_aModels;                   // not owned
};
