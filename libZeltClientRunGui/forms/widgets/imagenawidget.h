/*
 * Converts an optional image for Qt; a null pointer gives an empty pixmap or icon.
 */
#pragma once
#include "model/values/vcimagen.h"
#include <QIcon>
#include <QPixmap>

inline QPixmap PixmapDe(VCImagen const *pImagen) { return pImagen ? QPixmap::fromImage(pImagen->GetImage()) : QPixmap(); }
inline QIcon IconoDe(VCImagen const *pImagen) { return pImagen ? QIcon(PixmapDe(pImagen)) : QIcon(); }
