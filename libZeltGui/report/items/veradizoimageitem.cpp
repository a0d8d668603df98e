/*
 * Loads a bitmap or an SVG drawing from the item's text, a file, a URL, a parameter or a record's
 * value, and paints it scaled into the item's rectangle. load() selects the source, and the format
 * decides whether the result goes to the pixmap or to svgData. Fixed pictures are loaded when the
 * item is read, others when a record's value is applied. Costly results are cached beside what
 * they were made from: the encoded text and the smoothed pixmap under the pixmap's cache key, the
 * parsed drawing with its SVG bytes.
 */
#include "veradizoimageitem.h"
#include "lecturadibujo.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizowords.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizohttpclient.h"
#include "report/files/veradizoutils.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizooutput.h"
#include <QBuffer>
#include <QPainter>
#include <QSvgRenderer>

// The positions in these lists are the values of Qt::AspectRatioMode and of Format, so the order
// must not change.
static char const *const imageAspectWords[] = {"ignore", "keep", "expand"};
static char const *const imageFormatWords[] = {"bin", "b64", "svg"};
static char const *const imageFormatNumbers[] = {"0", "1", "2"};
static constexpr double mostSmoothedPixels = 64e6;      // larger pictures are scaled by the painter
static constexpr double finestSmoothedDpi = 300;        // for enlarged pictures: with more, small photos take megabytes

static QPixmap pictureInFile(QString const &name)
{
    // An empty name gives a null pixmap without a file access.
    return name.isEmpty() ? QPixmap() : QPixmap::fromImage(LeeFicheroDibujo(name));
}

VERadizoImageItem::VERadizoImageItem(VERadizoDef *def, QGraphicsItem *parent) : VERadizoItem(Image, new VERadizoImageData, def, parent)
{
}

VERadizoImageItem::~VERadizoImageItem() = default;

QList<int> VERadizoImageItem::availableSourceTypes() const
{
    return {Static, DataSource, FileFromDataSource, File, UrlFromDataSource, Url, Parameter};
}

void VERadizoImageItem::setAspectRatioMode(Qt::AspectRatioMode mode)
{
    imageData()->aspectRatioMode = mode;
    imageData()->autoHeight = mode == Qt::KeepAspectRatioByExpanding;
}

bool VERadizoImageItem::read(VERadizoXMLReader *reader)
{
    VERadizoImageData &d = *imageData();
    VERadizoItem::read(reader);
    d.aspectRatioMode = Qt::AspectRatioMode(wordToIndex(imageAspectWords, reader->attribToString("aspectRatio"), d.aspectRatioMode));
    d.transformMode = reader->attrib("transformMode") == QLatin1String("smooth") ? Qt::SmoothTransformation : Qt::FastTransformation;
    const QString format = reader->attribToString("format");
    // write() stores the format as a number, but words are accepted too: "svg" and "2" both give
    // Svg. Anything else keeps the present format.
    d.format = VERadizoImageData::Format(wordToIndex(imageFormatWords, format, wordToIndex(imageFormatNumbers, format, d.format)));
    d.htmlWidth = reader->attrib("htmlWidth").toLatin1();
    d.htmlHeight = reader->attrib("htmlHeight").toLatin1();
    d.alignment = reader->readAlignment();
    d.text = reader->readElementText();
    // These sources need no record, so the designer can show the picture at once. After a read
    // error the text may be incomplete and isn't decoded.
    if (!reader->hasError() && (d.sourceType == Static || d.sourceType == File || d.sourceType == Parameter || d.sourceType == Url))
        load(nullptr);
    return true;
}

QByteArray const &VERadizoImageItem::encodedPicture()
{
    VERadizoImageData &d = *imageData();
    // The exchange stores the present key and returns the previous one. They differ only if the
    // pixmap has been replaced or changed since it was last encoded, and only then is it encoded
    // again.
    if (std::exchange(d.encodedKey, d.pixmap.cacheKey()) != d.pixmap.cacheKey())
        d.encoded = toBase64();
    return d.encoded;
}

