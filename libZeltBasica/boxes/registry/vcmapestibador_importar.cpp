// Transfers files between this computer and servers: shared solutions, and files attached to a solution.
#include "ficheros.h"
#include "model/vcgestormensajes.h"
#include "protocol/llamadaremota.h"
#include "protocol/secuenciaficheros.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include "services/carpetasusuario.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "vcmapestibador.h"
#include <QBuffer>
#include <QDir>
#include <QLabel>
#include <QLockFile>
#include <QProgressBar>
#include <QTemporaryDir>
#include <cstdio>

static const VCFilaLlamada filaImportar {"ImportarSolucion", 'D', 15, eFormaDisco};
// Used for two purposes: ImportarSolucionPaso2 and InstalarCajas both send a sequence of files
// with it.
static const VCFilaLlamada filaImportarPaso2 {"ImportarSolucionPaso2", 'D', 16, eFormaDisco};
static const VCFilaLlamada filaAdjuntar {"AdjuntarFichero", 'D', 18, eFormaDisco};
static const VCFilaLlamada filaLeerAdjunto {"LoadFicheroAdjunto", 'D', 20, eFormaDisco};

// Calls a command whose only parameter is the solution. szOperacion: for the message if
// the server refuses; empty: no message.
static bool LlamaPorSolucion(VCFilaLlamada const &fila, QString const &szServidor, VCSitio const *pSitio, QString const &szOperacion,
                             VCLlamadaRemota::Paso const &envia, VCLlamadaRemota::Paso const &lee = {})
{
    QString szClave;
    // Without a key for the server nothing is called, and the user gets no message even if
    // szOperacion is set.
    if (!GetGestorEnganchesClient()->GetClave(szServidor, szClave))
        return false;
    VCLlamadaRemota llamada(fila, szServidor, szClave);
    const bool bHecha = llamada.Param(pSitio->m_szNombre).Ejecuta(envia, lee);
    // Error values 0 and 1 stay without a message; the caller learns of them only through the
    // result.
    if (!bHecha && llamada.GetError() > 1 && !szOperacion.isEmpty())
        SendMensajeErrorKrtl(szOperacion, llamada.GetError(), VCGestorMensajes::Aviso);
    return bHecha;
}

// --- Importing -----------------------------------------------------------------------------------------------------------

static VCAvanceSecuencia AvanceEnWidgets(QLabel *pFichero, QProgressBar *pBarra)
{
    // The returned function keeps copies of the two pointers, so the widgets must live until the
    // transfer ends. Either may be null.
    return [=](QString const &szNombre, quint64 nSize, int nTrozos) {
        if (pFichero && nTrozos == 0)
            pFichero->setText(szNombre);
        if (pBarra) {
            // The bar counts in units of 1 MiB: 5000000 bytes give a maximum of 4. A file below 1
            // MiB would give 0, and a range from 0 to 0 makes QProgressBar show a busy indicator,
            // so the maximum is at least 1. The value is cut to the maximum, so a fifth chunk
            // would still show 4.
            pBarra->setRange(0, int(qBound<quint64>(1, nSize >> 20, INT_MAX)));
            pBarra->setValue(qMin(nTrozos, pBarra->maximum()));
        }
    };
}

static QFileInfoList FicherosDeSolucion(QString const &szCarpeta)
{
    // Subfolders and symbolic links are left out. QDir::Hidden isn't given, so on Unix names with
    // a leading dot don't appear either. That keeps the .lock file of ImportarSolucion from being
    // removed, moved or sent along with the projects.
    return QDir(szCarpeta).entryInfoList(QDir::Files | QDir::Readable | QDir::NoSymLinks, QDir::Name | QDir::IgnoreCase);
}

static bool EsSitioImportado(VCSitio const *pSitio)
{
    return pSitio && (pSitio->m_nEstilo & VCSitio::Importada);
}

void VCMapEstibador::CalculaDirProvisional(QString &szPath)
{
    GetPathDirSitios(szPath);
    // The final slash is needed, because callers append file names directly.
    szPath += QLatin1String("_tmp_kii/");
}

// Moves the received files into the solution. Call it only after all have arrived: a part of them
// would leave old and new projects side by side.
static bool ColocaEnSitioLocal(QString const &szCarpeta, VCSitio const *pSitio)
{
    QString szDestino;
    pSitio->GetPathLocal(szDestino);
    const QFileInfoList ficheros = FicherosDeSolucion(szCarpeta);
    return std::all_of(ficheros.cbegin(), ficheros.cend(), [&szDestino](QFileInfo const &info) {
        // On POSIX systems std::rename replaces an existing file in one step, whereas
        // QFile::rename would refuse. It works only within one file system, which the provisional
        // folder, a subfolder of the solutions' directory, is meant to ensure. The first failure
        // ends the loop with false.
        return std::rename(QFile::encodeName(info.filePath()), QFile::encodeName(szDestino + info.fileName())) == 0;
    });
}

