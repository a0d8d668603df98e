/*
 * Defines the functions that work on words, mostly on top of two helpers. RecorrePalabras() finds
 * the words by position, and PrimerasPalabras() cuts a text to a length without splitting words.
 * Text arguments may be changed in place, since a[0] also holds the result.
 */
#include "funcionesformula.h"
#include "palabras.h"
#include <QCoreApplication>
#include <QStringList>

using V = VCValorFormula;
using C = VCCalculador;

namespace {

// Calls palabra(start, length) for each word, a run of letters and digits.
template <typename Palabra>
void RecorrePalabras(QString const &sz, Palabra palabra)
{
    // Each pass either consumes a whole word or skips one other character, so the loop ends and
    // palabra() never gets an empty word. Words arrive from left to right.
    for (int n = 0; n < sz.size();) {
        const int nInicio = n;
        // The character is tested without its accent, but the reported positions refer to the
        // original text.
        while (n < sz.size() && IsCharValidoPalabra(QuitarAcentos(sz.at(n))))
            n++;
        if (n > nInicio)
            palabra(nInicio, n - nInicio);
        else
            n++;
    }
}

// word() and wordCount() share this split, so valid word numbers run from 0 to wordCount() - 1.
// Outside that range value() gives an empty text.
QStringList Palabras(QString const &sz)
{
    QStringList aszPalabras;
    RecorrePalabras(sz, [&](int nInicio, int nLargo) { aszPalabras.append(sz.mid(nInicio, nLargo)); });
    return aszPalabras;
}

QString PrimerasPalabras(QString const &sz, int nLargo)
{
    // A length below 1 gives an empty text. The inner qMin() keeps the result within nLargo even
    // if the cutting position lies beyond it.
    QString szPrimeras = nLargo < 1 ? QString() : sz.left(qMin(PosicionParaCortarPalabrasEnteras(sz, nLargo), nLargo));
    while (!szPrimeras.isEmpty() && szPrimeras.at(szPrimeras.size() - 1).isSpace())
        szPrimeras.chop(1);
    return szPrimeras;
}

// Reverses the text so that the cut for first words works from the end, then reverses the result
// to restore the reading order. "uno dos" is cut as "sod onu".
void RightWords(V *a, int, C &)
{
    MakeReverse(a[0].T());
    a[0] = PrimerasPalabras(a[0].T(), a[1].E());
    MakeReverse(a[0].T());
}

void TitleStyle(V *a, int, C &)
{
    QString szTitulo = a[0].T();
    // Reads the original and writes to the copy. Changing case character by character keeps the
    // length, so the positions stay valid. "hOLA mundo" becomes "Hola Mundo".
    RecorrePalabras(a[0].T(), [&](int nInicio, int nLargo) {
        szTitulo[nInicio] = szTitulo.at(nInicio).toUpper();
        for (int i = nInicio + 1; i < nInicio + nLargo; i++)
            szTitulo[i] = szTitulo.at(i).toLower();
    });
    a[0] = std::move(szTitulo);
}

void FirstUpper(V *a, int, C &)
{
    // An empty text has no character 0 to read. The rest of the text keeps its case, unlike in
    // titleStyle().
    if (!a[0].T().isEmpty())
        a[0].T()[0] = a[0].T().at(0).toUpper();
}

void Initials(V *a, int, C &)
{
    QString szIniciales;
    RecorrePalabras(a[0].T(), [&](int nInicio, int) { szIniciales += a[0].T().at(nInicio).toUpper(); });
    a[0] = std::move(szIniciales);
}

}

static const VCFilaFuncion aFuncionesPalabras[] = {
    {"removeAccents(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Quita los acentos"), "T", 'T',
        [](V *a, int, C &) { QuitarAcentos(a[0].T()); }},
    {"reverseString(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Invierte el orden de los caracteres"), "T", 'T',
        [](V *a, int, C &) { MakeReverse(a[0].T()); }},
    {"leftWords(texto, longitud)", QT_TRANSLATE_NOOP("VCCalculador", "Primeras palabras enteras que caben en una longitud"), "TE", 'T',
        [](V *a, int, C &) { a[0] = PrimerasPalabras(a[0].T(), a[1].E()); }},
    {"rightWords(texto, longitud)", QT_TRANSLATE_NOOP("VCCalculador", "Últimas palabras enteras que caben en una longitud"), "TE", 'T',
        RightWords},
    {"titleStyle(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Pone en mayúscula la inicial de cada palabra"), "T", 'T',
        TitleStyle},
    {"wordCount(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Número de palabras del texto"), "T", 'N',
        [](V *a, int, C &) { a[0] = Palabras(a[0].T()).size(); }},
    {"word(texto, número)", QT_TRANSLATE_NOOP("VCCalculador", "Palabra de un texto"), "TE", 'T',
        [](V *a, int, C &) { a[0] = Palabras(a[0].T()).value(a[1].E()); }},
    {"firstUpper(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Pone en mayúscula el primer carácter"), "T", 'T',
        FirstUpper},
    {"initials(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Iniciales de las palabras"), "T", 'T', Initials},
};
const VCCarpetaFunciones FuncionesPalabras(QT_TRANSLATE_NOOP("VCCalculador", "Palabras"), aFuncionesPalabras);
