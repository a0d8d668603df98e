#pragma once
class VCMapObjeto;
class VCProcesador;

// Runs an instruction that only the client's processors have. Each family of instructions is a table in its own file here,
// with a line in tablaclient.cpp. False: the instruction is in none of them.
bool ProcesadorClient_EjecutarInstruccion(VCProcesador &proceso, VCMapObjeto const *pInstr);
