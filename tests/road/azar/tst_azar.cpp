// Each program in the hands of somebody who clicks and types at random: it must neither fall, hang nor complain.
// SEMILLA, RONDAS and GESTOS in the environment make it go on with other ones; SOLO="3+17-20" repeats only those gestures.
#include "lineamala.h"
#include "platform/server/servidorprueba.h"

class tst_Azar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void programas_data();
    void programas();

private:
    enum EServidor { Sano, LineaMala, Cae };
    static int Ajuste(char const *pszNombre, int nSiNo) { return qEnvironmentVariableIsSet(pszNombre) ? qEnvironmentVariableIntValue(pszNombre) : nSiNo; }
    static QString Programa(QString const &szNombre) { return qEnvironmentVariable("BIN") + '/' + szNombre; }
    static void Copia(QString const &szDesde, QString const &szHasta) { QProcess::execute("cp", {"-r", szDesde + "/.", szHasta}); }
    QTemporaryDir m_modelo;                              // a server's folder, and files to open
};

void tst_Azar::initTestCase()
{
    QVERIFY(QDir(m_modelo.path()).mkpath("ficheros"));
    QCOMPARE(QProcess::execute(Programa("taller"), {"data", m_modelo.filePath("datos"), "--specimens"}), 0);
    const QList<QPair<QString, QByteArray>> ficheros = {{"texto.txt", "uno\tdos\n3"}, {"vacio.kin", ""}, {"malo.xml", "<a><b></a>"},
        {"malo.png", "\x89PNG\r\n\x1a\n123456789"}, {"hoja.csv", "a;b\n1;\"2\n"}, {"malo.js", "function ("}};
    for (auto const &[szNombre, baContenido] : ficheros) {
        QFile fichero(m_modelo.filePath("ficheros/" + szNombre));
        QVERIFY(fichero.open(QIODevice::WriteOnly) && fichero.write(baContenido) == baContenido.size());
    }
}

void tst_Azar::programas_data()
{
    QTest::addColumn<QString>("programa");
    QTest::addColumn<QString>("senda");
    QTest::addColumn<int>("semilla");
    QTest::addColumn<int>("servidor");
    const int nSemilla = Ajuste("SEMILLA", 1);
    for (int n = nSemilla; n < nSemilla + Ajuste("RONDAS", 1); n++) {
        QTest::addRow("galeria %d", n) << "galeria" << QString() << n << int(Sano);
        for (auto const &[pszPrograma, pszSenda] : std::initializer_list<std::pair<char const *, char const *>> {{"pellow", "/MUESTRAS"}, {"drafton", "/Taller"}}) {
            QTest::addRow("%s %d", pszPrograma, n) << pszPrograma << pszSenda << n << int(Sano);
            QTest::addRow("%s, a bad line %d", pszPrograma, n) << pszPrograma << pszSenda << n << int(LineaMala);
            QTest::addRow("%s, the server falls %d", pszPrograma, n) << pszPrograma << pszSenda << n << int(Cae);
        }
    }
}

void tst_Azar::programas()
{
    QFETCH(QString, programa);
    QFETCH(QString, senda);
    QFETCH(int, semilla);
    QFETCH(int, servidor);
    QTemporaryDir casa;
    Copia(m_modelo.filePath("ficheros"), casa.path());
    ServidorPrueba haldur;
    if (!senda.isEmpty()) {
        Copia(m_modelo.filePath("datos"), haldur.GetSenda(""));
        QVERIFY(haldur.Empieza());
    }
    QProcess proceso;
    QProcessEnvironment entorno = QProcessEnvironment::systemEnvironment();
    entorno.insert("HOME", casa.path());
    entorno.insert("QT_PLUGIN_PATH", Programa("../lib"));
    entorno.insert("QT_QPA_GENERIC_PLUGINS", QString("azar:%1 %2 %3").arg(semilla).arg(Ajuste("GESTOS", 200)).arg(qEnvironmentVariable("SOLO")));
    proceso.setProcessEnvironment(entorno);
    proceso.setProcessChannelMode(QProcess::MergedChannels);
    proceso.setWorkingDirectory(casa.path());
    std::unique_ptr<VCLineaMala> pLinea;
    QStringList argumentos;
    if (!senda.isEmpty()) {
        if (servidor == LineaMala)
            pLinea = std::make_unique<VCLineaMala>(quint16(haldur.m_nPuerto), quint32(semilla), 20000);
        argumentos.append(QString("krtl://ana:@127.0.0.1:%1").arg(pLinea ? pLinea->serverPort() : haldur.m_nPuerto) + senda);
    }
    QTimer caida;
    connect(&caida, &QTimer::timeout, [&] {
        haldur.GetPid() ? haldur.Mata() : void(haldur.Empieza());
        caida.start(haldur.GetPid() ? 5000 : 1500);
    });
    if (servidor == Cae)
        caida.start(5000);
    QEventLoop bucle;
    connect(&proceso, QOverload<int, QProcess::ExitStatus>::of(&QProcess::finished), &bucle, &QEventLoop::quit);
    proceso.start(Programa(programa), argumentos);
    bucle.exec();
    caida.stop();
    const QByteArrayList lineas = proceso.readAll().split('\n');
    const bool bQuejas = std::any_of(lineas.begin(), lineas.end(), [](QByteArray const &baLinea) {
        return !baLinea.isEmpty() && !baLinea.startsWith("azar: ");
    });
    const bool bBien = proceso.exitStatus() == QProcess::NormalExit && (proceso.exitCode() == 0 || servidor != Sano);
    if (bQuejas || !bBien)
        fputs(lineas.join('\n').right(200000), stderr);
    QVERIFY(bBien && !bQuejas);
    QVERIFY(haldur.Para() == 0 || servidor == Cae);
}

QTEST_MAIN(tst_Azar)
#include "tst_azar.moc"
