#include "veradizodata.h"
#include "report/files/veradizoutils.h"
#include "veradizowords.h"
#include <cmath>
#include <limits>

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

bool VERadizoData::isNothing(QVariant const &value)
{
    return value.isNull() || (value.userType() == QMetaType::QString && value.toString().isEmpty());
}

QString VERadizoData::plainText(QVariant const &value)
{
    constexpr int sureDigits = std::numeric_limits<double>::digits10;
    constexpr double largestWholeNumber = 1LL << std::numeric_limits<double>::digits;
    if (value.userType() != QMetaType::Double || value.isNull())
        return value.toString();
    const double number = value.toDouble();
    const bool whole = std::abs(number) <= largestWholeNumber && number == std::trunc(number);
    return whole ? QString::number(qint64(number)) : QString::number(number, 'g', sureDigits);
}

VERadizoParameter::VERadizoParameter(QString const &id, QVariant const &value, DataType type)
{
    setID(id);
    setValue(value, type);
}
