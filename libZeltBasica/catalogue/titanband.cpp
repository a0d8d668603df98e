#include "titanband.h"

const VCMapinfo _MapinfoTitanBand = {
    .eTipo = EMITipoMapObjeto::TitanBand,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Banda"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Bandas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "BANDA"),
    .szClave = "mo_banda",
    .nMagic = 0x31BA,
    .nVersion = 0,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasTitanBand,
    .nPropiedades = int(std::size(aFilasTitanBand)),
    .anPosiciones = anPosicionesTitanBand.data(),
};
