/*
 * Runs an SQL query for a report and moves a cursor over its rows. evaluate() puts the values of
 * parameters and data sources into m_statement, open() then gets a connection, creates m_query and
 * calls executeQuery(), and close() drops them again. executeQuery() binds the current foreign
 * key, so update() can run the same prepared query for another parent row. A scrollable query is
 * its own cursor, and m_recno just follows it. A forward-only query may be a row ahead of m_recno,
 * so the current row is then taken from m_savedRows.
 */
#include "veradizosqldatasource.h"
#include "report/definition/veradizowords.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include <QFileInfo>
#include <QRegularExpression>
#include <QSqlDatabase>
#include <QSqlError>
#include <QSqlQuery>

static char const *const connectionWords[] = {"internal", "external"};
static constexpr int savedSqlRows = 3;                  // the row before, the current one, and that read by hasNext()

VERadizoSQLDataSource::VERadizoSQLDataSource(QObject *parent) : VERadizoDataSource(parent)
{
    setDataSourceType(SQL);
}

VERadizoSQLDataSource::~VERadizoSQLDataSource()
{
    // Removes the source's own connection from Qt's global list, where it would otherwise outlive
    // the source.
    VERadizoSQLDataSource::close();
}

bool VERadizoSQLDataSource::read(VERadizoXMLReader *reader)
{
    // A word that isn't in connectionWords leaves the current type as it is.
    setConnectionType(ConnectionType(wordToIndex(connectionWords, reader->attribToString("connection"), connectionType())));
    if (reader->isAttrib("connID"))
        setConnectionID(reader->attribToString("connID"));
    reader->readAttrib("host", m_host);
    reader->readAttrib("database", m_database);
    reader->readAttrib("user", m_user);
    reader->readAttrib("password", m_password);
    reader->readAttrib("port", m_port);
    reader->readAttrib("driver", m_driver);
    if (reader->isAttrib("recordFilter"))
        setRecordFilter(reader->attribToString("recordFilter"));
    reader->readAttrib("fwOnly", m_forwardOnly);
    reader->readAttrib("connOpt", m_connectOptions);
    if (reader->isAttrib("forceUpdateOnStepBackRel"))
        setForceUpdateOnStepBackwordInRelation(reader->attribToBool("forceUpdateOnStepBackRel"));
    return true;
}

bool VERadizoSQLDataSource::write(VERadizoXMLWriter *writer)
{
    writer->writeAttribute("connection", indexToWord(connectionWords, connectionType(), "external"));
    writer->writeAttribute("connID", connectionID());
    // An internal connection is set up by the application, so these settings are written just for
    // an external one.
    if (connectionType() != Internal) {
        writer->writeAttribute("host", m_host);
        writer->writeAttribute("database", m_database);
        writer->writeAttribute("user", m_user);
        writer->writeAttribute("port", m_port);
        writer->writeAttribute("driver", m_driver);
    }
    writer->writeIfSet("fwOnly", m_forwardOnly);
    writer->writeIfNotEmpty("connOpt", m_connectOptions);
    writer->writeIfSet("forceUpdateOnStepBackRel", forceUpdateOnStepBackwordInRelation());
    return true;
}

void VERadizoSQLDataSource::evaluate(VERadizoEvaluator *evaluator)
{
    // Has to come before open(), which would otherwise build the statement without an evaluator
    // and bind NULL for parameters and data source values. close() drops the statement, so this is
    // needed again before the source is reopened.
    m_statement = VERadizoSQLStatement(specText(), evaluator);
    QString connection = connectionID();
    evaluator->evaluate(connection, VERadizoItem::Parameter);
    setConnectionID(connection);
}

bool VERadizoSQLDataSource::open()
{
    // A source that is already open gives false and keeps its query and position.
    if (m_query || specText().isEmpty() || !createQuery())
        return false;
    if (sqlQuery().isEmpty())
        setSqlQuery(specText());
    // The check comes after createQuery() because errorNumber() reads m_query, which must exist by
    // then.
    const bool valid = queryIsValid(sqlQuery()) || fail(tr("Not a valid SQL statement: %1").arg(sqlQuery()), errorNumber());
    setOpened(valid && executeQuery());
    // A failed start must not leave m_query behind, or the next open() would return false at once.
    if (!isOpened())
        close();
    return isOpened();
}

