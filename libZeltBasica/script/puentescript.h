#pragma once
#include <QScriptEngine>

// The one way to hand an object to a script. The engine gets a bridge that looks like the object and passes every call on
// under VCEvaluacionScript::Protege; whatever those calls give is bridged in turn. So no class needs a guard of its own.
// Calling an object that has died is an error of the script.
QScriptValue EnvuelveParaScript(QScriptEngine &motor, QObject *pObjeto, QScriptEngine::QObjectWrapOptions opciones = {});
QScriptValue CedeAlScript(QScriptEngine &motor, QObject *pObjeto);           // the engine deletes it, unless a parent does before
void PonGlobalScript(QScriptEngine &motor, char const *szNombre, QObject *pObjeto,
                     QScriptEngine::QObjectWrapOptions opciones = {});       // nothing for null

QObject *ObjetoDeScript(QScriptValue const &valor);       // in place of toQObject(); null for what is no living object
