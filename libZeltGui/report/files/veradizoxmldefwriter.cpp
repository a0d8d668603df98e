/*
 * Writes a report definition as XML, in the form that VERadizoXMLDefReader reads. The methods for
 * lists open an element, write each entry and close it, and the bands share writeBand(), which
 * leaves out those that don't exist. Within an element the attributes must come before text and
 * children, because a start tag can't take more attributes once it is closed. The definition is
 * the source of all the data, and writeDetail() may also fill in a missing data source id there.
 */
#include "veradizoxmldefwriter.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizovariable.h"
#include "report/definition/veradizowords.h"
#include "veradizofilewords.h"

QString VERadizoXMLDefWriter::reportName()
{
    return m_reportDef->option()->reportName();
}

QString VERadizoXMLDefWriter::reportType()
{
    return m_reportDef->option()->reportTypeName();
}

void VERadizoXMLDefWriter::writeOptions()
{
    m_reportDef->option()->write(this);
}

void VERadizoXMLDefWriter::writeDataSources()
{
    writeStartElement("datasources");
    for (VERadizoDataSource *source : m_reportDef->orderedDataSources())
        writeDataSource(source);
    writeEndElement();
}

void VERadizoXMLDefWriter::writeDataSource(VERadizoDataSource *source)
{
    writeStartElement("datasource");
    writeAttribute("id", source->id());
    writeIfNotEmpty("parentID", source->parentId());
    writeTrueFalse("allowEmpty", source->allowEmpty());
    // Zero or less is left out, and the reader then doesn't touch the column.
    if (source->primaryKeyColumn() > 0)
        writeInt("primaryKeyColumn", source->primaryKeyColumn());
    writeTrueFalse("enabled", source->isEnabled());
    // The last argument is the word for a type that isn't in the list.
    writeAttribute("type", indexToWord(VERadizoFileWords::dataSourceTypes, source->dataSourceType(), "custom"));
    writeAttribute("openRole", indexToWord(VERadizoFileWords::openRoles, source->openRole(), "begin"));
    writeAttribute("source", indexToWord(VERadizoFileWords::locations, source->locationType()));
    writeIfNotEmpty("briefDesc", source->briefDescription());
    // The source adds its own attributes here, so this must come before the text.
    source->write(this);
    // A static source stores its data, the others a name. For a source from a parameter that is
    // the parameter's name, so the current value doesn't end up in the document.
    writeCharacters(source->locationType() == VERadizoDataSource::Static ? source->specText() : source->rawFileName());
    writeEndElement();
}

void VERadizoXMLDefWriter::writeVariables()
{
    writeStartElement("variables");
    for (VERadizoVariable *variable : m_reportDef->orderedVariables())
        writeVariable(variable);
    writeEndElement();
}

void VERadizoXMLDefWriter::writeVariable(VERadizoVariable *variable)
{
    writeStartElement("variable");
    writeAttribute("id", variable->id());
    // For information only: readVariable() ignores it and gives each variable a numeric value.
    writeAttribute("type", variable->typeName());
    writeAttribute("funcType", variable->functionToName().toLower());
    writeAttribute("scope", variable->scopeToName().toLower());
    // 15 significant digits keep a decimal number as it was typed: 0.1 gives "0.1", while 17
    // digits would give "0.10000000000000001".
    writeAttribute("initValue", QString::number(variable->initValue(), 'g', 15));
    writeCharacters(variable->expression());
    writeEndElement();
}

void VERadizoXMLDefWriter::writeScripts()
{
    QStringList ids = m_reportDef->scripts().keys();
    // Sorted so that the same scripts give the same document, whatever order keys() returns.
    ids.sort();
    writeStartElement("scripts");
    for (QString const &id : qAsConst(ids))
        writeScript(id, m_reportDef->script(id));
    writeEndElement();
}

void VERadizoXMLDefWriter::writeBand(char const *tag, VERadizoSection *section)
{
    // A missing band gets no element at all. An empty one would make the reader add a band.
    if (!section)
        return;
    writeStartElement(tag);
    writeSection(section);
    writeItems(section);
    writeEndElement();
}

void VERadizoXMLDefWriter::writePageHeader()
{
    writeBand("pageheader", m_reportDef->pageHeader());
}

void VERadizoXMLDefWriter::writePageFooter()
{
    writeBand("pagefooter", m_reportDef->pageFooter());
}

void VERadizoXMLDefWriter::writeReportHeader()
{
    writeBand("reportheader", m_reportDef->reportHeader());
}

void VERadizoXMLDefWriter::writeReportFooter()
{
    writeBand("reportfooter", m_reportDef->reportFooter());
}

void VERadizoXMLDefWriter::writeDetails()
{
    writeStartElement("details");
    for (VERadizoSection *detail : m_reportDef->details())
        writeDetail(detail);
    writeEndElement();
}

void VERadizoXMLDefWriter::writeDetail(VERadizoSection *detail)
{
    // Changes the definition itself, not just the output: a detail without a source gets the id of
    // the first one. The check for an empty list is needed because first() requires an entry;
    // without sources the attribute is written empty.
    if (detail->dataSourceId.isEmpty() && !m_reportDef->dataSources().isEmpty())
        detail->dataSourceId = m_reportDef->orderedDataSources().first()->id();
    writeStartElement("detail");
    writeSection(detail);
    writeAttribute("datasource", detail->dataSourceId);
    writeIfNotEmpty("datasource2", detail->secondaryDataSourceId);
    writeIfNotEmpty("pageBreakExp", detail->pageBreakExp);
    // A detail has its items in an element of their own, next to the groups, and readDetail()
    // looks for that name. In the other bands the items follow the section directly.
    writeStartElement("items");
    writeItems(detail);
    writeEndElement();
    writeGroups(detail);
    writeEndElement();
}

void VERadizoXMLDefWriter::writeGroups(VERadizoSection *detail)
{
    if (detail->groups.isEmpty())
        return;
    writeStartElement("groups");
    for (VERadizoGroup *group : qAsConst(detail->groups)) {
        writeStartElement("group");
        writeAttribute("id", group->groupId());
        // A group read with "0" is written as "%CONST", which the reader takes over unchanged.
        writeAttribute("groupExp", group->expression());
        writeAttribute("resetVariables", group->resetVarList());
        writeTrueFalse("reprintHeader", group->repeatHeaderOnNextPage());
        writeTrueFalse("startsOnNewPage", group->startsOnNewPage());
        writeIfNotEmpty("pageBreakExp", group->pageBreakExp());
        // The header and the footer are optional, and writeBand() skips either one if it is null.
        writeBand("groupheader", group->header());
        writeBand("groupfooter", group->footer());
        writeEndElement();
    }
    writeEndElement();
}
