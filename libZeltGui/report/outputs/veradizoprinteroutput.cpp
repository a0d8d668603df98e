/*
 * Runs a report as one print job on a QPrinter. setup() applies the page options and may ask the
 * user, begin() starts the job or joins the one that is open, and closeDocument() ends it. An
 * existing painter() is the sign of an open job, which the methods test before they touch the
 * printer's settings or end anything. A job with an output file name goes through m_copy, and the
 * file is written only if the document is kept.
 */
#include "veradizoprinteroutput.h"
#include "graphics/vcimpresion.h"
#include "report/files/veradizoutils.h"
#include <QGuiApplication>
#include <QPainter>
#include <QPrintDialog>
#include <QPrinterInfo>

VERadizoPrinterOutput::VERadizoPrinterOutput(QObject *parent) : VERadizoPrinterOutput(VERadizoPrinter::HighResolution, -1, parent)
{
}

VERadizoPrinterOutput::VERadizoPrinterOutput(VERadizoPrinter::PrinterMode mode, int resolution, QObject *parent) : VERadizoOutput(parent)
{
    VERadizoOutput::setOutput(Printer);
    // The class is named because a virtual call in a constructor wouldn't reach an override in a
    // derived class.
    VERadizoPrinterOutput::createPrinter(mode, resolution);
}

VERadizoPrinterOutput::VERadizoPrinterOutput(QPrinterInfo const &printerInfo, VERadizoPrinter::PrinterMode mode, int resolution,
                                             QObject *parent)
    : VERadizoOutput(parent)
{
    VERadizoOutput::setOutput(Printer);
    VERadizoPrinterOutput::createPrinter(printerInfo, mode, resolution);
}

VERadizoPrinterOutput::~VERadizoPrinterOutput()
{
    // Discards a job that is still open. This runs before the members are destroyed, so the
    // painter goes before the printer that it draws on.
    VERadizoPrinterOutput::closeDocument(false);
}

void VERadizoPrinterOutput::createPrinter(VERadizoPrinter::PrinterMode mode, int resolution)
{
    setPrinter(new QPrinter(VERadizoPrinter::toQtPrinterMode(mode)));
    if (resolution >= 1)
        VERadizoPrinterOutput::setResolution(resolution);
}

void VERadizoPrinterOutput::createPrinter(QPrinterInfo const &printerInfo, VERadizoPrinter::PrinterMode mode, int resolution)
{
    setPrinter(new QPrinter(printerInfo, VERadizoPrinter::toQtPrinterMode(mode)));
    if (resolution >= 1)
        VERadizoPrinterOutput::setResolution(resolution);
}

void VERadizoPrinterOutput::setPrinter(QPrinter *printer)
{
    // Resetting the pointer to the printer it already holds would delete that printer and leave
    // m_printer dangling.
    if (printer != m_ownPrinter.get())
        m_ownPrinter.reset(printer);
    m_printer = printer;
}

void VERadizoPrinterOutput::setCopies(int copies)
{
    VERadizoOutput::setCopies(copies);
    m_printer->setCopyCount(copies);
}

void VERadizoPrinterOutput::setResolution(int dpi)
{
    VERadizoOutput::setResolution(dpi);
    m_printer->setResolution(dpi);
}

// During a print job only the paper is changed.
void VERadizoPrinterOutput::initPrinter()
{
    PonHoja(m_printer, VERadizoPrinter::pageLayout(*option()));
    if (!painter()) {
        // With a full page, the painter's origin is the corner of the paper and not that of the
        // printable area.
        m_printer->setFullPage(true);
        m_printer->setCopyCount(copies());
        m_printer->setDocName(option()->reportName());                  // shown in the printer's queue
    }
    // Read back from the printer, which takes the nearest resolution that it supports and not
    // necessarily the requested one.
    scale()->setDpi(m_printer->resolution());
    rotatePrinter(m_printer);
    customizePrinter(m_printer);
}

void VERadizoPrinterOutput::rotatePrinter(QPrinter *printer)
{
    if (isTurnedSideways())
        VERadizoPrinter::flipOrientation(printer);
}

void VERadizoPrinterOutput::adjustEndlessHeight(double mm)
{
    // On paper turned sideways the page's height runs along the paper's width. For a page 80 mm
    // wide and an mm of 500, the paper becomes 500 x 80 if turned, otherwise 80 x 500.
    const QSizeF paper = m_printer->pageLayout().fullRect(QPageLayout::Millimeter).size();
    option()->setPageHeightMM(mm);
    PonHoja(m_printer, VERadizoPrinter::pageLayout(isTurnedSideways() ? QSizeF(mm, paper.height()) : QSizeF(paper.width(), mm)));
}

bool VERadizoPrinterOutput::setup()
{
    initPrinter();
    // After the user has accepted once, later runs skip the dialog until setDialogDone(false). A
    // dialog needs the GUI thread, so on another thread setup() fails instead of opening it.
    if (!showPrintDialog() || m_dialogDone)
        return true;
    return VERadizoUtils::isGuiThread() ? askUser() : fail(backgroundMessage());
}

