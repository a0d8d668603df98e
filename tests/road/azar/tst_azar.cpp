// Runs each program with a user who clicks and types at random. It must not crash, hang or log messages.
// SOLO="3+17-20" in the environment repeats only these gestures.
#include "azar.h"
#include "datosprueba.h"
#include "lineacorrupta.h"
#include "platform/server/servidorprueba.h"
#include <QDirIterator>

// Starts a program against a test server, lets the plugin of usuarioalazar.cpp operate it, and
// judges the run by output and exit status. initTestCase() fills a model folder once; programas()
// copies it for each data row into a temporary home and the server's folder, so a row doesn't see
// another row's changes. The row's seed drives the plugin as well as the damage done from here.
// Usa() runs the event loop in which the server's falls and the bad line happen while the program
// is in use.
class tst_Azar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void programas_data();
    void programas();

private:
    enum ERiesgo { Ninguno, LineaMala, ServidorCae, FicherosMalos };
    // BIN must name the folder of the programs: if it is unset, "taller" becomes "/taller".
    static QString Programa(QString const &szNombre) { return qEnvironmentVariable("BIN") + '/' + szNombre; }
    // The "/." copies the contents of szDesde, hidden files too, into the existing folder szHasta,
    // instead of making a subfolder there.
    static void Copia(QString const &szDesde, QString const &szHasta) { QProcess::execute("cp", {"-r", szDesde + "/.", szHasta}); }
    static void Estropea(QString const &szCarpeta, QRandomGenerator &azar);
    // Runs the program until it ends. False: it crashed, logged messages or, if bDebeAbrir is true, ended with an error.
    // Then prints its output. alEmpezar is called when the random user begins.
    static bool Usa(QString const &szPrograma, QString const &szUrl, QString const &szCasa, QString const &szOrden, bool bDebeAbrir,
                    std::function<void()> const &alEmpezar = [] {});
    QTemporaryDir m_modelo;                              // data folder of a server, and files to open
};

void tst_Azar::initTestCase()
{
    QVERIFY(QDir(m_modelo.path()).mkpath("ficheros"));
    QCOMPARE(QProcess::execute(Programa("taller"), {"data", m_modelo.filePath("datos"), "--specimens"}), 0);
    // Most of these are broken on purpose: tags closed in the wrong order, a PNG signature with
    // garbage behind it, a quote without end. The random user finds them in file dialogs, since
    // Usa() makes their copy the working directory.
    const QList<QPair<QString, QByteArray>> ficheros = {{"texto.txt", "uno\tdos\n3"}, {"vacio.kin", ""}, {"malo.xml", "<a><b></a>"},
        {"malo.png", "\x89PNG\r\n\x1a\n123456789"}, {"hoja.csv", "a;b\n1;\"2\n"}, {"malo.js", "function ("}};
    for (auto const &[szNombre, baContenido] : ficheros) {
        QFile fichero(m_modelo.filePath("ficheros/" + szNombre));
        QVERIFY(fichero.open(QIODevice::WriteOnly) && fichero.write(baContenido) == baContenido.size());
    }
    QVERIFY(QFile::copy(DatosPrueba("libZeltGui/report/completo.xml"), m_modelo.filePath("ficheros/informe.xml")));
}

void tst_Azar::programas_data()
{
    QTest::addColumn<QString>("programa");
    QTest::addColumn<QString>("senda");
    QTest::addColumn<int>("riesgo");
    QTest::addColumn<quint32>("semilla");
    for (const quint32 n : AlAzar::Semillas(1)) {
        for (auto const &[pszPrograma, pszSenda] : std::initializer_list<std::pair<char const *, char const *>> {{"pellow", "/MUESTRAS"}, {"drafton", "/Taller"}}) {
            QTest::addRow("%s, SEMILLA=%u", pszPrograma, n) << pszPrograma << pszSenda << int(Ninguno) << n;
            QTest::addRow("%s, a bad line, SEMILLA=%u", pszPrograma, n) << pszPrograma << pszSenda << int(LineaMala) << n;
            QTest::addRow("%s, the server falls, SEMILLA=%u", pszPrograma, n) << pszPrograma << pszSenda << int(ServidorCae) << n;
            QTest::addRow("%s, damaged files, SEMILLA=%u", pszPrograma, n) << pszPrograma << pszSenda << int(FicherosMalos) << n;
        }
    }
}

// Damages about half of the folder's files: changes some bytes, and may cut off the end. Leaves out the database and
// compiled QML pages, which are read by other libraries.
void tst_Azar::Estropea(QString const &szCarpeta, QRandomGenerator &azar)
{
    QStringList sendas;
    QDirIterator ficheros(szCarpeta, QDir::Files | QDir::Hidden, QDirIterator::Subdirectories);
    while (ficheros.hasNext())
        sendas.append(ficheros.next());
    // The iterator promises no order. Sorted, the same files and seed lead to the same damage.
    sendas.sort();
    for (QString const &szSenda : qAsConst(sendas)) {
        QFile fichero(szSenda);
        if (szSenda.contains("server.db") || szSenda.contains("qmlcache") || azar.bounded(2) || !fichero.size() || !fichero.open(QIODevice::ReadWrite))
            continue;
        if (azar.bounded(4) == 0)
            fichero.resize(azar.bounded(int(fichero.size())));
        // Overwrites 1 to 8 bytes: if bounded(8) gives 3, n runs over 3, 2, 1, 0. The size is
        // tested because the cut above may have left nothing.
        for (int n = azar.bounded(8); n >= 0 && fichero.size(); n--) {
            fichero.seek(azar.bounded(int(fichero.size())));
            fichero.putChar(char(azar.bounded(256)));
        }
    }
}

