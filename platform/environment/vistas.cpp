// What opens each kind of object. The first row that fits holds; an object without one has the property grid alone.
#include "editviews/base/vcmapobjetoeditview.h"
#include "editviews/chart/vcmapcharteditview.h"
#include "editviews/otros/vcmapsvgeditview.h"
#include "editviews/otros/vcmaplanzadoresactioneditview.h"
#include "editviews/otros/vcmaptuboeditview.h"
#include "editviews/rejilla/vcmaprejillaeditview.h"
#include "editviews/titangrid/vcmaptitangrideditview.h"
#include "frame/vcventanaentorno.h"
#include "scripts/editoresscript.h"

template <typename Vista>
static QWidget *NuevaVista(VCMapObjeto *pObjeto, VCVentanaEntorno &ventana)
{
    return new Vista(pObjeto, &ventana, Qt::Widget);
}

std::vector<VCFilaVista> GetFilasVistas()
{
    return {
        {EMITipoMapObjeto::EventoSlot, NuevoEditorDeManejador, EsManejadorJavaScript},
        // {EMITipoMapObjeto::Tabla, NuevaVista<VCMapTablaEditView>},
        {EMITipoMapObjeto::Chart, NuevaVista<VCMapChartEditView>},
        {EMITipoMapObjeto::Menu, NuevaVista<VCMapLanzadoresActionEditView>},
        {EMITipoMapObjeto::Toolbar, NuevaVista<VCMapLanzadoresActionEditView>},
        {EMITipoMapObjeto::TuboFicha, NuevaVista<VCMapTuboEditView>},
        {EMITipoMapObjeto::TuboLista, NuevaVista<VCMapTuboEditView>},
        {EMITipoMapObjeto::Svg, NuevaVista<VCMapSvgEditView>},
        {EMITipoMapObjeto::Rejilla, NuevaVista<VCMapRejillaEditView>},
        {EMITipoMapObjeto::TitanGrid, NuevaVista<VCMapTitanGridEditView>},
    };
}
