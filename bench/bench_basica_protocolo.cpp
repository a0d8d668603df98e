// Compares small commands with redis, and a file transfer with gzip. Needs redis-server and redis-benchmark. For the first
// ratio pin the benchmark to one core: taskset -c 2 bench_basica_protocolo comandos; bench_basica_protocolo ficheros
#include "model/vcgestormensajes.h"
#include "protocol/llamadaremota.h"
#include "protocol/remotodisco.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include <QCoreApplication>
#include <QElapsedTimer>
#include <QFile>
#include <QProcess>
#include <QTemporaryDir>
#include <cstdio>

// Being static, it lasts until after main() returns, and then deletes the server's data and the
// test files.
static QTemporaryDir g_dir;

// Runs the program that lies next to the benchmark and waits for it to end. It gets one empty line
// as input; closing the channel then lets it see the end of the input instead of waiting for more.
static int Haldur(QStringList const &argumentos)
{
    QProcess proceso;
    proceso.start(QCoreApplication::applicationDirPath() + "/haldur", argumentos);
    proceso.write("\n");
    proceso.closeWriteChannel();
    proceso.waitForFinished();
    return proceso.exitCode();
}

static double Segundos(QElapsedTimer const &reloj)
{
    return double(reloj.nsecsElapsed()) / 1e9;
}

// Makes a new call object for each command and waits for it before the next, so this measures
// round trips one at a time. The first failure returns 0, which then shows as a ratio of 0.
static double ComandosPorSegundo(QString const &szUrl, QString const &szClave)
{
    static const VCFilaLlamada fila {"Comprueba", 'R', 45, eFormaCallada};
    constexpr int nVeces = 100000;
    QElapsedTimer reloj;
    reloj.start();
    for (int i = 0; i < nVeces; i++) {
        VCLlamadaRemota llamada(fila, szUrl, szClave);
        if (!llamada.Ejecuta())
            return 0;
    }
    return nVeces / Segundos(reloj);
}

static double RedisPorSegundo()
{
    QProcess servidor;
    servidor.start("redis-server", {"--port", "17390", "--save", "", "--appendonly", "no"});
    // The first output is taken as the sign that the server has started.
    servidor.waitForReadyRead(5000);
    QProcess cliente;
    // One connection and 100,000 requests match what ComandosPorSegundo() does. The port has to be
    // the one given to the server above.
    cliente.start("redis-benchmark", {"-p", "17390", "-c", "1", "-n", "100000", "-t", "get", "--csv"});
    cliente.waitForFinished(60000);
    const QString szLinea = QString::fromUtf8(cliente.readAllStandardOutput()).section('\n', 1, 1);
    servidor.terminate();
    servidor.waitForFinished();
    return szLinea.section(',', 1, 1).remove('"').toDouble();
}

// The orders redirect their output with ">", which takes a shell. The time includes starting it.
static double Mide(QString const &szOrden)
{
    QElapsedTimer reloj;
    reloj.start();
    QProcess::execute("sh", {"-c", szOrden});
    return Segundos(reloj);
}

// Creates a file with text like that of records, which can be compressed to about a third.
static void CreaFichero(QString const &szSenda)
{
    QFile fichero(szSenda);
    fichero.open(QIODevice::WriteOnly);
    quint32 n = 1;
    for (qint64 nEscritos = 0; nEscritos < (256 << 20);) {
        QByteArray linea;
        for (int i = 0; i < 20000; i++) {
            // The sequence wraps at 32 bits, and only high bits are used: n >> 12 gives up to
            // 1,048,575 and n >> 25 up to 127.
            n = n * 1664525 + 1013904223;
            linea += "cliente " + QByteArray::number(n >> 12) + "; Calle Mayor " + QByteArray::number(n >> 25) + "; pagado\n";
        }
        // Cuts the last block so that the file has exactly 256 MiB.
        linea.truncate(int(qMin<qint64>(linea.size(), (256 << 20) - nEscritos)));
        nEscritos += fichero.write(linea);
    }
}

int main(int argc, char **argv)
{
    QCoreApplication aplicacion(argc, argv);
    const QString szQue = aplicacion.arguments().value(1);
    const QString szDatos = g_dir.filePath("datos");
    // Both commands finish before the server starts with the same data folder.
    Haldur({"user", szDatos, "ana"});
    Haldur({"share", szDatos, "F"});
    QProcess servidor;
    servidor.setProcessChannelMode(QProcess::ForwardedErrorChannel);
    // Port 0 lets the system choose a free one, so the address has to be read from what the server
    // prints. Its error messages go straight to the benchmark's own error output and don't mix
    // with the address.
    servidor.start(QCoreApplication::applicationDirPath() + "/haldur", {"run", szDatos, "--port", "0"});
    servidor.waitForReadyRead(10000);
    const QString szUrl = QString::fromUtf8(servidor.readAllStandardOutput()).trimmed();
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    VCGestorEnganchesClient gestor;
    QString szClave;
    // Has to come before the measurements, which all pass on szClave.
    gestor.RemotoDiscoConectar(szUrl, "ana", "", szClave, nullptr);

    if (szQue != "ficheros") {
        const double dNuestros = ComandosPorSegundo(szUrl, szClave);
        const double dRedis = RedisPorSegundo();
        std::printf("commands a second: %.0f, redis %.0f, ratio %.2f\n", dNuestros, dRedis, dNuestros / dRedis);
    }
    if (szQue != "comandos") {
        const QString szFichero = g_dir.filePath("f");
        CreaFichero(szFichero);
        QElapsedTimer reloj;
        reloj.start();
        const bool bSubido = RemotoDiscoWriteFile(szUrl, szClave, szFichero, "F/f", true);
        const double dSubir = Segundos(reloj);
        reloj.restart();
        // Downloads under another name, so that the original remains as input for gzip.
        const bool bBajado = RemotoDiscoReadFile(szUrl, szClave, "F/f", szFichero + "2");
        const double dBajar = Segundos(reloj);
        // Writes the compressed file that the next line unpacks.
        const double dGzip = Mide("gzip -c " + szFichero + " > " + szFichero + ".gz");
        const double dGunzip = Mide("gunzip -c " + szFichero + ".gz > " + szFichero + "3");
        std::printf("256 MiB up: %.2f s, gzip %.2f, ratio %.2f%s\n", dSubir, dGzip, dSubir / dGzip, bSubido ? "" : " FAILED");
        std::printf("256 MiB down: %.2f s, gunzip %.2f, ratio %.2f%s\n", dBajar, dGunzip, dBajar / dGunzip, bBajado ? "" : " FAILED");
    }
    servidor.terminate();
    // Waits for the server to end before the folder with its data is deleted.
    servidor.waitForFinished(15000);
    return 0;
}
