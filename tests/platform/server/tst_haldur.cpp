/*
 * Tests the haldur server from outside, by running its program as a child process and talking to
 * it through the client functions a real client would use. Each slot runs verbs through
 * ServidorPrueba, checks the exit code and the texts, and where needed starts the server and logs
 * in for a session key that the RemotoDisco calls then carry. Several slots share one running
 * server with the users ana and luis and the share FACTURAS, so what one slot leaves there is
 * visible to the next. Slots that need other options, damage the data or stop the server create a
 * ServidorPrueba of their own.
 */
#include "boxes/files/vcdosdir.h"
#include "boxes/files/vcdosfileinfo.h"
#include "boxes/files/vcdosfileinfomini.h"
#include "boxes/files/vccarpetacompartida.h"
#include "datosprueba.h"
#include "model/vcgestormensajes.h"
#include "platform/server/servidorprueba.h"
#include "protocol/remotodisco.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "protocol/users/vcusuariosentry.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include <QSqlDatabase>
#include <QSqlQuery>
#include <linux/netlink.h>
#include <sys/socket.h>
#include <unistd.h>

// Qt Test runs the private slots in the order of declaration and calls a slot with the suffix
// _data first to fill the table of its namesake. That order matters here: carpetas expects
// FACTURAS to be the only share, so it must stay before copia, which adds FUERA to the same
// server. The functions under the plain private label are helpers and are not run as tests.
class tst_Haldur : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void uso_data();
    void uso();
    void version();
    void carpetaSinDatos();
    void servidorAnterior();
    void arranqueImposible_data();
    void arranqueImposible();
    void usuarios();
    void sesiones();
    void cuentaAjena_data();
    void cuentaAjena();
    void diario();
    void carpetas();
    void ficheros_data();
    void ficheros();
    void carpetaMovida();
    void copia_data();
    void copia();
    void copiaSinSitio();
    void copiaRepuesta_data();
    void copiaRepuesta();
    void baseApartada();

private:
    static QString EntraDisco(ServidorPrueba const &servidor);
    void Escribe(QString const &szSenda, QByteArray const &datos);
    QByteArray Lee(QString const &szSenda);

    // Shared by the slots that don't declare a server of their own. Changing its users or shares
    // in one slot changes what the later ones find.
    ServidorPrueba m_servidor;
    // Serves both as HOME and as the place for scratch files. Names such as "subir" and "bajar"
    // are used again by several slots, so a slot has to write its file before it relies on it.
    QTemporaryDir m_dir;
};

void tst_Haldur::initTestCase()
{
    // Set before the first verb, because child processes inherit the environment as it is when
    // they start.
    qputenv("HOME", m_dir.path().toLocal8Bit());
    QCOMPARE(m_servidor.Verbo({"user", "ana"}), 0);
    // The first user of a data folder becomes administrator. ana has no password and luis has one,
    // given on standard input, so that later slots can test both kinds of login.
    QCOMPARE(m_servidor.m_szSalida, QStringLiteral("ana: created, administrator, without a password, which lets in only from the account of the server"));
    QCOMPARE(m_servidor.Verbo({"user", "luis"}, "secreto\n"), 0);
    QCOMPARE(m_servidor.Verbo({"share", "FACTURAS"}), 0);
    QVERIFY(m_servidor.Empieza());
}

void tst_Haldur::uso_data()
{
    // The arguments are split at each space, so no single argument in this table can contain one.
    // An empty error marks a command line that must succeed.
    QTest::addColumn<QString>("argumentos");
    QTest::addColumn<QString>("error");
    QTest::newRow("help") << "run --help" << "";
    QTest::newRow("no number") << "run --port abc" << "--port abc: a port is a number from 0 to 65535";
    QTest::newRow("no port") << "run --port 99999" << "--port 99999: a port is a number from 0 to 65535";
    QTest::newRow("no value") << "run --port" << "--port needs a value";
    QTest::newRow("mistyped option") << "run --prot 6900" << "--prot: no such option of run";
    QTest::newRow("another verb's option") << "share X --may Y" << "--may: no such option of share";
    QTest::newRow("mistyped verb") << "rum" << "rum: no such verb";
    QTest::newRow("too few") << "deploy" << "deploy needs SOLUTION";
    QTest::newRow("too many") << "user ana luis" << "luis: one argument too many for user";
}

