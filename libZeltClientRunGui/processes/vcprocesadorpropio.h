#pragma once
#include "processes/vcprocesador.h"

// Deletes a processor, unless it is marked as kept by others: for example by a process or a basket.
struct VCSueltaProcesador
{
    void operator()(VCProcesador *pProcesador) const
    {
        if (pProcesador && !pProcesador->m_bObjetoMemoria)
            delete pProcesador;
    }
};

// Pointer to the processor that a control, a model or a dialog shows.
template <typename Procesador> using VCProcesadorPropio = std::unique_ptr<Procesador, VCSueltaProcesador>;
