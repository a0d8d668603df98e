/*
 * Runs a report into a chosen kind of output: printer, preview, file, device or mail attachment.
 * The printer, file and device shortcuts build an output, set its options and hand it to runTo(),
 * which runs the report and lets go of the output. Shortcuts that write to a named file pass
 * through runToFile(), which checks the name first. The previews manage the output themselves,
 * because a window must still use it. Problems outside a run go through refuse(), and m_running
 * keeps a second run from replacing the output of the first.
 */
#include "report/files/veradizoutils.h"
#include "report/mail/lmailsender.h"
#include "report/outputs/veradizoexcelhtmloutput.h"
#include "report/outputs/veradizoimageoutput.h"
#include "report/outputs/veradizopdfwriteroutput.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "report/outputs/veradizoqtpreviewoutput.h"
#include "report/outputs/veradizosvgoutput.h"
#include "report/outputs/veradizotextoutput.h"
#include "report/preview/veradizopreviewwindow.h"
#include "veradizo.h"
#include <QFileInfo>
#include <QPrintPreviewDialog>

// The number is cast unchecked, so Null and any value outside the enumeration both end in nullptr,
// which the caller must handle.
VERadizoOutput *VERadizo::createOutput(int type, QObject *parent)
{
    constexpr auto quality = VERadizoPrinter::HighResolution;
    switch (VERadizoOutput::OutputType(type)) {
    case VERadizoOutput::Preview:
        return new VERadizoPreviewOutput(parent);
    case VERadizoOutput::QtPreview:
        return new VERadizoQtPreviewOutput(true, quality, -1, parent);
    case VERadizoOutput::Printer:
        return new VERadizoPrinterOutput(quality, -1, parent);
    case VERadizoOutput::Pdf:
        return new VERadizoPdfOutput(quality, -1, VERadizoPrinter::PdfFormat, parent);
    case VERadizoOutput::Svg:
        return new VERadizoSvgOutput(parent);
    case VERadizoOutput::Image:
        return new VERadizoImageOutput(parent);
    case VERadizoOutput::Text:
        return new VERadizoTextOutput(parent);
    case VERadizoOutput::Html:
        return new VERadizoHtmlOutput(parent);
    case VERadizoOutput::ExcelHtml:
        return new VERadizoExcelHtmlOutput(parent);
    case VERadizoOutput::PdfWriter:
        // The name is just a start value; runToFile() shows how setFileName() sets another.
        return new VERadizoPdfWriterOutput(QStringLiteral("result.pdf"), parent);
    case VERadizoOutput::Null:
        break;
    }
    return nullptr;
}

// Passes the arguments on to the output's constructor and adds the report's rotation. The HTML,
// Excel HTML and text shortcuts build their outputs without it, so m_rotationAngle isn't passed to
// them.
template <class Output, class... Arguments>
std::unique_ptr<Output> VERadizo::rotatedOutput(Arguments &&...arguments) const
{
    auto output = std::make_unique<Output>(std::forward<Arguments>(arguments)...);
    output->setRotationAngle(m_rotationAngle);
    return output;
}

// Sets the error of a run that can't start, or of a step after it. Does nothing during a run.
void VERadizo::refuse(QString const &message)
{
    if (!m_running)
        m_reportDone = fail(message);
}

void VERadizo::runTo(std::unique_ptr<VERadizoOutput> output)
{
    // Returning here destroys the new output through its unique_ptr and leaves the running
    // report's output in place.
    if (m_running)
        return;
    setOutput(output.release(), true);
    runReport();
    setOutput(nullptr, true);
}

void VERadizo::runToFile(std::unique_ptr<VERadizoOutput> output, QString const &fileName)
{
    // Checked before the run, so an empty name costs no layout work and the output is destroyed
    // unused.
    if (fileName.isEmpty())
        return refuse(VERadizoOutput::cannotWriteMessage(fileName, QString()));
    output->setFileName(fileName);
    runTo(std::move(output));
}

// A printer name that Qt doesn't accept ends the call only without a dialog, since in the dialog
// the user can still pick a printer. An empty name skips both steps and leaves the printer as
// constructed.
void VERadizo::runReportToPrinter(int copies, bool showdialog, QWidget *parent, QString const &printerName)
{
    auto output = rotatedOutput<VERadizoPrinterOutput>(m_printQuality, m_printResolution);
    output->setCopies(copies);
    output->setShowPrintDialog(showdialog);
    output->setParentWidget(parent);
    if (!printerName.isEmpty())
        output->printer()->setPrinterName(printerName);
    // Qt keeps the default printer for a name that it does not know.
    if (!showdialog && !printerName.isEmpty() && output->printer()->printerName() != printerName)
        return refuse(VERadizoPrinterOutput::unavailableMessage(printerName));
    runTo(std::move(output));
}

void VERadizo::runReportToPreview()
{
    if (m_running)
        return;
    setOutput(rotatedOutput<VERadizoPreviewOutput>().release(), true);
    // The pages are shown after the run, so the output must outlive it. Whoever calls this takes
    // care of the output from then on.
    m_output->setAutoDelete(false);
    runReport();
}

VERadizoPreviewWindow *VERadizo::createPreviewWindow(QWidget *parent)
{
    auto *window = new VERadizoPreviewWindow(parent);
    window->setReport(this);
    window->setWindowModality(Qt::ApplicationModal);
    window->setAttribute(Qt::WA_DeleteOnClose);
    return window;
}