void tst_Haldur::uso()
{
    QFETCH(QString, argumentos);
    QFETCH(QString, error);
    // A command line that can't be understood ends with 2, whereas a well-formed command that is
    // refused ends with 1 in the other slots.
    QCOMPARE(m_servidor.Verbo(argumentos.split(' ')), error.isEmpty() ? 0 : 2);
    // Only the first line of the errors is the message, since the usage text follows it. For "run
    // --help" the errors are empty, so their first line equals the empty error of that row. The
    // usage text then has to be in the normal output instead.
    QCOMPARE(m_servidor.m_szErrores.section('\n', 0, 0), error);
    QVERIFY((error.isEmpty() ? m_servidor.m_szSalida : m_servidor.m_szErrores).contains("haldur deploy DATA"));
}

void tst_Haldur::version()
{
    QCOMPARE(m_servidor.Verbo({"--version"}), 0);
    QVERIFY2(m_servidor.m_szSalida.startsWith("haldur 23.1.3.16018, Zelt "), qPrintable(m_servidor.m_szSalida));
}

// A mistyped folder is refused. Otherwise it would look as if all data had been lost.
void tst_Haldur::carpetaSinDatos()
{
    ServidorPrueba servidor({"--plain"});
    // Listing the users is refused like running, since neither may create data. Naming a user, as
    // below, may. The message about a new data folder then also shows that the two refusals
    // haven't made one.
    for (QStringList const &orden : {QStringList {"run", "--port", "0"}, QStringList {"user"}}) {
        QCOMPARE(servidor.Verbo(orden), 1);
        QVERIFY2(servidor.m_szErrores.endsWith("is no data folder"), qPrintable(servidor.m_szErrores));
    }
    QCOMPARE(servidor.Verbo({"user", "ana"}), 0);
    QVERIFY(servidor.m_szErrores.endsWith("is a new data folder"));
    QVERIFY(servidor.Empieza());
    QCOMPARE(servidor.m_aszDirecciones.first(), QStringLiteral("krtl://%1:%2").arg(QSysInfo::machineHostName()).arg(servidor.m_nPuerto));
}

// An older server doesn't open the data of a newer one, because it would write records without what the newer one needs.
void tst_Haldur::servidorAnterior()
{
    ServidorPrueba servidor;
    QCOMPARE(servidor.Verbo({"user", "ana"}), 0);
    {
        // Declared before the connection, so it runs after the connection object is gone. Qt warns
        // about removeDatabase while a QSqlDatabase with that name is still alive. The block also
        // ends the use of the file before the server opens it.
        const auto cierra = qScopeGuard([] { QSqlDatabase::removeDatabase("nueva"); });
        QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "nueva");
        base.setDatabaseName(servidor.GetSenda("server.db"));
        // user_version is a number that SQLite keeps in the file for the application. Setting it
        // is enough to make the data look newer, without touching a table.
        QVERIFY(base.open() && QSqlQuery(base).exec("PRAGMA user_version = 9999"));
    }
    QCOMPARE(servidor.Verbo({"run", "--port", "0"}), 1);
    QVERIFY2(servidor.m_szErrores.contains("newer server: its tables are version 9999"), qPrintable(servidor.m_szErrores));
}

