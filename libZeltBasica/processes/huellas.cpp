#include "huellas.h"
#include "model/vcgestormensajes.h"
#include "vcintento.h"
#include <QCoreApplication>
#include <QDir>
#include <QPointer>
#include <QSettings>
#include <QStorageInfo>
#include <QTemporaryDir>
#include <atomic>

// Limit in bytes for what is kept for undoing: for a deleted file, and for all files
// together that the runs of a thread have emptied.
static constexpr qint64 nMaximo = 100 * 1024 * 1024;

// Steps need absolute paths, because the current folder may have changed when they are undone.
static QString Absoluta(QString const &szSenda)
{
    return QFileInfo(szSenda).absoluteFilePath();
}

// --- Files -------------------------------------------------------------------------------------------------------------

namespace {
// Can only rename on the same disk. To another disk QFile::rename() would copy the file, and remove the source before the
// last bytes are written. It can't copy if open() fails.
struct SinCopia : QFile
{
    using QFile::QFile;
    bool open(OpenMode) override { return false; }
};
}

static bool Mueve(QString const &szOrigen, QString const &szDestino)
{
    if (SinCopia(szOrigen).rename(szDestino))
        return true;
    if (QFileInfo(szOrigen).isDir() || !QFile::copy(szOrigen, szDestino))
        return false;
    if (QFile::remove(szOrigen))
        return true;
    QFile::remove(szDestino);
    return false;
}

static bool Devuelve(QString const &szAhora, QString const &szAntes)
{
    const bool bVuelve = !QFileInfo::exists(szAntes) && Mueve(szAhora, szAntes);
    if (!bVuelve)
        SendMensajeError(QCoreApplication::translate("VCProcesador", "%1 no ha podido volver a su lugar: está en %2").arg(szAntes, szAhora),
                         VCGestorMensajes::Aviso);
    return bVuelve;
}

bool MueveFichero(QString const &szOrigen, QString const &szDestino)
{
    const std::shared_ptr<void> pMarca = QFileInfo::exists(szOrigen) ? VCIntento::MarcaPorAhora() : nullptr;
    const QString szAntes = Absoluta(szOrigen), szAhora = Absoluta(szDestino);
    const bool bMovido = Mueve(szOrigen, szDestino);
    if (bMovido) {
        VCIntento::AlDeshacer(szAhora, [szAntes, szAhora] {
            if (QFileInfo::exists(szAhora))               // else others have moved it again
                Devuelve(szAhora, szAntes);
        }, pMarca);
    }
    return bMovido;
}

bool MueveFichero(QFile &fichero, QString const &szDestino)
{
    if (!QFileInfo::exists(szDestino))
        fichero.close();
    if (!MueveFichero(fichero.fileName(), szDestino))
        return fichero.rename(fichero.fileName());        // always fails, and so sets the error of fichero
    fichero.setFileName(szDestino);
    fichero.unsetError();
    return true;
}

static bool SonIguales(QString const &szUno, QString const &szOtro)
{
    QFile uno(szUno), otro(szOtro);
    if (uno.size() != otro.size() || !uno.open(QIODevice::ReadOnly) || !otro.open(QIODevice::ReadOnly))
        return false;
    constexpr int nTramo = 1024 * 1024;
    while (!uno.atEnd()) {
        if (uno.read(nTramo) != otro.read(nTramo))
            return false;
    }
    return true;
}

bool CopiaFichero(QFile &fichero, QString const &szDestino)
{
    const std::shared_ptr<void> pMarca = fichero.exists() ? VCIntento::MarcaPorAhora() : nullptr;
    const bool bCopiado = fichero.copy(szDestino);
    if (bCopiado) {
        VCIntento::AlDeshacer(Absoluta(szDestino), [szOrigen = Absoluta(fichero.fileName()), szCopia = Absoluta(szDestino)] {
            if (SonIguales(szOrigen, szCopia))            // else others have changed it
                QFile::remove(szCopia);
        }, pMarca);
    }
    return bCopiado;
}

