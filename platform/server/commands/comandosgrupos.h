#pragma once
#include "comandos.h"
#include "vccatalogo.h"

// The tables of commands, each in its own file.
extern const VCFilaComando _aComandosRun[];
extern const VCFilaComando _aComandosDev[];
extern const VCFilaComando _aComandosAdmin[];
extern const VCFilaComando _aComandosDisco[];
extern const VCFilaComando _aComandosFichas[];                       // for applications: records
extern const VCFilaComando _aComandosBusquedas[];                    // for applications: searches in indexes
extern const VCFilaComando _aComandosProcesos[];                     // for applications: processes and formulas
extern const VCFilaComando _aComandosTareas[];                       // for administrators: tasks and queues
extern const int _nComandosBusquedas;
extern const int _nComandosProcesos;
extern const int _nComandosTareas;
extern const int _nComandosRun;
extern const int _nComandosFichas;
extern const int _nComandosDev;
extern const int _nComandosAdmin;
extern const int _nComandosDisco;

template <unsigned short (*pEjecuta)(VCPeticion &)> unsigned short SoloAdministrador(VCPeticion &peticion)
{
    return peticion.pCatalogo->EsAdministrador(peticion.pSesion->nUsuario) ? pEjecuta(peticion) : static_cast<unsigned short>(eNoAutorizado);
}
