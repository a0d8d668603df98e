#pragma once
#include <QFont>
#include <algorithm>
#include <functional>

// Some fonts draw the signs beside figures with glyphs that stand for no character: copied from a PDF, or looked for in it,
// -5 would be 5. Without shaping they don't.
inline QFont FuenteDeCifras(QFont fuente, QString const &szTexto)
{
    static const QString szSignos = QString::fromUtf8("()*+-:<=>[]{}~x×–−");
    const bool bCifras = std::any_of(szTexto.begin(), szTexto.end(), [](QChar c) { return c.isDigit(); });
    if (bCifras && std::any_of(szTexto.begin(), szTexto.end(), [](QChar c) { return szSignos.contains(c); }))
        fuente.setStyleStrategy(QFont::StyleStrategy(fuente.styleStrategy() | QFont::PreferNoShaping));
    return fuente;
}

// Whether a part of it would read as another number: figures, with a currency or unit at most.
inline bool SonCifras(QString const &szTexto)
{
    constexpr int nLetrasDeUnidad = 4;
    const auto cuenta = [&szTexto](auto es) { return std::count_if(szTexto.begin(), szTexto.end(), es); };
    return !szTexto.contains(QLatin1Char('\n')) && cuenta([](QChar c) { return c.isLetter(); }) <= nLetrasDeUnidad
        && cuenta([](QChar c) { return c.isDigit(); }) > 0;
}

// Figures that are wider than their place get smaller letters, down to half of them, and then "####".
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
    szTexto = QStringLiteral("####");
    while (szTexto.size() > 1 && mide(fuente, szTexto) > dAncho)
        szTexto.chop(1);
}
