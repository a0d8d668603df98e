#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND Subindexador
#define ZELT_DEF "catalogue/dictionary/subindexador.def"
#include "catalogue/filas.h"

inline bool TieneFormulaCondicionActivoSubindexador(VCMapObjeto const *pSubindexador)
{
    return !GetCondicionActivoSubindexador(pSubindexador).IsEmpty();
}
