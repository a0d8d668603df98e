#include "historico.h"

const VCMapinfo _MapinfoHistorico = {
    .eTipo = EMITipoMapObjeto::Historico,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Enlace plural"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Enlaces plurales"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "HISTORICO"),
    .szClave = "mo_historico",
    .nMagic = 0x13AB,
    .nVersion = 0,
    .nEstilo = 0x004A,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasHistorico,
    .nPropiedades = int(std::size(aFilasHistorico)),
    .anPosiciones = anPosicionesHistorico.data(),
};
