#include "evaluacionscript.h"
#include "model/vcgestormensajes.h"
#include "processes/vcintento.h"
#include "processes/vclatido.h"
#include "processes/vcparada.h"
#include <QCoreApplication>
#include <QDateTime>
#include <QTimer>
#include <cmath>

static thread_local VCEvaluacionScript *pActual = nullptr;

VCEvaluacionScript::VCEvaluacionScript(QScriptEngine &motor, bool bFormula)
    : m_motor(motor)
    , m_bFormula(bFormula)
    , m_pExterior(pActual)
{
    pActual = this;
    if (!VCLatido::Hay())
        return;
    // Makes the engine process events during the script, and so the timer below. Otherwise a loop
    // without calls to C++ couldn't be interrupted.
    motor.setProcessEventsInterval(VCLatido::nMilisegundos);
    m_pLatido = std::make_unique<QTimer>();
    QObject::connect(m_pLatido.get(), &QTimer::timeout, [this] {
        if (pActual == this)
            Protege(m_motor, VCLatido::Late);
    });
    m_pLatido->start(VCLatido::nMilisegundos);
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

bool VCEvaluacionScript::EstaCortada()
{
    return pActual && pActual->m_excepcion;
}

void VCEvaluacionScript::Protege(QScriptEngine &motor, std::function<void()> const &llamada)
{
    VCEvaluacionScript *pEvaluacion = pActual;
    while (pEvaluacion && &pEvaluacion->m_motor != &motor)
        pEvaluacion = pEvaluacion->m_pExterior;
    if (pEvaluacion && pEvaluacion->m_excepcion)
        return;
    try {
        llamada();
        VCIntento::Exige();
        if (pEvaluacion && !pEvaluacion->m_bFormula)
            VCParada::MiraEnScript();
        return;
    } catch (QString const &szError) {                    // for example: the field doesn't exist
        if (pEvaluacion && !pEvaluacion->m_bFormula) {
            motor.currentContext()->throwError(szError);
            return;
        }
        if (pEvaluacion)
            pEvaluacion->m_excepcion = std::current_exception();
    } catch (...) {
        if (pEvaluacion)
            pEvaluacion->m_excepcion = std::current_exception();
    }
    // Throwing an error ends the script at once. If the script catches the error, abortEvaluation() ends it a little later.
    const QString szError = QCoreApplication::translate("VCProcesador", "La operación se ha interrumpido");
    motor.currentContext()->throwError(szError);
    if (pEvaluacion)
        motor.abortEvaluation();
    else                                                  // a signal has called the script: no caller reports the error
        AvisaErrorDeScript(szError);
}

VCDecimal DecimalDeScript(double dValor)
{
    constexpr double dEnteroMayor = 9007199254740992.;    // 2^53: doubles represent all integers up to here
    if (std::abs(dValor) <= dEnteroMayor && dValor == std::trunc(dValor))
        return VCDecimal(qint64(dValor));
    VCDecimal nValor;
    nValor = QString::number(dValor, 'g', 15);
    return nValor.Ordenado();
}

// Returns UTC minus the engine's local time on this date, in milliseconds.
static double GetDesfase(QScriptValue const &fecha)
{
    return fecha.property(QStringLiteral("getTimezoneOffset")).call(fecha).toNumber() * 60000;
}

static bool MismaHora(QDateTime const &uno, QDateTime const &otro) { return uno.date() == otro.date() && uno.time() == otro.time(); }

QDateTime TiempoDeScript(QScriptValue const &fecha)
{
    const double dMomento = fecha.toNumber();
    if (!fecha.isDate() || !std::isfinite(dMomento))
        return QDateTime();
    const QDateTime visto = QDateTime::fromMSecsSinceEpoch(qint64(dMomento - GetDesfase(fecha)), Qt::UTC);
    const QDateTime exacto = QDateTime::fromMSecsSinceEpoch(qint64(dMomento));          // right also if the hour is repeated
    if (MismaHora(exacto, visto))
        return exacto;
    const QDateTime tiempo(visto.date(), visto.time());
    return tiempo.isValid() ? tiempo : QDateTime(visto.date(), visto.time().addSecs(3600));          // summer time skips this hour
}

// Doesn't use the engine's setHours(): its result is an hour wrong around a change to or from summer time.
QScriptValue TiempoAScript(QScriptEngine &motor, QDate const &dia, QTime const &hora)
{
    if (!dia.isValid() || !hora.isValid())
        return motor.newDate(qQNaN());
    const double dVisto = double(QDateTime(dia, hora, Qt::UTC).toMSecsSinceEpoch());
    const auto desfase = [&motor](double dMomento) { return GetDesfase(motor.newDate(dMomento)); };
    const double dCerca = dVisto + desfase(dVisto), dMomento = dVisto + desfase(dCerca);
    const bool bExiste = desfase(dMomento) == desfase(dCerca);
    return motor.newDate(bExiste ? dMomento : qMax(dCerca, dMomento));       // an hour that summer time skips: takes the next one
}

QScriptValue TiempoAScript(QScriptEngine &motor, QDateTime const &tiempo)
{
    const QScriptValue exacto = motor.newDate(double(tiempo.toMSecsSinceEpoch()));
    return MismaHora(TiempoDeScript(exacto), tiempo) ? exacto : TiempoAScript(motor, tiempo.date(), tiempo.time());
}

VCDato DatoDeScript(QScriptValue const &valor)
{
    if (valor.isBool())
        return valor.toBool();
    if (valor.isNumber())
        return DecimalDeScript(valor.toNumber());
    if (valor.isDate())
        return TiempoDeScript(valor);
    if (valor.isVariant())                                // for example a time: JavaScript has no type for it
        return valor.toVariant();
    return valor.isString() ? VCDato(valor.toString()) : VCDato();
}

QString ErrorDeScript(QScriptEngine const &motor)
{
    return QCoreApplication::translate("VCProcesador", "Error en script: %1\n%2")
        .arg(motor.uncaughtException().toString(), motor.uncaughtExceptionBacktrace().join(QLatin1Char('\n')));
}

void AvisaErrorDeScript(QString const &szError)
{
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, szError, QStringLiteral("JavaScript"), VCGestorMensajes::Aviso, 0);
}

VCDato DatoDeVariante(QVariant const &valor)
{
    return valor.type() == QVariant::Double ? VCDato(DecimalDeScript(valor.toDouble())) : valor.isValid() ? VCDato(valor) : VCDato(QString());
}
