/*
 * Carries out the preview window's print and export commands. If m_report is set, a command runs
 * the report again, straight into the printer or file; with only m_output, printing and PDF replay
 * the stored page pictures through a QPrinter. Both ways go through runJob(), which holds m_busy
 * so that a command started from a nested event loop is turned away. Export commands ask for a
 * file first, and an empty name ends them.
 */
#include "ficheros.h"
#include "graphics/vcimpresion.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "report/outputs/veradizoprinteroutput.h"
#include "report/run/veradizo.h"
#include "shell/vcwaitcursor.h"
#include "veradizopreviewpage.h"
#include "veradizopreviewscrollarea.h"
#include "veradizopreviewwindow.h"
#include <QDateTime>
#include <QFileDialog>
#include <QMessageBox>
#include <QPainter>
#include <QPrintDialog>
#include <QProgressDialog>
#include <QScopeGuard>
#include <QScopedValueRollback>

// Disables the window until the result is destroyed. Not for printing: the print dialog would be disabled too.
static auto disablePreviewMeanwhile(QMainWindow *window)
{
    window->setEnabled(false);
    return qScopeGuard([window] {
        window->setEnabled(true);
        // A disabled window loses the keyboard focus, and enabling it doesn't bring the focus
        // back.
        window->centralWidget()->setFocus();
    });
}

// Runs a job and shows its error. A job that fails without an error was cancelled.
bool VERadizoPreviewWindow::runJob(std::function<bool(QString &error)> const &job)
{
    // Stays true until the function returns, so commands that arrive while the message box is open
    // are refused too.
    const QScopedValueRollback<bool> busy(m_busy, true);
    QString error;
    const bool done = job(error);
    if (!done && !error.isEmpty())
        QMessageBox::critical(this, windowTitle(), error);
    return done;
}

bool VERadizoPreviewWindow::runReportAgain(std::function<void()> const &run)
{
    return !m_report->isRunning() && runJob([&](QString &error) {
        // Drops what the last run read but keeps parameters, functions, lists and the batch, so
        // run() works with the same input. During a run it would do nothing, hence the isRunning()
        // test above.
        m_report->reset(false);
        run();
        // m_report is tested again in case it became null while run() was working.
        error = m_report ? m_report->lastErrorMsg() : QString();
        return m_report && m_report->reportDone();
    });
}

bool VERadizoPreviewWindow::exportReport(std::function<void()> const &run)
{
    return runReportAgain([&] {
        // Both guards end with this lambda, so the window is enabled and the cursor restored
        // before runJob() shows an error.
        const auto disabled = disablePreviewMeanwhile(this);
        const VCWaitCursor cursor;
        run();
    });
}

void VERadizoPreviewWindow::activatePrint()
{
    if (m_busy)
        return;
    if (m_report) {
        m_donePrint = runReportAgain([this] { m_report->runReportToPrinter(1, m_usePrintDialog, this, m_printerName); });
        if (m_donePrint)
            emit runPrinterDone();
    } else if (m_output) {
        QPrinter printer(QPrinter::HighResolution);
        if (!m_printerName.isEmpty())
            printer.setPrinterName(m_printerName);
        // Comes before the dialog, which then opens with the report's paper already set.
        initPrinter(&printer);
        const auto asks = [&] {
            QPrintDialog dialog(&printer, this);
            return PideImpresora(dialog);
        };
        if (!m_usePrintDialog || asks())
            m_donePrint = printPictures(&printer);
    }
}

void VERadizoPreviewWindow::activatePdf()
{
    const QString file = askForFile(tr("Save PDF File"), "pdf", tr("Pdf files (*.pdf)"));
    if (file.isEmpty())
        return;
    if (m_report) {
        m_donePdf = exportReport([&] { m_report->runReportToPDF(file); });
        if (m_donePdf)
            emit runPdfDone();
    } else if (m_output) {
        QPrinter printer(QPrinter::ScreenResolution);
        printer.setOutputFileName(file);
        printer.setOutputFormat(QPrinter::PdfFormat);
        initPrinter(&printer);
        m_donePdf = printPictures(&printer);
    }
}

void VERadizoPreviewWindow::activateSvg()
{
    const QString file = askForFile(tr("Save to SVG File(s)"), "svg", tr("Svg files (*.svg)"));
    if (file.isEmpty() || !m_report)
        return;
    m_doneSvg = exportReport([&] { m_report->runReportToSVG(file); });
    if (m_doneSvg)
        emit runSvgDone();
}

void VERadizoPreviewWindow::activateXls()
{
    const QString file = askForFile(tr("Save to XLS/HTML File"), "xls", tr("Xls files (*.xls)"));
    if (file.isEmpty() || !m_report)
        return;
    // The file gets HTML content, although the suggested name ends in ".xls".
    m_doneXls = exportReport([&] { m_report->runReportToHtml(file); });
    if (m_doneXls)
        emit runXlsDone();
}

