/*
 * Holds what the report items have in common: reading and writing their attributes, evaluating
 * their position and size for each record, and converting millimetres to the output's pixels.
 * updateValue() stores the evaluated lengths beside the fixed ones, which stay unchanged.
 * realMetricSize() and itemRect() combine them with the size that an item may have calculated, so
 * updateValue() has to run before the item is painted. Derived classes extend read() and write()
 * by their own attributes and the element's content.
 */
#include "veradizoitem.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizouserfunction.h"
#include "report/definition/veradizowords.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/run/veradizooutput.h"

// The position of a word is the value of its source type, so the list must keep the order of the
// enumeration.
static char const *const itemSourceWords[] = {"static", "datasource", "file", "filefromds", "param", "url", "urlfromds", "internal",
                                              "var", "sysvar", "exp", "tpl"};

VERadizoItem::VERadizoItem(ObjectType type, VERadizoItemData *data, VERadizoDef *def, QGraphicsItem *parent)
    : QGraphicsItem(parent), m_data(data)
{
    data->objectType = type;
    data->tagName = tagNameOf(type);
    data->reportDef = def;
    setAcceptHoverEvents(true);
    // Without ItemSendsGeometryChanges, Qt wouldn't tell itemChange() when the item is moved.
    setFlags(ItemIsMovable | ItemIsSelectable | ItemSendsGeometryChanges);
}

VERadizoItem::~VERadizoItem() = default;

void VERadizoItem::setReportDef(VERadizoDef *def)
{
    m_data->reportDef = def;
}

QString VERadizoItem::text() const
{
    return m_data->text;
}

void VERadizoItem::setText(QString const &text, QString const &)
{
    m_data->text = text;
}

QString VERadizoItem::nameInReport() const
{
    constexpr int mostOfText = 60;
    // Uses the description, else the text on one line and cut to 60 characters, else the tag name.
    // If the item is in a section, its caption comes first, as in "caption, name".
    QString name = m_data->description.isEmpty() ? text().simplified().left(mostOfText) : m_data->description;
    if (name.isEmpty())
        name = m_data->tagName;
    return m_data->section ? m_data->section->caption() + QLatin1String(", ") + name : name;
}

QHash<QString, QVariant> const &VERadizoItem::parameters() const
{
    return m_data->parameters;
}

QHash<QString, QVariant> &VERadizoItem::parametersRef()
{
    return m_data->parameters;
}

bool VERadizoItem::read(VERadizoXMLReader *reader)
{
    VERadizoItemData &d = *m_data;
    // Without the attribute the item keeps its present id.
    if (reader->isAttrib("id"))
        d.setID(reader->attribToString("id"));
    reader->readAttrib("typeId", d.typeId);
    if (reader->isAttrib("zValue"))
        setZValue(reader->attribToInt("zValue"));
    reader->readAttrib("printWhen", d.printWhen);
    reader->readAttrib("htmlOptions", d.htmlOptions);
    reader->readAttrib("dynPosX", d.dynPosX);
    reader->readAttrib("dynPosY", d.dynPosY);
    reader->readAttrib("dynWidth", d.dynWidth);
    reader->readAttrib("dynHeight", d.dynHeight);
    reader->readAttrib("dynOffset", d.dynOffset);
    // These flags let updateDynamicGeometry() and the size calculations skip items without
    // expressions.
    d.hasDynamicPos = !d.dynPosX.isEmpty() || !d.dynPosY.isEmpty();
    d.hasDynamicSize = !d.dynWidth.isEmpty() || !d.dynHeight.isEmpty();
    // Has to be known before a derived class reads the element's content, as its meaning depends
    // on the source type.
    readSourceType(reader->attribToString("resource"));
    reader->readAttrib("description", d.description);
    reader->readAttrib("template", d.isTemplate);
    reader->readAttrib("autoHeight", d.autoHeight);
    reader->readAttrib("zoneID", d.zoneID);
    reader->readAttrib("canBreak", d.canBreak);
    reader->readAttrib("pinToLeft", d.pinToLeft);
    reader->readAttrib("pinToRight", d.pinToRight);
    reader->readAttrib("funcID", d.funcID);
    if (hasSizeAndPosition()) {
        d.metricPos = reader->readPos();
        d.metricSize = reader->readSize();
    }
    return true;
}

// In older files three of the words begin with a "t" if the item is a template, and "internal" is "custom".
void VERadizoItem::readSourceType(QString const &word)
{
    int type = word == QLatin1String("custom") ? Internal : wordToIndex(itemSourceWords, word, -1);
    // "tdatasource" becomes "datasource" and counts as an older template. The present word "tpl"
    // also begins with a "t", but "pl" isn't in the list. The range below admits only the three
    // types that had such a word.
    const int ofTemplate = word.startsWith(QLatin1Char('t')) ? wordToIndex(itemSourceWords, word.mid(1), -1) : -1;
    const bool olderTemplate = ofTemplate >= DataSource && ofTemplate <= FileFromDataSource;
    if (olderTemplate)
        type = ofTemplate;
    // An unknown or missing word keeps the present type. write() relies on this when it leaves out
    // the word for static items.
    if (type >= 0)
        m_data->sourceType = SourceType(type);
    if (olderTemplate || type == Template)
        m_data->isTemplate = true;
}

