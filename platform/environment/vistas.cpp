// What opens each kind of object. The first row that fits holds; an object without one has the property grid alone.
#include "design/informe/vcmapinformeeditview.h"
#include "design/vistas/vcmapformularioeditview.h"
#include "editviews/base/vcmapobjetoeditview.h"
#include "editviews/chart/vcmapcharteditview.h"
#include "editviews/imagen/vcmapdibujoeditview.h"
#include "editviews/otros/vcmapbusquedaeditview.h"
#include "editviews/otros/vcmapsvgeditview.h"
#include "editviews/otros/vcmaplanzadoresactioneditview.h"
#include "editviews/otros/vcmaptuboeditview.h"
#include "editviews/rejilla/vcmaprejillaeditview.h"
#include "editviews/titangrid/vcmaptitangrideditview.h"
#include "editviews/procesos/vcmapinstruccioneseditview.h"
#include "editviews/tablas/vcmaptablaeditview.h"
#include "editviews/tablas/vcmaptablaestaticaeditview.h"
#include "frame/vcventanaentorno.h"
#include "scripts/editoresscript.h"
#include "wizards/asistentetabla.h"

template <typename Vista>
static QWidget *NuevaVista(VCMapObjeto *pObjeto, VCVentanaEntorno &ventana)
{
    return new Vista(pObjeto, &ventana, Qt::Widget);
}

// A process in JavaScript has a file of the bank instead.
static bool AdmiteInstrucciones(VCMapObjeto const *pProceso)
{
    return pProceso->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Instruccion);
}

std::vector<VCFilaVista> GetFilasVistas()
{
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
