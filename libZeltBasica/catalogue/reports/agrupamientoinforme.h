#pragma once
#include "catalogue/accesores.h"

// A field whose change of value ends a group of the report's records; the first grouping is the outermost.
enum class EMIOrdenAgrupamientoInforme : qint8 { Ascendente, Descendente };
extern const VCTextosEnum _apszMOAgrupamientoInformeOrdenes;

#define ZELT_KIND AgrupamientoInforme
#define ZELT_DEF "catalogue/reports/agrupamientoinforme.def"
#include "catalogue/filas.h"

bool TieneCampoAgrupamientoInforme(VCMapObjeto const *);
QString GetDescripcionOrdenAgrupamientoInforme(VCMapObjeto const *);
