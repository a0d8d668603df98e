/*
 * Checks how encrypted connections treat accepted certificates, server restarts and a cancelled
 * upload. Each test starts its own server and first lets a connection be refused, then adds an
 * exception for its URL and connects again. The exceptions are reached through static methods and
 * so outlast a single socket or session manager.
 */
#include "datosprueba.h"
#include "esperaprueba.h"
#include "model/vcgestormensajes.h"
#include "platform/server/lineamala.h"
#include "platform/server/servidorprueba.h"
#include "protocol/llamadaremota.h"
#include "protocol/remotodisco.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"

// Encrypted connections, whose self-signed certificates the user accepts one by one.
class tst_HaldurTls : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void excepciones();
    void reinicio();
    void subidaCancelada_data();
    void subidaCancelada();

private:
    static QString Certificado(const char *pszNombre) { return DatosPrueba(QStringLiteral("libZeltBasica/protocol/data/") + pszNombre); }
    QTemporaryDir m_dir;
};

void tst_HaldurTls::initTestCase()
{
    // Both variables are set before the first connection, so that settings looked up through them
    // belong to the temporary folder and not to the user who runs the tests.
    qputenv("HOME", m_dir.path().toLocal8Bit());
    qputenv("XDG_CONFIG_HOME", m_dir.path().toLocal8Bit());
    GetGestorMensajes()->InitSalidaFichero(m_dir.filePath("log"), false, QString());
}

void tst_HaldurTls::excepciones()
{
    const QString szRenovado = m_dir.filePath("servidor.pem");
    // QFile::copy does not overwrite, so the old file has to go first. The comma drops the result
    // of remove, which is false on the first call because there is no file yet.
    const auto renueva = [&](const char *pszNombre) { return (QFile::remove(szRenovado), QFile::copy(Certificado(pszNombre), szRenovado)); };
    QVERIFY(renueva("servidor_uno.pem"));
    ServidorPrueba uno({"--tls", szRenovado});
    QCOMPARE(uno.Verbo({"user", "ana"}), 0);
    QVERIFY(uno.Empieza());
    const QUrl url(QStringLiteral("krtls://127.0.0.1:%1").arg(uno.m_nPuerto));
    // Each attempt has its own manager and closes the session it gets, so it leaves none open for
    // the next. A failed login, an empty key or a failed logout all count as false.
    const auto entra = [&url] {
        VCGestorEnganchesClient gestor;
        QString szClave;
        return gestor.RemotoDiscoConectar(url.toString(), "ana", "", szClave, nullptr) == 0 && !szClave.isEmpty()
            && gestor.RemotoDiscoDesconectar(url.toString(), szClave, false) == 0;
    };
    QVERIFY(!entra());
    QVERIFY(!VCKrtlBlockingSocket::EsExcepcionSsl(url));
    // Adding returns true once; repeating it for the same certificate returns false.
    QVERIFY(VCKrtlBlockingSocket::AddExcepcionSsl(url));
    QVERIFY(!VCKrtlBlockingSocket::AddExcepcionSsl(url));
    QVERIFY(entra());
    QVERIFY(renueva("servidor_dos.pem") && !entra());                       // the running server uses the new certificate
    // The first certificate is accepted again without a new exception, so the refusal of the
    // second has not cancelled it.
    QVERIFY(renueva("servidor_uno.pem") && entra());
    QCOMPARE(uno.Para(), 0);

    ServidorPrueba otro({"--tls", Certificado("servidor_dos.pem")});         // another server at the same address
    // The port is copied before Empieza, and after the first server has stopped and freed it, so
    // that the URL stays the same while the certificate differs.
    otro.m_nPuerto = uno.m_nPuerto;
    QCOMPARE(otro.Verbo({"user", "ana"}), 0);
    QVERIFY(otro.Empieza());
    QVERIFY(!entra());
    // An exception covers a certificate and not just an address: after the refusal, the same URL
    // no longer counts as accepted until this certificate is added too.
    QVERIFY(!VCKrtlBlockingSocket::EsExcepcionSsl(url));
    QVERIFY(VCKrtlBlockingSocket::AddExcepcionSsl(url));
    QVERIFY(entra());
}

