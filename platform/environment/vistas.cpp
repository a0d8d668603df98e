// The editors for each kind of object. The first row that fits is used. Objects without a row have only the property grid.
#include "design/report/vcmapinformeeditview.h"
#include "design/views/vcmapformularioeditview.h"
#include "editviews/base/vcmapobjetoeditview.h"
#include "editviews/chart/vcmapcharteditview.h"
#include "editviews/image/vcmapdibujoeditview.h"
#include "editviews/data/vcmapbusquedaeditview.h"
#include "editviews/image/vcmapsvgeditview.h"
#include "editviews/menus/vcmaplanzadoresactioneditview.h"
#include "editviews/data/vcmaptuboeditview.h"
#include "editviews/grid/vcmaprejillaeditview.h"
#include "editviews/titangrid/vcmaptitangrideditview.h"
#include "editviews/processes/vcmapinstruccioneseditview.h"
#include "editviews/tables/vcmaptablaeditview.h"
#include "editviews/tables/vcmaptablaestaticaeditview.h"
#include "frame/vcventanaentorno.h"
#include "scripts/editoresscript.h"
#include "wizards/asistentetabla.h"

// Gives the view classes a common function type, so that a row of the table can hold a plain
// function pointer. A class used here needs a constructor that takes the object, a parent and
// window flags.
template <typename Vista>
static QWidget *NuevaVista(VCMapObjeto *pObjeto, VCVentanaEntorno &ventana)
{
    // Qt::Widget sets no window flag, so the view is a child inside the window and not a window of
    // its own. The window is its parent and deletes it at the latest when it is itself destroyed.
    return new Vista(pObjeto, &ventana, Qt::Widget);
}

// False for a process in JavaScript, which has a file instead.
static bool AdmiteInstrucciones(VCMapObjeto const *pProceso)
{
    // Goes by whether the process accepts instructions as children, not by its language, so it
    // stays in step with what the instruction editor can add.
    return pProceso->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Instruccion);
}

// Each row holds a type, a function that creates the editor and, in some rows, a test that the
// object must pass. A new kind of object needs a row here to get an editor.
std::vector<VCFilaVista> GetFilasVistas()
{
    // Order matters for a type with more than one row. EventoSlot has two: the first takes
    // JavaScript handlers, and the later one, without a test, takes the rest; the other way round,
    // the script editor would never be reached. Proceso has a single row with a test, so a process
    // that fails it finds no other row and has only the property grid.
    return {
        {EMITipoMapObjeto::EventoSlot, NuevoEditorDeManejador, EsManejadorJavaScript},
        {EMITipoMapObjeto::Dibujo, NuevaVista<VCMapDibujoEditView>},
        {EMITipoMapObjeto::Esquema, NuevoEditorDeEsquema},
        {EMITipoMapObjeto::Formulario, NuevaVista<VCMapFormularioEditView>},
        {EMITipoMapObjeto::Informe, NuevaVista<VCMapInformeEditView>},
        {EMITipoMapObjeto::Busqueda, NuevaVista<VCMapBusquedaEditView>},
        {EMITipoMapObjeto::Chart, NuevaVista<VCMapChartEditView>},
        {EMITipoMapObjeto::Menu, NuevaVista<VCMapLanzadoresActionEditView>},
        {EMITipoMapObjeto::Toolbar, NuevaVista<VCMapLanzadoresActionEditView>},
        {EMITipoMapObjeto::TuboFicha, NuevaVista<VCMapTuboEditView>},
        {EMITipoMapObjeto::TuboLista, NuevaVista<VCMapTuboEditView>},
        {EMITipoMapObjeto::Svg, NuevaVista<VCMapSvgEditView>},
        {EMITipoMapObjeto::Rejilla, NuevaVista<VCMapRejillaEditView>},
        {EMITipoMapObjeto::TitanGrid, NuevaVista<VCMapTitanGridEditView>},
        {EMITipoMapObjeto::EventoSlot, NuevaVista<VCMapInstruccionesEditView>},
        {EMITipoMapObjeto::Proceso, NuevaVista<VCMapInstruccionesEditView>, AdmiteInstrucciones},
        {EMITipoMapObjeto::Funcion, NuevaVista<VCMapInstruccionesEditView>},
        {EMITipoMapObjeto::Demonio, NuevaVista<VCMapInstruccionesEditView>},
        {EMITipoMapObjeto::Trigger, NuevaVista<VCMapInstruccionesEditView>},
        {EMITipoMapObjeto::Intercomunicador, NuevaVista<VCMapInstruccionesEditView>},
        {EMITipoMapObjeto::Tabla, NuevaVista<VCMapTablaEditView>},
        {EMITipoMapObjeto::TablaEstatica, NuevaVista<VCMapTablaEstaticaEditView>},
    };
}
