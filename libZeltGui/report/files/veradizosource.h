#pragma once
#include <QCoreApplication>
#include <QHash>

class QIODevice;
class QSqlDatabase;
class QSqlQuery;
class VERadizoDef;
class VERadizoXMLDefReader;
class VERadizoXMLDefWriter;

// Loads and saves a report definition. After a failure the functions return false, and the definition has the error.
class VERadizoSource
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoSource)
public:
    enum ReportSourceType : int { File, Database, Http, Ftp, Custom, String };

    VERadizoSource() = default;
    virtual ~VERadizoSource() = default;

    virtual bool load(VERadizoXMLDefReader &reader);
    virtual bool save(VERadizoXMLDefWriter &writer);

    // The functions that only return true are for applications that override them.
    virtual bool loadFromFile(VERadizoXMLDefReader &reader);
    virtual bool loadFromDatabase(VERadizoXMLDefReader &reader);
    virtual bool loadFromHttp(VERadizoXMLDefReader &) { return true; }
    virtual bool loadFromFtp(VERadizoXMLDefReader &) { return true; }
    virtual bool loadFromCustomSource(VERadizoXMLDefReader &) { return true; }
    virtual bool loadFromString(VERadizoXMLDefReader &reader);
    virtual bool saveToFile(VERadizoXMLDefWriter &writer);              // in the report's encoding, or in UTF-8
    virtual bool saveToDatabase(VERadizoXMLDefWriter &writer);
    virtual bool saveToHttp(VERadizoXMLDefWriter &) { return true; }
    virtual bool saveToFtp(VERadizoXMLDefWriter &) { return true; }
    virtual bool saveToCustomSource(VERadizoXMLDefWriter &) { return true; }
    virtual bool saveToString(VERadizoXMLDefReader &) { return true; }

    virtual QString loadQuery() const;                  // has one placeholder: the key
    virtual QString saveQuery() const;                  // has two placeholders: the definition and the key
    // Replaces {{name}} and $P{name} in the text of the definition. load() calls it after reading, so only reportDefXML()
    // and a later load from the text use the result.
    virtual void evaluateParameters();

    void copyFrom(VERadizoSource const *other);         // everything except the parameters
    void addParameter(QString const &name, QString const &value) { m_parameters.insert(name, value); }

    void setSourceType(ReportSourceType type) { m_sourceType = type; }
    ReportSourceType sourceType() const { return m_sourceType; }
    void setReportDef(VERadizoDef *def) { m_reportDef = def; }
    VERadizoDef *reportDef() const { return m_reportDef; }
    void setIntegerReportID(int id) { m_integerReportID = id; }
    int integerReportID() const { return m_integerReportID; }
    void setStringReportID(QString const &id) { m_stringReportID = id; }
    QString stringReportID() const { return m_stringReportID; }
    void setConnectionID(QString const &id) { m_connectionID = id; }    // empty: Qt's default connection
    QString connectionID() const { return m_connectionID; }
    void setReportDefXML(QString const &xml) { m_reportDefXML = xml; }
    QString reportDefXML() const { return m_reportDefXML; }
    void setFileName(QString const &fileName);
    QString fileName() const { return m_fileName; }

    // The place of a definition in a database: this column of the table, in the row whose key column has the key value.
    QString reportColumn;
    QString table;
    QString keyColumn;
    QString keyValue;

protected:
    bool fail(QString const &message) const;            // sets the error; always returns false

private:
    bool parse(VERadizoXMLDefReader &reader, QIODevice *device);
    QSqlDatabase database() const;
    QString quoted(QString const &identifier) const;
    bool execute(QSqlQuery &query, QString const &statement, QStringList const &values) const;

    ReportSourceType m_sourceType = File;
    VERadizoDef *m_reportDef = nullptr;                 // not owned
    int m_integerReportID = 0;
    QString m_fileName;
    QString m_reportDefXML;
    QString m_stringReportID;
    QString m_connectionID;
    QHash<QString, QString> m_parameters;
};

class VERadizoSourceFactory
{
public:
    virtual ~VERadizoSourceFactory() = default;
    virtual VERadizoSource *createReportSource() { return new VERadizoSource; }    // the caller takes ownership
};
