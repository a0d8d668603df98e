#pragma once
#include "catalogue/accesores.h"

// Grouping of a report's records: when the value of its field changes, a new group begins.
// The first grouping is the outermost.
enum class EMIOrdenAgrupamientoInforme : qint8 { Ascendente, Descendente };
extern const VCTextosEnum _apszMOAgrupamientoInformeOrdenes;

#define ZELT_KIND AgrupamientoInforme
#define ZELT_DEF "catalogue/reports/agrupamientoinforme.def"
#include "catalogue/filas.h"

bool TieneCampoAgrupamientoInforme(VCMapObjeto const *);
QString GetDescripcionOrdenAgrupamientoInforme(VCMapObjeto const *);
