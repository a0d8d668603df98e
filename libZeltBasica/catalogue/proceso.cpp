/*
 * Describes the Proceso kind of map object in one constant record: its texts, property rows and
 * positions, and the two child kinds it lists, instructions and variables, which the record refers
 * to by pointer and count.
 */
#include "proceso.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Instruccion, EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoProceso = {
    .eTipo = EMITipoMapObjeto::Proceso,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Proceso"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Procesos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "PROCESO"),
    .szClave = "mo_proceso",
    .nMagic = 0x0FFA,
    .nVersion = 1,
    .nEstilo = 0x051D,
    .nEstiloMask = 0x41,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasProceso,
    .nPropiedades = int(std::size(aFilasProceso)),
    .anPosiciones = anPosicionesProceso.data(),
};
