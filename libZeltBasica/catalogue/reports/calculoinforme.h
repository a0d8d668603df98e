#pragma once
#include "catalogue/accesores.h"

// A formula that is added up in a variable of the report while its records are printed.
enum class EMIModoCalculoInforme : qint8 { Acumulado, Absoluto };
extern const VCTextosEnum _apszMOCalculoInformeModos;

#define ZELT_KIND CalculoInforme
#define ZELT_DEF "catalogue/reports/calculoinforme.def"
#include "catalogue/filas.h"

bool TieneFormulaCalculoInforme(VCMapObjeto const *);
QString GetDescripcionModoCalculoInforme(VCMapObjeto const *);
