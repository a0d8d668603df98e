#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapObjeto;

// All that a control path can reach from a form or a frame: SEPARADOR.SUBCONTROL.CONTROL. A path that begins with a full
// stop starts at the box's start-up frame. Forms may contain each other, so never expand the whole tree.
class VCControlesTreeModel : public VCTreeModel
{
    Q_OBJECT
public:
    VCControlesTreeModel(VCMapObjeto const *pObjeto, bool bSoloContenedores, bool bColumnasRejilla, QObject *pParent = nullptr);

    void GetIDCompuesoAt(QModelIndex const &index, QString &szSenda) const;
    // Returns the row of the path's last part; invalid if there is none. Ignores other parts that don't exist.
    QModelIndex GetIndexIDCompuesto(QString const &szSenda) const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    enum ENodo { eNodoFormulario, eNodoControl, eNodoSubcontrol, eNodoObjeto, eNodoMarco, eNodoDock, eNodoBarraEstado, eNodoColumna };

    void CargaRaiz(VCMapObjeto const *pObjeto);
    void CargaControl(VCTreeItem *pItem) const;
    void CargaMarco(VCTreeItem *pItem) const;
    void CargaMultiVista(VCTreeItem *pItem, VCMapObjeto const *pMultiVista) const;
    void AddNodosHijoPVC(VCTreeItem *pItem, VCMapObjeto const *pMostrado) const;
    void AddNodoControl(VCTreeItem *pItem, VCMapObjeto const *pControl) const;
    static QIcon GetIcono(VCTreeItem const *pItem);
    static QString GetTipo(VCTreeItem const *pItem);
    static QString GetOrigen(VCTreeItem const *pItem);

    bool m_bSoloContenedores;
    bool m_bColumnasRejilla;
    VCTreeItem *m_pNodoFormulario = nullptr;                 // row of the form or frame where paths start
    VCTreeItem *m_pNodoMarco = nullptr;
};
