#pragma once
#include "vcprocesadorsinorigenclient.h"

class VCHttpRequest;
class VCHttpResponse;

// A process that answers a request from the web. Its scripts see theRequest and theResponse.
class VCProcesadorHttpClient : public VCProcesadorSinOrigenClient
{
    Q_OBJECT
public:
    // Neither the request nor the response is taken over; either may be missing.
    VCProcesadorHttpClient(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto, VCHttpRequest *pRequest, VCHttpResponse *pResponse)
        : VCProcesadorSinOrigenClient(pSucursal, pObjeto), m_pRequest(pRequest), m_pResponse(pResponse) {}

    QScriptValue EjecutaScript(QScriptEngine &engine, QString const &szScript, QString const &szFichero) const override;

private:
    VCHttpRequest *m_pRequest;
    VCHttpResponse *m_pResponse;
};
