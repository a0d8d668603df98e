// The login as a page of the installation's own, or the built-in one, instead of the dialog's widgets.
#include "model/vcgestormensajes.h"
#include "script/marcoscript.h"
#include "script/vckorlanapplicationobjectforscript.h"
#include "vcdlgserverconnect.h"
#include "vcserverconnectforscript.h"
#include <QDir>
#include <QOpenGLContext>
#include <QQmlContext>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWidget>
#include <QQuickWindow>
#include <QUrl>
#include <QVBoxLayout>
#include <QWindow>

// The page gets the password that is typed: it comes from this machine or by a road that nobody else can change.
static bool EsDeConfianza(QUrl const &url)
{
    return url.isLocalFile() || url.scheme() == QLatin1String("qrc") || url.scheme() == QLatin1String("https");
}

bool VCDlgServerConnect::CreaPagina(QString const &szPagina)
{
    const QUrl url = QUrl::fromUserInput(szPagina);
    if (!EsDeConfianza(url)) {
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaEstandar, tr("La página de entrada %1 no es un fichero ni viene por https").arg(szPagina),
                                  VCGestorMensajes::Aviso, 0);
        return false;
    }
    static const bool bTarjeta = QOpenGLContext().create();
    if (!bTarjeta && QQuickWindow::sceneGraphBackend().isEmpty())        // then the page is drawn without it
        QQuickWindow::setSceneGraphBackend(QSGRendererInterface::Software);
    qmlRegisterType<VCDlgServerConnect>("VLogin", 1, 0, "VLogin");
    m_pScript = new VCServerConnectForScript(this);
    m_pQuickWidget = new QQuickWidget(this);
    m_pQuickWidget->setObjectName(QStringLiteral("pagina"));
    QQmlEngine *pEngine = m_pQuickWidget->engine();
    pEngine->rootContext()->setContextProperty(QStringLiteral("theLogin"), m_pScript);
    if (VCKorlanApplicationObjectForScript *pApp = GetAppGlobalForJavaScript()) {
        pEngine->rootContext()->setContextProperty(QStringLiteral("theApp"), pApp);
        QQmlEngine::setObjectOwnership(pApp->sysInfo(), QQmlEngine::CppOwnership);
    }
    // Saved connections are nobody else's business.
    const QString szDatos = pEngine->offlineStoragePath();
    if (QDir().mkpath(szDatos))
        QFile::setPermissions(szDatos, QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
    m_pQuickWidget->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    m_pQuickWidget->setResizeMode(QQuickWidget::SizeRootObjectToView);

    setWindowFlags((windowFlags() & ~Qt::WindowTitleHint) | Qt::FramelessWindowHint);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    pLayout->addWidget(m_pQuickWidget);
    m_pQuickWidget->setFocus();
    connect(m_pQuickWidget, &QQuickWidget::statusChanged, this, &VCDlgServerConnect::OnEstadoPagina);
    m_pQuickWidget->setSource(url);
    return true;
}

// A page may still be on its way when the dialog is shown. Without it the user enters through the widgets.
void VCDlgServerConnect::OnEstadoPagina()
{
    if (m_pQuickWidget->status() == QQuickWidget::Ready)
        m_pQuickWidget->setMinimumSize(m_pQuickWidget->initialSize());
    if (m_pQuickWidget->status() != QQuickWidget::Error)
        return;
    const auto aErrores = m_pQuickWidget->errors();
    for (QQmlError const &error : aErrores)
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaEstandar, error.toString(), VCGestorMensajes::Aviso, 0);
    m_pQuickWidget->hide();
    m_pQuickWidget->deleteLater();                       // it is telling us
    m_pQuickWidget = nullptr;
    m_pScript->deleteLater();
    m_pScript = nullptr;
    delete layout();
    PonBarraTitulo();
    InitControles();
    resize(400, sizeHint().height());
}

// Before the script object, which it still looks at.
void VCDlgServerConnect::DeshazPagina()
{
    delete m_pQuickWidget;
}

void VCDlgServerConnect::PonBarraTitulo()
{
    const Qt::WindowFlags flags = (windowFlags() & ~Qt::FramelessWindowHint) | Qt::WindowTitleHint;
    if (isVisible() && windowHandle()) {                 // setWindowFlags() would hide it, which ends exec()
        overrideWindowFlags(flags);
        windowHandle()->setFlags(flags);
    } else {
        setWindowFlags(flags);
    }
}
