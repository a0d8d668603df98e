// Reminders for clients: data catchers in a form and in a grid, a button that searches for the
// client, and a field that contains a formula.
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/lists/listview.h"
#include "muestras/muestra.h"

// Builds the sample of client reminders: a table linked to CLIENTES, a dialog form and an editable
// grid. CreaAvisos makes the table first and then one list of candidate clients, which the client
// catcher of the form and that of the grid both use. RejillaDeAvisos creates the form itself, as
// the grid needs its identifier for adding and editing. The form's Find button uses a locator of
// another sample, which is why the registration at the end names "localizadores".
static void TablaDeAvisos(VCMapCaja *pCaja)
{
    VCMapObjeto *pAvisos = Maestra(pCaja, "AVISOS", "Aviso|Reminder", "Avisos|Reminders");
    // The form and the grid reach the client through this link: #CLIENTES is the client's key and
    // #CLIENTES.NAME the name.
    CrearEnlace(Tabla("CLIENTES"), pAvisos, false);
    Campo(pAvisos, EMITipoCampo::Alfa40, "MATRICULA", "Matrícula|Registration", 6);
    CampoObjeto(pAvisos, EMITipoCampoObjeto::Formula, "CONDICION", "Avisar si|Remind if");
}

// The formula gives the text of each candidate. CazadorDe takes just the identifier of the list
// returned here.
static VCMapObjeto *ListaDeCandidatos(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszContenido)
{
    VCMapObjeto *pVista = DeTabla(pCaja, EMITipoMapObjeto::ListView, pszTabla, pszID, "Candidatos|Candidates");
    SetViewModeListView(pVista, EMIViewModeListView::Lista);
    SetWrappingListView(pVista, false);
    SetFormulaContenidoListView(pVista, Formula(pszContenido));
    return pVista;
}

// Makes a control search another table: the typed text is looked up in pszCampo, and pszResultado,
// worked out on the chosen record, gives the value for the control's own field. For the client the
// user types a NAME and the field gets the #ID. The control is also named after the table, so two
// catchers for one table in the same form would share a name.
static VCMapObjeto *CazadorDe(VCMapObjeto *pControl, char const *pszTabla, char const *pszCampo, char const *pszResultado, VCMapObjeto const *pVista)
{
    SetTablaApuntadaControl(pControl, Tabla(pszTabla)->GetFullID());
    SetIDCampoDeLaTablaApuntadaControl(pControl, Id(pszCampo));
    SetFormulaResultTablaApuntadaControl(pControl, Formula(pszResultado));
    SetAutocompletarControl(pControl, true);
    SetIDObjetoPVCListaControl(pControl, IdTotal(pVista));
    return ConId(pControl, pszTabla);
}

static VCMapObjeto *FormularioDeAviso(VCMapCaja *pCaja, VCMapObjeto const *pClientes)
{
    using K = EMITipoControl;
    VCMapObjeto *pFormulario = Formulario(pCaja, "AVISOS", "F_AVISO", "Aviso|Reminder");
    SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
    Filas filas(pFormulario, 520, 176);
    ConId(filas.Campo(K::EdicionAlfabetica, "#NAME"), "MOTIVO");
    VCMapObjeto *pCliente = filas.Variable(K::DataCatcherEdit, "#CLIENTES", "Cliente|Customer", 0);
    SetContenidoInicialControl(CazadorDe(pCliente, "CLIENTES", "NAME", "#ID", pClientes), Formula("#CLIENTES"));
    // Offers only that client's vehicles. The field gets the registration number of the selected one.
    VCMapObjeto *pVehiculo = filas.Variable(K::DataCatcherEdit, "#MATRICULA", "Vehículo nº|Vehicle no.", 90);
    CazadorDe(pVehiculo, "VEHICULOS", "ID", "#MATRICULA", ListaDeCandidatos(pCaja, "VEHICULOS", "LV_AVISO_VEHICULOS", "#NAME"));
    // #CLIENTES is read from the reminder, not from the vehicle. It gives the client by which the
    // search in VEHICULOS is narrowed.
    VCListaFormulas resolucion;
    resolucion.append(Formula("#CLIENTES"));
    Subindexador(pVehiculo, "ID", resolucion);
    // The constant formula 1 makes the field read-only for every record, so the registration comes
    // from the catcher beside it and not from the keyboard.
    SetSoloLecturaControl(filas.Sigue(K::EdicionAlfabetica, "#MATRICULA"), Formula("1"));
    ConId(filas.Campo(K::EdicionFormula, "#CONDICION"), "CONDICION");

    // The call to first() picks the Find button, which the next two calls set up, so it has to
    // stay at the head of the list.
    VCMapObjeto *pLocalizar = filas.Botones({{"&Localizar...|&Find...", EMIComandosControl::LocalizarMaestro},
                                             {"Aceptar|OK", EMIComandosControl::Aceptar},
                                             {"Cancelar|Cancel", EMIComandosControl::Cancelar}}).first();
    SetIDCampoComandoControl(pLocalizar, Id("CLIENTES"));
    SetIdObjetoComandoControl(pLocalizar, IdTotal(De(EMITipoMapObjeto::Localizador, "LOC_CLIENTES")));
    return pFormulario;
}

