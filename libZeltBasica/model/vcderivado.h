#pragma once
#include <QSharedData>
#include <atomic>

// What other parts of the system work out from a map object and all that lies below it, and keep with it: the record
// layout of a table, for one. Never changed once published. Any change in the object makes a new one necessary, but the
// former ones live as long as the object, so that readers need no lock, and longer for whoever shares their ownership.
class VCDerivado : public QSharedData
{
public:
    VCDerivado() = default;
    virtual ~VCDerivado() = default;

private:
    friend class VCMapObjeto;
    Q_DISABLE_COPY(VCDerivado)
    mutable std::atomic<bool> m_bVigente {true};
    VCDerivado const *m_pAnterior = nullptr;           // one reference is the map object's
};
