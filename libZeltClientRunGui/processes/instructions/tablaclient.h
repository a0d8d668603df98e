#pragma once
class VCMapObjeto;
class VCProcesador;

// The instructions that only the client's processors know. A family is a table in a file of its own here, with a line in
// tablaclient.cpp. False: it is not one of them.
bool ProcesadorClient_EjecutarInstruccion(VCProcesador &proceso, VCMapObjeto const *pInstr);
