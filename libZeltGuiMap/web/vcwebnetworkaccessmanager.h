#pragma once
#include "services/http/vcnetworkaccessmanager.h"

class VCNetworkCookieJar;

// The browser's own requests, with its cookie jar. Credentials are asked for every time and kept nowhere.
class VCWebNetworkAccessManager : public VCNetworkAccessManager
{
    Q_OBJECT
public:
    explicit VCWebNetworkAccessManager(QObject *pParent = nullptr);

    VCNetworkCookieJar *GetCookieJar() const;

    // False when the user cancels: the authenticator stays as it was.
    static bool PideCredenciales(QUrl const &url, QAuthenticator *pAuth);
    static bool PideCredencialesProxy(QString const &szHost, QAuthenticator *pAuth);

private:
    static bool Pregunta(QString const &szTexto, QAuthenticator *pAuth);
};
