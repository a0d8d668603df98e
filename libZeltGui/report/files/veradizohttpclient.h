#pragma once
#include <QObject>
#include <QUrl>

class QAuthenticator;
class QNetworkAccessManager;
class QNetworkReply;

// Downloads a URL into memory. Follows up to ten redirections, only to http and https, and never from https to http.
class VERadizoHttpClient : public QObject
{
    Q_OBJECT
public:
    enum Error { NoError = 0, Failed = -1, Canceled = -2, AuthenticationRequired = -3 };

    explicit VERadizoHttpClient(QObject *parent = nullptr);
    ~VERadizoHttpClient() override;

    void downloadContent(QString const &url);           // emits finished(), unless cancelled or a login is required
    void waitForDownloadContent(QString const &url);    // handles events of this thread while waiting
    void clear();

    QByteArray const &content() const { return m_content; }            // empty after an error
    int error() const { return m_error; }
    QString errorMessage() const { return m_errorMessage; }

    // Time limit of waitForDownloadContent().
    void setTimeLimit(int milliseconds) { m_timeLimit = milliseconds; }
    // Downloads with more bytes fail: some addresses never end.
    void setMostBytes(int bytes) { m_mostBytes = bytes; }

public slots:
    void cancelDownload();

signals:
    void readBytes(qint64 bytesRead, qint64 totalBytes);
    void finished();

private slots:
    void httpFinished();
    void httpReadyRead();
    void updateDataReadProgress(qint64 bytesRead, qint64 totalBytes);
    void slotAuthenticationRequired(QNetworkReply *reply, QAuthenticator *authenticator);

private:
    void startRequest();
    void releaseReply();
    void giveUp(Error error, QString const &message);
    bool mayRedirectTo(QUrl const &target) const;

    QUrl m_url;
    QNetworkAccessManager *m_manager;
    QNetworkReply *m_reply = nullptr;                   // null if no download is running
    QByteArray m_content;
    QString m_errorMessage;
    Error m_error = NoError;
    int m_redirections = 0;
    int m_timeLimit = 30000;
    int m_mostBytes = 512 << 20;
};
