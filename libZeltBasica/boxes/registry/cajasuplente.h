#pragma once

class VCMapCaja;

// While it exists, this thread looks for main objects first in pCaja, then in the loaded box with the same identifier.
// Saved objects can so be read and changed in pCaja as if they were in their own box.
class VCCajaSuplente
{
public:
    explicit VCCajaSuplente(VCMapCaja const *pCaja);
    ~VCCajaSuplente();

private:
    VCCajaSuplente(VCCajaSuplente const &) = delete;
};
