/*
 * Adds text coding functions to the formula calculator: HTML, Unicode codes, Base64, URL encoding,
 * digests and EAN check digits. Short conversions are lambdas in the table, longer ones are
 * functions above it. They all take their arguments from a and put the result in a[0]. Input that
 * a digest or check digit can't be worked out for gives an empty text.
 */
#include "funcionesformula.h"
#include "services/striphtml.h"
#include <QCoreApplication>
#include <QCryptographicHash>
#include <QUrl>

using V = VCValorFormula;
using C = VCCalculador;

namespace {

void QuitaHtml(V *a, int, C &)
{
    QString szTexto;
    StripHtml(a[0].T(), szTexto);
    a[0] = std::move(szTexto);
}

// The second argument is a QCryptographicHash::Algorithm.
void Hash(V *a, int n, C &)
{
    // Without a second argument the digest is SHA-256. A number outside the accepted range ends in
    // an empty text before it is cast to the enum.
    const int nAlgoritmo = n > 1 ? a[1].E() : int(QCryptographicHash::Sha256);
    if (nAlgoritmo < 0 || nAlgoritmo > 10) {
        a[0] = QString();
        return;
    }
    const QByteArray resumen = QCryptographicHash::hash(a[0].T().toLatin1(), QCryptographicHash::Algorithm(nAlgoritmo));
    // toHex gives lower case, so the digits are raised here; a SHA-256 digest has 64 of them.
    a[0] = QString::fromLatin1(resumen.toHex().toUpper());
}

void EanCheckDigit(V *a, int, C &)
{
    QString const &sz = a[0].T();
    int nSuma = 0;
    // Walks from the right, because the last digit has weight 3 whatever the length, and the
    // weights then alternate 1, 3. For "12" the sum is 2 * 3 + 1 = 7 and the check digit 3.
    for (int i = 0; i < sz.size(); i++) {
        const int nDigito = sz.at(sz.size() - 1 - i).unicode() - '0';
        if (nDigito < 0 || nDigito > 9) {
            a[0] = QString();
            return;
        }
        // Keeping just the last digit of the sum stops a long text from overflowing it.
        nSuma = (nSuma + nDigito * (i % 2 ? 1 : 3)) % 10;
    }
    // The outer % 10 turns 10 into 0: "1234567" adds up to 60, which gives 0.
    a[0] = sz.isEmpty() ? QString() : QString::number((10 - nSuma) % 10);
}

}

// char accepts 1 to 0xFFFF because a QChar has 16 bits. Both Base64 rows go through UTF-8, so
// accented letters survive the round trip.
static const VCFilaFuncion aFuncionesCodificacion[] = {
    {"stripHtml(html)", QT_TRANSLATE_NOOP("VCCalculador", "Devuelve el texto sin etiquetas HTML"), "T", 'T', QuitaHtml},
    {"escapeHtml(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte un texto en HTML"), "T", 'T',
        [](V *a, int, C &) { a[0] = a[0].T().toHtmlEscaped(); }},
    {"charCode(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Código Unicode del primer carácter"), "T", 'N',
        [](V *a, int, C &) { a[0] = a[0].T().isEmpty() ? 0 : int(a[0].T().at(0).unicode()); }},
    {"char(código)", QT_TRANSLATE_NOOP("VCCalculador", "Carácter de un código Unicode"), "E", 'T',
        [](V *a, int, C &) { a[0] = a[0].E() >= 1 && a[0].E() <= 0xFFFF ? QString(QChar(a[0].E())) : QString(); }},
    {"toBase64(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Codifica un texto en Base64"), "T", 'T',
        [](V *a, int, C &) { a[0] = QString::fromLatin1(a[0].T().toUtf8().toBase64()); }},
    {"fromBase64(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Descodifica un texto en Base64"), "T", 'T',
        [](V *a, int, C &) { a[0] = QString::fromUtf8(QByteArray::fromBase64(a[0].T().toUtf8())); }},
    {"urlEncode(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Codifica un texto para una URL"), "T", 'T',
        [](V *a, int, C &) { a[0] = QString::fromLatin1(QUrl::toPercentEncoding(a[0].T())); }},
    {"urlDecode(texto)", QT_TRANSLATE_NOOP("VCCalculador", "Descodifica un texto de una URL"), "T", 'T',
        [](V *a, int, C &) { a[0] = QUrl::fromPercentEncoding(a[0].T().toUtf8()); }},
    {"hash(texto, [algoritmo])", QT_TRANSLATE_NOOP("VCCalculador", "Resumen criptográfico de un texto"), "TE", 'T',
        Hash},
    {"eanCheckDigit(código)", QT_TRANSLATE_NOOP("VCCalculador", "Dígito de control EAN de un código"), "T", 'T',
        EanCheckDigit},
};
const VCCarpetaFunciones FuncionesCodificacion(QT_TRANSLATE_NOOP("VCCalculador", "Codificación"), aFuncionesCodificacion);
