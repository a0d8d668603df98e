#pragma once
#include <QScriptEngine>
#include <QScriptValue>

// Makes a class known to scripts: its constructor function, when it has one, and the enumerations of its meta-object.
inline void RegistraClaseScript(QScriptEngine *pMotor, const char *pszNombre, QMetaObject const &meta,
                                QScriptEngine::FunctionSignature pConstructor = nullptr)
{
    const QScriptValue constructor = pConstructor ? pMotor->newFunction(pConstructor, 0) : QScriptValue();
    pMotor->globalObject().setProperty(QLatin1String(pszNombre), pMotor->newQMetaObject(&meta, constructor),
                                       QScriptValue::KeepExistingFlags);
}

// What `new Class` does for most of them: an object that the engine owns.
template <typename T> QScriptValue ConstructorScript(QScriptContext *, QScriptEngine *pMotor)
{
    return pMotor->newQObject(new T, QScriptEngine::ScriptOwnership);
}