bool VERadizoItem::write(VERadizoXMLWriter *writer)
{
    VERadizoItemData &d = *m_data;
    // Changes the item as well as the file: afterwards it has this id too.
    if (d.id().isEmpty() || d.id() == QLatin1String("0"))
        d.setID(QStringLiteral("%"));
    writer->writeAttribute("id", d.id());
    // A negative type id counts as 0 and isn't written.
    writer->writeIfNotZero("typeId", qMax(0, d.typeId));
    writer->writeReal("zValue", zValue());
    if (hasSizeAndPosition()) {
        writer->writePos(d.metricPos);
        writer->writeSize(d.metricSize);
    }
    writer->writeIfNotEmpty("description", d.description);
    writer->writeIfNotEmpty("printWhen", d.printWhen);
    writer->writeIfNotZero("zoneID", d.zoneID);
    writer->writeIfNotEmpty("htmlOptions", d.htmlOptions);
    writer->writeIfNotEmpty("dynPosX", d.dynPosX);
    writer->writeIfNotEmpty("dynPosY", d.dynPosY);
    writer->writeIfNotEmpty("dynWidth", d.dynWidth);
    writer->writeIfNotEmpty("dynHeight", d.dynHeight);
    writer->writeIfSet("dynOffset", d.dynOffset);
    if (d.sourceType != Static)
        writer->writeAttribute("resource", indexToWord(itemSourceWords, d.sourceType, itemSourceWords[Static]));
    // The source type of a field already says that it is a template.
    writer->writeIfSet("template", d.isTemplate && (d.sourceType != Template || d.objectType != Field));
    writer->writeIfSet("autoHeight", d.autoHeight);
    writer->writeIfSet("canBreak", d.canBreak);
    writer->writeIfSet("pinToLeft", d.pinToLeft);
    writer->writeIfSet("pinToRight", d.pinToRight);
    writer->writeIfNotEmpty("funcID", d.funcID);
    return true;
}

bool VERadizoItem::isDynamic() const
{
    const SourceType type = m_data->sourceType;
    // Other types, such as File, count as fixed here. Derived classes can add their own
    // conditions, as the graph item does for its parameters.
    return m_data->isTemplate || type == DataSource || type == FileFromDataSource || type == Parameter || type == UrlFromDataSource;
}

void VERadizoItem::updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator)
{
    // Comes first, so that the user function finds the position and size of this record.
    updateDynamicGeometry(evaluator);
    if (m_data->funcID.isEmpty() || !reportDef())
        return;
    if (VERadizoUserFunction *function = reportDef()->userFunction(m_data->funcID))
        function->updateValue(this, output, evaluator);
}

void VERadizoItem::updateDynamicGeometry(VERadizoEvaluator *evaluator)
{
    VERadizoItemData &d = *m_data;
    const auto length = [&](QString const &expression, double otherwise) {
        QString result;
        // If the expression is empty, fails or gives no text, the second argument is used.
        return evaluateProperty(evaluator, expression, result) ? VERadizoXMLReader::toReal(result) : otherwise;
    };
    if (d.hasDynamicPos) {
        // An offset that can't be evaluated is 0 and moves nothing; an absolute position falls
        // back to the item's own. An axis without an expression gives 0 in both cases. For an item
        // at (10, 20) with only dynPosX, a result of 35 gives (35, 0), and a failure gives (10,
        // 0).
        const QPointF own = d.dynOffset ? QPointF() : d.metricPos;
        d.dynamicPos = QPointF(length(d.dynPosX, d.dynPosX.isEmpty() ? 0 : own.x()), length(d.dynPosY, d.dynPosY.isEmpty() ? 0 : own.y()));
    }
    if (d.hasDynamicSize) {
        // 0 stands for no result: withDynamicSize() then keeps the other size, or adds nothing to
        // it.
        d.dynamicSize = QSizeF(length(d.dynWidth, 0), length(d.dynHeight, 0));
        d.sizeAdjusted = false;                         // another width changes the line breaks
    }
}

bool VERadizoItem::evaluateProperty(VERadizoEvaluator *evaluator, QString const &expression, QString &result)
{
    const VERadizoExpansion expansion = evaluator->expanded(expression);
    // Set even if the function returns false, so callers must check that before they use the text.
    result = expansion.text;
    return expansion.succeeded() && !result.isEmpty();
}

