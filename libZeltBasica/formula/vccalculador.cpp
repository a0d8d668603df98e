/*
 * Calculates formulas and turns their errors into an empty value plus a report. CalcularValor()
 * first tries the path for numbers, then counts the nesting depth and runs either the script
 * engine or the compiled steps. Errors arrive as thrown strings or through a pointer, end up in
 * m_szUltimoError and go to Avisa(), unless the caller has silenced them. The nesting depth
 * belongs to the thread, but the times of reported errors are shared by all threads and guarded by
 * a mutex.
 */
#include "vccalculador.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "funcionesformula.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "script/evaluacionscript.h"
#include "script/marcoscript.h"
#include "script/puentescript.h"
#include "script/records/vckorlanobjectforscript.h"
#include "script/vcmotorformula.h"
#include "vcanalisisformula.h"
#include "vcformula.h"
#include "vclectorregistro.h"
#include "idiomaformula.h"
#include <QCoreApplication>
#include <QElapsedTimer>
#include <QHash>
#include <QMutex>
#include <QTime>
#include <mutex>

namespace {

constexpr int EvaluacionesMaximas = 100;                 // nested evaluations on a thread
constexpr int MilisegundosSinRepetir = 10000;

// Detects endless recursion: fields, functions and dynamic formulas can depend on themselves. Beyond the
// maximum depth every evaluation on the thread returns an empty value at once, until the outermost one has
// returned and reported the error. It isn't enough to end the innermost one: two fields that each use the
// other one twice would need 2^100 evaluations.
class Evaluacion
{
public:
    Evaluacion()
    {
        if (++s_nNivel > EvaluacionesMaximas)
            s_bRecursiva = true;
    }
    ~Evaluacion()
    {
        // The flag is cleared only at level 0. If it were cleared earlier, the operands that are
        // still to be evaluated would start the recursion again.
        if (--s_nNivel == 0)
            s_bRecursiva = false;
    }
    bool EsRecursiva() const { return s_bRecursiva; }
    bool EsPrimera() const { return s_nNivel == 1; }

private:
    static thread_local int s_nNivel;
    static thread_local bool s_bRecursiva;
};
thread_local int Evaluacion::s_nNivel = 0;
thread_local bool Evaluacion::s_bRecursiva = false;

// False: the same error was reported less than 10 seconds ago.
bool TocaAvisar(QString const &szError)
{
    static QMutex mutex;                                 // guards tiempos and reloj
    static QHash<QString, qint64> tiempos;
    static QElapsedTimer reloj;
    const QMutexLocker cierre(&mutex);
    if (!reloj.isValid())
        reloj.start();
    const qint64 nAhora = reloj.elapsed();
    const auto it = tiempos.constFind(szError);
    // The time counts from the last report, not from the last attempt. After a report at 3000 ms,
    // the same error is held back at 12000 and passes at 13000.
    if (it != tiempos.constEnd() && nAhora - it.value() < MilisegundosSinRepetir)
        return false;
    // Limits the memory when the texts keep changing. After clearing, a recent error can be
    // reported again before its 10 seconds are over.
    if (tiempos.size() > 1000)
        tiempos.clear();
    tiempos.insert(szError, nAhora);
    return true;
}

}

VCCalculador::VCCalculador(VCMapObjeto const *pOrigen)
    : VCCalculador(pOrigen, pOrigen && pOrigen->GetTipo() == EMITipoMapObjeto::Tabla ? pOrigen : nullptr)
{
}

VCCalculador::VCCalculador(VCMapObjeto const *pOrigen, VCMapObjeto const *pTabla)
    : m_pMOOrigen(pOrigen)
    , m_pMapTabla(pTabla)
{
    Init();
}

// The record's table serves as origin too. The initializer of m_pMapTabla reads m_pMOOrigen, so
// m_pMOOrigen must stay declared first. The record isn't owned and must outlive its use here.
VCCalculador::VCCalculador(VCLectorRegistro const *pRegistro)
    : m_pMOOrigen(pRegistro ? pRegistro->GetMapTabla() : nullptr)
    , m_pMapTabla(m_pMOOrigen)
    , m_pRegistro(pRegistro)
{
    Init();
}

VCCalculador::~VCCalculador()
{
    SetRunVariables(nullptr, false);
    qDeleteAll(m_aVariablesSistema);
}

void VCCalculador::Init()
{
    static std::once_flag hecho;
    // Threads that arrive during the first call wait until it has finished. The seed is the second
    // of the day, 0 to 86399, so processes that get here in the same second start with the same
    // seed.
    std::call_once(hecho, [] {
        InitDecimalContext();
        FuncionFormula(0);
        SiembraAzarFormula(quint32(QTime::currentTime().msecsSinceStartOfDay() / 1000));
    });
}

VCDato VCCalculador::Calcular(VCFormula const &formula)
{
    return CalcularValor(formula).GetDato();
}

bool VCCalculador::SeCumple(VCFormula const &formula)
{
    VCAnalisisFormula const &analisis = formula.GetAnalisis();
    VCDecimal nNumero;
    return analisis.m_bSoloNumeros && EvaluaNumeros(analisis, nNumero) ? !nNumero.IsZero() : CalcularValor(formula).EsCierto();
}

// Adds the object and the formula to the error, because users of an application can't see them elsewhere.
static QString ConLugar(QString const &szError, VCFormula const &formula, VCMapObjeto const *pOrigen)
{
    constexpr int nVisibles = 200;
    QString szFormula;
    VCFormula::CambiaIdCajaPorNombreCaja(formula.GetFormula(), szFormula);
    const QString szOrigen = pOrigen ? GetEstibador()->ObtenerIDLegible(pOrigen->GetFullID()) + QLatin1String(": ") : QString();
    return szError + QLatin1String("\n\n") + szOrigen + (szFormula.size() > nVisibles ? szFormula.left(nVisibles) + QStringLiteral("…") : szFormula);
}

