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
    void setDataType(QString const &name);              // an unknown name leaves the type as it is
    DataType dataType() const { return m_dataType; }
    QString typeName() const;

    void setID(QString const &id);                      // "%" draws a random one
    QString id() const { return m_id; }

    // A sum of amounts as it would be in decimals. What it was made of has no more sure digits than the largest of it.
    static double withoutNoise(long double sum, long double largest);
    // Also a NULL of a database and an empty text: neither is a 0.
    static bool isNothing(QVariant const &value);
    // Texts in the form of ISO or, as formulas give them, in that of the user's country.
    static QDateTime toDateTime(QVariant const &value);
    // What a value adds to a sum: also texts as people and spreadsheets write them, "1.234,50"; others are 0.
    static double toNumber(QVariant const &value);
    // Empty for a null. Not QVariant's own text, which makes "1e+06" of a million and shows the rounding noise of a sum.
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
