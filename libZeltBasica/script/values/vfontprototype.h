/*
 * Gives scripts the getters and setters of a font. Lee() calls a getter of QFont and Pon() a
 * setter, both on the font inside the script object that the call was made on. So setters take
 * effect at once, with nothing to store back. Enumerations travel as int and are cast to the types
 * of QFont on the way in.
 */
#pragma once
#include <QFont>
#include <QObject>
#include <QScriptable>

// The methods of VFont. They work like those of QFont. Called on an object that isn't a VFont, they return empty values.
class VFontPrototype : public QObject, public QScriptable
{
    Q_OBJECT
public:
    // The numbers of this and the following enumerations must equal those in QFont, because the
    // setters cast an int straight to the QFont type.
    enum Capitalization { MixedCase, AllUppercase, AllLowercase, SmallCaps, Capitalize };
    Q_ENUM(Capitalization)
    enum HintingPreference { PreferDefaultHinting, PreferNoHinting, PreferVerticalHinting, PreferFullHinting };
    Q_ENUM(HintingPreference)
    enum SpacingType { PercentageSpacing, AbsoluteSpacing };
    Q_ENUM(SpacingType)
    enum Style { StyleNormal, StyleItalic, StyleOblique };
    Q_ENUM(Style)
    enum StyleHint {
        Helvetica, SansSerif = Helvetica, Times, Serif = Times, Courier, TypeWriter = Courier, OldEnglish, Decorative = OldEnglish,
        // Aliases use up no number, so the count goes on here with System = 4 and ends with
        // Fantasy = 8.
        System, AnyStyle, Cursive, Monospace, Fantasy
    };
    Q_ENUM(StyleHint)
    enum StyleStrategy {
        // These are bits that can be combined: PreferQuality | PreferAntialias is 192, which
        // setStyleStrategy() passes on whole.
        PreferDefault = 1, PreferBitmap = 2, PreferDevice = 4, PreferOutline = 8, ForceOutline = 16, PreferMatch = 32, PreferQuality = 64,
        PreferAntialias = 128, NoAntialias = 256, OpenGLCompatible = 512, ForceIntegerMetrics = 1024, NoFontMerging = 32768
    };
    Q_ENUM(StyleStrategy)
    enum Weight { Light = 25, Normal = 50, DemiBold = 63, Bold = 75, Black = 87 };
    Q_ENUM(Weight)

public slots:
    QString family() const { return Lee(&QFont::family); }
    void setFamily(QString const &szFamily) { Pon(&QFont::setFamily, szFamily); }
    bool bold() const { return Lee(&QFont::bold); }
    void setBold(bool bEnable) { Pon(&QFont::setBold, bEnable); }
    bool italic() const { return Lee(&QFont::italic); }
    void setItalic(bool bEnable) { Pon(&QFont::setItalic, bEnable); }
    bool overline() const { return Lee(&QFont::overline); }
    void setOverline(bool bEnable) { Pon(&QFont::setOverline, bEnable); }
    bool underline() const { return Lee(&QFont::underline); }
    void setUnderline(bool bEnable) { Pon(&QFont::setUnderline, bEnable); }
    bool strikeOut() const { return Lee(&QFont::strikeOut); }
    void setStrikeOut(bool bEnable) { Pon(&QFont::setStrikeOut, bEnable); }
    bool kerning() const { return Lee(&QFont::kerning); }
    void setKerning(bool bEnable) { Pon(&QFont::setKerning, bEnable); }
    bool fixedPitch() const { return Lee(&QFont::fixedPitch); }
    void setFixedPitch(bool bEnable) { Pon(&QFont::setFixedPitch, bEnable); }
    // Defined in the .cpp file, where the warnings about deprecated functions are switched off.
    bool rawMode() const;
    void setRawMode(bool bEnable);
    int stretch() const { return Lee(&QFont::stretch); }
    void setStretch(int nFactor) { Pon(&QFont::setStretch, nFactor); }
    int pixelSize() const { return Lee(&QFont::pixelSize); }
    void setPixelSize(int nPixelSize) { Pon(&QFont::setPixelSize, nPixelSize); }
    // A font has its size either in points or in pixels. After setPointSize(12), pixelSize()
    // returns -1, and the other way round.
    int pointSize() const { return Lee(&QFont::pointSize); }
    void setPointSize(int nPointSize) { Pon(&QFont::setPointSize, nPointSize); }
    int capitalization() const { return Lee(&QFont::capitalization); }
    void setCapitalization(int nCap) { Pon(&QFont::setCapitalization, QFont::Capitalization(nCap)); }
    int hintingPreference() const { return Lee(&QFont::hintingPreference); }
    void setHintingPreference(int nHintPref) { Pon(&QFont::setHintingPreference, QFont::HintingPreference(nHintPref)); }
    int style() const { return Lee(&QFont::style); }
    void setStyle(int nStyle) { Pon(&QFont::setStyle, QFont::Style(nStyle)); }
    int styleHint() const { return Lee(&QFont::styleHint); }
    // A pointer to a member function carries no default arguments, so the strategy must be given
    // here. It replaces the one set before; scripts that want another must call setStyleStrategy()
    // afterwards.
    void setStyleHint(int nStyleHint) { Pon(&QFont::setStyleHint, QFont::StyleHint(nStyleHint), QFont::PreferDefault); }
    QString styleName() const { return Lee(&QFont::styleName); }
    void setStyleName(QString const &szStyleName) { Pon(&QFont::setStyleName, szStyleName); }
    int styleStrategy() const { return Lee(&QFont::styleStrategy); }
    void setStyleStrategy(int nStyleStrategy) { Pon(&QFont::setStyleStrategy, QFont::StyleStrategy(nStyleStrategy)); }
    int weight() const { return Lee(&QFont::weight); }
    // Keeps the weight in the range QFont accepts: 150 becomes 99 and -5 becomes 0.
    void setWeight(int nWeight) { Pon(&QFont::setWeight, qBound(0, nWeight, 99)); }
    int letterSpacing() const { return int(Lee(&QFont::letterSpacing)); }
    void setLetterSpacing(int nType, double nSpacing) { Pon(&QFont::setLetterSpacing, QFont::SpacingType(nType), nSpacing); }
    double wordSpacing() const { return Lee(&QFont::wordSpacing); }
    void setWordSpacing(double nSpacing) { Pon(&QFont::setWordSpacing, nSpacing); }

    // Not inline, because this function and exactMatch() first check that the program has a window
    // system.
    QString defaultFamily() const;
    QString lastResortFamily() const;
    QString lastResortFont() const;
    bool exactMatch() const;
    QString key() const { return Lee(&QFont::key); }
    QString toString() const { return Lee(&QFont::toString); }
    // Reads the text that toString() writes. It needs the font itself, not Lee(), because it takes
    // a parameter and also reports success.
    bool fromString(QString const &szDescrip);

private:
    QFont *thisFont() const;

    // Takes getters that are const and have no parameters. The result type follows from the
    // getter, and without a font its empty value is returned: false, 0 or an empty text.
    template <typename Valor> Valor Lee(Valor (QFont::*pLee)() const) const
    {
        QFont const *pFuente = thisFont();
        return pFuente ? (pFuente->*pLee)() : Valor();
    }
    // The values reach the setter through a pointer, so an int doesn't convert to an enumeration
    // by itself; callers must cast it first.
    template <typename Funcion, typename... Valores> void Pon(Funcion pPone, Valores const &...valores)
    {
        if (QFont *pFuente = thisFont())
            (pFuente->*pPone)(valores...);
    }
};
