#pragma once
#include <QDateTime>
#include <QVariant>

// A value with an id and a type: the base of variables, parameters and the data of items.
class VERadizoData
{
public:
    enum DataType : int { Text, Numeric, Date, DateTime, Time, Boolean, Image, Custom };

    VERadizoData() = default;
    explicit VERadizoData(DataType type) : m_dataType(type) { }

    void setValue(QVariant const &value) { m_value = value; }
    void setValue(QVariant const &value, DataType type);
    QVariant value() const { return m_value; }
    QVariant &valueRef() { return m_value; }

    void setDataType(DataType type) { m_dataType = type; }
    void setDataType(QString const &name);              // an unknown name changes nothing
    DataType dataType() const { return m_dataType; }
    QString typeName() const;

    void setID(QString const &id);                      // "%": sets a random id
    QString id() const { return m_id; }

    // Removes binary rounding errors from a sum of decimal numbers. `largest`: the largest absolute summand or subtotal; it
    // determines how many decimals a double has exactly.
    static double withoutNoise(long double sum, long double largest);
    // True for invalid and null values, also a database's NULL, and for empty texts.
    static bool isNothing(QVariant const &value);
    // Also reads texts, in ISO format or, as formulas return them, in the format of the user's country.
    static QDateTime toDateTime(QVariant const &value);
    // Returns the number that a value adds to a sum. Also reads texts as people type them, "1.234,50". Other texts are 0.
    static double toNumber(QVariant const &value);
    // Returns a value as text; empty if it is null. QVariant::toString() would return "1e+06" for a
    // million, and a sum with its rounding errors.
    static QString plainText(QVariant const &value);
    QString valueText() const { return plainText(m_value); }

private:
    QVariant m_value;
    DataType m_dataType = Custom;
    QString m_id = QStringLiteral("0");
};

class VERadizoParameter : public VERadizoData
{
public:
    VERadizoParameter() = default;
    VERadizoParameter(QString const &id, QVariant const &value, DataType type);
};
