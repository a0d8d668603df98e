#pragma once
#include "catalogue/genericos.h"
#include "processes/vcprocesador.h"

class VCEjecucion;

// A process with its input, as a client has sent it or as it waits in a queue.
struct VCEncargo {
    QString szProceso;                       // the process's identifier in the box of the session
    EMIOrigenDeDatos eOrigen = EMIOrigenDeDatos::Ninguno;
    QByteArray entrada;                      // image of the record or the list
    QByteArray variables;                    // changed local variables; empty: none

    static VCEncargo De(VCProcesador &procesador, VCMapObjeto const *pProceso, bool bVariables);     // input: the data of procesador

    // Creates a processor that has the input, or returns an error. Throws VCCargaCorrupta if the input doesn't decode.
    unsigned short Prepara(VCEjecucion &ejecucion, VCProcesadorDestroyer &pProcesador) const;
    // Runs the processor's main object. If a process fails without another reason, returns
    // eProcesoNoEjecutable: the protocol has no other code for it.
    static unsigned short Ejecuta(VCEjecucion &ejecucion, VCProcesador &procesador);
};
