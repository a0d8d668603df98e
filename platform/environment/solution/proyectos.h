#pragma once
#include "boxes/vcmapcaja.h"

class VCVentanaEntorno;

// Each with its dialog.
void NuevoProyecto(VCVentanaEntorno &ventana, VCMapCaja::ECajaTipo eTipo);
void PropiedadesProyecto(VCVentanaEntorno &ventana, VCMapCaja *pCaja);       // only shown where its lock can't be had
