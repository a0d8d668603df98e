#pragma once
#include "objetovivo.h"
#include "vcmapmodel.h"

// The sub-objects of one map object, a folder for each kind. The texts of their rows come from derived classes.
// It sends and hears no notices: its view does, and gives it the object again after an undo.
class VCMapObjetoModel : public VCMapModel
{
    Q_OBJECT
public:
    enum ETag { eCarpeta, eObjeto };                     // the data of an item: the kind; the object

    explicit VCMapObjetoModel(QObject *pParent = nullptr);

    void SetMapObjeto(VCMapObjeto *pMapObjeto);

    // Of an object's row, null if that has died since; else the object shown. Never take it from the item's data.
    VCMapObjeto *GetMapObjeto(QModelIndex const &index) const override;
    // Appends those of a selection, also through proxies: each once, and no automatic ones.
    void GetMapObjetos(QList<QModelIndex> const &indices, QList<VCMapObjeto *> &objetos, bool bConDescendientes) const;

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    void CargarNodo(VCTreeItem *pItem) const override;

    VCTreeItem *GetItemCarpeta(EMITipoMapObjeto eTipo) const;
    VCTreeItem *GetItem(VCMapObjeto const *pObjeto) const { return GetItem(root, pObjeto); }
    VCTreeItem *GetItem(VCTreeItem *pDesde, VCMapObjeto const *pObjeto) const;
    QModelIndex GetIndexObjeto(VCMapObjeto const *pObjeto) const { return GetIndexItem(GetItem(pObjeto)); }

    // Null and false, and nothing changed, where the box may not be changed. Position -1: at the end.
    VCMapObjeto *NewMapObjeto(EMITipoMapObjeto eTipo);
    VCMapObjeto *NewMapObjetoHermano(VCMapObjeto const *pHermano, int nPosicion);
    VCTreeItem *InsertMapObjeto(VCMapObjeto const *pObjeto, VCTreeItem *pCarpeta, int nPosicion);     // only its row
    virtual bool DeleteMapObjeto(QModelIndex const &index);

protected:
    // The row of an object, for CargarNodo: no view is told. It knows when its object dies, and is not yet loaded.
    static VCTreeItem *AddItemObjeto(VCTreeItem *pPadre, VCMapObjeto const *pObjeto, int nPosicion = -1);
    VCMapObjeto *GetObjetoItem(VCTreeItem const *pItem) const;

    VCObjetoVivo m_pMapObjeto;
    mutable QList<VCTreeItem *> m_aItemsCarpeta;
    QList<EMITipoMapObjeto> m_aTiposCarpeta;             // the kinds that get a folder; empty: all
};
