/*
 * Lets scripts create fonts and pass them to and from C++ functions. The QFont lies in a variant
 * inside the script object, and FuenteDe() gives a pointer to it, through which the prototype's
 * methods change that object directly.
 */
#include "vfontclass.h"
#include "script/registraclase.h"
#include "vfontprototype.h"

// Lets FuenteDe() cast to a pointer into the variant; a cast to QFont would only give a copy.
Q_DECLARE_METATYPE(QFont *)

VFontClass::VFontClass(QScriptEngine *pMotor)
    : VCClaseValorScript(pMotor, "VFont", new VFontPrototype, construct)
{
    RegistraConversionScript<QFont, toScriptValue, fromScriptValue>(pMotor);
}

void registerVFontClass(QScriptEngine *pMotor)
{
    new VFontClass(pMotor);
}

QScriptValue VFontClass::construct(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    auto *pClase = static_cast<VFontClass *>(ClaseDe(pContexto->callee()));
    if (!pClase)
        return pMotor->undefinedValue();
    // The test for a font comes first, because toString() would turn a VFont into text and use
    // that as the family.
    QFont const *pOtra = FuenteDe(pContexto->argument(0));
    return pOtra ? pClase->newInstance(*pOtra) : pClase->newInstance(pContexto->argument(0).toString());
}

QScriptValue VFontClass::newInstance(QFont const &fuente) { return Instancia(fuente); }
QScriptValue VFontClass::newInstance(QString const &szFamilia, int nPuntos) { return Instancia(QFont(szFamilia, nPuntos)); }
QScriptValue VFontClass::toScriptValue(QScriptEngine *pMotor, QFont const &fuente) { return Instancia(pMotor, "VFont", fuente); }

void VFontClass::fromScriptValue(QScriptValue const &valor, QFont &fuente)
{
    QFont const *pFuente = FuenteDe(valor);
    fuente = pFuente ? *pFuente : QFont();
}

QFont *VFontClass::FuenteDe(QScriptValue const &valor)
{
    const QScriptValue dato = valor.data();
    return dato.isVariant() ? qscriptvalue_cast<QFont *>(dato) : nullptr;
}
