#pragma once
#include "puentescript.h"

// Adds a class to the engine's global object, with its constructor, if there is one, and its enumerations.
inline void RegistraClaseScript(QScriptEngine *pMotor, const char *pszNombre, QMetaObject const &meta,
                                QScriptEngine::FunctionSignature pConstructor = nullptr)
{
    const QScriptValue constructor = pConstructor ? pMotor->newFunction(pConstructor, 0) : QScriptValue();
    pMotor->globalObject().setProperty(QLatin1String(pszNombre), pMotor->newQMetaObject(&meta, constructor),
                                       QScriptValue::KeepExistingFlags);
}

// Returns an argument of a constructor or function as text; empty if it is missing.
inline QString TextoDeArgumento(QScriptContext *pContexto, int n)
{
    return n < pContexto->argumentCount() ? pContexto->argument(n).toString() : QString();
}

// Constructor for scripts (`new Class`). The engine owns the new object.
template <typename Clase> QScriptValue ConstructorScript(QScriptContext *, QScriptEngine *pMotor)
{
    return CedeAlScript(*pMotor, new Clase);
}

template <typename Clase> QScriptValue ConstructorScriptConTexto(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    return CedeAlScript(*pMotor, new Clase(TextoDeArgumento(pContexto, 0)));
}

// Constructor for classes whose objects need another one, mostly theRoot, which becomes their parent. pSobre is null
// if the script hasn't passed such an object.
template <typename Clase, typename Sobre> QScriptValue ConstructorScriptSobre(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    Sobre *pSobre = qobject_cast<Sobre *>(ObjetoDeScript(pContexto->argument(0)));
    QScriptValue objeto = CedeAlScript(*pMotor, new Clase(pSobre, pSobre));
    objeto.setPrototype(pContexto->callee().property(QStringLiteral("prototype")));
    objeto.setData(pContexto->argument(0));               // protects pSobre from the garbage collector
    return objeto;
}

// Registers the functions that convert parameters and results of type T for an engine. Replaces qScriptRegisterMetaType(),
// which casts function pointers to another type.
template <typename T, QScriptValue (*pAScript)(QScriptEngine *, T const &), void (*pDeScript)(QScriptValue const &, T &)>
void RegistraConversionScript(QScriptEngine *pMotor)
{
    const auto aScript = [](QScriptEngine *p, void const *pValor) { return pAScript(p, *static_cast<T const *>(pValor)); };
    const auto deScript = [](QScriptValue const &valor, void *pValor) { pDeScript(valor, *static_cast<T *>(pValor)); };
    qScriptRegisterMetaType_helper(pMotor, qRegisterMetaType<T>(), aScript, deScript, QScriptValue());
}
