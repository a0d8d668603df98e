/*
 * Builds the application's forms: editing forms for orders, clients, vehicles and articles, two
 * forms that ask for search parameters, and the forms that confirm a deletion. Each function
 * creates a form, adds its controls row by row through a Filas object, and connects buttons to
 * standard commands or to slots whose process text is written here. Forms that serve as pages are
 * created before the form that holds them, because Pagina() takes their pointers. Controls are
 * bound by formulas such as #CLIENTES.NAME, so the tables of CreaTablas() must exist with these
 * identifiers.
 */
#include "cajastaller.h"
#include "catalogue/frames/insertaren.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/eventoslot.h"
#include "piezas/filas.h"

using K = EMITipoControl;

// Returns a formula for the form's title. It contains the record's code if there is one.
static VCFormula Titulo(char const *pszNombre, char const *pszNuevo, char const *pszIngles, char const *pszNuevoIngles)
{
    // English texts fill %1 and %2 although they come last in the parameters. For Titulo("Orden",
    // "Nueva orden", "Order", "New order"), code 12 gives "Order 12" in English and "Orden 12" in
    // other languages; without a code it's "New order" or "Nueva orden". A double quote in a name
    // would end the text constant in the formula.
    return VCFormula(QStringLiteral("if(languageCode() = \"en\", if(#ID, \"%1 \" + #ID, \"%2\"), if(#ID, \"%3 \" + #ID, \"%4\"))")
                         .arg(pszIngles, pszNuevoIngles, pszNombre, pszNuevo));
}

// Creates a page with a list, which a process returns for the record.
static VCMapObjeto *PaginaDeLista(VCMapCaja *pCaja, char const *pszTabla, char const *pszDeLista, char const *pszNombre, char const *pszProceso)
{
    // The process starts from one record of pszTabla and returns a list of pszDeLista. No commands
    // are written into it here.
    ConDestino(Proceso(pCaja, pszProceso, pszNombre, EMIOrigenDeDatos::Ficha, pszTabla), EMIOrigenDeDatos::Lista, pszDeLista);
    // The page's identifier is derived from the listed table, as in S_LINEAS, so a second page for
    // the same list would need another one.
    VCMapObjeto *pFormulario = Formulario(pCaja, pszTabla, QByteArray("S_") + pszDeLista, pszNombre);
    Filas(pFormulario, 560, 174).Vista({}, 150);
    return pFormulario;
}

// Makes a control read-only, and excludes it from the Tab order.
static VCMapObjeto *DeConsulta(VCMapObjeto *pControl)
{
    // The property takes a formula, and the constant 1 makes it true for every record.
    SetSoloLecturaControl(pControl, Formula("1"));
    pControl->SetDataPropiedad(FilaControl::SeleccionableConTab, false);
    return pControl;
}

// Adds a caption and below it the picture. The form's table must have a field FOTO. The caption
// takes 24 of the column's height in addition to nAlto: a vehicle's photo needs 24 + 105 of the
// 150 available.
static void PonFoto(Filas &columna, int nAlto)
{
    SetAltoEnLayoutControl(columna.Ancho(K::TextoEstatico, "Foto", 24), EMITipoRedimensionEnLayoutControl::Fijo);
    VCMapObjeto *pFoto = columna.Ancho(K::ObjetoDibujo, "Foto", nAlto);
    SetCampoObjetoControl(pFoto, Formula("#FOTO"));
    // Width and height are both fixed, so a larger window gives its space to the other controls.
    SetAnchoEnLayoutControl(pFoto, EMITipoRedimensionEnLayoutControl::Fijo);
    SetAltoEnLayoutControl(pFoto, EMITipoRedimensionEnLayoutControl::Fijo);
    constexpr int nBordeDeEstilo = 7;                     // visible also without a picture
    pFoto->SetDataPropiedad(FilaControl::Borde, static_cast<signed char>(nBordeDeEstilo));
    pFoto->SetDataPropiedad(FilaControl::TamanoDelBorde, static_cast<unsigned char>(1));
    pFoto->SetDataPropiedad(FilaControl::AspectoDeDibujo, static_cast<signed char>(EMIAspectoDibujoGeneric::ProporcionarSinAmpliar));
}

