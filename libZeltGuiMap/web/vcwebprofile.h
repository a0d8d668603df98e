#pragma once
#include <QObject>

class QNetworkCookie;
class QWebEngineCookieStore;
class QWebEngineDownloadItem;
class QWebEngineProfile;
class VCNetworkCookieJar;

// Ties a profile of the engine to the browser: downloads go to their window, and the engine's cookies show in the jar and
// follow its rules.
class VCWebProfile : public QObject
{
    Q_OBJECT
public:
    static void Engancha(QWebEngineProfile *pProfile);       // only the first call for a profile counts

private:
    explicit VCWebProfile(QWebEngineProfile *pProfile);

    static void onDownloadRequested(QWebEngineDownloadItem *pItem);
    void onCookieAdded(QNetworkCookie const &cookie);
    void AplicaReglas();

    QWebEngineCookieStore *m_pStore;
    VCNetworkCookieJar *m_pJar;
};