bool VERadizoImageItem::write(VERadizoXMLWriter *writer)
{
    VERadizoImageData const &d = *imageData();
    writer->writeStartElement(d.tagName);
    VERadizoItem::write(writer);
    writer->writeAttribute("aspectRatio", indexToWord(imageAspectWords, d.aspectRatioMode));
    if (d.transformMode == Qt::SmoothTransformation)
        writer->writeAttribute("transformMode", "smooth");
    writer->writeInt("format", d.format);
    writer->writeAlignment(d.alignment);
    writer->writeIfNotEmpty("htmlWidth", QString::fromLatin1(d.htmlWidth));
    writer->writeIfNotEmpty("htmlHeight", QString::fromLatin1(d.htmlHeight));
    if (d.sourceType == Static && d.format == VERadizoImageData::Svg)
        writer->writeCharacters(QString::fromUtf8(d.svgData));
    else if (d.sourceType == Static && !d.pixmap.isNull())
        writer->writeCharacters(QString::fromLatin1(encodedPicture()));
    else if (d.sourceType <= UrlFromDataSource)
        writer->writeCharacters(d.text);
    writer->writeEndElement();
    return true;
}

bool VERadizoImageItem::load(VERadizoEvaluator *evaluator)
{
    VERadizoImageData &d = *imageData();
    // Has to come before the picture is cleared. The text of a static picture is gone once it is
    // decoded, so the pixmap couldn't be restored from it.
    if (d.sourceType == Static) {
        loadStatic();
        return true;
    }
    d.pixmap = QPixmap();                               // not the last record's picture
    d.svgData.clear();
    // File and Url take the name from the item's text, their variants for data sources from the
    // record's value.
    if (d.sourceType == File || d.sourceType == FileFromDataSource)
        return loadFile(d.sourceType == File ? d.text : d.valueText(), evaluator);
    if (d.sourceType == Url || d.sourceType == UrlFromDataSource)
        loadUrl(d.sourceType == Url ? d.text : d.valueText());
    else if (d.sourceType == DataSource)
        loadValue();
    else if (d.sourceType == Parameter && d.reportDef)
        loadParameter();
    return true;
}

// Decodes the picture in the text and clears the text. If this machine can't decode it,
// the text is kept, to be written back.
void VERadizoImageItem::loadStatic()
{
    VERadizoImageData &d = *imageData();
    // No text means that there is no picture or that it is decoded already. Repeated calls
    // therefore keep the pixmap.
    if (d.text.isEmpty())
        return;
    if (d.format == VERadizoImageData::Svg) {
        d.svgData = d.text.toUtf8();
    } else {
        const QByteArray encoded = d.text.toLatin1();
        d.pixmap = QPixmap::fromImage(LeeDibujo(QByteArray::fromBase64(encoded)));
        if (d.pixmap.isNull())
            return;
        // Keeps the text as it was read, under the new pixmap's key. encodedPicture() then returns
        // it unchanged, and an unmodified picture isn't converted to PNG when the report is saved.
        d.encoded = encoded;
        d.encodedKey = d.pixmap.cacheKey();
    }
    d.text.clear();
}

void VERadizoImageItem::loadBytes(QByteArray const &bytes)
{
    VERadizoImageData &d = *imageData();
    // SVG data is only stored here; drawing() parses it when it is needed.
    if (d.format == VERadizoImageData::Svg)
        d.svgData = bytes;
    else
        d.pixmap = QPixmap::fromImage(LeeDibujo(d.format == VERadizoImageData::Base64 ? QByteArray::fromBase64(bytes) : bytes));
}

void VERadizoImageItem::loadValue()
{
    VERadizoImageData &d = *imageData();
    // A binary value that isn't a byte array is expected to be a pixmap. If it can't be converted,
    // the result is a null pixmap.
    if (d.format == VERadizoImageData::Binary && d.value().userType() != QMetaType::QByteArray)
        d.pixmap = d.value().value<QPixmap>();
    else
        loadBytes(d.value().toByteArray());
    if (d.format == VERadizoImageData::Svg)
        d.valueRef().clear();
}

bool VERadizoImageItem::loadFile(QString name, VERadizoEvaluator *evaluator)
{
    // The name is a copy, so the item's text keeps its tokens for the next record. Without an
    // evaluator they stay in the name.
    if (evaluator && name.contains(QLatin1Char('$')))
        evaluator->evaluate(name);
    // A picture file is decoded directly, and the result is true even if that gives a null pixmap.
    // Base64 and SVG files are read as text below, where a failure is reported.
    if (imageData()->format == VERadizoImageData::Binary) {
        imageData()->pixmap = pictureInFile(VERadizoUtils::evaluatedFileName(name));
        return true;
    }
    QString text;
    if (!VERadizoUtils::fileToString(name, text))
        return false;
    loadBytes(text.toUtf8());
    return true;
}

