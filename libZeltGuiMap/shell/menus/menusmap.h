#pragma once
#include <QList>
#include <QMap>

class QAction;
class QMenu;
class QToolBar;
class QWidget;
class VCIdentificadorRef;
class VCMapObjeto;
enum class EMIMenuStockLanzadorAction : qint8;

// Create menus and toolbars from their map objects. pParent owns everything that is created, so a caller that creates a
// menu at each click must delete it. Each window or control has its own map of actions: it contains one QAction for each
// action of the application, which all menus and toolbars share.
QMenu *createMenu(VCMapObjeto const *pMenu, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions);
// aVisitados: the menus being created, so that no menu contains itself.
QMenu *createMenu(VCMapObjeto const *pMenu, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions,
                  QList<VCMapObjeto const *> &aVisitados);
QToolBar *createToolbar(VCMapObjeto const *pToolbar, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions);
void populateToolbar(QToolBar *pBarra, VCMapObjeto const *pToolbar, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions);

// Built-in menus that the application can include in its menus and toolbars. Not owned. Null if there is none.
QMenu *GetMenuEnStock(EMIMenuStockLanzadorAction eMenu);
void SetMenuEnStock(EMIMenuStockLanzadorAction eMenu, QMenu *pMenu);