VERadizoPreviewWindow *VERadizo::execPreview(VERadizoOutput *output, QWidget *parent, bool showMaximized)
{
    auto *pages = qobject_cast<VERadizoPreviewOutput *>(output);
    if (!pages)
        return nullptr;
    // The window deletes itself on closing, which may happen inside exec(). The QPointer then
    // turns null, so the caller gets nullptr and not a dangling pointer.
    const QPointer<VERadizoPreviewWindow> window = createPreviewWindow(parent);
    window->setOutput(pages);
    if (showMaximized)
        window->showMaximized();
    window->exec();
    return window;
}

VERadizoPreviewWindow *VERadizo::runReportToShowPreview(QWidget *parent, bool showMaximized)
{
    // Widgets may be used in the GUI thread only. During a run refuse() does nothing, so that case
    // returns nullptr without touching the error.
    if (m_running || !VERadizoUtils::isGuiThread()) {
        refuse(VERadizoPrinterOutput::backgroundMessage());
        return nullptr;
    }
    runReportToPreview();
    if (!hasError())
        return execPreview(m_output, parent, showMaximized);
    // Auto-deletion was switched off for this output, and after a failed run no window will take
    // it over.
    delete m_output;
    return nullptr;
}

bool VERadizo::runReportToShowPreviewDonePrint()
{
    const VERadizoPreviewWindow *window = runReportToShowPreview();
    // A null window, after a refused or failed run or once the window is gone, counts as not
    // printed.
    return window && window->donePrint();
}

void VERadizo::runReportToQtPreview()
{
    if (m_running || !VERadizoUtils::isGuiThread())
        return refuse(VERadizoPrinterOutput::backgroundMessage());
    // There is no runReport() here: the output gets the report itself and must be set before the
    // dialog opens. exec() blocks until the dialog closes, and only then is the output let go.
    auto *output = rotatedOutput<VERadizoQtPreviewOutput>(true, m_printQuality, m_printResolution).release();
    output->setReport(this);
    setOutput(output, true);
    emit showQtPreviewDialog();
    output->dialog()->exec();
    setOutput(nullptr, true);
}

void VERadizo::runReportToPdf(QString const &filename)
{
    // A file that doesn't exist yet passes this test, and so does an empty name, which runToFile()
    // then refuses.
    if (const QFileInfo file(filename); file.exists() && !file.isWritable())
        return refuse(tr("File is not writable: %1").arg(filename));
    auto output = rotatedOutput<VERadizoPdfOutput>(m_printQuality, m_printResolution, VERadizoPrinter::PdfFormat);
    runToFile(std::move(output), filename);
}

void VERadizo::runReportToPDFSendMail(QString const &filename, LMailSender *mailSender)
{
    // During a run runReportToPdf() would return without writing, and an old file of that name
    // could be mailed.
    if (!mailSender || m_running)
        return;
    runReportToPdf(filename);
    if (hasError() || !m_reportDone)
        return;
    QFile pdf(filename);
    const QByteArray content = pdf.open(QIODevice::ReadOnly) ? pdf.readAll() : QByteArray();
    // One test covers both a failed open and a failed read, so a partly read file isn't attached.
    if (pdf.error() != QFileDevice::NoError)
        return refuse(tr("Cannot open file %1").arg(filename));
    mailSender->setAttachment(filename, content);
    if (!mailSender->send())
        refuse(mailSender->lastError());
}

void VERadizo::runReportToPdfWriter(QString const &filename, int dpi)
{
    auto output = rotatedOutput<VERadizoPdfWriterOutput>(filename);
    output->setDpi(dpi);
    runToFile(std::move(output), filename);
}

void VERadizo::runReportToPdfWriter(QIODevice *device, int dpi)
{
    auto output = rotatedOutput<VERadizoPdfWriterOutput>(device);
    output->setDpi(dpi);
    // A device has no file name to check, so this skips runToFile().
    runTo(std::move(output));
}

void VERadizo::runReportToSVG(QString const &filename)
{
    runToFile(rotatedOutput<VERadizoSvgOutput>(), filename);
}

void VERadizo::runReportToImage(QString const &filename)
{
    runToFile(rotatedOutput<VERadizoImageOutput>(), filename);
}

void VERadizo::runReportToHTML(QString const &filename, int strategy, QString const &cssFile)
{
    auto output = std::make_unique<VERadizoHtmlOutput>();
    // 0 gives one table per section; any other number, such as 1 or 7, gives one per row.
    output->setStrategy(strategy == 0 ? VERadizoHtmlOutput::OneTablePerSection : VERadizoHtmlOutput::OneTablePerRow);
    output->setStyleSheetFile(cssFile);
    runToFile(std::move(output), filename);
}

void VERadizo::runReportToHtml(QString const &filename, int strategy, QString const &cssFile)
{
    runReportToHTML(filename, strategy, cssFile);
}

void VERadizo::runReportToExcelHtml(QString const &filename)
{
    runToFile(std::make_unique<VERadizoExcelHtmlOutput>(), filename);
}

void VERadizo::runReportToText(QString const &filename, QString const &templateFileName)
{
    auto output = std::make_unique<VERadizoTextOutput>();
    output->setTemplateFile(templateFileName);
    runToFile(std::move(output), filename);
}
