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

// Login dialog: server, user and password. Each program derives a class that connects in doConectar(). After a failed
// attempt the dialog stays open and shows the reason. The password is kept only in memory. If the installation has a QML
// page for the login, the dialog shows that page, and its own widgets are null, also m_pProgressBar.
class VCDlgServerConnect : public QDialog
{
    Q_OBJECT
public:
    VCDlgServerConnect() = default;                      // for QML pages that import VLogin
    // szMotivo: why the user has to log in again although the last login succeeded. The
    // built-in page then doesn't connect automatically.
    VCDlgServerConnect(QString const &szPrograma, QString const &szServidor, QString const &szUsuario, QWidget *pParent,
                       QString const &szMotivo = QString());
    ~VCDlgServerConnect() override;

    void SetServidores(QStringList const &aszServidores) { m_aServidores = aszServidores; }
    static QString ConProtocolo(QString const &szServidor);
    // True: the last connection had TLS errors that the user hasn't accepted.
    static bool HayErroresTls(QString const &szServidor);
    // Asks the user to accept the certificate in spite of its errors. If the server later
    // sends another one, the user is asked again.
    static bool PreguntaExcepcionTls(QString const &szServidor, QWidget *pParent);
    static QString GetMensajeNoResponde();
    // These three read the user's input. GetServer() adds the protocol if it is missing.
    QString const &GetServer();
    QString const &GetUser();
    QString const &GetPassword();
    void SetMensaje(QString const &szTexto);             // rich text
    void setControlesEnabled(bool bEnabled);

    void accept() override;                              // tries to connect
    void reject() override;
    // Connects with m_szServidor, m_szUsuario and m_szPassword. Returns 0 or an error code
    // (errorconectar.h, or one of the server).
    virtual int doConectar() { return 0; }

protected:
    QLabel *m_pLabelServidor = nullptr;
    QComboBox *m_pComboServidor = nullptr;
    QLabel *m_pLabelUsuario = nullptr;
    QLineEdit *m_pEditUsuario = nullptr;
    QLabel *m_pLabelPassword = nullptr;
    QLineEdit *m_pEditPassword = nullptr;
    QLabel *m_pLabelMensaje = nullptr;
    QProgressBar *m_pProgressBar = nullptr;              // for doConectar(); visible only during that call
    QStatusBar *m_pStatusBar = nullptr;
    QPushButton *m_pBotonConectar = nullptr;
    QPushButton *m_pBotonCancelar = nullptr;
    QLabel *m_pLabelImagen = nullptr;                    // null unless the installation has a picture for it
    bool m_bServidorFijo = false;                        // True: after a failed attempt the server can't be changed
    QStringList m_aServidores;                           // servers to choose from
    QString m_szPrograma;
    QString m_szServidor;
    QString m_szUsuario;
    QString m_szPassword;

public:
    QString m_szEnganche;                                // session key; doConectar() sets it
    QList<VCSitio *> m_aSitios;                          // owned; set by doConectar() in the development environment

protected slots:
    void OnDownloadFinishedImage(QNetworkReply *pReply);
    void onLinkActivated(const QString &szLink);

private:
    friend class VCServerConnectForScript;
    bool CreaPagina(QString const &szPagina, QString const &szMotivo);   // false: show the widgets instead
    void OnEstadoPagina();
    void DeshazPagina();
    void InitControles();
    QWidget *CreaCabecera(QString &szPosicion);
    void DescargarImage(QString const &szUrl);
    QString GetMensajeError(unsigned short nError) const;

    QQuickWidget *m_pQuickWidget = nullptr;
    VCServerConnectForScript *m_pScript = nullptr;       // interface of the dialog for the page
    bool m_bConectando = false;
};
