#pragma once
#include "boxes/vcmapcaja.h"

class VCVentanaEntorno;

// Both show a dialog.
void NuevoProyecto(VCVentanaEntorno &ventana, VCMapCaja::ECajaTipo eTipo);
void PropiedadesProyecto(VCVentanaEntorno &ventana, VCMapCaja *pCaja);       // read-only if the box can't be locked
