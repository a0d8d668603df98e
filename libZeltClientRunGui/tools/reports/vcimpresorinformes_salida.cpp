// Output of a report: printers, files and page settings.
#include "catalogue/reports/informe.h"
#include "formula/vcvalorformula.h"
#include "graphics/vcimpresion.h"
#include "processes/vcprocesadorlistaclient.h"
#include "report/outputs/veradizoprinteroutput.h"
#include "vcgestorimpresoraslogicas.h"
#include "vcimpresorinformes.h"
#include "vcprintoutput.h"
#include "services/memoria.h"
#include <QCoreApplication>
#include <QFileDialog>
#include <QPrintDialog>

// --- The report's page settings ----------------------------------------------------------------------------------------

void VCImpresorInformes::InitPrinterAvanzado(bool bReintenta)
{
    // The margins come last because whether a printer accepts them depends on the paper and
    // orientation set before. If m_hoja has a value, it is applied after the report's own
    // orientation and paper, and InitPrinterMargenes takes the margins from it too.
    m_pSalida->SetTitulo(GetTitulo());
    m_pSalida->SetOrientation(GetOrientacionQtInforme(GetInforme()));
    // With PorDefecto the output keeps the paper it already has.
    if (GetPaperSizeInforme(GetInforme()) != EMIPaperSizeInforme::PorDefecto)
        m_pSalida->SetPaperSize(GetPaperSizeQtInforme(GetInforme()));
    if (m_hoja)
        PonHoja(m_pSalida->GetPaintDevice(), *m_hoja);
    InitPrinterMargenes(bReintenta);
    // Goes back to all pages, so a caller that wants a page range has to set it after this method,
    // as InitPrinterFromDialog does.
    SetRangoPaginas(0, 0);
}

// Printers refuse margins in which they can't print, except in full-page mode.
void VCImpresorInformes::InitPrinterMargenes(bool bReintenta)
{
    // Starts with zero margins. Ninguno reaches the call below with these, because no branch
    // assigns anything for it.
    QMarginsF margenes;
    if (m_hoja) {
        // Works on a copy, because setUnits() converts the margins: 25.4 mm become 1 inch here,
        // while m_hoja keeps its own unit.
        QPageLayout hoja = *m_hoja;
        hoja.setUnits(QPageLayout::Inch);
        margenes = hoja.margins();
    } else if (GetMargenInforme(GetInforme()) == EMIMargenInforme::Fijo) {
        // Fixed margins are stored in hundredths of an inch, so 50 gives 0.5 inches.
        margenes = QMarginsF(GetMargenIzquierdoInforme(GetInforme()), GetMargenSuperiorInforme(GetInforme()),
                             GetMargenDerechoInforme(GetInforme()), GetMargenInferiorInforme(GetInforme())) / 100.0;
    } else if (GetMargenInforme(GetInforme()) != EMIMargenInforme::Ninguno) {
        // The other margin settings leave the output with the margins it has.
        return;
    }
    // A refused call leaves the old margins in place. Full-page mode moves the painter's origin to
    // the corner of the paper, which VCPrintOutput::GetPageRect() makes up for by starting at the
    // margins.
    if (!m_pSalida->SetPageMargins(margenes, QPageLayout::Inch) && bReintenta) {
        m_pSalida->SetFullPage(true);
        m_pSalida->SetPageMargins(margenes, QPageLayout::Inch);
    }
}

// Two zeros stand for the whole report. SetRangoPaginas(2, 4) stores a real range and clears
// m_bTodasLasPaginas.
void VCImpresorInformes::SetRangoPaginas(int nPrimera, int nUltima)
{
    m_bTodasLasPaginas = nPrimera == 0 && nUltima == 0;
    m_nPrimeraPagina = nPrimera;
    m_nUltimaPagina = nUltima;
}

// --- Outputs -----------------------------------------------------------------------------------------------------------

void VCImpresorInformes::SetPrintOutput(VCPrintOutput *pSalida)
{
    // Takes ownership and destroys the previous output. The pointer can't be null, because the
    // page settings are applied to it at once.
    m_pSalida.reset(pSalida);
    InitPrinterAvanzado(false);
}

