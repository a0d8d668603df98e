#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapObjeto;

// A list of objects, in the order given.
class VCListaMapObjetosModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCListaMapObjetosModel(QObject *pParent = nullptr);

    void Init(QList<VCMapObjeto const *> const &objetos);
    void SetModoUsuarioFinal();                              // shows kinds in place of identifiers
    VCMapObjeto const *getObjeto(QModelIndex const &index) const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    QVariant GetTexto(VCMapObjeto const *pObjeto, int nColumna) const;

    QList<VCMapObjeto const *> m_aObjetos;
    bool m_bUsuarioFinal = false;
};
