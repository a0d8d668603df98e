#pragma once
#include "script/vckorlanrootobjectforscript.h"

// The global object theRoot for scripts in the client. It works on the branch of its processor.
class VCKorlanRootClientObjectForScript : public VCKorlanRootObjectForScript
{
    Q_OBJECT
public:
    using VCKorlanRootObjectForScript::VCKorlanRootObjectForScript;

    VCProcesador *CrearProcesadorSinOrigen() override;
    VCProcesador *CrearProcesadorFicha(VCIdentificadorRef const &tabla) override;
    VCProcesador *CrearProcesadorLista(VCIdentificadorRef const &tabla) override;
    VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pEntrada, bool &bOk) override;
};
