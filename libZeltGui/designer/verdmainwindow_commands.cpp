/*
 * Carries the main window's commands to the documents and keeps its docks, toolbars and tools in
 * step with the active one. Most commands are a single call of onActiveDocument(), which looks up
 * the document at that moment and does nothing if there is none. A change of tool takes another
 * path: activateTool() records the tool in the window first, and then has the actions and the
 * document refreshed. Grid settings go to every opened document. createEditors() must have run
 * before createActions(), which takes two actions from the docks.
 */
#include "data/verddatasourcetree.h"
#include "data/verddatasourcetreedockwidget.h"
#include "report/evaluation/veradizoevaluator.h"
#include "surface/verdpropertyeditor.h"
#include "verddocument.h"
#include "verdmainwindow.h"
#include "verdpropertymanager.h"
#include <QActionGroup>
#include <QUndoGroup>

// Calls a member function of the active document and drops its result. The argument types are
// deduced from the call, and default arguments don't apply through a member pointer, so a caller
// has to pass every argument.
template <typename Operation, typename... Arguments>
void VERDMainWindow::onActiveDocument(Operation operation, Arguments... arguments)
{
    if (VERDDocument *document = activeDocument())
        (document->*operation)(arguments...);
}

void VERDMainWindow::createEditors()
{
    m_propertyEditor = new VERDPropertyEditor(this);
    addDockWidget(Qt::RightDockWidgetArea, m_propertyEditor);
    m_treeDock = new VERDDataSourceTreeDockWidget(this);
    addDockWidget(Qt::RightDockWidgetArea, m_treeDock);
    for (QString const &name : VERadizoEvaluator::availableSystemVariables())
        dataSourceTree()->addSystemVariable(name);
    connect(dataSourceTree(), &QTreeWidget::itemDoubleClicked, this, &VERDMainWindow::dataSourceTreeDoubleClick);
    // Queued, so the tree is filled after the dock has finished changing its visibility. The slot
    // ignores the signal's flag and therefore also runs when the dock is hidden.
    connect(m_treeDock, &QDockWidget::visibilityChanged, this, &VERDMainWindow::showActiveDocumentInTree, Qt::QueuedConnection);
}

VERDDataSourceTree *VERDMainWindow::dataSourceTree() const
{
    return m_treeDock->tree();
}

void VERDMainWindow::showActiveDocumentInTree()
{
    onActiveDocument(&VERDDocument::updateDataSourceTree, dataSourceTree(), true, true, false, false);
}

// Hands the previous group to the document and keeps the group it returns for the next call.
// Without an active document, the menu and the group stay as they are.
void VERDMainWindow::updateLanguageMenu()
{
    if (const VERDDocument *document = activeDocument())
        m_languageGroup = document->updateLanguageMenu(languageMenu(), m_languageGroup, this);
}

void VERDMainWindow::languageChangeByAction(QAction *action)
{
    onActiveDocument(&VERDDocument::setCurrentLanguage, action->data().toString());
}

void VERDMainWindow::createActions()
{
    VERDBaseWindow::createActions();
    // Qt keeps a dock's toggle action in step with its visibility, so no slot is needed here.
    // setAction() comes first because the next lines reach the action through its id.
    const auto addToggle = [this](Action id, QDockWidget *dock, QString const &text, QString const &statusTip) {
        setAction(id, dock->toggleViewAction());
        action(id)->setText(text);
        action(id)->setStatusTip(statusTip);
    };
    addToggle(Action::GeometryEditor, m_propertyEditor, tr("Geometry editor"), tr("Show geometry editor"));
    addToggle(Action::DataSourceManager, m_treeDock, tr("Datasource manager"), tr("Enable/Disable Datasource manager"));
}

void VERDMainWindow::createMenus()
{
    VERDBaseWindow::createMenus();
    if (VERDPropertyManager *texts = propertyManager("pmtxt"))
        texts->buildMenu(menu(Menu::Format));
}

void VERDMainWindow::createToolBars()
{
    VERDBaseWindow::createToolBars();
    if (VERDPropertyManager *texts = propertyManager("pmtxt"))
        texts->buildToolBar(toolBar(ToolBar::TextProps));
    if (VERDPropertyManager *shapes = propertyManager("pmshape"))
        shapes->buildToolBar(toolBar(ToolBar::ShapeProps));
}

bool VERDMainWindow::isPropEditor() const
{
    return m_propertyEditor->isVisible();
}

// isVisible() is also false while the main window itself is hidden; a call then marks the dock to
// be shown.
void VERDMainWindow::showPropEdit()
{
    m_propertyEditor->setVisible(!isPropEditor());
}

// Decides by ranges of ObjectType, so the order of that enumeration matters: a type placed between
// Label and Text gets the text manager. Types outside both ranges have no manager and give
// nullptr. The item must not be null.
VERDPropertyManager *VERDMainWindow::propertyManagerOf(VERadizoItem const *item) const
{
    const VERadizoItem::ObjectType kind = item->objectType();
    if (kind >= VERadizoItem::Label && kind <= VERadizoItem::Text)
        return propertyManager("pmtxt");
    return kind >= VERadizoItem::Line && kind <= VERadizoItem::Ellipse ? propertyManager("pmshape") : nullptr;
}

void VERDMainWindow::setManagersEnabled(bool enabled)
{
    for (VERDPropertyManager *manager : qAsConst(m_managers))
        manager->setEnabled(enabled);
}

