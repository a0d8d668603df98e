/*
 * Ties the list processor to its one client record. The constructors that get a table create this
 * record and delegate to the one that takes ownership; afterwards the table and the branch are
 * read from the record. Both also decide where a formula over the list is computed.
 */
#include "vcprocesadorlistaclient.h"
#include "model/vcgestormensajes.h"
#include "records/vcclientcalculador.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "session/vcmotivofallo.h"
#include "vcthreadlectorclientlista.h"

VCProcesadorListaClient::VCProcesadorListaClient(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla)
    : VCProcesadorListaClient(new VCClientFicha(pSucursal, idTabla))
{
}

VCProcesadorListaClient::VCProcesadorListaClient(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla)
    : VCProcesadorListaClient(new VCClientFicha(pSucursal, tabla))
{
}

VCProcesadorListaClient::VCProcesadorListaClient(VCClientFicha *pFicha)
    : VCProcesadorClient(pFicha)
{
}

// The members of this class keep their defaults: the copy has no reader thread and no totals, and
// m_nLeerPorDelante is 0x20000 again.
VCProcesadorListaClient::VCProcesadorListaClient(VCProcesadorListaClient const &otro)
    : VCProcesadorClient(otro)
{
}

VCProcesadorListaClient::~VCProcesadorListaClient()
{
    m_pLector.reset();                                    // first, because its thread uses the other members
}

VCClientFicha *VCProcesadorListaClient::GetClientFicha() const { return static_cast<VCClientFicha *>(GetFichaDatos()); }
VCMainSucursalRun *VCProcesadorListaClient::GetSucursal() const { return GetClientFicha()->GetSucursal(); }
void VCProcesadorListaClient::AvisaFallo(unsigned short nError) { GetGestorMensajes()->Send(VCMotivoFallo::GetTexto(nError), VCGestorMensajes::Aviso, 0); }

bool VCProcesadorListaClient::EstaEnMemoria() const
{
    return GetClientFicha()->GetSucursal()->EsTablaEnMemoria(GetClientFicha()->GetIDTabla());
}

void VCProcesadorListaClient::CalcularFormulaListaPlano3(VCFormula const &formula, EModoCalculo eModo, VCDato &resultado)
{
    // A table in memory, or a formula that PuedeCalcular() rejects, is computed here. Otherwise
    // the server does it, and gets the list so that it covers the same records.
    if (EstaEnMemoria() || !VCMainSucursalRun::PuedeCalcular(formula))
        CalcularFormulaLista(formula, eModo, resultado);
    else
        GetSucursal()->ServerRunCalculaFormulaLista(GetClientFicha()->GetIDTabla(), formula, eModo, &GetTabladir(), resultado);
}
