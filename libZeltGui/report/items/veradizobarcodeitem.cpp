/*
 * Turns the item's value into a barcode by running zint, keeps the output in svgData and draws it.
 * Reading a report and the editor's default encode at once through update_barcode(). In a run
 * applyValue() just drops the old drawing and sets m_encodingDue, and render() encodes when the
 * barcode is really drawn. Finished drawings are shared through one cache for the whole process.
 * render() hands them to VERadizoBarcodeRenderer, except Maxicode, which QSvgRenderer draws.
 */
#include "veradizobarcodeitem.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizolog.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizoabstractdirector.h"
#include "report/run/veradizooutput.h"
#include "veradizobarcoderenderer.h"
#include <QCache>
#include <QMutex>
#include <QPainter>
#include <QProcess>
#include <QSvgRenderer>
#include <QtMath>

namespace {

// These are zint's own numbers, as in symbologyNames below. The composite types form a closed
// range, which isComposite() tests with both ends included.
enum Symbology : unsigned { Ean = 13, Code93 = 25, Maxicode = 57, FirstComposite = 130, LastComposite = 139 };

// Applies separately to the start and to the end of the process, so one encoding can block its
// thread for up to about a minute.
constexpr int zintPatienceMs = 30000;

// Caches zint's drawings. Each one needs a process, and a report needs all of them again when it is printed after its
// preview, or in two passes. Reports may run in several threads.
class Drawings
{
public:
    // Returns a copy made under the lock, because the cache owns its objects and an insertion from
    // another thread may delete them. An empty result means that the command isn't known. The
    // lookup needs the lock too: it changes the cache's order of use.
    QByteArray find(QString const &command)
    {
        const QMutexLocker locker(&m_mutex);
        QByteArray const *drawing = m_known.object(command);
        return drawing ? *drawing : QByteArray();
    }
    void keep(QString const &command, QByteArray const &drawing)
    {
        const QMutexLocker locker(&m_mutex);
        // The cache takes ownership, and the size in bytes is the entry's cost. If two threads
        // encoded the same command at the same time, the second drawing replaces the first.
        m_known.insert(command, new QByteArray(drawing), drawing.size());
    }

private:
    QMutex m_mutex;
    // 32 << 20 is 33554432, so about 1600 drawings of 20000 bytes fit before those not used for
    // longest are dropped.
    QCache<QString, QByteArray> m_known {32 << 20};     // bytes
};

// The number is what reports store and what zint gets, so it must not be changed. The order is
// free, since barcodeName() compares each number instead of using an index. Names must stay
// Latin-1.
const std::pair<unsigned, char const *> symbologyNames[] = {
    {1, "Code 11"}, {2, "Standard Code 2 of 5"}, {3, "Interleaved 2 of 5"}, {4, "Code 2 of 5 IATA"},
    {6, "Code 2 of 5 Data Logic"}, {7, "Code 2 of 5 Industrial"}, {8, "Code 3 of 9 (Code 39)"},
    {9, "Extended Code 3 of 9 (Code 39+)"}, {13, "EAN"}, {16, "GS1-128 (UCC.EAN-128)"}, {18, "Codabar"},
    {20, "Code 128 (Auto Subset)"}, {21, "Deutshe Post Leitcode"}, {22, "Deutshe Post Identcode"}, {23, "Code 16K"},
    {24, "Code 49"}, {25, "Code 93"}, {28, "Flattermarken"}, {29, "GS1 DataBar-14"}, {30, "GS1 DataBar Limited"},
    {31, "GS1 DataBar Extended"}, {32, "Telepen Alpha"}, {34, "UPC A"}, {37, "UPC E"}, {40, "PostNet"}, {47, "MSI Plessey"},
    {49, "FIM"}, {50, "LOGMARS"}, {51, "Pharmacode One-Track"}, {52, "PZN"}, {53, "Pharmacode Two-Track"}, {55, "PDF417"},
    {56, "PDF417 Truncated"}, {57, "Maxicode"}, {58, "QR Code"}, {60, "Code 128 (Subset B)"},
    {63, "Australia Post Standard Customer"}, {66, "Australia Post Reply Paid"}, {67, "Australia Post Routing"},
    {68, "Australia Post Redirection"}, {69, "ISBN (EAN-13 + verification stage)"}, {70, "Royal Mail 4 State (RM4SCC)"},
    {71, "Data Matrix"}, {72, "EAN-14"}, {74, "Codablock-F"}, {75, "NVE-18"}, {76, "Japanese Postal Code"}, {77, "Korea Post"},
    {79, "GS1 DataBar-14 Stacked"}, {80, "GS1 DataBar-14 Stacked Omnidirectional"}, {81, "GS1 DataBar Expanded Stacked"},
    {82, "PLANET"}, {84, "MicroPDF417"}, {85, "USPS OneCode"}, {86, "Plessey Code"}, {87, "Telepen Numeric"}, {89, "ITF-14"},
    {90, "Dutch Post KIX Code"}, {92, "Aztec Code"}, {93, "DAFT Code"}, {97, "Micro QR Code"}, {98, "HIBC Code 128"},
    {99, "HIBC Code 39"}, {102, "HIBC Data Matrix"}, {104, "HIBC QR Code"}, {106, "HIBC PDF417"}, {108, "HIBC MicroPDF417"},
    {110, "HIBC Codablock-F"}, {112, "HIBC Aztec Code"}, {128, "Aztec Runes"}, {129, "Code 32"},
    {130, "Composite Symbol + EAN linear"}, {131, "Composite Symbol + GS1-128 linear"},
    {132, "Composite Symbol + GS1 DataBar-14 linear"}, {133, "Composite Symbol + GS1 DataBar Limited"},
    {134, "Composite Symbol + GS1 DataBar Extended"}, {135, "Composite Symbol + UPC A linear"},
    {136, "Composite Symbol + UPC E linear"}, {137, "Composite Symbol + GS1 DataBar-14 Stacked"},
    {138, "Composite Symbol + GS1 DataBar-14 Stacked Omn."}, {139, "Composite Symbol + GS1 DataBar Expanded Stacked"},
    {140, "Channel Code"}, {141, "Code One"}, {142, "Grid Matrix"},
};

}

