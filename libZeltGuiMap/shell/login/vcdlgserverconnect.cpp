#include "vcdlgserverconnect.h"
#include "errorconectar.h"
#include "lecturadibujo.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vcsslinfo.h"
#include "protocol/sockets/vsslcertificate.h"
#include "script/admin/vsysinfo.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "shell/windows/vcheaderbox.h"
#include "shell/vcapplicationmap.h"
#include "shell/vcgestorrecursos.h"
#include "vcserverconnectforscript.h"
#include <QApplication>
#include <QComboBox>
#include <QCryptographicHash>
#include <QGridLayout>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <QProgressBar>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QStatusBar>
#include <QUrl>

static const char aLinkErroresSsl[] = "#ErroresSsl";

static VCApplicationMap *GetApplicationMap()
{
    return qobject_cast<VCApplicationMap *>(GetApplication());
}

VCDlgServerConnect::VCDlgServerConnect(QString const &szPrograma, QString const &szServidor, QString const &szUsuario, QWidget *pParent,
                                       QString const &szMotivo)
    : QDialog(pParent), m_szPrograma(szPrograma), m_szServidor(szServidor), m_szUsuario(szUsuario)
{
    GetGestorEnganchesClient()->GetServidores(m_aServidores);
    setWindowFlags(windowFlags() & ~Qt::WindowContextHelpButtonHint);
    VCApplicationMap const *pApp = GetApplicationMap();
    if (pApp && !pApp->m_szLoginTitle.isNull())
        setWindowTitle(pApp->m_szLoginTitle);
    else
        setWindowTitle(QStringLiteral("Korlan %1 - %2").arg(m_szPrograma, tr("Conexión a servidor")));
    if (pApp && !pApp->m_szLoginQmlLogin2.isEmpty() && CreaPagina(pApp->m_szLoginQmlLogin2, szMotivo))
        return;
    InitControles();
    resize(400, sizeHint().height());
}

VCDlgServerConnect::~VCDlgServerConnect()
{
    DeshazPagina();
    qDeleteAll(m_aSitios);
}

void VCDlgServerConnect::InitControles()
{
    m_pLabelServidor = new QLabel(tr("Servidor:"));
    m_pLabelUsuario = new QLabel(tr("Usuario:"));
    m_pLabelPassword = new QLabel(tr("Contraseña:"));
    m_pComboServidor = new QComboBox;
    m_pComboServidor->setEditable(true);
    m_pComboServidor->addItems(m_aServidores);
    m_pComboServidor->setEditText(m_szServidor);
    m_pEditUsuario = new QLineEdit(m_szUsuario);
    m_pEditPassword = new QLineEdit;
    m_pEditPassword->setEchoMode(QLineEdit::Password);

    m_pLabelMensaje = new QLabel;
    m_pLabelMensaje->setWordWrap(true);
    connect(m_pLabelMensaje, &QLabel::linkActivated, this, &VCDlgServerConnect::onLinkActivated);
    m_pProgressBar = new QProgressBar;
    m_pProgressBar->setTextVisible(false);
    m_pProgressBar->setMaximumHeight(QLabel(QStringLiteral("X")).sizeHint().height());
    m_pStatusBar = new QStatusBar;
    m_pStatusBar->setSizeGripEnabled(false);
    m_pStatusBar->setContentsMargins(16, 0, 16, 10);     // aligned with the fields
    m_pStatusBar->addPermanentWidget(m_pLabelMensaje, 3);
    m_pStatusBar->addPermanentWidget(m_pProgressBar, 7);
    m_pProgressBar->hide();

    m_pBotonConectar = new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_conexion), tr("Conectar"));
    m_pBotonConectar->setDefault(true);
    connect(m_pBotonConectar, &QPushButton::clicked, this, &VCDlgServerConnect::accept);
    m_pBotonCancelar = new QPushButton(tr("Cancelar"));
    connect(m_pBotonCancelar, &QPushButton::clicked, this, &VCDlgServerConnect::reject);
    auto *pBotones = new QHBoxLayout;
    pBotones->setContentsMargins(0, 0, 0, 0);
    pBotones->setSpacing(10);
    pBotones->addWidget(m_pBotonConectar);
    pBotones->addWidget(m_pBotonCancelar);
    pBotones->addStretch();

    auto *pCampos = new QGridLayout;
    pCampos->setSpacing(15);
    pCampos->setContentsMargins(20, 20, 20, 20);
    int nFila = 0;
    const QPair<QLabel *, QWidget *> aFilas[] = {
        {m_pLabelServidor, m_pComboServidor}, {m_pLabelUsuario, m_pEditUsuario}, {m_pLabelPassword, m_pEditPassword}
    };
    for (auto const &fila : aFilas) {
        fila.first->setBuddy(fila.second);
        pCampos->addWidget(fila.first, nFila, 0);
        pCampos->addWidget(fila.second, nFila++, 1);
    }
    pCampos->addLayout(pBotones, nFila, 1);
    pCampos->setColumnStretch(1, 1);

    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    QString szPosicion;
    QWidget *pCabecera = CreaCabecera(szPosicion);
    const Qt::Alignment alineacion = pCabecera == m_pLabelImagen ? Qt::AlignCenter : Qt::Alignment();
    if (szPosicion.isEmpty() || szPosicion == QLatin1String("top")) {
        pLayout->addWidget(pCabecera, 0, alineacion);
        pLayout->addLayout(pCampos);
    } else {
        auto *pFila = new QHBoxLayout;
        pFila->setContentsMargins(0, 0, 0, 0);
        pFila->addWidget(pCabecera, 0, alineacion);
        pFila->addLayout(pCampos);
        if (szPosicion == QLatin1String("right"))
            pFila->setDirection(QBoxLayout::RightToLeft);
        pLayout->addLayout(pFila);
    }
    pLayout->addStretch(1);
    pLayout->addWidget(m_pStatusBar);

    // Sets the focus to the first field that is still empty.
    QWidget *pFoco = m_pEditPassword;
    if (m_szUsuario.isEmpty())
        pFoco = m_pEditUsuario;
    if (m_pComboServidor->currentText().isEmpty())
        pFoco = m_pComboServidor;
    pFoco->setFocus();
}

