#pragma once

class VCMainSucursalRun;
class VCMapObjeto;
class VCProcesadorListaClient;
class VCTabladir;

// Returns a new processor with this list and main object. The caller takes ownership of it, and the processor of pTabladir.
// Null without branch or list, or if no branch of this tree has the object's table.
VCProcesadorListaClient *CreaListaDeObjeto(VCMapObjeto const *pObjeto, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir);
