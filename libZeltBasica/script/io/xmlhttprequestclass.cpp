#include "xmlhttprequestclass.h"
#include "processes/vcintento.h"
#include "processes/vclatido.h"
#include "processes/vcparada.h"
#include "script/evaluacionscript.h"
#include "script/registraclase.h"
#include "script/values/vbytearrayclass.h"
#include <QNetworkReply>
#include <QScopeGuard>
#include <QSslConfiguration>
#include <QSslKey>

static constexpr int nEsperaHttp = 30 * 60 * 1000;
static constexpr int nRedireccionesMaximas = 5;

static QScriptValue mySpecialXMLHttpRequestConstructor(QScriptContext *, QScriptEngine *pMotor)
{
    return CedeAlScript(*pMotor, new XMLHttpRequestClass(pMotor));
}

void registerXMLHttpRequestClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "XMLHttpRequest", XMLHttpRequestClass::staticMetaObject, mySpecialXMLHttpRequestConstructor);
}

QScriptValue XMLHttpRequestClass::constructor(QScriptContext *, QScriptEngine *pMotor)
{
    return EnvuelveParaScript(*pMotor, new XMLHttpRequestClass(pMotor));
}

XMLHttpRequestClass::XMLHttpRequestClass(QScriptEngine *pMotor)
    : m_pMotor(pMotor)
{
    m_limite.setSingleShot(true);
    connect(&m_limite, &QTimer::timeout, this, &XMLHttpRequestClass::requestTimeout);
}

XMLHttpRequestClass::~XMLHttpRequestClass() { SueltaReply(); }

// --- The request -------------------------------------------------------------------------------------------------------

// False: the text contains a line break, which would begin another header or another request.
bool XMLHttpRequestClass::AdmiteEnCabecera(QString const &szTexto)
{
    const bool bLimpio = !szTexto.contains(QLatin1Char('\r')) && !szTexto.contains(QLatin1Char('\n'));
    if (!bLimpio && context())
        context()->throwError(QScriptContext::SyntaxError, tr("Una cabecera HTTP no puede contener saltos de línea"));
    return bLimpio;
}

void XMLHttpRequestClass::open(QString const &method, QString const &url, bool async, QString const &username, QString const &password)
{
    if (m_eEstado != eSinEnviar || !AdmiteEnCabecera(method))
        return;
    QUrl destino(url);
    if (!username.isEmpty())
        destino.setUserName(username);
    if (!password.isEmpty())
        destino.setPassword(password);
    m_peticion.setUrl(destino);
    m_baMetodo = method.toLatin1();
    m_bAsincrona = async;
    PonEstado(eAbierta);
}

void XMLHttpRequestClass::setRequestHeader(QString const &name, QString const &value)
{
    if (AdmiteEnCabecera(name + value))
        m_peticion.setRawHeader(name.toLatin1(), value.toLatin1());
}

bool XMLHttpRequestClass::setClientCertificate(QString const &szCertificado, QString const &szKey, QString const &szPassword)
{
    const QSslCertificate certificado(szCertificado.toLatin1());
    const QSslKey clave(szKey.toLatin1(), QSsl::Rsa, QSsl::Pem, QSsl::PrivateKey, szPassword.toUtf8());
    if (certificado.isNull() || clave.isNull())
        return false;
    QSslConfiguration tls = QSslConfiguration::defaultConfiguration();
    tls.setLocalCertificate(certificado);
    tls.setPrivateKey(clave);
    m_peticion.setSslConfiguration(tls);
    return true;
}

void XMLHttpRequestClass::send(QScriptValue const &data)
{
    if (m_eEstado != eAbierta || m_pReply)
        return;
    m_baCuerpo.reset();
    if (!data.isNull())
        m_baCuerpo = data.isObject() ? qscriptvalue_cast<QByteArray>(data) : data.toString().toUtf8();
    m_enCurso = thisObject();
    const QByteArray baMetodo = m_baMetodo.toUpper();
    if (baMetodo != "GET" && baMetodo != "HEAD" && baMetodo != "OPTIONS")
        VCIntento::NoSeDeshace(QString::fromLatin1(baMetodo) + QLatin1Char(' ') + m_peticion.url().toString(QUrl::RemoveUserInfo | QUrl::RemoveQuery));
    m_red.s_nEnviadas++;
    Lanza();
    if (!m_bAsincrona)
        waitForRequestComplete();
}

