#pragma once
#include <QDialog>

class QComboBox;
class QLineEdit;
class QPushButton;
class VCKrtlMail;
class VCTextEdit;

// Dialog to edit an internal message, which changes when the user accepts. The recipient can only
// be chosen in a new message, not in a reply.
class VCMailEditDlg : public QDialog
{
    Q_OBJECT
public:
    VCMailEditDlg(VCKrtlMail *pKurio, bool bEditarRemitente, bool bNuevo, QWidget *pParent);
    void accept() override;

private:
    QWidget *CreaDestinatario();

    VCKrtlMail *m_pKurio;                                // not owned
    bool m_bEditarRemitente;
    bool m_bNuevo;
    QComboBox *m_pComboNivel;
    QLineEdit *m_pEditRemitente;
    QComboBox *m_pComboDestinatario = nullptr;           // null in a reply
    QLineEdit *m_pEditAsunto;
    VCTextEdit *m_pEditTexto;
    QPushButton *m_pBotonAceptar;
};
