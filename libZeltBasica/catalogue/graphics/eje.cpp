/*
 * Describes a chart axis to the catalogue: its texts, which of its properties are visible and what
 * else changes when its type is set. _MapinfoEje hands over the two static callbacks. The
 * visibility callback reads the current values of the axis and asks whether its chart has a theme,
 * so one property can hide others. The remaining functions test the stored types and label
 * formulas, or turn the stored line styles into Qt pen styles.
 */
#include "eje.h"
#include "catalogue/graphics/chart.h"
#include "catalogue/reglas.h"

static constexpr char const *aszTiposEje[] = {
    QT_TRANSLATE_NOOP("MapEjeTipos", "Eje categorías"), QT_TRANSLATE_NOOP("MapEjeTipos", "Eje valores")
};
const VCTextosEnum _apszMOEjeTipos("MapEjeTipos", aszTiposEje);
// The same words under a second translation context, used by GetDescripcionTipoEje. Both tables
// must keep the order of EMITipoEje, because the enum value is passed to Texto as a number.
static constexpr char const *aszDichoTipos[] = {
    QT_TRANSLATE_NOOP("mapEjeTipoEje", "Eje categorías"), QT_TRANSLATE_NOOP("mapEjeTipoEje", "Eje valores")
};
static constexpr VCTextosEnum textosTipos("mapEjeTipoEje", aszDichoTipos);

static constexpr char const *aszTiposCategoria[] = {
    QT_TRANSLATE_NOOP("MapEjeTiposCategoria", "Texto"), QT_TRANSLATE_NOOP("MapEjeTiposCategoria", "Numérico"),
    QT_TRANSLATE_NOOP("MapEjeTiposCategoria", "Tiempo")
};
const VCTextosEnum _apszMOEjeTiposCategoria("MapEjeTiposCategoria", aszTiposCategoria);
static constexpr char const *aszDichoTiposCategoria[] = {
    QT_TRANSLATE_NOOP("mapEjeTipoCategoriaEje", "Texto"), QT_TRANSLATE_NOOP("mapEjeTipoCategoriaEje", "Numérico"),
    QT_TRANSLATE_NOOP("mapEjeTipoCategoriaEje", "Tiempo")
};
static constexpr VCTextosEnum textosTiposCategoria("mapEjeTipoCategoriaEje", aszDichoTiposCategoria);

// The context is part of the key under which Qt finds a translation, so it must be spelled
// identically in the entries and in the constructor below.
static constexpr char const *aszAlineamientos[] = {
    QT_TRANSLATE_NOOP("MapEjeAliineamientos", "Izquierda/Abajo"), QT_TRANSLATE_NOOP("MapEjeAliineamientos", "Derecha/Arriba")
};
const VCTextosEnum _apszMOEjeAlineamientos("MapEjeAliineamientos", aszAlineamientos);

static bool HayLinea(EMIEstiloLineaGeneric eEstilo)
{
    return eEstilo != EMIEstiloLineaGeneric::Ninguna;
}

static bool IsVisiblePropiedadEje(int n, VCMapObjeto *pEje)
{
    using F = FilaEje;
    // A chart with a theme doesn't use fonts and colours of its own, so bTema hides those of the
    // axis along with its line styles.
    const bool bTema = EstaEnChartConTema(pEje), bEtiquetas = GetEtiquetasVisiblesEje(pEje);
    // The counts serve as conditions. With 0 grid lines, the style, colour and width of the grid
    // are all hidden. With 5 lines and the style Ninguna, the style alone stays visible, so that a
    // line can be chosen again.
    const bool bRejilla = !bTema && GetNumeroLineasRejillaEje(pEje), bMenores = !bTema && GetNumeroLineasMenoresEje(pEje);
    switch (n) {
    case F::TipoCategoria: return EsCategoriasEje(pEje);
    case F::FuenteTitulo:
    case F::ColorTitulo:
    case F::EstiloLinea: return !bTema;
    case F::FuenteEtiquetas:
    case F::ColorEtiquetas: return !bTema && bEtiquetas;
    case F::AnguloEtiquetas: return bEtiquetas;
    // No test for a value axis is needed here, because PreSetPropiedadEje makes its category type
    // Numerico.
    case F::PrefijoEtiquetas:
    case F::SufijoEtiquetas:
    case F::DecimalesEtiquetas: return bEtiquetas && EsNumericoEje(pEje);
    case F::MascaraFechaEtiquetas: return bEtiquetas && EsCategoriasEje(pEje) && EsTiempoEje(pEje);
    case F::ColorLinea:
    case F::TamanoLinea: return !bTema && HayLinea(GetEstiloLineaEje(pEje));
    case F::EstiloLineaRejilla: return bRejilla;
    case F::ColorRejilla:
    case F::TamanoLineaRejilla: return bRejilla && HayLinea(GetEstiloRejillaEje(pEje));
    case F::EstiloLineaMenor: return bMenores;
    case F::ColorLineaMenor:
    case F::TamanoLineaMenor: return bMenores && HayLinea(GetEstiloLineaMenorEje(pEje));
    case F::Alineamiento: return false;
    default: return true;
    }
}

