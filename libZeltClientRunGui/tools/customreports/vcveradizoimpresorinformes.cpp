/*
 * Runs a report definition on a list of records and sends the result to a printer, a preview or a
 * file. The definition must be set first. Each run goes through Corre, which refreshes the data,
 * lets ReInit give every data source a model, does the output and then reports errors. While the
 * report runs, the engine requests child rows through onUpdateSubinformes, which runs a process on
 * the parent record and hands its list to the child's model. Reading failures cancel the report,
 * but missing fields and processes only cause a message.
 */
#include "vcveradizoimpresorinformes.h"
#include "boxes/registry/vcmapestibador.h"
#include "controls/models/vccampolista.h"
#include "controls/vcpvcontrol.h"
#include "designer/host/vcveradizodesigner.h"
#include "formula/vccalculador.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/data/objetosdatos.h"
#include "processes/vcintento.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "report/application/vcveradizoevaluator.h"
#include "report/application/vcveradizoitemmodeldatasource.h"
#include "report/definition/veradizodef.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "report/outputs/veradizoqtpreviewoutput.h"
#include "report/outputs/veradizotextoutput.h"
#include "report/preview/veradizopreviewwindow.h"
#include "report/run/veradizo.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "services/memoria.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmotivofallo.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcmainwindow.h"
#include "tools/reports/vcgestorimpresoraslogicas.h"
#include "vcveradizoitemrenderingchart.h"
#include "vcveradizomodel.h"
#include <QPrintPreviewDialog>

namespace {

// The parts of a data source's model id. An empty szProceso marks a main source, which prints the
// list itself, and any other source is filled by that process for each parent record.
struct IdModelo
{
    explicit IdModelo(QString const &szId) { VCVERadizoDesigner::DescomponerIdModelo(szId, szTabla, szProceso, szOrden); }

    QString szTabla, szProceso, szOrden;
};

}

VCVERadizoImpresorInformes::VCVERadizoImpresorInformes(VCProcesadorListaClient *pLista)
    : m_pLista(pLista)
    , m_pEvaluador(std::make_unique<VCVERadizoEvaluator>())
    , m_pCharts(std::make_unique<VCVERadizoItemRenderingChart>(this))
    , m_pInforme(std::make_unique<VERadizo>())
{
    using Yo = VCVERadizoImpresorInformes;
    // Keeps the language only: es_ES becomes es.
    m_pInforme->setCurrentLanguage(QLocale().name().section(QLatin1Char('_'), 0, 0));
    m_pInforme->setZintPath(VCVERadizoDesigner::GetZintPath());
    // The engine gets plain pointers to the evaluator and to the chart renderer. This object still
    // owns both, so they must outlive the engine.
    m_pInforme->setEvaluator(m_pEvaluador.get());
    m_pInforme->reportDef()->setCustomDSProvider(new VCVERadizoCustomDSProvider(this));
    m_pInforme->addGraphItemRenderer(m_pCharts.get());
    m_pInforme->setProcessEvents(isGuiThread());          // lets the user cancel labels, too, which report no rows
    connect(m_pInforme.get(), &VERadizo::dataSourceUpdateRequest, this, &Yo::onUpdateSubinformes);
    connect(m_pInforme.get(), &VERadizo::reportStarts, this, &Yo::onReportStarts);
    connect(m_pInforme.get(), &VERadizo::reportEnds, this, &Yo::onReportEnds);
    connect(m_pInforme.get(), &VERadizo::showQtPreviewDialog, this, &Yo::onShowQtPreviewDialog);
}

VCVERadizoImpresorInformes::~VCVERadizoImpresorInformes()
{
    delete m_pProgreso.data();
    // The order matters: the engine points to the models, and models of main sources can use
    // m_pLista, so each goes before what it depends on.
    m_pInforme.reset();
    m_modelos.clear();
    // A list without this flag belongs to this object from the constructor on, so the caller must
    // not delete it.
    if (!m_pLista->m_bObjetoMemoria)
        delete m_pLista;
}

