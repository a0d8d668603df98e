/*
 * Builds the preview window around a scroll area with the page container and manages its life:
 * output, settings, modal loop and closing. The commands are created once in m_actions and shared
 * by menus and tool bars. setOutput() hands the pages to the container, applies the stored zoom
 * and loads page 1. exec() runs a local event loop that closeEvent() or the destructor ends. On
 * closing, the layout, folder, view and zoom are stored, and the constructor of the next window
 * reads them.
 */
#include "veradizopreviewwindow.h"
#include "report/definition/veradizolog.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "report/run/veradizo.h"
#include "shell/vcsettings.h"
#include "veradizopreviewscrollarea.h"
#include <QActionGroup>
#include <QApplication>
#include <QCloseEvent>
#include <QComboBox>
#include <QFileDialog>
#include <QMenuBar>
#include <QMessageBox>
#include <QScreen>
#include <QScrollBar>
#include <QSpinBox>
#include <QToolBar>

VERadizoPreviewWindow::VERadizoPreviewWindow(QWidget *parent, Qt::WindowFlags flags, QString const &organization,
                                             QString const &application)
    : QMainWindow(parent, flags), m_scrollArea(new VERadizoPreviewScrollArea(this)),
      m_container(new VERadizoPreviewPageContainer(m_scrollArea)), m_organization(organization), m_application(application),
      m_title(QStringLiteral("%1 %2 %3 preview").arg(QLatin1String(VERadizo::engineName), VERadizo::version(), QString()))
{
    setWindowTitle(m_title);
    m_scrollArea->setWidget(m_container);
    setCentralWidget(m_scrollArea);
    // The order matters: menus and tool bars take their entries from m_actions, and readSettings()
    // restores the tool bars and may switch the view, which checks one of the actions.
    createActions();
    createMenus();
    createToolBars();
    readSettings();
    connect(m_scrollArea->verticalScrollBar(), &QScrollBar::valueChanged, this, &VERadizoPreviewWindow::sliderMoved);
    refreshActions();
    menuBar()->hide();
    // Keys such as Page Down go to the scroll area from the start.
    m_scrollArea->setFocus();
}

VERadizoPreviewWindow::~VERadizoPreviewWindow()
{
    // The child widgets outlive the members of this class, as the QWidget destructor deletes them
    // later. A scroll bar that moves then must not call sliderMoved().
    m_scrollArea->verticalScrollBar()->disconnect(this);
    // Deleting the window during exec() must end its loop, or exec() would not return.
    if (m_eventLoop)
        m_eventLoop->exit();
    qCDebug(veradizoLog, "Delete VERadizoPreviewWindow");
}

