#pragma once
#include <QDialog>

class QComboBox;
class QLabel;
class QLineEdit;
class QNetworkReply;
class QProgressBar;
class QPushButton;
class QQuickWidget;
class QStatusBar;
class VCServerConnectForScript;
class VCSitio;

// The login: server, user and password. A program derives from it and connects in doConectar; a failed attempt leaves
// the dialog open with the reason. The password is held in memory only. Where the installation has a login page, the
// dialog shows that: then all widgets of its own are null, the progress bar too.
class VCDlgServerConnect : public QDialog
{
    Q_OBJECT
public:
    VCDlgServerConnect() = default;                      // for pages that import VLogin
    // szMotivo: why the user is asked again, though the last login was right. A page then doesn't connect by itself.
    VCDlgServerConnect(QString const &szPrograma, QString const &szServidor, QString const &szUsuario, QWidget *pParent,
                       QString const &szMotivo = QString());
    ~VCDlgServerConnect() override;

    void SetServidores(QStringList const &aszServidores) { m_aServidores = aszServidores; }
    static QString ConProtocolo(QString const &szServidor);
    static bool HayErroresTls(QString const &szServidor);        // which the user may accept, at the last connection to it
    static bool PreguntaExcepcionTls(QString const &szServidor, QWidget *pParent);       // trusts that one certificate: another is asked about again
    static QString GetMensajeNoResponde();
    QString const &GetServer();                          // with its protocol; these three read what has been typed
    QString const &GetUser();
    QString const &GetPassword();
    void SetMensaje(QString const &szTexto);             // rich text
    void setControlesEnabled(bool bEnabled);

    void accept() override;                              // one attempt
    void reject() override;
    // Connects with the three texts; 0 or why it was not possible (errorconectar.h, or a code of the server).
    virtual int doConectar() { return 0; }

protected:
    QLabel *m_pLabelServidor = nullptr;
    QComboBox *m_pComboServidor = nullptr;
    QLabel *m_pLabelUsuario = nullptr;
    QLineEdit *m_pEditUsuario = nullptr;
    QLabel *m_pLabelPassword = nullptr;
    QLineEdit *m_pEditPassword = nullptr;
    QLabel *m_pLabelMensaje = nullptr;
    QProgressBar *m_pProgressBar = nullptr;              // for doConectar; in view only meanwhile
    QStatusBar *m_pStatusBar = nullptr;
    QPushButton *m_pBotonConectar = nullptr;
    QPushButton *m_pBotonCancelar = nullptr;
    QLabel *m_pLabelImagen = nullptr;                    // null unless the installation has a picture for it
    bool m_bServidorFijo = false;                        // the server can't be changed after a failed attempt
    QStringList m_aServidores;                           // on offer
    QString m_szPrograma;
    QString m_szServidor;
    QString m_szUsuario;
    QString m_szPassword;

public:
    QString m_szEnganche;                                // session key, for doConectar to fill; the next one too
    QList<VCSitio *> m_aSitios;                          // owned

protected slots:
    void OnDownloadFinishedImage(QNetworkReply *pReply);
    void onLinkActivated(const QString &szLink);

private:
    friend class VCServerConnectForScript;
    bool CreaPagina(QString const &szPagina, QString const &szMotivo);   // false: the widgets must do
    void OnEstadoPagina();
    void DeshazPagina();
    void InitControles();
    QWidget *CreaCabecera(QString &szPosicion);
    void DescargarImage(QString const &szUrl);
    QString GetMensajeError(unsigned short nError) const;

    QQuickWidget *m_pQuickWidget = nullptr;
    VCServerConnectForScript *m_pScript = nullptr;       // what the page sees of the dialog
    bool m_bConectando = false;
};
