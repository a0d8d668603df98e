#pragma once
#include "model/values/vcdato.h"
#include <QScriptEngine>
#include <exception>
#include <functional>
#include <memory>

class QTimer;

// Exists while a script or formula is evaluated in an engine. C++ exceptions can't pass through the
// engine. So an exception in a function that the script calls is stored and ends the script, and the
// caller of the script rethrows it with Relanza().
class VCEvaluacionScript
{
public:
    explicit VCEvaluacionScript(QScriptEngine &motor, bool bFormula = false);
    ~VCEvaluacionScript();
    Q_DISABLE_COPY(VCEvaluacionScript)

    void Relanza() const;                                 // rethrows the exception that has ended the script, if any
    static bool EstaCortada();                            // true: the thread's innermost evaluation is ending, so stop waiting

    // Makes a call from the script to C++ (puentescript.h) and catches its exceptions. Does nothing if
    // an exception is already ending the script.
    static void Protege(QScriptEngine &motor, std::function<void()> const &llamada);

private:
    QScriptEngine &m_motor;
    // True: exceptions of type QString end the evaluation, too, because formulas report
    // them. False: they become errors of the script.
    const bool m_bFormula;
    VCEvaluacionScript *m_pExterior;                      // outer evaluation on the same thread, or null
    std::exception_ptr m_excepcion;
    std::unique_ptr<QTimer> m_pLatido;                    // only on a thread that has a VCLatido
};

VCDecimal DecimalDeScript(double dValor);                 // integers up to 2^53 exactly, others with 15 digits
// Dates are converted by the year, month, day and time that the script sees, not by their milliseconds since 1970: the
// engine applies today's rules for summer time to all years, so the hour could be wrong. The milliseconds only tell which
// hour is meant when the end of summer time repeats one.
QDateTime TiempoDeScript(QScriptValue const &fecha);
QScriptValue TiempoAScript(QScriptEngine &motor, QDate const &dia, QTime const &hora = QTime(0, 0));
QScriptValue TiempoAScript(QScriptEngine &motor, QDateTime const &tiempo);
VCDato DatoDeScript(QScriptValue const &valor);           // an empty value for null, undefined and most objects
QString ErrorDeScript(QScriptEngine const &motor);        // message about the uncaught exception, with its backtrace
void AvisaErrorDeScript(QString const &szError);
VCDato DatoDeVariante(QVariant const &valor);             // converts a value that a script has passed as a QVariant
