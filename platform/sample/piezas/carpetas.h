#pragma once

class VCMapCaja;

// Puts the objects of a box into project folders by what they are for, as a developer would keep them.
void OrdenaEnCarpetas(VCMapCaja *pCaja);
