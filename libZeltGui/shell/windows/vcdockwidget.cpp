#include "vcdockwidget.h"
#include "vctitlebarwidget.h"
#include <QCoreApplication>
#include <QHoverEvent>
#include <QMainWindow>
#include <QScopedValueRollback>
#include <QTabBar>
#include <QTimer>
#include <QToolBar>
#include <QToolButton>

namespace {
constexpr int nMargenPuntero = 10;       // pixels around a dock that still belong to it
constexpr int nEsperaOcultar = 500;      // milliseconds

struct VCFilaLado
{
    char const *pszTitulo;
    Qt::DockWidgetArea areaDock;
    Qt::ToolBarArea areaToolbar;
    Qt::Orientation orientacion;
    QTabBar::Shape forma;
};
const VCFilaLado aLados[VCDockWidget::eLados] = {
    {QT_TRANSLATE_NOOP("QDockWidget", "Docks izquierda"), Qt::LeftDockWidgetArea, Qt::LeftToolBarArea, Qt::Vertical, QTabBar::RoundedWest},
    {QT_TRANSLATE_NOOP("QDockWidget", "Docks derecha"), Qt::RightDockWidgetArea, Qt::RightToolBarArea, Qt::Vertical, QTabBar::RoundedEast},
    {QT_TRANSLATE_NOOP("QDockWidget", "Docks arriba"), Qt::TopDockWidgetArea, Qt::TopToolBarArea, Qt::Horizontal, QTabBar::RoundedNorth},
    {QT_TRANSLATE_NOOP("QDockWidget", "Docks abajo"), Qt::BottomDockWidgetArea, Qt::BottomToolBarArea, Qt::Horizontal, QTabBar::RoundedSouth},
};

void CreaToolbarsLaterales(QMainWindow *pVentana)
{
    for (int nLado = 0; nLado < VCDockWidget::eLados; nLado++) {
        VCFilaLado const &fila = aLados[nLado];
        auto *pTabBar = new QTabBar;
        pTabBar->setShape(fila.forma);
        pTabBar->setDrawBase(false);
        pTabBar->setDocumentMode(true);
        pTabBar->setMovable(true);
        auto *pToolbar = new QToolBar(QCoreApplication::translate("QDockWidget", fila.pszTitulo), pVentana);
        pToolbar->setObjectName(QLatin1String(VCDockWidget::GetNombreToolbarMain(nLado)));
        pToolbar->setOrientation(fila.orientacion);
        pToolbar->setAllowedAreas(fila.areaToolbar);
        pToolbar->setFloatable(false);
        pToolbar->setMovable(false);
        pToolbar->addWidget(pTabBar);
        pToolbar->hide();
        pVentana->addToolBar(fila.areaToolbar, pToolbar);
    }
}

QTabBar *GetTabBar(QToolBar const *pToolbar)
{
    return pToolbar ? pToolbar->findChild<QTabBar *>() : nullptr;
}
}

static char const *const _aszToolbarsMain[VCDockWidget::eLados] = {"LeftDocks", "RightDocks", "TopDocks", "BottomDocks"};

VCDockWidget::VCDockWidget(QString const &szTitulo, QWidget *pParent, Qt::WindowFlags flags)
    : QDockWidget(szTitulo, pParent, flags)
{
    Init();
}

VCDockWidget::VCDockWidget(QWidget *pParent, Qt::WindowFlags flags) : QDockWidget(pParent, flags)
{
    Init();
}

VCDockWidget::~VCDockWidget()
{
    removeEventFilter(this);
    delete m_pTimerOcultar;
    QuitaTab();
}

void VCDockWidget::Init()
{
    m_pTitleBar = new VCTitleBarWidget(this);
    setTitleBarWidget(m_pTitleBar);
    m_pTitleBar->m_pBotonAutoOcultar->setDown(true);
    m_pTimerOcultar = new QTimer(this);
    m_pTimerOcultar->setSingleShot(true);
    connect(m_pTimerOcultar, &QTimer::timeout, this, &QWidget::hide);
    connect(this, &QDockWidget::dockLocationChanged, this, &VCDockWidget::onLocationChanged);
    connect(this, &QDockWidget::topLevelChanged, this, &VCDockWidget::onTopLevelChanged);
    AdoptaPadre();
    installEventFilter(this);
}

// Called in the constructor, and again when the dock moves to another window.
void VCDockWidget::AdoptaPadre()
{
    if (m_pPadre == parentWidget())
        return;
    if (m_pPadre)
        m_pPadre->removeEventFilter(this);
    QuitaTab();
    m_pPadre = parentWidget();
    if (!m_pPadre)
        return;
    if (GetVentana() && !GetToolbarMain(eIzquierda))
        CreaToolbarsLaterales(GetVentana());
    m_pPadre->installEventFilter(this);
}

