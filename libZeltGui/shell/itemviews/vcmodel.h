#pragma once
#include <QAbstractItemModel>
#include <QStringList>

// Base of all item models. A flat model fills headerLabels in its constructor and supplies rowCount and data.
class VCModel : public QAbstractItemModel
{
    Q_OBJECT
public:
    explicit VCModel(QObject *pParent = nullptr);

    QModelIndex index(int nFila, int nColumna, QModelIndex const &parent = QModelIndex()) const override;
    QModelIndex parent(QModelIndex const &hijo) const override;
    int rowCount(QModelIndex const &parent = QModelIndex()) const override = 0;
    int columnCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override = 0;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;
    QModelIndexList match(QModelIndex const &desde, int nRole, QVariant const &valor, int nMaximo, Qt::MatchFlags modo) const override;

    virtual QVariant GetPieData(int nSeccion, int nRole = Qt::DisplayRole) const;     // footer text of a column

    using QObject::parent;

protected:
    QStringList headerLabels;
};
