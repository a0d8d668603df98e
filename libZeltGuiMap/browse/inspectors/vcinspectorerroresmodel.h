#pragma once
#include "vchallazgosmodel.h"

class VCMapErrorInfo;

// The objects with errors in their definition, as they were at the last analysis: under each its errors, then its sub-objects.
class VCInspectorErroresModel : public VCHallazgosModel
{
    Q_OBJECT
public:
    explicit VCInspectorErroresModel(QObject *pParent = nullptr) : VCHallazgosModel(pParent) { m_bPodaVacios = true; }
    ~VCInspectorErroresModel() override;

    void Init(VCMapCaja *pCaja);                         // only the row that asks for an analysis
    void SetCaja(VCMapCaja *pCaja);                      // these two analyse
    void SetCajas(QList<VCMapCaja *> const &cajas);

    VCMapObjeto *GetMapObjeto(QModelIndex const &index) const { return GetMapObjetoDelItem(ItemDeIndex(index)); }
    VCMapObjeto *GetMapObjetoDelItem(VCTreeItem const *pItem) const;
    VCTreeItem *FindMapObjeto(VCMapObjeto const *pObjeto, VCTreeItem *pDesde) const;         // from null: the root
    bool EsNodoPulseBotonParaAnalizar(QModelIndex const &index) const;
    int GetPropiedad(QModelIndex const &index) const;    // at which an error stands; negative without one

    VCMapObjeto *GetObjetoAt(QModelIndex const &index) const override { return GetMapObjeto(index); }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

private:
    enum ENodo { eObjeto, eSubObjeto, eError, eSinErrores, ePulseParaAnalizar };

    bool SeHaIdo(Nodo const *pNodo) const override;      // updates the text of an error that has changed
    void CuelgaRegistro(VCTreeItem *pPadre, VCContenedorMapObjetos const *pContenedor, VCMapErrorInfo *pInfo);
    QVariant GetDatoObjeto(Nodo const *pNodo, int nColumna, int nRole) const;
    QVariant GetDatoError(Nodo const *pNodo, int nColumna, int nRole) const;
    static QVariant GetDatoAviso(bool bAnalizada, int nColumna, int nRole);

    QList<QPointer<VCMapCaja>> m_aCajas;
    QList<VCMapErrorInfo *> m_aErrores;                  // owned; the data of the rows
};
