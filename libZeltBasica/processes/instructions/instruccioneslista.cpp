// Instructions for the processor's list. All use the list of the owning processor.
#include "catalogue/dictionary/historico.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "records/vcficha.h"
#include "model/vcmapobjeto.h"
#include "tablainstrucciones.h"
#include "processes/vcprocesadorlista.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include <QScopeGuard>

// --- The list as a whole -----------------------------------------------------------------------------------------------

// Changes the list without emitting signals.
template <typename Cambia>
static void CambiaSinAviso(VCProcesadorLista &lista, Cambia cambia)
{
    // The change is made in the table of the owner, which may be another processor than lista. The
    // VCCambio object lives until the end of the method, so the change and the reset of the reader
    // thread both happen while it is in force.
    VCProcesadorLista *pPropietario = lista.GetPropietario();
    const VCProcesadorLista::VCCambio cambio(pPropietario, VCProcesadorLista::eSinAviso);
    cambia(*pPropietario->m_pTabladir);
    // Comes after the change, so that the reader thread doesn't go on with the table as it was
    // before.
    pPropietario->ResetThreadLectorFichas();
    // The mark is set on the list that ran the instruction, not on its owner.
    lista.m_bTabladirModificado = true;
}

static void EjecutaCortarLista(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    // A negative size becomes a huge unsigned number, which the qMin below reduces to the rest of
    // the list.
    const unsigned int nTamano = unsigned(CalculaEntero(lista, pInstr, 1));
    // Parameter 2 counts from 1, and an empty one means the start of the list. A 0 wraps round to
    // the largest unsigned value, so the test below fails and the list stays as it is.
    const unsigned int nDesde = IsEmptyParamInstruccion(pInstr, 2) ? 0 : unsigned(CalculaEntero(lista, pInstr, 2)) - 1;
    const unsigned int nCuenta = lista.GetTabladir().GetCuenta();
    // With 10 records, size 4 and start 9, nDesde is 8 and the call is Recortar(8, 2), because
    // only 2 records are left from there. The subtraction can't wrap, since nDesde is less than
    // nCuenta here.
    if (nDesde < nCuenta)
        CambiaSinAviso(lista, [=](VCTabladir &tabladir) { tabladir.Recortar(nDesde, qMin(nCuenta - nDesde, nTamano)); });
}

static void EjecutaFiltrarLista(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    // The parameter is handed over as a formula and not calculated here, so that the list can
    // apply it to its records.
    lista.Filtrar(VCFormula(GetParamInstruccion(pInstr, 1)), false, nullptr);
}

static void EjecutaInvertirLista(VCProcesadorLista &lista, VCMapObjeto const *)
{
    lista.InvertirOrden();
}

// Sorts by the parameters that name a field, and ignores all others.
static void EjecutaOrdenarLista(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    QList<QString> campos;
    // The first empty parameter ends the loop: a field given after a gap isn't used.
    for (int n = 1; n <= MaxParametrosInstruccion && !IsEmptyParamInstruccion(pInstr, n); n++) {
        const VCFormula formula(GetParamInstruccion(pInstr, n));
        if (formula.GetClase() == VCFormula::eCampo || formula.GetClase() == VCFormula::eRutaCampo)
            campos.append(formula.GetTextoCompacto().mid(1));
    }
    lista.Ordenar(campos, false, nullptr);
}

static void EjecutaQuitarFichaDeLista(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    // Positions count from 1. A negative number becomes a huge one and fails the range test, as 0
    // does by its own test. In a list of 5, position 3 calls RemoveDirAt(2, 1), and position 6
    // does nothing.
    const unsigned int nLugar = unsigned(CalculaEntero(lista, pInstr, 1));
    if (nLugar && nLugar <= lista.GetTabladir().GetCuenta())
        lista.RemoveDirAt(nLugar - 1, 1);
}

