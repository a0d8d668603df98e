/*
 * Picks, measures and extends the texts of a string in several languages. Reading uses the
 * language that IdiomaDelHilo gives for the thread; BuscaKeyLocale() then widens the search step
 * by step, relying on the map's order by language and then country.
 */
#include "vcstringsmapidiomas.h"
#include "idioma.h"
#include <QDataStream>

QLocale VCStringsMapIdiomas::m_localeCurrent;

VCStringsMapIdiomas::VCStringsMapIdiomas(QString const &szTexto)
{
    m_aszTextos.insert(KeyLocale(m_localeCurrent), szTexto);
}

QString VCStringsMapIdiomas::GetCurrentString(bool bAproximado) const
{
    const QLocale &idioma = IdiomaDelHilo::GetTextos(m_localeCurrent);
    return m_aszTextos.value(bAproximado ? BuscaKeyLocale(idioma) : KeyLocale(idioma));
}

int VCStringsMapIdiomas::BuscaKeyLocale(QLocale const &locale) const
{
    const int nKey = KeyLocale(locale);
    // Leaving here with an empty map also protects firstKey() below, which needs at least one
    // entry.
    if (m_aszTextos.isEmpty() || m_aszTextos.contains(nKey))
        return nKey;
    // QLocale replaces AnyCountry with the usual country of the language: German of Austria looks
    // for German of Germany first.
    const int nKeyIdioma = KeyLocale(QLocale(locale.language(), QLocale::AnyCountry));
    if (m_aszTextos.contains(nKeyIdioma))
        return nKeyIdioma;
    // All keys of a language lie together, from language << 16 on: language 2 starts at 131072.
    // lowerBound() finds its lowest country, or else an entry of a later language or the end.
    const auto it = m_aszTextos.lowerBound(int(locale.language()) << 16);
    if (it != m_aszTextos.constEnd() && it.key() >> 16 == int(locale.language()))
        return it.key();
    return m_aszTextos.firstKey();
}

QString VCStringsMapIdiomas::GetLongestString() const
{
    QString szLargo;
    for (QString const &szTexto : m_aszTextos)
        if (szTexto.length() > szLargo.length())
            szLargo = szTexto;
    return szLargo;
}

VCStringsMapIdiomas &VCStringsMapIdiomas::operator+=(VCStringsMapIdiomas const &otro)
{
    const QMap<int, QString> aszOtros = otro.m_aszTextos;          // a copy: otro may be *this
    for (auto it = aszOtros.constBegin(); it != aszOtros.constEnd(); ++it)
        m_aszTextos[it.key()] += it.value();
    return *this;
}

VCStringsMapIdiomas &VCStringsMapIdiomas::operator+=(QString const &szTexto)
{
    // An empty map stays empty: the text isn't added under any language.
    for (QString &szPropio : m_aszTextos)
        szPropio += szTexto;
    return *this;
}

QDataStream &operator<<(QDataStream &flujo, VCStringsMapIdiomas const &textos)
{
    return flujo << textos.m_aszTextos;
}

QDataStream &operator>>(QDataStream &flujo, VCStringsMapIdiomas &textos)
{
    return flujo >> textos.m_aszTextos;
}
