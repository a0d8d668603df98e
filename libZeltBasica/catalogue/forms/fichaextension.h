#pragma once
#include "catalogue/accesores.h"

enum class EMIFichaExtensionModes : qint8 { CampoPuntero, Proceso };
extern const VCTextosEnum _apszMOFichaExtensionModos;

#define ZELT_KIND FichaExtension
#define ZELT_DEF "catalogue/forms/fichaextension.def"
#include "catalogue/filas.h"

// A FichaExtension defines an additional record of a form: a master of the form's record, or a record that a process
// returns. Controls and pages can show it, and the form can save it together with its own record. (An extension record is a
// record in a table that extends another table. It can also be an additional record of a form.)
//
// nOperacion: what the form does with its own record. nPermiso: what it may then do with the
// additional record. Both: 0 add, 1 delete, 2 modify.
VCMapObjeto *GetTablaFichaExtension(VCMapObjeto const *);              // null if not found
bool EsPreFichaExtensionOnOperacion(VCMapObjeto const *, int nOperacion);
bool hayPermisoOperacionFichaExtension(VCMapObjeto const *, int nOperacion, int nPermiso);
VCMapObjeto *CreateFichaExtensionParaFormularioDeTablaExtension(VCMapObjeto *pFormulario);
bool GetSiempreCuadroDeDialogo(VCMapObjeto const *);                   // for Formulario and FormularioQML