// Moves the file into a temporary folder, which exists as long as the step. False: not
// moved, so the caller must delete the file.
static bool Aparta(QFileInfo const &fichero, QString const &szQue)
{
    if (!fichero.isFile() || fichero.isSymLink() || !VCIntento::SeDeshace() || fichero.size() > nMaximo)
        return false;
    const QStorageInfo disco(QDir::tempPath());           // on another disk 10 % or 1 GB must stay free for others
    if (disco.bytesAvailable() - fichero.size() < qMin<qint64>(disco.bytesTotal() / 10, 1 << 30) && disco != QStorageInfo(fichero.path()))
        return false;
    const std::shared_ptr<void> pMarca = VCIntento::MarcaPorAhora();
    const auto pCarpeta = std::make_shared<QTemporaryDir>();
    const QString szAntes = fichero.absoluteFilePath(), szAhora = pCarpeta->filePath(fichero.fileName());
    const bool bApartado = pCarpeta->isValid() && Mueve(szAntes, szAhora);
    if (bApartado)
        VCIntento::AlDeshacer(szQue, [=] { pCarpeta->setAutoRemove(Devuelve(szAhora, szAntes)); }, pMarca);
    return bApartado;
}

bool EliminaFichero(QFile &fichero)
{
    const QFileInfo info(fichero.fileName());
    const QString szQue = QCoreApplication::translate("VCProcesador", "Fichero eliminado: %1").arg(fichero.fileName());
    const auto elimina = [&fichero] { return fichero.remove(); };
    if (!info.exists() && !info.isSymLink())
        return elimina();
    fichero.close();
    return Aparta(info, szQue) || VCIntento::NoSeDeshace(szQue, elimina);
}

bool CopiaFichero(QString const &szOrigen, QString const &szDestino)
{
    QFile fichero(szOrigen);
    return CopiaFichero(fichero, szDestino);
}

bool EliminaFichero(QString const &szSenda)
{
    QFile fichero(szSenda);
    return EliminaFichero(fichero);
}

// --- Folders -----------------------------------------------------------------------------------------------------------

bool MueveCarpeta(QString const &szOrigen, QString const &szDestino)
{
    return QFileInfo(szOrigen).isDir() && MueveFichero(szOrigen, szDestino);
}

bool CreaCarpeta(QString const &szSenda, bool bCompleta)
{
    const std::shared_ptr<void> pMarca = QFileInfo(szSenda).isDir() ? nullptr : VCIntento::MarcaPorAhora();
    const bool bCreada = !QFileInfo(szSenda).isDir() && (bCompleta ? QDir().mkpath(szSenda) : QDir().mkdir(szSenda));
    if (bCreada)
        VCIntento::AlDeshacer(Absoluta(szSenda), [szNueva = Absoluta(szSenda)] { QDir().rmdir(szNueva); }, pMarca);
    return bCreada;
}

bool EliminaCarpeta(QString const &szSenda, bool bCompleta)
{
    const QString szEntera = Absoluta(szSenda);
    const bool bEliminada = QFileInfo(szSenda).isDir() && (bCompleta ? QDir().rmpath(szSenda) : QDir().rmdir(szSenda));
    if (bEliminada)
        VCIntento::AlDeshacer(szEntera, [szEntera] { QDir().mkpath(szEntera); });
    return bEliminada;
}

bool CambiaDirectorio(QString const &szSenda)
{
    const QString szAntes = QDir::currentPath();
    const bool bCambiado = QDir::setCurrent(szSenda);
    if (bCambiado) {
        VCIntento::AlDeshacer(QDir::currentPath(), [szAntes, szAhora = QDir::currentPath()] {
            if (QDir::currentPath() == szAhora)
                QDir::setCurrent(szAntes);
        });
    }
    return bCambiado;
}

// --- Settings ----------------------------------------------------------------------------------------------------------

void CambiaAjuste(QSettings &ajustes, QString const &szEntrada, std::optional<QVariant> const &valor)
{
    if (!valor) {                                         // removes each entry of a group separately, so that each can be restored
        ajustes.beginGroup(szEntrada);
        const QStringList aszDebajo = ajustes.allKeys();
        ajustes.endGroup();
        for (QString const &sz : aszDebajo)
            CambiaAjuste(ajustes, szEntrada + QLatin1Char('/') + sz, std::nullopt);
        if (!ajustes.contains(szEntrada))
            return;
    }
    const QVariant antes = ajustes.value(szEntrada);
    valor ? ajustes.setValue(szEntrada, *valor) : ajustes.remove(szEntrada);
    const QString szOrganizacion = ajustes.organizationName(), szAplicacion = ajustes.applicationName();
    VCIntento::AlDeshacer(QStringList {szOrganizacion, szAplicacion, szEntrada}.join(QLatin1Char('/')), [=, ahora = ajustes.value(szEntrada)] {
        QSettings otra(szOrganizacion, szAplicacion);
        if (otra.value(szEntrada) == ahora)               // else others have changed it since
            antes.isValid() ? otra.setValue(szEntrada, antes) : otra.remove(szEntrada);
    });
}

