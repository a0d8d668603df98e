#include "vcmainwindowdezazodaz.h"
#include "catalogue/frames/marco.h"
#include "model/vcmapobjeto.h"
#include "vcgestorrecursos.h"
#include "vcviewdezazodaz.h"
#include <QActionGroup>
#include <QApplication>
#include <QCloseEvent>
#include <QMdiArea>
#include <QMdiSubWindow>
#include <QMenu>
#include <QPointer>
#include <QScopedValueRollback>
#include <QShortcut>
#include <QStackedWidget>
#include <QTabWidget>
#include <QTimer>
#include <QVBoxLayout>

// Doubles each "&", which would otherwise be a mnemonic.
static QString SinMnemonico(QString szTexto)
{
    return szTexto.replace(QLatin1Char('&'), QLatin1String("&&"));
}

VCMainWindowDezAzodaz::VCMainWindowDezAzodaz(QString const &szNombre, QWidget *pParent, Qt::WindowFlags flags)
    : VCMainWindowMap(szNombre, pParent, flags)
{
    auto *pCentral = new QWidget(this);
    m_pLayoutCentral = new QVBoxLayout(pCentral);
    m_pLayoutCentral->setContentsMargins(0, 0, 0, 0);
    setCentralWidget(pCentral);
}

VCMainWindowDezAzodaz::~VCMainWindowDezAzodaz()
{
    if (m_pMarcoCentral)
        m_pMarcoCentral->disconnect(this);               // it still emits signals while it is destroyed
}

// --- frame

void VCMainWindowDezAzodaz::Init(EMIModoArranqueMarco eModo)
{
    QList<VCViewDezAzodaz *> aViews;
    VCViewDezAzodaz *pActual = GetCurrentView();
    const bool bPrimero = !m_pMarcoCentral;
    if (!bPrimero) {
        GetAllViews(aViews);
        m_pMarcoCentral->disconnect(this);
        for (VCViewDezAzodaz *pView : qAsConst(aViews))
            RemoveView(pView);
        delete m_pMarcoCentral;
    }
    m_nModoMarco = eModo;
    CreaMarco();
    m_pLayoutCentral->addWidget(m_pMarcoCentral);
    m_pMarcoCentral->show();                             // the layout alone would show it later
    for (VCViewDezAzodaz *pView : qAsConst(aViews)) {
        AddView(pView);
        pView->show();
    }
    if (pActual)
        SetCurrentView(pActual);
    if (!bPrimero)
        return;
    const auto atajo = [this](int nTecla) { return new QShortcut(QKeySequence(Qt::CTRL + nTecla), this); };
    connect(atajo(Qt::Key_F4), &QShortcut::activated, this, qOverload<>(&VCMainWindowDezAzodaz::closeView));
}

// Handles these keys if no view has used them. They aren't shortcuts, as lists have a command on Ctrl+F5:
// with two shortcuts for one key, neither works.
void VCMainWindowDezAzodaz::keyPressEvent(QKeyEvent *pEvento)
{
    if (pEvento->modifiers() == Qt::ControlModifier && pEvento->key() == Qt::Key_F5)
        prevView();
    else if (pEvento->modifiers() == Qt::ControlModifier && pEvento->key() == Qt::Key_F6)
        nextView();
    else
        VCMainWindowMap::keyPressEvent(pEvento);
}

void VCMainWindowDezAzodaz::CreaMarco()
{
    if (m_nModoMarco == EMIModoArranqueMarco::MDI) {
        auto *pMdi = new QMdiArea(this);
        pMdi->setBackground(palette().color(QPalette::Window).darker(108));
        connect(pMdi, &QMdiArea::subWindowActivated, this, &VCMainWindowDezAzodaz::currentChangedMdiCentral);
        m_pMarcoCentral = pMdi;
    } else if (m_nModoMarco == EMIModoArranqueMarco::SDI) {
        auto *pPila = new QStackedWidget(this);
        connect(pPila, &QStackedWidget::currentChanged, this, &VCMainWindowDezAzodaz::currentChangedTabCentral);
        m_pMarcoCentral = pPila;
    } else {
        auto *pTabs = new QTabWidget(this);
        pTabs->setTabsClosable(true);
        pTabs->setMovable(true);
        pTabs->setDocumentMode(true);
        connect(pTabs, &QTabWidget::currentChanged, this, &VCMainWindowDezAzodaz::currentChangedTabCentral);
        connect(pTabs, &QTabWidget::tabCloseRequested, this, qOverload<int>(&VCMainWindowDezAzodaz::closeView));
        m_pMarcoCentral = pTabs;
    }
}

