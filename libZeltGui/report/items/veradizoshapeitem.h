/*
 * Holds the data and the base class that lines, rectangles and ellipses share. The constructor of
 * each kind passes a data object of its own type to the base, and accessors such as shapeData and
 * rectData cast it back without a check, so item class and data class have to match. The base does
 * the reading, writing and evaluation, and offers the derived kinds helpers to set up a painter
 * and to apply automatic height.
 */
#pragma once
#include "veradizoitem.h"
#include <QPen>

class VERadizoScale;

class VERadizoShapeData : public VERadizoItemData
{
public:
    double lineWidth = 0.2;                             // mm; the pen's own width is ignored
    QPen pen;
    QBrush brush;
    QString dynFillColor;                               // expressions; one without a result changes nothing
    QString dynLineColor;
    QString dynLineWidth;
};

class VERadizoRectData : public VERadizoShapeData
{
public:
    int roundX = 0;                                     // percent of half the width, and of half the height
    int roundY = 0;
};

using VERadizoEllipseData = VERadizoShapeData;

// Base of lines, rectangles and ellipses.
class VERadizoShapeItem : public VERadizoItem
{
public:
    VERadizoShapeData *shapeData() const { return static_cast<VERadizoShapeData *>(itemData()); }
    // read and write ask this to leave out the brush, since a line has no area to fill.
    virtual bool isLine() const { return false; }
    virtual void setBrush(QBrush const &brush);
    virtual void setPen(QPen const &pen);

    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;
    void updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator) override;
    QSizeF realMetricSize() const override;
    QPainterPath opaqueArea() const override;

protected:
    using VERadizoItem::VERadizoItem;

    // Is called while the reader is still at the start element; it must not move the reader on,
    // because read skips the element afterwards.
    virtual void readProps(VERadizoXMLReader *) { }     // attributes of derived kinds
    // Is called before the end element is written, after the shared attributes.
    virtual void writeProps(VERadizoXMLWriter *) { }
    QPen penAt(VERadizoScale const &scale) const;
    // This and useInEditor replace the painter's pen and brush and don't restore them.
    void useOnOutput(QPainter *painter, VERadizoOutput *output) const;
    void useInEditor(QPainter *painter) const;
    // Both values are input and result. Without automatic height they don't change.
    void fitVertically(double &top, double &bottom, VERadizoOutput *output) const;     // applies automatic height
};

class VERadizoRectItem : public VERadizoShapeItem
{
public:
    explicit VERadizoRectItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);

    VERadizoRectData *rectData() const { return static_cast<VERadizoRectData *>(itemData()); }
    void setDefaultForEditor() override;
    void paint(VERadizoOutput *output, QPointF const &origin) override;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;

protected:
    void readProps(VERadizoXMLReader *reader) override;
    void writeProps(VERadizoXMLWriter *writer) override;

private:
    void draw(QPainter *painter, QRectF const &rect) const;
};

// Needs no data beyond that of every shape, so it has no readProps or writeProps of its own.
class VERadizoEllipseItem : public VERadizoShapeItem
{
public:
    explicit VERadizoEllipseItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);

    void setDefaultForEditor() override;
    void paint(VERadizoOutput *output, QPointF const &origin) override;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;
};
