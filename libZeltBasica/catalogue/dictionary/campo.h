#pragma once
#include "catalogue/accesores.h"

class QString;

enum class EMITipoCampo : qint8 {
    Alfa256, Alfa128, Alfa64, Alfa40, AlfaLatin1, AlfaUTF16, Numerico, Fecha, Hora, Tiempo, Booleano, Objeto,
    FormulaNumerica, FormulaAlfabetica, FormulaFecha, FormulaTiempo, FormulaPlural, FormulaDinamica, PunteroVirtual
};
constexpr int NumeroTiposCampo = 19;
extern const VCTextosEnum _apszMOCampoTipos;
extern const int _anDefaultLongitudCampo[NumeroTiposCampo];
enum class EMITipoCampoObjeto : qint8 { Dibujo, Texto, TextoEnriquecido, Binario, Formula };
extern const VCTextosEnum _apszMOCampoTiposObjeto;
enum class EMITipoCampoPuntero : qint8 {
    Ninguno, Maestro, Estatica, IndirectoReal, IndirectoVirtual, SingularPorPosicion, SingularPorIndice, Hermano,
    MaestroExtension
};
extern const VCTextosEnum _apszMOCampoTiposPuntero;
enum class EMIModoGenerarClaves : qint8 { No, SiguienteAlUltimo, ContadorEnVariable };
extern const VCTextosEnum _apszMOCampoModosGenerarClave;
enum class EMIModoBuscarCampo : qint8 { Igual, IgualOMayor, IgualOMenor, Mayor, Menor, Primero, Ultimo };
extern const VCTextosEnum _apszMOCampoModosBuscar;
enum class EMIDireccionHermanoCampo : qint8 { Anterior, Siguiente };
extern const VCTextosEnum _apszMOCampoDireccionesHermano;

#define ZELT_KIND Campo
#define ZELT_DEF "catalogue/dictionary/campo.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoCampo(VCMapObjeto const *);
QString GetDescripcionTipoCampoObjeto(VCMapObjeto const *);
QString GetDescripcionTipoCampoPuntero(VCMapObjeto const *);

// Lengths are in bytes. Types that pack characters are stored in whole groups of bytes.
int GetDefaultLongitudCampo(EMITipoCampo);
unsigned int CalculaLongitudCampoAjustada(unsigned int nTipo, unsigned int nLongitud);
void AjustaLongitudCampo(VCMapObjeto *);
int GetLongitudCampoEnMemoria(VCMapObjeto const *);                    // number of characters that fit into it
int GetCaracteresCampo(EMITipoCampo, int nLongitud);                   // same, for a type and length in bytes
int GetLongitudVisualIdealCampo(VCMapObjeto const *);                  // number of characters to show
void GetRangosMinimoMaximoCampo(VCMapObjeto const *, double &dMinimo, double &dMaximo);

bool EsCampoAlfabetico(EMITipoCampo);
bool EsCampoIndexable(EMITipoCampo);
bool EsCampoDeTiempo(EMITipoCampo);                                    // date, time, or both
bool EsCampoFormula(EMITipoCampo);
bool EsCampoDeTextoLlano(VCMapObjeto const *);                         // true: the field's texts aren't HTML; false for null
bool EsCampoCodigo(VCMapObjeto const *);
bool EsCampoNombre(VCMapObjeto const *);
bool EsCampoDeMaestro(VCMapObjeto const *);                            // points to a record of a table
inline bool TieneFormulaCampo(VCMapObjeto const *pCampo) { return !GetFormulaCampo(pCampo).IsEmpty(); }
inline bool TieneContenidoInicialCampo(VCMapObjeto const *pCampo) { return !GetContenidoInicialCampo(pCampo).IsEmpty(); }

VCIdentificadorRef const &GetIDTablaEnlazada(VCMapObjeto const *);     // for a link to a sibling: the field's own table
QString GetIDLegibleTablaEnlazada(VCMapObjeto const *);
QString GetIDLegibleTablaEstaticaEnlazada(VCMapObjeto const *);
VCMapObjeto *GetMapTablaEnlazada(VCMapObjeto const *);                 // null: none, or not loaded
bool GetIDCamposAscendientes(VCMapObjeto const *, QList<VCIdentificadorPrimario> &);

// A pointer field has the type and length of the key that it points to. AjustaInfoCampoPuntero()
// sets them, IsOKInfoCampoPuntero() checks them.
void AjustaInfoCampoPuntero(VCMapObjeto *);
bool IsOKInfoCampoPuntero(VCMapObjeto const *);

bool DependeDeOtrosCampos(VCMapObjeto const *);
bool EsOK_ControlRedundanciaFormulasCampo(VCMapObjeto const *);        // false: its value depends on itself
bool CampoPunteroIndirectoDependeDelCampo(VCMapObjeto const *, VCMapObjeto const *pOtro);
bool CampoPunteroSingularDePluralDependeDelCampo(VCMapObjeto const *, VCMapObjeto const *pOtro);

// For formulas that consist of a pointer field, or of a pointer field and a field of its table: returns the pointer field,
// else null. pCampoEnlazado receives the second field.
VCMapObjeto *GetCampoPunteroFormula(VCFormula const &, VCMapObjeto const *pTabla, VCIdentificadorPrimario *pCampoEnlazado);
// For formulas that consist of a field or a path of fields: returns the field to which it leads, else null. For a column of
// a static table, GetMapCampoFormula() returns the field that points to this table (for pnColumna see
// GetCampoByIDCompuesto()), but GetCampoFinalFormula() returns null.
VCMapObjeto *GetMapCampoFormula(VCFormula const &, VCMapObjeto const *pTabla, int *pnColumna = nullptr);
VCMapObjeto *GetCampoFinalFormula(VCFormula const &, VCMapObjeto const *pTabla);
void GetCampoDescompuestoFormula(VCFormula const &, VCMapObjeto const *pTabla, QList<VCMapObjeto *> &campos);

void GetMimeSourceIcosCampo(VCMapObjeto const *, QString &);
void GetMimeSourceIcosTipoCampo(EMITipoCampo, QString &);
void GetMimeSourceIcosTipoCampoPuntero(EMITipoCampoPuntero, QString &);
