#pragma once
#include "catalogue/accesores.h"

class QIcon;
class QKeySequence;

// The command of an action, which runs when the user selects the action in a menu or toolbar.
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
    VentanaPestanas = 48, VentanaMdi, VentanaSdi          // only for standard menus, not for actions
};
extern const VCTextosEnum _apszMOActionComandos;

#define ZELT_KIND Action
#define ZELT_DEF "catalogue/frames/action.def"
#include "catalogue/filas.h"

EMIOrigenDeDatos GetOrigenAction(VCMapObjeto const *, VCIdentificadorRef &tabla);  // Ninguno: no table, or not loaded
bool SetOrigenAction(VCMapObjeto *, EMIOrigenDeDatos);
QString GetDescripcionOrigenAction(VCMapObjeto const *);
QString GetDescripcionComandoAction(EMIComandoAction);
QString GetDescripcionComandoAction(VCMapObjeto const *);

// Return the text in the current language.
QString GetTextoDeEstadoAction(VCMapObjeto const *);
QString GetTextoDeTooltipAction(VCMapObjeto const *);
QString GetTextoDeAyudaAction(VCMapObjeto const *);
QString GetTextoDeIconoAction(VCMapObjeto const *);

void GetIconoAction(VCMapObjeto const *, QIcon &);                     // unchanged if the picture is missing
VCImagen const *GetImagenIconoAction(VCMapObjeto const *);             // null if the picture is missing
bool TieneTeclaAceleradoraAction(VCMapObjeto const *);
QKeySequence GetKeySequenceQtAction(VCMapObjeto const *);

VCMapObjeto *GetMapCampoComandoAction(VCMapObjeto const *);            // a field of the action's table; null if it is missing

// The objects that the action runs in order. Each one works on the result of the one before.
constexpr int NumeroObjetosAction = 16;
VCIdentificadorTotal const &GetIdObjetoAction(VCMapObjeto const *, int n);
bool SetIdObjetoAction(VCMapObjeto *, int n, VCIdentificadorTotal const &);
void GetIdObjetosAction(VCMapObjeto const *, QList<VCIdentificadorTotal> &);       // up to the first empty one
void SetIdObjetosAction(VCMapObjeto *, QList<VCIdentificadorTotal> const &);
