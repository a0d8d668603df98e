/*
 * Creates the actions, menus and toolbar of the browser view and handles their use. Typed texts
 * are completed by GeneraUrlOk() before they are loaded, the entries for the home page and the
 * first page go through Visita(), and zoom entries through CambiaZoom(). Actions and zoom menu
 * exist in every view, as owners may put them in a toolbar of their own. The combo box, its
 * progress line and the button for loading come only with PopulateToolBar(), so Visita() has to
 * test for null.
 */
#include "vcwebview.h"
#include "shell/vcgestorrecursos.h"
#include "vcdownloadmanagerdlg.h"
#include "vcprogresslineedit.h"
#include "vcwebconfigdlg.h"
#include <QComboBox>
#include <QFontDatabase>
#include <QMenu>
#include <QPlainTextEdit>
#include <QPointer>
#include <QToolBar>
#include <QToolButton>
#include <QWebEngineView>

static QIcon IconoWeb(VCGestorRecursos::EIdIcono eIcono)
{
    return GetGestorRecursos()->GetIcono(eIcono);
}

// The button doesn't become the owner of the menu, which needs a parent of its own. The button
// itself has no parent until it is added to a toolbar or layout.
static QToolButton *NuevoBotonDeMenuWeb(VCGestorRecursos::EIdIcono eIcono, QString const &szTexto, QMenu *pMenu)
{
    auto *pBoton = new QToolButton;
    pBoton->setPopupMode(QToolButton::InstantPopup);
    pBoton->setIcon(IconoWeb(eIcono));
    pBoton->setText(szTexto);
    pBoton->setToolTip(szTexto);
    pBoton->setMenu(pMenu);
    return pBoton;
}

void VCWebView::ConfiguraAccionesQt()
{
    m_pEngineView->pageAction(QWebEnginePage::Back)->setIcon(IconoWeb(VCGestorRecursos::tg_arrow_left));
    m_pEngineView->pageAction(QWebEnginePage::Forward)->setIcon(IconoWeb(VCGestorRecursos::tg_arrow_right));
    m_pEngineView->pageAction(QWebEnginePage::Reload)->setIcon(IconoWeb(VCGestorRecursos::tg_refrescar));
    m_pEngineView->pageAction(QWebEnginePage::Stop)->setIcon(IconoWeb(VCGestorRecursos::tg_cerrar));
    m_pActionHome = new QAction(IconoWeb(VCGestorRecursos::a_web_home), tr("Página de inicio"), this);
    // Both addresses are read at each click, so a later SetUrlHome() or a change of the settings
    // takes effect without a new connection.
    connect(m_pActionHome, &QAction::triggered, this, [this] { Visita(m_urlHomePropia.isEmpty() ? m_urlHome : m_urlHomePropia); });
}

QList<QAction *> VCWebView::GetActionsNavegacion() const
{
    return {m_pEngineView->pageAction(QWebEnginePage::Back), m_pEngineView->pageAction(QWebEnginePage::Forward), m_pActionHome};
}

void VCWebView::CreaMenuZoom()
{
    m_pMenuZoom = new QMenu(this);
    m_pMenuZoom->addAction(IconoWeb(VCGestorRecursos::tg_ampliar), tr("Aumentar zoom"), this,
                           [this] { CambiaZoom(zoomFactor() + 0.1); });
    m_pMenuZoom->addAction(IconoWeb(VCGestorRecursos::tg_reducir), tr("Reducir zoom"), this,
                           [this] { CambiaZoom(zoomFactor() - 0.1); });
    m_pMenuZoom->addAction(tr("Zoom normal"), this, [this] { CambiaZoom(1.0); });
}

QToolButton *VCWebView::createToolButtonMenuZoom(QString const &szTexto)
{
    return NuevoBotonDeMenuWeb(VCGestorRecursos::tg_lupa, szTexto, m_pMenuZoom);
}

QMenu *VCWebView::CreaMenuHerramientas()
{
    auto *pMenu = new QMenu(this);
    pMenu->addAction(m_pActionHome);
    // The first address that load() received. It stays empty while the user has only opened pages
    // through the engine directly.
    pMenu->addAction(tr("Página primera de esta sesión"), this, [this] { Visita(m_urlPrimera); });
    pMenu->addSeparator();
    pMenu->addAction(tr("Ver descargas"), this, [] { GetDownloadManager()->Muestra(); });
    pMenu->addAction(tr("Ver código fuente"), this, &VCWebView::onVerCodigoFuente);
    pMenu->addSeparator();
    pMenu->addAction(IconoWeb(VCGestorRecursos::tg_propiedades), tr("Configuración"), this, [this] {
        // open() returns at once, so the dialog must be on the heap and delete itself when it is
        // closed.
        auto *pDlg = new VCWebConfigDlg(m_pEngineView->url(), this);
        pDlg->setAttribute(Qt::WA_DeleteOnClose);
        pDlg->open();
    });
    return pMenu;
}

