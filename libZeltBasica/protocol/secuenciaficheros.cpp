/*
 * Sends files over a socket as a sequence of records and stores such a sequence in a folder.
 * EnviaSecuencia and RecibeSecuencia mirror each other field by field, so a change to one needs
 * the same change to the other. The reader has to consume each record completely, even if it can't
 * store the file, because the next size follows directly.
 */
#include "secuenciaficheros.h"
#include "ficheros.h"
#include "protocol/cargaskrtl.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include "trozosfichero.h"
#include <QDateTime>
#include <QDir>

// Reports that a file begins. Returns a function that reports each of its chunks.
static std::function<void()> EmpiezaFicheroDeSecuencia(VCAvanceSecuencia const &avance, QString const &szNombre, quint64 nSize)
{
    if (!avance)
        return {};
    avance(szNombre, nSize, 0);
    // Captures copies, as the function is used after this one has returned. The counter lives in
    // the lambda: its first call reports 1, the second 2.
    return [=, nTrozos = 0]() mutable { avance(szNombre, nSize, ++nTrozos); };
}

void EnviaSecuencia(VCKrtlBlockingSocket &socket, QFileInfoList const &ficheros, int nCompresion, VCAvanceSecuencia const &avance)
{
    for (QFileInfo const &info : ficheros) {
        QFile fichero(info.filePath());
        const qint64 nSize = fichero.open(QIODevice::ReadOnly) ? fichero.size() : 0;
        // A file that can't be opened counts as empty. Its size must not be sent, since 0 would
        // end the sequence.
        if (nSize == 0)
            continue;
        socket.AddToEnvio(static_cast<unsigned long long>(nSize));
        socket.AddToEnvio(info.fileName());
        socket.AddToEnvio(info.birthTime());
        socket.AddToEnvio(info.lastModified());
        // One byte with the value 0 or 1, not a four-byte number: the second argument is the
        // repeat count.
        socket.AddToEnvio(int(info.isWritable()), 1);
        const auto trasTrozo = EmpiezaFicheroDeSecuencia(avance, info.fileName(), quint64(nSize));
        // The header is already sent and the receiver expects the chunks, so a read error can't be
        // passed over by going on with the next file.
        if (EnviaTrozos(socket, fichero, nSize, false, nCompresion < 0 ? 6 : nCompresion, trasTrozo) != EFinTrozos::Entero)
            throw VCSocketException(QAbstractSocket::OperationError, "No se puede leer el fichero");
    }
    socket.AddToEnvio(0ull);
}

QByteArray RecibeCorta(VCKrtlBlockingSocket &socket)
{
    constexpr unsigned int nMaximo = 64 << 10;
    unsigned int nTam = 0;
    socket.ReadResponse(nTam);
    // Checked before the memory is allocated. The limit is 64 * 1024 = 65536 bytes.
    if (nTam > nMaximo)
        throw VCSocketException(QAbstractSocket::OperationError, "Nombre o fecha de fichero demasiado largo");
    QByteArray imagen(int(nTam), Qt::Uninitialized);
    socket.ReadResponse(imagen.data(), imagen.size(), 60);
    return imagen;
}

QStringList RecibeSecuencia(VCKrtlBlockingSocket &socket, QString const &szCarpeta, VCAvanceSecuencia const &avance)
{
    QStringList aszPerdidos;
    for (unsigned long long nSize = 0; socket.ReadResponse(nSize), nSize > 0;) {
        QString szNombre;
        char cEscribible = 0;
        LeeImagenKrtl(RecibeCorta(socket), szNombre);
        for (int i = 0; i < 2; i++)                      // skips the file's times: it gets the current ones
            RecibeCorta(socket);
        socket.ReadResponse(&cEscribible, 1, 60);
        const auto trasTrozo = EmpiezaFicheroDeSecuencia(avance, szNombre, nSize);
        bool bLeido = false;
        const auto recibe = [&](QIODevice &fichero) {
            // Tells whether the chunks were taken from the socket, which doesn't happen if the
            // name is refused before EscribeFichero is called.
            bLeido = true;
            return RecibeTrozos(socket, &fichero, trasTrozo) == EFinTrozos::Entero;
        };
        if (!szCarpeta.isEmpty() && !(EsNombrePlano(szNombre) && EscribeFichero(QDir(szCarpeta).filePath(szNombre), recibe)))
            aszPerdidos.append(szNombre);
        // Reads the chunks without storing them, so that the next size is read from the right
        // place.
        if (!bLeido)
            RecibeTrozos(socket, nullptr);
    }
    return aszPerdidos;
}