// Saves the record first, as the report reads the stored one. "Cancelar" still undoes this.
static char const szScriptImprimir[] = R"(
if (theRoot.dataView().saveRegister()) {
    importClass("VDataViewDialog");
    var informe = new VDataViewDialog(theRoot);
    informe.setDataView(VObjectInfo.TypeReport, "TALLER/INF_LINEAS_VISTA");
    informe.setRegisterList(theRoot.dataView().root().content().loadPlurals("LINEAS"));
    informe.exec();
}
)";

static void FormularioOrden(VCMapCaja *pCaja)
{
    VCMapObjeto *pLineas = PaginaDeLista(pCaja, "ORDENES", "LINEAS", "Líneas", "LINEAS_DE_ORDEN");
    VCMapObjeto *pObservaciones = Formulario(pCaja, "ORDENES", "S_OBSERVACIONES", "Observaciones");
    VCMapObjeto *pTexto = Filas(pObservaciones, 560, 174).Ancho(K::CajaDeTextoEnriquecido, "Observaciones", 150);
    SetContenidoControl(pTexto, Formula("#OBSERVACIONES"));

    VCMapObjeto *pFormulario = Formulario(pCaja, "ORDENES", "F_ORDEN", "Orden");
    // The flag is added to the present styles, so that those set by Formulario() remain.
    pFormulario->SetEstilos(pFormulario->GetEstilos() | VCMapObjeto::BloqueoDuro);
    SetTituloOpcionalFormulario(pFormulario, Titulo("Orden", "Nueva orden", "Order", "New order"));
    VCMapObjeto *pAceptar = Nuevo(pFormulario, EMITipoMapObjeto::EventoSlot, "ACEPTAR");
    Variable(pFormulario, "SI", EMITipoVariable::Booleano);
    // SI becomes true if the order has a vehicle, and the order is then accepted without a
    // question. Otherwise the user's answer replaces it. After a "no" nothing is executed, and the
    // form stays open for a vehicle to be chosen.
    Escribe(pAceptar, R"(
        SetVariableLocal | SI | #VEHICULOS
        If | SI = 0
            Pregunta | )" + Bilingue("La orden no tiene vehículo. ¿Guardarla así?|This order has no vehicle. Save it anyway?") + R"( | SI
        If | SI
            InterfazAceptar)");

    // This slot holds a script instead of process lines, so its language and text are set directly
    // and not through Escribe().
    VCMapObjeto *pImprimir = Nuevo(pFormulario, EMITipoMapObjeto::EventoSlot, "IMPRIMIR");
    SetLenguajeEventoSlot(pImprimir, 1);
    SetFileScriptEventoSlot(pImprimir, szScriptImprimir);

    Filas filas(pFormulario, 680, 490);
    Subindexador(filas.Campo(K::EdicionAlfabetica, "#CLIENTES.NAME", 300), "NAME");
    // The key of a vehicle is its client's code followed by its own. The formula supplies the
    // first part, and the user types only the second.
    Subindexador(filas.Campo(K::EdicionNumerica, "#VEHICULOS.ID", 80), "ID", {Formula("#CLIENTES")});
    VCMapObjeto *pMatricula = filas.Sigue(K::EdicionAlfabetica, "#VEHICULOS.MATRICULA", 214);
    Subindexador(pMatricula, "POR_CLIENTE", {Formula("#CLIENTES")}, "#CLIENTES");   // only this client's vehicles, if there is a client
    // This index has no condition, so a plate can also be found while the order has no client. The
    // vehicle found then determines the client.
    Subindexador(pMatricula, "MATRICULA");
    // The code is generated when the order is added, so the user only sees it.
    DeConsulta(ConId(filas.Campo(K::EdicionNumerica, "#ID", 130), "NUMERO"));
    filas.Campo(K::EdicionFecha, "#FECHA", 130);
    filas.Campo(K::ComboBox, "#ESTADOS", 160);
    // The total is the sum of the lines, so typing it here would make the two disagree.
    DeConsulta(filas.Campo(K::EdicionNumerica, "#TOTAL", 130));
    VCMapObjeto *pSeparador = ConId(filas.Ancho(K::SeparadorDeFormularios, "", 240), "PAGINAS");
    Pagina(pSeparador, pLineas);
    Pagina(pSeparador, pObservaciones);
    // The command "Cancelar" would keep the lines that were saved while the record was locked.
    const QList<VCMapObjeto *> botones = filas.Botones({
        {"&Imprimir|&Print", pImprimir},
        {"&Aceptar|&OK", pAceptar},
        {"&Cancelar|&Cancel", EMIComandosControl::Deshacer}});
    // Position 1 is the OK button in the list above. A button inserted before it shifts the index,
    // and Enter would then trigger another one.
    SetDefaultControl(botones.at(1), true);
}

