/*
 * Turns values into the text that a report shows. formatField() copies a field's settings into a
 * temporary formatter, while localText() chooses settings from the value's type and its decimals.
 * Both end in formatData(), which picks a function by data type, puts the result into the
 * surrounding text `arg` and pads it last, so that the width covers that text too.
 */
#include "veradizodataformat.h"
#include "fechas.h"
#include "report/data/veradizodatasource.h"
#include "report/items/veradizofielditem.h"
#include <QDateTime>
#include <QLocale>
#include <QRegularExpression>
#include <cstring>
#include <limits>

static constexpr int widestFormattedText = 10000;       // a limit: widths come from files

void VERadizoDataFormat::formatField(VERadizoFieldItem *field)
{
    const VERadizoFieldData *data = field->fieldData();
    VERadizoDataFormat format(data->dataType(), data->value());
    format.formatting = data->formatting;
    format.localized = data->localized;
    format.numwidth = data->numwidth;
    format.formatChar = data->formatChar;
    // A text field brings the decimals of its value, other fields the precision that was set for
    // them.
    format.precision = data->dataType() == VERadizoData::Text ? data->valueDecimals : data->precision;
    format.fillChar = data->fillChar;
    format.blankIfZero = data->blankIfZero;
    format.numChars = data->numChars;
    format.dateFormat = data->dateFormat;
    format.arg = data->arg;
    format.alignment = data->alignment;
    field->setDisplayValue(format.formattedData());
}

QString VERadizoDataFormat::localText(QVariant const &value, int decimals)
{
    constexpr int usualDecimals = 2;
    const int type = value.userType();
    const QString plain = VERadizoData::plainText(value);
    if (type == QMetaType::QDate || type == QMetaType::QDateTime || type == QMetaType::QTime || type == QMetaType::Bool) {
        using D = VERadizoData::DataType;
        const D dataType = type == QMetaType::QDate ? D::Date : type == QMetaType::QDateTime ? D::DateTime : type == QMetaType::QTime ? D::Time : D::Boolean;
        return VERadizoDataFormat(dataType, value).formattedData();
    }
    if (decimals == VERadizoDataSource::TextIsNumber && type == QMetaType::QString) {      // shows "67.800" as 67,80
        bool isNumber = false;
        const double number = plain.toDouble(&isNumber);
        const QString digits = VERadizoData::plainText(number);
        // Requires a decimal point, so that codes and numbers such as "00123" stay as they are. An
        // exponent is left alone too, because its decimals can't be counted from the text.
        const bool isAmount = isNumber && plain.contains(QLatin1Char('.')) && !digits.contains(QLatin1Char('e'));
        // "67.800" becomes the number 67.8 with one decimal, raised to the usual two. "1.2345"
        // keeps its four.
        return isAmount ? localText(number, qMax(usualDecimals, digits.section(QLatin1Char('.'), 1).size())) : plain;
    }
    // From here on only floating-point numbers are formatted; integers and other texts stay plain.
    if ((type != QMetaType::Double && type != QMetaType::Float) || VERadizoData::isNothing(value))
        return plain;
    if (decimals <= 0) {
        const int own = plain.section(QLatin1Char('.'), 1).size();
        // Without given decimals, a whole number gets none: 5 stays "5", but 5.5 is shown with two
        // decimals and 1.234 with three.
        if (own == 0 || plain.contains(QLatin1Char('e')))
            return plain;
        decimals = qMax(usualDecimals, own);
    }
    VERadizoDataFormat format(VERadizoData::Numeric, value);
    // Without `formatting`, formatNumber() would pass the value on to formatString() and ignore
    // the precision.
    format.formatting = format.localized = true;
    format.precision = decimals;
    return format.formattedData();
}

QString VERadizoDataFormat::formattedData() const
{
    QString text;
    formatData(text);
    return text;
}

