/*
 * Checks two sides of VCNetworkAccessManager: which proxy a new object takes from the settings,
 * and how GetURL() writes a download into a QIODevice. The proxy tests store settings, create a
 * manager and then look at its proxy and at where the password is kept. The download tests run
 * against local servers and go through GetURL(), in some cases with EscribeFichero() around it.
 * The settings are cleared before each test, but the keyring isn't, and sinLlavero() destroys it,
 * so the order of the slots matters.
 */
#include "credenciales.h"
#include "datosprueba.h"
#include "ficheros.h"
#include "processes/vclatido.h"
#include "services/http/vcnetworkaccessmanager.h"
#include "servidorweb.h"
#include <QBuffer>
#include <QDir>
#include <QNetworkProxy>
#include <QNetworkReply>
#include <QSettings>
#include <QStandardPaths>
#include <QTcpServer>
#include <QTemporaryDir>
#include <QtTest>
#include <sys/resource.h>

class tst_VCNetworkAccessManager : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void init() { Ajustes().clear(); }
    void cleanupTestCase() { Ajustes().clear(); }
    void sinProxy();
    void passwordEnClaro();
    void sinLlavero();
    void servidorMudo();
    void sinFin();
    void otraDireccion();

private:
    QSettings &Ajustes()
    {
        // Created at the first call, which comes after initTestCase() has set the path.
        // QSettings::setPath() has no effect on objects that already exist.
        static QSettings ajustes("Korlan", QCoreApplication::applicationName());
        return ajustes;
    }
    // Sets neither type nor port, so a test that adds none sees the defaults.
    void PonProxy()
    {
        Ajustes().setValue("proxy/enabled", true);
        Ajustes().setValue("proxy/hostName", "proxy.example");
        Ajustes().setValue("proxy/userName", "ana");
        Ajustes().setValue("proxy/password", "secreta");
        Ajustes().sync();
    }
    QTemporaryDir m_carpeta;
};

void tst_VCNetworkAccessManager::initTestCase()
{
    QStandardPaths::setTestModeEnabled(true);
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, m_carpeta.path());
    // Uses a keyring in a file instead of the user's.
    qputenv("SECRET_BACKEND", "file");
    // The keyring lies in a directory of its own, so that sinLlavero() can replace this directory
    // without touching the settings beside it.
    qputenv("SECRET_FILE_TEST_PATH", m_carpeta.filePath("llaveros/propio").toLocal8Bit());
    qputenv("SECRET_FILE_TEST_PASSWORD", "x");
}

void tst_VCNetworkAccessManager::sinProxy()
{
    PonProxy();
    // The password stays in the settings, but with the proxy disabled it must not get into the
    // keyring.
    Ajustes().setValue("proxy/enabled", false);
    Ajustes().sync();
    QCOMPARE(VCNetworkAccessManager().proxy().type(), QNetworkProxy::DefaultProxy);
    QCOMPARE(LeeCredencial("proxy/password"), QString());
}

void tst_VCNetworkAccessManager::passwordEnClaro()
{
    PonProxy();
    for (int i = 0; i < 2; i++) {                         // password read from the settings, then from the keyring
        // A new manager in each round, while PonProxy() ran only once. The second one finds no
        // password in the settings any more.
        const QNetworkProxy proxy = VCNetworkAccessManager().proxy();
        QCOMPARE(proxy.type(), QNetworkProxy::Socks5Proxy);
        QCOMPARE(proxy.port(), quint16(1080));
        QCOMPARE(proxy.user() + proxy.password(), QString("anasecreta"));
        Ajustes().sync();
        QVERIFY(!Ajustes().contains("proxy/password"));
    }
}

// Without a keyring, the password in the settings is still used.
void tst_VCNetworkAccessManager::sinLlavero()
{
    // A plain file takes the place of the directory, so no keyring can be created below that path.
    QVERIFY(QDir(m_carpeta.filePath("llaveros")).removeRecursively());
    QFile enSuLugar(m_carpeta.filePath("llaveros"));
    QVERIFY(enSuLugar.open(QIODevice::WriteOnly));
    PonProxy();
    Ajustes().setValue("proxy/type", 2);
    Ajustes().setValue("proxy/password", "otra");
    Ajustes().sync();
    const QNetworkProxy proxy = VCNetworkAccessManager().proxy();
    QCOMPARE(proxy.type(), QNetworkProxy::HttpProxy);
    QCOMPARE(proxy.password(), QString("otra"));
    Ajustes().sync();
    // The password must not be deleted from the settings if it couldn't be stored elsewhere.
    QCOMPARE(Ajustes().value("proxy/password").toString(), QString("otra"));
}

