/*
 * Describes one entry of a directory listing, taken from a QFileInfo or from a stream. The entry
 * stores only its name, so each path is built from the listing's directory when asked for. The
 * name parts are then cut from that path by QFileInfo.
 */
#include "vcdosfileinfo.h"
#include "boxes/files/vcdosdir.h"
#include "flujo.h"
#include <QFileInfo>

// Joins the bits of all properties that hold. A plain file that can be read and written, with
// caching off, gives 4 + 64 + 128 = 196.
quint32 GetAtributosDos(QFileInfo const &info)
{
    const auto bit = [](bool bSet, EAtributoDos eAtributo) { return bSet ? quint32(eAtributo) : 0u; };
    return bit(info.isDir(), eDosDirectorio) | bit(info.isRoot(), eDosRaiz) | bit(info.isFile(), eDosFichero)
        | bit(info.isExecutable(), eDosEjecutable) | bit(info.isSymLink(), eDosEnlace) | bit(info.isHidden(), eDosOculto)
        | bit(info.isReadable(), eDosLegible) | bit(info.isWritable(), eDosEscribible)
        | bit(info.caching(), eDosEnCache);
}

VCDosFileInfo::VCDosFileInfo(VCDosDir *pPadre, QFileInfo const &info)
    : m_pPadre(pPadre)
{
    SetFileInfo(info);
}

VCDosFileInfo::~VCDosFileInfo()
{
    // Takes the entry out of the list, unless the listing is being cleared and deletes it itself.
    m_pPadre->QuitarSinBorrarFileInfo(this);
}

void VCDosFileInfo::SetFileInfo(QFileInfo const &info)
{
    m_szNombre = info.fileName();
    m_nSize = info.size();
    m_nAtributos = GetAtributosDos(info);
    m_dtCreado = info.birthTime();
    m_dtModificado = info.lastModified();
    m_dtLeido = info.lastRead();
}

QString VCDosFileInfo::GetAbsolutePath() const
{
    QString szSenda = m_pPadre->m_szPath;
    // A root such as "/" already ends with the separator. With an empty directory path the result
    // is just the name.
    if (!szSenda.isEmpty() && !szSenda.endsWith(QLatin1Char('/')))
        szSenda += QLatin1Char('/');
    return szSenda + m_szNombre;
}

QString VCDosFileInfo::GetBaseName() const
{
    // These four methods only split text and don't need the file to exist here. For "a.tar.gz"
    // they give "a", "a.tar", "gz" and "tar.gz", in the order of their definitions.
    return QFileInfo(GetAbsolutePath()).baseName();
}

QString VCDosFileInfo::GetCompleteBaseName() const
{
    return QFileInfo(GetAbsolutePath()).completeBaseName();
}

QString VCDosFileInfo::GetSuffix() const
{
    return QFileInfo(GetAbsolutePath()).suffix();
}

QString VCDosFileInfo::GetCompleteSuffix() const
{
    return QFileInfo(GetAbsolutePath()).completeSuffix();
}

void VCDosFileInfo::GetMimeSourceIcos(QString &szSenda) const
{
    // Directories are tested first, since they can have the executable bit too.
    szSenda = QLatin1String(m_nAtributos & eDosDirectorio ? ":/Resources/tg_carpeta.png"
                                : m_nAtributos & eDosEjecutable ? ":/Resources/mo_proceso.png" : ":/Resources/mto_texto.png");
}

bool VCDosFileInfo::LoadBinary(QDataStream &flujo)
{
    flujo >> m_szNombre >> m_nSize >> m_nAtributos;
    // The order must be the one in which SaveBinary writes the times.
    for (QDateTime *pTiempo : {&m_dtCreado, &m_dtModificado, &m_dtLeido})
        LeeTiempo(flujo, *pTiempo);
    return true;
}

void VCDosFileInfo::SaveBinary(QDataStream &flujo) const
{
    flujo << m_szNombre << m_nSize << m_nAtributos << m_dtCreado << m_dtModificado << m_dtLeido;
}