// Returns a label for the installation's picture, which is downloaded later, or a banner if there is no picture.
QWidget *VCDlgServerConnect::CreaCabecera(QString &szPosicion)
{
    VCApplicationMap const *pApp = GetApplicationMap();
    if (pApp && !pApp->m_szLoginImage.isNull()) {
        m_pLabelImagen = new QLabel(this);
        szPosicion = pApp->m_szLoginImagePosition;
        DescargarImage(pApp->m_szLoginImage);
        return m_pLabelImagen;
    }
    QColor color = GetApplication() ? GetApplication()->GetColorApp(VCApplication::eColorNinguno) : QColor();
    if (!color.isValid())
        color = palette().color(QPalette::Highlight);                    // background for a white title
    unsigned char nMayor = 0, nMenor = 0;
    VSysInfo::GetNumeracionVersionKorlan(QLatin1String(VSysInfo::VersionKorlan), &nMayor, &nMenor, nullptr, nullptr);
    return new VCHeaderBox(Qt::white, color, tr("Conexión a servidor"), 2.2, QStringLiteral("%1.%2").arg(nMayor).arg(nMenor), true);
}

void VCDlgServerConnect::DescargarImage(QString const &szUrl)
{
    auto *pRed = new QNetworkAccessManager(this);
    connect(pRed, &QNetworkAccessManager::finished, this, &VCDlgServerConnect::OnDownloadFinishedImage);
    pRed->get(QNetworkRequest(QUrl::fromUserInput(szUrl)));
}

void VCDlgServerConnect::OnDownloadFinishedImage(QNetworkReply *pReply)
{
    pReply->deleteLater();
    if (pReply->error() != QNetworkReply::NoError)
        return;
    m_pLabelImagen->setPixmap(QPixmap::fromImage(LeeDibujo(pReply->readAll())));
}

QString VCDlgServerConnect::ConProtocolo(QString const &szServidor)
{
    return VCKrtlBlockingSocket::IsServerConProtocolo(szServidor) ? szServidor : QLatin1String("krtl://") + szServidor;
}

QString const &VCDlgServerConnect::GetServer()
{
    if (m_pComboServidor)
        m_szServidor = ConProtocolo(m_pComboServidor->currentText().trimmed());
    return m_szServidor;
}

QString const &VCDlgServerConnect::GetUser()
{
    if (m_pEditUsuario)
        m_szUsuario = m_pEditUsuario->text().trimmed();
    return m_szUsuario;
}

QString const &VCDlgServerConnect::GetPassword()
{
    if (m_pEditPassword)
        m_szPassword = m_pEditPassword->text().trimmed();
    return m_szPassword;
}

void VCDlgServerConnect::SetMensaje(QString const &szTexto)
{
    if (!m_pLabelMensaje)
        return;
    m_pLabelMensaje->setText(szTexto);
    m_pLabelMensaje->setStyleSheet(QString());
    // Reserves the height of a long text, so that the dialog grows instead of squeezing the fields.
    const QMargins margenes = m_pStatusBar->contentsMargins();
    m_pLabelMensaje->setMinimumHeight(m_pLabelMensaje->heightForWidth(width() - margenes.left() - margenes.right() - 12));
}

void VCDlgServerConnect::setControlesEnabled(bool bEnabled)
{
    if (!m_pComboServidor)
        return;
    m_pComboServidor->setEnabled(bEnabled && !m_bServidorFijo);
    for (QWidget *pWidget : {static_cast<QWidget *>(m_pEditUsuario), static_cast<QWidget *>(m_pEditPassword),
                             static_cast<QWidget *>(m_pBotonConectar), static_cast<QWidget *>(m_pBotonCancelar)})
        pWidget->setEnabled(bEnabled);
}

