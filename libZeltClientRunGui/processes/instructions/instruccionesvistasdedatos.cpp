// Instructions that work on data views: their records, selections, forms and variables.
#include "catalogue/processes/instruccion.h"
#include "controls/alternator/vcpvcontrolalternadorlista.h"
#include "controls/vcpvcontrollista.h"
#include "controls/widgetsproceso.h"
#include "model/values/vcdato.h"
#include "records/vcficha.h"
#include "processes/instructions/tablainstrucciones.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcregistro.h"
#include "processes/vcrunvariables.h"
#include "records/vctabladir.h"

// Lets a process act on the data views of the user interface: run nested instructions on their
// records, open their record forms, change their selections and use their local variables. The
// handlers look the view up from the instruction's first reference and do nothing to it if it is
// missing or of another kind. Nested instructions run on a copy of the view's processor, and
// ProcesaLista and Procesa then bring the result back to the view. Those that use the view again
// after nested instructions or a form hold it in a QPointer, since it can be closed meanwhile.
// When a form adds or deletes a record, the process's own list is updated too if it has the same
// table.
static VCPVControlLista *GetLista(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    return qobject_cast<VCPVControlLista *>(ProcesadorClient_GetPVC(&proceso, pInstr));
}

// Returns the list in which the user works: the view itself, or one that it shows. Null: there is none.
static VCPVControlLista *GetListaSeleccionada(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCPVControlLista *pControl = GetLista(proceso, pInstr);
    return pControl ? pControl->GetListaActiva() : nullptr;
}

// Returns a processor for the nested instructions, with the records of a view or the selected ones. Its selected place is
// that of the view, if the list is long enough. Takes ownership of pTabladir.
static std::unique_ptr<VCProcesadorListaClient> CopiaDeVista(VCProcesador &proceso, VCPVControlLista &control, VCTabladir *pTabladir)
{
    auto const *pInterno = static_cast<VCProcesadorListaClient const *>(control.GetProcesadorInterno());
    auto pCopia = std::make_unique<VCProcesadorListaClient>(*pInterno);
    // Replaces the list that came with the copied processor. pTabladir stays valid for the lines
    // below because the copy now owns it.
    pCopia->SetTabladir(pTabladir);
    const int nActual = pInterno->GetPropietario()->m_nDirActual;
    // For example, place 7 in the view becomes -1 if only three records are passed, while place 2
    // is kept.
    pCopia->m_nDirActual = nActual >= 0 && unsigned(nActual) < pTabladir->GetCuenta() ? nActual : -1;
    pCopia->InitObjetoMain(nullptr);
    // The caller runs the copy directly and not through proceso.EjecutarSubProcesoEn(), so the
    // link to the calling process is made here.
    pCopia->SetProcesadorPadre(&proceso);
    // Cleared last, so that true afterwards means that the nested instructions themselves have
    // changed the list.
    pCopia->m_bTabladirModificado = false;
    return pCopia;
}

static void ProcesaLista(VCProcesador &proceso, VCMapObjeto const *pInstr, VCPVControlLista &control)
{
    // Choice 1 in parameter 2 limits the work to the selected records.
    const bool bSeleccionadas = GetEleccionInstruccion(pInstr, 2) == 1;
    const QPointer<VCPVControlLista> pControl(&control);
    auto *pInterno = static_cast<VCProcesadorListaClient *>(control.GetProcesadorInterno());
    auto pTabladir = std::make_unique<VCTabladir>();
    // The result isn't tested: with nothing selected, the nested instructions still run, on an
    // empty list. ObtieneMultiSeleccion doesn't run them in that case.
    if (bSeleccionadas)
        control.GetMultiSeleccion(pTabladir.get());
    else
        *pTabladir = pInterno->GetTabladir();
    const auto pCopia = CopiaDeVista(proceso, control, pTabladir.release());
    // Remembered to find out below whether the nested instructions have moved to another record.
    const int nActual = pCopia->m_nDirActual;
    pCopia->EjecutarSubProceso(pInstr);
    // With only the selected records nothing goes back to the view: its list would otherwise
    // shrink to them. The second test covers a view that was closed meanwhile.
    if (bSeleccionadas || !pControl)
        return;
    if (pCopia->m_bTabladirModificado) {
        // The view gets its own copy of the list, since pCopia still owns the other one and
        // destroys it on return. The model is reset before a record is selected, so that the
        // selection refers to the new list.
        pInterno->SetTabladir(new VCTabladir(pCopia->GetTabladir()));
        control.ResetModel();
        emit control.tabladirChanged();
    } else if (pCopia->m_nDirActual == nActual) {
        // Neither the list nor the place has changed, so the user's position in the view is left
        // alone.
        return;
    }
    // Selects by record number and not by place. This serves both cases: a replaced list, and the
    // same list with a new place.
    control.SelectDir(GetDirActual(*pCopia));
}

