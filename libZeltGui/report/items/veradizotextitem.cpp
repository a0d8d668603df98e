/*
 * Shows HTML or plain text through a QTextDocument, in the designer and on the output, and can
 * split it over several parts. The content arrives through setHtml, adjustSize lays it out for the
 * output's device and stores the height in millimetres, and paint draws it. To split a text,
 * breakTo chooses the lines that fit and stores them in m_part; then paint or dummyPaint calls
 * partialPaint, which advances m_part and m_printedTo to the next part. These two calls alternate
 * until partialPaint finds no further line and resets the state.
 */
#include "veradizotextitem.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizohttpclient.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizooutput.h"
#include "textorico.h"
#include <QAbstractTextDocumentLayout>
#include <QPainter>
#include <QTextBlock>
#include <QTextDocument>

static constexpr double roomBelowTextMM = 0.7;

VERadizoTextItem::VERadizoTextItem(VERadizoDef *def, QGraphicsItem *parent)
    : VERadizoItem(Text, new VERadizoTextData, def, parent), m_document(std::make_unique<VCDocumentoRico>())
{
    m_document->setUndoRedoEnabled(false);
    m_document->setDefaultFont(textData()->font);
    // m_document owns the document; the data has a plain pointer to it that must not be deleted.
    textData()->document = m_document.get();
}

VERadizoTextItem::~VERadizoTextItem() = default;

void VERadizoTextItem::setHtml(QString const &content)
{
    VERadizoTextData &d = *textData();
    // The font and the style sheet have to be set before setHtml, because a default style sheet
    // affects only HTML that is set after it. Both are compared first to spare needless changes to
    // the document.
    if (d.useFont && m_document->defaultFont() != d.font)
        m_document->setDefaultFont(d.font);
    // Without useFont the style sheet becomes empty, which also removes the colour of an earlier
    // call. With a red forecolor the rule sets #ff0000.
    const QString styleSheet = d.useFont ? QStringLiteral("body, a, p { color: %1; }").arg(d.forecolor.name()) : QString();
    if (m_document->defaultStyleSheet() != styleSheet)
        m_document->setDefaultStyleSheet(styleSheet);
    m_document->setHtml(d.plain ? convertPlainTextToHtml(content) : content);
    // Makes the next adjustSize measure the new content.
    d.sizeAdjusted = false;
}

QString VERadizoTextItem::toHtml() const
{
    return m_document->toHtml();
}

QString VERadizoTextItem::htmlContent() const
{
    return textData()->isTemplate ? textData()->value().toString() : textData()->html;
}

QString VERadizoTextItem::convertPlainTextToHtml(QString const &text)
{
    // Escapes first: otherwise the inserted line breaks would be escaped too and appear as text.
    return "<p>" + text.toHtmlEscaped().replace(QLatin1Char('\n'), QLatin1String("<br>")) + "</p>";
}

bool VERadizoTextItem::read(VERadizoXMLReader *reader)
{
    VERadizoTextData &d = *textData();
    VERadizoItem::read(reader);
    reader->readFont(d.font);
    reader->readAttrib("useFont", d.useFont);
    reader->readAttrib("sizeFix", d.sizeFix);
    reader->readAttrib("defPosAndSize", d.defPosAndSize);
    reader->readAttrib("plain", d.plain);
    reader->readAttrib("markdown", d.markdown);
    reader->readAttrib("localized", d.localized);
    reader->readColor("forecolor", d.forecolor);
    // This is a range of SourceType, so the order of its values matters. Such sources take nothing
    // from the element's text, but the reader still has to get past it. The attributes are read
    // before, since both branches leave the start element.
    if (d.sourceType >= Internal && d.sourceType <= Expression)
        reader->skipCurrentElement();
    else if (const QString text = reader->readElementText(); !reader->hasError())
        readContent(text);
    return true;
}