bool VERadizoSQLDataSource::createQuery()
{
    QSqlDatabase database;
    if (connectionType() == External) {
        if (!connectDatabase(database))
            return false;
    } else {
        database = connectionID().isEmpty() ? QSqlDatabase::database() : QSqlDatabase::database(connectionID());
        if (database.isValid() && !m_connectOptions.isEmpty())
            database.setConnectOptions(m_connectOptions);
    }
    if (!database.isValid() || !database.isOpen())
        return fail(tr("Database is not connected or invalid in \"%1\" data source.").arg(id()));
    m_query = std::make_unique<QSqlQuery>(database);
    // Qt needs to know this before the query is prepared and run, as the driver may then fetch
    // rows without caching them.
    m_query->setForwardOnly(m_forwardOnly);
    return true;
}

QString VERadizoSQLDataSource::databaseName(QString const &database)
{
    const QLatin1String fileMarker("{FILE}");
    // "{FILE}data.db" becomes the absolute path of data.db, seen from the working directory. A
    // name without the marker goes to the driver unchanged.
    return database.contains(fileMarker) ? QFileInfo(QString(database).remove(fileMarker)).absoluteFilePath() : database;
}

bool VERadizoSQLDataSource::connectDatabase(QSqlDatabase &database)
{
    // addDatabase() would replace a connection of the same name, even one in use elsewhere. The
    // name joins both IDs: connection "main" in source "orders" gives "main_orders".
    if (QSqlDatabase::contains(privateConnectionID()))
        return fail(tr("Database connection ID %1 is already used.").arg(privateConnectionID()));
    if (!QSqlDatabase::isDriverAvailable(m_driver))
        return fail(tr("Could not load database driver: %1").arg(m_driver));
    // Noted before the connection is opened, so that disconnectDatabase() also removes one that
    // fails to open.
    m_ownConnection = privateConnectionID();
    database = QSqlDatabase::addDatabase(m_driver, m_ownConnection);
    database.setHostName(m_host);
    database.setDatabaseName(databaseName(m_database));
    database.setUserName(m_user);
    database.setPassword(m_password);
    if (!m_port.isEmpty())
        database.setPort(m_port.toInt());
    database.setConnectOptions(m_connectOptions);       // before open(): "require TLS" would have no effect later
    if (database.open())
        return true;
    // The error is copied and the handle cleared first: Qt expects no QSqlDatabase object to refer
    // to a connection when it is removed, and the error is gone with it.
    const QSqlError error = database.lastError();
    database = QSqlDatabase();
    disconnectDatabase();
    return fail(error.databaseText().isEmpty() ? error.text() : error.databaseText());
}

// Removes only a connection that this source has added: another source may have one with the same name.
bool VERadizoSQLDataSource::disconnectDatabase()
{
    if (!m_ownConnection.isEmpty())
        QSqlDatabase::removeDatabase(std::exchange(m_ownConnection, {}));
    return true;
}

bool VERadizoSQLDataSource::close()
{
    // The query goes before the connection, since removeDatabase() at the end must not find a
    // query that still uses it.
    m_query.reset();
    m_statement = VERadizoSQLStatement();
    m_preparedText.clear();
    m_record.clear();
    m_savedRows.clear();
    m_countedRows = -1;
    setOpened(false);
    return disconnectDatabase();
}

bool VERadizoSQLDataSource::queryIsValid(QString const &sql)
{
    static char const *const writing[] = {"INSERT", "UPDATE", "DELETE", "TRUNCATE"};
    // Just the start counts, after white space and in upper or lower case, so a column named
    // "deleted" further on in a SELECT does no harm.
    const QStringRef start = QStringRef(&sql).trimmed();
    return !sql.isEmpty() && std::none_of(std::begin(writing), std::end(writing), [&](char const *word) {
        return start.startsWith(QLatin1String(word), Qt::CaseInsensitive);
    });
}

