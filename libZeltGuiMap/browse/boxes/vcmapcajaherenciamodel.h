#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapCaja;
class VCProyectoCarpeta;

// eHeredadas: the loaded boxes that a box inherits from, with their folders if wanted.
// ePropia: the box itself with its top folders.
class VCMapCajaHerenciaModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum EModo { eHeredadas, ePropia };

    VCMapCajaHerenciaModel(VCMapCaja const *pCaja, bool bSoloDirecta, bool bConCarpetas, QObject *pParent);

    void Reinit();
    VCMapCaja *GetCajaAt(QModelIndex const &index) const;                // for a folder: the box that contains it
    VCProyectoCarpeta *GetCarpetaAt(QModelIndex const &index) const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

    int m_nModo = eHeredadas;

private:
    enum ENodo { eCaja, eCarpeta };

    static void CuelgaHeredadas(VCTreeItem *pItem, VCMapCaja const *pCaja);
    static void CuelgaCarpetas(VCTreeItem *pItem, VCProyectoCarpeta const &carpeta);

    VCMapCaja const *m_pCaja;
    bool m_bSoloDirecta;
    bool m_bConCarpetas;
};
