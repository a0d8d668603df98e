#pragma once
#include "veradizoshapeitem.h"

class VERadizoLineData : public VERadizoShapeData
{
public:
    QPointF metricPos2;                                 // the end of the line; metricPos is its start
    QLineF line;                                        // pixels in the designer, from the item's position
};

// A line. It has two end points instead of a position and a size.
class VERadizoLineItem : public VERadizoShapeItem
{
public:
    explicit VERadizoLineItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);

    VERadizoLineData *lineData() const { return static_cast<VERadizoLineData *>(itemData()); }
    bool isLine() const override { return true; }
    bool hasSizeAndPosition() const override { return false; }
    void setBrush(QBrush const &) override { }
    QPointF metricPos2() const { return lineData()->metricPos2; }
    void setMetricX2(double mm) { lineData()->metricPos2.setX(mm); }
    void setMetricY2(double mm) { lineData()->metricPos2.setY(mm); }

    void enableOffsetPosition() override;
    void disableOffsetPosition() override;
    void paint(VERadizoOutput *output, QPointF const &origin) override;

    QLineF line() const { return lineData()->line; }
    QLineF selectLine() const { return selectGeometry().line; }
    void setLine(QLineF const &line);
    void setDefaultForEditor() override { }             // the user draws the line
    void updateSize() override { }
    void updatePosition() override;
    void updateForSave() override;
    void itemPositionChange(QPointF const &position) override { m_positionOffset = position; }
    Geometry geometry() const override;
    void setGeometry(Geometry const &geometry) override;
    QRectF selectionRect(SelectionDirection direction, QSizeF const &) const override;
    void paintSelection(QPainter *painter) override;
    QRectF boundingRect() const override { return shape().boundingRect(); }
    QPainterPath shape() const override;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;

protected:
    void readProps(VERadizoXMLReader *reader) override;
    void writeProps(VERadizoXMLWriter *writer) override;
    void mouseMoveEvent(QGraphicsSceneMouseEvent *event) override;

private:
    QPointF m_positionOffset;                           // the item's position, which moving the whole line changes
};
