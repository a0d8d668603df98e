// Trial runs of a report, with the designer's own parameters and test data.
#include "designer/data/verdparametereditor.h"
#include "designer/data/verddatasourcetree.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "report/definition/veradizodef.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "report/preview/veradizopreviewwindow.h"
#include "report/run/veradizo.h"
#include "ui_verdparameterdialog.h"
#include "verdrunnerdialog.h"
#include "verdtestdatawindow.h"
#include "verdtextoutputtemplateselect.h"
#include <QFileDialog>
#include <QMessageBox>
#include <QProgressBar>
#include <QScopedValueRollback>
#include <QSqlError>
#include <QSqlQueryModel>
#include <QStatusBar>
#include <QToolButton>

VERadizo *VERDMainWindow::report() const
{
    return m_report;
}

// The default engine, used by startReport() when no factory is set. It starts as a child of the
// main window; after a successful preview run, showPreview() hands it over to the preview window.
VERadizo *VERDMainWindow::createReportObject()
{
    return new VERadizo(this);
}

void VERDMainWindow::deleteReport()
{
    delete m_report;
}

// Tells whether the run may go on. A null document gives false, an unmodified one true without a
// save, and a modified one the result of its save, so a cancelled or failed save stops the run.
bool VERDMainWindow::saveForRun(VERDDocument *document)
{
    if (!document || !document->isModified())
        return document;
    return document->isUntitled() ? saveAs(document) : save(document, document->fileName());
}

void VERDMainWindow::runReportDialog()
{
    VERDDocument *document = activeDocument();
    // m_running comes first, so that a second call during a run can't start a save.
    if (m_running || !saveForRun(document))
        return;
    VERDRunnerDialog dialog(this, document, this);
    customizeDialog(&dialog);
    // exec() has returned, so the dialog is hidden, but the object still holds the user's choices.
    // Its destructor runs after the report, at the end of this method.
    if (dialog.exec() == QDialog::Accepted)
        dialog.runReport();
}

// Runs the document, or the active one if it is null, from the questions to the user up to the
// cleanup of the engine. The order matters: save, ask for files, get an engine, set it up, run,
// report errors, and only then delete the engine or show the preview.
void VERDMainWindow::runReport(VERadizoOutput::OutputType type, VERDDocument *document, QStringList const &batch, QString const &pageRanges)
{
    if (!document)
        document = activeDocument();
    // An open preview window still uses the engine of its run, and startReport() would reset that
    // engine. So a new run has to wait until the window is gone.
    if (m_running || m_previewWindow || !saveForRun(document))
        return;
    // Set back on each way out, including the early returns below. It blocks a second run while
    // dialogs or the running report handle events.
    const QScopedValueRollback running(m_running, true);
    RunFiles files;
    // The files come first, so that cancelling a file dialog neither creates nor resets an engine.
    if (!askForRunFiles(type, files) || !startReport())
        return;
    setUpReport(document);
    m_report->setPageRanges(pageRanges);
    m_report->setReportBatch(batch);
    runReportTo(type, files);

    // Read before the cleanup below, which can delete the engine with its messages.
    const bool failed = m_report->hasError();
    if (failed)
        QMessageBox::information(this, tr("Report error"), m_report->lastErrorMsg(), QMessageBox::Ok);
    else if (!m_report->warnings().isEmpty())
        QMessageBox::warning(this, tr("Report error"), m_report->warnings().join(QLatin1Char('\n')), QMessageBox::Ok);
    // Three ways to end: other outputs are complete, so the engine goes. After a failed preview
    // only its output is deleted, and the next startReport() resets the engine. A good preview
    // keeps both engine and output for the window.
    if (type != VERadizoOutput::Preview)
        deleteReport();
    else if (failed)
        delete m_report->output();
    else
        showPreview();
}

