#pragma once
#include "report/definition/veradizodata.h"
#include <QCoreApplication>

class VERadizoFieldItem;

// The text that shows one value. It never fails: nothing shows nothing, and what is no number or date its
// plain text or none.
class VERadizoDataFormat
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoDataFormat)
public:
    VERadizoDataFormat(VERadizoData::DataType type, QVariant const &value) : m_type(type), m_value(value) { }
    static void formatField(VERadizoFieldItem *field);  // sets its display value

    // As the user's country writes it, for texts. A whole number whose decimals aren't known may be a code: it stays bare.
    static QString localText(QVariant const &value, int decimals = -1);

    QString formattedData() const;
    void formatData(QString &text) const;
    void formatNumber(QString &text) const;
    void formatDate(QString &text) const;
    void formatDateTime(QString &text) const;
    void formatTime(QString &text) const;
    void formatBool(QString &text) const;
    void formatString(QString &text) const { text = localized ? localText(m_value, precision) : VERadizoData::plainText(m_value); }

    bool formatting = false;                            // of numbers: the next four count only with it
    bool localized = false;
    int numwidth = 0;                                   // negative pads on the right
    char formatChar = 'f';
    int precision = -1;
    QChar fillChar = QLatin1Char(' ');
    bool blankIfZero = false;
    int numChars = 0;                                   // pads the whole text, on the side away from its alignment
    QString dateFormat;                                 // for a time also "mm:ss|s": the value counts s, z, m or h
    QString arg;                                        // the text goes in place of its %1
    Qt::Alignment alignment = Qt::AlignLeft;

private:
    VERadizoData::DataType m_type;
    QVariant m_value;
};
