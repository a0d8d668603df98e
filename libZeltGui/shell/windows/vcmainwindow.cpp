#include "vcmainwindow.h"
#include "vcbarramenus.h"
#include "vcsettingsmainwindow.h"
#include "vcview.h"
#include <QApplication>
#include <QLabel>
#include <QProgressBar>
#include <QStatusBar>
#include <QTimer>

VCMainWindow *g_pTheMainWindow = nullptr;
bool g_bMultiplesMainWindows = false;
QList<VCMainWindow *> g_aMainWindows;

static const QString szGrupoSettings = QStringLiteral("MainWindow");

VCMainWindow *GetMainWindow()
{
    if (!g_bMultiplesMainWindows)
        return g_pTheMainWindow;
    auto *pActiva = qobject_cast<VCMainWindow *>(QApplication::activeWindow());
    if (pActiva && g_aMainWindows.contains(pActiva))
        return pActiva;
    return g_aMainWindows.isEmpty() ? nullptr : g_aMainWindows.last();
}

void SetMultiplesMainWindows(bool bMultiples)
{
    g_bMultiplesMainWindows = bMultiples;
}

VCMainWindow::VCMainWindow(QString const &szNombre, QWidget *pParent, Qt::WindowFlags flags)
    : QMainWindow(pParent, flags), m_szNombre(szNombre), m_pStatusBar(new QStatusBar)
{
    setMenuBar(new VCBarraMenus);
    setStatusBar(m_pStatusBar);
    g_pTheMainWindow = this;
    if (g_bMultiplesMainWindows)
        g_aMainWindows.append(this);
}

VCMainWindow::~VCMainWindow()
{
    for (VCView *pView : qAsConst(m_aViews))
        if (pView)
            pView->m_pMainWindow = nullptr;
    m_aViews.clear();
    if (g_pTheMainWindow == this)
        g_pTheMainWindow = nullptr;
    g_aMainWindows.removeAll(this);
}

void VCMainWindow::LoadSettings(unsigned short nFlags)
{
    VCSettingsMainWindow(szGrupoSettings).LoadSettings(this, nFlags, true);
}

void VCMainWindow::SaveSettings(unsigned short nFlags) const
{
    VCSettingsMainWindow(szGrupoSettings).SaveSettings(this, nFlags);
}

bool VCMainWindow::ExistenSettings() const
{
    return VCSettings().childGroups().contains(szGrupoSettings);
}

void VCMainWindow::InitProgressBar(QString const &szTitulo, QString const &szSendaIcono)
{
    if (!m_pIconoProgreso) {
        m_pIconoProgreso = new QLabel(this);
        m_pIconoProgreso->setScaledContents(true);
        m_pTituloProgreso = new QLabel(this);
        m_pBarraProgreso = new QProgressBar(this);
        m_pBarraProgreso->setRange(0, 100);
        m_pRelojProgreso = new QTimer(this);
        m_pRelojProgreso->setSingleShot(true);
        connect(m_pRelojProgreso, &QTimer::timeout, this, [this] { setValueProgressBar(m_nProgreso); });
    }
    m_pIconoProgreso->setPixmap(QPixmap(szSendaIcono));
    m_pIconoProgreso->setMaximumSize(m_pStatusBar->height(), m_pStatusBar->height());
    m_pTituloProgreso->setText(szTitulo);
    if (m_pBarraProgreso->maximumHeight() == QWIDGETSIZE_MAX) {
        const int nAlto = m_pTituloProgreso->sizeHint().height();
        m_pBarraProgreso->setMaximumSize(20 * nAlto, nAlto);
    }
    m_pRelojProgreso->stop();
    m_pBarraProgreso->setValue(m_nProgreso = 0);
    EndProgressBar();                            // removes the widgets, so that they aren't added twice
    m_pStatusBar->addPermanentWidget(m_pIconoProgreso);
    m_pStatusBar->addPermanentWidget(m_pTituloProgreso);
    m_pStatusBar->addPermanentWidget(m_pBarraProgreso);
    m_pIconoProgreso->setVisible(!szSendaIcono.isEmpty());
    m_pTituloProgreso->show();
    m_pBarraProgreso->show();
}

void VCMainWindow::EndProgressBar()
{
    if (!m_pIconoProgreso)
        return;
    for (QWidget *pWidget : {static_cast<QWidget *>(m_pIconoProgreso), static_cast<QWidget *>(m_pTituloProgreso),
                             static_cast<QWidget *>(m_pBarraProgreso)}) {
        m_pStatusBar->removeWidget(pWidget);
        pWidget->hide();
    }
}

void VCMainWindow::setTitleProgressBar(QString const &szTitulo)
{
    if (m_pTituloProgreso)
        m_pTituloProgreso->setText(szTitulo);
}

// Repaints the bar at most every 40 ms, so that it doesn't slow down the work.
void VCMainWindow::setValueProgressBar(int nValor)
{
    m_nProgreso = nValor;
    if (!m_pBarraProgreso || m_pRelojProgreso->isActive() || m_pBarraProgreso->value() == nValor)
        return;
    m_pBarraProgreso->setValue(nValor);
    m_pRelojProgreso->start(40);
}
