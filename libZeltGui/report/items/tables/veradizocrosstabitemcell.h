#pragma once
#include "report/definition/veradizodata.h"
#include "report/files/veradizoutils.h"
#include <QFont>
#include <QPen>
#include <array>

class QPaintDevice;
class QPainter;
class VERadizoOutput;
class VERadizoXMLReader;
class VERadizoXMLWriter;

// The style of one kind of cell of a cross table, and the value of the cell that is being painted with it.
class VERadizoCrossTabItemCell
{
public:
    enum CellType : int {
        CornerHeader,        ColumnHeader,      SideSummaryHeader,
        RowHeader,           Data,              SideSummaryData,
        BottomSummaryHeader, BottomSummaryData, CrossSummaryData
    };
    enum BorderPos : int { Top, Right, Bottom, Left };
    enum BackgroundMode : int { Transparent, Opaque };
    struct Border {
        QPen pen;
        bool enabled = false;
        double lineWidth = 0.1;                         // mm
    };
    static constexpr int cellTypeCount = 9;

    Border &border(BorderPos pos) { return borders.at(pos); }

    void paint(VERadizoOutput *output, QRectF const &rect, double padding) const;      // pixels
    void paintBorder(BorderPos pos, VERadizoOutput *output, QRectF const &rect) const;
    void rotateText(QPainter *painter, QRectF const &rect) const;
    QSizeF sizeHint(QRectF const &rect, QPaintDevice *device) const;    // size of the value's text

    QString printedText() const;

    bool read(VERadizoXMLReader *reader);
    bool readBorder(VERadizoXMLReader *reader);
    bool write(VERadizoXMLWriter *writer) const;
    bool writeBorder(BorderPos pos, VERadizoXMLWriter *writer) const;

    Qt::Alignment alignment = Qt::AlignLeft | Qt::AlignVCenter;
    QFont font = VERadizoUtils::applicationFont();
    QColor foreColor = Qt::black;
    QBrush brush;
    QString formatString;                               // for dates and times; or a text with %1 for the value
    bool wordbreak = false;
    QVariant value;
    int valueDecimals = -1;                             // decimals of the source column; -1: unknown
    bool textIsNumber = false;                          // the value is a number in a text
    int fieldWidth = 0;
    char format = 'f';
    int precision = -1;
    bool blankIfZero = false;
    bool localized = false;
    bool formatting = false;
    QChar fillChar = QLatin1Char(' ');
    CellType cellType = Data;
    VERadizoData::DataType dataType = VERadizoData::Text;
    int bgMode = Transparent;
    double rotation = 0;                                // degrees
    // A heading. Or for other cells "NB": negative numbers are printed as "N.B."; ".": true values are printed as a dot.
    QString text;
    std::array<Border, 4> borders;

private:
    int textFlags() const { return int(alignment) | (wordbreak ? Qt::TextWordWrap : 0); }
    void paintDot(VERadizoOutput *output, QRectF const &rect) const;
    void paintText(VERadizoOutput *output, QRectF const &rect, double padding) const;
    void writeNumberFormat(VERadizoXMLWriter *writer) const;
};
