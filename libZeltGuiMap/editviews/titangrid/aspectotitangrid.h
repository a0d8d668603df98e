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

// Applies the appearance that an advanced grid's object describes, both in its edit view and in a running application.

using VCBandasTitanGrid = QMap<VCIdentificadorPrimario, GridKit::GridTableBand *>;       // owned by the view

int ConvertToGridKitSummaryType(EMISummaryTypeTitalCol eTipo);
int GetViewTypeTitanGrid(VCMapObjeto const *pGrid);

// titulo returns the caption of a band for its formula.
VCBandasTitanGrid InitBandsTitanGrid(GridKit::GridViewBase *pVista, VCMapObjeto const *pGrid,
                                     std::function<QString(VCFormula const &)> const &titulo);
void InitGridOptionsTitanGrid(GridKit::Grid *pWidget, VCMapObjeto const *pGrid);
void InitColumnaTitanGrid(GridKit::GridColumnBase *pColumna, VCMapObjeto const *pMapColumna, VCBandasTitanGrid const &bandas);
// Call this after setting the column's editor.
void InitActivacionTitanCol(GridKit::GridColumnBase *pColumna, VCMapObjeto const *pMapColumna);

QVariant GetColorTextoTitan(VCColor const &color);  // invalid for the palette's text colour: the grid chooses
