/*
 * Builds menus and toolbars by walking the launchers of a map object and adding an action, a
 * submenu, a built-in menu or a separator for each, depending on its style. Actions come from the
 * caller's map, which GetEntrada() fills on first use. Submenus are built by recursion, with the
 * list of open menus as a guard against cycles. Built-in menus must be registered with
 * SetMenuEnStock() before a menu or toolbar that includes them is built, because a missing one is
 * skipped.
 */
#include "menusmap.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/frames/menu.h"
#include "catalogue/frames/toolbar.h"
#include "shell/windows/acciones.h"
#include "vcrunaction.h"
#include <QIcon>
#include <QMenu>
#include <QPointer>
#include <QToolBar>
#include <QToolButton>

// Indexed by the value of the enum. QPointer becomes null when a menu is deleted elsewhere, so the
// list never returns a dangling pointer.
static QList<QPointer<QMenu>> g_apMenuEnStock;

QMenu *GetMenuEnStock(EMIMenuStockLanzadorAction eMenu)
{
    // value() returns null for an index outside the list, so a menu that was never registered
    // needs no test.
    return g_apMenuEnStock.value(int(eMenu));
}

void SetMenuEnStock(EMIMenuStockLanzadorAction eMenu, QMenu *pMenu)
{
    // Fills the gap with nulls: index 4 in an empty list makes it grow to 5 entries. eMenu must
    // not be negative.
    while (g_apMenuEnStock.size() <= int(eMenu))
        g_apMenuEnStock.append(nullptr);
    g_apMenuEnStock[int(eMenu)] = pMenu;
}

static VCContenedorMapObjetos::Sublista GetLanzadores(VCMapObjeto const *pObjeto)
{
    // An object without launchers has no sublist and gives an empty one, so callers can loop
    // without a test.
    auto const *pLanzadores = pObjeto->GetSublista(EMITipoMapObjeto::LanzadorAction);
    return pLanzadores ? *pLanzadores : VCContenedorMapObjetos::Sublista();
}

// Returns null if the application has no such action.
static QAction *GetEntrada(VCMapObjeto const *pLanzador, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions)
{
    // The identifier of the action is the key, so two launchers of the same action get the same
    // QAction. An action that isn't found isn't stored in the map.
    VCIdentificadorRef const &id = GetActionLanzadorAction(pLanzador);
    if (QAction *pEntrada = actions.value(id))
        return pEntrada;
    VCMapObjeto const *pAction = GetEstibador()->GetObjeto(EMITipoMapObjeto::Action, id);
    return pAction ? actions[id] = new VCRunAction(pAction, pParent) : nullptr;
}

QMenu *createMenu(VCMapObjeto const *pMenu, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions)
{
    QList<VCMapObjeto const *> aVisitados;
    return createMenu(pMenu, pParent, actions, aVisitados);
}

QMenu *createMenu(VCMapObjeto const *pMenu, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions,
                  QList<VCMapObjeto const *> &aVisitados)
{
    auto *pResultado = new QMenu(pMenu->GetNombre(), pParent);
    QIcon icono;
    GetIconoMenu(pMenu, icono);
    pResultado->setIcon(icono);
    // aVisitados is the path from the outermost menu to this one. If A contains B and B contains
    // A, the inner A is left out. As each menu leaves the path at the end, B can still appear
    // twice in A, as two separate QMenu.
    aVisitados.append(pMenu);
    const auto aLanzadores = GetLanzadores(pMenu);
    for (VCMapObjeto const *pLanzador : aLanzadores) {
        switch (GetEstiloLanzadorAction(pLanzador)) {
        case EMIEstiloLanzadorAction::Accion:
            if (QAction *pEntrada = GetEntrada(pLanzador, pParent, actions))
                pResultado->addAction(pEntrada);
            break;
        case EMIEstiloLanzadorAction::Menu: {
            VCMapObjeto const *pSubmenu = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, GetMenuLanzadorAction(pLanzador));
            if (pSubmenu && !aVisitados.contains(pSubmenu))
                pResultado->addMenu(createMenu(pSubmenu, pParent, actions, aVisitados));
            break;
        }
        case EMIEstiloLanzadorAction::MenuEnStock:
            // addMenu() doesn't take ownership, so the same built-in menu can hang from several
            // menus.
            if (QMenu *pStock = GetMenuEnStock(GetMenuEnStockLanzadorAction(pLanzador)))
                pResultado->addMenu(pStock);
            break;
        case EMIEstiloLanzadorAction::Separador:
            pResultado->addSeparator();
            break;
        }
    }
    aVisitados.removeLast();
    return pResultado;
}