static void Procesa(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // Guarded because the nested instructions can close the view; it is tested again before the
    // model is reset.
    const QPointer<VCPVControl> pControl = ProcesadorClient_GetPVC(&proceso, pInstr);
    if (!pControl || !pControl->GetProcesadorInterno())
        return;
    if (auto *pLista = qobject_cast<VCPVControlLista *>(pControl)) {
        // Choice 1 takes the list that is active inside the view, and any other choice takes the
        // view itself. If no list is active, nothing runs.
        if (VCPVControlLista *pProcesada = GetEleccionInstruccion(pInstr, 2) == 1 ? pLista->GetListaActiva() : pLista)
            ProcesaLista(proceso, pInstr, *pProcesada);
        return;
    }
    // If the view has a record, the nested instructions work on this record itself. The view then shows the changes.
    VCProcesador *pInterno = pControl->GetProcesadorInterno();
    auto *pFicha = qobject_cast<VCProcesadorFicha *>(pInterno);
    // Owns the copy until release() passes it on to be run. Only a processor with a record can be
    // duplicated with that same record; others get an ordinary duplicate.
    VCProcesadorDestroyer pCopia(pFicha ? pFicha->DuplicarProcesadorConMismaFicha() : pInterno->DuplicarProcesador());
    pCopia->InitObjetoMain(nullptr);
    proceso.EjecutarSubProcesoEn(pCopia.release(), pInstr);
    if (pControl)
        pControl->ResetModel();
}

// The form or multi-view around the view computes the view's data again.
static void Recalcula(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCPVControl const *pControl = ProcesadorClient_GetPVC(&proceso, pInstr);
    const auto cursor = proceso.CursorNormal();
    // A view that isn't inside another one has nobody to compute its data, so nothing happens.
    if (pControl && pControl->m_pPVCPadre)
        pControl->m_pPVCPadre->RecalculaPVCHijo(pControl);
}

static void CambiaVistaAlternador(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    auto *pAlternador = qobject_cast<VCPVControlAlternadorLista *>(ProcesadorClient_GetPVC(&proceso, pInstr));
    VCIdentificadorTotal vista;
    // Parameter 2 holds the view's compound identifier as text. The alternator changes only if it
    // can be converted.
    if (pAlternador && vista.SetIDCompuesto(GetParamInstruccion(pInstr, 2)))
        pAlternador->ChangeToPVCHijo(vista);
}

// --- Record forms ------------------------------------------------------------------------------------------------------

// Returns the list on which the process itself works, if it has records of the same table as the view; otherwise null.
static VCProcesadorLista *ListaDelProceso(VCProcesador &proceso, VCPVControlLista &control)
{
    auto *pLista = qobject_cast<VCProcesadorLista *>(proceso.GetProcesadorPrincipal());
    // The tables are compared by the address of their map object. The cast relies on the internal
    // processor of a list view being a list processor.
    VCMapObjeto const *pTabla = static_cast<VCProcesadorLista *>(control.GetProcesadorInterno())->GetMapTabla();
    return pLista && pLista->GetMapTabla() == pTabla ? pLista : nullptr;
}

