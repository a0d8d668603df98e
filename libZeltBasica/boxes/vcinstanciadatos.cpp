/*
 * Copies and streams an instance of a data box. The base class part goes first, then a version
 * byte and one text, in the same order for loading and saving.
 */
#include "vcinstanciadatos.h"
#include "boxes/vcmapcajadatos.h"
#include <QDataStream>

VCInstanciaDatos::VCInstanciaDatos(VCMapCajaDatos *pCaja)
    : VCInstancia(pCaja)
{
}

VCInstanciaDatos &VCInstanciaDatos::operator=(VCInstanciaDatos const &otra)
{
    VCInstancia::operator=(otra);
    m_szTexto = otra.m_szTexto;
    return *this;
}

bool VCInstanciaDatos::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    if (!VCInstancia::LoadBinary(flujo))
        return false;
    flujo >> nVersion;
    // Another version ends loading here, so m_szTexto keeps its former value.
    if (nVersion != 0)
        return false;
    flujo >> m_szTexto;
    return true;
}

void VCInstanciaDatos::SaveBinary(QDataStream &flujo) const
{
    VCInstancia::SaveBinary(flujo);
    flujo << qint8(0) << m_szTexto;
}
