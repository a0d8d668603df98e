#pragma once
#include <QNetworkAccessManager>

class QIODevice;
class QSettings;

// Requests through the proxy of the user's settings, and downloads that wait for their end.
class VCNetworkAccessManager : public QNetworkAccessManager
{
    Q_OBJECT
public:
    explicit VCNetworkAccessManager(QObject *pParent = nullptr);

    // Whether all of it has been written into the device: into a QSaveFile as it comes, into others once it is whole. Meanwhile
    // the thread's events go on, but for the user's input; who stops the run ends the download.
    bool GetURL(QString const &szUrl, QIODevice *pDestino);

    // From a group "proxy", with the password of that name in the keyring; a default proxy when none is enabled.
    static QNetworkProxy LeeProxy(QSettings &settings, QString const &szCredencial);

    static inline thread_local unsigned int s_nEnviadas = 0;       // requests and downloads of this thread's runs
    int m_nEsperaMaxima = 10 * 60 * 1000;                 // milliseconds without a byte; servers may think for minutes

public slots:
    void loadSettings();
    void OnDone(QNetworkReply *pRespuesta);

private:
    QIODevice *m_pDestino = nullptr;                      // not owned; null outside of GetURL
    bool m_bHecho = false;
    bool m_bFallo = false;
};
