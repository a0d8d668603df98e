#include "vmdiview.h"
#include "catalogue/frames/marco.h"
#include "controls/vcviewpvc.h"
#include "script/registraclase.h"
#include "shell/vcmainwindowdezazodaz.h"
#include "shell/vcviewdezazodaz.h"
#include <QMdiSubWindow>

void registerVMdiViewClass(QScriptEngine *pMotor) { RegistraClaseScript(pMotor, "VMdiView", VMdiView::staticMetaObject); }

VMdiView::VMdiView(VCViewDezAzodaz *pView)
    : QObject(pView)
    , m_pView(pView)
{
}

static VCMainWindowDezAzodaz *Ventana() { return qobject_cast<VCMainWindowDezAzodaz *>(GetMainWindow()); }

QMdiSubWindow *VMdiView::GetFrame() const
{
    VCMainWindowDezAzodaz const *pVentana = Ventana();
    return pVentana && pVentana->m_nModoMarco == EMIModoArranqueMarco::MDI ? pVentana->GetMdiFrame(m_pView) : nullptr;
}

QWidget *VMdiView::Marco() const
{
    QWidget *pMarco = GetFrame();
    return pMarco ? pMarco : m_pView;
}

int VMdiView::type() const { return m_pView->m_nTipo; }
QString VMdiView::title() const { return m_pView->m_szTitulo; }
bool VMdiView::isVisible() const { return m_pView->isVisible(); }
bool VMdiView::isMaximized() const { return GetFrame() && GetFrame()->isMaximized(); }
bool VMdiView::isMinimized() const { return GetFrame() && GetFrame()->isMinimized(); }
void VMdiView::setFocus() { m_pView->setFocus(Qt::OtherFocusReason); }
QObject *VMdiView::centralWidget() const { return m_pView->centralWidget(); }

QObject *VMdiView::root() const
{
    auto *pVista = qobject_cast<VCViewPVC *>(m_pView);
    return pVista ? pVista->root() : nullptr;
}

void VMdiView::setTitle(QString const &szTitle)
{
    if (VCMainWindowDezAzodaz *pVentana = Ventana())
        pVentana->SetTituloView(m_pView, szTitle);
}

void VMdiView::close()
{
    if (VCMainWindowDezAzodaz *pVentana = Ventana())
        pVentana->closeView(m_pView);
}

void VMdiView::showMaximized()
{
    if (QMdiSubWindow *pMarco = GetFrame())
        pMarco->showMaximized();
}

void VMdiView::showMinimized()
{
    if (QMdiSubWindow *pMarco = GetFrame())
        pMarco->showMinimized();
}

void VMdiView::showNormal()
{
    if (QMdiSubWindow *pMarco = GetFrame())
        pMarco->showNormal();
}

void VMdiView::move(int x, int y)
{
    if (QMdiSubWindow *pMarco = GetFrame())
        pMarco->move(x, y);
}

void VMdiView::resize(int nWidth, int nHeight)
{
    if (QMdiSubWindow *pMarco = GetFrame())
        pMarco->resize(nWidth, nHeight);
}

void VMdiView::lower()
{
    if (QMdiSubWindow *pMarco = GetFrame())
        pMarco->lower();
}

void VMdiView::raise()
{
    if (QMdiSubWindow *pMarco = GetFrame())
        pMarco->raise();
}
