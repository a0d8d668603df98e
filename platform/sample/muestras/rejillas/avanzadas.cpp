// Advanced grids: the orders in bands and groups, and records that are edited in the grid with several kinds of editor.
#include "catalogue/forms/condicionestilo.h"
#include "catalogue/grids/titanband.h"
#include "catalogue/grids/titancol.h"
#include "catalogue/grids/titangrid.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/genericos.h"
#include "model/values/vccolor.h"
#include "muestras/muestra.h"

// Makes a column of an advanced grid; all the columns in the three grids come from here. pszBanda
// is the ID of a band of the same grid, and the grids without bands leave it out. The width is
// stored in 16 bits without a sign, so nAncho must be between 0 and 65535.
static VCMapObjeto *ColumnaAvanzada(VCMapObjeto *pGrid, char const *pszID, char const *pszContenido, char const *pszNombre, int nAncho,
                                    char const *pszBanda = "")
{
    VCMapObjeto *pColumna = Nuevo(pGrid, EMITipoMapObjeto::TitanCol, pszID, pszNombre);
    SetContenidoCuerpoTitanCol(pColumna, Formula(pszContenido));
    SetAnchoTitanCol(pColumna, quint16(nAncho));
    SetParentBandTitanCol(pColumna, Id(pszBanda));
    return pColumna;
}

// Returns its argument, so it can wrap the creation of a column and be wrapped by another call.
static VCMapObjeto *ALaDerecha(VCMapObjeto *pColumna)
{
    SetAlineamientoTextoHorizontalTitanCol(pColumna, EMIAlineacionHorizontalGeneric::Derecha);
    return pColumna;
}

// Sets the sum both in the footer and in the groups. Whether each one is seen depends on the grid,
// which turns the two summaries on separately.
static void ConSuma(VCMapObjeto *pColumna)
{
    SetFooterSummaryTitanCol(ALaDerecha(pColumna), EMISummaryTypeTitalCol::Suma);
    SetGroupSummaryTitanCol(pColumna, EMISummaryTypeTitalCol::Suma);
}

// Shows the orders grouped by status, with the columns under two bands, a count of customers'
// cells in the footer and sums of the totals.
static void CreaOrdenesAvanzadas(VCMuestrario &m)
{
    using T = EMITipoMapObjeto;
    VCMapObjeto *pGrid = DeTabla(m.pAplicacion, T::TitanGrid, "ORDENES", "AVZ_ORDENES", "Órdenes por estado|Orders by status");
    // The columns below define their summaries one by one; these two switches make the grid show
    // them, at its foot and in each group.
    SetFooterSummaryVisibleTitanGrid(pGrid, true);
    SetGroupSummaryVisibleTitanGrid(pGrid, true);
    SetTipoDeMenupopupTitanGrid(pGrid, EMITipoDeMenupopupGeneric::PorDefectoExtendido);
    // Adding and changing share the form F_ORDEN, while deleting has its own, B_ORDEN.
    SetFormularioAltaTitanGrid(pGrid, IdTotal(De(T::Formulario, "F_ORDEN")));
    SetFormularioModificacionTitanGrid(pGrid, IdTotal(De(T::Formulario, "F_ORDEN")));
    SetFormularioBajaTitanGrid(pGrid, IdTotal(De(T::Formulario, "B_ORDEN")));
    // The IDs of the bands are repeated as the last argument of the columns that go under them, so
    // both must change together.
    Nuevo(pGrid, T::TitanBand, "QUIEN", "Cliente y vehículo|Customer and vehicle");
    Nuevo(pGrid, T::TitanBand, "TRABAJO", "Trabajo|Work");

    // The order number belongs to neither band. It is fixed at the left, so it stays in view while
    // the other columns scroll.
    SetFixedKindTitanCol(ALaDerecha(ColumnaAvanzada(pGrid, "ORDEN", "#ID", "Orden|Order", 70)), EMIFixedKindTitalCol::Izquierda);
    // This footer counts records instead of adding values, as the column holds names.
    SetFooterSummaryTitanCol(ColumnaAvanzada(pGrid, "CLIENTE", "#CLIENTES.NAME", "Cliente|Customer", 220, "QUIEN"), EMISummaryTypeTitalCol::NumeroFichas);
    ColumnaAvanzada(pGrid, "MATRICULA", "#VEHICULOS.MATRICULA", "Matrícula|Registration", 100, "QUIEN");
    ColumnaAvanzada(pGrid, "FECHA", "#FECHA", "Fecha|Date", 100, "TRABAJO");
    VCMapObjeto *pEstado = ColumnaAvanzada(pGrid, "ESTADO", "#ESTADOS.NAME", "Estado|Status", 120, "TRABAJO");
    // Gives the status a place in the grouping, which is what the group sum of TOTAL below needs
    // to have groups to add up.
    SetGroupIndexTitanCol(pEstado, 0);
    VCMapObjeto *pEstilo = pEstado->NewObjeto(T::CondicionEstilo);
    // The condition tests #ESTADOS, the code kept in the order, and not #ESTADOS.NAME, the text
    // that the column shows. Changing the name of a status doesn't affect the red text, but
    // changing its code does.
    SetFormulaCondicionEstilo(pEstilo, Formula("#ESTADOS = \"A\""));
    SetColorTextoCondicionEstilo(pEstilo, VCColor(QColor(Qt::red)));
    ConSuma(ColumnaAvanzada(pGrid, "TOTAL", "#TOTAL", "Total", 140, "TRABAJO"));
    VCMapObjeto *pTodas = Busqueda(m.pAplicacion, "ORDENES", "BUS_AVZ_ORDENES", "Órdenes|Orders", "ID");
    m.Entrada("Listas|Lists", "VER_AVZ_ORDENES", "Rejilla avanzada|Advanced grid", {pTodas, pGrid});
}

