/*
 * Lets scripts work the client's main window: its frame, docks, menus, status bar, views and file
 * dialogs. Many methods pass the call straight to m_pVentana or to one of its Qt parts. m_pVistas
 * is the same window under the class that manages views, or null if the window is of another
 * class; methods that need it then return null, 0 or -1, or do nothing. Docks and toolbars are
 * found by a text identifier, and an unknown one has no effect. Data views are opened in
 * AbreVista, which checks the script's values and gives the view its own copy of the data.
 */
#include "vckorlanmainwindowforscript.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/marco.h"
#include "controls/vcpvcontrol.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "script/info/vcinfoobjectforscript.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"
#include "shell/vcmainwindowdezazodaz.h"
#include "shell/vcviewdezazodaz.h"
#include "vmdiview.h"
#include <QDockWidget>
#include <QFileDialog>
#include <QMenuBar>
#include <QMetaEnum>
#include <QStatusBar>
#include <QToolBar>
#include <QUrl>

using VentanaScript = VCKorlanMainWindowForScript;

// Both members point to one window, and the cast is made only once, here. pVentana must not be
// null, because the methods use it without a test.
VentanaScript::VCKorlanMainWindowForScript(VCMainWindowMap *pVentana, QObject *pParent)
    : QObject(pParent)
    , m_pVentana(pVentana)
    , m_pVistas(qobject_cast<VCMainWindowDezAzodaz *>(pVentana))
{
}

// --- The window --------------------------------------------------------------------------------------------------------

QString VentanaScript::title() const { return m_pVentana->windowTitle(); }
void VentanaScript::setTitle(QString const &szTitle) { m_pVentana->setWindowTitle(szTitle); }
QString VentanaScript::styleSheet() const { return m_pVentana->styleSheet(); }
void VentanaScript::setStyleSheet(QString const &szCssText) { m_pVentana->setStyleSheet(szCssText); }
bool VentanaScript::isVisible() const { return m_pVentana->isVisible(); }
bool VentanaScript::isFullScreen() const { return m_pVentana->isFullScreen(); }
bool VentanaScript::isMaximized() const { return m_pVentana->isMaximized(); }
bool VentanaScript::isMinimized() const { return m_pVentana->isMinimized(); }
void VentanaScript::show() { m_pVentana->show(); }
void VentanaScript::hide() { m_pVentana->hide(); }
void VentanaScript::showFullScreen() { m_pVentana->showFullScreen(); }
void VentanaScript::showMaximized() { m_pVentana->showMaximized(); }
void VentanaScript::showMinimized() { m_pVentana->showMinimized(); }
void VentanaScript::showNormal() { m_pVentana->showNormal(); }
int VentanaScript::x() const { return m_pVentana->x(); }
int VentanaScript::y() const { return m_pVentana->y(); }
int VentanaScript::width() const { return m_pVentana->width(); }
int VentanaScript::height() const { return m_pVentana->height(); }
void VentanaScript::move(int x, int y) { m_pVentana->move(x, y); }
void VentanaScript::resize(int nWidth, int nHeight) { m_pVentana->resize(nWidth, nHeight); }

// Sets the complete group of title bar hints, not an addition to the earlier ones. For example,
// HintTitle | HintCloseButton asks for a title and a close button, and takes away the system menu,
// minimize and maximize hints.
void VentanaScript::customizeWindowHint(int nFlags)
{
    // CustomizeWindowHint switches off Qt's default hints, so that only those chosen below count.
    Qt::WindowFlags flags = Qt::Window | Qt::CustomizeWindowHint;
    // Each test becomes a bool, so the script's Hint values needn't be equal to Qt's own.
    flags.setFlag(Qt::WindowTitleHint, nFlags & HintTitle);
    flags.setFlag(Qt::WindowSystemMenuHint, nFlags & HintSystemMenu);
    flags.setFlag(Qt::WindowMinimizeButtonHint, nFlags & HintMinimizeButton);
    flags.setFlag(Qt::WindowMaximizeButtonHint, nFlags & HintMaximizeButton);
    flags.setFlag(Qt::WindowCloseButtonHint, nFlags & HintCloseButton);
    m_pVentana->setWindowFlags(flags);
    // Qt hides a window when its flags are set, so it must be shown again. A window that was
    // hidden before the call becomes visible as well.
    m_pVentana->show();
}