VERadizoBarcodeItem::VERadizoBarcodeItem(VERadizoDef *def, QGraphicsItem *parent)
    : VERadizoItem(Barcode, new VERadizoBarcodeData, def, parent)
{
}

QString VERadizoBarcodeItem::barcodeName(unsigned type)
{
    for (auto const &[number, name] : symbologyNames) {
        if (number == type)
            return QLatin1String(name);
    }
    return {};
}

bool VERadizoBarcodeItem::isComposite() const
{
    return barcodeData()->barcodeType >= FirstComposite && barcodeData()->barcodeType <= LastComposite;
}

bool VERadizoBarcodeItem::read(VERadizoXMLReader *reader)
{
    VERadizoBarcodeData &d = *barcodeData();
    VERadizoItem::read(reader);
    // The three words become 13, and a number such as "58" is taken as it is. Any other text gives
    // 0, since toUInt() fails.
    if (const QString type = reader->attribToString("barcodeType"); !type.isEmpty())
        d.barcodeType = QStringList {"EAN", "EAN13", "EANX"}.contains(type) ? Ean : type.toUInt();
    if (reader->isAttrib("code"))
        d.setValue(reader->attribToString("code"));
    // Read before the newer name, so that "heightRatio" wins if a report has both.
    reader->readAttrib("heightFactor", d.heightRatio);  // older name of "heightRatio"
    reader->readAttrib("heightRatio", d.heightRatio);
    reader->readAttrib("whiteSpace", d.whiteSpace);
    reader->readAttrib("borderType", d.borderType);
    reader->readAttrib("borderWidth", d.borderWidth);
    reader->readColor("foreColor", d.foreColor);
    reader->readColor("backColor", d.backColor);
    reader->readAttrib("scale", d.scale);
    reader->readAttrib("rotation", d.rotation);
    reader->readAttrib("cols", d.cols);
    reader->readAttrib("vers", d.vers);
    reader->readAttrib("secure", d.secure);
    reader->readAttrib("primary", d.primary);
    reader->readAttrib("mode", d.mode);
    reader->readAttrib("showText", d.showText);
    // Has to follow the attributes, because reading the text moves the reader past the start tag.
    d.text = reader->readElementText();
    // Comes last, since the arguments for zint depend on all the options read above.
    update_barcode();
    return true;
}

