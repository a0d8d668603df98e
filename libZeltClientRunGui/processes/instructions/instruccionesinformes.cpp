// Reports over the list of the process.
#include "boxes/registry/vcmapestibador.h"
#include "model/values/vcdato.h"
#include "processes/instructions/tablainstrucciones.h"
#include "processes/vcprocesadorlistaclient.h"
#include "tools/reports/vcimpresorinformes.h"
#include <QWidget>

// The printer of the instruction's report over a copy of the list; null when there is no such report.
static std::unique_ptr<VCImpresorInformes> CreaImpresor(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pInforme = GetEstibador()->GetObjeto(EMITipoMapObjeto::Informe, GetReferenciaInstruccion(pInstr, 1));
    if (!pInforme || !qobject_cast<VCProcesadorListaClient *>(&proceso))
        return nullptr;
    auto *pLista = static_cast<VCProcesadorListaClient *>(proceso.DuplicarProcesador());
    pLista->InitObjetoMain(pInforme);
    return std::make_unique<VCImpresorInformes>(pLista);
}

static void ImprimeInforme(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (!proceso.HayInterfaz())
        return;
    const auto pImpresor = CreaImpresor(proceso, pInstr);
    if (!pImpresor)
        return;
    VCMapObjeto const *pImpresora = GetEstibador()->GetObjeto(EMITipoMapObjeto::ImpresoraLogica, GetReferenciaInstruccion(pInstr, 2));
    bool bElegida;
    {
        const auto cursor = proceso.CursorNormal();       // it may ask
        bElegida = pImpresor->InitPrinterFromInforme(proceso.GetProcesadorPrincipal()->m_pParentWidget, pImpresora);
    }
    if (bElegida)
        pImpresor->Run();
}

static void ExportaInforme(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szFichero = CalculaTexto(proceso, pInstr, 2);
    const auto pImpresor = CreaImpresor(proceso, pInstr);
    if (pImpresor && pImpresor->InitPrinterModeFile(szFichero))
        pImpresor->Run();
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesInformes[] = {
    {EMIComandoInstruccion::ImprimirInforme, ImprimeInforme},
    {EMIComandoInstruccion::ExportarInformeFichero, ExportaInforme},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesInformes(aInstruccionesInformes);