void VCMainWindowDezAzodaz::changeModoMarcoTo(EMIModoArranqueMarco nModo)
{
    if (nModo >= EMIModoArranqueMarco::Tab && nModo <= EMIModoArranqueMarco::SDI && nModo != m_nModoMarco)
        Init(nModo);
}

void VCMainWindowDezAzodaz::changeModoMarcoToTAB() { changeModoMarcoTo(EMIModoArranqueMarco::Tab); }
void VCMainWindowDezAzodaz::changeModoMarcoToMDI() { changeModoMarcoTo(EMIModoArranqueMarco::MDI); }
void VCMainWindowDezAzodaz::changeModoMarcoToSDI() { changeModoMarcoTo(EMIModoArranqueMarco::SDI); }

// --- views: the frame has one of the three classes below, or is null

static VCViewDezAzodaz *ViewDe(QMdiSubWindow const *pVentana)
{
    return pVentana ? qobject_cast<VCViewDezAzodaz *>(pVentana->widget()) : nullptr;
}

int VCMainWindowDezAzodaz::GetNumeroViews() const
{
    if (auto *pMdi = qobject_cast<QMdiArea *>(m_pMarcoCentral))
        return pMdi->subWindowList().size();
    if (auto *pPila = qobject_cast<QStackedWidget *>(m_pMarcoCentral))
        return pPila->count();
    auto *pTabs = qobject_cast<QTabWidget *>(m_pMarcoCentral);
    return pTabs ? pTabs->count() : 0;
}

VCViewDezAzodaz *VCMainWindowDezAzodaz::GetView(int nIndex) const
{
    if (auto *pMdi = qobject_cast<QMdiArea *>(m_pMarcoCentral))
        return ViewDe(pMdi->subWindowList().value(nIndex));
    if (auto *pPila = qobject_cast<QStackedWidget *>(m_pMarcoCentral))
        return qobject_cast<VCViewDezAzodaz *>(pPila->widget(nIndex));
    auto *pTabs = qobject_cast<QTabWidget *>(m_pMarcoCentral);
    return pTabs ? qobject_cast<VCViewDezAzodaz *>(pTabs->widget(nIndex)) : nullptr;
}

VCViewDezAzodaz *VCMainWindowDezAzodaz::GetCurrentView() const
{
    if (auto *pMdi = qobject_cast<QMdiArea *>(m_pMarcoCentral))
        return ViewDe(pMdi->activeSubWindow());
    if (auto *pPila = qobject_cast<QStackedWidget *>(m_pMarcoCentral))
        return qobject_cast<VCViewDezAzodaz *>(pPila->currentWidget());
    auto *pTabs = qobject_cast<QTabWidget *>(m_pMarcoCentral);
    return pTabs ? qobject_cast<VCViewDezAzodaz *>(pTabs->currentWidget()) : nullptr;
}

void VCMainWindowDezAzodaz::GetAllViews(QList<VCViewDezAzodaz *> &aViews) const
{
    aViews.clear();
    for (int i = 0; i < GetNumeroViews(); i++) {
        if (VCViewDezAzodaz *pView = GetView(i))
            aViews.append(pView);
    }
}

