/*
 * Describes a pipe that leads from a record to a record of a destination table. Its formulas are
 * resolved in the associated table, while the fields they can fill are those of the destination
 * that pass the same test as for list pipes. Data of version 0 holds plain formulas, and the
 * migration turns each into a pair of field identifier and formula.
 */
#include "tuboficha.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/reglas.h"
#include "catalogue/data/tubolista.h"

static constexpr EMITipoMapObjeto aeHijosTuboFicha[] = {
    EMITipoMapObjeto::Variable
};

static void GetTablaPropiedadTuboFicha(int nPropiedad, VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    // The formulas read the source record, so their table is the associated one and not the
    // destination.
    if (nPropiedad == FilaTuboFicha::ResolucionDeCamposEnDestino)
        tabla = GetIDTablaAsociada(pObjeto);
}

static void GetItemsPropiedadTuboFicha(int nPropiedad, VCMapObjeto *pTubo, VCEnumList &lista)
{
    if (nPropiedad == FilaTuboFicha::ResolucionDeCamposEnDestino) {
        // The pipe stores just a reference to its destination, so the registry has to find the
        // table before its fields can be listed.
        AddItemsHijos(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetTablaDestinoTuboFicha(pTubo)),
            EMITipoMapObjeto::Campo, lista, false,
            [pTubo](VCMapObjeto const *pCampo) { return EsCampoValidoTuboFicha(pTubo, pCampo); });
    } else {
        // Rows without a rule of their own go to the shared callback, which must still be called
        // from here because this function takes its place in the descriptor.
        GetItemsReferencia(nPropiedad, pTubo, lista);
    }
}

static EMIOrigenDeDatos GetDestinoTuboFicha(VCMapObjeto *pTubo, VCIdentificadorRef &tabla)
{
    // Set even if the reference is empty, unlike the callbacks that leave tabla alone when they
    // find nothing.
    tabla = GetTablaDestinoTuboFicha(pTubo);
    return EMIOrigenDeDatos::Ficha;
}

static EMITipoDeDato const *GetInfoVersion_MigracionTuboFicha(VCMapObjeto const *, unsigned short, int &nFilas)
{
    // Row 2 is a plain list of formulas here, where the current layout has pairs of identifier and
    // formula. The array is static because its address is returned.
    static constexpr EMITipoDeDato aeVersion0[] = {
        EMITipoDeDato::Referencia, EMITipoDeDato::Referencia, EMITipoDeDato::ListaFormulas
    };
    nFilas = int(std::size(aeVersion0));
    return aeVersion0;
}

// Older formulas don't name their field: formula n is for field n. An empty identifier still means that.
static bool Do_MigracionTuboFicha(VCMapObjeto const *pTubo, unsigned short nDesde, QList<void *> &antiguos, QList<void *> &nuevos)
{
    // No row map is passed: the rows keep their numbers, and what changes is the type of row 2.
    // This call comes first, and the converted formulas are then added to its result.
    pTubo->Do_MigracionBasica(nDesde, antiguos, nuevos, nullptr);
    // The casts here rely on the type of row 2 in aeVersion0 and in the current rows, since the
    // lists hold untyped pointers. Change them together.
    auto &formulas = *static_cast<VCListaIdFormulas *>(nuevos.at(2));
    // The order must be kept, because with an empty identifier the position is all that ties a
    // formula to its field. The third old formula becomes the third pair and still fills the third
    // field.
    for (VCFormula const &formula : *static_cast<VCListaFormulas const *>(antiguos.at(2)))
        formulas.append({VCIdentificadorPrimario(), formula});
    return true;
}

const VCMapinfo _MapinfoTuboFicha = {
    .eTipo = EMITipoMapObjeto::TuboFicha,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Tubo de ficha"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Tubos de ficha"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TUBOFICH"),
    .szClave = "mo_tuboficha",
    .nMagic = 0x178E,
    .nVersion = 1,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos
        | VCMapinfo::Disparable,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosTuboFicha,
    .nHijos = int(std::size(aeHijosTuboFicha)),
    .aPropiedades = aFilasTuboFicha,
    .nPropiedades = int(std::size(aFilasTuboFicha)),
    .anPosiciones = anPosicionesTuboFicha.data(),
    .GetTablaPropiedad = GetTablaPropiedadTuboFicha,
    .GetItemsPropiedad = GetItemsPropiedadTuboFicha,
    .GetOrigen = GetOrigenFicha,
    .GetDestino = GetDestinoTuboFicha,
    .GetInfoVersion_Migracion = GetInfoVersion_MigracionTuboFicha,
    .Do_Migracion = Do_MigracionTuboFicha,
};

bool EsCampoValidoTuboFicha(VCMapObjeto const *pTubo, VCMapObjeto const *pCampo)
{
    // Shares the rule of the list pipes so that both accept the same fields. That rule looks at
    // the field alone and doesn't use the pipe.
    return EsCampoValidoTuboLista(pTubo, pCampo);
}
