// Handlers of the frame (marco). They count events of the main window, and can prevent the
// window and its views from being closed.
#include "muestras/muestra.h"

static void CreaSucesosDelMarco(VCMuestrario &m)
{
    using S = EMISignalEventoConnect;
    static constexpr std::pair<char const *, S> aSucesos[] = {
        {"INICIOS", S::PostInicializado}, {"ABIERTAS", S::VistaAnadida}, {"ACTIVADAS", S::VistaActivada}, {"CERRADAS", S::VistaCerrada}};
    for (auto const &[pszCuenta, eSignal] : aSucesos) {
        const QByteArray baCuenta = pszCuenta;
        Variable(m.pMarco, pszCuenta, EMITipoVariable::Numerico);
        Escribe(Manejador(m.pMarco, "CUENTA_" + baCuenta, eSignal), "SetVariableLocal | " + baCuenta + " | " + baCuenta + " + 1");
    }

    // Opens a view at the start. The frame gets no event for a view that its own handler opens, so the handler counts it.
    char const *const pszOrdenes = "Todas las órdenes|All orders";
    m.Entrada("Listas|Lists", "VER_TODAS_ORDENES", pszOrdenes,
              {Busqueda(m.pAplicacion, "ORDENES", "BUS_TODAS_ORDENES", pszOrdenes, "FECHA"), De(EMITipoMapObjeto::Rejilla, "REJ_ORDENES")});
    Escribe(m.pMarco->GetObjeto(EMITipoMapObjeto::EventoSlot, Id("CUENTA_INICIOS")),
            "InterfazEjecutarAccion | VER_TODAS_ORDENES\nSetVariableLocal | ABIERTAS | 1");

    Variable(m.pMarco, "RETENIDA", EMITipoVariable::Booleano);
    const QByteArray baRetiene = R"(
        If | RETENIDA
            Mensaje | )" + Bilingue("El marco no deja cerrar nada.|The frame keeps everything open.") + R"(
            SetRetornoProcesoNo)";
    Escribe(Manejador(m.pMarco, "RETIENE_VISTA", S::PreVistaCerrada), baRetiene);
    Escribe(Manejador(m.pMarco, "RETIENE_VENTANA", S::OnClose), baRetiene);

    const auto senal = [&m](char const *pszID, char const *pszNombre, QByteArray const &baTexto) {
        VCMapObjeto const *pAccion = Accion(m.pAplicacion, pszID, pszNombre, EMIComandoAction::DispararSenal);
        Escribe(Manejador(m.pMarco, pszID, pAccion), baTexto);
        m.Entrada("Marco|Frame", pAccion);
    };
    senal("CONTAR_VISTAS", "Contar las vistas|Count the views",
          "Mensaje | " + Bilingue("Inicios: |Starts: ") + " + INICIOS + " + Bilingue(". Vistas abiertas: |. Views opened: ") + " + ABIERTAS + "
              + Bilingue(", activadas: |, activated: ") + " + ACTIVADAS + " + Bilingue(", cerradas: |, closed: ") + " + CERRADAS");
    senal("RETENER", "Retener o soltar las vistas|Hold or release the views", "SetVariableLocal | RETENIDA | RETENIDA = 0");
}

static const VCMuestra muestraSucesosDelMarco("sucesos del marco", CreaSucesosDelMarco);
