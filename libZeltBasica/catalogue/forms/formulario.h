#pragma once
#include "catalogue/accesores.h"
#include "catalogue/forms/tipolayout.h"

class QIcon;

#define ZELT_KIND Formulario
#define ZELT_DEF "catalogue/forms/formulario.def"
#include "catalogue/filas.h"

void GetIconoFormulario(VCMapObjeto const *, QIcon &);             // untouched when the picture is missing
VCImagen const *GetImagenFondoFormulario(VCMapObjeto const *);     // null when it is
Qt::Alignment GetAlineamientoQtFormulario(VCMapObjeto const *);

int NumeroControles(VCMapObjeto const *);
VCMapObjeto *GetControl(VCMapObjeto const *, int);

// A record of the associated table, nothing without one. Also those of QML forms.
EMIOrigenDeDatos GetOrigenFormulario(VCMapObjeto *, VCIdentificadorRef &);
EMIOrigenDeDatos GetDestinoFormulario(VCMapObjeto *, VCIdentificadorRef &);
