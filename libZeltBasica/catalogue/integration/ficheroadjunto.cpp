#include "ficheroadjunto.h"

const VCMapinfo _MapinfoFicheroAdjunto = {
    .eTipo = EMITipoMapObjeto::FicheroAdjunto,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Fichero adjunto"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Ficheros adjuntos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FIEXT"),
    .szClave = "mo_ficheroadjunto",
    .nMagic = 0xD122,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasFicheroAdjunto,
    .nPropiedades = int(std::size(aFilasFicheroAdjunto)),
    .anPosiciones = anPosicionesFicheroAdjunto.data(),
};
