#pragma once
#include "model/emitipomapobjeto.h"

// Whether objects of that kind show data: in a control, which VCPVControl::CrearPVC makes, or as a dialog, which
// LanzarObjetoPVC runs. All three read the table in tiposdevista.cpp.
bool EsTipoDeVista(EMITipoMapObjeto eTipo);
