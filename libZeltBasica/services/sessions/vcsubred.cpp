/*
 * Copies a subnet and reads and writes its binary form, a version byte of 0 followed by the four
 * fields in a fixed order.
 */
#include "vcsubred.h"
#include <QDataStream>

VCSubred::VCSubred(VCSubred const &otra)
    : VCObjeto(otra)
{
    *this = otra;
}

VCSubred &VCSubred::operator=(VCSubred const &otra)
{
    m_nID = otra.m_nID;
    m_szNombre = otra.m_szNombre;
    m_direccion = otra.m_direccion;
    m_mascara = otra.m_mascara;
    return *this;
}

bool VCSubred::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    flujo >> nVersion;
    // Another version is refused before any field changes.
    if (nVersion != 0)
        return false;
    flujo >> m_nID >> m_szNombre >> m_direccion >> m_mascara;
    return true;
}

void VCSubred::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(0) << m_nID << m_szNombre << m_direccion << m_mascara;
}