void VCVERadizoImpresorInformes::SetDefinicion(QString const &szXml) { m_pInforme->setReportDef(szXml); }
void VCVERadizoImpresorInformes::SetFicheroDefinicion(QString const &szFichero) { m_pInforme->setReportFile(szFichero); }
void VCVERadizoImpresorInformes::AddParametro(QString const &szNombre, QVariant const &valor) { m_pInforme->addParameter(szNombre, valor); }

void VCVERadizoImpresorInformes::SetParametros(QString const &szParametros)
{
    // Only the first colon splits a part: "a:1|b:10:30" sets a to "1" and b to "10:30". A part
    // without a colon is skipped, and a value can't contain a bar. The values are passed as text.
    for (QString const &szParametro : szParametros.split(QLatin1Char('|'))) {
        if (const int n = szParametro.indexOf(QLatin1Char(':')); n >= 0)
            AddParametro(szParametro.left(n), szParametro.mid(n + 1));
    }
}

// --- The data ----------------------------------------------------------------------------------------------------------

// Main data sources share the list. If they name different orders, the list is sorted by the last one, and
// sources with another order get a sorted copy.
bool VCVERadizoImpresorInformes::ReInit()
{
    m_pInforme->reset(false);
    m_pInforme->clearBatch();
    // The engine must forget the old models before the next line deletes them.
    m_pInforme->reportDef()->setItemModels({});
    m_modelos.clear();
    // Fills m_fuentes, which maps the id of a data source to a pair: the id of its model and the
    // id of its parent source.
    VERadizoGetDataSourceItemModelId(m_pInforme.get(), m_fuentes, m_szNombre);
    QString szOrdenComun;
    for (auto const &fuente : qAsConst(m_fuentes)) {
        // If the sources name the orders A, none and B, in this sequence, B remains. The first
        // source then gets a copy sorted by A, and the second prints in the order of B.
        if (const IdModelo id(fuente.first); id.szProceso.isEmpty() && !id.szOrden.isEmpty())
            szOrdenComun = id.szOrden;
    }
    for (auto const &fuente : qAsConst(m_fuentes)) {
        VCVERadizoModel *pModelo = (m_modelos[fuente.first] = std::make_unique<VCVERadizoModel>()).get();
        connect(pModelo, &VCVERadizoModel::errorDeLectura, this, &VCVERadizoImpresorInformes::FalloDeLectura);
        connect(pModelo, &VCVERadizoModel::campoInexistente, this, &VCVERadizoImpresorInformes::FaltaCampo);
        m_pInforme->addItemModel(pModelo, fuente.first);
        const IdModelo id(fuente.first);
        // A child source has no list yet. onUpdateSubinformes supplies one when the engine asks
        // for it.
        if (!id.szProceso.isEmpty())
            continue;
        const bool bCopia = !id.szOrden.isEmpty() && id.szOrden != szOrdenComun;
        // The flag tells the model whether the list was made for it alone. It must be false for
        // m_pLista, which several models can share and the destructor handles.
        pModelo->Init(bCopia ? static_cast<VCProcesadorListaClient *>(m_pLista->DuplicarProcesador()) : m_pLista, bCopia);
        if (bCopia && !Ordena(*pModelo->GetProcesador(), id.szOrden))
            return false;
    }
    // Called even with an empty order, because the deleted records must go in any case.
    return Ordena(*m_pLista, szOrdenComun);
}

// Sorting also removes deleted records, which can't be printed.
bool VCVERadizoImpresorInformes::Ordena(VCProcesadorListaClient &lista, QString const &szOrden)
{
    QList<QString> campos;
    for (QString const &szCampo : szOrden.split(QLatin1Char(','), Qt::SkipEmptyParts)) {
        campos.append(VCFormula(szCampo).GetTextoCompacto().mid(1));
        // The missing field is reported, but this alone doesn't stop the report.
        if (!VCCampoLista(lista.GetMapTabla(), campos.last()).EsValido())
            FaltaCampo(campos.last());
    }
    // Must exist before the call whose failure it is to record.
    const VCMotivoFallo motivo;
    // A result of true isn't enough: a recorded error also counts as failure, as records could be
    // missing from the report.
    const bool bEntera = lista.Ordenar(campos, false, nullptr) && !motivo.GetError();
    if (!bEntera)
        FalloDeLectura(motivo.GetError());
    return bEntera;
}

