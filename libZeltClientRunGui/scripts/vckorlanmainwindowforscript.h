#pragma once
#include <QObject>
#include <QStringList>

class QAction;
class QDockWidget;
class QMenu;
class VCKorlanRegisterListObjectForScript;
class VCMainWindowDezAzodaz;
class VCMainWindowMap;
class VCProcesador;
class VMdiView;
class VRegister;

// The global object theMainWindow for scripts. Objects are named "box/identifier", docks and toolbars by their identifier
// alone. Unknown names are ignored. Functions for views only work if the window has views.
class VCKorlanMainWindowForScript : public QObject
{
    Q_OBJECT
public:
    enum BootMode { ModeTAB, ModeMDI, ModeSDI };
    Q_ENUM(BootMode)
    enum HintFlag { HintTitle = 1, HintSystemMenu = 2, HintMinimizeButton = 4, HintMaximizeButton = 8, HintCloseButton = 16 };
    Q_ENUM(HintFlag)
    enum DockFeature { DockClosable = 1, DockMovable = 2, DockFloatable = 4, DockVerticalTitleBar = 8 };
    Q_ENUM(DockFeature)
    enum StockMenu {
        StockMenuRecord, StockMenuList, StockMenuNavigator, StockMenuWindow, StockMenuView, StockMenuPersonalize,
        StockMenuPersonalizeStyle, StockMenuPersonalizeLanguages, StockMenuPersonalizeTools, StockMenuAlternativeViews,
        StockMenuBaskets, StockMenuListExt, StockMenusCount
    };
    Q_ENUM(StockMenu)
    // WTypeName stands for the class VName, except WTypeDataView and WTypeWebView.
    enum WidgetType {
        WTypeDataView, WTypeMdiView, WTypeWebView, WTypeLineEdit, WTypeTextEdit, WTypeDateTimeEdit, WTypeDateEdit, WTypeTimeEdit,
        WTypeNumberSpinBox, WTypeBoundFieldEdit, WTypePushButton, WTypeCheckBox, WTypeRadioButton, WTypeTabWidget,
        WTypeStackedWidget, WTypeToolBox, WTypeSplitter, WTypeAbstractBrowser, WTypeImageWidget, WTypeImageEdit,
        WTypeLineEditBrowser, WTypeFilePathEditBrowser, WTypeFormulaEditBrowser, WTypeProgressBar, WTypeSlider, WTypeDial,
        WTypeLabel, WTypeComboBox, WTypeListBox, WTypeBoundFieldComboBox, WTypeBoundFieldListBox, WTypeGroupBox, WTypeClockWidget,
        WTypeGaugeWidget, WTypeThermometerWidget, WTypeThumbWheel, WTypeTreeMenu, WTypeSvgWidget, WTypeSvgButton,
        WTypeSvgSlideSwitch, WTypeSvgToggleSwitch, WTypeDataCatcherEdit, WTypeBoundFieldEditBrowser, WTypeDataCatcherEditBrowser,
        WTypeNumberSpinBoxBrowser, WTypeDateTimeEditBrowser, WTypeDateEditBrowser, WTypeTimeEditBrowser, WTypeTreeWidget,
        WTypeScrollArea, WidgetTypesCount
    };
    Q_ENUM(WidgetType)

    VCKorlanMainWindowForScript(VCMainWindowMap *pVentana, QObject *pParent);

    QDockWidget *GetDockWidget(QString const &szID) const;
    QWidget *GetDockOrToolbarWidget(QString const &szID) const;

public slots:
    QString title() const;
    void setTitle(QString const &szTitle);
    QString styleSheet() const;
    void setStyleSheet(QString const &szCssText);
    bool isVisible() const;
    bool isFullScreen() const;
    bool isMaximized() const;
    bool isMinimized() const;
    void show();
    void hide();
    void showFullScreen();
    void showMaximized();
    void showMinimized();
    void showNormal();
    int x() const;
    int y() const;
    int width() const;
    int height() const;
    void move(int x, int y);
    void resize(int nWidth, int nHeight);
    void customizeWindowHint(int nFlags);

