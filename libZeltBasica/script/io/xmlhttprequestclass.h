#pragma once
#include "services/http/vcnetworkaccessmanager.h"
#include <QNetworkRequest>
#include <QScriptValue>
#include <QScriptable>
#include <QTimer>
#include <optional>

// The script class XMLHttpRequest: one request with its redirects. It proceeds while its thread processes events.
class XMLHttpRequestClass : public QObject, protected QScriptable
{
    Q_OBJECT
    Q_PROPERTY(QScriptValue response READ response)
    Q_PROPERTY(QString responseText READ responseText)
    Q_PROPERTY(QString responseType MEMBER m_szTipoRespuesta)
    Q_PROPERTY(int status READ status)
    Q_PROPERTY(QString statusText READ statusText)
    Q_PROPERTY(int readyState READ readyState)
    Q_PROPERTY(int errorCode READ errorCode)
    Q_PROPERTY(int timeout MEMBER m_nTimeout)
    Q_PROPERTY(int UNSENT READ UNSENT CONSTANT)
    Q_PROPERTY(int OPENED READ OPENED CONSTANT)
    Q_PROPERTY(int HEADERS_RECEIVED READ HEADERS_RECEIVED CONSTANT)
    Q_PROPERTY(int LOADING READ LOADING CONSTANT)
    Q_PROPERTY(int DONE READ DONE CONSTANT)
    Q_PROPERTY(QScriptValue ontimeout READ ontimeout WRITE setOntimeout)
    Q_PROPERTY(QScriptValue onreadystatechange READ onreadystatechange WRITE setOnreadystatechange)
public:
    explicit XMLHttpRequestClass(QScriptEngine *pMotor = nullptr);           // null: only texts are converted
    ~XMLHttpRequestClass() override;
    static QScriptValue constructor(QScriptContext *pContexto, QScriptEngine *pMotor);   // the engine doesn't own the instance

    QScriptValue response() const { return m_respuesta; }
    QByteArray responseBytes() const { return m_baRespuesta; }
    QString responseText() const { return QString::fromUtf8(m_baRespuesta); }
    int status() const;
    QString statusText() const;
    int readyState() const { return m_eEstado; }
    int errorCode() const { return m_nError; }            // a QNetworkReply::NetworkError
    QScriptValue ontimeout() const { return m_alAgotarse; }
    void setOntimeout(QScriptValue const &manejador) { m_alAgotarse = manejador; }
    QScriptValue onreadystatechange() const { return m_alCambiar; }
    void setOnreadystatechange(QScriptValue const &manejador) { m_alCambiar = manejador; }

public slots:
    // A line break in a method or a header is an error of the script.
    void open(QString const &method, QString const &url, bool async = true, QString const &username = {}, QString const &password = {});
    void setRequestHeader(QString const &name, QString const &value);
    bool setClientCertificate(QString const &szCertificado, QString const &szKey, QString const &szPassword = {});       // PEM, RSA
    void send() { send(QScriptValue(QScriptValue::NullValue)); }
    void send(QScriptValue const &data);
    void abort();                                         // doesn't change readyState
    QString getAllResponseHeaders() const;
    QScriptValue getResponseHeader(QString const &name) const;
    void waitForRequestComplete();                        // returns at once if no request is running
    void processEvents();

signals:
    void requestComplete();

private:
    enum EEstado { eSinEnviar, eAbierta, eConCabeceras, eCargando, eHecha };
    static int UNSENT() { return eSinEnviar; }
    static int OPENED() { return eAbierta; }
    static int HEADERS_RECEIVED() { return eConCabeceras; }
    static int LOADING() { return eCargando; }
    static int DONE() { return eHecha; }

    void Lanza();
    void SueltaReply();
    void requestMetaDataChanged();
    void requestDownloadProgress();
    void requestFinished();
    bool FaltanBytes() const;
    void requestTimeout();
    void ConvierteRespuesta();
    void PonEstado(EEstado eEstado);
    void Acaba(int nError);
    bool AdmiteEnCabecera(QString const &szTexto);

    QScriptEngine *const m_pMotor;
    VCNetworkAccessManager m_red;
    QTimer m_limite;
    QNetworkRequest m_peticion;
    QByteArray m_baMetodo;
    std::optional<QByteArray> m_baCuerpo;
    bool m_bAsincrona = true;
    int m_nTimeout = 0;                                   // milliseconds, anew for each redirect; 0: half an hour without data
    int m_nRedirecciones = 0;
    QNetworkReply *m_pReply = nullptr;                    // running, or the last one; child of m_red
    QScriptValue m_enCurso;                               // this object: protects it from the garbage collector during the request

    EEstado m_eEstado = eSinEnviar;
    int m_nError = 0;
    QString m_szTipoRespuesta;
    QByteArray m_baRespuesta;
    QScriptValue m_respuesta {QString()};
    QScriptValue m_alAgotarse {QScriptValue::NullValue};
    QScriptValue m_alCambiar {QScriptValue::NullValue};
};

// For QML, which can't use script values: response contains the bytes.
class XMLHttpRequestClassForQml : public XMLHttpRequestClass
{
    Q_OBJECT
    Q_PROPERTY(QByteArray response READ responseBytes)
public:
    using XMLHttpRequestClass::XMLHttpRequestClass;
};

void registerXMLHttpRequestClass(QScriptEngine *pMotor);
