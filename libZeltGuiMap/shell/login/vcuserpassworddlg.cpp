/*
 * Builds a small dialog for a user name and password and hands both back as trimmed text. The edit
 * fields hold the input while the dialog is open. On acceptance it is copied to the members, so
 * the caller can read either those or the getters after exec(). Cancelling copies nothing.
 */
#include "vcuserpassworddlg.h"
#include "shell/vcgestorrecursos.h"
#include <QGridLayout>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>

// The controls are created without a parent. The layouts below give them to the dialog, which then
// deletes them.
VCUserPasswordDlg::VCUserPasswordDlg(QPixmap const &imagen, QString const &szTexto, QWidget *pParent)
    : QDialog(pParent), m_pLabelUsuario(new QLabel(tr("Usuario:"))), m_pEditUsuario(new QLineEdit),
      m_pLabelPassword(new QLabel(tr("Contraseña:"))), m_pEditPassword(new QLineEdit),
      m_pBotonConectar(new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_conexion), tr("Conectar"))),
      m_pBotonCancelar(new QPushButton(tr("Cancelar")))
{
    setWindowFlags(windowFlags() & ~Qt::WindowContextHelpButtonHint);
    setWindowIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_llave));
    m_pEditPassword->setEchoMode(QLineEdit::Password);
    m_pLabelUsuario->setBuddy(m_pEditUsuario);
    m_pLabelPassword->setBuddy(m_pEditPassword);
    m_pBotonConectar->setDefault(true);
    connect(m_pBotonConectar, &QPushButton::clicked, this, &VCUserPasswordDlg::accept);
    connect(m_pBotonCancelar, &QPushButton::clicked, this, &VCUserPasswordDlg::reject);

    auto *pLayout = new QVBoxLayout(this);
    auto *pCabecera = new QHBoxLayout;
    if (!imagen.isNull()) {
        auto *pImagen = new QLabel;
        pImagen->setPixmap(imagen);
        pCabecera->addWidget(pImagen);
    }
    if (!szTexto.isEmpty()) {
        auto *pTexto = new QLabel(szTexto);
        pTexto->setWordWrap(true);
        // The stretch factor gives the spare width to the text, while the picture keeps its own.
        pCabecera->addWidget(pTexto, 100);
    }
    pLayout->addLayout(pCabecera);
    auto *pCampos = new QGridLayout;
    pCampos->addWidget(m_pLabelUsuario, 0, 0);
    pCampos->addWidget(m_pEditUsuario, 0, 1);
    pCampos->addWidget(m_pLabelPassword, 1, 0);
    pCampos->addWidget(m_pEditPassword, 1, 1);
    pLayout->addLayout(pCampos);
    pLayout->addSpacing(8);
    auto *pBotones = new QHBoxLayout;
    pBotones->addStretch();
    pBotones->addWidget(m_pBotonConectar);
    pBotones->addWidget(m_pBotonCancelar);
    pLayout->addLayout(pBotones);
    // A third wider than the hint: 300 becomes 400.
    resize(sizeHint().width() * 4 / 3, sizeHint().height());
}

QString &VCUserPasswordDlg::GetUser()
{
    // Reads the field again at each call and returns a reference to the member, so a later call
    // also changes what an earlier reference shows.
    return m_szUsuario = m_pEditUsuario->text().trimmed();
}

QString &VCUserPasswordDlg::GetPassword()
{
    return m_szPassword = m_pEditPassword->text().trimmed();
}

void VCUserPasswordDlg::accept()
{
    // Called for their side effect, which is to fill the members before exec() returns.
    GetUser();
    GetPassword();
    QDialog::accept();
}
