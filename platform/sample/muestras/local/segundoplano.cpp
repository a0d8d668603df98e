// A slow process that runs in a thread of its own, in a queue or on the server; and the monitor of such runs.
#include "muestras/muestra.h"

// One process, REPASA_CLIENTES, is offered in three ways, and its script is the same in all of
// them. What changes is the menu entry that starts it.
static void CreaSegundoPlano(VCMuestrario &m)
{
    char const *const pszSubmenu = "Segundo plano|Background";
    VCMapObjeto *pRepaso = Proceso(m.pAplicacion, "REPASA_CLIENTES", "Repasar los clientes|Review the customers");
    Variable(pRepaso, "TODOS", EMITipoVariable::Numerico);
    Variable(pRepaso, "VISTOS", EMITipoVariable::Numerico);
    Escribe(pRepaso, R"(
        CargarLista | CLIENTES | NAME
            SetVariableLocal | TODOS | sysListSize
            RecorrerListaSoloLectura
                SetVariableLocal | VISTOS | VISTOS + 1
                TitularTransaccion | )" + Bilingue("Repasando a |Reviewing ") + R"( + #NAME
                SetPorcentajeHecho | VISTOS * 100 / TODOS
                Esperar | 100)");
    VCMapObjeto const *pCola = Nuevo(m.pAplicacion, EMITipoMapObjeto::Cola, "REPASOS", "Repasos|Reviews");

    // Returns the action so that the caller can still change it after it is in the menu, as the
    // queued entry does.
    const auto accion = [&](char const *pszID, char const *pszNombre) {
        VCMapObjeto *pAccion = Accion(m.pAplicacion, pszID, pszNombre, EMIComandoAction::EjecutarProceso2Plano);
        SetIDObjetoComandoAction(pAccion, IdTotal(pRepaso));
        m.Entrada(pszSubmenu, pAccion);
        return pAccion;
    };
    accion("REPASA_APARTE", "Repasar los clientes|Review the customers");
    SetIDColaComandoAction(accion("REPASA_EN_COLA", "Repasar los clientes en una cola|Review the customers in a queue"), IdTotal(pCola));
    VCMapObjeto *pEncarga = Proceso(m.pAplicacion, "ENCARGA_REPASO", "Repasar los clientes en el servidor|Review the customers on the server");
    // The process is named here by its ID inside a text, so a change of REPASA_CLIENTES above must
    // be repeated here.
    Escribe(pEncarga, "EjecutarProceso | REPASA_CLIENTES | 3");
    m.Entrada(pszSubmenu, "REPASA_EN_SERVIDOR", "Repasar los clientes en el servidor|Review the customers on the server", {pEncarga});
    m.Entrada(pszSubmenu, Accion(m.pAplicacion, "VER_MONITOR", "Monitor", EMIComandoAction::ArchivoMultitarea));
}

static const VCMuestra muestraSegundoPlano("segundoplano", CreaSegundoPlano);
