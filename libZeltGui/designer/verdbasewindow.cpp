/*
 * Builds the designer's frame: a QMdiArea for the open reports, a table of actions, and the menus
 * and toolbars that show them. The order counts: createActions() fills m_actions, createMenus()
 * puts them into menus, and createToolBars() shows them again and needs two of the menus for its
 * drop-down buttons. A trigger goes to a virtual slot, where the derived class does the work, or
 * straight to the QMdiArea, the undo group or the application. Tools added by an application go
 * through a signal mapper that turns the action into its id. Standard and added tools share one
 * exclusive group.
 */
#include "verdbasewindow.h"
#include "report/definition/veradizolog.h"
#include <QActionGroup>
#include <QApplication>
#include <QMdiArea>
#include <QMdiSubWindow>
#include <QMenuBar>
#include <QSignalMapper>
#include <QStatusBar>
#include <QToolBar>
#include <QToolButton>
#include <QUndoGroup>

// Makes only the objects that the create functions rely on. Actions, menus and toolbars are left
// to the derived constructor, because a virtual call from here would still run the version of this
// class.
VERDBaseWindow::VERDBaseWindow(QWidget *parent, Qt::WindowFlags flags)
    : QMainWindow(parent, flags), m_mdiArea(new QMdiArea(this)), m_toolGroup(new QActionGroup(this)),
      m_customActionMapper(new QSignalMapper(this))
{
    // darker(115) divides the brightness by 1.15: a window colour of value 230 becomes about 200.
    // The palette is read once here, so a later change of it doesn't alter the background.
    m_mdiArea->setBackground(palette().window().color().darker(115));
    m_mdiArea->setHorizontalScrollBarPolicy(Qt::ScrollBarAsNeeded);   // a report may be larger than the area
    m_mdiArea->setVerticalScrollBarPolicy(Qt::ScrollBarAsNeeded);
    setCentralWidget(m_mdiArea);
    // The pointer names the slot of this class, but the call is virtual: the override of the
    // derived class runs, although that object isn't complete yet at this point.
    connect(m_mdiArea, &QMdiArea::subWindowActivated, this, &VERDBaseWindow::documentActivated);
    connect(m_customActionMapper, &QSignalMapper::mappedInt, this, &VERDBaseWindow::activateCustomAction);
}

// QMdiArea handles Ctrl+Tab for all children of a report, including its dialogs. Removes the area's event filter while a
// modal dialog is open: otherwise Ctrl+Tab would switch the reports behind it.
bool VERDBaseWindow::event(QEvent *event)
{
    if (event->type() == QEvent::WindowBlocked)
        qApp->removeEventFilter(m_mdiArea);
    else if (event->type() == QEvent::WindowUnblocked)
        qApp->installEventFilter(m_mdiArea);
    return QMainWindow::event(event);
}

// "open" becomes ":/designer/images/24x24/open.png", a path in the Qt resources. An empty name
// gives a null icon at once; without the test, the path would end in "/.png".
QIcon VERDBaseWindow::icon(QString const &name)
{
    return name.isEmpty() ? QIcon() : QIcon(QStringLiteral(":/designer/images/24x24/%1.png").arg(name));
}

