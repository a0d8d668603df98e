#pragma once
#include <QScriptClass>
#include <QScriptEngine>

// Base of script classes for values of Qt, such as QByteArray. Each instance contains its value as a variant. The methods
// are the slots of a prototype object. Derived classes register conversions, so that slots can have such parameters and
// results. The class object is a child of its engine.
class VCClaseValorScript : public QObject, public QScriptClass
{
public:
    // Takes ownership of the prototype, and adds the constructor to the global object.
    VCClaseValorScript(QScriptEngine *pMotor, char const *szNombre, QObject *pPrototipo, QScriptEngine::FunctionSignature pConstruye);

    QString name() const override { return m_szNombre; }
    QScriptValue prototype() const override { return m_prototipo; }
    QScriptValue constructor() const { return m_constructor; }

protected:
    static VCClaseValorScript *ClaseDe(QScriptValue const &constructor);     // null if not a constructor of such a class
    QScriptValue Instancia(QVariant const &valor);
    // Returns an instance of the class with this name, or a variant if the engine doesn't have the class.
    static QScriptValue Instancia(QScriptEngine *pMotor, char const *szNombre, QVariant const &valor);

private:
    const QString m_szNombre;
    QScriptValue m_prototipo;
    QScriptValue m_constructor;
};
