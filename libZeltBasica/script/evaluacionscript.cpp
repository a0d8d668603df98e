#include "evaluacionscript.h"
#include <QCoreApplication>
#include <QDateTime>

static thread_local VCEvaluacionScript *pActual = nullptr;

VCEvaluacionScript::VCEvaluacionScript(QScriptEngine &motor)
    : m_motor(motor)
    , m_pExterior(pActual)
{
    pActual = this;
}

VCEvaluacionScript::~VCEvaluacionScript()
{
    pActual = m_pExterior;
}

void VCEvaluacionScript::Relanza() const
{
    if (m_excepcion)
        std::rethrow_exception(m_excepcion);
}

int VCEvaluacionScript::Protege(std::function<int()> const &llamada)
{
    VCEvaluacionScript *const pEvaluacion = pActual;
    if (!pEvaluacion)
        return llamada();
    if (pEvaluacion->m_excepcion)
        return -1;
    try {
        return llamada();
    } catch (...) {
        pEvaluacion->m_excepcion = std::current_exception();
    }
    // The error ends it at once, unless the script catches it; then the engine's next look at the clock does.
    pEvaluacion->m_motor.currentContext()->throwError(QString());
    pEvaluacion->m_motor.abortEvaluation();
    return -1;
}

VCDecimal DecimalDeScript(double dValor)
{
    VCDecimal nValor;
    nValor = QString::number(dValor, 'g', 15);
    return nValor.Ordenado();
}

VCDato DatoDeScript(QScriptValue const &valor)
{
    if (valor.isBool())
        return valor.toBool();
    if (valor.isNumber())
        return DecimalDeScript(valor.toNumber());
    if (valor.isDate())
        return valor.toDateTime();
    return valor.isString() ? VCDato(valor.toString()) : VCDato();
}

QString ErrorDeScript(QScriptEngine const &motor)
{
    return QCoreApplication::translate("VCProcesador", "Error en script: %1\n%2")
        .arg(motor.uncaughtException().toString(), motor.uncaughtExceptionBacktrace().join(QLatin1Char('\n')));
}

VCDato DatoDeVariante(QVariant const &valor)
{
    return valor.type() == QVariant::Double ? VCDato(DecimalDeScript(valor.toDouble())) : valor.isValid() ? VCDato(valor) : VCDato(QString());
}
