/*
 * Turns a report document into calls that fill a definition. read() chooses the input, checks the
 * root element and hands over to readReport(), which finds the virtual function for each child
 * element in a table. Sections take their attributes through readSection() and their items through
 * readItems(), which creates, reads and then adds one item after another. The attribute helpers
 * look at the element on which the reader stands, so they have to be called before the reader
 * moves on to a child or to the text of the element.
 */
#include "veradizoxmlreader.h"
#include "report/definition/veradizopageoption.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizowords.h"
#include "report/items/veradizofielditem.h"
#include "veradizofilewords.h"
#include <QPen>
#include <cmath>

namespace {

struct ReportChild {
    char const *name;
    // A pointer to a virtual member, so a call through it reaches the override of a derived class.
    // Its type also selects the overload: of the two readParameters() functions the table gets the
    // one without arguments.
    void (VERadizoXMLReader::*read)();
};

const ReportChild reportChildren[] = {
    {"options", &VERadizoXMLReader::readOptions},
    {"datasources", &VERadizoXMLReader::readDataSources},
    {"parameters", &VERadizoXMLReader::readParameters},
    {"variables", &VERadizoXMLReader::readVariables},
    {"scripts", &VERadizoXMLReader::readScripts},
    {"pageheader", &VERadizoXMLReader::readPageHeader},
    {"pagefooter", &VERadizoXMLReader::readPageFooter},
    {"reportheader", &VERadizoXMLReader::readReportHeader},
    {"reportfooter", &VERadizoXMLReader::readReportFooter},
    {"details", &VERadizoXMLReader::readDetails},
    {"htmltext", &VERadizoXMLReader::readHtmlText},
    {"page", &VERadizoXMLReader::readPage},
};

}

// Conversions ignore their success flag, so text that isn't a number gives 0: type "int" with "12"
// gives 12, with "abc" 0. A type name not listed here leaves the value as text.
QVariant VERadizoXMLReader::typedParameter(QString const &type, QString const &text)
{
    if (type == QLatin1String("int"))
        return text.toInt();
    if (type == QLatin1String("bool"))
        return text == QLatin1String("1") || text == QLatin1String("true");
    if (type == QLatin1String("float"))
        return text.toFloat();
    if (type == QLatin1String("double") || type == QLatin1String("numeric"))
        return text.toDouble();
    // QVariant has no constructor for long, and a plain return would be ambiguous.
    if (type == QLatin1String("long"))
        return QVariant::fromValue(text.toLong());
    if (type == QLatin1String("longlong"))
        return text.toLongLong();
    return text;                                        // dates too: they are converted when they are used
}

bool VERadizoXMLReader::read(QIODevice *device, QString const &text)
{
    // The device wins if both are given. The test is for null, not for empty: an empty text still
    // goes to the parser, while a call without input returns false and sets no error.
    if (device)
        setDevice(device);
    else if (!text.isNull())
        addData(text);
    else
        return false;
    const QLatin1String root(VERadizoTypes::engineName);
    // Goes on after readReport() up to the end of the document, so broken XML behind the root
    // element is noticed too. raiseError() ends the loop through hasError().
    while (!atEnd() && !hasError()) {
        if (readNext() != StartElement)
            continue;
        // A missing version is an empty text, which is lower than "2.0", so such a document is
        // refused as well.
        if (name() == root && attribToString("version") >= QLatin1String("2.0"))      // compares texts: "10.0" would be lower
            readReport();
        else
            raiseError(tr("Uncompatible %1 file version.").arg(root));
    }
    return !hasError();
}

void VERadizoXMLReader::readReport()
{
    // Name and type are attributes of the root element, so they are taken before the loop moves on
    // to the first child.
    if (m_pageOption) {
        m_pageOption->setReportName(attribToString("name"));
        m_pageOption->setReportType(attribToString("type"));
    }
    // Relies on each child being consumed up to its end tag. If a function returned without doing
    // so, the next call would go down into the child, or meet its end tag and end the loop too
    // early.
    while (readNextStartElement()) {
        const auto child = std::find_if(std::begin(reportChildren), std::end(reportChildren),
                                        [this](ReportChild const &c) { return name() == QLatin1String(c.name); });
        if (child != std::end(reportChildren))
            (this->*child->read)();
        else
            readUnknownElement();
    }
}

void VERadizoXMLReader::readOptions()
{
    if (m_pageOption)
        m_pageOption->read(this);
    else
        readUnknownElement();
}