static void EjecutaMultipartirLista(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    QList<VCTabladir *> grupos;
    // Deletes the groups that the loop hasn't taken yet, whether it ends by the return or by an
    // exception.
    const auto libera = qScopeGuard([&] { qDeleteAll(grupos); });
    QList<VCDato> valores;
    // Splits the list by the field of parameter 1 and fills both lists. The values in valores
    // aren't used afterwards: here only the groups matter.
    lista.MultiPartir(GetIdInstruccion(pInstr, 1), grupos, valores);
    // One processor serves for all the groups and receives a new table in each round.
    const std::unique_ptr<VCProcesadorLista> pGrupo(lista.CrearSubProcesadorListaMismaTabla());
    while (!grupos.isEmpty()) {
        // takeFirst removes the group from the list before pGrupo receives it. From then on the
        // guard can't delete it, which would otherwise free a table that pGrupo holds.
        pGrupo->SetTabladir(grupos.takeFirst());
        pGrupo->EjecutarSubProceso(pInstr);
        if (lista.GetProcesadorPrincipal()->m_bFinalizar)
            return;
    }
}

static void EjecutaCalcularFormulaSobreLista(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    const VCFormula formula(GetParamInstruccion(pInstr, 1));
    const int nCalculo = GetEleccionInstruccion(pInstr, 2);
    VCDato resultado;
    // Checks the range before the cast, so that a choice outside eSuma to eMinimo never reaches
    // the calculation as an enumerator.
    if (nCalculo >= VCProcesadorLista::eSuma && nCalculo <= VCProcesadorLista::eMinimo) {
        const auto eCalculo = VCProcesadorLista::EModoCalculo(nCalculo);
        // Only the two synchronous modes calculate, since the result is needed at once for
        // parameter 4. Other modes leave it empty.
        switch (EMIModoEjecucionInstruccion(GetEleccionInstruccion(pInstr, 3))) {
        case EMIModoEjecucionInstruccion::LocalSincrono: lista.CalcularFormulaLista(formula, eCalculo, resultado); break;
        case EMIModoEjecucionInstruccion::ServidorSincrono: lista.CalcularFormulaListaPlano3(formula, eCalculo, resultado); break;
        default: break;
        }
    }
    // Stored also when nothing was calculated, so that the variable doesn't keep the result of an
    // earlier instruction.
    GuardaRetorno(lista, pInstr, 4, resultado);
}

// --- Record by record --------------------------------------------------------------------------------------------------

// Writes the record. False: not tried, because the nested instructions have ended the run,
// or the transaction and with it the lock.
static bool EscribeFicha(VCProcesadorLista &lista, VCProcesador const &ficha, VCFicha::Escritura escribe, unsigned int nTransaccion)
{
    VCProcesador const *pPrincipal = lista.GetProcesadorPrincipal();
    // The lock belongs to the transaction in which the record was read. Comparing the numbers also
    // detects the case where the nested instructions ended that transaction and opened another:
    // with 7 at the start and 8 now, nothing is written.
    if (pPrincipal->m_bFinalizar || pPrincipal->m_nTransaccion != nTransaccion)
        return false;
    VCProcesador::Escribe(*ficha.GetFicha(), escribe, nTransaccion);
    // True means only that the write was tried, so a caller can't take it as proof that the record
    // was changed.
    return true;
}

// Sets the system variables for the size of the list and the place in it, for formulas of the nested instructions.
static void DiLugar(VCProcesador const &ficha, VCProcesadorLista const &lista, unsigned int n)
{
    // The size is read again for each record, because the nested instructions may have changed the
    // list.
    ficha.m_pCalculador->SetVariableSistema(VCCalculador::eListSize, lista.GetTabladir().GetCuenta());
    // Formulas see positions from 1: the record at index 0 has position 1, and the last one has a
    // position equal to the size.
    ficha.m_pCalculador->SetVariableSistema(VCCalculador::eListPos, n + 1);
}

// Stops if the nested instructions have ended the transaction: otherwise only the rest of the list would be written.
template <bool (VCFicha::*escribe)(unsigned int)>
static void EjecutaRecorrerEscribiendo(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    // One record processor is used for the whole loop, and each read replaces the record in it.
    // The nested instructions must therefore not count on the record of an earlier round.
    const VCProcesadorDestroyer pFicha(lista.CrearSubProcesadorFichaMismaTabla());
    // Taken once, before the first read. All locks and writes of the loop use this number, and
    // EscribeFicha compares it with the current one after each nested run.
    const unsigned int nTransaccion = lista.ControlTransaccion();
    unsigned int nLeidas = 0;
    // The count is asked for in each round, so the loop also ends correctly if the nested
    // instructions shorten the list.
    for (unsigned int i = 0; i < lista.GetTabladir().GetCuenta(); i++) {
        // OptimizaLecturas returns the position up to which the reads are prepared, and is called
        // again only when the loop gets there. If it returns 50 for position 0, the next call is
        // at 50.
        if (i >= nLeidas)
            nLeidas = lista.OptimizaLecturas(i);
        // A record that can't be locked and read is skipped, and the loop goes on with the next
        // one.
        if (!lista.LockLeerEn(i, *pFicha->GetFicha(), nTransaccion))
            continue;
        DiLugar(*pFicha, lista, i);
        // Runs between the locked read and the write, so that the changes made by the nested
        // instructions are what gets written.
        pFicha->EjecutarSubProceso(pInstr);
        if (!EscribeFicha(lista, *pFicha, escribe, nTransaccion))
            return;
    }
}

