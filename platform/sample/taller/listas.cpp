/*
 * Creates the searches, the grids and the icon view for browsing the tables, and links them to
 * forms. CreaBusquedasYListas makes the searches first, then the three working grids, and last the
 * views that appear inside forms or below their fields. Forms, their controls and the processes
 * for related records are found by identifier, so they must exist before it runs. The identifiers
 * made here are looked up again when the actions are created.
 */
#include "cajastaller.h"
#include "catalogue/data/busqueda.h"
#include "catalogue/forms/condicionestilo.h"
#include "catalogue/forms/control.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/lists/listview.h"
#include "piezas/piezas.h"
#include <QPainter>
#include <QPainterPath>

// --- Searches ----------------------------------------------------------------------------------------------------------

static void EntreLimites(VCMapObjeto *pBusqueda, char const *pszFormulario, char const *pszDesde, char const *pszHasta)
{
    // The user types the limits in this form, and the formulas below read them from there. The
    // limits go to the first component of the search, so it must already have one.
    pBusqueda->SetDataPropiedad(FilaBusqueda::Formulario, De(EMITipoMapObjeto::Formulario, pszFormulario)->GetFullID());
    VCMapObjeto *pComponente = pBusqueda->GetSublista(EMITipoMapObjeto::ComponenteBusqueda)->first();
    pComponente->SetDataPropiedad(FilaComponenteBusqueda::LimiteInicial, VCListaFormulas {Formula(pszDesde)});
    pComponente->SetDataPropiedad(FilaComponenteBusqueda::LimiteFinal, VCListaFormulas {Formula(pszHasta)});
}

// --- Grids and lists ---------------------------------------------------------------------------------------------------

// Creates a grid with forms for adding, changing and deleting. The identifiers of the forms are F_ and B_ with baSingular.
static VCMapObjeto *RejillaDeTrabajo(VCMapCaja *pCaja, char const *pszTabla, char const *pszNombre, QByteArray const &baSingular)
{
    // The identifiers follow from the two names: CLIENTES and CLIENTE give the grid REJ_CLIENTES,
    // the form F_CLIENTE for both adding and changing, and B_CLIENTE for deleting. A table with
    // other form names can't use this helper.
    VCMapObjeto *pRejilla = Rejilla(pCaja, pszTabla, QByteArray("REJ_") + pszTabla, pszNombre);
    SetFormularioAltaRejilla(pRejilla, IdTotal(De(EMITipoMapObjeto::Formulario, "F_" + baSingular)));
    SetFormularioModificacionRejilla(pRejilla, IdTotal(De(EMITipoMapObjeto::Formulario, "F_" + baSingular)));
    SetFormularioBajaRejilla(pRejilla, IdTotal(De(EMITipoMapObjeto::Formulario, "B_" + baSingular)));
    SetTipoDeMenupopupRejilla(pRejilla, EMITipoDeMenupopupGeneric::PorDefectoExtendido);
    return pRejilla;
}

// Shows the number of records below a column. The footer has to be switched on in the grid, which
// is the column's parent, as well as filled in the column. The caller's text ends with a space
// because the number follows directly: 200 clients give "Clientes: 200".
static void CuentaEnPie(VCMapObjeto *pColumna, char const *pszFichas)
{
    SetPieActivoRejilla(pColumna->GetObjetoPadre(), true);
    SetTipoContenidoPieColumna(pColumna, EMITipoContenidoPieColumna::Texto);
    pColumna->SetDataPropiedad(FilaColumna::ContenidoPie, Formula(Bilingue(pszFichas) + " + sysListSize"));
}

// Creates the grid that opens below a field while the user types in it.
static VCIdentificadorTotal RejillaDeElegir(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre,
                                            char const *pszClave, char const *pszTituloClave)
{
    // Returns the identifier instead of the grid, as callers just link it to a field or column.
    // The key column comes first and keeps 80; the name takes the remaining width.
    VCMapObjeto *pRejilla = Rejilla(pCaja, pszTabla, pszID, pszNombre);
    pRejilla->SetEstilos(pRejilla->GetEstilos() | VCMapObjeto::Privado);         // not offered to users as a list
    Columna(pRejilla, pszClave, pszTituloClave, 80);
    Estira(Columna(pRejilla, "#NAME", "Nombre", 230));
    return IdTotal(pRejilla);
}

