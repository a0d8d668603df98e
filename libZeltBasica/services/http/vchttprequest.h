#pragma once
#include <QMap>
#include <QObject>
#include <QStringList>

class VCHttpResponse;

// A request that reached the platform from the web. It travels to the application server, and scripts read it.
class VCHttpRequest : public QObject
{
    Q_OBJECT
public:
    explicit VCHttpRequest(QObject *pPadre) : QObject(pPadre) {}

    virtual bool LoadBinary(QDataStream &flujo);
    virtual void SaveBinary(QDataStream &flujo) const;
    virtual void Procesar(VCHttpResponse *, QString const &) {}          // answers it; see VCHttpRequestKorlan
    void SetUri(QString const &szUri);

    QMultiMap<QString, QString> m_headers;   // names may be repeated in all three
    QMultiMap<QString, QString> m_GET;
    QMultiMap<QString, QString> m_POST;
    QString m_szUnparsedUri;
    QString m_szUri;
    QString m_szPathInfo;
    QString m_szMethod;
    QByteArray m_baBody;
    QStringList m_aszUri;                    // the URI split at "/", empty parts too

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
    QString body() const { return QString::fromLatin1(m_baBody.constData()); }       // up to a zero
    QByteArray rawBody() const { return m_baBody; }
};
