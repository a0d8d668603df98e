// Copying, printing and layouts of the advanced grid.
#include "boxes/vcmapcaja.h"
#include "ficheros.h"
#include "gridkit/grid.h"
#include "gridkit/gridmodelcontroller.h"
#include "gridkit/gridselection.h"
#include "gridkit/gridviewbase.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "services/carpetasusuario.h"
#include "session/vcmainsucursalrun.h"
#include "shell/vcwaitcursor.h"
#include "tools/reports/vcprintoutput.h"
#include "vcpvcontroltitangrid.h"
#include "vctitangridmodel.h"
#include <QFileDialog>
#include <QPrintDialog>
#include <QPrinterInfo>
#include <QScopedValueRollback>

void VCPVControlTitanGrid::onCopy() { m_pModelo->CopiaCeldas(GetVista()->selection()->selectedIndexes(), this); }

// --- Printing ----------------------------------------------------------------------------------------------------------

void VCPVControlTitanGrid::Imprime(VCPrintOutput &salida)
{
    const QPointer<VCPVControl> este(this);
    // Runs now the sorting, grouping or filtering that is still waiting, since it would otherwise
    // come after the rows to print were chosen.
    GetVista()->modelController()->runPendingPass();      // determines which rows must be read
    if (!este)
        return;
    const VCWaitCursor espera;
    // While printing, records must be read at once, as a page can't be painted again when data
    // arrives later. The old value comes back on leaving the method.
    const QScopedValueRollback<bool> deVerdad(m_pModelo->m_bLecturaEnFondo, false);
    salida.SetTitulo(GetObjetoMain()->GetNombre());
    QString szError;
    const auto pinta = [&](QPainter &painter) {
        // Paints only if all the shown rows could be read. If not, szError holds the reason and
        // the output counts as failed.
        return m_pModelo->LeeMostradas(szError) && GetVista()->print(painter, *salida.GetPaintDevice());
    };
    if (QString szSalida; !salida.Imprime(pinta, szSalida)) {
        m_pModelo->m_bLecturaEnFondo = true;              // cells behind the message box are painted again
        const QString szTexto = tr("No se ha podido imprimir %1").arg(GetObjetoMain()->GetNombre());
        // An error from reading the records explains more than the one from the output, so it goes
        // first.
        GetGestorMensajes()->Send(szTexto + QLatin1Char('\n') + (szError.isEmpty() ? szSalida : szError), VCGestorMensajes::Aviso, 0);
    }
}

void VCPVControlTitanGrid::onPrint()
{
    VCPrintOutputPrinter salida(QPrinter::ScreenResolution);
    // Cancelling the dialog prints nothing.
    if (QPrintDialog(salida.GetPrinter(), this).exec() == QDialog::Accepted)
        Imprime(salida);
}

void VCPVControlTitanGrid::onExportToPDF()
{
    // Cancelling gives an empty path, which printToFile() ignores.
    printToFile(QFileDialog::getSaveFileName(this, tr("Exportar a pdf"), GetObjetoMain()->GetNombre() + QLatin1String(".pdf"),
                                             tr("Pdf file (*.pdf)")));
}

void VCPVControlTitanGrid::printToFile(QString szPathFile)
{
    if (szPathFile.isEmpty())
        return;
    VCPrintOutputPdfWriter salida(szPathFile);
    Imprime(salida);
}

void VCPVControlTitanGrid::print(QString szPrinterName, bool bHighRes, int nPaperSize, int nOrientacion, double nMarginLeft,
                                 double nMarginTop, double nMarginRight, double nMarginBottom)
{
    const QPrinterInfo impresora = QPrinterInfo::printerInfo(szPrinterName);
    if (impresora.isNull())
        return;
    VCPrintOutputPrinter salida(impresora, bHighRes ? QPrinter::HighResolution : QPrinter::ScreenResolution);
    salida.SetOrientation(nOrientacion);
    salida.SetPaperSize(nPaperSize);
    // Dividing dots by dots per inch gives inches: 300 dots at 600 per inch are 0.5. The same
    // margins are therefore smaller on paper at a higher resolution.
    salida.SetPageMargins(QMarginsF(nMarginLeft, nMarginTop, nMarginRight, nMarginBottom) / salida.GetResolution(), QPageLayout::Inch);
    Imprime(salida);
}

// --- Layout ------------------------------------------------------------------------------------------------------------

QString VCPVControlTitanGrid::GetPathLayoutFile()
{
    VCMapObjeto const *pMapGrid = GetObjetoMain();
    // Keeps the part before the first dot, so an ID "ventas.2" with the identifier "lista" gives
    // "ventas_lista.ltg".
    const QString szCaja = pMapGrid->GetCaja()->m_szID.section(QLatin1Char('.'), 0, 0);
    const QString szNombre = QStringLiteral("%1_%2.ltg").arg(szCaja, pMapGrid->GetIdentificador().GetTexto());
    // Callers take the empty path as having no layout file, so odd names never become part of a
    // path.
    if (!EsNombrePlano(szNombre))
        return QString();
    const QString szServidor = m_pModelo->GetLista()->GetSucursal()->m_szServidor;
    QString szCarpeta;
    // The folder depends on the server, so the same list has a separate layout for each one. It
    // must exist before a layout can be saved.
    AseguraDirCacheCajas(szServidor);
    GetPathDirCacheCajasServer(szServidor, szCarpeta);
    // No separator is added, so szCarpeta has to end with one.
    return szCarpeta + szNombre;
}

void VCPVControlTitanGrid::saveDefaultLayout()
{
    // Truncate drops an earlier layout, so a second call doesn't leave old bytes at the end.
    m_layoutDefecto.open(QIODevice::WriteOnly | QIODevice::Truncate);
    m_pGrid->saveLayoutToDevice(&m_layoutDefecto);
    m_layoutDefecto.close();
}

void VCPVControlTitanGrid::loadDefaultLayout()
{
    // Opening starts again at the beginning, so the default can be loaded as many times as needed.
    m_layoutDefecto.open(QIODevice::ReadOnly);
    m_pGrid->loadLayoutFromDevice(&m_layoutDefecto);
    m_layoutDefecto.close();
}

void VCPVControlTitanGrid::loadLayoutFromFile()
{
    if (const QString szSenda = GetPathLayoutFile(); !szSenda.isEmpty())
        m_pGrid->loadLayoutFromFile(szSenda);
}

void VCPVControlTitanGrid::saveLayoutToFile()
{
    const QString szSenda = GetPathLayoutFile();
    // An empty path goes straight to the message, without trying to save; szError is then empty
    // too.
    if (QString szError; szSenda.isEmpty() || !m_pGrid->saveLayoutToFile(szSenda, &szError))
        GetGestorMensajes()->Send(tr("No se ha podido guardar la configuración") + QLatin1Char('\n') + szError, VCGestorMensajes::Aviso, 0);
}

void VCPVControlTitanGrid::resetLayoutToDefault()
{
    loadDefaultLayout();
    // Without the file, the next Init() stays with the default layout. Otherwise the old one would
    // return.
    if (const QString szSenda = GetPathLayoutFile(); !szSenda.isEmpty())
        QFile::remove(szSenda);
}