// Hands the old output to the caller, who can put it back with a second call. Unlike
// SetPrintOutput, it leaves the page settings of both outputs and the page range alone.
std::unique_ptr<VCPrintOutput> VCImpresorInformes::CambiaSalida(std::unique_ptr<VCPrintOutput> pSalida)
{
    m_pSalida.swap(pSalida);
    return pSalida;
}

// Doesn't apply the report's page settings. InitPrinterFromInforme does this afterwards.
bool VCImpresorInformes::InitPrinterDefault()
{
    m_pSalida = std::make_unique<VCPrintOutputPrinter>(QPrinterInfo::defaultPrinter(), QPrinter::HighResolution);
    SetRangoPaginas(0, 0);
    return true;
}

bool VCImpresorInformes::InitPrinterModeScreen()
{
    SetPrintOutput(new VCPrintOutputPrinter(QPrinter::ScreenResolution));
    return true;
}

// Differs from InitPrinterModeScreen in more than the resolution: margins that the printer refuses
// are tried again in full-page mode.
bool VCImpresorInformes::InitPrinterModeHigh()
{
    m_pSalida = std::make_unique<VCPrintOutputPrinter>(QPrinter::HighResolution);
    InitPrinterAvanzado(true);
    return true;
}

bool VCImpresorInformes::InitPrinterModeFile(QString const &szFichero)
{
    if (szFichero.isEmpty())                              // Qt would use the default printer
        return NoImprime(QCoreApplication::translate("VCImpresorInformes", "Falta la ruta del fichero"));
    // The ending decides: "ventas.PDF" goes to the PDF writer, and a name with another ending or
    // none goes to a QPrinter with an output file.
    if (szFichero.endsWith(QLatin1String(".pdf"), Qt::CaseInsensitive))
        SetPrintOutput(new VCPrintOutputPdfWriter(szFichero));
    else
        SetPrintOutput(new VCPrintOutputPrinter(szFichero));
    return true;
}

bool VCImpresorInformes::InitPrinterFromSysPrinter(QString const &szNombre, bool bAltaResolucion)
{
    // The old output goes before the search, so after a failure there is no output at all.
    // InitPrinterFromLogica, by contrast, keeps the old one when it fails.
    m_pSalida.reset();
    QPrinterInfo info;
    if (!VCGestorImpresorasLogicas::SystemBuscarPrinter(szNombre, info))
        return NoImprime(VERadizoPrinterOutput::unavailableMessage(szNombre));
    m_pSalida = std::make_unique<VCPrintOutputPrinter>(info, bAltaResolucion ? QPrinter::HighResolution : QPrinter::ScreenResolution);
    InitPrinterAvanzado(true);
    return true;
}

// Uses the system printer that the user has assigned to a logical one, with its paper source.
// False: there is none, or it isn't installed.
bool VCImpresorInformes::InitPrinterFromLogica(VCIdentificadorRef const &impresora)
{
    const QString szNombre = GetGestorImpresorasLogicas()->GetNombrePrinter(impresora);      // not GetPrinter(): any thread
    QPrinterInfo info;
    // The current output is still in place here, and InitPrinterFromDialog can start from it. On
    // success the caller still has to call InitPrinterAvanzado.
    if (szNombre.isEmpty() || !VCGestorImpresorasLogicas::SystemBuscarPrinter(szNombre, info))
        return false;
    m_pSalida = std::make_unique<VCPrintOutputPrinter>(info, QPrinter::HighResolution);
    m_pSalida->SetPaperSource(GetGestorImpresorasLogicas()->GetPaperSource(impresora));
    return true;
}

bool VCImpresorInformes::InitPrinterLogicaDesdePreview(QWidget *)
{
    if (!InitPrinterFromLogica(GetImpresoraLogicaInforme(GetInforme())))
        return false;
    InitPrinterAvanzado(true);                            // otherwise the paper would differ from the preview
    return true;
}

// --- Asking the user ---------------------------------------------------------------------------------------------------

