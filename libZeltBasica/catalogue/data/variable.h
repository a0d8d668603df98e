/*
 * Declares the enums of a Variable with helpers for its description, value range and icon;
 * ZELT_KIND and ZELT_DEF must be defined before filas.h is included.
 */
#pragma once
#include "catalogue/accesores.h"

class QString;

enum class EMIPersistenciaVariable : qint8 { Disco, Memoria };         // stored by the server; kept by the client
extern const VCTextosEnum _apszMOVariablePersistencias;
enum class EMITipoVariable : qint8 { Alfabetico, Numerico, Fecha, Hora, Tiempo, Booleano };
extern const VCTextosEnum _apszMOVariableTipos;

#define ZELT_KIND Variable
#define ZELT_DEF "catalogue/data/variable.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoVariable(VCMapObjeto const *);
// A negative stored count reads as 0, so the result can limit a loop.
inline int GetDimensionesVariable(VCMapObjeto const *pVariable) { return qMax(0, LeeDimensionesVariable(pVariable)); }
void GetRangosMinimoMaximoVariable(VCMapObjeto const *, double &dMinimo, double &dMaximo);
void GetMimeSourceIcosTipoVariable(EMITipoVariable, QString &, bool bArray);
