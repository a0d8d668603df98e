/*
 * Works with the folders and files of a server: lists, reads, writes, renames and deletes them,
 * and reports failures to the user. The functions build a VCLlamadaRemota from a row of the table
 * below and run it, mostly through Llama() or LlamaSendas(), which end in Acaba() to show the
 * message. Paths are sent in the body of the request, while filters and options are parameters.
 * Reading and writing files call Ejecuta() directly, because the local file can fail too and they
 * must choose which error to show. The steps are written so that they can run again from the
 * start: they clear earlier results or rewind the file.
 */
#include "remotodisco.h"
#include "boxes/files/vccarpetacompartida.h"
#include "boxes/files/vcdosdir.h"
#include "boxes/files/vcdosfileinfomini.h"
#include "ficheros.h"
#include "model/vcgestormensajes.h"
#include "protocol/llamadaremota.h"
#include "protocol/trozosfichero.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include <QCoreApplication>

// Failures of the local file share the unsigned short of the server's codes, so that Acaba() can
// show both. They must stay apart from the codes that a server sends.
static constexpr unsigned short nErrorNoLegible = 0xFF00;
static constexpr unsigned short nErrorNoAbre = 0xFF01;
// For the commands that change something on the server's disk; those that just read use
// eFormaDisco alone.
static constexpr unsigned nCambia = eFormaDisco | eLlamadaCambia;

static const VCFilaLlamada filaCarpetas {"RemotoDiscoLoadCarpetas", 'I', 2, eFormaDisco};
// Has the same name as the row above because both serve an overload of RemotoDiscoLoadCarpetas():
// command 2 brings whole folders, command 3 just their names.
static const VCFilaLlamada filaNombres {"RemotoDiscoLoadCarpetas", 'I', 3, eFormaDisco};
static const VCFilaLlamada filaDir {"RemotoDiscoLoadDir", 'I', 4, eFormaDisco};
static const VCFilaLlamada filaLeer {"RemotoDiscoReadFile", 'I', 5, eFormaDisco};
static const VCFilaLlamada filaEscribir {"RemotoDiscoWriteFile", 'I', 6, nCambia};
static const VCFilaLlamada filaBorrar {"RemotoDiscoDeleteFile", 'I', 7, nCambia};
static const VCFilaLlamada filaBorrarVarios {"RemotoDiscoDeleteFileList", 'I', 8, nCambia};
static const VCFilaLlamada filaRenombrar {"RemotoDiscoRenameFile", 'I', 9, nCambia};
static const VCFilaLlamada filaCrearDir {"RemotoDiscoCreateDir", 'I', 10, nCambia};
static const VCFilaLlamada filaBorrarDir {"RemotoDiscoDeleteDir", 'I', 11, nCambia};
static const VCFilaLlamada filaRenombrarDir {"RemotoDiscoRenameDir", 'I', 12, nCambia};
static const VCFilaLlamada filaAtributos {"RemotoDiscoGetAtributosFile", 'I', 14, eFormaDisco};

// Shows a message if the operation has failed. Code 0 means that there was no connection, which is already reported.
static bool Acaba(bool bBien, unsigned short nError)
{
    if (!bBien && nError != 0)
        mensajeBoxErrorDisco(nError);
    return bBien;
}

static bool Llama(VCLlamadaRemota &llamada, VCLlamadaRemota::Paso const &envia, VCLlamadaRemota::Paso const &lee = {})
{
    const bool bBien = llamada.Ejecuta(envia, lee);
    return Acaba(bBien, llamada.GetError());
}

// For most operations: sends one or two paths and gets no data back.
static bool LlamaSendas(VCFilaLlamada const &fila, QString const &url, QString const &key, QStringList const &sendas)
{
    VCLlamadaRemota llamada(fila, url, key);
    return Llama(llamada, [&](VCKrtlBlockingSocket &socket) {
        // The paths go out one after the other without a count, so their order matters: renaming
        // sends the old path and then the new one.
        for (QString const &szSenda : sendas)
            socket.AddToEnvio(szSenda);
    });
}

bool RemotoDiscoLoadCarpetas(QString const &url, QString const &key, unsigned char filter,
                             QList<VCCarpetaCompartida *> &folders)
{
    // The folders are collected here first, so a failed call leaves the caller's list as it was.
    // On success the pointers pass to folders, and the caller owns them; otherwise they are
    // deleted below.
    QList<VCCarpetaCompartida *> leidas;
    VCLlamadaRemota llamada(filaCarpetas, url, key);
    llamada.Param(filter, 16);
    const bool bBien = Llama(llamada, {}, [&](VCKrtlBlockingSocket &socket) {
        // Frees what an earlier run of this step may have read, which would otherwise leak or
        // appear twice.
        qDeleteAll(leidas);
        leidas.clear();
        socket.ReadResponse(leidas);
    });
    if (bBien)
        folders += leidas;
    else
        qDeleteAll(leidas);
    return bBien;
}

