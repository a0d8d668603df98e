#pragma once
#include <QSharedData>
#include <atomic>

// Data that other code computes from a map object and all objects below it, and caches in that map object, for
// example the record layout of a table. It doesn't change once published. Changes in the object make it invalid
// (OlvidaDerivados()), but the map object keeps it until its own destruction, so that readers need no lock. Code
// that needs it longer shares its ownership.
class VCDerivado : public QSharedData
{
public:
    VCDerivado() = default;
    virtual ~VCDerivado() = default;

private:
    friend class VCMapObjeto;
    Q_DISABLE_COPY(VCDerivado)
    mutable std::atomic<bool> m_bVigente {true};
    VCDerivado const *m_pAnterior = nullptr;           // the one before; the map object owns a reference
};