// The message for the administrator names the file and says what is wrong with it.
void tst_Haldur::arranqueImposible_data()
{
    QTest::addColumn<QStringList>("opciones");
    QTest::addColumn<QByteArray>("fichero");
    QTest::addColumn<QString>("error");
    const auto pem = [](const char *pszNombre) {
        QFile fichero(DatosPrueba(QStringLiteral("libZeltBasica/protocol/data/") + pszNombre));
        fichero.open(QIODevice::ReadOnly);
        return fichero.readAll();
    };
    const QByteArray uno = pem("servidor_uno.pem"), dos = pem("servidor_dos.pem");
    const QByteArray inicio("-----BEGIN CERTIFICATE");
    // The private key of the first file, whichever order the file has. If the certificate comes
    // first, the search starts at 10, past the first "-----BEGIN", and so finds the next block.
    // Otherwise the key is all that stands before the certificate.
    const QByteArray clave = uno.startsWith(inicio) ? uno.mid(uno.indexOf("-----BEGIN", 10)) : uno.left(uno.indexOf(inicio));
    // The first certificate of the other file. Its end marker has 25 characters, and 26 takes in
    // the line break too, so that the key appended in the row "another's key" begins on a line of
    // its own.
    const QByteArray certificado = dos.mid(dos.indexOf(inicio), dos.indexOf("-----END CERTIFICATE-----") + 26 - dos.indexOf(inicio));
    QTest::newRow("no certificate file") << QStringList {"--tls", "/nowhere.pem"} << QByteArray() << "/nowhere.pem: No such file or directory";
    QTest::newRow("another's key") << QStringList {"--tls", "FILE"} << certificado + clave << "FILE: the key is not that of its first certificate";
    QTest::newRow("log") << QStringList {"--log", "/nowhere/log"} << QByteArray() << "/nowhere/log: No such file or directory";
    // Zero would keep no copy, and the second value shows that a remark behind the number is
    // refused rather than cut off. These rows have no options, which tells the test to use the
    // text as the server's settings.
    for (const char *pszQuedan : {"0", "20 # twenty"})
        QTest::newRow(pszQuedan) << QStringList() << QByteArray("[copies]\nkeep=") + pszQuedan
                                 << "SETTINGS: keep must be a number above 0, with nothing behind it";
}

void tst_Haldur::arranqueImposible()
{
    QFETCH(QStringList, opciones);
    QFETCH(QByteArray, fichero);
    QFETCH(QString, error);
    const QString szFichero = m_dir.filePath("fichero");
    Escribe(szFichero, fichero);
    ServidorPrueba servidor;
    QCOMPARE(servidor.Verbo({"user", "ana"}), 0);
    if (opciones.isEmpty())
        Escribe(servidor.GetSenda("server.ini"), fichero);
    // FILE stands for a path that is known only now, as SETTINGS does in the expected error. Port
    // 0 lets the system choose a free port, so a port in use can't be the reason for the failure.
    QCOMPARE(servidor.Verbo(QStringList {"run", "--port", "0"} + opciones.replaceInStrings("FILE", szFichero)), 1);
    QCOMPARE(servidor.m_szErrores, error.replace("FILE", szFichero).replace("SETTINGS", servidor.GetSenda("server.ini")));
}

void tst_Haldur::usuarios()
{
    // A name with a space in front is refused; otherwise there could be two users who look alike
    // in the list.
    QCOMPARE(m_servidor.Verbo({"user", " ana"}), 1);
    QCOMPARE(m_servidor.Verbo({"user", "ana", "--disable"}), 1);
    QCOMPARE(m_servidor.m_szErrores, QStringLiteral("ana is the last administrator"));
    QCOMPARE(m_servidor.Verbo({"user", "lius", "--disable"}), 1);                 // a typo mustn't look like success
    QCOMPARE(m_servidor.m_szErrores, QStringLiteral("lius: no such user"));
    // The shell closes descriptors 1 and 2 before it starts the program. A file that the program
    // opens then gets the lowest free number, so it could end up where messages are written. The
    // user doesn't exist, so there is an error message to write.
    const QString szOrden = QStringLiteral("'%1/haldur' user '%2' lius --disable >&- 2>&-").arg(qEnvironmentVariable("BIN"), m_servidor.GetSenda(""));
    QCOMPARE(QProcess::execute("sh", {"-c", szOrden}), 1);
    // A program that is started with closed outputs mustn't write its messages into this file.
    QCOMPARE(QFileInfo(m_servidor.GetSenda("changes")).size(), 8);
    QCOMPARE(m_servidor.Verbo({"user", "luis", "--may", "NADA"}), 1);
    QCOMPARE(m_servidor.Verbo({"share", "../fuera"}), 1);
    QCOMPARE(m_servidor.Verbo({"user", "--disable"}), 1);
    QCOMPARE(m_servidor.Verbo({"user", "luis", "--may", "FACTURAS"}), 0);
    QCOMPARE(m_servidor.Verbo({"user"}), 0);
    QCOMPARE(m_servidor.m_szSalida, QStringLiteral("ana: administrator\nluis: may FACTURAS"));
    VCGestorEnganchesClient gestor;
    QString szDeLuis;
    QStringList nombres;
    QCOMPARE(gestor.RemotoDiscoConectar(m_servidor.GetUrl(), "luis", "secreto", szDeLuis, nullptr), 0);
    QVERIFY(RemotoDiscoLoadCarpetas(m_servidor.GetUrl(), szDeLuis, 1, nombres) && nombres.size() == 1);
    QCOMPARE(m_servidor.Verbo({"user", "luis", "--may-not", "FACTURAS"}), 0);
    // Losing a permission takes effect in the open session: the same key still works, but the list
    // has become empty. Taking the permission away a second time is an error, as the check further
    // down shows.
    QVERIFY2(RemotoDiscoLoadCarpetas(m_servidor.GetUrl(), szDeLuis, 1, nombres), "his session must go on");
    QCOMPARE(nombres, QStringList());
    QCOMPARE(m_servidor.Verbo({"user", "luis", "--may-not", "FACTURAS"}), 1);
    QCOMPARE(m_servidor.Verbo({"user"}), 0);
    QCOMPARE(m_servidor.m_szSalida, QStringLiteral("ana: administrator\nluis: may nothing"));
    QCOMPARE(QString::fromLatin1(EncriptaPassword(QString())), QStringLiteral("df03133869ae8a5d1ef1222b369807caa5dfcfa0"));
}