bool VERadizoPrinterOutput::askUser()
{
    // An override cursor applies to the whole application and would also cover the dialog.
    QGuiApplication::restoreOverrideCursor();
    QPrintDialog dialog(m_printer, parentWidget());
    QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
    if (!PideImpresora(dialog))
        return false;
    // Calls the base version because the printer already has this count; the override would only
    // write it back.
    VERadizoOutput::setCopies(m_printer->copyCount());
    // Other kinds of range, such as a selection, leave the page range as it was.
    if (m_printer->printRange() == QPrinter::AllPages)
        setPageRange(1, lastPage);
    else if (m_printer->printRange() == QPrinter::PageRange)
        setPageRange(dialog.fromPage(), dialog.toPage());
    // The user may have chosen another printer or resolution, and the layout must be measured with
    // that one.
    scale()->setDpi(m_printer->resolution());
    // Stores the chosen paper in the options. Not if the output is rotated, as the paper isn't the page then. Not for
    // custom paper either: setPaperSize() would rotate it again.
    const QPageLayout chosen = m_printer->pageLayout();
    if (const auto paper = VERadizoPrinter::PageSize(chosen.pageSize().id()); paper < VERadizoPrinter::Custom && !isTurnedSideways())
        option()->setPaperSize(paper, VERadizoPrinter::Orientation(chosen.orientation()));
    m_dialogDone = true;
    return true;
}

void VERadizoPrinterOutput::begin()
{
    if (!painter() && !startJob())
        return;
    // A new job already has its first page, and startJob() clears the flag for that reason. If a
    // later begin() finds it set, the report starts on a fresh page of the same job.
    if (flagPrintStarted())
        newPage();
    rotatePainter(painter());
    customizePainter(painter());
}

bool VERadizoPrinterOutput::startJob()
{
    // A preview's printer is drawn on directly, so an output file name that it carries is ignored
    // and no copy is made.
    const bool previewing = EsDeVistaPrevia(m_printer);
    const QString file = previewing ? QString() : m_printer->outputFileName();
    if (!file.isEmpty())
        m_copy = std::make_unique<VCCopiaImpresa>(m_printer);
    // Handed to setPainter() only after it has begun. If the start fails, painter() stays null and
    // closeDocument() has nothing to end.
    auto started = std::make_unique<QPainter>();
    if (!(previewing || m_copy ? started->begin(m_printer) : EmpiezaAImprimir(*started, m_printer))) {
        m_copy.reset();
        return fail(file.isEmpty() ? unavailableMessage(m_printer->printerName())
                                   : cannotWriteMessage(file, tr("No temporary file could be made")));
    }
    started->setRenderHints(QPainter::SmoothPixmapTransform | QPainter::Antialiasing);
    setPainter(started.release());
    setFlagPrintStarted(false);
    return true;
}

void VERadizoPrinterOutput::newPage()
{
    if (!m_printer->newPage())
        fail(unavailableMessage(m_printer->printerName()));
}

void VERadizoPrinterOutput::closeDocument(bool keep)
{
    if (!painter())
        return;
    // With m_copy, discarding just means that Entrega() isn't called. Without it the pages go to
    // the printer, so the job itself must be abandoned before the painter ends.
    if (!keep && !m_copy)
        AbandonaImpresion(*painter(), m_printer);
    const bool ended = painter()->isActive() && AcabaDeImprimir(*painter(), m_printer);
    deletePainter();
    // The painter has to be ended and deleted before the copy is delivered. If the ending failed,
    // the callback returns false and delivers nothing. m_copy is released last because the
    // callback uses it.
    if (keep && m_copy)
        writeFile(m_copy->GetFichero(), [&](QIODevice &file) { return ended && m_copy->Entrega(file); });
    else if (keep && !ended)
        fail(unavailableMessage(m_printer->printerName()));
    m_copy.reset();
}

QString VERadizoPrinterOutput::unavailableMessage(QString const &printerName)
{
    return printerName.isEmpty() ? tr("No printer is installed.") : tr("Printer %1 is not available.").arg(printerName);
}

QString VERadizoPrinterOutput::backgroundMessage()
{
    return tr("A report that runs in the background cannot open a window.");
}

VERadizoPdfOutput::VERadizoPdfOutput(VERadizoPrinter::PrinterMode mode, int resolution, VERadizoPrinter::OutputFormat format,
                                     QObject *parent)
    : VERadizoPrinterOutput(mode, resolution, parent), m_format(format)
{
    // Replaces the Printer kind that the base constructor has set.
    VERadizoOutput::setOutput(Pdf);
    printer()->setColorMode(QPrinter::Color);
}

void VERadizoPdfOutput::setFileName(QString const &fileName)
{
    VERadizoOutput::setFileName(fileName);
    printer()->setOutputFileName(fileName);
    // QPrinter may change the format by itself when the file name is set, for a .pdf suffix or an
    // empty name, so m_format is applied last.
    printer()->setOutputFormat(VERadizoPrinter::toQtOutputFormat(m_format));
}
