/*
 * Ties the page container to the commands, settings and print jobs of a main window. Page commands
 * and the page box end in loadPagePrivate(), while scrolling in the continuous view reports back
 * through sliderMoved(). Both set m_currentPage and call refreshActions(), so that actions, status
 * bar and page box agree. The slots are virtual: a subclass can replace what a command does
 * without touching its action.
 */
#pragma once
#include "veradizopreviewpagecontainer.h"
#include <QMainWindow>
#include <QPointer>
#include <array>
#include <functional>
#include <memory>

class QComboBox;
class QEventLoop;
class QPrinter;
class QProgressDialog;
class QSettings;
class QSpinBox;
class VERadizo;
class VERadizoPreviewScrollArea;

// Shows the pages of a preview output. If there is a report, printing and exporting run it again; without one the shown
// pictures are printed. Meanwhile the window can't be closed. Errors are shown to the user. Page numbers start at 1.
class VERadizoPreviewWindow : public QMainWindow
{
    Q_OBJECT
public:
    // Where the view stands after a page is loaded. Bottom serves Page Up, so that reading
    // backwards starts at the end of the previous page. The continuous view ignores it.
    enum PagePosition : int { Top, Bottom };
    Q_ENUM(PagePosition)
    using ShowType = VERadizoPreviewPageContainer::ShowType;

    // Names for QSettings. Unless both are given, the application's settings are used.
    explicit VERadizoPreviewWindow(QWidget *parent = nullptr, Qt::WindowFlags flags = {}, QString const &organization = QString(),
                                   QString const &application = QString());
    // Defined in the source file, where VERadizoPreviewOutput is complete, as unique_ptr requires
    // for deleting it.
    ~VERadizoPreviewWindow() override;

    // Goes back to page 1 and report 1. Setting the same output again keeps it; null removes it.
    void setOutput(VERadizoPreviewOutput *output);      // takes ownership
    void setReport(VERadizo *report);                   // not owned
    VERadizo *report() const;
    // Returns when the window is closed. WA_DeleteOnClose deletes the window only after that.
    int exec();

    int pageCount() const;
    int reportCount() const;
    int currentPage() const { return m_currentPage; }
    ShowType showType() const { return m_container->showType(); }
    // Switches the view first and then loads the page, as the container drops its page widgets on
    // a change.
    void setCurrentPage(int page, ShowType type);
    void zoom(double factor);                           // 1 is 100 %; does nothing outside 0.1 to 7
    void updateZoomInfo();
    // Sets the navigation actions, status bar and page box from the current page and report, so it
    // must follow a change of these.
    void refreshActions();

    void setDefaultOutputDir(QString const &folder) { m_defaultOutputDir = folder; }
    QString defaultOutputDir() const { return m_defaultOutputDir; }
    void setDefaultOutputFileName(QString const &name) { m_defaultOutputFileName = name; }     // "{DT}" is the date and time
    QString defaultOutputFileName() const { return m_defaultOutputFileName; }
    QString genOutputFileName(QString const &extension) const;
    void setPrinterName(QString const &name) { m_printerName = name; }
    QString printerName() const { return m_printerName; }
    void setUsePrintDialog(bool on) { m_usePrintDialog = on; }
    bool usePrintDialog() const { return m_usePrintDialog; }
    void initProgress(QProgressDialog *dialog);
    void initPrinter(QPrinter *printer);
    bool printPicturePages(QPrinter *printer);

    // True if the last print or export of this kind was completed.
    bool donePrint() const { return m_donePrint; }
    bool donePDF() const { return m_donePdf; }
    bool doneSVG() const { return m_doneSvg; }
    bool doneXLS() const { return m_doneXls; }

    // Affects later reading and writing only; the constructor has already read the settings with
    // the names it was given.
    void setSettingsData(QString const &organization, QString const &application);
    void readSettings();
    void readSettings(QSettings *settings);
    void writeSettings();
    void writeSettings(QSettings *settings);
    void setCurrentFile(QString const &fileName);       // shows the name in the title
    static QString strippedName(QString const &fileName);

