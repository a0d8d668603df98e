#pragma once
#include <QDialog>

class QLineEdit;

// The present password, and the new one twice. Held in memory only.
class VCCambiarPasswordDlg : public QDialog
{
    Q_OBJECT
public:
    VCCambiarPasswordDlg(QString const &szTexto, QWidget *pParent);
    void accept() override;

    QString m_szActual;
    QString m_szNueva;

private:
    QLineEdit *m_pEditActual;
    QLineEdit *m_pEditNueva;
    QLineEdit *m_pEditRepetir;
};

// Why nobody can have that password, be it a user's or a project's; empty when it will do.
QString GetMotivoPasswordNoSirve(QString const &szPassword);

// Right after a login: asks for a new password where the server wants one. False: it has not changed.
bool RenuevaPasswordSiDebe(QString const &szServidor, QString const &szClave, QWidget *pParent);

// The user changes the own password on the server; true once it has changed. szClave: the key of the session. szPatron: a
// regular expression that the new one must match whole; *pbCumple tells whether it does. *pszNueva: the new one, once it
// has changed.
bool DoCambiarContrasenaUsuario(QString szTitulo, QString const &szServidor, QString const &szClave, bool bMensajes, QWidget *pParent,
                                QString const &szPatron = QString(), bool *pbCumple = nullptr, QString *pszNueva = nullptr);
