#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/windows/vcview.h"
#include "vcpropertymodel.h"
#include <QSortFilterProxyModel>

// Shows a map object: a folder with its properties, the common ones first, and a folder for each kind of sub-object.
// Sub-objects have the same folders. The row number identifies a property. Each edit notifies the views before and after
// the change, which other classes use to create an undo step. The model is reset only for another object and for an undo.
// Otherwise rows are inserted, removed and moved.
class VCMapObjetoPropertyModel : public VCPropertyModel, public VCView
{
    Q_OBJECT
public:
    explicit VCMapObjetoPropertyModel(QObject *pParent = nullptr);

    VCMapObjeto *GetMapObjeto(QModelIndex const &index = QModelIndex()) const override;  // null if deleted
    int GetTipoDato(QModelIndex const &index) const override;
    EPropiedadComun GetPropiedadComun(QModelIndex const &index) const override;
    int GetPropiedadMapInfo(QModelIndex const &index) const override;                    // negative for a common one
    bool esNodoPropiedad(QModelIndex const &index) const { return GetTag(index) == ePropiedad && GetMapObjeto(index); }
    bool EstaEscribiendo() const { return m_bEscribiendo; }                              // True: don't show another object now

    // These two return cells of the object shown, not of its sub-objects.
    QModelIndex GetIndex(EPropiedadComun eComun, int nColumna) const;
    QModelIndex GetIndex(int nPropiedad, int nColumna) const;
    VCTreeItem *GetItemObjeto(VCMapObjeto const *pObjeto) const;
    VCTreeItem *GetItemCarpetaSubObjetos(VCMapObjeto const *pObjeto, EMITipoMapObjeto eTipo) const;
    QModelIndex AddSubObjeto(VCMapObjeto const *pPadre, VCMapObjeto const *pSubObjeto);  // call it if the views weren't notified

    // GetObjetoPropiedad() returns the object that a property refers to, or null. CanCreateObjetoPropiedad() returns the
    // kind of object that the user may create for the property, or Ninguno.
    VCMapObjeto *GetObjetoPropiedad(QModelIndex const &index) const;
    EMITipoMapObjeto CanCreateObjetoPropiedad(QModelIndex const &index) const;

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    void CargarNodo(VCTreeItem *pItem) const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

signals:
    void identificadorRechazado(QString const &szID);         // empty or already used
    void numeroAjustado(QString const &szPropiedad, int nTomado);      // nTomado: value stored instead
    void escrita(VCMapObjeto *pObjeto, int nFila, int nComun, QVariant const &valor);  // emitted after the views were notified

public slots:
    void setMapObjeto(VCMapObjeto *pMapObjeto);
    void Refresca();                                         // reads all again; keeps current rows and open editors

private:
    static int getNumeroPropiedadesComunes(VCMapObjeto const *pObjeto) { return pObjeto->EsObjetoAsociadoTabla() ? 5 : 4; }
    VCMapObjeto *GetObjetoItem(VCTreeItem const *pItem) const;
    EMITipoMapObjeto GetTipoCarpeta(VCTreeItem const *pCarpeta) const;                   // Ninguno: not a folder of sub-objects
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

// Hides the properties that don't apply to the object with its current values.
class VCMapObjetoPropertyProxyModel : public QSortFilterProxyModel
{
    Q_OBJECT
public:
    using QSortFilterProxyModel::QSortFilterProxyModel;

protected:
    bool filterAcceptsRow(int nFila, QModelIndex const &padre) const override;
};
