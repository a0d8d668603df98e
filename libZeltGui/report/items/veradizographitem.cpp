/*
 * Draws a report rectangle with a renderer that the application has registered in the report
 * definition. For each record updateValue() evaluates the parameters or the value, and
 * applyValue() turns the value into the definition text. adjustSize() then lets the renderer
 * choose a size, and paint() hands it the painter, the rectangle and the definition. A renderer
 * can serve several items, so it is told its item and data source just before it draws.
 */
#include "veradizographitem.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizolog.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizooutput.h"
#include "veradizographrenderer.h"
#include <QPainter>

VERadizoGraphItem::VERadizoGraphItem(VERadizoDef *def, QGraphicsItem *parent) : VERadizoItem(Graph, new VERadizoGraphData, def, parent)
{
}

VERadizoGraphRenderer *VERadizoGraphItem::renderer() const
{
    VERadizoGraphData const &d = *graphData();
    if (!d.reportDef)
        return nullptr;
    // The renderers are stored under strings: type id 5 is looked up as "5". The class id only
    // counts if that finds nothing.
    VERadizoGraphRenderer *found = d.reportDef->itemRenderers().value(QString::number(d.typeId));
    if (!found && !d.classID.isEmpty())
        found = d.reportDef->itemRenderers().value(d.classID);
    qCDebug(veradizoLog, "renderer(): %p", static_cast<void *>(found));
    return found;
}

bool VERadizoGraphItem::read(VERadizoXMLReader *reader)
{
    VERadizoGraphData &d = *graphData();
    VERadizoItem::read(reader);
    reader->readAttrib("classID", d.classID);
    // VERadizoItem::read() has set the source type that is tested here. The content comes last
    // because each branch consumes the element, and its attributes with it.
    if (reader->attribToBool("hasParameters"))
        reader->readParameters(d.parameters);
    else if (d.sourceType == DataSource)
        d.text = reader->readElementText();
    else if (d.sourceType == Static)
        d.definition = reader->readElementText();
    else
        reader->skipCurrentElement();
    return true;
}

bool VERadizoGraphItem::write(VERadizoXMLWriter *writer)
{
    VERadizoGraphData const &d = *graphData();
    writer->writeStartElement(d.tagName);
    VERadizoItem::write(writer);
    writer->writeAttribute("classID", d.classID);
    writer->writeIfSet("hasParameters", isParameterMode());
    if (isParameterMode())
        writer->writeParameters(m_expressions.value_or(d.parameters));
    else if (d.sourceType == DataSource)
        writer->writeCharacters(d.text);
    else if (d.sourceType == Static)
        writer->writeCharacters(d.definition);
    writer->writeEndElement();
    return true;
}

void VERadizoGraphItem::updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator)
{
    // Parameters take precedence over the source type. They are evaluated before the base class is
    // called, so a user function sees this record's values.
    if (isParameterMode())
        evaluateParameters(evaluator);
    else if (itemData()->sourceType != Static && itemData()->sourceType != File)
        evaluator->evaluateDynamicGraph(this);
    else
        return;
    VERadizoItem::updateValue(output, evaluator);
}

void VERadizoGraphItem::evaluateParameters(VERadizoEvaluator *evaluator)
{
    // Only the first call copies the parameters. Later records start from this copy, because
    // evaluation has replaced the tokens in the parameters themselves: without it, every record
    // would show the first one's values.
    if (!m_expressions)
        m_expressions = parameters();
    for (auto parameter = m_expressions->cbegin(); parameter != m_expressions->cend(); ++parameter) {
        QString text = parameter->toString();
        // Skipped parameters need no update, since parameters() still holds their original value.
        if (parameter->userType() != QMetaType::QString || !text.contains(QLatin1Char('$')))
            continue;
        evaluator->evaluate(text);
        parametersRef().insert(parameter.key(), text);
    }
}

bool VERadizoGraphItem::applyValue(VERadizoEvaluator *)
{
    graphData()->definition = itemData()->valueText();
    return true;
}

