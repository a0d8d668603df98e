#pragma once
#include "catalogue/accesores.h"
#include "catalogue/integration/dll.h"

// The C type of a result or parameter. Those from 14 on are pointers to constant values.
enum class EMITipoDatoDllFuncion : qint8 {
    Void, Char, UChar, Short, UShort, Int, UInt, Long, ULong, LongLong, ULongLong, Bool, Float, Double,
    PVoid, PChar, PUChar, PShort, PUShort, PInt, PUInt, PLong, PULong, PLongLong, PULongLong, PBool, PFloat, PDouble
};
extern const VCTextosEnum _apszMODllFuncionTiposDato;

#define ZELT_KIND DllFuncion
#define ZELT_DEF "catalogue/integration/dllfuncion.def"
#include "catalogue/filas.h"
