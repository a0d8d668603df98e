#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapCaja;

// Loaded boxes. Below each box: those it inherits from. The model doesn't notice when a
// box is unloaded: call Reinit() then.
class VCEstibadorModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCEstibadorModel(QObject *pParent = nullptr);

    void Reinit();                                       // keeps only the boxes that scripts have created
    VCTreeItem *AddCaja(VCMapCaja *pCaja);
    VCMapCaja *GetCaja(QModelIndex const &index) const;  // null if the inherited box isn't loaded

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;

    bool m_bEditable = false;                            // true: users can edit name and version of locked boxes

private:
    enum ENodo { eCaja, eHeredada };
    enum EColumna { eNombre, eVersion, eSolucion, eUsuario };
};