// Proposes a file name in the last used folder, or else in the preferred one. With the counter at
// 6, "/tmp/out" as folder and "pdf" as suffix the result is "/tmp/out/report_result_0007.pdf".
// Each call uses up a number, even if the user then cancels; from 10000 on the number simply gets
// wider than four digits.
QString VERDMainWindow::genOutputFile(QString const &suffix)
{
    const QString folder = m_lastOutputFolder.isEmpty() ? m_preferences.outputdir : m_lastOutputFolder;
    const QString name = QStringLiteral("report_result_%1.").arg(++m_preferences.filecounter, 4, 10, QLatin1Char('0')) + suffix;
    return folder.isEmpty() ? name : folder + '/' + name;
}

// False: the user has cancelled.
bool VERDMainWindow::askForRunFiles(VERadizoOutput::OutputType type, RunFiles &files)
{
    // Only outputs that write a file have a row. For the others, such as Preview or Printer, the
    // loop finds nothing and the method returns true with empty names.
    const struct {
        VERadizoOutput::OutputType type;
        QString title;
        char const *suffix;
        QString filter;
    } rows[] = {
        {VERadizoOutput::Pdf, tr("Save to PDF file"), "pdf", tr("Pdf file (*.pdf)")},
        {VERadizoOutput::Svg, tr("Save to SVG file(s)"), "svg", tr("Svg files (*.svg)")},
        {VERadizoOutput::Image, tr("Save to Image file(s)"), "jpg", tr("Images (*.png *.jpg *.jpeg *.bmp *.ppm *.tiff)")},
        {VERadizoOutput::Text, tr("Save to Text file"), "txt", tr("Text file (*.txt *.html *.htm *.xml *.xls *.csv)")},
        {VERadizoOutput::Html, tr("Save to HTML file"), "html", tr("Html file (*.html)")},
        {VERadizoOutput::ExcelHtml, tr("Save to XLS file"), "xls", tr("Xls file (*.xls *.html)")},
    };
    // Text output needs two answers, the template and then the file; without either of them the
    // run is cancelled.
    if (type == VERadizoOutput::Text) {
        VERDTextOutputTemplateSelect dialog(this);
        if (dialog.exec() != QDialog::Accepted || dialog.fileName().isEmpty())
            return false;
        files.textTemplate = dialog.fileName();
    }
    for (auto const &row : rows) {
        if (row.type != type)
            continue;
        files.output = QFileDialog::getSaveFileName(this, row.title, genOutputFile(row.suffix), row.filter);
        if (files.output.isEmpty())
            return false;
        // The next run proposes this folder instead of the preferred one.
        m_lastOutputFolder = QFileInfo(files.output).path();
    }
    return true;
}

// Creates or resets the report engine and passes it the designer's parameters. Asks the user for parameters with the value
// "?". False: no engine, or the user has cancelled.
bool VERDMainWindow::startReport()
{
    // An engine can be left from a failed preview run. It is reused, so it may already have the
    // connections made below.
    if (m_report)
        m_report->reset(true);
    else
        m_report = m_reportFactory ? m_reportFactory->createReport(this) : createReportObject();
    // A factory may return null.
    if (!m_report)
        return false;
    m_report->setReportSourceFactory(m_reportSourceFactory);
    for (QString const &id : parameterIDList()) {
        // Stays true for parameters with a fixed value; only getParameter() can clear it, when the
        // user cancels.
        bool given = true;
        if (const QVariant value = m_dummyDef->parameter(id); value.toString() == QLatin1String("?"))
            m_report->getParameter(id, QVariant(), this, tr("Get parameter"), id, &given);
        else
            m_report->addParameter(id, value);
        if (!given) {
            // The engine has just a part of its parameters by now, so drop it; the next run starts
            // with a new one.
            deleteReport();
            return false;
        }
    }
    // Unique, because a reused engine would otherwise call each slot twice.
    connect(m_report, &VERadizo::reportStarts, this, &VERDMainWindow::showReportProgress, Qt::UniqueConnection);
    connect(m_report, &VERadizo::reportEnds, this, &VERDMainWindow::hideReportProgress, Qt::UniqueConnection);
    connect(m_report, qOverload<QString const &>(&VERadizo::pageProgress), this, &VERDMainWindow::showRunMessage, Qt::UniqueConnection);
    return true;
}

