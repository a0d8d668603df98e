#pragma once

class VCFichaDatos;
class VCKeydirArray;
class VCMapObjeto;

// Replaces the content of claves by the entries that a record gets in a complex index. claves must have the type and the
// key length of the index. ficha must be a record of the index's primary table. The entries have the format of a plain
// index, with the number of the record to which they lead.
void CalcularClavesIC(VCMapObjeto const *pIndice, VCFichaDatos &ficha, VCKeydirArray &claves);
