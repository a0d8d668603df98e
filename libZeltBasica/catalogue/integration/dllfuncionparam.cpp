#include "dllfuncionparam.h"

const VCMapinfo _MapinfoDllFuncionParam = {
    .eTipo = EMITipoMapObjeto::DllFuncionParam,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Parámetro de función"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Parámetros de función"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LIBFUNCPARAM"),
    .szClave = "mo_generico",
    .nMagic = 0xBAB6,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasDllFuncionParam,
    .nPropiedades = int(std::size(aFilasDllFuncionParam)),
    .anPosiciones = anPosicionesDllFuncionParam.data(),
};