void tst_Haldur::sesiones()
{
    VCGestorEnganchesClient gestor;
    const QString szUrl = m_servidor.GetUrl();
    QString szClave;
    // A wrong password and an unknown user give the same code 5, so the answer doesn't reveal
    // which names exist. Neither attempt may leave a connection entry in the client.
    QCOMPARE(gestor.RemotoRunConectar(szUrl, "ana", "otra", szClave, nullptr), 5);
    QCOMPARE(gestor.RemotoRunConectar(szUrl, "nadie", "", szClave, nullptr), 5);
    QVERIFY(!gestor.GetEnganche(szUrl));
    QCOMPARE(gestor.RemotoRunConectar(szUrl, "ana", "", szClave, nullptr), 0);
    QCOMPARE(szClave.size(), 32);
    QVERIFY(gestor.GetEnganche(szUrl)->m_bConectado);
    QCOMPARE(gestor.RemotoRunDesconectar(szUrl, szClave, true), 0);
    // Logging out keeps the entry for this address and only marks it as not connected, so
    // GetEnganche still returns an object here.
    QVERIFY(!gestor.GetEnganche(szUrl)->m_bConectado);
}

void tst_Haldur::cuentaAjena_data()
{
    QTest::addColumn<QString>("simula");
    QTest::addColumn<int>("codigo");
    // Code 5 is the same refusal as for a wrong password. In the second row the system gives no
    // answer about the owner of the connection, and the login is let through.
    QTest::newRow("another account") << "cuenta" << 5;
    QTest::newRow("a system that doesn't tell") << "silencio" << 0;
}

// Other accounts of the machine can't log in as a user without a password.
void tst_Haldur::cuentaAjena()
{
    QFETCH(QString, simula);
    QFETCH(int, codigo);
    // Only a probe: if the kernel offers no socket of this kind, the server can't learn the owner
    // of a connection and the row that expects a refusal is skipped. The row that expects 0 runs
    // either way.
    const int nNucleo = ::socket(AF_NETLINK, SOCK_RAW, NETLINK_SOCK_DIAG);
    ::close(nNucleo);
    if (codigo != 0 && nNucleo < 0)
        QSKIP("This system doesn't tell who owns a connection");
    ServidorPrueba servidor;
    QVERIFY(servidor.Verbo({"user", "ana"}) == 0 && servidor.Verbo({"user", "luis"}, "secreto\n") == 0);
    qputenv("SIMULA", simula.toLatin1());
    // The library is loaded only into the server. The users are created before this, and the
    // variable is removed before the result of the start is checked, because a failing QVERIFY
    // leaves the function at once and later processes would inherit it.
    qputenv("LD_PRELOAD", qgetenv("BIN") + "/../lib/libcuentaajena.so");
    const bool bEmpieza = servidor.Empieza();
    qunsetenv("LD_PRELOAD");
    QVERIFY(bEmpieza);
    VCGestorEnganchesClient gestor;
    QString szClave;
    QCOMPARE(gestor.RemotoRunConectar(servidor.GetUrl(), "ana", "", szClave, nullptr), codigo);
    // A login with a password must work in both rows, since the owner of the connection matters
    // only for users without one.
    QCOMPARE(gestor.RemotoRunConectar(servidor.GetUrl(), "luis", "secreto", szClave, nullptr), 0);
}

