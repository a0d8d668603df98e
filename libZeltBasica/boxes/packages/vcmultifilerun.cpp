/*
 * Reads and writes an archive without a central directory: each entry is a header, its path in
 * Latin-1 and its data, directly followed by the next entry. LoadDir() hops from header to header
 * to fill m_root, Agrega() appends an entry and records it there, and Extrae() goes straight to
 * the position stored in an item. Each of these opens the file and closes it again on return. They
 * share the buffers m_claros and m_comprimidos, so one object can do only one operation at a time.
 */
#include "vcmultifilerun.h"
#include "latin1.h"
#include <QBuffer>
#include <QDataStream>
#include <QDir>
#include <QProgressBar>
#include <QScopeGuard>
#include <QtEndian>

static constexpr qint64 nTrozoArchivo = 16 << 20;        // bytes of a file in one compressed chunk
static constexpr qint64 nTrozoArchivoMaximo = 512 << 20; // limit for a chunk, and for extracting into memory
static constexpr qint64 nBloqueArchivo = 1 << 20;        // bytes that are read at a time if uncompressed
static constexpr qint64 nMinimoComprimible = 16;
static constexpr int nMaximoNiveles = 100;               // maximum folder depth

// The fixed part of an entry. It takes 2 + 2 + 8 + 8 + 4 = 24 bytes in the file, and Tam must
// follow any change to Escribe() and Lee(), because Agrega() uses it to compute where the data
// begins.
struct VCMultiFileRun::Cabecera
{
    static constexpr int Tam = 24;
    static constexpr quint32 SinFecha = 0xFFFFFFFF;

    bool Escribe(QIODevice &archivo) const
    {
        // The time is stored as unsigned 32-bit seconds. Missing times, those before 1970 and
        // those too large for the field are written as SinFecha, which Lee() turns back into an
        // invalid time.
        const qint64 nSegundos = dtModificado.isValid() ? dtModificado.toSecsSinceEpoch() : -1;
        QDataStream flujo(&archivo);
        flujo << nLargoPath << nEstilos << nSizePack << nSize << (nSegundos < 0 || nSegundos > SinFecha ? SinFecha : quint32(nSegundos));
        return flujo.status() == QDataStream::Ok;
    }
    bool Lee(QIODevice &archivo)
    {
        quint32 nSegundos = 0;
        QDataStream flujo(&archivo);
        flujo >> nLargoPath >> nEstilos >> nSizePack >> nSize >> nSegundos;
        dtModificado = nSegundos == SinFecha ? QDateTime() : QDateTime::fromSecsSinceEpoch(nSegundos);
        // Negative lengths are refused because LoadDir() uses them to read and to move forward.
        return flujo.status() == QDataStream::Ok && nLargoPath >= 0 && nSizePack >= 0 && nSize >= 0;
    }

    // The first three fields are filled by position in the AgregarFile() methods, so their order
    // matters. It is independent of the order in the file.
    quint16 nEstilos = 0;
    qint64 nSize = 0;
    QDateTime dtModificado;
    qint16 nLargoPath = 0;
    qint64 nSizePack = 0;
};

VCMultiFileRun::VCMultiFileRun(QString const &szPath) : m_fichero(szPath)
{
    m_root.m_szNombre = szPath;
    m_root.m_nEstilos = VCMultiFileDirItem::Carpeta;
}

bool VCMultiFileRun::EsCopiaSeguridad() const
{
    return m_fichero.fileName().endsWith(QLatin1String(".kcs"), Qt::CaseInsensitive);
}

// False also if the file didn't exist.
bool VCMultiFileRun::LimpiarFileDisco()
{
    return m_fichero.exists() && m_fichero.remove();
}

