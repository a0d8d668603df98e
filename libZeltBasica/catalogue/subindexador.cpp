#include "subindexador.h"

const VCMapinfo _MapinfoSubindexador = {
    .eTipo = EMITipoMapObjeto::Subindexador,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Subindexador"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Subindexadores"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SUBINDEXADOR"),
    .szClave = "mo_generico",
    .nMagic = 0x1F24,
    .nVersion = 0,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasSubindexador,
    .nPropiedades = int(std::size(aFilasSubindexador)),
    .anPosiciones = anPosicionesSubindexador.data(),
};
