#pragma once
#include "catalogue/accesores.h"

class QIcon;
class QKeySequence;

// What the entry of a menu or toolbar runs.
enum class EMIComandoAction : qint8 {
    DispararObjetos, FichaFormularioDeAlta, FichaFormularioDeModificacion, FichaFormularioDeBaja, FichaFundirFicha,
    FichaAltaDeMaestro, FichaEdicionDeMaestro, FichaLocalizarMaestro, ListaFiltrar, ListaRebuscar,
    ListaModificarCampo, ListaModificarCampoCondicionado, ListaMultipartir, ListaPartir, ListaReordenar,
    ListaInvertir, ListaGenerarConSeleccionados, ListaQuitarSeleccionado, ListaCamposDuplicados, ListaCombinar,
    NaveganteNavegarAPluralesDeUno, NaveganteNavegarAPluralesDeTodos, NaveganteNavegarAMaestros, ArchivoMultitarea,
    ArchivoSalir, EditarCortar, EditarCopiar, EditarPegar, VentanaCerrar, VentanaCerrarTodas, VentanaCascada,
    VentanaMosaico, VentanaPanelAnterior, VentanaPanelSiguiente, VerPantallaCompleta, Ayuda, AyudaAcercaDe,
    DispararSenal, ArchivoCacheDeFichas, PaginaWeb, EjecutarProceso2Plano, ListaGenerarVista,
    ArchivoModificarContrasena, ArchivoConfigurarImpresorasLogicas, PaginaWebConInspector, MensajesYAlertas,
    VentanaPestanas = 48, VentanaMdi, VentanaSdi          // of ready-made menus: no action has them
};
extern const VCTextosEnum _apszMOActionComandos;

#define ZELT_KIND Action
#define ZELT_DEF "catalogue/frames/action.def"
#include "catalogue/filas.h"

EMIOrigenDeDatos GetOrigenAction(VCMapObjeto const *, VCIdentificadorRef &tabla);  // none without a table
bool SetOrigenAction(VCMapObjeto *, EMIOrigenDeDatos);
QString GetDescripcionOrigenAction(VCMapObjeto const *);
QString GetDescripcionComandoAction(EMIComandoAction);
QString GetDescripcionComandoAction(VCMapObjeto const *);

// In the current language.
QString GetTextoDeEstadoAction(VCMapObjeto const *);
QString GetTextoDeTooltipAction(VCMapObjeto const *);
QString GetTextoDeAyudaAction(VCMapObjeto const *);
QString GetTextoDeIconoAction(VCMapObjeto const *);

void GetIconoAction(VCMapObjeto const *, QIcon &);                     // untouched when the picture is missing
VCImagen const *GetImagenIconoAction(VCMapObjeto const *);             // null when it is
bool TieneTeclaAceleradoraAction(VCMapObjeto const *);
QKeySequence GetKeySequenceQtAction(VCMapObjeto const *);

VCMapObjeto *GetMapCampoComandoAction(VCMapObjeto const *);            // of the action's table; null when it is missing

// The objects that are triggered one after another, each with what the one before it gives.
constexpr int NumeroObjetosAction = 16;
VCIdentificadorTotal const &GetIdObjetoAction(VCMapObjeto const *, int n);
bool SetIdObjetoAction(VCMapObjeto *, int n, VCIdentificadorTotal const &);
void GetIdObjetosAction(VCMapObjeto const *, QList<VCIdentificadorTotal> &);       // up to the first empty one
void SetIdObjetosAction(VCMapObjeto *, QList<VCIdentificadorTotal> const &);
