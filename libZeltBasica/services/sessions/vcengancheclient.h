#pragma once
#include "model/vcobjeto.h"
#include <QString>

// A session (enganche) of this program with a server.
class VCEngancheClient : public VCObjeto
{
public:
    VCEngancheClient() = default;
    VCEngancheClient(VCEngancheClient const &otro);
    VCEngancheClient &operator=(VCEngancheClient const &otro);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    QString m_szServidor;                    // address as given for the login
    QString m_szUsuario;
    QString m_szClave;                       // sent with each command; empty until a login succeeds
    QString m_szPassword;                    // for development logins; never stored
    bool m_bConectado = false;               // true: this process has logged in
};
