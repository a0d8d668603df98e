#pragma once
#include <QLocale>
#include <QMap>
#include <QString>

class QDataStream;

// A text held once per language. Keys are (language << 16) + country, in Qt's numbers.
class VCStringsMapIdiomas
{
public:
    VCStringsMapIdiomas() = default;
    explicit VCStringsMapIdiomas(QString const &szTexto);                // in the current language

    QString GetCurrentString(bool bAproximado) const;                    // true: the best match, false: only the exact one
    QString GetString(QLocale const &locale) const { return m_aszTextos.value(KeyLocale(locale)); }
    int BuscaKeyLocale(QLocale const &locale) const;                     // exact, same language, first one held
    QString GetLongestString() const;
    bool IsEmpty() const { return m_aszTextos.isEmpty(); }

    VCStringsMapIdiomas &operator+=(VCStringsMapIdiomas const &otro);    // language by language
    VCStringsMapIdiomas &operator+=(QString const &szTexto);             // to every language held
    bool operator==(VCStringsMapIdiomas const &otro) const { return m_aszTextos == otro.m_aszTextos; }
    bool operator!=(VCStringsMapIdiomas const &otro) const { return m_aszTextos != otro.m_aszTextos; }

    static int KeyLocale(QLocale const &locale) { return (int(locale.language()) << 16) + int(locale.country()); }

    static QLocale m_localeCurrent;      // the language in which texts are shown; GUI thread
    QMap<int, QString> m_aszTextos;
};
Q_DECLARE_TYPEINFO(VCStringsMapIdiomas, Q_MOVABLE_TYPE);

QDataStream &operator<<(QDataStream &flujo, VCStringsMapIdiomas const &textos);
QDataStream &operator>>(QDataStream &flujo, VCStringsMapIdiomas &textos);
