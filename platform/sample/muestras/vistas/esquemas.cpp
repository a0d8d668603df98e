// A schema (esquema: a diagram of tables) for navigating between lists of the workshop;
// and the image editor with a client's photo.
#include "catalogue/graphics/esquema.h"
#include "catalogue/graphics/esquemaitem.h"
#include "catalogue/graphics/svg.h"
#include "muestras/muestra.h"

// Sets what the items of a schema share. The tables get the highest Z here (1e8), then the title
// (1e6), the printer (1) and, at 0, the wheel and the arrow; a new item is ranked among them by
// its dZ.
static VCMapObjeto *ItemDeEsquema(VCMapObjeto *pEsquema, EMITipoEsquemaItem eTipo, char const *pszID, QPointF const &lugar, double dZ,
                                  char const *pszNombre = "")
{
    VCMapObjeto *pItem = Nuevo(pEsquema, EMITipoMapObjeto::EsquemaItem, pszID, pszNombre);
    SetTipoEsquemaItem(pItem, eTipo);
    SetPointEsquemaItem(pItem, lugar);
    SetZEsquemaItem(pItem, dZ);
    SetColorFuenteEsquemaItem(pItem, QColor(0x1f, 0x29, 0x33));
    return pItem;
}

// The table's ID doubles as the ID of its item, so a table can have one node in a schema. The
// table and the grid are looked up here and must have been made; De stops the program if the grid
// is missing. With a null grid, as for FISCALES, the node is tied to its table alone.
static void NodoDeEsquema(VCMapObjeto *pEsquema, char const *pszTabla, QPointF const &lugar, char const *pszRejilla)
{
    VCMapObjeto *pNodo = ItemDeEsquema(pEsquema, EMITipoEsquemaItem::Tabla, pszTabla, lugar, 1e8);
    SetTablaEsquemaItem(pNodo, Tabla(pszTabla)->GetFullID());
    SetColorFondoEsquemaItem(pNodo, QColor(0xe8, 0xf0, 0xfd));
    SetColorLineaEsquemaItem(pNodo, QColor(0x2f, 0x6f, 0xde));
    if (pszRejilla)
        SetIDObjetoPVCEsquemaItem(pNodo, IdTotal(De(EMITipoMapObjeto::Rejilla, pszRejilla)));
}

static void CreaEsquemaTaller(VCMapCaja *pCaja)
{
    using I = EMITipoEsquemaItem;
    VCMapObjeto *pEsquema = Nuevo(pCaja, EMITipoMapObjeto::Esquema, "ESQ_TALLER", "El taller|The workshop");
    SetSizeEsquema(pEsquema, {640, 380});
    SetColorFondoEsquema(pEsquema, QColor(Qt::white));
    // The points make three columns, near x = 110, 330 and 550, and two rows, at y = 130 and 300,
    // within the 640 by 380 of the schema.
    NodoDeEsquema(pEsquema, "CLIENTES", {110, 130}, "ESL_CLIENTES");
    NodoDeEsquema(pEsquema, "FISCALES", {110, 300}, nullptr);
    NodoDeEsquema(pEsquema, "VEHICULOS", {320, 300}, "ESL_VEHICULOS");
    NodoDeEsquema(pEsquema, "ORDENES", {340, 130}, "ESL_ORDENES");
    NodoDeEsquema(pEsquema, "LINEAS", {550, 130}, "ESL_LINEAS");
    NodoDeEsquema(pEsquema, "ARTICULOS", {550, 300}, "REJ_ARTICULOS");
    VCMapObjeto *pTitulo = ItemDeEsquema(pEsquema, I::Texto, "TITULO", {84, 30}, 1e6, "Del cliente al artículo|From customer to part");
    SetFuenteEsquemaItem(pTitulo, QFont("Inter", 15, QFont::Bold));

    VCMapObjeto *pRueda = Nuevo(pCaja, EMITipoMapObjeto::Svg, "SVG_RUEDA", "Rueda|Wheel");
    SetImagenSvg(pRueda, R"(<svg xmlns="http://www.w3.org/2000/svg" width="36" height="36">
<circle cx="18" cy="18" r="14" fill="#e4e7eb" stroke="#1f2933" stroke-width="7"/><circle cx="18" cy="18" r="4" fill="#2f6fde"/></svg>)");
    SetSvgEsquemaItem(ItemDeEsquema(pEsquema, I::ImagenSvg, "RUEDA", {40, 28}, 0), pRueda->GetFullID());
    SetDibujoEsquemaItem(ItemDeEsquema(pEsquema, I::Dibujo, "IMPRESORA", {580, 30}, 1), Icono(pCaja, "tg_imprimir")->GetFullID());

    // The process goes from a list of LINEAS to one of ARTICULOS: it loads the article of each
    // line and adds it to the output. Both tables are nodes of this schema. The arrow is given the
    // process, and no place of its own beyond the default point (0, 0).
    VCMapObjeto *pProceso = Proceso(pCaja, "ARTICULOS_DE_LINEAS", "Artículos vendidos|Parts sold", EMIOrigenDeDatos::Lista, "LINEAS");
    Escribe(ConDestino(pProceso, EMIOrigenDeDatos::Lista, "ARTICULOS"), "CargarMaestros | ARTICULOS\n  AddListaSalida");
    VCMapObjeto *pFlecha = ItemDeEsquema(pEsquema, I::Proceso, "VENDIDOS", {}, 0);
    SetProcesoEsquemaItem(pFlecha, pProceso->GetFullID());
    SetColorLineaEsquemaItem(pFlecha, QColor(32, 128, 32));
}

static void CreaEsquemas(VCMuestrario &m)
{
    VCMapCaja *pCaja = m.pAplicacion;
    CreaEsquemaTaller(pCaja);
    VCMapObjeto *pNavegar = Accion(pCaja, "NAVEGAR_ESQUEMA", "Navegar desde la lista, o por un esquema|Navigate from the list, or by a schema",
                                   EMIComandoAction::NaveganteNavegarAPluralesDeTodos);
    m.Entrada("Vistas|Views", pNavegar);
    // No table is given, so the process loads its own list, the customer with ID 10. The loop is
    // the read and write kind because the editor changes the record's FOTO.
    VCMapObjeto *pRetoca = Proceso(pCaja, "RETOCA_FOTO", "Retocar la foto|Retouch the photo");
    Escribe(pRetoca, R"(CargarLista | CLIENTES | ID | 10
  RecorrerListaLecturaEscritura
    EditorDibujos | FOTO | #NAME)");
    m.Entrada("Vistas|Views", "VER_RETOCA_FOTO", "Editor de dibujos: la foto de un cliente|Image editor: a customer's photo", {pRetoca});
}

// Handing CreaEsquemas to this static object is what makes it reachable: nothing else here calls
// it.
static const VCMuestra muestraEsquemas("esquemas", CreaEsquemas, {}, {"encadenadas"});
