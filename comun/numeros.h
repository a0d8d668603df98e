#pragma once
#include <QLocale>
#include <QRegularExpression>

// Returns the ASCII character for a digit of any script, a full-width Chinese sign, or an
// Arabic point or comma. Other characters stay.
inline QChar SignoLlano(QChar c)
{
    static const QString szPropios = QString::fromUtf8("。٫٬"), szLlanos = QStringLiteral("..,");
    if (c.isDigit())
        return QChar('0' + c.digitValue());
    if (const int nPropio = szPropios.indexOf(c); nPropio >= 0)
        return szLlanos.at(nPropio);
    return c.unicode() > 0xff00 && c.unicode() < 0xff5f ? QChar(c.unicode() - 0xfee0) : c;
}

// Returns a typed or pasted number with a decimal point and no thousands separators, or an empty text if it isn't a number.
// A point or comma that can't separate thousands is the decimal one. Use this function for all numbers that people type.
inline QString NumeroTecleado(QString const &szTexto, QLocale const &locale = QLocale())
{
    QString szNumero;
    QString szSinMoneda = szTexto;
    for (QString const &szMoneda : {locale.currencySymbol(), locale.currencySymbol(QLocale::CurrencyIsoCode)}) {
        if (!szMoneda.isEmpty())
            szSinMoneda.replace(szMoneda, QStringLiteral("\n"));      // a line break: "12€50" and "1€250" aren't 1250
    }
    szSinMoneda = szSinMoneda.trimmed();
    for (QChar c : qAsConst(szSinMoneda)) {
        if (c == locale.negativeSign() || c == QChar(0x2212))
            szNumero += '-';
        else if (c.category() == QChar::Separator_Space)
            szNumero += ' ';
        else
            szNumero += c == QChar(0x2019) ? QChar('\'') : SignoLlano(c);
    }
    static const QRegularExpression trasElSigno(QStringLiteral("(?<=^[-+])\\s+")), miles(QStringLiteral("^[-+]?[1-9]\\d{0,2}([ '])\\d{3}(\\1\\d{3})*(?![\\d '])"));
    szNumero.remove(trasElSigno);
    if (miles.match(szNumero).hasMatch())                             // blanks may only separate thousands
        szNumero.remove(' ').remove('\'');
    static const QRegularExpression forma(QStringLiteral("^[-+]?[0-9.,]*[0-9][0-9.,]*$"));
    if (!forma.match(szNumero).hasMatch())
        return QString();
    const auto grupos = [](QString const &szEntero, QChar cGrupo) {
        static const QRegularExpression conPuntos(QStringLiteral("^[-+]?[1-9]\\d{0,2}(\\.\\d{3})+$")), conComas(QStringLiteral("^[-+]?[1-9]\\d{0,2}(,\\d{3})+$"));
        return (cGrupo == '.' ? conPuntos : conComas).match(szEntero).hasMatch();
    };
    const int nPunto = szNumero.lastIndexOf('.'), nComa = szNumero.lastIndexOf(','), nUltimo = qMax(nPunto, nComa);
    if (nUltimo >= 0) {
        const QChar cUltimo = szNumero.at(nUltimo), cOtro = cUltimo == '.' ? ',' : '.';
        const bool bParteMiles = cUltimo == SignoLlano(locale.groupSeparator()) || szNumero.count(cUltimo) > 1;
        if (bParteMiles && grupos(szNumero, cUltimo)) {
            szNumero.remove(cUltimo);
        } else {
            QString szEntero = szNumero.left(nUltimo);
            if (szEntero.contains(cUltimo) || (szEntero.contains(cOtro) && !grupos(szEntero, cOtro)))
                return QString();
            szNumero = szEntero.remove(cOtro) + '.' + szNumero.mid(nUltimo + 1);
        }
    }
    return szNumero;
}

// False: the text isn't a number. pDecimales gets the number of its decimals, without zeros at the end.
inline bool LeeNumero(QString const &szTexto, QLocale const &locale, double &dValor, int *pDecimales = nullptr)
{
    const QString szNumero = NumeroTecleado(szTexto, locale);
    if (pDecimales) {
        const int nPos = szNumero.indexOf('.');
        int nFin = szNumero.size();
        while (nPos >= 0 && szNumero.at(nFin - 1) == '0')
            nFin--;
        *pDecimales = nPos < 0 ? 0 : nFin - nPos - 1;
    }
    bool bBien;
    dValor = QLocale::c().toDouble(szNumero, &bBien);
    return bBien;
}