QMdiSubWindow *VCMainWindowDezAzodaz::GetMdiFrame(VCViewDezAzodaz *pView) const
{
    auto *pMdi = qobject_cast<QMdiArea *>(m_pMarcoCentral);
    const QList<QMdiSubWindow *> aVentanas = pMdi ? pMdi->subWindowList() : QList<QMdiSubWindow *>();
    for (QMdiSubWindow *pVentana : aVentanas) {
        if (pView && pVentana->widget() == pView)
            return pVentana;
    }
    return nullptr;
}

void VCMainWindowDezAzodaz::AddView(VCViewDezAzodaz *pView)
{
    if (!m_pMarcoCentral)
        return;
    {
        const QScopedValueRollback<bool> poniendo(m_bAddingView, true);
        const QPointer<VCViewDezAzodaz> pAnterior = GetCurrentView();
        if (auto *pMdi = qobject_cast<QMdiArea *>(m_pMarcoCentral)) {
            const bool bNueva = !pView->focusWidget();
            auto *pVentana = new QMdiSubWindow;
            pVentana->setAttribute(Qt::WA_DeleteOnClose);
            pVentana->setWidget(pView);
            pVentana->setWindowTitle(pView->m_szTitulo);
            pVentana->setWindowIcon(pView->m_icono);
            pVentana->installEventFilter(this);
            const QList<QAction *> aOrdenes = pVentana->systemMenu()->actions();
            for (QAction *pOrden : aOrdenes)
                pOrden->setShortcuts(QList<QKeySequence>());             // they would make our own shortcuts ambiguous
            pMdi->addSubWindow(pVentana);
            pView->SetStyleHints();
            pView->show();
            pMdi->setActiveSubWindow(pVentana);
            if (QWidget *pFoco = bNueva ? pView->focusWidget() : nullptr)    // Qt has focused the first widget, even if read-only
                pFoco->clearFocus();
        } else if (auto *pPila = qobject_cast<QStackedWidget *>(m_pMarcoCentral)) {
            pPila->addWidget(pView);
        } else {
            static_cast<QTabWidget *>(m_pMarcoCentral.data())->addTab(pView, pView->m_icono, SinMnemonico(pView->m_szTitulo));
        }
        SetCurrentView(pView);
        m_pViewAnterior = pAnterior;                     // set last: each change of view clears it
    }
    onAddedView(pView);
}

void VCMainWindowDezAzodaz::AddView(VCViewDezAzodaz *pView, VCMapObjeto const *pObjeto, QString const *pszSufijo)
{
    QString szIcono;
    pObjeto->GetMapInfoMimeSourceIcos(szIcono, 0);
    pView->m_szTitulo = pObjeto->GetNombre();
    if (pView->m_szTitulo.isEmpty()) {                    // or its tab would be hard to see
        pObjeto->GetMapInfoNombreSingular(pView->m_szTitulo);
        pView->m_szTitulo += QLatin1Char(' ') + pObjeto->GetIdentificador().GetTexto();
    }
    if (pszSufijo)
        pView->m_szTitulo = QStringLiteral("%1: %2").arg(pView->m_szTitulo, *pszSufijo);
    pView->m_icono = QIcon(szIcono);
    AddView(pView);
}

void VCMainWindowDezAzodaz::RemoveView(VCViewDezAzodaz *pView)
{
    if (!m_pMarcoCentral)
        return;
    const QPointer<VCViewDezAzodaz> pAnterior = m_pViewAnterior;
    if (m_nModoMarco == EMIModoArranqueMarco::MDI) {
        QMdiSubWindow *pVentana = GetMdiFrame(pView);
        pView->setParent(this);                          // first, or it would be deleted with its sub-window
        if (pVentana) {
            static_cast<QMdiArea *>(m_pMarcoCentral.data())->removeSubWindow(pVentana);
            delete pVentana;
        }
    } else {
        if (auto *pPila = qobject_cast<QStackedWidget *>(m_pMarcoCentral))
            pPila->removeWidget(pView);
        else if (auto *pTabs = qobject_cast<QTabWidget *>(m_pMarcoCentral))
            pTabs->removeTab(pTabs->indexOf(pView));
        pView->setParent(this);
    }
    m_pViewAnterior = pAnterior == pView ? nullptr : pAnterior;
}

