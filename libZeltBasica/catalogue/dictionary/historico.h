#pragma once
#include "catalogue/accesores.h"

class QString;

#define ZELT_KIND Historico
#define ZELT_DEF "catalogue/dictionary/historico.def"
#include "catalogue/filas.h"

// A plural link leads from a master to the records of a table that point to it. None is stored: they are derived from
// the indexes of the tables whenever boxes have been loaded, first those of every table, then the inherited ones.
QString GetIDLegibleTablaHistorico(VCMapObjeto const *);
void CrearHistoricosAlIndice(VCMapObjeto const *pIndice);
void CrearHistoricosEnLosMaestrosDe(VCMapObjeto const *pTabla);
void HeredarHistoricosTablaExtension(VCMapObjeto *pTabla);
void LimpiarHistoricos(VCMapObjeto *pTabla);
