#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND TablaEstaticaItem
#define ZELT_DEF "catalogue/dictionary/tablaestaticaitem.def"
#include "catalogue/filas.h"

VCImagen const *GetImagenDibujoTablaEstaticaItem(VCMapObjeto const *);       // null if the picture isn't loaded
