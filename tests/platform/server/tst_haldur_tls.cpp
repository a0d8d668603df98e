#include "datosprueba.h"
#include "model/vcgestormensajes.h"
#include "platform/server/servidorprueba.h"
#include "protocol/remotodisco.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"

// Encrypted connections, whose self-signed certificates the user accepts one by one.
class tst_HaldurTls : public QObject
{
    Q_OBJECT
private slots:
    void excepciones();
};

void tst_HaldurTls::excepciones()
{
    QTemporaryDir dir;
    qputenv("HOME", dir.path().toLocal8Bit());
    qputenv("XDG_CONFIG_HOME", dir.path().toLocal8Bit());
    GetGestorMensajes()->InitSalidaFichero(dir.filePath("log"), false, QString());
    const auto certificado = [](const char *pszNombre) { return DatosPrueba(QStringLiteral("libZeltBasica/protocol/data/") + pszNombre); };
    const QString szRenovado = dir.filePath("servidor.pem");
    const auto renueva = [&](const char *pszNombre) { return (QFile::remove(szRenovado), QFile::copy(certificado(pszNombre), szRenovado)); };
    QVERIFY(renueva("servidor_uno.pem"));
    ServidorPrueba uno({"--tls", szRenovado});
    QCOMPARE(uno.Verbo({"user", "ana"}), 0);
    QVERIFY(uno.Empieza());
    const QUrl url(QStringLiteral("krtls://127.0.0.1:%1").arg(uno.m_nPuerto));
    const auto entra = [&url] {
        VCGestorEnganchesClient gestor;
        QString szClave;
        return gestor.RemotoDiscoConectar(url.toString(), "ana", "", szClave, nullptr) == 0 && !szClave.isEmpty()
            && gestor.RemotoDiscoDesconectar(url.toString(), szClave, false) == 0;
    };
    QVERIFY(!entra());
    QVERIFY(!VCKrtlBlockingSocket::EsExcepcionSsl(url));
    QVERIFY(VCKrtlBlockingSocket::AddExcepcionSsl(url));
    QVERIFY(!VCKrtlBlockingSocket::AddExcepcionSsl(url));
    QVERIFY(entra());
    QVERIFY(renueva("servidor_dos.pem") && !entra());                       // it serves on
    QVERIFY(renueva("servidor_uno.pem") && entra());
    QCOMPARE(uno.Para(), 0);

    ServidorPrueba otro({"--tls", certificado("servidor_dos.pem")});         // somebody else at the same address
    otro.m_nPuerto = uno.m_nPuerto;
    QCOMPARE(otro.Verbo({"user", "ana"}), 0);
    QVERIFY(otro.Empieza());
    QVERIFY(!entra());
    QVERIFY(!VCKrtlBlockingSocket::EsExcepcionSsl(url));
    QVERIFY(VCKrtlBlockingSocket::AddExcepcionSsl(url));
    QVERIFY(entra());
}

QTEST_GUILESS_MAIN(tst_HaldurTls)
#include "tst_haldur_tls.moc"
