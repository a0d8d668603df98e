/*
 * Identifies a user on a server, and can be compared, sorted and streamed. The other comparisons
 * derive from == and <, so both must look at the same fields.
 */
#pragma once
#include "model/vcobjeto.h"
#include <QString>

// The sender or recipient of a message (lumo): a user with his server.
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
    // The server decides just between equal users: ana on server z comes before eva on server a.
    // QString compares case-sensitively, so Ana and ana are different users.
    bool operator<(VCMailLumo const &otro) const
    {
        return m_szUsuario != otro.m_szUsuario ? m_szUsuario < otro.m_szUsuario : m_szServidor < otro.m_szServidor;
    }
    bool operator>(VCMailLumo const &otro) const { return otro < *this; }
    bool operator<=(VCMailLumo const &otro) const { return !(otro < *this); }
    bool operator>=(VCMailLumo const &otro) const { return !(*this < otro); }

    QString m_szUsuario;
    QString m_szServidor;                    // address, as in remote calls
};

QDataStream &operator>>(QDataStream &flujo, VCMailLumo &lumo);
QDataStream &operator<<(QDataStream &flujo, VCMailLumo const &lumo);
