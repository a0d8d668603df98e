/*
 * Defines the logic functions as table rows. Rows whose value arguments may be left unevaluated
 * carry a lazy form and no function pointer, while the others are called with converted arguments
 * in a[] and leave their result in a[0]. Longer bodies are named functions and short ones are
 * lambdas.
 */
#include "funcionesformula.h"
#include <QCoreApplication>

using V = VCValorFormula;
using C = VCCalculador;

namespace {

// Compares a[0] with the rest until one is equal. The result waits in bEsta because writing it to
// a[0] earlier would destroy the value being compared.
void In(V *a, int n, C &)
{
    bool bEsta = false;
    for (int i = 1; i < n && !bEsta; i++)
        bEsta = a[0].Igual(a[i]);
    a[0] = bEsta;
}

void IsNumeric(V *a, int, C &)
{
    // First tries the trimmed text as a plain VCDecimal, which isn't finite when that fails. Then
    // LeeNumeroEscrito() tries the notation of the current language, so "1.234,56" can pass too.
    VCDecimal n;
    n = a[0].T().trimmed();
    a[0] = n.EsFinito() || LeeNumeroEscrito(a[0].T(), n);
}

}

// A null function is valid only with a lazy form, because those rows become jumps. In the letters,
// "EV" for choose() means an integer and then unconverted values, as the last letter repeats.
// between() includes both limits.
static const VCFilaFuncion aFuncionesLogica[] = {
    {"if(condición, valor1, valor2)", QT_TRANSLATE_NOOP("VCCalculador", "Elige entre dos valores según una condición"), "LVV", 'V',
        nullptr, VCFilaFuncion::Si},
    {"choose(número, valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Elige un valor por su número"), "EV", 'V',
        nullptr, VCFilaFuncion::Elige},
    {"case(valor, caso1, resultado1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Resultado del primer caso igual a un valor"), "VVV", 'V',
        nullptr, VCFilaFuncion::Caso},
    {"and(condición1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Indica si se cumplen todas las condiciones"), "L", 'L',
        nullptr, VCFilaFuncion::Y},
    {"or(condición1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Indica si se cumple alguna condición"), "L", 'L',
        nullptr, VCFilaFuncion::O},
    {"xor(condición1, condición2)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si se cumple solo una de dos condiciones"), "LL", 'L',
        [](V *a, int, C &) { a[0] = a[0].L() != a[1].L(); }},
    {"not(condición)", QT_TRANSLATE_NOOP("VCCalculador", "Niega una condición"), "L", 'L',
        [](V *a, int, C &) { a[0] = !a[0].L(); }},
    {"isEmpty(valor)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si un valor está vacío"), "V", 'L',
        [](V *a, int, C &) { a[0] = a[0].IsEmpty(); }},
    {"firstNotEmpty(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Primer valor no vacío"), "V", 'V',
        nullptr, VCFilaFuncion::PrimeroLleno},
    {"between(valor, mínimo, máximo)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si un valor está entre otros dos"), "VVV", 'L',
        [](V *a, int, C &) { a[0] = a[0].MayorOIgual(a[1]) && a[0].MenorOIgual(a[2]); }},
    {"in(valor, valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Indica si un valor está en una lista"), "VV", 'L',
        In},
    {"isNumeric(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si un texto es un número"), "T", 'L', IsNumeric},
};
const VCCarpetaFunciones FuncionesLogica(QT_TRANSLATE_NOOP("VCCalculador", "Lógica"), aFuncionesLogica);
