/*
 * Embeds the web engine in a widget, passes on its signals and adds progress, status messages,
 * delegated links, logins and a way to wait for the HTML. The constructor loads the global
 * settings once, creates the page with SigueEnlace() as its function for links, and then connects
 * the signals. Load events run through the onLoad functions to the toolbar and the message
 * manager. load() and setHtml() remember what the owner asked for last, and each clears what the
 * other has stored. The static functions at the end serve all views together.
 */
#include "vcwebview.h"
#include "ajustesmotor.h"
#include "model/vcgestormensajes.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "shell/windows/vcmainwindow.h"
#include "vcdownloadmanagerdlg.h"
#include "vcnetworkcookiejar.h"
#include "vcprogresslineedit.h"
#include "vcwebfeaturepermissionbar.h"
#include "vcwebnetworkaccessmanager.h"
#include "vcwebpage.h"
#include "vcwebprofile.h"
#include "vcwebsettings.h"
#include <QAuthenticator>
#include <QBoxLayout>
#include <QComboBox>
#include <QCoreApplication>
#include <QEventLoop>
#include <QKeyEvent>
#include <QNetworkProxy>
#include <QPointer>
#include <QRegularExpression>
#include <QSplitter>
#include <QTimer>
#include <QToolBar>
#include <QWebEngineView>

static const QString szUrlVacia = QStringLiteral("data:text/html;charset=UTF-8,");      // setHtml() appends the HTML to it

static bool CabeEnElMotor(QString const &szHtml)
{
    // The engine receives HTML as a percent-encoded address of 2 MB at most. The prefix has 29
    // characters, so 2097152 - 29 = 2097123 remain. A space or "<" takes three of them: 700000
    // spaces need 2100000 and don't fit.
    return QUrl::toPercentEncoding(szHtml).size() <= (2 << 20) - szUrlVacia.size();
}

// The order matters: the actions belong to the page, so setPage() comes before
// ConfiguraAccionesQt(). PopulateToolBar() uses the home action and the zoom menu, so it follows
// the functions that create them. The second parameter is ignored.
VCWebView::VCWebView(bool bToolBar, bool, QWidget *pParent) : QWidget(pParent)
{
    if (!std::exchange(m_bInicializado, true))               // first: the engine reads the proxy when it starts
        LoadGlobalSettings();
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    if (bToolBar) {
        m_pToolBar = new QToolBar(this);
        pLayout->addWidget(m_pToolBar);
    }
    m_pEngineView = new QWebEngineView(this);
    m_pEngineView->setPage(new VCWebPage([this](QUrl const &url) { return SigueEnlace(url); }, this));
    pLayout->addWidget(m_pEngineView, 1);
    setFocusProxy(m_pEngineView);

    ConfiguraAccionesQt();
    CreaMenuZoom();
    if (bToolBar)
        PopulateToolBar();
    ConectaPagina();
    VCWebProfile::Engancha(m_pEngineView->page()->profile());
}

VCWebView::~VCWebView()
{
    m_pEngineView->disconnect(this);                         // a page also emits signals while it is deleted
    m_pEngineView->page()->disconnect(this);
    onStatusBarMessage(QString());
}

