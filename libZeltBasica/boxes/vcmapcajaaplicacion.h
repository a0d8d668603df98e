/*
 * Fixes the kind of the box to CajaAplicacion and marks it as complete on construction, new or
 * copied; the remaining behaviour comes from VCMapCaja.
 */
#pragma once
#include "vcmapcaja.h"

// An application box: forms, processes, menus.
class VCMapCajaAplicacion : public VCMapCaja
{
    Q_OBJECT
public:
    VCMapCajaAplicacion() : VCMapCaja(CajaAplicacion) { m_bCajaCompleta = true; }
    VCMapCajaAplicacion(VCMapCajaAplicacion const &otra) : VCMapCaja(otra) { m_bCajaCompleta = true; }
    using VCMapCaja::operator=;
    VCMapCajaAplicacion &operator=(VCMapCajaAplicacion const &otra)
    {
        VCMapCaja::operator=(otra);
        return *this;
    }
};
