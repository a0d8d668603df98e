#pragma once

class VCMapCaja;

// While it lives, this thread finds the main objects of that box before those of the loaded one that it is called like. So what
// an image holds can be read and changed as if it were in its place.
class VCCajaSuplente
{
public:
    explicit VCCajaSuplente(VCMapCaja const *pCaja);
    ~VCCajaSuplente();

private:
    VCCajaSuplente(VCCajaSuplente const &) = delete;
};