void VERadizoDataFormat::formatData(QString &text) const
{
    using F = VERadizoDataFormat;
    // Indexed by the data type, so the order must match VERadizoData::DataType. A type outside the
    // table leaves the text empty.
    static void (F::*const byType[])(QString &) const = {&F::formatString, &F::formatNumber, &F::formatDate, &F::formatDateTime,
                                                         &F::formatTime, &F::formatBool};
    text.clear();
    if (!VERadizoData::isNothing(m_value) && size_t(m_type) < std::size(byType))       // an empty value isn't a 0
        (this->*byType[m_type])(text);
    // An empty number stays blank instead of showing a lone unit, as "%1 kg" would. Other types
    // get the surrounding text even when empty. Without a "%" there is no place for the value, and
    // `arg` would replace it.
    if ((m_type != VERadizoData::Numeric || !text.isEmpty()) && arg.contains(QLatin1Char('%')))
        text = arg.arg(text);
    const int width = qMin(numChars, widestFormattedText);
    // Pads only text that is aligned left or right, and never shortens it. If both flags are set,
    // left wins.
    if (width > text.size() && (alignment & (Qt::AlignLeft | Qt::AlignRight)))
        text = alignment & Qt::AlignLeft ? text.leftJustified(width, fillChar) : text.rightJustified(width, fillChar);
}

// Makes halves round away from zero, as usual for amounts: 1.005 is stored as slightly less than that. Appends a 5 to the
// exact digits of the double, which moves the number past the half.
static double withHalvesUp(double number, int decimals)
{
    constexpr int sureDigits = std::numeric_limits<double>::digits10;
    const QByteArray digits = QByteArray::number(number, 'e', sureDigits - 1);
    const int exponentAt = digits.indexOf('e');
    // Counts the significant digits that remain after rounding. For 1.005 and two decimals these
    // are 0 + 1 + 2 = 3, fewer than the 15 sure ones, so "1.00500000000000e+00" becomes
    // 1.005000000000005, which is rounded to 1.01.
    const int keptDigits = digits.mid(exponentAt + 1).toInt() + 1 + decimals;
    // Infinity and NaN have no exponent and are returned unchanged, as are numbers whose sure
    // digits are all kept: the added 5 could then show up in the result.
    return exponentAt < 0 || keptDigits >= sureDigits ? number : QByteArray(digits).insert(exponentAt, '5').toDouble();
}

void VERadizoDataFormat::formatNumber(QString &text) const
{
    bool isNumber = false;
    m_value.toDouble(&isNumber);
    if (blankIfZero && m_value.toDouble() == 0) {
        text.clear();
    } else if (!formatting || !isNumber) {
        formatString(text);
    } else {
        // The test for zero is needed because strchr() also finds the terminating zero of its
        // list. Unknown letters mean 'f'.
        const char format = formatChar && std::strchr("eEfgG", formatChar) ? formatChar : 'f';
        // QString::arg() aligns to the left for a negative width, so the limit applies to both
        // signs.
        const int width = qBound(-widestFormattedText, numwidth, widestFormattedText);
        const QString pattern = localized ? QStringLiteral("%L1") : QStringLiteral("%1");
        const int decimals = qBound(-1, precision, widestFormattedText);
        // A precision of -1 stands for the default of QString::arg(), which is 6 decimals;
        // withHalvesUp() needs the actual number. The other formats don't count decimals in this
        // way and get the value as it is.
        const double number = format == 'f' ? withHalvesUp(m_value.toDouble(), decimals < 0 ? 6 : decimals) : m_value.toDouble();
        // -0.001 with two decimals would be written as "-0.00"; it is replaced by 0 to lose the
        // sign.
        const bool minusZero = number < 0 && format == 'f' && QString::number(number, format, decimals).toDouble() == 0;
        text = pattern.arg(minusZero ? 0.0 : number, width, format, decimals, fillChar);
    }
}

// Without a format of its own, a date or time is written in the short format of the default
// locale.
template <typename Moment> static QString written(Moment const &moment, QString const &format)
{
    return format.isEmpty() ? QLocale().toString(moment, QLocale::ShortFormat) : QLocale().toString(moment, format);
}