// A plain counterpart of the orders: it has no bands or summaries, and no column gets a group
// index here.
static void CreaCarteraAvanzada(VCMuestrario &m)
{
    using T = EMITipoMapObjeto;
    VCMapObjeto *pGrid = DeTabla(m.pAplicacion, T::TitanGrid, "CLIENTES", "AVZ_CARTERA", "Clientes para agrupar|Customers to group");
    SetFormularioAltaTitanGrid(pGrid, IdTotal(De(T::Formulario, "F_CLIENTE")));
    SetFormularioModificacionTitanGrid(pGrid, IdTotal(De(T::Formulario, "F_CLIENTE")));
    SetFormularioBajaTitanGrid(pGrid, IdTotal(De(T::Formulario, "B_CLIENTE")));
    ColumnaAvanzada(pGrid, "NOMBRE", "#NAME", "Nombre|Name", 230);
    ColumnaAvanzada(pGrid, "PROVINCIA", "#PROVINCIAS.NAME", "Provincia|Province", 120);
    ALaDerecha(ColumnaAvanzada(pGrid, "LIMITE", "#LIMITE", "Límite|Limit", 120));
    VCMapObjeto *pTodos = Busqueda(m.pAplicacion, "CLIENTES", "BUS_AVZ_CARTERA", "Clientes|Customers", "NAME");
    m.Entrada("Listas|Lists", "VER_AVZ_CARTERA", "Clientes para agrupar|Customers to group", {pTodos, pGrid});
}

// Makes the values of check-up n. For n = 6: the name is number 6 % 4 = 2, "Luces"; the status is
// "T", as 6 is even; it is done, as 6 is a multiple of 3; the cost is 61.5 and the progress 48.
// AVISO gets no value.
static VCValoresTaller RevisionAvanzada(int n)
{
    static char const *const apszNombres[] = {"Frenos", "Aceite", "Luces", "Dirección"};
    // n is also the day of March and the number of the customer and the article, so it must be
    // from 1 to 31 for a valid date. At 12, the number of records asked for below, the progress is
    // 96.
    return {{"NAME", QString::fromUtf8(apszNombres[n % 4])}, {"CLIENTES", n}, {"ARTICULOS", n}, {"ESTADOS", n % 2 ? "A" : "T"},
            {"DIA", QDate(2025, 3, n)}, {"HECHA", n % 3 == 0}, {"COSTE", 10.25 * n}, {"AVANCE", 8 * n}};
}

