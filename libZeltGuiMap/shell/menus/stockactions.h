#pragma once
#include <QString>

class QIcon;
enum class EMIMenuStockLanzadorAction : qint8;

// The commands of the built-in menus. The code of a command is its row in aStockActions; -1: none.
constexpr int NumeroStockActions = 27;
int GetNumeroItemsMenuStock(EMIMenuStockLanzadorAction eMenu);
int GetStockActionCode(EMIMenuStockLanzadorAction eMenu, int nItem);
QString GetStockActionDescripcion(int nCode);
QIcon GetStockActionIcon(int nCode);
