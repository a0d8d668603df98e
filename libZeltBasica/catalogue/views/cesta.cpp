/*
 * Describes the Cesta kind with data alone: names, style flags, property rows and two shared
 * handlers, GetItemsReferencia and GetDestinoLista. It names no child kinds, and the handlers not
 * set here keep their VCMapinfo defaults.
 */
#include "cesta.h"
#include "catalogue/reglas.h"

const VCMapinfo _MapinfoCesta = {
    .eTipo = EMITipoMapObjeto::Cesta,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Cesta"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Cestas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CESTA"),
    .szClave = "mo_cesta",
    .nMagic = 0x0FBE,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasCesta,
    .nPropiedades = int(std::size(aFilasCesta)),
    .anPosiciones = anPosicionesCesta.data(),
    .GetItemsPropiedad = GetItemsReferencia,
    .GetDestino = GetDestinoLista,
};
