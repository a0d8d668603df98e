// A form with a web page that shows what is typed, and counts how often the page has
// loaded; and an action that opens a web page.
#include "catalogue/processes/eventoslot.h"
#include "muestras/muestra.h"

// The typed text travels through the form's variables: the first control edits OFERTA, the page's
// formula reads it, and each finished load raises CARGAS. The count isn't part of the page's
// formula, so raising it doesn't change the page and can't start another load.
static void CreaCartel(VCMuestrario &m)
{
    VCMapObjeto *pFormulario = Formulario(m.pAplicacion, nullptr, "F_CARTEL", "Cartel de ofertas|Special offers");
    Variable(pFormulario, "OFERTA", EMITipoVariable::Alfabetico);
    Variable(pFormulario, "CARGAS", EMITipoVariable::Numerico);
    Filas filas(pFormulario, 560, 440);
    filas.Variable(EMITipoControl::EdicionAlfabetica, "OFERTA", "Oferta|Offer", 300);
    SetSoloLecturaControl(filas.Variable(EMITipoControl::EdicionNumerica, "CARGAS", "Páginas cargadas|Pages loaded", 60), Formula("1"));

    // The script of AMPLIAR and the handler AL_CARGAR find the page by this ID, so a new name must
    // be changed there too.
    VCMapObjeto *pVisor = ConId(filas.Ancho(EMITipoControl::VisorHTML, "", 310), "CARTEL");
    pVisor->SetDataPropiedad(FilaControl::Opciones, static_cast<signed char>(1));       // the content is HTML, not an address
    // An empty OFERTA gives empty content instead of a page with a blank offer.
    SetContenidoControl(pVisor, Formula(R"F(if(OFERTA = "", "", "<body style='margin:0;padding:40px;font-family:sans-serif;color:white;)F"
                                        R"F(background:linear-gradient(135deg,royalblue,teal);height:100vh;box-sizing:border-box'><h1>Taller</h1><h2>" + OFERTA + "</h2>"))F"));

    // The button runs this handler directly, so it needs no connection to a signal. Each press
    // adds 0.25 to the zoom: from 1 it goes to 1.25 and then to 1.5.
    VCMapObjeto *pAmpliar = Nuevo(pFormulario, EMITipoMapObjeto::EventoSlot, "AMPLIAR");
    SetLenguajeEventoSlot(pAmpliar, 1);
    SetFileScriptEventoSlot(pAmpliar, "var cartel = theRoot.dataView().control(\"CARTEL\");\n"
                                      "cartel.setLinkDelegationPolicy(VCWebView.DelegateAllLinks);\n"
                                      "cartel.setZoomFactor(cartel.zoomFactor() + 0.25);\n");
    filas.Botones({{"Ampliar|Enlarge", pAmpliar}});

    Escribe(Manejador(pFormulario, "AL_EMPEZAR", EMISignalEventoConnect::PreInicializacion),
            "SetVariableLocal | OFERTA | " + Bilingue("Cambio de aceite por 49 euros|Oil change for 49 euros"));
    Escribe(Manejador(pFormulario, "AL_CARGAR", EMISignalEventoConnect::LoadFinished, "CARTEL"), "SetVariableLocal | CARGAS | CARGAS + 1");
    m.Entrada("Web", "VER_CARTEL", "Cartel de ofertas|Special offers", {pFormulario});
}

static void CreaPaginasWeb(VCMuestrario &m)
{
    CreaCartel(m);
    VCMapObjeto *pAction = Accion(m.pAplicacion, "VER_HORARIO", "Horario|Opening hours", EMIComandoAction::PaginaWeb);
    // The action refers to a constant, and the constant holds the whole page as a data: address,
    // so nothing is fetched from a server.
    SetIDObjetoComandoAction(pAction, IdTotal(Nuevo(m.pAplicacion, EMITipoMapObjeto::Constante, "URL_HORARIO",
                                                    "data:text/html,<title>Horario</title><h1>8:00 - 18:00</h1>")));
    m.Entrada("Web", pAction);
}

static const VCMuestra muestraPaginasWeb("paginasweb", CreaPaginasWeb);