void VERadizoImageItem::loadParameter()
{
    VERadizoImageData &d = *imageData();
    const QVariant value = d.reportDef->parameter(d.text);
    // The item's text is the parameter's name. For the binary format a string is the name of a
    // picture file and a pixmap is used as it is; other types leave the picture empty, as load()
    // has cleared it.
    if (d.format != VERadizoImageData::Binary)
        loadBytes(value.toString().toUtf8());
    else if (value.userType() == QMetaType::QString)
        d.pixmap = pictureInFile(value.toString());
    else if (value.userType() == QMetaType::QPixmap)
        d.pixmap = value.value<QPixmap>();
}

void VERadizoImageItem::loadUrl(QString const &url)
{
    // The picture stays empty, as load() has just cleared it.
    if (url.isEmpty())
        return;
    VERadizoHttpClient client;
    client.waitForDownloadContent(url);
    if (imageData()->format == VERadizoImageData::Svg)
        imageData()->svgData = client.content();
    else
        imageData()->pixmap = QPixmap::fromImage(LeeDibujo(client.content()));
}

// True if the picture is loaded when the item is read, and is the same for every record.
bool VERadizoImageItem::isFixed() const
{
    // A $ in the file name marks tokens, which have to be evaluated during the run.
    return imageData()->sourceType == Static || (imageData()->sourceType == File && !imageData()->text.contains(QLatin1Char('$')));
}

void VERadizoImageItem::resetImage()
{
    imageData()->valueRef().clear();
    // Reads a file again, so that a picture changed on disk appears in the next report. A static
    // picture that is already decoded stays as it is.
    if (isFixed())
        load(nullptr);
}

void VERadizoImageItem::updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator)
{
    // The picture is loaded already; only the position and size can depend on the record.
    if (isFixed()) {
        updateDynamicGeometry(evaluator);
        return;
    }
    if (!output || output->outputType() != VERadizoOutput::Null)       // not while counting pages: the size doesn't depend on it
        evaluator->evaluateDynamicImage(this);
    VERadizoItem::updateValue(output, evaluator);
}

QByteArray VERadizoImageItem::toBase64() const
{
    QBuffer png;
    // The buffer needn't be opened first: Qt's image writer opens a closed device for writing.
    imageData()->pixmap.save(&png, "PNG");
    return png.data().toBase64();
}

QByteArray VERadizoImageItem::toHtml() const
{
    static char const *const alignments[] = {"left", "center", "right"};
    VERadizoImageData const &d = *imageData();
    if (d.pixmap.isNull())
        return QStringLiteral("<!-- Invalid image. Item ID: %1 -->").arg(d.id()).toLatin1();
    // Leaves out an attribute without a value: if htmlWidth is empty, the browser chooses the
    // width.
    const auto attribute = [](QByteArray const &name, QByteArray const &value) {
        return value.isEmpty() ? QByteArray() : name + "=\"" + value + '"';
    };
    return "<div style=\"margin-top: 10px; margin-bottom: 10px;\" "
        + attribute("align", alignments[VERadizoUtils::horizontalAlignmentToIndex(d.alignment)]) + "><img "
        + attribute("src", "data:image/png;base64," + toBase64()) + ' ' + attribute("width", d.htmlWidth) + ' '
        + attribute("height", d.htmlHeight) + "/></div>";
}

QPointF VERadizoImageItem::imageTargetPoint(QRectF const &rect, QSizeF const &size) const
{
    const Qt::Alignment alignment = imageData()->alignment;
    // Never negative: a picture that is larger than the rectangle, as with the expanding mode,
    // starts at the top left corner whatever the alignment. A picture of 50 x 50 in a rectangle of
    // 100 x 50 leaves 50 x 0, so it moves by 25 if centred and by 50 if aligned to the right.
    const QSizeF spare = (rect.size() - size).expandedTo({0, 0});
    const double across = alignment & Qt::AlignHCenter ? 0.5 : alignment & Qt::AlignRight ? 1 : 0;
    const double down = alignment & Qt::AlignVCenter ? 0.5 : alignment & Qt::AlignBottom ? 1 : 0;
    return rect.topLeft() + QPointF(spare.width() * across, spare.height() * down);
}

QSvgRenderer *VERadizoImageItem::drawing()
{
    VERadizoImageData const &d = *imageData();
    if (d.format != VERadizoImageData::Svg || d.svgData.isEmpty())
        return nullptr;
    // Parses only if the data has changed. m_drawingFrom starts empty and svgData isn't empty
    // here, so the first call creates the renderer that is dereferenced below. An invalid drawing
    // is remembered too and isn't parsed again.
    if (m_drawingFrom != d.svgData) {
        m_drawingFrom = d.svgData;
        m_drawing = std::make_unique<QSvgRenderer>(ExpandeSvg(d.svgData));
    }
    return m_drawing->isValid() ? m_drawing.get() : nullptr;
}

