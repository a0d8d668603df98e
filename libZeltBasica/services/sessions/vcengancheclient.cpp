#include "vcengancheclient.h"
#include <QDataStream>

VCEngancheClient::VCEngancheClient(VCEngancheClient const &otro)
    : VCObjeto(otro)
{
    *this = otro;
}

VCEngancheClient &VCEngancheClient::operator=(VCEngancheClient const &otro)
{
    m_szServidor = otro.m_szServidor;
    m_szUsuario = otro.m_szUsuario;
    m_szClave = otro.m_szClave;
    m_szPassword = otro.m_szPassword;
    m_bConectado = otro.m_bConectado;
    return *this;
}

bool VCEngancheClient::LoadBinary(QDataStream &flujo)
{
    flujo >> m_szServidor >> m_szUsuario >> m_szClave;
    return true;
}

void VCEngancheClient::SaveBinary(QDataStream &flujo) const
{
    flujo << m_szServidor << m_szUsuario << m_szClave;
}
