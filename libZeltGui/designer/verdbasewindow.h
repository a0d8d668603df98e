/*
 * Declares the main window's frame as tables of actions, menus and toolbars plus a set of empty
 * commands. The three enums index the tables, so the derived class reaches an entry by its id and
 * needs no member for each. The commands are slots that the derived class overrides, and the
 * actions connected to them then run the override. The derived class has to fill the tables in
 * order, since the menus take the actions and the toolbars take both.
 */
#pragma once
#include <QMainWindow>
#include <QMap>

class QActionGroup;
class QMdiArea;
class QMdiSubWindow;
class QSignalMapper;
class QUndoGroup;

// Base class of the designer's main window, with its actions, menus and toolbars. The commands are virtual slots that do
// nothing here. The constructor of the derived class must call the create functions, such as createActions().
class VERDBaseWindow : public QMainWindow
{
    Q_OBJECT
public:
    // The values are indexes into m_actions, which has int(Separator) places. Separator must
    // therefore stay last, and action(Separator) must not be called. An enumerator without an
    // action is allowed, its place stays null.
    enum class Action {
        New, Open, OpenDB, Save, SaveAs, Preferences, Exit, CopySource, ShowSource,
        Details, PageSettings, Variables, DataSources, Connections, TestData,
        RunDialog, Preview, QtPreview, Print, Pdf, Svg, TextFile, Html, Excel, ImageFile,
        EditItem, EditSection, Parameters, Scripts,
        ShowGrid, SnapToGrid, ZoomIn, ZoomOut, ZoomOne, GeometryEditor, DataSourceManager,
        Copy, Paste, Cut, Undo, Redo, Lock, Unlock, SetZone,
        Close, CloseAll, Tile, Cascade, Next, Previous, About, AboutQt,
        // Must stay one unbroken range: createActions() walks from Selection to Table and makes
        // each a checkable member of the tool group. A new tool in between needs a row there.
        Selection, Label, Text, Field, Line, Rectangle, Ellipse, Image, Barcode, Graph, CrossTab, Chart, Table,
        Front, Back, Forwards, Backwards,
        AlignLeft, AlignRight, AlignHCenter, AlignVCenter, AlignTop, AlignBottom, SameHeight, SameWidth,
        WindowSeparator, TestFunction,
        Separator                                       // not an action: separates entries of a menu or toolbar
    };
    enum class Menu { File, Report, Edit, View, Insert, Format, Align, Help, Window, Connections, Recent, Language, RunTo, Count };
    enum class ToolBar { File, Report, Connections, Edit, Tools, Align, TextProps, ShapeProps, Count };
    // All these entries are created hidden and put into the Recent menu once, so a shorter list of
    // files needs no rebuild of the menu.
    static constexpr int maxRecentFiles = 5;

    explicit VERDBaseWindow(QWidget *parent = nullptr, Qt::WindowFlags flags = {});

    // Null until createActions(), createMenus() or createToolBars() was called.
    QAction *action(Action id) const { return m_actions[int(id)]; }
    QMenu *menu(Menu id) const { return m_menus[int(id)]; }
    QToolBar *toolBar(ToolBar id) const { return m_toolBars[int(id)]; }
    QUndoGroup *undoGroup() const { return m_undoGroup; }
    QMdiArea *mdiArea() const { return m_mdiArea; }
    static QIcon icon(QString const &name);             // name of a designer icon, without folder and extension

    // Adds a tool of an application. Doesn't take ownership of the action. toolBar and menu may be null.
    void addCustomToolAction(int id, QAction *action, QToolBar *toolBar, QMenu *menu, QString const &userFunctionId = QString());
    void addGraphItemAction(int id, QAction *action, QToolBar *toolBar, QMenu *menu, QString const &userFunctionId = QString());
    QString userFunctionIdByCustomToolId(int id) const { return m_customToolFunctions.value(id); }

    virtual void updateMenus() { }
    void closeAllSubWindows();                          // stops at the first one that stays open

signals:
    void currentToolChanged();
    void aboutToClose();

public slots:
    virtual void activate_Arrow() { }
    virtual void activate_Label() { }
    virtual void activate_Text() { }
    virtual void activate_Field() { }
    virtual void activate_Line() { }
    virtual void activate_Rect() { }
    virtual void activate_Ellipse() { }
    virtual void activate_Img() { }
    virtual void activate_Barcode() { }
    virtual void activate_Graph() { }
    virtual void activate_CrossTab() { }
    virtual void activate_Chart() { }
    virtual void activate_Table() { }
    // Gets the id that was passed to addCustomToolAction() or addGraphItemAction().
    virtual void activateCustomAction(int) { }

    virtual void newFile() { }
    // The Open action calls it with the empty default, so an override must take an empty name as a
    // request without a given file.
    virtual void open(QString const & = QString()) { }
    virtual void openDB() { }
    virtual bool save() { return false; }
    virtual bool saveAs() { return false; }
    virtual bool saveAs(QString const &) { return false; }
    virtual void saveClipboard() { }
    virtual void showSource() { }
    virtual void about() { }

