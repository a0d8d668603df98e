#pragma once
#include "catalogue/accesores.h"

enum class EMIConvencionDll : qint8 {
    Default, X86Cdecl, X86Win32Std, X86Win32FastMs, X86Win32FastGnu, X86Win32ThisMs, X86Win32ThisGnu, X64Win64, X64SysV,
    Ppc32Darwin, ArmArm, ArmThumb, Mips32Eabi, Mips32Pspsdk
};
extern const VCTextosEnum _apszMODllConvenciones;

#define ZELT_KIND Dll
#define ZELT_DEF "catalogue/integration/dll.def"
#include "catalogue/filas.h"

int GetConvencionDllDyncall(EMIConvencionDll);                         // number of the calling convention
