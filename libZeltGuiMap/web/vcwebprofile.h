#pragma once
#include <QObject>

class QNetworkCookie;
class QWebEngineCookieStore;
class QWebEngineDownloadItem;
class QWebEngineProfile;
class VCNetworkCookieJar;

// Connects a profile of the web engine with the browser: downloads appear in their window, and the engine's cookies
// appear in the cookie jar and follow its rules.
class VCWebProfile : public QObject
{
    Q_OBJECT
public:
    static void Engancha(QWebEngineProfile *pProfile);       // further calls for a profile have no effect

private:
    explicit VCWebProfile(QWebEngineProfile *pProfile);

    static void onDownloadRequested(QWebEngineDownloadItem *pItem);
    void onCookieAdded(QNetworkCookie const &cookie);
    void AplicaReglas();

    QWebEngineCookieStore *m_pStore;
    VCNetworkCookieJar *m_pJar;
};
