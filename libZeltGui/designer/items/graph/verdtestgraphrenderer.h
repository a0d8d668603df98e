#pragma once
#include "report/items/veradizographrenderer.h"

// A sample renderer. It draws bars, using the item's parameters "numCols" and "color1" to "color3" (hexadecimal), the
// variable "myVar1" and the data source "D2". The designer doesn't register it.
class VERDTestGraphRenderer : public VERadizoGraphRenderer
{
public:
    void paintItem(QPainter *painter, VERadizoOutput *output, QRectF const &rect, QString const &text) override;
    void paintEditorItem(QPainter *painter, QRectF const &rect, QString const &text) override { paintGraph(painter, rect, text); }
    bool isValidLocation(int sectionType) const override;
    void paintGraph(QPainter *painter, QRectF const &rect, QString const &text);

private:
    void paintBars(QPainter *painter, QRectF const &rect) const;
};
