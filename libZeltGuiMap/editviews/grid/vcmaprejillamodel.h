#pragma once
#include "shell/itemviews/vcmodel.h"

class VCMapObjeto;

// The columns of a grid, with the fonts, colours and alignments of the grid's object. Derived classes add the rows.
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
    VCMapObjeto const *GetColumna(int nColumna) const;   // null if out of range

    VCMapObjeto const *m_pMapRejilla = nullptr;          // not owned
};