void VCVERadizoImpresorInformes::FalloDeLectura(unsigned short nError)
{
    QString szError = QCoreApplication::translate("VCImpresorInformes", "Error de lectura al calcular informe");
    if (nError)
        szError += QLatin1String("\n\n") + VCMotivoFallo::GetTexto(nError);
    // If the first failure had a reason, a later one without it is a prefix of that text and
    // changes nothing. In the opposite order the longer text doesn't match, so the reason replaces
    // the general message.
    if (m_pInforme->lastErrorMsg().startsWith(szError))   // already reported, perhaps with the reason
        return;
    m_pInforme->cancel();
    // CompruebaError shows this text when the run is over.
    m_pInforme->reportDef()->error()->setError(szError);
}

void VCVERadizoImpresorInformes::FaltaCampo(QString const &szCampo)
{
    Falta(VCCalculador::GetErrorCampoInexistente(szCampo));
}

// Shows once that a field or a process is missing: it may have been renamed since the report was designed. The message is
// queued, so that it appears after the preview.
void VCVERadizoImpresorInformes::Falta(QString const &szError)
{
    // ReInit doesn't clear this set, so a second run of the same object doesn't repeat the
    // message.
    if (m_faltan.contains(szError))
        return;
    m_faltan.insert(szError);
    // Captures a copy of the text and not this object, which may be gone when the event loop gets
    // to the call.
    const auto avisa = [szError] { VCCalculador::SendMensajeErrorFormula(szError); };
    QMetaObject::invokeMethod(QCoreApplication::instance(), avisa, Qt::QueuedConnection);
}

VCVERadizoModel *VCVERadizoImpresorInformes::GetModelo(QString const &szIdFuente) const
{
    // Two steps: from the source to its model id, and from there to the model. An unknown id gives
    // null at either step.
    const auto fuente = m_fuentes.find(szIdFuente);
    const auto modelo = fuente == m_fuentes.end() ? m_modelos.end() : m_modelos.find(fuente->first);
    return modelo == m_modelos.end() ? nullptr : modelo->second.get();
}

// If the process returns no list, the child source becomes empty. Otherwise it would print the rows of the previous parent.
void VCVERadizoImpresorInformes::onUpdateSubinformes(QString const &szDatasourceId, QString const &szData)
{
    const auto [szIdModelo, szIdPadre] = m_fuentes.value(szDatasourceId);
    const IdModelo id(szIdModelo);
    VCVERadizoModel *pHijo = GetModelo(szDatasourceId);
    VCVERadizoModel const *pPadre = GetModelo(szIdPadre);
    // Main sources end here, since they have no process to run.
    if (!pHijo || !pPadre || id.szProceso.isEmpty())
        return;
    VCIdentificadorRef proceso, tabla;
    proceso.SetID(id.szProceso);
    VCMapObjeto const *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, proceso);
    // Neither message returns: the code below must still replace the child's rows. For a missing
    // process RunProceso gives null, which empties the child.
    if (!pProceso)
        Falta(tr("Proceso inexistente: %1").arg(GetEstibador()->ObtenerIDLegible(proceso)));
    else if (pPadre->GetProcesador() && pProceso->GetOrigen(tabla) == EMIOrigenDeDatos::Ficha && !pPadre->GetProcesador()->EsTuTablaOrigen(tabla))
        Falta(VCPVControl::tr("\"%1\" trabaja con una lista de: %2").arg(m_szNombre, GetEstibador()->ObtenerIDLegible(tabla)));
    const VCMotivoFallo motivo;
    // The list is made for this child, so its model takes it over, unlike a shared main list.
    pHijo->Init(RunProceso(proceso, szData, pPadre->GetProcesador()), true);
    // After a failure the report is already being cancelled, so the list isn't sorted.
    if (motivo.GetError())
        FalloDeLectura(motivo.GetError());
    else if (pHijo->GetProcesador())
        Ordena(*pHijo->GetProcesador(), id.szOrden);
}

