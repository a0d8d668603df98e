/*
 * Lets a QML login page take the place of a dialog's own widgets and gives its scripts an object
 * to control that dialog. The order of calls matters: the page's address is checked first, then
 * the widget is created with its context, and only then does the caller set the source, because
 * the page looks up these names while it loads. The widget starts without a window frame.
 * PonBarraTitulo() brings the frame back, either when the page sets a title or icon or when the
 * page fails and the ordinary widgets return.
 */
#include "vcpaginaentradaforscript.h"
#include "model/vcgestormensajes.h"
#include "script/marcoscript.h"
#include "script/vckorlanapplicationobjectforscript.h"
#include "shell/dibujoqml.h"
#include "shell/vcsettings.h"
#include "vcdlgserverconnect.h"
#include <QApplication>
#include <QDir>
#include <QQmlContext>
#include <QQmlEngine>
#include <QQuickWidget>
#include <QQuickWindow>
#include <QRandomGenerator>

VCPaginaEntradaForScript::VCPaginaEntradaForScript(QDialog *pDlg)
    : QObject(pDlg)
    , m_pDialogo(pDlg)
{
}

bool VCPaginaEntradaForScript::EsDeConfianza(QString const &szPagina)
{
    // fromUserInput() also completes bare names: "example.com/login.qml" becomes an http address
    // and is refused, while an absolute path such as "/opt/login.qml" becomes a file URL and is
    // accepted.
    const QUrl url = QUrl::fromUserInput(szPagina);
    if (url.isLocalFile() || url.scheme() == QLatin1String("qrc") || url.scheme() == QLatin1String("https"))
        return true;
    const QString szTexto = VCDlgServerConnect::tr("La página de entrada %1 no es un fichero ni viene por https").arg(szPagina);
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaEstandar, szTexto, VCGestorMensajes::Aviso, 0);
    return false;
}

QQuickWidget *VCPaginaEntradaForScript::CreaWidget(QString const &szNombre)
{
    PreparaDibujoQml();
    auto *pWidget = new QQuickWidget(m_pDialogo);
    pWidget->setObjectName(QStringLiteral("pagina"));
    pWidget->rootContext()->setContextProperty(szNombre, this);
    if (VCKorlanApplicationObjectForScript *pApp = GetAppGlobalForJavaScript()) {
        pWidget->rootContext()->setContextProperty(QStringLiteral("theApp"), pApp);
        // The QML engine may garbage-collect a parentless object that a script gets from a method
        // call. CppOwnership keeps it from deleting sysInfo() while C++ still uses it.
        QQmlEngine::setObjectOwnership(pApp->sysInfo(), QQmlEngine::CppOwnership);
    }
    // Only the user may read this folder, which contains the saved connections.
    const QString szDatos = pWidget->engine()->offlineStoragePath();
    // The folder may not exist yet, and permissions can only be set on an existing one. ExeOwner
    // is needed because a directory without it can't be entered.
    if (QDir().mkpath(szDatos))
        QFile::setPermissions(szDatos, QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
    pWidget->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    pWidget->setResizeMode(QQuickWidget::SizeRootObjectToView);
    // setWindowFlags() hides a visible window, so this has to run before the dialog is shown.
    m_pDialogo->setWindowFlags((m_pDialogo->windowFlags() & ~Qt::WindowTitleHint) | Qt::FramelessWindowHint);
    pWidget->setFocus();
    return pWidget;
}

void VCPaginaEntradaForScript::AnotaErrores(QQuickWidget const *pWidget)
{
    for (QQmlError const &error : pWidget->errors())
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaEstandar, error.toString(), VCGestorMensajes::Aviso, 0);
}

void VCPaginaEntradaForScript::PonBarraTitulo()
{
    const Qt::WindowFlags flags = (m_pDialogo->windowFlags() & ~Qt::FramelessWindowHint) | Qt::WindowTitleHint;
    if (m_pDialogo->isVisible() && m_pDialogo->windowHandle()) {         // setWindowFlags() would hide it and so end exec()
        // overrideWindowFlags() changes only what the widget remembers. The native window learns
        // of it through setFlags() on its handle, so both calls are needed.
        m_pDialogo->overrideWindowFlags(flags);
        m_pDialogo->windowHandle()->setFlags(flags);
    } else {
        m_pDialogo->setWindowFlags(flags);
    }
}

void VCPaginaEntradaForScript::setWindowTitle(QString szTitle)
{
    m_pDialogo->setWindowTitle(szTitle);
    PonBarraTitulo();
}

void VCPaginaEntradaForScript::setWindowIcon(QString szIcon)
{
    QApplication::setWindowIcon(QPixmap(szIcon));
    PonBarraTitulo();
}

// The call is virtual: in VCDlgServerConnect it tries to connect, so the dialog may still be open
// afterwards.
void VCPaginaEntradaForScript::accept() { m_pDialogo->accept(); }
void VCPaginaEntradaForScript::reject() { m_pDialogo->reject(); }

QString VCPaginaEntradaForScript::applicationDirPath()
{
    return QCoreApplication::applicationDirPath();
}

QString VCPaginaEntradaForScript::configuration()
{
    // A file that can't be opened gives an empty string, which the page can't tell from an empty
    // file.
    QFile fichero(QCoreApplication::applicationDirPath() + QLatin1String("/Login.json"));
    return fichero.open(QIODevice::ReadOnly) ? QString::fromUtf8(fichero.readAll()) : QString();
}

QString VCPaginaEntradaForScript::storageKey()
{
    VCSettings settings(QStringLiteral("Login"));
    QString szClave = settings.value(QStringLiteral("StorageKey")).toString();
    // A stored key is reused, since a new one wouldn't match passwords hidden with the old one.
    if (szClave.size() < 2) {
        szClave.clear();
        // The upper bound is exclusive, so 'z' + 1 lets the characters run from '0' (48) to 'z'
        // (122).
        for (int n = 0; n < 62; n++)
            szClave.append(QChar(ushort(QRandomGenerator::system()->bounded('0', 'z' + 1))));
        settings.setValue(QStringLiteral("StorageKey"), szClave);
    }
    return szClave;
}
