#pragma once

class VCFichaDatos;
class VCKeydirArray;
class VCMapObjeto;

// The entries that a record of its bound table gives a complex index, in place of those that the array held; it has the index's
// type and length. They are laid out as those of a plain index, with the position of the record that they lead to.
void CalcularClavesIC(VCMapObjeto const *pIndice, VCFichaDatos &ficha, VCKeydirArray &claves);
