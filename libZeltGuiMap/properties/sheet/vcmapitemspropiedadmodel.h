#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapObjeto;

// The objects that a reference may take, in the order of its choices, by box and, if wanted, by kind.
class VCMapItemsPropiedadModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum ENodo { eNodoCaja, eNodoTipo, eNodoObjeto, eNodoNinguno };

    explicit VCMapItemsPropiedadModel(QObject *pParent = nullptr);

    void SetMapObjeto(VCMapObjeto *pObjeto, int nPropiedad, bool bAgruparPorTipo);
    VCMapObjeto const *GetObjeto(QModelIndex const &index) const;        // null for the other rows
    QModelIndex GetIndex(VCMapObjeto const *pObjeto) const;

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void CargarNodo(VCTreeItem *pItem) const override;

private:
    void AddObjeto(VCMapObjeto const *pObjeto, bool bAgruparPorTipo);
};
