/*
 * Describes the Demonio kind of map object in one constant record, with its texts and with
 * instructions and variables as child kinds. It sets no property rows or positions, so those
 * members keep their defaults.
 */
#include "demonio.h"

static constexpr EMITipoMapObjeto aeHijosDemonio[] = {
    EMITipoMapObjeto::Instruccion, EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoDemonio = {
    .eTipo = EMITipoMapObjeto::Demonio,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Demonio"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Demonios"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "DEMONIO"),
    .szClave = "mo_demonio",
    .nMagic = 0x177A,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::ImpedirAltaManual,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosDemonio,
    .nHijos = int(std::size(aeHijosDemonio)),
};