// Fills m_actions from a table with one row per action. Must run once and before the menus and
// toolbars: addEntries() leaves out actions that are still null, and a second run would connect
// the slots again, so that one click called them twice. GeometryEditor and DataSourceManager have
// no row, as their actions come in through setAction().
void VERDBaseWindow::createActions()
{
    using A = Action;
    using W = VERDBaseWindow;
    // Not static, so tr() gives the texts in the language that is set when the function runs. The
    // order of the rows is free, since id selects the place in m_actions.
    const struct {
        Action id;
        QString text;
        QString keys;
        char const *icon;
        QString statusTip;
        void (W::*slot)();                              // null: see connectOtherActions()
    } rows[] = {
        {A::New, tr("&New"), tr("Ctrl+N"), "new", tr("Create a new report file"), &W::newFile},
        {A::Open, tr("&Open..."), tr("Ctrl+O"), "open", tr("Open an existing report file"), nullptr},
        {A::OpenDB, tr("&Open from database..."), {}, "open", tr("Open an existing report file from database"), &W::openDB},
        {A::Save, tr("&Save"), tr("Ctrl+S"), "save", tr("Save the report to disk"), nullptr},
        {A::SaveAs, tr("Save &As..."), {}, "", tr("Save the report under a new name"), nullptr},
        {A::Exit, tr("E&xit"), tr("Ctrl+Q"), "", tr("Exit the application"), nullptr},
        {A::Preferences, tr("Preferences..."), {}, "", tr("Program preferences"), &W::optionsDialog},
        {A::CopySource, tr("Copy source to clipboard"), {}, "", tr("Copy XML source to clipboard"), &W::saveClipboard},
        {A::ShowSource, tr("Show source"), {}, "", tr("Show XML source code"), &W::showSource},
        {A::Details, tr("Details and grouping..."), {}, "detailsgroups", {}, &W::detailsDialog},
        {A::PageSettings, tr("Report and page settings..."), {}, "pagesettings",
         tr("Report and page settings"), &W::pageSettingsDialog},
        {A::Variables, tr("Variables..."), {}, "variable", tr("Set report variables"), &W::variablesDialog},
        {A::Scripts, tr("Scripts..."), {}, "script", tr("Edit user defined scripts"), &W::editScripts},
        {A::DataSources, tr("Data sources..."), {}, "datasource2", tr("Report data source settings"), &W::dataSourcesDialog},
        {A::EditItem, tr("Edit selected item..."), tr("Ctrl+1"), "", {}, &W::editItem},
        {A::EditSection, tr("Edit selected section..."), tr("Ctrl+2"), "", {}, &W::editSection},
        {A::Connections, tr("Database connection manager..."), {}, "database", {}, &W::connectDB},
        {A::Parameters, tr("Parameters..."), {}, "parameter", {}, &W::editParameters},
        {A::RunDialog, tr("Run report..."), tr("Ctrl+R"), "runreport", {}, &W::runReportDialog},
        {A::Print, tr("Printer..."), {}, "printer", tr("Run report to printer"), &W::runReportPrint},
        {A::Preview, tr("Preview"), tr("Ctrl+P"), "viewpage", {}, &W::runReportPreview},
        {A::QtPreview, tr("Qt preview"), {}, "qtpreview", {}, &W::runReportQtPreview},
        {A::Pdf, tr("PDF file..."), {}, "pdf", {}, &W::runReportPdf},
        {A::Svg, tr("SVG file..."), {}, "svg", {}, &W::runReportSvg},
        {A::TextFile, tr("Text file..."), {}, "", {}, &W::runReportText},
        {A::Html, tr("HTML file..."), {}, "", {}, &W::runReportHtml},
        {A::Excel, tr("Excel file..."), {}, "", {}, &W::runReportExcelHtml},
        {A::ImageFile, tr("Image file..."), {}, "", {}, &W::runReportImage},
        {A::TestData, tr("Test data editor..."), tr("Ctrl+T"), "tableedit", {}, &W::testDataEditor},

        {A::Undo, tr("Undo"), tr("Ctrl+Z"), "undo", tr("Undo the last action"), nullptr},
        {A::Redo, tr("Redo"), tr("Ctrl+Y"), "redo", tr("Redo the last undo action"), nullptr},
        {A::Cut, tr("Cu&t"), tr("Ctrl+X"), "cut", tr("Cut the current selection's contents to the clipboard"), &W::cut},
        {A::Copy, tr("&Copy"), tr("Ctrl+C"), "copy", tr("Copy the current selection's contents to the clipboard"), &W::copy},
        {A::Paste, tr("&Paste"), tr("Ctrl+V"), "paste", tr("Paste the clipboard's contents into the current selection"), &W::paste},
        {A::Lock, tr("&Lock items"), tr("Ctrl+L"), "lock", tr("Lock selected items in all sections"), &W::lock},
        {A::Unlock, tr("&Unlock items"), {}, "unlock", tr("Unlock selected items in all sections"), &W::unlock},
        {A::SetZone, tr("Set zone ID..."), {}, "", tr("Sets the same zone ID to all selected items"), &W::setZones},
        {A::ShowGrid, tr("Show grid"), {}, "", tr("Show the grid points"), &W::showGrid},
        {A::SnapToGrid, tr("Snap to grid"), {}, "", tr("Snap to the grid points"), &W::snapToGrid},
        {A::ZoomIn, tr("Zoom in"), tr("Ctrl++"), "zoomin", tr("Zoom in the current view"), &W::zoomIn},
        {A::ZoomOut, tr("Zoom out"), tr("Ctrl+-"), "zoomout", tr("Zoom out the current view"), &W::zoomOut},
        {A::ZoomOne, tr("Zoom one"), tr("Ctrl+0"), "zoomone", tr("Reset zoom in the current view"), &W::zoomOne},

        {A::Selection, tr("Selection"), {}, "mousecursor", tr("Set to selection mode"), &W::activate_Arrow},
        {A::Label, tr("Label"), {}, "plaintext", tr("Insert label object"), &W::activate_Label},
        {A::Text, tr("Text"), {}, "htmltext", tr("Insert text object"), &W::activate_Text},
        {A::Field, tr("Field"), {}, "datafield", tr("Insert field object"), &W::activate_Field},
        {A::Line, tr("Line"), {}, "line", tr("Insert line object"), &W::activate_Line},
        {A::Rectangle, tr("Rectangle"), {}, "rectangle", tr("Insert rectangle object"), &W::activate_Rect},
        {A::Ellipse, tr("Ellipse"), {}, "ellipse", tr("Insert ellipse object"), &W::activate_Ellipse},
        {A::Image, tr("Image"), {}, "image", tr("Insert image object"), &W::activate_Img},
        {A::Barcode, tr("Barcode"), {}, "barcode", tr("Insert barcode object"), &W::activate_Barcode},
        {A::Graph, tr("Graph"), {}, "customdrawing", tr("Insert graph/custom drawing object"), &W::activate_Graph},
        {A::CrossTab, tr("Cross tab"), {}, "crosstab", tr("Insert cross table object"), &W::activate_CrossTab},
        {A::Chart, tr("Chart"), {}, "chart", tr("Insert Chart object"), &W::activate_Chart},
        {A::Table, tr("Table View"), {}, "tableview", tr("Insert Qt Table View object"), &W::activate_Table},

        {A::Back, tr("Move to Back"), {}, "back", tr("Move to back"), &W::alignBack},
        {A::Front, tr("Bring to Front"), {}, "front", tr("Move to front"), &W::alignFront},
        {A::Backwards, tr("Move backwards"), {}, "backwards", tr("Move backwards"), &W::alignBackward},
        {A::Forwards, tr("Move forwards"), {}, "forwards", tr("Move forwards"), &W::alignForward},
        {A::AlignLeft, tr("Align left"), {}, "alignleft", tr("Align left"), &W::alignLeft},
        {A::AlignRight, tr("Align right"), {}, "alignright", tr("Align right"), &W::alignRight},
        {A::AlignHCenter, tr("Center horizontally"), {}, "alignhcenter", tr("Center horizontally"), &W::alignHCenter},
        {A::AlignVCenter, tr("Center vertically"), {}, "aligncenter", tr("Center vertically"), &W::alignVCenter},
        {A::AlignTop, tr("Align top"), {}, "aligntop", tr("Align to top"), &W::alignTop},
        {A::AlignBottom, tr("Align bottom"), {}, "alignbottom", tr("Align to bottom"), &W::alignBottom},
        {A::SameWidth, tr("Set widths the same"), {}, "alignwidth", tr("Set widths the same"), &W::alignSameWidth},
        {A::SameHeight, tr("Set heights the same"), {}, "alignheight", tr("Set heights the same"), &W::alignSameHeight},

        {A::Close, tr("Cl&ose"), tr("Ctrl+F4"), "", tr("Close the active window"), nullptr},
        {A::CloseAll, tr("Close &All"), {}, "", tr("Close all the windows"), nullptr},
        {A::Tile, tr("&Tile"), {}, "", tr("Tile the windows"), nullptr},
        {A::Cascade, tr("&Cascade"), {}, "", tr("Cascade the windows"), nullptr},
        {A::Next, tr("Ne&xt"), {}, "", tr("Move the focus to the next window"), nullptr},
        {A::Previous, tr("Pre&vious"), {}, "", tr("Move the focus to the previous window"), nullptr},
        {A::About, tr("&About"), {}, "", tr("Show the application's About box"), &W::about},
        {A::AboutQt, tr("About &Qt"), {}, "", tr("Show the Qt library's About box"), nullptr},
        {A::WindowSeparator, {}, {}, "", {}, nullptr},
        {A::TestFunction, tr("Execute test function"), {}, "", {}, &W::testFunction},
    };

    // The actions of the group must be in m_actions before the loop, which then keeps them and
    // only sets text, icon, shortcut and status tip. They work on the active stack of the group by
    // themselves, so their rows have no slot.
    m_undoGroup = new QUndoGroup(this);
    setAction(A::Undo, m_undoGroup->createUndoAction(this));
    setAction(A::Redo, m_undoGroup->createRedoAction(this));
    for (auto const &row : rows) {
        QAction *&made = m_actions[int(row.id)];
        if (!made)
            made = new QAction(this);
        made->setText(row.text);
        made->setIcon(icon(row.icon));
        made->setShortcut(QKeySequence(row.keys));
        made->setStatusTip(row.statusTip);
        // The slots are virtual, so the trigger reaches the override of the derived class. They
        // take no argument: the checked state that triggered() carries is dropped.
        if (row.slot)
            connect(made, &QAction::triggered, this, row.slot);
    }
    // Relies on the enum: everything from Selection to Table must be a tool with a row above, or a
    // null action would be used here. The group is exclusive, so checking Label unchecks
    // Selection, in the menu and in the toolbar alike.
    for (int tool = int(A::Selection); tool <= int(A::Table); tool++)
        m_toolGroup->addAction(m_actions[tool])->setCheckable(true);
    action(A::ShowGrid)->setCheckable(true);
    action(A::SnapToGrid)->setCheckable(true);
    // Must follow the loop, which sets an empty shortcut for this action from its row.
    action(A::Unlock)->setShortcut(Qt::CTRL + Qt::SHIFT + Qt::Key_L);
    action(A::WindowSeparator)->setSeparator(true);
    connectOtherActions();
}

