/*
 * Finds column values in lines of text by searching for the delimiter each time a value is asked
 * for, so the rows stay whole lines. m_recno selects the line. The definition stores the delimiter
 * as a word, and for a custom one also the character.
 */
#include "veradizodelimiteddatasource.h"
#include "report/definition/veradizowords.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"

// In the order of the Delimiter enum, since the index is cast to it.
static char const *const delimiterWords[] = {"tab", "comma", "semicolon", "space", "vbar", "custom"};

void VERadizoDelimitedDataSource::setColumnDelimiter(Delimiter delimiter)
{
    // Semicolon is 2 and picks the third character of the text. CustomCharacter keeps the
    // character already set, which is why read() fetches it separately.
    m_delimiter = delimiter;
    if (delimiter >= Tab && delimiter < CustomCharacter)
        m_delimiterCharacter = "\t,; |"[delimiter];
}

bool VERadizoDelimitedDataSource::read(VERadizoXMLReader *reader)
{
    const int delimiter = wordToIndex(delimiterWords, reader->attribToString("columnDelimiter"), -1);
    if (delimiter >= 0)
        setColumnDelimiter(Delimiter(delimiter));
    if (delimiter == CustomCharacter)
        m_delimiterCharacter = reader->attribToLatin1("customDelimChar");
    return true;
}

bool VERadizoDelimitedDataSource::write(VERadizoXMLWriter *writer)
{
    writer->writeAttribute("columnDelimiter", indexToWord(delimiterWords, m_delimiter));
    if (m_delimiter == CustomCharacter)
        writer->writeAttribute("customDelimChar", m_delimiterCharacter ? QString(QLatin1Char(m_delimiterCharacter)) : QString());
    return true;
}

bool VERadizoDelimitedDataSource::first()
{
    // Succeeds without rows too; isValid() is then false.
    m_recno = 0;
    return true;
}

bool VERadizoDelimitedDataSource::seekAmongRows(int row)
{
    // With 3 rows, asking for row 5 makes row 2 current and returns false. Without rows m_recno
    // becomes -1.
    m_recno = qMin(row, m_rows.size() - 1);
    return m_recno == row;
}

int VERadizoDelimitedDataSource::findDelimiter(QString const &line, int from) const
{
    // A character outside ASCII separates nothing, and the line is then a single column.
    return uchar(m_delimiterCharacter) < 128 ? line.indexOf(QLatin1Char(m_delimiterCharacter), from) : -1;
}

QStringList VERadizoDelimitedDataSource::splitLine(QString const &line) const
{
    return findDelimiter(line, 0) < 0 ? QStringList(line) : line.split(QLatin1Char(m_delimiterCharacter));
}

QVariant VERadizoDelimitedDataSource::value(QString const &column, bool *ok, int) const
{
    return value(columnIndexByName(column), ok);
}

QVariant VERadizoDelimitedDataSource::value(int column, bool *ok, int) const
{
    if (!isValid() || column < 0)
        return answer(ok, false);
    QString const &line = m_rows.at(m_recno);
    int from = 0;
    for (; column > 0; column--) {
        // In "a;b;c" column 2 moves `from` to 2 and then 4, which gives "c". For column 3 the
        // search returns -1, so `from` becomes 0, which a delimiter that was found cannot produce.
        // The missing column yields an empty text.
        from = findDelimiter(line, from) + 1;
        if (from == 0)
            return answer(ok, true, QString(""));
    }
    const int to = findDelimiter(line, from);
    return answer(ok, true, line.mid(from, to < 0 ? -1 : to - from));
}