void tst_VCNetworkAccessManager::servidorMudo()
{
    // Accepts connections but never answers, so only the limit in m_nEsperaMaxima can end
    // GetURL().
    QTcpServer servidor;
    QVERIFY(servidor.listen(QHostAddress::LocalHost));
    QBuffer buffer;
    buffer.open(QIODevice::WriteOnly);
    VCNetworkAccessManager red;
    red.m_nEsperaMaxima = 100;
    QVERIFY(!red.GetURL(QStringLiteral("http://127.0.0.1:%1/").arg(servidor.serverPort()), &buffer));
    QVERIFY(buffer.data().isEmpty());
}

// Follows any number of redirections, but none from an encrypted address to an unencrypted one. A reply
// that offers several addresses is a failure.
void tst_VCNetworkAccessManager::otraDireccion()
{
    ServidorWeb servidor;
    QByteArray baLleva = servidor.Sirve("/nueva", "texto").toEncoded();
    // Builds the chain from its end: /c leads to /nueva, /b to /c and /a to /b. After the loop
    // baLleva holds the address of /a, three redirections away from the text.
    for (char const *pszSenda : {"/c", "/b", "/a"})
        baLleva = servidor.Sirve(pszSenda, "se ha ido", "Location: " + baLleva + "\r\n", -1, "302 Found").toEncoded();
    const QString szVarias = servidor.Sirve("/varias", "elija", "", -1, "300 Multiple Choices").toString();
    QTemporaryDir carpeta;
    QFile fichero(carpeta.filePath("f"));
    VCNetworkAccessManager red;
    const auto trae = [&](QString const &szUrl) { return EscribeFichero(fichero.fileName(), [&](QIODevice &f) { return red.GetURL(szUrl, &f); }); };
    QVERIFY(trae(baLleva));
    QVERIFY(fichero.open(QIODevice::ReadOnly));
    QCOMPARE(fichero.readAll(), QByteArray("texto"));
    QVERIFY(!trae(szVarias));

    ServidorWeb seguro;
    QFile pem(DatosPrueba("libZeltBasica/protocol/data/servidor_uno.pem"));
    QVERIFY(pem.open(QIODevice::ReadOnly));
    seguro.m_baPem = pem.readAll();
    // Without this the test certificate would make the request fail before any redirection.
    connect(&red, &VCNetworkAccessManager::sslErrors, [](QNetworkReply *pRespuesta) { pRespuesta->ignoreSslErrors(); });
    // Shows that the encrypted server itself can be reached, so the next failure comes from the
    // redirection. Its target is the chain that was fetched above.
    QVERIFY(trae(seguro.Sirve("/", "texto").toString()));
    QVERIFY(!trae(seguro.Sirve("/", "", "Location: " + baLleva + "\r\n", -1, "302 Found").toString()));
}

static qint64 Memoria()                                     // the program's highest memory use so far
{
#ifdef __SANITIZE_ADDRESS__                                // keeps freed memory for a while
    return 0;
#endif
    // Linux gives ru_maxrss in kilobytes. It is a peak and never falls, so only the difference
    // between two calls says something about the code between them.
    rusage uso;
    getrusage(RUSAGE_SELF, &uso);
    return uso.ru_maxrss * 1024LL;
}

// A download that never ends is written to its file, not kept in memory, until the run is stopped.
void tst_VCNetworkAccessManager::sinFin()
{
    ServidorWeb servidor;
    const QString szUrl = servidor.SirveSinFin("/x").toString();
    QTemporaryDir carpeta;
    QVERIFY(EscribeFichero(carpeta.filePath("f"), "antes"));
    struct Parada {};
    // The exception has to pass through GetURL() and EscribeFichero() to reach the test.
    const VCLatido latido([&servidor] {
        if (servidor.m_nSinFin > 128 << 20)
            throw Parada();
    });
    const qint64 nMemoria = Memoria();
    VCNetworkAccessManager red;
    QVERIFY_EXCEPTION_THROWN(EscribeFichero(carpeta.filePath("f"), [&](QIODevice &f) { return red.GetURL(szUrl, &f); }), Parada);
    // The server has counted beyond 128 << 20 (134217728) by now, but the peak may grow by less
    // than 40 << 20 (41943040). With the address sanitizer both values are 0 and this always
    // holds.
    QVERIFY(Memoria() - nMemoria < 40 << 20);
    // The stopped download leaves no second file behind, and the old one keeps its 5 bytes,
    // "antes".
    QCOMPARE(QDir(carpeta.path()).entryList(QDir::Files), QStringList("f"));
    QCOMPARE(QFileInfo(carpeta.filePath("f")).size(), 5);
}

QTEST_GUILESS_MAIN(tst_VCNetworkAccessManager)
#include "tst_vcnetworkaccessmanager.moc"