void VCWebView::ConectaPagina()
{
    // Qt calls slots in the order of their connection. The view's own slots come before the
    // signals that are passed on, so owners find the toolbar already up to date.
    connect(m_pEngineView, &QWebEngineView::loadStarted, this, &VCWebView::onLoadStarted);
    connect(m_pEngineView, &QWebEngineView::loadProgress, this, &VCWebView::onLoadProgress);
    connect(m_pEngineView, &QWebEngineView::loadFinished, this, [this](bool bOK) {
        // If the HTML was too long, setHtml() has loaded an empty page instead: that counts as an error.
        const bool bFalta = m_pEngineView->page()->requestedUrl() == QUrl(szUrlVacia) && !CabeEnElMotor(m_szUltimoHtml);
        onLoadFinished(bOK && !bFalta);
        emit loadFinished(bOK && !bFalta);
    });
    connect(m_pEngineView, &QWebEngineView::loadStarted, this, &VCWebView::loadStarted);
    connect(m_pEngineView, &QWebEngineView::loadProgress, this, &VCWebView::loadProgress);
    connect(m_pEngineView, &QWebEngineView::urlChanged, this, &VCWebView::urlChanged);

    QWebEnginePage *pPage = m_pEngineView->page();
    connect(pPage, &QWebEnginePage::linkHovered, this, &VCWebView::onStatusBarMessage);
    connect(pPage, &QWebEnginePage::authenticationRequired, this, &VCWebView::onAuthenticationRequired);
    connect(pPage, &QWebEnginePage::proxyAuthenticationRequired, this, &VCWebView::onProxyAuthenticationRequired);
    // Ends the progress display after a crash of the render process. Owners get no loadFinished()
    // from here.
    connect(pPage, &QWebEnginePage::renderProcessTerminated, this, [this](QWebEnginePage::RenderProcessTerminationStatus eFin) {
        if (eFin != QWebEnginePage::NormalTerminationStatus)
            onLoadFinished(false);
    });
    connect(pPage, &QWebEnginePage::featurePermissionRequested, this,
            [this, pPage](QUrl const &origen, QWebEnginePage::Feature eFeature) {
        auto *pBarra = new VCWebFeaturePermissionBar(this);
        if (isToolBarVisible()) {
            pBarra->setBackgroundRole(QPalette::Base);
            pBarra->move(0, m_pToolBar->height());
        }
        connect(pBarra, &VCWebFeaturePermissionBar::featurePermissionProvided, pPage, &QWebEnginePage::setFeaturePermission);
        // The question belongs to the page that asked it, so the bar goes away when another load
        // starts.
        connect(pPage, &QWebEnginePage::loadStarted, pBarra, &QObject::deleteLater);
        pBarra->requestPermission(origen, eFeature);
    });
}

// --- The page ----------------------------------------------------------------------------------------------------------

void VCWebView::load(QUrl const &url)
{
    if (m_urlPrimera.isEmpty())
        m_urlPrimera = url;
    // At most one of these two members is filled. Links that the user follows don't change them.
    m_ultimaUrl = url;
    m_szUltimoHtml.clear();
    if (m_pComboUrl && m_pComboUrl->findText(url.toDisplayString()) < 0)
        m_pComboUrl->addItem(url.toDisplayString());
    // Shows the loading state at once. The engine's own loadStarted() calls it again, which sets
    // the same values.
    onLoadStarted();
    m_pEngineView->load(url);
}

void VCWebView::setHtml(QString const &szHtml, QString const &szUrlBase)
{
    m_ultimaUrl.clear();
    m_szUltimoHtml = szHtml;
    // m_szUltimoHtml keeps the whole text even if an empty page is loaded instead. The slot for
    // loadFinished() measures it again to recognise this case and report an error.
    m_pEngineView->setHtml(CabeEnElMotor(szHtml) ? szHtml : QString(), QUrl(szUrlBase));     // else the old page would stay
}

QString VCWebView::sourceCode() const
{
    // toHtml() answers later, so an event loop runs until the first of four events: the answer,
    // the end of the page, the end of its process, or the time limit. After the wait only the
    // local string is read, because the view may be gone by then.
    QEventLoop espera;
    const auto pHtml = std::make_shared<QString>();          // the answer may come after the wait has ended
    QWebEnginePage const *pPage = m_pEngineView->page();
    connect(pPage, &QObject::destroyed, &espera, &QEventLoop::quit);
    connect(pPage, &QWebEnginePage::renderProcessTerminated, &espera, &QEventLoop::quit);
    QTimer::singleShot(10000, &espera, &QEventLoop::quit);
    pPage->toHtml([pHtml, pEspera = QPointer<QEventLoop>(&espera)](QString const &szHtml) {
        *pHtml = szHtml;
        // The pointer is null if the wait is already over. quit() is queued because it would have
        // no effect on a loop that isn't running yet.
        if (pEspera)
            QMetaObject::invokeMethod(pEspera, &QEventLoop::quit, Qt::QueuedConnection);
    });
    VCEsperaServidor::Ejecuta(espera);
    return *pHtml;
}

void VCWebView::back() { m_pEngineView->back(); }
void VCWebView::forward() { m_pEngineView->forward(); }
void VCWebView::reload() { m_pEngineView->reload(); }
void VCWebView::stop() { m_pEngineView->stop(); }
QString VCWebView::selectedText() const { return m_pEngineView->selectedText(); }
QString VCWebView::title() const { return m_pEngineView->title(); }
QString VCWebView::url() const { return m_pEngineView->url().toString(); }
double VCWebView::zoomFactor() const { return m_pEngineView->zoomFactor(); }
void VCWebView::setZoomFactor(double dFactor) { m_pEngineView->setZoomFactor(dFactor); }
QWidget *VCWebView::GetWidgetPagina() const { return m_pEngineView; }
bool VCWebView::TieneFocoPagina() const { return m_pEngineView->hasFocus(); }

