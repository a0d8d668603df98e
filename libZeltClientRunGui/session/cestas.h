#pragma once
#include <QList>

class VCMainSucursalRunApp;
class VCMapObjeto;

// The baskets (cestas) of a table that users can see, in the running application and the boxes that it inherits from, and
// the current one, which the user works with.
void GetCestasDeLaTabla(VCMapObjeto const *pTabla, QList<VCMapObjeto const *> &cestas);
VCMapObjeto const *GetCestaCurrentDeLaTabla(VCMapObjeto const *pTabla);      // the first one until another is selected; can be null
void SetCestaCurrentDeLaTabla(VCMapObjeto const *pTabla, VCMapObjeto const *pCesta);
VCMainSucursalRunApp *GetSucursalDeCesta(VCMapObjeto const *pCesta);         // the branch that owns it; null if it isn't open