// Options that still have their default are mostly left out, and read() then finds no attribute
// for them. All attributes must be written before the text, which closes the start tag.
bool VERadizoBarcodeItem::write(VERadizoXMLWriter *writer)
{
    VERadizoBarcodeData const &d = *barcodeData();
    writer->writeStartElement(d.tagName);
    VERadizoItem::write(writer);
    writer->writeAttribute("barcodeType", QString::number(d.barcodeType));
    writer->writeAttribute("code", d.valueText());
    writer->writeIfNotZero("heightRatio", d.heightRatio);
    writer->writeIfNotZero("whiteSpace", d.whiteSpace);
    writer->writeIfNotZero("borderType", d.borderType);
    // Without a border the width has no effect in zintArguments() either, so it isn't stored.
    if (d.borderType != VERadizoBarcodeData::NoBorder)
        writer->writeInt("borderWidth", d.borderWidth);
    if (d.foreColor != Qt::black)
        writer->writeAttribute("foreColor", d.foreColor.name());
    if (d.backColor != Qt::white)
        writer->writeAttribute("backColor", d.backColor.name());
    if (d.scale != 0)
        writer->writeAttribute("scale", QString::number(d.scale, 'f', 2));
    writer->writeIfNotZero("rotation", d.rotation);
    writer->writeIfNotZero("cols", d.cols);
    writer->writeIfNotZero("vers", d.vers);
    writer->writeIfNotZero("secure", d.secure);
    writer->writeIfNotEmpty("primary", d.primary);
    writer->writeIfNotZero("mode", d.mode);
    if (!d.showText)
        writer->writeTrueFalse("showText", false);
    writer->writeCharacters(d.text);
    writer->writeEndElement();
    return true;
}

// Builds one list entry for each argument. QProcess passes them on without a shell, so spaces and
// quotes in the value need no escaping. "--direct" sends the drawing to standard output, where
// update_barcode() reads it.
QStringList VERadizoBarcodeItem::zintArguments() const
{
    VERadizoBarcodeData const &d = *barcodeData();
    QStringList arguments = {QStringLiteral("--barcode=%1").arg(d.barcodeType), "--direct", "--filetype=SVG"};
    const auto addIf = [&arguments](bool wanted, QString const &argument) {
        if (wanted)
            arguments.append(argument);
    };
    // Leaves out zeros, so that zint uses its own default: a heightRatio of 50 adds "--height=50",
    // and 0 adds nothing.
    const auto addNumber = [&addIf](QString const &pattern, int number) { addIf(number != 0, pattern.arg(number)); };
    addNumber("--height=%1", d.heightRatio);
    addNumber("--whitesp=%1", d.whiteSpace);
    addIf(d.borderType == VERadizoBarcodeData::Bind, "--bind");
    if (d.borderType == VERadizoBarcodeData::Box)
        arguments << "--box" << "--quietzones";         // scanners can't read a symbol that touches the box
    // Covers both Bind and Box, which are greater than NoBorder. A box with width 2 gives "--box
    // --quietzones --border=2".
    addIf(d.borderType > VERadizoBarcodeData::NoBorder, QStringLiteral("--border=%1").arg(d.borderWidth));
    // zint gets the colour without the leading "#": "#ff0000" becomes "ff0000".
    addIf(d.foreColor != Qt::black, QStringLiteral("--fg=%1").arg(d.foreColor.name().mid(1)));
    addIf(d.backColor != Qt::white, QStringLiteral("--bg=%1").arg(d.backColor.name().mid(1)));
    if (d.barcodeType == Maxicode) {
        arguments.append("--scale=10");
        addNumber("--rotate=%1", d.rotation);           // for other types the painter is rotated
    }
    addNumber("--cols=%1", d.cols);
    addNumber("--vers=%1", d.vers);
    addNumber("--secure=%1", d.secure);
    addIf(!d.primary.isEmpty(), QStringLiteral("--primary=%1").arg(d.primary));
    addNumber("--mode=%1", d.mode);
    // With the "--data=" prefix a value that begins with a hyphen isn't taken for an option.
    return arguments << QStringLiteral("--data=%1").arg(d.valueText());
}

