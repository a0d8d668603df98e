/*
 * Describes a chart series to the catalogue: which of its properties are visible, which choices
 * they offer, and how stored values become translated texts and Qt Charts numbers. _MapinfoSerie
 * gathers the callbacks, which get a FilaSerie row number and, where they need it, the series
 * itself. The stored series type decides visibility through masks and the Qt number through a
 * lookup table. Nothing here keeps changeable state, so the answers follow from the object passed
 * in.
 */
#include "serie.h"
#include "catalogue/graphics/chart.h"
#include "catalogue/graphics/eje.h"
#include "catalogue/reglas.h"

// The position of a text is the number of its EMITipoSerie value. Tartas is 8, for example, so
// "Tartas" has to stay the ninth entry. A type inserted in the middle shifts the texts after it,
// unless the enum and the tables below change with it.
static constexpr char const *aszTiposSerie[] = {
    QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Líneas"), QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Áreas"),
    QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Barras verticales"),
    QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Barras apiladas verticales"),
    QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Barras porcentuales verticales"),
    QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Barras horizontales"),
    QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Barras apiladas horizontales"),
    QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Barras porcentuales horizontales"),
    QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Tartas"), QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Puntos"),
    QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Curvas"), QT_TRANSLATE_NOOP("MapSerieTiposSerie", "Cajas")
};
const VCTextosEnum _apszMOSerieTiposSerie("MapSerieTiposSerie", aszTiposSerie);
// Holds the same texts under another translation context. The description functions read this
// table, while the list of choices uses the one above, so a new type needs an entry in both. The
// context in each QT_TRANSLATE_NOOP has to match the one given to its VCTextosEnum, because Qt
// looks translations up by context and text.
static constexpr char const *aszDichoTiposSerie[] = {
    QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Líneas"), QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Áreas"),
    QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Barras verticales"),
    QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Barras apiladas verticales"),
    QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Barras porcentuales verticales"),
    QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Barras horizontales"),
    QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Barras apiladas horizontales"),
    QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Barras porcentuales horizontales"),
    QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Tartas"), QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Puntos"),
    QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Curvas"), QT_TRANSLATE_NOOP("mapSerieTipoSerie", "Cajas")
};
static constexpr VCTextosEnum textosTiposSerie("mapSerieTipoSerie", aszDichoTiposSerie);

static constexpr char const *aszTiposCategoriaSerie[] = {
    QT_TRANSLATE_NOOP("MapSerieTiposCategoria", "Texto"), QT_TRANSLATE_NOOP("MapSerieTiposCategoria", "Numérico"),
    QT_TRANSLATE_NOOP("MapSerieTiposCategoria", "Tiempo")
};
const VCTextosEnum _apszMOSerieTiposCategoria("MapSerieTiposCategoria", aszTiposCategoriaSerie);
static constexpr char const *aszDichoTiposCategoriaSerie[] = {
    QT_TRANSLATE_NOOP("mapSerieTipoCategoria", "Texto"), QT_TRANSLATE_NOOP("mapSerieTipoCategoria", "Numérico"),
    QT_TRANSLATE_NOOP("mapSerieTipoCategoria", "Tiempo")
};
static constexpr VCTextosEnum textosTiposCategoriaSerie("mapSerieTipoCategoria", aszDichoTiposCategoriaSerie);

static constexpr char const *aszModosVisibilidadEtiquetas[] = {
    QT_TRANSLATE_NOOP("MapSerieModosVisibilidadEtiquetas", "Centrado"),
    QT_TRANSLATE_NOOP("MapSerieModosVisibilidadEtiquetas", "Dentro (arriba/horizontal)"),
    QT_TRANSLATE_NOOP("MapSerieModosVisibilidadEtiquetas", "Dentro (abajo/tangencial)"),
    QT_TRANSLATE_NOOP("MapSerieModosVisibilidadEtiquetas", "Fuera")
};
const VCTextosEnum _apszMOSerieModosVisibilidadEtiquetas("MapSerieModosVisibilidadEtiquetas", aszModosVisibilidadEtiquetas);
static constexpr char const *aszDichoModosVisibilidadEtiquetas[] = {
    QT_TRANSLATE_NOOP("mapSerieModosVisibilidadEtiquetas", "Centrado"),
    QT_TRANSLATE_NOOP("mapSerieModosVisibilidadEtiquetas", "Dentro (arriba/horizontal)"),
    QT_TRANSLATE_NOOP("mapSerieModosVisibilidadEtiquetas", "Dentro (abajo/tangencial)"),
    QT_TRANSLATE_NOOP("mapSerieModosVisibilidadEtiquetas", "Fuera")
};
static constexpr VCTextosEnum textosModosVisibilidadEtiquetas("mapSerieModosVisibilidadEtiquetas", aszDichoModosVisibilidadEtiquetas);

