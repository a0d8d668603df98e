#pragma once
#include <QLocale>
#include <QMap>
#include <QString>

class QDataStream;

// A text in several languages. The keys are (language << 16) + country, with the numbers of QLocale.
class VCStringsMapIdiomas
{
public:
    VCStringsMapIdiomas() = default;
    explicit VCStringsMapIdiomas(QString const &szTexto);                // in the current language

    QString GetCurrentString(bool bAproximado) const;                    // true: the best match; false: only the exact one
    QString GetString(QLocale const &locale) const { return m_aszTextos.value(KeyLocale(locale)); }
    int BuscaKeyLocale(QLocale const &locale) const;                     // the same locale, else the same language, else the first
    QString GetLongestString() const;
    bool IsEmpty() const { return m_aszTextos.isEmpty(); }

    VCStringsMapIdiomas &operator+=(VCStringsMapIdiomas const &otro);    // appends the texts of each language
    VCStringsMapIdiomas &operator+=(QString const &szTexto);             // appends to the text of each language
    bool operator==(VCStringsMapIdiomas const &otro) const { return m_aszTextos == otro.m_aszTextos; }
    bool operator!=(VCStringsMapIdiomas const &otro) const { return m_aszTextos != otro.m_aszTextos; }

    static int KeyLocale(QLocale const &locale) { return (int(locale.language()) << 16) + int(locale.country()); }

    static QLocale m_localeCurrent;      // language of texts, unless the thread has its own (idioma.h)
    QMap<int, QString> m_aszTextos;
};
Q_DECLARE_TYPEINFO(VCStringsMapIdiomas, Q_MOVABLE_TYPE);

QDataStream &operator<<(QDataStream &flujo, VCStringsMapIdiomas const &textos);
QDataStream &operator>>(QDataStream &flujo, VCStringsMapIdiomas &textos);
