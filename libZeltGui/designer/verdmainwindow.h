#pragma once
#include "report/items/veradizoitem.h"
#include "report/run/veradizooutput.h"
#include "verdbasewindow.h"
#include "verdpreferences.h"
#include <QPointer>

class QAbstractItemModel;
class QDialog;
class QProgressBar;
class QToolButton;
class QTreeWidgetItem;
class VERadizo;
class VERadizoDataSource;
class VERadizoFactory;
class VERadizoGraphRenderer;
class VERadizoSource;
class VERadizoSourceFactory;
class VERadizoUserFunction;
class VERDDataSourceTree;
class VERDDataSourceTreeDockWidget;
class VERDDocument;
class VERDGraphItemDialogFactory;
class VERDItemWidgetFactory;
class VERDPropertyEditor;
class VERDPropertyManager;
class VERDSectionScene;

// Main window of the report designer. Most commands apply to the active document, and do nothing if there is none.
class VERDMainWindow : public VERDBaseWindow
{
    Q_OBJECT
public:
    enum ToolState : int { Selecting, Inserting };

    explicit VERDMainWindow(QWidget *parent = nullptr, Qt::WindowFlags flags = {});
    ~VERDMainWindow() override;

    virtual void customizeDialog(QDialog *) { }         // called before most modal dialogs are shown

signals:
    void connectClicked(QString const &connectionName);

    // Documents and their files: verdmainwindow.cpp
public:
    VERDDocument *activeDocument() const;
    QList<VERDDocument *> openedDocuments() const;
    virtual VERDDocument *createDocument();             // new, empty and not shown yet
    void afterCreateDocument(VERDDocument *document);
    void deleteDocument(VERDDocument *document);
    void documentClosed();
    QMdiSubWindow *findDocument(QString const &fileName) const;
    QMdiSubWindow *findDocument(VERadizoSource const *source) const;

    void newFile() override;
    void open(QString const &fileName = QString()) override;           // empty name: asks the user for a file
    void load(QString const &fileName);
    void loadFromDatabase(VERadizoSource const *source);               // the connection must be open
    bool save() override;
    bool save(VERDDocument *document, QString const &fileName);
    bool saveAs() override;
    bool saveAs(VERDDocument *document);
    using VERDBaseWindow::saveAs;
    QString getSaveFileName(QString const &proposed);                  // with extension; empty if cancelled
    // Returns the name with its ending. Asks the user before this replaces a file: the file dialog has only checked the
    // name without ending. Empty: the user has refused.
    static QString withEnding(QWidget *parent, QString const &chosen, QString const &ending);
    void saveClipboard() override;
    void setCurrentFile(QString const &fileName);
    static QString strippedName(QString const &fullFileName);

    void updateMenus() override;
    void updateMenus(VERDDocument *document);           // call this if document->isModified() has changed
    void about() override;

protected:
    void closeEvent(QCloseEvent *event) override;
    void dragEnterEvent(QDragEnterEvent *event) override;
    void dropEvent(QDropEvent *event) override;
    void documentActivated(QMdiSubWindow *window) override;
    void updateWindowMenu() override;
    void updateRecentFileActions() override;
    void openRecentFile() override;

private:
    QMdiSubWindow *findSourceName(QString const &name) const;
    void loadDocument(VERDDocument *document, QString const &name);
    void showDocument(VERDDocument *document);
    QString startFolder() const;

    QString m_lastFolder;

