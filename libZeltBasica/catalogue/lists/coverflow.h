#pragma once
#include "catalogue/accesores.h"

// What draws each item: an image field of its record, or a form.
enum class EMIModoCoverFlow : qint8 { CampoObjetoDibujo, Formulario };
extern const VCTextosEnum _apszMOCoverFlowModos;

#define ZELT_KIND CoverFlow
#define ZELT_DEF "catalogue/lists/coverflow.def"
#include "catalogue/filas.h"

QString GetDescripcionModoCoverFlow(VCMapObjeto const *);
bool TieneFormulaTituloCoverFlow(VCMapObjeto const *);
void CheckMenupopupCoverFlow(VCMapObjeto *);
