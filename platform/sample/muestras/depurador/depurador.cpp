// Processes with breakpoints. A client that was started with /debug stops there.
#include "catalogue/processes/proceso.h"
#include "catalogue/reglas.h"
#include "muestras/muestra.h"

// Calls doble with 1, 2 and 3, so suma goes through 2 and 6 and the alert shows 12. The function
// gives the debugger a call to step into.
static char const szScriptDepurado[] = R"(function doble(n) {
    return 2 * n;
}

var suma = 0;
for (var i = 1; i <= 3; i++)
    suma += doble(i);
alert(suma);
)";

static void ConPuntoInterrupcion(VCMapObjeto *pObjeto)
{
    // Adds the flag to the styles that the object already has; setting it alone would clear the
    // others.
    pObjeto->SetEstilos(pObjeto->GetEstilos() | VCMapObjeto::PuntoInterrupcion);
}

// The breakpoint is on the process itself, as a script has no instructions of its own to carry
// one.
static void CreaScriptDepurado(VCMuestrario &m, char const *pszID, char const *pszNombre, char const *pszFichero, char const *pszTexto)
{
    VCMapObjeto *pScript = Proceso(m.pAplicacion, pszID, pszNombre);
    pScript->SetDataPropiedad(FilaProceso::Lenguaje, qint8(1));
    pScript->SetDataPropiedad(FilaProceso::FicheroScript, Fichero(m.pAplicacion, pszFichero, pszTexto));
    ConPuntoInterrupcion(pScript);
    m.Entrada("Depurador (/debug)|Debugger (/debug)", pszID, pszNombre, {pScript});
}

static void CreaDepurados(VCMuestrario &m)
{
    // DEP_PASOS runs this process twice by its identifier, once directly and once through the
    // object contador. The loop goes on while I < 4, so it writes 1, 2 and 3.
    VCMapObjeto *pLlamado = Proceso(m.pAplicacion, "DEP_LLAMADO", "Contar hasta tres|Count to three");
    Escribe(pLlamado, R"(
        For | I | 1 | I < 4 | 1
            MensajeToDebugOutput | I)");

    char const *pszPasos = "Un proceso, paso a paso|A process, step by step";
    VCMapObjeto *pPasos = Proceso(m.pAplicacion, "DEP_PASOS", pszPasos);
    Variable(pPasos, "N", EMITipoVariable::Numerico);
    SetArrayVariable(Variable(pPasos, "SERIE", EMITipoVariable::Numerico), true);
    // N is 1 at the If, so 7 goes into element 1 of SERIE. No line gives N the value 2, so
    // DebugAssert meets a false condition.
    Escribe(pPasos, R"(
        SetVariableLocal | N | 1
        If | N = 1
            ArraySet | SERIE | 1 | 7
        -SetVariableLocal | N | 99
        EjecutarProceso | DEP_LLAMADO | 0
        CrearManejadorObjeto | contador | DEP_LLAMADO
        DispararObjeto | contador | 0
        CestaCrearLocal | CLIENTES | todos
        CargarLista | CLIENTES | ID
            CestaAddLista | todos
        CrearNuevaFichaMemoria | nuevo | CLIENTES
            ModificarCampo | NAME | "Eva"
        DebugAssert | N = 2
        Mensaje | "N = " + N | 0)");
    // The instructions exist only after Escribe, so the first one can't be marked earlier.
    ConPuntoInterrupcion(GetHijo(pPasos, EMITipoMapObjeto::Instruccion, 0));
    m.Entrada("Depurador (/debug)|Debugger (/debug)", "DEP_PASOS", pszPasos, {pPasos});

    CreaScriptDepurado(m, "DEP_SCRIPT", "Un script, paso a paso|A script, step by step", "js/depurado.js", szScriptDepurado);
    // The text names the previous script as MUESTRAS/DEP_SCRIPT; a new identifier there has to be
    // changed here too.
    CreaScriptDepurado(m, "DEP_SCRIPT_LLAMA", "Un script que llama a otro|A script that calls another", "js/depuradollama.js",
                       "theRoot.runProcess(\"MUESTRAS/DEP_SCRIPT\");\nalert(\"De vuelta\");\n");
}

static const VCMuestra muestraDepurador("depurador", CreaDepurados);
