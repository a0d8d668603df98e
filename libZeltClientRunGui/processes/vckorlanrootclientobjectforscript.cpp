#include "vckorlanrootclientobjectforscript.h"
#include "lanzador.h"
#include "procesadorclient.h"
#include "script/evaluacionscript.h"
#include "services/memoria.h"
#include "shell/windows/vcmainwindow.h"

VCProcesador *VCKorlanRootClientObjectForScript::CrearProcesadorSinOrigen()
{
    return ProcesadorClient_CrearProcesadorSinOrigen(ProcesadorClient_GetSucursal(GetProcesador()), nullptr);
}

VCProcesador *VCKorlanRootClientObjectForScript::CrearProcesadorFicha(VCIdentificadorRef const &tabla)
{
    return ProcesadorClient_CrearProcesadorFicha(ProcesadorClient_GetSucursal(GetProcesador()), tabla);
}

VCProcesador *VCKorlanRootClientObjectForScript::CrearProcesadorLista(VCIdentificadorRef const &tabla)
{
    return ProcesadorClient_CrearProcesadorLista(ProcesadorClient_GetSucursal(GetProcesador()), tabla);
}

VCProcesador *VCKorlanRootClientObjectForScript::EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pEntrada, bool &bOk)
{
    return ::EjecutarObjeto(pObjeto, pEntrada, bOk, isGuiThread() ? GetMainWindow() : nullptr);
}

VCKorlanRootObjectForScript *ProcesadorClient_CrearRootForJavaScript(VCProcesador *pProcesador)
{
    return new VCPuenteScript<VCKorlanRootClientObjectForScript>(pProcesador, nullptr);
}