void XMLHttpRequestClass::Lanza()
{
    // The reply to HEAD has no body, but sendCustomRequest() would wait for one.
    m_pReply = m_baMetodo.toUpper() == "HEAD" ? m_red.head(m_peticion)
        : m_baCuerpo                          ? m_red.sendCustomRequest(m_peticion, m_baMetodo, *m_baCuerpo)
                                              : m_red.sendCustomRequest(m_peticion, m_baMetodo);
    connect(m_pReply, &QNetworkReply::metaDataChanged, this, &XMLHttpRequestClass::requestMetaDataChanged);
    connect(m_pReply, &QNetworkReply::readyRead, this, &XMLHttpRequestClass::requestDownloadProgress);
    connect(m_pReply, &QNetworkReply::finished, this, &XMLHttpRequestClass::requestFinished);
    m_limite.start(m_nTimeout > 0 ? m_nTimeout : nEsperaHttp);
}

// deleteLater(): the caller may be a handler of the reply's own signals.
void XMLHttpRequestClass::SueltaReply()
{
    m_limite.stop();
    if (QNetworkReply *pReply = std::exchange(m_pReply, nullptr)) {
        pReply->disconnect(this);
        pReply->abort();
        pReply->deleteLater();
    }
}

void XMLHttpRequestClass::abort()
{
    SueltaReply();
    m_enCurso = QScriptValue();
}

// --- Waiting -----------------------------------------------------------------------------------------------------------

void XMLHttpRequestClass::processEvents() { VCIntento::AtiendeLosDeScript(); }

void XMLHttpRequestClass::waitForRequestComplete()
{
    const auto deja = qScopeGuard([this] {
        if (m_eEstado != eHecha)
            abort();
    });
    QTimer despierta;
    despierta.start(VCLatido::nMilisegundos);
    while (m_pReply && m_eEstado != eHecha && !VCEvaluacionScript::EstaCortada()) {
        VCIntento::AtiendeEventos(QEventLoop::ExcludeUserInputEvents | QEventLoop::WaitForMoreEvents, true);
        VCParada::Mira();                                 // throws when the user stops the run
    }
}

// --- The reply ---------------------------------------------------------------------------------------------------------

static bool EsHttps(QUrl const &url) { return url.scheme() == QLatin1String("https"); }

static bool MismoOrigenHttp(QUrl const &una, QUrl const &otra)
{
    const int nPuerto = EsHttps(una) ? 443 : 80;
    return una.scheme() == otra.scheme() && una.host() == otra.host() && una.port(nPuerto) == otra.port(nPuerto);
}

// Follows redirects. If one isn't followed, its response is the final reply: after too many redirects, to other protocols
// such as local files, and from https to http if the request has a body.
void XMLHttpRequestClass::requestMetaDataChanged()
{
    const QVariant redireccion = m_pReply->attribute(QNetworkRequest::RedirectionTargetAttribute);
    const QUrl actual = m_peticion.url();
    QUrl destino = actual.resolved(redireccion.toUrl());
    const bool bDestapa = EsHttps(actual) && m_baCuerpo && !m_baCuerpo->isEmpty();
    const bool bAdmitido = EsHttps(destino) || (destino.scheme() == QLatin1String("http") && !bDestapa);
    if (!redireccion.isValid() || !bAdmitido || m_nRedirecciones >= nRedireccionesMaximas)
        return;
    if (!MismoOrigenHttp(actual, destino)) {
        for (char const *szCabecera : {"Authorization", "Cookie", "Host"})
            m_peticion.setRawHeader(szCabecera, QByteArray());
        m_peticion.setSslConfiguration(QSslConfiguration::defaultConfiguration());
    } else if (destino.userInfo().isEmpty()) {
        destino.setUserInfo(actual.userInfo(QUrl::FullyEncoded));
    }
    m_nRedirecciones++;
    m_peticion.setUrl(destino);
    SueltaReply();
    Lanza();
}

