// Instructions for TCP protocols: they call the client function, and start and stop the service.
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/integration/intercomunicador.h"
#include "catalogue/integration/protocolotcp.h"
#include "formula/vccalculador.h"
#include "processes/vcprocesador.h"
#include "processes/vcrunvariables.h"
#include "protocol/sockets/vcsocketexception.h"
#include "protocol/sockets/vctcpblockingsocket.h"
#include "services/memoria.h"
#include "services/tcp/vcgestortcpserver.h"
#include "tablainstrucciones.h"

static VCMapObjeto const *GetProtocoloDe(VCMapObjeto const *pInstr)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::ProtocoloTCP, GetReferenciaInstruccion(pInstr, 1));
}

static VCProcesador *CreaProcesadorDeProtocolo(VCProcesador &proceso, VCMapObjeto const *pProtocolo)
{
    VCProcesador *pNuevo = proceso.GetProcesadorPrincipal()->CrearProcesadorSinOrigen(pProtocolo);
    pNuevo->InitObjetoMain(pProtocolo);
    return pNuevo;
}

// --- The client function -----------------------------------------------------------------------------------------------

// szServidor: "host" or "host:port".
static bool ConectaConServicio(VCTcpBlockingSocket &socket, QString const &szServidor, quint16 nPuerto)
{
    const quint16 nOtro = quint16(szServidor.section(QLatin1Char(':'), 1).toUInt());
    return !szServidor.isEmpty() && socket.Conecta(szServidor.section(QLatin1Char(':'), 0, 0), nOtro ? nOtro : nPuerto, nullptr, false, false);
}

static void PasaParametrosTcp(VCProcesador &proceso, QString const &szFormulas, VCMapObjeto const *pFuncion, VCProcesador &llamado)
{
    QList<VCFormula> formulas;
    VCCalculador::SplitParametrosFormula(szFormulas, formulas);
    QList<VCIdentificadorPrimario> variables;
    GetIdVariablesIntercomunicador(pFuncion, variables);
    for (int i = 0; i < variables.size(); i++)
        llamado.m_pRunVariables->SetDato(variables.at(i), i < formulas.size() ? proceso.CalcularFormula(formulas.at(i)) : VCDato());
}

static bool LlamaFuncionCliente(VCProcesador &proceso, VCMapObjeto const *pInstr, VCMapObjeto const *pProtocolo)
{
    VCTcpBlockingSocket socket;
    const VCProcesadorDestroyer pLlamado(CreaProcesadorDeProtocolo(proceso, pProtocolo));
    const quint16 nPuerto = quint16(pLlamado->CalcularFormula(GetFormulaPuertoProtocoloTCP(pProtocolo)).GetValor().toInt32());
    VCMapObjeto const *pFuncion = GetIntercomunicadorProtocoloTCP(pProtocolo, EMITipoIntercomunicador::Cliente);
    if (!nPuerto || !pFuncion || !ConectaConServicio(socket, CalculaTextoOpcional(proceso, pInstr, 2), nPuerto))
        return false;
    if (GetGestorTcpServer() && isGuiThread())            // the service may run in this program
        GetGestorTcpServer()->AceptaPendientes();
    PasaParametrosTcp(proceso, GetParamInstruccion(pInstr, 3), pFuncion, *pLlamado);
    pLlamado->m_pSocketTcp = &socket;
    bool bOk = false;
    try {
        bOk = EjecutaProcesoLlamado(proceso, *pLlamado, pFuncion, nullptr);
    } catch (VCSocketException const &) {                 // the run has already rolled back its transaction
        socket.Cleanup();
    }
    socket.Cierra();
    if (pLlamado->EstaSinFondo())
        proceso.GetProcesadorPrincipal()->AcabaSinFondo();
    return bOk;
}

static void EjecutaTCPEjecutarFuncionCliente(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pProtocolo = GetProtocoloDe(pInstr);
    GuardaRetorno(proceso, pInstr, 4, pProtocolo && LlamaFuncionCliente(proceso, pInstr, pProtocolo));
}

// --- Services. Programs without services have no manager ---------------------------------------------------------------

static void EjecutaTCPIniciarServicio(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pProtocolo = GetProtocoloDe(pInstr);
    VCGestorTcpServer *pGestor = GetGestorTcpServer();
    GuardaRetorno(proceso, pInstr, 2, pProtocolo && pGestor && pGestor->StartProtocolo(CreaProcesadorDeProtocolo(proceso, pProtocolo)));
}

static void EjecutaTCPServicioEsIniciado(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pProtocolo = GetProtocoloDe(pInstr);
    QList<quint16> puertos;
    GuardaRetorno(proceso, pInstr, 2, pProtocolo && GetGestorTcpServer() && GetGestorTcpServer()->IsRunningProtocolo(pProtocolo, puertos));
    if (!proceso.m_pRunVariables)
        return;
    proceso.m_pRunVariables->DeleteAllArray(GetIdInstruccion(pInstr, 3));
    for (const quint16 nPuerto : qAsConst(puertos))
        proceso.m_pRunVariables->AppendDatoArray(GetIdInstruccion(pInstr, 3), int(nPuerto));
}

static void EjecutaTCPTerminarServicio(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pProtocolo = GetProtocoloDe(pInstr);
    GuardaRetorno(proceso, pInstr, 2, pProtocolo && GetGestorTcpServer() && GetGestorTcpServer()->StopProtocolo(pProtocolo));
}

static void EjecutaTCPTerminarTodosLosServicios(VCProcesador &, VCMapObjeto const *)
{
    if (VCGestorTcpServer *pGestor = GetGestorTcpServer())
        pGestor->StopAllProtocolos();
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesServicioTcp[] = {
    {EMIComandoInstruccion::TCPEjecutarFuncionCliente, EjecutaTCPEjecutarFuncionCliente},
    {EMIComandoInstruccion::TCPIniciarServicio, EjecutaTCPIniciarServicio},
    {EMIComandoInstruccion::TCPServicioEsIniciado, EjecutaTCPServicioEsIniciado},
    {EMIComandoInstruccion::TCPTerminarServicio, EjecutaTCPTerminarServicio},
    {EMIComandoInstruccion::TCPTerminarTodosLosServicios, EjecutaTCPTerminarTodosLosServicios},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesServicioTcp(aInstruccionesServicioTcp);
