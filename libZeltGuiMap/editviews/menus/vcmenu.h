#pragma once
#include "editviews/base/objetovivo.h"
#include <QMenu>
#include <QToolBar>

// Previews of a menu and of a toolbar: texts, icons and tips, and nothing behind them.

// It fills itself when it is about to open, so a menu may hold one that holds it.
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