QString VERadizoPreviewWindow::askForFile(QString const &caption, QString const &extension, QString const &filter)
{
    // The name is empty when a job is under way as well as after a cancel, so callers need only
    // one test.
    const QString file = m_busy ? QString() : QFileDialog::getSaveFileName(this, caption, genOutputFileName(extension), filter);
    if (!file.isEmpty())
        m_defaultOutputDir = QFileInfo(file).absolutePath();
    return file;
}

QString VERadizoPreviewWindow::genOutputFileName(QString const &extension) const
{
    // With the folder "/tmp", the name "Sales" and the extension "pdf" this gives
    // "/tmp/Sales.pdf"; with neither folder nor name, "report.pdf".
    QString name = m_defaultOutputFileName.isEmpty() ? QStringLiteral("report") : m_defaultOutputFileName;
    name.replace(QLatin1String("{DT}"), QDateTime::currentDateTime().toString(Qt::TextDate));
    return m_defaultOutputDir + (m_defaultOutputDir.isEmpty() ? "" : "/") + name + '.' + extension;
}

void VERadizoPreviewWindow::initProgress(QProgressDialog *dialog)
{
    dialog->setLabelText(tr("Printing report..."));
    // Setting the value of a modal progress dialog makes Qt process events, which lets a click on
    // Cancel arrive while the report runs.
    dialog->setWindowModality(Qt::WindowModal);
    if (!m_report)
        return;
    connect(m_report, &VERadizo::dataRowCount, dialog, &QProgressDialog::setMaximum);
    connect(m_report, qOverload<int>(&VERadizo::dataRowProgress), dialog, &QProgressDialog::setValue);
    connect(m_report, qOverload<QString const &>(&VERadizo::pageProgress), dialog, &QProgressDialog::setLabelText);
    connect(dialog, &QProgressDialog::canceled, m_report, &VERadizo::cancel);
}

void VERadizoPreviewWindow::initPrinter(QPrinter *printer)
{
    if (m_output)
        PonHoja(printer, VERadizoPrinter::pageLayout(*m_output->option()));
    // Full-page mode puts the origin at the corner of the paper. Qt keeps it in the page layout,
    // so it is set after the layout.
    printer->setFullPage(true);
}

// If the printer writes a file, replaces an existing file only with a complete one.
bool VERadizoPreviewWindow::printPictures(QPrinter *printer)
{
    return runJob([&](QString &error) {
        const QString file = printer->outputFileName();
        if (file.isEmpty()) {
            // Qt keeps the default printer for a name that it does not know.
            const QString name = m_usePrintDialog || m_printerName.isEmpty() ? printer->printerName() : m_printerName;
            // Set in advance for both ways of failing; runJob() ignores it if the pages are
            // printed.
            error = VERadizoPrinterOutput::unavailableMessage(name);
            return name == printer->printerName() && printPicturePages(printer);
        }
        const VCCopiaImpresa copy(printer);
        QString reason;
        // Nothing is delivered to the target until all pages have been painted without error.
        const auto print = [&](QIODevice &target) { return printPicturePages(printer) && copy.Entrega(target); };
        const bool written = EscribeFichero(file, print, &reason);
        error = VERadizoOutput::cannotWriteMessage(file, reason);
        return written;
    });
}

bool VERadizoPreviewWindow::printPicturePages(QPrinter *printer)
{
    const bool ranged = printer->printRange() == QPrinter::PageRange;
    // Pages count from 1 here. For a range of 3 to 12 in a report of 10 pages, the loop goes from
    // 3 to 10.
    const int last = ranged ? qMin(printer->toPage(), pageCount()) : pageCount();
    const QPageLayout chosen = printer->pageLayout();
    QPainter painter;
    for (int page = ranged ? qMax(1, printer->fromPage()) : 1; page <= last; page++) {
        // Rotated pages, and those of other reports of a batch, may have another size.
        const QSizeF size = m_output->pageSizeMM(page);
        // Must come before the page starts, as Qt applies a new layout only from the next page on.
        // Pages of the report's normal size keep the layout chosen in the dialog.
        PonHoja(printer, size == m_output->option()->pageSizeMM() ? chosen : VERadizoPrinter::pageLayout(size));
        if (!(painter.isActive() ? printer->newPage() : EmpiezaAImprimir(painter, printer)))
            return false;
        QPicture picture;
        VERadizoPreviewPage::loadPicture(picture, m_output->page(page - 1));
        // Qt draws a picture as if its pixels were those of the screen.
        painter.setTransform(QTransform::fromScale(picture.logicalDpiX() / m_output->scale()->dpi(),
                                                   picture.logicalDpiY() / m_output->scale()->dpi()));
        painter.drawPicture(0, 0, picture);
    }
    // The painter is inactive if the loop had no page to print, for example with a range beyond
    // the end; that counts as a failure.
    return painter.isActive() && AcabaDeImprimir(painter, printer);
}
