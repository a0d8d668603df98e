#pragma once
#include "catalogue/accesores.h"

class QIcon;

#define ZELT_KIND Dibujo
#define ZELT_DEF "catalogue/graphics/dibujo.def"
#include "catalogue/filas.h"

VCImagen const *GetImagenDibujo(VCMapObjeto const *);                        // the value itself; null without object
void GetIconoDibujo(VCMapObjeto const *, QIcon &);                     // untouched when there is no image
VCImagen const *GetImagenDibujo(VCIdentificadorRef const &);           // null when there is no such picture
void GetIconoDibujo(VCIdentificadorRef const &, QIcon &);
