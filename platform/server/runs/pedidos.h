#pragma once

class VCEjecucion;
class VCMapObjeto;

// True: an object or script in the program's boxes sends this process or search to the server. Otherwise only a client has
// chosen it, perhaps with an invented record and variables.
bool LoEnvianSusCajas(VCEjecucion &ejecucion, VCMapObjeto const *pPedido);
