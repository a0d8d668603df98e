// A process that adds up the sales of each article in a table in memory. The articles themselves are on the server.
#include "muestras/muestra.h"

// Defines a table that resides in memory, a process that fills it with the units and amounts sold
// per article, and a grid that shows the result. The process empties the table first, so running
// it again doesn't count the sales twice. The menu entry chains the process and the grid, and the
// process's output list is what the grid displays.
static void CreaVentasEnMemoria(VCMuestrario &m)
{
    char const *const pszNombre = "Ventas por artículo|Sales by part";
    VCMapObjeto *pVentas = NuevaTabla(m.pDatos, "VENTAS_ARTICULO", "Ventas|Sales", pszNombre, EMITipoTabla::Historico);
    pVentas->SetDataPropiedad(FilaTabla::ResideEn, qint8(EMIResidenciaTabla::Memoria));
    // The link gives the table its ARTICULOS field, by which the process finds the record of an
    // article and the grid gets its name.
    CrearEnlace(Tabla("ARTICULOS"), pVentas, false);
    Campo(pVentas, EMITipoCampo::Numerico, "UNIDADES", "Unidades|Units", 3);
    CampoImporte(pVentas, "VENDIDO", "Vendido|Sold", 4);
    // Accepts repeated values because two articles can have sold the same amount.
    Indice(pVentas, EMITipoIndice::AceptaRepetidas, {"VENDIDO"});

    VCMapObjeto *pResume = ConDestino(Proceso(m.pAplicacion, "RESUME_VENTAS", pszNombre), EMIOrigenDeDatos::Lista, "VENTAS_ARTICULO");
    // They hold the values of the current line, because inside the nested list the same field
    // names refer to the record of VENTAS_ARTICULO.
    for (char const *pszVariable : {"ARTICULO", "CUANTAS", "CUANTO"})
        Variable(pResume, pszVariable, EMITipoVariable::Numerico, 2);
    // The table is searched twice per line: the first search creates the record if there is none,
    // the second adds to it. Two lines of one article with 2 and 3 units thus create one record,
    // which goes to 2 and then to 5. The final list is loaded by amount and inverted, so the best
    // seller comes first.
    Escribe(pResume, R"(
        CargarLista | VENTAS_ARTICULO | VENDIDO
            RecorrerListaEliminandoFichas
        CargarLista | LINEAS | ARTICULOS
            RecorrerListaSoloLectura
                SetVariableLocal | ARTICULO | #ARTICULOS
                SetVariableLocal | CUANTAS | #CANTIDAD
                SetVariableLocal | CUANTO | #IMPORTE
                CargarLista | VENTAS_ARTICULO | ARTICULOS | ARTICULO
                    If | sysListSize = 0
                        CrearNuevaFichaMemoria | ventas | VENTAS_ARTICULO
                            ModificarCampo | ARTICULOS | ARTICULO
                        AltaFicha | ventas
                CargarLista | VENTAS_ARTICULO | ARTICULOS | ARTICULO
                    RecorrerListaLecturaEscritura
                        ModificarCampo | UNIDADES | #UNIDADES + CUANTAS
                        ModificarCampo | VENDIDO | #VENDIDO + CUANTO
        CargarLista | VENTAS_ARTICULO | VENDIDO
            InvertirLista
            AddListaSalida)");

    VCMapObjeto *pRejilla = Rejilla(m.pAplicacion, "VENTAS_ARTICULO", "REJ_VENTAS_ARTICULO", pszNombre);
    Estira(Columna(pRejilla, "#ARTICULOS.NAME", "Artículo|Part", 230));
    Columna(pRejilla, "#UNIDADES", "Unidades|Units", 100, true);
    SumaEnPie(Columna(pRejilla, "#VENDIDO", "Vendido|Sold", 120, true));
    m.Entrada("Memoria|Memory", "VER_VENTAS_ARTICULO", pszNombre, {pResume, pRejilla});
    m.Entrada("Memoria|Memory", Accion(m.pAplicacion, "VER_CACHES", "Caché de fichas|Record caches", EMIComandoAction::ArchivoCacheDeFichas));
}

static const VCMuestra muestraEnMemoria("enmemoria", CreaVentasEnMemoria);