// An axis for values always has numbers.
static bool PreSetPropiedadEje(int n, VCMapObjeto *pEje, void *pValor)
{
    // The new value is read as one byte, the size of EMITipoEje. The category type must be set
    // here because TipoCategoria is hidden for a value axis and a leftover Texto or Tiempo
    // couldn't be corrected there. Going back to Categorias changes nothing else, so the axis then
    // stays Numerico until another category type is chosen.
    if (n == FilaEje::Tipo && *static_cast<signed char *>(pValor) == int(EMITipoEje::Valores))
        SetTipoCategoriaEje(pEje, EMITipoCategoriaEje::Numerico);
    return true;
}

const VCMapinfo _MapinfoEje = {
    .eTipo = EMITipoMapObjeto::Eje,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Eje"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Ejes"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "EJE"),
    .szClave = "mo_eje",
    .nMagic = 0xD0DE,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasEje,
    .nPropiedades = int(std::size(aFilasEje)),
    .anPosiciones = anPosicionesEje.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadEje,
    .PreSetPropiedad = PreSetPropiedadEje,
    .GetTablaPropiedad = GetTablaPropiedadFormulas,
};

QString GetDescripcionTipoEje(VCMapObjeto const *pEje) { return textosTipos.Texto(int(GetTipoEje(pEje))); }
QString GetDescripcionTipoCategoriaEje(VCMapObjeto const *pEje) { return textosTiposCategoria.Texto(int(GetTipoCategoriaEje(pEje))); }
bool EsCategoriasEje(VCMapObjeto const *pEje) { return GetTipoEje(pEje) == EMITipoEje::Categorias; }
bool EsValoresEje(VCMapObjeto const *pEje) { return GetTipoEje(pEje) == EMITipoEje::Valores; }
// This test and the next two look at the category type alone. EsNumericoEje is therefore true for
// a value axis as well as for a category axis with numbers.
bool EsTextoEje(VCMapObjeto const *pEje) { return GetTipoCategoriaEje(pEje) == EMITipoCategoriaEje::Texto; }
bool EsNumericoEje(VCMapObjeto const *pEje) { return GetTipoCategoriaEje(pEje) == EMITipoCategoriaEje::Numerico; }
bool EsTiempoEje(VCMapObjeto const *pEje) { return GetTipoCategoriaEje(pEje) == EMITipoCategoriaEje::Tiempo; }
bool TieneFormulaPrefijoEtiquetasEje(VCMapObjeto const *pEje) { return !GetPrefijoEtiquetasEje(pEje).IsEmpty(); }
bool TieneFormulaSufijoEtiquetasEje(VCMapObjeto const *pEje) { return !GetSufijoEtiquetasEje(pEje).IsEmpty(); }
bool TieneFormulaDecimalesEtiquetasEje(VCMapObjeto const *pEje) { return !GetDecimalesEtiquetasEje(pEje).IsEmpty(); }
// These conversions ignore the theme and the number of lines: a grid with 0 lines still returns
// its stored style.
Qt::PenStyle GetEstiloLineaLineaQtEje(VCMapObjeto const *pEje) { return EstiloLineaGenericToQt(GetEstiloLineaEje(pEje)); }
Qt::PenStyle GetEstiloLineaRejillaQtEje(VCMapObjeto const *pEje) { return EstiloLineaGenericToQt(GetEstiloRejillaEje(pEje)); }
Qt::PenStyle GetEstiloLineaLineaMenorQtEje(VCMapObjeto const *pEje) { return EstiloLineaGenericToQt(GetEstiloLineaMenorEje(pEje)); }
