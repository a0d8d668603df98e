/*
 * Holds a response as plain data, which can be filled directly or through the slots. LoadBinary
 * and SaveBinary carry the four fields through a stream, so a new field must be added to both.
 */
#pragma once
#include <QMap>
#include <QObject>
#include <QStringList>

// The response to a request from the web. Processes and scripts fill it in.
class VCHttpResponse : public QObject
{
    Q_OBJECT
public:
    explicit VCHttpResponse(QObject *pPadre) : QObject(pPadre) {}

    virtual bool LoadBinary(QDataStream &flujo);
    virtual void SaveBinary(QDataStream &flujo) const;

    QByteArray m_baBody;
    QString m_szContentType;
    // One value for a name: setting a header again replaces the earlier value. Names that differ
    // in case are different headers.
    QMap<QString, QString> m_headers;
    // 0 means that no status has been set. The fixed width keeps the stored form the same on all
    // platforms.
    qint32 m_nStatus = 0;

public slots:
    void setBody(QString szBody) { m_baBody = szBody.toUtf8(); }
    QString body() const { return QString::fromLatin1(m_baBody.constData()); }       // up to the first zero byte
    void setRawBody(QByteArray baBody) { m_baBody = baBody; }
    QByteArray rawBody() const { return m_baBody; }
    void setContentType(QString szContentType) { m_szContentType = szContentType; }
    QString contentType() const { return m_szContentType; }
    QStringList headerKeys() const { return m_headers.keys(); }
    QString header(QString szHeader) const { return m_headers.value(szHeader); }
    void setHeader(QString szHeader, QString szValue) { m_headers.insert(szHeader, szValue); }
    void setStatus(int nEstatus) { m_nStatus = nEstatus; }
    int status() const { return m_nStatus; }
};