// Connects actions whose row has a null slot. The column of the table takes only slots of this
// window without argument and result; save() returns a value, for example, and tileSubWindows()
// belongs to another object.
void VERDBaseWindow::connectOtherActions()
{
    // A pointer to open() would lose the default argument, and the bool of triggered() is no file
    // name. The lambda calls open() with its empty default.
    connect(action(Action::Open), &QAction::triggered, this, [this] { open(); });
    connect(action(Action::Save), &QAction::triggered, this, &VERDBaseWindow::save);
    connect(action(Action::SaveAs), &QAction::triggered, this, qOverload<>(&VERDBaseWindow::saveAs));
    connect(action(Action::Exit), &QAction::triggered, this, &QWidget::close);
    connect(action(Action::Close), &QAction::triggered, m_mdiArea, &QMdiArea::closeActiveSubWindow);
    connect(action(Action::CloseAll), &QAction::triggered, this, &VERDBaseWindow::closeAllSubWindows);
    connect(action(Action::Tile), &QAction::triggered, m_mdiArea, &QMdiArea::tileSubWindows);
    connect(action(Action::Cascade), &QAction::triggered, m_mdiArea, &QMdiArea::cascadeSubWindows);
    connect(action(Action::Next), &QAction::triggered, m_mdiArea, &QMdiArea::activateNextSubWindow);
    connect(action(Action::Previous), &QAction::triggered, m_mdiArea, &QMdiArea::activatePreviousSubWindow);
    connect(action(Action::AboutQt), &QAction::triggered, qApp, &QApplication::aboutQt);
    for (QAction *&recent : m_recentFileActions) {
        recent = new QAction(this);
        recent->setVisible(false);
        connect(recent, &QAction::triggered, this, &VERDBaseWindow::openRecentFile);
    }
}