    // Objects that an application registers, settings, SQL connections: verdmainwindow_settings.cpp
public:
    // Not a report: it only contains the objects that the application registers, for use in every document and
    // run. The application keeps ownership of them.
    VERadizoDef *dummyReportDef() const { return m_dummyDef; }
    void addDataSource(VERadizoDataSource *source);
    void addCustomDataSource(VERadizoDataSource *source) { addDataSource(source); }
    void addDataSources(QList<VERadizoDataSource *> const &sources);
    QHash<QString, VERadizoDataSource *> customDataSources() const;
    void addItemModel(QString const &id, QAbstractItemModel *model);
    QHash<QString, QAbstractItemModel *> itemModels() const;
    void addGraphItemRenderer(VERadizoGraphRenderer *renderer);
    QHash<QString, VERadizoGraphRenderer *> graphItemRenderers() const;
    void addUserFunction(QString const &id, VERadizoUserFunction *function);
    void addParameter(QString const &name, QVariant const &value);
    QHash<QString, QVariant> const &reportParameters() const;
    QStringList parameterIDList() const;
    QStringList &removedReportParameters() { return m_removedParameters; }
    void setZintPath(QString const &folder);
    QString zintPath() const;
    void setReportSourceFactory(VERadizoSourceFactory *factory) { m_reportSourceFactory = factory; }
    VERadizoSourceFactory *reportSourceFactory() const { return m_reportSourceFactory; }
    void setReportFactory(VERadizoFactory *factory) { m_reportFactory = factory; }
    VERadizoFactory *reportFactory() const { return m_reportFactory; }

    void readSettings() override;
    void writeSettings() override;                      // stores only the file counter of the preferences
    VERDPreferences const &preferences() const { return m_preferences; }
    void setPreferences(VERDPreferences const &preferences);           // applies and stores them
    QString customSetting(QString const &key) const;
    QFont defaultFont() const;

    QHash<QString, VERDConnection> &sqlConnections() { return m_connections; }     // by name
    QHash<QString, VERDConnection> &dbConnections() { return m_connections; }
    void updateConnectionMenu();
    void setDefaultConnectionID(QString const &id) { m_defaultConnectionID = id; }
    QString defaultConnectionID() const { return m_defaultConnectionID; }
    void setDefaultDBTable(QString const &table) { m_defaultDBTable = table; }
    QString defaultDBTable() const { return m_defaultDBTable; }
    void setDefaultDBColumn(QString const &column) { m_defaultDBColumn = column; }
    QString defaultDBColumn() const { return m_defaultDBColumn; }
    void setDefaultDBKeyColumn(QString const &column) { m_defaultDBKeyColumn = column; }
    QString defaultDBKeyColumn() const { return m_defaultDBKeyColumn; }
    void setDefaultDBKeyValue(QString const &value) { m_defaultDBKeyValue = value; }
    QString defaultDBKeyValue() const { return m_defaultDBKeyValue; }

private:
    struct OlderPassword {                              // a password in the settings, from before the keyring was used
        QString stored;
        QString decoded;
    };

    QHash<QString, QString *> databaseDefaults();
    void readConnections(QSettings &settings);
    void writeConnections(QSettings &settings);

    VERadizoDef *m_dummyDef;
    VERadizoSourceFactory *m_reportSourceFactory = nullptr;            // not owned
    VERadizoFactory *m_reportFactory = nullptr;                        // not owned
    VERDPreferences m_preferences;
    QStringList m_removedParameters;
    QHash<QString, VERDConnection> m_connections;
    QHash<QString, OlderPassword> m_storedConnections;                 // connections in the settings, by name
    QString m_defaultConnectionID;
    QString m_defaultDBTable;
    QString m_defaultDBColumn;
    QString m_defaultDBKeyColumn;
    QString m_defaultDBKeyValue;

    // Tools, editing, grid and docks: verdmainwindow_commands.cpp
public:
    void activateTool(ToolState state, VERadizoItem::ObjectType tool, int id);
    ToolState currentToolState() const { return m_toolState; }
    VERadizoItem::ObjectType currentTool() const { return m_tool; }
    int currentItemTypeID() const { return m_itemTypeId; }
    void refreshTools();
    void refreshActiveDocument();
    QMenu *menuTools() const { return menu(Menu::Insert); }

