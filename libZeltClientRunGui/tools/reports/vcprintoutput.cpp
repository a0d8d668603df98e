/*
 * Gives printers and PDF files one interface for page settings and printing. The common functions
 * work on the QPagedPaintDevice that each output returns from GetPaintDevice(), so they hold for
 * both kinds. Page settings come first; Imprime then starts a painter, lets the caller's function
 * paint the pages and reports whether everything succeeded.
 */
#include "vcprintoutput.h"
#include "ficheros.h"
#include "graphics/vcimpresion.h"
#include "report/outputs/veradizoprinteroutput.h"
#include <QCoreApplication>
#include <QPainter>
#include <QPdfWriter>
#include <QPrinterInfo>

// --- Common functions for all paged devices ----------------------------------------------------------------------------

void VCPrintOutput::SetOrientation(int nOrientacion) { GetPaintDevice()->setPageOrientation(QPageLayout::Orientation(nOrientacion)); }
int VCPrintOutput::GetOrientation() const { return GetPaintDevice()->pageLayout().orientation(); }
void VCPrintOutput::SetPaperSize(int nPapel) { GetPaintDevice()->setPageSize(QPageSize(QPageSize::PageSizeId(nPapel))); }
bool VCPrintOutput::SetPageMargins(QMarginsF const &margenes) { return GetPaintDevice()->setPageMargins(margenes); }
bool VCPrintOutput::SetPageMargins(QMarginsF const &margenes, QPageLayout::Unit eUnidad) { return GetPaintDevice()->setPageMargins(margenes, eUnidad); }
bool VCPrintOutput::NewPage() { return GetPaintDevice()->newPage(); }
int VCPrintOutput::GetResolution() const { return GetPaintDevice()->logicalDpiX(); }

// Returns the area inside the margins. For a painter it begins at 0, 0 or, in full-page mode, at the margins.
QRect VCPrintOutput::GetPageRect() const
{
    // On 8.5 x 11 inch paper at 100 dpi with margins of 1 inch, both modes give 650 x 900.
    // Full-page mode places this at 100, 100, because there the painter's origin is the corner of
    // the paper.
    const QPageLayout hoja = GetPaintDevice()->pageLayout();
    const int nResolucion = GetResolution();
    if (hoja.mode() == QPageLayout::FullPageMode)
        return hoja.fullRectPixels(nResolucion).marginsRemoved(hoja.marginsPixels(nResolucion));
    return {QPoint(0, 0), hoja.paintRectPixels(nResolucion).size()};
}

// --- Printer -----------------------------------------------------------------------------------------------------------

VCPrintOutputPrinter::VCPrintOutputPrinter(QPrinterInfo const &info, QPrinter::PrinterMode eModo)
    : m_pPrinter(new QPrinter(info, eModo))
{
}

VCPrintOutputPrinter::VCPrintOutputPrinter(QPrinter::PrinterMode eModo)
    : m_pPrinter(new QPrinter(eModo))
{
}

VCPrintOutputPrinter::VCPrintOutputPrinter(QString const &szFichero)
    : m_pPrinter(new QPrinter(QPrinter::HighResolution))
{
    // The file name also makes Imprime take the way through ImprimeEnFichero.
    m_pPrinter->setOutputFileName(szFichero);
}

VCPrintOutputPrinter::~VCPrintOutputPrinter() = default;

QPagedPaintDevice *VCPrintOutputPrinter::GetPaintDevice() const { return m_pPrinter.get(); }
void VCPrintOutputPrinter::SetPaperSource(int nBandeja) { m_pPrinter->setPaperSource(QPrinter::PaperSource(nBandeja)); }
int VCPrintOutputPrinter::GetPaperSource() const { return m_pPrinter->paperSource(); }
QString VCPrintOutputPrinter::GetName() const { return m_pPrinter->printerName(); }
void VCPrintOutputPrinter::SetTitulo(QString const &szTitulo) { m_pPrinter->setDocName(szTitulo); }
void VCPrintOutputPrinter::SetFullPage(bool bEntera) { m_pPrinter->setFullPage(bEntera); }
QString VCPrintOutputPrinter::GetFichero() const { return m_pPrinter->outputFileName(); }

bool VCPrintOutputPrinter::Imprime(std::function<bool(QPainter &)> const &pinta, QString &szError)
{
    // Asks the printer itself, so a file chosen in the print dialog counts too.
    if (!GetFichero().isEmpty())
        return ImprimeEnFichero(m_pPrinter.get(), pinta, szError);
    // Filled in beforehand and not cleared on success, so the text only has a meaning when the
    // result is false.
    szError = VERadizoPrinterOutput::unavailableMessage(GetName());
    QPainter painter;
    if (EmpiezaAImprimir(painter, m_pPrinter.get()) && pinta(painter))
        return AcabaDeImprimir(painter, m_pPrinter.get());
    // The painter is still active if the caller's function has failed; the print job is then
    // abandoned instead of finished. If printing couldn't begin, there is nothing to abandon.
    if (painter.isActive())
        AbandonaImpresion(painter, m_pPrinter.get());
    return false;
}

// --- PDF file ----------------------------------------------------------------------------------------------------------

VCPrintOutputPdfWriter::VCPrintOutputPdfWriter(QString const &szFichero)
    : m_szFichero(szFichero)
    , m_pPaso(new VCPasoDeEscritura)
    , m_pWriter(new QPdfWriter(m_pPaso.get()))
{
    // Sizes in dots depend on this: a margin of 1 inch is 1200 dots in GetPageRect().
    m_pWriter->setResolution(1200);
    m_pWriter->setCreator(QCoreApplication::applicationName());
}

VCPrintOutputPdfWriter::~VCPrintOutputPdfWriter() = default;

QPagedPaintDevice *VCPrintOutputPdfWriter::GetPaintDevice() const { return m_pWriter.get(); }
void VCPrintOutputPdfWriter::SetTitulo(QString const &szTitulo) { m_pWriter->setTitle(szTitulo); }

void VCPrintOutputPdfWriter::SetPaperSize(int nPapel)
{
    QPageLayout hoja = m_pWriter->pageLayout();
    // The empty margins are the minimum ones: a PDF has no edge that can't be printed, so margins
    // down to zero are accepted. Changing a copy of the layout keeps the orientation.
    hoja.setPageSize(QPageSize(QPageSize::PageSizeId(nPapel)), QMarginsF());
    m_pWriter->setPageLayout(hoja);
}

bool VCPrintOutputPdfWriter::Imprime(std::function<bool(QPainter &)> const &pinta, QString &szError)
{
    return EscribeFichero(m_szFichero, [&](QIODevice &destino) {
        // The writer was created on m_pPaso before there was a file. The destination has to be
        // connected before begin(), because the writer sends its data there from then on.
        m_pPaso->Empieza(&destino);
        QPainter painter;
        // Ending the painter writes the last part of the PDF, so its result counts as well.
        const bool bPintado = painter.begin(m_pWriter.get()) && pinta(painter) && painter.end();
        if (painter.isActive())
            painter.end();                                // while the file is still open
        // Termina() stands first so that it also runs after failed painting; in the other order &&
        // would skip it.
        return m_pPaso->Termina() && bPintado;
    }, &szError);
}