// Actions that are still null are left out without a message: if no dock toggle was set, the View
// menu just lacks that entry.
void VERDBaseWindow::addEntries(QWidget *menuOrToolBar, std::initializer_list<Action> entries)
{
    for (Action id : entries) {
        // This test must come first, as action(Separator) would read behind the end of m_actions.
        // Each separator is an action of its own, because a widget holds an action only once and
        // adding it again would move it. The menu or toolbar owns the separator and deletes it.
        if (id == Action::Separator) {
            auto *separator = new QAction(menuOrToolBar);
            separator->setSeparator(true);
            menuOrToolBar->addAction(separator);
        } else if (action(id)) {
            menuOrToolBar->addAction(action(id));
        }
    }
}

// In contrast to addEntries(), null isn't tested: the ids must belong to actions that exist, and
// Separator isn't allowed.
void VERDBaseWindow::enableActions(std::initializer_list<Action> ids, bool enabled)
{
    for (Action id : ids)
        action(id)->setEnabled(enabled);
}

// A null parent puts the menu into the menu bar. Menus appear in the order of the calls, so a
// submenu must be made between the entries that surround it. The parent menu or the menu bar owns
// the result; m_menus only refers to it.
QMenu *VERDBaseWindow::addMenu(Menu id, QString const &title, std::initializer_list<Action> entries, QMenu *parent)
{
    QMenu *made = parent ? parent->addMenu(title) : menuBar()->addMenu(title);
    addEntries(made, entries);
    m_menus[int(id)] = made;
    return made;
}

