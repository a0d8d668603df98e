#pragma once
#include <QDialog>

class QLabel;
class QLineEdit;
class QPushButton;

// Asks for a user and a password. The caller may fill the user and set the title first. Nothing is stored.
class VCUserPasswordDlg : public QDialog
{
    Q_OBJECT
public:
    // A null picture and an empty text take no room.
    VCUserPasswordDlg(QPixmap const &imagen, QString const &szTexto, QWidget *pParent);

    QString &GetUser();                                  // both functions remove spaces around the text
    QString &GetPassword();
    void accept() override;

    QLabel *m_pLabelUsuario;
    QLineEdit *m_pEditUsuario;
    QLabel *m_pLabelPassword;
    QLineEdit *m_pEditPassword;
    QPushButton *m_pBotonConectar;
    QPushButton *m_pBotonCancelar;
    QString m_szUsuario;                                 // updated by accept() and by the functions above
    QString m_szPassword;
};
