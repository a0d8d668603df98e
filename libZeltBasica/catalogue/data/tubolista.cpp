/*
 * Describes a pipe that leads from a list of records to a list in a destination table. Two tables
 * are in play: the formulas are resolved in the associated table, and the fields to fill and the
 * link to a master are taken from the destination. Whether the pipe adds masters in the
 * destination decides if the row for the master's form is shown. Old data with plain formulas is
 * migrated to pairs of field identifier and formula, and the test for fields that can be filled
 * also serves the record pipes.
 */
#include "tubolista.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/reglas.h"

static constexpr EMITipoMapObjeto aeHijosTuboLista[] = {
    EMITipoMapObjeto::Variable
};

static bool IsVisiblePropiedadTuboLista(int nPropiedad, VCMapObjeto *pTubo)
{
    // The form is of use only when the pipe adds masters in the destination, so the row hides when
    // that option is off. Other rows are always visible.
    return nPropiedad != FilaTuboLista::FormularioDeLaTablaMaestra || EsAltaDeMaestroEnDestinoTuboLista(pTubo);
}

static void GetTablaPropiedadTuboLista(int nPropiedad, VCMapObjeto *pTubo, VCIdentificadorRef &tabla)
{
    // The formulas are worked out on the source side, so they get the associated table. The link
    // field below belongs to the destination and gets that table instead.
    if (nPropiedad == FilaTuboLista::ResolucionDeCamposEnDestino)
        tabla = GetIDTablaAsociada(pTubo);
    else if (nPropiedad == FilaTuboLista::CampoEnlazadoATablaMaestraEnDestino)
        tabla = GetTablaDestinoTuboLista(pTubo);
}

static void GetItemsPropiedadTuboLista(int nPropiedad, VCMapObjeto *pTubo, VCEnumList &lista)
{
    // Both lists of fields below are taken from this table, which the registry finds from the
    // stored reference.
    VCMapObjeto const *pDestino = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetTablaDestinoTuboLista(pTubo));
    if (nPropiedad == FilaTuboLista::ResolucionDeCamposEnDestino) {
        // Offers the fields that the pipe can fill, by the same test that other code can call
        // through tubolista.h.
        AddItemsHijos(pDestino, EMITipoMapObjeto::Campo, lista, false,
                      [pTubo](VCMapObjeto const *pCampo) { return EsCampoValidoTuboLista(pTubo, pCampo); });
    } else if (nPropiedad == FilaTuboLista::CampoEnlazadoATablaMaestraEnDestino) {
        // Leaves just the fields that point to a master, since plain fields and other kinds of
        // pointer can't lead to the master table that this row is about.
        AddItemsHijos(pDestino, EMITipoMapObjeto::Campo, lista, true,
                      [](VCMapObjeto const *pCampo) { return GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro; });
    } else {
        // The remaining rows fall back to the shared list of references.
        GetItemsReferencia(nPropiedad, pTubo, lista);
    }
}

static EMIOrigenDeDatos GetDestinoTuboLista(VCMapObjeto *pTubo, VCIdentificadorRef &tabla)
{
    tabla = GetTablaDestinoTuboLista(pTubo);
    return EMIOrigenDeDatos::Lista;
}

static EMITipoDeDato const *GetInfoVersion_MigracionTuboLista(VCMapObjeto const *, unsigned short, int &nFilas)
{
    // The seven rows of version 0. Row 4 is the one whose type differs now: it was a plain list of
    // formulas. The array must be static, as the caller receives a pointer to it.
    static constexpr EMITipoDeDato aeVersion0[] = {
        EMITipoDeDato::Referencia, EMITipoDeDato::Logico, EMITipoDeDato::Referencia, EMITipoDeDato::Referencia,
        EMITipoDeDato::ListaFormulas, EMITipoDeDato::Logico, EMITipoDeDato::Identificador
    };
    nFilas = int(std::size(aeVersion0));
    return aeVersion0;
}

// Older formulas don't name their field: formula n is for field n. An empty identifier still means that.
static bool Do_MigracionTuboLista(VCMapObjeto const *pTubo, unsigned short nDesde, QList<void *> &antiguos, QList<void *> &nuevos)
{
    // The rows keep their numbers, so no row map is needed. The formulas of row 4 are added after
    // this call, to the list that it leaves in nuevos.
    pTubo->Do_MigracionBasica(nDesde, antiguos, nuevos, nullptr);
    // Row 4 must be the list of formulas in both layouts for these casts of untyped pointers to
    // hold. A row added before it would change the number on the new side.
    auto &formulas = *static_cast<VCListaIdFormulas *>(nuevos.at(4));
    // Adds the formulas in their old order, which alone tells the field while the identifier is
    // empty: the second formula still belongs to the second field.
    for (VCFormula const &formula : *static_cast<VCListaFormulas const *>(antiguos.at(4)))
        formulas.append({VCIdentificadorPrimario(), formula});
    return true;
}

const VCMapinfo _MapinfoTuboLista = {
    .eTipo = EMITipoMapObjeto::TuboLista,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Tubo de lista"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Tubos de lista"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TUBOLIST"),
    .szClave = "mo_tubolista",
    .nMagic = 0x1784,
    .nVersion = 1,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos
        | VCMapinfo::Disparable,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosTuboLista,
    .nHijos = int(std::size(aeHijosTuboLista)),
    .aPropiedades = aFilasTuboLista,
    .nPropiedades = int(std::size(aFilasTuboLista)),
    .anPosiciones = anPosicionesTuboLista.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadTuboLista,
    .GetTablaPropiedad = GetTablaPropiedadTuboLista,
    .GetItemsPropiedad = GetItemsPropiedadTuboLista,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoTuboLista,
    .GetInfoVersion_Migracion = GetInfoVersion_MigracionTuboLista,
    .Do_Migracion = Do_MigracionTuboLista,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

// The pipe has no name in the signature because the answer depends on the field alone. Callers
// still pass it, and the record pipes forward theirs.
bool EsCampoValidoTuboLista(VCMapObjeto const *, VCMapObjeto const *pCampo)
{
    // A formula field gets its value from its formula, so a pipe can't set it. The kind of pointer
    // must also lie in the range from Ninguno to Estatica, which makes the order of
    // EMITipoCampoPuntero matter: a kind inserted between those two would be accepted here.
    return !EsCampoFormula(GetTipoCampo(pCampo))
        && EnMascara(int(GetTipoCampoPuntero(pCampo)), MascaraRango(EMITipoCampoPuntero::Ninguno, EMITipoCampoPuntero::Estatica));
}
