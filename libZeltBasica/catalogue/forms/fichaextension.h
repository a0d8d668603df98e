#pragma once
#include "catalogue/accesores.h"

enum class EMIFichaExtensionModes : qint8 { CampoPuntero, Proceso };
extern const VCTextosEnum _apszMOFichaExtensionModos;

#define ZELT_KIND FichaExtension
#define ZELT_DEF "catalogue/forms/fichaextension.def"
#include "catalogue/filas.h"

// An extension record of a form: a second record that the form edits together with its own.
// nOperacion and nPermiso: 0 add, 1 delete, 2 modify.
VCMapObjeto *GetTablaFichaExtension(VCMapObjeto const *);              // null if not found
bool EsPreFichaExtensionOnOperacion(VCMapObjeto const *, int nOperacion);
bool hayPermisoOperacionFichaExtension(VCMapObjeto const *, int nOperacion, int nPermiso);
VCMapObjeto *CreateFichaExtensionParaFormularioDeTablaExtension(VCMapObjeto *pFormulario);
bool GetSiempreCuadroDeDialogo(VCMapObjeto const *);                   // for Formulario and FormularioQML
