/*
 * Lets scripts create processors and run objects: the methods pass each call on to the script's
 * own processor or to the global launcher, and the function at the end wraps a given processor for
 * JavaScript.
 */
#include "vckorlanrootclientobjectforscript.h"
#include "lanzador.h"
#include "procesadorclient.h"
#include "script/evaluacionscript.h"
#include "services/memoria.h"
#include "shell/windows/vcmainwindow.h"

VCProcesador *VCKorlanRootClientObjectForScript::CrearProcesadorSinOrigen()
{
    return GetProcesador()->CrearProcesadorSinOrigen(nullptr);
}

VCProcesador *VCKorlanRootClientObjectForScript::CrearProcesadorFicha(VCIdentificadorRef const &tabla)
{
    return GetProcesador()->CrearProcesadorFicha(tabla);
}

VCProcesador *VCKorlanRootClientObjectForScript::CrearProcesadorLista(VCIdentificadorRef const &tabla)
{
    return GetProcesador()->CrearProcesadorLista(tabla);
}

VCProcesador *VCKorlanRootClientObjectForScript::EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pEntrada, bool &bOk)
{
    // The :: is needed because this method hides the global function of the same name. Widgets
    // belong to the GUI thread, so a script in another thread passes no parent window.
    return ::EjecutarObjeto(pObjeto, pEntrada, bOk, isGuiThread() ? GetMainWindow() : nullptr);
}

VCKorlanRootObjectForScript *ProcesadorClient_CrearRootForJavaScript(VCProcesador *pProcesador)
{
    return new VCPuenteScript<VCKorlanRootClientObjectForScript>(pProcesador, nullptr);
}
