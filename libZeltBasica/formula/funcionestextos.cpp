/*
 * Defines the text functions. Each one receives converted arguments in a[] and leaves its result
 * in a[0], often by editing that text in place. Positions count from 0, and negative positions and
 * lengths are raised to 0, since QString gives them other meanings. Functions that could build
 * huge texts are held to the limits of the header. Searching, counting and padding are shared by
 * several rows.
 */
#include "funcionesformula.h"
#include "palabras.h"
#include <QCoreApplication>

using V = VCValorFormula;
using C = VCCalculador;

namespace {

// Counts the blanks first and removes them in one step, so the rest of the text is moved only
// once.
void TrimLeft(V *a, int, C &)
{
    int n = 0;
    while (n < a[0].T().size() && a[0].T().at(n).isSpace())
        n++;
    a[0].T().remove(0, n);
}

void TrimRight(V *a, int, C &)
{
    int n = a[0].T().size();
    // Testing n first stops at an empty or wholly blank text before at(-1) is read.
    while (n && a[0].T().at(n - 1).isSpace())
        n--;
    a[0].T().truncate(n);
}

// Returns the offset of szBuscado, or -1. An empty text is found where the search begins, unless this is beyond the end.
int Busca(QString const &sz, QString const &szBuscado, int nDesde)
{
    // indexOf() would count a negative start from the end of the text.
    nDesde = qMax(0, nDesde);
    // In "abc" an empty text is found at 3 when the search begins at 3, but gives -1 from 4 on.
    if (szBuscado.isEmpty())
        return nDesde <= sz.size() ? nDesde : -1;
    return sz.indexOf(szBuscado, nDesde);
}

// Counts occurrences that don't overlap.
int Cuenta(QString const &sz, QString const &szBuscado)
{
    int nVeces = 0;
    // An empty text would be found again at the same place without end, because the search would
    // advance by 0.
    if (!szBuscado.isEmpty()) {
        // Continues after the whole match, so "aa" is counted twice in "aaaa", at 0 and 2.
        for (int n = sz.indexOf(szBuscado); n >= 0; n = sz.indexOf(szBuscado, n + szBuscado.size()))
            nVeces++;
    }
    return nVeces;
}

void Replace(V *a, int, C &)
{
    QString const &szBuscado = a[1].T(), &szNuevo = a[2].T();
    if (szBuscado.isEmpty())
        return;
    // Works out the final length before building anything, in 64 bits because the product can
    // exceed an int. Replacing "-" with "--" in "a-b-" gives 4 + 2 * 1 = 6. Cuenta() counts the
    // same separate matches that replace() changes.
    const qint64 nLargo = a[0].T().size() + qint64(Cuenta(a[0].T(), szBuscado)) * (szNuevo.size() - szBuscado.size());
    // When the result would be too long, the text stays unchanged.
    if (nLargo <= LargoMaximoCambio)
        a[0].T().replace(szBuscado, szNuevo);
}

void Repeat(V *a, int, C &)
{
    const int nLargo = a[0].T().size();
    // The number of repetitions is limited so that the result stays within LargoMaximoRelleno: 3
    // characters allow 333333 repetitions. A text longer than the limit allows 0 and gives an
    // empty text. The test of nLargo avoids a division by zero.
    a[0] = nLargo ? a[0].T().repeated(qBound(0, a[1].E(), LargoMaximoRelleno / nLargo)) : QString();
}

// Returns the characters that padLeft() and padRight() add to reach the length a[1].
QString Relleno(V *a, int n)
{
    // Only the first character of the filling is used. A missing or empty filling means a space.
    const QChar c = n > 2 && !a[2].T().isEmpty() ? a[2].T().at(0) : QChar(QLatin1Char(' '));
    // padLeft("7", 3, "0") needs 3 - 1 = 2 characters and gives "007". A text that is already long
    // enough gets none and isn't cut.
    return QString(qMax(0, qBound(0, a[1].E(), LargoMaximoRelleno) - a[0].T().size()), c);
}

void Section(V *a, int, C &)
{
    QString const &sz = a[0].T(), &szSeparador = a[1].T();
    int nParte = a[2].E(), nInicio = 0;
    // nInicio and nFin enclose the current part, and nFin is -1 when it reaches the end of the
    // text. An empty separator makes the whole text part 0.
    int nFin = szSeparador.isEmpty() ? -1 : sz.indexOf(szSeparador);
    // For part 1 of "a;b;c" the first ";" is at 1, so nInicio becomes 2 and nFin 3, which gives
    // "b".
    for (; nParte > 0 && nFin >= 0; nParte--) {
        nInicio = nFin + szSeparador.size();
        nFin = sz.indexOf(szSeparador, nInicio);
    }
    // nParte is still not 0 when the text has too few parts or the number was negative, and the
    // result is then empty.
    a[0] = nParte ? QString() : sz.mid(nInicio, nFin < 0 ? -1 : nFin - nInicio);
}

void SameText(V *a, int, C &)
{
    // Both arguments are changed in place, as neither is needed afterwards. "ÁRBOL" and "arbol"
    // are the same text here.
    QuitarAcentos(a[0].T());
    QuitarAcentos(a[1].T());
    a[0] = a[0].T().toLower() == a[1].T().toLower();
}

// Keeps the listed characters when bDeja is true and the others when it is false. Case matters.
// With an empty list, keepChars() gives an empty text and dropChars() the whole one.
QString Criba(QString const &sz, QString const &szCaracteres, bool bDeja)
{
    QString szCribado;
    for (QChar c : sz) {
        if (szCaracteres.contains(c) == bDeja)
            szCribado += c;
    }
    return szCribado;
}

// Goes back only to the last "*", so that the time is at most proportional to the product of both lengths.
void Matches(V *a, int, C &)
{
    QString const &sz = a[0].T(), &szPatron = a[1].T();
    // n and p are the places in the text and the pattern. nEstrella is the last "*" seen, or -1,
    // and nDesde is where the text after its share begins.
    int n = 0, p = 0, nEstrella = -1, nDesde = 0;
    while (n < sz.size()) {
        // Must come before the literal comparison, or a "*" in the text would use up the wildcard
        // as an ordinary character. At first the "*" takes no characters.
        if (p < szPatron.size() && szPatron.at(p) == QLatin1Char('*')) {
            nEstrella = p++;
            nDesde = n;
        } else if (p < szPatron.size() && (szPatron.at(p) == QLatin1Char('?') || szPatron.at(p) == sz.at(n))) {
            p++;
            n++;
        } else if (nEstrella >= 0) {
            // After a mismatch the last "*" takes one more character and the rest of the pattern
            // is tried again. With "abcbd" and "a*bd", "b" fits at 1 but "d" doesn't fit at 2, so
            // the "*" grows until "bd" fits at 3.
            p = nEstrella + 1;
            n = ++nDesde;
        } else {
            a[0] = false;
            return;
        }
    }
    // At the end of the text the remaining "*" match nothing. Anything else left in the pattern
    // means no match, so the pattern must cover the whole text.
    while (p < szPatron.size() && szPatron.at(p) == QLatin1Char('*'))
        p++;
    a[0] = p == szPatron.size();
}

// Appends to a[0], which is already the first value, so a single argument comes back unchanged.
void Concat(V *a, int n, C &)
{
    for (int i = 1; i < n; i++)
        a[0].T() += a[i].T();
}

void Join(V *a, int n, C &)
{
    // The result is built apart because a[0] holds the separator until the end. join("-", "a", "",
    // "b") gives "a-b", without a doubled separator for the empty value.
    QString sz;
    for (int i = 1; i < n; i++) {
        if (!a[i].T().isEmpty()) {
            if (!sz.isEmpty())
                sz += a[0].T();
            sz += a[i].T();
        }
    }
    a[0] = std::move(sz);
}

}

