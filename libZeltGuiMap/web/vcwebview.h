#pragma once
#include <QUrl>
#include <QWidget>

class QAuthenticator;
class QComboBox;
class QMenu;
class QToolBar;
class QToolButton;
class QWebEngineView;
class VCDownloadManagerDlg;
class VCProgressLineEdit;
class VCWebNetworkAccessManager;

// The embedded browser, which scripts can also use. Creating the first one starts the processes of the web engine. Messages
// go to the second output of the message manager, which programs show in the status bar.
class VCWebView : public QWidget
{
    Q_OBJECT
    Q_PROPERTY(bool focus READ TieneFocoPagina)
public:
    // The clicked links for which the view emits linkClicked() instead of following them.
    // Links to "file" and "qrc" aren't external.
    enum LinkDelegationPolicy { DontDelegateLinks, DelegateExternalLinks, DelegateAllLinks };
    Q_ENUM(LinkDelegationPolicy)

    explicit VCWebView(bool bToolBar, bool = false, QWidget *pParent = nullptr);
    ~VCWebView() override;

    Q_INVOKABLE int linkDelegationPolicy() const { return m_nDelegacion; }
    Q_INVOKABLE void setLinkDelegationPolicy(int nDelega) { m_nDelegacion = nDelega; }
    Q_INVOKABLE bool isToolBarVisible() const;
    Q_INVOKABLE void showToolBar();
    Q_INVOKABLE void hideToolBar();
    Q_INVOKABLE void load(QString const &szUrl) { load(QUrl(szUrl)); }
    Q_INVOKABLE void back();
    Q_INVOKABLE void forward();
    Q_INVOKABLE void reload();
    Q_INVOKABLE void stop();
    Q_INVOKABLE QString sourceCode() const;                  // waits for the page, 10 s at most; null without an answer
    Q_INVOKABLE void setSourceCode(QString const &szHtml, QString const &szUrlBase = QString()) { setHtml(szHtml, szUrlBase); }
    Q_INVOKABLE void setHtml(QString const &szHtml, QString const &szUrlBase = QString());
    Q_INVOKABLE QString selectedText() const;
    Q_INVOKABLE QString title() const;
    Q_INVOKABLE QString url() const;
    Q_INVOKABLE double zoomFactor() const;
    Q_INVOKABLE void setZoomFactor(double dFactor);

    void load(QUrl const &url);
    QUrl const &GetUltimaUrl() const { return m_ultimaUrl; }         // last address or HTML that was set; the other is empty
    QString const &GetUltimoHtml() const { return m_szUltimoHtml; }
    QWebEngineView *GetEngineView() const { return m_pEngineView; }
    QWidget *GetWidgetPagina() const;                        // GetEngineView() for code that doesn't know the engine
    bool TieneFocoPagina() const;
    void MuestraInspector();                                 // shows the engine's developer tools below the page

    // For owners with their own toolbar. The actions are: back, forward, home.
    QList<QAction *> GetActionsNavegacion() const;
    QToolButton *createToolButtonMenuZoom(QString const &szTexto);
    void SetUrlHome(QUrl const &url) { m_urlHomePropia = url; }      // only for this view

    static QUrl GeneraUrlOk(QString const &szTexto);         // returns the address that a typed text stands for
    static QUrl GetUrlHomeGuardada();
    static void LoadGlobalSettings();
    static VCWebNetworkAccessManager *GetNetworkAccessManager();     // these two are created at the first use
    static VCDownloadManagerDlg *GetDownloadManager();
    static QByteArray authenticationKey(QUrl const &url, QString const &szRealm);
    static QByteArray proxyAuthenticationKey(QString const &szUsuario, QString const &szHost, QString const &szRealm);

    static inline QUrl m_urlHome;
    static inline bool m_bPrivateBrowsing = false;           // no cookies, no list of downloads

signals:
    void linkClicked(QUrl const &url);
    void loadStarted();
    void loadProgress(int nProgress);
    void loadFinished(bool bOK);
    void urlChanged(QUrl const &url);
    void zoomFactorChanged(double dFactor);                  // changed by the user

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;

private:
    void ConectaPagina();
    void SetProgreso(int nProgreso);
    void onLoadStarted();
    void onLoadProgress(int nProgress);
    void onLoadFinished(bool bOK);
    bool SigueEnlace(QUrl const &url);
    static void onStatusBarMessage(QString const &szText);
    static void onAuthenticationRequired(QUrl const &urlRequest, QAuthenticator *pAuthenticator);
    static void onProxyAuthenticationRequired(QUrl const &urlRequest, QAuthenticator *pAuthenticator, QString const &szHostProxy);

    // vcwebview_barra.cpp
    void ConfiguraAccionesQt();
    void CreaMenuZoom();
    QMenu *CreaMenuHerramientas();
    void PopulateToolBar();
    void Visita(QUrl const &url);
    void CambiaZoom(double dFactor);
    void onComboEditTextChanged(QString const &szText);
    void onGo();
    void onVerCodigoFuente();

    static inline bool m_bInicializado = false;

    QWebEngineView *m_pEngineView = nullptr;
    QUrl m_urlPrimera;
    QUrl m_urlHomePropia;
    QUrl m_ultimaUrl;
    QString m_szUltimoHtml;
    int m_nDelegacion = DontDelegateLinks;
    QAction *m_pActionHome = nullptr;
    QMenu *m_pMenuZoom = nullptr;
    QToolBar *m_pToolBar = nullptr;                          // these four are null without a toolbar
    QComboBox *m_pComboUrl = nullptr;
    VCProgressLineEdit *m_pLineaProgreso = nullptr;
    QAction *m_pActionGo = nullptr;
};
