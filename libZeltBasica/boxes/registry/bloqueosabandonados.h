#pragma once

class VCMapCaja;

// Whether the program that holds the box's edit lock has been silent for so long that another user may force the lock.
bool EstaBloqueoAbandonado(VCMapCaja const *pCaja);
