/*
 * Puts the request and the response into the script engine as globals before the base class runs
 * the script, anew for each call.
 */
#include "vcprocesadorhttpclient.h"
#include "script/puentescript.h"
#include "services/http/vchttprequest.h"
#include "services/http/vchttpresponse.h"

QScriptValue VCProcesadorHttpClient::EjecutaScript(QScriptEngine &engine, QString const &szScript, QString const &szFichero) const
{
    PonGlobalScript(engine, "theRequest", m_pRequest);
    PonGlobalScript(engine, "theResponse", m_pResponse);
    return VCProcesadorSinOrigenClient::EjecutaScript(engine, szScript, szFichero);
}