VCProcesadorListaClient *VCVERadizoImpresorInformes::RunProceso(VCIdentificadorRef const &proceso, QString const &szClave,
                                                                VCProcesador *pPadre)
{
    VCMapObjeto const *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, proceso);
    // Null means no rows for the child and isn't an error in itself. Private processes are refused
    // here, whatever the report names.
    if (!pProceso || !pPadre || !pPadre->GetFicha() || pProceso->TieneEstilo(VCMapObjeto::Privado))
        return nullptr;
    auto *pLista = qobject_cast<VCProcesadorLista *>(pPadre);
    // Under a list, szClave holds the number of the parent record: "1250" gives 1250, and a text
    // that isn't a number gives 0, which returns null below. A parent that isn't a list has just
    // one record, so its own number is used and szClave is ignored.
    const auto nDir = pLista ? static_cast<unsigned int>(szClave.toLongLong()) : pPadre->GetFicha()->GetDir();
    if (!nDir)
        return nullptr;
    // The record is read in a separate processor, so that the process can't disturb the parent,
    // which the report is still printing from.
    const VCProcesadorDestroyer pFicha(pLista ? pLista->CrearProcesadorFichaMismaTabla() : pPadre->DuplicarProcesador());
    if (!pFicha->GetFicha()->Leer(nDir))
        return nullptr;
    pFicha->InitObjetoMain(pProceso);
    bool bRetorno;
    VCProcesadorDestroyer pSalida(EjecutarObjetoProceso(pProceso, *pFicha, bRetorno, nullptr));
    // Results up to Rechazado let the report go on, with whatever output there is. Those above it
    // cancel the report.
    if (const VCResultado fin = pFicha->GetProcesadorPrincipal()->GetFin(); fin.GetClase() > VCResultado::Rechazado)
        FalloDeLectura(fin.GetCodigo());                  // otherwise the user would be asked to retry for each record
    // Ownership is released only if the output is a list. Any other output is deleted here with
    // pSalida, and the child gets null.
    return qobject_cast<VCProcesadorListaClient *>(pSalida.get()) ? static_cast<VCProcesadorListaClient *>(pSalida.release()) : nullptr;
}

// --- Runs --------------------------------------------------------------------------------------------------------------

void VCVERadizoImpresorInformes::Corre(std::function<void()> const &corre)
{
    GetGestorSucursalesRun()->AnotaEfectos();             // a printed report must include what others have just saved
    // If the data can't be prepared, nothing is printed, but CompruebaError below still tells the
    // user why.
    if (ReInit())
        corre();
    // Reads the flag and clears it at once, so that one run with omitted charts doesn't cause the
    // notice in the next.
    if (std::exchange(m_pCharts->m_bOmitido, false))
        GetGestorMensajes()->Send(tr("Un informe que se ejecuta en segundo plano no dibuja sus gráficos."), VCGestorMensajes::Aviso, 0);
    CompruebaError();
}

void VCVERadizoImpresorInformes::CompruebaError() const
{
    // An error hides the warnings, so that a run shows one message at most.
    if (m_pInforme->hasError())
        GetGestorMensajes()->Send(m_pInforme->lastErrorMsg(), VCGestorMensajes::Critico, 0);
    else if (!m_pInforme->warnings().isEmpty())
        GetGestorMensajes()->Send(tr("Al informe le falta algo:") + QLatin1String("\n\n") + m_pInforme->warnings().join(QLatin1Char('\n')),
                                  VCGestorMensajes::Aviso, 0);
}

void VCVERadizoImpresorInformes::RunToPrinter(int nCopias, bool bDialogo, QWidget *pParent, QString const &szImpresora)
{
    // NoSeDeshace is inside the function given to Corre, so it isn't reached when ReInit fails and
    // nothing was sent to the printer.
    Corre([&] {
        m_pInforme->runReportToPrinter(nCopias, bDialogo, pParent, szImpresora);
        NoSeDeshace();
    });
}

