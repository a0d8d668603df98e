#pragma once
#include "catalogue/accesores.h"

class QIcon;

enum class EMIEstiloMenu : qint8 { IconoYTexto, Icono, Texto };
extern const VCTextosEnum _apszMOMenuEstilos;

#define ZELT_KIND Menu
#define ZELT_DEF "catalogue/frames/menu.def"
#include "catalogue/filas.h"

QString GetDescripcionEstiloMenu(VCMapObjeto const *);
void GetIconoMenu(VCMapObjeto const *, QIcon &);                   // unchanged if the picture is missing
VCImagen const *GetImagenIconoMenu(VCMapObjeto const *);           // null if the picture is missing