bool RemotoDiscoLoadCarpetas(QString const &url, QString const &key, unsigned char filter, QStringList &names)
{
    names.clear();
    VCLlamadaRemota llamada(filaNombres, url, key);
    llamada.Param(filter, 16);
    return Llama(llamada, {}, [&](VCKrtlBlockingSocket &socket) { socket.ReadResponse(names); });
}

bool RemotoDiscoLoadDir(QString const &url, QString const &key, VCDosDir &dir, QDir::Filters filters, QDir::SortFlags sort)
{
    // A copy, because the reading step clears and refills dir: the request keeps its path whatever
    // happens to the object.
    const QString szPath = dir.m_szPath;
    VCLlamadaRemota llamada(filaDir, url, key);
    llamada.Param(int(filters), 16).Param(int(sort), 16);
    return Llama(llamada, [&](VCKrtlBlockingSocket &socket) { socket.AddToEnvio(szPath); },
                 [&](VCKrtlBlockingSocket &socket) {
                     dir.clear();
                     socket.ReadResponse(dir);
                 });
}

bool RemotoDiscoReadFile(QString const &url, QString const &key, QString const &remotePath, QString const &localPath)
{
    // Kept apart from the call's own error, because the exchange with the server can succeed while
    // the local file fails.
    unsigned short nErrorLocal = 0;
    VCLlamadaRemota llamada(filaLeer, url, key);
    const bool bBien = llamada.Ejecuta(
        [&](VCKrtlBlockingSocket &socket) { socket.AddToEnvio(remotePath); },
        [&](VCKrtlBlockingSocket &socket) {
            // The old file stays until the new one is complete. If the new file can't be
            // opened, its chunks must still be read.
            bool bAbierto = false;
            // Keeps this value if the lambda below doesn't run, so a file that can't be opened
            // ends as nErrorNoAbre and not as corrupt.
            EFinTrozos eFin = EFinTrozos::Entero;
            const bool bEscrito = EscribeFichero(localPath, [&](QIODevice &fichero) {
                bAbierto = true;
                eFin = RecibeTrozos(socket, &fichero);
                // The result tells EscribeFichero() whether the new file is complete and may
                // replace the old one.
                return eFin == EFinTrozos::Entero;
            });
            if (!bAbierto)
                RecibeTrozos(socket, nullptr);
            // A corrupt transfer gives 24, which has no text in mensajeBoxErrorDisco() and shows
            // as "Error 24". Other failures, also one after all the chunks have arrived, give
            // nErrorNoAbre.
            nErrorLocal = bEscrito ? 0 : eFin == EFinTrozos::Corrupto ? 24 : nErrorNoAbre;
        });
    // The local error counts if the call went well: with bBien true and nErrorLocal 0xFF01, the
    // function returns false and says that the file can't be opened. If the call failed, its own
    // code is shown.
    return Acaba(bBien && nErrorLocal == 0, bBien ? nErrorLocal : llamada.GetError());
}

bool RemotoDiscoWriteFile(QString const &url, QString const &key, QString const &localPath, QString const &remotePath,
                          bool option)
{
    const QFileInfo info(localPath);
    // The local file is checked before there is any contact with the server. A missing file and a
    // directory both end here.
    if (!info.isFile())
        return Acaba(false, nErrorNoAbre);
    if (!info.isReadable())
        return Acaba(false, nErrorNoLegible);
    QFile fichero(localPath);
    if (!fichero.open(QIODevice::ReadOnly))
        return Acaba(false, nErrorNoAbre);

    const qint64 nSize = fichero.size();
    bool bErrorLectura = false;
    VCLlamadaRemota llamada(filaEscribir, url, key);
    llamada.Param(option);
    const bool bBien = llamada.Ejecuta([&](VCKrtlBlockingSocket &socket) {
        // Back to the start, since a second run of this step would otherwise begin where the first
        // one stopped reading.
        fichero.seek(0);
        socket.AddToEnvio(remotePath);
        // The flag is set before the exception leaves this step, so that the message at the end
        // speaks of the unreadable file and not of the broken connection that follows from it.
        bErrorLectura = EnviaTrozos(socket, fichero, nSize) != EFinTrozos::Entero;
        if (bErrorLectura)                               // closes the connection: the server discards the file
            throw VCSocketException(QAbstractSocket::OperationError, "No se puede leer el fichero");
    });
    return Acaba(bBien, bErrorLectura ? nErrorNoLegible : llamada.GetError());
}

