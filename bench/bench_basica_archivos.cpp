// Packing and unpacking 256 MiB, half text and half noise, against tar with gzip.
#include "boxes/packages/vcmultifilerun.h"
#include "ficheros.h"
#include "medida.h"
#include <QDir>
#include <QProcess>
#include <QRandomGenerator>
#include <QTemporaryDir>

static QByteArray Contenido(int nFichero)
{
    constexpr int nBytes = 16 << 20;
    QRandomGenerator azar(quint32(nFichero) + 1);
    QByteArray baDatos;
    while (baDatos.size() < nBytes) {
        const quint32 n = azar.generate();
        baDatos += nFichero % 2 ? QByteArray(reinterpret_cast<char const *>(&n), 4) : "orden " + QByteArray::number(n % 5000) + '\n';
    }
    return baDatos.left(nBytes);
}

int main(int argc, char *argv[])
{
    QCoreApplication app(argc, argv);
    const QTemporaryDir carpeta;
    QDir::setCurrent(carpeta.path());
    bool bBien = QDir().mkdir("origen") && QDir().mkdir("destino");
    for (int n = 0; n < 16; n++)
        bBien = bBien && EscribeFichero("origen/" + QString::number(n), Contenido(n));
    const auto tar = [&](QStringList const &argumentos) { return [&, argumentos] { bBien = QProcess::execute("tar", argumentos) == 0 && bBien; }; };
    const auto empaqueta = [] {
        QFile::remove("nuestro");
        VCMultiFileRun("nuestro").AgregarDir("origen", "origen", -1);
    };
    const auto desempaqueta = [&] {
        VCMultiFileRun archivo("nuestro");
        bBien = archivo.LoadDir() && bBien;
        for (int n = 0; n < 16; n++)
            bBien = archivo.ExtractFile("origen/" + QString::number(n), "destino/" + QString::number(n)) && bBien;
    };
    Muestra("256 MiB packed, against tar with gzip", MideRazon(empaqueta, tar({"czf", "suyo", "origen"}), 3), 1);
    Muestra("... and unpacked", MideRazon(desempaqueta, tar({"xzf", "suyo", "-C", "destino"}), 3), 1);
    return bBien ? 0 : 1;
}
