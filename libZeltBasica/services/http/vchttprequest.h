#pragma once
#include <QMap>
#include <QObject>
#include <QStringList>

class VCHttpResponse;

// An HTTP request from the web. It is passed on to the application server. Scripts can read it.
class VCHttpRequest : public QObject
{
    Q_OBJECT
public:
    explicit VCHttpRequest(QObject *pPadre) : QObject(pPadre) {}

    virtual bool LoadBinary(QDataStream &flujo);
    virtual void SaveBinary(QDataStream &flujo) const;
    virtual void Procesar(VCHttpResponse *, QString const &) {}          // fills the response; see VCHttpRequestKorlan
    void SetUri(QString const &szUri);

    QMultiMap<QString, QString> m_headers;   // in all three, names can be repeated
    QMultiMap<QString, QString> m_GET;
    QMultiMap<QString, QString> m_POST;
    QString m_szUnparsedUri;
    QString m_szUri;
    QString m_szPathInfo;
    QString m_szMethod;
    QByteArray m_baBody;
    QStringList m_aszUri;                    // the URI split at "/", with empty parts

public slots:
    QStringList headerKeys() const { return m_headers.keys(); }
    QString header(QString szHeader) const { return m_headers.value(szHeader); }
    QStringList GETkeys() const { return m_GET.keys(); }
    QString GET(QString szGet) const { return m_GET.value(szGet); }
    QStringList POSTkeys() const { return m_POST.keys(); }
    QString POST(QString szPost) const { return m_POST.value(szPost); }
    QString unparsedUri() const { return m_szUnparsedUri; }
    QString uri() const { return m_szUri; }
    QString pathInfo() const { return m_szPathInfo; }
    QString method() const { return m_szMethod; }
    QString body() const { return QString::fromLatin1(m_baBody.constData()); }       // up to the first zero byte
    QByteArray rawBody() const { return m_baBody; }
};
