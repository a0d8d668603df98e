#pragma once
#include <QList>

// Node of a VCTreeModel, with a pointer to the data that it shows (not owned) and a tag chosen by the model. Emits no
// signals: a model that changes a visible tree must notify the views.
class VCTreeItem
{
public:
    VCTreeItem();                                                       // creates a root
    VCTreeItem(void *pData, VCTreeItem *pParent);                       // isn't added to the parent's list
    VCTreeItem(void *pData, int nTag, VCTreeItem *pParent);
    VCTreeItem(VCTreeItem const &) = delete;
    VCTreeItem &operator=(VCTreeItem const &) = delete;
    virtual ~VCTreeItem();                                              // removes the item from its parent's list

    int GetRow() const;

    VCTreeItem *AddChild(void *pData, int nTag = 0);
    VCTreeItem *InsertChild(int nPosicion, void *pData, int nTag = 0);
    void DeleteAllChilds();                                             // the next rowCount() loads them again
    void ReinitRoot(void *pData);
    void InvertirOrdenChilds();                                         // at every level, but not below an only child
    void swapChilds(int nA, int nB);

    VCTreeItem *FindData(void *pData);                                  // searches this item, then each child's subtree
    VCTreeItem *FindData(void *pData, int nTag);
    bool EsDescendienteDe(VCTreeItem const *pOtro) const;

    VCTreeItem *parent;
    void *data;
    QList<VCTreeItem *> children;                                       // owned
    int tag;
    bool loaded : 1;                                                    // the children have been loaded

private:
    // Last known place in the parent's list. Only a hint, as models may reorder the list themselves. Shares a word with
    // loaded, so that a node needs only 40 bytes.
    mutable quint32 m_nFila : 31;
};
