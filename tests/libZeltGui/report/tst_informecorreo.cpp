/*
 * Tests that mail reports by SMTP, with a scripted server in place of a real one. Each test gives
 * ServidorCorreo a list of replies, points an LMailSender at it with Dirige, sends, and then
 * checks the outcome or the bytes that Recibido returns. The server works on its own thread
 * because the sender may block the test's thread. Replies are tied to the client's lines only by
 * their position, so a list needs one for the greeting and one for each command, in the order in
 * which the client sends them. Once Recibido is called the server takes no new connection, so it
 * comes after the sending.
 */
#include "datosprueba.h"
#include "informecorrido.h"
#include "report/mail/lmailsender.h"
#include <QRegularExpression>
#include <QSslConfiguration>
#include <QSslKey>
#include <QSslSocket>
#include <QTcpServer>
#include <QTemporaryDir>
#include <QtTest/QTest>

// An SMTP server for one connection, on its own thread. It sends its replies one after another, and disconnects
// after the last one. At | in a reply it pauses.
class ServidorCorreo : public QThread
{
public:
    // The port is opened and its number read before the thread starts, so a client can connect as
    // soon as the constructor returns. From then on the listening object belongs to the new
    // thread, and this one must leave it alone.
    explicit ServidorCorreo(QByteArrayList const &aRespuestas, QByteArray const &baPem = {}) : m_aRespuestas(aRespuestas), m_baPem(baPem)
    {
        m_puerta.listen(QHostAddress::LocalHost);
        m_puerta.moveToThread(this);
        m_nPuerto = m_puerta.serverPort();
        start();
    }
    // Joins the thread while the members that run() uses still exist.
    ~ServidorCorreo() override { Recibido(); }

    // Sets the least that a message needs. Tests that want other recipients set them after this
    // call, which would overwrite them.
    void Dirige(LMailSender &correo) const
    {
        correo.setSmtpServer("127.0.0.1");
        correo.setPort(m_nPuerto);
        correo.setFrom("yo@a.es");
        correo.setTo({"tu@b.es"});
    }
    // The interruption only ends the wait for a connection; a dialogue that has begun runs on to
    // its end. As wait() joins the thread, m_baRecibido can be read without a lock, and a second
    // call returns the same bytes.
    QByteArray Recibido()
    {
        requestInterruption();
        wait();
        return m_baRecibido;
    }

private:
    void run() override
    {
        // Waits in steps of 20 ms, so that a test in which nobody connects can still finish soon
        // after Recibido asks for it.
        while (!m_puerta.nDescriptor && !isInterruptionRequested())
            m_puerta.waitForNewConnection(20);
        // Closed here, on the thread that owns it. Later connections are refused, which is why a
        // server serves one dialogue only.
        m_puerta.close();
        QSslSocket socket;
        if (!m_puerta.nDescriptor || !socket.setSocketDescriptor(m_puerta.nDescriptor))
            return;
        // The PEM data has to hold both the certificate and its private key. Encryption starts
        // before the greeting, not by a command within the dialogue.
        if (!m_baPem.isEmpty()) {
            socket.setLocalCertificate(QSslCertificate(m_baPem));
            socket.setPrivateKey(QSslKey(m_baPem, QSslCertificate(m_baPem).publicKey().algorithm()));
            socket.startServerEncryption();
            if (!socket.waitForEncrypted(10000))
                return;
        }
        // The greeting goes out unasked; each later reply waits for a line from the client. After
        // a 354 it waits for the whole message instead. When the replies run out the socket is
        // destroyed, and that hangs up without reading what the client may still send.
        for (int n = 0; n < m_aRespuestas.size() && (n == 0 || Escucha(socket, m_aRespuestas[n - 1].startsWith("354"))); n++) {
            // The line end is added before the split, so "22|0 a" goes out as "22" and then "0
            // a\r\n".
            for (QByteArray const &baTrozo : (m_aRespuestas[n] + "\r\n").split('|')) {
                msleep(m_aRespuestas[n].contains('|') ? 30 : 0);
                socket.write(baTrozo);
                // No event loop runs on this thread, so the bytes must be pushed out here.
                socket.waitForBytesWritten();
            }
        }
    }
    // Reads one line, or with bMensaje all lines up to the single dot that ends a message. It
    // returns false if nothing arrives for 10 seconds or the client hangs up, and this ends the
    // dialogue.
    bool Escucha(QSslSocket &socket, bool bMensaje)
    {
        QByteArray baLinea;
        do {
            while (!socket.canReadLine()) {
                if (!socket.waitForReadyRead(10000))
                    return false;
            }
            baLinea = socket.readLine();
            m_baRecibido += baLinea;
        } while (bMensaje && baLinea != ".\r\n");
        return true;
    }

