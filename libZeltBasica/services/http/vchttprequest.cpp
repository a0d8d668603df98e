/*
 * Stores and restores a request as a version byte followed by its fields, whose order must be the
 * same in both methods.
 */
#include "vchttprequest.h"
#include <QDataStream>

void VCHttpRequest::SetUri(QString const &szUri)
{
    m_szUri = szUri;
    m_aszUri = szUri.split(QLatin1Char('/'));
}

bool VCHttpRequest::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    flujo >> nVersion;
    if (nVersion != 0)
        return false;
    QString szUri;
    flujo >> m_headers >> m_GET >> m_POST >> m_szUnparsedUri >> szUri >> m_szPathInfo >> m_szMethod >> m_baBody;
    // Goes through SetUri so that m_aszUri, which isn't stored, is rebuilt.
    SetUri(szUri);
    return true;
}

void VCHttpRequest::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(0) << m_headers << m_GET << m_POST << m_szUnparsedUri << m_szUri << m_szPathInfo << m_szMethod << m_baBody;
}
