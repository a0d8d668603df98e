/*
 * Loads the rows of one data source from an XML document into memory and moves a cursor over them.
 * open() takes the document from the source's own text, a file or a download, and readDocument()
 * turns it into column names and lists of texts, while parameters go to the table behind
 * parameters(). From then on m_recno alone decides which row value() answers from. A file name
 * that contains expressions has to go through evaluate() before open().
 */
#include "veradizoxmldatasource.h"
#include "report/evaluation/veradizoevaluator.h"
#include <QFile>
#include <QXmlStreamReader>

VERadizoXMLDataSource::VERadizoXMLDataSource(QObject *parent) : VERadizoDataSource(parent)
{
    setDataSourceType(XML);
}

void VERadizoXMLDataSource::evaluate(VERadizoEvaluator *evaluator)
{
    // With these two locations the document is the source's own text, so there is no file name to
    // evaluate.
    if (locationType() == Static || locationType() == Parameter)
        return;
    QString name = fileName();
    evaluator->evaluate(name, VERadizoItem::Parameter);
    setFileName(name);
}

bool VERadizoXMLDataSource::open()
{
    if (isOpened())
        return false;
    // A failed read leaves the rows it got so far, and close() does nothing on a source that isn't
    // open, so each attempt starts by clearing them.
    m_columns.clear();
    m_rows.clear();
    setOpened(readInput());
    return isOpened();
}

bool VERadizoXMLDataSource::readInput()
{
    switch (locationType()) {
    case Static:
    case Parameter:
        return readDocument(QXmlStreamReader(specText()));
    case File: {
        QFile file(fileName());
        if (file.fileName().isEmpty() || !file.open(QIODevice::ReadOnly))
            return fail(tr("Cannot open file %1").arg(fileName()));
        return readDocument(QXmlStreamReader(&file));
    }
    case Http: {
        QByteArray content;
        return download(content) && readDocument(QXmlStreamReader(content));
    }
    case Ftp:
        break;
    }
    return false;
}

bool VERadizoXMLDataSource::readDocument(QXmlStreamReader &&reader)
{
    enum { Elsewhere, InParameters, InRow } place = Elsewhere;          // the element that a "d" belongs to
    QStringList row;
    const auto is = [&reader](char const *name) { return reader.name() == QLatin1String(name); };
    while (!reader.atEnd() && !reader.hasError()) {
        // A row is stored at its end tag, when it is complete. One without cells adds an empty
        // list.
        if (reader.readNext() == QXmlStreamReader::EndElement && is("row"))
            m_rows.append(row);
        if (!reader.isStartElement())
            continue;
        if (is("d") && place == InRow) {
            // Reads up to the end tag of the "d". A child element inside it is an error and makes
            // the whole load fail.
            row.append(reader.readElementText());
        } else if (is("d") && place == InParameters) {
            const QString name = reader.attributes().value("id").toString();
            parameters().insert(name, reader.readElementText());
        } else if (is("row")) {
            place = InRow;
            row.clear();
        } else if (is("parameters")) {
            place = InParameters;
        } else if (is("datasource") && reader.attributes().value("id") != id()) {
            // Passes over the columns and rows of another source, which would otherwise be added
            // to ours.
            reader.skipCurrentElement();
        } else if (is("datasources") || is("datasource") || is("columns") || is("column")) {
            place = Elsewhere;
            if (is("columns"))
                m_columns.clear();
            else if (is("column"))
                m_columns.append(reader.readElementText());
        }
    }
    return !reader.hasError() || fail(reader.errorString());
}

bool VERadizoXMLDataSource::close()
{
    if (!isOpened())
        return false;
    setOpened(false);
    flagEnd() = false;
    m_columns.clear();
    m_rows.clear();
    return true;
}

bool VERadizoXMLDataSource::first()
{
    m_recno = 0;
    return true;
}

bool VERadizoXMLDataSource::last()
{
    // Without rows this is -1, which isValid() rejects, so value() doesn't index an empty list.
    m_recno = m_rows.size() - 1;
    return true;
}

bool VERadizoXMLDataSource::seek(int row)
{
    if (!isOpened())
        return false;
    // Beyond the end the cursor stops on the last row, but the result is false: with 3 rows,
    // seek(7) moves to row 2.
    if (row >= 0)
        m_recno = qMin(row, m_rows.size() - 1);
    return row < m_rows.size();
}

QVariant VERadizoXMLDataSource::value(QString const &column, bool *ok, int) const
{
    const int index = columnIndexByName(column);
    return answer(ok, index >= 0, value(index));
}

QVariant VERadizoXMLDataSource::value(int column, bool *ok, int) const
{
    // A row can have fewer cells than there are columns: with 4 columns and a row of 3 cells,
    // column 3 has no answer.
    if (!isValid() || column < 0 || column >= m_columns.size() || column >= m_rows.at(m_recno).size())
        return answer(ok, false);
    return answer(ok, true, m_rows.at(m_recno).at(column));
}

int VERadizoXMLDataSource::columnIndexByName(QString const &name) const
{
    const int column = m_columns.indexOf(name);
    // An exact match wins, so an existing column "color" isn't treated as "col" with a number.
    return column < 0 && name.startsWith(QLatin1String("col")) ? columnNumberInName(name) : column;
}
