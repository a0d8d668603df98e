/*
 * Holds the state of one mail and of its SMTP session: server and login settings, the message with
 * its addresses and attachments, and a record of the last error, command, response and mail data.
 * send() gets its connection from the caller, and the private steps reach it through a shared
 * pointer, so they take no socket parameter. The defaults describe a plain text message in UTF-8
 * to port 25 without SSL.
 */
#pragma once
#include "lmailsender.h"
#include <QAuthenticator>

class QSslSocket;
class QTextCodec;

struct AttachmentFile {
    QString fileName;
    QByteArray content;
};

class LMailSenderPrivate
{
public:
    bool send(QSslSocket &connection);
    QString mailData();                                 // lines end with a line feed
    QString contentTypeToString() const;
    static QString getMimeType(QString const &fileName);

    LMailSender::SendMode sendMode = LMailSender::Synchronous;
    QString smtpServer;
    int port = 25;
    int timeout = 30000;
    QString user;
    QString password;
    bool ssl = false;
    QAuthenticator proxyAuthenticator;

    QString from;
    QString fromName;
    QString replyTo;
    QStringList to;
    QStringList cc;
    QStringList bcc;
    QString subject;
    QString body;
    QList<AttachmentFile> attachments;
    LMailSender::Priority priority = LMailSender::Normal;
    LMailSender::ContentType contentType = LMailSender::TextPlain;
    LMailSender::Encoding encoding = LMailSender::EightBit;
    LMailSender::ISO characterSet = LMailSender::Utf8;

    QString lastError;
    QString lastCmd;
    QString lastResponse;
    QString lastMailData;

private:
    bool checkAddresses();
    bool connectToServer();
    bool logIn();
    bool sendEnvelope();
    bool sendCommand(QString const &command, QString const &expected, QString const &recordedAs = QString());
    bool read(QString const &expected);
    // The fixed result lets a bool step record a message and fail in one statement: return
    // setError(message).
    bool setError(QString const &message);              // always returns false
    QTextCodec *codec() const;
    QString headerLines(QString const &boundary) const;
    QString bodyPart() const;

    QSslSocket *socket = nullptr;                       // set during send()
};
