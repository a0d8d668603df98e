/*
 * Cuts, kills, floods and fills up a server, and checks what its clients are told and what is left
 * on its disk. Several tests share m_servidor with the user ana and the shared folder F. Those
 * that measure memory or lower the number of open files start their own server, so that others
 * don't disturb the figures. Ordinary commands go through the RemotoDisco functions. Where a test
 * needs a certain connection or an impossible payload, it sends a VCFilaLlamada or raw bytes
 * through a VCKrtlBlockingSocket. A login with Clave then often serves as proof that the server
 * still works.
 */
#include "azar.h"
#include "boxes/files/vcdosfileinfomini.h"
#include "flujo.h"
#include "model/vcgestormensajes.h"
#include "platform/server/lineamala.h"
#include "platform/server/servidorprueba.h"
#include "protocol/llamadaremota.h"
#include "protocol/mail/vckrtlmail.h"
#include "protocol/remotodisco.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include <sys/resource.h>

// Failures between client and server. No change may get lost or be made twice, and true must mean that it was made.
class tst_HaldurFallos : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void cortes_data();
    void cortes();
    void ordenAbandonada();
    void reinicio();
    void hilosCompartenConexion();
    void muchosClientes();
    void basura_data();
    void basura();
    void claveMuerta();
    void cargaImposible_data();
    void cargaImposible();
    void conexionesCalladas_data();
    void conexionesCalladas();
    void servidorLleno();
    void memoriaDeExtranos_data();
    void memoriaDeExtranos();
    // Supplies the column semilla, which extranosAlAzar fetches.
    void extranosAlAzar_data() { AlAzar::Rondas(1); }
    void extranosAlAzar();
    void trozosQueCrecen();
    void salidaSinSesion();
    void passwordsALaVez();
    void discoLleno();

private:
    QString Clave(QString const &szUrl);
    void Escribe(QString const &szSenda, QByteArray const &datos);
    QByteArray Lee(QString const &szSenda);

    ServidorPrueba m_servidor;
    QTemporaryDir m_dir;
};

void tst_HaldurFallos::initTestCase()
{
    // Keeps the files of the client side out of the real home directory. It must happen before the
    // first login.
    qputenv("HOME", m_dir.path().toLocal8Bit());
    GetGestorMensajes()->InitSalidaFichero(m_dir.filePath("log"), false, QString());     // writes the expected failures into a file
    QCOMPARE(m_servidor.Verbo({"user", "ana"}), 0);
    QCOMPARE(m_servidor.Verbo({"share", "F"}), 0);
    QVERIFY(m_servidor.Empieza());
}

// Logs ana in for the shared folders and returns her session key, or an empty text if that fails.
// Each call makes a new connection manager, so callers can use it to test whether the server
// accepts anybody new.
QString tst_HaldurFallos::Clave(QString const &szUrl)
{
    VCGestorEnganchesClient gestor;
    QString szClave;
    return gestor.RemotoDiscoConectar(szUrl, "ana", "", szClave, nullptr) == 0 ? szClave : QString();
}

// Replaces the whole file and closes it before returning, so the next command to the server sees
// the new contents.
void tst_HaldurFallos::Escribe(QString const &szSenda, QByteArray const &datos)
{
    QFile fichero(szSenda);
    if (fichero.open(QIODevice::WriteOnly))
        fichero.write(datos);
}

// The text for a missing file equals neither of the contents that cortes writes, so a lost file
// can't pass for an old or a new one.
QByteArray tst_HaldurFallos::Lee(QString const &szSenda)
{
    QFile fichero(szSenda);
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray("no such file");
}

void tst_HaldurFallos::cortes_data()
{
    QTest::addColumn<bool>("respuesta");
    // How many times in a row the connection is cut. With 1 the client's second attempt gets
    // through, while 1000 leaves it no attempt that could succeed.
    QTest::addColumn<int>("veces");
    QTest::newRow("request cut once") << false << 1;
    QTest::newRow("reply cut once") << true << 1;
    QTest::newRow("every request cut") << false << 1000;
    QTest::newRow("every reply cut") << true << 1000;
}

