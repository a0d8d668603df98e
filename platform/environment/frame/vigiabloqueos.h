#pragma once

class VCSolucionAbierta;

// Contacts the servers of the open boxes every minute from now on: other users may take over the locks of a silent program.
// Also updates the locks of other users that are shown, and receives messages.
void VigilaBloqueos(VCSolucionAbierta *pSolucion);