// Draws the picture for vehicles without a photo, which the actions and the frame also use as an
// icon. The parts are painted from back to front: roof, body, wheels. The body starts at 31, one
// pixel above the base of the roof at 32, so no gap shows between them.
static QImage Coche()
{
    QImage imagen(64, 64, QImage::Format_ARGB32);
    // A new QImage has undefined pixels, so it must be filled before painting.
    imagen.fill(Qt::transparent);
    QPainter pintor(&imagen);
    pintor.setRenderHint(QPainter::Antialiasing);
    QPainterPath techo;
    techo.moveTo(14, 32);
    techo.lineTo(22, 19);
    techo.lineTo(42, 19);
    techo.lineTo(50, 32);
    pintor.setPen(Qt::NoPen);
    pintor.setBrush(QColor(140, 170, 210));
    pintor.drawPath(techo);
    pintor.setBrush(QColor(64, 104, 168));
    pintor.drawRoundedRect(QRectF(5, 31, 54, 14), 5, 5);
    pintor.setBrush(QColor(40, 44, 52));
    // Both wheels are 14 pixels from the middle of the image, at 32.
    for (const int x : {18, 46})
        pintor.drawEllipse(QPointF(x, 46), 6.5, 6.5);
    return imagen;
}

static void CreaBusquedas(VCMapCaja *pCaja)
{
    using M = EMIModoComponenteBusqueda;
    VCMapObjeto *pBusqueda = Busqueda(pCaja, "CLIENTES", "BUS_CLIENTES", "Buscar clientes", "NAME", M::EntreLimites);
    // The upper limit ends with the last letter of the index's alphabet, so that all names
    // are found that begin with the text.
    EntreLimites(pBusqueda, "P_NOMBRE", "#NAME", "#NAME + \"ªªªªªªªªªªªªªªªª\"");
    for (char const *pszIndice : {"PARTS", "NIF"}) {                             // also searches parts of the name, and the NIF
        VCMapObjeto *pTambien = pBusqueda->NewObjeto(EMITipoMapObjeto::ComponenteBusqueda);
        SetIndiceComponenteBusqueda(pTambien, Id(pszIndice));
        // Adds what this component finds to the earlier results instead of replacing them. One
        // text typed in #NAME thus finds clients by the start of the name, by a part of it or by
        // the NIF.
        SetMezclaComponenteBusqueda(pTambien, EMIMezclaComponenteBusqueda::Anadir);
        // The text has to match just the beginning of the key: 999 finds any NIF that starts with
        // those digits.
        SetModoComponenteBusqueda(pTambien, M::ParteIzquierdaClave);
        pTambien->SetDataPropiedad(FilaComponenteBusqueda::LimiteInicial, VCListaFormulas {Formula("#NAME")});
    }
    pBusqueda = Busqueda(pCaja, "ORDENES", "BUS_ORDENES", "Buscar órdenes", "FECHA", M::EntreLimites);
    // The limits below refer to these variables by name, so they are created first.
    for (char const *pszVariable : {"DESDE", "HASTA"})
        SetTipoVariable(Nuevo(pBusqueda, EMITipoMapObjeto::Variable, pszVariable), EMITipoVariable::Fecha);
    // An empty HASTA becomes 31 December 2099, so that giving just DESDE finds the orders from
    // that day onwards. Without this, the upper limit would be empty.
    EntreLimites(pBusqueda, "P_FECHAS", "DESDE", "if(isEmpty(HASTA), date(2099, 12, 31), HASTA)");
    Busqueda(pCaja, "VEHICULOS", "BUS_VEHICULOS", "Todos los vehículos", "ID", M::TodoElFichero);
    // This search feeds the reports, which group the lines by order, hence the index on ORDENES.
    Busqueda(pCaja, "LINEAS", "BUS_LINEAS", "Todas las líneas", "ORDENES", M::TodoElFichero);
    Busqueda(pCaja, "ARTICULOS", "BUS_ARTICULOS", "Todos los artículos|All parts", "NAME", M::TodoElFichero);
}

static void RejillaClientes(VCMapCaja *pCaja)
{
    VCMapObjeto *pRejilla = RejillaDeTrabajo(pCaja, "CLIENTES", "Clientes", "CLIENTE");
    Columna(pRejilla, "#ID", "Código", 80, true);
    // The helpers return the column they receive, which allows one call inside another: create,
    // stretch, then count below it.
    CuentaEnPie(Estira(Columna(pRejilla, "#NAME", "Nombre", 230)), "Clientes: |Customers: ");
    Columna(pRejilla, "#PROVINCIAS.NAME", "Provincia", 110);
    Columna(pRejilla, "#FECHA_ALTA", "Fecha de alta", 130);
    SumaEnPie(Columna(pRejilla, "#LIMITE", "Límite", 110, true));
    Columna(pRejilla, "#ACTIVO", "Activo", 80);
}

