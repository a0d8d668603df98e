#include "vcprintoutput.h"
#include "ficheros.h"
#include <QCoreApplication>
#include <QPainter>
#include <QPdfWriter>
#include <QPrinterInfo>
#include <QScopeGuard>
#include <QTemporaryDir>

// --- What every paged device does alike --------------------------------------------------------------------------------

void VCPrintOutput::SetOrientation(int nOrientacion) { GetPaintDevice()->setPageOrientation(QPageLayout::Orientation(nOrientacion)); }
int VCPrintOutput::GetOrientation() const { return GetPaintDevice()->pageLayout().orientation(); }
void VCPrintOutput::SetPaperSize(int nPapel) { GetPaintDevice()->setPageSize(QPageSize(QPageSize::PageSizeId(nPapel))); }
bool VCPrintOutput::SetPageMargins(QMarginsF const &margenes) { return GetPaintDevice()->setPageMargins(margenes); }
bool VCPrintOutput::SetPageMargins(QMarginsF const &margenes, QPageLayout::Unit eUnidad) { return GetPaintDevice()->setPageMargins(margenes, eUnidad); }
bool VCPrintOutput::NewPage() { return GetPaintDevice()->newPage(); }
int VCPrintOutput::GetResolution() const { return GetPaintDevice()->logicalDpiX(); }

// A painter begins where the margins end; on a full page, at the edge of the paper.
QRect VCPrintOutput::GetPageRect() const
{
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

// The printer writes its file by itself and keeps quiet about errors: first beside it, and looked at.
bool VCPrintOutputPrinter::ImprimeEnFichero(QIODevice &destino, std::function<bool(QPainter &)> const &pinta)
{
    const QString szFichero = m_pPrinter->outputFileName();
    const QTemporaryDir carpeta;
    QFile copia(carpeta.filePath(QStringLiteral("informe.") + QFileInfo(szFichero).suffix()));
    m_pPrinter->setOutputFileName(copia.fileName());
    const auto repone = qScopeGuard([&] { m_pPrinter->setOutputFileName(szFichero); });
    QPainter painter;
    const bool bPintado = painter.begin(m_pPrinter.get()) && pinta(painter) && painter.end();
    if (!bPintado || !copia.open(QIODevice::ReadOnly))
        return false;
    const bool bPdf = copia.peek(4) == "%PDF";
    copia.seek(qMax(Q_INT64_C(0), copia.size() - 16));
    if (copia.size() == 0 || (bPdf && !copia.readAll().contains("%%EOF")))
        return false;
    copia.seek(0);
    while (!copia.atEnd()) {
        const QByteArray trozo = copia.read(0x10000);
        if (trozo.isEmpty() || destino.write(trozo) != trozo.size())
            return false;
    }
    return true;
}

bool VCPrintOutputPrinter::Imprime(std::function<bool(QPainter &)> const &pinta, QString &szError)
{
    const QString szFichero = GetFichero();
    if (!szFichero.isEmpty())
        return EscribeFichero(szFichero, [&](QIODevice &destino) { return ImprimeEnFichero(destino, pinta); }, &szError);
    const QString szNombre = GetName();
    QPainter painter;
    if ((!szNombre.isEmpty() && QPrinterInfo::printerInfo(szNombre).isNull()) || !painter.begin(m_pPrinter.get())) {
        szError = szNombre.isEmpty() ? QCoreApplication::translate("VCPrintOutput", "No hay ninguna impresora instalada")
                                     : QCoreApplication::translate("VCPrintOutput", "La impresora %1 no está disponible").arg(szNombre);
        return false;
    }
    const bool bPintado = pinta(painter);
    return painter.end() && bPintado && m_pPrinter->printerState() != QPrinter::Error;
}

// --- PDF file ----------------------------------------------------------------------------------------------------------

// The writer is made before its file is opened, and looks at no error.
class VCPrintOutputPdfWriter::VCPaso : public QIODevice
{
public:
    VCPaso() { open(QIODevice::WriteOnly | QIODevice::Unbuffered); }
    bool isSequential() const override { return true; }

    QIODevice *m_pDestino = nullptr;
    bool m_bBien = true;

protected:
    qint64 readData(char *, qint64) override { return -1; }
    qint64 writeData(char const *pDatos, qint64 nBytes) override
    {
        m_bBien = m_bBien && m_pDestino && m_pDestino->write(pDatos, nBytes) == nBytes;
        return nBytes;
    }
};

VCPrintOutputPdfWriter::VCPrintOutputPdfWriter(QString const &szFichero)
    : m_szFichero(szFichero)
    , m_pPaso(new VCPaso)
    , m_pWriter(new QPdfWriter(m_pPaso.get()))
{
    m_pWriter->setResolution(1200);
    m_pWriter->setCreator(QCoreApplication::applicationName());
}

VCPrintOutputPdfWriter::~VCPrintOutputPdfWriter() = default;

QPagedPaintDevice *VCPrintOutputPdfWriter::GetPaintDevice() const { return m_pWriter.get(); }
void VCPrintOutputPdfWriter::SetTitulo(QString const &szTitulo) { m_pWriter->setTitle(szTitulo); }

void VCPrintOutputPdfWriter::SetPaperSize(int nPapel)
{
    QPageLayout hoja = m_pWriter->pageLayout();
    hoja.setPageSize(QPageSize(QPageSize::PageSizeId(nPapel)), QMarginsF());
    m_pWriter->setPageLayout(hoja);
}

bool VCPrintOutputPdfWriter::Imprime(std::function<bool(QPainter &)> const &pinta, QString &szError)
{
    return EscribeFichero(m_szFichero, [&](QIODevice &destino) {
        m_pPaso->m_pDestino = &destino;
        m_pPaso->m_bBien = true;
        QPainter painter;
        const bool bPintado = painter.begin(m_pWriter.get()) && pinta(painter) && painter.end();
        if (painter.isActive())
            painter.end();                                // while there is somewhere to write to
        m_pPaso->m_pDestino = nullptr;
        return bPintado && m_pPaso->m_bBien;
    }, &szError);
}
