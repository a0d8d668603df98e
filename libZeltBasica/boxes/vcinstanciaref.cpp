/*
 * Copies the four values of an instance reference and streams them behind a version byte, in the
 * same order for loading and saving.
 */
#include "vcinstanciaref.h"
#include <QDataStream>

VCInstanciaRef &VCInstanciaRef::operator=(VCInstanciaRef const &otra)
{
    m_nPeque = otra.m_nPeque;
    m_nNumero = otra.m_nNumero;
    m_szTexto1 = otra.m_szTexto1;
    m_szTexto2 = otra.m_szTexto2;
    return *this;
}

bool VCInstanciaRef::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    flujo >> nVersion;
    // Another version leaves all four fields as they were.
    if (nVersion != 0)
        return false;
    flujo >> m_nPeque >> m_nNumero >> m_szTexto1 >> m_szTexto2;
    return true;
}

void VCInstanciaRef::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(0) << m_nPeque << m_nNumero << m_szTexto1 << m_szTexto2;
}
