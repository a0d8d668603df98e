/*
 * Describes the Actualizacion kind and finds its parts. The parent table supplies both the table
 * of the linked-field property and the fields offered for it. The remaining functions count and
 * fetch components, and find the update that belongs to a given field.
 */
#include "actualizacion.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tabla.h"

static constexpr EMITipoMapObjeto aeHijosActualizacion[] = {
    EMITipoMapObjeto::ComponenteActualizacion
};

// For another property, or without a parent, tabla keeps the value it came with.
static void GetTablaPropiedadActualizacion(int nPropiedad, VCMapObjeto *pActualizacion, VCIdentificadorRef &tabla)
{
    if (VCMapObjeto const *pTabla = nPropiedad == FilaActualizacion::CampoEnlazado ? pActualizacion->GetObjetoPadre() : nullptr)
        pTabla->GetFullID(tabla);
}

static void GetItemsPropiedadActualizacion(int nPropiedad, VCMapObjeto *pActualizacion, VCEnumList &lista)
{
    if (nPropiedad != FilaActualizacion::CampoEnlazado)
        return;
    // The choices are fields of the parent, filtered by link type.
    AddItemsHijos(pActualizacion->GetObjetoPadre(), EMITipoMapObjeto::Campo, lista, false, [](VCMapObjeto const *pCampo) {
        const EMITipoCampoPuntero eEnlace = GetTipoCampoPuntero(pCampo);
        // Maestro and IndirectoReal pass as they are. A Hermano field passes with direction
        // Siguiente and is left out with Anterior.
        return eEnlace == EMITipoCampoPuntero::Maestro || eEnlace == EMITipoCampoPuntero::IndirectoReal
            || (eEnlace == EMITipoCampoPuntero::Hermano
                && GetDireccionHermanoCampo(pCampo) == EMIDireccionHermanoCampo::Siguiente);
    });
}

const VCMapinfo _MapinfoActualizacion = {
    .eTipo = EMITipoMapObjeto::Actualizacion,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Actualización"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Actualizaciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ACTUALIZA"),
    .szClave = "mo_actualizacion",
    .nMagic = 0x13B0,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosActualizacion,
    .nHijos = int(std::size(aeHijosActualizacion)),
    .aPropiedades = aFilasActualizacion,
    .nPropiedades = int(std::size(aFilasActualizacion)),
    .anPosiciones = anPosicionesActualizacion.data(),
    .GetTablaPropiedad = GetTablaPropiedadActualizacion,
    .GetItemsPropiedad = GetItemsPropiedadActualizacion,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

int NumeroComponentesActualizacion(VCMapObjeto const *pActualizacion)
{
    return pActualizacion->GetNumeroObjetos(EMITipoMapObjeto::ComponenteActualizacion);
}

// Components are fetched by kind and position, within the same group of children that
// NumeroComponentesActualizacion counts.
VCMapObjeto *GetComponenteActualizacion(VCMapObjeto const *pActualizacion, int nComponente)
{
    return GetHijo(pActualizacion, EMITipoMapObjeto::ComponenteActualizacion, nComponente);
}

VCMapObjeto *GetActualizacionDelCampo(VCMapObjeto const *pTabla, VCMapObjeto const *pCampo)
{
    // The loop ends at the first position where GetActualizacion gives null, so a table without
    // updates returns null at once.
    for (int i = 0; VCMapObjeto *pActualizacion = GetActualizacion(pTabla, i); i++) {
        // Matches by identifier, not by object address. If two updates link the same field, the
        // one with the lower position wins. pCampo must not be null.
        if (GetCampoEnlazadoActualizacion(pActualizacion) == pCampo->GetIdentificador())
            return pActualizacion;
    }
    return nullptr;
}
