#pragma once

class VCMapCaja;

// While an object of this class exists, its thread looks for main objects first in pCaja, then in the loaded box with the
// same identifier. So saved objects can be read into pCaja and changed there as if they were in their own box.
class VCCajaSuplente
{
public:
    explicit VCCajaSuplente(VCMapCaja const *pCaja);
    ~VCCajaSuplente();

private:
    VCCajaSuplente(VCCajaSuplente const &) = delete;
};
