/*
 * Adds colour functions to the formula calculator. Colours travel as text: LeeColor parses a name
 * or "#rrggbb", the work is done on the QColor, and the result goes back as "#rrggbb". A text that
 * is no colour becomes an invalid QColor, which gives an empty text where a colour is returned and
 * 0 for a component.
 */
#include "funcionesformula.h"
#include <QColor>
#include <QCoreApplication>

using V = VCValorFormula;
using C = VCCalculador;

namespace {

// Checks the name first, because QColor writes a warning to the console if the name is unknown.
QColor LeeColor(QString const &sz)
{
    return QColor::isValidColor(sz) ? QColor(sz) : QColor();
}

// The test is needed because name() of an invalid colour is "#000000", the same as black.
QString Nombre(QColor const &color)
{
    return color.isValid() ? color.name() : QString();
}

QString Color(int nRojo, int nVerde, int nAzul)
{
    // A component out of range would make the QColor invalid, so it is clamped: 300, -5, 10 gives
    // "#ff000a".
    return QColor(qBound(0, nRojo, 255), qBound(0, nVerde, 255), qBound(0, nAzul, 255)).name();
}

void MixColors(V *a, int, C &)
{
    const QColor color1 = LeeColor(a[0].T()), color2 = LeeColor(a[1].T());
    const int nParte = qBound(0, a[2].E(), 100);
    // nParte is the share of the second colour, and the + 50 rounds to the nearest integer.
    // Halfway from 0 to 255 is (0 + 12750 + 50) / 100 = 128.
    const auto mezcla = [nParte](int n1, int n2) { return (n1 * 100 + (n2 - n1) * nParte + 50) / 100; };
    a[0] = color1.isValid() && color2.isValid()
        ? Color(mezcla(color1.red(), color2.red()), mezcla(color1.green(), color2.green()), mezcla(color1.blue(), color2.blue()))
        : QString();
}

void ContrastColor(V *a, int, C &)
{
    const QColor color = LeeColor(a[0].T());
    // The weights add up to 1000, hence the scaled limit. Pure red scores 76245 and gets white,
    // pure green scores 149685 and gets black.
    const bool bClaro = 299 * color.red() + 587 * color.green() + 114 * color.blue() >= 128 * 1000;
    a[0] = !color.isValid() ? QString() : bClaro ? QStringLiteral("#000000") : QStringLiteral("#ffffff");
}

}

// In lighter and darker the percentage is added to 100, the factor at which QColor changes
// nothing. The lower bound of 0 matters, since a factor below 100 would reverse the effect.
static const VCFilaFuncion aFuncionesColores[] = {
    {"rgb(rojo, verde, azul)", QT_TRANSLATE_NOOP("VCCalculador", "Color de sus tres componentes"), "EEE", 'T',
        [](V *a, int, C &) { a[0] = Color(a[0].E(), a[1].E(), a[2].E()); }},
    {"red(color)", QT_TRANSLATE_NOOP("VCCalculador", "Componente roja de un color"), "T", 'N',
        [](V *a, int, C &) { a[0] = LeeColor(a[0].T()).red(); }},
    {"green(color)", QT_TRANSLATE_NOOP("VCCalculador", "Componente verde de un color"), "T", 'N',
        [](V *a, int, C &) { a[0] = LeeColor(a[0].T()).green(); }},
    {"blue(color)", QT_TRANSLATE_NOOP("VCCalculador", "Componente azul de un color"), "T", 'N',
        [](V *a, int, C &) { a[0] = LeeColor(a[0].T()).blue(); }},
    {"lighter(color, porcentaje)", QT_TRANSLATE_NOOP("VCCalculador", "Aclara un color"), "TE", 'T',
        [](V *a, int, C &) { a[0] = Nombre(LeeColor(a[0].T()).lighter(100 + qBound(0, a[1].E(), 900))); }},
    {"darker(color, porcentaje)", QT_TRANSLATE_NOOP("VCCalculador", "Oscurece un color"), "TE", 'T',
        [](V *a, int, C &) { a[0] = Nombre(LeeColor(a[0].T()).darker(100 + qBound(0, a[1].E(), 900))); }},
    {"mixColors(color1, color2, porcentaje)", QT_TRANSLATE_NOOP("VCCalculador", "Mezcla dos colores"), "TTE", 'T',
        MixColors},
    {"contrastColor(color)", QT_TRANSLATE_NOOP("VCCalculador", "Blanco o negro, el que mejor se lee sobre un color"), "T", 'T',
        ContrastColor},
    {"isColor(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si un texto nombra un color"), "T", 'L',
        [](V *a, int, C &) { a[0] = QColor::isValidColor(a[0].T()); }},
};
const VCCarpetaFunciones FuncionesColores(QT_TRANSLATE_NOOP("VCCalculador", "Colores"), aFuncionesColores);
