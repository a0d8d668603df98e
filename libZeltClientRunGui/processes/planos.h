#pragma once

class VCIdentificadorRef;
class VCMapObjeto;
class VCProcesador;

// Where else a process of the client may run: 2 in the background, 3 on the server while the caller waits, 4 in a queue of the
// server. Each runs over the processor's data. bVariables: the changed local variables go along and, in 3, come back.
bool ProcesadorClient_EjecutarProcesoPlano2(VCProcesador *, VCMapObjeto const *pProceso, VCIdentificadorRef const &cola);
bool ProcesadorClient_EjecutarProcesoPlano3(VCProcesador *, VCMapObjeto const *pProceso, bool bVariables);     // leaves its output
bool ProcesadorClient_EjecutarProcesoPlano4(VCProcesador *, VCMapObjeto const *pProceso, bool bVariables);
bool ProcesadorClient_BusquedaPlano3(VCProcesador *, VCMapObjeto const *pBusqueda, bool bVariables);           // leaves its list
