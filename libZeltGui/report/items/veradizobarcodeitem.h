#pragma once
#include "veradizoitem.h"
#include <QColor>

// The options are zint's, and 0 leaves each to it. What is encoded is the value, as text.
class VERadizoBarcodeData : public VERadizoItemData
{
public:
    enum BorderType : int { NoBorder, Bind, Box };

    unsigned barcodeType = 13;                          // see barcodeName()
    bool showText = true;
    int borderType = NoBorder;
    int borderWidth = 0;
    int whiteSpace = 0;
    double scale = 0;                                   // only kept
    int heightRatio = 0;
    int cols = 0;
    int vers = 0;
    int secure = 0;
    int mode = 0;
    QColor foreColor = Qt::black;
    QColor backColor = Qt::white;
    int rotation = 0;                                   // degrees
    QString primary;
    QByteArray svgData;                                 // what zint printed for this value: a drawing, or its complaint
};

// A barcode, encoded by the program zint. Without that program there is none.
class VERadizoBarcodeItem : public VERadizoItem
{
public:
    explicit VERadizoBarcodeItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);

    VERadizoBarcodeData *barcodeData() const { return static_cast<VERadizoBarcodeData *>(itemData()); }
    static QString barcodeName(unsigned type);          // empty for a number that is no symbology
    bool isComposite() const;
    bool update_barcode();                              // after a change of value or options; whether zint ran to its end
    void render(QPainter *painter, QRectF const &rect, bool paintsError);
    QImage toImage(QSize const &size);
    QPixmap toPixmap(QSize const &size);

    QList<int> availableSourceTypes() const override { return {Static, DataSource, Parameter, Template, Expression}; }
    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;
    void updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator) override;
    bool applyValue(VERadizoEvaluator *) override;
    bool isEmpty() const override { return itemData()->value().toString().isEmpty(); }
    void paint(VERadizoOutput *output, QPointF const &origin) override;

    void setDefaultForEditor() override;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;

private:
    QStringList zintArguments() const;
    void rotatePainter(QPainter *painter, QRectF const &rect) const;

    bool m_encodingDue = false;                         // a record's value is encoded only once it is drawn
};