void VCWebView::MuestraInspector()
{
    if (m_pEngineView->page()->devToolsPage())
        return;
    auto *pSplitter = new QSplitter(Qt::Vertical);
    auto *pInspector = new QWebEngineView;
    // Takes the view out of this widget's layout; the splitter then fills its place there. The
    // sizes below are proportions: of 900 pixels the page gets about 600 and the tools 300.
    pSplitter->addWidget(m_pEngineView);
    pSplitter->addWidget(pInspector);
    pSplitter->setSizes({2000, 1000});
    static_cast<QBoxLayout *>(layout())->addWidget(pSplitter, 1);
    m_pEngineView->page()->setDevToolsPage(pInspector->page());
}

// Return in the address or in a page must not accept the form around the view.
void VCWebView::keyPressEvent(QKeyEvent *pEvent)
{
    // Other keys are ignored, so Qt offers them to the parent widget.
    pEvent->setAccepted(pEvent->key() == Qt::Key_Return || pEvent->key() == Qt::Key_Enter);
}

// --- Signals of the page -----------------------------------------------------------------------------------------------

void VCWebView::onStatusBarMessage(QString const &szText)
{
    GetGestorMensajes()->Send(VCGestorMensajes::Salida2, szText, VCGestorMensajes::Informacion, 0);
}

// Returns only "data:" for a page set as HTML, because its address contains the whole HTML.
static QString UrlParaEstado(QUrl const &url)
{
    return url.scheme() == QLatin1String("data") ? QStringLiteral("data:") : url.toDisplayString();
}

void VCWebView::SetProgreso(int nProgreso)
{
    if (m_pLineaProgreso)
        m_pLineaProgreso->SetProgreso(nProgreso);
}

void VCWebView::onLoadStarted()
{
    onStatusBarMessage(tr("Cargando..."));
    SetProgreso(0);
    if (m_pActionGo)
        m_pActionGo->setEnabled(false);
}

void VCWebView::onLoadProgress(int nProgress)
{
    if (nProgress >= 100)                                    // may come after loadFinished()
        return;
    SetProgreso(nProgress);
    onStatusBarMessage(tr("Cargando: %1").arg(UrlParaEstado(m_pEngineView->url())));
}

void VCWebView::onLoadFinished(bool bOK)
{
    SetProgreso(0);
    // Shows the address that was really reached, for example after a redirection. After an error
    // the typed text stays, so that the user can correct it.
    if (bOK && m_pComboUrl)
        m_pComboUrl->setEditText(UrlParaEstado(m_pEngineView->url()));
    onStatusBarMessage(bOK ? QString() : tr("Error al cargar: %1").arg(UrlParaEstado(m_pEngineView->url())));
}

bool VCWebView::SigueEnlace(QUrl const &url)
{
    const bool bLocal = url.scheme() == QLatin1String("file") || url.scheme() == QLatin1String("qrc");
    // True lets the page follow the link itself. With DelegateExternalLinks, a "file" link gives
    // true, while an "https" link is only reported and gives false. Links for new windows arrive
    // here as well.
    if (m_nDelegacion != DelegateAllLinks && (m_nDelegacion != DelegateExternalLinks || bLocal))
        return true;
    emit linkClicked(url);
    return false;
}

// An empty authenticator cancels the request.
void VCWebView::onAuthenticationRequired(QUrl const &urlRequest, QAuthenticator *pAuthenticator)
{
    // After a cancel the authenticator is unchanged, so it has to be emptied here.
    if (VCWebNetworkAccessManager::PideCredenciales(urlRequest, pAuthenticator))
        pAuthenticator->setOption(QStringLiteral("key"), authenticationKey(urlRequest, pAuthenticator->realm()));
    else
        *pAuthenticator = QAuthenticator();
}

void VCWebView::onProxyAuthenticationRequired(QUrl const &, QAuthenticator *pAuthenticator, QString const &szHostProxy)
{
    if (VCWebNetworkAccessManager::PideCredencialesProxy(szHostProxy, pAuthenticator))
        pAuthenticator->setOption(QStringLiteral("key"),
                                  proxyAuthenticationKey(pAuthenticator->user(), szHostProxy, pAuthenticator->realm()));
    else
        *pAuthenticator = QAuthenticator();
}