static void RejillaArticulos(VCMapCaja *pCaja)
{
    VCMapObjeto *pRejilla = RejillaDeTrabajo(pCaja, "ARTICULOS", "Artículos", "ARTICULO");
    Columna(pRejilla, "#ID", "Código", 80, true);
    CuentaEnPie(Estira(Columna(pRejilla, "#NAME", "Nombre", 230)), "Artículos: |Parts: ");
    Columna(pRejilla, "#CODBAR", "Código de barras", 150);
    Columna(pRejilla, "#REFPROV", "Referencia|Reference", 110);
    SetFormatoNumericoCuerpoColumna(Columna(pRejilla, "#PRECIO", "Precio", 90, true), EMITipoFormatoNumerico::Local);
    Columna(pRejilla, "#TIPOSIVA.NAME", "IVA", 70, true);
}

static void RejillaOrdenes(VCMapCaja *pCaja)
{
    VCMapObjeto *pRejilla = RejillaDeTrabajo(pCaja, "ORDENES", "Órdenes", "ORDEN");
    Columna(pRejilla, "#ID", "Orden", 80, true);
    Columna(pRejilla, "#FECHA", "Fecha", 100);
    CuentaEnPie(Estira(Columna(pRejilla, "#CLIENTES.NAME", "Cliente", 220)), "Órdenes: |Orders: ");
    Columna(pRejilla, "#VEHICULOS.MATRICULA", "Matrícula", 100);
    SetCampoIconoCuerpoColumna(Columna(pRejilla, "#ESTADOS.NAME", "Estado", 120), Formula("#ESTADOS.ICON"));
    SumaEnPie(Columna(pRejilla, "#TOTAL", "Total", 110, true));
    // A style condition belongs to one column, so colouring the whole row takes one in each of
    // them. The loop has to stay after the last column; one added later would keep the normal
    // colour.
    for (VCMapObjeto *pColumna : *pRejilla->GetSublista(EMITipoMapObjeto::Columna)) {
        VCMapObjeto *pEstilo = pColumna->NewObjeto(EMITipoMapObjeto::CondicionEstilo);
        SetFormulaCondicionEstilo(pEstilo, Formula("#ESTADOS = \"A\""));
        SetColorTextoCondicionEstilo(pEstilo, VCColor(QColor(Qt::red)));
    }
}

// The user identifies an article by its code or its name.
static VCMapObjeto *RejillaLineas(VCMapCaja *pCaja)
{
    // Creates the editable grid for the lines of an order. It has no forms for adding or changing,
    // since both are done in its cells, but deleting still goes through B_LINEA.
    VCMapObjeto *pRejilla = Rejilla(pCaja, "LINEAS", "REJ_LINEAS", "Líneas");
    SetEditableRejilla(pRejilla, true);
    SetFormularioBajaRejilla(pRejilla, IdTotal(De(EMITipoMapObjeto::Formulario, "B_LINEA")));
    SetTipoEditorCuerpoColumna(Columna(pRejilla, "#ARTICULOS.ID", "Artículo", 80, true), EMITipoEditorColumna::BoundFieldEdit);
    VCMapObjeto *pNombre = Estira(Columna(pRejilla, "#ARTICULOS.NAME", "Nombre", 200));
    SetTipoEditorCuerpoColumna(pNombre, EMITipoEditorColumna::BoundFieldEdit);
    Subindexador(pNombre, "NAME");
    // While the user types a name, this grid of articles opens below the cell.
    SetIDObjetoPVCListaColumna(pNombre, RejillaDeElegir(pCaja, "ARTICULOS", "REJ_ELEGIR_ARTICULO", "Artículos", "#ID", "Código"));
    Columna(pRejilla, "#CANTIDAD", "Cantidad", 80, true);
    SetFormatoNumericoCuerpoColumna(Columna(pRejilla, "#PRECIO", "Precio", 90, true), EMITipoFormatoNumerico::Local);
    Columna(pRejilla, "#DTO", "Descuento", 90, true);
    // Makes the columns created so far editable. The amount is added after the loop on purpose of
    // its order: it stays out of the loop and isn't made editable here. A new column goes before
    // or after the loop accordingly.
    for (VCMapObjeto *pColumna : *pRejilla->GetSublista(EMITipoMapObjeto::Columna))
        SetEditableCuerpoColumna(pColumna, true);
    SumaEnPie(Columna(pRejilla, "#IMPORTE", "Importe", 100, true));

    // Runs before an edited row is accepted. A row with a quantity or a price but no article shows
    // the message and returns "no": quantity 3 with article 0 is refused, while a row with none of
    // the three passes. In these scripts a bar separates parameters, so the "or" inside a
    // condition is written with a backslash before it.
    Escribe(Manejador(pRejilla, "EXIGE_ARTICULO", EMISignalEventoConnect::PreEdicionAceptada), R"(
        InterfazObtenerFichaEdicionRejilla
            If | #ARTICULOS = 0 & (#CANTIDAD \| #PRECIO)
                Mensaje | )" + Bilingue("La línea necesita un artículo que exista.|This line needs an existing part.") + R"( | 1
                SetRetornoProcesoNo)");
    return pRejilla;
}

