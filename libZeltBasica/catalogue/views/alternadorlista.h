#pragma once
#include "catalogue/accesores.h"

class VCEnumList;

#define ZELT_KIND AlternadorLista
#define ZELT_DEF "catalogue/views/alternadorlista.def"
#include "catalogue/filas.h"

constexpr int NumeroObjetosAlternadorLista = 10;
VCIdentificadorTotal const &GetIdObjetoAlternadorLista(VCMapObjeto const *, int n);
bool SetIdObjetoAlternadorLista(VCMapObjeto *, int n, VCIdentificadorTotal const &);
void GetIdObjetosAlternadorLista(VCMapObjeto const *, QList<VCIdentificadorTotal> &);    // without the empty ones

// Objects that can stand in an alternating list and begin with that origin, without the list itself.
void GetAllObjetosParaAlternadorLista(VCMapObjeto const *, EMIOrigenDeDatos, VCIdentificadorRef &, VCEnumList &, bool bNinguno);