void VCVERadizoImpresorInformes::RunToPrinter(int nCopias, VCMapObjeto const *pImpresoraLogica, QWidget *pParent)
{
    Corre([&] {
        VCGestorImpresorasLogicas *pGestor = GetGestorImpresorasLogicas();
        const VCIdentificadorRef logica = pImpresoraLogica->GetFullID();
        const auto eCalidad = m_pInforme->printQuality();
        QPrinterInfo info;
        // True if this logical printer is already linked to a printer that the system knows. In
        // that case info describes it and no dialog is needed.
        const bool bAsignada = VCGestorImpresorasLogicas::SystemBuscarPrinter(pGestor->GetNombrePrinter(logica), info);
        auto *pSalida = bAsignada ? new VERadizoPrinterOutput(info, eCalidad, m_pInforme->printResolution())
                                  : new VERadizoPrinterOutput(eCalidad, m_pInforme->printResolution());
        m_pInforme->setOutput(pSalida, true);
        pSalida->setCopies(nCopias);
        // Without a link the user must choose the printer, and the choice is stored below.
        pSalida->setShowPrintDialog(!bAsignada);
        pSalida->setParentWidget(pParent);
        if (bAsignada)
            pSalida->printer()->setPaperSource(pGestor->GetPaperSource(logica));
        // Stores the chosen printer and paper source after a successful run, so that the next one
        // finds the link and skips the dialog. This must happen before the output is replaced,
        // since pSalida is still read here.
        if (m_pInforme->runReport() && !bAsignada && VCGestorImpresorasLogicas::SystemBuscarPrinter(pSalida->printer()->printerName(), info))
            pGestor->AddPrinter(logica, info, pSalida->printer()->paperSource());
        m_pInforme->setOutput(nullptr, true);
        NoSeDeshace();
    });
}

// Registers the print as an effect that can't be undone, so that its process isn't repeated without asking the user.
void VCVERadizoImpresorInformes::NoSeDeshace() const
{
    if (!m_pInforme->hasError())
        VCIntento::NoSeDeshace(m_szNombre);
}

int VCVERadizoImpresorInformes::RunToPreview()
{
    // Declared outside the function because the pages must survive Corre, which shows its messages
    // before the window opens.
    std::unique_ptr<VERadizoPreviewOutput> pPaginas;
    Corre([&] {
        // Windows belong to the GUI thread. In another thread this error takes the place of the
        // preview, and Corre reports it.
        if (!isGuiThread())
            return m_pInforme->reportDef()->error()->setError(VERadizoPrinterOutput::backgroundMessage());
        m_pInforme->runReportToPreview();
        pPaginas.reset(static_cast<VERadizoPreviewOutput *>(m_pInforme->output()));
    });
    // Covers a failed ReInit, a background thread and a report that didn't finish. Pages already
    // made are then deleted with pPaginas.
    if (!pPaginas || !m_pInforme->reportDone())
        return 0;
    // The window is deleted at once. Otherwise the next message of the process would
    // become its child, and be deleted with it.
    const std::unique_ptr<VERadizoPreviewWindow> pVentana(m_pInforme->createPreviewWindow(nullptr));
    // The unique_ptr deletes the window, so closing it must not do so too.
    pVentana->setAttribute(Qt::WA_DeleteOnClose, false);
    pVentana->setWindowTitle(tr("Presentación preliminar del informe %1").arg(m_szNombre));
    // The pages now belong to the window, which needs them as long as it is open.
    pVentana->setOutput(pPaginas.release());
    return pVentana->exec();
}

void VCVERadizoImpresorInformes::RunToQtPreview()
{
    Corre([&] { m_pInforme->runReportToQtPreview(); });
}

void VCVERadizoImpresorInformes::RunToPDF(QString const &szFichero)
{
    Corre([&] { m_pInforme->runReportToPdfWriter(szFichero, 600); });
}

