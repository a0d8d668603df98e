/*
 * Describes the Encarpetado kind with names, identification and style flags only. It sets no
 * properties, children or handlers, so those fields keep their VCMapinfo defaults.
 */
#include "encarpetado.h"

const VCMapinfo _MapinfoEncarpetado = {
    .eTipo = EMITipoMapObjeto::Encarpetado,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Encarpetado de histórico"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Encarpetados de histórico"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ENCARPETADO"),
    .szClave = "mo_generico",
    .nMagic = 0x0FB4,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::ImpedirAltaManual,
    .nEstiloMask = 0x1,
};