using T = EMITipoSerie;
// Spans the six bar types, 2 to 7. This works only while they stand next to each other in
// EMITipoSerie; another type placed between them would count as a bar.
static constexpr quint64 nBarras = MascaraRango(T::BarrasVerticales, T::BarrasPorcentualesHorizontales);

static bool IsVisiblePropiedadSerie(int n, VCMapObjeto *pSerie)
{
    using F = FilaSerie;
    // Taken as int because the mask tests below work on the number of the type.
    const int nTipo = int(GetTipoSerie(pSerie));
    const bool bEtiquetas = GetVisibilidadEtiquetasSerie(pSerie);
    switch (n) {
    case F::TipoCategoria: return EnMascara(nTipo, Mascara(T::Lineas, T::Areas, T::Puntos, T::Curvas));
    case F::Eje: return false;
    // Labels have a position only on bars and pies, and only while they are shown. A pie with
    // labels therefore offers the position but not the angle, which is kept for bars; a line
    // series offers neither.
    case F::ModoVisibilidadEtiquetas: return bEtiquetas && EnMascara(nTipo, nBarras | Mascara(T::Tartas));
    case F::FuenteEtiquetas:
    // Font and colour share one rule: they disappear when labels are off, and also when
    // EstaEnChartConTema holds for the series.
    case F::ColorEtiquetas: return bEtiquetas && !EstaEnChartConTema(pSerie);
    case F::AnguloEtiquetas: return bEtiquetas && EnMascara(nTipo, nBarras);
    case F::PrefijoEtiquetas:
    case F::SufijoEtiquetas: return bEtiquetas;
    case F::DiametroInteriorTarta: return nTipo == int(T::Tartas);
    case F::AnchoBarra: return EnMascara(nTipo, nBarras);
    default: return true;
    }
}

static bool PreSetPropiedadSerie(int n, VCMapObjeto *, void *pValor)
{
    // Clamps in place through pValor, so the caller sees the corrected number: 250 becomes 100,
    // and 40 stays. The cast requires pValor to point to an unsigned char for this row. That type
    // can't be negative, so no lower limit is needed.
    if (n == FilaSerie::DiametroInteriorTarta) {                       // a percentage
        auto &nDiametro = *static_cast<unsigned char *>(pValor);
        nDiametro = qMin<unsigned char>(nDiametro, 100);
    }
    // The result is the same whether or not the value was clamped, so it doesn't tell the caller
    // about a correction.
    return true;
}

static void GetItemsPropiedadSerie(int n, VCMapObjeto *pSerie, VCEnumList &lista)
{
    if (n == FilaSerie::TipoSerie) {                                   // box plots can be drawn, but aren't offered
        // The numbers are EMITipoSerie values. The one left out is 11, Cajas, and a type added to
        // the enum stays out of the list until its number is added here.
        _apszMOSerieTiposSerie.AddItems(lista, {0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10});
    } else if (n == FilaSerie::Eje) {
        // Read once before the search and captured by value, because the filter runs for the
        // candidate axes and compares each with the same series.
        const int nCategoria = int(GetTipoCategoriaSerie(pSerie));
        AddItemsHijos(pSerie->GetObjetoPadre(), EMITipoMapObjeto::Eje, lista, false, [nCategoria](VCMapObjeto const *pEje) {
            // Accepts category axes of the series' own category kind. The kinds are compared as
            // plain numbers, so axis and series have to number them alike: a series with Tiempo,
            // 2, matches an axis whose kind is also 2.
            return EsCategoriasEje(pEje) && int(GetTipoCategoriaEje(pEje)) == nCategoria;
        });
    }
}

