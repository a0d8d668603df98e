/*
 * Fills a report definition from the elements of an XML document. Each plural method walks over
 * the children with one tag and hands each to its singular method, which reads the attributes
 * first and the text or child elements afterwards, because moving on in the stream loses the
 * attributes. Data sources must be read before the details, which look theirs up by id. Bands
 * share readBand(), while details and groups choose between their child elements by name. The
 * definition receives the results and also supplies objects that it already holds.
 */
#include "veradizoxmldefreader.h"
#include "report/data/veradizotextdatasource.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizovariable.h"
#include "report/definition/veradizowords.h"
#include "report/items/veradizoitem.h"
#include "veradizofilewords.h"
#include <memory>

VERadizoXMLDefReader::VERadizoXMLDefReader(VERadizoDef *def)
{
    setReportDef(def);
    // The definition must be set first, since init() uses it. The qualified name shows that a
    // constructor runs this class's version, not an override in a derived class.
    VERadizoXMLDefReader::init();
}

void VERadizoXMLDefReader::init()
{
    setPageOption(m_reportDef->option());
}

void VERadizoXMLDefReader::setDefaultFont(QFont &font)
{
    font = m_pageOption->defaultFont();
}

void VERadizoXMLDefReader::readDataSources()
{
    while (nextChild("datasource"))
        readDataSource();
    // Parents are linked only after the whole list has been read, because a child may come before
    // its parent in the document.
    organizeDataSources();
}

void VERadizoXMLDefReader::readDataSource()
{
    const QString id = attribToString("id");
    // A source that the application controls keeps its own settings, and the document can only
    // switch it on or off. Reading the text moves past the element, so that the loop finds the
    // next one.
    if (VERadizoDataSource *given = m_reportDef->dataSource(id); given && given->isUseApiOnly()) {
        given->setEnabled(attribToBool("enabled"));
        readElementText();
        return;
    }
    // -1 marks a word that isn't in the list. An unknown type is an error for the document, not a
    // source to skip.
    const int type = wordToIndex(VERadizoFileWords::dataSourceTypes, attribToString("type"), -1);
    if (type < 0) {
        raiseError(tr("Invalid datasource type: %1").arg(attribToString("type")));
        return;
    }
    VERadizoDataSource *source = obtainDataSource(id, VERadizoDataSource::DataSourceType(type));
    // Without an object the element is still consumed, and reading goes on with the next source.
    if (!source) {
        readElementText();
        return;
    }
    source->setID(id);
    readDataSourceAttributes(source);
    // The source reads its own attributes here, before readDataSourceText() moves the stream past
    // the start tag.
    source->read(this);
    // A source that names no connection takes the one of the definition. This must follow read(),
    // which may have set one.
    if (source->connectionID().isEmpty())
        source->setConnectionID(m_reportDef->connectionID());
    readDataSourceText(source);
    m_reportDef->addDataSource(source);
}

VERadizoDataSource *VERadizoXMLDefReader::obtainDataSource(QString const &id, VERadizoDataSource::DataSourceType type)
{
    // A provider decides on every type, even if the definition already has a source with this id.
    // Without a provider a held source is reused, and only then is a new one created.
    if (VERadizoCustomDSProvider *provider = m_reportDef->customDSProvider())
        return provider->createCustomDataSource(id, type, m_reportDef);
    if (VERadizoDataSource *held = m_reportDef->dataSource(id))
        return held;
    return type == VERadizoDataSource::Custom ? createCustomDataSource(id) : VERadizoDataSource::create(type, m_reportDef);
}

// Here a held source wins over the provider, the reverse of obtainDataSource(). When called from
// there both checks have already failed, so the factory creates the source; they matter for direct
// calls.
VERadizoDataSource *VERadizoXMLDefReader::createCustomDataSource(QString const &id)
{
    qCDebug(veradizoLog, "Load custom datasource: %s", qUtf8Printable(id));
    if (VERadizoDataSource *held = m_reportDef->dataSource(id))
        return held;
    if (VERadizoCustomDSProvider *provider = m_reportDef->customDSProvider())
        return provider->createCustomDataSource(id, VERadizoDataSource::Custom, m_reportDef);
    return m_reportDef->dataSourceFactory()->createCustomDataSource(id);
}

