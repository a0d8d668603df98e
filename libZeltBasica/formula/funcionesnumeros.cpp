/*
 * Defines the number and trigonometry folders. Arithmetic stays in VCDecimal where it can, while
 * the trigonometric functions go through double and come back by way of text. The random functions
 * draw from the shared generator through AzarHasta(), which removes the bias of a plain remainder.
 * Arguments arrive converted in a[], and the result overwrites a[0].
 */
#include "funcionesformula.h"
#include <QCoreApplication>
#include <cmath>

using V = VCValorFormula;
using C = VCCalculador;

namespace {

// Cuts towards zero, so -2.7 gives -2 and fracPart() gives -0.7. The two parts add up to the
// number again.
VCDecimal Entero(VCDecimal const &n)
{
    return n.Redondea(0, VCDecimal::HaciaCero);
}

// Converts with 15 digits, because VCDecimal(double) keeps only six decimals.
VCDecimal DeDoble(double f)
{
    VCDecimal n;
    // Format 'g' writes small values with an exponent, such as 1e-07, so digits beyond the sixth
    // decimal survive the way through text.
    n = QString::number(f, 'g', 15);
    return n;
}

VCDecimal const &Pi()
{
    // Parsed from text once, since a double literal would hold only about 16 of these digits.
    static const VCDecimal pi("3.141592653589793238462643383279503");
    return pi;
}

void RoundTo(V *a, int, C &)
{
    const VCDecimal nMultiplo = a[1].N();
    // A multiple of zero leaves the number as it was and avoids the division. roundTo(17, 5)
    // computes 3.4, rounds it to 3 and gives 15.
    if (!nMultiplo.IsZero())
        a[0] = (a[0].N() / nMultiplo).Redondea(0, VCDecimal::MitadFuera) * nMultiplo;
}

void Factorial(V *a, int, C &)
{
    const int nHasta = a[0].E();
    // Negative numbers give the result of 0 / 0, and those above 2500 the result of 1 / 0, instead
    // of a product. 0 and 1 keep the starting value 1.
    VCDecimal n = nHasta < 0 ? VCDecimal(0) / VCDecimal(0) : nHasta > 2500 ? VCDecimal(1) / VCDecimal(0) : VCDecimal(1);
    // The second condition skips the loop for numbers above 2500, which would otherwise cost a
    // long run of multiplications. factorial(5) multiplies 1 by 2, 3, 4 and 5 and gives 120.
    for (int i = 2; i <= nHasta && nHasta <= 2500; i++)
        n *= VCDecimal(i);
    a[0] = n;
}

// Returns a random number from 0 to nTope - 1. All are equally likely.
quint64 AzarHasta(quint64 nTope)
{
    // This is 2^64 modulo nTope, worked out without leaving 64 bits. For nTope = 10 the maximum
    // leaves 5, plus 1 is 6, so nSobra is 6. For nTope = 8 it leaves 7, plus 1 is 8, and the outer
    // remainder turns that into 0. nTope must not be 0.
    const quint64 nSobra = (~quint64(0) % nTope + 1) % nTope;
    quint64 n;
    // Draws again when n falls among the nSobra highest values. What remains is a whole multiple
    // of nTope, so the remainder favours no number. At least half of the range is kept, so few
    // passes are expected.
    do {
        n = quint64(AzarFormula()) << 32 | AzarFormula();
    } while (n > ~quint64(0) - nSobra);
    return n % nTope;
}

void RandomBetween(V *a, int, C &)
{
    // The limits may come in either order. They are widened to 64 bits because the distance
    // between two ints can exceed an int. randomBetween(5, 2) takes 2 and 5, asks AzarHasta(4) for
    // 0 to 3 and gives 2 to 5.
    const qint64 nMinimo = qMin(a[0].E(), a[1].E()), nMaximo = qMax(a[0].E(), a[1].E());
    a[0] = VCDecimal(static_cast<long long>(nMinimo + qint64(AzarHasta(quint64(nMaximo - nMinimo + 1)))));
}

}

