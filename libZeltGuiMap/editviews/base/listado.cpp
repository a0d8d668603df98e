/*
 * Turns the HTML of a listing into pages for a printer or a PDF file. Both ways set the same
 * margins first and then pass their paint device to printDocument(), which takes the page size
 * from it. EscribePdf() receives the painting as a function, so it can also write PDF files with
 * other content.
 */
#include "listado.h"
#include "edicion.h"
#include "ficheros.h"
#include "graphics/vcimpresion.h"
#include "model/vcgestormensajes.h"
#include <QAbstractTextDocumentLayout>
#include <QBuffer>
#include <QFileDialog>
#include <QIcon>
#include <QPdfWriter>
#include <QPrintDialog>
#include <QPrinter>
#include <QTextDocument>

static void PonMargenesListado(QPagedPaintDevice &papel)
{
    papel.setPageMargins(QMarginsF(16.5, 9, 16.5, 9), QPageLayout::Millimeter);
}

void VCListado::printDocument(QPagedPaintDevice *pPapel) const
{
    QTextDocument documento;
    documento.setMetaInformation(QTextDocument::DocumentTitle, szNombre);
    documento.setMetaInformation(QTextDocument::DocumentUrl, szNombre);
    documento.setDocumentMargin(0);
    documento.setDefaultFont(QFont(QStringLiteral("Helvetica"), 9));         // not the program's font: its size is in pixels
    // With this device the layout measures the 9 point font at the resolution of the printer or
    // the PDF, not of the screen.
    documento.documentLayout()->setPaintDevice(pPapel);
    documento.setPageSize(QSizeF(pPapel->width(), pPapel->height()));        // without a page size print() adds margins
    for (auto it = iconos.begin(); it != iconos.end(); ++it)
        documento.addResource(QTextDocument::ImageResource, QUrl(it.key()), GetIconoTipo(it.value()).pixmap(32).toImage());
    // The style sheet has to be set before setHtml(), because it doesn't affect text that is
    // already in the document.
    documento.setDefaultStyleSheet(QStringLiteral("th { white-space: pre } td, th { padding-right: 6px }"));
    documento.setHtml(szHtml);
    documento.print(pPapel);
}

void VCListado::Imprime(QWidget *pParent) const
{
    QPrinter impresora(QPrinter::ScreenResolution);
    impresora.setDocName(szNombre);
    PonMargenesListado(impresora);
    QPrintDialog dialogo(&impresora, pParent);
    if (!PideImpresora(dialogo))
        return;
    printDocument(&impresora);
    // print() returns nothing, so a failure shows only in the state of the printer.
    if (impresora.printerState() == QPrinter::Error)
        SendMensajeError(tr("No se ha podido imprimir el documento"), VCGestorMensajes::Critico);
}

void VCListado::ExportaPdf(QWidget *pParent) const
{
    const QString szSenda = QFileDialog::getSaveFileName(pParent, tr("Exportar a pdf"), szNombre + QLatin1String(".pdf"),
                                                         tr("PDF Document") + QLatin1String(" (*.pdf)"));
    if (szSenda.isEmpty())
        return;
    EscribePdf(szSenda, szNombre, [this](QPagedPaintDevice *pPapel) { printDocument(pPapel); });
}

void VCListado::EscribePdf(QString const &szSenda, QString const &szTitulo, std::function<void(QPagedPaintDevice *)> const &pinta)
{
    // The PDF is built in memory, and the file at szSenda is written only when painting is over.
    QBuffer pdf;
    pdf.open(QIODevice::WriteOnly);
    QPdfWriter papel(&pdf);
    papel.setTitle(szTitulo);
    PonMargenesListado(papel);
    // The function must end its painter before it returns, as that completes the PDF data read
    // below.
    pinta(&papel);
    QString szError;
    if (!EscribeFichero(szSenda, pdf.data(), &szError))
        SendMensajeError(tr("No se ha podido escribir el fichero %1: %2").arg(szSenda, szError), VCGestorMensajes::Critico);
}