// Copies what the designer holds in m_dummyDef to the engine's own definition, then adds test
// data, source and print settings. Needs the engine from startReport() and has to come before
// runReportTo().
void VERDMainWindow::setUpReport(VERDDocument const *document)
{
    VERadizoDef *def = m_report->reportDef();
    def->addDataSources(m_dummyDef->dataSources());
    def->addGraphItemRenderers(m_dummyDef->itemRenderers());
    def->addUserFunctions(m_dummyDef->userFunctions());
    def->setItemModels(m_dummyDef->itemModels());
    def->setTemplateDir(m_preferences.templatedir);
    // Read from the file on each run, so changes in the test data window count only once they are
    // saved there. If the file can't be read, no set is added and the run goes on.
    VERDTestDataWindow::generateTestData(VERDTestDataWindow::defaultTestDataFile(), def);

    // Lets the Cancel button react during the run. It also lets the user trigger other commands,
    // which is why m_running is needed.
    m_report->setProcessEvents(true);
    m_report->setZintPath(zintPath());
    m_report->setReportSource(document->reportSource());
    m_report->setCurrentLanguage(document->currentLanguage());
    if (m_preferences.printerResolution == 1)
        m_report->setPrintQuality(VERadizoPrinter::ScreenResolution);
    // Zero or less leaves the engine's resolution as it is.
    if (m_preferences.printerDPI > 0)
        m_report->setPrintResolution(m_preferences.printerDPI);
}

// A new output type needs a case here and, if it writes a file, a row in askForRunFiles(). Without
// a default, the compiler can warn about a missing case. runReport() deletes the engine as soon as
// this returns, except for Preview.
void VERDMainWindow::runReportTo(VERadizoOutput::OutputType type, RunFiles const &files)
{
    switch (type) {
    case VERadizoOutput::Preview:
        return m_report->runReportToPreview();
    case VERadizoOutput::QtPreview:
        return m_report->runReportToQtPreview();
    case VERadizoOutput::Printer:
        if (m_preferences.noPrinterDialog)
            return m_report->runReportToPrinterNoDialog(1, m_preferences.defaultPrinterName);
        return m_report->runReportToPrinter(1, true, this, QString());
    case VERadizoOutput::Pdf:
        return m_report->runReportToPDF(files.output);
    case VERadizoOutput::Svg:
        return m_report->runReportToSVG(files.output);
    case VERadizoOutput::Image:
        return m_report->runReportToImage(files.output);
    case VERadizoOutput::Text:
        return m_report->runReportToText(files.output, files.textTemplate);
    case VERadizoOutput::Html:
        return m_report->runReportToHTML(files.output, m_preferences.htmlOutputStrategy, m_preferences.htmlOutputCssFile);
    case VERadizoOutput::ExcelHtml:
        return m_report->runReportToExcelHtml(files.output);
    case VERadizoOutput::Null:
    case VERadizoOutput::PdfWriter:                      // the designer doesn't offer these two
        return;
    }
}

// Call it only after a preview run without errors: the cast is unchecked and relies on the output
// being a preview output.
void VERDMainWindow::showPreview()
{
    VERadizoPreviewWindow *window = m_report->createPreviewWindow(this);
    window->setOutput(static_cast<VERadizoPreviewOutput *>(m_report->output()));
    // "." counts as not set; a folder that the window already has is kept.
    if (window->defaultOutputDir() == QLatin1String("."))
        window->setDefaultOutputDir(m_preferences.outputdir);
    m_report->setParent(window);                        // the window uses it to print and export, and deletes it
    m_previewWindow = window;
    window->show();
}

void VERDMainWindow::showRunMessage(QString const &text)
{
    statusBar()->showMessage(text);
}

