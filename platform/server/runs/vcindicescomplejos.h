#pragma once
#include "records/vcfichas.h"

class VCIdentificadorPrimario;

// The entries of the complex indexes. They follow from the records alone, so they are kept in memory only: made at the first
// search after the start, and before each later one made again for the records whose paths lead over one that has changed.
// No write waits for them, and no crash or undo can leave them wrong.
class VCIndicesComplejos
{
public:
    struct Hallado {
        VCTablaPtr pTabla;                               // the search table
        std::shared_ptr<VCIndiceGuardado const> pIndice; // as it is now; null for an unknown one
    };
    Hallado Get(VCEjecucion &ejecucion, qint32 nInstancia, VCIdentificadorPrimario const &id);
    // All anew: its formulas may read what no record tells.
    bool Rehaz(VCEjecucion &ejecucion, qint32 nInstancia, VCIdentificadorPrimario const &id, VCFichas::Avance const &avance);
    void Olvida();                                       // after the running boxes have changed

private:
    class Indice;
    Hallado PonAlDia(VCEjecucion &ejecucion, qint32 nInstancia, VCIdentificadorPrimario const &id, VCFichas::Avance const &avance);

    QMutex m_mutex;                                      // the map, not what it holds
    QHash<VCMapObjeto const *, std::shared_ptr<Indice>> m_indices;
};