// The connection breaks after each byte of a login, an upload, a download and a deletion.
void tst_HaldurFallos::cortes()
{
    QFETCH(bool, respuesta);
    QFETCH(int, veces);
    const bool bUna = veces == 1;            // true: the repetition isn't cut
    LineaMala linea(m_servidor.m_nPuerto);
    const QString szClave = Clave(m_servidor.GetUrl());
    const QString szUrl = linea.GetUrl();
    const QString szEnServidor = m_servidor.GetSenda("shared/F/f");
    const QByteArray viejo("old");
    const QByteArray nuevo("new and longer");
    Escribe(m_dir.filePath("subir"), nuevo);

    // Runs prueba with the cut after 0, 1, 2 and more bytes, until n is larger than the whole
    // exchange and nothing is cut any more. The length of a command needn't be known, and every
    // position in it is tried.
    const auto porCadaByte = [&](auto prueba) {
        bool bCortada = true;
        for (int n = 0; bCortada; n++) {
            // After a reply to this command, no cut request of the last round is still
            // running. It would change the new files.
            VCDosFileInfoMini info;
            RemotoDiscoGetAtributosFile(m_servidor.GetUrl(), szClave, "F", info);
            linea.Corta(respuesta, n, veces);
            const bool bHecha = prueba(n);
            // qFail only records a failure and lets the program go on, so without this check each
            // remaining byte would report the same error.
            if (QTest::currentTestFailed())
                return;
            // The last round, in which nothing is cut, must succeed.
            bCortada = linea.bCortada;
            if (!bCortada)
                QVERIFY2(bHecha, qPrintable(QStringLiteral("nothing cut at %1").arg(n)));
            // The line stays whole between the rounds and for the next command that uses it.
            linea.Corta(false, 0, 0);
        }
    };
    if (bUna)                                // a login is never repeated
        porCadaByte([&](int) { return !Clave(szUrl).isEmpty(); });
    porCadaByte([&](int n) {
        Escribe(szEnServidor, viejo);
        const bool bHecha = RemotoDiscoWriteFile(szUrl, szClave, m_dir.filePath("subir"), "F/f", true);
        const QByteArray hay = Lee(szEnServidor);
        // The file must be entirely new or, if the call returned false, entirely old. New contents
        // with false are allowed, because the reply may have been lost after the upload was done.
        // If only one attempt is cut, the repetition must succeed.
        if (!(hay == nuevo || (!bHecha && hay == viejo)) || (bUna && !bHecha))
            QTest::qFail(qPrintable(QStringLiteral("upload cut at %1: %2 %3").arg(n).arg(bHecha).arg(QString(hay))), __FILE__, __LINE__);
        return bHecha;
    });
    Escribe(szEnServidor, nuevo);
    porCadaByte([&](int n) {
        Escribe(m_dir.filePath("bajar"), viejo);
        const bool bHecha = RemotoDiscoReadFile(szUrl, szClave, "F/f", m_dir.filePath("bajar"));
        const QByteArray hay = Lee(m_dir.filePath("bajar"));
        // This is stricter than for the upload: the client writes this file itself, so it must
        // know for certain whether it has been replaced.
        if (hay != (bHecha ? nuevo : viejo) || (bUna && !bHecha))
            QTest::qFail(qPrintable(QStringLiteral("download cut at %1: %2 %3").arg(n).arg(bHecha).arg(QString(hay))), __FILE__, __LINE__);
        return bHecha;
    });
    porCadaByte([&](int n) {                 // a lost reply mustn't end in "no such file"
        Escribe(szEnServidor, viejo);
        const bool bHecha = RemotoDiscoDeleteFile(szUrl, szClave, "F/f");
        // After false the file may be there or not, but after true it must be gone.
        if ((bHecha && QFile::exists(szEnServidor)) || (bUna && !bHecha))
            QTest::qFail(qPrintable(QStringLiteral("deletion cut at %1: %2").arg(n).arg(bHecha)), __FILE__, __LINE__);
        return bHecha;
    });
    QFile::remove(szEnServidor);
    // The server may still be tidying up after the last cut, so this waits. Hidden files are
    // counted too, so that a partial upload left behind would be noticed.
    QTRY_COMPARE(QDir(m_servidor.GetSenda("shared/F")).entryList(QDir::Files | QDir::Hidden), QStringList());
}

