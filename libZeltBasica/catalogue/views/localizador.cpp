/*
 * Describes the Localizador kind with data and shared handlers alone. Its items come from
 * GetItemsReferencia, and its destination is a single record, through GetDestinoFicha.
 */
#include "localizador.h"
#include "catalogue/reglas.h"

// The kinds that a Localizador accepts as children. Its IndiceLocalizador children choose the
// indexes; nHijos takes its count from this array.
static constexpr EMITipoMapObjeto aeHijosLocalizador[] = {
    EMITipoMapObjeto::IndiceLocalizador, EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoLocalizador = {
    .eTipo = EMITipoMapObjeto::Localizador,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Localizador"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Localizadores"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LOCALIZADOR"),
    .szClave = "mo_localizador",
    .nMagic = 0x0FC8,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosLocalizador,
    .nHijos = int(std::size(aeHijosLocalizador)),
    .aPropiedades = aFilasLocalizador,
    .nPropiedades = int(std::size(aFilasLocalizador)),
    .anPosiciones = anPosicionesLocalizador.data(),
    .GetItemsPropiedad = GetItemsReferencia,
    .GetDestino = GetDestinoFicha,
};
