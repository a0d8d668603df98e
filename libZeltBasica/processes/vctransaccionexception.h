#pragma once
#include "protocol/vcresultado.h"

class VCFicha;

// A run can't continue, because the server has rolled back its transaction or couldn't be asked. Thrown by value by code
// that reads or writes records, and caught by reference where the process runs.
class VCTransaccionException
{
public:
    static constexpr unsigned short FichasOcupadas = eTransaccionDeshechaPorBloqueo;       // records locked by another transaction

    explicit VCTransaccionException(unsigned short nError) : m_nError(nError) {}
    explicit VCTransaccionException(VCFicha const *pFicha);  // with the last error of its record
    virtual ~VCTransaccionException() = default;

    // True: the server couldn't be asked, so the owner of the transaction must roll it back.
    static bool EsFalloDeRed(unsigned short nError) { return VCResultado(nError).EsFalloDeRed(); }

    unsigned short m_nError;
};

// The user has stopped a run. Ends all nested runs, up to the one that he has started.
class VCDetenidaException : public VCTransaccionException
{
public:
    VCDetenidaException() : VCTransaccionException(eErrorOperacion) {}
};
