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

// Menus and toolbars as an application describes them. All that is made belongs to pParent: who builds a menu at each
// click deletes it. The map is the caller's, one for each window or control: in it an action has one entry, which every
// menu and toolbar shares.
QMenu *createMenu(VCMapObjeto const *pMenu, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions);
// aVisitados: the menus that are being built, so that none holds itself.
QMenu *createMenu(VCMapObjeto const *pMenu, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions,
                  QList<VCMapObjeto const *> &aVisitados);
QToolBar *createToolbar(VCMapObjeto const *pToolbar, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions);
void populateToolbar(QToolBar *pBarra, VCMapObjeto const *pToolbar, QWidget *pParent, QMap<VCIdentificadorRef, QAction *> &actions);

// The ready-made menus that launchers can name, lent by whoever has them. Null: none.
QMenu *GetMenuEnStock(EMIMenuStockLanzadorAction eMenu);
void SetMenuEnStock(EMIMenuStockLanzadorAction eMenu, QMenu *pMenu);
