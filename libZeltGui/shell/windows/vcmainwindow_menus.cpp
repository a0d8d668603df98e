/*
 * Builds the "Ver" menu with its submenus for toolbars and styles, and carries out what their
 * actions ask for. createMenuVer() builds the tree once; the toolbar submenu starts empty and
 * populateMenuVerToolbars() fills it whenever it is about to open. Each style action carries a
 * flag that tells OnEstiloChange() whether it stands for the system style or for the style named
 * in its text. The menu members point to the latest submenus, because DuplicarSubMenusVer()
 * replaces them.
 */
#include "vcmainwindow.h"
#include "shell/vcapplication.h"
#include "vckeysequence.h"
#include <QActionGroup>
#include <QIcon>
#include <QMenu>
#include <QStyleFactory>

QMenu *VCMainWindow::createMenuVer()
{
    if (m_pMenuVer)
        return m_pMenuVer;
    m_pMenuVer = new QMenu(tr("&Ver"), this);
    // The separator comes first because it is the anchor: both submenus are inserted before it, so
    // they stay above the full screen action.
    m_pSeparadorVer = m_pMenuVer->addSeparator();
    m_pMenuToolbars = createMenuVerToolbars();
    m_pMenuVer->insertMenu(m_pSeparadorVer, m_pMenuToolbars);
    m_pMenuPersonalizar = createMenuPersonalizar();
    m_pMenuVer->insertMenu(m_pSeparadorVer, m_pMenuPersonalizar);
    m_pActionFullScreen = new QAction(QIcon(QStringLiteral(":/Resources/tv_pantalla.png")), tr("Pantalla completa"), this);
    m_pActionFullScreen->setShortcut(VCKeySequence(VCKeySequence::eKeyPantallaCompleta));
    connect(m_pActionFullScreen, &QAction::triggered, this, &VCMainWindow::OnFullScreen);
    m_pMenuVer->addAction(m_pActionFullScreen);
    m_pMenuVer->addSeparator();
    return m_pMenuVer;
}

QMenu *VCMainWindow::createMenuVerToolbars()
{
    auto *pMenu = new QMenu(tr("Herramientas"), this);
    connect(pMenu, &QMenu::aboutToShow, this, &VCMainWindow::populateMenuVerToolbars);
    return pMenu;
}

QMenu *VCMainWindow::createMenuPersonalizar()
{
    auto *pMenu = new QMenu(tr("Personalizar"), this);
    pMenu->addMenu(m_pMenuEstilos ? m_pMenuEstilos : createMenuAndActionsEstilos());
    return pMenu;
}

QMenu *VCMainWindow::createMenuAndActionsEstilos()
{
    auto *pGrupo = new QActionGroup(this);
    m_pMenuEstilos = new QMenu(tr("Estilos"), this);
    VCApplication const *pApp = GetApplication();
    // Without an application the menu stays empty, but the member is set, so later calls reuse
    // this empty menu.
    if (!pApp)
        return m_pMenuEstilos;
    const auto creaAction = [this, pGrupo](QString const &szTexto, bool bMarcada, bool bSistema) {
        QAction *pAction = m_pMenuEstilos->addAction(szTexto);
        pAction->setCheckable(true);
        pAction->setChecked(bMarcada);
        pAction->setData(bSistema);
        pGrupo->addAction(pAction);
    };
    creaAction(tr("Sistema (%1)").arg(pApp->m_szEstiloSistema), pApp->m_bEstiloSistema, true);
    m_pMenuEstilos->addSeparator();
    QString szActual;
    pApp->GetNombreCurrentEstilo(szActual);
    const QStringList aEstilos = QStyleFactory::keys();
    // If the system style is in use, its own name in this list stays unchecked: the group is
    // exclusive and "Sistema" already has the mark.
    for (QString const &szEstilo : aEstilos)
        creaAction(szEstilo, !pApp->m_bEstiloSistema && szEstilo == szActual, false);
    connect(pGrupo, &QActionGroup::triggered, this, &VCMainWindow::OnEstiloChange);
    return m_pMenuEstilos;
}

// Copies the submenus for a second menu bar. The members then point to the copies; the old submenus stay in their menus.
void VCMainWindow::DuplicarSubMenusVer()
{
    const auto copiaMenuEstilos = [this] {
        auto *pCopia = new QMenu(m_pMenuEstilos->title(), this);
        // The copy shares the QAction objects, so the check marks, the group and its connection
        // serve all copies.
        pCopia->addActions(m_pMenuEstilos->actions());
        return pCopia;
    };
    if (!m_pMenuEstilos)
        createMenuAndActionsEstilos();
    m_pMenuToolbars = createMenuVerToolbars();
    m_pMenuEstilos = copiaMenuEstilos();
    // Puts the copy just made into the new menu. The member then gets a further copy, which isn't
    // in that menu.
    m_pMenuPersonalizar = createMenuPersonalizar();
    m_pMenuEstilos = copiaMenuEstilos();
}

void VCMainWindow::populateMenuVerToolbars()
{
    // All copies of the submenu use this slot: it fills the one that is opening or, if called directly, the current one.
    auto *pMenu = qobject_cast<QMenu *>(sender());
    if (!pMenu)
        pMenu = m_pMenuToolbars;
    if (!pMenu)
        return;
    pMenu->clear();
    // The caller owns this menu. Its toggle actions belong to the toolbars and docks and outlive
    // it, but its separators die with it, so new ones are made.
    QMenu *pEstandar = createPopupMenu();
    if (!pEstandar)
        return;
    const auto aActions = pEstandar->actions();
    for (QAction *pAction : aActions) {
        if (pAction->isSeparator())
            pMenu->addSeparator();
        else
            pMenu->addAction(pAction);
    }
    delete pEstandar;
}

void VCMainWindow::OnEstiloChange(QAction *pAction)
{
    VCApplication *pApp = GetApplication();
    if (!pApp)
        return;
    if (pAction->data().toBool())
        pApp->SetCurrentEstiloSistema();
    else
        pApp->SetCurrentEstilo(pAction->text(), true);
}

void VCMainWindow::OnFullScreen()
{
    if (!isFullScreen()) {
        // Both values must be read before showFullScreen() changes them. A maximized window has
        // its state restored as maximized.
        m_sizeAnterior = size();
        m_estadoAnterior = windowState();
        showFullScreen();
        return;
    }
    setWindowState(m_estadoAnterior);
    if (m_sizeAnterior.isValid())
        resize(m_sizeAnterior);
}
