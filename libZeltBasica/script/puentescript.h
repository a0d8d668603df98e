#pragma once
#include <QScriptEngine>

// Always use these functions to pass a C++ object to a script. The script gets a bridge: an object with the same members.
// The bridge makes each call through VCEvaluacionScript::Protege(), which catches exceptions. Objects that a call returns
// become bridges, too. Calling a deleted object is an error of the script.
QScriptValue EnvuelveParaScript(QScriptEngine &motor, QObject *pObjeto, QScriptEngine::QObjectWrapOptions opciones = {});
QScriptValue CedeAlScript(QScriptEngine &motor, QObject *pObjeto);           // the engine owns it; a parent may delete it earlier
void PonGlobalScript(QScriptEngine &motor, char const *szNombre, QObject *pObjeto,
                     QScriptEngine::QObjectWrapOptions opciones = {});       // null: does nothing

QObject *ObjetoDeScript(QScriptValue const &valor);       // use it instead of toQObject(); null if not an object, or deleted