    virtual void detailsDialog() { }
    virtual void pageSettingsDialog() { }
    virtual void variablesDialog() { }
    virtual void dataSourcesDialog() { }
    virtual void optionsDialog() { }
    virtual void editItem() { }
    virtual void editSection() { }
    virtual void languageChangeByAction(QAction *) { }
    virtual void cut() { }
    virtual void copy() { }
    virtual void paste() { }
    // createActions() doesn't connect undo() and redo(): the two actions work directly on the
    // active stack of undoGroup().
    virtual void undo() { }
    virtual void redo() { }
    virtual void deleteObject() { }
    virtual void zoomIn() { }
    virtual void zoomOut() { }
    virtual void zoomOne() { }
    virtual void lock() { }
    virtual void unlock() { }

    virtual void runReportDialog() { }
    virtual void runReportPrint() { }
    virtual void runReportPreview() { }
    virtual void runReportQtPreview() { }
    virtual void runReportPdf() { }
    virtual void runReportSvg() { }
    virtual void runReportText() { }
    virtual void runReportHtml() { }
    virtual void runReportExcelHtml() { }
    virtual void runReportImage() { }
    virtual void addTestDataSources() { }

protected slots:
    void setActiveSubWindow(QWidget *window);
    void switchLayoutDirection();
    void dockWindowVisible(bool visible);

    // The pointer is null when the area has deactivated its last active window, so an override
    // must test it.
    virtual void documentActivated(QMdiSubWindow *) { }
    // Called by createMenus() and again each time the Window menu is about to open, so an override
    // must cope with the entries of its last call.
    virtual void updateWindowMenu() { }
    virtual void alignFront() { }
    virtual void alignBack() { }
    virtual void alignForward() { }
    virtual void alignBackward() { }
    virtual void alignLeft() { }
    virtual void alignRight() { }
    virtual void alignHCenter() { }
    virtual void alignTop() { }
    virtual void alignBottom() { }
    virtual void alignVCenter() { }
    virtual void alignSameWidth() { }
    virtual void alignSameHeight() { }
    // Gets no state; after a click, the new one is in action(Action::ShowGrid)->isChecked(). The
    // same goes for snapToGrid().
    virtual void showGrid() { }
    virtual void snapToGrid() { }
    virtual void testFunction() { }
    virtual void showPropEdit() { }
    virtual void showDataSourceTree() { }
    virtual void connectDB() { }
    virtual void disconnectDB() { }
    virtual void testDataEditor() { }
    virtual void connectDatabase(bool) { }
    // One slot for all recent entries, without argument. An override can tell them apart by
    // sender().
    virtual void openRecentFile() { }
    virtual void editParameters() { }
    virtual void editScripts() { }
    virtual void setZones() { }

protected:
    bool event(QEvent *event) override;

    // Call them in the order actions, menus, toolbars: a menu leaves out actions that are null,
    // and createToolBars() uses the Connections and Language menus without testing them.
    virtual void createActions();
    virtual void createMenus();
    virtual void createToolBars();
    virtual void createStatusBar();
    virtual void createEditors() { }
    virtual void readSettings() { }
    virtual void writeSettings() { }
    // Called at the end of createFileMenu(), when the entries are in the menu but hidden. An
    // override has to make them visible.
    virtual void updateRecentFileActions() { }

    // For the toggles of the docks: must be called before createMenus().
    void setAction(Action id, QAction *action) { m_actions[int(id)] = action; }
    void addEntries(QWidget *menuOrToolBar, std::initializer_list<Action> entries);
    void deleteMenu(Menu id);                           // doesn't delete its actions
    void enableActions(std::initializer_list<Action> ids, bool enabled);

    QMdiArea *m_mdiArea;
    QActionGroup *m_toolGroup;
    QActionGroup *m_languageGroup = nullptr;
    QAction *m_recentFileActions[maxRecentFiles] = {};

private:
    void connectOtherActions();
    void createFileMenu();
    QMenu *addMenu(Menu id, QString const &title, std::initializer_list<Action> entries, QMenu *parent = nullptr);
    QToolBar *addNamedToolBar(ToolBar id, QString const &title, char const *name, std::initializer_list<Action> entries);
    void addMenuButton(ToolBar bar, QString const &text, Menu id);

    QSignalMapper *m_customActionMapper;
    QUndoGroup *m_undoGroup = nullptr;
    QMenu *m_menus[int(Menu::Count)] = {};
    QToolBar *m_toolBars[int(ToolBar::Count)] = {};
    // A place that is filled before createActions() runs keeps its action; new ones are made just
    // for null places that have a row.
    QAction *m_actions[int(Action::Separator)] = {};
    // Holds only tools with a function id, for others the lookup gives an empty string. A later
    // function for the same id replaces the entry.
    QMap<int, QString> m_customToolFunctions;
};
