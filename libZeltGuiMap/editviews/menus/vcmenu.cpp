/*
 * Fills the previews of menus and toolbars with one QAction per launcher. PonLanzadores() removes
 * the old entries and builds the new ones for both, and its caller passes a function that adapts
 * the entries of actions. A toolbar is filled at once, whereas SetMapMenu() just sets title and
 * icon and marks the menu as pending until aboutToShow.
 */
#include "vcmenu.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/frames/menu.h"
#include "catalogue/frames/toolbar.h"
#include "editviews/base/edicion.h"
#include <QToolButton>

// Replaces the widget's entries by one for each launcher (lanzador) whose object exists.
// ponAccion adapts the entries of actions.
static void PonLanzadores(QWidget *pEn, VCMapObjeto const *pContenedor,
                          std::function<void(QAction *, VCMapObjeto const *)> const &ponAccion)
{
    // Submenus go first: each owns its menuAction(), which leaves actions() together with it. The
    // next line then deletes only entries that belong to pEn.
    qDeleteAll(pEn->findChildren<VCMenu *>(QString(), Qt::FindDirectChildrenOnly));
    qDeleteAll(pEn->actions());
    VCMapObjeto::Sublista const *pLanzadores = pContenedor ? pContenedor->GetSublista(EMITipoMapObjeto::LanzadorAction) : nullptr;
    // Without a container or a list this loops over an empty temporary, so the widget simply ends
    // up empty.
    for (VCMapObjeto const *pLanzador : pLanzadores ? *pLanzadores : VCMapObjeto::Sublista()) {
        QAction *pEntrada = nullptr;
        QIcon icono;
        switch (GetEstiloLanzadorAction(pLanzador)) {
        case EMIEstiloLanzadorAction::Accion:
            if (VCMapObjeto const *pAction = GetEstibador()->GetObjeto(EMITipoMapObjeto::Action, GetActionLanzadorAction(pLanzador))) {
                GetIconoAction(pAction, icono);
                pEntrada = new QAction(icono, pAction->GetNombre(), pEn);
                pEntrada->setToolTip(GetTextoDeTooltipAction(pAction));
                ponAccion(pEntrada, pAction);
            }
            break;
        case EMIEstiloLanzadorAction::Menu:
            if (VCMapObjeto *pMapMenu = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, GetMenuLanzadorAction(pLanzador))) {
                auto *pMenu = new VCMenu(pEn);
                // Doesn't fill the submenu, so a menu that contains itself causes no endless
                // recursion.
                pMenu->SetMapMenu(pMapMenu);
                pEntrada = pMenu->menuAction();
            }
            break;
        case EMIEstiloLanzadorAction::MenuEnStock:
            pEntrada = new QAction(GetIconoTipo(EMITipoMapObjeto::Menu), GetDescripcionMenuEnStockLanzadorAction(pLanzador), pEn);
            // In a menu this entry shows just its text, while a toolbar can still show the icon.
            pEntrada->setIconVisibleInMenu(false);
            break;
        case EMIEstiloLanzadorAction::Separador:
            pEntrada = new QAction(pEn);
            pEntrada->setSeparator(true);
        }
        if (pEntrada)
            pEn->addAction(pEntrada);
    }
}

VCMenu::VCMenu(QWidget *pParent)
    : QMenu(pParent)
{
    connect(this, &QMenu::aboutToShow, this, &VCMenu::CreateActions);
}

void VCMenu::SetMapMenu(VCMapObjeto *pMenu)
{
    m_pMapMenu = pMenu;
    // Calling this again, even for the same menu, makes the next opening rebuild the entries.
    m_bPendiente = true;
    if (!pMenu)
        return;
    QIcon icono;
    GetIconoMenu(pMenu, icono);
    setIcon(icono);
    setTitle(pMenu->GetNombre().isEmpty() ? pMenu->GetIdentificador().GetTexto() : pMenu->GetNombre());
}

void VCMenu::CreateActions()
{
    // Later openings keep the entries until SetMapMenu() is called again.
    if (!std::exchange(m_bPendiente, false))
        return;
    PonLanzadores(this, m_pMapMenu, [this](QAction *pEntrada, VCMapObjeto const *) {
        // Any other style keeps both text and icon. Submenus and separators aren't touched, as the
        // function is called for actions alone.
        if (GetEstiloMenu(m_pMapMenu) == EMIEstiloMenu::Icono)
            pEntrada->setText(QString());
        else if (GetEstiloMenu(m_pMapMenu) == EMIEstiloMenu::Texto)
            pEntrada->setIcon(QIcon());
    });
}

void VCMapToolbar::SetMapToolbar(VCMapObjeto const *pToolbar)
{
    setIconSize(GetQtSizeIconoToolbar(pToolbar));
    setToolButtonStyle(GetQtStyleToolbar(pToolbar));
    PonLanzadores(this, pToolbar, [](QAction *pEntrada, VCMapObjeto const *pAction) {
        pEntrada->setIconText(GetTextoDeIconoAction(pAction));
    });
    for (QAction *pEntrada : actions()) {
        // Opens a submenu with a single click. Separators have no QToolButton, so the cast gives
        // null for them.
        if (auto *pBoton = qobject_cast<QToolButton *>(widgetForAction(pEntrada)); pBoton && pEntrada->menu())
            pBoton->setPopupMode(QToolButton::InstantPopup);
    }
}
