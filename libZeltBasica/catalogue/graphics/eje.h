/*
 * Declares the types of a chart axis and the functions that read them. The including code gets the
 * property rows and accessors through filas.h, for which ZELT_KIND and ZELT_DEF must be defined
 * first.
 */
#pragma once
#include "catalogue/accesores.h"
#include <QPalette>

enum class EMITipoEje : qint8 { Categorias, Valores };
extern const VCTextosEnum _apszMOEjeTipos;
/* The numbers select texts, so a new value needs an entry at the same position in both tables in
   eje.cpp. */
enum class EMITipoCategoriaEje : qint8 { Texto, Numerico, Tiempo };
extern const VCTextosEnum _apszMOEjeTiposCategoria;
enum class EMIAlineamientoEje : qint8 { IzquierdaAbajo, DerechaArriba };
extern const VCTextosEnum _apszMOEjeAlineamientos;

#define ZELT_KIND Eje
#define ZELT_DEF "catalogue/graphics/eje.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoEje(VCMapObjeto const *);
QString GetDescripcionTipoCategoriaEje(VCMapObjeto const *);
bool EsCategoriasEje(VCMapObjeto const *);
bool EsValoresEje(VCMapObjeto const *);
bool EsTextoEje(VCMapObjeto const *);
bool EsNumericoEje(VCMapObjeto const *);
bool EsTiempoEje(VCMapObjeto const *);
bool TieneFormulaPrefijoEtiquetasEje(VCMapObjeto const *);
bool TieneFormulaSufijoEtiquetasEje(VCMapObjeto const *);
bool TieneFormulaDecimalesEtiquetasEje(VCMapObjeto const *);
Qt::PenStyle GetEstiloLineaLineaQtEje(VCMapObjeto const *);
Qt::PenStyle GetEstiloLineaRejillaQtEje(VCMapObjeto const *);
Qt::PenStyle GetEstiloLineaLineaMenorQtEje(VCMapObjeto const *);
