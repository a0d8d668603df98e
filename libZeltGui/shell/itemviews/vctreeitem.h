#pragma once
#include <QList>

// Node of a VCTreeModel: a pointer to what it shows, never owned, and a tag chosen by the model.
// Nothing here notifies a view; the model that changes a shown tree does.
class VCTreeItem
{
public:
    VCTreeItem();                                                       // a root
    VCTreeItem(void *pData, VCTreeItem *pParent);                       // not yet in the parent's list
    VCTreeItem(void *pData, int nTag, VCTreeItem *pParent);
    VCTreeItem(VCTreeItem const &) = delete;
    VCTreeItem &operator=(VCTreeItem const &) = delete;
    virtual ~VCTreeItem();                                              // leaves its parent's list

    int GetRow() const;

    VCTreeItem *AddChild(void *pData, int nTag = 0);
    VCTreeItem *InsertChild(int nPosicion, void *pData, int nTag = 0);
    void DeleteAllChilds();                                             // they are loaded again when next counted
    void ReinitRoot(void *pData);
    void InvertirOrdenChilds();                                         // at every level
    void swapChilds(int nA, int nB);

    VCTreeItem *FindData(void *pData);                                  // this item first, then each child's subtree
    VCTreeItem *FindData(void *pData, int nTag);
    bool EsDescendienteDe(VCTreeItem const *pOtro) const;

    VCTreeItem *parent;
    void *data;
    QList<VCTreeItem *> children;                                       // owned
    int tag;
    bool loaded : 1;                                                    // the children have been produced

private:
    // Where the parent's list last held this item: a hint, as models may reorder the list themselves.
    // Sharing a word with loaded keeps a node at 40 bytes.
    mutable quint32 m_nFila : 31;
};
