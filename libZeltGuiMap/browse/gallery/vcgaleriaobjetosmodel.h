#pragma once
#include "model/emitipomapobjeto.h"
#include "shell/itemviews/vctreemodel.h"

class VCMapCaja;

// The kinds of object that developers can create in a box, in groups or in one list.
class VCGaleriaObjetosModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCGaleriaObjetosModel(VCMapCaja *pCaja, QObject *pParent = nullptr);

    bool EsTipoParaGaleria(EMITipoMapObjeto eTipo) const;
    static unsigned int GetMascaraGruposGaleria(EMITipoMapObjeto eTipo);

    void SetSizeIcono(signed char nSize);
    void SetVistaLineal(bool bLineal);
    EMITipoMapObjeto GetTipoMapObjeto(QModelIndex const &index) const;   // Ninguno for a group
    QModelIndex GetIndexTipoMapObjeto(EMITipoMapObjeto eTipo) const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

    int m_nAlineacion = Qt::AlignLeft | Qt::AlignVCenter;                // alignment of the kinds' names

private:
    enum ETag { eGrupo, eTipo };                         // item data: row in the table of groups, or the kind
    void Recarga();

    VCMapCaja *m_pCaja;                                  // not owned
    signed char m_nSizeIcono = 1;
    bool m_bVistaLineal = false;
    QList<int> m_aTipos;                                 // sorted by name
};

bool fsortTiposMapObjeto(int nTipo, int nOtro);
