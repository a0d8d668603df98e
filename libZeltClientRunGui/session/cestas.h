#pragma once
#include <QList>

class VCMainSucursalRunApp;
class VCMapObjeto;

// The baskets that users see of a table, in the running application and all it inherits, and the one they work with.
void GetCestasDeLaTabla(VCMapObjeto const *pTabla, QList<VCMapObjeto const *> &cestas);
VCMapObjeto const *GetCestaCurrentDeLaTabla(VCMapObjeto const *pTabla);      // the first one until another is chosen; may be null
void SetCestaCurrentDeLaTabla(VCMapObjeto const *pTabla, VCMapObjeto const *pCesta);
VCMainSucursalRunApp *GetSucursalDeCesta(VCMapObjeto const *pCesta);         // that keeps it; null when none is open