static void EjecutaRecorrerListaSoloLectura(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    // There is no transaction or lock in this loop, so the end of the run is the only thing to
    // check after the nested instructions. A transaction that they end doesn't stop it.
    VCProcesador const *pPrincipal = lista.GetProcesadorPrincipal();
    const VCProcesadorDestroyer pFicha(lista.CrearSubProcesadorFichaMismaTabla());
    unsigned int nLeidas = 0;
    for (unsigned int i = 0; i < lista.GetTabladir().GetCuenta(); i++) {
        // Works as in the writing loop, but also passes the record that will receive the reads.
        if (i >= nLeidas)
            nLeidas = lista.OptimizaLecturas(i, pFicha->GetFicha());
        // Sigue judges the result of the read. On false the record is skipped and the nested
        // instructions don't see it.
        if (!VCProcesador::Sigue(pFicha->GetFicha()->Lee(lista.GetTabladir().GetDir(i))))
            continue;
        DiLugar(*pFicha, lista, i);
        pFicha->EjecutarSubProceso(pInstr);
        if (pPrincipal->m_bFinalizar)
            return;
    }
}

// --- The selected record -----------------------------------------------------------------------------------------------

static void EjecutaSeleccionarFichaPorPosicion(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    // Converts from a position counted from 1 to an index. In a list of 5, position 3 gives 2; 0
    // wraps round to the largest unsigned value and 6 gives 5, and both fail the test below and
    // clear the selection with -1.
    const unsigned int n = unsigned(CalculaEntero(lista, pInstr, 1)) - 1;
    // The selection is kept in the owner, so that processors sharing its list also share the
    // selected record. It is an index, not a record number: if the list is reordered, it points to
    // another record.
    lista.GetPropietario()->m_nDirActual = n < lista.GetTabladir().GetCuenta() ? int(n) : -1;
}

static unsigned int GetDirSeleccionada(VCProcesadorLista const &lista)                 // 0 for none
{
    // The value -1 becomes the largest unsigned number, so one comparison covers both no selection
    // and an index left beyond the end after the list got shorter.
    const unsigned int n = unsigned(lista.GetPropietario()->m_nDirActual);
    return n < lista.GetTabladir().GetCuenta() ? lista.GetTabladir().GetDir(n) : 0;
}

static void EjecutaLeerFichaSeleccionada(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    const unsigned int nDir = GetDirSeleccionada(lista);
    // Without a selected record no processor is created, and the null pointer stops the next step.
    const VCProcesadorDestroyer pFicha(nDir ? lista.CrearSubProcesadorFichaMismaTabla() : nullptr);
    if (pFicha && VCProcesador::Sigue(pFicha->GetFicha()->Lee(nDir)))
        pFicha->EjecutarSubProceso(pInstr);
}

// The arguments choose the write method and the way to read: bAsegura locks the record as it is
// read, within the transaction, while the other way is a plain read by record number.
template <bool (VCFicha::*escribe)(unsigned int), bool bAsegura>
static void EjecutaEscribirSeleccionada(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    const unsigned int nDir = GetDirSeleccionada(lista);
    if (!nDir)
        return;
    // Comes after the test for a selection, so that an instruction with nothing to write doesn't
    // ask for a transaction.
    const unsigned int nTransaccion = lista.ControlTransaccion();
    const VCProcesadorDestroyer pFicha(lista.CrearSubProcesadorFichaMismaTabla());
    // LockLeerEn needs the index in the list, while Lee needs the record number in nDir.
    const unsigned int n = unsigned(lista.GetPropietario()->m_nDirActual);
    if (!(bAsegura ? lista.LockLeerEn(n, *pFicha->GetFicha(), nTransaccion) : VCProcesador::Sigue(pFicha->GetFicha()->Lee(nDir))))
        return;
    pFicha->EjecutarSubProceso(pInstr);
    // The result isn't needed: there is no further record to stop for.
    EscribeFicha(lista, *pFicha, escribe, nTransaccion);
}

