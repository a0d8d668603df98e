/*
 * Describes one component of a search: the index it reads, which part of that index, and how its
 * records are mixed with those found before. IndiceDe turns the stored choice of a normal or
 * complex index into the index object. The type of that object then decides which rows are
 * visible, and its parts are the items offered for the limits. Data of version 0 lacks two rows,
 * so a pair of migration callbacks gives the old layout and moves its values to their new places.
 */
#include "componentebusqueda.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

// The text is looked up by the number of the enum value, so the order must match
// EMIMezclaComponenteBusqueda: Quitar is 2 and gives the third text.
static constexpr char const *aszMezclas[] = {
    QT_TRANSLATE_NOOP("MapComponenteBusquedaMezclas", "Cruzar"),
    QT_TRANSLATE_NOOP("MapComponenteBusquedaMezclas", "Añadir"),
    QT_TRANSLATE_NOOP("MapComponenteBusquedaMezclas", "Quitar")
};
const VCTextosEnum _apszMOComponenteBusquedaMezclas("MapComponenteBusquedaMezclas", aszMezclas);

static constexpr char const *aszGruposIndices[] = {
    QT_TRANSLATE_NOOP("MapComponenteBusquedaGruposIndices", "Normal"),
    QT_TRANSLATE_NOOP("MapComponenteBusquedaGruposIndices", "Complejo")
};
const VCTextosEnum _apszMOComponenteBusquedaGruposIndices("MapComponenteBusquedaGruposIndices", aszGruposIndices);

// Same order as EMIModoComponenteBusqueda, because the value of the mode is the position of its
// text.
static constexpr char const *aszModosComponenteBusqueda[] = {
    QT_TRANSLATE_NOOP("MapComponenteBusquedaModos", "Todo el fichero"),
    QT_TRANSLATE_NOOP("MapComponenteBusquedaModos", "Parte izquierda clave"),
    QT_TRANSLATE_NOOP("MapComponenteBusquedaModos", "Entre límites")
};
const VCTextosEnum _apszMOComponenteBusquedaModos("MapComponenteBusquedaModos", aszModosComponenteBusqueda);

// Returns the index that is searched: an index of the table, or a complex index.
static VCMapObjeto *IndiceDe(VCMapObjeto const *pComponente)
{
    // A complex index is asked for in the registry by its own reference. A normal index is found
    // as a child of the associated table, so it needs that table first.
    if (GetComplejidadIndiceComponenteBusqueda(pComponente) == EMIComplejidadIndice::Complejo)
        return GetEstibador()->GetObjeto(EMITipoMapObjeto::IndiceComplejo, GetIndiceComplejoComponenteBusqueda(pComponente));
    VCMapObjeto const *pTabla = GetTablaAsociada(pComponente);
    // Without an associated table there is nowhere to look for a normal index, and the result is
    // null as for an index that isn't found.
    return pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Indice, GetIndiceComponenteBusqueda(pComponente)) : nullptr;
}

static bool IsVisiblePropiedadComponenteBusqueda(int nPropiedad, VCMapObjeto *pComponente)
{
    using F = FilaComponenteBusqueda;
    // This is -1 if the index can't be found, for example while none has been chosen yet.
    const int nTipo = GetTipoIndiceComponenteBusqueda(pComponente);
    // Both kinds of word index are searched by words and not by a range of keys, which is why
    // several rows below depend on this flag.
    const bool bPalabras = EnMascara(nTipo, Mascara(EMITipoIndice::Palabras, EMITipoIndice::TrozosDePalabras));
    const EMIModoComponenteBusqueda eModo = GetModoComponenteBusqueda(pComponente);
    switch (nPropiedad) {
    case F::Indice: return GetComplejidadIndiceComponenteBusqueda(pComponente) == EMIComplejidadIndice::Normal;
    case F::IndiceComplejo: return GetComplejidadIndiceComponenteBusqueda(pComponente) == EMIComplejidadIndice::Complejo;
    // The mode chooses a range of keys, which has no meaning for words. Its stored value stays, so
    // the limits below must test bPalabras as well.
    case F::Modo: return !bPalabras;
    // Narrower than bPalabras: an index of type TrozosDePalabras doesn't show this row.
    case F::TodasLasPalabras: return nTipo == int(EMITipoIndice::Palabras);
    case F::LimiteInicial: return bPalabras || eModo != EMIModoComponenteBusqueda::TodoElFichero; // the words or the key to search
    case F::LimiteFinal: return !bPalabras && eModo == EMIModoComponenteBusqueda::EntreLimites;
    default: return true;
    }
}

static void GetTablaPropiedadComponenteBusqueda(int nPropiedad, VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    using F = FilaComponenteBusqueda;
    // IndiceComplejo is not in the mask, since a complex index isn't looked up inside the
    // associated table.
    if (EnMascara(nPropiedad, Mascara(F::CondicionActivo, F::Indice, F::TodasLasPalabras, F::LimiteInicial, F::LimiteFinal)))
        tabla = GetIDTablaAsociada(pObjeto);
}