// A client loses its connection during a command and opens another one. Its next command
// must wait until the old one has ended.
void tst_HaldurFallos::ordenAbandonada()
{
    const QString szClave = Clave(m_servidor.GetUrl());
    const QDir dir(m_servidor.GetSenda("shared/F"));
    QStringList sendas;
    // So many files make the deletion last long enough to be abandoned halfway.
    for (int i = 0; i < 5000; i++) {
        Escribe(dir.filePath(QString::number(i)), QByteArray());
        sendas.append("F/" + QString::number(i));
    }
    {
        VCKrtlBlockingSocket socket;
        QVERIFY(socket.Conecta(QUrl(m_servidor.GetUrl())));
        const QByteArray clave = szClave.toLatin1();
        socket.EnviaComandoDisco(8, clave.constData());
        socket.AddToEnvio(sendas);
        socket.FinalizarEnvio();
        // Once the first file is gone, the command is certainly running. Closing the connection
        // earlier might mean that it never began.
        QTRY_VERIFY(!dir.exists("0"));
        socket.Cleanup();
    }
    VCDosFileInfoMini info;
    QVERIFY(RemotoDiscoGetAtributosFile(m_servidor.GetUrl(), szClave, "F", info));
    // This doesn't wait on purpose. If the command above had overtaken the deletion, some of the
    // 5,000 files would still be here.
    QCOMPARE(dir.entryList(QDir::Files).size(), 0);
}

// The server is killed between two commands and starts again. Sessions survive this, and
// shared connections recover by themselves.
void tst_HaldurFallos::reinicio()
{
    // From now on the commands share a connection that stays open, and this is the one that Mata
    // breaks. The same key is used up to the end, so a lost session would show as well.
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    const QString szClave = Clave(m_servidor.GetUrl());
    QString szCreada;
    for (int i = 0; i < 3; i++) {
        QVERIFY(RemotoDiscoCreateDir(m_servidor.GetUrl(), szClave, QStringLiteral("F/%1").arg(i), false, szCreada));
        m_servidor.Mata();
        QVERIFY(m_servidor.Empieza());
    }
    QVERIFY(RemotoDiscoDeleteDir(m_servidor.GetUrl(), szClave, "F/0"));
    m_servidor.Mata();
    // With no server running the call must return false. F/1 is still there afterwards, and the
    // same call succeeds.
    QVERIFY(!RemotoDiscoDeleteDir(m_servidor.GetUrl(), szClave, "F/1"));
    QVERIFY(m_servidor.Empieza());
    QVERIFY(RemotoDiscoDeleteDir(m_servidor.GetUrl(), szClave, "F/1"));
    // The switch is static and would also change the tests that follow, so the connection is given
    // up and the switch reset.
    VCKrtlClientSocket::SocketEnvolventeOut(QUrl(m_servidor.GetUrl()));
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = false;
}

// Two threads use the same address and key, and therefore the same connection. Their folders have
// different names, such as F/1-7 and F/2-7, so a reply that reaches the wrong thread is noticed.
void tst_HaldurFallos::hilosCompartenConexion()
{
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    const QString szUrl = m_servidor.GetUrl();
    const QString szClave = Clave(szUrl);
    std::atomic<int> nBien {0};
    const auto trabaja = [&](int nHilo) {
        for (int i = 0; i < 100; i++) {
            const QString szSenda = QStringLiteral("F/%1-%2").arg(nHilo).arg(i);
            QString szCreada;
            VCDosFileInfoMini info;
            // Adds 1 only if the whole chain holds, so two threads with 100 rounds each must reach
            // 200. The refused command shows that an error doesn't leave the shared connection out
            // of step.
            nBien += RemotoDiscoCreateDir(szUrl, szClave, szSenda, false, szCreada) && szCreada == szSenda
                && !RemotoDiscoGetAtributosFile(szUrl, szClave, szSenda + "x", info)         // a refused command in between
                && RemotoDiscoGetAtributosFile(szUrl, szClave, szSenda, info) && (info.m_nAtributos & 1)
                && RemotoDiscoDeleteDir(szUrl, szClave, szSenda);
        }
    };
    std::thread uno(trabaja, 1);
    std::thread dos(trabaja, 2);
    // Both threads must have ended before the switch is changed and the sum is read.
    uno.join();
    dos.join();
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = false;
    QCOMPARE(int(nBien), 200);
}

// Each of 200 threads opens its own connection and sends 20 commands, about a third of them with a
// wrong key. A client counts only if every one of its answers was right.
void tst_HaldurFallos::muchosClientes()
{
    const QString szUrl = m_servidor.GetUrl();
    const QString szClave = Clave(szUrl);
    std::atomic<int> nBien {0};
    std::vector<std::thread> clientes;
    for (int i = 0; i < 200; i++) {
        clientes.emplace_back([&, i] {
            static const VCFilaLlamada fila {"Comprueba", 'R', 45, 0};
            VCKrtlBlockingSocket socket;
            if (!socket.Conecta(QUrl(szUrl)))
                return;
            try {
                bool bBien = true;
                for (int n = 0; n < 20; n++) {
                    VCLlamadaRemota llamada(fila);
                    // The client with i = 0 is refused for n = 0, 3, 6 and so on, 7 times in all,
                    // and accepted 13 times. The call stands before bBien, so it is still made
                    // after an earlier wrong answer.
                    bBien = llamada.Param((n + i) % 3 ? szClave : QString("x")).EjecutaEn(socket) == ((n + i) % 3 != 0) && bBien;
                }
                // An exception that left the thread would end the whole program. Here it only
                // leaves this client uncounted.
                nBien += bBien;
            } catch (VCSocketException const &) {
            }
        });
    }
    for (std::thread &cliente : clientes)
        cliente.join();
    QCOMPARE(int(nBien), 200);
}

