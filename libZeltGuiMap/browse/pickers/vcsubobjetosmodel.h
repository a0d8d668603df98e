#pragma once
#include "model/emitipomapobjeto.h"
#include "shell/itemviews/vctreemodel.h"
#include "vcfiltrosubobjetos.h"

class VCIdentificadorPrimario;

// The sub-objects of one kind of an object, perhaps under a row for the object itself.
class VCSubObjetosModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum EColumnas { eIdentificadorYNombre, eSoloIdentificador, eSoloNombre };       // the last is sorted by name

    explicit VCSubObjetosModel(int nColumnas, QObject *pParent = nullptr);
    explicit VCSubObjetosModel(QString const &szCabecera, QObject *pParent = nullptr);       // names, under that title

    // The masks are those of VCFiltroSubObjetos. Gives the parent's row, when there is one.
    QModelIndex setMapObjetoPadre(VCMapObjeto const *pPadre, EMITipoMapObjeto eTipo, unsigned int nFiltrosON, unsigned int nFiltrosOFF,
                                  unsigned int nEstilosON, unsigned int nEstilosOFF, bool bConNodoPadre);
    VCMapObjeto const *getSubObjeto(QModelIndex const &index) const;                 // on the parent's row, the parent
    VCIdentificadorPrimario const &getIdSubObjeto(QModelIndex const &index) const;   // of a valid index

    // ON admits, OFF rejects what it holds for.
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
