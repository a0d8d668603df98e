/*
 * Reads delimited text line by line from a file, a download or the definition itself. openStream()
 * prepares m_stream for the location type, initColumns() takes the column names and the first row
 * from it, and next() adds further lines to m_rows. Rows already read stay there, so the cursor
 * can go back though the stream can't. peekColumns() uses the same steps to learn the columns of a
 * source that isn't open.
 */
#include "veradizotextdatasource.h"
#include "codificacion.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include <QBuffer>
#include <QFile>
#include <QTextStream>

VERadizoTextDataSource::VERadizoTextDataSource(QObject *parent) : VERadizoDelimitedDataSource(parent)
{
    setDataSourceType(Text);
}

VERadizoTextDataSource::~VERadizoTextDataSource() = default;

bool VERadizoTextDataSource::read(VERadizoXMLReader *reader)
{
    VERadizoDelimitedDataSource::read(reader);
    reader->readAttrib("hasColumnHeader", m_hasColumnHeader);
    if (reader->isAttrib("encoding"))
        setEncoding(reader->attribToString("encoding"));
    return true;
}

bool VERadizoTextDataSource::write(VERadizoXMLWriter *writer)
{
    VERadizoDelimitedDataSource::write(writer);
    writer->writeIfSet("hasColumnHeader", m_hasColumnHeader);
    writer->writeIfNotEmpty("encoding", encoding());
    return true;
}

void VERadizoTextDataSource::evaluate(VERadizoEvaluator *evaluator)
{
    QString name = rawFileName();
    evaluator->evaluate(name, VERadizoItem::Parameter);
    setFileName(name);
}

bool VERadizoTextDataSource::open()
{
    if (!openStream())
        return false;
    initColumns();
    setOpened(true);
    return true;
}

bool VERadizoTextDataSource::close()
{
    // The stream goes first, because it reads from m_file or m_text.
    closeStream();
    m_file.reset();
    m_text.clear();
    m_columnNames.clear();
    m_rows.clear();
    setOpened(false);
    flagEnd() = false;
    return true;
}

bool VERadizoTextDataSource::openStream()
{
    closeStream();
    if (locationType() == File)
        return openFile();
    // downloadText() is called for Http alone and stores its result as the spec text, so the code
    // below treats a download like a static text.
    if (locationType() != Static && locationType() != Parameter && (locationType() != Http || !downloadText()))
        return false;
    // The stream keeps a pointer to this string, so it has to be a member that lives as long as
    // the stream.
    m_text = specText();
    m_stream = std::make_unique<QTextStream>(&m_text, QIODevice::ReadOnly);
    return true;
}

void VERadizoTextDataSource::closeStream()
{
    m_stream.reset();
}

bool VERadizoTextDataSource::openFile()
{
    m_file = std::make_unique<QFile>(fileName());
    if (m_file->fileName().isEmpty() || !m_file->open(QIODevice::ReadOnly))
        return fail(tr("Cannot open file %1").arg(fileName()));
    m_stream = std::make_unique<QTextStream>(m_file.get());
    m_stream->setCodec(CodificacionDe(*m_file, QTextCodec::codecForName(encoding().toLatin1())));
    return true;
}

bool VERadizoTextDataSource::downloadText()
{
    QByteArray bytes;
    if (!download(bytes))
        return false;
    QBuffer buffer(&bytes);
    buffer.open(QIODevice::ReadOnly);
    const QString text = CodificacionDe(buffer, QTextCodec::codecForName(encoding().toLatin1()))->toUnicode(bytes);
    // The text ends at the first null character. If there is none, indexOf() gives -1 and left()
    // returns the whole text.
    setSpecText(text.left(text.indexOf(QChar(0))));
    return true;
}

void VERadizoTextDataSource::initColumns()
{
    m_columnNames.clear();
    m_rows.clear();
    m_countedRows = -1;
    m_recno = 0;
    if (!m_stream || m_stream->atEnd())
        return;
    if (m_hasColumnHeader)
        m_columnNames = splitLine(m_stream->readLine());
    // next() is needed in both cases, to load the first row. It moves m_recno from 0 to 1. Without
    // a header line, the fields of that row tell how many columns to name.
    if (!next() || m_hasColumnHeader)
        return;
    for (int column = 0, count = splitLine(m_rows.first()).size(); column < count; column++)
        m_columnNames.append(VERadizoDataSource::columnName(column));
}

bool VERadizoTextDataSource::readRow()
{
    QString line;
    if (m_stream->readLineInto(&line)) {
        m_rows.append(line);
        return true;
    }
    // Just a stream on a file has a device, so m_file isn't touched when the text comes from a
    // string.
    if (m_stream->device() && m_file->error() != QFileDevice::NoError)
        fail(m_file->errorString());                    // else the rows so far would look complete
    return false;
}

bool VERadizoTextDataSource::next()
{
    // Each call tries to read one more line, even after a step back. At the end of the text the
    // cursor still moves on through the rows kept: with three rows it stops at index 2.
    if (!m_stream || (!readRow() && m_recno >= m_rows.size() - 1))
        return false;
    m_recno++;
    return true;
}

bool VERadizoTextDataSource::hasNext()
{
    return m_recno < m_rows.size() - 1 || (m_stream && !m_stream->atEnd());
}

bool VERadizoTextDataSource::last()
{
    m_recno = m_rows.size() - 1;
    // An empty last line is passed over: after "a", "b" and "" the cursor goes to index 1. A
    // single row is kept even if empty.
    if (m_recno > 0 && m_rows.last().isEmpty())
        m_recno--;
    return true;
}

bool VERadizoTextDataSource::seek(int row)
{
    // A row below -1 is accepted without moving the cursor.
    return isOpened() && (row < -1 || seekAmongRows(row));
}

// Reads the column names. Not from an open source: it knows them, and must keep its stream.
bool VERadizoTextDataSource::peekColumns()
{
    if (isOpened())
        return true;
    if (!openStream())
        return false;
    initColumns();
    closeStream();
    return true;
}

QStringList VERadizoTextDataSource::keywordList()
{
    return peekColumns() ? keywordsByColumn(m_columnNames) : QStringList();
}

QStringList VERadizoTextDataSource::columnNames()
{
    if (m_columnNames.isEmpty())
        peekColumns();
    return m_columnNames;
}

int VERadizoTextDataSource::columnIndexByName(QString const &name) const
{
    // Names from a header line must match exactly, including upper and lower case. Without a
    // header the column number is taken from the name itself, so this works before the columns are
    // known.
    return m_hasColumnHeader ? m_columnNames.indexOf(name) : columnNumberInName(name);
}
