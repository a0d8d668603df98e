#include "dispositivoserie.h"

const VCMapinfo _MapinfoDispositivoSerie = {
    .eTipo = EMITipoMapObjeto::DispositivoSerie,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Dispositivo serie"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Dispositivos serie"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SERIAL"),
    .szClave = "mo_dispositivoserie",
    .nMagic = 0xD122,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasDispositivoSerie,
    .nPropiedades = int(std::size(aFilasDispositivoSerie)),
    .anPosiciones = anPosicionesDispositivoSerie.data(),
};