QToolBar *createToolbar(VCMapObjeto const *pToolbar, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions)
{
    auto *pBarra = new QToolBar(pParent);
    populateToolbar(pBarra, pToolbar, pParent, actions);
    return pBarra;
}

// Adds a button that opens pMenu at the first click. The style is copied from the bar at this
// moment, so populateToolbar() must set the style of the bar before it adds buttons.
static void AddBoton(QToolBar *pBarra, QMenu *pMenu, QIcon const &icono, QString const &szTexto, QString const &szToolTip)
{
    auto *pBoton = new QToolButton;
    pBoton->setPopupMode(QToolButton::InstantPopup);
    if (!icono.isNull())
        pBoton->setIcon(icono);
    pBoton->setMenu(pMenu);
    pBoton->setText(szTexto);
    pBoton->setToolTip(szToolTip);
    pBoton->setToolButtonStyle(pBarra->toolButtonStyle());
    pBarra->addWidget(pBoton);
}

static void AddMenuEnStock(QToolBar *pBarra, VCMapObjeto const *pLanzador)
{
    QMenu *pMenu = GetMenuEnStock(GetMenuEnStockLanzadorAction(pLanzador));
    if (!pMenu)
        return;
    QIcon icono = pMenu->icon();
    // A built-in menu without an icon gets the general icon of menu objects.
    if (icono.isNull()) {
        QString szIcono;
        VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Menu, szIcono, 0);
        icono = QIcon(szIcono);
    }
    const QString szNombre = pLanzador->GetNombre();
    // The launcher's own name has priority over the title of the menu. The tooltip leaves out the
    // mark of the Alt letter.
    const QString szTexto = szNombre.isEmpty() ? pMenu->title() : szNombre;
    AddBoton(pBarra, pMenu, icono, szTexto, SinLetraAlt(szTexto).remove(QLatin1Char('&')));
}

void populateToolbar(QToolBar *pBarra, VCMapObjeto const *pToolbar, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions)
{
    pBarra->setWindowTitle(pToolbar->GetNombre());
    // QMainWindow::saveState() and restoreState() recognise toolbars by their object name, so it
    // comes from the identifier and not from the visible name.
    pBarra->setObjectName(QStringLiteral("TOOL_%1").arg(pToolbar->GetIdentificador().GetTexto()));
    pBarra->setIconSize(GetQtSizeIconoToolbar(pToolbar));
    pBarra->setToolButtonStyle(GetQtStyleToolbar(pToolbar));
    const auto aLanzadores = GetLanzadores(pToolbar);
    for (VCMapObjeto const *pLanzador : aLanzadores) {
        switch (GetEstiloLanzadorAction(pLanzador)) {
        case EMIEstiloLanzadorAction::Accion:
            if (QAction *pEntrada = GetEntrada(pLanzador, pParent, actions)) {
                // The action must be in the bar before widgetForAction() can find the button
                // created for it.
                pBarra->addAction(pEntrada);
                EscuchaUnClic(pBarra->widgetForAction(pEntrada), pEntrada->data().value<VCMapObjeto const *>());
            }
            break;
        case EMIEstiloLanzadorAction::Menu:
            if (VCMapObjeto const *pMenu = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, GetMenuLanzadorAction(pLanzador))) {
                // Each button starts a new path of visited menus, and pParent owns the menu, as
                // the button doesn't take ownership of it.
                QMenu *pSubmenu = createMenu(pMenu, pParent, actions);
                AddBoton(pBarra, pSubmenu, pSubmenu->icon(), pMenu->GetNombre(), pMenu->GetNombre());
            }
            break;
        case EMIEstiloLanzadorAction::MenuEnStock:
            AddMenuEnStock(pBarra, pLanzador);
            break;
        case EMIEstiloLanzadorAction::Separador:
            pBarra->addSeparator();
            break;
        }
    }
}