// --- Related records ---------------------------------------------------------------------------------------------------

static void EjecutaCargarMaestros(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    // The nested instructions run on the list of masters that is loaded through the field of
    // parameter 1, not on this list.
    lista.EjecutarSubProcesoEn(lista.CargarMaestros(GetIdInstruccion(pInstr, 1), false), pInstr);
}

static void EjecutaCargarHistorico(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    // The identifier in parameter 1 is first resolved against the table of this list, and the
    // nested instructions then run on the loaded records.
    lista.EjecutarSubProcesoEn(lista.CargarHistoricoTodos(GetIDActualHistorico(lista.GetMapTabla(), GetIdInstruccion(pInstr, 1), pInstr), true, false), pInstr);
}

// --- Baskets: changing them by the list, and the list by them ------------------------------------------------------------

template <void (VCProcesador::*cambia)(QString const &, VCTabladir &)>
static void EjecutaCambiarCesta(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    VCTabladir copia(lista.GetTabladir());                // cambia may sort it
    (lista.*cambia)(GetParamInstruccion(pInstr, 1), copia);
}

// The reverse direction: the basket stays as it is and the owner's table is changed in place. The
// basket methods don't know about the list's signals or reader thread, so the call has to go
// through CambiaSinAviso.
template <void (VCProcesador::*cambia)(QString const &, VCTabladir &)>
static void EjecutaCambiarListaConCesta(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    CambiaSinAviso(lista, [&](VCTabladir &tabladir) { (lista.*cambia)(GetParamInstruccion(pInstr, 1), tabladir); });
}

// --- Output and objects in memory: only of the same table --------------------------------------------------------------

static VCProcesadorLista *ListaMismaTabla(VCProcesadorLista const &lista, VCProcesador *pOtro)
{
    // qobject_cast gives null both for a null pointer and for a processor that isn't a list, so
    // callers can pass what they found without a test.
    VCProcesadorLista *pLista = qobject_cast<VCProcesadorLista *>(pOtro);
    // Record numbers have a meaning only within their table. Mixing two tables would make the
    // numbers point to unrelated records, so a different table or a list without one gives null.
    return pLista && lista.GetMapTabla() && pLista->EsTuTablaOrigen(lista.GetMapTabla()->GetFullID()) ? pLista : nullptr;
}

static void EjecutaAddListaSalida(VCProcesadorLista &lista, VCMapObjeto const *)
{
    // The output belongs to the main processor, so nested instructions at any depth add to the
    // same one. The pointer is only borrowed here.
    VCProcesadorLista *pSalida = ListaMismaTabla(lista, lista.GetProcesadorPrincipal()->m_pProcesadorSalida.get());
    if (!pSalida)
        return;
    if (pSalida->GetTabladir().GetCuenta()) {
        // Anadir gets a copy, so that nothing it does to its argument can reach this list.
        VCTabladir copia(lista.GetTabladir());
        pSalida->Anadir(copia, false);
    } else {
        // An empty output takes a complete copy of this table, made on the heap because
        // SetTabladir keeps it.
        pSalida->SetTabladir(new VCTabladir(lista.GetTabladir()));
    }
}

static void EjecutaAddListaObjeto(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    // The shared pointer keeps the object alive until the records are added. An unknown name ends
    // in a null list below.
    const std::shared_ptr<VCProcesador> pObjeto = lista.CompartirObjetoMemoria(GetParamInstruccion(pInstr, 1));
    if (VCProcesadorLista *pLista = ListaMismaTabla(lista, pObjeto.get())) {
        // The copy also keeps the source fixed if the named object is this same list.
        VCTabladir copia(lista.GetTabladir());
        pLista->Anadir(copia, false);
    }
}

static void EjecutaAddFichaToLista(VCProcesadorLista &lista, VCMapObjeto const *pInstr)
{
    const std::shared_ptr<VCFicha> pFicha = lista.CompartirFichaMemoria(GetParamInstruccion(pInstr, 1));
    // This plain pointer is valid only while pFicha holds the record.
    VCRegistro const *pRegistro = pFicha ? pFicha->m_pRegistro : nullptr;
    // Number 0 means that the record has no place in the table yet, so there is nothing to add to
    // the list. The table must match too, as for whole lists.
    if (pRegistro && pRegistro->m_nDir && lista.EsTuTablaOrigen(pRegistro->GetMapTabla()->GetFullID()))
        lista.AddDir(pRegistro->m_nDir);
}

