#include "lmailsenderprivate.h"
#include "report/definition/veradizowords.h"
#include <QCryptographicHash>
#include <QDateTime>
#include <QFileInfo>
#include <QHostInfo>
#include <QRandomGenerator>
#include <QTextCodec>

namespace {

char const *const mailContentTypes[] = {"text/plain", "text/html", "multipart/mixed"};
char const *const mailEncodings[] = {"7bit", "8bit", "base64"};
char const *const mailCharacterSets[] = {"utf-8", "iso-8859-1"};
char const *const mailCodecs[] = {"UTF-8", "ISO 8859-1"};

const std::pair<char const *, char const *> mailTypesAndExtensions[] = {
    {"text/plain", "txt"},
    {"text/html", "htm html"},
    {"text/css", "css"},
    {"image/png", "png"},
    {"image/gif", "gif"},
    {"image/jpeg", "jpg jpeg"},
    {"image/bmp", "bmp"},
    {"image/tiff", "tif"},
    {"application/x-bzip", "bz2"},
    {"application/x-gzip", "gz"},
    {"application/x-tar", "tar"},
    {"application/zip", "zip"},
    {"audio/aiff", "aif aiff"},
    {"audio/mid", "mid midi"},
    {"audio/mpeg", "mp3"},
    {"audio/ogg", "ogg"},
    {"audio/wav", "wav"},
    {"audio/x-ms-wma", "wma"},
    {"video/x-ms-asf", "asf asx"},
    {"video/avi", "avi"},
    {"video/mpeg", "mpg mpeg"},
    {"video/x-ms-wmv", "wmv"},
    {"video/x-ms-wmx", "wmx"},
    {"text/xml", "xml"},
    {"text/xsl", "xsl"},
    {"application/msword", "doc rtf docx"},
    {"application/excel", "xls xlsx"},
    {"application/vnd.ms-powerpoint", "ppt pps pptx"},
    {"application/pdf", "pdf"},
    {"application/postscript", "ai eps"},
    {"image/psd", "psd"},
    {"application/x-shockwave-flash", "swf"},
    {"audio/vnd.rn-realaudio", "ra"},
    {"audio/x-pn-realaudio", "ram"},
    {"application/vnd.rn-realmedia", "rm"},
    {"video/vnd.rn-realvideo", "rv"},
    {"application/x-msdownload", "exe"},
    {"audio/scpls", "pls"},
    {"audio/x-mpegurl", "m3u"},
};

QString randomMailDigits()
{
    const QByteArray number = QByteArray::number(QRandomGenerator::global()->generate64());
    return QString::fromLatin1(QCryptographicHash::hash(number, QCryptographicHash::Md5).toHex());
}

// Removes line ends from a header: they would start another header.
QString mailHeader(QString line)
{
    return line.replace(QLatin1Char('\r'), QLatin1Char(' ')).replace(QLatin1Char('\n'), QLatin1Char(' ')) + QLatin1Char('\n');
}

// Returns a text for a header, which must be ASCII: other texts are encoded as words in base64.
QString headerText(QString const &text)
{
    constexpr int mostCharacters = 10;                  // so that a word has at most 75 bytes
    if (std::all_of(text.begin(), text.end(), [](QChar c) { return c.unicode() < 0x80; }))
        return text;
    QStringList words;
    const QVector<uint> characters = text.toUcs4();
    for (int from = 0; from < characters.size(); from += mostCharacters) {
        const int count = qMin(mostCharacters, characters.size() - from);
        words += "=?UTF-8?B?" + QString::fromLatin1(QString::fromUcs4(characters.constData() + from, count).toUtf8().toBase64()) + "?=";
    }
    return words.join(QLatin1Char(' '));
}

QString quotedForMail(QString text)
{
    text = headerText(text);
    return '"' + text.replace(QLatin1Char('\\'), QLatin1String("\\\\")).replace(QLatin1Char('"'), QLatin1String("\\\"")) + '"';
}

QString base64Lines(QByteArray const &bytes)
{
    constexpr int lineLength = 72;
    const QByteArray encoded = bytes.toBase64();
    QString lines;
    lines.reserve(encoded.size() + encoded.size() / lineLength + 1);
    for (int start = 0; start == 0 || start < encoded.size(); start += lineLength)
        lines.append(QLatin1String(encoded.constData() + start, qMin(lineLength, encoded.size() - start))).append(QLatin1Char('\n'));
    return lines;
}

QString attachmentPart(AttachmentFile const &file)
{
    const QString name = QFileInfo(file.fileName).fileName();           // without the sender's folders, which are private
    return mailHeader("Content-Type: " + LMailSenderPrivate::getMimeType(name) + ";  name=" + quotedForMail(name))
        + mailHeader("Content-Transfer-Encoding: base64")
        + mailHeader("Content-Disposition: attachment;  filename=" + quotedForMail(name) + ';')
        + mailHeader("  size=" + quotedForMail(QString::number(file.content.size())) + ';') + '\n' + base64Lines(file.content);
}

}