// The log tells who has sent each request, and from where each login has come.
void tst_Haldur::diario()
{
    const QString szLog = m_dir.filePath("diario");
    ServidorPrueba servidor({"--log", szLog});
    QVERIFY(servidor.Verbo({"user", "ana"}) == 0 && servidor.Empieza());
    VCGestorEnganchesClient gestor;
    QString szClave;
    QStringList nombres;
    QCOMPARE(gestor.RemotoDiscoConectar(servidor.GetUrl(), "ana", "otra", szClave, nullptr), 5);
    QVERIFY(RemotoDiscoLoadCarpetas(servidor.GetUrl(), EntraDisco(servidor), 1, nombres));
    // The server is stopped before its log is read, so that the lines of all three requests are in
    // the file.
    QCOMPARE(servidor.Para(), 0);
    const QString szLineas = QString::fromUtf8(Lee(szLog)).remove(QRegularExpression("^\\S+\t", QRegularExpression::MultilineOption));
    QCOMPARE(QString(szLineas).replace(QRegularExpression("\\d+(?=\t\\d+\t[^\t]+\n)"), "MS"),
             QString("0\tI0\tana\tMS\t5\t127.0.0.1\n0\tI0\tana\tMS\t0\t127.0.0.1\n1\tI3\t\tMS\t0\tana\n"));
}

// Logs in as ana and returns the key of the session. The key stays valid after the local manager
// is gone, which all callers rely on. If the login fails the result is an empty string, and
// baseApartada uses that as its check.
QString tst_Haldur::EntraDisco(ServidorPrueba const &servidor)
{
    VCGestorEnganchesClient gestor;
    QString szClave;
    gestor.RemotoDiscoConectar(servidor.GetUrl(), "ana", "", szClave, nullptr);
    return szClave;
}

// Replaces what the file held before. It doesn't create folders, so the caller must make sure that
// the parent folder exists. The destructor of QFile writes out the data and closes the file.
void tst_Haldur::Escribe(QString const &szSenda, QByteArray const &datos)
{
    QFile fichero(szSenda);
    fichero.open(QIODevice::WriteOnly);
    fichero.write(datos);
}

QByteArray tst_Haldur::Lee(QString const &szSenda)
{
    QFile fichero(szSenda);
    // The text for a missing file keeps it apart from an empty one, so a comparison with the
    // expected content fails visibly.
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray("no such file");
}

void tst_Haldur::carpetas()
{
    const QString szUrl = m_servidor.GetUrl();
    const QString szClave = EntraDisco(m_servidor);
    QStringList nombres;
    QVERIFY(RemotoDiscoLoadCarpetas(szUrl, szClave, 1, nombres));
    QCOMPARE(nombres, QStringList {"FACTURAS"});
    QString szCreada;
    // Neither 2024 nor enero exists yet, so the missing parent has to be created as well.
    QVERIFY(RemotoDiscoCreateDir(szUrl, szClave, "FACTURAS/2024/enero", true, szCreada));
    QCOMPARE(szCreada, QStringLiteral("FACTURAS/2024/enero"));
    VCDosDir dir;
    dir.m_szPath = "/FACTURAS/2024";
    // The value -1 is QDir's NoFilter and NoSort.
    QVERIFY(RemotoDiscoLoadDir(szUrl, szClave, dir, QDir::Filters(-1), QDir::SortFlags(-1)));
    QCOMPARE(dir.m_szPath, QStringLiteral("/FACTURAS/2024"));
    QCOMPARE(dir.m_aFicheros.size(), 1);
    QCOMPARE(dir.m_aFicheros.first()->GetAbsolutePath(), QStringLiteral("/FACTURAS/2024/enero"));
    QElapsedTimer reloj;
    reloj.start();
    QVERIFY(!RemotoDiscoRenameFile(szUrl, szClave, "FACTURAS/2024", QString()));     // refused at once
    // The time is checked too, because a call that gives up only after a long wait would also
    // return false.
    QVERIFY(reloj.elapsed() < 60000);
}

void tst_Haldur::ficheros_data()
{
    QTest::addColumn<int>("bytes");
    QTest::newRow("empty") << 0;
    // This size and the next lie on both sides of the limit of 1048576 bytes, where a transfer
    // changes from one piece to two. At that limit 20000000 bytes make 20 pieces, the last one not
    // full.
    QTest::newRow("one piece") << 1048576;
    QTest::newRow("two pieces") << 1048577;
    QTest::newRow("many pieces") << 20000000;
}