void VERadizoXMLReader::readItems(VERadizoSection *section)
{
    while (readNextStartElement()) {
        // The tag name selects the type of the item. A null result means that the name isn't
        // known, and the element is skipped with its children.
        VERadizoItem *item = VERadizoItem::create(name().toString(), m_reportDef);
        if (!item) {
            readUnknownElement();
            continue;
        }
        // Runs before item->read(), while the reader still stands on the start tag and the
        // attributes of the field can be queried.
        if (item->objectType() == VERadizoItem::Field)
            readField(static_cast<VERadizoFieldItem *>(item));
        beforeReadItem(item);
        item->read(this);
        afterReadItem(item);
        // The section gets the item only after it has been read, so an override of addItem() can
        // rely on its attributes.
        addItem(item, section);
        afterAddItem(item);
    }
}

void VERadizoXMLReader::addItem(VERadizoItem *item, VERadizoSection *section)
{
    section->addItemForEditor(item, true);
    section->addItemForEngine(item);
}

void VERadizoXMLReader::readSection(VERadizoSection *section)
{
    using S = VERadizoSection;
    section->tagName = name().toString();
    readAttrib("id", section->id);
    // Unlike the attributes read with readAttrib(), an absent height doesn't keep the old value
    // but sets 0.
    section->height = attribToReal("height");
    readAttrib("printWhen", section->printWhen);
    readAttrib("autoHeight", section->autoHeight);
    readAttrib("hideIfBlank", section->hideIfBlank);
    // The current role is passed as the fallback for a missing or unknown word.
    section->breakRole = S::BreakRole(wordToIndex(VERadizoFileWords::breakRoles, attribToString("breakRole"), section->breakRole));
    readAttrib("orphanedTolerance", section->orphanedTolerance);
    // A tolerance wins over the word in breakRole, so this has to follow both: with
    // orphanedTolerance="20" the role is OrphanedTolerance, whatever breakRole says.
    if (section->orphanedTolerance > 0)
        section->breakRole = S::OrphanedTolerance;
    readAttrib("startsOnNewPage", section->startsOnNewPage);
    readAttrib("anchorToPageFooter", section->anchorToPageFooter);
    readAttrib("notAlone", section->notAlone);
    readAttrib("htmlOpt", section->htmlOpt);
    readAttrib("descriptor", section->descriptor);
    section->altBackRowMode
        = S::AltBackRowMode(wordToIndex(VERadizoFileWords::alternateRows, attribToString("altBackRowMode"), section->altBackRowMode));
    // Needs the check, because attribToBool() gives false for an absent attribute and would switch
    // the default colour off.
    if (isAttrib("useDefaultAltBackRowColor"))
        section->setUseDefaultAlternateRowColor(attribToBool("useDefaultAltBackRowColor"));
    readColor("altBackRowColor", section->altBackRowColor);
}

// When it returns true, the reader stands on the start tag of the child, and the caller has to
// consume that child before the next call. False means the end of the parent or an error.
bool VERadizoXMLReader::nextChild(char const *name)
{
    while (readNextStartElement()) {
        if (this->name() == QLatin1String(name))
            return true;
        readUnknownElement();
    }
    return false;
}

void VERadizoXMLReader::readParameters(QHash<QString, QVariant> &parameters)
{
    while (readNextStartElement()) {
        if (isParameterElement())
            readParameter(parameters);
        else
            readUnknownElement();
    }
}

void VERadizoXMLReader::readParameter(QHash<QString, QVariant> &parameters)
{
    // readElementText() moves the reader to the end tag, so id and type are fetched in statements
    // of their own before it.
    const QString id = attribToString("id");
    const QString type = attribToString("type");
    // A later parameter with the same id replaces the earlier one. A child element inside the text
    // raises an error.
    parameters.insert(id, typedParameter(type, readElementText()));
}

bool VERadizoXMLReader::attribToBool(QString const &name) const
{
    const QStringRef value = attrib(name);
    // The comparison is case-sensitive: "True" gives false.
    return value == QLatin1String("true") || value == QLatin1String("1");
}

char VERadizoXMLReader::attribToLatin1(QString const &name) const
{
    // isAttrib() is false for an empty value too, so at(0) always has a character. One outside
    // Latin-1 gives NUL.
    return isAttrib(name) ? attrib(name).at(0).toLatin1() : '\0';
}

