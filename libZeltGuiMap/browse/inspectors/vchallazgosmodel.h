#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/itemviews/vctreemodel.h"
#include "shell/windows/vcview.h"
#include <functional>

// Base of the trees with the results of a search or a check. Each row keeps its object when that is renamed, restored
// by an undo or reloaded with its box, and is removed when the object is deleted. The whole tree is built at once,
// because the results contain plain pointers.
class VCHallazgosModel : public VCTreeModel, public VCView
{
    Q_OBJECT
public:
    virtual VCMapObjeto *GetObjetoAt(QModelIndex const &index) const;    // the object that the row refers to; may be null

    void CargarNodo(VCTreeItem *pItem) const override { pItem->loaded = true; }
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

protected:
    struct Nodo : VCTreeItem
    {
        using VCTreeItem::VCTreeItem;

        VCObjetoVivo pObjeto;
        int nCodigo = 0;                                 // property or error that the row is about, if any
    };

    explicit VCHallazgosModel(QObject *pParent);

    static Nodo *GetNodo(QModelIndex const &index) { return static_cast<Nodo *>(ItemDeIndex(index)); }
    static Nodo *Cuelga(VCTreeItem *pPadre, int nTag, VCMapObjeto const *pObjeto, int nCodigo = 0);
    void Rehaz(std::function<void()> const &llena);      // clears the tree and calls llena() to fill it
    void Poda(std::function<bool(Nodo const *)> const &sobra) { PodaBajo(root, sobra); }
    virtual bool SeHaIdo(Nodo const *pNodo) const { return !pNodo->pObjeto; }

    // Returns the object's identifier; for an instruction, its line in the process.
    static QString GetTextoObjeto(VCMapObjeto const *pObjeto);
    // Returns a line for each object on the path to this one. The path starts below pDesde, or else with the main object.
    static QString GetCadena(VCMapObjeto const *pObjeto, VCMapObjeto const *pDesde = nullptr);

    bool m_bPodaVacios = false;                          // true: removes a row with the last row below it

private:
    void PodaBajo(VCTreeItem *pPadre, std::function<bool(Nodo const *)> const &sobra);
    void AnotaSendas(VCTreeItem const *pPadre, VCMapCaja const *pCaja);
    void BuscaPorSendas(VCTreeItem const *pPadre, VCMapCaja const *pCaja);

    QHash<VCTreeItem const *, QString> m_sendas;         // paths to the objects of a box that is being reloaded
};
