/*
 * Reads, writes, evaluates and paints what lines, rectangles and ellipses have in common. read and
 * write handle the shared attributes and call readProps and writeProps for those of a derived
 * kind. updateValue puts the results of the dynamic expressions into the pen, the brush and the
 * line width, so it has to run before the paint for the output. That paint takes its pen from
 * penAt, lets fitVertically stretch lines and rectangles, and reports the final rectangle with
 * renderItem.
 */
#include "veradizoshapeitem.h"
#include "report/definition/veradizowords.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizoabstractdirector.h"
#include "report/run/veradizooutput.h"
#include <QPainter>

// The order has to be that of FitTo: read casts the index to it, and write finds the word by it.
static char const *const shapeFitWords[] = {"none", "section", "zone", "pfooter"};

void VERadizoShapeItem::setBrush(QBrush const &brush)
{
    shapeData()->brush = brush;
    update();
}

void VERadizoShapeItem::setPen(QPen const &pen)
{
    prepareGeometryChange();
    shapeData()->pen = pen;
    update();
}

bool VERadizoShapeItem::read(VERadizoXMLReader *reader)
{
    VERadizoShapeData &d = *shapeData();
    VERadizoItem::read(reader);
    reader->readPen(d.pen);
    if (!isLine())
        reader->readBrush(d.brush);
    d.lineWidth = reader->readLineWidth();
    // FitNone isn't assigned, so d.fitTo then keeps the value it has after VERadizoItem::read.
    if (const int fit = wordToIndex(shapeFitWords, reader->attribToString("fitTo"), FitNone); fit != FitNone)
        d.fitTo = FitTo(fit);
    reader->readAttrib("dynFillColor", d.dynFillColor);
    reader->readAttrib("dynLineColor", d.dynLineColor);
    reader->readAttrib("dynLineWidth", d.dynLineWidth);
    // The attributes have to be read before skipCurrentElement, which moves the reader away from
    // the start element.
    readProps(reader);
    reader->skipCurrentElement();
    return true;
}

bool VERadizoShapeItem::write(VERadizoXMLWriter *writer)
{
    VERadizoShapeData const &d = *shapeData();
    writer->writeStartElement(d.tagName);
    VERadizoItem::write(writer);
    writer->writePen(d.pen);
    writer->writeLineWidth(d.lineWidth);
    if (!isLine())
        writer->writeBrush(d.brush);
    // Without automatic height fitTo has no effect in realMetricSize and fitVertically, so it
    // isn't written.
    if (d.autoHeight)
        writer->writeAttribute("fitTo", indexToWord(shapeFitWords, d.fitTo));
    writer->writeIfNotEmpty("dynFillColor", d.dynFillColor);
    writer->writeIfNotEmpty("dynLineColor", d.dynLineColor);
    writer->writeIfNotEmpty("dynLineWidth", d.dynLineWidth);
    writeProps(writer);
    writer->writeEndElement();
    return true;
}

void VERadizoShapeItem::updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator)
{
    VERadizoShapeData &d = *shapeData();
    VERadizoItem::updateValue(output, evaluator);
    QString result;
    // `result` is used only if evaluateProperty returns true; otherwise the property keeps its
    // present value.
    if (evaluateProperty(evaluator, d.dynLineColor, result))
        d.pen.setColor(QColor(result));
    // setColor keeps the style of the brush: a pattern stays a pattern, and a brush with
    // Qt::NoBrush still fills nothing.
    if (evaluateProperty(evaluator, d.dynFillColor, result))
        d.brush.setColor(QColor(result));
    if (evaluateProperty(evaluator, d.dynLineWidth, result))
        d.lineWidth = VERadizoXMLReader::toReal(result);
}

// Qt may leave out what lies below this area, so a brush that lets something through must give an
// empty path.
QPainterPath VERadizoShapeItem::opaqueArea() const
{
    return shapeData()->brush.isOpaque() ? shape() : QPainterPath();
}

// Width 0 is one pixel of the device.
QPen VERadizoShapeItem::penAt(VERadizoScale const &scale) const
{
    QPen pen = shapeData()->pen;
    // The width is a whole number of pixels of the given scale: 0.2 mm at 300 dpi is about 2.4
    // pixels before mmToPixel makes it whole. A negative lineWidth becomes 0.
    pen.setWidthF(qMax(0, scale.mmToPixel(shapeData()->lineWidth)));
    return pen;
}

void VERadizoShapeItem::useOnOutput(QPainter *painter, VERadizoOutput *output) const
{
    painter->setPen(penAt(*output->scale()));
    painter->setBrush(shapeData()->brush);
}

// In the designer an outline that isn't printed is a dotted line.
void VERadizoShapeItem::useInEditor(QPainter *painter) const
{
    QPen pen = penAt(VERadizoScale());
    if (pen.style() == Qt::NoPen) {
        pen.setColor(Qt::darkGray);
        pen.setStyle(Qt::DotLine);
    }
    painter->setPen(pen);
    painter->setBrush(shapeData()->brush);
}

