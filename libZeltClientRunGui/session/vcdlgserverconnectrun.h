#pragma once
#include "shell/login/vcdlgserverconnect.h"

// The login of a program that runs applications.
class VCDlgServerConnectRun : public VCDlgServerConnect
{
    Q_OBJECT
public:
    using VCDlgServerConnect::VCDlgServerConnect;

    int doConectar() override;
};

// Asks until the user is logged in. False, and nothing changed, when he gives up.
bool Dlg_And_RemotoRunConectarEnganche(QString &szServidor, QString &szUsuario, QString &szClave, QString const &szMotivo = QString());
