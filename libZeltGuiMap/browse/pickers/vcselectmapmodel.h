#pragma once
#include "model/emitipomapobjeto.h"
#include "shell/itemviews/vctreemodel.h"

class VCMapCaja;
class VCMapObjeto;

// Base of the trees with a box and the boxes it inherits from. Below each box are folders
// (one for each kind of object) or objects.
class VCSelectMapModel : public VCTreeModel
{
    Q_OBJECT
public:
    void SetCaja(VCMapCaja const *pCaja);
    VCMapObjeto const *GetObjeto(QModelIndex const &index) const;    // null for boxes and folders
    QModelIndex localizarObjeto(VCMapObjeto const *pObjeto);         // loads only the nodes on the way to it

    void CargarNodo(VCTreeItem *pItem) const final;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

protected:
    // The last two are the name and the icon of a static table, below the field that points to it.
    enum ENodo { eNodoCaja, eNodoCarpeta, eNodoObjeto, eNodoNombreEstatica, eNodoIconoEstatica };

    explicit VCSelectMapModel(QObject *pParent);

    virtual bool MuestraCaja(VCMapCaja const *) const { return true; }
    virtual void CargaCaja(VCTreeItem *pItem, VCMapCaja const *pCaja) const = 0;
    virtual void CargaObjeto(VCTreeItem *pItem, VCMapObjeto const *pObjeto) const = 0;
    virtual QIcon GetIcono(VCMapObjeto const *pObjeto) const;
    static QList<EMITipoMapObjeto> GetTiposSubObjetos(VCMapObjeto const *pObjeto);       // without instructions
    static void CuelgaCarpetasSubObjetos(VCTreeItem *pItem, VCMapObjeto const *pObjeto);
    static void CuelgaObjetos(VCTreeItem *pItem, QList<VCMapObjeto const *> const &objetos);

private:
    VCTreeItem *BuscaNodo(VCMapObjeto const *pObjeto) const;
    VCTreeItem *BuscaHijo(VCTreeItem *pItem, void const *pDato, int nTag) const;

    VCMapCaja const *m_pCaja = nullptr;
};

// All objects of the boxes, with their sub-objects if m_bSubObjetos is set.
class VCSelectMapObjetoModel : public VCSelectMapModel
{
    Q_OBJECT
public:
    explicit VCSelectMapObjetoModel(QObject *pParent = nullptr) : VCSelectMapModel(pParent) {}

    void sortCarpetas(VCTreeItem *pItem) const;
    bool hasChildren(QModelIndex const &parent = QModelIndex()) const override;

    bool m_bSubObjetos = false;                              // set it before SetCaja()

private:
    void CargaCaja(VCTreeItem *pItem, VCMapCaja const *pCaja) const override;
    void CargaObjeto(VCTreeItem *pItem, VCMapObjeto const *pObjeto) const override;
};

// Tables with their sub-objects. Below each link: the fields of the table it leads to. Links may
// form a circle, so never expand the whole tree.
class VCSelectMapTablaModel : public VCSelectMapModel
{
    Q_OBJECT
public:
    explicit VCSelectMapTablaModel(QObject *pParent = nullptr) : VCSelectMapModel(pParent) {}

    QString getIdCampo(QModelIndex const &index) const;      // PUNTERO.CAMPO

private:
    bool MuestraCaja(VCMapCaja const *pCaja) const override;
    void CargaCaja(VCTreeItem *pItem, VCMapCaja const *pCaja) const override;
    void CargaObjeto(VCTreeItem *pItem, VCMapObjeto const *pObjeto) const override;
    QIcon GetIcono(VCMapObjeto const *pObjeto) const override;
};