void VERadizoXMLDefReader::readDataSourceAttributes(VERadizoDataSource *source)
{
    using D = VERadizoDataSource;
    // The last argument is the value for a missing or unknown word, so these two are always set.
    // The optional attributes below leave a reused source's value alone if they are absent.
    source->setLocationType(D::LocationType(wordToIndex(VERadizoFileWords::locations, attribToString("source"), D::Static)));
    source->setOpenRole(D::OpenRoles(wordToIndex(VERadizoFileWords::openRoles, attribToString("openRole"), D::Begin)));
    if (isAttrib("parentID"))
        source->setParentId(attribToString("parentID"));
    if (isAttrib("briefDesc"))
        source->setBriefDescription(attribToString("briefDesc"));
    if (isAttrib("emptyIsForbidden"))
        source->setAllowEmpty(!attribToBool("emptyIsForbidden"));
    // Read after its opposite, emptyIsForbidden, so allowEmpty decides if a document has both.
    if (isAttrib("allowEmpty"))
        source->setAllowEmpty(attribToBool("allowEmpty"));
    if (isAttrib("primaryKeyColumn"))
        source->setPrimaryKeyColumn(attribToInt("primaryKeyColumn"));
    // A missing attribute means enabled.
    source->setEnabled(!isAttrib("enabled") || attribToBool("enabled"));
}

// Removes white space around a text, but keeps delimiters: with blanks or tabs between columns,
// the first and the last column may be empty.
static QString withEndCells(QString const &text, QChar delimiter)
{
    // With tabs, "\n\ta\tb\t\n" is first narrowed to "a\tb" and then widened to "\ta\tb\t", which
    // keeps the empty cells at both ends. The line breaks stay outside. With a delimiter such as a
    // comma the first two loops stop at it, so there is nothing to take back.
    int from = 0;
    int to = text.size();
    while (from < to && text.at(from).isSpace())
        from++;
    while (to > from && text.at(to - 1).isSpace())
        to--;
    while (from > 0 && text.at(from - 1) == delimiter)
        from--;
    while (to < text.size() && text.at(to) == delimiter)
        to++;
    return text.mid(from, to - from);
}

void VERadizoXMLDefReader::readDataSourceText(VERadizoDataSource *source)
{
    // The text can be read only once, so the untrimmed form is kept for withEndCells().
    const QString whole = readElementText();
    const QString text = whole.trimmed();
    if (source->locationType() == VERadizoDataSource::Static) {
        const auto *cells = qobject_cast<VERadizoTextDataSource *>(source);
        source->setSpecText(cells ? withEndCells(whole, QLatin1Char(cells->delimiterCharacter())) : text);
        return;
    }
    // For sources that aren't static the text is a name. With a parameter the name stays as the
    // file name and the value goes into the specification, so the writer stores the name again and
    // not the value. An unknown parameter leaves the specification as it was.
    source->setFileName(text);
    if (source->locationType() == VERadizoDataSource::Parameter && m_reportDef->parameter(text).isValid())
        source->setSpecText(m_reportDef->parameter(text).toString());
}

void VERadizoXMLDefReader::organizeDataSources()
{
    for (VERadizoDataSource *source : m_reportDef->dataSources()) {
        if (source->openRole() == VERadizoDataSource::Child)
            source->setParentDataSource(m_reportDef->dataSource(source->parentId()));
    }
}

void VERadizoXMLDefReader::readVariables()
{
    while (nextChild("variable"))
        readVariable();
}

void VERadizoXMLDefReader::readVariable()
{
    auto variable = std::make_unique<VERadizoVariable>();
    variable->setID(attribToString("id"));
    variable->setFunction(attribToString("funcType"));
    variable->setScope(attribToString("scope"));
    variable->setInitValue(attribToReal("initValue"));
    variable->setExpression(readElementText());
    variable->setValue(0, VERadizoData::Numeric);
    // Must be asked before addVariable(), after which the id would exist in any case. With a new
    // id the definition takes ownership; with a duplicate it only sees the object during the call,
    // and unique_ptr deletes it at the end.
    const bool taken = !m_reportDef->variable(variable->id());
    m_reportDef->addVariable(taken ? variable.release() : variable.get());
}

