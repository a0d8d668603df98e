#pragma once
#include <QScriptClass>
#include <QScriptEngine>

// A value class of Qt as a class of scripts: each instance keeps its value in a variant, the methods are the slots of one
// prototype, and every slot of the engine takes and gives such values as instances. A child of its engine.
class VCClaseValorScript : public QObject, public QScriptClass
{
public:
    // Takes the prototype over and sets the global of that name.
    VCClaseValorScript(QScriptEngine *pMotor, char const *szNombre, QObject *pPrototipo, QScriptEngine::FunctionSignature pConstruye);

    QString name() const override { return m_szNombre; }
    QScriptValue prototype() const override { return m_prototipo; }
    QScriptValue constructor() const { return m_constructor; }

protected:
    static VCClaseValorScript *ClaseDe(QScriptValue const &constructor);     // null for any other value
    QScriptValue Instancia(QVariant const &valor);
    static QScriptValue Instancia(QScriptEngine *pMotor, char const *szNombre, QVariant const &valor);   // without the class: a variant

private:
    const QString m_szNombre;
    QScriptValue m_prototipo;
    QScriptValue m_constructor;
};