// Optional arguments that were left out aren't in a[], so the rounding functions test n before
// reading a[1]. log() divides two logarithms: log(8, 2) is ln 8 / ln 2 = 3. random() has nine
// decimals and reaches at most 0.999999999. The random rows need the form Azar, because equal
// arguments don't give equal results.
static const VCFilaFuncion aFuncionesNumeros[] = {
    {"abs(número)", QT_TRANSLATE_NOOP("VCCalculador", "Valor absoluto"), "N", 'N',
        [](V *a, int, C &) { a[0] = abs(a[0].N()); }},
    {"sign(número)", QT_TRANSLATE_NOOP("VCCalculador", "Signo de un número"), "N", 'N',
        [](V *a, int, C &) { a[0] = int(a[0].N() > VCDecimal(0)) - int(a[0].N() < VCDecimal(0)); }},
    {"intPart(número)", QT_TRANSLATE_NOOP("VCCalculador", "Parte entera"), "N", 'N',
        [](V *a, int, C &) { a[0] = Entero(a[0].N()); }},
    {"fracPart(número)", QT_TRANSLATE_NOOP("VCCalculador", "Parte decimal"), "N", 'N',
        [](V *a, int, C &) { a[0] = a[0].N() - Entero(a[0].N()); }},
    {"round(número, [decimales])", QT_TRANSLATE_NOOP("VCCalculador", "Redondea un número"), "NE", 'N',
        [](V *a, int n, C &) { a[0] = a[0].N().Redondea(n > 1 ? a[1].E() : 0, VCDecimal::MitadFuera); }},
    {"roundUp(número, [decimales])", QT_TRANSLATE_NOOP("VCCalculador", "Redondea hacia arriba"), "NE", 'N',
        [](V *a, int n, C &) { a[0] = a[0].N().Redondea(n > 1 ? a[1].E() : 0, VCDecimal::HaciaArriba); }},
    {"roundDown(número, [decimales])", QT_TRANSLATE_NOOP("VCCalculador", "Redondea hacia abajo"), "NE", 'N',
        [](V *a, int n, C &) { a[0] = a[0].N().Redondea(n > 1 ? a[1].E() : 0, VCDecimal::HaciaAbajo); }},
    {"roundTo(número, múltiplo)", QT_TRANSLATE_NOOP("VCCalculador", "Redondea al múltiplo más próximo"), "NN", 'N',
        RoundTo},
    {"quotient(dividendo, divisor)", QT_TRANSLATE_NOOP("VCCalculador", "Cociente entero de una división"), "NN", 'N',
        [](V *a, int, C &) { a[0] = a[0].N().Cociente(a[1].N()); }},
    {"sqrt(número)", QT_TRANSLATE_NOOP("VCCalculador", "Raíz cuadrada"), "N", 'N',
        [](V *a, int, C &) { a[0] = sqrt(a[0].N()); }},
    {"power(base, exponente)", QT_TRANSLATE_NOOP("VCCalculador", "Potencia de un número"), "NN", 'N',
        [](V *a, int, C &) { a[0] = pow(a[0].N(), a[1].N()).Alisado(); }},
    {"exp(número)", QT_TRANSLATE_NOOP("VCCalculador", "Exponencial"), "N", 'N',
        [](V *a, int, C &) { a[0] = exp(a[0].N()).Alisado(); }},
    {"ln(número)", QT_TRANSLATE_NOOP("VCCalculador", "Logaritmo neperiano"), "N", 'N',
        [](V *a, int, C &) { a[0] = log(a[0].N()).Alisado(); }},
    {"log10(número)", QT_TRANSLATE_NOOP("VCCalculador", "Logaritmo decimal"), "N", 'N',
        [](V *a, int, C &) { a[0] = log10(a[0].N()).Alisado(); }},
    {"log(número, base)", QT_TRANSLATE_NOOP("VCCalculador", "Logaritmo en una base"), "NN", 'N',
        [](V *a, int, C &) { a[0] = (log(a[0].N()) / log(a[1].N())).Alisado(); }},
    {"factorial(número)", QT_TRANSLATE_NOOP("VCCalculador", "Factorial de un número"), "E", 'N', Factorial},
    {"random()", QT_TRANSLATE_NOOP("VCCalculador", "Número aleatorio entre 0 y 1"), "", 'N',
        [](V *a, int, C &) { a[0] = VCDecimal(AzarHasta(1000000000)) / VCDecimal(1000000000); }, VCFilaFuncion::Azar},
    {"randomBetween(mínimo, máximo)", QT_TRANSLATE_NOOP("VCCalculador", "Número entero aleatorio entre dos"), "EE", 'N',
        RandomBetween, VCFilaFuncion::Azar},
};
const VCCarpetaFunciones FuncionesNumeros(QT_TRANSLATE_NOOP("VCCalculador", "Números"), aFuncionesNumeros);

// The functions computed in double have about 15 good digits. pi(), degrees() and radians() stay
// in VCDecimal and use the longer constant. atan2() takes y first, like the C function.
static const VCFilaFuncion aFuncionesTrigonometria[] = {
    {"pi()", QT_TRANSLATE_NOOP("VCCalculador", "Número pi"), "", 'N', [](V *a, int, C &) { a[0] = Pi(); }},
    {"sin(radianes)", QT_TRANSLATE_NOOP("VCCalculador", "Seno"), "N", 'N',
        [](V *a, int, C &) { a[0] = DeDoble(std::sin(a[0].N().toDouble())); }},
    {"cos(radianes)", QT_TRANSLATE_NOOP("VCCalculador", "Coseno"), "N", 'N',
        [](V *a, int, C &) { a[0] = DeDoble(std::cos(a[0].N().toDouble())); }},
    {"tan(radianes)", QT_TRANSLATE_NOOP("VCCalculador", "Tangente"), "N", 'N',
        [](V *a, int, C &) { a[0] = DeDoble(std::tan(a[0].N().toDouble())); }},
    {"asin(número)", QT_TRANSLATE_NOOP("VCCalculador", "Arco seno"), "N", 'N',
        [](V *a, int, C &) { a[0] = DeDoble(std::asin(a[0].N().toDouble())); }},
    {"acos(número)", QT_TRANSLATE_NOOP("VCCalculador", "Arco coseno"), "N", 'N',
        [](V *a, int, C &) { a[0] = DeDoble(std::acos(a[0].N().toDouble())); }},
    {"atan(número)", QT_TRANSLATE_NOOP("VCCalculador", "Arco tangente"), "N", 'N',
        [](V *a, int, C &) { a[0] = DeDoble(std::atan(a[0].N().toDouble())); }},
    {"atan2(y, x)", QT_TRANSLATE_NOOP("VCCalculador", "Ángulo de un punto"), "NN", 'N',
        [](V *a, int, C &) { a[0] = DeDoble(std::atan2(a[0].N().toDouble(), a[1].N().toDouble())); }},
    {"degrees(radianes)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte radianes en grados"), "N", 'N',
        [](V *a, int, C &) { a[0] = (a[0].N() * VCDecimal(180) / Pi()).Alisado(); }},
    {"radians(grados)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte grados en radianes"), "N", 'N',
        [](V *a, int, C &) { a[0] = (a[0].N() * Pi() / VCDecimal(180)).Alisado(); }},
};
const VCCarpetaFunciones FuncionesTrigonometria(QT_TRANSLATE_NOOP("VCCalculador", "Trigonometría"), aFuncionesTrigonometria);
