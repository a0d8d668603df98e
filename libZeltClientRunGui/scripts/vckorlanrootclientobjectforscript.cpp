#include "vckorlanrootclientobjectforscript.h"
#include "processes/lanzador.h"
#include "processes/procesadorclient.h"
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
    return ::EjecutarObjeto(pObjeto, pEntrada, bOk, isGuiThread() ? GetMainWindow() : nullptr);
}
