#pragma once
#include "protocol/vcresultado.h"

class VCFicha;

// A run can't go on: the server has undone its transaction, or could not be asked. Thrown by value by whatever reads or writes
// records, caught by reference where the process runs.
class VCTransaccionException
{
public:
    static constexpr unsigned short FichasOcupadas = eTransaccionDeshechaPorBloqueo;       // records held by another transaction

    explicit VCTransaccionException(unsigned short nError) : m_nError(nError) {}
    explicit VCTransaccionException(VCFicha const *pFicha);  // the last error of its record
    virtual ~VCTransaccionException() = default;

    // The server could not be asked, and so has undone nothing: the transaction's owner must.
    static bool EsFalloDeRed(unsigned short nError) { return VCResultado(nError).EsFalloDeRed(); }

    unsigned short m_nError;
};

// The user has stopped it. It ends the runs that have called one another up to the one that he started.
class VCDetenidaException : public VCTransaccionException
{
public:
    VCDetenidaException() : VCTransaccionException(eErrorOperacion) {}
};
