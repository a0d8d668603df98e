#pragma once
#include "processes/vcprocesador.h"

// Deletes a processor, unless a running process or a basket keeps it.
struct VCSueltaProcesador
{
    void operator()(VCProcesador *pProcesador) const
    {
        if (pProcesador && !pProcesador->m_bObjetoMemoria)
            delete pProcesador;
    }
};

// What a control, a model or a dialog was given to show.
template <typename Procesador> using VCProcesadorPropio = std::unique_ptr<Procesador, VCSueltaProcesador>;