// Adds to what m_root already contains. If a later header is damaged, the result is false but the
// entries read before it remain.
bool VCMultiFileRun::LoadDir()
{
    if (!m_fichero.open(QIODevice::ReadOnly))
        return false;
    const auto cierra = qScopeGuard([this] { m_fichero.close(); });
    const qint64 nFin = m_fichero.size();
    for (qint64 nPosicion = 0; nPosicion < nFin;) {
        Cabecera cabecera;
        if (!m_fichero.seek(nPosicion) || !cabecera.Lee(m_fichero))
            return false;
        const QByteArray baPath = m_fichero.read(cabecera.nLargoPath);
        // A short read means that the file ends inside the path.
        if (baPath.size() != cabecera.nLargoPath || baPath.count('/') > nMaximoNiveles)
            return false;
        m_root.NewItemFile(QString::fromLatin1(baPath.constData(), baPath.size()), cabecera.nEstilos, m_fichero.pos(),
                           cabecera.nSizePack, cabecera.nSize, cabecera.dtModificado);
        // Limiting the size to the file's length avoids an overflow with a huge value and still
        // ends the loop. An entry whose data is cut off is therefore listed, and Extrae() reports
        // it.
        nPosicion = m_fichero.pos() + qMin(cabecera.nSizePack, nFin);
    }
    return true;
}

// --- Adding --------------------------------------------------------------------------------------------------------------

static bool LeeEspacio(QIODevice &origen, qint64 nBytes, VCEspacio &espacio)
{
    // Succeeds only if all requested bytes arrive. Zero bytes succeed without touching the source.
    espacio.nUsados = size_t(nBytes);
    return nBytes == 0 || origen.read(espacio.Asegura(size_t(nBytes)), nBytes) == nBytes;
}

static bool EscribeEspacio(QIODevice &destino, VCEspacio const &espacio)
{
    return espacio.nUsados == 0 || destino.write(espacio.pDatos.get(), qint64(espacio.nUsados)) == qint64(espacio.nUsados);
}

// Copies in blocks to limit memory: 2.5 MB take blocks of 1, 1 and 0.5 MB. Fails if the source
// ends early.
bool VCMultiFileRun::Copia(QIODevice &origen, qint64 nBytes)
{
    for (; nBytes > 0; nBytes -= nBloqueArchivo) {
        if (!LeeEspacio(origen, qMin(nBytes, nBloqueArchivo), m_claros) || !EscribeEspacio(m_fichero, m_claros))
            return false;
    }
    return true;
}

bool VCMultiFileRun::Comprime(QIODevice &origen, qint64 nBytes, int nNivel, qint64 nTrozo)
{
    // Negative levels become 6 and those above 9 become 9. Level 0 doesn't get here, as Agrega()
    // then calls Copia().
    VCCompresor compresor(nNivel < 0 ? 6 : qMin(nNivel, 9));
    // Runs at least once, so even empty data gets one chunk. With chunks of 16 MB, 40 MB are split
    // into 16, 16 and 8.
    do {
        if (!LeeEspacio(origen, qMin(nBytes, nTrozo), m_claros))
            return false;
        compresor.Comprime(m_claros, m_comprimidos);
        // Each chunk is preceded by its compressed length, 4 bytes with the highest first, which
        // Extrae() needs to find the end of the chunk.
        const quint32 nLargo = qToBigEndian(quint32(m_comprimidos.nUsados));
        if (m_fichero.write(reinterpret_cast<char const *>(&nLargo), 4) != 4 || !EscribeEspacio(m_fichero, m_comprimidos))
            return false;
    } while ((nBytes -= nTrozo) > 0);
    return true;
}

