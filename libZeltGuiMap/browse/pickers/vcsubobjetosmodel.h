#pragma once
#include "model/emitipomapobjeto.h"
#include "shell/itemviews/vctreemodel.h"
#include "vcfiltrosubobjetos.h"

class VCIdentificadorPrimario;

// The sub-objects of one kind. With bConNodoPadre they are below a row for their parent.
class VCSubObjetosModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum EColumnas { eIdentificadorYNombre, eSoloIdentificador, eSoloNombre };       // eSoloNombre: sorted by name

    explicit VCSubObjetosModel(int nColumnas, QObject *pParent = nullptr);
    explicit VCSubObjetosModel(QString const &szCabecera, QObject *pParent = nullptr);       // names only, below this title

    // For the masks see VCFiltroSubObjetos. Returns the parent's row, or an invalid index without bConNodoPadre.
    QModelIndex setMapObjetoPadre(VCMapObjeto const *pPadre, EMITipoMapObjeto eTipo, unsigned int nFiltrosON, unsigned int nFiltrosOFF,
                                  unsigned int nEstilosON, unsigned int nEstilosOFF, bool bConNodoPadre);
    VCMapObjeto const *getSubObjeto(QModelIndex const &index) const;                 // for the parent's row: the parent
    VCIdentificadorPrimario const &getIdSubObjeto(QModelIndex const &index) const;   // index must be valid

    // The ON functions return true for objects that pass the mask, the OFF functions for objects that don't.
    static bool CumpleFiltrosON(VCMapObjeto const *pObjeto, unsigned int nFiltros);
    static bool CumpleFiltrosOFF(VCMapObjeto const *pObjeto, unsigned int nFiltros) { return CumpleFiltrosON(pObjeto, nFiltros); }
    static bool CumpleEstilosON(VCMapObjeto const *pObjeto, unsigned int nEstilos);
    static bool CumpleEstilosOFF(VCMapObjeto const *pObjeto, unsigned int nEstilos);

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    enum ENodo { eNodoPadre, eNodoSubObjeto };
    QList<VCMapObjeto const *> GetSubObjetos() const;

    int m_nColumnas;
    bool m_bConNodoPadre = true;
    VCMapObjeto const *m_pPadre = nullptr;
    EMITipoMapObjeto m_eTipo = EMITipoMapObjeto::Ninguno;
    VCFiltroSubObjetos m_filtro;
};
