#pragma once

class VCSolucionAbierta;

// From now on the servers of the open boxes hear every minute that this program lives, as another user may take the locks of
// one that is silent; what is shown of the others' locks follows them, and messages arrive.
void VigilaBloqueos(VCSolucionAbierta *pSolucion);