// The row's letters decide which accessor its function may use: T for text and E for integers.
// mid() passes -1 for a missing length, which means up to the end. An empty text is found by
// contains(), startsWith() and endsWith(), and findLast() places it at the end. sectionCount()
// gives 0 for an empty text, otherwise one more than the separators: "a;b;c" has 3 parts, numbered
// 0 to 2 in section().
static const VCFilaFuncion aFuncionesTextos[] = {
    {"length(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Número de caracteres del texto"), "T", 'N',
        [](V *a, int, C &) { a[0] = a[0].T().size(); }},
    {"left(texto, longitud)", QT_TRANSLATE_NOOP("VCCalculador", "Primeros caracteres del texto"), "TE", 'T',
        [](V *a, int, C &) { a[0] = a[0].T().left(qMax(0, a[1].E())); }},
    {"right(texto, longitud)", QT_TRANSLATE_NOOP("VCCalculador", "Últimos caracteres del texto"), "TE", 'T',
        [](V *a, int, C &) { a[0] = a[0].T().right(qMax(0, a[1].E())); }},
    {"mid(texto, posición, [longitud])", QT_TRANSLATE_NOOP("VCCalculador", "Parte del texto desde una posición; la primera es 0"), "TEE", 'T',
        [](V *a, int n, C &) { a[0] = a[0].T().mid(qMax(0, a[1].E()), n > 2 ? qMax(0, a[2].E()) : -1); }},
    {"upper(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Texto en mayúsculas"), "T", 'T',
        [](V *a, int, C &) { a[0] = a[0].T().toUpper(); }},
    {"lower(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Texto en minúsculas"), "T", 'T',
        [](V *a, int, C &) { a[0] = a[0].T().toLower(); }},
    {"trim(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Quita los blancos de los extremos"), "T", 'T',
        [](V *a, int, C &) { a[0] = a[0].T().trimmed(); }},
    {"trimLeft(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Quita los blancos del principio"), "T", 'T', TrimLeft},
    {"trimRight(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Quita los blancos del final"), "T", 'T', TrimRight},
    {"simplify(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Quita los blancos repetidos y los de los extremos"), "T", 'T',
        [](V *a, int, C &) { a[0] = a[0].T().simplified(); }},
    {"find(texto, buscado, [desde])", QT_TRANSLATE_NOOP("VCCalculador", "Posición de un texto dentro de otro"), "TTE", 'N',
        [](V *a, int n, C &) { a[0] = Busca(a[0].T(), a[1].T(), n > 2 ? a[2].E() : 0); }},
    {"findLast(texto, buscado)", QT_TRANSLATE_NOOP("VCCalculador", "Última posición de un texto dentro de otro"), "TT", 'N',
        [](V *a, int, C &) { a[0] = a[1].T().isEmpty() ? a[0].T().size() : a[0].T().lastIndexOf(a[1].T()); }},
    {"contains(texto, buscado)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si un texto contiene a otro"), "TT", 'L',
        [](V *a, int, C &) { a[0] = Busca(a[0].T(), a[1].T(), 0) >= 0; }},
    {"startsWith(texto, comienzo)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si el texto comienza por otro"), "TT", 'L',
        [](V *a, int, C &) { a[0] = a[1].T().isEmpty() || a[0].T().startsWith(a[1].T()); }},
    {"endsWith(texto, final)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si el texto termina por otro"), "TT", 'L',
        [](V *a, int, C &) { a[0] = a[1].T().isEmpty() || a[0].T().endsWith(a[1].T()); }},
    {"countText(texto, buscado)", QT_TRANSLATE_NOOP("VCCalculador", "Número de veces que aparece un texto en otro"), "TT", 'N',
        [](V *a, int, C &) { a[0] = Cuenta(a[0].T(), a[1].T()); }},
    {"replace(texto, buscado, nuevo)", QT_TRANSLATE_NOOP("VCCalculador", "Cambia un texto por otro"), "TTT", 'T',
        Replace},
    {"insertText(texto, posición, nuevo)", QT_TRANSLATE_NOOP("VCCalculador", "Inserta un texto en una posición; la primera es 0"), "TET", 'T',
        [](V *a, int, C &) { a[0].T().insert(qBound(0, a[1].E(), a[0].T().size()), a[2].T()); }},
    {"removeText(texto, posición, longitud)", QT_TRANSLATE_NOOP("VCCalculador", "Quita una parte del texto"), "TEE", 'T',
        [](V *a, int, C &) { a[0].T().remove(qMax(0, a[1].E()), qMax(0, a[2].E())); }},
    {"repeat(texto, veces)", QT_TRANSLATE_NOOP("VCCalculador", "Repite un texto"), "TE", 'T', Repeat},
    {"padLeft(texto, longitud, [relleno])", QT_TRANSLATE_NOOP("VCCalculador", "Rellena por la izquierda hasta una longitud"), "TET", 'T',
        [](V *a, int n, C &) { a[0].T().prepend(Relleno(a, n)); }},
    {"padRight(texto, longitud, [relleno])", QT_TRANSLATE_NOOP("VCCalculador", "Rellena por la derecha hasta una longitud"), "TET", 'T',
        [](V *a, int n, C &) { a[0].T().append(Relleno(a, n)); }},
    {"section(texto, separador, número)", QT_TRANSLATE_NOOP("VCCalculador", "Parte de un texto dividido por un separador; la primera es 0"), "TTE", 'T',
        Section},
    {"sectionCount(texto, separador)", QT_TRANSLATE_NOOP("VCCalculador", "Número de partes de un texto dividido por un separador"), "TT", 'N',
        [](V *a, int, C &) { a[0] = a[0].T().isEmpty() ? 0 : Cuenta(a[0].T(), a[1].T()) + 1; }},
    {"sameText(texto1, texto2)", QT_TRANSLATE_NOOP("VCCalculador", "Compara dos textos sin distinguir mayúsculas ni acentos"), "TT", 'L',
        SameText},
    {"keepChars(texto, caracteres)", QT_TRANSLATE_NOOP("VCCalculador", "Deja solo los caracteres indicados"), "TT", 'T',
        [](V *a, int, C &) { a[0] = Criba(a[0].T(), a[1].T(), true); }},
    {"dropChars(texto, caracteres)", QT_TRANSLATE_NOOP("VCCalculador", "Quita los caracteres indicados"), "TT", 'T',
        [](V *a, int, C &) { a[0] = Criba(a[0].T(), a[1].T(), false); }},
    {"matches(texto, patrón)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si el texto cumple un patrón con * y ?"), "TT", 'L',
        Matches},
    {"concat(valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Une varios valores como texto"), "T", 'T', Concat},
    {"join(separador, valor1, [...])", QT_TRANSLATE_NOOP("VCCalculador", "Une los textos no vacíos con un separador"), "TT", 'T',
        Join},
};
const VCCarpetaFunciones FuncionesTextos(QT_TRANSLATE_NOOP("VCCalculador", "Textos"), aFuncionesTextos);