// True means that a drawing was cached or that zint ran to its end, not that there is a barcode:
// svgData may then hold an error text, which render() reports.
bool VERadizoBarcodeItem::update_barcode()
{
    VERadizoBarcodeData &d = *barcodeData();
    // Reset before anything can fail, so that render() doesn't start zint again for the same value
    // at each repaint.
    m_encodingDue = false;
    d.svgData.clear();                                  // after a failure the last value's barcode must not remain
    if (isEmpty() || d.valueText().contains(QChar(0)))       // the argument would end there, and encode another value
        return false;
    const QStringList arguments = zintArguments();
    qCDebug(veradizoLog, "zint %s", qUtf8Printable(arguments.join(QLatin1Char(' '))));
    const QString folder = d.reportDef ? d.reportDef->zintPath() : QString();
    // Without a folder the system looks for zint in its search path.
    const QString program = folder.isEmpty() ? QStringLiteral("zint") : folder + QLatin1String("/zint");
    // The null character keeps different argument lists apart. Joined by spaces, the primary text
    // "a --mode=2" would give the same key as the primary text "a" with mode 2. The program's path
    // is in the key too, so another zint folder gets its own drawings.
    const QString command = (QStringList(program) + arguments).join(QChar(0));
    // One cache for all items and threads; C++ guarantees that it is constructed just once.
    static Drawings drawings;
    d.svgData = drawings.find(command);
    if (!d.svgData.isEmpty())
        return true;
    QProcess zint;
    zint.start(program, arguments);
    if (!zint.waitForStarted(zintPatienceMs)) {
        if (d.reportDef)
            d.reportDef->emitZintNotFound();
        return false;
    }
    // If zint is still running, the destructor of QProcess kills it. svgData stays empty then,
    // which the renderer shows as a general barcode error.
    if (!zint.waitForFinished(zintPatienceMs) || zint.exitStatus() == QProcess::CrashExit)
        return false;
    d.svgData = zint.readAllStandardOutput();
    // With no drawing on standard output, the message from standard error takes its place. It
    // isn't cached, so the next attempt runs zint again.
    if (d.svgData.isEmpty())
        d.svgData = zint.readAllStandardError();
    else
        drawings.keep(command, d.svgData);
    return true;
}

void VERadizoBarcodeItem::updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator)
{
    // These sources have no value to evaluate in a run, so the drawing made earlier is kept and
    // just the geometry can change.
    if (itemData()->sourceType == Static || itemData()->sourceType == File) {
        updateDynamicGeometry(evaluator);
        return;
    }
    evaluator->evaluateDynamicBarcode(this);
    VERadizoItem::updateValue(output, evaluator);
}

// Doesn't start zint yet. paint() calls render() only if there is a painter, so a value that isn't
// drawn costs no process.
bool VERadizoBarcodeItem::applyValue(VERadizoEvaluator *)
{
    barcodeData()->svgData.clear();
    m_encodingDue = true;
    return true;
}

