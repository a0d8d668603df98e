// Compares packing and unpacking of 256 MiB, half text and half random bytes, with tar and gzip.
#include "boxes/packages/vcmultifilerun.h"
#include "ficheros.h"
#include "medida.h"
#include <QDir>
#include <QProcess>
#include <QRandomGenerator>
#include <QTemporaryDir>
#include <array>
#include <sys/times.h>

// The seed depends only on the file number, so every run packs the same bytes. Even files get
// lines such as "orden 4711", with a number from 0 to 4999, which compress well; odd files get the
// four raw bytes of each random number, which hardly compress at all.
static QByteArray Contenido(int nFichero)
{
    constexpr int nBytes = 16 << 20;
    QRandomGenerator azar(quint32(nFichero) + 1);
    QByteArray baDatos;
    while (baDatos.size() < nBytes) {
        const quint32 n = azar.generate();
        baDatos += nFichero % 2 ? QByteArray(reinterpret_cast<char const *>(&n), 4) : "orden " + QByteArray::number(n % 5000) + '\n';
    }
    // A text line can run past the end, so the cut gives each file exactly 16 MiB.
    return baDatos.left(nBytes);
}

// Returns real time and processor time in clock ticks, including child processes. Each run writes into an empty folder,
// because a file that replaces another one is flushed to the disk.
static std::pair<double, double> Tiempos(std::function<void()> const &trabajo)
{
    QDir("hecho").removeRecursively();
    QDir().mkdir("hecho");
    // The fields for child processes only count those that have been waited for, as
    // QProcess::execute() does with tar.
    const auto gastado = [](tms const &t) { return t.tms_utime + t.tms_stime + t.tms_cutime + t.tms_cstime; };
    tms antes, despues;
    // times() counts from an arbitrary moment, so only the difference between two calls has a
    // meaning.
    const clock_t nInicio = times(&antes);
    trabajo();
    const clock_t nFin = times(&despues);
    return {double(nFin - nInicio), double(gastado(despues) - gastado(antes))};
}

// Runs both sides in turn three times and shows the median of the ratios, element 1 after sorting,
// so one disturbed round doesn't decide. A ratio below 1 means that the first side took less time.
static void Compara(QByteArray const &baQue, std::function<void()> const &nuestro, std::function<void()> const &rival)
{
    std::array<double, 3> adReloj, adProcesador;
    for (size_t n = 0; n < adReloj.size(); n++) {
        const auto nuestros = Tiempos(nuestro), suyos = Tiempos(rival);
        adReloj[n] = nuestros.first / suyos.first;
        adProcesador[n] = nuestros.second / suyos.second;
    }
    std::sort(adReloj.begin(), adReloj.end());
    std::sort(adProcesador.begin(), adProcesador.end());
    Muestra(baQue + ", against tar with gzip", adReloj[1], 1);
    Muestra("... in processor time", adProcesador[1], 1);
}

int main(int argc, char *argv[])
{
    QCoreApplication app(argc, argv);
    const QTemporaryDir carpeta;
    // The paths from here on are relative, including the "hecho" folder that Tiempos() deletes
    // with all its contents, so this has to come first.
    QDir::setCurrent(carpeta.path());
    bool bBien = QDir().mkdir("origen");
    for (int n = 0; n < 16; n++)
        bBien = bBien && EscribeFichero("origen/" + QString::number(n), Contenido(n));
    // The call stands before bBien, so that tar still runs after an earlier failure.
    const auto tar = [&](QStringList const &argumentos) { bBien = QProcess::execute("tar", argumentos) == 0 && bBien; };
    const auto empaqueta = [] { VCMultiFileRun("hecho/nuestro").AgregarDir("origen", "origen", -1); };
    const auto desempaqueta = [&] {
        VCMultiFileRun archivo("nuestro");
        bBien = archivo.LoadDir() && bBien;
        for (int n = 0; n < 16; n++)
            bBien = archivo.ExtractFile("origen/" + QString::number(n), "hecho/" + QString::number(n)) && bBien;
    };
    // These two archives are made outside the measurement. They are the input for unpacking and
    // for the comparison of sizes.
    VCMultiFileRun("nuestro").AgregarDir("origen", "origen", -1);
    tar({"czf", "suyo", "origen"});
    Compara("256 MiB packed", empaqueta, [&] { tar({"czf", "hecho/suyo", "origen"}); });
    Compara("256 MiB unpacked", desempaqueta, [&] { tar({"xzf", "suyo", "-C", "hecho"}); });
    Muestra("size of the archive, against tar's", double(QFileInfo("nuestro").size()) / double(QFileInfo("suyo").size()), 1.05);
    return bBien ? 0 : 1;
}