void VERadizoDataFormat::formatDate(QString &text) const
{
    text = written(VERadizoData::toDateTime(m_value).date(), dateFormat);
}

void VERadizoDataFormat::formatDateTime(QString &text) const
{
    text = written(VERadizoData::toDateTime(m_value), dateFormat);
}

// Formats a duration, which may exceed a day: the largest unit in the format isn't limited, so 26 hours are "26". If the
// format has "ap" (am or pm), the result is a time of day.
static QString durationText(qint64 milliseconds, QString format)
{
    constexpr qint64 day = 24 * 3600000;
    const qint64 length = qAbs(milliseconds);
    const auto outsideQuotes = [](char const *unit) {
        // Passes over text in single quotes, which is literal in a time format, and captures one
        // or two letters of the first unit outside of them.
        return QRegularExpression(QStringLiteral("^(?:[^']|'[^']*')*?(%1{1,2})").arg(QLatin1String(unit)));
    };
    // From the largest unit to the smallest, since the first one found takes the whole length. The
    // "a" comes first, because its 0 ends the search and leaves the hours to QTime.
    static const std::pair<QRegularExpression, int> units[] = {
        {outsideQuotes("[aA]"), 0}, {outsideQuotes("[hH]"), 3600000}, {outsideQuotes("m"), 60000}, {outsideQuotes("s"), 1000}};
    for (auto const &[unit, duration] : units) {
        const QRegularExpressionMatch found = unit.match(format);
        if (!found.hasMatch())
            continue;
        if (duration == 0)
            break;
        // For 26 hours and "hh:mm" the count is "26" and the format becomes "26:mm". QTime copies
        // the digits unchanged and fills in the minutes, which gives "26:00". With "m" alone, 90
        // minutes are "90".
        const QString count = QString::number(length / duration).rightJustified(found.capturedLength(1), QLatin1Char('0'));
        format.replace(found.capturedStart(1), found.capturedLength(1), count);
        break;
    }
    // QTime holds less than a day, so it gets the remainder, which supplies the smaller units. The
    // sign is put in front, because the length was made positive: -90 minutes in "h:mm" are
    // "-1:30".
    return (milliseconds < 0 ? QLatin1String("-") : QLatin1String()) + QTime(0, 0).addMSecs(int(length % day)).toString(format);
}

void VERadizoDataFormat::formatTime(QString &text) const
{
    // A bar separates the format of a duration from the unit of the number: with "hh:mm|m" the
    // value 90 means 90 * 60000 ms and is shown as "01:30". Without a bar the value is a time of
    // day.
    const int bar = dateFormat.indexOf(QLatin1Char('|'));
    if (bar < 0) {
        // Text that Qt can't read as a time is given to LeeHora().
        const QTime time = m_value.userType() == QMetaType::QString && !m_value.toTime().isValid() ? LeeHora(m_value.toString())
                                                                                                  : m_value.toTime();
        text = written(time, dateFormat);
        return;
    }
    static constexpr std::pair<char, qint64> units[] = {{'s', 1000}, {'z', 1}, {'m', 60000}, {'h', 3600000}};
    const QStringRef unitText = dateFormat.midRef(bar + 1);
    // The first letter of the table that occurs in the text decides, so the order of the table
    // matters.
    const auto unit = std::find_if(std::begin(units), std::end(units),
                                   [&](auto const &u) { return unitText.contains(QLatin1Char(u.first)); });
    // An unknown unit gives a duration of 0. Rounding comes after the multiplication, so that 1.5
    // hours keep their half.
    text = durationText(unit == std::end(units) ? 0 : qRound64(unit->second * m_value.toDouble()), dateFormat.left(bar).trimmed());
}

void VERadizoDataFormat::formatBool(QString &text) const
{
    text = m_value.toBool() ? tr("true") : tr("false");
}
