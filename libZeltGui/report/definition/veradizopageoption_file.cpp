/*
 * Reads and writes the element "options" through one table, in which a row holds an element's name
 * and the functions that turn its text into a member and back. read() looks up the row for each
 * element it meets; write() runs through the rows in order and skips those that return no value.
 * The page size is handled outside the table's functions, since it also has attributes. A new
 * setting normally needs just a member and a row.
 */
#include "report/files/veradizoutils.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "veradizopageoption.h"
#include <functional>
#include <optional>

// One row of the table. The static functions build rows for common kinds of members; they capture
// a pointer to the member, not an object, so the same row serves every VERadizoPageOption.
struct VERadizoPageOption::Element {
    using Option = VERadizoPageOption;
    using Written = std::optional<QString>;             // no value: the element isn't written
    // WhenSet and WhenNotSet keep a value out of the file if a new object has it anyway. Choose
    // the one that fits the member's default.
    enum Presence { Always, WhenSet, WhenNotSet };

    char const *name;
    // Empty for "pagesize". Calling an empty std::function throws, so read() must treat that
    // element before it gets here.
    std::function<void(Option &, QString const &)> read;
    std::function<Written(Option const &)> write;

    // With a presence other than Always, an empty text is left out.
    static Element text(char const *name, QString Option::*field, Presence presence = Always)
    {
        return {name, [=](Option &o, QString const &text) { o.*field = text; },
                [=](Option const &o) { return presence == Always || !(o.*field).isEmpty() ? Written(o.*field) : Written(); }};
    }
    // QString::number() writes six significant digits with a decimal point in any locale:
    // 12.3456789 is stored as 12.3457.
    static Element real(char const *name, double Option::*field)
    {
        return {name, [=](Option &o, QString const &text) { o.*field = VERadizoXMLReader::toReal(text); },
                [=](Option const &o) { return QString::number(o.*field); }};
    }
    // A text that isn't a whole number is read as 0.
    static Element integer(char const *name, int Option::*field)
    {
        return {name, [=](Option &o, QString const &text) { o.*field = text.toInt(); },
                [=](Option const &o) { return QString::number(o.*field); }};
    }
    // "true" is recognised in upper or lower case; every other text is read as false.
    static Element flag(char const *name, bool Option::*field, Presence presence = WhenSet)
    {
        return {name, [=](Option &o, QString const &text) { o.*field = text.toLower() == QLatin1String("true"); },
                [=](Option const &o) {
                    // With WhenNotSet the right-hand side is false, so the element is written only
                    // for a false member: "dataTrimming" appears as "false" or not at all.
                    const bool written = presence == Always || o.*field == (presence == WhenSet);
                    return written ? Written(o.*field ? "true" : "false") : Written();
                }};
    }
    // Every text except `first` is read as the second value.
    template <typename Enum>
    static Element choice(char const *name, Enum Option::*field, char const *first, char const *second)
    {
        // The comparison gives 0 or 1, which is cast to the enumeration. It therefore suits only
        // enumerations whose two values are 0 and 1: "landscape" differs from "portrait" and
        // becomes 1, Landscape.
        return {name, [=](Option &o, QString const &text) { o.*field = Enum(text != QLatin1String(first)); },
                [=](Option const &o) { return QString(o.*field == 0 ? first : second); }};
    }
};

// Turns "1,3" into the list 1, 3. A part that isn't a number becomes 0.
static QList<int> sectionTypesOfContents(QString const &text)
{
    QList<int> types;
    for (QString const &part : text.split(QLatin1Char(',')))
        types.append(part.toInt());
    return types;
}