void tst_HaldurFallos::basura_data()
{
    QTest::addColumn<QByteArray>("datos");
    QTest::newRow("another protocol") << QByteArray("GET / HTTP/1.1\r\n\r\n");
    QTest::newRow("half a command") << QByteArray("VR0");
    // 200,001 bytes without a line end, so the server can't wait for one and keep everything that
    // arrives.
    QTest::newRow("a line without end") << QByteArray("V") + QByteArray(200000, 'x');
    QTest::newRow("unknown command") << QByteArray("VRff x\n");
    // The four bytes after the line are the length of the payload, highest byte first. This one
    // announces 4,294,967,295 bytes, and the next row announces 67,108,863 but sends only 100.
    QTest::newRow("a huge payload") << QByteArray("VR00 ana x\n\xff\xff\xff\xff");
    QTest::newRow("a payload that isn't there") << QByteArray("VI05 x\n\x03\xff\xff\xff") + QByteArray(100, 'x');
    QTest::newRow("zero bytes") << QByteArray(5000, '\0');
}

void tst_HaldurFallos::basura()
{
    QFETCH(QByteArray, datos);
    VCKrtlBlockingSocket socket;
    QVERIFY(socket.Conecta(QUrl(m_servidor.GetUrl())));
    // Whether the server closes the connection at once or waits for more doesn't matter here, so
    // both outcomes are accepted.
    try {
        socket.Send(datos.constData(), datos.size(), 5);
    } catch (VCSocketException const &) {    // the server has closed the connection
    }
    QVERIFY(!Clave(m_servidor.GetUrl()).isEmpty());      // other clients aren't affected
}

// The payload of a refused command is read all the same. Otherwise the server would take it for the next command.
void tst_HaldurFallos::claveMuerta()
{
    static const VCFilaLlamada filaSubir {"Subir", 'I', 6, 0};
    static const VCFilaLlamada filaComprueba {"Comprueba", 'R', 45, 0};
    const QString szClave = Clave(m_servidor.GetUrl());
    VCKrtlBlockingSocket socket;
    QVERIFY(socket.Conecta(QUrl(m_servidor.GetUrl())));
    VCLlamadaRemota subir(filaSubir);
    // Apart from the key this is a proper upload: the path, one compressed piece and a length of 0
    // as the end.
    QVERIFY(!subir.Param("dead").Param("1").EjecutaEn(socket, [](VCKrtlBlockingSocket &s) {
        s.AddToEnvio(QStringLiteral("F/f"));
        s.AddToEnvio(qCompress(QByteArray(100000, 'x')));
        s.AddToEnvio(0u);
    }));
    QCOMPARE(subir.GetError(), 10);
    VCLlamadaRemota comprueba(filaComprueba);
    // Uses the same connection again. It can only succeed if the server has read the refused
    // payload up to its last byte.
    QVERIFY(comprueba.Param(szClave).EjecutaEn(socket));
    QVERIFY(!QFile::exists(m_servidor.GetSenda("shared/F/f")));
}

void tst_HaldurFallos::cargaImposible_data()
{
    QTest::addColumn<char>("grupo");
    QTest::addColumn<int>("comando");
    QTest::addColumn<QByteArray>("carga");
    VCKrtlMail mail;
    // A real message is written first and then spoiled in one place, so that the rest of it can be
    // read. Texts are stored with two bytes for each letter, and "id" becomes "ix": Europe/Madrid
    // turns into Europe/Madrix, with the length unchanged.
    mail.m_dtFecha = QDateTime(QDate(2026, 1, 1), QTime(12, 0), QTimeZone("Europe/Madrid"));
    QByteArray imagen, lista;
    VCFlujo flujo(&imagen, QIODevice::WriteOnly);
    mail.SaveBinary(flujo);
    imagen.replace(QByteArray("\0i\0d", 4), QByteArray("\0i\0x", 4));
    VCFlujo(&lista, QIODevice::WriteOnly) << 1u << imagen;
    // The first four bytes say that 8 bytes follow. These hold the number of texts, 7fffffff or
    // 2,147,483,647, and the length of the first one.
    QTest::newRow("two thousand million texts") << 'I' << 8 << QByteArray::fromHex("000000087fffffff00000002");
    QTest::newRow("a message from no time zone") << 'A' << 51 << lista;
}