static void GetItemsPropiedadComponenteBusqueda(int nPropiedad, VCMapObjeto *pComponente, VCEnumList &lista)
{
    using F = FilaComponenteBusqueda;
    if (nPropiedad == F::Indice) {
        // A normal index is a child of the associated table, so the items are the indexes of that
        // table.
        AddItemsHijos(GetTablaAsociada(pComponente), EMITipoMapObjeto::Indice, lista, false);
    } else if (nPropiedad == F::IndiceComplejo) {
        VCIdentificadorRef const &tabla = GetIDTablaAsociada(pComponente);
        // Keeps the complex indexes whose search table is the component's own associated table.
        // One for another table would find records that can't be combined with the rest of this
        // search.
        AddItemsObjetosCaja(pComponente, EMITipoMapObjeto::IndiceComplejo, lista,
                            [&tabla](VCMapObjeto const *pIndice) { return GetTablaBusquedasIndiceComplejo(pIndice) == tabla; });
    } else if (VCMapObjeto const *pIndice
               = EnMascara(nPropiedad, Mascara(F::LimiteInicial, F::LimiteFinal)) ? IndiceDe(pComponente) : nullptr) {
        // The limits are values for the parts of the index, so this list depends on the index
        // chosen. It gets nothing if the index is missing.
        AddItemsPartesIndice(pIndice, lista);
    }
}

static EMITipoDeDato const *GetInfoVersion_MigracionComponenteBusqueda(VCMapObjeto const *, unsigned short, int &nFilas)
{
    // The seven rows of version 0 in their stored order. The version argument is ignored because
    // the current version is 1, which leaves 0 as the one older layout. The array must be static,
    // since a pointer to it is returned.
    static constexpr EMITipoDeDato aeVersion0[] = {
        EMITipoDeDato::Entero8, EMITipoDeDato::Formula, EMITipoDeDato::Identificador, EMITipoDeDato::Entero8,
        EMITipoDeDato::Formula, EMITipoDeDato::ListaFormulas, EMITipoDeDato::ListaFormulas
    };
    nFilas = int(std::size(aeVersion0));
    return aeVersion0;
}

static bool Do_MigracionComponenteBusqueda(
    VCMapObjeto const *pComponente, unsigned short nDesde, QList<void *> &antiguos, QList<void *> &nuevos)
{
    // Entry n is the new row of old row n. Old row 2, the identifier, moves to row 3, and old row
    // 6, the last list of formulas, moves to row 8. There must be one entry for each type in
    // aeVersion0.
    static constexpr int anFilas[] = {0, 1, 3, 5, 6, 7, 8};             // rows 2 and 4 are new
    return pComponente->Do_MigracionBasica(nDesde, antiguos, nuevos, anFilas);
}

// A change to the stored rows needs a higher nVersion and a case for version 1 in both migration
// callbacks, which now take all old data to be version 0.
const VCMapinfo _MapinfoComponenteBusqueda = {
    .eTipo = EMITipoMapObjeto::ComponenteBusqueda,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Componente busqueda"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Componentes busqueda"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COMPBUS"),
    .szClave = "mo_componentebusqueda",
    .nMagic = 0x13DD,
    .nVersion = 1,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasComponenteBusqueda,
    .nPropiedades = int(std::size(aFilasComponenteBusqueda)),
    .anPosiciones = anPosicionesComponenteBusqueda.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadComponenteBusqueda,
    .GetTablaPropiedad = GetTablaPropiedadComponenteBusqueda,
    .GetItemsPropiedad = GetItemsPropiedadComponenteBusqueda,
    .GetInfoVersion_Migracion = GetInfoVersion_MigracionComponenteBusqueda,
    .Do_Migracion = Do_MigracionComponenteBusqueda,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

QString GetDescripcionMezclaComponenteBusqueda(VCMapObjeto const *pComponente)
{
    return _apszMOComponenteBusquedaMezclas.Texto(int(GetMezclaComponenteBusqueda(pComponente)));
}

QString GetDescripcionModoComponenteBusqueda(VCMapObjeto const *pComponente)
{
    return _apszMOComponenteBusquedaModos.Texto(int(GetModoComponenteBusqueda(pComponente)));
}

// Returns int and not the enum so that -1 can stand for a missing index. Visibility of the rows is
// built on this value.
int GetTipoIndiceComponenteBusqueda(VCMapObjeto const *pComponente)
{
    VCMapObjeto const *pIndice = IndiceDe(pComponente);
    // The two kinds of index keep their type in different rows, so the kind of the object must be
    // tested before its type is read.
    return !pIndice                                             ? -1
        : pIndice->GetTipo() == EMITipoMapObjeto::IndiceComplejo ? int(GetTipoIndiceComplejo(pIndice))
                                                                 : int(GetTipoIndice(pIndice));
}