    void activate_Arrow() override { activateTool(Selecting, VERadizoItem::NoItem, 0); }
    void activate_Label() override { activateTool(Inserting, VERadizoItem::Label, 0); }
    void activate_Text() override { activateTool(Inserting, VERadizoItem::Text, 0); }
    void activate_Field() override { activateTool(Inserting, VERadizoItem::Field, 0); }
    void activate_Line() override { activateTool(Inserting, VERadizoItem::Line, 0); }
    void activate_Rect() override { activateTool(Inserting, VERadizoItem::Rectangle, 0); }
    void activate_Ellipse() override { activateTool(Inserting, VERadizoItem::Ellipse, 0); }
    void activate_Img() override { activateTool(Inserting, VERadizoItem::Image, 0); }
    void activate_Barcode() override { activateTool(Inserting, VERadizoItem::Barcode, 0); }
    void activate_Graph() override { activateTool(Inserting, VERadizoItem::Graph, 0); }
    void activate_CrossTab() override { activateTool(Inserting, VERadizoItem::CrossTab, 0); }
    void activate_Chart() override { activateTool(Inserting, VERadizoItem::Chart, 0); }
    void activate_Table() override { activateTool(Inserting, VERadizoItem::Table, 0); }
    void activateCustomAction(int typeId) override;     // typeId below 1000: a graph; below 2000: a field

    void cut() override;
    void copy() override;
    void paste() override;
    void setCopyXML(QString const &xml) { m_copyXML = xml; }           // the designer's own clipboard
    QString copyXML() const { return m_copyXML; }
    void setCopyLanguage(QString const &code) { m_copyLanguage = code; }           // language that was shown when copying
    QString copyLanguage() const { return m_copyLanguage; }
    void lock() override;
    void unlock() override;

    void zoomIn() override;
    void zoomOut() override;
    void zoomOne() override;
    void applyPreferences(VERDPreferences const &preferences);
    void applyGridSettings();
    bool isShowGrid() const { return m_preferences.gridvisible; }
    bool isSnapGrid() const { return m_preferences.snaptogrid; }
    QPoint grid() const { return {m_preferences.gridX, m_preferences.gridY}; }

    void updateLanguageMenu();
    void languageChangeByAction(QAction *action) override;
    QMenu *languageMenu() const { return menu(Menu::Language); }
    QActionGroup *languageActionGroup() const { return m_languageGroup; }

    VERDDataSourceTree *dataSourceTree() const;
    VERDPropertyEditor *propertyEditor() const { return m_propertyEditor; }
    bool isPropEditor() const;                          // true: the geometry editor is visible
    void showPropEdit() override;
    VERDPropertyManager *propertyManager(QString const &name) const { return m_managers.value(name); }     // "pmtxt", "pmshape"
    VERDPropertyManager *propertyManagerOf(VERadizoItem const *item) const;        // null if there is none for its kind
    QHash<QString, VERDPropertyManager *> const &propertyManagers() const { return m_managers; }
    void setManagersEnabled(bool enabled);
    void resetManagers(VERDDocument *document);

protected:
    void createEditors() override;
    void createActions() override;
    void createMenus() override;
    void createToolBars() override;
    void alignFront() override;
    void alignBack() override;
    void alignLeft() override;
    void alignRight() override;
    void alignHCenter() override;
    void alignTop() override;
    void alignBottom() override;
    void alignVCenter() override;
    void alignSameWidth() override;
    void alignSameHeight() override;
    void showGrid() override;
    void snapToGrid() override;

private:
    template <typename Operation, typename... Arguments>
    void onActiveDocument(Operation operation, Arguments... arguments);
    void showActiveDocumentInTree();

    ToolState m_toolState = Selecting;
    VERadizoItem::ObjectType m_tool = VERadizoItem::NoItem;
    int m_itemTypeId = 0;
    QString m_copyXML;
    QString m_copyLanguage;
    VERDPropertyEditor *m_propertyEditor = nullptr;
    VERDDataSourceTreeDockWidget *m_treeDock = nullptr;
    QHash<QString, VERDPropertyManager *> m_managers;   // owned, as children

    // The dialogs of structure and data: verdmainwindow_dialogs.cpp
public:
    void detailsDialog() override;
    void detailsDialog(VERDDocument *document, VERDSectionScene *section);     // no section: the first detail
    void groupSettings(VERDDocument *document, VERDSectionScene *section);
    void pageSettingsDialog() override;
    void variablesDialog() override;
    void dataSourcesDialog() override;
    void editSection() override;
    void optionsDialog() override;
    void openDB() override;
    bool connectDatabase(QString const &connectionName, bool connect);         // shows a message if it can't connect
    void dataSourceTreeDoubleClick(QTreeWidgetItem *item, int column);

protected:
    void connectDB() override;
    void connectDatabase(bool connect) override;        // called by a connection's menu entry
    template <typename Dialog>
    void execDialog(Dialog &dialog);                    // shows it, then applies or discards its changes

private:
    void refreshDataSources();