void VERadizoTextItem::readContent(QString const &text)
{
    // Static and Template texts are the content itself. For the other sources the text says where
    // the content is; it is kept in `text` so that write stores it again, and not what was loaded.
    VERadizoTextData &d = *textData();
    (d.sourceType == Static || d.sourceType == Template ? d.html : d.text) = text;
    if (d.sourceType == File && !VERadizoUtils::fileToStringAll(text, d.html) && !text.contains(QLatin1Char('$')))
        qWarning("TextItem: File not found: %s", qUtf8Printable(text));
    if (d.sourceType == Url) {
        VERadizoHttpClient client;
        client.waitForDownloadContent(text);
        // Takes the downloaded bytes as UTF-8.
        d.html = QString::fromUtf8(client.content());
    }
    // If nothing was loaded, the document stays as it is.
    if (!d.html.isEmpty())
        setHtml(d.html);
}

bool VERadizoTextItem::write(VERadizoXMLWriter *writer)
{
    VERadizoTextData const &d = *textData();
    writer->writeStartElement(d.tagName);
    VERadizoItem::write(writer);
    writer->writeTrueFalse("useFont", d.useFont);
    // Font and colour have an effect only with useFont, so they are left out otherwise.
    if (d.useFont) {
        writer->writeFont(d.font);
        writer->writeAttribute("forecolor", d.forecolor.name());
    }
    writer->writeIfSet("sizeFix", d.sizeFix);
    writer->writeIfSet("defPosAndSize", d.defPosAndSize);
    writer->writeIfSet("plain", d.plain);
    writer->writeIfSet("markdown", d.markdown);
    writer->writeIfSet("localized", d.localized);
    if (d.sourceType == Static || d.sourceType == Template)
        writer->writeCharacters(d.html);
    else if (d.sourceType <= UrlFromDataSource)
        writer->writeCharacters(d.text);
    writer->writeEndElement();
    return true;
}

void VERadizoTextItem::updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator)
{
    // For Markup output the text is kept as the item's value. An empty text becomes a null
    // QVariant, because isEmpty tests isNull, which is false for a QVariant with an empty but
    // non-null string.
    if (output && output->generatingMode() == VERadizoOutput::Markup) {
        QString text;
        evaluator->evaluateDynamicText(this, &text);
        textData()->setValue(text.isEmpty() ? QVariant() : text);
    } else {
        evaluator->evaluateDynamicText(this, nullptr);
    }
    VERadizoItem::updateValue(output, evaluator);
}

bool VERadizoTextItem::isEmpty() const
{
    VERadizoTextData const &d = *textData();
    // A template may have its result in the document or in the value, so it is empty only if both
    // are.
    return d.isTemplate ? m_document->isEmpty() && d.value().isNull() : d.html.isEmpty();
}

// Lays out the text for a device; null: for the screen.
void VERadizoTextItem::measureLike(QPaintDevice const *device)
{
    // The layout keeps just a pointer to its device, so it gets our own image with the same
    // resolution rather than `device`, which may be destroyed earlier. The image is replaced when
    // the vertical resolution changes, for example from 96 to 300 dpi.
    if (device && (m_measuringDevice.isNull() || m_measuringDevice.logicalDpiY() != device->logicalDpiY()))
        m_measuringDevice = VERadizoScale(device->logicalDpiY()).measuringDevice();
    m_document->documentLayout()->setPaintDevice(device ? &m_measuringDevice : nullptr);
}

void VERadizoTextItem::layOutIn(QSizeF const &size)
{
    // A height of -1 means an endless page: the text wraps at the width and grows downwards. With
    // sizeFix the height is fixed too.
    m_document->setPageSize(textData()->sizeFix ? size : QSizeF(size.width(), -1));
}

void VERadizoTextItem::adjustSize(VERadizoOutput *output)
{
    VERadizoTextData &d = *textData();
    if (d.sizeAdjusted)
        return;
    // The device has to be set before the layout, because the widths of the characters and thus
    // the line breaks depend on it.
    measureLike(output->device());
    QSizeF size = output->scale()->mmToSize(withDynamicSize(d.metricSize));
    // The right margin overrides a dynamic width.
    if (d.pinToRight && d.reportDef)
        size.setWidth(pixelsToRightMargin(output));
    layOutIn(size);
    // A document of 300 pixels at 300 dpi is 25.4 mm high, which gives 26.1 mm with the room
    // below.
    d.adjustedMetricSize = output->scale()->sizeToMM(m_document->size()) + QSizeF(0, roomBelowTextMM);
    if (d.hasDynamicSize)
        d.adjustedMetricSize.setWidth(d.metricSize.width());            // the dynamic width is applied later
    // A measurement for a Null output doesn't count, so the next call measures again.
    d.sizeAdjusted = output->outputType() != VERadizoOutput::Null;
}

void VERadizoTextItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    const QRectF rect = itemRect(output, origin);
    QPainter *painter = output->itemPainter();
    QPointF position = rect.topLeft();
    // Without a painter the part is still processed as a dummy, because partialPaint also moves
    // the split on to the next part.
    if (isBroken())
        partialPaint(output, position, !painter);
    else if (painter)
        drawDocument(painter, rect);
    output->renderItem(this, rect);
}

// Doesn't use the colours of the application's palette: paper is white in every theme.
void VERadizoTextItem::drawLayout(QPainter *painter, QRectF const &clip)
{
    QAbstractTextDocumentLayout::PaintContext context;
    context.palette.setColor(QPalette::Text, textData()->useFont ? textData()->forecolor : QColor(Qt::black));
    context.clip = clip;
    // drawPart draws some lines itself after this method, and those take the painter's pen and not
    // the palette. Pen and clip therefore stay set here, and the callers restore the painter.
    painter->setPen(context.palette.color(QPalette::Text));
    // Intersecting keeps a clip that the painter already has.
    painter->setClipRect(clip, Qt::IntersectClip);
    m_document->documentLayout()->draw(painter, context);
}

void VERadizoTextItem::drawDocument(QPainter *painter, QRectF const &rect)
{
    painter->save();
    painter->translate(rect.topLeft());
    drawLayout(painter, QRectF(QPointF(), rect.size()));
    painter->restore();
}

void VERadizoTextItem::dummyPaint(VERadizoOutput *output, QPointF const &origin)
{
    // Advances a split text by one part without drawing it; a text that isn't split needs nothing.
    QPointF position = output->scale()->mmToPoint(textData()->metricPos + origin);
    if (isBroken())
        partialPaint(output, position, true);
}

// A line with its position, in document pixels.
struct VERadizoTextItem::PlacedLine {
    // A QTextLine refers to the layout of its block, so moving it changes the document, even
    // through a copy.
    QTextLine line;
    int block;
    // The corner of the text block, from which the layout counts the line's position.
    QPointF ofBlock;
    // Top and bottom are plain numbers and keep the original place while drawPart moves the line.
    double top;
    double bottom;
};

// Returns the lines from the part's first text block at least to the first line below `foot`.
QVector<VERadizoTextItem::PlacedLine> VERadizoTextItem::placedLines(double foot) const
{
    m_document->size();                                 // finishes the layout
    QVector<PlacedLine> lines;
    // Begins at the part's first block, so that a long text isn't searched from its start for each
    // part.
    for (QTextBlock block = m_document->findBlockByNumber(m_part.block); block.isValid(); block = block.next()) {
        const QPointF corner = m_document->documentLayout()->blockBoundingRect(block).topLeft();
        for (int i = 0; i < block.layout()->lineCount(); i++) {
            const QTextLine line = block.layout()->lineAt(i);
            const double top = corner.y() + line.y();
            lines.append({line, block.blockNumber(), corner, top, top + line.height()});
        }
        if (corner.y() > foot && m_document->frameAt(block.position()) == m_document->rootFrame())
            break;                                      // all that follows is lower, except for a table's cells
    }
    return lines;
}