// The pointer is cleared before the menu is deleted, so menu() gives null afterwards and a second
// call does nothing. Submenus belong to their parent menu: delete Connections and Language before
// Report, because deleting Report destroys them without clearing their pointers.
void VERDBaseWindow::deleteMenu(Menu id)
{
    delete std::exchange(m_menus[int(id)], nullptr);
}

void VERDBaseWindow::createFileMenu()
{
    using A = Action;
    QMenu *file = addMenu(Menu::File, tr("&File"), {A::New, A::Open, A::OpenDB, A::Save, A::SaveAs});
    QMenu *recent = addMenu(Menu::Recent, tr("Recent files"), {}, file);
    for (QAction *entry : m_recentFileActions)
        recent->addAction(entry);
    file->addSeparator();
    addMenu(Menu::RunTo, tr("Run report to"),
            {A::Preview, A::QtPreview, A::Separator, A::Print, A::Separator, A::Pdf, A::Svg, A::TextFile, A::Html, A::Excel,
             A::ImageFile},
            file);
    addEntries(file, {A::RunDialog, A::Separator, A::CopySource, A::Preferences, A::Separator, A::Exit});
    updateRecentFileActions();
}

void VERDBaseWindow::createMenus()
{
    using A = Action;
    createFileMenu();
    QMenu *report = addMenu(Menu::Report, tr("&Report"),
                            {A::PageSettings, A::DataSources, A::Details, A::Variables, A::Scripts, A::Separator, A::EditItem,
                             A::EditSection, A::Separator, A::Connections});
    addMenu(Menu::Connections, tr("Database connections"), {}, report)->setIcon(icon("database_connected2"));
    addMenu(Menu::Language, tr("Report language"), {}, report)->setIcon(icon("language"));
    addEntries(report, {A::Separator, A::Parameters, A::TestData});
    addMenu(Menu::Edit, tr("&Edit"), {A::Undo, A::Redo, A::Lock, A::Unlock, A::SetZone, A::Separator, A::Cut, A::Copy, A::Paste});
    addMenu(Menu::View, tr("&View"),
            {A::ZoomIn, A::ZoomOut, A::ZoomOne, A::Separator, A::ShowGrid, A::SnapToGrid, A::Separator, A::GeometryEditor,
             A::DataSourceManager});
    addMenu(Menu::Insert, tr("&Insert"),
            {A::Selection, A::Separator, A::Label, A::Text, A::Field, A::Line, A::Rectangle, A::Ellipse, A::Image, A::Barcode,
             A::Graph, A::CrossTab, A::Table});
    addMenu(Menu::Format, tr("F&ormat"), {});
    addMenu(Menu::Align, tr("&Align"),
            {A::Front, A::Back, A::Separator, A::AlignLeft, A::AlignHCenter, A::AlignRight, A::AlignTop, A::AlignVCenter,
             A::AlignBottom, A::Separator, A::SameWidth, A::SameHeight});
    // Updated each time just before the menu opens, and once right now. A shortcut works only
    // while its action is in a widget, so with the first call the actions that an override adds
    // can be used by key before the menu was ever opened.
    connect(addMenu(Menu::Window, tr("&Window"), {}), &QMenu::aboutToShow, this, &VERDBaseWindow::updateWindowMenu);
    updateWindowMenu();
    menuBar()->addSeparator();
    addMenu(Menu::Help, tr("&Help"), {A::About, A::AboutQt});
}

