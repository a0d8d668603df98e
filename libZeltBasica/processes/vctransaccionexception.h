#pragma once

class VCFicha;

// The server has undone the open transaction. Thrown by value by whatever reads or writes records, caught by reference
// where the process runs.
class VCTransaccionException
{
public:
    static constexpr unsigned short FichasOcupadas = 30;   // records held by another transaction

    explicit VCTransaccionException(unsigned short nError) : m_nError(nError) {}
    explicit VCTransaccionException(VCFicha const *pFicha);  // the last error of its record
    virtual ~VCTransaccionException() = default;

    // The server could not be asked, and so has undone nothing: the transaction's owner must.
    static bool EsFalloDeRed(unsigned short nError) { return nError == 1 || nError == 31; }

    unsigned short m_nError;
};