void tst_Haldur::ficheros()
{
    QFETCH(int, bytes);
    QByteArray datos(bytes, Qt::Uninitialized);
    // The second term changes the pattern every 1024 bytes. Without it the bytes would repeat
    // every 256, and a shifted block could look right. Byte 0 is 0, for example, while byte 1024
    // is 7168 + 1, which is 1 in a single byte.
    for (int i = 0; i < bytes; i++)
        datos[i] = char(i * 7 + (i >> 10));
    const QString szUrl = m_servidor.GetUrl();
    const QString szClave = EntraDisco(m_servidor);
    Escribe(m_dir.filePath("subir"), datos);
    QVERIFY(RemotoDiscoWriteFile(szUrl, szClave, m_dir.filePath("subir"), "FACTURAS/f.bin", true));
    VCDosFileInfoMini info;
    QVERIFY(RemotoDiscoGetAtributosFile(szUrl, szClave, "FACTURAS/f.bin", info));
    // Each row writes over the file of the row before, so the size also shows that the new content
    // has replaced the old.
    QCOMPARE(info.m_nSize, qint64(bytes));
    QVERIFY(RemotoDiscoReadFile(szUrl, szClave, "FACTURAS/f.bin", m_dir.filePath("bajar")));
    QVERIFY(Lee(m_dir.filePath("bajar")) == datos);
}

void tst_Haldur::carpetaMovida()
{
    const QString szAntes = m_dir.filePath("antes"), szAhora = m_dir.filePath("ahora");
    ServidorPrueba servidor;
    QVERIFY(QDir().mkpath(szAntes) && servidor.Verbo({"share", "F", szAntes}) == 0);
    // While the old folder exists, the name can't be pointed at another one. Once it has been
    // moved away, the same command with the new place succeeds.
    QCOMPARE(servidor.Verbo({"share", "F", m_dir.path()}), 1);
    QCOMPARE(servidor.m_szErrores, QString("F is shared already"));
    QVERIFY(QFile::rename(szAntes, szAhora));
    // A missing shared folder doesn't make the copy fail. It ends with 0 and reports the folder
    // from the second line of its output on, which is why the first line is cut off here.
    QCOMPARE(servidor.Verbo({"copy", m_dir.filePath("sin")}), 0);
    QCOMPARE(servidor.m_szSalida.section('\n', 1), QStringLiteral("F was not copied: %1 is missing").arg(szAntes));
    QCOMPARE(servidor.Verbo({"share", "F", szAhora}), 0);
    QCOMPARE(servidor.Verbo({"copy", m_dir.filePath("con")}), 0);
    QCOMPARE(servidor.m_szSalida.section('\n', 1), QStringLiteral("F lies in %1 and was not copied: both share that folder").arg(szAhora));
}

void tst_Haldur::copia_data()
{
    QTest::addColumn<QString>("senda");
    QTest::newRow("as shared now") << "";
    // An absolute path into the original's data folder. The test writes it into the database of
    // the copy, which must still serve its own files and not those of the original.
    QTest::newRow("as older servers noted it") << m_servidor.GetSenda("shared/FACTURAS");
}

