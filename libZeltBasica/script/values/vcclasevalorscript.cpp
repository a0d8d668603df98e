/*
 * Sets up a script class for a value type: a prototype with the methods, and a global constructor
 * function whose data refers back to the class object. ClaseDe() follows that reference, which
 * lets static functions find the class from an engine and a name.
 */
#include "vcclasevalorscript.h"
#include "script/puentescript.h"

VCClaseValorScript::VCClaseValorScript(QScriptEngine *pMotor, char const *szNombre, QObject *pPrototipo,
                                       QScriptEngine::FunctionSignature pConstruye)
    : QObject(pMotor)
    , QScriptClass(pMotor)
    , m_szNombre(QLatin1String(szNombre))
{
    pPrototipo->setParent(this);
    m_prototipo = EnvuelveParaScript(*pMotor, pPrototipo, QScriptEngine::ExcludeSuperClassContents | QScriptEngine::SkipMethodsInEnumeration);
    // Lookups go on at Object.prototype after the class's own methods, as with ordinary script
    // objects.
    m_prototipo.setPrototype(pMotor->globalObject().property(QStringLiteral("Object")).property(QStringLiteral("prototype")));
    m_constructor = pMotor->newFunction(pConstruye, m_prototipo);
    m_constructor.setData(pMotor->newQObject(this));
    pMotor->globalObject().setProperty(m_szNombre, m_constructor);
}

VCClaseValorScript *VCClaseValorScript::ClaseDe(QScriptValue const &constructor)
{
    return dynamic_cast<VCClaseValorScript *>(constructor.data().toQObject());
}

QScriptValue VCClaseValorScript::Instancia(QVariant const &valor)
{
    return engine()->newObject(this, engine()->newVariant(valor));
}

QScriptValue VCClaseValorScript::Instancia(QScriptEngine *pMotor, char const *szNombre, QVariant const &valor)
{
    VCClaseValorScript *pClase = ClaseDe(pMotor->globalObject().property(QLatin1String(szNombre)));
    // Scripts can assign to the global name. If VFont now held the constructor of VByteArray,
    // ClaseDe() would succeed with the wrong class, so the names are compared as well.
    return pClase && pClase->m_szNombre == QLatin1String(szNombre) ? pClase->Instancia(valor) : pMotor->newVariant(valor);
}