int VERadizoSQLDataSource::errorNumber() const
{
    // Needs m_query. The result is -1 if the driver gives no code, and 0 if the code isn't a
    // number, since toInt() fails on it.
    const QString code = m_query->lastError().nativeErrorCode();
    return code.isEmpty() ? -1 : code.toInt();
}

bool VERadizoSQLDataSource::executeQuery()
{
    if (!m_query)
        return false;
    // The rows start again from the top, so what was saved from the previous run must go, or
    // isSaved() would take old rows for new ones.
    m_savedRows.clear();
    m_firstSavedRow = 0;
    m_steppedBack = false;
    m_recno = QSql::BeforeFirstRow;
    // When just the foreign key has changed, the text with its placeholders is the same, and
    // binding new values is enough.
    const bool samePrepared = m_preparedText == sqlQuery();
    bool done = samePrepared || m_query->prepare(sqlQuery());
    if (done) {
        const QVariantList values = m_statement.values(foreignKeyValue());
        for (int i = 0; i < values.size(); i++)
            m_query->bindValue(i, values.at(i));
        done = m_query->exec();
    }
    // After a failure the text is forgotten, so the next call prepares the statement again.
    m_preparedText = done ? sqlQuery() : QString();
    if (!samePrepared)
        m_record = m_query->record();
    return done || fail(m_query->lastError().text() + QLatin1Char('\n') + sqlQuery(), errorNumber());
}

bool VERadizoSQLDataSource::update()
{
    m_countedRows = -1;
    return m_query ? executeQuery() : open();
}

// Call it after each move of the query. Reports an error, which would otherwise look like the end of the rows.
bool VERadizoSQLDataSource::stepped(bool moved)
{
    // A forward-only source counts m_recno itself, because hasNext() may have moved the query one
    // row further than the cursor.
    if (!m_forwardOnly)
        m_recno = m_query->at();
    if (!moved && m_query->isActive() && m_query->lastError().isValid())
        fail(m_query->lastError().text(), errorNumber());
    return moved;
}

void VERadizoSQLDataSource::saveBuffer()
{
    if (!m_query || !m_query->isValid() || isSaved(m_query->at()))
        return;
    QVector<QVariant> row(m_record.count());
    for (int column = 0; column < row.size(); column++)
        row[column] = m_query->value(column);
    m_savedRows.append(row);
    if (m_savedRows.size() > savedSqlRows)
        m_savedRows.removeFirst();
    // The query stands on the row just appended, and the saved rows are consecutive. At row 6 with
    // three rows saved, the first is 6 + 1 - 3 = 4.
    m_firstSavedRow = m_query->at() + 1 - m_savedRows.size();
}

// Forward-only: reads the row after the current one into m_savedRows, unless it is there. False: there is none.
bool VERadizoSQLDataSource::fetchRow()
{
    // If the cursor is on row 4 and hasNext() has fetched row 5, next() finds it here and the
    // query doesn't move. Reading again would skip a row.
    if (!isSaved(m_recno + 1) && stepped(m_query->next()))
        saveBuffer();
    return isSaved(m_recno + 1);
}

bool VERadizoSQLDataSource::first()
{
    if (!m_query)
        return false;
    // A forward-only query can't go back to its first row, so this gives false once the cursor has
    // left its place before the rows.
    return m_forwardOnly ? m_recno < 0 && next() : stepped(m_query->first());
}

// A forward-only source stays on its current row. But if the query has just run again, for the
// parent's previous row, reads it to its end.
bool VERadizoSQLDataSource::last()
{
    if (!m_query || !m_forwardOnly)
        return m_query && stepped(m_query->last());
    if (m_recno < 0)
        while (next()) { }
    return true;
}

bool VERadizoSQLDataSource::next()
{
    if (!m_query)
        return false;
    if (m_forwardOnly) {
        if (!fetchRow())
            return false;
        m_recno++;
        m_steppedBack = false;
        return true;
    }
    if (stepped(m_query->next()))
        return true;
    // The failed step has put the query behind the last row. This returns it to the last row, so
    // value() still works after the end is reached.
    stepped(m_query->previous());
    return false;
}

