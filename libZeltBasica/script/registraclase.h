#pragma once
#include "puentescript.h"

// Makes a class known to scripts: its constructor function, when it has one, and the enumerations of its meta-object.
inline void RegistraClaseScript(QScriptEngine *pMotor, const char *pszNombre, QMetaObject const &meta,
                                QScriptEngine::FunctionSignature pConstructor = nullptr)
{
    const QScriptValue constructor = pConstructor ? pMotor->newFunction(pConstructor, 0) : QScriptValue();
    pMotor->globalObject().setProperty(QLatin1String(pszNombre), pMotor->newQMetaObject(&meta, constructor),
                                       QScriptValue::KeepExistingFlags);
}

// An argument of a constructor or function; empty when the script left it out.
inline QString TextoDeArgumento(QScriptContext *pContexto, int n)
{
    return n < pContexto->argumentCount() ? pContexto->argument(n).toString() : QString();
}

// What `new Class` does for most of them: an object that the engine owns.
template <typename Clase> QScriptValue ConstructorScript(QScriptContext *, QScriptEngine *pMotor)
{
    return CedeAlScript(*pMotor, new Clase);
}

template <typename Clase> QScriptValue ConstructorScriptConTexto(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    return CedeAlScript(*pMotor, new Clase(TextoDeArgumento(pContexto, 0)));
}

// For those made on another object, theRoot mostly, which they need: they die with it. Null when the script gave none.
template <typename Clase, typename Sobre> QScriptValue ConstructorScriptSobre(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    Sobre *pSobre = qobject_cast<Sobre *>(ObjetoDeScript(pContexto->argument(0)));
    QScriptValue objeto = CedeAlScript(*pMotor, new Clase(pSobre, pSobre));
    objeto.setPrototype(pContexto->callee().property(QStringLiteral("prototype")));
    objeto.setData(pContexto->argument(0));               // keeps it from the collector
    return objeto;
}

// How the slots of an engine give and take a type. Not qScriptRegisterMetaType, which casts one kind of function to another.
template <typename T, QScriptValue (*pAScript)(QScriptEngine *, T const &), void (*pDeScript)(QScriptValue const &, T &)>
void RegistraConversionScript(QScriptEngine *pMotor)
{
    const auto aScript = [](QScriptEngine *p, void const *pValor) { return pAScript(p, *static_cast<T const *>(pValor)); };
    const auto deScript = [](QScriptValue const &valor, void *pValor) { pDeScript(valor, *static_cast<T *>(pValor)); };
    qScriptRegisterMetaType_helper(pMotor, qRegisterMetaType<T>(), aScript, deScript, QScriptValue());
}
