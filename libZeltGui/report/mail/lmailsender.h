#pragma once
#include <QAbstractSocket>
#include <QStringList>
#include <QThread>
#include <memory>

class LMailSenderPrivate;
class QAuthenticator;
class QNetworkProxy;

// Sends a message with its attachments to an SMTP server, unencrypted or with TLS from the start. With
// TLS the server's certificate must be trusted.
class LMailSender : public QThread
{
    Q_OBJECT
public:
    enum SendMode : int { Synchronous, Threaded };
    enum Priority : int { Low, Normal, High };
    enum ContentType : int { TextPlain, TextHtml, MultipartMixed };
    enum Encoding : int { SevenBit, EightBit, Base64 };
    enum ISO : int { Utf8, Iso88591 };

    explicit LMailSender(bool ssl = false, QObject *parent = nullptr);
    LMailSender(bool ssl, SendMode mode, QObject *parent = nullptr);
    ~LMailSender() override;

    void setSmtpServer(QString const &server);
    void setPort(int port);
    void setTimeout(int milliseconds);                  // for connecting; each reply has 30 seconds
    void setLogin(QString const &user, QString const &password);
    void setSsl(bool on);
    void setProxyAuthenticator(QAuthenticator const &authenticator);

    void setFrom(QString const &address);               // also sets name and reply address: set those afterwards
    void setFromName(QString const &name);
    void setReplyTo(QString const &address);            // not sent; neither is the priority
    void setPriority(Priority priority);
    void setTo(QStringList const &addresses);
    void setCc(QStringList const &addresses);
    void setBcc(QStringList const &addresses);
    void setSubject(QString const &subject);
    void setBody(QString const &body);
    void setAttachment(QString const &fileName, QByteArray const &content);     // adds an attachment, also to later messages
    void setContentType(ContentType type);
    void setEncoding(Encoding encoding);
    void setISO(ISO characterSet);
    QStringList to() const;
    QString from() const;

    // True: the server has accepted the message. A threaded sender always returns true, doesn't report errors,
    // and deletes itself: don't use it afterwards.
    bool send();
    QString lastError() const;                          // may be set even if send() returned true
    QString lastCmd() const;                            // without the user name and the password
    QString lastResponse() const;
    QString lastMailData() const;

protected:
    void run() override;

private slots:
    void errorReceived(QAbstractSocket::SocketError socketError);
    void proxyAuthentication(QNetworkProxy const &proxy, QAuthenticator *authenticator);

private:
    bool converse();

    const std::unique_ptr<LMailSenderPrivate> d;
};
