/*
 * Describes the IndiceLocalizador kind, which refers either to a plain index of its table or to a
 * complex index. The complexity property decides which of the two rows is visible and which index
 * supplies the items of Resolucion. Two migration handlers describe the rows of older versions and
 * carry their data over to the current layout.
 */
#include "indicelocalizador.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/reglas.h"

// Each condition hides one row when the complexity is not its own, so Indice and IndiceComplejo
// are never visible together. Other rows pass both tests.
static bool IsVisiblePropiedadIndiceLocalizador(int nPropiedad, VCMapObjeto *pIndice)
{
    return (nPropiedad != FilaIndiceLocalizador::Indice || GetComplejidadIndiceIndiceLocalizador(pIndice) == EMIComplejidadIndice::Normal)
        && (nPropiedad != FilaIndiceLocalizador::IndiceComplejo || GetComplejidadIndiceIndiceLocalizador(pIndice) == EMIComplejidadIndice::Complejo);
}

// For the other rows, tabla keeps the value it had on entry.
static void GetTablaPropiedadIndiceLocalizador(int nPropiedad, VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    if (nPropiedad == FilaIndiceLocalizador::Indice)
        tabla = GetIDTablaAsociada(pObjeto);
}

static void GetItemsPropiedadIndiceLocalizador(int nPropiedad, VCMapObjeto *pIndice, VCEnumList &lista)
{
    VCMapObjeto const *pTabla = GetTablaAsociada(pIndice);
    if (nPropiedad == FilaIndiceLocalizador::Indice) {
        // Plain indexes are children of the table, so they are listed from it and not from the
        // box.
        AddItemsHijos(pTabla, EMITipoMapObjeto::Indice, lista, false);
    } else if (nPropiedad == FilaIndiceLocalizador::IndiceComplejo) {
        VCIdentificadorRef const &tabla = GetIDTablaAsociada(pIndice);
        // Complex indexes are listed from the box, so the filter keeps those whose lookup table is
        // the table of this object.
        AddItemsObjetosCaja(pIndice, EMITipoMapObjeto::IndiceComplejo, lista,
                            [&tabla](VCMapObjeto const *pOtro) { return GetTablaBusquedasIndiceComplejo(pOtro) == tabla; });
    } else if (nPropiedad == FilaIndiceLocalizador::FormularioDePersonalizacion) {
        GetItemsReferencia(nPropiedad, pIndice, lista);
    } else if (nPropiedad == FilaIndiceLocalizador::Resolucion) {
        // Finds the index now in use: a complex one through the registry, a plain one inside its
        // table. If there is no table or the index isn't found, pUsado is null and no parts are
        // offered.
        VCMapObjeto const *pUsado = GetComplejidadIndiceIndiceLocalizador(pIndice) == EMIComplejidadIndice::Complejo
            ? GetEstibador()->GetObjeto(EMITipoMapObjeto::IndiceComplejo, GetIndiceComplejoIndiceLocalizador(pIndice))
            : pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Indice, GetIndiceIndiceLocalizador(pIndice)) : nullptr;
        if (pUsado)
            AddItemsPartesIndice(pUsado, lista);
    }
}

static EMITipoDeDato const *GetInfoVersion_MigracionIndiceLocalizador(VCMapObjeto const *, unsigned short nVersion, int &nFilas)
{
    // These are the types of the rows as they were stored, so they must not follow later changes
    // to the current rows. The array is static because the caller gets a pointer to it. Version 0
    // shares it and reads only the first two entries.
    static constexpr EMITipoDeDato aeVersion1[]
        = { EMITipoDeDato::Identificador, EMITipoDeDato::Referencia, EMITipoDeDato::ListaFormulas };
    nFilas = nVersion == 0 ? 2 : 3;                                     // version 0 had no formulas
    return aeVersion1;
}

static bool Do_MigracionIndiceLocalizador(
    VCMapObjeto const *pIndice, unsigned short nDesde, QList<void *> &antiguos, QList<void *> &nuevos)
{
    // One entry for each of the three rows of version 1, in the order of aeVersion1. Version 0
    // passes no map. If the property rows are reordered, these numbers need checking.
    static constexpr int anFilas[] = {1, 3, 4};
    return pIndice->Do_MigracionBasica(nDesde, antiguos, nuevos, nDesde == 0 ? nullptr : anFilas);
}

const VCMapinfo _MapinfoIndiceLocalizador = {
    .eTipo = EMITipoMapObjeto::IndiceLocalizador,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Indice de localizador"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Indices de localizador"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INDLOC"),
    .szClave = "mo_indicelocalizador",
    .nMagic = 0x57AC,
    .nVersion = 2,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasIndiceLocalizador,
    .nPropiedades = int(std::size(aFilasIndiceLocalizador)),
    .anPosiciones = anPosicionesIndiceLocalizador.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadIndiceLocalizador,
    .GetTablaPropiedad = GetTablaPropiedadIndiceLocalizador,
    .GetItemsPropiedad = GetItemsPropiedadIndiceLocalizador,
    .GetInfoVersion_Migracion = GetInfoVersion_MigracionIndiceLocalizador,
    .Do_Migracion = Do_MigracionIndiceLocalizador,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};
