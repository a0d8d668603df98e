/*
 * Declares the view modes of a ListView and the functions that read its values; filas.h supplies
 * its property rows.
 */
#pragma once
#include "catalogue/accesores.h"

class QSize;

// Used as index into _apszMOListViewModes, so keep both in the same order.
enum class EMIViewModeListView : qint8 { Lista, Iconos };
extern const VCTextosEnum _apszMOListViewModes;

#define ZELT_KIND ListView
#define ZELT_DEF "catalogue/lists/listview.def"
#include "catalogue/filas.h"

QString GetDescripcionViewModeListView(VCMapObjeto const *);
bool TieneFormulaContenidoListView(VCMapObjeto const *);
void CheckMenupopupListView(VCMapObjeto *);
VCMapObjeto *GetMapDibujoIconoVacioListView(VCMapObjeto const *);  // shown for items without an icon; may be null
QSize GetQtSizeIconoListView(VCMapObjeto const *);
