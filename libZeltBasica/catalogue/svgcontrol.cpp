#include "svgcontrol.h"

const VCMapinfo _MapinfoSvgcontrol = {
    .eTipo = EMITipoMapObjeto::Svgcontrol,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Control Svg"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Controles Svg"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SVGCONTROL"),
    .szClave = "mo_controlsvg",
    .nMagic = 0x0C18,
    .nVersion = 0,
    .nEstilo = 0x0011,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasSvgcontrol,
    .nPropiedades = int(std::size(aFilasSvgcontrol)),
    .anPosiciones = anPosicionesSvgcontrol.data(),
};