static void FormularioVehiculo(VCMapCaja *pCaja)
{
    VCMapObjeto *pFormulario = Formulario(pCaja, "VEHICULOS", "F_VEHICULO", "Vehículo");
    SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
    // An order refers to its client through the vehicle: if the vehicle gets another client, its orders do, too.
    Variable(pFormulario, "CLIENTE_ANTERIOR", EMITipoVariable::Numerico);
    Variable(pFormulario, "SUS_ORDENES", EMITipoVariable::Numerico);
    Variable(pFormulario, "SI", EMITipoVariable::Booleano);
    // Runs when the form is initialised, before the user can change the client. It keeps the
    // present client and the number of the vehicle's orders, for comparison when the form is
    // accepted.
    Escribe(Manejador(pFormulario, "AL_ABRIR", EMISignalEventoConnect::PostInicializado), R"(
        SetVariableLocal | CLIENTE_ANTERIOR | #CLIENTES
        CargarHistorico | ORDENES
            SetVariableLocal | SUS_ORDENES | sysListSize)");
    VCMapObjeto *pAceptar = Nuevo(pFormulario, EMITipoMapObjeto::EventoSlot, "ACEPTAR");
    // SI starts as 1 because the question is asked only if the vehicle has orders and its client
    // has changed. With 3 orders and a change from client 7 to 9, the user is asked and sees the
    // number 3; with the same client, or without orders, the record is saved at once. A "no"
    // leaves the form open.
    Escribe(pAceptar, R"(
        SetVariableLocal | SI | 1
        If | SUS_ORDENES & #CLIENTES ! CLIENTE_ANTERIOR
            Pregunta | )" + Bilingue("Las órdenes del vehículo pasarán a su nuevo cliente: |Orders that will move to the vehicle's new customer: ")
                          + R"( + SUS_ORDENES | SI
        If | SI
            InterfazAceptar)");
    Filas filas(pFormulario, 650, 186);
    QList<Filas> columnas = filas.Columnas(150, {430, 140});
    columnas[0].Campo(K::EdicionAlfabetica, "#MATRICULA", 130);
    columnas[0].Campo(K::EdicionAlfabetica, "#NAME", 300);
    columnas[0].Campo(K::EdicionNumerica, "#KM", 130);
    Subindexador(ConId(columnas[0].Campo(K::EdicionAlfabetica, "#CLIENTES.NAME", 300), "ED_CLIENTE"), "NAME");
    PonFoto(columnas[1], 105);
    // first() is the OK button, because the buttons are returned in the order of the list.
    SetDefaultControl(filas.Botones({{"Aceptar|OK", pAceptar}, {"Cancelar|Cancel", EMIComandosControl::Cancelar}}).first(), true);
}

// Accepting an article needs no question, so the standard pair of buttons is enough and the form
// has no slot of its own.
static void FormularioArticulo(VCMapCaja *pCaja)
{
    VCMapObjeto *pFormulario = Formulario(pCaja, "ARTICULOS", "F_ARTICULO", "Artículo");
    SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
    SetTituloOpcionalFormulario(pFormulario, Titulo("Artículo", "Nuevo artículo", "Part", "New part"));
    Filas filas(pFormulario, 650, 206);
    QList<Filas> columnas = filas.Columnas(170, {430, 140});
    columnas[0].Campo(K::EdicionAlfabetica, "#NAME", 300);
    columnas[0].Campo(K::EdicionNumerica, "#PRECIO", 130);
    columnas[0].Campo(K::ComboBox, "#TIPOSIVA", 130);
    columnas[0].Campo(K::EdicionAlfabetica, "#CODBAR", 160);
    columnas[0].Campo(K::EdicionAlfabetica, "#REFPROV", 160);
    PonFoto(columnas[1], 125);
    filas.AceptarYCancelar();
}