// In the order in which they are written. read() and write() handle the attributes of "pagesize"; read() also
// adjusts the page size after "orientation".
QVector<VERadizoPageOption::Element> const &VERadizoPageOption::elements()
{
    using O = VERadizoPageOption;
    using E = Element;
    using Text = QString const &;
    // Built at the first call and shared from then on. Keep "orientation" before "pagesize": the
    // size is stored as printed, and an orientation read after it would swap a custom landscape
    // size.
    static const QVector<Element> rows = {
        E::text("encoding", &O::m_encoding),
        {"language", &O::setLanguages, &O::languages},
        E::choice("langrole", &O::m_languageRole, "0", "1"),
        E::choice("orientation", &O::m_orientation, "portrait", "landscape"),
        {"pagesize", nullptr, [](O const &o) { return paperSizeToName(o.m_paperSize); }},
        E::real("topmargin", &O::m_topMargin),
        E::real("bottommargin", &O::m_bottomMargin),
        E::real("leftmargin", &O::m_leftMargin),
        E::real("rightmargin", &O::m_rightMargin),
        {"backcolor", [](O &o, Text text) { o.m_backColor.setNamedColor(text); }, [](O const &o) { return o.m_backColor.name(); }},
        E::integer("columns", &O::m_columnCount),
        E::real("columnspace", &O::m_columnSpacing),
        E::real("zoneSpacing", &O::m_zoneSpacing),
        E::flag("zoneBreak", &O::m_zonesAreBreakable, E::Always),
        E::flag("varErrorAlert", &O::m_variableErrorAlert, E::Always),
        {"fontname", &O::setDefaultFontFamily, [](O const &o) { return o.m_defaultFont.family(); }},
        {"fontsize", [](O &o, Text text) { o.setDefaultFontSize(text.toInt()); },
         [](O const &o) { return QString::number(o.m_defaultFont.pointSize()); }},
        {"fontstyle", &O::setDefaultFontStyle, &O::defaultFontStyle},
        E::text("customdata", &O::m_customData, E::WhenSet),
        E::text("htmlBodyStyle", &O::m_htmlBodyStyle, E::WhenSet),
        {"htmlOpt", &O::setHtmlBodyStyle, [](O const &) { return E::Written(); }},      // older name of "htmlBodyStyle"
        E::text("htmlHead", &O::m_htmlHead, E::WhenSet),
        E::flag("doublePass", &O::m_doublePassMode),
        E::flag("subReportOnNewPage", &O::m_subReportOnNewPage),
        E::flag("dataTrimming", &O::m_dataTrimming, E::WhenNotSet),
        E::flag("updateOnlyCurrentDataSourceVariables", &O::m_updateOnlyCurrentDataSourceVariables),
        E::flag("tocGen", &O::m_tableOfContentsGeneration),
        E::flag("tocReset", &O::m_tableOfContentsReset),
        E::text("tocFile", &O::m_tableOfContentsFileName, E::WhenSet),
        {"tocSectionTypes", [](O &o, Text text) { o.m_tableOfContentsSectionTypes = sectionTypesOfContents(text); },
         [](O const &o) {
             QList<int> const &types = o.m_tableOfContentsSectionTypes;
             // An empty text would come back as a list with one 0, since split() returns one empty
             // part for it. No element stands for the empty list.
             return types.isEmpty() ? E::Written() : VERadizoUtils::intListToString(types);
         }},
        E::integer("labelColumnCount", &O::m_labelColumnCount),
        E::integer("labelRowCount", &O::m_labelRowCount),
        E::real("labelHGap", &O::m_labelHorizontalGap),
        E::real("labelVGap", &O::m_labelVerticalGap),
        {"labelWidth", [](O &o, Text text) { o.m_labelSize.setWidth(VERadizoXMLReader::toReal(text)); },
         [](O const &o) { return QString::number(o.m_labelSize.width()); }},
        {"labelHeight", [](O &o, Text text) { o.m_labelSize.setHeight(VERadizoXMLReader::toReal(text)); },
         [](O const &o) { return QString::number(o.m_labelSize.height()); }},
        E::choice("labelDirection", &O::m_labelDirection, "horizontal", "vertical"),
        E::flag("endless", &O::m_endless),
    };
    return rows;
}

bool VERadizoPageOption::read(VERadizoXMLReader *reader)
{
    m_doublePassMode = false;
    while (reader->readNextStartElement()) {
        const QString name = reader->name().toString();
        // Names are compared with regard to case, and the first matching row is used.
        const auto element = std::find_if(elements().begin(), elements().end(), [&](Element const &e) { return name == e.name; });
        if (element == elements().end()) {
            reader->readUnknownElement();
        } else if (name == QLatin1String("pagesize")) {
            // The attributes must be read first, because readElementText() moves the reader on to
            // the end of the element.
            const QSizeF size = reader->readSize();
            // A known paper name outweighs the stored size; the size counts for custom and unknown
            // names.
            setPaperSize(reader->readElementText(), size);
        } else {
            element->read(*this, reader->readElementText());
        }
        // The table row only stores the orientation. This brings the page size into line even if
        // no "pagesize" follows.
        if (name == QLatin1String("orientation"))
            adjustPageSize();
    }
    // The loop ends at the end tag of "options" or at an error. Only in the first case is the
    // current token an end element.
    return !reader->isEndElement();
}

bool VERadizoPageOption::write(VERadizoXMLWriter *writer) const
{
    writer->writeStartElement("options");
    for (Element const &element : elements()) {
        // No value means that the element is skipped, whereas an empty text still writes an empty
        // element.
        const Element::Written text = element.write(*this);
        if (!text)
            continue;
        writer->writeStartElement(element.name);
        // Attributes have to follow the start tag directly, before any text is written.
        if (qstrcmp(element.name, "pagesize") == 0)
            writer->writeSize(m_pageSize);
        writer->writeCharacters(*text);
        writer->writeEndElement();
    }
    writer->writeEndElement();
    return true;
}
