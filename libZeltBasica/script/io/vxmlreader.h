#pragma once
#include <QObject>
#include <QScriptValue>
#include <QScriptable>
#include <QXmlStreamReader>

class VFile;

// The script class VXmlReader: reads XML token by token. The functions work like those of
// QXmlStreamReader. External entities are an error.
class VXmlReader : public QObject, public QScriptable
{
    Q_OBJECT
public:
    enum TokenType {
        NoToken, Invalid, StartDocument, EndDocument, StartElement, EndElement, Characters, Comment, DTD, EntityReference,
        ProcessingInstruction
    };
    Q_ENUM(TokenType)
    enum Error { NoError, UnexpectedElementError, CustomError, NotWellFormedError, PrematureEndOfDocumentError };
    Q_ENUM(Error)
    enum ReadElementTextBehaviour { ErrorOnUnexpectedElement, IncludeChildElements, SkipChildElements };
    Q_ENUM(ReadElementTextBehaviour)

    VXmlReader() = default;
    explicit VXmlReader(QByteArray const &datos) : m_lector(datos) {}
    explicit VXmlReader(QString const &szDatos) : m_lector(szDatos) {}

public slots:
    void addDataBuffer(QByteArray const &data) { m_lector.addData(data); }
    void addDataString(QString const &szData) { m_lector.addData(szData); }
    void setFile(VFile *pFile);                           // must be open for reading; null: no file
    void clear();

    int readNext();
    bool readNextStartElement();
    void skipCurrentElement() { m_lector.skipCurrentElement(); }
    QString readElementText(int behaviour = 0);
    bool atEnd() const { return m_lector.atEnd(); }

    int tokenType() const { return m_lector.tokenType(); }
    QString tokenString() const { return m_lector.tokenString(); }
    QString name() const { return m_lector.name().toString(); }
    QString namespaceUri() const { return m_lector.namespaceUri().toString(); }
    QString prefix() const { return m_lector.prefix().toString(); }
    QString qualifiedName() const { return m_lector.qualifiedName().toString(); }
    QString text() const { return m_lector.text().toString(); }
    QString processingInstructionData() const { return m_lector.processingInstructionData().toString(); }
    QString processingInstructionTarget() const { return m_lector.processingInstructionTarget().toString(); }
    QString documentEncoding() const { return m_lector.documentEncoding().toString(); }
    QString documentVersion() const { return m_lector.documentVersion().toString(); }
    QString dtdName() const { return m_lector.dtdName().toString(); }
    QString dtdPublicId() const { return m_lector.dtdPublicId().toString(); }
    QString dtdSystemId() const { return m_lector.dtdSystemId().toString(); }
    QString attributeValue(QString const &szQualifiedName) const { return m_lector.attributes().value(szQualifiedName).toString(); }

    bool isStartDocument() const { return m_lector.isStartDocument(); }
    bool isEndDocument() const { return m_lector.isEndDocument(); }
    bool isStartElement() const { return m_lector.isStartElement(); }
    bool isEndElement() const { return m_lector.isEndElement(); }
    bool isCharacters() const { return m_lector.isCharacters(); }
    bool isComment() const { return m_lector.isComment(); }
    bool isDTD() const { return m_lector.isDTD(); }
    bool isEntityReference() const { return m_lector.isEntityReference(); }
    bool isProcessingInstruction() const { return m_lector.isProcessingInstruction(); }
    bool isCDATA() const { return m_lector.isCDATA(); }
    bool isWhitespace() const { return m_lector.isWhitespace(); }
    bool isStandaloneDocument() const { return m_lector.isStandaloneDocument(); }

    qlonglong lineNumber() const { return m_lector.lineNumber(); }
    qlonglong columnNumber() const { return m_lector.columnNumber(); }
    qlonglong characterOffset() const { return m_lector.characterOffset(); }
    int error() const { return m_lector.error(); }
    QString errorString() const { return m_lector.errorString(); }
    bool hasError() const { return m_lector.hasError(); }
    void raiseError(QString const &szMessage = QString()) { m_lector.raiseError(szMessage); }

private:
    QXmlStreamReader m_lector;
    QScriptValue m_fichero;                               // protects the VFile from the garbage collector
    QMetaObject::Connection m_finDelFichero;
};

void registerVXmlReaderClass(QScriptEngine *pMotor);
