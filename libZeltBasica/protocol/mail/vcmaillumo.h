#pragma once
#include "model/vcobjeto.h"
#include <QString>

// One end of an internal message: a user of a server.
class VCMailLumo : public VCObjeto
{
public:
    VCMailLumo() = default;
    VCMailLumo(VCMailLumo const &otro);
    VCMailLumo &operator=(VCMailLumo const &otro);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    bool operator==(VCMailLumo const &otro) const { return m_szUsuario == otro.m_szUsuario && m_szServidor == otro.m_szServidor; }
    bool operator!=(VCMailLumo const &otro) const { return !(*this == otro); }
    bool operator<(VCMailLumo const &otro) const
    {
        return m_szUsuario != otro.m_szUsuario ? m_szUsuario < otro.m_szUsuario : m_szServidor < otro.m_szServidor;
    }
    bool operator>(VCMailLumo const &otro) const { return otro < *this; }
    bool operator<=(VCMailLumo const &otro) const { return !(otro < *this); }
    bool operator>=(VCMailLumo const &otro) const { return !(*this < otro); }

    QString m_szUsuario;
    QString m_szServidor;                    // its address, as the remote calls take it
};

QDataStream &operator>>(QDataStream &flujo, VCMailLumo &lumo);
QDataStream &operator<<(QDataStream &flujo, VCMailLumo const &lumo);