void VCVERadizoImpresorInformes::RunToSVG(QString const &szFichero)
{
    Corre([&] { m_pInforme->runReportToSVG(szFichero); });
}

void VCVERadizoImpresorInformes::RunToImage(QString const &szFichero)
{
    Corre([&] { m_pInforme->runReportToImage(szFichero); });
}

void VCVERadizoImpresorInformes::RunToHTML(QString const &szFichero)
{
    Corre([&] { m_pInforme->runReportToHTML(szFichero); });
}

void VCVERadizoImpresorInformes::RunToText(QString const &szFichero, QString const &szPlantilla, bool bPlantillaEsFichero)
{
    Corre([&] {
        // The engine's shortcut takes the name of a template file. If szPlantilla is the
        // template's text, the output has to be set up by hand, as below.
        if (bPlantillaEsFichero)
            return m_pInforme->runReportToText(szFichero, szPlantilla);
        auto *pSalida = new VERadizoTextOutput;
        m_pInforme->setOutput(pSalida, true);
        pSalida->setFileName(szFichero);
        pSalida->setTemplate(szPlantilla);
        m_pInforme->runReport();
        m_pInforme->setOutput(nullptr, true);
    });
}

// --- Windows -----------------------------------------------------------------------------------------------------------

void VCVERadizoImpresorInformes::onReportStarts()
{
    const VCMotivoFallo callado;                          // no messages: a failure will occur again, and is shown then
    m_pLista->Ordenar(QList<QString>(), false, nullptr);  // removes records that were deleted since the preview
    // A background run gets no progress window, and m_pProgreso stays null.
    if (!isGuiThread())
        return;
    const QString szCancelar = QCoreApplication::translate("VCImpresorInformes", "Cancelar");
    m_pProgreso = new VCProgressModalDialog(QObject::tr("Ejecutando informe..."), szCancelar, 100, GetMainWindow());
    m_pProgreso->setWindowTitle(QObject::tr("Informe %1").arg(m_szNombre));
    m_pProgreso->setWindowIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_imprimir, 0));
    // By default QProgressDialog waits some seconds before it appears.
    m_pProgreso->setMinimumDuration(0);
    // Otherwise the dialog would reset, and by default hide, as soon as the row count reaches its
    // maximum, though the report may still have work to do.
    m_pProgreso->setAutoReset(false);
    m_pProgreso->show();
    // These connections end when the dialog is deleted, so each run can make them again without
    // duplicates.
    connect(m_pInforme.get(), &VERadizo::dataRowCount, m_pProgreso, &QProgressDialog::setMaximum);
    connect(m_pInforme.get(), qOverload<int>(&VERadizo::dataRowProgress), m_pProgreso, &VCProgressModalDialog::setValue);
    connect(m_pInforme.get(), qOverload<QString const &>(&VERadizo::pageProgress), m_pProgreso, &QProgressDialog::setLabelText);
    connect(m_pProgreso, &QProgressDialog::canceled, m_pInforme.get(), &VERadizo::cancel);
}

void VCVERadizoImpresorInformes::onReportEnds()
{
    // After a background run the pointer is null, and deleting null does nothing.
    delete m_pProgreso.data();
}

void VCVERadizoImpresorInformes::onShowQtPreviewDialog()
{
    // The cast relies on the engine emitting this signal only while its output is the Qt preview.
    QPrintPreviewDialog *pDialogo = static_cast<VERadizoQtPreviewOutput *>(m_pInforme->output())->dialog();
    // WA_Moved tells that the dialog already has an explicit position. Without one the rectangle
    // stays invalid, and the window system places the dialog.
    const QRect recordada = pDialogo->testAttribute(Qt::WA_Moved) ? pDialogo->geometry() : QRect();
    pDialogo->setWindowFlag(Qt::WindowMaximizeButtonHint);
    if (recordada.isValid())                              // setWindowFlag() moves the window down by its title bar
        pDialogo->setGeometry(recordada);
}
