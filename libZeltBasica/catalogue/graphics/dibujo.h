#pragma once
#include "catalogue/accesores.h"

class QIcon;

#define ZELT_KIND Dibujo
#define ZELT_DEF "catalogue/graphics/dibujo.def"
#include "catalogue/filas.h"

VCImagen const *GetImagenDibujo(VCMapObjeto const *);                        // the stored image; null for a null object
void GetIconoDibujo(VCMapObjeto const *, QIcon &);                     // unchanged if there is no image
VCImagen const *GetImagenDibujo(VCIdentificadorRef const &);           // null if the picture is missing
void GetIconoDibujo(VCIdentificadorRef const &, QIcon &);
