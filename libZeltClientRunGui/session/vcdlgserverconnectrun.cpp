/*
 * Shows the login dialog with the known servers on offer and hands the accepted server, user and
 * key back to the caller, while doConectar makes the connection with what was entered.
 */
#include "vcdlgserverconnectrun.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "shell/windows/vcmainwindow.h"
#include <QCoreApplication>

int VCDlgServerConnectRun::doConectar()
{
    return GetGestorEnganchesClient()->RemotoRunConectar(m_szServidor, m_szUsuario, m_szPassword, m_szEnganche, m_pProgressBar);
}

bool Dlg_And_RemotoRunConectarEnganche(QString &szServidor, QString &szUsuario, QString &szClave, QString const &szMotivo)
{
    VCDlgServerConnectRun dialogo(QCoreApplication::applicationName(), szServidor, szUsuario, GetMainWindow(), szMotivo);
    QStringList servidores;
    GetGestorEnganchesClient()->GetServidores(servidores);
    dialogo.SetServidores(servidores);
    if (dialogo.exec() != QDialog::Accepted)
        return false;
    szServidor = dialogo.GetServer();
    szUsuario = dialogo.GetUser();
    // The caller gets m_szEnganche, the member that doConectar passes to RemotoRunConectar, and
    // not the password.
    szClave = dialogo.m_szEnganche;
    return true;
}