// Only the client that has sent the payload loses its connection.
void tst_HaldurFallos::cargaImposible()
{
    QFETCH(char, grupo);
    QFETCH(int, comando);
    QFETCH(QByteArray, carga);
    const VCFilaLlamada fila {"", grupo, comando, 0};
    const QString szClave = Clave(m_servidor.GetUrl());
    VCKrtlBlockingSocket socket;
    QVERIFY(socket.Conecta(QUrl(m_servidor.GetUrl())));
    VCLlamadaRemota llamada(fila);
    // The key is valid, so the server gets as far as reading the payload. The expected exception
    // means a broken connection, whereas an ordinary refusal would only return false.
    QVERIFY_EXCEPTION_THROWN(llamada.Param(szClave).EjecutaEn(socket, [&carga](VCKrtlBlockingSocket &s) {
        s.AddToEnvio(carga.constData(), carga.size());
    }), VCSocketException);
    QVERIFY(!Clave(m_servidor.GetUrl()).isEmpty());
}

void tst_HaldurFallos::conexionesCalladas_data()
{
    QTest::addColumn<QByteArray>("saludo");
    QTest::newRow("not a byte") << QByteArray();
    QTest::newRow("half a command") << QByteArray("VR0");
    QTest::newRow("asking to be kept for an hour") << QByteArray("VS00 x\n");
}

// There are 2,000 silent connections, but the server may only open 1,024 files. A user can still log in, and
// another one who is working keeps the connection.
void tst_HaldurFallos::conexionesCalladas()
{
    QFETCH(QByteArray, saludo);
    static const VCFilaLlamada fila {"Comprueba", 'R', 45, 0};
    rlimit limite {};
    ::getrlimit(RLIMIT_NOFILE, &limite);
    // This program needs a file for each of its 2,000 connections too, so it raises its own limit
    // as far as it may. 2,100 leaves some room for its other files.
    limite.rlim_cur = limite.rlim_max;
    if (::setrlimit(RLIMIT_NOFILE, &limite) != 0 || limite.rlim_cur < 2100)
        QSKIP("this program may not open 2,000 connections");
    ServidorPrueba servidor;
    // Must be set before Empieza, because the limit applies to the server that is started there.
    servidor.m_nMaximoFicheros = 1024;
    QVERIFY(servidor.Verbo({"user", "ana"}) == 0 && servidor.Empieza());
    const QString szClave = Clave(servidor.GetUrl());
    VCKrtlBlockingSocket trabaja;
    // By completing a command this connection shows that it is in use. The server must tell it
    // apart from the silent ones when it needs room.
    QVERIFY(trabaja.Conecta(QUrl(servidor.GetUrl())) && VCLlamadaRemota(fila).Param(szClave).EjecutaEn(trabaja));

    // A QTcpSocket can be neither copied nor moved, so all of them are created in place.
    std::vector<QTcpSocket> calladas(2000);
    for (QTcpSocket &callada : calladas) {
        callada.connectToHost(QHostAddress::LocalHost, quint16(servidor.m_nPuerto));
        QVERIFY(callada.waitForConnected());
        callada.write(saludo);
        // No event loop runs here, so flush is needed to send the greeting now.
        callada.flush();
    }
    QVERIFY(!Clave(servidor.GetUrl()).isEmpty());
    QVERIFY(VCLlamadaRemota(fila).Param(szClave).EjecutaEn(trabaja));
}

// If working clients use all connections, the next client is refused at once. It gets in when one of them has left.
void tst_HaldurFallos::servidorLleno()
{
    static const VCFilaLlamada fila {"Comprueba", 'R', 45, 0};
    ServidorPrueba servidor;
    // The server needs some of these files for itself. It therefore can't hold the 128 connections
    // that llena tries to open, and one of them must fail.
    servidor.m_nMaximoFicheros = 128;
    servidor.m_bGuardaAvisos = true;
    QVERIFY(servidor.Verbo({"user", "ana"}) == 0 && servidor.Empieza());
    const QString szClave = Clave(servidor.GetUrl());
    // A list never moves its elements, so the sockets stay where they are while others are added
    // or removed.
    std::list<VCKrtlBlockingSocket> conexiones;
    const auto llena = [&] {
        // Each connection completes a command before the next one is opened. Otherwise it would
        // count as silent and could be closed to make room.
        while (conexiones.size() < 128 && conexiones.emplace_back().Conecta(QUrl(servidor.GetUrl())))
            VCLlamadaRemota(fila).Param(szClave).EjecutaEn(conexiones.back());
    };
    QVERIFY_EXCEPTION_THROWN(llena(), VCSocketException);
    QVERIFY(servidor.LeeAvisos().startsWith("Connections are refused"));
    QVERIFY(VCLlamadaRemota(fila).Param(szClave).EjecutaEn(conexiones.front()));
    conexiones.pop_front();
    // The server notices the closed connection a little later, so the login is repeated until it
    // succeeds.
    QVERIFY(QTest::qWaitFor([&] { return !Clave(servidor.GetUrl()).isEmpty(); }));
}

