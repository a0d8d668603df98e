#include "veradizosource.h"
#include "ficheros.h"
#include "report/definition/veradizodef.h"
#include "veradizoutils.h"
#include "veradizoxmldefreader.h"
#include "veradizoxmldefwriter.h"
#include <QBuffer>
#include <QSqlDatabase>
#include <QSqlDriver>
#include <QSqlError>
#include <QSqlQuery>
#include <QTextCodec>

// Returns a UTF-8 document in another encoding, or unchanged if that encoding would lose something.
static QByteArray definitionInEncoding(QByteArray const &utf8, QString const &encoding)
{
    QTextCodec *codec = QTextCodec::codecForName(encoding.toLatin1());
    if (!codec || codec->name() == "UTF-8")
        return utf8;
    QString text = QString::fromUtf8(utf8);
    text.replace(text.indexOf(QLatin1String("UTF-8")), 5, QString::fromLatin1(codec->name()));
    const QByteArray encoded = codec->fromUnicode(text);
    return codec->toUnicode(encoded) == text && QXmlStreamReader(encoded).readNextStartElement() ? encoded : utf8;
}

bool VERadizoSource::fail(QString const &message) const
{
    if (m_reportDef)
        m_reportDef->error()->setError(message, -1);
    return false;
}

void VERadizoSource::setFileName(QString const &fileName)
{
    m_fileName = fileName;
    VERadizoUtils::saveFilePath("REPORT_PATH", fileName);
}

void VERadizoSource::copyFrom(VERadizoSource const *other)
{
    const QHash<QString, QString> parameters = m_parameters;
    *this = *other;
    m_parameters = parameters;
    setFileName(m_fileName);
}

bool VERadizoSource::load(VERadizoXMLDefReader &reader)
{
    using S = VERadizoSource;
    static bool (S::*const steps[])(VERadizoXMLDefReader &) = {&S::loadFromFile, &S::loadFromDatabase, &S::loadFromHttp,
                                                               &S::loadFromFtp, &S::loadFromCustomSource, &S::loadFromString};
    if (m_sourceType != String)
        m_reportDefXML.clear();
    else if (m_reportDefXML.isEmpty())
        return fail(tr("Report definition XML string is undefined."));
    if (size_t(m_sourceType) < std::size(steps) && !(this->*steps[m_sourceType])(reader))
        return false;
    evaluateParameters();
    return true;
}

bool VERadizoSource::save(VERadizoXMLDefWriter &writer)
{
    using S = VERadizoSource;
    static bool (S::*const steps[])(VERadizoXMLDefWriter &) = {&S::saveToFile, &S::saveToDatabase, &S::saveToHttp, &S::saveToFtp,
                                                               &S::saveToCustomSource};
    return size_t(m_sourceType) >= std::size(steps) || (this->*steps[m_sourceType])(writer);
}

bool VERadizoSource::parse(VERadizoXMLDefReader &reader, QIODevice *device)
{
    return reader.read(device, m_reportDefXML)
        || fail(tr("Parse error in file %1 at line %2, column %3:\n%4")
                    .arg(m_fileName, QString::number(reader.lineNumber()), QString::number(reader.columnNumber()), reader.errorString()));
}

bool VERadizoSource::loadFromFile(VERadizoXMLDefReader &reader)
{
    QFile file(m_fileName);
    if (m_fileName.isEmpty() || !file.open(QIODevice::ReadOnly))
        return fail(tr("Cannot open file %1").arg(m_fileName));
    VERadizoUtils::saveFilePath("REPORT_PATH", m_fileName);             // again: this may be another thread
    return parse(reader, &file);
}

bool VERadizoSource::loadFromString(VERadizoXMLDefReader &reader)
{
    return parse(reader, nullptr);
}

bool VERadizoSource::loadFromDatabase(VERadizoXMLDefReader &reader)
{
    const QString statement = loadQuery();
    if (statement.isEmpty())
        return fail(tr("Report load sql query is undefined."));
    {
        QSqlQuery query(database());
        if (!execute(query, statement, {keyValue}))
            return false;
        if (!query.next())
            return fail(tr("No report definition found!"));
        m_reportDefXML = query.value(0).toString();
    }
    return m_reportDefXML.isEmpty() ? fail(tr("Report definition is empty!")) : loadFromString(reader);
}

static QByteArray definitionAsUtf8(VERadizoXMLDefWriter &writer)
{
    QBuffer buffer;
    buffer.open(QIODevice::WriteOnly);
    writer.setCodec("UTF-8");
    writer.write(&buffer);
    writer.setDevice(nullptr);
    return buffer.data();
}

bool VERadizoSource::saveToFile(VERadizoXMLDefWriter &writer)
{
    QString reason;
    return EscribeFichero(m_fileName, definitionInEncoding(definitionAsUtf8(writer), writer.reportDef()->option()->encoding()), &reason)
        || fail(tr("Cannot write file %1:\n%2.").arg(m_fileName, reason));
}

bool VERadizoSource::saveToDatabase(VERadizoXMLDefWriter &writer)
{
    if (m_reportDefXML.isEmpty())
        return fail(tr("Report definition is empty!"));
    const QString statement = saveQuery();
    if (statement.isEmpty())
        return fail(tr("Report save sql query is undefined."));
    QSqlQuery query(database());
    if (!execute(query, statement, {QString::fromUtf8(definitionAsUtf8(writer)), keyValue}))
        return false;
    if (query.numRowsAffected() != 0)
        return true;
    // Either the row no longer exists, or this database counts only rows that have changed.
    return execute(query, loadQuery(), {keyValue}) && (query.next() || fail(tr("No report definition found!")));
}

QSqlDatabase VERadizoSource::database() const
{
    return m_connectionID.isEmpty() ? QSqlDatabase::database() : QSqlDatabase::database(m_connectionID);
}

QString VERadizoSource::quoted(QString const &identifier) const
{
    const QSqlDatabase connection = database();
    return connection.isValid() ? connection.driver()->escapeIdentifier(identifier, QSqlDriver::TableName) : identifier;
}

QString VERadizoSource::loadQuery() const
{
    if (reportColumn.isEmpty() || table.isEmpty())
        return {};
    return QStringLiteral("SELECT %1 FROM %2 WHERE %3 = ?").arg(quoted(reportColumn), quoted(table), quoted(keyColumn));
}

QString VERadizoSource::saveQuery() const
{
    if (reportColumn.isEmpty() || table.isEmpty())
        return {};
    return QStringLiteral("UPDATE %1 SET %2 = ? WHERE %3 = ?").arg(quoted(table), quoted(reportColumn), quoted(keyColumn));
}

bool VERadizoSource::execute(QSqlQuery &query, QString const &statement, QStringList const &values) const
{
    if (!database().isOpen())
        return fail(tr("Database is not connected."));
    if (query.prepare(statement)) {
        for (QString const &value : values)
            query.addBindValue(value);
        if (query.exec())
            return true;
    }
    return fail(query.lastError().text());
}

void VERadizoSource::evaluateParameters()
{
    for (auto it = m_parameters.cbegin(); it != m_parameters.cend(); ++it) {
        const QString value = it.value().toHtmlEscaped().replace(QLatin1Char('\''), QLatin1String("&apos;"));
        m_reportDefXML.replace(QStringLiteral("{{%1}}").arg(it.key()), value);
        m_reportDefXML.replace(QStringLiteral("$P{%1}").arg(it.key()), value);
    }
}