QSizeF VERadizoImageItem::sizeIn(QSizeF const &room)
{
    const QSizeF own = drawing() ? drawing()->defaultSize() : imageData()->pixmap.size();
    // A picture of 400 x 300 in a room of 100 x 100 becomes 100 x 75 if the ratio is kept, about
    // 133 x 100 if it expands, and 100 x 100 if the ratio is ignored. A null picture has no ratio
    // and gets the whole room.
    return own.scaled(room, imageData()->aspectRatioMode);
}

void VERadizoImageItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    VERadizoImageData const &d = *imageData();
    const QSizeF size = sizeIn(output->scale()->mmToSize(d.metricSize));
    QRectF target(imageTargetPoint(itemRect(output, origin), size), size);
    // itemRect() stretches a pinned rectangle to the margin. The picture is moved there instead
    // and keeps its width.
    if (d.pinToRight && d.reportDef)
        target.moveRight(rightMarginPixel(output));
    QPainter *painter = output->itemPainter();
    if (painter && d.format != VERadizoImageData::Svg) {
        // While painting, a missing bitmap isn't passed on to renderItem() either.
        if (d.pixmap.isNull())
            return;
        drawPixmap(painter, target);
    } else if (painter && drawing()) {
        drawing()->render(painter, QRectF(output->scale()->mmToPoint(d.metricPos + origin), size));
    }
    output->renderItem(this, target);
}

void VERadizoImageItem::drawPixmap(QPainter *painter, QRectF const &target)
{
    VERadizoImageData const &d = *imageData();
    // The painter scales directly in fast mode, for an empty target and above the limit: 8000 x
    // 8000 pixels are just still smoothed.
    if (d.transformMode != Qt::SmoothTransformation || target.width() * target.height() > mostSmoothedPixels || target.isEmpty()) {
        painter->drawPixmap(target, d.pixmap, d.pixmap.rect());
        return;
    }
    const double enlarged = qMin(target.width() / d.pixmap.width(), target.height() / d.pixmap.height());
    // Limits the resolution of enlarged pictures only. A photo of 600 x 400 on 2400 x 1600 pixels
    // at 600 dpi is enlarged 4 times, and 600 / 300 gives 2: it is smoothed to 1200 x 800 and the
    // painter doubles that. For a reduced picture the upper bound is 1, so it is scaled to the
    // full target size.
    const double coarser = qBound(1.0, painter->device()->logicalDpiX() / finestSmoothedDpi, qMax(1.0, enlarged));
    const QSize size = (target.size() / coarser).toSize();
    // Both must match: the same picture may be painted in another size, and another record may
    // bring another picture of the same size.
    if (m_smoothedFrom != d.pixmap.cacheKey() || m_smoothedFor != size) {
        m_smoothedFrom = d.pixmap.cacheKey();
        m_smoothedFor = size;
        m_smoothed = d.pixmap.scaled(m_smoothedFor, d.aspectRatioMode, Qt::SmoothTransformation);
        m_smoothed.setDevicePixelRatio(1);
    }
    // Uses the size that the scaled pixmap really has, since keeping the ratio can make it differ
    // slightly from the requested one.
    painter->drawPixmap(QRectF(target.topLeft(), QSizeF(m_smoothed.size()) * coarser), m_smoothed, m_smoothed.rect());
}

void VERadizoImageItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    VERadizoImageData const &d = *imageData();
    const QRectF rect(QPointF(), currentSize());
    const QSizeF size = sizeIn(rect.size());
    // An expanding picture can be larger than the item and would cover its neighbours.
    painter->setClipRect(boundingRect().adjusted(0, 0, 1, 1), Qt::IntersectClip);
    painter->setRenderHints(QPainter::TextAntialiasing | QPainter::SmoothPixmapTransform);
    if ((d.sourceType == Static || d.sourceType == File) && drawing()) {
        drawing()->render(painter, QRectF(QPointF(), size));
    } else if (!d.pixmap.isNull()) {
        painter->drawPixmap(QRectF(imageTargetPoint(rect, size), size), d.pixmap, d.pixmap.rect());
    } else {
        painter->setPen(Qt::black);
        painter->setBrush(QBrush(Qt::gray, Qt::BDiagPattern));
        painter->drawRect(rect);
        painter->setFont(QFont(QStringLiteral("Arial"), 8));
        // A static item's text could only be encoded picture data, so it isn't shown.
        painter->drawText(rect, Qt::AlignCenter, tr("IMAGE (%1)").arg(d.sourceType == Static ? QString() : d.text));
    }
    paintSelection(painter);
}
