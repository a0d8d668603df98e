#pragma once
#include "catalogue/accesores.h"

enum class EMIFichaExtensionModes : qint8 { CampoPuntero, Proceso };
extern const VCTextosEnum _apszMOFichaExtensionModos;

#define ZELT_KIND FichaExtension
#define ZELT_DEF "catalogue/forms/fichaextension.def"
#include "catalogue/filas.h"

// A second record that a form opens beside its own. Operations and permissions: 0 add, 1 delete, 2 modify.
VCMapObjeto *GetTablaFichaExtension(VCMapObjeto const *);              // null when it can't be found
bool EsPreFichaExtensionOnOperacion(VCMapObjeto const *, int nOperacion);
bool hayPermisoOperacionFichaExtension(VCMapObjeto const *, int nOperacion, int nPermiso);
VCMapObjeto *CreateFichaExtensionParaFormularioDeTablaExtension(VCMapObjeto *pFormulario);
bool GetSiempreCuadroDeDialogo(VCMapObjeto const *);                   // of a form
