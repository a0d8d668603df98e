#pragma once
#include "veradizoitem.h"
#include <QCoreApplication>
#include <QPixmap>

class QSvgRenderer;

class VERadizoImageData : public VERadizoItemData
{
public:
    enum Format : int { Binary, Base64, Svg };          // format of the source's data

    Qt::AspectRatioMode aspectRatioMode = Qt::KeepAspectRatio;
    Qt::TransformationMode transformMode = Qt::FastTransformation;
    Format format = Binary;
    Qt::Alignment alignment = Qt::AlignLeft | Qt::AlignTop;
    bool scaling = true;                                // true: the designer's dialog offers the two modes above
    QByteArray htmlWidth;
    QByteArray htmlHeight;
    QByteArray svgData;
    QPixmap pixmap;                                     // the only copy of a static picture, unless it is an SVG
    QByteArray encoded;                                 // the pixmap as stored in files: encoding a photo takes seconds
    qint64 encodedKey = 0;                              // cache key of the pixmap in `encoded`
};

// A bitmap or an SVG drawing, scaled into its rectangle.
class VERadizoImageItem : public VERadizoItem
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoImageItem)
public:
    explicit VERadizoImageItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);
    ~VERadizoImageItem() override;

    VERadizoImageData *imageData() const { return static_cast<VERadizoImageData *>(itemData()); }
    QList<int> availableSourceTypes() const override;
    void setAspectRatioMode(Qt::AspectRatioMode mode);  // also sets autoHeight: true only for expanding
    bool load(VERadizoEvaluator *evaluator);            // evaluator may be null; false: a text file can't be read
    void resetImage();                                  // between reports: loads the picture again
    QByteArray toBase64() const;                        // the pixmap, encoded as PNG
    QByteArray toHtml() const;
    QSvgRenderer *drawing();                            // null if there is no valid drawing
    QPointF imageTargetPoint(QRectF const &rect, QSizeF const &size) const;

    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;
    void updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator) override;
    bool applyValue(VERadizoEvaluator *evaluator) override { return load(evaluator); }
    void updateContent() override { load(nullptr); }
    void paint(VERadizoOutput *output, QPointF const &origin) override;

    void setDefaultForEditor() override { resize({60, 60}); }
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;

private:
    QByteArray const &encodedPicture();
    bool isFixed() const;
    void loadStatic();
    void loadBytes(QByteArray const &bytes);
    void loadValue();
    bool loadFile(QString name, VERadizoEvaluator *evaluator);
    void loadParameter();
    void loadUrl(QString const &url);
    QSizeF sizeIn(QSizeF const &room);
    void drawPixmap(QPainter *painter, QRectF const &target);

    // Cached for all pages: a PDF stores the same pixmap only once.
    QPixmap m_smoothed;
    qint64 m_smoothedFrom = 0;                          // cache key of the original pixmap
    QSize m_smoothedFor;
    std::unique_ptr<QSvgRenderer> m_drawing;
    QByteArray m_drawingFrom;
};