    // Callers can place these actions elsewhere or change them. refreshActions() sets the enabled
    // state of the first, previous, next and last page and of both report actions again, so
    // disabling those from outside doesn't last.
    QAction *actionPrint() const { return m_actions[Print]; }
    QAction *actionPdf() const { return m_actions[Pdf]; }
    QAction *actionSvg() const { return m_actions[Svg]; }
    QAction *actionXls() const { return m_actions[Xls]; }
    QAction *actionClose() const { return m_actions[Close]; }
    QAction *actionFirstPage() const { return m_actions[FirstPage]; }
    QAction *actionNextPage() const { return m_actions[NextPage]; }
    QAction *actionPreviousPage() const { return m_actions[PreviousPage]; }
    QAction *actionLastPage() const { return m_actions[LastPage]; }
    QAction *actionGoToPage() const { return m_actions[GoToPage]; }
    QAction *actionZoomIn() const { return m_actions[ZoomIn]; }
    QAction *actionZoomOut() const { return m_actions[ZoomOut]; }
    QAction *actionZoomOff() const { return m_actions[ZoomOff]; }
    QAction *actionNextReport() const { return m_actions[NextReport]; }
    QAction *actionPreviousReport() const { return m_actions[PreviousReport]; }
    QAction *actionViewSingleMode() const { return m_actions[ViewSingle]; }
    QAction *actionViewDoubleMode() const { return m_actions[ViewDouble]; }
    QAction *actionViewContinousMode() const { return m_actions[ViewContinous]; }
    QToolBar *toolBarFile() const { return m_fileToolBar; }
    QToolBar *toolBarView() const { return m_viewToolBar; }
    QToolBar *toolBarNavigation() const { return m_navigateToolBar; }

signals:
    // Emitted only when a report has printed or exported, not for pictures.
    void runPrinterDone();
    void runPdfDone();
    void runSvgDone();
    void runXlsDone();

public slots:
    // Stops at the last page. It moves by one page in the double view too: pages 1 and 2 are
    // followed by 2 and 3.
    virtual void nextPage(VERadizoPreviewWindow::PagePosition position = Top);
    virtual void prevPage(VERadizoPreviewWindow::PagePosition position = Top);
    virtual void firstPage(VERadizoPreviewWindow::PagePosition position = Top) { loadPagePrivate(1, position); }
    virtual void lastPage(VERadizoPreviewWindow::PagePosition position = Top) { loadPagePrivate(pageCount(), position); }
    virtual void open();                                // these three only ask for a name: subclasses override them
    virtual bool save() { return saveAs(); }
    virtual bool saveAs();
    virtual void about();
    virtual void documentWasModified() { setWindowModified(true); }
    virtual void activatePrint();
    virtual void activatePdf();
    virtual void activateSvg();
    virtual void activateXls();
    virtual void zoomChanged(QString const &text);      // "150 %"
    virtual void zoomChanged(int percent) { zoom(percent / 100.0); }
    virtual void zoomPlus();
    virtual void zoomMinus();
    virtual void zoom1() { zoom(1); }
    virtual void gotoPage();
    virtual void gotoPage(int page);
    // showReport() ignores numbers below 1 or above reportCount(), so no check is needed here.
    virtual void nextReport() { showReport(m_currentReport + 1); }
    virtual void prevReport() { showReport(m_currentReport - 1); }
    virtual void sliderMoved(int value);

protected slots:
    virtual void loadPage(int page) { loadPagePrivate(page, Top); }
    virtual void setViewSingle() { setCurrentPage(m_currentPage, ShowType::Single); }
    virtual void setViewDouble() { setCurrentPage(m_currentPage, ShowType::Double); }
    virtual void setViewContinous() { setCurrentPage(m_currentPage, ShowType::Continous); }
    virtual void viewChange(QAction *action);

protected:
    // Does nothing without an output. The caller must keep to the range, because the page is
    // stored as it comes.
    virtual void loadPagePrivate(int page, PagePosition position);
    void closeEvent(QCloseEvent *event) override;

private:
    // ViewSingle, ViewDouble and ViewContinous must keep the order of ShowType, because
    // setCurrentPage() adds the type to ViewSingle. CommandCount is the size of m_actions;
    // Separator comes after it and has no action there.
    enum Command : int {
        Open, About, AboutQt, Print, Pdf, Svg, Xls, ZoomIn, ZoomOut, ZoomOff, FirstPage, PreviousPage, NextPage, LastPage, GoToPage,
        Close, NextReport, PreviousReport, ViewSingle, ViewDouble, ViewContinous, CommandCount, Separator
    };

    void createActions();
    void createMenus();
    void createToolBars();
    void addCommands(QWidget *bar, std::initializer_list<Command> commands);
    static QString zoomText(double factor);
    void showReport(int number);
    std::unique_ptr<QSettings> openSettings() const;
    QString askForFile(QString const &caption, QString const &extension, QString const &filter);
    bool runJob(std::function<bool(QString &error)> const &job);
    bool runReportAgain(std::function<void()> const &run);
    bool exportReport(std::function<void()> const &run);
    bool printPictures(QPrinter *printer);

    std::unique_ptr<VERadizoPreviewOutput> m_output;
    QPointer<VERadizo> m_report;
    QEventLoop *m_eventLoop = nullptr;                  // during exec()
    // Must be declared before m_container, which gets it as parent: members are initialized in the
    // order of their declaration.
    VERadizoPreviewScrollArea *m_scrollArea;
    VERadizoPreviewPageContainer *m_container;
    // Indexed by Command and filled by createActions().
    std::array<QAction *, CommandCount> m_actions {};
    QToolBar *m_fileToolBar = nullptr;
    QToolBar *m_viewToolBar = nullptr;
    QToolBar *m_navigateToolBar = nullptr;
    QComboBox *m_zoomCombo = nullptr;
    QSpinBox *m_pageSpinBox = nullptr;

    // In the double view this is the left page; in the continuous view it follows the scroll bar.
    int m_currentPage = 1;
    int m_currentReport = 1;                            // in a batch; changing the page doesn't change it
    // Read from the settings and applied by setOutput(); zooming doesn't change it.
    double m_storedZoom = 1;
    // While set, closeEvent() refuses to close.
    bool m_busy = false;
    bool m_usePrintDialog = true;
    bool m_donePrint = false;
    bool m_donePdf = false;
    bool m_doneSvg = false;
    bool m_doneXls = false;
    QString m_organization;
    QString m_application;
    QString m_defaultOutputDir;
    QString m_defaultOutputFileName = QStringLiteral("report");
    QString m_printerName;
    // The title without a file name; setCurrentFile() puts the name before it.
    QString m_title;
};
