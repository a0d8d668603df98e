#include "veradizotextitem.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizohttpclient.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizooutput.h"
#include <QAbstractTextDocumentLayout>
#include <QPainter>
#include <QRegularExpression>
#include <QTextBlock>
#include <QTextDocument>

static constexpr double roomBelowTextMM = 0.7;

VERadizoTextItem::VERadizoTextItem(VERadizoDef *def, QGraphicsItem *parent)
    : VERadizoItem(Text, new VERadizoTextData, def, parent), m_document(std::make_unique<QTextDocument>())
{
    m_document->setUndoRedoEnabled(false);
    m_document->setDefaultFont(textData()->font);
    textData()->document = m_document.get();
}

VERadizoTextItem::~VERadizoTextItem() = default;

void VERadizoTextItem::setHtml(QString const &content)
{
    VERadizoTextData &d = *textData();
    if (d.useFont && m_document->defaultFont() != d.font)
        m_document->setDefaultFont(d.font);
    const QString styleSheet = d.useFont ? QStringLiteral("body, a, p { color: %1; }").arg(d.forecolor.name()) : QString();
    if (m_document->defaultStyleSheet() != styleSheet)
        m_document->setDefaultStyleSheet(styleSheet);
    m_document->setHtml(d.plain ? convertPlainTextToHtml(content) : content);
    m_fontsEnlarged = false;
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
    reader->readColor("forecolor", d.forecolor);
    if (d.sourceType >= Internal && d.sourceType <= Expression)
        reader->skipCurrentElement();
    else if (const QString text = reader->readElementText(); !reader->hasError())
        readContent(text);
    return true;
}

void VERadizoTextItem::readContent(QString const &text)
{
    VERadizoTextData &d = *textData();
    (d.sourceType == Static || d.sourceType == Template ? d.html : d.text) = text;
    if (d.sourceType == File && !VERadizoUtils::fileToStringAll(text, d.html) && !text.contains(QLatin1Char('$')))
        qWarning("TextItem: File not found: %s", qUtf8Printable(text));
    if (d.sourceType == Url) {
        VERadizoHttpClient client;
        client.waitForDownloadContent(text);
        d.html = QString::fromUtf8(client.content());
    }
    if (!d.html.isEmpty())
        setHtml(d.html);
}

bool VERadizoTextItem::write(VERadizoXMLWriter *writer)
{
    VERadizoTextData const &d = *textData();
    writer->writeStartElement(d.tagName);
    VERadizoItem::write(writer);
    writer->writeTrueFalse("useFont", d.useFont);
    if (d.useFont) {
        writer->writeFont(d.font);
        writer->writeAttribute("forecolor", d.forecolor.name());
    }
    writer->writeIfSet("sizeFix", d.sizeFix);
    writer->writeIfSet("defPosAndSize", d.defPosAndSize);
    writer->writeIfSet("plain", d.plain);
    writer->writeIfSet("markdown", d.markdown);
    if (d.sourceType == Static || d.sourceType == Template)
        writer->writeCharacters(d.html);
    else if (d.sourceType <= UrlFromDataSource)
        writer->writeCharacters(d.text);
    writer->writeEndElement();
    return true;
}

void VERadizoTextItem::updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator)
{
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
    return d.isTemplate ? m_document->isEmpty() && d.value().isNull() : d.html.isEmpty();
}

// Null is the screen.
void VERadizoTextItem::measureLike(QPaintDevice const *device)
{
    if (device && (m_measuringDevice.isNull() || m_measuringDevice.logicalDpiY() != device->logicalDpiY()))
        m_measuringDevice = VERadizoScale(device->logicalDpiY()).measuringDevice();
    m_document->documentLayout()->setPaintDevice(device ? &m_measuringDevice : nullptr);
}

void VERadizoTextItem::layOutIn(QSizeF const &size)
{
    m_document->setPageSize(textData()->sizeFix ? size : QSizeF(size.width(), -1));
}

void VERadizoTextItem::adjustSize(VERadizoOutput *output)
{
    VERadizoTextData &d = *textData();
    if (d.sizeAdjusted)
        return;
    adjustFontF2(output);
    measureLike(output->device());
    QSizeF size = output->scale()->mmToSize(d.metricSize);
    if (d.pinToRight && d.reportDef)
        size.setWidth(pixelsToRightMargin(output));
    layOutIn(size);
    d.adjustedMetricSize = output->scale()->sizeToMM(m_document->size()) + QSizeF(0, roomBelowTextMM);
    d.sizeAdjusted = output->outputType() != VERadizoOutput::Null;
}

// Only the sizes that Qt writes with two decimals, such as 8.25.
void VERadizoTextItem::adjustFontF2(VERadizoOutput *output)
{
    if ((output && !output->enlargesFonts()) || std::exchange(m_fontsEnlarged, true))
        return;
    static const QRegularExpression fractionalSize("font-size:([0-9]+)\\.[0-9][0-9]");
    const QString html = m_document->toHtml();
    QString enlarged;
    int done = 0;
    for (auto sizes = fractionalSize.globalMatch(html); sizes.hasNext();) {
        const QRegularExpressionMatch size = sizes.next();
        enlarged += html.midRef(done, size.capturedStart() - done);
        enlarged += QStringLiteral("font-size:%1").arg(size.capturedRef(1).toInt() * VERadizoScale::screenFontFactor());
        done = size.capturedEnd();
    }
    if (done > 0)
        m_document->setHtml(enlarged + html.mid(done));
}

void VERadizoTextItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    const QRectF rect = itemRect(output, origin);
    QPainter *painter = output->itemPainter();
    QPointF position = rect.topLeft();
    adjustFontF2(output);
    if (isBroken())
        partialPaint(output, position, !painter);
    else if (painter)
        drawDocument(painter, rect);
    output->renderItem(this, rect);
}

// Not in the colours of the application's palette: paper is white whatever the theme.
void VERadizoTextItem::drawDocument(QPainter *painter, QRectF const &rect)
{
    QAbstractTextDocumentLayout::PaintContext context;
    context.palette.setColor(QPalette::Text, textData()->useFont ? textData()->forecolor : QColor(Qt::black));
    context.clip = QRectF(QPointF(), rect.size());
    painter->save();
    painter->translate(rect.topLeft());
    painter->setClipRect(context.clip, Qt::IntersectClip);
    m_document->documentLayout()->draw(painter, context);
    painter->restore();
}

void VERadizoTextItem::dummyPaint(VERadizoOutput *output, QPointF const &origin)
{
    QPointF position = output->scale()->mmToPoint(textData()->metricPos + origin);
    if (isBroken())
        partialPaint(output, position, true);
}

// The line at that place or, past the end of its block, the first after it; the place follows. Invalid at the end.
QTextLine VERadizoTextItem::lineAt(LinePlace &place) const
{
    for (; place.block < m_document->blockCount(); place = {place.block + 1, 0}) {
        const QTextLayout *layout = m_document->findBlockByNumber(place.block).layout();
        if (place.line < layout->lineCount())
            return layout->lineAt(place.line);
    }
    return {};
}

double VERadizoTextItem::breakTo(double heightMM, VERadizoOutput *output)
{
    if (heightMM < 0)
        return -1;
    if (!isBroken())
        m_from = {0, 0};
    m_document->size();                                 // finishes the layout
    double used = output->scale()->pixelToMM(m_document->documentMargin());
    m_grantedLines = 0;
    LinePlace place = m_from;
    for (QTextLine line = lineAt(place); line.isValid(); place.line++, line = lineAt(place)) {
        const double height = output->scale()->pixelToMM(line.height());
        if (used + height > heightMM)
            break;
        used += height;
        m_grantedLines++;
    }
    if (m_grantedLines > 0)
        return used;
    resetBreak();
    return -1;
}

void VERadizoTextItem::resetBreak()
{
    m_from = LinePlace();
    m_grantedLines = 0;
}

void VERadizoTextItem::partialPaint(VERadizoOutput *output, QPointF &position, bool dummy)
{
    VERadizoTextData &d = *textData();
    const double margin = m_document->documentMargin();
    const QPointF start = position;
    QPainter *painter = dummy ? nullptr : output->itemPainter();
    if (painter)
        painter->setPen(d.useFont ? d.forecolor : QColor(Qt::black));
    position.ry() += margin;
    for (; m_grantedLines > 0; m_grantedLines--, m_from.line++) {
        const QTextLine line = lineAt(m_from);
        if (!line.isValid())
            break;
        if (painter)
            line.draw(painter, position + QPointF(margin, -line.y()));
        position.ry() += line.height();
    }
    d.partRect = QRectF(start, QSizeF(m_document->size().width(), position.y() - start.y()));
    if (!isBroken() || !lineAt(m_from).isValid())
        resetBreak();
}

void VERadizoTextItem::resize(QSizeF const &size)
{
    layOutIn(size);
    VERadizoItem::resize(size);
}

// At the resolution of the sections, not of the screen: its lines then break where they do on paper.
void VERadizoTextItem::measureForEditor()
{
    if (m_document->documentLayout()->paintDevice())
        return;
    const QImage paper = VERadizoScale().measuringDevice();
    measureLike(&paper);
    layOutIn(currentSize());
}

void VERadizoTextItem::adjustSize()
{
    measureForEditor();
    m_document->adjustSize();
    resize(m_document->size());
}

QString VERadizoTextItem::placeholder() const
{
    static char const *const bySource[] = {
        nullptr, QT_TR_NOOP("Text data column (%1)"), QT_TR_NOOP("File (%1)"), QT_TR_NOOP("File name column (%1)"),
        QT_TR_NOOP("Parameter (%1)"), QT_TR_NOOP("URL (%1)"), QT_TR_NOOP("URL column (%1)"),
    };
    const SourceType source = textData()->sourceType;
    if (source == Static)
        return tr("Html text");
    if (source == Internal)
        return tr("Custom QTextDocument from report->document()");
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
        if (m_document->pageSize() != (d.sizeFix ? size : QSizeF(size.width(), -1)))
            layOutIn(size);
        drawDocument(painter, rect);
    }
    paintSelection(painter);
}
