#pragma once
#include "model/values/vcidentificadorprimario.h"
#include <QMap>
#include <QVariant>
#include <functional>

class VCColor;
class VCFormula;
class VCMapObjeto;
enum class EMISummaryTypeTitalCol : qint8;
namespace GridKit {
class Grid;
class GridColumnBase;
class GridTableBand;
class GridViewBase;
}

// What an advanced grid's object says of its looks, the same in its edit view and in a running application.

using VCBandasTitanGrid = QMap<VCIdentificadorPrimario, GridKit::GridTableBand *>;       // the view's

int ConvertToGridKitSummaryType(EMISummaryTypeTitalCol eTipo);
int GetViewTypeTitanGrid(VCMapObjeto const *pGrid);

// titulo makes a band's caption of its formula.
VCBandasTitanGrid InitBandsTitanGrid(GridKit::GridViewBase *pVista, VCMapObjeto const *pGrid,
                                     std::function<QString(VCFormula const &)> const &titulo);
void InitGridOptionsTitanGrid(GridKit::Grid *pWidget, VCMapObjeto const *pGrid);
void InitColumnaTitanGrid(GridKit::GridColumnBase *pColumna, VCMapObjeto const *pMapColumna, VCBandasTitanGrid const &bandas);
void InitActivacionTitanCol(GridKit::GridColumnBase *pColumna, VCMapObjeto const *pMapColumna);      // once it has its editor

QVariant GetColorTextoTitan(VCColor const &color);  // invalid for the palette's own, which the grid knows better
