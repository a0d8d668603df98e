/*
 * Copies an address and streams it as two strings, user before server, an order that both
 * directions must share.
 */
#include "vcmaillumo.h"
#include <QDataStream>

VCMailLumo::VCMailLumo(VCMailLumo const &otro)
    : VCObjeto(otro), m_szUsuario(otro.m_szUsuario), m_szServidor(otro.m_szServidor)
{
}

// Copies the two strings and leaves the base class part as it is, unlike the copy constructor,
// which passes otro to VCObjeto.
VCMailLumo &VCMailLumo::operator=(VCMailLumo const &otro)
{
    m_szUsuario = otro.m_szUsuario;
    m_szServidor = otro.m_szServidor;
    return *this;
}

bool VCMailLumo::LoadBinary(QDataStream &flujo)
{
    flujo >> m_szUsuario >> m_szServidor;
    return true;
}

void VCMailLumo::SaveBinary(QDataStream &flujo) const
{
    flujo << m_szUsuario << m_szServidor;
}

QDataStream &operator>>(QDataStream &flujo, VCMailLumo &lumo)
{
    lumo.LoadBinary(flujo);
    return flujo;
}

QDataStream &operator<<(QDataStream &flujo, VCMailLumo const &lumo)
{
    lumo.SaveBinary(flujo);
    return flujo;
}
