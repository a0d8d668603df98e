/*
 * Prints on printers and into files, and finds out whether the result really arrived. A print on
 * paper begins with a check of the printer and ends with a look at the error state, or is
 * abandoned. A print into a file goes to a temporary copy first, which is delivered only when it
 * is complete. The pass-through device remembers write errors until its user asks for them.
 */
#include "vcimpresion.h"
#include "ficheros.h"
#include <QLibrary>
#include <QLocale>
#include <QPaintEngine>
#include <QPainter>
#include <QPrintDialog>
#include <QPrintEngine>
#include <QPrinterInfo>
#include <QProcess>

void PonHoja(QPagedPaintDevice *pPapel, QPageLayout const &hoja)
{
    if (pPapel->setPageLayout(hoja))
        return;
    // The margins come last because they are checked against the paper and the mode. In full page
    // mode they may be smaller than the printer's minimum, so that mode must be on before.
    pPapel->setPageSize(hoja.pageSize());
    pPapel->setPageOrientation(hoja.orientation());
    if (auto *pPrinter = dynamic_cast<QPrinter *>(pPapel); pPrinter && hoja.mode() == QPageLayout::FullPageMode)
        pPrinter->setFullPage(true);
    pPapel->setPageMargins(hoja.margins(), hoja.units());
}

bool PideImpresora(QPrintDialog &dialogo)
{
    QPrinter *pPrinter = dialogo.printer();
    QPageLayout hoja = pPrinter->pageLayout();
    hoja.setUnits(QLocale().measurementSystem() == QLocale::MetricSystem ? QPageLayout::Millimeter : QPageLayout::Inch);
    const QMarginsF propios = hoja.margins(), minimos = hoja.minimumMargins();
    pPrinter->setFullPage(true);                          // smaller margins would make the printer reject the selected paper
    // Only for the dialog: with own margins of 3 mm and a minimum of 5 mm it starts with 5 mm. The
    // 3 mm are put back below, also after a cancel.
    pPrinter->setPageMargins({qMax(propios.left(), minimos.left()), qMax(propios.top(), minimos.top()),
                              qMax(propios.right(), minimos.right()), qMax(propios.bottom(), minimos.bottom())}, hoja.units());
    const bool bAceptado = dialogo.exec() == QDialog::Accepted;
    QPageLayout elegida = pPrinter->pageLayout();
    if (!bAceptado || elegida.pageSize().isEquivalentTo(QPrinterInfo(*pPrinter).defaultPageSize()))
        elegida.setPageSize(hoja.pageSize());
    // Mode and units go before the margins: propios is measured in these units, and full page mode
    // accepts margins below the minimum.
    elegida.setMode(hoja.mode());
    elegida.setUnits(hoja.units());
    elegida.setMargins(propios);
    PonHoja(pPrinter, elegida);
    return bAceptado;
}

bool EmpiezaAImprimir(QPainter &painter, QPrinter *pPrinter)
{
    const QString szNombre = pPrinter->printerName();
    // An empty name isn't looked up. If a named printer isn't found, the painter isn't started at
    // all.
    return (szNombre.isEmpty() || !QPrinterInfo::printerInfo(szNombre).isNull()) && painter.begin(pPrinter);
}

bool EsDeVistaPrevia(QPrinter const *pPrinter) { return pPrinter->paintEngine()->type() == QPaintEngine::Picture; }

// Qt ignores the reply of CUPS. The CUPS library keeps the last error of each thread.
bool AcabaDeImprimir(QPainter &painter, QPrinter *pPrinter)
{
    constexpr int nPrimerError = 0x400;                   // first error code of IPP, the protocol of CUPS
    // The job is sent when the painter ends, so errors can be read only afterwards and in the same
    // thread.
    if (!painter.end() || pPrinter->printerState() == QPrinter::Error)
        return false;
    const auto UltimoError = reinterpret_cast<int (*)()>(QLibrary::resolve(QStringLiteral("cups"), 2, "cupsLastError"));
    // The order matters: a preview or a file sends nothing to CUPS, so its last error would belong
    // to an earlier job. If the library isn't found, the print counts as successful.
    return EsDeVistaPrevia(pPrinter) || !pPrinter->outputFileName().isEmpty() || !UltimoError || UltimoError() < nPrimerError;
}