static void FormularioCliente(VCMapCaja *pCaja)
{
    VCMapObjeto *pVehiculos = PaginaDeLista(pCaja, "CLIENTES", "VEHICULOS", "Vehículos", "VEHICULOS_DE_CLIENTE");
    // This page edits a record of FISCALES, not of CLIENTES, so it isn't passed to Pagina() below
    // like the others.
    VCMapObjeto *pFiscales = Formulario(pCaja, "FISCALES", "S_FISCALES", "Datos fiscales");
    Filas fiscales(pFiscales, 560, 80);
    fiscales.Campo(K::EdicionAlfabetica, "#RAZON");
    fiscales.Campo(K::EdicionAlfabetica, "#IBAN", 240);
    VCMapObjeto *pNotas = Formulario(pCaja, "CLIENTES", "S_NOTAS", "Notas");
    SetContenidoControl(Filas(pNotas, 560, 174).Ancho(K::CajaDeTexto, "Notas", 150), Formula("#NOTAS"));

    VCMapObjeto *pFormulario = Formulario(pCaja, "CLIENTES", "F_CLIENTE", "Cliente");
    SetTituloOpcionalFormulario(pFormulario, Titulo("Cliente", "Nuevo cliente", "Customer", "New customer"));
    Filas filas(pFormulario, 700, 540);
    QList<Filas> columnas = filas.Columnas(234, {430, 170});
    // A reference, so that the rows are added to the column in the list and not to a copy of it.
    Filas &datos = columnas[0];
    DeConsulta(datos.Campo(K::EdicionNumerica, "#ID", 90));
    datos.Campo(K::EdicionAlfabetica, "#NAME", 300);
    datos.Campo(K::EdicionAlfabetica, "#NIF", 130);
    datos.Campo(K::EdicionAlfabetica, "#TELEFONO", 160);
    datos.Campo(K::ComboBox, "#PROVINCIAS", 160);
    datos.Campo(K::EdicionFecha, "#FECHA_ALTA", 130);
    datos.Campo(K::BotonDeCheck, "#ACTIVO", 130);
    // The credit limit depends on the check box above: #ACTIVO is the condition for this control.
    datos.CampoSi("#ACTIVO", K::EdicionNumerica, "#LIMITE", 130);
    PonFoto(columnas[1], 200);
    VCMapObjeto *pSeparador = ConId(filas.Ancho(K::SeparadorDeFormularios, "", 200), "PAGINAS");
    Pagina(pSeparador, pVehiculos);
    // A page of another table is added through an insertion point.
    VCMapObjeto *pPunto = Formulario(pCaja, "CLIENTES", "S_EXTENSIONES", "");
    // This style turns the empty form into a place for pages of other tables. It's added between
    // the two other pages, so the fiscal data appear after the vehicles and before the notes.
    pPunto->SetEstilos(pPunto->GetEstilos() | VCMapObjeto::PuntoInsercion);
    Pagina(pSeparador, pPunto);
    // The insertion belongs to the inserted page, which names its destination. The client form
    // doesn't mention the page, so another extension table can add its own in the same way.
    VCMapObjeto *pInsercion = pFiscales->NewObjeto(EMITipoMapObjeto::InsertarEn);
    // Both bits are set, which gives 3. A client need not have fiscal data, so the page must let
    // the user add that record as well as remove it.
    constexpr unsigned char nAltaYBaja = 1 | 2;
    pInsercion->SetDataPropiedad(FilaInsertarEn::PuntoDeInsercion, IdTotal(pPunto));
    pInsercion->SetDataPropiedad(FilaInsertarEn::TablasDeExtension, nAltaYBaja);
    pInsercion->SetDataPropiedad(FilaInsertarEn::IconoBotonAlta, Icono(pCaja, "tg_add")->GetFullID());
    Pagina(pSeparador, pNotas);
    filas.AceptarYCancelar();
}

