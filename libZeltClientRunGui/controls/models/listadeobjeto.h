#pragma once

class VCMainSucursalRun;
class VCMapObjeto;
class VCProcesadorListaClient;
class VCTabladir;

// Returns a processor with this list and main object, which the caller owns. Takes ownership of pTabladir. Null without
// branch or list, or if no branch of this tree has the object's table.
VCProcesadorListaClient *CreaListaDeObjeto(VCMapObjeto const *pObjeto, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir);