// Links each command to its handler. Where commands differ only in the write or basket method, the
// rows name the same template with another argument. A wrong argument still compiles, so check it
// against the command: the two deletions of the selected record use false for bAsegura, and the
// modification uses true.
static constexpr VCFilaInstruccion<VCProcesadorLista> aInstruccionesLista[] = {
    {EMIComandoInstruccion::CestaAddLista, EjecutaCambiarCesta<&VCProcesador::AddTabladirCesta>},
    {EMIComandoInstruccion::CestaQuitarLista, EjecutaCambiarCesta<&VCProcesador::QuitarTabladirDeCesta>},
    {EMIComandoInstruccion::CestaCruzarLista, EjecutaCambiarCesta<&VCProcesador::CruzarTabladirConCesta>},
    {EMIComandoInstruccion::CortarLista, EjecutaCortarLista},
    {EMIComandoInstruccion::FiltrarLista, EjecutaFiltrarLista},
    {EMIComandoInstruccion::InvertirLista, EjecutaInvertirLista},
    {EMIComandoInstruccion::MultipartirLista, EjecutaMultipartirLista},
    {EMIComandoInstruccion::OrdenarLista, EjecutaOrdenarLista},
    {EMIComandoInstruccion::QuitarFichaDeLista, EjecutaQuitarFichaDeLista},
    {EMIComandoInstruccion::RecorrerListaEliminandoFichas, EjecutaRecorrerEscribiendo<&VCFicha::Eliminar>},
    {EMIComandoInstruccion::RecorrerListaEliminandoFichasSinDesactualizar, EjecutaRecorrerEscribiendo<&VCFicha::EliminarSinDesactualizar>},
    {EMIComandoInstruccion::RecorrerListaLecturaEscritura, EjecutaRecorrerEscribiendo<&VCFicha::Modificar>},
    {EMIComandoInstruccion::RecorrerListaSoloLectura, EjecutaRecorrerListaSoloLectura},
    {EMIComandoInstruccion::EliminarFichaSeleccionada, EjecutaEscribirSeleccionada<&VCFicha::Eliminar, false>},
    {EMIComandoInstruccion::EliminarFichaSeleccionadaSinDesactualizar, EjecutaEscribirSeleccionada<&VCFicha::EliminarSinDesactualizar, false>},
    {EMIComandoInstruccion::LeerFichaSeleccionada, EjecutaLeerFichaSeleccionada},
    {EMIComandoInstruccion::ModificarFichaSeleccionada, EjecutaEscribirSeleccionada<&VCFicha::Modificar, true>},
    {EMIComandoInstruccion::SeleccionarFichaPorPosicion, EjecutaSeleccionarFichaPorPosicion},
    {EMIComandoInstruccion::CargarMaestros, EjecutaCargarMaestros},
    {EMIComandoInstruccion::CargarHistorico, EjecutaCargarHistorico},
    {EMIComandoInstruccion::AddListaSalida, EjecutaAddListaSalida},
    {EMIComandoInstruccion::AddListaObjeto, EjecutaAddListaObjeto},
    {EMIComandoInstruccion::AddFichaToLista, EjecutaAddFichaToLista},
    {EMIComandoInstruccion::CestaAddListaCurso, EjecutaCambiarListaConCesta<&VCProcesador::AddCestaAlTabladir>},
    {EMIComandoInstruccion::CestaQuitarListaCurso, EjecutaCambiarListaConCesta<&VCProcesador::QuitarCestaDeTabladir>},
    {EMIComandoInstruccion::CestaCruzarListaCurso, EjecutaCambiarListaConCesta<&VCProcesador::CruzarCestaConTabladir>},
    {EMIComandoInstruccion::CalcularFormulaSobreLista, EjecutaCalcularFormulaSobreLista},
};
// The type parameter is VCProcesadorLista, so these handlers receive a list processor and need no
// cast.
extern const VCFamiliaInstrucciones<VCProcesadorLista> InstruccionesLista(aInstruccionesLista);
