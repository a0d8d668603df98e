#pragma once
#include <QMetaEnum>
#include <QSettings>

// The browser's settings, which all programs share. Create it on the stack for each operation.
class VCWebSettings : public QSettings
{
public:
    explicit VCWebSettings(char const *pszGrupo) : QSettings(QStringLiteral("Korlan"), QStringLiteral("WebBrowser"))
    {
        beginGroup(QLatin1String(pszGrupo));
    }

    // Enumerations are stored by the names of their values.
    template <typename Enum> Enum GetEnum(char const *pszClave, Enum eDefecto) const
    {
        bool bConocido = false;
        const int nValor = QMetaEnum::fromType<Enum>().keyToValue(value(pszClave).toByteArray(), &bConocido);
        return bConocido ? Enum(nValor) : eDefecto;
    }
    template <typename Enum> void SetEnum(char const *pszClave, Enum eValor)
    {
        setValue(pszClave, QString::fromLatin1(QMetaEnum::fromType<Enum>().valueToKey(eValor)));
    }
};
