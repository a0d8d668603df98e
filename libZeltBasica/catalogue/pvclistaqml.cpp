/*
 * Describes the kind PVCListaQML by data alone: its texts, the kinds of its children and its
 * property rows. It sets no handlers, so those members of VCMapinfo take their default values and
 * no rule specific to this kind is given here.
 */
#include "pvclistaqml.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::UserRole, EMITipoMapObjeto::AuxModel, EMITipoMapObjeto::EventoConnect,
    EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoPVCListaQML = {
    .eTipo = EMITipoMapObjeto::PVCListaQML,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Lista QML"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Listas QML"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LISTAQML"),
    .szClave = "mo_pvclistaqml",
    .nMagic = 0x0FE6,
    .nVersion = 2,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F00D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasPVCListaQML,
    .nPropiedades = int(std::size(aFilasPVCListaQML)),
    .anPosiciones = anPosicionesPVCListaQML.data(),
};