// A part consists of all lines that end between two heights, because the cells of a table are side by side.
double VERadizoTextItem::breakTo(double heightMM, VERadizoOutput *output)
{
    // The state of a split stays untouched here, unlike below where no line fits.
    if (heightMM < 0)
        return -1;
    constexpr double rounding = 1e-6;
    const double margin = m_document->documentMargin();
    // A new split begins below the document's margin, with nothing printed.
    if (!isBroken()) {
        m_part = Part();
        m_part.top = margin;
        m_printedTo = 0;
    }
    // Each part has the margin above its first line. With a margin of 4 and room for 100 pixels,
    // the first part starts at 4 and its foot is 100; a next part that starts at 104 has its foot
    // at 200.
    const double foot = m_part.top - margin + output->scale()->mmToRealPixel(heightMM);
    const QVector<PlacedLine> lines = placedLines(foot);
    m_part.lastLine = m_printedTo;
    for (PlacedLine const &line : lines) {
        // The tolerance accepts a line that ends exactly at the foot in spite of rounding. The
        // maximum is needed because the lines of table cells don't come in order of height.
        if (line.bottom <= foot + rounding)
            m_part.lastLine = qMax(m_part.lastLine, line.bottom);
    }
    // Not one new line fits, for example because the first is higher than the room: the split ends
    // and -1 reports it.
    if (m_part.lastLine <= m_printedTo) {
        resetBreak();
        return -1;
    }
    // The top of the highest line that has to wait, or the end of the text if none does. If
    // lastLine is 95, nextTop 110, the margin 4 and the foot 100, the part ends at 99: a margin
    // below its last line, but above the next line and the foot.
    double nextTop = m_document->size().height() - margin;
    for (PlacedLine const &line : lines)
        nextTop = line.bottom > m_part.lastLine ? qMin(nextTop, line.top) : nextTop;
    // Includes the frame of a table row, if there is room.
    m_part.bottom = qMax(m_part.lastLine, qMin(nextTop, qMin(m_part.lastLine + margin, foot)));
    // The height includes the margin above the part, as in partialPaint, and rounding can't make
    // it exceed the given room.
    return qMin(heightMM, output->scale()->pixelToMM(margin + m_part.bottom - m_part.top));
}

void VERadizoTextItem::resetBreak()
{
    // 0 would mean a split that has begun without a printed line; -1 means that there is none.
    m_printedTo = -1;
}

void VERadizoTextItem::partialPaint(VERadizoOutput *output, QPointF &position, bool dummy)
{
    const double margin = m_document->documentMargin();
    // In document pixels, with the margin above the first line.
    const QRectF part(0, m_part.top - margin, m_document->size().width(), m_part.bottom - m_part.top + margin);
    QVector<PlacedLine> lines = placedLines(m_part.bottom);
    if (QPainter *painter = dummy ? nullptr : output->itemPainter()) {
        painter->save();
        // Puts the corner of the part, not that of the document, at `position`.
        painter->translate(position - part.topLeft());
        drawPart(painter, part, lines);
        painter->restore();
    }
    textData()->partRect = QRectF(position, part.size());
    position.ry() += part.height();
    // Has to follow drawPart, which still needs the end of the previous part to tell which lines
    // are new.
    m_printedTo = m_part.lastLine;
    m_part.top = qInf();
    for (PlacedLine const &line : qAsConst(lines))
        m_part.top = line.bottom > m_printedTo ? qMin(m_part.top, line.top) : m_part.top;
    // placedLines goes on to the first line below the part, so if no line is left the whole text
    // has been printed.
    if (qIsInf(m_part.top)) {
        resetBreak();
        return;
    }
    // Skips the blocks that end above the next part. The line that gave m_part.top meets the
    // condition itself, so find_if finds one and its result can be dereferenced.
    const auto mayShow = [&](PlacedLine const &line) { return line.bottom >= m_part.top - margin; };
    m_part.block = std::find_if(lines.cbegin(), lines.cend(), mayShow)->block;
}

