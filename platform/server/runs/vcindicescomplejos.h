#pragma once
#include "records/vcfichas.h"

class VCIdentificadorPrimario;

// The entries of the complex indexes. They only exist in memory. The first search after the server's start or after a
// change of the deployed boxes computes them, and each later search first updates those that depend on changed records. So
// writes needn't update them, and crashes and rollbacks can't damage them.
class VCIndicesComplejos
{
public:
    struct Hallado {
        VCTablaPtr pTabla;                               // table of the records that are found
        std::shared_ptr<VCIndiceGuardado const> pIndice; // current entries; null: unknown index
    };
    Hallado Get(VCEjecucion &ejecucion, qint32 nInstancia, VCIdentificadorPrimario const &id);
    // Computes all entries again: formulas can depend on more than records.
    bool Rehaz(VCEjecucion &ejecucion, qint32 nInstancia, VCIdentificadorPrimario const &id, VCFichas::Avance const &avance);
    void Olvida();                                       // call after the deployed boxes have changed

private:
    class Indice;
    Hallado PonAlDia(VCEjecucion &ejecucion, qint32 nInstancia, VCIdentificadorPrimario const &id, VCFichas::Avance const &avance);

    QMutex m_mutex;                                      // guards the map, not the indexes
    QHash<VCMapObjeto const *, std::shared_ptr<Indice>> m_indices;
};
