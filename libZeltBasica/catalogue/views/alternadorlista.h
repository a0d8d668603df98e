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

// Lists the objects that can be part of an alternating list and work on these data, except the list itself.
void GetAllObjetosParaAlternadorLista(VCMapObjeto const *, EMIOrigenDeDatos, VCIdentificadorRef &, VCEnumList &, bool bNinguno);
