/*
 * Reads zint's SVG once from start to end and paints while reading. render() looks for the svg
 * element, and renderContents() derives the scale from it and walks through the group. Bars of one
 * colour are collected by addElement() until paintBars() fills them together, while texts are
 * painted at once. Reading uses up the stream.
 */
#include "veradizobarcoderenderer.h"
#include <QPainter>
#include <QRegularExpression>
#include <utility>

static constexpr double largestBarcodeFont = 30000;     // pixels

VERadizoBarcodeRenderer::VERadizoBarcodeRenderer(QPainter *painter, QByteArray const &svg, QRectF const &target)
    : QXmlStreamReader(svg), m_painter(painter), m_target(target)
{
    // Decides before any parsing whether there is a drawing. If m_errorText is set, render()
    // paints at most this message and never reads the stream.
    if (svg.isEmpty())
        m_errorText = tr("Barcode error");
    else if (svg.left(5).toLower() == "error")
        m_errorText = QString::fromLatin1(svg).trimmed();
}

void VERadizoBarcodeRenderer::setTextRemover(QRegExp const &remover, int keptLength)
{
    m_textRemover = remover;
    m_keptLength = keptLength;
}

bool VERadizoBarcodeRenderer::render(bool showText, bool paintsError)
{
    if (!m_errorText.isEmpty()) {
        if (paintsError)
            paintError();
        return false;
    }
    m_painter->save();
    m_painter->setRenderHint(QPainter::Antialiasing);   // scanners can't read bars that are rounded to whole pixels
    m_showText = showText;
    while (!atEnd()) {
        if (readNext() != StartElement)
            continue;
        // The size must be positive because renderContents() divides by it. raiseError() also ends
        // the loop, since atEnd() is then true.
        if (name() == QLatin1String("svg") && rc("width") > 0 && rc("height") > 0)
            renderContents();
        else
            raiseError(tr("Invalid SVG stream"));
    }
    m_painter->restore();
    return !hasError();
}

// Draws everything up to the end of the group, which contains the whole drawing in zint's documents.
void VERadizoBarcodeRenderer::renderContents()
{
    // The smaller ratio keeps the proportions: 100 by 50 in a target of 220 by 100 gives 2, not
    // 2.2, and leaves 20 pixels free on the right. rc() reads the current element, so this must
    // precede the next read.
    m_scale = qMin(m_target.width() / rc("width"), m_target.height() / rc("height"));
    m_painter->setClipRect(m_target.adjusted(0, 0, 1, 1));
    QColor groupColor = Qt::black;
    // The first end tag found here ends the loop. So the branches for bars and texts must read
    // their element to its end, while the group is entered without skipping.
    while (readNextStartElement()) {
        if (name() == QLatin1String("g")) {
            groupColor = fill(groupColor);
        } else if (name() == QLatin1String("rect")) {
            addElement({rc("x"), rc("y"), rc("width"), rc("height")}, fill(groupColor));
            skipCurrentElement();
        } else if (name() == QLatin1String("path")) {   // newer zint versions write all bars as one path: "M4 0h2v50h-2ZM8 0h…"
            static const QRegularExpression bar(QStringLiteral("M([\\d.]+) ([\\d.]+)h([\\d.]+)v([\\d.]+)"));
            // The example gives a bar at 4, 0 that is 2 wide and 50 high.
            for (auto bars = bar.globalMatch(attributes().value(QLatin1String("d")).toString()); bars.hasNext();) {
                const QStringList n = bars.next().capturedTexts();
                addElement({n.at(1).toDouble(), n.at(2).toDouble(), n.at(3).toDouble(), n.at(4).toDouble()}, fill(groupColor));
            }
            skipCurrentElement();
        } else if (name() == QLatin1String("text") && m_showText) {
            renderText();
        } else if (name() == QLatin1String("text") || name() == QLatin1String("desc")) {
            skipCurrentElement();
        }
    }
    paintBars();
}

double VERadizoBarcodeRenderer::rc(char const *name) const
{
    // A missing attribute gives 0, and so does one with a unit, such as "8px".
    return attributes().value(QLatin1String(name)).toDouble();
}

QColor VERadizoBarcodeRenderer::fill(QColor const &otherwise) const
{
    const QString color = attributes().value(QLatin1String("fill")).toString();
    return color.isEmpty() ? otherwise : QColor(color);
}

void VERadizoBarcodeRenderer::renderText()
{
    // Everything needed from the start tag is fetched before readElementText(), which moves the
    // reader on. The copy also keeps alive the string to which anchorWord refers.
    const QXmlStreamAttributes all = attributes();
    const QStringRef anchorWord = all.value(QLatin1String("text-anchor"));
    const Qt::Alignment side = anchorWord == QLatin1String("start") ? Qt::AlignLeft
        : anchorWord == QLatin1String("end")                        ? Qt::AlignRight
                                                                    : Qt::AlignHCenter;
    const QString family = all.value(QLatin1String("font-family")).toString();
    const QPointF anchor(rc("x"), rc("y") - 1);
    const double size = rc("font-size");
    const QColor color = fill(Qt::black);
    QString text = readElementText();
    fixText(text);
    paintText(text.trimmed(), anchor, side, family, size, color);
}

void VERadizoBarcodeRenderer::addElement(QRectF const &rect, QColor const &color)
{
    // Bars of the former colour are painted first, so that later elements cover earlier ones as in
    // the document.
    if (color != m_barColor)
        paintBars();
    m_barColor = color;
    // Set each time, because paintBars() leaves a new path, which starts with the odd-even rule.
    m_bars.setFillRule(Qt::WindingFill);                // the sides of a box overlap at its corners
    m_bars.addRect(QRectF(m_target.topLeft() + rect.topLeft() * m_scale, rect.size() * m_scale));
}

void VERadizoBarcodeRenderer::paintBars()
{
    m_painter->fillPath(std::exchange(m_bars, {}), m_barColor);
}

void VERadizoBarcodeRenderer::fixText(QString &text) const
{
    text = text.trimmed();
    // Compares the trimmed length, so that spaces around the text don't count as additional
    // characters.
    if (!m_textRemover.isEmpty() && text.size() > m_keptLength)
        text.remove(m_textRemover);
}

void VERadizoBarcodeRenderer::paintText(QString const &text, QPointF const &anchor, Qt::Alignment side, QString const &family,
                                        double size, QColor const &color)
{
    // Written as a negation so that a size that is not a number is refused too. setPixelSize()
    // needs at least 1.
    if (!(size * m_scale >= 1))
        return;
    QFont font(family.section(QLatin1Char(','), 0, 0)); // only the first: Qt might use a wider "sans-serif" instead
    font.setPixelSize(int(qMin(size * m_scale, largestBarcodeFont)));
    const int width = QFontMetrics(font, m_painter->device()).horizontalAdvance(text);
    // drawText() starts at the left end of the baseline, so a centred text 60 pixels wide begins
    // 30 before its anchor.
    const int before = side == Qt::AlignLeft ? 0 : side == Qt::AlignRight ? width : width / 2;
    m_painter->setFont(font);
    m_painter->setPen(color);
    m_painter->setBrush(Qt::NoBrush);
    m_painter->drawText(m_target.topLeft() + anchor * m_scale - QPointF(before, 0), text);
}

void VERadizoBarcodeRenderer::paintError()
{
    m_painter->setFont(QFont(QStringLiteral("Arial"), 8));
    m_painter->setPen(Qt::black);
    m_painter->drawText(m_target, Qt::AlignCenter | Qt::TextWordWrap, m_errorText);
}
