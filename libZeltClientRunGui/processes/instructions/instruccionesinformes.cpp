// Instructions for reports on the list of the process.
#include "boxes/registry/vcmapestibador.h"
#include "designer/vcveradizodesignermap.h"
#include "model/values/vcdato.h"
#include "processes/instructions/tablainstrucciones.h"
#include "processes/vcprocesadorlistaclient.h"
#include "services/memoria.h"
#include "boxes/vcinstancia.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "tools/customreports/vcveradizoimpresorinformes.h"
#include "tools/reports/vcimpresorinformes.h"
#include <QWidget>

// Returns an object that prints the instruction's report with a copy of the list. Null: there is no such
// report, or the process doesn't work on a list.
static std::unique_ptr<VCImpresorInformes> CreaImpresor(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // Both conditions are tested before the list is duplicated, so a null return leaves nothing
    // behind.
    VCMapObjeto const *pInforme = GetEstibador()->GetObjeto(EMITipoMapObjeto::Informe, GetReferenciaInstruccion(pInstr, 1));
    if (!pInforme || !qobject_cast<VCProcesadorListaClient *>(&proceso))
        return nullptr;
    // The report becomes the main object of a duplicate, not of the running process. The cast
    // relies on the type check above.
    auto *pLista = static_cast<VCProcesadorListaClient *>(proceso.DuplicarProcesador());
    pLista->InitObjetoMain(pInforme);
    return std::make_unique<VCImpresorInformes>(pLista);
}

static void ImprimeInforme(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const auto pImpresor = CreaImpresor(proceso, pInstr);
    if (!pImpresor)
        return;
    // This can be null if the instruction gives no logical printer; InitPrinterFromInforme() is
    // called in either case.
    VCMapObjeto const *pImpresora = GetEstibador()->GetObjeto(EMITipoMapObjeto::ImpresoraLogica, GetReferenciaInstruccion(pInstr, 2));
    // Declared outside the block so that it outlives the cursor object, which is needed only while
    // the printer is chosen and not during Run().
    bool bElegida;
    {
        const auto cursor = proceso.CursorNormal();       // it can open a dialog
        bElegida = pImpresor->InitPrinterFromInforme(proceso.GetProcesadorPrincipal()->m_pParentWidget, pImpresora);
    }
    if (bElegida)
        pImpresor->Run();
}

static void ExportaInforme(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // The file name is calculated first, even if it then turns out that there is no report to
    // print.
    const QString szFichero = CalculaTexto(proceso, pInstr, 2);
    const auto pImpresor = CreaImpresor(proceso, pInstr);
    if (pImpresor && pImpresor->InitPrinterModeFile(szFichero))
        pImpresor->Run();
}

// --- Customizable reports ----------------------------------------------------------------------------------------------

using Personalizable = VCVERadizoImpresorInformes;

// The first two parameters of these instructions give the report's definition. nParametros is the number of the one
// that contains the report's own parameters.
static void ConPersonalizable(VCProcesador &proceso, VCMapObjeto const *pInstr, int nParametros,
                              std::function<void(Personalizable &)> const &corre)
{
    // Values of the choice in parameter 1: with 0, parameter 2 is the definition itself; with 1,
    // it is the name of a file that contains it. With another value no definition is set.
    enum { eTexto, eFichero };
    // Has to come before the duplicate is made, because the cast below is unchecked.
    if (!qobject_cast<VCProcesadorListaClient *>(&proceso))
        return;
    const QString szDefinicion = CalculaTexto(proceso, pInstr, 2);
    // Lives only in this function, so corre must finish its work with it before returning and
    // mustn't keep the reference.
    Personalizable impresor(static_cast<VCProcesadorListaClient *>(proceso.DuplicarProcesador()));
    if (GetEleccionInstruccion(pInstr, 1) == eTexto)
        impresor.SetDefinicion(szDefinicion);
    else if (GetEleccionInstruccion(pInstr, 1) == eFichero)
        impresor.SetFicheroDefinicion(szDefinicion);
    // Stays in force until corre has returned, and so covers dialogs or previews that the run
    // opens.
    const auto cursor = proceso.CursorNormal();
    // Calculated on the original process, like the other parameters. The number differs between
    // instructions: 3 for the preview, 5 for printing and exporting, 6 for text.
    impresor.SetParametros(CalculaTextoOpcional(proceso, pInstr, nParametros));
    corre(impresor);
}

