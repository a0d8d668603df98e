#include "vcprocesadorhttpclient.h"
#include "services/http/vchttprequest.h"
#include "services/http/vchttpresponse.h"
#include <QScriptEngine>

static void Muestra(QScriptEngine &engine, char const *pszNombre, QObject *pObjeto)
{
    if (pObjeto)
        engine.globalObject().setProperty(QString::fromLatin1(pszNombre), engine.newQObject(pObjeto, QScriptEngine::QtOwnership));
}

QScriptValue VCProcesadorHttpClient::EjecutaScript(QScriptEngine &engine, QString const &szScript, QString const &szFichero) const
{
    Muestra(engine, "theRequest", m_pRequest);
    Muestra(engine, "theResponse", m_pResponse);
    return VCProcesadorSinOrigenClient::EjecutaScript(engine, szScript, szFichero);
}