QMainWindow *VCDockWidget::GetVentana() const
{
    return qobject_cast<QMainWindow *>(parentWidget());
}

int VCDockWidget::GetLado() const
{
    QMainWindow *pVentana = GetVentana();
    if (!pVentana || isFloating())
        return -1;
    const Qt::DockWidgetArea area = pVentana->dockWidgetArea(const_cast<VCDockWidget *>(this));
    const auto pFila = std::find_if(std::begin(aLados), std::end(aLados),
                                    [area](VCFilaLado const &fila) { return fila.areaDock == area; });
    return pFila == std::end(aLados) ? -1 : int(pFila - std::begin(aLados));
}

QList<VCDockWidget *> VCDockWidget::GetDocksMismaArea() const
{
    QList<VCDockWidget *> aDocks;
    const int nLado = GetLado();
    if (nLado < 0)
        return aDocks;
    const auto aTodos = GetVentana()->findChildren<VCDockWidget *>();
    for (VCDockWidget *pDock : aTodos)
        if (pDock != this && pDock->GetLado() == nLado && (pDock->m_bAutoOcultable || pDock->isVisible()))
            aDocks.append(pDock);
    return aDocks;
}

char const *VCDockWidget::GetNombreToolbarMain(int nLado)
{
    return _aszToolbarsMain[nLado];
}

QToolBar *VCDockWidget::GetToolbarMain(QMainWindow const *pVentana, int nLado)
{
    return pVentana ? pVentana->findChild<QToolBar *>(QLatin1String(GetNombreToolbarMain(nLado))) : nullptr;
}

QToolBar *VCDockWidget::GetToolbarMain(int nLado) const
{
    return GetToolbarMain(GetVentana(), nLado);
}

int VCDockWidget::GetTabToolbarMain() const
{
    for (int i = 0; m_pTabBar && i < m_pTabBar->count(); i++)
        if (m_pTabBar->tabData(i).value<VCDockWidget *>() == this)
            return i;
    return -1;
}

void VCDockWidget::QuitaTab()
{
    const int nTab = GetTabToolbarMain();
    if (nTab < 0)
        return;
    m_pTabBar->removeTab(nTab);
    // Finds the toolbar through the tab bar, not by name: the dock may already be in another
    // window, or the window may be being deleted.
    auto *pToolbar = qobject_cast<QToolBar *>(m_pTabBar->parentWidget());
    if (m_pTabBar->count() == 0 && pToolbar && qobject_cast<QMainWindow *>(pToolbar->parentWidget()))
        pToolbar->hide();
}

void VCDockWidget::setWindowTitle(QString const &szTitulo)
{
    const int nTab = GetTabToolbarMain();
    if (nTab >= 0)
        m_pTabBar->setTabText(nTab, szTitulo);
    QDockWidget::setWindowTitle(szTitulo);
}

void VCDockWidget::SetAutoOcultable(bool bAutoOcultable, bool bPropagar)
{
    const bool bAntes = m_bAutoOcultable;
    m_bAutoOcultable = bAutoOcultable;
    if (bAutoOcultable) {
        m_pTitleBar->m_pBotonAutoOcultar->show();
        m_pTitleBar->m_pBotonFlotar->hide();
        m_pTitleBar->m_pBotonCerrar->show();
        m_pTitleBar->m_pBotonAutoOcultar->setDown(false);
        if (GetLado() >= 0)
            onLocationChanged(Qt::NoDockWidgetArea);
    } else {
        m_pTimerOcultar->stop();
        m_pTitleBar->m_pBotonAutoOcultar->setVisible(!isFloating());
        m_pTitleBar->m_pBotonFlotar->setVisible(!isFloating());
        m_pTitleBar->m_pBotonCerrar->setVisible(!isFloating());
        m_pTitleBar->m_pBotonAutoOcultar->setDown(true);
        QuitaTab();
        if (bAntes && !isVisible()) {
            // The neighbours may still hide automatically: setVisible() must not adopt their mode again.
            const QScopedValueRollback<bool> cambiando(m_bCambiandoModo, true);
            show();
        }
    }
    if (!bPropagar)
        return;
    const auto aDocks = GetDocksMismaArea();
    for (VCDockWidget *pDock : aDocks)
        if (pDock->m_bAutoOcultable != m_bAutoOcultable)
            pDock->SetAutoOcultable(m_bAutoOcultable, false);
}