// --- Docks and toolbars ------------------------------------------------------------------------------------------------

QDockWidget *VentanaScript::GetDockWidget(QString const &szID) const { return m_pVentana->m_mapDocks.value(VCIdentificadorPrimario(szID)); }
// value() returns null for an unknown identifier and, unlike operator[], adds no entry to the map.
QObject *VentanaScript::dockToolbar(QString const &szID) const { return m_pVentana->m_mapToolbars.value(VCIdentificadorPrimario(szID)); }
void VentanaScript::showDockBackgroundProcesses() { m_pVentana->showDockBackgroundProcesses(); }
void VentanaScript::hideDockBackgroundProcesses() { m_pVentana->hideDockBackgroundProcesses(); }
void VentanaScript::toggleDockBackgroundProcesses() { m_pVentana->toggleDockBackgroundProcesses(); }

// Lets isDockVisible, showDock and hideDock serve docks and toolbars alike. Docks are searched
// first, so a dock wins over a toolbar with the same identifier.
QWidget *VentanaScript::GetDockOrToolbarWidget(QString const &szID) const
{
    if (QDockWidget *pDock = GetDockWidget(szID))
        return pDock;
    return m_pVentana->m_mapToolbars.value(VCIdentificadorPrimario(szID));
}

// False for an unknown identifier too. A dock that is shown inside a hidden window also counts as
// not visible, because Qt takes the parents into account.
bool VentanaScript::isDockVisible(QString const &szID) const
{
    QWidget const *pWidget = GetDockOrToolbarWidget(szID);
    return pWidget && pWidget->isVisible();
}

void VentanaScript::showDock(QString const &szID)
{
    if (QWidget *pWidget = GetDockOrToolbarWidget(szID))
        pWidget->show();
}

void VentanaScript::hideDock(QString const &szID)
{
    if (QWidget *pWidget = GetDockOrToolbarWidget(szID))
        pWidget->hide();
}

bool VentanaScript::isDockFloating(QString const &szID) const
{
    if (QDockWidget const *pDock = GetDockWidget(szID))
        return pDock->isFloating();
    // Reached only if no dock has the identifier. dockToolbar returns a QObject, so a cast is
    // needed to ask a QToolBar; null passes through it and gives false.
    auto const *pBarra = qobject_cast<QToolBar *>(dockToolbar(szID));
    return pBarra && pBarra->isFloating();
}

// Works on docks only. A toolbar's identifier has no effect, since QToolBar can report that it
// floats but has no method to set it.
void VentanaScript::setDockFloating(QString const &szID, bool bSetFloating)
{
    if (QDockWidget *pDock = GetDockWidget(szID))
        pDock->setFloating(bSetFloating);
}

// nF holds QDockWidget's feature bits and replaces the whole set. With 0 the user can't close,
// move or float the dock.
void VentanaScript::setDockFeatures(QString const &szID, int nF)
{
    if (QDockWidget *pDock = GetDockWidget(szID))
        pDock->setFeatures(QDockWidget::DockWidgetFeatures(nF));
}

// Null also if what the map holds for the identifier isn't a data control.
QObject *VentanaScript::dockDataView(QString const &szID) const
{
    return qobject_cast<VCPVControl *>(m_pVentana->m_mapVistasDock.value(VCIdentificadorPrimario(szID)));
}

// --- Menu bar and actions ----------------------------------------------------------------------------------------------

