#pragma once
#include "model/emitipomapobjeto.h"
#include "model/values/vcidentificadorref.h"

class QComboBox;
class VCMapCaja;

// Adds the objects of a kind in a box and the boxes it inherits from, sorted by identifier. The item data are references.
// With pTabla, adds only objects of that table.
void AddObjetosACombo(QComboBox *pCombo, VCMapCaja const *pCaja, EMITipoMapObjeto eTipo, VCIdentificadorRef const *pTabla = nullptr);
VCIdentificadorRef GetReferenciaDeCombo(QComboBox const *pCombo);            // empty if pCombo is null
