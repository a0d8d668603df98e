#include "insertaren.h"

const VCMapinfo _MapinfoInsertarEn = {
    .eTipo = EMITipoMapObjeto::InsertarEn,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Inserción"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Inserciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INSERT"),
    .szClave = "mo_generico",
    .nMagic = 0x1F23,
    .nVersion = 1,
    .nEstilo = 0x0012,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasInsertarEn,
    .nPropiedades = int(std::size(aFilasInsertarEn)),
    .anPosiciones = anPosicionesInsertarEn.data(),
};