    QString m_currentDataSourceID;                      // IDs last double-clicked in the tree
    QString m_currentVariableID;
    QString m_currentParameterID;

    // The dialogs of items and scripts: verdmainwindow_itemdialogs.cpp
public:
    void setFieldItemDialogWidgetFactory(VERDItemWidgetFactory *factory) { m_fieldItemDialogWidgetFactory = factory; }
    VERDItemWidgetFactory *fieldItemDialogWidgetFactory() const { return m_fieldItemDialogWidgetFactory; }
    void setGraphItemDialogFactory(VERDGraphItemDialogFactory *factory) { m_graphItemDialogFactory = factory; }
    VERDGraphItemDialogFactory *graphItemDialogFactory() const { return m_graphItemDialogFactory; }

    void editItem() override;
    void editScripts() override;
    void setZones() override;

private:
    VERDItemWidgetFactory *m_fieldItemDialogWidgetFactory = nullptr;   // both factories aren't owned
    VERDGraphItemDialogFactory *m_graphItemDialogFactory = nullptr;

    // Trial runs: runs/verdmainwindow_run.cpp
public:
    // Saves the document (null: the active one) and runs it, or the files in `batch`. Handles events meanwhile.
    virtual void runReport(VERadizoOutput::OutputType type, VERDDocument *document, QStringList const &batch, QString const &pageRanges);
    virtual VERadizo *createReportObject();
    VERadizo *report() const;                           // exists during a run, while its preview is open, and after a failed preview
    bool isRunningReport() const { return m_running; }  // true: no other run can start, and nothing can be closed
    QString genOutputFile(QString const &suffix);       // proposes a name, with a new number

    void runReportDialog() override;
    void runReportPreview() override { runReport(VERadizoOutput::Preview, nullptr, {}, {}); }
    void runReportQtPreview() override { runReport(VERadizoOutput::QtPreview, nullptr, {}, {}); }
    void runReportPrint() override { runReport(VERadizoOutput::Printer, nullptr, {}, {}); }
    void runReportPdf() override { runReport(VERadizoOutput::Pdf, nullptr, {}, {}); }
    void runReportSvg() override { runReport(VERadizoOutput::Svg, nullptr, {}, {}); }
    void runReportImage() override { runReport(VERadizoOutput::Image, nullptr, {}, {}); }
    void runReportText() override { runReport(VERadizoOutput::Text, nullptr, {}, {}); }
    void runReportHtml() override { runReport(VERadizoOutput::Html, nullptr, {}, {}); }
    void runReportExcelHtml() override { runReport(VERadizoOutput::ExcelHtml, nullptr, {}, {}); }
    void addTestDataSources() override;
    void editParameters() override;
    void testDataEditor() override;

public slots:
    void deleteReport();
    void showReportProgress();
    void hideReportProgress();
    void errorMessageZintNotFound();

private:
    struct RunFiles {
        QString output;
        QString textTemplate;
    };

    bool saveForRun(VERDDocument *document);
    bool askForRunFiles(VERadizoOutput::OutputType type, RunFiles &files);
    bool startReport();
    void setUpReport(VERDDocument const *document);
    void runReportTo(VERadizoOutput::OutputType type, RunFiles const &files);
    void showPreview();
    void showRunMessage(QString const &text);

    QPointer<VERadizo> m_report;
    QPointer<QWidget> m_previewWindow;
    QProgressBar *m_progressBar = nullptr;              // null before the first run, as the next one
    QToolButton *m_cancelButton = nullptr;
    QString m_lastOutputFolder;
    bool m_running = false;
};

template <typename Dialog>
void VERDMainWindow::execDialog(Dialog &dialog)
{
    customizeDialog(&dialog);
    if (dialog.exec() == Dialog::Accepted)
        dialog.applyChanges();
    else
        dialog.discardChanges();
}