double VERadizoXMLReader::toReal(QString const &text)
{
    const double value = text.toDouble();
    return std::isfinite(value) ? value : 0;
}

void VERadizoXMLReader::readAttrib(QString const &name, QString &value) const
{
    // An empty value counts as absent, so a document can't clear a text that is already set.
    if (isAttrib(name))
        value = attribToString(name);
}

void VERadizoXMLReader::readAttrib(QString const &name, bool &value) const
{
    if (isAttrib(name))
        value = attribToBool(name);
}

void VERadizoXMLReader::readAttrib(QString const &name, int &value) const
{
    if (isAttrib(name))
        value = attribToInt(name);
}

void VERadizoXMLReader::readAttrib(QString const &name, double &value) const
{
    if (isAttrib(name))
        value = attribToReal(name);
}

void VERadizoXMLReader::readColor(QString const &name, QColor &color) const
{
    if (isAttrib(name))
        color.setNamedColor(attrib(name));
}

void VERadizoXMLReader::readFont(QFont &font)
{
    if (isAttrib("fontName"))
        font.setFamily(attribToString("fontName"));
    else
        setDefaultFont(font);
    // QFont refuses sizes that aren't positive, so the size that the font already has stays.
    if (const double size = attribToReal("fontSize"); size > 0)
        font.setPointSizeF(size);
    // An unknown word selects entry 1 of the weights.
    if (isAttrib("fontWeight"))
        font.setWeight(VERadizoFileWords::fontWeights[wordToIndex(VERadizoFileWords::fontWeightNames, attribToString("fontWeight"), 1)]);
    if (isAttrib("fontItalic"))
        font.setItalic(attribToBool("fontItalic"));
    if (isAttrib("fontUnderline"))
        font.setUnderline(attribToBool("fontUnderline"));
    if (isAttrib("fontStrikeOut"))
        font.setStrikeOut(attribToBool("fontStrikeOut"));
    if (isAttrib("letterSpacing"))
        font.setLetterSpacing(QFont::AbsoluteSpacing, attribToReal("letterSpacing"));
    // An absent attribute reads as 0, which is a valid capitalization, so isAttrib() has to tell
    // the two apart. The range check keeps other numbers out of the enum.
    if (const int capital = attribToInt("capital"); isAttrib("capital") && capital >= 0 && capital <= QFont::Capitalize)
        font.setCapitalization(QFont::Capitalization(capital));
}

void VERadizoXMLReader::readPen(QPen &pen) const
{
    if (isAttrib("lineColor"))
        pen.setColor(QColor(attribToString("lineColor")));
    const QString style = attribToString("lineStyle");
    // Both words mean no line. An empty style keeps that of the pen, and for other words the index
    // is used as the Qt::PenStyle, so penStyles has to follow the order of that enum.
    if (style == QLatin1String("no") || style == QLatin1String("none"))
        pen.setStyle(Qt::NoPen);
    else if (!style.isEmpty())
        pen.setStyle(Qt::PenStyle(wordToIndex(VERadizoFileWords::penStyles, style, Qt::SolidLine)));
}

void VERadizoXMLReader::readBrush(QBrush &brush) const
{
    if (isAttrib("fillStyle"))
        brush.setStyle(Qt::BrushStyle(wordToIndex(VERadizoFileWords::brushStyles, attribToString("fillStyle"), Qt::NoBrush)));
    if (isAttrib("fillColor"))
        brush.setColor(QColor(attribToString("fillColor")));
}

Qt::Alignment VERadizoXMLReader::readAlignment() const
{
    // The words stand in the order of Qt's flags, where each is twice the one before, so an index
    // becomes a flag by a shift. "center" and "bottom" give 1 << 2 = 4 and 0x20 << 1 = 0x40,
    // together 0x44.
    static char const *const horizontal[] = {"left", "right", "center"};
    static char const *const vertical[] = {"top", "bottom", "center"};
    int alignment = Qt::AlignLeft;
    readAttrib("alignment", alignment);
    // Replaces the number from "alignment" as a whole; without a known word that number stays.
    if (const int index = wordToIndex(horizontal, attribToString("alignmentH"), -1); index >= 0)
        alignment = Qt::AlignLeft << index;
    if (const int index = wordToIndex(vertical, attribToString("alignmentV"), -1); index >= 0)
        alignment |= Qt::AlignTop << index;
    return Qt::Alignment(QFlag(alignment));
}
