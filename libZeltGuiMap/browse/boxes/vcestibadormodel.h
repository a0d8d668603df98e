#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapCaja;

// Loaded boxes, each with those it inherits from below it. It does not follow the registry: whoever unloads a box calls Reinit.
class VCEstibadorModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCEstibadorModel(QObject *pParent = nullptr);

    void Reinit();                                       // leaves at the top only the boxes that scripts have made
    VCTreeItem *AddCaja(VCMapCaja *pCaja);
    VCMapCaja *GetCaja(QModelIndex const &index) const;  // null for one that isn't loaded

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;

    bool m_bEditable = false;                            // names and versions, of the boxes that this program holds

private:
    enum ENodo { eCaja, eHeredada };
    enum EColumna { eNombre, eVersion, eSolucion, eUsuario };
};
