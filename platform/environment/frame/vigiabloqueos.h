#pragma once

class VCSolucionAbierta;

// From now on the servers of the open boxes hear every minute that this program lives, as another user may take the locks of
// one that is silent; and what is shown of the others' locks follows them.
void VigilaBloqueos(VCSolucionAbierta *pSolucion);
