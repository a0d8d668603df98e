#pragma once
#include "shell/itemviews/vctreeview.h"

class VCMapObjeto;
class VCTreeMenuModel;

// Shows a menu of the application as a tree. Emits a signal when the user chooses a command; the owner runs it.
class VTreeMenu : public VCTreeView
{
    Q_OBJECT
    Q_PROPERTY(bool onlyOneExpanded MEMBER m_bSoloUno WRITE SetOnlyOneExpanded)
    Q_PROPERTY(bool singleClickActivate MEMBER m_bActivarOnClick WRITE SetActivarOnClick)
public:
    explicit VTreeMenu(QWidget *pParent = nullptr);

    void SetOnlyOneExpanded(bool bSoloUno);
    void SetActivarOnClick(bool bActivar);
    void SetMenu(VCMapObjeto *pMenu);

public slots:
    bool setMenu(QString const &szIdRefMenu);            // "box/menu"; false: not found, the menu stays the same
    void onResetModel();
    void onItemPressed(QModelIndex const &index);
    void onActivatedItem(QModelIndex const &index);
    void onItemExpanded(QModelIndex const &index);

signals:
    void objetoActivated(VCMapObjeto *pMapObjeto);
    void actionStockActivated(int nStockActionCode);

protected:
    void mousePressEvent(QMouseEvent *pEvento) override;
    void mouseReleaseEvent(QMouseEvent *pEvento) override;
    void mouseDoubleClickEvent(QMouseEvent *pEvento) override;

private:
    void Activa(QModelIndex const &index);

    VCTreeMenuModel *m_pModel;
    bool m_bSoloUno = false;
    bool m_bActivarOnClick = false;
    bool m_bBotonIzquierdo = false;                      // True: only the left button is pressed
    bool m_bSueltaRaton = false;                         // True: handling a mouse release or double click
};
