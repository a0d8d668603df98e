/*
 * Defines the descriptor of the UserRole type, which has properties but names no child types. Its
 * key is "mo_generico", not one built from the type's own name.
 */
#include "userrole.h"

const VCMapinfo _MapinfoUserRole = {
    .eTipo = EMITipoMapObjeto::UserRole,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "UserRole"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "UserRoles"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "USERROLE"),
    .szClave = "mo_generico",
    .nMagic = 0x101E,
    .nVersion = 0,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasUserRole,
    .nPropiedades = int(std::size(aFilasUserRole)),
    .anPosiciones = anPosicionesUserRole.data(),
};
