#pragma once
#include "report/files/veradizoutils.h"
#include "veradizoitem.h"
#include <QFontMetricsF>
#include <array>

struct VERadizoTextStyle {
    QColor forecolor = Qt::black;
    QColor backcolor = Qt::white;
    QFont font = VERadizoUtils::applicationFont();
    Qt::BGMode bgMode = Qt::TransparentMode;
    bool bgDesign = false;                              // the designer shows the background even if it is transparent
    Qt::Alignment alignment = Qt::AlignLeft | Qt::AlignTop;
};

class VERadizoLabelData : public VERadizoItemData, public VERadizoTextStyle
{
public:
    bool wordbreak = false;
    int rotation = 0;                                   // degrees
    bool hideRepeated = false;                          // only for fields
    bool isTranslated = false;                          // the XML element contains "tr" elements
    bool hasConditionalFormat = false;                  // the XML element contains a "cf" element
    QChar fillChar = QLatin1Char(' ');
    QHash<QString, QString> translations;               // texts by language; "00" is the default language
    QString formatCode;                                 // conditional format and variable modifiers

    VERadizoTextStyle savedStyle;                       // as read, to undo the style of a record
    QString displayValue;                               // this and the next are only for fields
    QString lastValue;
};

// A label: a text in a rectangle, with translations.
class VERadizoLabelItem : public VERadizoItem
{
public:
    explicit VERadizoLabelItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);

    VERadizoLabelData *labelData() const { return static_cast<VERadizoLabelData *>(itemData()); }
    QFont &fontRef() { return labelData()->font; }
    QString text() const override;                      // in the report's current language
    void setText(QString const &text, QString const &language = QString()) override;
    QFont printableFont() const;
    QString printableText() const { return objectType() == Field ? labelData()->displayValue : text(); }
    void setDisplayValue(QString const &text) { labelData()->displayValue = text; }
    virtual void saveTextStyle();
    virtual void restoreTextStyle();

    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;
    virtual void readProps(VERadizoXMLReader *) { }     // attributes of derived kinds
    virtual void writeProps(VERadizoXMLWriter *) { }
    virtual void readSubElements(VERadizoXMLReader *reader);
    virtual void writeSubElements(VERadizoXMLWriter *writer);

    void updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator) override;
    bool isEmpty() const override { return text().isEmpty(); }
    void printWhenTrueAction(VERadizoEvaluator *evaluator) override;
    void adjustSize(VERadizoOutput *output) override;
    virtual QRectF outputRect(VERadizoOutput *output) const;            // the space that the text needs
    void paint(VERadizoOutput *output, QPointF const &origin) override;
    virtual void rotateText(QPainter *painter, QPointF const &position, QSizeF const &size);

    void setDefaultForEditor() override;
    void adjustSize() override;
    double lineHeight(VERadizoSection *section) const;                  // pixels; in a lower label the text is cut
    virtual QRectF screenRect() const;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;

protected:
    VERadizoLabelItem(ObjectType type, VERadizoLabelData *data, VERadizoDef *def, QGraphicsItem *parent);

    virtual void updateText(VERadizoEvaluator *) { }    // sets the record's text, before its conditional format
    void paintInEditor(QPainter *painter, QColor const &frame, QString const &text);

private:
    QString currentLanguage() const;
    std::array<QFontMetricsF, 2> designerMetrics(VERadizoSection *section) const;
    int textFlags() const { return int(labelData()->alignment) | (labelData()->wordbreak ? Qt::TextWordWrap : 0); }
    void readParametersAndText(VERadizoXMLReader *reader);
    void applyConditionalFormat(VERadizoEvaluator *evaluator);
    void drawText(QPainter *painter, VERadizoOutput *output, QRectF const &rect);
};
