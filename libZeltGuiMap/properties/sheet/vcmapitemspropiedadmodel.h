#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapObjeto;

// Tree of the objects that a property can refer to, grouped by box and optionally by kind,
// in the order of the property's choices.
class VCMapItemsPropiedadModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum ENodo { eNodoCaja, eNodoTipo, eNodoObjeto, eNodoNinguno };

    explicit VCMapItemsPropiedadModel(QObject *pParent = nullptr);

    void SetMapObjeto(VCMapObjeto *pObjeto, int nPropiedad, bool bAgruparPorTipo);
    VCMapObjeto const *GetObjeto(QModelIndex const &index) const;        // null for rows that aren't objects
    QModelIndex GetIndex(VCMapObjeto const *pObjeto) const;

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void CargarNodo(VCTreeItem *pItem) const override;

private:
    void AddObjeto(VCMapObjeto const *pObjeto, bool bAgruparPorTipo);
};