// Qt can't abort a CUPS job: it sends the job when the painter ends. CUPS rejects the job because of its 0 pages per sheet.
void AbandonaImpresion(QPainter &painter, QPrinter *pPrinter)
{
    if (EsDeVistaPrevia(pPrinter)) {                      // abort() would make the preview delete its pages twice
        painter.end();
        return;
    }
    const auto eOpcionesDeCups = QPrintEngine::PrintEnginePropertyKey(0xfe00);      // PPK_CupsOptions, in Qt's private headers
    QPrintEngine *pMotor = pPrinter->printEngine();
    const QVariant opciones = pMotor->property(eOpcionesDeCups);
    if (!pPrinter->abort())
        pMotor->setProperty(eOpcionesDeCups, QStringList {"number-up", "0"});
    painter.end();
    // Only after end(), which sends the job; the next job gets the old options again.
    pMotor->setProperty(eOpcionesDeCups, opciones);
}

bool CopiaContenido(QIODevice &origen, QIODevice &destino)
{
    while (!origen.atEnd()) {
        const QByteArray trozo = origen.read(0x10000);
        // An empty block before the end is a read error; without this check the loop might never
        // finish.
        if (trozo.isEmpty() || destino.write(trozo) != trozo.size())
            return false;
    }
    return true;
}

VCPasoDeEscritura::VCPasoDeEscritura()
{
    // Opened before there is a destination. Data written before Empieza() is lost, but Empieza()
    // also clears that error.
    open(QIODevice::WriteOnly | QIODevice::Unbuffered);
}

void VCPasoDeEscritura::Empieza(QIODevice *pDestino)
{
    m_pDestino = pDestino;
    m_bBien = true;
}

bool VCPasoDeEscritura::Termina()
{
    m_pDestino = nullptr;
    return m_bBien;
}

qint64 VCPasoDeEscritura::writeData(char const *pDatos, qint64 nBytes)
{
    // After the first failure nothing more is forwarded. The writer is still told that all went
    // well; Termina() reports the failure.
    m_bBien = m_bBien && m_pDestino && m_pDestino->write(pDatos, nBytes) == nBytes;
    return nBytes;
}

VCCopiaImpresa::VCCopiaImpresa(QPrinter *pPrinter) : m_pPrinter(pPrinter), m_szFichero(pPrinter->outputFileName())
{
    // Without a temporary folder, uses a path that can't be written.
    const QString szCarpeta = m_carpeta.isValid() ? m_carpeta.path() : QProcess::nullDevice();
    // Keeps the suffix, since Qt selects the PDF format by it.
    m_pPrinter->setOutputFileName(szCarpeta + QStringLiteral("/informe.") + QFileInfo(m_szFichero).suffix());
}

VCCopiaImpresa::~VCCopiaImpresa()
{
    // The members are destroyed after this, and with m_carpeta the temporary file disappears.
    m_pPrinter->setOutputFileName(m_szFichero);
}

bool VCCopiaImpresa::Entrega(QIODevice &destino) const
{
    QFile copia(m_pPrinter->outputFileName());
    if (!copia.open(QIODevice::ReadOnly))
        return false;
    const bool bPdf = copia.peek(4) == "%PDF";
    // A complete PDF ends with this mark, so the last 16 bytes are enough. Other formats only have
    // to contain something.
    copia.seek(qMax(Q_INT64_C(0), copia.size() - 16));
    if (copia.size() == 0 || (bPdf && !copia.readAll().contains("%%EOF")))
        return false;
    return copia.seek(0) && CopiaContenido(copia, destino);
}

bool ImprimeEnFichero(QPrinter *pPrinter, std::function<bool(QPainter &)> const &pinta, QString &szError)
{
    return EscribeFichero(pPrinter->outputFileName(), [&](QIODevice &destino) {
        // Declared before the painter, so that on failure the painter ends first and the printer
        // gets its own file name back afterwards. Entrega() has to wait for end(), which completes
        // the file.
        const VCCopiaImpresa copia(pPrinter);
        QPainter painter;
        return painter.begin(pPrinter) && pinta(painter) && painter.end() && copia.Entrega(destino);
    }, &szError);
}