QByteArray VCWebView::authenticationKey(QUrl const &url, QString const &szRealm)
{
    // Scheme, user name, host, port and realm remain, so all pages of a server with the same realm
    // share one key. The password never gets into it.
    QUrl clave = url;
    clave.setFragment(szRealm);
    return "auth:" + clave.toEncoded(QUrl::RemovePassword | QUrl::RemovePath | QUrl::RemoveQuery);
}

QByteArray VCWebView::proxyAuthenticationKey(QString const &szUsuario, QString const &szHost, QString const &szRealm)
{
    QUrl clave;
    // The invented scheme keeps these keys apart from those of servers. As the user name is
    // included, each user of a proxy has a separate key.
    clave.setScheme(QStringLiteral("proxy-http"));
    clave.setUserName(szUsuario);
    clave.setHost(szHost);
    clave.setFragment(szRealm);
    return "auth:" + clave.toEncoded();
}

// --- Shared by all views -----------------------------------------------------------------------------------------------

QUrl VCWebView::GeneraUrlOk(QString const &szTexto)
{
    static const QRegularExpression conEsquema(QStringLiteral("^[a-zA-Z][a-zA-Z0-9+.-]*:(?!\\d+(/|$))"));     // but not host:port
    const QString szUrl = szTexto.trimmed();
    if (szUrl.isEmpty() || szUrl.contains(conEsquema))
        return QUrl(szUrl);
    return QUrl(QLatin1String(szUrl.startsWith(QLatin1String("//")) ? "http:" : "http://") + szUrl);
}

QUrl VCWebView::GetUrlHomeGuardada()
{
    return QUrl(VCWebSettings("general").value(QStringLiteral("home"), tr("about:blank")).toString());
}

// The engine only uses the proxy of the whole application. Without a proxy in the browser's settings, that is the system's.
static void AplicaProxyDelNavegador()
{
    VCWebSettings settings("proxy");
    const QString szCredencial = QStringLiteral("proxy/%1@%2").arg(settings.value(QStringLiteral("userName")).toString(),
                                                                   settings.value(QStringLiteral("hostName")).toString());
    const QNetworkProxy proxy = VCNetworkAccessManager::LeeProxy(settings, szCredencial);
    // Only DefaultProxy leaves the choice to the system. NoProxy would be set for the application,
    // too, and means direct connections.
    if (proxy.type() != QNetworkProxy::DefaultProxy)
        QNetworkProxy::setApplicationProxy(proxy);
    else
        QNetworkProxyFactory::setUseSystemConfiguration(true);
}

void VCWebView::LoadGlobalSettings()
{
    AplicaProxyDelNavegador();
    m_urlHome = GetUrlHomeGuardada();
    QWebEngineSettings *pMotor = QWebEngineSettings::defaultSettings();
    const VCWebSettings settings("websettings");
    for (VCInterruptorWeb const &fila : aInterruptoresWeb)
        pMotor->setAttribute(fila.eAtributo, settings.value(fila.pszClave, fila.bDefecto).toBool());
    for (VCFuenteWeb const &fila : aFuentesWeb) {
        // A switch that isn't stored gets the default of its table, but a font that isn't stored
        // keeps the engine's value.
        if (!settings.contains(fila.pszClave))
            continue;
        const auto fuente = settings.value(fila.pszClave).value<QFont>();
        pMotor->setFontFamily(fila.eFamilia, fuente.family());
        pMotor->setFontSize(fila.eSize, fuente.pointSize());
    }
}

VCWebNetworkAccessManager *VCWebView::GetNetworkAccessManager()
{
    // The application owns the manager, and the manager owns its cookie jar. The QPointer becomes
    // null when the application deletes them, so no dangling pointer is returned.
    static QPointer<VCWebNetworkAccessManager> pManager;
    if (!pManager) {
        pManager = new VCWebNetworkAccessManager(QCoreApplication::instance());
        pManager->setCookieJar(new VCNetworkCookieJar);
    }
    return pManager;
}

VCDownloadManagerDlg *VCWebView::GetDownloadManager()
{
    static QPointer<VCDownloadManagerDlg> pManager;
    if (!pManager) {
        pManager = new VCDownloadManagerDlg(GetMainWindow());
        // With a main window, that window deletes the dialog first and the QPointer is null by
        // then, so this delete does nothing.
        qAddPostRoutine([] { delete pManager; });            // without a main window: delete it before the engine
    }
    return pManager;
}