void VCDockWidget::SetAutoOcultableSegunArea()
{
    const auto aDocks = GetDocksMismaArea();
    SetAutoOcultable(!aDocks.isEmpty() && aDocks.first()->m_bAutoOcultable, false);
}

void VCDockWidget::ShowDockAutoOcultable()
{
    const auto aDocks = GetDocksMismaArea();
    for (VCDockWidget *pDock : aDocks) {
        if (pDock->m_pTimerOcultar->isActive()) {
            pDock->m_pTimerOcultar->stop();
            pDock->hide();
        }
    }
    m_pTimerOcultar->stop();
    show();
    const int nTab = GetTabToolbarMain();
    if (nTab >= 0)
        m_pTabBar->setCurrentIndex(nTab);
}

void VCDockWidget::HideDockAutoOcultable()
{
    if (!m_pTimerOcultar->isActive())
        m_pTimerOcultar->start(nEsperaOcultar);
}

void VCDockWidget::setVisible(bool bVisible)
{
    const bool bAntes = isVisible();
    QDockWidget::setVisible(bVisible);
    if (!bAntes && bVisible && !m_bAutoOcultable && !m_bCambiandoModo && !isFloating()
        && parentWidget() && parentWidget()->isVisible())
        SetAutoOcultableSegunArea();
}

void VCDockWidget::onLocationChanged(Qt::DockWidgetArea)
{
    if (!m_bAutoOcultable || !GetVentana())
        return;
    QuitaTab();
    const int nLado = GetLado();
    QToolBar *pToolbar = nLado < 0 ? nullptr : GetToolbarMain(nLado);
    QTabBar *pTabBar = GetTabBar(pToolbar);
    if (!pTabBar)
        return;
    static const int nTipo = qRegisterMetaType<VCDockWidget *>("VCDockWidget*");
    Q_UNUSED(nTipo)
    const int nTab = pTabBar->addTab(windowTitle());
    pTabBar->setTabData(nTab, QVariant::fromValue(this));
    pToolbar->show();
    m_nLado = nLado;
    m_pTabBar = pTabBar;
}

void VCDockWidget::onTopLevelChanged(bool bFlotante)
{
    if (bFlotante) {
        SetAutoOcultable(false, false);
        if (!m_bPulsado)
            setTitleBarWidget(nullptr);          // null: the system's title bar. While dragging, this waits for the release
    } else {
        SetAutoOcultableSegunArea();
        setTitleBarWidget(m_pTitleBar);
    }
}

void VCDockWidget::onFloating()
{
    setFloating(!isFloating());
}

void VCDockWidget::onAutoOcultable()
{
    SetAutoOcultable(!m_bAutoOcultable, true);
}

// Filters events of the dock and of its window, and stops none of them.
bool VCDockWidget::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    switch (pEvento->type()) {
    case QEvent::ParentChange:
        if (pObjeto == this)
            AdoptaPadre();
        break;
    case QEvent::Leave:
        m_bPulsado = false;
        break;
    case QEvent::MouseButtonPress:
        if (ContienePuntero(static_cast<QMouseEvent *>(pEvento)->globalPos()))
            m_bPulsado = true;
        break;
    case QEvent::MouseButtonRelease:
        m_bPulsado = false;
        if (pObjeto == this)
            setTitleBarWidget(isFloating() ? nullptr : m_pTitleBar);
        PunteroEn(static_cast<QMouseEvent *>(pEvento)->globalPos());
        break;
    case QEvent::HoverMove:
        PunteroEn(static_cast<QWidget *>(pObjeto)->mapToGlobal(static_cast<QHoverEvent *>(pEvento)->pos()));
        break;
    default:
        break;
    }
    return false;
}

bool VCDockWidget::ContienePuntero(QPoint const &posGlobal) const
{
    const QMargins margen(nMargenPuntero, nMargenPuntero, nMargenPuntero, nMargenPuntero);
    return rect().marginsAdded(margen).contains(mapFromGlobal(posGlobal));
}

void VCDockWidget::PunteroEn(QPoint const &posGlobal)
{
    if (!m_bAutoOcultable || m_bPulsado)
        return;
    const int nTab = GetTabToolbarMain();
    if (nTab >= 0 && m_pTabBar->isVisible() && m_pTabBar->tabAt(m_pTabBar->mapFromGlobal(posGlobal)) == nTab)
        ShowDockAutoOcultable();
    else if (ContienePuntero(posGlobal))
        m_pTimerOcultar->stop();
    else if (isVisible() && !(isActiveWindow() && isFloating()))
        HideDockAutoOcultable();
}
