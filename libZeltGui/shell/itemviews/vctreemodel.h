#pragma once
#include "vcmodel.h"

class VCTreeItem;

// Tree whose nodes load their children when a view first counts them. An index's internal pointer is its VCTreeItem.
class VCTreeModel : public VCModel
{
    Q_OBJECT
public:
    explicit VCTreeModel(QObject *pParent = nullptr);
    ~VCTreeModel() override;

    QModelIndex index(int nFila, int nColumna, QModelIndex const &parent = QModelIndex()) const override;
    QModelIndex parent(QModelIndex const &hijo) const override;
    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    using QObject::parent;

    // Adds the children of a node that isn't loaded, also of the root. If there are none, it must set loaded; otherwise it
    // is called again at every count. Must not notify views: one of them is counting rows.
    virtual void CargarNodo(VCTreeItem *pItem) const = 0;

protected:
    QModelIndex GetIndexItem(VCTreeItem const *pItem, int nColumna = 0) const;      // invalid for the root and for null
    static VCTreeItem *ItemDeIndex(QModelIndex const &index) { return static_cast<VCTreeItem *>(index.internalPointer()); }

    // For items whose data is a number.
    static void *DatoDeNumero(int nNumero) { return reinterpret_cast<void *>(qintptr(nNumero)); }
    static int NumeroDeItem(VCTreeItem const *pItem);

    static QVariant FuenteNegrita();                                    // for Qt::FontRole
    static QVariant FuenteCursiva();

    VCTreeItem *root;                                                   // owned; never shown
};
