#pragma once
#include <QObject>
#include <QUrl>

class QAuthenticator;
class QNetworkAccessManager;
class QNetworkReply;

// Downloads one URL into memory. It follows up to ten redirections, to http and https only and never from https down.
class VERadizoHttpClient : public QObject
{
    Q_OBJECT
public:
    enum Error { NoError = 0, Failed = -1, Canceled = -2, AuthenticationRequired = -3 };

    explicit VERadizoHttpClient(QObject *parent = nullptr);
    ~VERadizoHttpClient() override;

    void downloadContent(QString const &url);           // finished() tells its end, unless it is cancelled or refused
    void waitForDownloadContent(QString const &url);    // the thread's events run meanwhile
    void clear();

    QByteArray const &content() const { return m_content; }            // empty after an error
    int error() const { return m_error; }
    QString errorMessage() const { return m_errorMessage; }

    // Milliseconds that waitForDownloadContent() waits.
    void setTimeLimit(int milliseconds) { m_timeLimit = milliseconds; }
    // A longer one fails: some addresses never end.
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
    QNetworkReply *m_reply = nullptr;                   // not null exactly while a download runs
    QByteArray m_content;
    QString m_errorMessage;
    Error m_error = NoError;
    int m_redirections = 0;
    int m_timeLimit = 30000;
    int m_mostBytes = 512 << 20;
};