// The layout draws the paragraphs that begin in this part, with their numbers, and the frames of tables. In a paragraph
// that continues from the last part it would draw a line too many: we draw the lines of such paragraphs. Meanwhile all
// lines that the layout must not draw are moved out of sight.
void VERadizoTextItem::drawPart(QPainter *painter, QRectF const &part, QVector<PlacedLine> &lines)
{
    constexpr double outOfSight = 1e6;
    QVector<PlacedLine> ofEarlierParagraphs;
    bool goesOn = false;
    for (PlacedLine &placed : lines) {
        const bool inPart = placed.bottom > m_printedTo && placed.bottom <= m_part.lastLine;
        // The first line of a block decides for the rest of it. If its lines end at 20, 40 and 60
        // and m_printedTo is 40, the paragraph goes on, and the line that ends at 60 is drawn by
        // us.
        if (placed.line.lineNumber() == 0)
            goesOn = placed.bottom <= m_printedTo;
        if (inPart && goesOn)
            ofEarlierParagraphs.append(placed);
        if (!inPart || goesOn)
            placed.line.setPosition({placed.line.x(), outOfSight});
    }
    drawLayout(painter, part);
    // The positions have to be restored before our own lines are drawn, and also for the next
    // layout or part, since the document itself was changed. They are relative to the block.
    for (PlacedLine &placed : lines)
        placed.line.setPosition({placed.line.x(), placed.top - placed.ofBlock.y()});
    for (PlacedLine const &placed : qAsConst(ofEarlierParagraphs))
        placed.line.draw(painter, placed.ofBlock);
}

void VERadizoTextItem::setDefaultForEditor()
{
    resize({120, 19});
    textData()->localized = true;
}

void VERadizoTextItem::swapContent(VERadizoItem &other)
{
    // `other` has to be a text item, because the cast below isn't checked. Swapping the owners
    // doesn't move the documents, so plain pointers to them stay valid.
    VERadizoItem::swapContent(other);
    m_document.swap(static_cast<VERadizoTextItem &>(other).m_document);
}

void VERadizoTextItem::resize(QSizeF const &size)
{
    layOutIn(size);
    VERadizoItem::resize(size);
}

// Lays out the text at the resolution of the sections, not of the screen, so that lines break as on paper.
void VERadizoTextItem::measureForEditor()
{
    // A layout that already has a device keeps it, so repeated paints don't lay out the text again
    // here.
    if (m_document->documentLayout()->paintDevice())
        return;
    // A local image is enough, because measureLike takes just the resolution from it.
    const QImage paper = VERadizoScale().measuringDevice();
    measureLike(&paper);
    layOutIn(currentSize());
}

void VERadizoTextItem::adjustSize()
{
    // Comes first, because the document chooses its size from the metrics of the layout's device.
    measureForEditor();
    m_document->adjustSize();
    resize(m_document->size());
}

QString VERadizoTextItem::placeholder() const
{
    // The index is the SourceType, so the entries have to follow its order. The texts are only
    // marked for translation here; tr translates them below.
    static char const *const bySource[] = {
        nullptr, QT_TR_NOOP("Text data column (%1)"), QT_TR_NOOP("File (%1)"), QT_TR_NOOP("File name column (%1)"),
        QT_TR_NOOP("Parameter (%1)"), QT_TR_NOOP("URL (%1)"), QT_TR_NOOP("URL column (%1)"),
    };
    const SourceType source = textData()->sourceType;
    if (source == Static)
        return tr("Html text");
    if (source == Internal)
        return tr("Custom QTextDocument from report->document()");
    // A source beyond the table gets an empty text; the cast to size_t would put a negative value
    // out of range too.
    return size_t(source) < std::size(bySource) ? tr(bySource[source]).arg(text()) : QString();
}

void VERadizoTextItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    VERadizoTextData const &d = *textData();
    const QRectF rect(QPointF(), currentSize());
    measureForEditor();
    painter->setPen(QPen(Qt::darkGray, 1, Qt::DotLine));
    painter->drawRect(rect);
    if (m_document->isEmpty()) {
        if (d.useFont) {
            painter->setFont(d.font);
            painter->setPen(d.forecolor);
        }
        painter->drawText(rect, Qt::AlignLeft | Qt::AlignTop | Qt::TextWrapAnywhere, placeholder());
    } else {
        const QSizeF size = VERadizoScale().mmToSize(d.metricSize);
        // Compares with what layOutIn would set, so that the text is laid out again after a change
        // of size but not at each repaint.
        if (m_document->pageSize() != (d.sizeFix ? size : QSizeF(size.width(), -1)))
            layOutIn(size);
        drawDocument(painter, rect);
    }
    paintSelection(painter);
}