void VERadizoPreviewWindow::createActions()
{
    using W = VERadizoPreviewWindow;
    struct Row {
        Command command;
        QString text;
        QString iconText;
        QString toolTip;
        QKeySequence shortcut;
        char const *icon;
        void (*run)(W *);                               // null for the views, which form a group
    };
    const Row rows[] = {
        {Open, tr("Open report file"), {}, {}, tr("Ctrl+O"), "open", [](W *w) { w->open(); }},
        {About, tr("&About"), {}, {}, {}, nullptr, [](W *w) { w->about(); }},
        {AboutQt, tr("About &Qt"), {}, {}, {}, nullptr, [](W *) { QApplication::aboutQt(); }},
        {Print, tr("Print the report"), tr("Print"), tr("Print"), Qt::CTRL | Qt::Key_P, "printer", [](W *w) { w->activatePrint(); }},
        {Pdf, tr("Print report to PDF file"), tr("PDF"), tr("Print to PDF file"), {}, "pdf", [](W *w) { w->activatePdf(); }},
        {Svg, tr("Print report to SVG files"), tr("SVG"), tr("Print to SVG files"), {}, "svg", [](W *w) { w->activateSvg(); }},
        {Xls, tr("Print report to XLS/HTML file"), "XLS", tr("Print to XLS/HTML file"), {}, "xls", [](W *w) { w->activateXls(); }},
        {ZoomIn, tr("Zoom in the page"), tr("Zoom in"), tr("Zoom in page"), Qt::Key_Plus, "zoomin", [](W *w) { w->zoomPlus(); }},
        {ZoomOut, tr("Zoom out page"), tr("Zoom out"), tr("Zoom out"), Qt::Key_Minus, "zoomout", [](W *w) { w->zoomMinus(); }},
        {ZoomOff, tr("Original page size"), tr("1:1"), tr("1:1 size"), Qt::Key_0, "zoomone", [](W *w) { w->zoom1(); }},
        {FirstPage, tr("First page"), tr("First"), tr("Go to first page"), Qt::CTRL | Qt::Key_Home, "first",
         [](W *w) { w->firstPage(); }},
        {PreviousPage, tr("Previous page"), tr("Previous"), tr("Go to previous page"), Qt::CTRL | Qt::Key_Left, "previous",
         [](W *w) { w->prevPage(); }},
        {NextPage, tr("Next page"), tr("Next"), tr("Go to next page"), Qt::CTRL | Qt::Key_Right, "next", [](W *w) { w->nextPage(); }},
        {LastPage, tr("Last page"), tr("Last"), tr("Go to final page"), Qt::CTRL | Qt::Key_End, "last", [](W *w) { w->lastPage(); }},
        {GoToPage, tr("Go to page..."), tr("Go to"), tr("Go to specified page"), Qt::CTRL | Qt::Key_G, "gotopage",
         [](W *w) { w->gotoPage(); }},
        {Close, tr("Close"), {}, tr("Exit preview"), Qt::Key_Escape, "close", [](W *w) { w->close(); }},
        {NextReport, tr("Next report"), {}, tr("Go to next report"), {}, "nextreport", [](W *w) { w->nextReport(); }},
        {PreviousReport, tr("Previous report"), {}, tr("Go to previous report"), {}, "prevreport", [](W *w) { w->prevReport(); }},
        {ViewSingle, tr("One page"), {}, tr("One page mode"), {}, "onepage", nullptr},
        {ViewDouble, tr("Two pages"), {}, tr("Two pages mode"), {}, "twopages", nullptr},
        {ViewContinous, tr("Continous"), {}, tr("Continous mode"), {}, "twopagesv", nullptr},
    };
    auto *views = new QActionGroup(this);
    // The group is exclusive, so checking one view unchecks the others. It reports clicks to
    // viewChange(); a setChecked() from code does not trigger it.
    connect(views, &QActionGroup::triggered, this, &W::viewChange);
    for (Row const &row : rows) {
        QAction *action = m_actions[row.command] = new QAction(row.text, this);
        action->setIconText(row.iconText);
        action->setToolTip(row.toolTip);
        action->setShortcut(row.shortcut);
        if (row.icon)
            action->setIcon(QIcon(QStringLiteral(":/images/24x24/%1.png").arg(QLatin1String(row.icon))));
        // The function pointer is copied into the lambda because rows ends with this method. The
        // virtual slot it calls may be the override of a subclass.
        if (row.run)
            connect(action, &QAction::triggered, this, [this, run = row.run] { run(this); });
        else
            views->addAction(action)->setCheckable(true);
        addAction(action);                              // the shortcut also works if the tool bar is hidden
    }
    m_actions[Open]->setEnabled(false);
    m_actions[Open]->setStatusTip(tr("Open VERadizo Intermediate report file"));
    m_actions[About]->setStatusTip(tr("Show the application's About box"));
    m_actions[AboutQt]->setStatusTip(tr("Show the Qt library's About box"));
    m_actions[ViewSingle]->setChecked(true);
}

void VERadizoPreviewWindow::addCommands(QWidget *bar, std::initializer_list<Command> commands)
{
    for (Command command : commands) {
        // Separator has no entry in m_actions, so each one gets a new action owned by the bar. The
        // other actions belong to the window and can stand in several bars at once.
        QAction *action = command == Separator ? new QAction(bar) : m_actions[command];
        action->setSeparator(command == Separator);
        bar->addAction(action);
    }
}