// Sets the focus to the widget that had it last in the view, otherwise to the central
// widget or to the first one that accepts it.
static void EnfocaView(VCViewDezAzodaz *pView)
{
    if (pView->isAncestorOf(QApplication::focusWidget()))
        return;
    QWidget *pFoco = pView->focusWidget();
    QWidget *pCentral = pView->centralWidget();
    if ((!pFoco || pFoco == pView) && pCentral && (pCentral->focusProxy() || pCentral->focusPolicy() != Qt::NoFocus))
        pFoco = pCentral;
    for (QWidget *p = pView->nextInFocusChain(); (!pFoco || pFoco == pView) && p != pView; p = p->nextInFocusChain()) {
        if (pView->isAncestorOf(p) && (p->focusPolicy() & Qt::TabFocus) && p->isEnabled() && p->isVisibleTo(pView))
            pFoco = p;
    }
    (pFoco ? pFoco : pView)->setFocus(Qt::OtherFocusReason);
}

void VCMainWindowDezAzodaz::SetCurrentView(VCViewDezAzodaz *pView)
{
    if (auto *pMdi = qobject_cast<QMdiArea *>(m_pMarcoCentral)) {
        QMdiSubWindow *pVentana = GetMdiFrame(pView);
        if (!pVentana)
            return;
        pMdi->setActiveSubWindow(pVentana);
    } else if (auto *pPila = qobject_cast<QStackedWidget *>(m_pMarcoCentral); pPila && pPila->indexOf(pView) >= 0) {
        pPila->setCurrentWidget(pView);
    } else if (auto *pTabs = qobject_cast<QTabWidget *>(m_pMarcoCentral); pTabs && pTabs->indexOf(pView) >= 0) {
        pTabs->setCurrentWidget(pView);
    } else {
        return;
    }
    EnfocaView(pView);
}

void VCMainWindowDezAzodaz::setCurrentView(QWidget *pWidget)
{
    if (auto *pView = qobject_cast<VCViewDezAzodaz *>(pWidget))
        SetCurrentView(pView);
}

void VCMainWindowDezAzodaz::SetTituloView(VCViewDezAzodaz *pView)
{
    if (QMdiSubWindow *pVentana = GetMdiFrame(pView))
        pVentana->setWindowTitle(pView->m_szTitulo);
    else if (auto *pTabs = qobject_cast<QTabWidget *>(m_pMarcoCentral); pTabs && pTabs->indexOf(pView) >= 0)
        pTabs->setTabText(pTabs->indexOf(pView), SinMnemonico(pView->m_szTitulo));
}

void VCMainWindowDezAzodaz::SetTituloView(VCViewDezAzodaz *pView, QString const &szTitulo)
{
    pView->m_szTitulo = szTitulo;
    SetTituloView(pView);
}

// --- changes of view

void VCMainWindowDezAzodaz::CambiaView(QWidget *pView)
{
    m_pViewAnterior = nullptr;
    auto *pNueva = qobject_cast<VCViewDezAzodaz *>(pView);
    if (pNueva && !m_bAddingView)
        onChangedView(pNueva);
}

void VCMainWindowDezAzodaz::currentChangedTabCentral(int nIndexNewCurrent)
{
    CambiaView(GetView(nIndexNewCurrent));
}

void VCMainWindowDezAzodaz::currentChangedMdiCentral(QMdiSubWindow *pNewSubWindowActive)
{
    CambiaView(ViewDe(pNewSubWindowActive));
}

