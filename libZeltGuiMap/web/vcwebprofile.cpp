#include "vcwebprofile.h"
#include "model/vcgestormensajes.h"
#include "vcdownloadmanagerdlg.h"
#include "vcnetworkcookiejar.h"
#include "vcwebnetworkaccessmanager.h"
#include "vcwebview.h"
#include <QNetworkCookie>
#include <QWebEngineCookieStore>
#include <QWebEngineDownloadItem>
#include <QWebEngineProfile>

void VCWebProfile::Engancha(QWebEngineProfile *pProfile)
{
    if (!pProfile->findChild<VCWebProfile *>())
        new VCWebProfile(pProfile);
}

VCWebProfile::VCWebProfile(QWebEngineProfile *pProfile)
    : QObject(pProfile), m_pStore(pProfile->cookieStore()), m_pJar(VCWebView::GetNetworkAccessManager()->GetCookieJar())
{
    connect(pProfile, &QWebEngineProfile::downloadRequested, this, &VCWebProfile::onDownloadRequested);
    connect(m_pJar, &VCNetworkCookieJar::cookieQuitada, m_pStore,
            [this](QNetworkCookie const &cookie) { m_pStore->deleteCookie(cookie); });
    connect(m_pJar, &VCNetworkCookieJar::reglasCambiadas, this, &VCWebProfile::AplicaReglas);
    connect(m_pStore, &QWebEngineCookieStore::cookieAdded, m_pJar, [this](QNetworkCookie const &cookie) { onCookieAdded(cookie); });
    connect(m_pStore, &QWebEngineCookieStore::cookieRemoved, m_pJar, &VCNetworkCookieJar::Olvida);
    AplicaReglas();
}

void VCWebProfile::onDownloadRequested(QWebEngineDownloadItem *pItem)
{
    // Clears the message of the engine, which has just reported the download link as a page that failed.
    GetGestorMensajes()->Send(VCGestorMensajes::Salida2, QString(), VCGestorMensajes::Informacion, 0);
    VCWebView::GetDownloadManager()->download(pItem);
}

// The engine also calls the filter when pages store data; local pages have no host and are always allowed. The filter has a
// copy of the rules, as it may run in another thread.
void VCWebProfile::AplicaReglas()
{
    m_pStore->setCookieFilter([reglas = m_pJar->GetReglas()](QWebEngineCookieStore::FilterRequest const &peticion) {
        return peticion.origin.host().isEmpty() || (!VCWebView::m_bPrivateBrowsing && reglas.Admite(peticion.origin.host(), peticion.thirdParty));
    });
}

void VCWebProfile::onCookieAdded(QNetworkCookie const &cookie)
{
    const bool bDeDominio = cookie.domain().startsWith(QLatin1Char('.'));
    const QString szHost = cookie.domain().mid(bDeDominio ? 1 : 0);
    QNetworkCookie acortada = m_pJar->GetReglas().Acorta(cookie, szHost);
    m_pJar->Apunta(acortada);
    if (acortada.expirationDate() == cookie.expirationDate())
        return;
    if (!bDeDominio)
        acortada.setDomain(QString());                       // else sub-domains would get the cookie, too
    m_pStore->setCookie(acortada, QUrl(QLatin1String(cookie.isSecure() ? "https://" : "http://") + szHost + cookie.path()));
}