// Writes the header twice: the compressed size is known only at the end.
bool VCMultiFileRun::Agrega(QIODevice &origen, QString const &szPath, Cabecera cabecera, int nNivel, qint64 nTrozo)
{
    const QByteArray baPath = szPath.toLatin1();
    // The length field is a qint16, hence the limit. Characters outside Latin-1 are refused, since
    // toLatin1() would replace them and the entry couldn't be found by its name. The open mode
    // keeps existing content.
    if (baPath.size() > SHRT_MAX || !CabeEnLatin1(szPath) || !m_fichero.open(QIODevice::ReadWrite | QIODevice::Unbuffered))
        return false;
    const auto cierra = qScopeGuard([this] { m_fichero.close(); });
    // In an archive of 1000 bytes, the path "dat/x.dat" with 9 characters puts the data at 1000 +
    // 24 + 9 = 1033.
    const qint64 nInicio = m_fichero.size(), nDatos = nInicio + Cabecera::Tam + baPath.size();
    cabecera.nLargoPath = qint16(baPath.size());
    cabecera.nEstilos |= nNivel != 0 ? VCMultiFileDirItem::Comprimido : 0;
    const bool bDatos = m_fichero.seek(nInicio) && cabecera.Escribe(m_fichero) && m_fichero.write(baPath) == baPath.size()
        && (nNivel != 0 ? Comprime(origen, cabecera.nSize, nNivel, nTrozo) : Copia(origen, cabecera.nSize));
    cabecera.nSizePack = m_fichero.pos() - nDatos;
    if (!bDatos || !m_fichero.seek(nInicio) || !cabecera.Escribe(m_fichero)) {
        // Cuts off the unfinished entry, because LoadDir() would otherwise stumble over it and
        // over whatever is appended later.
        m_fichero.resize(nInicio);
        return false;
    }
    // Recorded only now that the entry is complete, so that m_root doesn't list one that was cut
    // off.
    m_root.NewItemFile(szPath, cabecera.nEstilos, nDatos, cabecera.nSizePack, cabecera.nSize, cabecera.dtModificado);
    return true;
}

bool VCMultiFileRun::AgregarFile(QString const &szPathDisco, QString const &szPath, int nNivel)
{
    QFile origen(szPathDisco);
    return origen.open(QIODevice::ReadOnly) && AgregarFile(origen, szPath, nNivel);
}

// The source must already be open for reading. It is added from its current position on, as
// bytesAvailable() doesn't count what was read before.
bool VCMultiFileRun::AgregarFile(QFile &origen, QString const &szPath, int nNivel)
{
    const QFileInfo info(origen);
    const Cabecera cabecera {VCMultiFileDirItem::GetEstilosFromFileInfo(info), origen.bytesAvailable(), info.lastModified()};
    return Agrega(origen, szPath, cabecera, cabecera.nSize < nMinimoComprimible ? 0 : nNivel, nTrozoArchivo);
}

bool VCMultiFileRun::AgregarFile(QByteArray const &datos, QString const &szPath, int nNivel)
{
    QBuffer origen;
    origen.setData(datos);
    origen.open(QIODevice::ReadOnly);
    // The data is in memory anyway, so it is compressed in chunks as large as Extrae() accepts.
    // The minimum size for compression isn't applied here.
    return Agrega(origen, szPath, {0, datos.size(), QDateTime::currentDateTime()}, nNivel, nTrozoArchivoMaximo);
}

void VCMultiFileRun::AgregarDir(QString const &szCarpeta, QString const &szPrefijo, int nNivel)
{
    // Links are left out, so a link to a parent folder can't cause endless recursion. Folders come
    // after files and have no entry of their own, hence empty ones leave no trace.
    const QDir::Filters filtros = QDir::Files | QDir::Dirs | QDir::NoSymLinks | QDir::NoDotAndDotDot;
    for (QFileInfo const &info : QDir(szCarpeta).entryInfoList(filtros, QDir::Name | QDir::DirsLast)) {
        const QString szPath = szPrefijo + QLatin1Char('/') + info.fileName();
        if (info.isDir())
            AgregarDir(info.absoluteFilePath(), szPath, nNivel);
        else
            AgregarFile(info.absoluteFilePath(), szPath, nNivel);
    }
}

// --- Extracting ----------------------------------------------------------------------------------------------------------

