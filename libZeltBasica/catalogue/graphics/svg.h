#pragma once
#include "catalogue/accesores.h"

class QByteArray;

#define ZELT_KIND Svg
#define ZELT_DEF "catalogue/graphics/svg.def"
#include "catalogue/filas.h"

QByteArray GetImagenSvg(VCMapObjeto const *);
void SetImagenSvg(VCMapObjeto *, QByteArray const &);                  // up to its first zero byte
