/*
 * Declares the item types of a diagram and the functions for an item's position, size, icon and
 * SVG image, on top of the accessors that filas.h provides for EsquemaItem.
 */
#pragma once
#include "catalogue/accesores.h"
#include <QRectF>

class QByteArray;
class QIcon;

// The numbers select texts, so a new type needs one at the same position in esquemaitem.cpp.
enum class EMITipoEsquemaItem : qint8 { Texto, Dibujo, Tabla, Proceso, ImagenSvg };
extern const VCTextosEnum _apszMOEsquemaItemTipos;

#define ZELT_KIND EsquemaItem
#define ZELT_DEF "catalogue/graphics/esquemaitem.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoEsquemaItem(EMITipoEsquemaItem);
QPointF GetPointEsquemaItem(VCMapObjeto const *);
void SetPointEsquemaItem(VCMapObjeto *, QPointF);
QRectF GetRectEsquemaItem(VCMapObjeto const *);
void SetRectEsquemaItem(VCMapObjeto *, QRectF);
void GetIconoEsquemaItem(VCMapObjeto const *, QIcon &);                // unchanged if the picture is missing
VCIdentificadorRef const &GetSvgEsquemaItem(VCMapObjeto const *);
bool SetSvgEsquemaItem(VCMapObjeto *, VCIdentificadorRef const &);
QByteArray GetImagenSvgEsquemaItem(VCMapObjeto const *);
