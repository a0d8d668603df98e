/*
 * Finds and runs the function that belongs to an instruction of the client. The rows of all
 * families are merged once into a hash by command number, which also records whether the function
 * needs the GUI thread. ProcesadorClient_EjecutarInstruccion returns false only if the hash has no
 * function for the command; an instruction that is skipped in a background thread counts as
 * handled.
 */
#include "tablaclient.h"
#include "processes/data/procesadordatos.h"
#include "processes/instructions/tablainstrucciones.h"
#include "processes/vcprocesador.h"
#include <QCoreApplication>
#include <QThread>

extern const VCFamiliaInstrucciones<VCProcesador>
    InstruccionesObjetosClient,
    InstruccionesInformes,
    InstruccionesControles,
    InstruccionesVistasDeDatos,
    InstruccionesRejilla,
    InstruccionesFormularios,
    InstruccionesAcciones;

namespace {
struct Ejecutor
{
    // Null is what a lookup of an unknown command yields, because QHash::value() then returns a
    // default Ejecutor.
    void (*pEjecuta)(VCProcesador &, VCMapObjeto const *) = nullptr;
    bool bInterfaz = false;                               // works on widgets, so it needs the GUI thread
};
}

// Returns true for instructions that the run handles itself. They have no function.
static bool EsDeFlujo(EMIComandoInstruccion eComando)
{
    using C = EMIComandoInstruccion;
    return eComando == C::Libre || eComando == C::Rem || eComando == C::If || eComando == C::Else || eComando == C::ElseIf;
}

static QHash<int, Ejecutor> CreaTabla()
{
    // A later insert replaces an earlier one, so a command must appear in only one family. Only
    // the first two families may run outside the GUI thread.
    QHash<int, Ejecutor> tabla;
    for (auto const *pFamilia : {&InstruccionesObjetosClient, &InstruccionesInformes, &InstruccionesControles, &InstruccionesVistasDeDatos, &InstruccionesRejilla, &InstruccionesFormularios, &InstruccionesAcciones})
        for (auto const &fila : *pFamilia)
            tabla.insert(int(fila.eComando), {fila.pEjecuta, pFamilia != &InstruccionesObjetosClient && pFamilia != &InstruccionesInformes});
    // Checks in debug builds that no command is forgotten: each must have a function here or
    // elsewhere, be handled by the run, or belong to the pending group.
    for (int n = 0; n < NumeroComandosInstruccion; n++) {
        [[maybe_unused]] const auto eComando = EMIComandoInstruccion(n);
        Q_ASSERT_X(tabla.contains(n) || TieneFuncionInstruccion(eComando) || ProcesadorDatos_TieneFuncion(eComando) || EsDeFlujo(eComando)
                       || GetGrupoInstrucciones(eComando) == EINGruposInstrucciones::Pendientes,
                   "an instruction that the environment offers has no function", qPrintable(GetDescripcionComandoInstruccion(eComando)));
    }
    return tabla;
}

bool ProcesadorClient_EjecutarInstruccion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // Built at the first call and not at program start, when the families of other files might not
    // be constructed yet. The initialisation of a local static is thread-safe, and afterwards the
    // hash is only read, so background processes can share it.
    static const QHash<int, Ejecutor> tabla = CreaTabla();
    const EMIComandoInstruccion eComando = GetComandoInstruccion(pInstr);
    const Ejecutor ejecutor = tabla.value(int(eComando));
    if (!ejecutor.pEjecuta)
        return false;
    if (!ejecutor.bInterfaz || QThread::currentThread() == qApp->thread()) {
        ejecutor.pEjecuta(proceso, pInstr);
        return true;
    }
    // Processes can also run in the background. Instructions for the user interface then do nothing and return false.
    for (int n = 1; n <= GetNumeroParametrosComandoInstruccion(eComando); n++)
        if (GetParametroInstruinfo(eComando, n) == ParametroInstruccion::vOk)
            GuardaRetorno(proceso, pInstr, n, false);
    return true;
}
