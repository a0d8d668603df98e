#pragma once
#include "vcprocesadorsinorigenclient.h"

class VCHttpRequest;
class VCHttpResponse;

// Runs a process that answers an HTTP request. Its scripts can use theRequest and theResponse.
class VCProcesadorHttpClient : public VCProcesadorSinOrigenClient
{
    Q_OBJECT
public:
    // Doesn't take ownership of request and response. Both can be null.
    VCProcesadorHttpClient(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto, VCHttpRequest *pRequest, VCHttpResponse *pResponse)
        : VCProcesadorSinOrigenClient(pSucursal, pObjeto), m_pRequest(pRequest), m_pResponse(pResponse) {}

    QScriptValue EjecutaScript(QScriptEngine &engine, QString const &szScript, QString const &szFichero) const override;

private:
    VCHttpRequest *m_pRequest;
    VCHttpResponse *m_pResponse;
};