bool VentanaScript::isMenuBarVisible() const { return m_pVentana->menuBar()->isVisible(); }
void VentanaScript::showMenuBar() { m_pVentana->menuBar()->show(); }
void VentanaScript::hideMenuBar() { m_pVentana->menuBar()->hide(); }
void VentanaScript::clearMenuBar() { m_pVentana->menuBar()->clear(); }
// The entry before which the insert methods place theirs. A position outside the bar, negative or
// past the end, gives null, and Qt then appends. With three entries, 0 inserts at the front, while
// 3 and -1 both add at the end.
QAction *VentanaScript::EntradaEn(int nPos) const { return m_pVentana->menuBar()->actions().value(nPos); }
void VentanaScript::insertSeparatorToMenuBar(int nPos) { m_pVentana->menuBar()->insertSeparator(EntradaEn(nPos)); }
void VentanaScript::dialogChangeUserPassword() { m_pVentana->dialogChangeUserPassword(); }

// Accepts null, so that callers can hand over the result of making a menu without testing it.
void VentanaScript::InsertaMenu(int nPos, QMenu *pMenu)
{
    if (pMenu)
        m_pVentana->menuBar()->insertMenu(EntradaEn(nPos), pMenu);
}

void VentanaScript::insertActionToMenuBar(int nPos, QString const &szIDJSAction)
{
    VCIdentificadorRef id;
    // The action is looked up only if the text converts to a reference. If either step fails, the
    // bar stays as it is.
    if (QAction *pAction = GetEstibador()->ConvertStringToIdRef(szIDJSAction, id) ? m_pVentana->GetAction(id) : nullptr)
        m_pVentana->menuBar()->insertAction(EntradaEn(nPos), pAction);
}

void VentanaScript::insertMenuToMenuBar(int nPos, QString const &szIDJSMenu)
{
    QList<VCMapObjeto const *> abiertos;
    if (VCMapObjeto const *pMenu = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, szIDJSMenu))
        InsertaMenu(nPos, m_pVentana->createMenu(pMenu, m_pVentana, abiertos));
}

void VentanaScript::insertStockMenuToMenuBar(int nPos, int nStockMenu)
{
    // Tested before the cast, because a script can pass any number. The valid values run from 0 to
    // StockMenusCount - 1 and are taken as those of EMIMenuStockLanzadorAction, so the two
    // enumerations must keep the same order.
    if (nStockMenu >= 0 && nStockMenu < StockMenusCount)
        InsertaMenu(nPos, m_pVentana->getStockMenuForMenuBar(EMIMenuStockLanzadorAction(nStockMenu)));
}

void VentanaScript::runAction(QString const &szIDJSAction)
{
    if (VCMapObjeto const *pAction = GetEstibador()->GetObjeto(EMITipoMapObjeto::Action, szIDJSAction))
        m_pVentana->RunAction(pAction);
}

// --- Status bar --------------------------------------------------------------------------------------------------------

bool VentanaScript::isStatusBarVisible() const { return m_pVentana->statusBar()->isVisible(); }
void VentanaScript::showStatusBar() { m_pVentana->statusBar()->show(); }
void VentanaScript::hideStatusBar() { m_pVentana->statusBar()->hide(); }
QString VentanaScript::currentMessageStatusBar() const { return m_pVentana->statusBar()->currentMessage(); }
void VentanaScript::clearMessageStatusBar() { m_pVentana->statusBar()->clearMessage(); }
// With 0 milliseconds the message stays until it is cleared or replaced.
void VentanaScript::showMessageStatusBar(QString const &szMsg, int nMiliSegs) { m_pVentana->statusBar()->showMessage(szMsg, nMiliSegs); }
bool VentanaScript::isSizeGripEnabledStatusBar() const { return m_pVentana->statusBar()->isSizeGripEnabled(); }
void VentanaScript::setSizeGripEnabledStatusBar(bool bSet) { m_pVentana->statusBar()->setSizeGripEnabled(bSet); }

// --- Views -------------------------------------------------------------------------------------------------------------

static QObject *VistaParaScript(VCViewDezAzodaz *pView) { return pView ? pView->Get_JS_VMdiView() : nullptr; }

