#pragma once
#include "model/emitipomapobjeto.h"
#include "shell/itemviews/vctreemodel.h"
#include "shell/windows/vcview.h"
#include <QPointer>

class VCMapCaja;
class VCMapObjeto;

// The objects of a box by kind. Below each object: its triggers and handlers. The owner of the model must call AddObjeto()
// and DelObjeto() for main objects. The model learns of all other changes from notices.
class VCMapCajaModel : public VCTreeModel, public VCView
{
    Q_OBJECT
public:
    explicit VCMapCajaModel(QObject *pParent = nullptr);

    // Returns the row of the box. Before you delete the box, set another one or null.
    QModelIndex SetCaja(VCMapCaja const *pCaja);

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    bool removeRows(int nFila, int nFilas, QModelIndex const &parent) override;      // doesn't delete the objects
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

    VCMapObjeto *GetObjeto(QModelIndex const &index) const;
    QModelIndex LocalizarObjeto(VCMapObjeto const *pObjeto) const;       // loads the nodes on the way to it
    QModelIndex AddObjeto(VCMapObjeto *pObjeto);         // invalid if the node for its kind isn't loaded yet
    void DelObjeto(VCMapObjeto *pObjeto);

    bool m_bEditable = false;                            // true: users can edit identifiers and names

public slots:
    QModelIndex onAddedSubObjetoVIP(VCMapObjeto *pObjeto);
    void onDeletedSubObjetoVIP(VCMapObjeto *pObjeto) { DelObjeto(pObjeto); }

private:
    enum ETag { eCaja, eTipo, eObjeto };
    struct Nodo;
    VCTreeItem *GetItemCarpeta(EMITipoMapObjeto eTipoObjeto) const;
    int GetPosInsertCarpeta(EMITipoMapObjeto eTipoObjeto) const;
    VCTreeItem *GetItemObjeto(VCMapObjeto const *pObjeto, bool bCargar = false) const;
    QModelIndex AddFila(VCTreeItem *pPadre, VCMapObjeto *pObjeto);
    void RecargaSubObjetos(VCMapObjeto const *pObjeto);
    QVariant DataObjeto(VCMapObjeto const *pObjeto, int nColumna, int nRole) const;

    QPointer<VCMapCaja const> m_pCaja;
    bool m_bVacio = false;                               // true while an undo replaces the box's objects
};
