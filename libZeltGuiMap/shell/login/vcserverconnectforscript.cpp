#include "vcserverconnectforscript.h"
#include "shell/vcsettings.h"
#include "shell/vcapplicationmap.h"
#include "vcdlgserverconnect.h"
#include <QApplication>
#include <QFile>
#include <QIcon>
#include <QQmlEngine>
#include <QQuickWidget>
#include <QRandomGenerator>

VCServerConnectForScript::VCServerConnectForScript(VCDlgServerConnect *pDlg) : QObject(pDlg), m_pDlg(pDlg)
{
}

QString VCServerConnectForScript::setServer(QString szServer)
{
    return m_pDlg->m_szServidor = VCDlgServerConnect::ConProtocolo(szServer);
}

QString VCServerConnectForScript::server() { return m_pDlg->m_szServidor; }
void VCServerConnectForScript::setUser(QString szUser) { m_pDlg->m_szUsuario = szUser; }
QString VCServerConnectForScript::user() { return m_pDlg->m_szUsuario; }
void VCServerConnectForScript::setPassword(QString szPassword) { m_pDlg->m_szPassword = szPassword; }
QStringList VCServerConnectForScript::servers() { return m_pDlg->m_aServidores; }
void VCServerConnectForScript::accept() { m_pDlg->accept(); }
void VCServerConnectForScript::reject() { m_pDlg->reject(); }

void VCServerConnectForScript::setWindowTitle(QString szTitle)
{
    m_pDlg->setWindowTitle(szTitle);
    m_pDlg->PonBarraTitulo();
}

void VCServerConnectForScript::setWindowIcon(QString szIcon)
{
    QApplication::setWindowIcon(QPixmap(szIcon));
    m_pDlg->PonBarraTitulo();
}

void VCServerConnectForScript::setLocale(QString szLocale)
{
    if (auto *pApp = qobject_cast<VCApplicationMap *>(GetApplication()))
        pApp->SetCurrentLocale(QLocale(szLocale), false);
    m_pDlg->m_pQuickWidget->engine()->retranslate();
}

QString VCServerConnectForScript::applicationDirPath()
{
    return QCoreApplication::applicationDirPath();
}

QString VCServerConnectForScript::configuration()
{
    QFile fichero(QCoreApplication::applicationDirPath() + QLatin1String("/Login.json"));
    return fichero.open(QIODevice::ReadOnly) ? QString::fromUtf8(fichero.readAll()) : QString();
}

QString VCServerConnectForScript::storageKey()
{
    VCSettings settings(QStringLiteral("Login"));
    QString szClave = settings.value(QStringLiteral("StorageKey")).toString();
    if (szClave.size() < 2) {
        szClave.clear();
        for (int n = 0; n < 62; n++)
            szClave.append(QChar(ushort(QRandomGenerator::system()->bounded('0', 'z' + 1))));
        settings.setValue(QStringLiteral("StorageKey"), szClave);
    }
    return szClave;
}
