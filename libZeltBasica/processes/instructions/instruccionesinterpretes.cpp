// Instructions for named JavaScript interpreters, which contain none of the system's objects.
#include "boxes/files/vcbankfile.h"
#include "processes/vcprocesador.h"
#include "script/evaluacionscript.h"
#include "tablainstrucciones.h"

// Creates JavaScript interpreters under a name, gives them global values and runs scripts in them.
// The processor owns the engines: one handler creates an engine by name, and the others look it up
// by the name in parameter 1, so creation must come first. An engine keeps its global object
// between instructions, so a value set by one is there for a later script. Evaluation is one
// template with two script sources, and it reports success and error text through return
// parameters.
static void EjecutaJSCrearInterprete(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    proceso.CrearNuevoScriptEngine(GetParamInstruccion(pInstr, 1));
}

static void EjecutaJSSetProperty(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // With an unknown name, the method ends before it calculates the other parameters.
    QScriptEngine *pMotor = proceso.GetScriptEngine(GetParamInstruccion(pInstr, 1));
    if (!pMotor)
        return;
    const QString szNombre = CalculaTexto(proceso, pInstr, 2);
    const VCDato dato = proceso.CalculaParametroInstruccion(pInstr, 3);
    // Numbers become doubles, so integers above 2^53 can lose their last digits. A null QDate
    // stands for the empty time.
    const QScriptValue valor = dato.GetTipo() == VCDato::eNumero ? QScriptValue(dato.GetValor().toDouble())
        : dato.GetTipo() == VCDato::eTexto                       ? QScriptValue(dato.GetTexto())
        // An empty time isn't midnight.
        : dato.IsEmpty()                                         ? TiempoAScript(*pMotor, QDate())
                                                                 : TiempoAScript(*pMotor, dato.GetTiempo());
    pMotor->globalObject().setProperty(szNombre, valor);
}

static QString ScriptDeFormula(VCProcesador &proceso, VCMapObjeto const *pInstr) { return CalculaTexto(proceso, pInstr, 2); }

static QString ScriptDeFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCBankFile const *pFichero = GetFicheroDeBanco(proceso, pInstr, 2);
    // A missing file gives an empty script, which is then evaluated like any other.
    return pFichero ? QString::fromUtf8(pFichero->m_baContenido) : QString();
}

// The template argument supplies the script text, and it is called only if the interpreter exists.
template <QString (*pScript)(VCProcesador &, VCMapObjeto const *)>
static void EjecutaJSEvaluar(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QScriptEngine *pMotor = proceso.GetScriptEngine(GetParamInstruccion(pInstr, 1));
    QString szError;
    if (pMotor) {
        const QString szScript = pScript(proceso, pInstr);
        const VCEvaluacionScript evaluacion(*pMotor);
        const QScriptValue valor = pMotor->evaluate(szScript);
        evaluacion.Relanza();
        if (pMotor->hasUncaughtException())
            szError = ErrorDeScript(*pMotor);
        // Objects, undefined and null aren't stored: the variable of parameter 3 then keeps its
        // old value.
        if (valor.isBool() || valor.isNumber() || valor.isDate() || valor.isString())
            GuardaRetorno(proceso, pInstr, 3, DatoDeScript(valor));
    }
    // False with an empty text in parameter 5 means that the interpreter doesn't exist; false with
    // a text means that the script failed.
    GuardaRetorno(proceso, pInstr, 4, pMotor && szError.isEmpty());
    GuardaRetorno(proceso, pInstr, 5, szError);
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesInterpretes[] = {
    {EMIComandoInstruccion::JSCrearInterprete, EjecutaJSCrearInterprete},
    {EMIComandoInstruccion::JSSetProperty, EjecutaJSSetProperty},
    {EMIComandoInstruccion::JSEvaluarInterprete, EjecutaJSEvaluar<ScriptDeFormula>},
    {EMIComandoInstruccion::JSEvaluarInterprete_FileScript, EjecutaJSEvaluar<ScriptDeFichero>},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesInterpretes(aInstruccionesInterpretes);
