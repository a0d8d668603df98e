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

// Lengths are in bytes; a type that packs characters takes whole groups of them.
int GetDefaultLongitudCampo(EMITipoCampo);
unsigned int CalculaLongitudCampoAjustada(unsigned int nTipo, unsigned int nLongitud);
void AjustaLongitudCampo(VCMapObjeto *);
int GetLongitudCampoEnMemoria(VCMapObjeto const *);                    // characters that it holds
int GetCaracteresCampo(EMITipoCampo, int nLongitud);                   // the same
int GetLongitudVisualIdealCampo(VCMapObjeto const *);                  // characters that it shows
void GetRangosMinimoMaximoCampo(VCMapObjeto const *, double &dMinimo, double &dMaximo);

bool EsCampoAlfabetico(EMITipoCampo);
bool EsCampoIndexable(EMITipoCampo);
bool EsCampoDeTiempo(EMITipoCampo);                                    // date, hour, or both
bool EsCampoFormula(EMITipoCampo);
bool EsCampoDeTextoLlano(VCMapObjeto const *);                         // what is typed there has no tags; null: it may have
bool EsCampoCodigo(VCMapObjeto const *);
bool EsCampoNombre(VCMapObjeto const *);
bool EsCampoDeMaestro(VCMapObjeto const *);                            // points to a record of a table
inline bool TieneFormulaCampo(VCMapObjeto const *pCampo) { return !GetFormulaCampo(pCampo).IsEmpty(); }
inline bool TieneContenidoInicialCampo(VCMapObjeto const *pCampo) { return !GetContenidoInicialCampo(pCampo).IsEmpty(); }

VCIdentificadorRef const &GetIDTablaEnlazada(VCMapObjeto const *);     // of a sibling link, the own table
QString GetIDLegibleTablaEnlazada(VCMapObjeto const *);
QString GetIDLegibleTablaEstaticaEnlazada(VCMapObjeto const *);
VCMapObjeto *GetMapTablaEnlazada(VCMapObjeto const *);                 // null when it isn't loaded
bool GetIDCamposAscendientes(VCMapObjeto const *, QList<VCIdentificadorPrimario> &);

// A pointer field is stored like the key it points to.
void AjustaInfoCampoPuntero(VCMapObjeto *);
bool IsOKInfoCampoPuntero(VCMapObjeto const *);

bool DependeDeOtrosCampos(VCMapObjeto const *);
bool EsOK_ControlRedundanciaFormulasCampo(VCMapObjeto const *);        // false: its value depends on itself
bool CampoPunteroIndirectoDependeDelCampo(VCMapObjeto const *, VCMapObjeto const *pOtro);
bool CampoPunteroSingularDePluralDependeDelCampo(VCMapObjeto const *, VCMapObjeto const *pOtro);

// The pointer field that a formula of one field, or of a field and one of its table, begins with; pCampoEnlazado gets
// the second.
VCMapObjeto *GetCampoPunteroFormula(VCFormula const &, VCMapObjeto const *pTabla, VCIdentificadorPrimario *pCampoEnlazado);
// The field that a formula of one field or path stands for, or null. When it is a column of a static table: the field that
// points to it, and pnColumna as in GetCampoByIDCompuesto; GetCampoFinalFormula gives null then.
VCMapObjeto *GetMapCampoFormula(VCFormula const &, VCMapObjeto const *pTabla, int *pnColumna = nullptr);
VCMapObjeto *GetCampoFinalFormula(VCFormula const &, VCMapObjeto const *pTabla);
void GetCampoDescompuestoFormula(VCFormula const &, VCMapObjeto const *pTabla, QList<VCMapObjeto *> &campos);

void GetMimeSourceIcosCampo(VCMapObjeto const *, QString &);
void GetMimeSourceIcosTipoCampo(EMITipoCampo, QString &);
void GetMimeSourceIcosTipoCampoPuntero(EMITipoCampoPuntero, QString &);