// Creates a table of its own, with fields of several types, so that each kind of editor has
// something to edit.
static void CreaRevisionesAvanzadas(VCMuestrario &m)
{
    using T = EMITipoMapObjeto;
    using E = EMIEditorTitalCol;
    VCMapObjeto *pTabla = Maestra(m.pDatos, "REVISIONES", "Revisión|Check-up", "Revisiones|Check-ups");
    CrearEnlace(Tabla("CLIENTES"), pTabla, true);
    CrearEnlace(Tabla("ARTICULOS"), pTabla, true);
    // The status is a pointer to a static table, unlike the customer and the article, which are
    // links to tables with records.
    CrearCampoPunteroEstatica(pTabla, De(T::TablaEstatica, "ESTADOS"));
    Campo(pTabla, EMITipoCampo::Fecha, "DIA", "Día|Day");
    Campo(pTabla, EMITipoCampo::Booleano, "HECHA", "Hecha|Done");
    CampoImporte(pTabla, "COSTE", "Coste|Cost");
    Campo(pTabla, EMITipoCampo::Numerico, "AVANCE", "Avance|Progress", 1);
    Campo(pTabla, EMITipoCampo::Tiempo, "AVISO", "Aviso|Reminder");

    VCMapObjeto *pGrid = DeTabla(m.pAplicacion, T::TitanGrid, "REVISIONES", "AVZ_REVISIONES", "Revisiones|Check-ups");
    SetFooterSummaryVisibleTitanGrid(pGrid, true);
    // Adds to ColumnaAvanzada what makes a cell editable: the editor, the events that open it and
    // the selection of its content on opening. It returns the column so that the calls below can
    // align it or add a sum.
    const auto columna = [pGrid](char const *pszID, char const *pszContenido, char const *pszNombre, int nAncho, E eEditor) {
        // The flags add up to 944, which fits in the 16 bits of the property. The bit 64 is left
        // out of the series on purpose of the list, which has just the events named beside it.
        constexpr quint16 nAlAbrirOEscribir = 16 | 32 | 128 | 256 | 512;     // double click, a character, Enter, F2
        VCMapObjeto *pColumna = ColumnaAvanzada(pGrid, pszID, pszContenido, pszNombre, nAncho);
        SetEditorTitanCol(pColumna, eEditor);
        SetEditorFocusPolicyTitanCol(pColumna, nAlAbrirOEscribir);
        SetEditorAutoSelectTitanCol(pColumna, true);
        return pColumna;
    };
    columna("NOMBRE", "#NAME", "Revisión|Check-up", 100, E::Auto);
    columna("CLIENTE", "#CLIENTES.NAME", "Cliente|Customer", 170, E::Auto);
    // The article and the status show the name of a linked record, and a combo box lets the user
    // choose among those records.
    columna("ARTICULO", "#ARTICULOS.NAME", "Artículo|Part", 150, E::ComboBox);
    columna("ESTADO", "#ESTADOS.NAME", "Estado|Status", 100, E::ComboBox);
    columna("DIA", "#DIA", "Día|Day", 100, E::Auto);
    columna("HECHA", "#HECHA", "Hecha|Done", 60, E::Auto);
    // ConSuma also sets a group sum, but this grid turns on the footer alone, so the total is seen
    // there.
    ConSuma(columna("COSTE", "#COSTE", "Coste|Cost", 110, E::Auto));
    // AVANCE and MEDIDOR show the same field with two editors, so a change made in one is a change
    // of the value behind the other. Their IDs differ because both are columns of the same grid.
    ALaDerecha(columna("AVANCE", "#AVANCE", "Avance|Progress", 90, E::Slider));
    ALaDerecha(columna("MEDIDOR", "#AVANCE", "Medidor|Gauge", 80, E::Manometro));
    columna("AVISO", "#AVISO", "Aviso|Reminder", 120, E::Auto);
    VCMapObjeto *pTodas = Busqueda(m.pAplicacion, "REVISIONES", "BUS_REVISIONES", "Revisiones|Check-ups", "ID");
    m.Entrada("Listas|Lists", "VER_AVZ_REVISIONES", "Rejilla avanzada editable|Editable advanced grid", {pTodas, pGrid});
}

static const VCMuestra muestraOrdenesAvanzadas("ordenesavanzadas", CreaOrdenesAvanzadas);
static const VCMuestra muestraCarteraAvanzada("carteraavanzada", CreaCarteraAvanzada);
// This example brings 12 records for its new table, made by RevisionAvanzada. The other two give
// none, since they show tables of the workshop.
static const VCMuestra muestraRevisionesAvanzadas("revisionesavanzadas", CreaRevisionesAvanzadas, {{"REVISIONES", 12, RevisionAvanzada}});