void tst_HaldurFallos::memoriaDeExtranos_data()
{
    QTest::addColumn<QByteArray>("comienzo");            // @: session key of a user without rights
    QTest::addColumn<QByteArray>("fin");                 // 60 MiB of zeros are sent before it
    QTest::addColumn<int>("codigo");
    // 03c00000 is 62,914,560, the same 60 MiB that memoriaDeExtranos sends. The server is promised
    // one value of this size, and the promise is kept.
    const QByteArray largo = QByteArray::fromHex("03c00000");
    const QByteArray cero(4, '\0');
    QTest::newRow("values of a function") << "VR2e A F nadie x\n" + QByteArray::fromHex("00000001") + largo << QByteArray() << 5;
    QTest::newRow("pieces of a file") << "VI06 dead 1\n" + cero + largo << cero << 10;
    QTest::newRow("a record") << "VR10 dead T\n" + largo << QByteArray() << 10;
    QTest::newRow("the name of a file") << "VD12 dead S\n" + largo << cero + cero << -1;
    const QByteArray unFichero = QByteArray::fromHex("0000000000000001");
    QTest::newRow("the name of a file among others") << "VD10  S\n" + unFichero + largo << cero + cero << -1;
    QTest::newRow("the date of a file") << "VD10  S\n" + unFichero + cero + largo << cero + cero << -1;
    QTest::newRow("a record for a box that isn't open") << "VR0d @ 0 T\n" + largo << QByteArray() << 15;
    // The count is 7f7f7f7f, or 2,139,062,143 entries, far more than can follow in 60 MiB.
    QTest::newRow("a list without end") << "VR25 dead\n" + QByteArray(4, '\x7f') << QByteArray() << -1;
    QTest::newRow("a request from the web") << "VR40 @\n" + largo << QByteArray() << 15;
    QTest::newRow("a box") << "VD09 @ S c.kcd 1\n" + largo << QByteArray() << 11;
}

// The server mustn't keep the data of a command that it will refuse. codigo -1: it ends the connection.
void tst_HaldurFallos::memoriaDeExtranos()
{
    QFETCH(QByteArray, comienzo);
    QFETCH(QByteArray, fin);
    static const VCFilaLlamada filaSolucion {"Crear", 'D', 2, 0};
    const QByteArray saneador = qgetenv("ASAN_OPTIONS");             // the sanitizer would keep freed memory
    // The server inherits the environment when it starts, so this must come before Empieza. The
    // guard restores the old value even if a check below leaves the function early.
    qputenv("ASAN_OPTIONS", saneador + ":quarantine_size_mb=1");
    const auto repone = qScopeGuard([&] { qputenv("ASAN_OPTIONS", saneador); });
    ServidorPrueba servidor;
    QString szDeLuis;
    QVERIFY(servidor.Verbo({"user", "ana"}) == 0 && servidor.Verbo({"user", "luis"}) == 0 && servidor.Empieza());
    // The solution S must exist, because several rows name it in their commands.
    QVERIFY(VCLlamadaRemota(filaSolucion, servidor.GetUrl(), Clave(servidor.GetUrl())).Param("S").Param(false).Ejecuta());
    QCOMPARE(VCGestorEnganchesClient().RemotoRunConectar(servidor.GetUrl(), "luis", "", szDeLuis, nullptr), 0);
    // The peak can only grow, so it is read after the logins. What is added from here on comes
    // from the command under test.
    const int nAntes = servidor.GetMegasMaximos();
    VCKrtlBlockingSocket socket;
    QVERIFY(socket.Conecta(QUrl(servidor.GetUrl())));
    const QByteArray datos = comienzo.replace('@', szDeLuis.toLatin1()) + QByteArray(60 << 20, '\0') + fin;
    // Stays -1 if sending or reading throws, which is how a closed connection is told apart from a
    // refusal with a code.
    int nCodigo = -1;
    try {
        unsigned short nError = 0;
        socket.Send(datos.constData(), datos.size(), 60);
        socket.IsOKRespuesta(0, &nError, 60);
        nCodigo = nError;
    } catch (VCSocketException const &) {
    }
    QTEST(nCodigo, "codigo");
    // The payload alone has 60 MiB. Growth of less than 30 shows that it wasn't kept as a whole.
    QVERIFY2(servidor.GetMegasMaximos() - nAntes < 30, QByteArray::number(servidor.GetMegasMaximos() - nAntes));
}

