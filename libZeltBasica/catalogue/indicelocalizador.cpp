#include "indicelocalizador.h"

const VCMapinfo _MapinfoIndiceLocalizador = {
    .eTipo = EMITipoMapObjeto::IndiceLocalizador,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Indice de localizador"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Indices de localizador"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INDLOC"),
    .szClave = "mo_indicelocalizador",
    .nMagic = 0x57AC,
    .nVersion = 2,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasIndiceLocalizador,
    .nPropiedades = int(std::size(aFilasIndiceLocalizador)),
    .anPosiciones = anPosicionesIndiceLocalizador.data(),
};