// Calls one operation of the view window, or nothing if m_pVistas is null. With the member
// pointer, the methods for moving between, closing and arranging views share this single test.
void VentanaScript::EnVistas(void (VCMainWindowDezAzodaz::*pOperacion)())
{
    if (m_pVistas)
        (m_pVistas->*pOperacion)();
}

// Returns -1 if the window doesn't manage views; otherwise the number is one that setBootMode
// takes.
int VentanaScript::bootMode() const { return m_pVistas ? int(m_pVistas->m_nModoMarco) : -1; }
int VentanaScript::viewsCount() const { return m_pVistas ? m_pVistas->GetNumeroViews() : 0; }
QObject *VentanaScript::getViewAt(int nIndex) const { return m_pVistas ? VistaParaScript(m_pVistas->GetView(nIndex)) : nullptr; }
QObject *VentanaScript::currentView() const { return m_pVistas ? VistaParaScript(m_pVistas->GetCurrentView()) : nullptr; }
void VentanaScript::nextView() { EnVistas(&VCMainWindowDezAzodaz::nextView); }
void VentanaScript::prevView() { EnVistas(&VCMainWindowDezAzodaz::prevView); }
void VentanaScript::closeCurrentView() { EnVistas(&VCMainWindowDezAzodaz::closeView); }
void VentanaScript::closeAllViews() { EnVistas(&VCMainWindowDezAzodaz::closeAllViews); }
void VentanaScript::mdiCascade() { EnVistas(&VCMainWindowDezAzodaz::arreglarMdiCascada); }
void VentanaScript::mdiTile() { EnVistas(&VCMainWindowDezAzodaz::arreglarMdiMosaico); }

// Both ends of the range are accepted, and any other number is ignored before it can be cast. This
// needs the Mode constants to lie in sequence and to have the values of EMIModoArranqueMarco.
void VentanaScript::setBootMode(int nMode)
{
    if (m_pVistas && nMode >= ModeTAB && nMode <= ModeSDI)
        m_pVistas->changeModoMarcoTo(EMIModoArranqueMarco(nMode));
}

void VentanaScript::setCurrentView(VMdiView *pView)
{
    // A VMdiView is the object that scripts hold for a view; GetView() leads back to the view that
    // the window knows.
    if (pView)
        m_pVentana->setCurrentView(pView->GetView());
}

void VentanaScript::closeViewAt(int nIndex)
{
    if (m_pVistas)
        m_pVistas->closeView(nIndex);
}

void VentanaScript::closeView(VMdiView *pView)
{
    if (m_pVistas && pView)
        m_pVistas->closeView(pView->GetView());
}

// Opens a form, list or other object on the data of pDatos, for both addDataView methods. Returns
// the script object of the new view, or null if the type, the object or its table doesn't fit the
// data.
QObject *VentanaScript::AbreVista(int nTipoObjeto, QString const &szIdRefObjeto, VCProcesador *pDatos)
{
    // nTipoObjeto comes from a script as a plain number, so it is tested before the cast to
    // EMITipoMapObjeto below.
    if (!m_pVistas || !pDatos || !VCInfoObjectForScript::EsTipo(nTipoObjeto))
        return nullptr;
    VCMapObjeto const *pObjeto = GetEstibador()->GetObjeto(EMITipoMapObjeto(nTipoObjeto), szIdRefObjeto);
    VCIdentificadorRef tabla;
    // The object must have the same kind of origin as the data and the same table. GetOrigen
    // returns the kind and fills tabla, which the last condition reads, so the order of the
    // conditions can't be changed.
    if (!pObjeto || pObjeto->GetOrigen(tabla) != pDatos->m_eOrigen || !pDatos->EsTuTablaOrigen(tabla))
        return nullptr;
    // The view receives a duplicate. Setting the main object on pDatos itself would change the
    // list or record that the script goes on using.
    VCProcesador *pCopia = pDatos->DuplicarProcesador();
    pCopia->InitObjetoMain(pObjeto);
    return VistaParaScript(m_pVentana->addNewViewPVC(pCopia, nullptr));
}

