#pragma once
#include "veradizodatasource.h"
#include "veradizosqlstatement.h"
#include <QSqlRecord>
#include <memory>

class QSqlDatabase;
class QSqlQuery;

// A source that runs an SQL query, on a connection of the application, or on its own, which is closed
// with the source. A forward-only source doesn't keep the result in memory: it can step back one row, and
// runs the query again to seek further back.
class VERadizoSQLDataSource : public VERadizoDataSource
{
    Q_OBJECT
public:
    explicit VERadizoSQLDataSource(QObject *parent = nullptr);
    ~VERadizoSQLDataSource() override;

    void setForwardOnly(bool on) { m_forwardOnly = on; }
    bool isForwardOnly() const { return m_forwardOnly; }
    void setSqlQuery(QString const &sql) { m_statement = VERadizoSQLStatement(sql, nullptr); }
    QString sqlQuery() const { return m_statement.text(); }            // with its placeholders
    QSqlQuery *queryObject() const { return m_query.get(); }           // null if closed

    void setDriver(QString const &driver) { m_driver = driver; }
    QString dbDriver() const { return m_driver; }
    void setHost(QString const &host) { m_host = host; }
    QString dbHost() const { return m_host; }
    void setPort(QString const &port) { m_port = port; }
    QString dbPort() const { return m_port; }
    void setDB(QString const &database) { m_database = database; }      // "{FILE}" marks a file name
    QString dbDatabase() const { return m_database; }
    static QString databaseName(QString const &database);               // as the driver expects it
    void setUser(QString const &user) { m_user = user; }
    QString dbUser() const { return m_user; }
    void setPassword(QString const &password) { m_password = password; }       // never written to a file
    QString dbPassword() const { return m_password; }
    void setConnectOptions(QString const &options) { m_connectOptions = options; }
    QString connectOptions() const { return m_connectOptions; }

    QString privateConnectionID() const { return connectionID() + QLatin1Char('_') + id(); }
    bool connectDatabase(QSqlDatabase &database);
    bool disconnectDatabase();
    static bool queryIsValid(QString const &sql);       // false: empty, or begins with INSERT, UPDATE, DELETE or TRUNCATE
    bool executeQuery();
    void saveBuffer();

    int rowCount() const override { return size(); }
    int columnCount() const override { return m_query ? m_record.count() : -1; }
    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;
    bool open() override;
    bool close() override;
    bool first() override;
    bool last() override;
    bool next() override;
    bool previous() override;
    bool hasNext() override;
    bool seek(int row) override;
    int size() const override;
    bool update() override;
    QVariant value(QString const &column, bool *ok = nullptr, int role = PlainValue) const override;
    QVariant value(int column, bool *ok = nullptr, int role = PlainValue) const override;
    bool isValid() const override;
    void evaluate(VERadizoEvaluator *evaluator) override;
    QStringList columnNames() override;                 // guessed from the statement, for the designer
    QString columnName(int column) const override { return m_record.fieldName(column); }
    bool hasColumn(QString const &name) const override { return columnIndexByName(name) >= 0; }
    using VERadizoDataSource::hasColumn;
    int columnIndexByName(QString const &name) const override { return m_record.indexOf(name); }

private:
    bool createQuery();
    int errorNumber() const;
    bool stepped(bool moved);
    bool fetchRow();
    bool isSaved(int row) const { return row >= m_firstSavedRow && row < m_firstSavedRow + m_savedRows.size(); }

    std::unique_ptr<QSqlQuery> m_query;
    VERadizoSQLStatement m_statement;
    QString m_preparedText;                             // a child source reuses the prepared query for each parent row
    QSqlRecord m_record;                                // for the column names
    QString m_ownConnection;                            // name of the connection that this source has added
    bool m_forwardOnly = false;
    QList<QVector<QVariant>> m_savedRows;               // forward-only: the last rows fetched; m_recno is among them
    int m_firstSavedRow = 0;
    bool m_steppedBack = false;
    QString m_driver;
    QString m_host;
    QString m_database;
    QString m_user;
    QString m_password;
    QString m_port;
    QString m_connectOptions;
};