void VERadizoXMLDefReader::readScripts()
{
    while (nextChild("script"))
        readScript();
}

void VERadizoXMLDefReader::readScript()
{
    // Needs its own statement: C++ doesn't fix the order in which arguments are evaluated, and the
    // text might be read before the id.
    const QString id = attribToString("id");
    m_reportDef->addScript(id, readElementText());
}

void VERadizoXMLDefReader::readParameters()
{
    readParameters(m_reportDef->parametersRef());
}

// The section's attributes come before its items, the same order in which the writer's writeBand()
// stores them.
void VERadizoXMLDefReader::readBand(VERadizoSection *section)
{
    readSection(section);
    readItems(section);
}

void VERadizoXMLDefReader::readPageHeader()
{
    readBand(m_reportDef->addPageHeader());
}

void VERadizoXMLDefReader::readPageFooter()
{
    readBand(m_reportDef->addPageFooter());
}

void VERadizoXMLDefReader::readReportHeader()
{
    readBand(m_reportDef->addReportHeader());
}

void VERadizoXMLDefReader::readReportFooter()
{
    readBand(m_reportDef->addReportFooter());
}

void VERadizoXMLDefReader::readDetails()
{
    while (nextChild("detail"))
        readDetail();
}

void VERadizoXMLDefReader::readDetail()
{
    VERadizoSection *detail = m_reportDef->addDetail();
    readSection(detail);
    detail->dataSourceId = attribToString("datasource");
    detail->secondaryDataSourceId = attribToString("datasource2");
    detail->pageBreakExp = attribToString("pageBreakExp");
    // Finds a source only if it is already in the definition, hence the need to read data sources
    // first.
    detail->dataSource = m_reportDef->dataSource(detail->dataSourceId);
    // Items and groups may come in either order. Other elements go to readUnknownElement() and
    // don't end the loop.
    while (readNextStartElement()) {
        if (name() == QLatin1String("items"))
            readItems(detail);
        else if (name() == QLatin1String("groups"))
            readGroups(detail);
        else
            readUnknownElement();
    }
}

void VERadizoXMLDefReader::readGroups(VERadizoSection *detail)
{
    while (nextChild("group"))
        readGroup(detail);
}

void VERadizoXMLDefReader::readGroup(VERadizoSection *detail)
{
    VERadizoGroup *group = m_reportDef->addGroup(detail);
    group->setId(attribToString("id"));
    // The expression "0" is stored as "%CONST"; other expressions stay as they are.
    group->setGroupExp(attrib("groupExp") == QLatin1String("0") ? QStringLiteral("%CONST") : attribToString("groupExp"));
    group->setResetVarList(attribToString("resetVariables"));
    group->setReprintHeaderOnNextPage(attribToBool("reprintHeader"));
    group->setStartsOnNewPage(attribToBool("startsOnNewPage"));
    group->setPageBreakExp(attribToString("pageBreakExp"));
    while (readNextStartElement()) {
        if (name() == QLatin1String("groupheader"))
            readGroupHeader(group);
        else if (name() == QLatin1String("groupfooter"))
            readGroupFooter(group);
        else
            readUnknownElement();
    }
}

void VERadizoXMLDefReader::readGroupHeader(VERadizoGroup *group)
{
    VERadizoSection *header = m_reportDef->addGroupHeader(group);
    // Uses the group's id, which readGroup() sets before it reads the children: group "city" gets
    // the header "GH_city" and the footer "GF_city".
    header->id = "GH_" + group->groupId();
    readBand(header);
}

void VERadizoXMLDefReader::readGroupFooter(VERadizoGroup *group)
{
    VERadizoSection *footer = m_reportDef->addGroupFooter(group);
    footer->id = "GF_" + group->groupId();
    readBand(footer);
}

void VERadizoXMLDefReader::readField(VERadizoFieldItem *field)
{
    m_reportDef->addFieldItem(field);
}

// Only items that report themselves as dynamic are also registered with the definition.
void VERadizoXMLDefReader::afterReadItem(VERadizoItem *item)
{
    if (item->isDynamic())
        m_reportDef->addDynamicItem(item);
}