VCValorFormula VCCalculador::CalcularValor(VCFormula const &formula)
{
    if (!m_szUltimoError.isEmpty())
        m_szUltimoError.clear();
    VCAnalisisFormula const &analisis = formula.GetAnalisis();
    VCDecimal nNumero;
    if (analisis.m_bSoloNumeros && EvaluaNumeros(analisis, nNumero))         // can't be recursive
        return nNumero;

    // Its destructor lowers the level on each way out, also when an exception that isn't a QString
    // passes through.
    const Evaluacion evaluacion;
    if (evaluacion.EsRecursiva())
        return VCValorFormula();
    QString szError;
    try {
        VCValorFormula valor = analisis.m_nClase == VCFormula::eScript ? VCValorFormula(CalcularJavaScript(formula, &szError)) : Evalua(analisis);
        // If the flag was set further in, some evaluation was cut short with an empty value, so
        // even a result without an error can't be used.
        if (szError.isEmpty() && !evaluacion.EsRecursiva())
            return valor;
    } catch (QString const &sz) {
        szError = sz;
    }
    // Recursion takes precedence over other errors, which may only follow from the empty values.
    // Nested levels stay silent, and the outermost one reports once.
    if (evaluacion.EsRecursiva()) {
        if (!evaluacion.EsPrimera())
            return VCValorFormula();
        szError = Traduce(QT_TRANSLATE_NOOP("VCCalculador", "Error. Fórmula recursiva"));
    }
    m_szUltimoError = szError;
    if (!m_bCallaErrores)
        Avisa(m_bSoloVerificar ? szError : ConLugar(szError, formula, m_pMOOrigen));
    return VCValorFormula();
}

VCDato VCCalculador::CalcularJavaScript(VCFormula const &formula, QString *pError)
{
    const QByteArray baScript = formula.GetFormulaJavaScript().toUtf8();
    VCMapCaja const *pCaja = m_pMOOrigen ? m_pMOOrigen->GetCaja() : nullptr;
    const QByteArray baResuelto = m_bSoloVerificar || GetEstibador()->m_bModoEdicion ? GetEstibador()->ResolverIncludesFileScript_ModoEdicion(baScript, pCaja)
                                                                                     : GetEstibador()->ResolverIncludesFileScript(baScript);
    // Declared before the engine object and so destroyed after it: the script reaches this object
    // as theRegister.
    VCKorlanObjectForScript registro(this, nullptr);
    const VCMotorFormula motorFormula(GetAppForJavaScript());
    QScriptEngine &motor = *motorFormula;
    PonGlobalScript(motor, "theRegister", &registro);
    const VCEvaluacionScript evaluacion(motor, true);
    // If resolving the includes gives no text, the script itself runs. The last two arguments name
    // the script and number its first line for the engine's error messages.
    const QScriptValue resultado = motor.evaluate(QString::fromUtf8(baResuelto.isEmpty() ? baScript : baResuelto), Traduce(QT_TRANSLATE_NOOP("VCCalculador", "Fórmula")), 1);
    evaluacion.Relanza();
    if (pError)
        pError->clear();
    if (!motor.hasUncaughtException())
        return DatoDeScript(resultado);
    if (pError)
        *pError = ErrorDeScript(motor);
    else
        SendMensajeErrorFormula(ErrorDeScript(motor));
    return VCDato();
}

// A check in the editor reports its error at once. All other errors are reported later, from the event loop,
// because formulas are also evaluated during painting. They aren't repeated at once either, because a wrong
// formula in a column fails for every record.
void VCCalculador::Avisa(QString const &szError) const
{
    // Without an application object there is nothing to queue the message on, so it is sent
    // directly.
    if (m_bSoloVerificar || !QCoreApplication::instance())
        SendMensajeErrorFormula(szError);
    else if (TocaAvisar(szError))
        QMetaObject::invokeMethod(QCoreApplication::instance(), [szError] { SendMensajeErrorFormula(szError); }, Qt::QueuedConnection);
}

void VCCalculador::SendMensajeErrorFormula(QString const &szTexto)
{
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaError | VCGestorMensajes::SalidaErrorLog, szTexto,
                              Traduce(QT_TRANSLATE_NOOP("VCCalculador", "Fórmula")), VCGestorMensajes::Aviso, 0);
}

QString VCCalculador::GetErrorCampoInexistente(QString const &szCampo)
{
    return Traduce(QT_TRANSLATE_NOOP("VCCalculador", "Error: Campo inexistente %1")).arg(szCampo);
}

void VCCalculador::throwErrorCampoInexistente(QString const &szCampo)
{
    // CalcularValor() catches errors by the type QString, so an error of another type would pass
    // through it unreported.
    throw GetErrorCampoInexistente(szCampo);
}

void VCCalculador::throwErrorVariableInexistente(QString const &szVariable)
{
    throw Traduce(QT_TRANSLATE_NOOP("VCCalculador", "Error: Variable inexistente %1")).arg(szVariable);
}

// Without an override no function of the map is run: the arguments stay unchanged and the result
// is empty.
VCDato VCCalculador::RunMapFuncion(VCMapObjeto const *, QList<VCDato> &)
{
    return VCDato();
}

VCKorlanApplicationObjectForScript *VCCalculador::GetAppForJavaScript()
{
    return GetAppGlobalForJavaScript();
}

QString VCCalculador::GetIPServidor() const
{
    return QString();
}

QString VCCalculador::GetIPCliente() const
{
    return QString();
}