// The saved state of the window contains the object names of the toolbars.
QToolBar *VERDBaseWindow::addNamedToolBar(ToolBar id, QString const &title, char const *name, std::initializer_list<Action> entries)
{
    QToolBar *made = addToolBar(title);
    // A fixed name, since the title is translated. With another name, a state saved earlier could
    // no longer place this toolbar.
    made->setObjectName(QLatin1String(name));
    addEntries(made, entries);
    m_toolBars[int(id)] = made;
    return made;
}

// Adds a button that drops down an existing menu. Menu and toolbar must have been created, as
// neither pointer is tested. The button has an action of its own, so its text can differ from the
// menu title: "Languages" opens "Report language".
void VERDBaseWindow::addMenuButton(ToolBar bar, QString const &text, Menu id)
{
    auto *opener = new QAction(menu(id)->icon(), text, this);
    opener->setMenu(menu(id));
    toolBar(bar)->addAction(opener);
    // The button exists only after the action was added. The cast relies on QToolBar making a
    // QToolButton for a plain action. InstantPopup opens the menu directly on a click.
    static_cast<QToolButton *>(toolBar(bar)->widgetForAction(opener))->setPopupMode(QToolButton::InstantPopup);
}

// The bars take the same QAction objects as the menus, so disabling or checking one shows in both
// places. The two breaks make three rows, which start with File, Tools and TextProps.
void VERDBaseWindow::createToolBars()
{
    using A = Action;
    addNamedToolBar(ToolBar::File, tr("File"), "tbFile",
                    {A::New, A::Open, A::Save, A::Separator, A::Print, A::Preview, A::Pdf, A::Svg, A::RunDialog, A::Separator,
                     A::TestData});
    addNamedToolBar(ToolBar::Edit, tr("Edit"), "tbEdit", {A::Undo, A::Redo, A::Lock, A::Unlock, A::Separator, A::Cut, A::Copy, A::Paste});
    addNamedToolBar(ToolBar::Connections, tr("Database Connections"), "tbConn", {A::Connections});
    addMenuButton(ToolBar::Connections, tr("Database connections"), Menu::Connections);
    addNamedToolBar(ToolBar::Report, tr("Report"), "tbReport",
                    {A::PageSettings, A::DataSources, A::Details, A::Variables, A::Scripts, A::Parameters});
    addMenuButton(ToolBar::Report, tr("Languages"), Menu::Language);
    addToolBarBreak();
    addNamedToolBar(ToolBar::Tools, tr("Tools"), "tbTools",
                    {A::Selection, A::Label, A::Text, A::Field, A::Line, A::Rectangle, A::Ellipse, A::Image, A::Barcode, A::Graph,
                     A::CrossTab, A::Table});
    addNamedToolBar(ToolBar::Align, tr("Align"), "tbAlign",
                    {A::Front, A::Back, A::Separator, A::AlignLeft, A::AlignHCenter, A::AlignRight, A::AlignTop, A::AlignVCenter,
                     A::AlignBottom, A::Separator, A::SameWidth, A::SameHeight});
    addToolBarBreak();
    addNamedToolBar(ToolBar::TextProps, tr("Text properties"), "tbTextProps", {});
    addNamedToolBar(ToolBar::ShapeProps, tr("Shape properties"), "tbShapeProps", {});
}