void VERadizoPreviewWindow::createMenus()
{
    addCommands(menuBar()->addMenu(tr("&File")), {Open, Print, Pdf, Svg, Xls, Separator, Close});
    addCommands(menuBar()->addMenu(tr("&View")), {ViewSingle, ViewDouble, ViewContinous, Separator, ZoomOff, ZoomIn, ZoomOut});
    addCommands(menuBar()->addMenu(tr("&Navigate")),
                {FirstPage, PreviousPage, NextPage, LastPage, Separator, NextReport, PreviousReport, Separator, GoToPage});
    menuBar()->addSeparator();
    addCommands(menuBar()->addMenu(tr("&About")), {About, AboutQt});
}

// Stored layouts identify the tool bars by their object names.
void VERadizoPreviewWindow::createToolBars()
{
    m_fileToolBar = addToolBar(tr("File"));
    m_fileToolBar->setObjectName("tbFile");
    m_fileToolBar->setToolButtonStyle(Qt::ToolButtonTextBesideIcon);
    addCommands(m_fileToolBar, {Print, Pdf, Svg, Xls});

    m_zoomCombo = new QComboBox(this);
    // Gives 10 % to 200 % in steps of 10, then 300 %, 400 % and 500 %: 23 entries. Other factors
    // are possible but have no entry.
    for (int percent = 10; percent <= 500; percent += percent < 200 ? 10 : 100)
        m_zoomCombo->addItem(zoomText(percent / 100.0));
    // Without focus the box leaves the keys to the scroll area.
    m_zoomCombo->setFocusPolicy(Qt::NoFocus);
    updateZoomInfo();
    // textActivated comes only from a choice by the user, so updateZoomInfo() can select an entry
    // without zooming again.
    connect(m_zoomCombo, &QComboBox::textActivated, this, qOverload<QString const &>(&VERadizoPreviewWindow::zoomChanged));
    m_viewToolBar = addToolBar(tr("View"));
    m_viewToolBar->setObjectName("tbView");
    addCommands(m_viewToolBar, {ZoomIn, ZoomOut, ZoomOff, Separator});
    m_viewToolBar->addWidget(m_zoomCombo);

    m_pageSpinBox = new QSpinBox(this);
    m_pageSpinBox->setPrefix(tr("Page: "));
    m_pageSpinBox->setMinimum(1);
    m_pageSpinBox->setMinimumWidth(80);
    m_pageSpinBox->setFocusPolicy(Qt::ClickFocus);
    connect(m_pageSpinBox, qOverload<int>(&QSpinBox::valueChanged), this, &VERadizoPreviewWindow::loadPage);
    m_navigateToolBar = addToolBar(tr("Navigate"));
    m_navigateToolBar->setObjectName("d->tbNav");
    addCommands(m_navigateToolBar, {FirstPage, PreviousPage, NextPage, LastPage, Separator, GoToPage});
    m_navigateToolBar->addWidget(m_pageSpinBox);
    addCommands(m_navigateToolBar, {PreviousReport, NextReport, Separator, ViewSingle, ViewDouble, ViewContinous, Separator, Close});
}

void VERadizoPreviewWindow::setOutput(VERadizoPreviewOutput *output)
{
    // Comes first, while the old output still exists: the container must drop its pointer and
    // pages before reset() deletes that output.
    m_container->setOutput(output);
    // Resetting a unique_ptr to the pointer it already holds would delete the output in use.
    if (output != m_output.get())
        m_output.reset(output);
    if (output)
        output->setAutoDelete(false);
    m_currentReport = m_currentPage = 1;
    {
        // A lower maximum can change the value of the box, which would call loadPage() before the
        // zoom is set. The maximum stays at least 1 for an output without pages.
        const QSignalBlocker quiet(m_pageSpinBox);
        m_pageSpinBox->setMaximum(qMax(1, pageCount()));
        m_pageSpinBox->setSuffix(QStringLiteral("/%1").arg(pageCount()));
    }
    // A new output starts at scale 1 in the container. A stored factor outside the permitted range
    // is ignored by zoom(), and the scale stays as it is.
    if (m_storedZoom != 1)
        zoom(m_storedZoom);
    updateZoomInfo();
    loadPagePrivate(1, Top);
    refreshActions();
}

void VERadizoPreviewWindow::setReport(VERadizo *report)
{
    m_report = report;
}

VERadizo *VERadizoPreviewWindow::report() const
{
    return m_report;
}

