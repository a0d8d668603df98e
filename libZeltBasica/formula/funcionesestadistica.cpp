/*
 * Adds two groups of functions to the formula calculator, statistics over a list of values and
 * finance. The statistics get n arguments in a and reduce them to one value in a[0], which
 * therefore is written after the last argument has been read. They need at least one argument,
 * since they start from a[0] or divide by n. The finance functions take rates as percentages, and
 * those with compound interest share Crecimiento.
 */
#include "funcionesformula.h"
#include <QCoreApplication>
#include <algorithm>
#include <vector>

using V = VCValorFormula;
using C = VCCalculador;

namespace {

// Turns percentages into fractions and back; both the helpers and the finance table use it.
const VCDecimal Cien(100);

VCDecimal Total(V const *a, int n)
{
    VCDecimal nTotal = a[0].N();
    for (int i = 1; i < n; i++)
        nTotal += a[i].N();
    return nTotal;
}

void Product(V *a, int n, C &)
{
    VCDecimal nProducto = a[0].N();
    for (int i = 1; i < n; i++)
        nProducto *= a[i].N();
    a[0] = nProducto;
}

void Median(V *a, int n, C &)
{
    // Sorts a copy and leaves the arguments in their order.
    std::vector<VCDecimal> valores;
    for (int i = 0; i < n; i++) {
        // NaN is the one value that differs from itself. It becomes the result, as comparisons
        // with it would break the ordering that std::sort relies on.
        if (a[i].N() != a[i].N()) {                      // a NaN can't be sorted
            a[0] = a[i].N();
            return;
        }
        valores.push_back(a[i].N());
    }
    std::sort(valores.begin(), valores.end());
    // With an odd count this is the middle value. With an even count it is the upper of the two
    // middle ones, and the result is their mean: 1, 3, 4, 10 gives (3 + 4) / 2 = 3.5.
    const VCDecimal nMedio = valores[size_t(n / 2)];
    a[0] = n % 2 ? nMedio : (valores[size_t(n / 2 - 1)] + nMedio) / VCDecimal(2);
}

void Max(V *a, int n, C &)
{
    // Remembers a position instead of a value. The comparison is strict, so the first of several
    // equal values wins.
    int nMayor = 0;
    for (int i = 1; i < n; i++) {
        if (a[i].Mayor(a[nMayor]))
            nMayor = i;
    }
    // The temporary copy keeps the assignment independent of its source, which is a[0] itself if
    // the first value won.
    a[0] = V(a[nMayor]);
}

void Min(V *a, int n, C &)
{
    int nMenor = 0;
    for (int i = 1; i < n; i++) {
        if (a[i].Menor(a[nMenor]))
            nMenor = i;
    }
    a[0] = V(a[nMenor]);
}

void Range(V *a, int n, C &)
{
    // Finds both ends in one pass; a single value gives a range of 0.
    VCDecimal nMenor = a[0].N(), nMayor = nMenor;
    for (int i = 1; i < n; i++) {
        if (a[i].N() < nMenor)
            nMenor = a[i].N();
        if (a[i].N() > nMayor)
            nMayor = a[i].N();
    }
    a[0] = nMayor - nMenor;
}

void CountValues(V *a, int n, C &)
{
    a[0] = int(std::count_if(a, a + n, [](V const &valor) { return !valor.IsEmpty(); }));
}

// Divides by n and not by n - 1, so the values count as the whole population. For 1 and 3 the mean
// is 2, the squares add up to 2 and the variance is 1; a single value gives 0.
VCDecimal Varianza(V const *a, int n)
{
    const VCDecimal nMedia = Total(a, n) / VCDecimal(n);
    VCDecimal nSuma;
    for (int i = 0; i < n; i++)
        nSuma += (a[i].N() - nMedia) * (a[i].N() - nMedia);
    return nSuma / VCDecimal(n);
}

// Returns the factor by which an amount grows in nPeriodos periods, at nPorcentaje percent each.
VCDecimal Crecimiento(VCDecimal const &nPorcentaje, VCDecimal const &nPeriodos)
{
    // Expects the percentage itself, not the fraction: 10 percent over 2 periods gives 1.1 ^ 2 =
    // 1.21. Negative periods give the inverse, which discounts.
    return pow(VCDecimal(1) + nPorcentaje / Cien, nPeriodos);
}

void Payment(V *a, int, C &)
{
    const VCDecimal nCapital = a[0].N(), nInteres = a[1].N() / Cien, nPeriodos = a[2].N();
    // Less than one period gives 0, and without interest the capital is split evenly, because the
    // annuity formula would divide 0 by 0. Otherwise 1000 at 10 percent over 2 periods gives 100 /
    // (1 - 1 / 1.21), about 576.19.
    if (nPeriodos < VCDecimal(1))
        a[0] = 0;
    else if (nInteres.IsZero())
        a[0] = nCapital / nPeriodos;
    else
        a[0] = (nCapital * nInteres / (VCDecimal(1) - Crecimiento(a[1].N(), -nPeriodos))).Alisado();
}

void NetPresentValue(V *a, int n, C &)
{
    // a[0] is the rate and a[i] the flow at the end of period i, so even the first flow is
    // discounted once. At 10 percent, 110 and 121 are worth 100 + 100 = 200. The sum has its own
    // variable because the rate is read again for every flow.
    VCDecimal nValor;
    for (int i = 1; i < n; i++)
        nValor += a[i].N() / Crecimiento(a[0].N(), VCDecimal(i));
    a[0] = nValor.Alisado();
}

}

