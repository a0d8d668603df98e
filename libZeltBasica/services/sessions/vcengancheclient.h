#pragma once
#include "model/vcobjeto.h"
#include <QString>

// This program's session with one server.
class VCEngancheClient : public VCObjeto
{
public:
    VCEngancheClient() = default;
    VCEngancheClient(VCEngancheClient const &otro);
    VCEngancheClient &operator=(VCEngancheClient const &otro);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    QString m_szServidor;                    // the address as the login received it
    QString m_szUsuario;
    QString m_szClave;                       // what every command presents; empty until a login succeeds
    QString m_szPassword;                    // of a development login; in memory only
    bool m_bConectado = false;               // logged in by this process
};
