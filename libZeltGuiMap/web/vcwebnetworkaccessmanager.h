#pragma once
#include "services/http/vcnetworkaccessmanager.h"

class VCNetworkCookieJar;

// Sends the browser's own requests, with its cookie jar. Asks the user for credentials each time and doesn't store them.
class VCWebNetworkAccessManager : public VCNetworkAccessManager
{
    Q_OBJECT
public:
    explicit VCWebNetworkAccessManager(QObject *pParent = nullptr);

    VCNetworkCookieJar *GetCookieJar() const;

    // False: the user has cancelled; the authenticator stays unchanged.
    static bool PideCredenciales(QUrl const &url, QAuthenticator *pAuth);
    static bool PideCredencialesProxy(QString const &szHost, QAuthenticator *pAuth);

private:
    static bool Pregunta(QString const &szTexto, QAuthenticator *pAuth);
};
