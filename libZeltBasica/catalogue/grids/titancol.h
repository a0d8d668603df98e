#pragma once
#include "catalogue/accesores.h"

class QIcon;

enum class EMIEditorTitalCol : qint8 {
    Ninguno, Auto, String, Memo, ComboBoxBlob, Numeric, CheckBox, ComboBox, Tabla, DateTime, Time, Date, Picture,
    ComboBoxPicture, Manometro, Reloj, BarraDeProgreso, Slider, VistaDeDatos
};
extern const VCTextosEnum _apszMOTitanColEditores;
enum class EMISummaryTypeTitalCol : qint8 { Ninguno, Suma, Menor, Mayor, NumeroFichas, Porcentaje };
extern const VCTextosEnum _apszMOTitanColSummaryTypes;
enum class EMIFixedKindTitalCol : qint8 { No, Izquierda, Derecha };
extern const VCTextosEnum _apszMOTitanColFixedKinds;
extern const VCTextosEnum _apszMOTitanColIconApperance;
// The events that open a cell's editor, as a set of flags. Text n describes flag n of _anTitanGridEditorFocusPolicy.
extern const VCTextosEnum _apszMOTitanColEditorFocusPolicy;
extern const int _anTitanGridEditorFocusPolicy[12];

#define ZELT_KIND TitanCol
#define ZELT_DEF "catalogue/grids/titancol.def"
#include "catalogue/filas.h"

QString GetDescripcionEditorTitanCol(EMIEditorTitalCol);
QString GetDescripcionSummaryTypeTitanCol(EMISummaryTypeTitalCol);
QString GetDescripcionFixedKindTitanCol(EMIFixedKindTitalCol);
QString GetDescripcionIconApperance(int);
Qt::Alignment GetAlineamientoTextoTitanCol(VCMapObjeto const *);
void GetIconoHeaderTitanCol(VCMapObjeto const *, QIcon &);         // unchanged if the picture is missing
VCImagen const *GetImagenHeaderTitanCol(VCMapObjeto const *);      // null if the picture is missing
VCMapObjeto *GetCampoPunteroContenidoTitanCol(VCMapObjeto const *, VCIdentificadorPrimario * = nullptr);
VCMapObjeto *GetMapParentBandTitanCol(VCMapObjeto const *);

// The objects for a cell's data view. They run in order, each on the result of the one before.
constexpr int NumeroObjetosTitanCol = 10;
VCIdentificadorTotal const &GetIdObjetoTitanCol(VCMapObjeto const *, int n);
bool SetIdObjetoTitanCol(VCMapObjeto *, int n, VCIdentificadorTotal const &);
void GetIdObjetosTitanCol(VCMapObjeto const *, QList<VCIdentificadorTotal> &);   // up to the first empty one
void SetIdObjetosTitanCol(VCMapObjeto *, QList<VCIdentificadorTotal> const &);
VCMapObjeto *GetMapObjetoPVCFinalTitanCol(VCMapObjeto const *);
