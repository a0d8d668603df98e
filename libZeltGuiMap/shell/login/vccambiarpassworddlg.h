#pragma once
#include <QDialog>

class QLineEdit;

// Dialog for the current password and, twice, the new one. Keeps them only in memory.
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

// Returns why a password of a user or a project can't be used; empty if it can.
QString GetMotivoPasswordNoSirve(QString const &szPassword);

// Call this after a login. Asks for a new password if the server requires one. False: it was required, but not changed.
bool RenuevaPasswordSiDebe(QString const &szServidor, QString const &szClave, QWidget *pParent);

// Lets users change their own password on the server. True: it was changed. szClave: session key. szPatron:
// regular expression that the whole new password must match; *pbCumple returns the result. *pszNueva
// returns the new password if it was changed.
bool DoCambiarContrasenaUsuario(QString szTitulo, QString const &szServidor, QString const &szClave, bool bMensajes, QWidget *pParent,
                                QString const &szPatron = QString(), bool *pbCumple = nullptr, QString *pszNueva = nullptr);