// A copy that is made while the server runs serves the same data. Changes in the copy don't affect the original.
void tst_Haldur::copia()
{
    QFETCH(QString, senda);
    // This session belongs to the original. It is opened before the copy is made, so that the copy
    // can be shown not to accept its key.
    const QString szClave = EntraDisco(m_servidor);
    Escribe(m_servidor.GetSenda("shared/FACTURAS/f"), "original");
    ServidorPrueba otro;
    QCOMPARE(m_servidor.Verbo({"copy", otro.GetSenda("")}), 1);
    QVERIFY(m_servidor.m_szErrores.endsWith("exists already"));
    QCOMPARE(otro.Verbo({"copy", m_dir.filePath("nada")}), 1);                    // a folder without data can't be copied
    QVERIFY(otro.m_szErrores.endsWith("is no data folder") && !QFile::exists(m_dir.filePath("nada")));
    // The target of a copy must not exist yet, as the refusal above shows, so the folder of the
    // second server is removed first.
    QVERIFY(QDir(otro.GetSenda("")).removeRecursively());
    // The result isn't checked, because in the second row of the table this share is there
    // already.
    m_servidor.Verbo({"share", "FUERA", m_dir.path()});
    // The root contains the data folder, the second path is the data folder itself, and the third
    // lies inside it. Each of them would expose server data through a share.
    for (QString const &szCarpeta : {QStringLiteral("/"), m_servidor.GetSenda("."), m_servidor.GetSenda("solutions")}) {
        QCOMPARE(m_servidor.Verbo({"share", "DATOS", szCarpeta}), 1);
        QVERIFY2(m_servidor.m_szErrores.endsWith("would give away the server's own data"), qPrintable(m_servidor.m_szErrores));
    }
    Escribe(m_servidor.GetSenda("server.ini"), "[version]");
    QDir().mkpath(m_servidor.GetSenda(".config/Taller"));
    Escribe(m_servidor.GetSenda(".config/Taller/Caja.conf"), "[de un proceso]");
    QCOMPARE(m_servidor.Verbo({"copy", otro.GetSenda("")}), 0);
    QCOMPARE(m_servidor.m_szSalida.section('\n', 1), QStringLiteral("FUERA lies in %1 and was not copied: both share that folder").arg(m_dir.path()));
    if (!senda.isEmpty()) {
        const auto cierra = qScopeGuard([] { QSqlDatabase::removeDatabase("copia"); });
        QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "copia");
        base.setDatabaseName(otro.GetSenda("server.db"));
        QVERIFY(base.open() && QSqlQuery(base).exec(QStringLiteral("UPDATE carpetas SET senda = '%1' WHERE nombre = 'FACTURAS'").arg(senda)));
    }
    QCOMPARE(Lee(otro.GetSenda("server.ini")), QByteArray("[version]"));
    QCOMPARE(Lee(otro.GetSenda(".config/Taller/Caja.conf")), QByteArray("[de un proceso]"));
    QVERIFY(otro.Empieza());

    const QString szUrl = otro.GetUrl();
    QStringList nombres;
    QVERIFY2(!RemotoDiscoLoadCarpetas(szUrl, szClave, 1, nombres), "who works with the original has to log in");
    VCGestorEnganchesClient gestor;
    QString szOtraClave;
    // Users and passwords are part of the copy, though sessions are not.
    QCOMPARE(gestor.RemotoDiscoConectar(szUrl, "luis", "secreto", szOtraClave, nullptr), 0);
    QCOMPARE(gestor.RemotoDiscoConectar(szUrl, "ana", "", szOtraClave, nullptr), 0);
    QVERIFY(RemotoDiscoReadFile(szUrl, szOtraClave, "FACTURAS/f", m_dir.filePath("bajar")));
    QCOMPARE(Lee(m_dir.filePath("bajar")), QByteArray("original"));
    Escribe(m_dir.filePath("subir"), "copy");
    QVERIFY(RemotoDiscoWriteFile(szUrl, szOtraClave, m_dir.filePath("subir"), "FACTURAS/f", true));
    // The copy has just been written to through its server. Comparing both files on disk shows
    // that each server has its own folder, also when the database of the copy names that of the
    // original.
    QCOMPARE(Lee(m_servidor.GetSenda("shared/FACTURAS/f")), QByteArray("original"));
    QCOMPARE(Lee(otro.GetSenda("shared/FACTURAS/f")), QByteArray("copy"));
}

// The message names the disk that is full, not the one with the data.
void tst_Haldur::copiaSinSitio()
{
    ServidorPrueba servidor;
    QProcess copia;
    const QString szCopia = m_dir.filePath("grande");
    QCOMPARE(servidor.Verbo({"user", "ana"}), 0);
    // The limit of 65536 bytes for a file stands in for a full disk. Going over it normally kills
    // the process with XFSZ, so the signal is ignored, which exec passes on, and the write fails
    // with an error that the program can report. The exec also makes the exit code that of haldur.
    copia.start("sh", {"-c", R"(trap "" XFSZ; exec prlimit --fsize=65536 "$0" copy "$1" "$2")", qgetenv("BIN") + "/haldur", servidor.GetSenda(""), szCopia});
    QVERIFY(copia.waitForFinished());
    QCOMPARE(copia.exitCode(), 1);
    const QString szError = QString::fromUtf8(copia.readAllStandardError());
    QVERIFY2(szError.startsWith(szCopia), qPrintable(szError));
}

