#pragma once
#include "catalogue/accesores.h"

class QPalette;
class QString;
class VCEnumList;
enum class EMITipoCampo : qint8;
enum class EMITipoCampoObjeto : qint8;
enum class EMITipoCampoPuntero : qint8;
enum class EMITipoIndice : qint8;
enum class EMITipoTrigger : qint8;

enum class EMITipoTabla : qint8 { Maestro, Historico, SubMaestro, MaestroClaveArbolada, MaestroExtension };
extern const VCTextosEnum _apszMOTablaTipos;
enum class EMIResidenciaTabla : qint8 { Disco, Memoria };              // stored by the server; kept by the client
extern const VCTextosEnum _apszMOTablaResidencias;

#define ZELT_KIND Tabla
#define ZELT_DEF "catalogue/dictionary/tabla.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoTabla(VCMapObjeto const *);
QString GetDescripcionResidenciaTabla(VCMapObjeto const *);
bool EsTablaMaestra(VCMapObjeto const *);
VCMapObjeto *GetMapTablaDatosPadre(VCMapObjeto const *);               // the master it belongs to or extends, or null
QPalette const *GetPaletaTabla(VCMapObjeto const *);                   // null if its box has no palette for it

unsigned int GetLongitudRegistro(VCMapObjeto const *);                 // bytes, including the first one
int NumeroCampos(VCMapObjeto const *);
int NumeroIndices(VCMapObjeto const *);
int NumeroHistoricos(VCMapObjeto const *);
int NumeroActualizaciones(VCMapObjeto const *);

// By place in the physical order; null if out of range.
VCMapObjeto *GetCampo(VCMapObjeto const *pTabla, int nCampo);
VCMapObjeto *GetIndice(VCMapObjeto const *pTabla, int nIndice);
VCMapObjeto *GetActualizacion(VCMapObjeto const *pTabla, int nActualizacion);

// For a field or index by its number. If there is none, the result is 0 or the first value of the enumeration.
int GetPosBufCampo(VCMapObjeto const *pTabla, int nCampo);             // offset in the record
EMITipoCampo GetTipoCampo(VCMapObjeto const *pTabla, int nCampo);
EMITipoCampoPuntero GetTipoCampoPuntero(VCMapObjeto const *pTabla, int nCampo);
int GetLongitudCampo(VCMapObjeto const *pTabla, int nCampo);
int GetDecimalesCampo(VCMapObjeto const *pTabla, int nCampo);
bool GetSignoCampo(VCMapObjeto const *pTabla, int nCampo);
EMITipoIndice GetTipoIndice(VCMapObjeto const *pTabla, int nIndice);

VCMapObjeto *GetCampoByIDPrimario(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &);
// Follows a path of pointer fields and returns its last field, or null. If the path ends with a column of a static table,
// returns the field that points to this table, and nColumna is 1 for the name or 2 for the icon. Otherwise nColumna is 0.
VCMapObjeto *GetCampoByIDCompuesto(VCMapObjeto const *pTabla, QString const &szRuta, int &nColumna);
// Like GetCampoByIDCompuesto(), but also appends the fields of the path to pCampos, unless it is null.
VCMapObjeto *RecorreRutaCampo(VCMapObjeto const *pTabla, QString const &szRuta, int &nColumna, QList<VCMapObjeto *> *pCampos);

// The fields and indexes with the identifiers ID, for the code of a record, and NAME. -1
// or null if the table doesn't have them.
int GetNumeroCampoCodigo(VCMapObjeto const *pTabla);
int GetNumeroCampoNombre(VCMapObjeto const *pTabla);
VCMapObjeto *GetCampoCodigo(VCMapObjeto const *pTabla);
VCMapObjeto *GetCampoNombre(VCMapObjeto const *pTabla);
int GetNumeroIndiceCodigo(VCMapObjeto const *pTabla);
VCMapObjeto *GetIndiceCodigo(VCMapObjeto const *pTabla);
VCMapObjeto *GetIndiceNombre(VCMapObjeto const *pTabla);
VCMapObjeto *GetIndiceDelCampo(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &campo);   // index that begins with the field

void GetCamposObjetoPorTipo(VCMapObjeto const *pTabla, EMITipoCampoObjeto, VCEnumList &);
bool TieneAlgunCampoPunteroMaestroA(VCMapObjeto const *pTabla, VCIdentificadorRef const &maestro);
VCMapObjeto *GetTriggerTabla(VCMapObjeto const *pTabla, EMITipoTrigger);
void GetTriggersSinUsarTabla(VCMapObjeto *pTabla, VCEnumList &);
