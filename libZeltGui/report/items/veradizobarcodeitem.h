#pragma once
#include "veradizoitem.h"
#include <QColor>

// The options are those of the program zint; 0 is its default. The item's value is encoded as text.
class VERadizoBarcodeData : public VERadizoItemData
{
public:
    enum BorderType : int { NoBorder, Bind, Box };

    unsigned barcodeType = 13;                          // see barcodeName()
    bool showText = true;
    int borderType = NoBorder;
    int borderWidth = 0;
    int whiteSpace = 0;
    double scale = 0;                                   // unused; read and written back unchanged
    int heightRatio = 0;
    int cols = 0;
    int vers = 0;
    int secure = 0;
    int mode = 0;
    QColor foreColor = Qt::black;
    QColor backColor = Qt::white;
    int rotation = 0;                                   // degrees
    QString primary;
    QByteArray svgData;                                 // output of zint for this value: a drawing or an error
};

// A barcode, encoded by the program zint. If that isn't installed, no barcode is printed.
class VERadizoBarcodeItem : public VERadizoItem
{
public:
    explicit VERadizoBarcodeItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);

    VERadizoBarcodeData *barcodeData() const { return static_cast<VERadizoBarcodeData *>(itemData()); }
    static QString barcodeName(unsigned type);          // empty for unknown types
    bool isComposite() const;
    bool update_barcode();                              // call it after changes; false: no valid value, or zint hasn't finished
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

    bool m_encodingDue = false;                         // true: the new value is encoded when it is drawn
};
