#pragma once
#include <QNetworkAccessManager>

class QIODevice;
class QSettings;

// Sends requests through the proxy in the user's settings, and downloads files.
class VCNetworkAccessManager : public QNetworkAccessManager
{
    Q_OBJECT
public:
    explicit VCNetworkAccessManager(QObject *pParent = nullptr);

    // Downloads a file and waits until it is complete. Returns true if all of it was written to the device. A QSaveFile is
    // written during the download, other devices after it. Events of the thread are handled meanwhile, except user input.
    // If the run is stopped, the download ends with an exception.
    bool GetURL(QString const &szUrl, QIODevice *pDestino);

    // Returns the proxy in the group "proxy" of the settings, or a default one if none is enabled.
    // szCredencial: name of its password in the keyring.
    static QNetworkProxy LeeProxy(QSettings &settings, QString const &szCredencial);

    static inline thread_local unsigned int s_nEnviadas = 0;       // number of requests and downloads by this thread
    int m_nEsperaMaxima = 10 * 60 * 1000;                 // milliseconds without data; servers may need minutes to reply

public slots:
    void loadSettings();
    void OnDone(QNetworkReply *pRespuesta);

private:
    QIODevice *m_pDestino = nullptr;                      // not owned; null outside of GetURL
    bool m_bHecho = false;
    bool m_bFallo = false;
};
