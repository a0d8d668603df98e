/*
 * Declares the closed sets of choices for a grid column, with their text tables, and the helper
 * queries that interpret a column object. The enumerations cover width policy, cell editor, footer
 * content and edit button. Most helpers receive the generic VCMapObjeto pointer and not a column
 * class, so nothing in the type system stops a caller from passing another kind of object. The row
 * definitions are pulled in through two macros set just before the include.
 */
#pragma once
#include "catalogue/accesores.h"
#include <QHeaderView>

enum class EMITipoAnchoColumna : qint8 { Interactivo, Fijo, MaximoDisponible, AdaptadoAlContenido };
extern const VCTextosEnum _apszMOColumnaTiposAncho;
// Ninguno is -1 so that PorDefecto falls on 0; counting on from there, DataCatcherEdit is 13. A
// value inserted in the middle renumbers those after it.
enum class EMITipoEditorColumna : qint8 {
    Ninguno = -1,                                                   // the content can't be edited
    PorDefecto, EdicionAlfabetica, TextEditBrowser, EdicionNumerica, BoundFieldEdit, EdicionFechaHora, EdicionFecha,
    EdicionHora, ComboBox, ImageEdit, EdicionFormula, EdicionSendaDeFichero, EdicionSendaDeDirectorio, DataCatcherEdit
};
extern const VCTextosEnum _apszMOColumnaTiposEditor;
enum class EMITipoContenidoPieColumna : qint32 {
    SinContenido, Texto, SumaAcumulada, FormulaAbsolutaNumerica, FormulaAcumulable, FormulaAcumulable3erPlano
};
extern const VCTextosEnum _apszMOColumnaTiposContenidoPie;
enum class EMITipoMenuEdicionCuerpoColumna : qint8 { Ninguno, BotonIzquierda, BotonDerecha, BotonOculto };
extern const VCTextosEnum _apszMOColumnaTiposMenuEdicionCuerpo;

// Both macros are input to the include below, so they must be set before it.
#define ZELT_KIND Columna
#define ZELT_DEF "catalogue/grids/columna.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoAnchoColumna(EMITipoAnchoColumna);
QString GetDescripcionTipoEditorCuerpoColumna(VCMapObjeto const *);
QString GetDescripcionTipoContenidoPieColumna(EMITipoContenidoPieColumna);
QString GetDescripcionTipoMenuEdicionCuerpoColumna(EMITipoMenuEdicionCuerpoColumna);
QHeaderView::ResizeMode GetResizeModeQtColumna(VCMapObjeto const *);
Qt::Alignment GetAlineamientoTextoCabecera(VCMapObjeto const *);
Qt::Alignment GetAlineamientoTextoCuerpo(VCMapObjeto const *);
Qt::Alignment GetAlineamientoTextoPie(VCMapObjeto const *);

bool TieneCondicionDeVisibleColumna(VCMapObjeto const *);
bool TieneCondicionEdicionCuerpoColumna(VCMapObjeto const *);
bool TieneFormulaPrefijoColumna(VCMapObjeto const *);
bool TieneFormulaSufijoColumna(VCMapObjeto const *);
bool TieneFormulaDecimalesColumna(VCMapObjeto const *);
bool TieneFormulaResultTablaApuntadaColumna(VCMapObjeto const *);
bool TieneFormulaContenidoInicialColumna(VCMapObjeto const *);

bool EsPieActivoColumnaRejilla(VCMapObjeto const *);
VCMapObjeto *GetMapCampoContenidoColumna(VCMapObjeto const *);     // field that the cells show, or null
VCMapObjeto *GetMapCampoIconoColumna(VCMapObjeto const *);
// The second argument is an optional output and defaults to null.
VCMapObjeto *GetCampoPunteroContenidoColumna(VCMapObjeto const *, VCIdentificadorPrimario * = nullptr);
EMITipoEditorColumna CalculaTipoEditorCuerpoColumna(VCMapObjeto const *);
EMITipoEditorColumna CalculaTipoEditorDefaultCuerpoColumna(VCMapObjeto const *);
// Unlike the other queries here, this one needs a non-const column.
int CalculaAnchoContenidoColumna(VCMapObjeto *);                   // pixels