void VERDBaseWindow::createStatusBar()
{
    statusBar()->showMessage(tr("Ready"));
}

// Lets an added tool behave like a built-in one. With id 7, a trigger calls map(), the mapper
// looks up the action and sends mappedInt(7), and activateCustomAction(7) runs.
void VERDBaseWindow::addCustomToolAction(int id, QAction *action, QToolBar *toolBar, QMenu *menu, QString const &userFunctionId)
{
    // Kept in the action and in the map, where userFunctionIdByCustomToolId() finds it by number.
    // An empty id stores nothing, so an entry made earlier for the same number stays.
    if (!userFunctionId.isEmpty()) {
        action->setData(userFunctionId);
        m_customToolFunctions.insert(id, userFunctionId);
    }
    // Unique, because the same action may be passed again, for example with another menu: a second
    // connection would run activateCustomAction() twice per click. The overload of map() without
    // argument finds the action through sender().
    connect(action, &QAction::triggered, m_customActionMapper, qOverload<>(&QSignalMapper::map), Qt::UniqueConnection);
    m_customActionMapper->setMapping(action, id);
    action->setCheckable(true);
    m_toolGroup->addAction(action);
    if (toolBar)
        toolBar->addAction(action);
    if (menu)
        menu->addAction(action);
}

// Both kinds of added tools share one mapper and one map of functions, so their ids must not
// overlap.
void VERDBaseWindow::addGraphItemAction(int id, QAction *action, QToolBar *toolBar, QMenu *menu, QString const &userFunctionId)
{
    addCustomToolAction(id, action, toolBar, menu, userFunctionId);
}

// Null is left out because QMdiArea would take it as an order to deactivate the current window.
// The cast gives null for any other kind of widget, so pass the QMdiSubWindow and not the report
// inside it.
void VERDBaseWindow::setActiveSubWindow(QWidget *window)
{
    if (window)
        m_mdiArea->setActiveSubWindow(qobject_cast<QMdiSubWindow *>(window));
}

// Not QMdiArea::closeAllSubWindows(): if the user has answered "Cancel", it goes on and asks about the next report.
void VERDBaseWindow::closeAllSubWindows()
{
    // subWindowList() returns a copy, so windows may go away during the loop. close() returns
    // false when the window has refused its close event.
    for (QMdiSubWindow *window : m_mdiArea->subWindowList()) {
        if (!window->close())
            return;
    }
}

void VERDBaseWindow::switchLayoutDirection()
{
    QApplication::setLayoutDirection(layoutDirection() == Qt::LeftToRight ? Qt::RightToLeft : Qt::LeftToRight);
}

void VERDBaseWindow::dockWindowVisible(bool visible)
{
    auto *toggle = qobject_cast<QAction *>(sender());
    // A direct call has no sender and ends here. Null must be tested first: action() is null, too,
    // for a toggle that was never set, and the comparison would then let a null pointer through.
    if (!toggle || (toggle != action(Action::GeometryEditor) && toggle != action(Action::DataSourceManager)))
        return;
    qCDebug(veradizoLog, "dockWindowVisible(%i)", visible);
    toggle->setChecked(visible);
}
