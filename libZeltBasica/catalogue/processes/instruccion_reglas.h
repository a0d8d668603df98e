/*
 * Declares the functions that answer questions about one property, chosen by its number; forward
 * declarations suffice because classes appear only as pointers or references.
 */
#pragma once

class VCEnumList;
class VCIdentificadorRef;
class VCMapObjeto;

// Handlers of the kind Instruccion.
void GetTablaPropiedadInstruccion(int nPropiedad, VCMapObjeto *, VCIdentificadorRef &tabla);
void GetItemsPropiedadInstruccion(int nPropiedad, VCMapObjeto *, VCEnumList &);
VCMapObjeto *GetObjetoPropiedadInstruccion(int nPropiedad, VCMapObjeto const *);
void PostSetPropiedadInstruccion(int nPropiedad, VCMapObjeto *);
bool OnDeleteInstruccion(VCMapObjeto *);
