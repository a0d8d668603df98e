#include "subcontrol.h"

const VCMapinfo _MapinfoSubcontrol = {
    .eTipo = EMITipoMapObjeto::Subcontrol,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Subcontrol"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Subcontroles"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SUBCONTROL"),
    .szClave = "mo_generico",
    .nMagic = 0x0C18,
    .nVersion = 2,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasSubcontrol,
    .nPropiedades = int(std::size(aFilasSubcontrol)),
    .anPosiciones = anPosicionesSubcontrol.data(),
};
