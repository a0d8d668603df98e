#pragma once
#include "catalogue/accesores.h"
#include "catalogue/forms/tipolayout.h"

class QIcon;

#define ZELT_KIND Formulario
#define ZELT_DEF "catalogue/forms/formulario.def"
#include "catalogue/filas.h"

void GetIconoFormulario(VCMapObjeto const *, QIcon &);             // unchanged if the picture is missing
VCImagen const *GetImagenFondoFormulario(VCMapObjeto const *);     // null if the picture is missing
Qt::Alignment GetAlineamientoQtFormulario(VCMapObjeto const *);

int NumeroControles(VCMapObjeto const *);
VCMapObjeto *GetControl(VCMapObjeto const *, int);

// GetOrigen and GetDestino handlers, also for QML forms: a record of the associated table, or Ninguno without a table.
EMIOrigenDeDatos GetOrigenFormulario(VCMapObjeto *, VCIdentificadorRef &);
EMIOrigenDeDatos GetDestinoFormulario(VCMapObjeto *, VCIdentificadorRef &);
