/*
 * Passes the page's input straight into the fields of the login dialog, where doConectar() finds
 * it. Nothing is checked or sent until the page calls accept().
 */
#include "vcserverconnectforscript.h"
#include "shell/vcapplicationmap.h"
#include "vcdlgserverconnect.h"
#include <QQmlEngine>
#include <QQuickWidget>

VCServerConnectForScript::VCServerConnectForScript(VCDlgServerConnect *pDlg) : VCPaginaEntradaForScript(pDlg), m_pDlg(pDlg)
{
}

QString VCServerConnectForScript::setServer(QString szServer)
{
    // Stores the completed address and returns that same value.
    return m_pDlg->m_szServidor = VCDlgServerConnect::ConProtocolo(szServer);
}

QString VCServerConnectForScript::server() { return m_pDlg->m_szServidor; }
void VCServerConnectForScript::setUser(QString szUser) { m_pDlg->m_szUsuario = szUser; }
QString VCServerConnectForScript::user() { return m_pDlg->m_szUsuario; }
void VCServerConnectForScript::setPassword(QString szPassword) { m_pDlg->m_szPassword = szPassword; }
QStringList VCServerConnectForScript::servers() { return m_pDlg->m_aServidores; }

void VCServerConnectForScript::setLocale(QString szLocale)
{
    if (auto *pApp = qobject_cast<VCApplicationMap *>(GetApplication()))
        pApp->SetCurrentLocale(QLocale(szLocale), false);
    // Evaluates the page's translated texts again, so the new locale must be set first. It needs
    // the dialog's m_pQuickWidget, which CreaPagina() sets before it loads the page.
    m_pDlg->m_pQuickWidget->engine()->retranslate();
}
