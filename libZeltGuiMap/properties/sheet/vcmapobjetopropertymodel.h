#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/windows/vcview.h"
#include "vcpropertymodel.h"
#include <QSortFilterProxyModel>

// One map object: a folder with its properties, the common ones first, and one for each kind of sub-object, whose rows open
// in the same way. The number of a row is its property. Each edit goes between its two notices, from which others make its
// undo step. It is reset only for another object and around an undo: otherwise rows come, go and move one by one.
class VCMapObjetoPropertyModel : public VCPropertyModel, public VCView
{
    Q_OBJECT
public:
    explicit VCMapObjetoPropertyModel(QObject *pParent = nullptr);

    VCMapObjeto *GetMapObjeto(QModelIndex const &index = QModelIndex()) const override;  // null if it has died
    int GetTipoDato(QModelIndex const &index) const override;
    EPropiedadComun GetPropiedadComun(QModelIndex const &index) const override;
    int GetPropiedadMapInfo(QModelIndex const &index) const override;                    // negative for a common one
    bool esNodoPropiedad(QModelIndex const &index) const { return GetTag(index) == ePropiedad && GetMapObjeto(index); }
    bool EstaEscribiendo() const { return m_bEscribiendo; }                              // no time to show another object

    QModelIndex GetIndex(EPropiedadComun eComun, int nColumna) const;                    // both of the object shown
    QModelIndex GetIndex(int nPropiedad, int nColumna) const;
    VCTreeItem *GetItemObjeto(VCMapObjeto const *pObjeto) const;
    VCTreeItem *GetItemCarpetaSubObjetos(VCMapObjeto const *pObjeto, EMITipoMapObjeto eTipo) const;
    QModelIndex AddSubObjeto(VCMapObjeto const *pPadre, VCMapObjeto const *pSubObjeto);  // one that was made without a notice

    // The object that a row names; the kind of one that may be made for it, or Ninguno.
    VCMapObjeto *GetObjetoPropiedad(QModelIndex const &index) const;
    EMITipoMapObjeto CanCreateObjetoPropiedad(QModelIndex const &index) const;

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    void CargarNodo(VCTreeItem *pItem) const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

signals:
    void identificadorRechazado(QString const &szID);         // it is empty, or taken
    void numeroAjustado(QString const &szPropiedad, int nTomado);      // the nearest that it can have
    void escrita(VCMapObjeto *pObjeto, int nFila, int nComun, QVariant const &valor);  // a property, after both notices

public slots:
    void setMapObjeto(VCMapObjeto *pMapObjeto);
    void Refresca();                                         // all is read again; current rows and open editors stay

private:
    static int getNumeroPropiedadesComunes(VCMapObjeto const *pObjeto) { return pObjeto->EsObjetoAsociadoTabla() ? 5 : 4; }
    VCMapObjeto *GetObjetoItem(VCTreeItem const *pItem) const;
    EMITipoMapObjeto GetTipoCarpeta(VCTreeItem const *pCarpeta) const;                   // Ninguno for that of the properties
    QList<VCMapObjeto const *> GetSubObjetos(VCTreeItem const *pCarpeta) const;
    QModelIndex GetIndexFila(int nFila, int nColumna) const;
    QVariant GetDescripcion(QModelIndex const &index) const;
    QVariant GetValor(QModelIndex const &index, int nRole) const;

    void Muestra(VCMapObjeto *pMapObjeto, bool bConFilas);
    void SincronizaFilas(VCTreeItem *pItem, QList<VCTreeItem *> &desordenadas);
    bool SincronizaCarpeta(VCTreeItem *pCarpeta);
    void OnModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun);
    bool LeToca(VCMapObjeto const *pObjeto) const;

    VCObjetoVivo m_pMapObjeto;
    bool m_bEscribiendo = false;
};

// Hides the properties that don't apply to their object as it is now.
class VCMapObjetoPropertyProxyModel : public QSortFilterProxyModel
{
    Q_OBJECT
public:
    using QSortFilterProxyModel::QSortFilterProxyModel;

protected:
    bool filterAcceptsRow(int nFila, QModelIndex const &padre) const override;
};
