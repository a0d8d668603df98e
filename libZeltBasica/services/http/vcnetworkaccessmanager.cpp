/*
 * Downloads a URL into a device and makes the caller wait in a local event loop. GetURL starts the
 * request, the readyRead handler moves the data on in pieces, and OnDone writes the rest and sets
 * m_bHecho and m_bFallo, which end the wait and give the result. These members and m_pDestino
 * describe a single download at a time. The proxy is read from the settings on construction.
 */
#include "vcnetworkaccessmanager.h"
#include "credenciales.h"
#include "processes/vcintento.h"
#include "processes/vclatido.h"
#include "processes/vcparada.h"
#include <QCoreApplication>
#include <QNetworkProxy>
#include <QNetworkReply>
#include <QScopedValueRollback>
#include <QSaveFile>
#include <QSettings>
#include <QTemporaryFile>
#include <QTimer>
#include <memory>

static constexpr int TamTrozo = 1024 * 1024;

VCNetworkAccessManager::VCNetworkAccessManager(QObject *pParent)
    : QNetworkAccessManager(pParent)
{
    connect(this, &QNetworkAccessManager::finished, this, &VCNetworkAccessManager::OnDone);
    loadSettings();
}

// Returns the password. If older settings contain it unencrypted, it is moved to the keyring, provided that there is one.
static QString GetPasswordProxy(QSettings &settings, QString const &szCredencial)
{
    const QString szEnClaro = settings.value(QStringLiteral("password")).toString();
    if (szEnClaro.isEmpty())
        return LeeCredencial(szCredencial);
    // The plain entry is removed only once the keyring has accepted the password, so that it can't
    // be lost.
    if (GuardaCredencial(szCredencial, szEnClaro))
        settings.remove(QStringLiteral("password"));
    return szEnClaro;
}

QNetworkProxy VCNetworkAccessManager::LeeProxy(QSettings &settings, QString const &szCredencial)
{
    // A default QNetworkProxy has the type DefaultProxy, which loadSettings takes as the sign to
    // use the system's proxy.
    if (!settings.value(QStringLiteral("enabled")).toBool())
        return QNetworkProxy();
    return QNetworkProxy(settings.value(QStringLiteral("type")).toInt() ? QNetworkProxy::HttpProxy : QNetworkProxy::Socks5Proxy,
                         settings.value(QStringLiteral("hostName")).toString(), quint16(settings.value(QStringLiteral("port"), 1080).toUInt()),
                         settings.value(QStringLiteral("userName")).toString(), GetPasswordProxy(settings, szCredencial));
}

namespace {
// Returns the system's proxy, not the one set for the whole application, which is for the web browser.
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
    // The manager takes ownership of the factory.
    if (proxy.type() == QNetworkProxy::DefaultProxy)
        setProxyFactory(new VCProxyDelSistema);
    else
        setProxy(proxy);
}

// Moves what is available now, without waiting for more: 2.5 MiB go in pieces of 1, 1 and 0.5 MiB.
// With nothing available it succeeds.
static bool Vierte(QIODevice &origen, QIODevice &destino)
{
    while (origen.bytesAvailable()) {
        const QByteArray trozo = origen.read(TamTrozo);
        if (trozo.isEmpty() || destino.write(trozo) != trozo.size())
            return false;
    }
    return true;
}

bool VCNetworkAccessManager::GetURL(QString const &szUrl, QIODevice *pDestino)
{
    // A QSaveFile is written directly, as its content doesn't replace the file until commit(),
    // which is left to the caller. Other devices are filled from a temporary file after a
    // successful download, so a failed one leaves them untouched.
    const bool bDirecto = qobject_cast<QSaveFile *>(pDestino);
    QTemporaryFile entero;
    if (!bDirecto && !entero.open())
        return false;
    // Restores the member on leaving, also when an exception ends the loop below.
    const QScopedValueRollback<QIODevice *> destino(m_pDestino, bDirecto ? pDestino : &entero);
    m_bHecho = m_bFallo = false;
    s_nEnviadas++;
    QNetworkRequest peticion {QUrl(szUrl)};
    peticion.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::NoLessSafeRedirectPolicy);
    const std::unique_ptr<QNetworkReply> pRespuesta(get(peticion));
    // Limits what the reply holds in memory if the data arrives faster than it is written.
    pRespuesta->setReadBufferSize(TamTrozo);
    connect(pRespuesta.get(), &QNetworkReply::readyRead, this, [this, pRespuesta = pRespuesta.get()] {
        // Keeps the server's error page out of the target. The abort makes the reply finish with
        // an error, which OnDone records.
        const bool bError = pRespuesta->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt() >= 400;
        if (bError || !Vierte(*pRespuesta, *m_pDestino))
            pRespuesta->abort();
    });
    QTimer limite;
    limite.setSingleShot(true);
    limite.start(m_nEsperaMaxima);
    connect(&limite, &QTimer::timeout, pRespuesta.get(), &QNetworkReply::abort);
    // This limits silence, not the total time. If m_nEsperaMaxima were 30000, a download of
    // several minutes would pass as long as no gap reached 30 seconds.
    connect(pRespuesta.get(), &QNetworkReply::downloadProgress, &limite, [&limite] { limite.start(); });
    // Has no slot: its ticks just wake the waiting loop, so that a stop is noticed even when the
    // network is silent.
    QTimer despierta;
    despierta.start(VCLatido::nMilisegundos);
    while (!m_bHecho) {
        VCIntento::AtiendeEventos(QEventLoop::ExcludeUserInputEvents | QEventLoop::WaitForMoreEvents);
        VCLatido::Late();                                 // this and the next call throw an exception if the run is stopped
        VCParada::Mira();
    }
    return !m_bFallo && (bDirecto || (entero.seek(0) && Vierte(entero, *pDestino)));
}

void VCNetworkAccessManager::OnDone(QNetworkReply *pRespuesta)
{
    const int nEstado = pRespuesta->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt();         // 0: not HTTP
    m_bHecho = true;
    // 204 / 100 is 2 and passes, 304 and 404 fail. The final write comes last in the condition, so
    // it is skipped after an error; it fetches data that readyRead hasn't yet moved.
    m_bFallo = pRespuesta->error() != QNetworkReply::NoError || (nEstado && nEstado / 100 != 2) || (m_pDestino && !Vierte(*pRespuesta, *m_pDestino));
}