static void FormularioAlta(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // The form can close the view, in which case the cast below gives null and only the result is
    // stored.
    const QPointer<VCPVControl> pControl = ProcesadorClient_GetPVC(&proceso, pInstr);
    bool bOK = false;
    if (pControl) {
        const auto cursor = proceso.CursorNormal();
        bOK = pControl->onFormularioAlta();
    }
    if (auto *pVista = qobject_cast<VCPVControlLista *>(pControl); pVista && bOK) {
        VCTabladir const &tabladir = static_cast<VCProcesadorLista *>(pVista->GetProcesadorInterno())->GetTabladir();
        // The new record is taken from the end of the view's list: with five records it is the one
        // at place 4. An empty list gives 0, and then the process's list isn't changed.
        const unsigned int nDir = tabladir.GetCuenta() ? tabladir.GetDir(tabladir.GetCuenta() - 1) : 0;
        if (VCProcesadorLista *pLista = nDir ? ListaDelProceso(proceso, *pVista) : nullptr)
            pLista->AddDir(nDir);
    }
    GuardaRetorno(proceso, pInstr, 2, bOK);
}

static void FormularioBaja(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QPointer<VCPVControl> pControl = ProcesadorClient_GetPVC(&proceso, pInstr);
    auto *pVista = qobject_cast<VCPVControlLista *>(pControl);
    // Read before the form opens, because after the deletion the view no longer stands on this
    // record.
    const unsigned int nDir = pVista ? pVista->GetDirActual() : 0;
    bool bOK = false;
    if (pControl) {
        const auto cursor = proceso.CursorNormal();
        bOK = pControl->onFormularioBaja();
    }
    // pVista is a plain pointer and can be used only while pControl isn't null, so the view is
    // tested again after the form.
    if (VCProcesadorLista *pLista = bOK && nDir && pControl ? ListaDelProceso(proceso, *pVista) : nullptr) {
        // The process's list can have the record at another place than the view, or not at all, so
        // it is searched by number.
        const unsigned int n = pLista->GetPropietario()->m_pTabladir->LocalizarDir(nDir);
        if (n != VCTabladir::NoEsta)
            pLista->RemoveDirAt(n, 1);
    }
    GuardaRetorno(proceso, pInstr, 2, bOK);
}

static void FormularioModificacion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCPVControl *pControl = ProcesadorClient_GetPVC(&proceso, pInstr);
    const auto cursor = proceso.CursorNormal();
    // A missing view stores false. The lists need no change here, since a modified record keeps
    // its number.
    GuardaRetorno(proceso, pInstr, 2, pControl && pControl->onFormularioModificacion());
}

// --- Selections --------------------------------------------------------------------------------------------------------

static void ObtieneMultiSeleccion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCPVControlLista *pControl = GetListaSeleccionada(proceso, pInstr);
    auto pTabladir = std::make_unique<VCTabladir>();
    // Without a selection the nested instructions don't run at all. The copy is a temporary that
    // lives until the end of this statement, long enough for them; changes to its list aren't
    // passed to the view.
    if (pControl && pControl->GetMultiSeleccion(pTabladir.get()))
        CopiaDeVista(proceso, *pControl, pTabladir.release())->EjecutarSubProceso(pInstr);
}

static void LimpiaMultiSeleccion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (VCPVControlLista *pControl = GetListaSeleccionada(proceso, pInstr))
        pControl->ClearMultiSeleccion();
}

// One body serves for adding and removing: the member function is a template argument, so each
// instance fits into the table.
template <void (VCPVControlLista::*pFuncion)(unsigned int)> static void CambiaMultiSeleccion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCPVControlLista *pControl = GetListaSeleccionada(proceso, pInstr);
    // Parameter 2 names a record in memory, which is looked up in the main processor and not in a
    // nested one.
    VCFicha const *pFicha = proceso.GetProcesadorPrincipal()->GetFichaMemoria(GetParamInstruccion(pInstr, 2));
    // The selection takes bare record numbers. A record without a number isn't stored yet, and
    // number 12 of another table would select an unrelated record, so both are ignored.
    if (pControl && pFicha && pFicha->GetDir()
        && pFicha->m_pRegistro->GetMapTabla() == static_cast<VCProcesadorLista *>(pControl->GetProcesadorInterno())->GetMapTabla())
        (pControl->*pFuncion)(pFicha->GetDir());
}

