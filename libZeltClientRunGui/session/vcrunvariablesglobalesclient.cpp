/*
 * Keeps the client's copies of a data box's global variables in step with the server. Only
 * variables with Disco persistence travel; the others stay in the base class. A read fetches the
 * value, stores it as the local copy and returns that copy. A write changes the local copy first
 * and then sends it.
 */
#include "vcrunvariablesglobalesclient.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/data/variable.h"
#include "operacionesrun.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/vcmainsucursalrundata.h"

VCRunVariablesGlobalesClient::VCRunVariablesGlobalesClient(VCMainSucursalRunData *pSucursal)
    : VCRunVariables(pSucursal->GetInstancia()->GetCaja())
    , m_pSucursal(pSucursal)
{
}

bool VCRunVariablesGlobalesClient::EsDelServidor(VCIdentificadorPrimario const &id) const
{
    VCMapObjeto const *pVariable = m_pContenedor->GetObjeto(EMITipoMapObjeto::Variable, id);
    return pVariable && GetPersistenciaVariable(pVariable) == EMIPersistenciaVariable::Disco;
}

std::optional<VCDato> VCRunVariablesGlobalesClient::LeeDato(VCIdentificadorPrimario const &id)
{
    // The result of the request is ignored on purpose: if it fails, the last known value is
    // returned.
    if (EsDelServidor(id))
        GetDatoFromServer(id, -1);
    return CopiaDato(id);
}

std::optional<VCDato> VCRunVariablesGlobalesClient::LeeDato(VCIdentificadorPrimario const &id, int nElemento)
{
    // A negative element isn't requested, because GetDatoFromServer() takes -1 to mean the whole
    // variable.
    if (nElemento >= 0 && EsDelServidor(id))
        GetDatoFromServer(id, nElemento);
    return CopiaDato(id, nElemento);
}

void VCRunVariablesGlobalesClient::LeeTodas()
{
    QList<VCIdentificadorPrimario> ids;
    m_pContenedor->GetIDObjetos(EMITipoMapObjeto::Variable, ids);
    for (VCIdentificadorPrimario const &id : qAsConst(ids)) {
        const bool bArray = EsArray(id);
        // An array of size 3 gives requests for 0, 1 and 2. A single variable gives one request
        // with -1, and a variable that the server doesn't store gives none.
        for (int n = 0; EsDelServidor(id) && n < (bArray ? GetSizeArray(id) : 1); n++) {
            if (!GetDatoFromServer(id, bArray ? n : -1))
                return;
        }
    }
}

void VCRunVariablesGlobalesClient::SetDato(VCIdentificadorPrimario const &id, VCDato const &dato)
{
    VCRunVariables::SetDato(id, dato);
    if (EsDelServidor(id))
        SetDatoToServer(id, -1, dato);
}

bool VCRunVariablesGlobalesClient::SetDato(VCIdentificadorPrimario const &id, int nElemento, VCDato const &dato)
{
    // If the base class refuses the value, nothing is sent. If the server call fails, the result
    // is false but the local copy keeps the new value.
    return VCRunVariables::SetDato(id, nElemento, dato) && (!EsDelServidor(id) || SetDatoToServer(id, nElemento, dato));
}

bool VCRunVariablesGlobalesClient::GetDatoFromServer(VCIdentificadorPrimario const &id, int nElemento)
{
    VCDato dato;
    VCLlamadaRun llamada(*m_pSucursal, eOpGetDatoFromServer);
    llamada.Param(id.GetTexto());
    if (nElemento != -1)
        llamada.Param(qint64(nElemento), 10);
    if (!llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(dato); }))
        return false;
    // The base class is named explicitly because the override would send the value that has just
    // arrived back to the server.
    if (nElemento == -1)
        VCRunVariables::SetDato(id, dato);
    else
        VCRunVariables::SetDato(id, nElemento, dato);
    return true;
}

bool VCRunVariablesGlobalesClient::SetDatoToServer(VCIdentificadorPrimario const &id, int nElemento, VCDato const &dato)
{
    VCLlamadaRun llamada(*m_pSucursal, eOpSetDatoToServer);
    llamada.Param(id.GetTexto());
    if (nElemento != -1)
        llamada.Param(qint64(nElemento), 10);
    if (llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(dato); }))
        return true;
    if (!llamada.EsFalloDeRed())                         // the value is only valid on this client: logs this
        qWarning("The server refuses a value for %s: error %d", qPrintable(id.GetTexto()), llamada.GetError());
    return false;
}
