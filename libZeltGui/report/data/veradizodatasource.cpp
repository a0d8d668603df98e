/*
 * Holds what the kinds of data source share: column names, moving and counting rows through the
 * virtual cursor methods, passing on errors, and the order of sources. m_recno is the current row,
 * counted from 0; stepForward() and stepBack() move it for sources that know their row count.
 * countRows() may have to walk to the end, and VERadizoRowKeeper then uses moveTo() to get back to
 * the row where it began.
 */
#include "veradizodatasource.h"
#include "report/definition/veradizodata.h"
#include "report/definition/veradizoerror.h"
#include "report/definition/veradizolog.h"
#include "report/files/veradizohttpclient.h"
#include "report/files/veradizoutils.h"
#include "veradizoitemmodeldatasource.h"
#include "veradizosqldatasource.h"
#include "veradizostringlistdatasource.h"
#include "veradizotextdatasource.h"
#include "veradizoxmldatasource.h"
#include <atomic>

VERadizoDataSource::VERadizoDataSource(QObject *parent) : QObject(parent)
{
    moveToEndOfOrder();
}

VERadizoDataSource::~VERadizoDataSource()
{
    qCDebug(veradizoLog, "Data source %s deleted.", qUtf8Printable(m_id));
}

VERadizoDataSource *VERadizoDataSource::create(DataSourceType type, QObject *parent)
{
    switch (type) {
    case SQL:
        return new VERadizoSQLDataSource(parent);
    case Text:
        return new VERadizoTextDataSource(parent);
    case XML:
        return new VERadizoXMLDataSource(parent);
    case StringList:
        return new VERadizoStringListDataSource(parent);
    case ItemModel:
        return new VERadizoItemModelDataSource(parent);
    case Custom:
        break;
    }
    return nullptr;
}

bool VERadizoDataSource::update()
{
    emit updateRequestFKey(m_id, m_foreignKeyValue);
    return true;
}

QStringList VERadizoDataSource::keywordList()
{
    const QStringList columns = columnNames();
    QStringList keywords = columns;
    for (QString const &column : columns)
        keywords.append(m_id + QLatin1Char('.') + column);
    return keywords;
}

QStringList VERadizoDataSource::keywordsByColumn(QStringList const &columns) const
{
    QStringList keywords;
    for (QString const &column : columns)
        keywords << column << m_id + QLatin1Char('.') + column;
    return keywords;
}

QStringList VERadizoDataSource::columnNames()
{
    QStringList names;
    for (int column = 0, count = columnCount(); column < count; column++)
        names.append(columnName(column));
    // Positions in the list can then differ from column numbers.
    names.removeAll(QString());
    return names;
}

QString VERadizoDataSource::columnName(int column) const
{
    return QStringLiteral("col%1").arg(column);
}

int VERadizoDataSource::columnIndexByName(QString const &name) const
{
    for (int column = 0, count = columnCount(); column < count; column++) {
        if (columnName(column) == name)
            return column;
    }
    return -1;
}

int VERadizoDataSource::columnNumberInName(QString const &name)
{
    return name.midRef(name.startsWith(QLatin1String("col")) ? 3 : 0).toInt();
}

QString VERadizoDataSource::primaryKeyValue() const
{
    return VERadizoData::plainText(value(m_primaryKeyColumn));
}

bool VERadizoDataSource::hasRows() const
{
    const int rows = rowCount();
    return rows >= 0 ? rows > 0 : isValid();
}

int VERadizoDataSource::countRows()
{
    // With an unknown count and no current row the answer is 0, so the cursor has to be on a row
    // before the call.
    if (rowCount() >= 0 || !isValid())
        return qMax(0, rowCount());
    if (m_countedRows < 0) {
        // Goes back to the old row at the end of this block, after m_countedRows is set. A failed
        // step leaves the cursor on its row, so m_recno is then the last one: 4 for five rows.
        const VERadizoRowKeeper keeper(this);
        last();                                         // some sources only go to the last row that they have read
        while (next()) { }
        m_countedRows = m_recno + 1;
    }
    return m_countedRows;
}

QVector<int> VERadizoDataSource::place() const
{
    constexpr int mostParents = 100;                    // a limit: parents in a file may form a circle
    QVector<int> place {int(m_order)};
    // A source with order number 4 on row 2, whose parent is on row 7, gives {4, 2, 7}.
    for (const VERadizoDataSource *source = this; source && place.size() < mostParents; source = source->parentDataSource())
        place.append(source->currentRow());
    return place;
}

bool VERadizoDataSource::rewind()
{
    return (first() || seek(0)) && isValid();
}

bool VERadizoDataSource::moveTo(int row)
{
    if (seek(row))
        return true;
    // If seek() fails, the way is forward alone, and a row behind the cursor gives false. The
    // comparison with the earlier row prevents an endless loop if next() reports success without
    // advancing.
    while (isValid() && m_recno < row) {
        const int before = m_recno;
        if (!next() || m_recno <= before)
            return false;
    }
    return m_recno == row;
}

bool VERadizoDataSource::stepForward(int rows)
{
    // Of five rows, row 3 steps to 4, while row 4 stays and sets the end flag. With no rows
    // m_recno becomes -1.
    if (m_recno >= rows - 1) {
        m_recno = rows - 1;
        m_flagEnd = true;
        return false;
    }
    m_recno++;
    m_flagBegin = false;
    return true;
}

bool VERadizoDataSource::stepBack()
{
    if (m_recno <= 0) {
        m_recno = 0;
        m_flagBegin = true;
        return false;
    }
    m_recno--;
    return true;
}

QString VERadizoDataSource::fileName() const
{
    return VERadizoUtils::evaluatedFileName(m_fileName);
}

bool VERadizoDataSource::download(QByteArray &content) const
{
    VERadizoHttpClient client;
    client.waitForDownloadContent(fileName());
    content = client.content();
    // fail() runs just on an error, and its false becomes the result; content is set either way.
    return client.error() == VERadizoHttpClient::NoError || fail(client.errorMessage());
}

bool VERadizoDataSource::fail(QString const &message, int number) const
{
    if (m_error)
        m_error->setError(message, number);
    return false;
}

QVariant VERadizoDataSource::answer(bool *ok, bool found, QVariant const &value)
{
    if (ok)
        *ok = found;
    return value;
}

void VERadizoDataSource::moveToEndOfOrder()
{
    // Atomic, so that sources created in different threads still get different numbers.
    static std::atomic<quint64> lastOrder {0};
    m_order = ++lastOrder;
}

QList<VERadizoDataSource *> VERadizoDataSource::inOrder(QHash<QString, VERadizoDataSource *> const &table)
{
    QList<VERadizoDataSource *> sources = table.values();
    // A hash has no useful order. As no two sources share a number, sorting also puts two entries
    // of one source side by side, which unique() needs.
    std::sort(sources.begin(), sources.end(), [](VERadizoDataSource *a, VERadizoDataSource *b) { return a->m_order < b->m_order; });
    sources.erase(std::unique(sources.begin(), sources.end()), sources.end());     // a renamed source may have two entries
    return sources;
}

// m_row is read through m_source, which must therefore stay declared before it. A source without a
// current row is not moved at the end.
VERadizoRowKeeper::VERadizoRowKeeper(VERadizoDataSource *source)
    : m_source(source && source->isValid() ? source : nullptr), m_row(m_source ? m_source->currentRow() : 0)
{
}

VERadizoRowKeeper::~VERadizoRowKeeper()
{
    // The pointer is a plain one, so the source has to outlive the keeper.
    if (m_source)
        m_source->moveTo(m_row);
}
