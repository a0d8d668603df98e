#pragma once
#include "comandos.h"
#include "vccatalogo.h"

// The rows of each command group, one file each.
extern const VCFilaComando _aComandosRun[];
extern const VCFilaComando _aComandosDev[];
extern const VCFilaComando _aComandosAdmin[];
extern const VCFilaComando _aComandosDisco[];
extern const VCFilaComando _aComandosFichas[];                       // run commands on records
extern const VCFilaComando _aComandosBusquedas[];                    // … on their indexes
extern const VCFilaComando _aComandosProcesos[];                     // … that run objects of the boxes
extern const VCFilaComando _aComandosTareas[];                       // administration commands on tasks and queues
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
