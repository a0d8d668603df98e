#include "huellas.h"
#include "model/vcgestormensajes.h"
#include "vcintento.h"
#include <QCoreApplication>
#include <QDir>
#include <QSettings>
#include <QStorageInfo>

// The current folder may be another by then.
static QString Absoluta(QString const &szSenda)
{
    return QFileInfo(szSenda).absoluteFilePath();
}

// --- Files -------------------------------------------------------------------------------------------------------------

// From one disk to another QFile::rename() removes the source before the last bytes of its copy are written.
static bool Mueve(QString const &szOrigen, QString const &szDestino)
{
    if (QFileInfo(szOrigen).isDir() || QStorageInfo(szOrigen) == QStorageInfo(QFileInfo(szDestino).absolutePath()))
        return QFile::rename(szOrigen, szDestino);
    if (!QFile::copy(szOrigen, szDestino))
        return false;
    if (QFile::remove(szOrigen))
        return true;
    QFile::remove(szDestino);
    return false;
}

void AnotaMovido(QString const &szOrigen, QString const &szDestino)
{
    VCIntento::AlDeshacer([szAntes = Absoluta(szOrigen), szAhora = Absoluta(szDestino)] {
        if (QFileInfo::exists(szAhora) && (QFileInfo::exists(szAntes) || !Mueve(szAhora, szAntes)))
            SendMensajeError(QCoreApplication::translate("VCProcesador", "%1 no ha podido volver a su lugar: está en %2").arg(szAntes, szAhora),
                             VCGestorMensajes::Aviso);
    });
}

bool MueveFichero(QString const &szOrigen, QString const &szDestino)
{
    const bool bMovido = Mueve(szOrigen, szDestino);
    if (bMovido)
        AnotaMovido(szOrigen, szDestino);
    return bMovido;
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
    const bool bCopiado = fichero.copy(szDestino);
    if (bCopiado) {
        VCIntento::AlRepetir([szOrigen = Absoluta(fichero.fileName()), szCopia = Absoluta(szDestino)] {
            if (SonIguales(szOrigen, szCopia))            // else somebody has worked with it
                QFile::remove(szCopia);
        });
    }
    return bCopiado;
}

bool EliminaFichero(QFile &fichero)
{
    const QString szSenda = fichero.fileName();
    const auto elimina = [&fichero] { return fichero.remove(); };
    return QFileInfo::exists(szSenda) || QFileInfo(szSenda).isSymLink()
        ? VCIntento::NoSeDeshace(QCoreApplication::translate("VCProcesador", "Fichero eliminado: %1").arg(szSenda), elimina) : elimina();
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
    const bool bCreada = !QFileInfo(szSenda).isDir() && (bCompleta ? QDir().mkpath(szSenda) : QDir().mkdir(szSenda));
    if (bCreada)
        VCIntento::AlRepetir([szNueva = Absoluta(szSenda)] { QDir().rmdir(szNueva); });
    return bCreada;
}

bool EliminaCarpeta(QString const &szSenda, bool bCompleta)
{
    const QString szEntera = Absoluta(szSenda);
    const bool bEliminada = QFileInfo(szSenda).isDir() && (bCompleta ? QDir().rmpath(szSenda) : QDir().rmdir(szSenda));
    if (bEliminada)
        VCIntento::AlDeshacer([szEntera] { QDir().mkpath(szEntera); });
    return bEliminada;
}

bool CambiaDirectorio(QString const &szSenda)
{
    const QString szAntes = QDir::currentPath();
    const bool bCambiado = QDir::setCurrent(szSenda);
    if (bCambiado) {
        VCIntento::AlRepetir([szAntes, szAhora = QDir::currentPath()] {
            if (QDir::currentPath() == szAhora)
                QDir::setCurrent(szAntes);
        });
    }
    return bCambiado;
}

// --- Settings ----------------------------------------------------------------------------------------------------------

void CambiaAjuste(QSettings &ajustes, QString const &szEntrada, std::optional<QVariant> const &valor)
{
    const QVariant antes = ajustes.value(szEntrada);
    valor ? ajustes.setValue(szEntrada, *valor) : ajustes.remove(szEntrada);
    VCIntento::AlRepetir([szOrganizacion = ajustes.organizationName(), szAplicacion = ajustes.applicationName(), szEntrada, antes, ahora = ajustes.value(szEntrada)] {
        QSettings otra(szOrganizacion, szAplicacion);
        if (otra.value(szEntrada) == ahora)               // else somebody else has changed it, too
            antes.isValid() ? otra.setValue(szEntrada, antes) : otra.remove(szEntrada);
    });
}

// --- Files that grow ---------------------------------------------------------------------------------------------------

bool VCFicheroDeRun::open(OpenMode eModo)
{
    m_bNuevo = eModo.testFlag(WriteOnly) && !exists();
    m_nMarca = VCIntento::GetMarca();
    const bool bAbierto = QFile::open(eModo);
    m_nAntes = eModo.testFlag(WriteOnly) ? size() : -1;   // what it has truncated is gone
    return bAbierto;
}

// What was there at the last commit belongs to it.
qint64 VCFicheroDeRun::writeData(char const *pDatos, qint64 nBytes)
{
    if (m_nAntes >= 0 && m_nMarca != VCIntento::GetMarca()) {
        m_nAntes = size();
        m_bNuevo = false;
        m_nMarca = VCIntento::GetMarca();
    }
    return QFile::writeData(pDatos, nBytes);
}

void VCFicheroDeRun::close()
{
    const bool bAbierto = isOpen();
    QFile::close();
    const qint64 nDespues = QFileInfo(fileName()).size();
    const bool bHaCrecido = m_bNuevo || (m_nAntes >= 0 && nDespues > m_nAntes);
    if (!bAbierto || !bHaCrecido || m_nMarca != VCIntento::GetMarca())
        return;
    VCIntento::AlRepetir([szSenda = Absoluta(fileName()), nAntes = m_nAntes, nDespues, bNuevo = m_bNuevo] {
        if (QFileInfo(szSenda).size() == nDespues)
            bNuevo ? QFile::remove(szSenda) : QFile::resize(szSenda, nAntes);
    });
}