// Creates a form that shows the record to be deleted.
static void FormularioBaja(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre, std::initializer_list<char const *> campos)
{
    VCMapObjeto *pFormulario = Formulario(pCaja, pszTabla, pszID, pszNombre);
    SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
    // Each field takes a row of 30, and 46 remain for the buttons and margins: two fields give a
    // height of 106, four give 166.
    Filas filas(pFormulario, 460, 46 + 30 * int(campos.size()));
    for (char const *pszCampo : campos) {
        // Compares the characters, as == would compare only the addresses of the two texts.
        const bool bImporte = qstrcmp(pszCampo, "#TOTAL") == 0;              // shown with cents
        SetSoloLecturaControl(filas.Campo(bImporte ? K::EdicionNumerica : K::EdicionAlfabetica, pszCampo, 300), Formula("1"));
    }
    // The command still goes through the table's triggers, so the one in CreaTablas() can refuse
    // to delete an invoiced order.
    filas.Botones({{"Eliminar", EMIComandosControl::Eliminar}, {"Cancelar", EMIComandosControl::Cancelar}});
}

// The two forms with the prefix P_ only collect values for searches. The others edit or delete
// records. CreaTablas() must have been called before, as the forms name its tables and fields.
void CreaFormularios(VCMapCaja *pCaja)
{
    VCMapObjeto *pNombre = Formulario(pCaja, "CLIENTES", "P_NOMBRE", "Buscar clientes");
    // Marks the form as one for searches: what is typed into #NAME is a value to look for, not a
    // change to a client.
    SetEspecialBusquedasFormulario(pNombre, true);
    Filas filas(pNombre, 420, 76);
    filas.Campo(K::EdicionAlfabetica, "#NAME");
    filas.AceptarYCancelar();

    VCMapObjeto *pFechas = Formulario(pCaja, "ORDENES", "P_FECHAS", "Buscar órdenes");
    SetEspecialBusquedasFormulario(pFechas, true);
    Filas fechas(pFechas, 420, 106);
    // A range of dates needs two values, but the table has only one field FECHA, so the form keeps
    // them in variables of its own.
    for (char const *pszVariable : {"DESDE", "HASTA"}) {
        Variable(pFechas, pszVariable, EMITipoVariable::Fecha);
        // The label is chosen by the first letter, D for DESDE. A further variable that begins
        // with D would get the wrong label.
        fechas.Variable(K::EdicionFecha, pszVariable, *pszVariable == 'D' ? "Desde la fecha|From date" : "Hasta la fecha|To date");
    }
    fechas.AceptarYCancelar();

    FormularioOrden(pCaja);
    FormularioCliente(pCaja);
    FormularioVehiculo(pCaja);
    FormularioArticulo(pCaja);
    // Text after the bar is the English name. The names below without a bar get theirs from
    // PonIngles(), which CreaCajasTaller() calls at the end.
    FormularioBaja(pCaja, "VEHICULOS", "B_VEHICULO", "Eliminar vehículo|Delete vehicle", {"#MATRICULA", "#NAME"});
    FormularioBaja(pCaja, "ARTICULOS", "B_ARTICULO", "Eliminar artículo|Delete part", {"#NAME", "#CODBAR"});
    FormularioBaja(pCaja, "CLIENTES", "B_CLIENTE", "Eliminar cliente", {"#NAME", "#NIF"});
    // The path #CLIENTES.NAME follows the order's pointer to its client, so the user sees a name
    // instead of a code.
    FormularioBaja(pCaja, "ORDENES", "B_ORDEN", "Eliminar orden", {"#ID", "#CLIENTES.NAME", "#FECHA", "#TOTAL"});
    FormularioBaja(pCaja, "LINEAS", "B_LINEA", "Eliminar línea", {"#ARTICULOS.NAME", "#CANTIDAD"});
}
