/*
 * Stores and restores a response; the fields follow a version byte, and both methods must keep the
 * same order.
 */
#include "vchttpresponse.h"
#include <QDataStream>

bool VCHttpResponse::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    flujo >> nVersion;
    if (nVersion != 0)
        return false;
    flujo >> m_baBody >> m_szContentType >> m_headers >> m_nStatus;
    return true;
}

void VCHttpResponse::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(0) << m_baBody << m_szContentType << m_headers << m_nStatus;
}
