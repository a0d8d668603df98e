// Work that the server does: searching a complex index, running a process, adding up a
// column of a grid, rebuilding a table.
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "muestras/muestra.h"

// Three independent pieces that CreaEnServidor puts together: a search through a word index, a
// total of the order lines calculated in two ways, and a process that rebuilds CLIENTES. Each
// piece creates its objects and then adds a menu entry for them. They work on the tables CLIENTES,
// ORDENES and LINEAS, which have to exist beforehand.
static void CreaOrdenesDeGarcia(VCMuestrario &m)
{
    // Indexes orders by the words of a field in the linked customer, so orders can be found by
    // customer name. The index belongs to the data box and the search to the application box; the
    // full ID connects them.
    VCMapObjeto *pIndice = IndiceComplejo(m.pDatos, "ORDENES", "PALABRAS_CLIENTE", EMITipoIndice::Palabras, {"#CLIENTES.NAME"});
    VCMapObjeto *pBusqueda = DeTabla(m.pAplicacion, EMITipoMapObjeto::Busqueda, "ORDENES", "BUS_GARCIA",
                                     "Órdenes de los García|The Garcías' orders");
    VCMapObjeto *pComponente = pBusqueda->NewObjeto(EMITipoMapObjeto::ComponenteBusqueda);
    pComponente->SetDataPropiedad(FilaComponenteBusqueda::GrupoIndices, static_cast<signed char>(EMIComplejidadIndice::Complejo));
    pComponente->SetDataPropiedad(FilaComponenteBusqueda::IndiceComplejo, pIndice->GetFullID());
    VCListaFormulas palabras;
    // The inner quotes make this a text constant in the formula language; without them GARCIA
    // would be read as a name.
    palabras.append(Formula("\"GARCIA\""));
    pComponente->SetDataPropiedad(FilaComponenteBusqueda::LimiteInicial, palabras);
    m.Entrada("Servidor|Server", "VER_GARCIA", "Órdenes de los García|The Garcías' orders",
              {pBusqueda, De(EMITipoMapObjeto::Rejilla, "REJ_ORDENES")});
}

static void CreaImporteDeLineas(VCMuestrario &m)
{
    // Adds up #IMPORTE over the lines and leaves the result in its own variable SUMA, where the
    // caller picks it up.
    VCMapObjeto *pSuma = Proceso(m.pAplicacion, "SUMA_LINEAS", "Suma de las líneas|Sum of the lines");
    Variable(pSuma, "SUMA", EMITipoVariable::Numerico, 2);
    Escribe(pSuma, R"(
        SetVariableLocal | SUMA | 0
        CargarLista | LINEAS | ORDENES
            RecorrerListaSoloLectura
                SetVariableLocal | SUMA | SUMA + #IMPORTE
        SetDatoRetornoProceso | SUMA)");
    // Starts SUMA_LINEAS through a handle and copies SUMA from it into the variable of the same
    // name here. The copy has to follow DispararObjeto, and happens only when BIEN is true, so a
    // failed run shows no total.
    VCMapObjeto *pPide = Proceso(m.pAplicacion, "PIDE_SUMA_LINEAS", "Importe de todas las líneas|Total of all lines");
    Variable(pPide, "SUMA", EMITipoVariable::Numerico, 2);
    Variable(pPide, "BIEN", EMITipoVariable::Booleano);
    Escribe(pPide, R"(
        CrearManejadorObjeto | suma | SUMA_LINEAS
        DispararObjeto | suma | 2 | BIEN
        If | BIEN
            GetVariableLocalObjeto | suma | SUMA | SUMA
            Mensaje | )" + Bilingue("El servidor ha sumado |Total calculated by the server: ") + " + formatNumber(SUMA, 2, 1)");
    // Only the calling process gets an entry; SUMA_LINEAS runs through it.
    m.Entrada("Servidor|Server", "VER_SUMA_LINEAS", "Importe de todas las líneas|Total of all lines", {pPide});

    char const *const pszNombre = "Líneas con el total del servidor|Lines with the server's total";
    VCMapObjeto *pRejilla = Rejilla(m.pAplicacion, "LINEAS", "REJ_LINEAS_SERVIDOR", pszNombre);
    Columna(pRejilla, "#ORDENES", "Orden|Order", 70, true);
    Estira(Columna(pRejilla, "#ARTICULOS.NAME", "Artículo|Part", 230));
    VCMapObjeto *pImporte = Columna(pRejilla, "#IMPORTE", "Importe|Amount", 120, true);
    SumaEnPie(pImporte);
    // Comes after SumaEnPie, so that this content type is the one that stays. The formula on the
    // next line gives the footer the value to accumulate.
    SetTipoContenidoPieColumna(pImporte, EMITipoContenidoPieColumna::FormulaAcumulable3erPlano);
    pImporte->SetDataPropiedad(FilaColumna::ContenidoPie, Formula("#IMPORTE"));
    m.Entrada("Servidor|Server", "VER_LINEAS_SERVIDOR", pszNombre,
              {Busqueda(m.pAplicacion, "LINEAS", "BUS_LINEAS_SERVIDOR", pszNombre, "ORDENES"), pRejilla});
}

static void CreaEnServidor(VCMuestrario &m)
{
    CreaOrdenesDeGarcia(m);
    CreaImporteDeLineas(m);
    VCMapObjeto *pRegenera = Proceso(m.pAplicacion, "REGENERA_CLIENTES", "Regenerar los clientes|Rebuild the customer table");
    Variable(pRegenera, "DATOS", EMITipoVariable::Booleano);
    Variable(pRegenera, "INDICES", EMITipoVariable::Booleano);
    // Each rebuild reports to its own variable, and the message appears only if both are true.
    Escribe(pRegenera, R"(
        RegenerarDatosTabla | CLIENTES | DATOS
        RegenerarIndicesTabla | CLIENTES | INDICES
        If | DATOS & INDICES
            Mensaje | )" + Bilingue("Tabla regenerada|Table rebuilt"));
    m.Entrada("Servidor|Server", "VER_REGENERA", "Regenerar los clientes|Rebuild the customer table", {pRegenera});
}

static const VCMuestra muestraEnServidor("enservidor", CreaEnServidor);
