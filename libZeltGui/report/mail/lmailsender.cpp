#include "lmailsender.h"
#include "lmailsenderprivate.h"
#include "report/definition/veradizolog.h"
#include <QDeadlineTimer>
#include <QMetaEnum>
#include <QScopedValueRollback>
#include <QSslSocket>
#include <QTextCodec>

namespace {

constexpr int mailPatienceMs = 30000;
constexpr int longestMailReply = 1 << 16;               // longest line, in bytes

// Ends lines with CR LF, and doubles a period at the start of a line: a single one would end the message.
QString mailForTheWire(QString message)
{
    message.replace(QLatin1String("\r\n"), QLatin1String("\n"));
    message.replace(QLatin1String("\n."), QLatin1String("\n.."));
    return message.replace(QLatin1Char('\n'), QLatin1String("\r\n")) + QLatin1String("\r\n.");
}

}

LMailSender::LMailSender(bool ssl, QObject *parent) : LMailSender(ssl, Synchronous, parent)
{
}

LMailSender::LMailSender(bool ssl, SendMode mode, QObject *parent) : QThread(parent), d(new LMailSenderPrivate)
{
    d->ssl = ssl;
    d->sendMode = mode;
    connect(this, &QThread::finished, this, &QObject::deleteLater);
}

LMailSender::~LMailSender()
{
    wait();                                             // the parent may delete this object while it sends
}

void LMailSender::setSmtpServer(QString const &server)
{
    d->smtpServer = server;
}

void LMailSender::setPort(int port)
{
    d->port = port;
}

void LMailSender::setTimeout(int milliseconds)
{
    d->timeout = milliseconds;
}

void LMailSender::setLogin(QString const &user, QString const &password)
{
    d->user = user;
    d->password = password;
}

void LMailSender::setSsl(bool on)
{
    d->ssl = on;
}

void LMailSender::setProxyAuthenticator(QAuthenticator const &authenticator)
{
    d->proxyAuthenticator = authenticator;
}

void LMailSender::setFrom(QString const &address)
{
    d->from = d->fromName = d->replyTo = address;
}

void LMailSender::setFromName(QString const &name)
{
    d->fromName = name;
}

void LMailSender::setReplyTo(QString const &address)
{
    d->replyTo = address;
}

void LMailSender::setPriority(Priority priority)
{
    d->priority = priority;
}

void LMailSender::setTo(QStringList const &addresses)
{
    d->to = addresses;
}

void LMailSender::setCc(QStringList const &addresses)
{
    d->cc = addresses;
}

void LMailSender::setBcc(QStringList const &addresses)
{
    d->bcc = addresses;
}

void LMailSender::setSubject(QString const &subject)
{
    d->subject = subject;
}

void LMailSender::setBody(QString const &body)
{
    d->body = body;
}

void LMailSender::setAttachment(QString const &fileName, QByteArray const &content)
{
    d->attachments.append({fileName, content});
}

void LMailSender::setContentType(ContentType type)
{
    d->contentType = type;
}

void LMailSender::setEncoding(Encoding encoding)
{
    if (encoding >= SevenBit && encoding <= Base64)
        d->encoding = encoding;
}

void LMailSender::setISO(ISO characterSet)
{
    if (characterSet == Utf8 || characterSet == Iso88591)
        d->characterSet = characterSet;
}

QStringList LMailSender::to() const
{
    return d->to;
}

QString LMailSender::from() const
{
    return d->from;
}

QString LMailSender::lastError() const
{
    return d->lastError;
}

QString LMailSender::lastCmd() const
{
    return d->lastCmd;
}

QString LMailSender::lastResponse() const
{
    return d->lastResponse;
}

QString LMailSender::lastMailData() const
{
    return d->lastMailData;
}

bool LMailSender::send()
{
    if (d->sendMode != Threaded)
        return converse();
    start(InheritPriority);
    return true;
}

void LMailSender::run()
{
    converse();
}

// The socket is created in the thread that sends, and its signals are handled there.
bool LMailSender::converse()
{
    QSslSocket socket;
    socket.setReadBufferSize(longestMailReply);
    connect(&socket, &QAbstractSocket::errorOccurred, this, &LMailSender::errorReceived, Qt::DirectConnection);
    connect(&socket, &QAbstractSocket::proxyAuthenticationRequired, this, &LMailSender::proxyAuthentication, Qt::DirectConnection);
    return d->send(socket);
}

