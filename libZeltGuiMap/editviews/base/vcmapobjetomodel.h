#pragma once
#include "objetovivo.h"
#include "vcmapmodel.h"

// Tree of the sub-objects of one map object, with a folder for each kind. Derived classes add the texts. The model neither
// sends nor receives notices: its view does, and calls SetMapObjeto() again after an undo.
class VCMapObjetoModel : public VCMapModel
{
    Q_OBJECT
public:
    enum ETag { eCarpeta, eObjeto };                     // what VCTreeItem::data contains: the kind; the object

    explicit VCMapObjetoModel(QObject *pParent = nullptr);

    void SetMapObjeto(VCMapObjeto *pMapObjeto);

    // Returns the object of an object's row, or null if it was deleted. For other rows it returns the object that the model
    // shows. Don't use the item's data instead: it may be a dangling pointer.
    VCMapObjeto *GetMapObjeto(QModelIndex const &index) const override;
    // Appends the objects of these rows, each once, without those that the system created
    // itself. The indexes may be from proxy models.
    void GetMapObjetos(QList<QModelIndex> const &indices, QList<VCMapObjeto *> &objetos, bool bConDescendientes) const;

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    void CargarNodo(VCTreeItem *pItem) const override;

    VCTreeItem *GetItemCarpeta(EMITipoMapObjeto eTipo) const;
    VCTreeItem *GetItem(VCMapObjeto const *pObjeto) const { return GetItem(root, pObjeto); }
    VCTreeItem *GetItem(VCTreeItem *pDesde, VCMapObjeto const *pObjeto) const;
    QModelIndex GetIndexObjeto(VCMapObjeto const *pObjeto) const { return GetIndexItem(GetItem(pObjeto)); }

    // NewMapObjeto() and NewMapObjetoHermano() return null, and DeleteMapObjeto() false, if the box
    // may not be changed. Position -1: at the end.
    VCMapObjeto *NewMapObjeto(EMITipoMapObjeto eTipo);
    VCMapObjeto *NewMapObjetoHermano(VCMapObjeto const *pHermano, int nPosicion);
    // Adds only the row of an existing object.
    VCTreeItem *InsertMapObjeto(VCMapObjeto const *pObjeto, VCTreeItem *pCarpeta, int nPosicion);
    virtual bool DeleteMapObjeto(QModelIndex const &index);

protected:
    // For CargarNodo(): adds the row of an object without notifying the tree's views. GetObjetoItem() returns null for it
    // once the object is deleted. The row's own children aren't loaded yet.
    static VCTreeItem *AddItemObjeto(VCTreeItem *pPadre, VCMapObjeto const *pObjeto, int nPosicion = -1);
    VCMapObjeto *GetObjetoItem(VCTreeItem const *pItem) const;

    VCObjetoVivo m_pMapObjeto;
    mutable QList<VCTreeItem *> m_aItemsCarpeta;
    QList<EMITipoMapObjeto> m_aTiposCarpeta;             // the kinds that get a folder; empty: all
};
