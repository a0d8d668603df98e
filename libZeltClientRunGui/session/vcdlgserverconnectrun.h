#pragma once
#include "shell/login/vcdlgserverconnect.h"

// The login dialog of a program that runs applications.
class VCDlgServerConnectRun : public VCDlgServerConnect
{
    Q_OBJECT
public:
    using VCDlgServerConnect::VCDlgServerConnect;

    int doConectar() override;
};

// Shows the login dialog until the user is logged in. False: the user has cancelled, and the arguments are unchanged.
bool Dlg_And_RemotoRunConectarEnganche(QString &szServidor, QString &szUsuario, QString &szClave, QString const &szMotivo = QString());
