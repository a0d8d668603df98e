/*
 * Describes the Drop object type to the catalogue: its names, style and property rows. It is a
 * sub-object with no child types, and the choices for its properties all come from the shared
 * GetItemsReferencia.
 */
#include "drop.h"
#include "catalogue/reglas.h"

const VCMapinfo _MapinfoDrop = {
    .eTipo = EMITipoMapObjeto::Drop,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Drop"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Drops"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "DROP"),
    .szClave = "mo_drop",
    .nMagic = 0x0EAE,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasDrop,
    .nPropiedades = int(std::size(aFilasDrop)),
    .anPosiciones = anPosicionesDrop.data(),
    .GetItemsPropiedad = GetItemsReferencia,
};
