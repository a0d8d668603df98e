#pragma once
#include <QFont>
#include <QLocale>
#include <QRegularExpression>
#include <QTextBoundaryFinder>
#include <algorithm>
#include <functional>

// Returns the font, without shaping if the text has digits and signs. In some fonts shaping replaces a sign beside digits
// by a special glyph, which can't be copied from a PDF or found in it: -5 would become 5.
inline QFont FuenteDeCifras(QFont fuente, QString const &szTexto)
{
    static const QString szSignos = QString::fromUtf8("()*+-:<=>[]{}~x×–−");
    const bool bCifras = std::any_of(szTexto.begin(), szTexto.end(), [](QChar c) { return c.isDigit(); });
    if (bCifras && std::any_of(szTexto.begin(), szTexto.end(), [](QChar c) { return szSignos.contains(c); }))
        fuente.setStyleStrategy(QFont::StyleStrategy(fuente.styleStrategy() | QFont::PreferNoShaping));
    return fuente;
}

constexpr int nLetrasDeUnidad = 4;                      // maximum length of a unit or currency

inline bool TienePalabras(QString const &szTexto)
{
    return std::count_if(szTexto.begin(), szTexto.end(), [](QChar c) { return c.isLetter(); }) > nLetrasDeUnidad;
}

// Returns the place where the amount at the end of a text begins, with its sign, or -1. Only a number with decimals or
// thousands separators of the locale counts: one at the end of a name ("Neumático 205/55 R16") mostly has none.
inline int InicioDeImporte(QString const &szTexto)
{
    int nFin = szTexto.size();
    while (nFin > 0 && !szTexto.at(nFin - 1).isDigit())
        nFin--;
    if (nFin == 0 || szTexto.size() - nFin > nLetrasDeUnidad + 1)
        return -1;
    const QLocale locale;
    const QChar cComa = locale.decimalPoint(), cMiles = locale.groupSeparator();
    const auto separa = [cMiles](QChar c) {
        const bool bSinBlancos = c.isLetter() && !c.isUpper() && !c.isLower();      // Chinese has no blanks between words
        return bSinBlancos || c == QLatin1Char(':') || c == QChar(0xff1a) || c == QLatin1Char('=') || (c.isSpace() && c != cMiles);
    };
    int nInicio = nFin;
    while (nInicio > 0 && !separa(szTexto.at(nInicio - 1)))
        nInicio--;
    int nCifra = nInicio;
    while (!szTexto.at(nCifra).isLetterOrNumber())      // skips a sign or currency symbol
        nCifra++;
    const QString szNumero = szTexto.mid(nCifra, nFin - nCifra);
    bool bNumero = false;
    if (szNumero.contains(cComa) || szNumero.contains(cMiles))
        locale.toDouble(szNumero, &bNumero);
    return bNumero ? nInicio : -1;
}

// True: a part of the text could be read as another number, so the text must not be cut. This is a number, perhaps with a
// currency or unit or, unless the text is wrapped, a longer text that ends in an amount.
inline bool SonCifras(QString const &szTexto, bool bVariasLineas)
{
    if (szTexto.contains(QLatin1Char('\n')))
        return false;
    if (TienePalabras(szTexto))
        return !bVariasLineas && InicioDeImporte(szTexto) >= 0;
    return std::any_of(szTexto.begin(), szTexto.end(), [](QChar c) { return c.isDigit(); });
}

// Replaces a number that doesn't fit with "####". Keeps the words before an amount.
inline QString SinCifras(QString const &szTexto)
{
    return szTexto.left(TienePalabras(szTexto) ? qMax(0, InicioDeImporte(szTexto)) : 0) + QStringLiteral("####");
}

// Replaces a number with "####" if it has decimals or thousands separators and would be cut at the end of a line.
// cabe returns true if a text fits into a line.
inline QString SinNumerosPartidos(QString szTexto, bool bVariasLineas, std::function<bool(QString const &)> const &cabe)
{
    static const QRegularExpression numero(QStringLiteral(R"(((?<!\w)[-+−])?(?<!\p{Nd})(?<!\p{Nd}[.,]))"
        R"((\p{Nd}{1,3}([.,’\x{a0}\x{202f}]\p{Nd}{2,3})*[.,’\x{a0}\x{202f}]\p{Nd}{3}([.,]\p{Nd}+)?|\p{Nd}+[.,]\p{Nd}+)(?![.,]?\p{Nd}))"));
    const QString szCifras = QStringLiteral("####");
    int nDesde = 0;
    for (auto n = numero.match(szTexto); n.hasMatch(); n = numero.match(szTexto, nDesde)) {
        int nLinea = szTexto.lastIndexOf(QLatin1Char('\n'), n.capturedStart()) + 1;
        if (bVariasLineas) {                            // wrapped text: the line begins at the last possible break
            QTextBoundaryFinder salto(QTextBoundaryFinder::Line, szTexto);
            salto.setPosition(n.capturedStart());
            nLinea = salto.isAtBoundary() ? n.capturedStart() : qMax(nLinea, int(salto.toPreviousBoundary()));
        }
        const auto cabeHasta = [&](int nFin) { return cabe(szTexto.mid(nLinea, nFin - nLinea)); };
        const bool bPartido = !cabeHasta(n.capturedEnd()) && cabeHasta(n.capturedStart());
        nDesde = bPartido ? n.capturedStart() + szCifras.size() : n.capturedEnd();
        if (bPartido)
            szTexto.replace(n.capturedStart(), n.capturedLength(), szCifras);
    }
    return szTexto;
}

// Makes a number fit into dAncho: reduces the font, at most to half its size, or else replaces the number with "####".
inline void CabeEnAncho(QString &szTexto, QFont &fuente, qreal dAncho, std::function<qreal(QFont const &, QString const &)> const &mide)
{
    constexpr qreal dMenor = 0.5, dPaso = 0.98;
    const qreal dTamano = fuente.pointSizeF();
    qreal dFactor = qMin<qreal>(1, dAncho / qMax<qreal>(1, mide(fuente, szTexto)));
    while (dFactor >= dMenor && dTamano > 0) {
        fuente.setPointSizeF(dTamano * dFactor);
        if (mide(fuente, szTexto) <= dAncho)
            return;
        dFactor *= dPaso;
    }
    if (dTamano > 0)
        fuente.setPointSizeF(dTamano);
    const auto cabe = [&](QString const &szParte) { return mide(fuente, szParte) <= dAncho; };
    szTexto = SinNumerosPartidos(SinCifras(szTexto), false, cabe);
    while (szTexto.size() > 1 && !cabe(szTexto))
        szTexto.chop(1);
}
