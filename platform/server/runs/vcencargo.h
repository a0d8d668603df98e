#pragma once
#include "catalogue/genericos.h"
#include "processes/vcprocesador.h"

class VCEjecucion;

// A process with what it is to run over, as it came from a client or waits in a queue.
struct VCEncargo {
    QString szProceso;                       // in the box of the session that runs it
    EMIOrigenDeDatos eOrigen = EMIOrigenDeDatos::Ninguno;
    QByteArray entrada;                      // the image of its record or its list
    QByteArray variables;                    // of local ones; empty: none came

    static VCEncargo De(VCProcesador &procesador, VCMapObjeto const *pProceso, bool bVariables);     // over its data

    // A processor that is ready for it, or a refusal. Throws VCCargaCorrupta.
    unsigned short Prepara(VCEjecucion &ejecucion, VCProcesadorDestroyer &pProcesador) const;
    // Runs a processor's main object. One that answers no counts as one that could not be run: no reply can say more.
    static unsigned short Ejecuta(VCEjecucion &ejecucion, VCProcesador &procesador);
};