    bool isDockVisible(QString const &szIdPrimarioDock) const;
    void showDock(QString const &szIdPrimarioDock);
    void hideDock(QString const &szIdPrimarioDock);
    bool isDockFloating(QString const &szIdPrimarioDock) const;
    void setDockFloating(QString const &szIdPrimarioDock, bool bSetFloating);
    void setDockFeatures(QString const &szIdPrimarioDock, int nF);
    QObject *dockDataView(QString const &szIdPrimarioDock) const;
    QObject *dockToolbar(QString const &szIdPrimarioDock) const;
    void showDockBackgroundProcesses();
    void hideDockBackgroundProcesses();
    void toggleDockBackgroundProcesses();

    // For a place that the menu bar doesn't have, the insert functions append at the end.
    bool isMenuBarVisible() const;
    void showMenuBar();
    void hideMenuBar();
    void clearMenuBar();
    void addActionToMenuBar(QString const &szIDJSAction) { insertActionToMenuBar(-1, szIDJSAction); }
    void addMenuToMenuBar(QString const &szIDJSMenu) { insertMenuToMenuBar(-1, szIDJSMenu); }
    void addStockMenuToMenuBar(int nStockMenu) { insertStockMenuToMenuBar(-1, nStockMenu); }
    void addSeparatorToMenuBar() { insertSeparatorToMenuBar(-1); }
    void insertActionToMenuBar(int nPos, QString const &szIDJSAction);
    void insertMenuToMenuBar(int nPos, QString const &szIDJSMenu);
    void insertStockMenuToMenuBar(int nPos, int nStockMenu);
    void insertSeparatorToMenuBar(int nPos);

    bool isStatusBarVisible() const;
    void showStatusBar();
    void hideStatusBar();
    QString currentMessageStatusBar() const;
    void clearMessageStatusBar();
    void showMessageStatusBar(QString const &szMsg, int nMiliSegsTimeout = 0);
    bool isSizeGripEnabledStatusBar() const;
    void setSizeGripEnabledStatusBar(bool bSet);

    void runAction(QString const &szIDJSAction);
    void dialogChangeUserPassword();

    int bootMode() const;                                 // -1 without views
    void setBootMode(int nMode);
    int viewsCount() const;
    QObject *getViewAt(int nIndex) const;
    void nextView();
    void prevView();
    QObject *currentView() const;
    void setCurrentView(VMdiView *pView);
    void closeCurrentView();
    void closeViewAt(int nIndex);
    void closeView(VMdiView *pView);
    void closeAllViews();
    void mdiCascade();
    void mdiTile();
    // Both show a copy of the data.
    QObject *addDataView(int nTipoObjeto, QString const &szIdRefObjeto, VCKorlanRegisterListObjectForScript *pRegList);
    QObject *addDataView(int nTipoObjeto, QString const &szIdRefObjeto, VRegister *pReg);
    QObject *addWebView(QString const &szUrl);
    QObject *addWebViewInspector(QString const &szUrl);

    // pszSelectedFilter: the filter that is selected at first.
    QString fileDialogGetExistingDirectory(QString const &szCaption = {}, QString const &szDir = {}, int optionFlags = 0);
    QString fileDialogGetOpenFileName(QString const &szCaption = {}, QString const &szDir = {}, QString const &szFilter = {},
                                      QString pszSelectedFilter = {}, int optionFlags = 0);
    QStringList fileDialogGetOpenFileNames(QString const &szCaption = {}, QString const &szDir = {}, QString const &szFilter = {},
                                           QString pszSelectedFilter = {}, int optionFlags = 0);
    QString fileDialogGetSaveFileName(QString const &szCaption = {}, QString const &szDir = {}, QString const &szFilter = {},
                                      QString pszSelectedFilter = {}, int optionFlags = 0);

    int widgetType(QObject *pWidget) const;               // -1: none of these classes

private:
    QAction *EntradaEn(int nPos) const;
    void InsertaMenu(int nPos, QMenu *pMenu);
    void EnVistas(void (VCMainWindowDezAzodaz::*pOperacion)());
    QObject *AbreVista(int nTipoObjeto, QString const &szIdRefObjeto, VCProcesador *pDatos);

    VCMainWindowMap *const m_pVentana;                    // not owned
    VCMainWindowDezAzodaz *const m_pVistas;               // the same window; null if it has no views
};
