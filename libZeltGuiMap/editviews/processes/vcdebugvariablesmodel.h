#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCRunVariables;

// The variables of running objects with their values. The model keeps pointers to the VCRunVariables: call
// setRunVariables(nullptr) before these are deleted.
class VCDebugVariablesModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum ETag { eConjunto, eVariable, eArray, eElemento };           // item data: VCRunVariables; variable; variable; element number
    enum { eColIdentificador, eColNombre, eColTipo, eColValor };

    explicit VCDebugVariablesModel(QObject *pParent = nullptr);

    void setRunVariables(VCRunVariables *pVariables);                // may be null
    void setRunVariables(QList<VCRunVariables *> const &conjuntos);  // a folder for each
    void Reinit();
    VCRunVariables *GetRunVariables(QModelIndex const &index) const { return GetConjunto(ItemDeIndex(index)); }

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    VCRunVariables *GetConjunto(VCTreeItem const *pItem) const;
    QVariant GetTexto(VCTreeItem const *pItem, int nColumna) const;

    QList<VCRunVariables *> m_aRunVariables;
    bool m_bVariosConjuntos = false;
};