// The property count comes from the row table itself, so adding a row can't leave it behind.
// Members not named here keep their defaults; in contrast to the columns, no migration callbacks
// are set.
const VCMapinfo _MapinfoSerie = {
    .eTipo = EMITipoMapObjeto::Serie,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Serie"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Series"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SERIE"),
    .szClave = "mo_serie",
    .nMagic = 0xC0DE,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasSerie,
    .nPropiedades = int(std::size(aFilasSerie)),
    .anPosiciones = anPosicionesSerie.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadSerie,
    .PreSetPropiedad = PreSetPropiedadSerie,
    .GetTablaPropiedad = GetTablaPropiedadFormulas,
    .GetItemsPropiedad = GetItemsPropiedadSerie,
};

// Reads the private table, so the text is translated in the context "mapSerieTipoSerie" and not in
// that of the list of choices.
QString GetDescripcionTipoSerie(EMITipoSerie eTipo) { return textosTiposSerie.Texto(int(eTipo)); }
QString GetDescripcionTipoSerie(VCMapObjeto const *pSerie) { return GetDescripcionTipoSerie(GetTipoSerie(pSerie)); }
QString GetDescripcionTipoCategoriaSerie(VCMapObjeto const *pSerie) { return textosTiposCategoriaSerie.Texto(int(GetTipoCategoriaSerie(pSerie))); }
QString GetDescripcionModoVisibilidadEtiquetasSerie(VCMapObjeto const *pSerie) { return textosModosVisibilidadEtiquetas.Texto(int(GetModoVisibilidadEtiquetasSerie(pSerie))); }
// Tests whether a formula is stored, not what it yields; a formula with an empty result still
// counts.
bool TieneFormulaPrefijoEtiquetasSerie(VCMapObjeto const *pSerie) { return !GetPrefijoEtiquetasSerie(pSerie).IsEmpty(); }
bool TieneFormulaSufijoEtiquetasSerie(VCMapObjeto const *pSerie) { return !GetSufijoEtiquetasSerie(pSerie).IsEmpty(); }

// Returns Qt's number for value n. nFuera: the result if the stored value is out of range.
template <std::size_t N>
static int NumeroQt(int const (&an)[N], int n, int nFuera)
{
    // Both ends are checked because the number comes from stored data and its signed type can hold
    // negatives. With 12 entries, 11 is the last valid index, while 12 and -1 give nFuera.
    return n >= 0 && n < int(N) ? an[n] : nFuera;
}

int GetTipoSerieQtSerie(EMITipoSerie eTipo)
{
    // Qt puts pie, scatter and spline before the horizontal bars, so the order differs from
    // EMITipoSerie. BarrasHorizontales, 5, becomes 8, and Tartas, 8, becomes 5. An unknown type is
    // drawn as a line, 0.
    static constexpr int an[] = {0, 1, 2, 3, 4, 8, 9, 10, 5, 6, 7, 11};
    return NumeroQt(an, int(eTipo), 0);
}

int GetTipoSerieQtSerie(VCMapObjeto const *pSerie)
{
    return GetTipoSerieQtSerie(GetTipoSerie(pSerie));
}

int GetModoVisibilidadEtiquetasTartaQtSerie(VCMapObjeto const *pSerie)
{
    // Qt counts pie positions from the outside: Fuera, 3, becomes 0, and Centrado, 0, becomes 3,
    // the label inside along the radius. The same 3 serves unknown values, which are thus treated
    // as Centrado.
    static constexpr int an[] = {3, 1, 2, 0};
    return NumeroQt(an, int(GetModoVisibilidadEtiquetasSerie(pSerie)), 3);
}

int GetModoVisibilidadEtiquetasBarrasQtSerie(VCMapObjeto const *pSerie)
{
    // The numbers agree with Qt's for bars, but the table still does work: it turns a stored value
    // outside 0 to 3 into centred.
    static constexpr int an[] = {0, 1, 2, 3};
    return NumeroQt(an, int(GetModoVisibilidadEtiquetasSerie(pSerie)), 0);
}