// Deletes the window only after the event loop: with WA_DeleteOnClose Qt would delete it within the loop.
int VERadizoPreviewWindow::exec()
{
    const bool deletesItself = testAttribute(Qt::WA_DeleteOnClose);
    setAttribute(Qt::WA_DeleteOnClose, false);
    // Tells whether the window was deleted inside the loop; in that case its members must not be
    // touched, and only the local result is returned.
    const QPointer<QObject> alive = this;
    QEventLoop loop;
    m_eventLoop = &loop;
    show();
    const int result = loop.exec();
    if (alive) {
        // The loop ends with this method, so a later close or the destructor must not reach it.
        m_eventLoop = nullptr;
        if (deletesItself)
            deleteLater();
    }
    return result;
}

void VERadizoPreviewWindow::closeEvent(QCloseEvent *event)
{
    // A refused close leaves the settings unwritten and the loop of exec() running.
    event->setAccepted(!m_busy);
    if (m_busy)
        return;
    writeSettings();
    if (m_eventLoop)
        m_eventLoop->exit(0);
}

void VERadizoPreviewWindow::setSettingsData(QString const &organization, QString const &application)
{
    m_organization = organization;
    m_application = application;
}

std::unique_ptr<QSettings> VERadizoPreviewWindow::openSettings() const
{
    // The default constructor of QSettings takes the names set for the application.
    if (m_organization.isEmpty() || m_application.isEmpty())
        return std::make_unique<QSettings>();
    return std::make_unique<QSettings>(m_organization, m_application);
}

void VERadizoPreviewWindow::readSettings()
{
    readSettings(openSettings().get());
}

// Sets the maximized state, but doesn't show the window: one that is already visible can't become modal.
void VERadizoPreviewWindow::readSettings(QSettings *settings)
{
    m_defaultOutputDir = settings->value("preview/lastdir", ".").toString();
    // Only kept here, as there may be no pages to scale yet; setOutput() applies it.
    m_storedZoom = settings->value("preview/zoomlevel", 1.0).toDouble();
    if (RestauraGeometria(this, settings->value("preview/geometry").toByteArray())) {
        restoreState(settings->value("preview/state").toByteArray());
    } else {
        // A screen area of 1920 x 1040 gives 1632 x 884, the size for the time when the window is
        // no longer maximized.
        resize(screen()->availableSize() * 0.85);
        setWindowState(windowState() | Qt::WindowMaximized);
    }
    const int view = settings->value("preview/viewmode", -1).toInt();
    // A new window starts in the single view, so neither that value nor the default of -1 needs a
    // branch.
    if (view == ShowType::Double)
        setViewDouble();
    else if (view == ShowType::Continous)
        setViewContinous();
}

void VERadizoPreviewWindow::writeSettings()
{
    // The settings object lives until the call has ended; its destructor then writes pending
    // changes to storage.
    writeSettings(openSettings().get());
}

void VERadizoPreviewWindow::writeSettings(QSettings *settings)
{
    settings->setValue("preview/geometry", saveGeometry());
    settings->setValue("preview/state", saveState());
    settings->setValue("preview/lastdir", m_defaultOutputDir);
    settings->setValue("preview/viewmode", int(showType()));
    settings->setValue("preview/zoomlevel", m_container->currentScaleFactor());
}

void VERadizoPreviewWindow::setCurrentFile(QString const &fileName)
{
    setWindowModified(false);
    // Both arguments are inserted in one pass, so a %2 in the file name stays as it is.
    setWindowTitle(tr("%1 - %2").arg(strippedName(fileName), m_title));
}

QString VERadizoPreviewWindow::strippedName(QString const &fileName)
{
    // Turns /data/sales.rep into sales.rep. It works on the text, so the file need not exist.
    return QFileInfo(fileName).fileName();
}

void VERadizoPreviewWindow::open()
{
    QFileDialog::getOpenFileName(this);
}

bool VERadizoPreviewWindow::saveAs()
{
    // True means that a name was chosen; nothing is written here.
    return !QFileDialog::getSaveFileName(this).isEmpty();
}

void VERadizoPreviewWindow::about()
{
    QMessageBox::about(this, tr("About"), tr("Report Preview") + '\n' + VERadizo::info());
}
