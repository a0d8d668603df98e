#include "trozosfichero.h"
#include "protocol/expande.h"
#include "protocol/vckrtlblockingsocket.h"
#include "protocol/vcsocketexception.h"
#include <QIODevice>
#include <QThread>
#include <deque>
#include <future>

static constexpr qint64 nTrozo = 1 << 20;
// A peer's piece is 1 MiB of file; other programs may cut them larger.
static constexpr quint32 nMaximoTrozo = 512u << 20;

// Compressing costs more than anything else here, so some pieces are worked on ahead, each on a core of its own.
static size_t TrozosEnCurso()
{
    return size_t(qBound(1, QThread::idealThreadCount(), 8));
}

EFinTrozos EnviaTrozos(VCKrtlBlockingSocket &socket, QIODevice &origen, qint64 nBytes, bool bExacto)
{
    std::deque<std::future<QByteArray>> enCurso;
    const size_t nMaximo = TrozosEnCurso();
    bool bError = false;
    for (qint64 nQuedan = nBytes; nQuedan > 0 || !enCurso.empty();) {
        if (nQuedan > 0 && enCurso.size() < nMaximo) {
            QByteArray datos(int(qMin(nQuedan, nTrozo)), Qt::Uninitialized);
            const qint64 nLeidos = origen.read(datos.data(), datos.size());
            bError = bError || nLeidos < 0 || (nLeidos == 0 && bExacto);
            nQuedan = nLeidos > 0 ? nQuedan - nLeidos : 0;       // a file that became shorter ends here
            if (nLeidos > 0) {
                datos.truncate(int(nLeidos));
                enCurso.push_back(std::async(nBytes > nTrozo ? std::launch::async : std::launch::deferred,
                                             [datos] { return qCompress(datos); }));
            }
            continue;
        }
        socket.AddToEnvio(enCurso.front().get());
        enCurso.pop_front();
    }
    if (bError)
        return EFinTrozos::ErrorLectura;
    socket.AddToEnvio(0u);
    return EFinTrozos::Entero;
}

EFinTrozos RecibeTrozos(VCKrtlBlockingSocket &socket, QIODevice *pDestino)
{
    EFinTrozos eFin = EFinTrozos::Entero;
    std::deque<std::future<QByteArray>> enCurso;
    const size_t nMaximo = TrozosEnCurso();
    const auto escribeUno = [&] {
        const QByteArray datos = enCurso.front().get();
        enCurso.pop_front();
        if (eFin != EFinTrozos::Entero)
            return;
        if (datos.isEmpty())
            eFin = EFinTrozos::Corrupto;
        else if (pDestino->write(datos) != datos.size())
            eFin = EFinTrozos::ErrorEscritura;
    };
    for (bool bPrimero = true;; bPrimero = false) {
        unsigned int nTam = 0;
        socket.ReadResponse(nTam);
        if (nTam == 0)
            break;
        if (nTam > nMaximoTrozo)
            throw VCSocketException(QAbstractSocket::OperationError, "Trozo de fichero demasiado largo");
        QByteArray trozo;
        for (unsigned int nLeidos = 0; nLeidos < nTam;) {
            const int n = int(qMin(nTam - nLeidos, unsigned(nTrozo)));
            const int nSitio = pDestino ? int(nLeidos) : 0;      // without a destination the same room serves all
            trozo.resize(qMax(trozo.size(), nSitio + n));
            socket.ReadResponse(trozo.data() + nSitio, n, 60);
            nLeidos += unsigned(n);
        }
        if (!pDestino || eFin != EFinTrozos::Entero)
            continue;
        enCurso.push_back(std::async(bPrimero ? std::launch::deferred : std::launch::async,
                                     [trozo] {
            QByteArray datos;
            ExpandeKrtl(trozo, datos, nMaximoTrozo);
            return datos;
        }));
        if (enCurso.size() >= nMaximo)
            escribeUno();
    }
    while (!enCurso.empty())
        escribeUno();
    return eFin;
}