void VERDMainWindow::showReportProgress()
{
    // Made on the first run and then hidden and shown again. The status bar owns both widgets.
    if (!m_progressBar) {
        m_progressBar = new QProgressBar;
        m_progressBar->setMaximumWidth(200);
        m_cancelButton = new QToolButton;
        m_cancelButton->setText(tr("Cancel"));
        statusBar()->addPermanentWidget(m_progressBar);
        statusBar()->addPermanentWidget(m_cancelButton);
    }
    // Connected at the start of each run, since the engine may be a new one while the bar and the
    // button stay. Connections of a deleted engine vanish with it.
    connect(m_report, &VERadizo::dataSourceOpen, this, &VERDMainWindow::showRunMessage, Qt::UniqueConnection);
    connect(m_report, &VERadizo::dataRowCount, m_progressBar, &QProgressBar::setMaximum, Qt::UniqueConnection);
    connect(m_report, qOverload<int>(&VERadizo::dataRowProgress), m_progressBar, &QProgressBar::setValue, Qt::UniqueConnection);
    connect(m_cancelButton, &QToolButton::clicked, m_report, &VERadizo::cancel, Qt::UniqueConnection);
    m_progressBar->reset();
    m_progressBar->show();
    m_cancelButton->show();
    // Override cursors are stacked, so each call here needs one restoreOverrideCursor() in
    // hideReportProgress().
    QGuiApplication::setOverrideCursor(Qt::BusyCursor);
}

void VERDMainWindow::hideReportProgress()
{
    if (m_progressBar) {
        m_progressBar->setValue(m_progressBar->maximum());
        m_progressBar->hide();
        m_cancelButton->hide();
    }
    // The engine still exists here: it sends reportEnds during the run, and runReport() deletes it
    // later.
    showRunMessage(tr("Report runtime: %1 ms").arg(m_report->runTimeElapsed()));
    QGuiApplication::restoreOverrideCursor();
}

void VERDMainWindow::errorMessageZintNotFound()
{
    QMessageBox::warning(this, tr("Barcode error"), tr("Zint executable is not found."), QMessageBox::Ok);
}

void VERDMainWindow::editParameters()
{
    QDialog dialog(this);
    Ui_VERDParameterDialogUI form;
    form.setupUi(&dialog);
    // Edits the designer's own definition, the one from which startReport() takes the parameters.
    // The dialog owns the editor and the widgets of the form.
    auto *editor = new VERDParameterEditor(m_dummyDef, m_removedParameters, &dialog);
    form.horizontalLayout->insertWidget(0, editor, 1);
    editor->load();
    editor->setCurrentParameter(m_currentParameterID);
    if (dialog.exec() == QDialog::Accepted)
        editor->save();
    dataSourceTree()->updateParameters(m_dummyDef);     // removed parameters stay removed on Cancel
}

// Each call opens another window, which deletes itself when it is closed; no pointer to it is
// kept.
void VERDMainWindow::testDataEditor()
{
    auto *window = new VERDTestDataWindow;
    window->setAttribute(Qt::WA_DeleteOnClose);
    window->show();
}

void VERDMainWindow::addTestDataSources()
{
    auto *model = new QSqlQueryModel(this);
    // Needs an open connection named "northwind". Without one the query fails, and the error is
    // shown for five seconds instead of a model being added.
    model->setQuery(QStringLiteral("SELECT CustomerID, CompanyName, ContactName, ContactTitle, Address FROM customers WHERE city='London'"),
                    QSqlDatabase::database(QStringLiteral("northwind")));
    if (model->lastError().isValid()) {
        statusBar()->showMessage(model->lastError().text(), 5000);
        delete model;
        return;
    }
    // In the order of the columns in the SELECT, as the headers are set by position.
    const std::pair<QString, QString> columns[] = {
        {QObject::tr("CustomerID"), QObject::tr("Customer Identifical Number")},
        {QObject::tr("CompanyName"), QObject::tr("Company's Name")},
        {QObject::tr("ContactName"), QObject::tr("Contact's Name")},
        {QObject::tr("ContactTitle"), QObject::tr("Title of contact")},
        {QObject::tr("Address"), QObject::tr("Company's Address")},
    };
    // Only after the query: the model refuses headers for columns it doesn't have yet.
    for (int column = 0; column < int(std::size(columns)); column++) {
        model->setHeaderData(column, Qt::Horizontal, columns[column].first, Qt::EditRole);
        model->setHeaderData(column, Qt::Horizontal, columns[column].second, Qt::DisplayRole);
    }
    addItemModel(QStringLiteral("sqlqm1"), model);
}