// Connected to readyRead(): downloadProgress() isn't emitted for data that arrives early.
void XMLHttpRequestClass::requestDownloadProgress()
{
    const qint64 nRecibidos = m_pReply->bytesAvailable();
    if (m_nTimeout <= 0)
        m_limite.start(nEsperaHttp);
    if (nRecibidos > VByteArrayClass::LongitudMaxima / 2) {                  // converted to text it needs twice as much
        SueltaReply();
        Acaba(QNetworkReply::UnknownContentError);
    } else if (nRecibidos > 0 && m_eEstado == eAbierta) {
        const QScriptValue vivo = m_enCurso;
        PonEstado(eConCabeceras);
        if (m_eEstado == eConCabeceras && m_pReply)       // the handler may have aborted the request, or waited for its end
            PonEstado(eCargando);
    }
}

void XMLHttpRequestClass::requestFinished()
{
    m_limite.stop();
    m_pReply->disconnect(this);
    if (m_pReply->isReadable())
        m_baRespuesta += m_pReply->readAll();
    ConvierteRespuesta();
    Acaba(m_pReply->error() == QNetworkReply::NoError && FaltanBytes() ? QNetworkReply::RemoteHostClosedError : m_pReply->error());
}

// True: the reply is shorter than announced. Qt doesn't notice this if the connection ends together with the headers.
bool XMLHttpRequestClass::FaltanBytes() const
{
    const bool bSinCuerpo = m_baMetodo.toUpper() == "HEAD" || status() == 204 || status() == 304;
    return !bSinCuerpo && !m_pReply->hasRawHeader("Content-Encoding") && !m_pReply->hasRawHeader("Transfer-Encoding")
        && m_baRespuesta.size() < m_pReply->rawHeader("Content-Length").toLongLong();
}

void XMLHttpRequestClass::requestTimeout()
{
    const QScriptValue vivo = m_enCurso;
    m_alAgotarse.call();
    SueltaReply();
    Acaba(QNetworkReply::TimeoutError);
}

void XMLHttpRequestClass::ConvierteRespuesta()
{
    if (m_szTipoRespuesta == QLatin1String("json")) {
        if (!m_pMotor)
            return;
        QScriptValue analiza = m_pMotor->globalObject().property(QStringLiteral("JSON")).property(QStringLiteral("parse"));
        m_respuesta = analiza.call(QScriptValue(), QScriptValueList {responseText()});
        if (m_respuesta.isError()) {
            m_pMotor->clearExceptions();
            m_respuesta = m_pMotor->nullValue();
        }
    } else if (m_szTipoRespuesta == QLatin1String("arraybuffer")) {
        if (m_pMotor)
            m_respuesta = VByteArrayClass::toScriptValue(m_pMotor, m_baRespuesta);
    } else {
        m_respuesta = responseText();
    }
}

void XMLHttpRequestClass::PonEstado(EEstado eEstado)
{
    if (std::exchange(m_eEstado, eEstado) != eEstado)
        m_alCambiar.call();
}

void XMLHttpRequestClass::Acaba(int nError)
{
    m_nError = nError;
    const QScriptValue vivo = m_enCurso;
    PonEstado(eHecha);
    emit requestComplete();
    m_enCurso = QScriptValue();
}

int XMLHttpRequestClass::status() const { return m_pReply ? m_pReply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt() : 0; }

QString XMLHttpRequestClass::statusText() const
{
    return m_pReply ? m_pReply->attribute(QNetworkRequest::HttpReasonPhraseAttribute).toString() : QString();
}

QString XMLHttpRequestClass::getAllResponseHeaders() const
{
    QByteArray baCabeceras;
    if (m_pReply) {
        for (QNetworkReply::RawHeaderPair const &cabecera : m_pReply->rawHeaderPairs())
            baCabeceras += cabecera.first + ": " + cabecera.second + '\n';
    }
    return QString::fromUtf8(baCabeceras);
}

QScriptValue XMLHttpRequestClass::getResponseHeader(QString const &name) const
{
    if (!m_pReply || !m_pReply->hasRawHeader(name.toLatin1()))
        return QScriptValue(QScriptValue::NullValue);
    return QString::fromUtf8(m_pReply->rawHeader(name.toLatin1()));
}