QSizeF VERadizoItem::realMetricSize() const
{
    VERadizoItemData const &d = *m_data;
    QSizeF size = d.metricSize;
    // Width and height are decided separately: a calculated value of 0 or less is ignored and the
    // fixed one used.
    if (d.autoHeight || d.pinToLeft || d.pinToRight) {                  // if the item has calculated its size
        size.setWidth(d.adjustedMetricSize.width() > 0 ? d.adjustedMetricSize.width() : size.width());
        size.setHeight(d.adjustedMetricSize.height() > 0 ? d.adjustedMetricSize.height() : size.height());
    }
    // The dynamic size comes last and so takes precedence over the calculated one.
    return withDynamicSize(size);
}

QSizeF VERadizoItem::withDynamicSize(QSizeF const &size) const
{
    VERadizoItemData const &d = *m_data;
    if (!d.hasDynamicSize)
        return size;
    // With a size of 80 x 25 and a dynamic size of 50 x 0, an offset gives 130 x 25 and an
    // absolute size gives 50 x 25. A negative offset makes the item smaller.
    if (d.dynOffset)
        return size + d.dynamicSize;
    return {d.dynamicSize.width() > 0 ? d.dynamicSize.width() : size.width(),
            d.dynamicSize.height() > 0 ? d.dynamicSize.height() : size.height()};
}

QRectF VERadizoItem::itemRect(VERadizoOutput *output, QPointF const &origin)
{
    VERadizoItemData const &d = *m_data;
    const VERadizoScale *scale = output->scale();
    QPointF position = d.metricPos;
    // For an item at 10 mm, a dynamic position of 5 means 15 mm as an offset and 5 mm otherwise.
    if (d.hasDynamicPos)
        position = d.dynOffset ? d.metricPos + d.dynamicPos : d.dynamicPos;
    QRectF rect(scale->mmToPoint(origin + position), scale->mmToSize(realMetricSize()));
    // A negative offset can use up the whole size: 40 mm with an offset of -50 gives -10, and the
    // fixed 40 mm are used again.
    if (rect.width() <= 0)
        rect.setWidth(scale->mmToRealPixel(d.metricSize.width()));
    if (rect.height() <= 0)
        rect.setHeight(scale->mmToRealPixel(d.metricSize.height()));
    // The pins move one edge each and leave the opposite one in place, so they must follow the
    // size corrections. An item with both pins reaches from the origin to the right margin.
    if (d.pinToLeft && d.reportDef)
        rect.setLeft(scale->mmToRealPixel(origin.x()));
    if (d.pinToRight && d.reportDef)
        rect.setRight(rightMarginPixel(output));
    return rect;
}

double VERadizoItem::rightMarginPixel(VERadizoOutput *output) const
{
    const VERadizoPageOption *page = reportDef()->option();
    // A position measured from the left edge of the page: 210 mm with a margin of 10 mm gives 200
    // mm. The report definition must be set, so callers check it first.
    return output->scale()->mmToRealPixel(page->pageWidthMM() - page->rightMarginMM());
}

double VERadizoItem::pixelsToRightMargin(VERadizoOutput *output) const
{
    // A distance, whereas rightMarginPixel() gives a position. It starts from the item's fixed
    // position, even if there is a dynamic one.
    return output->scale()->mmToRealPixel(reportDef()->option()->purePageSize().width() - m_data->metricPos.x());
}

void VERadizoItem::adjustFont(QFont &font, VERadizoOutput *output)
{
    // Without an output the font stays as it is.
    if (output)
        output->adjustFont(font);
}

QSizeF VERadizoItem::sectionMetricSize() const
{
    return m_data->sectionMetricSize;
}

QSizeF VERadizoItem::zoneMetricSize() const
{
    return m_data->zoneMetricSize;
}

void VERadizoItem::enableOffsetPosition()
{
    // Must be paired with disableOffsetPosition(), and the offset must stay the same in between.
    // With an offset of (10, 5), (30, 40) becomes (20, 35) and then (30, 40) again; a second call
    // in a row would subtract the offset twice.
    m_data->metricPos -= m_data->offset;
}

void VERadizoItem::disableOffsetPosition()
{
    m_data->metricPos += m_data->offset;
}

void VERadizoItem::setPaintRect(QRectF const &rect)
{
    m_data->paintRect = rect;
}

QRectF VERadizoItem::paintRect() const
{
    return m_data->paintRect;
}

bool VERadizoItem::isAbleToBreak() const
{
    return m_data->canBreak;
}

void VERadizoItem::setAbleToBreak(bool on)
{
    m_data->canBreak = on;
}

bool VERadizoItem::pinToLeft() const
{
    return m_data->pinToLeft;
}

void VERadizoItem::setPinToLeft(bool on)
{
    // A pin does more than move the edge in itemRect(): it also makes realMetricSize() use a
    // calculated size when autoHeight is off.
    m_data->pinToLeft = on;
}

bool VERadizoItem::pinToRight() const
{
    return m_data->pinToRight;
}

void VERadizoItem::setPinToRight(bool on)
{
    // Needs a report definition to take effect, because the margin comes from its page options.
    m_data->pinToRight = on;
}