QString LMailSenderPrivate::getMimeType(QString const &fileName)
{
    const QString extension = fileName.section(QLatin1Char('.'), -1).toLower();
    for (auto const &[type, extensions] : mailTypesAndExtensions) {
        if (QString::fromLatin1(extensions).split(QLatin1Char(' ')).contains(extension))
            return QLatin1String(type);
    }
    return QStringLiteral("text/plain");
}

QString LMailSenderPrivate::contentTypeToString() const
{
    return indexToWord(mailContentTypes, contentType, mailContentTypes[LMailSender::TextPlain]);
}

QTextCodec *LMailSenderPrivate::codec() const
{
    return QTextCodec::codecForName(mailCodecs[characterSet]);
}

QString LMailSenderPrivate::headerLines(QString const &boundary) const
{
    const QString host = smtpServer.isEmpty() ? QHostInfo::localHostName() : smtpServer;
    QString lines = mailHeader("Message-ID: <" + randomMailDigits() + '@' + host + '>');
    const QString name = headerText(fromName);
    lines += mailHeader("From: " + (name == fromName ? quotedForMail(name) : name) + " <" + from + '>');
    if (!to.isEmpty())
        lines += mailHeader("To: <" + to.join(QLatin1String(">,<")) + ">,");
    if (!cc.isEmpty())
        lines += mailHeader("Cc: " + cc.join(QLatin1Char(',')));
    lines += mailHeader("Subject: " + headerText(subject));
    const QDateTime now = QDateTime::currentDateTime();
    const QString timeZone = now.toString(Qt::RFC2822Date).right(5);
    lines += mailHeader("Date: " + QLocale::c().toString(now, QStringLiteral("ddd, d MMM yyyy hh:mm:ss ")) + timeZone);
    lines += mailHeader("MIME-Version: 1.0");
    return lines + mailHeader("Content-Type: Multipart/Mixed; boundary=" + quotedForMail(boundary));
}

QString LMailSenderPrivate::bodyPart() const
{
    return mailHeader("Content-Type: " + contentTypeToString() + ';')
        + mailHeader("  charset=" + indexToWord(mailCharacterSets, characterSet))
        + mailHeader("Content-Transfer-Encoding: " + indexToWord(mailEncodings, encoding)) + '\n'
        + (encoding == LMailSender::Base64 ? base64Lines(codec()->fromUnicode(body)) : body + '\n');
}

QString LMailSenderPrivate::mailData()
{
    const QString boundary = "_part_" + randomMailDigits().left(26);
    const QString nextPart = "--" + boundary + '\n';
    lastMailData = headerLines(boundary) + "\nThis is a multi-part message in MIME format.\n\n" + nextPart + bodyPart();
    for (AttachmentFile const &file : qAsConst(attachments))
        lastMailData += nextPart + attachmentPart(file);
    lastMailData += "--" + boundary + "--\n\n";
    return lastMailData;
}