void VERadizoBarcodeItem::render(QPainter *painter, QRectF const &rect, bool paintsError)
{
    VERadizoBarcodeData const &d = *barcodeData();
    // Must come before svgData is used: after applyValue() it is empty until this call.
    if (m_encodingDue)
        update_barcode();
    if (isEmpty())
        return;
    // A drawing begins with "<", so anything else is an error text or empty. It is reported in a
    // run, together with the value; in the editor there is no director, and the message can just
    // be painted.
    if (d.director && !d.svgData.startsWith('<'))
        d.director->expressionFailed(nameInReport(), d.valueText() + QLatin1String(", ") + QString::fromLocal8Bit(d.svgData).trimmed());
    if (d.barcodeType == Maxicode) {                    // our renderer can't draw its hexagons and rings
        QSvgRenderer drawing;
        // Keeps the proportions and starts at the top left: a drawing of 300 by 300 in a rectangle
        // of 200 by 100 becomes 100 by 100. It returns before rotatePainter(), because zint has
        // already rotated this type.
        if (d.svgData.startsWith('<') && drawing.load(d.svgData))
            drawing.render(painter, QRectF(rect.topLeft(), QSizeF(drawing.defaultSize()).scaled(rect.size(), Qt::KeepAspectRatio)));
        return;
    }
    painter->save();
    if (d.rotation != 0)
        rotatePainter(painter, rect);
    VERadizoBarcodeRenderer renderer(painter, d.svgData, rect);
    // For the value "ABC" a printed text of five characters is longer than three and loses its
    // last two, while "ABC" itself stays whole.
    if (d.barcodeType == Code93)                        // some versions of zint also print two check characters
        renderer.setTextRemover(QRegExp(QStringLiteral(".{2}$")), d.valueText().size());
    renderer.render(d.showText, paintsError);
    painter->restore();
}

// After a rotation by 90 degrees a part of the barcode is outside its rectangle. Barcodes in stored reports
// are placed accordingly: don't change this.
void VERadizoBarcodeItem::rotatePainter(QPainter *painter, QRectF const &rect) const
{
    const int degrees = barcodeData()->rotation;
    // The sine is 1 at 90 degrees, 0 at 180 and -1 at 270, so the pivot lies half a height inside
    // the top left corner, on it, or half a height outside.
    const double inset = qSin(qDegreesToRadians(double(degrees))) * rect.height() / 2;
    const QPointF pivot = rect.topLeft() + QPointF(inset, inset);
    painter->translate(pivot);
    painter->rotate(degrees);
    painter->translate(-pivot);
    // With a rectangle of 110 by 50 at the origin, the rotated barcode reaches from -25 to 25
    // across and from 0 to 110 down.
    if (degrees == 90)
        painter->translate(0, rect.height() / 2);
    else if (degrees == 180)
        painter->translate(-rect.width(), -rect.height());
    else if (degrees == 270)
        painter->translate(-2 * rect.width(), 0);
}

QImage VERadizoBarcodeItem::toImage(QSize const &size)
{
    QImage image(size, QImage::Format_RGB32);
    // A size without area gives a null image, on which no painter could begin.
    if (image.isNull())
        return image;
    image.fill(Qt::white);
    QPainter painter(&image);
    render(&painter, image.rect(), true);
    // The painter has to release the image before it is returned.
    painter.end();
    return image;
}

QPixmap VERadizoBarcodeItem::toPixmap(QSize const &size)
{
    return QPixmap::fromImage(toImage(size));
}

void VERadizoBarcodeItem::paint(VERadizoOutput *output, QPointF const &origin)
{
    const QRectF rect = itemRect(output, origin);
    if (QPainter *painter = output->itemPainter())
        render(painter, rect, false);
    // Called even without a painter, and after render(), so that a drawing encoded there is
    // already in svgData.
    output->renderItem(this, rect);
}

void VERadizoBarcodeItem::setDefaultForEditor()
{
    itemData()->setValue(QStringLiteral("503102187159"));
    resize({110, 50});
    update_barcode();
}

void VERadizoBarcodeItem::paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *)
{
    // The editor works in the item's own coordinates, so the rectangle begins at the origin.
    // Errors are painted here, unlike in a printed report.
    render(painter, QRectF(QPointF(), currentSize()), true);
    paintSelection(painter);
}
