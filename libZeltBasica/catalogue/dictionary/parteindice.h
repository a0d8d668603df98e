#pragma once
#include "catalogue/accesores.h"

class QString;
class VCEnumList;

enum class EMIModoParteIndice : qint8 { CampoCompleto, CampoPorcion, Formula };
extern const VCTextosEnum _apszMOParteIndiceModos;
enum class EMIConversionParteIndice : qint8 { Ninguna, Numero, Fecha, Hora, Tiempo, Alfa256, Alfa128, Alfa64, Alfa40 };
extern const VCTextosEnum _apszMOParteIndiceConversiones;

#define ZELT_KIND ParteIndice
#define ZELT_DEF "catalogue/dictionary/parteindice.def"
#include "catalogue/filas.h"

QString GetDescripcionModoParteIndice(VCMapObjeto const *);
EMIConversionParteIndice GetConversionParteIndice(VCMapObjeto const *);
int GetLongitudRealParte(VCMapObjeto const *);                         // bytes
VCMapObjeto *GetMapCampoParte(VCMapObjeto const *);                    // null if its table has no such field
void SetCampoParte(VCMapObjeto *, VCIdentificadorPrimario const &);    // also renames the part like the field
bool AfectaMapHistorico(VCMapObjeto const *);                          // true: a plural link was derived from it

// Lists the conversions that are possible in this mode, and the current one.
void AddItemsConversionParte(EMIModoParteIndice, EMIConversionParteIndice eActual, VCEnumList &);
