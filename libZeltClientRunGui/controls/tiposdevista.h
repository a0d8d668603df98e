#pragma once
#include "model/emitipomapobjeto.h"

// Returns whether objects of this kind show data: in a control that VCPVControl::CrearPVC() creates, or in a dialog that
// LanzarObjetoPVC() runs. All three functions use the table in tiposdevista.cpp.
bool EsTipoDeVista(EMITipoMapObjeto eTipo);