static const VCFilaFuncion aFuncionesEstadistica[] = {
    {"sum(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Suma de los valores"), "N", 'N',
        [](V *a, int n, C &) { a[0] = Total(a, n); }},
    {"product(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Producto de los valores"), "N", 'N', Product},
    {"average(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Media de los valores"), "N", 'N',
        [](V *a, int n, C &) { a[0] = Total(a, n) / VCDecimal(n); }},
    {"median(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Mediana de los valores"), "N", 'N', Median},
    {"max(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Mayor de los valores"), "V", 'V', Max},
    {"min(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Menor de los valores"), "V", 'V', Min},
    {"range(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Diferencia entre el mayor y el menor"), "N", 'N',
        Range},
    {"countValues(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Número de valores no vacíos"), "V", 'N',
        CountValues},
    {"variance(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Varianza de los valores"), "N", 'N',
        [](V *a, int n, C &) { a[0] = Varianza(a, n); }},
    {"deviation(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Desviación típica de los valores"), "N", 'N',
        [](V *a, int n, C &) { a[0] = sqrt(Varianza(a, n)); }},
};
const VCCarpetaFunciones FuncionesEstadistica(QT_TRANSLATE_NOOP("VCCalculador", "Estadística"), aFuncionesEstadistica);

// Rows that divide by an argument test it first and return a default VCDecimal where the division
// makes no sense. taxBase takes the tax out of a total: 121 at 21 percent is 121 * 100 / 121 =
// 100. percentChange is relative to the first argument, so 80 to 100 gives 25. Over 2 periods at
// 10 percent, 1000 earns 200 with simpleInterest and 210 with compoundInterest.
static const VCFilaFuncion aFuncionesFinanzas[] = {
    {"percent(base, porcentaje)", QT_TRANSLATE_NOOP("VCCalculador", "Tanto por ciento de una cantidad"), "NN", 'N',
        [](V *a, int, C &) { a[0] = a[0].N() * a[1].N() / Cien; }},
    {"addPercent(base, porcentaje)", QT_TRANSLATE_NOOP("VCCalculador", "Aumenta una cantidad en un tanto por ciento"), "NN", 'N',
        [](V *a, int, C &) { a[0] = a[0].N() + a[0].N() * a[1].N() / Cien; }},
    {"subtractPercent(base, porcentaje)", QT_TRANSLATE_NOOP("VCCalculador", "Disminuye una cantidad en un tanto por ciento"), "NN", 'N',
        [](V *a, int, C &) { a[0] = a[0].N() - a[0].N() * a[1].N() / Cien; }},
    {"percentShare(parte, total)", QT_TRANSLATE_NOOP("VCCalculador", "Tanto por ciento que una parte es del total"), "NN", 'N',
        [](V *a, int, C &) { a[0] = a[1].N().IsZero() ? VCDecimal() : a[0].N() * Cien / a[1].N(); }},
    {"percentChange(antes, después)", QT_TRANSLATE_NOOP("VCCalculador", "Variación en tanto por ciento"), "NN", 'N',
        [](V *a, int, C &) { a[0] = a[0].N().IsZero() ? VCDecimal() : (a[1].N() - a[0].N()) * Cien / a[0].N(); }},
    {"taxBase(total, porcentaje)", QT_TRANSLATE_NOOP("VCCalculador", "Base de un total con impuesto incluido"), "NN", 'N',
        [](V *a, int, C &) { a[0] = (Cien + a[1].N()).IsZero() ? VCDecimal() : a[0].N() * Cien / (Cien + a[1].N()); }},
    {"simpleInterest(capital, porcentaje, periodos)", QT_TRANSLATE_NOOP("VCCalculador", "Interés simple"), "NNN", 'N',
        [](V *a, int, C &) { a[0] = a[0].N() * a[1].N() * a[2].N() / Cien; }},
    {"compoundInterest(capital, porcentaje, periodos)", QT_TRANSLATE_NOOP("VCCalculador", "Interés compuesto"), "NNN", 'N',
        [](V *a, int, C &) { a[0] = (a[0].N() * (Crecimiento(a[1].N(), a[2].N()) - VCDecimal(1))).Alisado(); }},
    {"presentValue(valor, porcentaje, periodos)", QT_TRANSLATE_NOOP("VCCalculador", "Valor actual de un valor futuro"), "NNN", 'N',
        [](V *a, int, C &) { a[0] = (a[0].N() / Crecimiento(a[1].N(), a[2].N())).Alisado(); }},
    {"payment(capital, porcentaje, periodos)", QT_TRANSLATE_NOOP("VCCalculador", "Cuota constante de un préstamo"), "NNN", 'N',
        Payment},
    {"netPresentValue(porcentaje, flujo1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Valor actual neto de unos flujos"), "NN", 'N',
        NetPresentValue},
    {"depreciation(coste, residual, periodos)", QT_TRANSLATE_NOOP("VCCalculador", "Cuota de amortización lineal"), "NNN", 'N',
        [](V *a, int, C &) { a[0] = a[2].N() < VCDecimal(1) ? VCDecimal() : (a[0].N() - a[1].N()) / a[2].N(); }},
};
const VCCarpetaFunciones FuncionesFinanzas(QT_TRANSLATE_NOOP("VCCalculador", "Finanzas"), aFuncionesFinanzas);
