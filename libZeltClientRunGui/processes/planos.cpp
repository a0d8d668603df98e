/*
 * Carries out processes and searches away from the calling thread: in a background thread or queue
 * of the client, or on the server. The server functions first build a VCEncargoServidor, which
 * finds the branch and packs the variables, and give up if there is no branch. They then choose
 * the request by the kind of data to send, and pass the reply back to the same object to be
 * evaluated. VCIntento is told about work that can't be undone and about failures.
 */
#include "planos.h"
#include "background/vcgestormultitareaclient.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/proceso.h"
#include "model/vcgestormensajes.h"
#include "procesadorclient.h"
#include "processes/vcintento.h"
#include "processes/vcprocesadorlista.h"
#include "processes/vcrunvariables.h"
#include "processes/vctransaccionexception.h"
#include "records/vcficha.h"
#include "records/vctabladir.h"
#include "session/vcmainsucursalrun.h"
#include <QCoreApplication>

namespace {
// A request to run a process or a search on the server, with the branch that sends it and the changed local variables.
class VCEncargoServidor
{
public:
    VCEncargoServidor(VCProcesador &procesador, VCMapObjeto const *pObjeto, bool bVariables)
        : m_procesador(procesador), m_bVariables(bVariables)
    {
        QString szCaja;
        pObjeto->GetFullID().Partir(szCaja, id);
        // The branch is looked up from the root by the object's box, which needn't be the box of
        // the processor's own branch. pSucursal stays null if the processor isn't one of the
        // client or the box has no branch, so callers check it first.
        if (VCMainSucursalRun *pPropia = ProcesadorClient_GetSucursal(&procesador))
            pSucursal = pPropia->GetRaiz()->GetSucursalHija(szCaja);
        if (bVariables && procesador.m_pRunVariables)
            procesador.m_pRunVariables->SaveVariablesModificadas(m_variables);
    }
    EMIOrigenDeDatos GetOrigen(VCMapObjeto const *pProceso) const
    {
        // The process only decides whether data is sent; the processor decides which kind. A
        // process without origin that is started on a list goes out as Ninguno, and the list isn't
        // sent.
        return GetTipoOrigenProceso(pProceso) == EMIOrigenDeDatos::Ninguno ? EMIOrigenDeDatos::Ninguno : m_procesador.m_eOrigen;
    }
    VCRegistro const *GetFicha() const { return m_procesador.GetFicha()->m_pRegistro; }
    // The cast isn't checked, so this may be called only if GetOrigen() has returned Lista.
    // Likewise, GetFicha() needs a processor with a record.
    VCTabladir const *GetLista() const { return &static_cast<VCProcesadorLista &>(m_procesador).GetTabladir(); }
    // The buffer serves both ways: it goes out with the changed variables, and Recoge() loads from
    // it what the server has left there. Null means that no variables are exchanged.
    QByteArray *GetVariables() { return m_bVariables ? &m_variables : nullptr; }
    bool Recoge(VCResultado const &resultado) const
    {
        // After a failure the local variables keep their values.
        if (resultado && m_bVariables && m_procesador.m_pRunVariables)
            m_procesador.m_pRunVariables->LoadVariablesModificadas(m_variables);
        return resultado;
    }
    // Evaluates the server's reply after a process has run there. Throws a VCTransaccionException if the caller's open
    // transaction can't continue because of the failure.
    bool RecogeProceso(VCResultado const &resultado, VCMapObjeto const *pProceso) const
    {
        const bool bEnTransaccion = m_procesador.GetProcesadorPrincipal()->m_nTransaccion;
        // Without a reply nobody knows whether the process has run, so it is noted as perhaps
        // done. This comes before the throw below, which would otherwise skip the note.
        if (resultado.GetCodigo() == eSinRespuesta)
            VCIntento::NoSeDeshace(QCoreApplication::translate("VCProcesadorClient", "%1 (quizá)").arg(GetTituloProceso(pProceso)));
        const ECodigo eCodigo = resultado.GetCodigo();
        // A locked record, for example, throws if a transaction is open, but without one it is
        // only reported to VCIntento and returns false.
        if (bEnTransaccion && (resultado.HaDeshecho() || eCodigo == eFichaBloqueada || eCodigo == eTransaccionDesconocida || resultado.EsFalloDeRed()))
            throw VCTransaccionException(resultado.GetCodigo());
        // A process that can't be executed returns false, too, but isn't reported to VCIntento.
        if (!resultado && resultado.GetCodigo() != eProcesoNoEjecutable)
            VCIntento::RespondeNo(resultado);
        return Recoge(resultado);
    }
    bool Encolado(VCResultado const &resultado, VCMapObjeto const *pProceso) const
    {
        // Success means only that the server has taken the process into its queue. It runs later,
        // so no variables are loaded here.
        if (resultado)
            VCIntento::NoSeDeshace(GetTituloProceso(pProceso));
        else
            VCIntento::RespondeNo(resultado);
        return resultado;
    }

    VCMainSucursalRun *pSucursal = nullptr;
    VCIdentificadorPrimario id;

private:
    // Only a reference, so this object must not outlive the processor.
    VCProcesador &m_procesador;
    const bool m_bVariables;
    QByteArray m_variables;
};
}