// Receives the files into the provisional folder, lets pregunta decide, and only then touches the
// destination: a local solution gets the files moved into its folder, another one has them sent on
// by ImportarSolucionPaso2. Each failure before that leaves the destination as it was.
bool VCMapEstibador::ImportarSolucion(VCSitio *pSitio, QLabel *pTitulo, QLabel *pFichero, QProgressBar *pBarra,
                                      std::function<bool(QString const &szCarpeta)> const &pregunta)
{
    if (!EsSitioImportado(pSitio) || (pSitio->EsLocal() && !pSitio->TieneCarpeta()))
        return false;
    QString szCarpeta;
    CalculaDirProvisional(szCarpeta);
    QDir().mkpath(szCarpeta);
    // Only one program may import at a time, as all use the same folder.
    QLockFile turno(szCarpeta + QLatin1String(".lock"));
    // Zero switches off expiry by age, so a long transfer or a question that waits for the user
    // doesn't lose its turn. A lock left by a program that has ended can still be removed by
    // QLockFile.
    turno.setStaleLockTime(0);
    // Doesn't wait: if another import is running, this one gives up at once. The lock is held
    // until the method returns, so it also covers the second step.
    if (!turno.tryLock(0))
        return false;
    bool bTodos = false;
    const auto recibe = [&](VCKrtlBlockingSocket &socket) { bTodos = RecibirAllFilesSolucion(&socket, pSitio, pFichero, pBarra); };
    // The call can succeed although a received file couldn't be stored, so bTodos is checked too.
    // The empty operation text means that a refusal gives no message here.
    if (!LlamaPorSolucion(filaImportar, pSitio->m_szServidorImportado, pSitio, QString(), {}, recibe) || !bTodos)
        return false;
    // An empty function counts as consent.
    if (pregunta && !pregunta(szCarpeta))
        return false;
    if (pSitio->EsLocal())
        return ColocaEnSitioLocal(szCarpeta, pSitio);
    if (pTitulo)
        pTitulo->setText(tr("Enviando %1 al servidor %2").arg(pSitio->m_szNombre, pSitio->m_szServidor));
    return ImportarSolucionPaso2(pSitio, pFichero, pBarra);
}

// Receives the files into the provisional folder, whatever their destination.
bool VCMapEstibador::RecibirAllFilesSolucion(VCKrtlBlockingSocket *pSocket, VCSitio *, QLabel *pFichero, QProgressBar *pBarra)
{
    QString szCarpeta;
    CalculaDirProvisional(szCarpeta);
    // Files left from an earlier import must go first, since the later steps take whatever lies in
    // the folder.
    for (QFileInfo const &info : FicherosDeSolucion(szCarpeta))
        QFile::remove(info.filePath());
    QDir().mkpath(szCarpeta);
    const QStringList aszPerdidos = RecibeSecuencia(*pSocket, szCarpeta, AvanceEnWidgets(pFichero, pBarra));
    for (QString const &szNombre : aszPerdidos)
        SendMensajeError(tr("No se puede abrir fichero %1").arg(szCarpeta + szNombre), VCGestorMensajes::Aviso);
    return aszPerdidos.isEmpty();
}

// Sends what RecibirAllFilesSolucion left in the provisional folder, so it must run after it,
// while ImportarSolucion still holds the lock.
bool VCMapEstibador::ImportarSolucionPaso2(VCSitio *pSitio, QLabel *pFichero, QProgressBar *pBarra)
{
    QString szCarpeta;
    CalculaDirProvisional(szCarpeta);
    const auto envia = [&](VCKrtlBlockingSocket &socket) { EnviarAllFilesSolucion(&socket, szCarpeta, pFichero, pBarra, -1); };
    return EsSitioImportado(pSitio)
        && LlamaPorSolucion(filaImportarPaso2, pSitio->m_szServidor, pSitio, tr("Importar solución paso 2"), envia);
}

bool VCMapEstibador::InstalarCajas(VCSitio const *pSitio, QMap<QString, QByteArray> const &imagenes)
{
    // A folder of its own, so this needs no turn with the imports. It is deleted on return, which
    // is after the call has sent the files.
    const QTemporaryDir carpeta;
    QFileInfoList ficheros;
    for (auto it = imagenes.cbegin(); it != imagenes.cend(); ++it) {
        // The names become paths, so they must be plain. One bad name or failed write ends the
        // method before anything is sent.
        if (!EsNombrePlano(it.key()) || !EscribeFichero(carpeta.filePath(it.key()), it.value()))
            return false;
        ficheros.append(carpeta.filePath(it.key()));
    }
    const auto envia = [&](VCKrtlBlockingSocket &socket) { EnviaSecuencia(socket, ficheros, -1); };
    return LlamaPorSolucion(filaImportarPaso2, pSitio->m_szServidor, pSitio, tr("Instalar proyectos"), envia);
}

