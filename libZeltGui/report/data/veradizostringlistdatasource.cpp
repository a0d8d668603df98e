/*
 * Presents a string list as the rows of a data source, with m_recno as the index of the current
 * one. read() fetches the list from the report definition by its ID, and open() puts the cursor on
 * the first row.
 */
#include "veradizostringlistdatasource.h"
#include "report/definition/veradizodef.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"

VERadizoStringListDataSource::VERadizoStringListDataSource(QObject *parent) : VERadizoDelimitedDataSource(parent)
{
    setDataSourceType(StringList);
}

bool VERadizoStringListDataSource::read(VERadizoXMLReader *reader)
{
    VERadizoDelimitedDataSource::read(reader);
    reader->readAttrib("listID", m_listID);
    if (!reader->reportDef()->stringLists().contains(m_listID))
        return false;
    setStringList(reader->reportDef()->stringLists().value(m_listID));
    return true;
}

bool VERadizoStringListDataSource::write(VERadizoXMLWriter *writer)
{
    VERadizoDelimitedDataSource::write(writer);
    writer->writeAttribute("listID", m_listID);
    return true;
}

bool VERadizoStringListDataSource::open()
{
    // An empty list counts as an error, so an open source starts on a real row.
    if (m_rows.isEmpty())
        return fail(tr("No StringList added to datasource"));
    m_recno = 0;
    setOpened(true);
    return true;
}

bool VERadizoStringListDataSource::close()
{
    // The rows are kept, so the source can be opened again without another read().
    m_recno = 0;
    setOpened(false);
    flagEnd() = false;
    return true;
}

bool VERadizoStringListDataSource::last()
{
    m_recno = m_rows.size() - 1;
    return true;
}