void VERDMainWindow::resetManagers(VERDDocument *document)
{
    for (VERDPropertyManager *manager : qAsConst(m_managers)) {
        // The document is set before reset(), so a manager that overrides reset() can already use
        // it. A null document makes applyChanges() do nothing.
        manager->setDocument(document);
        manager->reset();
    }
}

// Stores the whole tool state before it calls anything, so that the refreshes and the slots of
// currentToolChanged() find the new values. The signal depends on the type alone: going from
// custom type 1005 to 1010 keeps Field and emits nothing, although m_itemTypeId changes.
void VERDMainWindow::activateTool(ToolState state, VERadizoItem::ObjectType tool, int id)
{
    const VERadizoItem::ObjectType previous = std::exchange(m_tool, tool);
    m_toolState = state;
    m_itemTypeId = id;
    // Needed when code, not a click, returns to selecting. setChecked() doesn't emit triggered(),
    // so a slot on that signal isn't run again.
    if (state == Selecting)
        action(Action::Selection)->setChecked(true);
    refreshTools();
    refreshActiveDocument();
    if (tool != previous)
        emit currentToolChanged();
}

// The number decides the kind of item: 999 inserts a Graph, 1000 to 1999 a Field, and from 2000 on
// the call is ignored.
void VERDMainWindow::activateCustomAction(int typeId)
{
    if (typeId < 2000)
        activateTool(Inserting, typeId < 1000 ? VERadizoItem::Graph : VERadizoItem::Field, typeId);
}

// The document pointer serves as the flag: null disables the listed actions, the tool group and
// the text manager. An undo group without an active stack also disables its undo and redo actions.
void VERDMainWindow::refreshTools()
{
    using A = Action;
    const VERDDocument *document = activeDocument();
    undoGroup()->setActiveStack(document ? document->undoStack() : nullptr);
    enableActions({A::ZoomIn, A::ZoomOut, A::ZoomOne, A::Front, A::Back, A::Forwards, A::Backwards, A::AlignLeft, A::AlignRight,
                   A::AlignHCenter, A::AlignVCenter, A::AlignTop, A::AlignBottom, A::SameWidth, A::SameHeight, A::Copy, A::Paste,
                   A::Cut, A::Lock, A::Unlock},
                  document);
    m_toolGroup->setEnabled(document);
    if (VERDPropertyManager *texts = propertyManager("pmtxt"))
        texts->setEnabled(document);
}

void VERDMainWindow::refreshActiveDocument()
{
    onActiveDocument(&VERDDocument::setToolMode);
}

void VERDMainWindow::cut()
{
    onActiveDocument(&VERDDocument::cut);
}

void VERDMainWindow::copy()
{
    onActiveDocument(&VERDDocument::copy);
}

void VERDMainWindow::paste()
{
    onActiveDocument(&VERDDocument::paste);
}

void VERDMainWindow::lock()
{
    onActiveDocument(&VERDDocument::lock_unlock, true);
}

void VERDMainWindow::unlock()
{
    onActiveDocument(&VERDDocument::lock_unlock, false);
}

void VERDMainWindow::alignFront()
{
    onActiveDocument(&VERDDocument::bringToFront);
}

void VERDMainWindow::alignBack()
{
    onActiveDocument(&VERDDocument::moveToBack);
}

void VERDMainWindow::alignLeft()
{
    onActiveDocument(&VERDDocument::alignLeft);
}

void VERDMainWindow::alignRight()
{
    onActiveDocument(&VERDDocument::alignRight);
}

void VERDMainWindow::alignHCenter()
{
    onActiveDocument(&VERDDocument::alignHCenter);
}

void VERDMainWindow::alignTop()
{
    onActiveDocument(&VERDDocument::alignTop);
}

void VERDMainWindow::alignBottom()
{
    onActiveDocument(&VERDDocument::alignBottom);
}

void VERDMainWindow::alignVCenter()
{
    onActiveDocument(&VERDDocument::alignVCenter);
}

void VERDMainWindow::alignSameWidth()
{
    onActiveDocument(&VERDDocument::alignSameWidth);
}

void VERDMainWindow::alignSameHeight()
{
    onActiveDocument(&VERDDocument::alignSameHeight);
}

void VERDMainWindow::zoomIn()
{
    onActiveDocument(&VERDDocument::zoom, VERDDocument::ZoomIn);
}

void VERDMainWindow::zoomOut()
{
    onActiveDocument(&VERDDocument::zoom, VERDDocument::ZoomOut);
}

void VERDMainWindow::zoomOne()
{
    onActiveDocument(&VERDDocument::zoom, VERDDocument::ZoomOne);
}

// Reads the new state from the action, which Qt has already switched when a click gets here. The
// change stays in m_preferences until setPreferences() writes the preferences.
void VERDMainWindow::showGrid()
{
    m_preferences.gridvisible = action(Action::ShowGrid)->isChecked();
    applyGridSettings();
}

void VERDMainWindow::snapToGrid()
{
    m_preferences.snaptogrid = action(Action::SnapToGrid)->isChecked();
    applyGridSettings();
}

// Takes only the two check marks from the parameter. updateGrid() gets no values, so callers put
// the preferences into m_preferences first, as setPreferences() and readSettings() do.
void VERDMainWindow::applyPreferences(VERDPreferences const &preferences)
{
    action(Action::ShowGrid)->setChecked(preferences.gridvisible);
    action(Action::SnapToGrid)->setChecked(preferences.snaptogrid);
    applyGridSettings();
}

void VERDMainWindow::applyGridSettings()
{
    for (VERDDocument *document : openedDocuments())
        document->updateGrid();
}