void VCMainWindowDezAzodaz::MueveView(int nPaso)
{
    const int nViews = GetNumeroViews();
    if (auto *pMdi = qobject_cast<QMdiArea *>(m_pMarcoCentral)) {
        if (nPaso > 0)
            pMdi->activateNextSubWindow();
        else
            pMdi->activatePreviousSubWindow();
    } else if (auto *pPila = qobject_cast<QStackedWidget *>(m_pMarcoCentral); pPila && nViews > 0) {
        pPila->setCurrentIndex((pPila->currentIndex() + nPaso + nViews) % nViews);
    } else if (auto *pTabs = qobject_cast<QTabWidget *>(m_pMarcoCentral); pTabs && nViews > 0) {
        pTabs->setCurrentIndex((pTabs->currentIndex() + nPaso + nViews) % nViews);
    }
}

void VCMainWindowDezAzodaz::nextView() { MueveView(1); }
void VCMainWindowDezAzodaz::prevView() { MueveView(-1); }

// --- closing

// Deletes the view only after the open dialog is closed: the code that opened the dialog may still be using the view.
static void BorraTrasElDialogo(VCViewDezAzodaz *pView)
{
    if (QWidget const *pDialogo = QApplication::activeModalWidget())
        QObject::connect(pDialogo, &QObject::destroyed, pView, [pView] { BorraTrasElDialogo(pView); });
    else
        pView->deleteLater();
}

bool VCMainWindowDezAzodaz::CierraView(VCViewDezAzodaz *pView)
{
    if (!onPreCloseView(pView))
        return false;
    RemoveView(pView);
    BorraTrasElDialogo(pView);
    onPostCloseView();
    return true;
}

void VCMainWindowDezAzodaz::VuelveViewAnterior()
{
    if (m_pViewAnterior)
        setCurrentView(m_pViewAnterior);
}

void VCMainWindowDezAzodaz::closeView()
{
    closeView(GetCurrentView());
}

// The current view stays current, unless it is the one being closed.
void VCMainWindowDezAzodaz::closeView(VCViewDezAzodaz *pView)
{
    const bool bDelante = pView == GetCurrentView();
    if (!pView || !CierraView(pView))
        return;
    if (bDelante)
        VuelveViewAnterior();
    if (VCViewDezAzodaz *pActual = GetCurrentView())
        EnfocaView(pActual);
}

void VCMainWindowDezAzodaz::closeView(int nIndex)
{
    closeView(GetView(nIndex));
}

void VCMainWindowDezAzodaz::closeAllViews()
{
    QList<VCViewDezAzodaz *> aViews, aAbiertas;
    GetAllViews(aViews);
    for (VCViewDezAzodaz *pView : qAsConst(aViews)) {
        GetAllViews(aAbiertas);
        if (aAbiertas.contains(pView))                   // closing one may also close others
            CierraView(pView);
    }
}

// Makes the close button of a sub-window call closeView(), which asks onPreCloseView().
bool VCMainWindowDezAzodaz::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    auto *pVentana = pEvento->type() == QEvent::Close ? qobject_cast<QMdiSubWindow *>(pObjeto) : nullptr;
    VCViewDezAzodaz *pView = ViewDe(pVentana);
    if (!pView)
        return VCMainWindowMap::eventFilter(pObjeto, pEvento);
    pEvento->ignore();
    QTimer::singleShot(0, pView, [this, pView] { closeView(pView); });   // the sub-window is still handling its button
    return true;
}

void VCMainWindowDezAzodaz::arreglarMdiCascada()
{
    if (auto *pMdi = qobject_cast<QMdiArea *>(m_pMarcoCentral))
        pMdi->cascadeSubWindows();
}

void VCMainWindowDezAzodaz::arreglarMdiMosaico()
{
    if (auto *pMdi = qobject_cast<QMdiArea *>(m_pMarcoCentral))
        pMdi->tileSubWindows();
}

// --- window menu

QMenu *VCMainWindowDezAzodaz::createMenuVentana()
{
    if (!m_pMenuVentana) {
        m_pMenuVentana = new QMenu(tr("&Ventana"), this);
        onUpdateMenuVentana();
        connect(m_pMenuVentana, &QMenu::aboutToShow, this, &VCMainWindowDezAzodaz::onUpdateMenuVentana);
    }
    return m_pMenuVentana;
}