bool VCMultiFileRun::Extrae(VCMultiFileDirItem const &item, QIODevice &destino, qint64 nMaximo, QProgressBar *pBarra)
{
    if (!m_fichero.open(QIODevice::ReadOnly))
        return false;
    const auto cierra = qScopeGuard([this] { m_fichero.close(); });
    if (!m_fichero.seek(item.m_nPosicion))
        return false;
    const bool bComprimido = item.m_nEstilos & VCMultiFileDirItem::Comprimido;
    const qint64 nFin = item.m_nPosicion + qMin(item.m_nSizePack, m_fichero.bytesAvailable());
    // False if the archive ends before the data does. What is there is still extracted, but the
    // result will be false.
    bool bEntero = nFin - item.m_nPosicion == item.m_nSizePack;
    VCExpansor expansor;
    // Uncompressed data is read directly into m_claros, where expanded data ends up too, so both
    // are written by the same code below.
    VCEspacio &leidos = bComprimido ? m_comprimidos : m_claros;
    while (m_fichero.pos() < nFin) {
        qint64 nLargo = qMin(nFin - m_fichero.pos(), nBloqueArchivo);
        // If the length itself can't be read, nFin serves as a value that is certainly larger than
        // the rest, and the next check fails.
        if (bComprimido)
            nLargo = LeeEspacio(m_fichero, 4, leidos) ? qFromBigEndian<quint32>(leidos.pDatos.get()) : nFin;
        // The length is compared with the remaining data before reading, so that a damaged one
        // doesn't reserve a huge buffer.
        if (nLargo > nFin - m_fichero.pos() || !LeeEspacio(m_fichero, nLargo, leidos))
            return false;
        // A chunk that can't be expanded is skipped and the following ones are still extracted,
        // with false as the final result. By contrast, exceeding nMaximo or failing to write ends
        // the extraction at once, before or during the output of that chunk.
        if (bComprimido && !expansor.Expande(leidos, m_claros, nTrozoArchivoMaximo))
            bEntero = false;
        else if ((nMaximo -= qint64(m_claros.nUsados)) < 0 || !EscribeEspacio(destino, m_claros))
            return false;
        if (pBarra)
            pBarra->setValue(int((nFin - m_fichero.pos()) * 100 / item.m_nSizePack));
    }
    // Doesn't compare with m_nSize: the file may have changed while it was added.
    return bEntero;
}

bool VCMultiFileRun::ExtractFile(VCMultiFileDirItem const *pItem, QString const &szPathDisco, QProgressBar *pBarra)
{
    QFile destino(szPathDisco);
    // Replaces an existing file and sets no limit on the total size. After a failure, the part
    // already written remains.
    return destino.open(QIODevice::WriteOnly | QIODevice::Unbuffered) && Extrae(*pItem, destino, INT64_MAX, pBarra);
}

bool VCMultiFileRun::ExtractFile(VCMultiFileDirItem const *pItem, QByteArray &datos, QProgressBar *pBarra)
{
    QBuffer destino(&datos);
    // Extracted bytes go after those that datos already holds. The limit applies only to the new
    // ones.
    return destino.open(QIODevice::Append) && Extrae(*pItem, destino, nTrozoArchivoMaximo, pBarra);
}

bool VCMultiFileRun::ExtractFile(QString const &szPath, QString const &szPathDisco)
{
    // Searches m_root, so LoadDir() must have run first unless the entry was added through this
    // object.
    VCMultiFileDirItem const *pItem = m_root.GetItemFromPath(szPath);
    return pItem && ExtractFile(pItem, szPathDisco, nullptr);
}

bool VCMultiFileRun::ExtractFile(QString const &szPath, QByteArray &datos)
{
    VCMultiFileDirItem const *pItem = m_root.GetItemFromPath(szPath);
    return pItem && ExtractFile(pItem, datos, nullptr);
}
