#pragma once

class VCEjecucion;
class VCMapObjeto;

// Whether some object that the program has open sends this process or search to the server itself. Any client may name any of
// them, with a record and variables that it makes up.
bool LoEnvianSusCajas(VCEjecucion &ejecucion, VCMapObjeto const *pPedido);
