#pragma once
#include "catalogue/accesores.h"
#include "catalogue/forms/tipolayout.h"
#include <QFrame>
#include <QTabWidget>

class QIcon;

#define ZELT_TIPOS_CONTROL \
    Dibujo, CajaDeGrupo, TextoEstatico, NombreDeCampo, EdicionAlfabetica, Boton, BotonDeRadio, BotonDeCheck, \
    EdicionNumerica, Calendario, BarraDeProgreso, Deslizador, Dial, SeparadorDeFormularios, ComboBox, ListBox, \
    VistaDeDatos, CajaDeFormularios, CajaDeTexto, Pelicula, VisorHTML, ObjetoDibujo, Layout, Espaciador, \
    EdicionFechaHora, EdicionFecha, EdicionHora, CajaDeTextoEnriquecido, PilaDeFormularios, Reloj, Manometro, \
    Termometro, Rueda, ImagenSvg, BotonSvg, InterruptorSvg, SwitchSvg, RelojIndicadorSvg, MenuArbolado, \
    EdicionFormula, EdicionSendaDeFichero, EdicionSendaDeDirectorio, Splitter, DataCatcherEdit, TreeWidget, \
    AreaDeScroll
enum class EMITipoControl : qint8 { ZELT_TIPOS_CONTROL };
constexpr int NumeroTiposControl = [] { enum { ZELT_TIPOS_CONTROL, eTotal }; return int(eTotal); }();
extern const VCTextosEnum _apszMOControlTipos;

// What a button does.
enum class EMIComandosControl : qint8 {
    Aceptar, Cancelar, Eliminar, AltaDeMaestro, EdicionDeMaestro, LocalizarMaestro, Accion, Menu, EjecutarProceso,
    EjecutarManejadorDeEvento, MoverseAHermano, MostrarSubformularioModal, MostrarSubformularioPopup,
    AceptarControlado, CancelarControlado, EliminarControlado, Deshacer, DeshacerControlado, MoverFocoAlSiguiente,
    MoverFocoAlAnterior, AceptarSinCerrar, AltaEnTablaDeExtension, AltaControladaEnTablaDeExtension
};
extern const VCTextosEnum _apszMOControlComandos;
enum class EMITipoEspaciadorControl : qint8 { Fijo, Expandible };
extern const VCTextosEnum _apszMOControlTiposEspaciador;
enum class EMITipoMenuBotonControl : qint8 { Ninguno, BotonIzquierda, BotonDerecha, BotonOculto };
extern const VCTextosEnum _apszMOControlTiposMenuBoton;
enum class EMIModoCargaControl : qint8 { AlInicializar, AlMostrarLaPrimeraVez, SiempreQueSeMuestra };
extern const VCTextosEnum _apszMOControlModosCarga;
enum class EMITipoRedimensionEnLayoutControl : qint8 { PorDefecto, Fijo, Proporcional };
extern const VCTextosEnum _apszMOControlTiposRedimensionEnLayout;
enum class EMIBarraHerramientasControl : qint8 { Ninguna, Texto, Iconos, TextoEIconos };
extern const VCTextosEnum _apszMOControlBarrasHerramientas;
extern const VCTextosEnum _apszMOControlBordes;
extern const VCTextosEnum _apszMOControlBarrasScroll;

#define ZELT_KIND Control
#define ZELT_DEF "catalogue/forms/control.def"
#include "catalogue/filas.h"

// --- Types of control ---
enum EFlagsTipoControl { EditaCampoOrVariable = 0x1, ContieneSubformularios = 0x100 };
QString GetDescripcionTipoControl(EMITipoControl);
void GetMimeSourceIcosTipoControl(EMITipoControl, QString &);      // empty if not in the enumeration
int GetFlagsTipoControl(EMITipoControl);
int GetFlagsTipoControl(VCMapObjeto const *);
bool PuedeEditarCampoOrVariableControl(EMITipoControl);
bool PuedeEditarCampoOrVariableControl(VCMapObjeto const *);
bool ContieneSubformulariosControl(EMITipoControl);
bool ContieneSubformulariosControl(VCMapObjeto const *);
bool EsTipoContenedorFormulariosControl(EMITipoControl);
bool EsTipoContenedorFormulariosControl(VCMapObjeto const *);
bool EsLayoutControl(VCMapObjeto const *);                         // contains other controls in a layout
bool EsSvgExtControl(VCMapObjeto const *);                         // drawn with the images of an Svgcontrol

QString GetDescripcionComando(EMIComandosControl);
QString GetDescripcionTipoEspaciadorControl(EMITipoEspaciadorControl);
void GetMimeSourceIcosTipoEspaciadorControl(EMITipoEspaciadorControl, QString &);
QString GetDescripcionTipoMenuBotonControl(EMITipoMenuBotonControl);
QString GetDescripcionModoCargaControl(EMIModoCargaControl);