static VCMapObjeto *RejillaDeAvisos(VCMapCaja *pCaja, VCMapObjeto const *pClientes)
{
    VCMapObjeto *pRejilla = Rejilla(pCaja, "AVISOS", "REJ_AVISOS", "Avisos|Reminders");
    SetEditableRejilla(pRejilla, true);
    SetEditableCuerpoColumna(Estira(Columna(pRejilla, "#NAME", "Motivo|Reason", 220)), true);
    VCMapObjeto *pCliente = Columna(pRejilla, "#CLIENTES.NAME", "Cliente|Customer", 260);
    SetEditableCuerpoColumna(pCliente, true);
    SetTipoEditorCuerpoColumna(pCliente, EMITipoEditorColumna::DataCatcherEdit);
    // The column shows a field of CLIENTES, so the field of the reminder that the choice changes
    // has to be given apart. It receives the #ID of the client.
    SetIDCampoModificableColumna(pCliente, Id("CLIENTES"));
    SetTablaApuntadaColumna(pCliente, Tabla("CLIENTES")->GetFullID());
    SetIDCampoDeLaTablaApuntadaColumna(pCliente, Id("NAME"));
    SetFormulaResultTablaApuntadaColumna(pCliente, Formula("#ID"));
    SetContenidoInicialColumna(pCliente, Formula("#CLIENTES"));
    SetAutocompletarColumna(pCliente, true);
    SetIDObjetoPVCListaColumna(pCliente, IdTotal(pClientes));
    Columna(pRejilla, "#MATRICULA", "Matrícula|Registration", 110);
    const VCIdentificadorTotal formulario = IdTotal(FormularioDeAviso(pCaja, pClientes));
    SetFormularioAltaRejilla(pRejilla, formulario);
    SetFormularioModificacionRejilla(pRejilla, formulario);
    return pRejilla;
}

static void CreaAvisos(VCMuestrario &m)
{
    TablaDeAvisos(m.pDatos);
    VCMapObjeto const *pClientes = ListaDeCandidatos(m.pAplicacion, "CLIENTES", "LV_AVISO_CLIENTES", "#NAME");
    m.Entrada("Formularios|Forms", "VER_AVISOS", "Avisos a clientes|Customer reminders",
              {Busqueda(m.pAplicacion, "AVISOS", "BUS_AVISOS", "Avisos|Reminders", "ID"), RejillaDeAvisos(m.pAplicacion, pClientes)});
}

// Records count from 1: n = 2 gives "Revisión anual" and client 20. The number of records in the
// registration can't exceed the number of texts here.
static VCValoresTaller RegistroDeAviso(int n)
{
    static char const *const apszMotivos[] = {"Cambio de aceite", "Revisión anual", "Neumáticos de invierno"};
    return {{"NAME", QString::fromUtf8(apszMotivos[n - 1])}, {"CLIENTES", n * 10}};
}

static const VCMuestra muestraAvisos("avisos", CreaAvisos, {{"AVISOS", 3, RegistroDeAviso}}, {"localizadores"});
