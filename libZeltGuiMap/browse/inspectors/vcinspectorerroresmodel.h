#pragma once
#include "vchallazgosmodel.h"

class VCMapErrorInfo;

// The objects that had errors in their definition at the last analysis. Below each object:
// its errors, then its sub-objects.
class VCInspectorErroresModel : public VCHallazgosModel
{
    Q_OBJECT
public:
    explicit VCInspectorErroresModel(QObject *pParent = nullptr) : VCHallazgosModel(pParent) { m_bPodaVacios = true; }
    ~VCInspectorErroresModel() override;

    void Init(VCMapCaja *pCaja);                         // shows only a row that offers an analysis
    void SetCaja(VCMapCaja *pCaja);                      // analyses the boxes, as does the next function
    void SetCajas(QList<VCMapCaja *> const &cajas);

    VCMapObjeto *GetMapObjeto(QModelIndex const &index) const { return GetMapObjetoDelItem(ItemDeIndex(index)); }
    VCMapObjeto *GetMapObjetoDelItem(VCTreeItem const *pItem) const;
    VCTreeItem *FindMapObjeto(VCMapObjeto const *pObjeto, VCTreeItem *pDesde) const;         // pDesde null: the root
    bool EsNodoPulseBotonParaAnalizar(QModelIndex const &index) const;
    int GetPropiedad(QModelIndex const &index) const;    // the property with the error; negative: none

    VCMapObjeto *GetObjetoAt(QModelIndex const &index) const override { return GetMapObjeto(index); }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

private:
    enum ENodo { eObjeto, eSubObjeto, eError, eSinErrores, ePulseParaAnalizar };

    bool SeHaIdo(Nodo const *pNodo) const override;      // also updates the text of a changed error
    void CuelgaRegistro(VCTreeItem *pPadre, VCContenedorMapObjetos const *pContenedor, VCMapErrorInfo *pInfo);
    QVariant GetDatoObjeto(Nodo const *pNodo, int nColumna, int nRole) const;
    QVariant GetDatoError(Nodo const *pNodo, int nColumna, int nRole) const;
    static QVariant GetDatoAviso(bool bAnalizada, int nColumna, int nRole);

    QList<QPointer<VCMapCaja>> m_aCajas;
    QList<VCMapErrorInfo *> m_aErrores;                  // owned; the rows point to them
};
