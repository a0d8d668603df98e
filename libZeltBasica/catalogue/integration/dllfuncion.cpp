#include "dllfuncion.h"

static constexpr char const *aszTiposDato[] = {
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "void"), QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "char"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "unsigned char"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "short"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "unsigned short"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "int"), QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "unsigned int"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "long"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "unsigned long"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "long long"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "unsigned long long"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "bool"), QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "float"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "double"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const void*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const char*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const unsigned char*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const short*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const unsigned short*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const int*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const unsigned int*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const long*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const unsigned long*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const long long*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const unsigned long long*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const bool*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const float*"),
    QT_TRANSLATE_NOOP("MapDllFuncionTiposDato", "const double*")
};
const VCTextosEnum _apszMODllFuncionTiposDato("MapDllFuncionTiposDato", aszTiposDato);

static constexpr EMITipoMapObjeto aeHijosDllFuncion[] = {
    EMITipoMapObjeto::DllFuncionParam
};

const VCMapinfo _MapinfoDllFuncion = {
    .eTipo = EMITipoMapObjeto::DllFuncion,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Función de librería externa"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Funciones de librería externa"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LIBFUNC"),
    .szClave = "mo_generico",
    .nMagic = 0xDAA1,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosDllFuncion,
    .nHijos = int(std::size(aeHijosDllFuncion)),
    .aPropiedades = aFilasDllFuncion,
    .nPropiedades = int(std::size(aFilasDllFuncion)),
    .anPosiciones = anPosicionesDllFuncion.data(),
};
