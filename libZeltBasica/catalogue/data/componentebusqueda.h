#pragma once
#include "catalogue/accesores.h"

class QString;

// How the found records are combined with those of the components before: intersection, union or difference.
enum class EMIMezclaComponenteBusqueda : qint8 { Cruzar, Anadir, Quitar };
extern const VCTextosEnum _apszMOComponenteBusquedaMezclas;
enum class EMIModoComponenteBusqueda : qint8 { TodoElFichero, ParteIzquierdaClave, EntreLimites };
extern const VCTextosEnum _apszMOComponenteBusquedaModos;
enum class EMIComplejidadIndice : qint8 { Normal, Complejo };
extern const VCTextosEnum _apszMOComponenteBusquedaGruposIndices;

#define ZELT_KIND ComponenteBusqueda
#define ZELT_DEF "catalogue/data/componentebusqueda.def"
#include "catalogue/filas.h"

QString GetDescripcionMezclaComponenteBusqueda(VCMapObjeto const *);
QString GetDescripcionModoComponenteBusqueda(VCMapObjeto const *);
int GetTipoIndiceComponenteBusqueda(VCMapObjeto const *);              // EMITipoIndice; -1 if the index is missing
