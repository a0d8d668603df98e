/*
 * Reads size, attributes and times from a QFileInfo and streams them in a fixed order, using the
 * same attribute bits as VCDosFileInfo.
 */
#include "vcdosfileinfomini.h"
#include "boxes/files/vcdosfileinfo.h"
#include "flujo.h"
#include <QFileInfo>

void VCDosFileInfoMini::SetFileInfo(QFileInfo const &info)
{
    m_nSize = info.size();
    m_nAtributos = GetAtributosDos(info);
    m_dtCreado = info.birthTime();
    m_dtModificado = info.lastModified();
    m_dtLeido = info.lastRead();
}

bool VCDosFileInfoMini::LoadBinary(QDataStream &flujo)
{
    // The stream has no name in it, so this format can't be exchanged with that of VCDosFileInfo.
    flujo >> m_nSize >> m_nAtributos;
    for (QDateTime *pTiempo : {&m_dtCreado, &m_dtModificado, &m_dtLeido})
        LeeTiempo(flujo, *pTiempo);
    return true;
}

void VCDosFileInfoMini::SaveBinary(QDataStream &flujo) const
{
    flujo << m_nSize << m_nAtributos << m_dtCreado << m_dtModificado << m_dtLeido;
}
