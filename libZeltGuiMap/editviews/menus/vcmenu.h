#pragma once
#include "editviews/base/objetovivo.h"
#include <QMenu>
#include <QToolBar>

// Previews of a menu and of a toolbar. The entries have texts, icons and tool tips, but do nothing.

// The menu creates its entries only when it opens, as menus may contain each other.
class VCMenu : public QMenu
{
    Q_OBJECT
public:
    explicit VCMenu(QWidget *pParent = nullptr);
    void SetMapMenu(VCMapObjeto *pMenu);

public slots:
    void CreateActions();

private:
    VCObjetoVivo m_pMapMenu;
    bool m_bPendiente = false;
};

class VCMapToolbar : public QToolBar
{
    Q_OBJECT
public:
    explicit VCMapToolbar(QWidget *pParent = nullptr) : QToolBar(pParent) {}
    void SetMapToolbar(VCMapObjeto const *pToolbar);
};
