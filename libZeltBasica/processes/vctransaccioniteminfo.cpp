/*
 * Streams one operation as type, object and value, in the same order both ways. The operators wrap
 * the two methods for use with <<  and >>.
 */
#include "vctransaccioniteminfo.h"
#include <QDataStream>

bool VCTransaccionItemInfo::LoadBinary(QDataStream &flujo)
{
    flujo >> m_nTipo >> m_nObjeto >> m_nValor;
    return flujo.status() == QDataStream::Ok;
}

void VCTransaccionItemInfo::SaveBinary(QDataStream &flujo) const
{
    flujo << m_nTipo << m_nObjeto << m_nValor;
}

QDataStream &operator<<(QDataStream &flujo, VCTransaccionItemInfo const &info)
{
    info.SaveBinary(flujo);
    return flujo;
}

QDataStream &operator>>(QDataStream &flujo, VCTransaccionItemInfo &info)
{
    // The result isn't passed on here: callers of >> find a failure in the stream's status.
    info.LoadBinary(flujo);
    return flujo;
}
