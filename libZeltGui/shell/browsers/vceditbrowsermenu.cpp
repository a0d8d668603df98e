/*
 * Collects actions and submenus in one menu and opens it from the field's button. Each action is
 * added both to a menu and to the field itself, so that its shortcut also works while the menu is
 * closed.
 */
#include "vceditbrowsermenu.h"

VCEditBrowserMenu::VCEditBrowserMenu(QWidget *pParent) : VLineEditBrowser(pParent, true)
{
    SetIcono(QIcon(":/Resources/iconoMenu.png"));
}

void VCEditBrowserMenu::AddTecla(QAction *pAccion)
{
    pAccion->setShortcutContext(Qt::WidgetWithChildrenShortcut);     // the focus is on the button
    // Qualified, because this class's own addAction() would call AddTecla() again without end.
    QWidget::addAction(pAccion);
}

void VCEditBrowserMenu::addAction(QAction *pAccion)
{
    m_menu.addAction(pAccion);
    AddTecla(pAccion);
}

int VCEditBrowserMenu::addSubMenu(QString const &szTitulo)
{
    return addSubMenu(QIcon(), szTitulo);
}

int VCEditBrowserMenu::addSubMenu(QIcon const &icono, QString const &szTitulo)
{
    m_subMenus.append(m_menu.addMenu(icono, szTitulo));
    return m_subMenus.size() - 1;
}

bool VCEditBrowserMenu::addActionToSubMenu(QAction *pAccion, int nSubMenu)
{
    // value() gives null for an index out of range, such as 2 with two submenus; pAccion is then
    // left alone.
    QMenu *pSubMenu = m_subMenus.value(nSubMenu);
    if (!pSubMenu)
        return false;
    pSubMenu->addAction(pAccion);
    AddTecla(pAccion);
    return true;
}

QAction *VCEditBrowserMenu::addSeparador()
{
    return m_menu.addSeparator();
}

bool VCEditBrowserMenu::addSeparadorToSubMenu(int nSubMenu)
{
    QMenu *pSubMenu = m_subMenus.value(nSubMenu);
    if (pSubMenu)
        pSubMenu->addSeparator();
    return pSubMenu;
}

void VCEditBrowserMenu::onPressBrowser()
{
    // Sized first, then placed; popup() reuses that position and returns without waiting for a
    // choice.
    m_menu.adjustSize();
    PosicionaVentanaRespectoPadre(&m_menu);
    m_menu.popup(m_menu.pos());
}
