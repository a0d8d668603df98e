#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapCaja;
class VCMapObjeto;

// Tree of the external libraries (DLLs) that a box can use, with their functions.
class VCFuncionesDllModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCFuncionesDllModel(QObject *pParent = nullptr);

    void Init(VCMapCaja const *pCaja);
    VCMapObjeto const *GetMapObjeto(QModelIndex const &index) const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    VCMapCaja const *m_pCaja = nullptr;
};
