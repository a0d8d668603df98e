/*
 * Converts report values between types and texts, and cleans sums of binary rounding errors. The
 * static functions take any QVariant and keep no state, so sums, conditions and output can share
 * the same idea of what is empty, a number or a date. Texts get a second chance with the readers
 * for typed input if QVariant can't convert them.
 */
#include "veradizodata.h"
#include "fechas.h"
#include "numeros.h"
#include "report/files/veradizoutils.h"
#include "veradizowords.h"
#include <cmath>
#include <limits>

// Must have the order of DataType, because positions are cast to it and back: "bool" is at 5, the
// value of Boolean.
static char const *const dataTypeWords[] = {"txt", "num", "date", "datetime", "time", "bool", "img", "cust"};

void VERadizoData::setValue(QVariant const &value, DataType type)
{
    m_value = value;
    m_dataType = type;
}

void VERadizoData::setDataType(QString const &name)
{
    m_dataType = DataType(wordToIndex(dataTypeWords, name, m_dataType, Qt::CaseInsensitive));
}

QString VERadizoData::typeName() const
{
    return indexToWord(dataTypeWords, m_dataType, dataTypeWords[Custom]);
}

void VERadizoData::setID(QString const &id)
{
    m_id = id == QLatin1String("%") ? VERadizoUtils::randomString(5) : id;
}

double VERadizoData::withoutNoise(long double sum, long double largest)
{
    constexpr int sureDigits = std::numeric_limits<double>::digits10;
    // The largest summand decides, not the sum: 1000.1 - 1000 still has the error of a number with
    // 4 digits before the point. That leaves 15 - 1 - 3 = 11 decimals, and 0.10000000000002
    // becomes 0.1. From 1e14 on no decimal is left, and below 0.1 the count exceeds 15; such sums
    // are returned unrounded.
    const int decimals = largest > 0 && std::isfinite(largest) ? sureDigits - 1 - int(std::floor(std::log10(largest))) : 0;
    if (decimals <= 0 || decimals > sureDigits)
        return double(sum);
    const long double scale = std::pow(10.0L, decimals);
    return double(std::round(sum * scale) / scale);
}

bool VERadizoData::isNothing(QVariant const &value)
{
    return value.isNull() || (value.userType() == QMetaType::QString && value.toString().isEmpty());
}

QDateTime VERadizoData::toDateTime(QVariant const &value)
{
    const QDateTime moment = value.toDateTime();
    if (moment.isValid() || value.userType() != QMetaType::QString)
        return moment;
    // Date with time is tried first; a text with only a date becomes the start of that day.
    const QDateTime read = LeeFechaHora(value.toString());
    return read.isValid() ? read : LeeFecha(value.toString()).startOfDay();
}

double VERadizoData::toNumber(QVariant const &value)
{
    bool isNumber = false;
    const double number = value.toDouble(&isNumber);
    // The second reader gets only what QVariant can't convert: "1.234,50" goes there, but "1.234"
    // is already 1.234 here.
    return isNumber || value.userType() != QMetaType::QString ? number : NumeroTecleado(value.toString()).toDouble();
}

QString VERadizoData::plainText(QVariant const &value)
{
    constexpr int sureDigits = std::numeric_limits<double>::digits10;
    // 2 to the power of 53. Up to here a double holds each whole number exactly, and the cast to
    // qint64 can't overflow.
    constexpr double largestWholeNumber = 1LL << std::numeric_limits<double>::digits;
    if (value.isNull())
        return {};                                      // the text of a null number would be 0
    if (value.userType() != QMetaType::Double)
        return value.toString();
    const double number = value.toDouble();
    // Infinity and NaN fail the first comparison, so they never reach the cast. Fractions get 15
    // digits, which turns 0.30000000000000004 into 0.3.
    const bool whole = std::abs(number) <= largestWholeNumber && number == std::trunc(number);
    return whole ? QString::number(qint64(number)) : QString::number(number, 'g', sureDigits);
}

VERadizoParameter::VERadizoParameter(QString const &id, QVariant const &value, DataType type)
{
    setID(id);
    setValue(value, type);
}
