#pragma once
#include "shell/itemviews/vctreemodel.h"
#include <QPointer>

class VCMapObjeto;

// Tree with a menu of the application. Updates itself when actions are shown, hidden, enabled or disabled.
class VCTreeMenuModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum ETipoNodo { eRaiz = -1, eMenu, eAction, eMenuStock, eStockAction };   // tags of the nodes

    explicit VCTreeMenuModel(QObject *pParent = nullptr);

    void setMapMenu(VCMapObjeto const *pMenu, bool bConRaiz);           // bConRaiz: the menu itself is the only top node
    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;

    int getTipoNodo(QModelIndex const &index) const;
    VCMapObjeto *getMapObjeto(QModelIndex const &index) const;          // null for a stock action
    int getStockActionCode(QModelIndex const &index) const;             // -1 for all others
    QModelIndex GetFirstNodo() const;

public slots:
    void onSignalRunMOAction(int nSignal);

private:
    void Recarga();
    void OlvidaObjetos();
    void CargaLanzadores(VCTreeItem *pItem, VCMapObjeto const *pMenu) const;
    void AnadeNodo(VCTreeItem *pPadre, VCMapObjeto const *pObjeto, ETipoNodo eTipo) const;
    void AvisaActions(QModelIndex const &padre);

    QPointer<VCMapObjeto const> m_pMenu;
    bool m_bConRaiz = false;
};