// The connection of a thread is opened again each time the server has restarted, and its certificate is checked again.
void tst_HaldurTls::reinicio()
{
    const QString szCertificado = m_dir.filePath("propio.pem");
    QVERIFY(QFile::copy(Certificado("servidor_uno.pem"), szCertificado));
    ServidorPrueba servidor({"--tls", szCertificado});
    QCOMPARE(servidor.Verbo({"user", "ana"}), 0);
    QVERIFY(servidor.Empieza());
    const QUrl url(QStringLiteral("krtls://127.0.0.1:%1").arg(servidor.m_nPuerto));
    VCGestorEnganchesClient gestor;
    QString szClave;
    QVERIFY(gestor.RemotoDiscoConectar(url.toString(), "ana", "", szClave, nullptr) != 0 && VCKrtlBlockingSocket::AddExcepcionSsl(url));
    QCOMPARE(gestor.RemotoDiscoConectar(url.toString(), "ana", "", szClave, nullptr), 0);
    // From here on, connections of this thread to the URL share one socket. The pointer is kept to
    // check that later ones reuse it, and SocketEnvolventeOut ends the sharing.
    VCKrtlBlockingSocket *const pCompartida = VCKrtlClientSocket::SocketEnvolventeIn(url, szClave);
    QVERIFY(pCompartida);
    // Created after the first refusal, so the message of that one is not counted.
    QSignalSpy avisos(GetGestorMensajes(), &VCGestorMensajes::sigOutput2);
    // Takes the oldest message out of the spy, so each failed connection is judged by its own. It
    // needs at least one message there, which is why it is called only after Conecta has failed.
    const auto porElCertificado = [&avisos] { return avisos.takeFirst().at(0).toString().contains("certificado"); };
    // Two rounds show that the shared socket recovers more than once. With the server stopped, the
    // failure must not be blamed on the certificate.
    for (int i = 0; i < 2; i++) {
        QCOMPARE(servidor.Para(), 0);
        VCKrtlClientSocket sinServidor;
        QVERIFY(!sinServidor.Conecta(url, szClave, false) && !porElCertificado());
        QVERIFY(servidor.Empieza());
        VCKrtlClientSocket linea;
        QVERIFY(linea.Conecta(url, szClave, false) && linea.m_pSocket == pCompartida && pCompartida->isEncrypted());
    }
    QVERIFY(QFile::remove(szCertificado) && QFile::copy(Certificado("servidor_dos.pem"), szCertificado));
    QCOMPARE(servidor.Para(), 0);
    QVERIFY(servidor.Empieza());
    VCKrtlClientSocket otro;
    // The exception covers only the first certificate, so the reopened connection is refused, and
    // now the message must name the certificate.
    QVERIFY(!otro.Conecta(url, szClave, false) && porElCertificado());
    VCKrtlClientSocket::SocketEnvolventeOut(url);
}

void tst_HaldurTls::subidaCancelada_data()
{
    QTest::addColumn<bool>("silencio");
    QTest::newRow("a line that falls silent") << true;
    QTest::newRow("a slow one") << false;
}

// While a client sends a lot of data, the notice is shown, and its "Cancelar" works.
void tst_HaldurTls::subidaCancelada()
{
    QFETCH(bool, silencio);
    ServidorPrueba servidor({"--tls", Certificado("servidor_uno.pem")});
    QVERIFY(servidor.Verbo({"user", "ana"}) == 0 && servidor.Empieza());
    LineaMala linea(servidor.m_nPuerto);
    // The client connects to the port of the bad line and not to that of the server, so the test
    // can slow down or silence the traffic between them.
    const QUrl url(QStringLiteral("krtls://127.0.0.1:%1").arg(linea.nPuerto));
    QVERIFY(!VCKrtlBlockingSocket().Conecta(url) && VCKrtlBlockingSocket::AddExcepcionSsl(url));
    const VCFilaLlamada fila {"", 'R', 13, eLlamadaRepite};
    VCLlamadaRemota llamada(fila, url, "nadie");
    int nEnvios = 0;
    bool bEntera = false;
    const QByteArray foto(128 << 20, '\0');              // created first: a handshake has only ten seconds
    QVERIFY(!llamada.Param("0").Param("FOTOS").Ejecuta([&](VCKrtlBlockingSocket &socket) {
        nEnvios++;
        const DuranteLaEspera cancela(2500, CancelaLaEspera);
        // The delay starts only inside the call, so the refused connection and the exception above
        // run at full speed.
        linea.pAltera = [](bool, std::string &) { std::this_thread::sleep_for(std::chrono::milliseconds(5)); };
        linea.Calla(silencio);
        socket.AddToEnvio(foto);
        // Reached only if AddToEnvio returns normally, so bEntera stays false when the
        // cancellation breaks off the upload.
        bEntera = true;
    }));
    QVERIFY(llamada.EsCancelada() && !bEntera);
    // The call is marked eLlamadaRepite, yet a cancelled one must not be sent again.
    QCOMPARE(nEnvios, 1);
    linea.Calla(false);
    // The cancellation is static state, so it has to be over before the next row starts.
    QTRY_VERIFY(!VCEsperaServidor::EstaCancelada());     // the event loop ends the cancellation
}

QTEST_MAIN(tst_HaldurTls)
#include "tst_haldur_tls.moc"