// --- Files that a run writes -------------------------------------------------------------------------------------------

static void EliminaVacio(QString const &szSenda)
{
    if (QFileInfo(szSenda).size() == 0)
        QFile::remove(szSenda);
}

// Keeps the content of the file before it is emptied. These bytes count for the thread's limit until the
// step is deleted, perhaps on another thread.
void VCFicheroDeRun::GuardaContenido()
{
    static thread_local const auto pCaben = std::make_shared<std::atomic<qint64>>(nMaximo);
    QFile fichero(fileName());
    const qint64 nBytes = fichero.size();
    if (!VCIntento::SeDeshace() || !QFileInfo(fichero).isFile() || nBytes > *pCaben || !fichero.open(ReadOnly))
        return;
    *pCaben -= nBytes;
    const std::shared_ptr<QByteArray> pAntes(new QByteArray(fichero.read(nBytes)),
                                             [nBytes, pSuyos = pCaben](QByteArray *p) { *pSuyos += nBytes; delete p; });
    VCIntento::AlDeshacer(fileName(), [pAbierto = QPointer<VCFicheroDeRun>(this), szSenda = Absoluta(fileName()), pAntes] {
        QFile vacio(szSenda);
        if (!vacio.open(ReadWrite | ExistingOnly) || vacio.size() > 0)          // others have written to it since
            return;
        vacio.write(*pAntes);
        if (pAbierto)
            pAbierto->m_bRepuesto = pAbierto->isOpen();
    });
}

bool VCFicheroDeRun::open(OpenMode eModo)
{
    const bool bNuevo = (eModo & (WriteOnly | Append | Truncate)) && !exists();
    if (eModo & Truncate || (eModo & (ReadWrite | Append)) == WriteOnly)
        GuardaContenido();
    const bool bAbierto = QFile::open(eModo);
    if (bAbierto && bNuevo) {
        VCIntento::AlDeshacer(fileName(), [pAbierto = QPointer<VCFicheroDeRun>(this), szSenda = Absoluta(fileName())] {
            if (pAbierto && pAbierto->isOpen())           // may still be written to: close() deletes it if empty
                pAbierto->m_szSobra = szSenda;
            else
                EliminaVacio(szSenda);
        });
    }
    return bAbierto;
}

void VCFicheroDeRun::close()
{
    QFile::close();
    m_bRepuesto = false;
    if (!m_szSobra.isEmpty())
        EliminaVacio(std::exchange(m_szSobra, QString()));
}

// Writes without a buffer: otherwise data would count as written even if the disk is full, and the size of the file
// wouldn't show what others have appended. A step cuts the file back to the size that it had before a series of writes. A
// new series begins when the last step was committed or undone, or after others have written.
qint64 VCFicheroDeRun::writeData(char const *pDatos, qint64 nBytes)
{
    if (std::exchange(m_bRepuesto, false)) {
        GuardaContenido();
        resize(0);
    }
    const OpenMode eModo = openMode();
    const qint64 nDesde = size();
    qint64 nEscritos = 0;
    setOpenMode(eModo | Unbuffered);
    for (qint64 n = 0; nEscritos < nBytes && (n = QFile::writeData(pDatos + nEscritos, nBytes - nEscritos)) > 0;)
        nEscritos += n;
    setOpenMode(eModo);
    if (nEscritos == 0)
        return nBytes > 0 ? -1 : 0;
    std::shared_ptr<qint64> pHasta = m_pHasta.lock();
    if (!pHasta || *pHasta != nDesde) {
        m_pHasta = pHasta = std::make_shared<qint64>();
        VCIntento::AlDeshacer(fileName(), [pAbierto = QPointer<QFile>(this), szSenda = Absoluta(fileName()), nDesde, pHasta] {
            QFile cerrado(szSenda);
            QFile &fichero = pAbierto && pAbierto->isOpen() ? *pAbierto : cerrado;
            if (fichero.size() == *pHasta)
                fichero.resize(nDesde);
        });
    }
    *pHasta = size();
    return nEscritos < nBytes ? -1 : nEscritos;
}
