#include "vcdlgserverconnectrun.h"
#include "services/vcgestorenganchesclient.h"
#include "shell/windows/vcmainwindow.h"
#include <QCoreApplication>

VCDlgServerConnectRun::VCDlgServerConnectRun(QString const &szServidor, QString const &szUsuario, QWidget *pParent)
    : VCDlgServerConnect(QCoreApplication::applicationName(), szServidor, szUsuario, pParent)
{
}

int VCDlgServerConnectRun::doConectar()
{
    return GetGestorEnganchesClient()->RemotoRunConectar(m_szServidor, m_szUsuario, m_szPassword, m_szEnganche, m_pProgressBar);
}

bool Dlg_And_RemotoRunConectarEnganche(QString &szServidor, QString &szUsuario, QString &szClave)
{
    VCDlgServerConnectRun dialogo(szServidor, szUsuario, GetMainWindow());
    QStringList servidores;
    GetGestorEnganchesClient()->GetServidores(servidores);
    dialogo.SetServidores(servidores);
    if (dialogo.exec() != QDialog::Accepted)
        return false;
    szServidor = dialogo.GetServer();
    szUsuario = dialogo.GetUser();
    szClave = dialogo.m_szEnganche;
    return true;
}
