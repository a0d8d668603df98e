#pragma once
#include "catalogue/accesores.h"

class QSize;

#define ZELT_KIND ComboBox
#define ZELT_DEF "catalogue/lists/combobox.def"
#include "catalogue/filas.h"

bool TieneFormulaContenidoComboBox(VCMapObjeto const *);
void CheckMenupopupComboBox(VCMapObjeto *);
VCMapObjeto *GetMapDibujoIconoVacioComboBox(VCMapObjeto const *);  // shown for items without an icon; may be null
QSize GetQtSizeIconoComboBox(VCMapObjeto const *);
