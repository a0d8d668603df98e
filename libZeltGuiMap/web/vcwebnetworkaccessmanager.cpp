/*
 * Answers login requests of servers and proxies with a modal dialog. The signals of
 * QNetworkAccessManager lead to PideCredenciales() or PideCredencialesProxy(), which word the
 * question, and Pregunta() fills in the authenticator before the signal returns.
 */
#include "vcwebnetworkaccessmanager.h"
#include "shell/login/vcuserpassworddlg.h"
#include "shell/windows/vcmainwindow.h"
#include "vcnetworkcookiejar.h"
#include <QApplication>
#include <QAuthenticator>
#include <QNetworkProxy>
#include <QNetworkReply>
#include <QStyle>

VCWebNetworkAccessManager::VCWebNetworkAccessManager(QObject *pParent) : VCNetworkAccessManager(pParent)
{
    connect(this, &QNetworkAccessManager::authenticationRequired, this,
            [](QNetworkReply *pReply, QAuthenticator *pAuth) { PideCredenciales(pReply->url(), pAuth); });
    connect(this, &QNetworkAccessManager::proxyAuthenticationRequired, this,
            [](QNetworkProxy const &proxy, QAuthenticator *pAuth) { PideCredencialesProxy(proxy.hostName(), pAuth); });
}

// Returns null if the manager has another kind of cookie jar.
VCNetworkCookieJar *VCWebNetworkAccessManager::GetCookieJar() const
{
    return qobject_cast<VCNetworkCookieJar *>(cookieJar());
}

bool VCWebNetworkAccessManager::PideCredenciales(QUrl const &url, QAuthenticator *pAuth)
{
    const QString szUrl = url.toDisplayString().toHtmlEscaped();
    // One arg() call fills both places: with two calls, a "%20" in the address could be taken for
    // a place marker.
    return Pregunta(tr("<qt>Introducir usuario y contraseña para \"%1\" at %2</qt>").arg(szUrl, szUrl), pAuth);
}

bool VCWebNetworkAccessManager::PideCredencialesProxy(QString const &szHost, QAuthenticator *pAuth)
{
    return Pregunta(tr("<qt>Conexión a proxy \"%1\" usando:</qt>").arg(szHost.toHtmlEscaped()), pAuth);
}

bool VCWebNetworkAccessManager::Pregunta(QString const &szTexto, QAuthenticator *pAuth)
{
    VCUserPasswordDlg dlg(QApplication::style()->standardIcon(QStyle::SP_MessageBoxQuestion).pixmap(32, 32), szTexto, GetMainWindow());
    dlg.setWindowFlags(Qt::Sheet);
    // After a cancel pAuth stays as it was, so Qt gets no new credentials.
    if (dlg.exec() != QDialog::Accepted)
        return false;
    pAuth->setUser(dlg.GetUser());
    pAuth->setPassword(dlg.GetPassword());
    return true;
}