bool VERadizoSQLDataSource::previous()
{
    if (!m_query)
        return false;
    if (m_forwardOnly) {
        // One step back is allowed until next() moves forward again, even if an older row is still
        // saved.
        if (m_steppedBack || !isSaved(m_recno - 1))
            return false;
        m_recno--;
        m_steppedBack = true;
        return true;
    }
    if (stepped(m_query->previous()))
        return true;
    stepped(m_query->next());
    return false;
}

bool VERadizoSQLDataSource::hasNext()
{
    if (!m_query)
        return false;
    bool more = false;
    if (m_forwardOnly) {
        more = fetchRow();
    } else {
        more = stepped(m_query->next());
        // Undoes the trial step. It also works at the end, where previous() leads from behind the
        // last row to the last row.
        stepped(m_query->previous());
    }
    // False means that neither this source nor an open parent has another row.
    return more || (parentDataSource() && parentDataSource()->isOpened() && parentDataSource()->hasNext());
}

bool VERadizoSQLDataSource::seek(int row)
{
    // A row below -1 doesn't move the cursor, and the result just tells whether there is a query.
    if (!m_query || row < QSql::BeforeFirstRow)
        return m_query != nullptr;
    if (!m_forwardOnly)
        return stepped(m_query->seek(row));
    // From row 10, seek(9) finds its row saved. seek(4) runs the query again, which puts m_recno
    // at -1, and the loop below then calls next() five times.
    if (row < m_recno && !isSaved(row) && !executeQuery())
        return false;
    m_recno = qMin(m_recno, row);
    while (m_recno < row && next()) { }
    return row >= 0 && m_recno == row;
}

int VERadizoSQLDataSource::size() const
{
    // Qt gives -1 if the driver can't tell the number of rows, and before the query has run.
    return m_query ? m_query->size() : 0;
}

bool VERadizoSQLDataSource::isValid() const
{
    return m_query && (m_forwardOnly ? isSaved(m_recno) : m_query->isValid());
}

QVariant VERadizoSQLDataSource::value(QString const &column, bool *ok, int role) const
{
    if (column == QLatin1String("0") || column == QLatin1String("1"))
        return answer(ok, true, QStringLiteral("0"));
    const int index = columnIndexByName(column);
    if (index >= 0)
        return value(index, ok, role);
    if (m_query)
        qWarning("Column '%s' not found in %s", qUtf8Printable(column), qUtf8Printable(id()));
    return answer(ok, false);
}

QVariant VERadizoSQLDataSource::value(int column, bool *ok, int role) const
{
    if (!m_query)
        return {};
    // Column headings need an open query but no current row, so this comes before the check of the
    // row.
    if (role == HeaderDisplay)
        return columnName(column);
    if (!isValid() || column < 0 || column >= m_record.count())
        return answer(ok, true);
    // The query may already be on the next row, so its own values could be the wrong ones. With
    // m_recno 5 and first saved row 4, the row is at index 1.
    return answer(ok, true, m_forwardOnly ? m_savedRows.at(m_recno - m_firstSavedRow).at(column) : m_query->value(column));
}

QStringList VERadizoSQLDataSource::columnNames()
{
    static const QRegularExpression betweenWords("\\W+", QRegularExpression::UseUnicodePropertiesOption);
    static char const *const keywords[] = {"select", "as", "show"};
    QStringList names;
    // Works on the text alone, without a connection. "SELECT id, name AS n FROM t" gives id, name
    // and n. Table prefixes and function names before FROM are listed too, as they are words like
    // the others.
    for (QString const &word : specText().split(betweenWords, Qt::SkipEmptyParts)) {
        if (word.compare(QLatin1String("from"), Qt::CaseInsensitive) == 0)
            break;
        const bool number = word.size() > 1 && word.at(0).isDigit();
        if (!number && wordToIndex(keywords, word, -1, Qt::CaseInsensitive) < 0 && !names.contains(word, Qt::CaseInsensitive))
            names.append(word);
    }
    return names;
}
