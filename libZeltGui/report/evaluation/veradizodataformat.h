#pragma once
#include "report/definition/veradizodata.h"
#include <QCoreApplication>

class VERadizoFieldItem;

// Formats a value as text. Never fails: a value that is no number is shown as plain text,
// one that is no date or time not at all.
class VERadizoDataFormat
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoDataFormat)
public:
    VERadizoDataFormat(VERadizoData::DataType type, QVariant const &value) : m_type(type), m_value(value) { }
    static void formatField(VERadizoFieldItem *field);  // sets the field's display value

    // Returns a value in the format of the user's country, for use within texts. Whole numbers get no separators
    // unless `decimals` is above 0: they may be codes.
    static QString localText(QVariant const &value, int decimals = -1);

    QString formattedData() const;
    void formatData(QString &text) const;
    void formatNumber(QString &text) const;
    void formatDate(QString &text) const;
    void formatDateTime(QString &text) const;
    void formatTime(QString &text) const;
    void formatBool(QString &text) const;
    void formatString(QString &text) const { text = localized ? localText(m_value, precision) : VERadizoData::plainText(m_value); }

    bool formatting = false;                            // for numbers: applies numwidth, formatChar and precision
    bool localized = false;
    int numwidth = 0;                                   // minimum width; negative: left-aligned
    char formatChar = 'f';
    int precision = -1;
    QChar fillChar = QLatin1Char(' ');
    bool blankIfZero = false;
    int numChars = 0;                                   // minimum length of the whole text, filled with fillChar
    QString dateFormat;                                 // for times also "mm:ss|s": the value is in s, z (ms), m or h
    QString arg;                                        // the formatted text replaces its %1
    Qt::Alignment alignment = Qt::AlignLeft;

private:
    VERadizoData::DataType m_type;
    QVariant m_value;
};