static void ImprimePersonalizable(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // The lambda runs inside ConPersonalizable, so capturing the arguments by reference is enough,
    // and parameters 3 and 4 are calculated only if the process works on a list.
    ConPersonalizable(proceso, pInstr, 5, [&](Personalizable &impresor) {
        const bool bPorDefecto = CalculaCondicion(proceso, pInstr, 3);
        // A logical printer takes precedence over parameter 3. Without one, the condition is
        // passed on negated: true in the instruction becomes false in the call.
        if (VCMapObjeto const *pLogica = GetEstibador()->GetObjeto(EMITipoMapObjeto::ImpresoraLogica, GetReferenciaInstruccion(pInstr, 4)))
            impresor.RunToPrinter(1, pLogica, nullptr);
        else
            impresor.RunToPrinter(1, !bPorDefecto, nullptr, QString());
    });
}

static void ExportaPersonalizable(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // The order is that of the choice in parameter 3: 0 is PDF, 1 SVG, 2 image and 3 HTML. Moving
    // an entry would change the format that existing processes produce.
    static constexpr void (Personalizable::*apPorTipo[])(QString const &) = {&Personalizable::RunToPDF, &Personalizable::RunToSVG,
                                                                             &Personalizable::RunToImage, &Personalizable::RunToHTML};
    ConPersonalizable(proceso, pInstr, 5, [&](Personalizable &impresor) {
        // One comparison rejects both ends: 4 is too large, and -1 becomes a huge size_t. In these
        // cases the file name isn't calculated either.
        if (const auto nTipo = size_t(GetEleccionInstruccion(pInstr, 3)); nTipo < std::size(apPorTipo))
            (impresor.*apPorTipo[nTipo])(CalculaTexto(proceso, pInstr, 4));
    });
}

static void PrevisualizaPersonalizable(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // std::function calls the member function on the object it receives, so no lambda is needed.
    ConPersonalizable(proceso, pInstr, 3, &Personalizable::RunToQtPreview);
}

static void ExportaPersonalizableComoTexto(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    ConPersonalizable(proceso, pInstr, 6, [&](Personalizable &impresor) {
        // In its own statement so that parameter 4 is calculated before 5; the order of evaluation
        // of arguments in one call is not fixed.
        const QString szPlantilla = CalculaTexto(proceso, pInstr, 4);
        impresor.RunToText(CalculaTexto(proceso, pInstr, 5), szPlantilla, GetEleccionInstruccion(pInstr, 3) == 1);
    });
}

// Does nothing in the background, or while a designer is open: a timer can run the process again.
static void EditaPersonalizable(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szSenda = CalculaTextoOpcional(proceso, pInstr, 1);
    if (szSenda.isEmpty() || !isGuiThread() || GetVERadizoDesigner())
        return;
    // Without a root branch the designer gets a null box instead of one from the branch's
    // instance.
    VCMainSucursalRun const *pRaiz = GetGestorSucursalesRun()->m_pRaiz;
    VCVERadizoDesignerMap disenador(pRaiz ? pRaiz->GetInstancia()->GetCaja() : nullptr);
    // The designer takes the path as its only argument, so this must be set before the dialog
    // runs.
    disenador.m_aszArgumentos = QStringList(szSenda);
    const auto cursor = proceso.CursorNormal();
    disenador.ExecDialog(proceso.GetProcesadorPrincipal()->m_pParentWidget);
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesInformes[] = {
    {EMIComandoInstruccion::ImprimirInforme, ImprimeInforme},
    {EMIComandoInstruccion::ExportarInformeFichero, ExportaInforme},
    {EMIComandoInstruccion::InformePersonalizableEditar, EditaPersonalizable},
    {EMIComandoInstruccion::InformePersonalizableImprimir, ImprimePersonalizable},
    {EMIComandoInstruccion::InformePersonalizableExportar, ExportaPersonalizable},
    {EMIComandoInstruccion::InformePersonalizablePrevisualizar, PrevisualizaPersonalizable},
    {EMIComandoInstruccion::InformePersonalizableExportarTexto, ExportaPersonalizableComoTexto},
};
// Declares and defines at once; without extern the const object would be local to this file and
// tablaclient.cpp couldn't link to it.
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesInformes(aInstruccionesInformes);
