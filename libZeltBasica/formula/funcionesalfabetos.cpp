/*
 * Adds functions to the formula calculator that test text against the Alfa character sets,
 * translate characters to codes and back, and fit text to a set. Each table row joins a signature,
 * a description to translate, the argument and result types and a lambda. A lambda reads its
 * arguments from the array a and leaves its result in a[0], so an argument has to be read before
 * a[0] is overwritten. The character set work itself is done by the helpers of alfabetosalfa.h.
 */
#include "funcionesformula.h"
#include "records/alfabetosalfa.h"
#include <QCoreApplication>

using V = VCValorFormula;
using C = VCCalculador;

// The codeAlfa rows look at the first character alone, so "AB" gives the code of "A"; an empty
// text has no position 0 to read and gives -1. The toAlfa rows assign nothing: what a[0] holds
// after the helper has worked on its text is the result.
static const VCFilaFuncion aFuncionesAlfabetos[] = {
    {"isCharSet(texto, juego)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si el texto pertenece a un juego de caracteres Alfa"), "TE", 'L',
        [](V *a, int, C &) { a[0] = IsCharDelSet(a[1].E(), a[0].T()); }},
    {"codeAlfa40(carácter)", QT_TRANSLATE_NOOP("VCCalculador", "Código de un carácter en Alfa 40"), "T", 'N',
        [](V *a, int, C &) { a[0] = a[0].T().isEmpty() ? -1 : GetCodeCharAlfa40(a[0].T().at(0)); }},
    {"codeAlfa64(carácter)", QT_TRANSLATE_NOOP("VCCalculador", "Código de un carácter en Alfa 64"), "T", 'N',
        [](V *a, int, C &) { a[0] = a[0].T().isEmpty() ? -1 : GetCodeCharAlfa64(a[0].T().at(0)); }},
    {"codeAlfa128(carácter)", QT_TRANSLATE_NOOP("VCCalculador", "Código de un carácter en Alfa 128"), "T", 'N',
        [](V *a, int, C &) { a[0] = a[0].T().isEmpty() ? -1 : GetCodeCharAlfa128(a[0].T().at(0)); }},
    {"codeAlfa256(carácter)", QT_TRANSLATE_NOOP("VCCalculador", "Código de un carácter en Alfa 256"), "T", 'N',
        [](V *a, int, C &) { a[0] = a[0].T().isEmpty() ? -1 : GetCodeCharAlfa256(a[0].T().at(0)); }},
    {"charAlfa40(código)", QT_TRANSLATE_NOOP("VCCalculador", "Carácter de un código Alfa 40"), "E", 'T',
        [](V *a, int, C &) { a[0] = QString(GetCharAlfa40(a[0].E())); }},
    {"charAlfa64(código)", QT_TRANSLATE_NOOP("VCCalculador", "Carácter de un código Alfa 64"), "E", 'T',
        [](V *a, int, C &) { a[0] = QString(GetCharAlfa64(a[0].E())); }},
    {"charAlfa128(código)", QT_TRANSLATE_NOOP("VCCalculador", "Carácter de un código Alfa 128"), "E", 'T',
        [](V *a, int, C &) { a[0] = QString(GetCharAlfa128(a[0].E())); }},
    {"charAlfa256(código)", QT_TRANSLATE_NOOP("VCCalculador", "Carácter de un código Alfa 256"), "E", 'T',
        [](V *a, int, C &) { a[0] = QString(GetCharAlfa256(a[0].E())); }},
    {"toAlfa40(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Ajusta un texto a Alfa 40"), "T", 'T',
        [](V *a, int, C &) { AjustaStringToAlfa40(a[0].T()); }},
    {"toAlfa64(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Ajusta un texto a Alfa 64"), "T", 'T',
        [](V *a, int, C &) { AjustaStringToAlfa64(a[0].T()); }},
    {"toAlfa128(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Ajusta un texto a Alfa 128"), "T", 'T',
        [](V *a, int, C &) { AjustaStringToAlfa128(a[0].T()); }},
    {"toAlfa256(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Ajusta un texto a Alfa 256"), "T", 'T',
        [](V *a, int, C &) { AjustaStringToAlfa256(a[0].T()); }},
};
// QT_TRANSLATE_NOOP just marks a text for extraction, so a translation has to be looked up later
// under the same context, VCCalculador.
const VCCarpetaFunciones FuncionesAlfabetos(QT_TRANSLATE_NOOP("VCCalculador", "Juegos de caracteres"), aFuncionesAlfabetos);
