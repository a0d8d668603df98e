#pragma once
#include "model/values/vcdato.h"
#include <QMetaObject>
#include <QScriptEngine>
#include <exception>
#include <functional>

// One evaluation in a script engine. The engine can't be unwound: what a script's objects throw is kept, ends the script,
// and whoever evaluates throws it on afterwards.
class VCEvaluacionScript
{
public:
    explicit VCEvaluacionScript(QScriptEngine &motor);
    ~VCEvaluacionScript();
    Q_DISABLE_COPY(VCEvaluacionScript)

    void Relanza() const;                                 // does nothing after a script that ran to its end

    // Around each call that a script makes. Once something was thrown no further call is made.
    static int Protege(std::function<int()> const &llamada);

private:
    QScriptEngine &m_motor;
    VCEvaluacionScript *m_pExterior;                      // of the same thread
    std::exception_ptr m_excepcion;
};

// Every object whose slots scripts call is made as one of these.
template <typename Clase>
class VCPuenteScript : public Clase
{
public:
    using Clase::Clase;
    int qt_metacall(QMetaObject::Call eLlamada, int nMetodo, void **ppArgumentos) override
    {
        return VCEvaluacionScript::Protege([&] { return Clase::qt_metacall(eLlamada, nMetodo, ppArgumentos); });
    }
};

VCDecimal DecimalDeScript(double dValor);                 // the 15 digits that a script shows
VCDato DatoDeScript(QScriptValue const &valor);           // the empty value for what is no number, text, date or Boolean
QString ErrorDeScript(QScriptEngine const &motor);        // of the uncaught exception, with the lines that led there
VCDato DatoDeVariante(QVariant const &valor);             // what a script gave to a slot that takes any value
