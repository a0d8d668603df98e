#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/itemviews/vctreemodel.h"
#include "shell/windows/vcview.h"
#include <functional>

// Base of the trees of what a search or a check has found. Each row keeps its object through renames, undo and a new reading
// of its box, and goes when the object does. Such a tree is made whole at once: the answers of the core hold plain pointers.
class VCHallazgosModel : public VCTreeModel, public VCView
{
    Q_OBJECT
public:
    virtual VCMapObjeto *GetObjetoAt(QModelIndex const &index) const;    // where the row leads; may be null

    void CargarNodo(VCTreeItem *pItem) const override { pItem->loaded = true; }
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

protected:
    struct Nodo : VCTreeItem
    {
        using VCTreeItem::VCTreeItem;

        VCObjetoVivo pObjeto;
        int nCodigo = 0;                                 // the property, where the row is about one
    };

    explicit VCHallazgosModel(QObject *pParent);

    static Nodo *GetNodo(QModelIndex const &index) { return static_cast<Nodo *>(ItemDeIndex(index)); }
    static Nodo *Cuelga(VCTreeItem *pPadre, int nTag, VCMapObjeto const *pObjeto, int nCodigo = 0);
    void Rehaz(std::function<void()> const &llena);      // empties the tree and has it filled, in one reset
    void Poda(std::function<bool(Nodo const *)> const &sobra) { PodaBajo(root, sobra); }
    virtual bool SeHaIdo(Nodo const *pNodo) const { return !pNodo->pObjeto; }

    // The identifier; of an instruction, its line.
    static QString GetTextoObjeto(VCMapObjeto const *pObjeto);
    // A line for each object on the way down to this one, from the main object or else from the one below pDesde.
    static QString GetCadena(VCMapObjeto const *pObjeto, VCMapObjeto const *pDesde = nullptr);

    bool m_bPodaVacios = false;                          // a row goes with the last of those below it

private:
    void PodaBajo(VCTreeItem *pPadre, std::function<bool(Nodo const *)> const &sobra);
    void AnotaSendas(VCTreeItem const *pPadre, VCMapCaja const *pCaja);
    void BuscaPorSendas(VCTreeItem const *pPadre, VCMapCaja const *pCaja);

    QHash<VCTreeItem const *, QString> m_sendas;         // of the rows of a box, while that is read again
};