// A shape that takes the height of its zone or section has no height itself, so that it doesn't enlarge them.
QSizeF VERadizoShapeItem::realMetricSize() const
{
    const QSizeF size = VERadizoItem::realMetricSize();
    // A shape of 40 x 25 mm that fits its section reports 40 x 0 mm.
    return shapeData()->autoHeight && shapeData()->fitTo != FitNone ? QSizeF(size.width(), 0) : size;
}

// Changes `top` and `bottom` in place, in pixels of the output; `top` has to be the smaller one.
// If no case applies, both stay as they are.
void VERadizoShapeItem::fitVertically(double &top, double &bottom, VERadizoOutput *output) const
{
    VERadizoShapeData const &d = *shapeData();
    const VERadizoScale *scale = output->scale();
    if (!d.autoHeight)
        return;
    // partRect has precedence over fitTo, and it is the one case that also moves the top.
    if (d.partRect.isValid()) {
        top = d.partRect.top();
        bottom = d.partRect.bottom();
    } else if (d.fitTo == FitSection) {
        // The shape's own distance from the top of the section is subtracted: in a section of 50
        // mm a shape at 10 mm becomes 40 mm high.
        bottom = top + scale->mmToPixel(d.sectionMetricSize.height() - d.metricPos.y());
    } else if (d.fitTo == FitZone && d.zoneMetricSize.height() >= 0) {          // negative: the section has no zones
        bottom = top + scale->mmToPixel(d.zoneMetricSize.height());
    } else if (d.fitTo == FitPageFooter && d.director && d.director->bottomYPosMM() >= 0) {    // negative: an endless page
        // This is a position on the page, not a height, so it isn't added to `top`.
        bottom = scale->mmToPixel(d.director->bottomYPosMM());
    }
}

VERadizoRectItem::VERadizoRectItem(VERadizoDef *def, QGraphicsItem *parent)
    : VERadizoShapeItem(Rectangle, new VERadizoRectData, def, parent)
{
}

void VERadizoRectItem::readProps(VERadizoXMLReader *reader)
{
    reader->readAttrib("roundX", rectData()->roundX);
    reader->readAttrib("roundY", rectData()->roundY);
}

void VERadizoRectItem::writeProps(VERadizoXMLWriter *writer)
{
    // draw treats a negative value like 0, so it is left out of the file.
    writer->writeIfNotZero("roundX", qMax(0, rectData()->roundX));
    writer->writeIfNotZero("roundY", qMax(0, rectData()->roundY));
}

void VERadizoRectItem::setDefaultForEditor()
{
    setPen(QPen());
    resize({36, 36});
}

// If only one of roundX and roundY is set, it is used for both: Qt would draw square corners.
void VERadizoRectItem::draw(QPainter *painter, QRectF const &rect) const
{
    const int x = rectData()->roundX;
    const int y = rectData()->roundY;
    // With roundX 30 and roundY 0 both directions get 30 percent.
    if (x > 0 || y > 0)
        painter->drawRoundedRect(rect, x > 0 ? x : y, y > 0 ? y : x, Qt::RelativeSize);
    else
        painter->drawRect(rect);
}

void VERadizoRectItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    QRectF rect = itemRect(output, origin);
    // fitVertically needs references to the coordinates, which QRectF doesn't give, so the corners
    // are copied to points and joined again.
    QPointF topLeft = rect.topLeft();
    QPointF bottomRight = rect.bottomRight();
    fitVertically(topLeft.ry(), bottomRight.ry(), output);
    rect = QRectF(topLeft, bottomRight);
    if (QPainter *painter = output->itemPainter()) {
        useOnOutput(painter, output);
        draw(painter, rect);
    }
    output->renderItem(this, rect);
}

void VERadizoRectItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    useInEditor(painter);
    draw(painter, QRectF(QPointF(), currentSize()));
    paintSelection(painter);
}

VERadizoEllipseItem::VERadizoEllipseItem(VERadizoDef *def, QGraphicsItem *parent)
    : VERadizoShapeItem(Ellipse, new VERadizoEllipseData, def, parent)
{
}

void VERadizoEllipseItem::setDefaultForEditor()
{
    setPen(QPen());
    resize({12, 12});
}

void VERadizoEllipseItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    // The rectangle is that of itemRect: fitVertically isn't applied to ellipses.
    const QRectF rect = itemRect(output, origin);
    if (QPainter *painter = output->itemPainter()) {
        useOnOutput(painter, output);
        painter->drawEllipse(rect);
    }
    // Is also called when there is no painter, so that the output still learns of the item and its
    // rectangle.
    output->renderItem(this, rect);
}

void VERadizoEllipseItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    useInEditor(painter);
    painter->drawEllipse(QRectF(QPointF(), currentSize()));
    paintSelection(painter);
}
