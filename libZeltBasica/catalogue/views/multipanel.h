#pragma once
#include "catalogue/accesores.h"

// Panels filled by a process, or by splitting the list by a field.
enum class EMIModoMultipanel : qint8 { Normal, Multipartir };
extern const VCTextosEnum _apszMOMultipanelModos;

#define ZELT_KIND Multipanel
#define ZELT_DEF "catalogue/views/multipanel.def"
#include "catalogue/filas.h"

QString GetDescripcionModoMultipanel(VCMapObjeto const *);
bool TieneFormulaCampoMultipanel(VCMapObjeto const *);
bool TieneFormulaColumnasMultipanel(VCMapObjeto const *);
VCImagen const *GetImagenFondoMultipanel(VCMapObjeto const *);     // null when the picture is missing
