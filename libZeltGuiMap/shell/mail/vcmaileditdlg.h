#pragma once
#include <QDialog>

class QComboBox;
class QLineEdit;
class QPushButton;
class VCKrtlMail;
class VCTextEdit;

// Edits an internal message in place. The recipient is chosen in a new one and stands fixed in a reply.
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
    QComboBox *m_pComboDestinatario = nullptr;           // of a new message
    QLineEdit *m_pEditAsunto;
    VCTextEdit *m_pEditTexto;
    QPushButton *m_pBotonAceptar;
};
