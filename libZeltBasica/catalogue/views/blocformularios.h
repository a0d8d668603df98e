/*
 * Declares the choices for a changed record, their texts and the functions of BlocFormularios, and
 * names the kind and definition for filas.h.
 */
#pragma once
#include "catalogue/accesores.h"

// What happens to a record with unsaved changes.
enum class EMICambioEnFichaBlocFormularios : qint8 { Pregunta, Acepta, Cancela };
extern const VCTextosEnum _apszMOBlocFormulariosCambiosEnFicha;

#define ZELT_KIND BlocFormularios
#define ZELT_DEF "catalogue/views/blocformularios.def"
#include "catalogue/filas.h"

QString GetDescripcionCambioEnFichaBlocFormularios(EMICambioEnFichaBlocFormularios);
void CheckMenupopupBlocFormularios(VCMapObjeto *);