bool ProcesadorClient_EjecutarProcesoPlano2(VCProcesador *pProcesador, VCMapObjeto const *pProceso, VCIdentificadorRef const &cola)
{
    VCGestorMultitareaClient *pGestor = GetGestorMultitarea();
    QString szCaja;
    VCIdentificadorPrimario idCola;
    cola.Partir(szCaja, idCola);
    // An empty queue name starts a thread of its own, where a negative number means failure and 0
    // is valid. Otherwise the process is appended to the named queue.
    if (pGestor && (idCola.IsEmpty() ? pGestor->NewThreadProceso(pProcesador, pProceso) >= 0
                                     : pGestor->AppendProcesoToCola(cola, pProcesador, pProceso))) {
        VCIntento::NoSeDeshace(GetTituloProceso(pProceso));
        return true;
    }
    // While the program closes, the refusal is expected and the user gets no message.
    if (pGestor && pGestor->EstaTerminado())              // the program is closing
        return false;
    QString szTexto;
    // The missing manager must be tested first, because the next condition calls it. The last text
    // is for what remains: the manager and any named queue exist, but the process wasn't accepted.
    if (!pGestor)
        szTexto = QCoreApplication::translate("VCProcesadorClient", "%1 sólo puede ejecutarse en primer plano").arg(GetTituloProceso(pProceso));
    else if (!idCola.IsEmpty() && !pGestor->GetCola(cola))
        szTexto = QCoreApplication::translate("VCProcesadorClient", "No se ejecuta %1: no existe la cola %2")
                      .arg(GetTituloProceso(pProceso), idCola.GetTexto());
    else
        szTexto = QCoreApplication::translate("VCProcesadorClient", "No se ejecuta %1: necesita una ficha guardada o una lista de su tabla")
                      .arg(GetTituloProceso(pProceso));
    SendMensajeError(szTexto, VCGestorMensajes::Aviso);
    return false;
}

bool ProcesadorClient_EjecutarProcesoPlano3(VCProcesador *pProcesador, VCMapObjeto const *pProceso, bool bVariables)
{
    VCEncargoServidor encargo(*pProcesador, pProceso, bVariables);
    if (!encargo.pSucursal)
        return false;
    VCProcesador *pPrincipal = pProcesador->GetProcesadorPrincipal();
    VCProcesador *pSalida = pProcesador->CrearProcesadorSalidaProceso(pProceso);
    // The output is a list, a record or nothing, so at most one of pLista and pFicha isn't null.
    // The server's answer is written straight into it.
    auto *pSalidaLista = qobject_cast<VCProcesadorLista *>(pSalida);
    VCTabladir *pLista = pSalidaLista ? pSalidaLista->m_pTabladir.get() : nullptr;
    VCRegistro *pFicha = pSalida && !pSalidaLista ? pSalida->GetFicha()->m_pRegistro : nullptr;
    VCMainSucursalRun &sucursal = *encargo.pSucursal;
    const unsigned int nTransaccion = pPrincipal->m_nTransaccion;
    // A reference, so that the return value lands in the main processor even if a subordinate one
    // has started the process.
    VCDato &retorno = pPrincipal->m_datoRetorno;
    switch (encargo.GetOrigen(pProceso)) {
    case EMIOrigenDeDatos::Ficha:
        return encargo.RecogeProceso(
            sucursal.ServerRunProcesoFicha(encargo.id, nTransaccion, encargo.GetFicha(), encargo.GetVariables(), retorno, pFicha, pLista), pProceso);
    case EMIOrigenDeDatos::Lista:
        return encargo.RecogeProceso(
            sucursal.ServerRunProcesoLista(encargo.id, nTransaccion, encargo.GetLista(), encargo.GetVariables(), retorno, pFicha, pLista), pProceso);
    default:
        return encargo.RecogeProceso(
            sucursal.ServerRunProcesoSinOrigen(encargo.id, nTransaccion, encargo.GetVariables(), retorno, pFicha, pLista), pProceso);
    }
}

bool ProcesadorClient_EjecutarProcesoPlano4(VCProcesador *pProcesador, VCMapObjeto const *pProceso, bool bVariables)
{
    VCEncargoServidor encargo(*pProcesador, pProceso, bVariables);
    if (!encargo.pSucursal)
        return false;
    // No transaction, return value or output goes with these requests, because the caller doesn't
    // wait for the process to run.
    VCMainSucursalRun &sucursal = *encargo.pSucursal;
    switch (encargo.GetOrigen(pProceso)) {
    case EMIOrigenDeDatos::Ficha:
        return encargo.Encolado(sucursal.ServerRunProcesoFicha_Asincrono(encargo.id, encargo.GetFicha(), encargo.GetVariables()), pProceso);
    case EMIOrigenDeDatos::Lista:
        return encargo.Encolado(sucursal.ServerRunProcesoLista_Asincrono(encargo.id, encargo.GetLista(), encargo.GetVariables()), pProceso);
    default: return encargo.Encolado(sucursal.ServerRunProcesoSinOrigen_Asincrono(encargo.id, encargo.GetVariables()), pProceso);
    }
}

bool ProcesadorClient_BusquedaPlano3(VCProcesador *pProcesador, VCMapObjeto const *pBusqueda, bool bVariables)
{
    VCEncargoServidor encargo(*pProcesador, pBusqueda, bVariables);
    // The branch is tested first, so that no output is created for a search that can't be sent. An
    // output that isn't a list also makes the search fail.
    auto *pSalida = encargo.pSucursal ? qobject_cast<VCProcesadorLista *>(pProcesador->CrearProcesadorSalidaBusqueda(pBusqueda)) : nullptr;
    // Uses Recoge() instead of RecogeProceso(): a failed search only returns false, without a note
    // in VCIntento or an exception for an open transaction.
    return pSalida && encargo.Recoge(encargo.pSucursal->ServerRunBusqueda(encargo.id, encargo.GetVariables(), pSalida->m_pTabladir.get()));
}
