#include "vccambiarpassworddlg.h"
#include "errorconectar.h"
#include "latin1.h"
#include "protocol/remotoadmin.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include <QCoreApplication>
#include <QGridLayout>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QRegExp>

VCCambiarPasswordDlg::VCCambiarPasswordDlg(QString const &szTexto, QWidget *pParent)
    : QDialog(pParent), m_pEditActual(new QLineEdit), m_pEditNueva(new QLineEdit), m_pEditRepetir(new QLineEdit)
{
    setWindowFlags(windowFlags() & ~Qt::WindowContextHelpButtonHint);
    auto *pCampos = new QGridLayout(this);
    pCampos->setSpacing(15);
    pCampos->setContentsMargins(20, 20, 20, 20);
    const auto anade = [pCampos](int nFila, QString const &szTitulo, QLineEdit *pEdit) {
        pEdit->setEchoMode(QLineEdit::Password);
        auto *pLabel = new QLabel(szTitulo);
        pLabel->setBuddy(pEdit);
        pCampos->addWidget(pLabel, nFila, 0);
        pCampos->addWidget(pEdit, nFila, 1);
    };
    anade(0, tr("Actual"), m_pEditActual);
    if (!szTexto.isEmpty()) {
        auto *pTexto = new QLabel(szTexto);
        pTexto->setContentsMargins(0, 20, 0, 0);
        pCampos->addWidget(pTexto, 1, 1);
    }
    anade(2, tr("Nueva"), m_pEditNueva);
    anade(3, tr("Repetir"), m_pEditRepetir);

    auto *pAceptar = new QPushButton(tr("Aceptar")), *pCancelar = new QPushButton(tr("Cancelar"));
    pAceptar->setDefault(true);
    connect(pAceptar, &QPushButton::clicked, this, &VCCambiarPasswordDlg::accept);
    connect(pCancelar, &QPushButton::clicked, this, &VCCambiarPasswordDlg::reject);
    auto *pBotones = new QHBoxLayout;
    pBotones->setSpacing(10);
    pBotones->addStretch();
    pBotones->addWidget(pAceptar);
    pBotones->addWidget(pCancelar);
    pCampos->addLayout(pBotones, 4, 1);
    pCampos->setRowStretch(5, 1);
    resize(sizeHint().width() * 5 / 4, sizeHint().height());
}

void VCCambiarPasswordDlg::accept()
{
    m_szActual = m_pEditActual->text().trimmed();
    m_szNueva = m_pEditNueva->text().trimmed();
    QString szError;
    if (m_szActual == m_szNueva)
        szError = tr("La contraseña nueva es idéntica a la actual");
    else if (m_szNueva != m_pEditRepetir->text().trimmed())
        szError = tr("Error de confirmación de nueva contraseña.\n\nEn \"Repetir contraseña\" debe introducir lo mismo que en \"Nueva contraseña\"");
    else
        szError = GetMotivoPasswordNoSirve(m_szNueva);
    if (szError.isEmpty()) {
        QDialog::accept();
        return;
    }
    QMessageBox::information(this, tr("Usuario"), szError);
    m_pEditNueva->setFocus();
    m_pEditNueva->selectAll();
}

QString GetMotivoPasswordNoSirve(QString const &szPassword)
{
    return CabeEnLatin1(szPassword) ? QString()
        : VCCambiarPasswordDlg::tr("La contraseña solo puede tener letras latinas: las demás contarían todas como \"?\"");
}

bool RenuevaPasswordSiDebe(QString const &szServidor, QString const &szClave, QWidget *pParent)
{
    return RemotoAdminCheckEstadoUser(szServidor, szClave) != eErrorUsuarioPassword
        || DoCambiarContrasenaUsuario(QCoreApplication::translate("QObject", "Debe cambiar la contraseña"), szServidor, szClave, true, pParent);
}

bool DoCambiarContrasenaUsuario(QString szTitulo, QString const &szServidor, QString const &szClave, bool bMensajes, QWidget *pParent,
                                QString const &szPatron, bool *pbCumple, QString *pszNueva)
{
    const QString szCambiar = QCoreApplication::translate("QObject", "Cambiar contraseña");
    VCCambiarPasswordDlg dlg(QCoreApplication::translate("QObject", "<qt>Introducir la nueva contraseña</qt>"), pParent);
    dlg.setWindowTitle(szTitulo.isEmpty() ? szCambiar : szTitulo);
    const bool bAceptado = dlg.exec() == QDialog::Accepted;
    const bool bCumple = szPatron.isEmpty() || QRegExp(szPatron).exactMatch(dlg.m_szNueva);
    if (pbCumple)
        *pbCumple = bCumple;

    const bool bCambiada = bAceptado && bCumple && RemotoAdminChangePassword(szServidor, szClave, dlg.m_szActual, dlg.m_szNueva);
    if (bCambiada) {
        if (pszNueva)
            *pszNueva = dlg.m_szNueva;
        if (VCEngancheClient *pEnganche = GetGestorEnganchesClient()->GetEnganche(szServidor))
            pEnganche->m_szPassword = dlg.m_szNueva;                     // for automatic reconnections
    }
    if (!bMensajes)
        return bCambiada;
    if (bCambiada)
        QMessageBox::information(pParent, szCambiar, QCoreApplication::translate("QObject", "La contraseña ha sido modificada"));
    else
        QMessageBox::critical(pParent, szCambiar,
            !bAceptado ? QCoreApplication::translate("QObject", "Cambio de contraseña cancelado")
            : !bCumple ? QCoreApplication::translate("QObject", "No se ha podido modificar la contraseña, verifique que cumple las políticas de seguridad establecidas")
                       : QCoreApplication::translate("QObject", "No se ha podido modificar la contraseña, verifique que introduce la contraseña actual correcta"));
    return bCambiada;
}