void VCMainWindowDezAzodaz::onUpdateMenuVentana()
{
    if (!m_pMenuVentana)
        return;
    delete m_pGrupoViews;
    m_pGrupoViews = new QActionGroup(this);
    m_pMenuVentana->clear();

    using Slot = void (VCMainWindowDezAzodaz::*)();
    auto *pModos = new QActionGroup(m_pGrupoViews);
    const auto modo = [=](QString const &szTexto, EMIModoArranqueMarco eModo, Slot slot) {
        QAction *pAction = m_pMenuVentana->addAction(szTexto, this, slot);
        pAction->setCheckable(true);
        pAction->setChecked(m_nModoMarco == eModo);
        pModos->addAction(pAction);
    };
    const auto orden = [this](VCGestorRecursos::EIdIcono eIcono, QString const &szTexto, Slot slot, int nTecla = 0) {
        // Only shows the key: the window itself handles it.
        const QString szTeclas = nTecla ? QLatin1Char('\t') + QKeySequence(Qt::CTRL + nTecla).toString(QKeySequence::NativeText) : QString();
        m_pMenuVentana->addAction(GetGestorRecursos()->GetIcono(eIcono), szTexto + szTeclas, this, slot);
    };
    modo(tr("&TAB"), EMIModoArranqueMarco::Tab, &VCMainWindowDezAzodaz::changeModoMarcoToTAB);
    modo(tr("&MDI"), EMIModoArranqueMarco::MDI, &VCMainWindowDezAzodaz::changeModoMarcoToMDI);
    modo(tr("&SDI"), EMIModoArranqueMarco::SDI, &VCMainWindowDezAzodaz::changeModoMarcoToSDI);
    m_pMenuVentana->addSeparator();
    orden(VCGestorRecursos::tw_cascada, tr("&Cascada"), &VCMainWindowDezAzodaz::arreglarMdiCascada);
    orden(VCGestorRecursos::tw_mosaico, tr("&Mosaico"), &VCMainWindowDezAzodaz::arreglarMdiMosaico);
    m_pMenuVentana->addSeparator();
    orden(VCGestorRecursos::tw_panelsiguiente, tr("&Siguiente"), &VCMainWindowDezAzodaz::nextView, Qt::Key_F6);
    orden(VCGestorRecursos::tw_panelanterior, tr("&Anterior"), &VCMainWindowDezAzodaz::prevView, Qt::Key_F5);
    m_pMenuVentana->addSeparator();
    orden(VCGestorRecursos::tw_cerrar, tr("&Cerrar"), &VCMainWindowDezAzodaz::closeView, Qt::Key_F4);
    orden(VCGestorRecursos::tw_cerrartodas, tr("&Cerrar todas"), &VCMainWindowDezAzodaz::closeAllViews);

    QList<VCViewDezAzodaz *> aViews;
    GetAllViews(aViews);
    if (!aViews.isEmpty())
        m_pMenuVentana->addSeparator();
    for (int i = 0; i < aViews.size(); i++) {
        VCViewDezAzodaz *pView = aViews.at(i);
        const QString szTexto = i < 9 ? tr("&%1 %2") : tr("%1 %2");
        QAction *pAction = m_pMenuVentana->addAction(pView->m_icono, szTexto.arg(i + 1).arg(SinMnemonico(pView->m_szTitulo)));
        pAction->setCheckable(true);
        pAction->setChecked(pView == GetCurrentView());
        pAction->setData(QVariant::fromValue(QPointer<VCViewDezAzodaz>(pView)));      // the view may close while the menu is open
        m_pGrupoViews->addAction(pAction);
    }
    connect(m_pGrupoViews, &QActionGroup::triggered, this, &VCMainWindowDezAzodaz::onActivarView);
}

void VCMainWindowDezAzodaz::onActivarView(QAction *pAction)
{
    if (const auto pView = pAction->data().value<QPointer<VCViewDezAzodaz>>())
        SetCurrentView(pView);
}