void LMailSender::errorReceived(QAbstractSocket::SocketError socketError)
{
    using S = QAbstractSocket;
    const bool named = (socketError >= S::ConnectionRefusedError && socketError <= S::UnsupportedSocketOperationError)
        || socketError == S::ProxyAuthenticationRequiredError;
    char const *name = named ? QMetaEnum::fromType<S::SocketError>().valueToKey(socketError) : "Unknown Error";
    qCDebug(veradizoLog, "Socket error [%s]", name);
}

void LMailSender::proxyAuthentication(QNetworkProxy const &, QAuthenticator *authenticator)
{
    *authenticator = d->proxyAuthenticator;
}

bool LMailSenderPrivate::send(QSslSocket &connection)
{
    const QScopedValueRollback<QSslSocket *> duringSend(socket, &connection);
    const QString message = mailData();
    lastError.clear();
    const bool accepted = checkAddresses() && connectToServer() && read("220")
        && (sendCommand("EHLO there", "250") || sendCommand("HELO there", "250")) && logIn() && sendEnvelope()
        && sendCommand("DATA", "354") && sendCommand(mailForTheWire(message), "250");
    if (accepted) {
        sendCommand("QUIT", "221");                     // ignores the reply: sending again would deliver the message twice
        socket->disconnectFromHost();
    }
    return accepted;
}

// A line end in an address would start another command.
bool LMailSenderPrivate::checkAddresses()
{
    for (QString const &address : QStringList(from) + to + cc + bcc) {
        if (address.contains(QLatin1Char('\r')) || address.contains(QLatin1Char('\n')))
            return setError(LMailSender::tr("Invalid mail address: %1").arg(address.simplified()));
    }
    return true;
}

bool LMailSenderPrivate::connectToServer()
{
    if (ssl) {
        socket->connectToHostEncrypted(smtpServer, quint16(port));
        if (!socket->waitForEncrypted(mailPatienceMs))
            return setError(socket->errorString());
    } else {
        socket->connectToHost(smtpServer, quint16(port));
    }
    return socket->waitForConnected(timeout) || setError(LMailSender::tr("Time out connecting host"));
}

bool LMailSenderPrivate::logIn()
{
    const QString command = QStringLiteral("AUTH LOGIN");
    return user.isEmpty()
        || (sendCommand(command, "334") && sendCommand(user.toUtf8().toBase64(), "334", command)
            && sendCommand(password.toUtf8().toBase64(), "235", command));
}

bool LMailSenderPrivate::sendEnvelope()
{
    const QStringList recipients = to + cc + bcc;
    const auto isAccepted = [this](QString const &address) { return sendCommand("RCPT TO:<" + address + '>', "250"); };
    return sendCommand("MAIL FROM:<" + from + '>', "250") && std::all_of(recipients.begin(), recipients.end(), isAccepted);
}

// The time limit for the reply starts when everything has been sent: a large attachment may take longer.
bool LMailSenderPrivate::sendCommand(QString const &command, QString const &expected, QString const &recordedAs)
{
    lastCmd = recordedAs.isNull() ? command : recordedAs;
    if (socket->state() == QAbstractSocket::ConnectedState)
        socket->write(codec()->fromUnicode(command) + "\r\n");
    while (socket->bytesToWrite() + socket->encryptedBytesToWrite() > 0 && socket->waitForBytesWritten(mailPatienceMs)) { }
    return read(expected);
}

// In all lines of a reply except the last, a hyphen follows the code.
bool LMailSenderPrivate::read(QString const &expected)
{
    constexpr int codeLength = 3;
    const QDeadlineTimer deadline(mailPatienceMs);
    bool begun = false;
    for (;;) {
        while (!socket->canReadLine()) {
            begun = begun || socket->bytesAvailable() > 0;
            if (deadline.hasExpired() || socket->bytesAvailable() >= longestMailReply
                || !socket->waitForReadyRead(int(deadline.remainingTime())))
                return setError(begun ? LMailSender::tr("Can't read") : LMailSender::tr("Read timeout"));
        }
        begun = true;
        lastResponse = QString::fromUtf8(socket->readLine());
        if (lastResponse.size() > codeLength && lastResponse.at(codeLength) != QLatin1Char('-'))
            break;
    }
    const QString code = lastResponse.left(codeLength);
    return code == expected || setError(LMailSender::tr("waiting for %1, received %2").arg(expected, code));
}

bool LMailSenderPrivate::setError(QString const &message)
{
    lastError = message;
    return false;
}