void VCDlgServerConnect::accept()
{
    if (m_bConectando)                                   // events are handled during the wait
        return;
    if (m_pComboServidor && m_pComboServidor->currentText().trimmed().isEmpty())
        return m_pComboServidor->setFocus();             // no server to connect to
    GetServer();
    GetUser();
    GetPassword();
    int nError = 0;
    {
        const QScopedValueRollback<bool> conectando(m_bConectando, true);
        if (VCApplicationMap *pApp = GetApplicationMap(); pApp && !pApp->CompruebaVersionExe(m_szServidor)) {
            QCoreApplication::quit();
            return;
        }
        setControlesEnabled(false);
        if (m_pProgressBar)
            m_pProgressBar->show();
        SetMensaje(tr("Conectando..."));
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
        nError = doConectar() & 0xFFFF;
        if (m_pProgressBar) {
            m_pProgressBar->hide();
            m_pProgressBar->reset();
        }
    }
    const QString szError = nError == 0 ? QString() : tr("Error: %1").arg(GetMensajeError(static_cast<unsigned short>(nError)));
    if (m_pScript) {
        m_pScript->m_nError = static_cast<quint16>(nError);
        m_pScript->m_szError = szError;
    }
    if (nError == 0) {
        SetMensaje(tr("Conectado"));
        QDialog::accept();
        return;
    }
    setControlesEnabled(true);
    SetMensaje(szError);
    QApplication::beep();
    if (m_pScript) {                                     // the page shows the error, but can't ask questions
        if (nError == eErrorSocket && HayErroresTls(m_szServidor) && PreguntaExcepcionTls(m_szServidor, this))
            accept();
        return;
    }
    m_pLabelMensaje->setStyleSheet(QStringLiteral("color: #c0392b"));
    if (nError == eErrorSocket) {
        m_pComboServidor->setFocus();
    } else if (GetMensajeErrorConectar(static_cast<unsigned short>(nError), QString()).isNull() || nError == eErrorUsuarioPassword) {
        m_pEditPassword->setFocus();
        m_pEditPassword->selectAll();
    }
}

void VCDlgServerConnect::reject()
{
    if (!m_bConectando)
        QDialog::reject();
}

// Returns rich text, or plain text if a page shows it.
QString VCDlgServerConnect::GetMensajeError(unsigned short nError) const
{
    if (nError != eErrorSocket) {
        const QString szServidor = m_pScript ? m_szServidor : m_szServidor.toHtmlEscaped();
        const QString szMensaje = nError == eErrorDireccion ? QString() : GetMensajeErrorConectar(nError, szServidor);
        return szMensaje.isNull() ? GetMensajeErrorConectar(eErrorUsuarioPassword, QString()) : szMensaje;
    }
    QString szMensaje = GetMensajeErrorConectar(nError, QString());
    if (HayErroresTls(m_szServidor))
        szMensaje += m_pScript ? tr(". Encontrados errores TLS/SSL") : tr(". <a href=\"%1\">Encontrados errores TLS/SSL</a>").arg(QLatin1String(aLinkErroresSsl));
    else
        szMensaje += GetMensajeNoResponde();
    return szMensaje;
}

QString VCDlgServerConnect::GetMensajeNoResponde() { return tr(". No responde en esa dirección"); }

bool VCDlgServerConnect::HayErroresTls(QString const &szServidor)
{
    VCSslInfo const *pInfo = GetGestorEnganchesClient()->GetSslInfo(szServidor);
    return pInfo && !pInfo->sslErrors().isEmpty() && !VCKrtlBlockingSocket::EsExcepcionSsl(QUrl(szServidor));
}

bool VCDlgServerConnect::PreguntaExcepcionTls(QString const &szServidor, QWidget *pParent)
{
    VCSslInfo *pInfo = GetGestorEnganchesClient()->GetSslInfo(szServidor);
    if (!pInfo)
        return false;
    QString szTexto = tr("Encontrados errores TLS/SSL en la conexión con %1:<ul>").arg(szServidor.toHtmlEscaped());
    const QStringList aszErrores = pInfo->sslErrors();
    for (QString const &szError : aszErrores)
        szTexto += QLatin1String("<li>") + szError.toHtmlEscaped() + QLatin1String("</li>");
    if (VSslCertificate const *pCertificado = pInfo->peerCertificateChain(0))
        szTexto += QLatin1String("<li>") + tr("Huella SHA-256 del certificado: %1").arg(pCertificado->digest(QCryptographicHash::Sha256)) + QLatin1String("</li>");
    szTexto += tr("</ul>¿Desea añadir una excepción de seguridad para el servidor %1?").arg(szServidor.toHtmlEscaped());
    if (QMessageBox::warning(pParent, tr("Errores TLS/SSL"), szTexto, QMessageBox::Yes | QMessageBox::No) != QMessageBox::Yes)
        return false;
    VCKrtlBlockingSocket::AddExcepcionSsl(QUrl(szServidor));
    return true;
}

void VCDlgServerConnect::onLinkActivated(const QString &szLink)
{
    if (szLink == QLatin1String(aLinkErroresSsl) && PreguntaExcepcionTls(m_szServidor, this))
        accept();
}