// Strangers and a user without rights send random commands, with payloads that are too long or never end. The server must
// need less than nMegas of memory, and serve its users meanwhile.
void tst_HaldurFallos::extranosAlAzar()
{
    constexpr int nMegas = 400, nALaVez = 4;
    QFETCH(quint32, semilla);
    ServidorPrueba servidor;
    QString szDeLuis;
    QVERIFY(servidor.Verbo({"user", "ana"}) == 0 && servidor.Verbo({"user", "luis"}) == 0 && servidor.Empieza());
    QCOMPARE(VCGestorEnganchesClient().RemotoRunConectar(servidor.GetUrl(), "luis", "", szDeLuis, nullptr), 0);
    const QByteArrayList comandos = QByteArray("R09 R0d R0f R10 R14 R16 R17 R23 R25 R27 R2c R2e R30 R31 R37 R3c R3d R3e R3f R40"
                                               " D00 D09 D0e D10 D12 A00 A04 A0d A33 A3a I00 I04 I06 I08 I09 I0c").split(' ');
    const QByteArray claves[] = {" ", " dead", ' ' + szDeLuis.toLatin1()};
    std::atomic<int> nFaltan {AlAzar::Veces(200)};
    std::vector<std::thread> extranos;
    for (quint32 i = 0; i < nALaVez; i++) {
        // Each thread has its own generator, and no two seeds overlap: semilla 5 gives 20 to 23
        // and semilla 6 gives 24 to 27. A failure can be repeated with the same semilla, at least
        // as far as the commands go.
        extranos.emplace_back([&, azar = std::mt19937(semilla * nALaVez + i)]() mutable {
            // The threads share one budget of attempts. The counter falls below zero at the end,
            // so the loop further down tests for more than 0.
            while (nFaltan-- > 0) {
                QByteArray datos = 'V' + comandos.at(int(azar() % quint32(comandos.size()))) + claves[azar() % 3] + " 1 v 1 1\n";
                datos += QByteArray::fromHex(azar() % 2 ? "0000000000000001" : azar() % 2 ? "00002000" : "");        // a file size or a count
                const int nTam = QVector<int> {500 << 20, 60 << 20, 5 << 20, 1000}.at(int(azar() % 4));
                // Four bytes of length, then at most 5 MiB of data. For 500 MiB that is 1f400000
                // and too little data, while 1000 gives 000003e8 and all its 1,000 bytes.
                const QByteArray carga = QByteArray::fromHex(QByteArray::number(nTam, 16).rightJustified(8, '0')) + QByteArray(qMin(nTam, 5 << 20), char(azar() % 2));
                VCKrtlBlockingSocket socket;
                try {
                    unsigned short nError = 0;
                    socket.Conecta(QUrl(servidor.GetUrl()));
                    socket.Send(datos.constData(), datos.size(), 30);
                    // Repeats the piece up to 400 MiB, as much as nMegas allows in total. A server
                    // that kept the data of even one such client would go over the limit.
                    for (int nQuedan = 400 << 20; nQuedan > 0; nQuedan -= carga.size())
                        socket.Send(carga.constData(), carga.size(), 30);
                    // Half of the strangers leave without waiting for a reply.
                    if (azar() % 2)
                        socket.IsOKRespuesta(0, &nError, 2);
                } catch (VCSocketException const &) {    // connection closed, or no reply yet
                }
            }
        });
    }
    qint64 nMasLento = 0;
    // Meanwhile this thread logs in again and again. The slowest time is only printed, but a login
    // that fails ends the test.
    while (nFaltan > 0) {
        QElapsedTimer reloj;
        reloj.start();
        QVERIFY(!Clave(servidor.GetUrl()).isEmpty());
        nMasLento = qMax(nMasLento, reloj.elapsed());
        QThread::msleep(20);
    }
    for (std::thread &extrano : extranos)
        extrano.join();
    qDebug() << servidor.GetMegasMaximos() << "MB; the slowest login took" << nMasLento << "ms";
    QVERIFY(servidor.GetMegasMaximos() < nMegas);
}

