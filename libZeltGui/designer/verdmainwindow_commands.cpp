#include "verddocument.h"
#include "verdmainwindow.h"
#include <QActionGroup>
#include <QUndoGroup>

template <typename Operation, typename... Arguments>
void VERDMainWindow::onActiveDocument(Operation operation, Arguments... arguments)
{
    if (VERDDocument *document = activeDocument())
        (document->*operation)(arguments...);
}

void VERDMainWindow::activateTool(ToolState state, VERadizoItem::ObjectType tool, int id)
{
    const VERadizoItem::ObjectType previous = std::exchange(m_tool, tool);
    m_toolState = state;
    m_itemTypeId = id;
    if (state == Selecting)
        action(Action::Selection)->setChecked(true);
    refreshTools();
    refreshActiveDocument();
    if (tool != previous)
        emit currentToolChanged();
}

void VERDMainWindow::activateCustomAction(int typeId)
{
    if (typeId < 2000)
        activateTool(Inserting, typeId < 1000 ? VERadizoItem::Graph : VERadizoItem::Field, typeId);
}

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
}

void VERDMainWindow::refreshActiveDocument()
{
    onActiveDocument(&VERDDocument::setToolMode);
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
