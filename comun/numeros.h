#pragma once
#include <QLocale>
#include <QRegularExpression>

// A digit of any script is that digit, and the wide signs of Chinese, the point and the comma of Arabic are those of Latin texts.
inline QChar SignoLlano(QChar c)
{
    static const QString szPropios = QString::fromUtf8("。٫٬"), szLlanos = QStringLiteral("..,");
    if (c.isDigit())
        return QChar('0' + c.digitValue());
    if (const int nPropio = szPropios.indexOf(c); nPropio >= 0)
        return szLlanos.at(nPropio);
    return c.unicode() > 0xff00 && c.unicode() < 0xff5f ? QChar(c.unicode() - 0xfee0) : c;
}

// The one reading of numbers as people type and paste them: a point or a comma that can't part thousands is the decimal one.
// Answers it with a decimal point and nothing else, or an empty text.
inline QString NumeroTecleado(QString const &szTexto, QLocale const &locale = QLocale())
{
    QString szNumero;
    QString szSinMoneda = szTexto;
    for (QString const &szMoneda : {locale.currencySymbol(), locale.currencySymbol(QLocale::CurrencyIsoCode)}) {
        if (!szMoneda.isEmpty())
            szSinMoneda.replace(szMoneda, QStringLiteral("\n"));      // "12€50" isn't 1250; nor is "1€250", as with a blank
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
    if (miles.match(szNumero).hasMatch())                             // a blank between digits does nothing else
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

// pDecimales: how many it has, without zeros at the end.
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