QObject *VentanaScript::addDataView(int nTipoObjeto, QString const &szIdRefObjeto, VCKorlanRegisterListObjectForScript *pRegList)
{
    // A null list, or one without a processor, ends as null in AbreVista. The overload for a
    // record works in the same way.
    return AbreVista(nTipoObjeto, szIdRefObjeto, pRegList ? pRegList->GetProcesador() : nullptr);
}

QObject *VentanaScript::addDataView(int nTipoObjeto, QString const &szIdRefObjeto, VRegister *pReg)
{
    return AbreVista(nTipoObjeto, szIdRefObjeto, pReg ? pReg->GetProcesador() : nullptr);
}

QObject *VentanaScript::addWebView(QString const &szUrl)
{
    // Tests m_pVistas although the call goes to m_pVentana, so no web view is opened in a window
    // that doesn't manage views.
    return m_pVistas ? VistaParaScript(m_pVentana->addNewViewWeb(QUrl(szUrl))) : nullptr;
}

QObject *VentanaScript::addWebViewInspector(QString const &szUrl)
{
    return m_pVistas ? VistaParaScript(m_pVentana->addNewViewWebInspector(QUrl(szUrl))) : nullptr;
}

// --- File dialogs and widgets ------------------------------------------------------------------------------------------

QString VentanaScript::fileDialogGetExistingDirectory(QString const &szCaption, QString const &szDir, int nOpciones)
{
    // Empty if the user cancels. nOpciones is taken as QFileDialog's option bits, where 0 means
    // the defaults.
    return QFileDialog::getExistingDirectory(m_pVentana, szCaption, szDir, QFileDialog::Options(nOpciones));
}

QString VentanaScript::fileDialogGetOpenFileName(QString const &szCaption, QString const &szDir, QString const &szFilter,
                                                 QString szElegido, int nOpciones)
{
    // szElegido is a copy because Qt writes the chosen filter back into it. A script can preselect
    // a filter, but doesn't learn which one the user chose.
    return QFileDialog::getOpenFileName(m_pVentana, szCaption, szDir, szFilter, &szElegido, QFileDialog::Options(nOpciones));
}

QStringList VentanaScript::fileDialogGetOpenFileNames(QString const &szCaption, QString const &szDir, QString const &szFilter,
                                                      QString szElegido, int nOpciones)
{
    // An empty list if the user cancels.
    return QFileDialog::getOpenFileNames(m_pVentana, szCaption, szDir, szFilter, &szElegido, QFileDialog::Options(nOpciones));
}

QString VentanaScript::fileDialogGetSaveFileName(QString const &szCaption, QString const &szDir, QString const &szFilter,
                                                 QString szElegido, int nOpciones)
{
    // Only asks for a name; it creates no file.
    return QFileDialog::getSaveFileName(m_pVentana, szCaption, szDir, szFilter, &szElegido, QFileDialog::Options(nOpciones));
}

// Gives the WidgetType constant for a widget. Data views are recognised by inheritance and the
// rest by class name; null and unknown classes give -1.
int VentanaScript::widgetType(QObject *pWidget) const
{
    // Comes before the comparison of names, so that every kind of data view gives one value. By
    // its name, VCPVControlRejilla would be looked up as WTypeCPVControlRejilla.
    if (qobject_cast<VCPVControl *>(pWidget))
        return WTypeDataView;
    // Null becomes an empty name, which fails the tests below and ends as -1.
    const QByteArray baClase = pWidget ? pWidget->metaObject()->className() : "";
    // Handled apart, because the rule below would look for WTypeCWebView.
    if (baClase == "VCWebView")
        return WTypeWebView;
    // Drops the V and looks up the rest as a key: VLineEdit becomes WTypeLineEdit. keyToValue
    // returns -1 if there is no such key, so a new class needs a constant named by this pattern.
    // The name is that of the object's own class, so a subclass with its own meta-object isn't
    // found under its base.
    return baClase.startsWith('V') ? QMetaEnum::fromType<WidgetType>().keyToValue("WType" + baClase.mid(1)) : -1;
}
