/*
 * Declares the numbered choices of a chart series and the functions that turn them into texts or
 * Qt Charts numbers.
 */
#pragma once
#include "catalogue/accesores.h"
#include <QPalette>

// The numbers index the text and Qt tables in serie.cpp, and the bar mask there needs the bar
// types in one unbroken run. Add new types at the end and extend those tables too.
enum class EMITipoSerie : qint8 {
    Lineas, Areas, BarrasVerticales, BarrasApiladasVerticales, BarrasPorcentualesVerticales, BarrasHorizontales,
    BarrasApiladasHorizontales, BarrasPorcentualesHorizontales, Tartas, Puntos, Curvas, Cajas
};
extern const VCTextosEnum _apszMOSerieTiposSerie;
enum class EMITipoCategoriaSerie : qint8 { Texto, Numerico, Tiempo };
extern const VCTextosEnum _apszMOSerieTiposCategoria;
// The two inner positions mean top and bottom for bars, but horizontal and tangential for pies.
enum class EMIModoVisibilidadEtiquetasSerie : qint8 { Centrado, DentroArriba, DentroAbajo, Fuera };
extern const VCTextosEnum _apszMOSerieModosVisibilidadEtiquetas;

// Both macros have to be defined before filas.h is included, since they tell it which kind and
// which row definitions to use.
#define ZELT_KIND Serie
#define ZELT_DEF "catalogue/graphics/serie.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoSerie(EMITipoSerie);
QString GetDescripcionTipoSerie(VCMapObjeto const *);
QString GetDescripcionTipoCategoriaSerie(VCMapObjeto const *);
QString GetDescripcionModoVisibilidadEtiquetasSerie(VCMapObjeto const *);
bool TieneFormulaPrefijoEtiquetasSerie(VCMapObjeto const *);
bool TieneFormulaSufijoEtiquetasSerie(VCMapObjeto const *);

// Values for Qt Charts as numbers.
int GetTipoSerieQtSerie(EMITipoSerie);                                 // QAbstractSeries::SeriesType
int GetTipoSerieQtSerie(VCMapObjeto const *);
int GetModoVisibilidadEtiquetasTartaQtSerie(VCMapObjeto const *);      // QPieSlice::LabelPosition
int GetModoVisibilidadEtiquetasBarrasQtSerie(VCMapObjeto const *);     // QAbstractBarSeries::LabelsPosition
