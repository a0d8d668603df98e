#include "vcnetworkaccessmanager.h"
#include "credenciales.h"
#include <QCoreApplication>
#include <QEventLoop>
#include <QNetworkProxy>
#include <QNetworkReply>
#include <QScopedValueRollback>
#include <QSettings>
#include <QTimer>
#include <memory>

static constexpr int TamTrozo = 1024 * 1024;

VCNetworkAccessManager::VCNetworkAccessManager(QObject *pParent)
    : QNetworkAccessManager(pParent)
{
    connect(this, &QNetworkAccessManager::finished, this, &VCNetworkAccessManager::OnDone);
    loadSettings();
}

// One in clear, of older settings, moves to the keyring as soon as there is one to take it.
static QString GetPasswordProxy(QSettings &settings, QString const &szCredencial)
{
    const QString szEnClaro = settings.value(QStringLiteral("password")).toString();
    if (szEnClaro.isEmpty())
        return LeeCredencial(szCredencial);
    if (GuardaCredencial(szCredencial, szEnClaro))
        settings.remove(QStringLiteral("password"));
    return szEnClaro;
}

QNetworkProxy VCNetworkAccessManager::LeeProxy(QSettings &settings, QString const &szCredencial)
{
    if (!settings.value(QStringLiteral("enabled")).toBool())
        return QNetworkProxy();
    return QNetworkProxy(settings.value(QStringLiteral("type")).toInt() ? QNetworkProxy::HttpProxy : QNetworkProxy::Socks5Proxy,
                         settings.value(QStringLiteral("hostName")).toString(), quint16(settings.value(QStringLiteral("port"), 1080).toUInt()),
                         settings.value(QStringLiteral("userName")).toString(), GetPasswordProxy(settings, szCredencial));
}

namespace {
// Not that of the whole application, which is the web browser's.
struct VCProxyDelSistema : QNetworkProxyFactory
{
    QList<QNetworkProxy> queryProxy(QNetworkProxyQuery const &consulta) override { return systemProxyForQuery(consulta); }
};
}

void VCNetworkAccessManager::loadSettings()
{
    QSettings settings(QStringLiteral("Korlan"), QCoreApplication::applicationName());
    settings.beginGroup(QStringLiteral("proxy"));
    const QNetworkProxy proxy = LeeProxy(settings, QStringLiteral("proxy/password"));
    if (proxy.type() == QNetworkProxy::DefaultProxy)
        setProxyFactory(new VCProxyDelSistema);
    else
        setProxy(proxy);
}

bool VCNetworkAccessManager::GetURL(QString const &szUrl, QIODevice *pDestino)
{
    const QScopedValueRollback<QIODevice *> destino(m_pDestino, pDestino);
    m_bHecho = m_bFallo = false;
    QNetworkRequest peticion {QUrl(szUrl)};
    peticion.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::UserVerifiedRedirectPolicy);
    QEventLoop espera;
    connect(this, &QNetworkAccessManager::finished, &espera, &QEventLoop::quit);
    const std::unique_ptr<QNetworkReply> pRespuesta(get(peticion));
    connect(pRespuesta.get(), &QNetworkReply::redirected, pRespuesta.get(), &QNetworkReply::redirectAllowed);
    QTimer limite;
    limite.setSingleShot(true);
    limite.start(m_nEsperaMaxima);
    connect(&limite, &QTimer::timeout, pRespuesta.get(), &QNetworkReply::abort);
    connect(pRespuesta.get(), &QNetworkReply::downloadProgress, &limite, [&limite] { limite.start(); });
    espera.exec(QEventLoop::ExcludeUserInputEvents);
    return m_bHecho && !m_bFallo;
}

void VCNetworkAccessManager::OnDone(QNetworkReply *pRespuesta)
{
    m_bHecho = true;
    m_bFallo = pRespuesta->error() != QNetworkReply::NoError;
    while (m_pDestino && !m_bFallo && pRespuesta->bytesAvailable()) {
        const QByteArray trozo = pRespuesta->read(TamTrozo);
        m_bFallo = trozo.isEmpty() || m_pDestino->write(trozo) != trozo.size();
    }
}
