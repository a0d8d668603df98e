#include "trozosfichero.h"
#include "protocol/comprime.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include <QFileDevice>
#include <QThread>
#include <QtEndian>
#include <fcntl.h>
#include <future>
#include <vector>

static constexpr size_t nTrozo = 1 << 20;
// Chunks from this program contain 1 MiB of a file, but other programs may send larger ones.
static constexpr quint32 nMaximoTrozo = 512u << 20;

namespace {
// A chunk that is being compressed or expanded. As this takes longer than all the rest, several are processed at a time,
// each on its own core. The objects are used in turn, so that the chunks keep their order.
template <typename Obrero> struct Trozo {
    template <typename... Args> explicit Trozo(Args... args) : obrero(args...) {}
    Obrero obrero;
    VCEspacio datos;
    VCEspacio comprimidos;
    std::future<bool> hecho;
};
}

static size_t TrozosALaVez(qint64 nBytes)
{
    return size_t(qBound<qint64>(1, nBytes / qint64(nTrozo) + 1, qBound(2, QThread::idealThreadCount(), 8)));
}

EFinTrozos EnviaTrozos(VCKrtlBlockingSocket &socket, QIODevice &origen, qint64 nBytes, bool bExacto, int nCompresion,
                       std::function<void()> const &trasTrozo)
{
    std::vector<std::unique_ptr<Trozo<VCCompresor>>> trozos;
    for (size_t i = 0; i < TrozosALaVez(nBytes); i++)
        trozos.push_back(std::make_unique<Trozo<VCCompresor>>(nCompresion));
    const auto eModo = trozos.size() > 1 ? std::launch::async : std::launch::deferred;
    bool bError = false;
    size_t nEmpezados = 0;
    for (size_t nEnviados = 0; nBytes > 0 || nEnviados < nEmpezados;) {
        if (nBytes > 0 && nEmpezados - nEnviados < trozos.size()) {
            Trozo<VCCompresor> &trozo = *trozos[nEmpezados % trozos.size()];
            const qint64 nLeidos = origen.read(trozo.datos.Asegura(nTrozo), qMin(nBytes, qint64(nTrozo)));
            bError = bError || nLeidos < 0 || (nLeidos == 0 && bExacto);
            nBytes = nLeidos > 0 ? nBytes - nLeidos : 0;         // the file may have become shorter
            if (nLeidos > 0) {
                trozo.datos.nUsados = size_t(nLeidos);
                trozo.hecho = std::async(eModo, [&trozo] { return trozo.obrero.Comprime(trozo.datos, trozo.comprimidos), true; });
                nEmpezados++;
            }
            continue;
        }
        Trozo<VCCompresor> &trozo = *trozos[nEnviados++ % trozos.size()];
        trozo.hecho.get();
        socket.AddToEnvio(static_cast<unsigned int>(trozo.comprimidos.nUsados));
        socket.AddToEnvio(trozo.comprimidos.pDatos.get(), int(trozo.comprimidos.nUsados));
        if (trasTrozo)
            trasTrozo();
    }
    if (bError)
        return EFinTrozos::ErrorLectura;
    socket.AddToEnvio(0u);
    return EFinTrozos::Entero;
}

// Reads a compressed chunk. The buffer for a large one grows as its data arrives: the length sent before it may be wrong.
static void LeeTrozo(VCKrtlBlockingSocket &socket, quint32 nTam, VCEspacio &comprimidos)
{
    if (nTam <= 2 * nTrozo) {
        socket.ReadResponse(comprimidos.Asegura(nTam), int(nTam), 60);
    } else {
        QByteArray largo;
        for (quint32 nLeidos = 0; nLeidos < nTam;) {
            const int n = int(qMin<quint32>(nTam - nLeidos, nTrozo));
            largo.resize(int(nLeidos) + n);
            socket.ReadResponse(largo.data() + nLeidos, n, 60);
            nLeidos += quint32(n);
        }
        memcpy(comprimidos.Asegura(nTam), largo.constData(), nTam);
    }
    comprimidos.nUsados = nTam;
}

// True: the chunk is larger than those of this program, either compressed or by the expanded length that it claims.
static bool EsGrande(VCEspacio const &comprimidos)
{
    return comprimidos.nUsados > 2 * nTrozo || (comprimidos.nUsados >= 4 && qFromBigEndian<quint32>(comprimidos.pDatos.get()) > nTrozo);
}

// Reads a chunk without keeping it, to get to what follows.
static void DescartaTrozo(VCKrtlBlockingSocket &socket, quint32 nTam)
{
    QByteArray paso(64 << 10, Qt::Uninitialized);
    for (quint32 n = 0; nTam > 0; nTam -= n) {
        n = qMin(nTam, quint32(paso.size()));
        socket.ReadResponse(paso.data(), int(n), 60);
    }
}

// Starts writing to disk while the rest of the file is still arriving. Closing the file waits until all of it is on disk.
static void EmpiezaGuardado(QIODevice *pDestino)
{
    if (auto *pFichero = qobject_cast<QFileDevice *>(pDestino))
        ::sync_file_range(pFichero->handle(), 0, 0, SYNC_FILE_RANGE_WRITE);
}

EFinTrozos RecibeTrozos(VCKrtlBlockingSocket &socket, QIODevice *pDestino, std::function<void()> const &trasTrozo)
{
    std::vector<std::unique_ptr<Trozo<VCExpansor>>> trozos;
    const size_t nALaVez = TrozosALaVez(1 << 30);
    EFinTrozos eFin = EFinTrozos::Entero;
    size_t nEscritos = 0;
    size_t nLeidos = 0;
    const auto escribeUno = [&] {
        Trozo<VCExpansor> &trozo = *trozos[nEscritos++ % nALaVez];
        const bool bExpandido = trozo.hecho.get();
        if (eFin != EFinTrozos::Entero)
            return;
        if (!bExpandido)
            eFin = EFinTrozos::Corrupto;
        else if (pDestino->write(trozo.datos.pDatos.get(), qint64(trozo.datos.nUsados)) != qint64(trozo.datos.nUsados))
            eFin = EFinTrozos::ErrorEscritura;
        else
            EmpiezaGuardado(pDestino);
        if (trasTrozo)
            trasTrozo();
    };
    for (;;) {
        unsigned int nTam = 0;
        socket.ReadResponse(nTam);
        if (nTam == 0)
            break;
        if (nTam > nMaximoTrozo)
            throw VCSocketException(QAbstractSocket::OperationError, "Trozo de fichero demasiado largo");
        if (nLeidos - nEscritos == nALaVez)
            escribeUno();
        if (!pDestino || eFin != EFinTrozos::Entero) {
            DescartaTrozo(socket, nTam);
            continue;
        }
        if (trozos.size() < nALaVez)
            trozos.push_back(std::make_unique<Trozo<VCExpansor>>());
        Trozo<VCExpansor> &trozo = *trozos[nLeidos % nALaVez];
        LeeTrozo(socket, nTam, trozo.comprimidos);
        const bool bGrande = EsGrande(trozo.comprimidos);        // processed alone; its memory is freed afterwards
        while (bGrande && nEscritos < nLeidos)
            escribeUno();
        trozo.hecho = std::async(nLeidos++ == 0 || bGrande ? std::launch::deferred : std::launch::async,
                                 [&trozo] { return trozo.obrero.Expande(trozo.comprimidos, trozo.datos, nMaximoTrozo); });
        if (bGrande) {
            escribeUno();
            trozo.datos = VCEspacio();
            trozo.comprimidos = VCEspacio();
        }
    }
    while (nEscritos < nLeidos)
        escribeUno();
    return eFin;
}
