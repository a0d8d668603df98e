#pragma once
#include "vcpaginaentradaforscript.h"

class VCDlgServerConnect;

// The object "theLogin" in the login page. Installations can have their own pages, which use these names.
class VCServerConnectForScript : public VCPaginaEntradaForScript
{
    Q_OBJECT
public:
    enum ConnectError {
        ErrorSocket = 1, ErrorUserPassword = 5, ErrorAlreadyExists = 8, ErrorOutdatedBrowser = 42,
        ErrorDifferentBrowserVersion = 43, ErrorUserBlocked = 46
    };
    Q_ENUM(ConnectError)

    explicit VCServerConnectForScript(VCDlgServerConnect *pDlg);

    quint16 m_nError = 0;                                // result of the last attempt
    QString m_szError;

public slots:
    QString setServer(QString szServer);                 // returns the address with its protocol
    QString server();
    void setUser(QString szUser);
    QString user();
    void setPassword(QString szPassword);
    int errorConnect() { return m_nError; }
    QString errorText() { return m_szError; }            // why the last accept() failed, or szMotivo of the dialog
    QStringList servers();
    void setLocale(QString szLocale);

private:
    VCDlgServerConnect *m_pDlg;
};
