#pragma once
#include <QPalette>

// Applications choose text colours for white paper. Returns a lighter colour if a dark
// desktop gives the text a dark background.
inline QColor TintaLegible(QColor const &tinta, QColor const &fondo = QPalette().color(QPalette::Base))
{
    const auto gris = [](QColor const &color) { return qGray(color.rgb()); };
    if (gris(tinta) > 150 || gris(fondo) > 110 || gris(QPalette().color(QPalette::Base)) > 110)
        return tinta;
    return QColor::fromHsl(tinta.hslHue(), tinta.hslSaturation(), qMax(255 - tinta.lightness(), 190), tinta.alpha());
}