void VCWebView::PopulateToolBar()
{
    m_pLineaProgreso = new VCProgressLineEdit;
    m_pComboUrl = new QComboBox;
    m_pComboUrl->setLineEdit(m_pLineaProgreso);
    m_pComboUrl->setMinimumWidth(200);
    m_pComboUrl->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);      // addresses may be very long
    m_pComboUrl->setSizePolicy(QSizePolicy::MinimumExpanding, QSizePolicy::Fixed);
    // This slot uses m_pActionGo without a test, so the text of the combo box must not change
    // before that action is created below.
    connect(m_pComboUrl, &QComboBox::editTextChanged, this, &VCWebView::onComboEditTextChanged);
    connect(m_pComboUrl, &QComboBox::textActivated, this, [this](QString const &szUrl) {
        // Goes directly to the engine: GetUltimaUrl() keeps the address that was last given to
        // load(). The focus then moves to the page, ready for scrolling with the keyboard.
        m_pEngineView->load(GeneraUrlOk(szUrl));
        m_pEngineView->setFocus();
    });

    m_pToolBar->setIconSize(QSize(16, 16));
    m_pToolBar->addAction(m_pEngineView->pageAction(QWebEnginePage::Back));
    m_pToolBar->addAction(m_pEngineView->pageAction(QWebEnginePage::Forward));
    m_pToolBar->addWidget(m_pComboUrl);
    m_pActionGo = m_pToolBar->addAction(IconoWeb(VCGestorRecursos::tn_siguienteobjeto), tr("Cargar página"), this, &VCWebView::onGo);
    m_pToolBar->addAction(m_pEngineView->pageAction(QWebEnginePage::Reload));
    m_pToolBar->addAction(m_pEngineView->pageAction(QWebEnginePage::Stop));
    m_pToolBar->addWidget(createToolButtonMenuZoom(tr("Zoom")));
    m_pToolBar->addWidget(NuevoBotonDeMenuWeb(VCGestorRecursos::tj_config, tr("Herramientas"), CreaMenuHerramientas()));
}

bool VCWebView::isToolBarVisible() const
{
    // Uses isHidden() because isVisible() would also be false while the view itself isn't shown
    // yet.
    return m_pToolBar && !m_pToolBar->isHidden();
}

void VCWebView::showToolBar()
{
    if (m_pToolBar)
        m_pToolBar->show();
}

void VCWebView::hideToolBar()
{
    if (m_pToolBar)
        m_pToolBar->hide();
}

void VCWebView::Visita(QUrl const &url)
{
    if (m_pComboUrl)
        m_pComboUrl->setEditText(url.toDisplayString());
    m_pEngineView->load(url);
}

void VCWebView::CambiaZoom(double dFactor)
{
    // setZoomFactor() alone emits nothing, so owners who call it don't get their own change back.
    // At 5.0, the engine's maximum, the menu asks for 5.1 and the signal reports 5.0.
    setZoomFactor(dFactor);
    emit zoomFactorChanged(zoomFactor());                    // not dFactor: the engine has limits
}

void VCWebView::onComboEditTextChanged(QString const &szText)
{
    m_pActionGo->setEnabled(GeneraUrlOk(szText) != m_pEngineView->url());
}

void VCWebView::onGo()
{
    const QUrl url = GeneraUrlOk(m_pComboUrl->currentText());
    if (url != m_pEngineView->url())
        load(url);
}

void VCWebView::onVerCodigoFuente()
{
    auto *pTexto = new QPlainTextEdit(this);                 // a child: otherwise a modal form would block it
    pTexto->setWindowFlag(Qt::Window);
    pTexto->setAttribute(Qt::WA_DeleteOnClose);
    pTexto->setWindowTitle(tr("Código fuente de %1").arg(title()));
    pTexto->setFont(QFontDatabase::systemFont(QFontDatabase::FixedFont));
    pTexto->setMinimumWidth(640);
    pTexto->resize(760, 520);
    // Opens empty and is filled when the engine answers, without blocking as sourceCode() does.
    // The user may close the window before that, hence the QPointer.
    pTexto->show();
    m_pEngineView->page()->toHtml([pVivo = QPointer<QPlainTextEdit>(pTexto)](QString const &szHtml) {
        if (pVivo)
            pVivo->setPlainText(szHtml);
    });
}
