#pragma once
#include "catalogue/accesores.h"

// A formula that is computed while the records of a report are printed. Its values are added up in a variable of the report
// (Acumulado), or the variable has the last value.
enum class EMIModoCalculoInforme : qint8 { Acumulado, Absoluto };
extern const VCTextosEnum _apszMOCalculoInformeModos;

#define ZELT_KIND CalculoInforme
#define ZELT_DEF "catalogue/reports/calculoinforme.def"
#include "catalogue/filas.h"

bool TieneFormulaCalculoInforme(VCMapObjeto const *);
QString GetDescripcionModoCalculoInforme(VCMapObjeto const *);
