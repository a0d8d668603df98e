#include "cajastaller.h"
#include "piezas/filas.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/dictionary/subindexador.h"
#include "catalogue/data/variable.h"

using K = EMITipoControl;

// With the record's code, once it has one.
static VCFormula Titulo(char const *pszNombre, char const *pszNuevo, char const *pszIngles, char const *pszNuevoIngles)
{
    return VCFormula(QStringLiteral("if(languageCode() = \"en\", if(#ID, \"%1 \" + #ID, \"%2\"), if(#ID, \"%3 \" + #ID, \"%4\"))")
                         .arg(pszIngles, pszNuevoIngles, pszNombre, pszNuevo));
}

static void Subindexador(VCMapObjeto *pControl, char const *pszIndice, VCListaFormulas const &resolucion = {})
{
    VCMapObjeto *pSubindexador = pControl->NewObjeto(EMITipoMapObjeto::Subindexador);
    pSubindexador->SetDataPropiedad(0, Id(pszIndice));
    pSubindexador->SetDataPropiedad(1, resolucion);
}

// A page that shows the list which a process gives for the record.
static VCMapObjeto *PaginaDeLista(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre, char const *pszProceso)
{
    VCMapObjeto *pProceso = DeTabla(pCaja, EMITipoMapObjeto::Proceso, pszTabla, pszProceso, pszNombre);
    pProceso->SetDataPropiedad(0, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    pProceso->SetDataPropiedad(1, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    VCMapObjeto *pFormulario = Formulario(pCaja, pszTabla, pszID, pszNombre);
    Filas(pFormulario, 560, 174).Ancho(K::VistaDeDatos, "", 150)->SetIdentificador(Id("VISTA"), true);
    return pFormulario;
}

static void FormularioOrden(VCMapCaja *pCaja)
{
    VCMapObjeto *pLineas = PaginaDeLista(pCaja, "ORDENES", "S_LINEAS", "Líneas", "LINEAS_DE_ORDEN");
    VCMapObjeto *pProceso = De(EMITipoMapObjeto::Proceso, "LINEAS_DE_ORDEN");
    pProceso->SetDataPropiedad(2, Tabla("LINEAS")->GetFullID());
    Q_UNUSED(pLineas)
    VCMapObjeto *pObservaciones = Formulario(pCaja, "ORDENES", "S_OBSERVACIONES", "Observaciones");
    VCMapObjeto *pTexto = Filas(pObservaciones, 560, 174).Ancho(K::CajaDeTextoEnriquecido, "Observaciones", 150);
    SetContenidoControl(pTexto, Formula("#OBSERVACIONES"));

    VCMapObjeto *pFormulario = Formulario(pCaja, "ORDENES", "F_ORDEN", "Orden");
    pFormulario->SetEstilos(pFormulario->GetEstilos() | VCMapObjeto::BloqueoDuro);
    SetTituloOpcionalFormulario(pFormulario, Titulo("Orden", "Nueva orden", "Order", "New order"));
    Filas filas(pFormulario, 620, 460);
    Subindexador(filas.Campo(K::EdicionAlfabetica, "#CLIENTES.NAME", 300), "NAME");
    Subindexador(filas.Campo(K::EdicionNumerica, "#VEHICULOS.ID", 80), "ID", {Formula("#CLIENTES")});
    SetSoloLecturaControl(filas.Sigue(K::EdicionAlfabetica, "#VEHICULOS.MATRICULA", 214), Formula("1"));
    filas.Campo(K::EdicionFecha, "#FECHA", 130);
    filas.Campo(K::ComboBox, "#ESTADOS", 160);
    SetSoloLecturaControl(filas.Campo(K::EdicionNumerica, "#TOTAL", 130), Formula("1"));
    VCMapObjeto *pSeparador = filas.Ancho(K::SeparadorDeFormularios, "", 240);
    pSeparador->SetIdentificador(Id("PAGINAS"), true);
    Pagina(pSeparador, pLineas);
    Pagina(pSeparador, pObservaciones);
    filas.Botones({{"Totalizar", Proceso(pCaja, "TOTALIZAR", "Totalizar", EMIOrigenDeDatos::Ficha, "ORDENES")},
                   {"Aceptar", EMIComandosControl::Aceptar}, {"Cancelar", EMIComandosControl::Cancelar}});
}

static void FormularioCliente(VCMapCaja *pCaja)
{
    VCMapObjeto *pVehiculos = PaginaDeLista(pCaja, "CLIENTES", "S_VEHICULOS", "Vehículos", "VEHICULOS_DE_CLIENTE");
    De(EMITipoMapObjeto::Proceso, "VEHICULOS_DE_CLIENTE")->SetDataPropiedad(2, Tabla("VEHICULOS")->GetFullID());

    VCMapObjeto *pFiscales = Formulario(pCaja, "FISCALES", "S_FISCALES", "Datos fiscales");
    Filas fiscales(pFiscales, 560, 80);
    fiscales.Campo(K::EdicionAlfabetica, "#RAZON");
    fiscales.Campo(K::EdicionAlfabetica, "#IBAN", 240);
    VCMapObjeto *pNotas = Formulario(pCaja, "CLIENTES", "S_NOTAS", "Notas");
    SetContenidoControl(Filas(pNotas, 560, 174).Ancho(K::CajaDeTexto, "Notas", 150), Formula("#NOTAS"));

    VCMapObjeto *pFormulario = Formulario(pCaja, "CLIENTES", "F_CLIENTE", "Cliente");
    SetTituloOpcionalFormulario(pFormulario, Titulo("Cliente", "Nuevo cliente", "Client", "New client"));
    Filas filas(pFormulario, 700, 540);
    QList<Filas> columnas = filas.Columnas(234, {430, 170});
    Filas &datos = columnas[0];
    datos.Campo(K::EdicionNumerica, "#ID", 90);
    datos.Campo(K::EdicionAlfabetica, "#NAME", 300);
    datos.Campo(K::EdicionAlfabetica, "#NIF", 130);
    datos.Campo(K::EdicionAlfabetica, "#TELEFONO", 160);
    datos.Campo(K::ComboBox, "#PROVINCIAS", 160);
    datos.Campo(K::EdicionFecha, "#FECHA_ALTA", 130);
    datos.Campo(K::BotonDeCheck, "#ACTIVO", 130);
    datos.CampoSi("#ACTIVO", K::EdicionNumerica, "#LIMITE", 130);
    columnas[1].Ancho(K::TextoEstatico, "Foto", 24);
    VCMapObjeto *pFoto = columnas[1].Ancho(K::ObjetoDibujo, "Foto", 170);
    SetCampoObjetoControl(pFoto, Formula("#FOTO"));
    SetAnchoEnLayoutControl(pFoto, EMITipoRedimensionEnLayoutControl::Fijo);
    constexpr int nBordeDeEstilo = 7;                     // seen also without a picture
    pFoto->SetDataPropiedad(10, static_cast<signed char>(nBordeDeEstilo));
    pFoto->SetDataPropiedad(11, static_cast<unsigned char>(1));
    VCMapObjeto *pSeparador = filas.Ancho(K::SeparadorDeFormularios, "", 200);
    pSeparador->SetIdentificador(Id("PAGINAS"), true);
    Pagina(pSeparador, pVehiculos);
    // A page of another table comes in through an insertion point.
    VCMapObjeto *pPunto = Formulario(pCaja, "CLIENTES", "S_EXTENSIONES", "");
    pPunto->SetEstilos(pPunto->GetEstilos() | VCMapObjeto::PuntoInsercion);
    Pagina(pSeparador, pPunto);
    VCMapObjeto *pInsercion = pFiscales->NewObjeto(EMITipoMapObjeto::InsertarEn);
    constexpr unsigned char nAltaYBaja = 1 | 2;
    pInsercion->SetDataPropiedad(0, IdTotal(pPunto));
    pInsercion->SetDataPropiedad(2, nAltaYBaja);
    Pagina(pSeparador, pNotas);
    filas.AceptarYCancelar();
}

// Shows what is going to be deleted.
static void FormularioBaja(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre, std::initializer_list<char const *> campos)
{
    VCMapObjeto *pFormulario = Formulario(pCaja, pszTabla, pszID, pszNombre);
    SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
    Filas filas(pFormulario, 460, 46 + 30 * int(campos.size()));
    for (char const *pszCampo : campos)
        SetSoloLecturaControl(filas.Campo(K::EdicionAlfabetica, pszCampo, 300), Formula("1"));
    filas.Botones({{"Eliminar", EMIComandosControl::Eliminar}, {"Cancelar", EMIComandosControl::Cancelar}});
}

void CreaFormularios(VCMapCaja *pCaja)
{
    VCMapObjeto *pNombre = Formulario(pCaja, "CLIENTES", "P_NOMBRE", "Buscar clientes");
    SetEspecialBusquedasFormulario(pNombre, true);
    Filas filas(pNombre, 420, 76);
    filas.Campo(K::EdicionAlfabetica, "#NAME");
    filas.AceptarYCancelar();

    VCMapObjeto *pFechas = Formulario(pCaja, "ORDENES", "P_FECHAS", "Buscar órdenes");
    SetEspecialBusquedasFormulario(pFechas, true);
    Filas fechas(pFechas, 420, 106);
    for (char const *pszVariable : {"DESDE", "HASTA"}) {
        SetTipoVariable(Nuevo(pFechas, EMITipoMapObjeto::Variable, pszVariable), EMITipoVariable::Fecha);
        fechas.Variable(K::EdicionFecha, pszVariable, *pszVariable == 'D' ? "Desde" : "Hasta");
    }
    fechas.AceptarYCancelar();

    FormularioOrden(pCaja);
    FormularioCliente(pCaja);
    FormularioBaja(pCaja, "CLIENTES", "B_CLIENTE", "Eliminar cliente", {"#NAME", "#NIF"});
    FormularioBaja(pCaja, "ORDENES", "B_ORDEN", "Eliminar orden", {"#CLIENTES.NAME", "#FECHA"});
    FormularioBaja(pCaja, "LINEAS", "B_LINEA", "Eliminar línea", {"#ARTICULOS.NAME", "#CANTIDAD"});
}
