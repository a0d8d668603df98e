#include "ficheroadjunto.h"

const VCMapinfo _MapinfoFicheroAdjunto = {
    .eTipo = EMITipoMapObjeto::FicheroAdjunto,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Fichero adjunto"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Ficheros adjuntos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FIEXT"),
    .szClave = "mo_ficheroadjunto",
    .nMagic = 0xD122,
    .nVersion = 0,
    .nEstilo = 0x0019,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasFicheroAdjunto,
    .nPropiedades = int(std::size(aFilasFicheroAdjunto)),
    .anPosiciones = anPosicionesFicheroAdjunto.data(),
};
