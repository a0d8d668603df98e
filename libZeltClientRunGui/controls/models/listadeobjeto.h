#pragma once

class VCMainSucursalRun;
class VCMapObjeto;
class VCProcesadorListaClient;
class VCTabladir;

// A processor for that object over the list, which it takes; the caller's. Null without a branch, without a list, or when no
// branch of that tree runs the object's table.
VCProcesadorListaClient *CreaListaDeObjeto(VCMapObjeto const *pObjeto, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir);