    // Keeps the bare descriptor instead of letting QTcpServer make a plain socket of it, so that
    // run() can build a QSslSocket on it. Zero stands for no connection yet.
    struct Puerta : QTcpServer {
        void incomingConnection(qintptr n) override { nDescriptor = n; }
        qintptr nDescriptor = 0;
    } m_puerta;
    int m_nPuerto = 0;
    QByteArrayList m_aRespuestas;
    QByteArray m_baPem;
    QByteArray m_baRecibido;
};

class tst_InformeCorreo : public QObject
{
    Q_OBJECT
private slots:
    void mensajeEntero();
    void dialogo_data();
    void dialogo();
    void codificaciones();
    void saltosDeLinea();
    void cifrado();
    void enSegundoPlano();
    void informePorCorreo();
};

// Splits at commas, so a reply can't contain one.
static QByteArrayList Respuestas(QByteArray const &baTodas)
{
    return baTodas.split(',');
}

// Greeting, EHLO, MAIL, one RCPT, DATA, message and QUIT: enough for one recipient and no login.
static const QByteArrayList aTodoBien = Respuestas("220 a,250 b,250 c,250 d,354 e,250 f,221 g");

void tst_InformeCorreo::mensajeEntero()
{
    // The three replies after the one to EHLO serve the login, and 250 g to 250 k the five
    // recipients: two To, two Cc and one Bcc.
    ServidorCorreo servidor(Respuestas("220 a,250 b,334 c,334 d,235 e,250 f,250 g,250 h,250 i,250 j,250 k,354 l,250 m,221 n"));
    LMailSender correo;
    servidor.Dirige(correo);
    correo.setLogin("ana", "contraseña");
    correo.setFromName("Taller \"Sol\"");
    correo.setTo({"a@b.es", "b@b.es"});
    correo.setCc({"c@b.es", "d@b.es"});
    correo.setBcc({"oculto@b.es"});
    correo.setSubject("Año");
    // Mixes both kinds of line end and has lines that start with a dot. These must arrive with the
    // dot doubled, or the second line would end the message early.
    correo.setBody("uno\r\n.\n.dos");
    // 57 bytes become 76 base64 characters, which must be wrapped after 72. The folder must not
    // appear in the message.
    correo.setAttachment("/home/ana/factura.tar.gz", QByteArray(57, 'x'));
    QVERIFY2(correo.send(), qPrintable(correo.lastError()));
    QString szRecibido = QString::fromUtf8(servidor.Recibido());
    // No line feed may come without its carriage return. This has to be counted before the next
    // line removes them.
    QCOMPARE(szRecibido.count('\n'), szRecibido.count("\r\n"));
    // Boundary, Message-ID and date change with each run, so they are replaced by fixed text. The
    // patterns also check their form: what doesn't match stays and makes the comparison fail.
    szRecibido.replace("\r\n", "\n").replace(QRegularExpression("_part_[0-9a-f]{26}"), "P");
    szRecibido.replace(QRegularExpression("[0-9a-f]{32}@"), "I@");
    szRecibido.replace(QRegularExpression("Date: [A-Z][a-z]{2}, [1-9]\\d? [A-Z][a-z]{2} \\d{4} \\d\\d:\\d\\d:\\d\\d [+-]\\d{4}"), "Date");
    QCOMPARE(szRecibido.split('\n'), QString(R"(EHLO there
AUTH LOGIN
YW5h
Y29udHJhc2XDsWE=
MAIL FROM:<yo@a.es>
RCPT TO:<a@b.es>
RCPT TO:<b@b.es>
RCPT TO:<c@b.es>
RCPT TO:<d@b.es>
RCPT TO:<oculto@b.es>
DATA
Message-ID: <I@127.0.0.1>
From: "Taller \"Sol\"" <yo@a.es>
To: <a@b.es>,<b@b.es>,
Cc: c@b.es,d@b.es
Subject: =?UTF-8?B?QcOxbw==?=
Date
MIME-Version: 1.0
Content-Type: Multipart/Mixed; boundary="P"

This is a multi-part message in MIME format.

--P
Content-Type: text/plain;
  charset=utf-8
Content-Transfer-Encoding: 8bit

uno
..
..dos
--P
Content-Type: application/x-gzip;  name="factura.tar.gz"
Content-Transfer-Encoding: base64
Content-Disposition: attachment;  filename="factura.tar.gz";
  size="57";

eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4eHh4
eHh4
--P--


.
QUIT
)").split('\n'));
}

void tst_InformeCorreo::dialogo_data()
{
    QTest::addColumn<QByteArray>("respuestas");
    QTest::addColumn<QString>("usuario");
    QTest::addColumn<QString>("resultado");
    // Without a user the client is expected to skip the login, so only the row with "ana" has
    // replies for it.
    const auto fila = [](char const *szNombre, QByteArray const &baRespuestas, QString const &szResultado, QString const &szUsuario = {}) {
        QTest::newRow(szNombre) << baRespuestas << szUsuario << szResultado;
    };
    // Codes are cut in the middle, the reply to EHLO has three lines, and the one to MAIL is a
    // code without text.
    fila("replies in pieces", "22|0 a,250-b\r\n|250-SIZE\r\n25|0 c,250,250 d,354 e,250 f,221 g", "sent");
    fila("HELO after EHLO", "220 a,502 b,250 c,250 d,250 e,354 f,250 g,221 h", "sent");
    // The message was already accepted with 250 f, so a missing reply to QUIT is no failure.
    fila("hangs up before QUIT", "220 a,250 b,250 c,250 d,354 e,250 f", "sent");
    fila("hangs up before confirming", "220 a,250 b,250 c,250 d,354 e", "Mess: Read timeout");
    fila("hangs up within a reply", "220 a,250 b,250-c", "MAIL: Can't read");
    fila("recipient refused", "220 a,250 b,250 c,550 d", "RCPT: waiting for 250, received 550");
    fila("message refused", "220 a,250 b,250 c,250 d,354 e,552 f", "Mess: waiting for 250, received 552");
    fila("password refused", "220 a,250 b,334 c,334 d,535 e", "AUTH: waiting for 235, received 535", "ana");
    // The greeting is far longer than a reply line may be, and the client must give up on it. No
    // command was sent yet, hence nothing before the colon.
    fila("a line without end", QByteArray(200000, 'x'), ": Can't read");
}

void tst_InformeCorreo::dialogo()
{
    QFETCH(QByteArray, respuestas);
    QFETCH(QString, usuario);
    ServidorCorreo servidor(Respuestas(respuestas));
    LMailSender correo;
    servidor.Dirige(correo);
    correo.setLogin(usuario, "secreto");
    // A failure is shown as the first four characters of the last command and the error, such as
    // "RCPT: waiting for 250, received 550".
    QTEST(correo.send() ? "sent" : correo.lastCmd().left(4) + ": " + correo.lastError(), "resultado");
}

void tst_InformeCorreo::codificaciones()
{
    LMailSender correo;
    correo.setBody("ñ");
    correo.setISO(LMailSender::Iso88591);
    correo.setContentType(LMailSender::TextHtml);
    // In ISO 8859-1 ñ is the single byte F1, whose base64 is 8Q==. One sender is used for both
    // passes, each with a server of its own.
    for (auto [eCodificacion, szCuerpo] : {std::pair(LMailSender::EightBit, "8bit\r\n\r\n\xf1\r\n"),
                                           {LMailSender::Base64, "base64\r\n\r\n8Q==\r\n"}}) {
        ServidorCorreo servidor(aTodoBien);
        servidor.Dirige(correo);
        correo.setEncoding(eCodificacion);
        QVERIFY(correo.send());
        QVERIFY(servidor.Recibido().contains(QByteArray("text/html;\r\n  charset=iso-8859-1\r\nContent-Transfer-Encoding: ") + szCuerpo));
    }
}

void tst_InformeCorreo::saltosDeLinea()
{
    ServidorCorreo servidor(aTodoBien);
    LMailSender correo;
    servidor.Dirige(correo);
    // The refusal must come before connecting: the server takes a single connection, and the
    // second send below needs it.
    correo.setBcc({"a@b.es>\r\nRCPT TO:<malo@c.es"});
    QVERIFY(!correo.send());
    QVERIFY(correo.lastError().startsWith("Invalid mail address"));
    correo.setBcc({});
    correo.setSubject("a\r\nBcc: malo@c.es");
    correo.setFromName("a\nBcc: malo@c.es");
    correo.setAttachment("a\nBcc: malo@c.es", {});
    QVERIFY(correo.send());
    // The injected words may remain inside a header's line, but must not begin a line of their
    // own.
    QVERIFY(!servidor.Recibido().contains("\nBcc"));
}

void tst_InformeCorreo::cifrado()
{
    const QByteArray baPem = Contenido(DatosPrueba("libZeltBasica/protocol/data/servidor_uno.pem"));
    const QSslConfiguration antes = QSslConfiguration::defaultConfiguration();
    for (bool bDeConfianza : {false, true}) {
        QSslConfiguration configuracion = antes;
        // The server's certificate is accepted only when it is itself among the authorities. The
        // default configuration holds for the whole process, so it is put back after the loop.
        configuracion.setCaCertificates(bDeConfianza ? QSslCertificate::fromData(baPem) : QList<QSslCertificate>());
        QSslConfiguration::setDefaultConfiguration(configuracion);
        ServidorCorreo servidor(aTodoBien, baPem);
        LMailSender correo;
        servidor.Dirige(correo);
        correo.setSsl(true);
        // 3000000 bytes are 4000000 characters in base64, so the size checked below is only
        // reached if the whole attachment got through the encrypted connection.
        correo.setAttachment("a.zip", QByteArray(3000000, 'x'));
        QCOMPARE(correo.send(), bDeConfianza);
        QCOMPARE(servidor.Recibido().size() > 4000000, bDeConfianza);
        QCOMPARE(correo.lastError().isEmpty(), bDeConfianza);
    }
    QSslConfiguration::setDefaultConfiguration(antes);
}

void tst_InformeCorreo::enSegundoPlano()
{
    QSet<QByteArray> identificadores;
    for (int n = 0; n < 2; n++) {
        ServidorCorreo servidor(aTodoBien);
        // A threaded sender deletes itself when it is done, so it must be on the heap. The
        // QPointer turns null then, and QTRY_VERIFY keeps events running until that happens.
        const QPointer<LMailSender> pCorreo = new LMailSender(false, LMailSender::Threaded);
        servidor.Dirige(*pCorreo);
        QVERIFY(pCorreo->send());
        QTRY_VERIFY(!pCorreo);
        const QByteArray baRecibido = servidor.Recibido();
        QVERIFY(baRecibido.endsWith("QUIT\r\n"));
        // "Message-ID: <" has 13 characters and the identifier 32, together 45. The set has two
        // entries only if the messages got different identifiers.
        identificadores.insert(baRecibido.mid(baRecibido.indexOf("Message-ID"), 45));
    }
    QCOMPARE(identificadores.size(), 2);
}

void tst_InformeCorreo::informePorCorreo()
{
    const QTemporaryDir carpeta;
    const QString szSenda = carpeta.filePath("lista.PDF");
    Corrida corrida(Pieza::Informe({}, Pieza::Detalle(Pieza::Campo("$D{n}"))));
    // Prints the report to the file, mails it and returns what the server got. The report is the
    // same one in all calls, so state left by an earlier run would show.
    const auto envia = [&](QByteArrayList const &aRespuestas) {
        ServidorCorreo servidor(aRespuestas);
        LMailSender correo;
        servidor.Dirige(correo);
        corrida.informe.runReportToPDFSendMail(szSenda, &correo);
        return servidor.Recibido();
    };
    const QByteArray baRecibido = envia(aTodoBien);
    QVERIFY(corrida.informe.reportDone());
    QCOMPARE(TextoDelPdf(szSenda), "r1 r2 r3");
    QVERIFY(baRecibido.contains("application/pdf;  name=\"lista.PDF\""));
    // Base64 is wrapped into lines, so the line breaks are taken out of a copy before looking for
    // the file's content in one piece.
    QVERIFY(QByteArray(baRecibido).replace("\r\n", "").contains(Contenido(szSenda).toBase64()));

    // The first five replies end with 354, so the server hangs up without confirming the message.
    // The mailer's error must reach the report.
    envia(aTodoBien.mid(0, 5));
    QVERIFY(!corrida.informe.reportDone());
    QCOMPARE(corrida.informe.lastErrorMsg(), "Read timeout");

    corrida.informe.setReportDefXml("<VERadizo version='2.20.1'><details>");       // the previous file must not be sent
    // Empty means that the mailer didn't even connect.
    QCOMPARE(envia(aTodoBien), "");
    QVERIFY(corrida.informe.hasError());
}

QTEST_MAIN(tst_InformeCorreo)
#include "tst_informecorreo.moc"