// --- Properties converted for widgets ---
int GetQtBordeControl(VCMapObjeto const *, QFrame::Shape &, QFrame::Shadow &);  // returns the line width
Qt::Alignment GetAlineamientoQtControl(VCMapObjeto const *);
Qt::Orientation GetOrientacionQtControl(VCMapObjeto const *);
Qt::ScrollBarPolicy GetBarrasScrollQtControl(VCMapObjeto const *);
bool EsSeleccionableTabControl(VCMapObjeto const *);
VCFormula const &GetFormulaContenidoControl(VCMapObjeto const *);
bool TieneFormulaPrefijoControl(VCMapObjeto const *);
bool TieneFormulaSufijoControl(VCMapObjeto const *);
bool TieneFormulaDecimalesControl(VCMapObjeto const *);
bool TieneFormulaResultTablaApuntadaControl(VCMapObjeto const *);
bool TieneFormulaContenidoInicialControl(VCMapObjeto const *);

// The meaning of the property "Opciones" depends on the type of control.
int GetInicioSemanaControl(VCMapObjeto const *);                   // calendar: 0 for Monday, 1 for Sunday
int GetPosicionTabsControl(VCMapObjeto const *);
QTabWidget::TabPosition GetPosicionTabsQtControl(VCMapObjeto const *);
int GetOpcionEditFechaControl(VCMapObjeto const *);
bool EsCalendarioOpcionEditFechaControl(VCMapObjeto const *);
int GetOrientacionSplitterControl(VCMapObjeto const *);
Qt::Orientation GetOrientacionSplitterQtControl(VCMapObjeto const *);
int GetTipoContenidoVisorHtmlControl(VCMapObjeto const *);         // 0 for a URL, 1 for HTML text

// --- Objects that a control refers to; null if they are missing ---
constexpr int NumeroObjetosControl = 10;
VCIdentificadorTotal const &GetIdObjetoControl(VCMapObjeto const *, int n);
bool SetIdObjetoControl(VCMapObjeto *, int n, VCIdentificadorTotal const &);
void GetIdObjetosControl(VCMapObjeto const *, QList<VCIdentificadorTotal> &);   // up to the first empty one
void SetIdObjetosControl(VCMapObjeto *, QList<VCIdentificadorTotal> const &);
VCMapObjeto *GetMapObjetoPVCFinalControl(VCMapObjeto const *);
VCMapObjeto *GetSvgcontrolControl(VCMapObjeto const *);
VCMapObjeto *GetMapObjetoComandoControl(VCMapObjeto const *);
VCMapObjeto *GetMapCampoComandoControl(VCMapObjeto const *);
VCMapObjeto *GetMapEventoComandoControl(VCMapObjeto const *);
VCMapObjeto *GetMapFichaExtensionControl(VCMapObjeto const *);
VCIdentificadorRef const &GetSvgControl(VCMapObjeto const *);
bool SetSvgControl(VCMapObjeto *, VCIdentificadorRef const &);
QByteArray GetImagenSvgControl(VCMapObjeto const *);
void GetImagenesSvgControl(VCMapObjeto const *, QList<VCMapObjeto const *> &);
VCImagen const *GetImagenDibujoControl(VCMapObjeto const *);
VCImagen const *GetImagenIconoControl(VCMapObjeto const *);
void GetIconoControl(VCMapObjeto const *, QIcon &);                // unchanged if the picture is missing

// --- The form and the table of a control ---
EMITipoLayout GetTipoLayoutFormularioControl(VCMapObjeto const *);
void GetIDTablaDelControl(VCMapObjeto const *, VCIdentificadorRef &);            // unchanged if there is no table
VCMapObjeto *GetMapTablaDelControl(VCMapObjeto const *);
VCMapObjeto *GetTablaFormularioControl(VCMapObjeto const *);
VCMapObjeto *GetCampoPunteroContenidoControl(VCMapObjeto const *, VCIdentificadorPrimario * = nullptr);

// --- Geometry and controls made from fields (control_geometria.cpp) ---
QRect GetRectControl(VCMapObjeto const *);
void SetRectControl(VCMapObjeto *, int x, int y, int nAncho, int nAlto);
void SetRectControl(VCMapObjeto *, QRect const &);
void GetSizeHintControl(VCMapObjeto const *, QSize &);             // unchanged if the type has no preferred size
QSize GetSizeHintContenidoControl(VCMapObjeto const *);
QSize GetSizeHintNombreControl(VCMapObjeto const *);               // (-1, -1) if it has no name
void GetInfoNumericoContenidoControl(VCMapObjeto const *, int &nDecimales, double &nMinimo, double &nMaximo);
QString GetNombreCampoControl(VCMapObjeto const *);
// Returns the formula for a field's label. For #CLIENTE.NAME it is #CLIENTE, so that the
// label shows the name of the pointer field.
VCFormula FormulaDeEtiqueta(VCFormula const &, VCMapObjeto const *pCampo);
// Creates a control for a field. nAncho: width of a label; -1: the width of its text.
// pAncho and pAlto receive the control's size.
VCMapObjeto *NewMapControlDeCampo(VCMapObjeto *pFormulario, EMITipoControl, VCMapObjeto const *pCampo,
                                  QByteArray const &baFormula, int x, int y, int nAncho,
                                  int *pAncho = nullptr, int *pAlto = nullptr);
