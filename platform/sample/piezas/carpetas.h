#pragma once

class VCMapCaja;

// Sorts the objects of a box into project folders by their purpose, as a developer would.
void OrdenaEnCarpetas(VCMapCaja *pCaja);
