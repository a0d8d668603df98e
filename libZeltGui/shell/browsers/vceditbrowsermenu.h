#pragma once
#include "vlineeditbrowser.h"
#include <QMenu>

// A field whose button opens a menu of actions. Submenus are numbered from 0, in the order in which they were added.
class VCEditBrowserMenu : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserMenu(QWidget *pParent = nullptr);

    void addAction(QAction *pAccion);
    int addSubMenu(QString const &szTitulo);
    int addSubMenu(QIcon const &icono, QString const &szTitulo);
    bool addActionToSubMenu(QAction *pAccion, int nSubMenu);
    QAction *addSeparador();
    bool addSeparadorToSubMenu(int nSubMenu);
    void onPressBrowser() override;

private:
    void AddTecla(QAction *pAccion);

    QMenu m_menu;
    QList<QMenu *> m_subMenus;                // owned by the menu
};
