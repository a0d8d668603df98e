/*
 * Describes a user role as a child object with a formula. The table for that formula depends on
 * the owner: under an AuxModel it is the table of that model, and otherwise it is the table
 * associated with the role.
 */
#include "userrole.h"
#include "catalogue/auxmodel.h"
#include "catalogue/reglas.h"

static void GetTablaPropiedadUserRole(int nPropiedad, VCMapObjeto *pRole, VCIdentificadorRef &tabla)
{
    // The owner may be null, so it is tested before its type is read; such a role uses its
    // associated table.
    VCMapObjeto const *pDueno = pRole->GetObjetoPadre();
    if (nPropiedad == FilaUserRole::Formula)
        tabla
            = pDueno && pDueno->GetTipo() == EMITipoMapObjeto::AuxModel ? GetIDTablaAuxModel(pDueno) : GetIDTablaAsociada(pRole);
}

const VCMapinfo _MapinfoUserRole = {
    .eTipo = EMITipoMapObjeto::UserRole,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "UserRole"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "UserRoles"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "USERROLE"),
    .szClave = "mo_generico",
    .nMagic = 0x101E,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasUserRole,
    .nPropiedades = int(std::size(aFilasUserRole)),
    .anPosiciones = anPosicionesUserRole.data(),
    .GetTablaPropiedad = GetTablaPropiedadUserRole,
};