bool tst_Azar::Usa(QString const &szPrograma, QString const &szUrl, QString const &szCasa, QString const &szOrden, bool bDebeAbrir,
                   std::function<void()> const &alEmpezar)
{
    QProcess proceso;
    QProcessEnvironment entorno = QProcessEnvironment::systemEnvironment();
    entorno.insert("HOME", szCasa);
    entorno.insert("QT_PLUGIN_PATH", Programa("../lib"));
    // Qt loads the plugin before the colon and passes the text behind it to
    // VCEnchufeAlAzar::create().
    entorno.insert("QT_QPA_GENERIC_PLUGINS", "azar:" + szOrden);
    proceso.setProcessEnvironment(entorno);
    proceso.setProcessChannelMode(QProcess::MergedChannels);
    proceso.setWorkingDirectory(szCasa);
    QByteArray baSalida;
    // baSalida is empty at the first output only, so alEmpezar runs once. The plugin writes a line
    // for its gestures, so the trouble starts when the user does, not while the program is
    // loading.
    connect(&proceso, &QProcess::readyRead, [&] {
        if (baSalida.isEmpty())
            alEmpezar();
        baSalida += proceso.readAll();
    });
    QEventLoop bucle;
    connect(&proceso, QOverload<int, QProcess::ExitStatus>::of(&QProcess::finished), &bucle, &QEventLoop::quit);
    proceso.start(Programa(szPrograma), {szUrl});
    // Has no time limit of its own: the plugin ends a program that hangs, with alarm() and the
    // deadline in Acaba().
    bucle.exec();
    const QByteArrayList lineas = baSalida.split('\n');
    const bool bQuejas = std::any_of(lineas.begin(), lineas.end(), [](QByteArray const &baLinea) {
        const bool bDeDatosMalos = baLinea.startsWith("libpng ") || baLinea.startsWith("qUncompress: ");
        return !baLinea.isEmpty() && !baLinea.startsWith("azar: ") && !bDeDatosMalos;
    });
    // A crash fails the run in any case. With bDebeAbrir false, an exit code other than 0 is
    // accepted, as the program may refuse damaged files.
    const bool bBien = !bQuejas && proceso.exitStatus() == QProcess::NormalExit && (proceso.exitCode() == 0 || !bDebeAbrir);
    if (!bBien)
        fputs(lineas.join('\n').right(200000), stderr);
    return bBien;
}

void tst_Azar::programas()
{
    QFETCH(QString, programa);
    QFETCH(QString, senda);
    QFETCH(int, riesgo);
    QFETCH(quint32, semilla);
    QRandomGenerator azar(semilla);
    // With seed 7, 150 gestures and SOLO="3+17-20" this is "7 150 3+17-20". Without SOLO the third
    // part is empty, which the plugin takes as all gestures.
    const QString szOrden = QString("%1 %2 %3").arg(semilla).arg(AlAzar::Veces(150)).arg(qEnvironmentVariable("SOLO"));
    const QTemporaryDir casa;
    Copia(m_modelo.filePath("ficheros"), casa.path());
    ServidorPrueba servidor;
    Copia(m_modelo.filePath("datos"), servidor.GetSenda(""));
    QVERIFY(servidor.Empieza());
    const auto url = [&](int nPuerto) { return QString("krtl://ana:@127.0.0.1:%1%2").arg(nPuerto).arg(senda); };
    // The program connects to the line instead of the server. The line stays good until the user
    // begins, so that the program can open first.
    if (riesgo == LineaMala) {
        LineaCorrupta linea(quint16(servidor.m_nPuerto), semilla);
        QVERIFY(Usa(programa, url(linea.serverPort()), casa.path(), szOrden, true, [&] { linea.m_bSana = false; }));
    } else if (riesgo == FicherosMalos) {
        // A short first run, so that there are files of the program's own to damage. The server is
        // stopped before its files are changed.
        QVERIFY(Usa(programa, url(servidor.m_nPuerto), casa.path(), QString("%1 40").arg(semilla), true));
        servidor.Para();
        Estropea(casa.path(), azar);
        Estropea(servidor.GetSenda(""), azar);
        servidor.m_bGuardaAvisos = true;                 // the server names the damaged files there
        // Two outcomes are fine: the server refuses the damaged data, and no program is run, or it
        // starts and the program passes Usa().
        QVERIFY(!servidor.Empieza() || Usa(programa, url(servidor.m_nPuerto), casa.path(), szOrden, false));
        const QString szAvisos = servidor.LeeAvisos();
        QVERIFY2(!szAvisos.contains("Sanitizer") && !szAvisos.contains("runtime error"), qPrintable(szAvisos));
    } else {
        QTimer caida;
        // Each timeout turns the server's state around: one that runs is killed, one that is down
        // starts again. The next timeout follows within a second. Without ServidorCae the timer
        // isn't started.
        connect(&caida, &QTimer::timeout, [&] {
            servidor.GetPid() ? servidor.Mata() : void(servidor.Empieza());
            caida.start(azar.bounded(1000));
        });
        QVERIFY(Usa(programa, url(servidor.m_nPuerto), casa.path(), szOrden, true, [&] {
            if (riesgo == ServidorCae)
                caida.start(azar.bounded(300));
        }));
    }
    // Para() comes first in the condition, so it is called for each kind of risk. Its result
    // doesn't count after ServidorCae, where the server may have been killed.
    QVERIFY(servidor.Para() == 0 || riesgo == ServidorCae);
}

QTEST_MAIN(tst_Azar)
#include "tst_azar.moc"
