/*
 * Describes a logical printer to the catalogue with its names and style bits alone; it sets no
 * children, no table of properties and no callbacks.
 */
#include "impresoralogica.h"

const VCMapinfo _MapinfoImpresoraLogica = {
    .eTipo = EMITipoMapObjeto::ImpresoraLogica,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Impresora lógica"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Impresoras lógicas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "IMPRESORA"),
    .szClave = "mo_impresora",
    .nMagic = 0x0FAA,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
};
