#pragma once
#include <QString>

class QIcon;
enum class EMIMenuStockLanzadorAction : qint8;

// The built-in commands of the ready-made menus. A code is a row of the table; -1 is none.
constexpr int NumeroStockActions = 27;
int GetNumeroItemsMenuStock(EMIMenuStockLanzadorAction eMenu);
int GetStockActionCode(EMIMenuStockLanzadorAction eMenu, int nItem);
QString GetStockActionDescripcion(int nCode);
QIcon GetStockActionIcon(int nCode);
