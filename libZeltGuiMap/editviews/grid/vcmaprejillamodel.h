#pragma once
#include "shell/itemviews/vcmodel.h"

class VCMapObjeto;

// The columns of a grid as its definition draws them. It has no rows of its own.
class VCMapRejillaModel : public VCModel
{
    Q_OBJECT
public:
    using VCModel::VCModel;
    void SetMapRejilla(VCMapObjeto const *pRejilla);
    VCMapObjeto const *GetMapRejilla() const { return m_pMapRejilla; }

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    int columnCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;
    QVariant GetPieData(int nSeccion, int nRole = Qt::DisplayRole) const override;

protected:
    VCMapObjeto const *GetColumna(int nColumna) const;   // null when the grid hasn't it

    VCMapObjeto const *m_pMapRejilla = nullptr;          // not owned
};
