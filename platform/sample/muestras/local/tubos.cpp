// Pipes (tubos): one makes the lines of a new purchase from a list of articles, the other one a contact from a client.
#include "catalogue/data/tuboficha.h"
#include "catalogue/data/tubolista.h"
#include "muestras/muestra.h"

// Makes a form with a single field and the accept and cancel buttons. The three forms of the pipes
// come from here; the callers store the full ID of the result in a property of their pipe.
static VCMapObjeto *FormularioDeTubo(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre, EMITipoControl eControl,
                                     char const *pszCampo)
{
    VCMapObjeto *pFormulario = Formulario(pCaja, pszTabla, pszID, pszNombre);
    Filas filas(pFormulario, 420, 84);
    filas.Campo(eControl, pszCampo);
    filas.AceptarYCancelar();
    return pFormulario;
}

// The tables and their links come first, because the pipe, its forms and the grid below refer to
// them by ID.
static void CreaTuboDeCompra(VCMuestrario &m)
{
    VCMapObjeto *pCompras = Maestra(m.pDatos, "COMPRAS", "Compra|Purchase", "Compras|Purchases");
    VCMapObjeto *pLineas = NuevaTabla(m.pDatos, "LIN_COMPRA", "Línea de compra|Purchase line", "Líneas de compra|Purchase lines",
                                      EMITipoTabla::Historico);
    CrearEnlace(pCompras, pLineas, true);
    CrearEnlace(Tabla("ARTICULOS"), pLineas, false);
    Campo(pLineas, EMITipoCampo::Numerico, "CANTIDAD", "Cantidad|Quantity", 3);
    CampoImporte(pLineas, "COSTE", "Coste|Cost");

    char const *const pszNombre = "Comprar todos los artículos|Buy all parts";
    // Each pair is a field of the new line and the formula that fills it from the article: a
    // PRECIO of 30 gives a COSTE of 15. CANTIDAD has no pair, because the form F_CUANTOS asks for
    // it.
    VCMapObjeto *pTubo = Tubo(m.pAplicacion, EMITipoMapObjeto::TuboLista, "A_COMPRA", pszNombre, "ARTICULOS", "LIN_COMPRA",
                              {{"ARTICULOS", "#ID"}, {"COSTE", "#PRECIO / 2"}});
    // The lines need a purchase to belong to. These properties have the pipe add one, name the
    // field COMPRAS as the link to it, and give the form that asks for its name.
    pTubo->SetDataPropiedad(FilaTuboLista::AltaDeMaestroEnDestino, true);
    pTubo->SetDataPropiedad(FilaTuboLista::CampoEnlazadoATablaMaestraEnDestino, Id("COMPRAS"));
    pTubo->SetDataPropiedad(FilaTuboLista::FormularioDeLaTablaMaestra, FormularioDeTubo(m.pAplicacion, "COMPRAS", "F_COMPRA", "Nueva compra|New purchase",
                                                EMITipoControl::EdicionAlfabetica, "#NAME")->GetFullID());
    // This form is on the line's table, not on the purchase's, so the quantity typed in it is for
    // the lines.
    pTubo->SetDataPropiedad(FilaTuboLista::FormularioDePeticionDeDatos, FormularioDeTubo(m.pAplicacion, "LIN_COMPRA", "F_CUANTOS", "De cada artículo|Of each part",
                                                EMITipoControl::EdicionNumerica, "#CANTIDAD")->GetFullID());

    VCMapObjeto *pRejilla = Rejilla(m.pAplicacion, "LIN_COMPRA", "REJ_LIN_COMPRA", "Líneas de compra|Purchase lines");
    Columna(pRejilla, "#COMPRAS.NAME", "Compra|Purchase", 160);
    Estira(Columna(pRejilla, "#ARTICULOS.NAME", "Artículo|Part", 230));
    Columna(pRejilla, "#CANTIDAD", "Cantidad|Quantity", 100, true);
    SumaEnPie(Columna(pRejilla, "#COSTE", "Coste|Cost", 100, true));
    // The order of the list is the path of the data: the search finds the articles, the pipe turns
    // them into purchase lines, and the grid shows those lines.
    m.Entrada("Tubos|Pipes", "COMPRA_TODO", pszNombre, {De(EMITipoMapObjeto::Busqueda, "BUS_ARTICULOS"), pTubo, pRejilla});
}

// Unlike the purchase pipe, this one is not put in the menu entry. It works on a single record, so
// a process finds the customer and runs the pipe by its ID.
static void CreaTuboDeContacto(VCMuestrario &m)
{
    CampoObjeto(Maestra(m.pDatos, "CONTACTOS", "Contacto|Contact", "Contactos|Contacts"), EMITipoCampoObjeto::Dibujo, "FOTO", "Foto|Photo");
    char const *const pszNombre = "El primer cliente como contacto|The first customer as a contact";
    // Both fields are copied under the same name, so CONTACTOS needs a FOTO of its own, which is
    // added above.
    VCMapObjeto *pTubo = Tubo(m.pAplicacion, EMITipoMapObjeto::TuboFicha, "A_CONTACTO", pszNombre, "CLIENTES", "CONTACTOS",
                              {{"NAME", "#NAME"}, {"FOTO", "#FOTO"}});
    pTubo->SetDataPropiedad(FilaTuboFicha::FormularioDestino, FormularioDeTubo(m.pAplicacion, "CONTACTOS", "F_CONTACTO", "Nuevo contacto|New contact",
                                                EMITipoControl::EdicionAlfabetica, "#NAME")->GetFullID());
    VCMapObjeto *pProceso = Proceso(m.pAplicacion, "CREA_CONTACTO", pszNombre);
    // Loads by the ID index with the key 1, so the list holds that customer or nothing; if it is
    // empty, neither the pipe nor the message runs. The message is nested under the pipe's
    // command, not directly under the loop.
    Escribe(pProceso, R"(
        CargarLista | CLIENTES | ID | 1
            RecorrerListaSoloLectura
                EjecutarTuboFicha | A_CONTACTO
                    Mensaje | )" + Bilingue("Contacto |Contact ") + R"( + #ID + ": " + #NAME)");
    m.Entrada("Tubos|Pipes", "VER_CREA_CONTACTO", pszNombre, {pProceso});
}

static void CreaTubos(VCMuestrario &m)
{
    CreaTuboDeCompra(m);
    CreaTuboDeContacto(m);
}

static const VCMuestra muestraTubos("tubos", CreaTubos);
