#include "dll.h"

static constexpr char const *aszConvenciones[] = {
    "C_DEFAULT", "C_X86_CDECL", "C_X86_WIN32_STD", "C_X86_WIN32_FAST_MS", "C_X86_WIN32_FAST_GNU",
    "C_X86_WIN32_THIS_MS", "C_X86_WIN32_THIS_GNU", "C_X64_WIN64", "C_X64_SYSV", "C_PPC32_DARWIN", "C_ARM_ARM",
    "C_ARM_THUMB", "C_MIPS32_EABI", "C_MIPS32_PSPSDK"
};
const VCTextosEnum _apszMODllConvenciones("MapDllConvenciones", aszConvenciones);

static constexpr EMITipoMapObjeto aeHijosDll[] = {
    EMITipoMapObjeto::DllFuncion
};

const VCMapinfo _MapinfoDll = {
    .eTipo = EMITipoMapObjeto::Dll,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Librería externa"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Librerías externas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "DLL"),
    .szClave = "mo_dll",
    .nMagic = 0x17CA,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosDll,
    .nHijos = int(std::size(aeHijosDll)),
    .aPropiedades = aFilasDll,
    .nPropiedades = int(std::size(aFilasDll)),
    .anPosiciones = anPosicionesDll.data(),
};

int GetConvencionDllDyncall(EMIConvencionDll eConvencion)
{
    static constexpr int anModos[] = {0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 14, 15, 12, 12};
    const int n = int(eConvencion);
    return n >= 0 && n < int(std::size(anModos)) ? anModos[n] : 0;
}
