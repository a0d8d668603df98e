#pragma once
#include "model/values/vcdato.h"
#include <QScriptEngine>
#include <exception>
#include <functional>
#include <memory>

class QTimer;

// One evaluation in a script engine. The engine can't be unwound: what a script's objects throw is kept, ends the script,
// and whoever evaluates throws it on afterwards.
class VCEvaluacionScript
{
public:
    explicit VCEvaluacionScript(QScriptEngine &motor, bool bFormula = false);
    ~VCEvaluacionScript();
    Q_DISABLE_COPY(VCEvaluacionScript)

    void Relanza() const;                                 // does nothing after a script that ran to its end
    static bool EstaCortada();                            // the innermost one of this thread: whatever it waits for can be given up

    // Around each call that a script makes (puentescript.h). Once something was thrown no further call is made.
    static void Protege(QScriptEngine &motor, std::function<void()> const &llamada);

private:
    QScriptEngine &m_motor;
    const bool m_bFormula;                                // it reports itself what formulas throw, a QString; else that is an error of the script
    VCEvaluacionScript *m_pExterior;                      // of the same thread
    std::exception_ptr m_excepcion;
    std::unique_ptr<QTimer> m_pLatido;                    // only on a thread that has a VCLatido
};

VCDecimal DecimalDeScript(double dValor);                 // whole numbers as they are, else the 15 digits that count
// Dates cross by the year, month, day and time that the script sees. As a moment they would come out an hour away: the engine
// applies today's summer time to all years. Only where the hour comes twice does the moment tell which of both it is.
QDateTime TiempoDeScript(QScriptValue const &fecha);
QScriptValue TiempoAScript(QScriptEngine &motor, QDate const &dia, QTime const &hora = QTime(0, 0));
QScriptValue TiempoAScript(QScriptEngine &motor, QDateTime const &tiempo);
VCDato DatoDeScript(QScriptValue const &valor);           // the empty value for what is no number, text, date, time or Boolean
QString ErrorDeScript(QScriptEngine const &motor);        // of the uncaught exception, with the lines that led there
void AvisaErrorDeScript(QString const &szError);
VCDato DatoDeVariante(QVariant const &valor);             // what a script gave to a slot that takes any value
