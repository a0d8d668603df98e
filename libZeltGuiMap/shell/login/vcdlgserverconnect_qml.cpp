// Shows the login as a QML page, the installation's own or the built-in one, instead of the dialog's widgets.
#include "vcdlgserverconnect.h"
#include "vcserverconnectforscript.h"
#include <QQmlEngine>
#include <QQuickWidget>
#include <QUrl>
#include <QVBoxLayout>

bool VCDlgServerConnect::CreaPagina(QString const &szPagina, QString const &szMotivo)
{
    if (!VCPaginaEntradaForScript::EsDeConfianza(szPagina))
        return false;
    qmlRegisterType<VCDlgServerConnect>("VLogin", 1, 0, "VLogin");
    m_pScript = new VCServerConnectForScript(this);
    m_pScript->m_szError = szMotivo;
    m_pQuickWidget = m_pScript->CreaWidget(QStringLiteral("theLogin"));
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    pLayout->addWidget(m_pQuickWidget);
    connect(m_pQuickWidget, &QQuickWidget::statusChanged, this, &VCDlgServerConnect::OnEstadoPagina);
    m_pQuickWidget->setSource(QUrl::fromUserInput(szPagina));
    return true;
}

// Some pages are still loading when the dialog is shown. If the page fails, the dialog shows its own widgets.
void VCDlgServerConnect::OnEstadoPagina()
{
    if (m_pQuickWidget->status() == QQuickWidget::Ready)
        m_pQuickWidget->setMinimumSize(m_pQuickWidget->initialSize());
    if (m_pQuickWidget->status() != QQuickWidget::Error)
        return;
    VCPaginaEntradaForScript::AnotaErrores(m_pQuickWidget);
    m_pScript->PonBarraTitulo();
    m_pQuickWidget->hide();
    m_pQuickWidget->deleteLater();                       // deleteLater(): it is emitting this signal
    m_pQuickWidget = nullptr;
    m_pScript->deleteLater();
    m_pScript = nullptr;
    delete layout();
    InitControles();
    resize(400, sizeHint().height());
}

// Deletes the page before the script object, which it still uses.
void VCDlgServerConnect::DeshazPagina()
{
    delete m_pQuickWidget;
}