void VCMapEstibador::EnviarAllFilesSolucion(VCKrtlBlockingSocket *pSocket, QString const &szCarpeta, QLabel *pFichero,
                                            QProgressBar *pBarra, int nCompresion)
{
    EnviaSecuencia(*pSocket, FicherosDeSolucion(szCarpeta), nCompresion, AvanceEnWidgets(pFichero, pBarra));
}

// --- Attached files ------------------------------------------------------------------------------------------------------

// Sends the size first. If the file can't be read completely, the exception closes the
// connection, and the server keeps nothing.
static bool EnviaAdjunto(VCSitio const *pSitio, QString const &szNombre, QIODevice &origen)
{
    const auto envia = [&](VCKrtlBlockingSocket &socket) {
        // The size is fixed before sending, and the loop delivers exactly that many bytes, in
        // blocks of up to 1 MiB: 2.5 MiB go as 1, 1 and 0.5. If the file grows meanwhile, the
        // additional bytes are not sent. An empty file sends only its name and 0.
        qint64 nQuedan = origen.size();
        origen.seek(0);
        socket.AddToEnvio(szNombre);
        socket.AddToEnvio(static_cast<unsigned long long>(nQuedan));
        while (nQuedan > 0) {
            const QByteArray baBloque = origen.read(qMin<qint64>(nQuedan, 1 << 20));
            // Nothing more to read although bytes were promised: the server would wait for them,
            // so the transfer can't simply end here.
            if (baBloque.isEmpty())
                throw VCSocketException(QAbstractSocket::OperationError, "No se puede leer el fichero");
            socket.AddToEnvio(baBloque.constData(), baBloque.size());
            nQuedan -= baBloque.size();
        }
    };
    return LlamaPorSolucion(filaAdjuntar, pSitio->m_szServidor, pSitio, VCMapEstibador::tr("Adjuntar fichero a solución"), envia);
}

// Returns an empty path if the name would lead out of the solution's folder.
static QString PathDeAdjuntoLocal(VCSitio const *pSitio, QString const &szNombre)
{
    QString szCarpeta;
    pSitio->GetPathLocal(szCarpeta);
    // The path is also empty if the solution has no folder.
    return pSitio->TieneCarpeta() && EsNombrePlano(szNombre) ? QDir(szCarpeta).filePath(szNombre) : QString();
}

bool VCMapEstibador::AdjuntarFichero(VCSitio const *pSitio, QString const &szPath)
{
    QFile fichero(szPath);
    const QString szNombre = QFileInfo(szPath).fileName();
    if (!pSitio->EsLocal())
        return fichero.open(QIODevice::ReadOnly) && EnviaAdjunto(pSitio, szNombre, fichero);
    const QString szDestino = PathDeAdjuntoLocal(pSitio, szNombre);
    // QFile::copy doesn't overwrite. If the folder already has a file of this name, it stays and
    // the result is false.
    return !szDestino.isEmpty() && fichero.copy(szDestino);
}

bool VCMapEstibador::AdjuntarFichero(VCSitio const *pSitio, QString const &szNombre, QByteArray &baContenido)
{
    // The buffer works directly on the caller's array, without a copy. It is opened for reading
    // only, so the array stays unchanged.
    QBuffer contenido(&baContenido);
    return contenido.open(QIODevice::ReadOnly) && AdjuntarFichero(pSitio, szNombre, contenido);
}

bool VCMapEstibador::AdjuntarFichero(VCSitio const *pSitio, QString const &szNombre, QIODevice &contenido)
{
    if (!pSitio->EsLocal())
        return EnviaAdjunto(pSitio, szNombre, contenido);
    const QString szDestino = PathDeAdjuntoLocal(pSitio, szNombre);
    const QByteArray baContenido = contenido.readAll();
    // The size comparison rejects content that was read only in part, also when the device wasn't
    // at its start. EnviaAdjunto, by contrast, goes back to the start itself.
    return !szDestino.isEmpty() && baContenido.size() == contenido.size() && EscribeFichero(szDestino, baContenido);
}

bool VCMapEstibador::LoadFicheroAdjunto(VCSitio const *pSitio, QString const &szNombre, QByteArray &baContenido)
{
    QString szClave;
    // Serves only solutions on a server; for a local one the result is false and baContenido isn't
    // touched.
    if (pSitio->EsLocal() || !GetGestorEnganchesClient()->GetClave(pSitio->m_szServidor, szClave))
        return false;
    VCLlamadaRemota llamada(filaLeerAdjunto, pSitio->m_szServidor, szClave);
    llamada.Param(pSitio->m_szNombre).Param(szNombre);
    return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &socket) { socket.ReadResponse(baContenido); });
}
