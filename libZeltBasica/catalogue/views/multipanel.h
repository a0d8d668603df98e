#pragma once
#include "catalogue/accesores.h"

// Normal: a process provides the data of the panels. Multipartir: the list is split by a field.
enum class EMIModoMultipanel : qint8 { Normal, Multipartir };
extern const VCTextosEnum _apszMOMultipanelModos;

#define ZELT_KIND Multipanel
#define ZELT_DEF "catalogue/views/multipanel.def"
#include "catalogue/filas.h"

QString GetDescripcionModoMultipanel(VCMapObjeto const *);
bool TieneFormulaCampoMultipanel(VCMapObjeto const *);
bool TieneFormulaColumnasMultipanel(VCMapObjeto const *);
VCImagen const *GetImagenFondoMultipanel(VCMapObjeto const *);     // null if the picture is missing
