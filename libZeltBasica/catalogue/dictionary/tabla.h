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
enum class EMIResidenciaTabla : qint8 { Disco, Memoria };              // kept by the server, by the client
extern const VCTextosEnum _apszMOTablaResidencias;

#define ZELT_KIND Tabla
#define ZELT_DEF "catalogue/dictionary/tabla.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoTabla(VCMapObjeto const *);
QString GetDescripcionResidenciaTabla(VCMapObjeto const *);
bool EsTablaMaestra(VCMapObjeto const *);
VCMapObjeto *GetMapTablaDatosPadre(VCMapObjeto const *);               // the master it belongs to or extends, or null
QPalette const *GetPaletaTabla(VCMapObjeto const *);                   // null when its box has none for it

unsigned int GetLongitudRegistro(VCMapObjeto const *);                 // bytes, the leading one included
int NumeroCampos(VCMapObjeto const *);
int NumeroIndices(VCMapObjeto const *);
int NumeroHistoricos(VCMapObjeto const *);
int NumeroActualizaciones(VCMapObjeto const *);

// By position in the physical order; null out of range.
VCMapObjeto *GetCampo(VCMapObjeto const *pTabla, int nCampo);
VCMapObjeto *GetIndice(VCMapObjeto const *pTabla, int nIndice);
VCMapObjeto *GetActualizacion(VCMapObjeto const *pTabla, int nActualizacion);

// Of the n-th field; a number that no field has gives 0.
int GetPosBufCampo(VCMapObjeto const *pTabla, int nCampo);             // its offset in the record
EMITipoCampo GetTipoCampo(VCMapObjeto const *pTabla, int nCampo);
EMITipoCampoPuntero GetTipoCampoPuntero(VCMapObjeto const *pTabla, int nCampo);
int GetLongitudCampo(VCMapObjeto const *pTabla, int nCampo);
int GetDecimalesCampo(VCMapObjeto const *pTabla, int nCampo);
bool GetSignoCampo(VCMapObjeto const *pTabla, int nCampo);
EMITipoIndice GetTipoIndice(VCMapObjeto const *pTabla, int nIndice);

VCMapObjeto *GetCampoByIDPrimario(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &);
// Follows a path of pointer fields through their tables. nColumna tells what it ends at: 0 the field, 1 the name and 2
// the icon of the static table that the field points to.
VCMapObjeto *GetCampoByIDCompuesto(VCMapObjeto const *pTabla, QString const &szRuta, int &nColumna);
// The same; also gives the fields on the way, the first one of pTabla.
VCMapObjeto *RecorreRutaCampo(VCMapObjeto const *pTabla, QString const &szRuta, int &nColumna, QList<VCMapObjeto *> *pCampos);

// The field and index ID, the code of a record, and NAME; -1 and null when the table has none.
int GetNumeroCampoCodigo(VCMapObjeto const *pTabla);
int GetNumeroCampoNombre(VCMapObjeto const *pTabla);
VCMapObjeto *GetCampoCodigo(VCMapObjeto const *pTabla);
VCMapObjeto *GetCampoNombre(VCMapObjeto const *pTabla);
int GetNumeroIndiceCodigo(VCMapObjeto const *pTabla);
VCMapObjeto *GetIndiceCodigo(VCMapObjeto const *pTabla);
VCMapObjeto *GetIndiceNombre(VCMapObjeto const *pTabla);
VCMapObjeto *GetIndiceDelCampo(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &campo);   // that begins with it

void GetCamposObjetoPorTipo(VCMapObjeto const *pTabla, EMITipoCampoObjeto, VCEnumList &);
bool TieneAlgunCampoPunteroMaestroA(VCMapObjeto const *pTabla, VCIdentificadorRef const &maestro);
VCMapObjeto *GetTriggerTabla(VCMapObjeto const *pTabla, EMITipoTrigger);
void GetTriggersSinUsarTabla(VCMapObjeto *pTabla, VCEnumList &);
