#pragma once
#include <QFont>
#include <algorithm>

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