// Small pieces of a file can become large when they are decompressed. Other programs may also send larger pieces than ours.
void tst_HaldurFallos::trozosQueCrecen()
{
    static const VCFilaLlamada fila {"Subir", 'I', 6, 0};
    ServidorPrueba servidor;
    QVERIFY(servidor.Verbo({"user", "ana"}) == 0 && servidor.Verbo({"share", "F"}) == 0 && servidor.Empieza());
    const int nAntes = servidor.GetMegasMaximos();
    QVERIFY(VCLlamadaRemota(fila, servidor.GetUrl(), Clave(servidor.GetUrl())).Param("1").Ejecuta([](VCKrtlBlockingSocket &s) {
        s.AddToEnvio(QStringLiteral("F/f"));
        // Each piece is 60 MiB of a single digit and shrinks to very little when compressed.
        // Unpacked they make 480 MiB, so the limit of 150 is met only if the server writes each
        // piece before it unpacks many more.
        for (int i = 0; i < 8; i++)
            s.AddToEnvio(qCompress(QByteArray(60 << 20, char('0' + i))));
        s.AddToEnvio(0u);
    }));
    QVERIFY2(servidor.GetMegasMaximos() - nAntes < 150, QByteArray::number(servidor.GetMegasMaximos() - nAntes));
    QFile fichero(servidor.GetSenda("shared/F/f"));
    // Reads the two bytes where the seventh piece ends and the eighth begins, at 440,401,919. They
    // must be 6 and 7, which shows that the pieces are in order and without a gap.
    QVERIFY(fichero.size() == 8ll * (60 << 20) && fichero.open(QIODevice::ReadOnly) && fichero.seek(7ll * (60 << 20) - 1) && fichero.read(2) == "67");
}

// Logging out with an unknown session succeeds. If it were refused, the client would tell
// the user that the session is still working.
void tst_HaldurFallos::salidaSinSesion()
{
    // Each group of commands has its own logout, and all four must behave alike.
    static const VCFilaLlamada aFilas[] = {{"Salir", 'R', 5, 0}, {"Salir", 'D', 12, 0}, {"Salir", 'A', 39, 0}, {"Salir", 'I', 13, 0}};
    for (VCFilaLlamada const &fila : aFilas)
        QVERIFY(VCLlamadaRemota(fila, m_servidor.GetUrl(), "dead").Ejecuta());
}

// Only ten passwords are checked, even if more are sent at the same time.
void tst_HaldurFallos::passwordsALaVez()
{
    QCOMPARE(m_servidor.Verbo({"user", "eva"}, "secreto\n"), 0);
    // All connections are opened first, then all passwords are sent, and only then are replies
    // read. Otherwise the attempts would come one after another.
    std::vector<VCKrtlBlockingSocket> intentos(40);
    for (VCKrtlBlockingSocket &intento : intentos)
        QVERIFY(intento.Conecta(QUrl(m_servidor.GetUrl())));
    for (VCKrtlBlockingSocket &intento : intentos) {
        intento.EnviaComandoAdmin(55, "eva", "otra");
        intento.FinalizarEnvio();
    }
    QMap<int, int> codigos;
    for (VCKrtlBlockingSocket &intento : intentos) {
        unsigned short nError = 0;
        intento.IsOKRespuesta(55, &nError, 60);
        codigos[nError]++;
    }
    // Code 5 is a password that was checked and found wrong, and 46 an attempt that wasn't
    // checked: 10 and 30 make up the 40. The extra brackets keep the macro from splitting the list
    // at its commas.
    QCOMPARE(codigos, (QMap<int, int> {{5, 10}, {46, 30}}));
}

// If the disk is full, a login fails and gets the reason. As soon as there is room, it works again.
void tst_HaldurFallos::discoLleno()
{
    VCGestorEnganchesClient gestor;
    QString szClave;
    // Leaves too little room for a new session. The limit is lifted below with -1, and the server
    // must recover without a restart.
    m_servidor.PonSitio(1000);
    QCOMPARE(int(gestor.RemotoDiscoConectar(m_servidor.GetUrl(), "ana", "", szClave, nullptr)), 25);
    m_servidor.PonSitio(-1);
    QCOMPARE(int(gestor.RemotoDiscoConectar(m_servidor.GetUrl(), "ana", "", szClave, nullptr)), 0);
}

QTEST_GUILESS_MAIN(tst_HaldurFallos)
#include "tst_haldur_fallos.moc"
