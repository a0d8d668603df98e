/*
 * Edits one message that belongs to the caller. The constructor copies its fields into the
 * controls, and accept() writes them back, so cancelling leaves the message as it was. The
 * recipient can be chosen only for a new message; in a reply it is fixed. The dialog sends nothing
 * itself.
 */
#include "vcmaileditdlg.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/mail/vckrtlmail.h"
#include "shell/editors/vctextedit.h"
#include "shell/vcgestorrecursos.h"
#include <QComboBox>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>
#include <QStyle>
#include <QVBoxLayout>

static QLineEdit *CreaLinea(QString const &szTexto, bool bEditable)
{
    auto *pLinea = new QLineEdit(szTexto);
    pLinea->setReadOnly(!bEditable);
    // Tab and the mouse then skip the fixed field.
    if (!bEditable)
        pLinea->setFocusPolicy(Qt::NoFocus);
    return pLinea;
}

// The dialog keeps pKurio and writes to it in accept(), so the message must outlive the dialog.
VCMailEditDlg::VCMailEditDlg(VCKrtlMail *pKurio, bool bEditarRemitente, bool bNuevo, QWidget *pParent)
    : QDialog(pParent), m_pKurio(pKurio), m_bEditarRemitente(bEditarRemitente), m_bNuevo(bNuevo), m_pComboNivel(new QComboBox),
      m_pEditRemitente(CreaLinea(pKurio->m_remitente.m_szUsuario, bEditarRemitente)), m_pEditAsunto(new QLineEdit(pKurio->m_szAsunto)),
      m_pEditTexto(new VCTextEdit), m_pBotonAceptar(new QPushButton(tr("Aceptar")))
{
    setWindowTitle(tr("Mensaje / Alerta"));
    setWindowIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::tm_mensajeria));
    setWindowFlags(windowFlags() & ~Qt::WindowContextHelpButtonHint);
    m_pComboNivel->addItem(style()->standardIcon(QStyle::SP_MessageBoxInformation), tr("Normal"));
    m_pComboNivel->addItem(style()->standardIcon(QStyle::SP_MessageBoxWarning), tr("Atención"));
    m_pComboNivel->addItem(style()->standardIcon(QStyle::SP_MessageBoxCritical), tr("Alerta"));
    // m_nTipo is the position in this list: 0 is Normal, 1 Atención and 2 Alerta. Reordering the
    // items would change the meaning of existing messages.
    m_pComboNivel->setCurrentIndex(pKurio->m_nTipo);
    m_pEditTexto->setPlainText(pKurio->m_szTexto);
    // Pasted text loses its formatting at once, as accept() takes only plain text.
    m_pEditTexto->setAcceptRichText(false);
    m_pEditTexto->setTabChangesFocus(true);
    m_pBotonAceptar->setDefault(true);
    connect(m_pBotonAceptar, &QPushButton::clicked, this, &VCMailEditDlg::accept);
    auto *pCancelar = new QPushButton(tr("Cancelar"));
    connect(pCancelar, &QPushButton::clicked, this, &VCMailEditDlg::reject);

    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(m_pComboNivel);
    // CreaDestinatario() runs while this array is built and uses m_pBotonAceptar, so the button
    // must already exist.
    const QPair<QString, QWidget *> aCampos[] = {
        {tr("Remitente:"), m_pEditRemitente}, {tr("Destinatario:"), CreaDestinatario()},
        {tr("Asunto:"), m_pEditAsunto}, {tr("Mensaje:"), m_pEditTexto}
    };
    for (auto const &campo : aCampos) {
        pLayout->addWidget(new QLabel(campo.first));
        pLayout->addWidget(campo.second);
    }
    pLayout->addSpacing(6);
    auto *pBotones = new QHBoxLayout;
    pBotones->addStretch();
    pBotones->addWidget(m_pBotonAceptar);
    pBotones->addWidget(pCancelar);
    pLayout->addLayout(pBotones);
    resize(sizeHint().width() * 6 / 4, sizeHint().height());
    (m_pComboDestinatario ? static_cast<QWidget *>(m_pComboDestinatario) : m_pEditAsunto)->setFocus();
}

QWidget *VCMailEditDlg::CreaDestinatario()
{
    if (!m_bNuevo)
        return CreaLinea(m_pKurio->m_destinatario.m_szUsuario, false);
    m_pComboDestinatario = new QComboBox;
    m_pComboDestinatario->setEditable(true);
    QStringList aszNombres = GetGestorKurioClient()->m_usuarios.m_aPorNombre.keys();
    // The user's own name isn't offered, but it can still be typed.
    aszNombres.removeAll(m_pKurio->m_remitente.m_szUsuario);
    m_pComboDestinatario->addItems(aszNombres);
    // addItems() makes the first user current. This replaces that name with the message's
    // recipient: empty at first, or the rejected name when the dialog is opened again.
    m_pComboDestinatario->setEditText(m_pKurio->m_destinatario.m_szUsuario);
    // A message without a recipient would count as sent, but reach nobody.
    const auto comprueba = [this](QString const &szNombre) { m_pBotonAceptar->setEnabled(!szNombre.trimmed().isEmpty()); };
    connect(m_pComboDestinatario, &QComboBox::editTextChanged, this, comprueba);
    // The text was set before the connection, so the initial state of the button has to be checked
    // by hand.
    comprueba(m_pComboDestinatario->currentText());
    return m_pComboDestinatario;
}

void VCMailEditDlg::accept()
{
    if (m_bEditarRemitente)
        m_pKurio->m_remitente.m_szUsuario = m_pEditRemitente->text();
    // "ana " becomes "ana"; otherwise the search for the user by name would fail.
    if (m_pComboDestinatario)
        m_pKurio->m_destinatario.m_szUsuario = m_pComboDestinatario->currentText().trimmed();
    // With no selection the index is -1, which is stored as 0, Normal.
    m_pKurio->m_nTipo = qint8(qMax(0, m_pComboNivel->currentIndex()));
    m_pKurio->m_szAsunto = m_pEditAsunto->text();
    m_pKurio->m_szTexto = m_pEditTexto->toPlainText();
    // Comes last, so the message is complete when exec() returns.
    QDialog::accept();
}