void VERadizoGraphItem::adjustSize(VERadizoOutput *output)
{
    VERadizoGraphData &d = *graphData();
    // The size is calculated once and kept until sizeAdjusted is reset, as updateDynamicGeometry()
    // does for a dynamic size.
    const VERadizoGraphRenderer *drawer = d.autoHeight && !d.sizeAdjusted ? renderer() : nullptr;
    if (!drawer)
        return;
    QSizeF size = drawer->calculateSizeMM(output, d.metricSize, d.definition);
    if (!size.isValid())
        size = drawer->calculateSizeMM(output, d.metricSize);
    // Last resort: the item's own width with the renderer's height. If the renderer returns the
    // default height 0, an item of 80 x 40 mm gets 80 x 0, and realMetricSize() still uses 40
    // because it ignores a height of 0.
    if (!size.isValid())
        size = QSizeF(d.metricSize.width(), drawer->calculateHeightMM(output));
    d.adjustedMetricSize = size;
    // A Null output leaves the flag unset, so that the size is calculated again for the real
    // output.
    d.sizeAdjusted = output->outputType() != VERadizoOutput::Null;
}

void VERadizoGraphItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    const QRectF rect = itemRect(output, origin);
    QPainter *painter = output->itemPainter();
    if (painter)
        draw(painter, output, rect);
    // Also called without a painter, so that an output can handle the item in its own way.
    output->renderItem(this, rect);
}

void VERadizoGraphItem::draw(QPainter *painter, VERadizoOutput *output, QRectF const &rect)
{
    VERadizoGraphRenderer *drawer = renderer();
    if (!drawer)
        return;
    // Must precede paintItem(): the renderer may have drawn another item last.
    drawer->setItem(this);
    drawer->setDataSource(reportDef()->dataSource(drawer->dataSourceID()));
    painter->save();
    drawer->paintItem(painter, output, rect, graphData()->definition);
    painter->restore();
}

QPixmap VERadizoGraphItem::toPixmap(VERadizoOutput *output, QSize const &size)
{
    QImage image(size, QImage::Format_RGB32);
    // An empty size gives a null image, which can't be painted on.
    if (!renderer() || image.isNull())
        return {};
    image.fill(Qt::white);
    QPainter painter(&image);
    draw(&painter, output, image.rect());
    painter.end();
    return QPixmap::fromImage(image);
}

bool VERadizoGraphItem::isValidLocation(int sectionType) const
{
    const VERadizoGraphRenderer *drawer = renderer();
    // Without a renderer nothing restricts the location.
    return !drawer || drawer->isValidLocation(sectionType);
}

void VERadizoGraphItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    const QRectF rect(QPointF(), currentSize());
    if (VERadizoGraphRenderer *drawer = renderer()) {
        // The default paintEditorItem() calls back paintEditor() of the item set here.
        drawer->setItem(this);
        drawer->paintEditorItem(painter, rect, text());
    } else {
        paintEditor(painter, rect);
    }
    paintSelection(painter);
}

void VERadizoGraphItem::paintEditor(QPainter *painter, QRectF const &rect)
{
    struct Bar {
        QRgb color;
        double height;
    };
    constexpr Bar tall {0xaaaaff, 0.8}, medium {0xffaaaa, 0.6}, low {0xaaffaa, 0.4};
    constexpr int barCount = 10;
    const int width = qRound(rect.width() / barCount);
    for (int i = 0; i < barCount; i++) {
        // Bars 0, 3, 6 and 9 are tall, 1, 5 and 7 medium, 2, 4 and 8 low. In a rectangle 50 high a
        // tall bar is 40 high and starts at 10, so that all stand on the lower edge. They are
        // placed from 0, so the rectangle should start there too.
        const Bar bar = i % 3 == 0 ? tall : i % 2 == 1 ? medium : low;
        const int height = qRound(rect.height() * bar.height);
        painter->fillRect(QRect(i * width, qRound(rect.height()) - height, width, height), QColor(bar.color));
    }
    painter->setPen(Qt::black);
    painter->setBrush(Qt::NoBrush);
    painter->drawRect(rect);
    painter->setFont(QFont(QStringLiteral("Arial"), 8));
    painter->drawText(rect, Qt::AlignCenter | Qt::TextWordWrap, tr("CUSTOM DRAWING (%1)").arg(text()));
}