void tst_Haldur::copiaRepuesta_data()
{
    QTest::addColumn<QString>("orden");
    QTest::addColumn<bool>("enMarcha");
    // cp writes into the existing file, while mv puts another file in its place. A server that has
    // the database open meets these as two different cases.
    QTest::newRow("after a power cut") << "cp" << false;
    QTest::newRow("another file, while it serves") << "mv" << true;
    QTest::newRow("the same file, while it serves") << "cp" << true;
}

// The database is replaced by a copy. From then on the server uses this copy, without the
// changes in the log of the old database.
void tst_Haldur::copiaRepuesta()
{
    QFETCH(QString, orden);
    QFETCH(bool, enMarcha);
    ServidorPrueba servidor;
    servidor.m_bGuardaAvisos = true;
    const QTemporaryDir dir;
    const QString szCopia = dir.filePath("copia"), szBase = servidor.GetSenda("server.db");
    QCOMPARE(servidor.Verbo({"user", "ana"}), 0);
    QVERIFY(servidor.Empieza());
    QCOMPARE(servidor.Verbo({"copy", szCopia}), 0);
    // Made after the copy, so none of these shares is in it. If any of F0 to F4 turns up later,
    // changes of the old database have got into the new one.
    for (int i = 0; i < 5; i++)
        QCOMPARE(servidor.Verbo({"share", QStringLiteral("F%1").arg(i)}), 0);
    if (!enMarcha)
        servidor.Mata();
    QCOMPARE(QProcess::execute(orden, {szCopia + "/server.db", szBase}), 0);
    if (enMarcha) {
        VCGestorEnganchesClient gestor;
        QString szClave;
        // This login makes the running server meet the replaced file. It must refuse and end with
        // a message, not go on with a mixture of both databases.
        QVERIFY(gestor.RemotoDiscoConectar(servidor.GetUrl(), "ana", "", szClave, nullptr) != 0);
        QVERIFY2(servidor.LeeAvisos().contains("server.db has been replaced"), "its keeper must know why it ended");
    }
    // The second round shows that the orderly stop of the first hasn't brought old changes back or
    // spoilt the file.
    for (int i = 0; i < 2; i++) {
        QVERIFY(servidor.Empieza());
        QStringList nombres;
        QVERIFY(RemotoDiscoLoadCarpetas(servidor.GetUrl(), EntraDisco(servidor), 1, nombres));
        QCOMPARE(nombres, QStringList());
        QCOMPARE(servidor.Para(), 0);
    }
    const auto cierra = qScopeGuard([] { QSqlDatabase::removeDatabase("repuesta"); });
    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "repuesta");
    base.setDatabaseName(szBase);
    QVERIFY(base.open());
    // The constructor runs the query at once. SQLite answers with the single row "ok" if it finds
    // no damage, which an empty list of shares alone wouldn't prove.
    QSqlQuery examen("PRAGMA integrity_check", base);
    QVERIFY(examen.next());
    QCOMPARE(examen.value(0).toString(), QString("ok"));
}

// The database is moved away for a moment. A client that logs in then mustn't make the server create an empty one: the
// server would end, and its log would be lost.
void tst_Haldur::baseApartada()
{
    ServidorPrueba servidor;
    servidor.m_bGuardaAvisos = true;
    QCOMPARE(servidor.Verbo({"user", "ana"}), 0);
    QVERIFY(servidor.Empieza());
    const QString szBase = servidor.GetSenda("server.db");
    QVERIFY(QFile::rename(szBase, szBase + "-"));
    // The login must fail while the database is away, and the empty key shows that it did.
    QCOMPARE(EntraDisco(servidor), QString());
    // QFile::rename doesn't overwrite, so this also fails if the server has created a new database
    // under the old name. The login after it goes to the same process, which was not started
    // again.
    QVERIFY(QFile::rename(szBase + "-", szBase));
    QVERIFY(!EntraDisco(servidor).isEmpty());
}

// Runs the slots with a QCoreApplication, so no display is needed. The .moc file has to be
// included because the class with Q_OBJECT is defined in a source file, and Qt Test finds the
// slots through its meta-object.
QTEST_GUILESS_MAIN(tst_Haldur)
#include "tst_haldur.moc"