bool VCImpresorInformes::InitPrinterFromDialog(QWidget *pParent)
{
    if (!isGuiThread())                                   // dialogs need the GUI thread
        return NoImprime(VERadizoPrinterOutput::backgroundMessage());
    // The dialog needs a QPrinter. An existing printer output is reused, so the dialog starts with
    // its settings; a PDF writer or a missing output is replaced.
    auto *pSalida = dynamic_cast<VCPrintOutputPrinter *>(m_pSalida.get());
    if (!pSalida) {
        pSalida = new VCPrintOutputPrinter(QPrinter::ScreenResolution);
        m_pSalida.reset(pSalida);
    }
    InitPrinterAvanzado(true);
    QPrintDialog dialogo(pSalida->GetPrinter(), pParent);
    dialogo.setWindowTitle(QCoreApplication::translate("VCImpresorInformes", "Informe: %1").arg(GetTitulo()));
    dialogo.setOptions(dialogo.options() | QAbstractPrintDialog::PrintToFile | QAbstractPrintDialog::PrintPageRange);
    const bool bAceptado = PideImpresora(dialogo);
    // Only the margins are set again. Calling InitPrinterAvanzado here would overwrite the paper
    // and orientation chosen in the dialog.
    InitPrinterMargenes(true);                            // the user may have selected another printer
    if (dialogo.printRange() == QAbstractPrintDialog::AllPages)
        SetRangoPaginas(0, 0);
    else
        SetRangoPaginas(dialogo.fromPage(), dialogo.toPage());
    return bAceptado;
}

bool VCImpresorInformes::PideFichero(QWidget *pParent, QString &szFichero) const
{
    if (!isGuiThread())
        return false;
    QFileDialog dialogo(pParent, QCoreApplication::translate("VCImpresorInformes", "Imprimir a fichero"), QStringLiteral("."),
                        QCoreApplication::translate("VCImpresorInformes", "Ficheros PDF (*.pdf)"));
    dialogo.setAcceptMode(QFileDialog::AcceptSave);
    // A name typed without an ending gets ".pdf", which makes InitPrinterModeFile choose the PDF
    // writer.
    dialogo.setDefaultSuffix(QStringLiteral("pdf"));
    // A slash would be taken for a folder: the title "Ventas 1/2" is proposed as "Ventas 1-2.pdf".
    dialogo.selectFile(GetTitulo().replace(QLatin1Char('/'), QLatin1Char('-')) + QLatin1String(".pdf"));
    if (dialogo.exec() != QDialog::Accepted)
        return false;
    szFichero = dialogo.selectedFiles().value(0);
    return !szFichero.isEmpty();
}

bool VCImpresorInformes::InitPrinterFicheroInforme(QWidget *pParent)
{
    QString szFichero;
    if (TienePathFicheroInforme(GetInforme()))
        szFichero = m_pLista->CalcularValor(GetPathFicheroInforme(GetInforme())).GetTexto();
    // The user is asked only if the report has no path or its formula gives an empty text. After a
    // cancel InitPrinterModeFile isn't called, so the current output stays.
    return (!szFichero.isEmpty() || PideFichero(pParent, szFichero)) && InitPrinterModeFile(szFichero);
}

bool VCImpresorInformes::InitPrinterFromInforme(QWidget *pParent, VCMapObjeto const *pImpresoraLogica)
{
    const VCIdentificadorRef impresora = pImpresoraLogica ? pImpresoraLogica->GetFullID() : GetImpresoraLogicaInforme(GetInforme());
    // A logical printer passed by the caller takes precedence over the output set in the report.
    // Cases that leave the switch with break still need the page settings applied at the end;
    // those that return have already done it or have failed.
    switch (pImpresoraLogica ? EMISalidaInforme::ImpresoraLogica : GetSalidaInforme(GetInforme())) {
    case EMISalidaInforme::ImpresoraPorDefecto:
        InitPrinterDefault();
        break;
    case EMISalidaInforme::PresentacionPreliminar:
        return InitPrinterModeHigh();
    case EMISalidaInforme::Fichero:
        return InitPrinterFicheroInforme(pParent);
    case EMISalidaInforme::ImpresoraLogica: {
        if (InitPrinterFromLogica(impresora))
            break;
        if (!InitPrinterFromDialog(pParent))
            return false;
        QPrinterInfo info;                                // remembers the printer for the next report
        if (!impresora.IsEmpty() && VCGestorImpresorasLogicas::SystemBuscarPrinter(m_pSalida->GetName(), info))
            GetGestorImpresorasLogicas()->AddPrinter(impresora, info, QPrinter::PaperSource(m_pSalida->GetPaperSource()));
        return true;
    }
    default:
        return InitPrinterFromDialog(pParent);
    }
    InitPrinterAvanzado(true);
    return true;
}
