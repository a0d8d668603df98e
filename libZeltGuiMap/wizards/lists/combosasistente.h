#pragma once
#include "model/emitipomapobjeto.h"
#include "model/values/vcidentificadorref.h"

class QComboBox;
class VCMapCaja;

// The objects of a kind that a box sees, by identifier, each with its reference; with a table, only those bound to it.
void AddObjetosACombo(QComboBox *pCombo, VCMapCaja const *pCaja, EMITipoMapObjeto eTipo, VCIdentificadorRef const *pTabla = nullptr);
VCIdentificadorRef GetReferenciaDeCombo(QComboBox const *pCombo);            // empty for null
