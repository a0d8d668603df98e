/*
 * Keeps a directory listing as a list of entries that it owns, filled from the disk or from a
 * stream.
 */
#include "vcdosdir.h"
#include "boxes/files/vcdosfileinfo.h"
#include <QDataStream>
#include <QDir>
#include <QScopedValueRollback>

VCDosDir::~VCDosDir()
{
    clear();
}

void VCDosDir::clear()
{
    // Each entry's destructor calls QuitarSinBorrarFileInfo. The flag makes that call do nothing
    // here; otherwise the list would change while qDeleteAll walks through it.
    const QScopedValueRollback<bool> limpiando(m_bLimpiando, true);
    m_szPath.clear();
    qDeleteAll(m_aFicheros);
    m_aFicheros.clear();
}

void VCDosDir::SetDir(QDir const &dir)
{
    clear();
    m_szPath = dir.absolutePath();
    const QFileInfoList infos = dir.entryInfoList();
    for (QFileInfo const &info : infos)
        m_aFicheros.append(new VCDosFileInfo(this, info));
}

VCDosFileInfo *VCDosDir::NewFileInfo()
{
    m_aFicheros.append(new VCDosFileInfo(this));
    return m_aFicheros.last();
}

void VCDosDir::QuitarSinBorrarFileInfo(VCDosFileInfo *pInfo)
{
    if (!m_bLimpiando)
        m_aFicheros.removeAll(pInfo);
}

bool VCDosDir::LoadBinary(QDataStream &flujo)
{
    qint64 nFicheros = 0;
    flujo >> m_szPath >> nFicheros;
    // The status check ends the loop when the stream runs out, whatever count was read.
    for (qint64 i = 0; i < nFicheros && flujo.status() == QDataStream::Ok; i++)
        NewFileInfo()->LoadBinary(flujo);
    return true;
}

void VCDosDir::SaveBinary(QDataStream &flujo) const
{
    // The count is written as qint64 because LoadBinary reads that type.
    flujo << m_szPath << qint64(m_aFicheros.size());
    for (VCDosFileInfo const *pInfo : m_aFicheros)
        pInfo->SaveBinary(flujo);
}
