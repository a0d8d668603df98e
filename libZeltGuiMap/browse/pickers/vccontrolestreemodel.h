#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapObjeto;

// Everything that a control path reaches from a form or a frame: SEPARADOR.SUBCONTROL.CONTROL, and with a leading full
// stop from the box's start-up frame. The tree may be endless: never expand all of it.
class VCControlesTreeModel : public VCTreeModel
{
    Q_OBJECT
public:
    VCControlesTreeModel(VCMapObjeto const *pObjeto, bool bSoloContenedores, bool bColumnasRejilla, QObject *pParent = nullptr);

    void GetIDCompuesoAt(QModelIndex const &index, QString &szSenda) const;
    QModelIndex GetIndexIDCompuesto(QString const &szSenda) const;   // parts that name nothing are passed over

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
    VCTreeItem *m_pNodoFormulario = nullptr;                 // where paths start; the frame's, when the object is one
    VCTreeItem *m_pNodoMarco = nullptr;
};