bool RemotoDiscoDeleteFile(QString const &url, QString const &key, QString const &path)
{
    return LlamaSendas(filaBorrar, url, key, {path});
}

bool RemotoDiscoDeleteFileList(QString const &url, QString const &key, QStringList const &paths)
{
    VCLlamadaRemota llamada(filaBorrarVarios, url, key);
    // Unlike in LlamaSendas(), the paths go out as one list.
    return Llama(llamada, [&](VCKrtlBlockingSocket &socket) { socket.AddToEnvio(paths); },
                 [&](VCKrtlBlockingSocket &socket) {
                     // One byte for each path, so three paths mean three bytes to read. As they
                     // aren't looked at, true tells that the command was accepted, not that each
                     // file is gone.
                     QByteArray borrados(paths.size(), 0);       // which ones were deleted; unused
                     socket.ReadResponse(borrados.data(), borrados.size(), 60);
                 });
}

bool RemotoDiscoRenameFile(QString const &url, QString const &key, QString const &from, QString const &to)
{
    return LlamaSendas(filaRenombrar, url, key, {from, to});
}

bool RemotoDiscoCreateDir(QString const &url, QString const &key, QString const &path, bool option, QString &reply)
{
    VCLlamadaRemota llamada(filaCrearDir, url, key);
    llamada.Param(option);
    // reply gets the text that the server returns, and isn't touched before the reading step.
    return Llama(llamada, [&](VCKrtlBlockingSocket &socket) { socket.AddToEnvio(path); },
                 [&](VCKrtlBlockingSocket &socket) { socket.ReadResponse(reply); });
}

bool RemotoDiscoDeleteDir(QString const &url, QString const &key, QString const &path)
{
    return LlamaSendas(filaBorrarDir, url, key, {path});
}

bool RemotoDiscoRenameDir(QString const &url, QString const &key, QString const &from, QString const &to)
{
    return LlamaSendas(filaRenombrarDir, url, key, {from, to});
}

bool RemotoDiscoGetAtributosFile(QString const &url, QString const &key, QString const &path, VCDosFileInfoMini &info)
{
    VCLlamadaRemota llamada(filaAtributos, url, key);
    return Llama(llamada, [&](VCKrtlBlockingSocket &socket) { socket.AddToEnvio(path); },
                 [&](VCKrtlBlockingSocket &socket) { socket.ReadResponse(info); });
}

void mensajeBoxErrorDisco(unsigned short code)
{
    // QT_TRANSLATE_NOOP just marks the texts for the translation tools; translate() looks them up
    // below, and needs the same context, "QObject".
    static const struct {
        unsigned short nCodigo;
        const char *pszTexto;
    } aTextos[] = {
        {1, QT_TRANSLATE_NOOP("QObject", "Error en la comunicación con el servidor")},
        {4, QT_TRANSLATE_NOOP("QObject", "Comando krtl desconocido")},
        {5, QT_TRANSLATE_NOOP("QObject", "Usuario/contraseña no válidos")},
        {8, QT_TRANSLATE_NOOP("QObject", "Ya existe el fichero o directorio")},
        {9, QT_TRANSLATE_NOOP("QObject", "Fichero o directorio inexistente")},
        {10, QT_TRANSLATE_NOOP("QObject", "Error en enganche")},
        {11, QT_TRANSLATE_NOOP("QObject", "Usuario no autorizado")},
        {12, QT_TRANSLATE_NOOP("QObject", "El servidor no ha podido realizar la operación")},
        {48, QT_TRANSLATE_NOOP("QObject", "Error: el directorio tiene instancias de datos en ejecución")},
        {50, QT_TRANSLATE_NOOP("QObject", "Error: el fichero tiene instancias de datos en ejecución")},
        {nErrorNoAbre, QT_TRANSLATE_NOOP("QObject", "Imposible abrir el fichero")},
        {nErrorNoLegible, QT_TRANSLATE_NOOP("QObject", "No se puede leer el fichero")},
    };
    // The text for codes without a row. Code 9 is in the table and gets its own text, while 24
    // stays "Error 24".
    QString szTexto = QCoreApplication::translate("QObject", "Error %1").arg(code);
    for (auto const &texto : aTextos) {
        if (texto.nCodigo == code)
            szTexto = QCoreApplication::translate("QObject", texto.pszTexto);
    }
    SendMensajeError(szTexto, VCGestorMensajes::Aviso);
}
