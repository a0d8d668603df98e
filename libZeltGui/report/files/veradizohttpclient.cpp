#include "veradizohttpclient.h"
#include <QAuthenticator>
#include <QEventLoop>
#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <QTimer>

static constexpr int mostRedirections = 10;

VERadizoHttpClient::VERadizoHttpClient(QObject *parent)
    : QObject(parent), m_manager(new QNetworkAccessManager(this))
{
    connect(m_manager, &QNetworkAccessManager::authenticationRequired, this, &VERadizoHttpClient::slotAuthenticationRequired);
}

VERadizoHttpClient::~VERadizoHttpClient()
{
    releaseReply();
}

void VERadizoHttpClient::downloadContent(QString const &url)
{
    cancelDownload();
    m_url = QUrl(url);
    m_redirections = 0;
    startRequest();
}

void VERadizoHttpClient::waitForDownloadContent(QString const &url)
{
    QEventLoop loop;
    QTimer limit;
    connect(&limit, &QTimer::timeout, this, &VERadizoHttpClient::cancelDownload);
    limit.start(m_timeLimit);
    downloadContent(url);
    while (m_reply)
        loop.processEvents(QEventLoop::WaitForMoreEvents);
}

void VERadizoHttpClient::clear()
{
    releaseReply();
    m_content.clear();
}

void VERadizoHttpClient::cancelDownload()
{
    if (m_reply)
        giveUp(Canceled, tr("Download canceled."));
}

void VERadizoHttpClient::startRequest()
{
    m_content.clear();
    m_errorMessage.clear();
    m_error = NoError;
    m_reply = m_manager->get(QNetworkRequest(m_url));
    connect(m_reply, &QNetworkReply::finished, this, &VERadizoHttpClient::httpFinished);
    connect(m_reply, &QNetworkReply::readyRead, this, &VERadizoHttpClient::httpReadyRead);
    connect(m_reply, &QNetworkReply::downloadProgress, this, &VERadizoHttpClient::updateDataReadProgress);
}

void VERadizoHttpClient::releaseReply()
{
    QNetworkReply *reply = std::exchange(m_reply, nullptr);
    if (!reply)
        return;
    reply->disconnect(this);
    if (reply->isRunning() && m_error != AuthenticationRequired)       // without a password the request fails by itself
        reply->abort();
    reply->deleteLater();
}

void VERadizoHttpClient::giveUp(Error error, QString const &message)
{
    m_error = error;
    m_errorMessage = message;
    clear();
}

bool VERadizoHttpClient::mayRedirectTo(QUrl const &target) const
{
    const QLatin1String secure("https");
    return m_redirections < mostRedirections
        && (target.scheme() == secure || (target.scheme() == QLatin1String("http") && m_url.scheme() != secure));
}

void VERadizoHttpClient::httpFinished()
{
    const QVariant redirection = m_reply->attribute(QNetworkRequest::RedirectionTargetAttribute);
    const QUrl target = m_url.resolved(redirection.toUrl());
    if (m_reply->error() != QNetworkReply::NoError) {
        giveUp(Failed, tr("Download failed: %1.").arg(m_reply->errorString()));
    } else if (redirection.isNull()) {
        httpReadyRead();
        releaseReply();
    } else if (mayRedirectTo(target)) {
        releaseReply();
        m_url = target;
        m_redirections++;
        startRequest();
        return;
    } else {
        giveUp(Failed, tr("Download failed: %1.").arg(tr("redirection to %1 refused").arg(target.toDisplayString())));
    }
    emit finished();
}

void VERadizoHttpClient::httpReadyRead()
{
    m_content += m_reply->readAll();
    if (m_content.size() > m_mostBytes)
        m_reply->abort();
}

void VERadizoHttpClient::updateDataReadProgress(qint64 bytesRead, qint64 totalBytes)
{
    emit readBytes(bytesRead, totalBytes);
}

void VERadizoHttpClient::slotAuthenticationRequired(QNetworkReply *reply, QAuthenticator *authenticator)
{
    if (reply == m_reply)
        giveUp(AuthenticationRequired, tr("Authentication required: %1 at %2").arg(authenticator->realm(), m_url.host()));
}
