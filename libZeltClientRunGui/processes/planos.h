#pragma once

class VCIdentificadorRef;
class VCMapObjeto;
class VCProcesador;

// Run a process or a search on the data of a processor, outside of the calling thread. Plano 2: in the background of the
// client. 3: on the server, while the caller waits. 4: in a queue of the server. bVariables: sends the changed local
// variables, too; with 3, changes made by the server are copied back.
bool ProcesadorClient_EjecutarProcesoPlano2(VCProcesador *, VCMapObjeto const *pProceso, VCIdentificadorRef const &cola);
bool ProcesadorClient_EjecutarProcesoPlano3(VCProcesador *, VCMapObjeto const *pProceso, bool bVariables);     // sets the output
bool ProcesadorClient_EjecutarProcesoPlano4(VCProcesador *, VCMapObjeto const *pProceso, bool bVariables);
bool ProcesadorClient_BusquedaPlano3(VCProcesador *, VCMapObjeto const *pBusqueda, bool bVariables);           // sets the output
