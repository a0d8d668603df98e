#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/itemviews/vcmodel.h"

// Sample rows for an advanced grid that is being edited: each cell shows its column's formula.
class VCTitanGridEditViewModel : public VCModel
{
    Q_OBJECT
public:
    using VCModel::VCModel;

    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : 500; }
    int columnCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;

    VCMapObjeto *GetColumna(int nColumna) const;          // null if out of range

    VCObjetoVivo m_pMapTitanGrid;
};