static VCMapObjeto *VistaVehiculos(VCMapCaja *pCaja)
{
    VCMapObjeto *pVista = DeTabla(pCaja, EMITipoMapObjeto::ListView, "VEHICULOS", "LV_VEHICULOS", "Vehículos");
    SetViewModeListView(pVista, EMIViewModeListView::Iconos);
    SetCampoIconoListView(pVista, Formula("#FOTO"));
    // Creates the drawing COCHE in the box as well as linking it. CreaAcciones finds it there by
    // that identifier, so the lists must be created before the actions.
    SetIconoVacioListView(pVista, Dibujo(pCaja, "COCHE", Coche())->GetFullID());
    SetFormulaContenidoListView(pVista, Formula("#MATRICULA"));
    SetFormularioAltaListView(pVista, IdTotal(De(EMITipoMapObjeto::Formulario, "F_VEHICULO")));
    SetFormularioModificacionListView(pVista, IdTotal(De(EMITipoMapObjeto::Formulario, "F_VEHICULO")));
    SetFormularioBajaListView(pVista, IdTotal(De(EMITipoMapObjeto::Formulario, "B_VEHICULO")));
    return pVista;
}

// Identifiers of controls are looked up inside one form, so ED_NAME in F_ORDEN isn't confused with
// a control of that name in another form.
static VCMapObjeto *ControlDe(char const *pszFormulario, char const *pszControl)
{
    return De(EMITipoMapObjeto::Formulario, pszFormulario)->GetObjeto(EMITipoMapObjeto::Control, Id(pszControl));
}

void CreaBusquedasYListas(VCMapCaja *pCaja)
{
    CreaBusquedas(pCaja);
    RejillaClientes(pCaja);
    RejillaArticulos(pCaja);
    RejillaOrdenes(pCaja);

    // Sets the lists that forms show for their record, and those below their fields.
    const auto proceso = [](char const *pszID) { return IdTotal(De(EMITipoMapObjeto::Proceso, pszID)); };
    // The two objects work as a pair: the process loads the records that belong to the form's
    // record, and the view shows them. The vehicles below follow the same pattern.
    SetIdObjetosControl(ControlDe("S_LINEAS", "VISTA"), {proceso("LINEAS_DE_ORDEN"), IdTotal(RejillaLineas(pCaja))});
    SetIdObjetosControl(ControlDe("S_VEHICULOS", "VISTA"), {proceso("VEHICULOS_DE_CLIENTE"), IdTotal(VistaVehiculos(pCaja))});
    // Created once and shared by the client fields of two forms, for orders and for vehicles.
    const VCIdentificadorTotal clientes = RejillaDeElegir(pCaja, "CLIENTES", "REJ_ELEGIR", "Elegir cliente", "#ID", "Código");
    const VCIdentificadorTotal vehiculos = RejillaDeElegir(pCaja, "VEHICULOS", "REJ_ELEGIR_VEHICULO", "Vehículos", "#MATRICULA", "Matrícula");
    SetIDObjetoPVCListaControl(ControlDe("F_ORDEN", "ED_NAME"), clientes);
    SetIDObjetoPVCListaControl(ControlDe("F_VEHICULO", "ED_CLIENTE"), clientes);
    SetIDObjetoPVCListaControl(ControlDe("F_ORDEN", "ED_MATRICULA"), vehiculos);
}