// --- Local variables of the view ---------------------------------------------------------------------------------------

static VCRunVariables *GetVariables(VCPVControl *pControl)
{
    // The variables belong to the view's processor; the pointer returned is good only as long as
    // that processor exists.
    return pControl && pControl->GetProcesadorInterno() ? pControl->GetProcesadorInterno()->m_pRunVariables.get() : nullptr;
}

static void GetVariableLocal(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCRunVariables const *pVariables = GetVariables(ProcesadorClient_GetPVC(&proceso, pInstr));
    VCDato const *pDato = pVariables ? pVariables->GetDato(GetIdInstruccion(pInstr, 2)) : nullptr;
    // If the view or the variable is missing, a default VCDato is stored, so the target doesn't
    // keep an earlier value.
    GuardaRetorno(proceso, pInstr, 3, pDato ? *pDato : VCDato());
}

static void SetVariableLocal(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCPVControl *pControl = ProcesadorClient_GetPVC(&proceso, pInstr);
    // Calculated even if the view has no variables, unlike in SetVariableLocalItem.
    const VCDato dato = proceso.CalculaParametroInstruccion(pInstr, 3);
    if (VCRunVariables *pVariables = GetVariables(pControl))
        pVariables->SetDato(GetIdInstruccion(pInstr, 2), dato);
    if (pControl && pControl->GetTipo() == VCPVControl::DataViewForm)
        pControl->ResetModel();                           // not Refrescar(): the form has the same record and wouldn't update
    else if (pControl)
        pControl->Refrescar();
}

static void GetVariableLocalItem(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCRunVariables const *pVariables = GetVariables(ProcesadorClient_GetPVC(&proceso, pInstr));
    // Parameter 3 is the position of the element. It is calculated only if the view has variables,
    // and a null result leads to a default value as above.
    VCDato const *pDato = pVariables ? pVariables->LeeElemento(GetIdInstruccion(pInstr, 2), CalculaEntero(proceso, pInstr, 3)) : nullptr;
    GuardaRetorno(proceso, pInstr, 4, pDato ? *pDato : VCDato());
}

static void SetVariableLocalItem(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // The position and the value are calculated only if the view has variables. The view isn't
    // refreshed here, in contrast to SetVariableLocal.
    if (VCRunVariables *pVariables = GetVariables(ProcesadorClient_GetPVC(&proceso, pInstr)))
        pVariables->SetDato(GetIdInstruccion(pInstr, 2), CalculaEntero(proceso, pInstr, 3), proceso.CalculaParametroInstruccion(pInstr, 4));
}

using C = EMIComandoInstruccion;
static const VCFilaInstruccion<VCProcesador> aFilasVistas[] = {
    {C::InterfazRecalcular, Recalcula},
    {C::InterfazProcesar, Procesa},
    {C::InterfazCambiarVistaAlternador, CambiaVistaAlternador},
    {C::InterfazFormularioAlta, FormularioAlta},
    {C::InterfazFormularioBaja, FormularioBaja},
    {C::InterfazFormularioModificacion, FormularioModificacion},
    {C::InterfazObtenerMultiSeleccion, ObtieneMultiSeleccion},
    {C::InterfazLimpiarMultiSeleccion, LimpiaMultiSeleccion},
    {C::InterfazAddFichaMultiSeleccion, CambiaMultiSeleccion<&VCPVControlLista::AddToMultiSeleccion>},
    {C::InterfazQuitarFichaMultiSeleccion, CambiaMultiSeleccion<&VCPVControlLista::RemoveFromMultiSeleccion>},
    {C::InterfazGetVariableLocal, GetVariableLocal},
    {C::InterfazSetVariableLocal, SetVariableLocal},
    {C::InterfazGetVariableLocal_ItemArray, GetVariableLocalItem},
    {C::InterfazSetVariableLocal_ItemArray, SetVariableLocalItem},
};
// Needed for external linkage, since the object is const and tablaclient.cpp uses it.
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesVistasDeDatos;
const VCFamiliaInstrucciones<VCProcesador> InstruccionesVistasDeDatos(aFilasVistas);
