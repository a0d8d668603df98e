/*
 * Declares the toolbar kind, its two enumerations and their conversions to Qt. The order of the
 * enumerators must match the text arrays in toolbar.cpp, because the texts are found by position.
 */
#pragma once
#include "catalogue/accesores.h"
#include <QSize>

enum class EMIEstiloToolbar : qint8 { IconoYTextoDebajo, IconoYTextoAlLado, Icono, Texto };
extern const VCTextosEnum _apszMOToolbarEstilos;
enum class EMISizeIconoToolbar : qint8 { Pequeno, Mediano, Grande };
extern const VCTextosEnum _apszMOToolbarSizeIconos;

#define ZELT_KIND Toolbar
#define ZELT_DEF "catalogue/frames/toolbar.def"
#include "catalogue/filas.h"

QString GetDescripcionEstiloToolbar(VCMapObjeto const *);
Qt::ToolButtonStyle GetQtStyleToolbar(VCMapObjeto const *);
QString GetDescripcionSizeIconoToolbar(VCMapObjeto const *);
QSize GetQtSizeIconoToolbar(VCMapObjeto const *);                      // pixels
