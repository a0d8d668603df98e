// Instructions for variables, arrays, loops and messages.
#include "formula/vcvalorformula.h"
#include "model/vcgestormensajes.h"
#include "tablainstrucciones.h"
#include "processes/vcprocesador.h"
#include "processes/vcrunvariables.h"

// --- Variables ---------------------------------------------------------------------------------------------------------

static void EjecutaSetVariableLocal(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCPlanInstruccion const &plan = VCPlanInstruccion::De(pInstr);
    const VCValorFormula valor = proceso.CalcularValor(*plan.GetFormula(2));
    if (proceso.m_pRunVariables)
        proceso.m_pRunVariables->PonValor(plan.GetId(1), plan.Pista(1), valor);
}

static void EjecutaModificarVariableGlobal(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const VCDato dato = proceso.CalculaParametroParaGuardar(pInstr, 2);
    proceso.SetDatoGlobal(GetReferenciaInstruccion(pInstr, 1), dato);
    GuardaRetorno(proceso, pInstr, 3, dato);
}

// --- Loops -------------------------------------------------------------------------------------------------------------

static void EjecutaFor(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCPlanInstruccion const &plan = VCPlanInstruccion::De(pInstr);
    VCProcesador const *pPrincipal = proceso.GetProcesadorPrincipal();
    const std::shared_ptr<VCRunVariables> pVariables = proceso.m_pRunVariables;
    const VCValorFormula inicial = proceso.CalcularValor(*plan.GetFormula(2));
    const VCValorFormula incremento = proceso.CalcularValor(*plan.GetFormula(4));
    if (pVariables)
        pVariables->PonValor(plan.GetId(1), plan.Pista(1), inicial);
    VCFormula const &condicion = *plan.GetFormula(3);
    while (proceso.CalcularValor(condicion).EsCierto()) {
        proceso.EjecutarSubProceso(pInstr);
        if (pPrincipal->m_bFinalizar)
            return;
        if (VCDato const *pDato = pVariables ? pVariables->BuscaDato(plan.GetId(1), plan.Pista(1)) : nullptr) {
            VCValorFormula valor(*pDato);
            valor.Suma(incremento);
            pVariables->PonValor(plan.GetId(1), plan.Pista(1), valor);
        }
    }
}

static void EjecutaRecorrerBuffer(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCProcesador const *pPrincipal = proceso.GetProcesadorPrincipal();
    const QString szTexto = CalculaTexto(proceso, pInstr, 1);
    for (QChar c : szTexto) {
        GuardaRetorno(proceso, pInstr, 2, QString(c));
        proceso.EjecutarSubProceso(pInstr);
        if (pPrincipal->m_bFinalizar)
            return;
    }
}

// --- Arrays. The last parameter mostly gets true if it worked ---------------------------------------------------------

static void EjecutaArraySet(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const int nPosicion = CalculaEntero(proceso, pInstr, 2);
    const VCDato dato = proceso.CalculaParametroInstruccion(pInstr, 3);
    GuardaRetorno(proceso, pInstr, 4, proceso.m_pRunVariables && proceso.m_pRunVariables->SetDato(GetIdInstruccion(pInstr, 1), nPosicion, dato));
}

static void EjecutaArrayInsertarItem(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const int nPosicion = CalculaEntero(proceso, pInstr, 2);
    const VCDato dato = proceso.CalculaParametroInstruccion(pInstr, 3);
    GuardaRetorno(proceso, pInstr, 4, proceso.m_pRunVariables && proceso.m_pRunVariables->InsertDatoArray(GetIdInstruccion(pInstr, 1), nPosicion, dato));
}

static void EjecutaArrayOrdenar(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const EMIOrdenInstruccion eOrden = GetEleccionInstruccion(pInstr, 2) ? EMIOrdenInstruccion::Descendente : EMIOrdenInstruccion::Ascendente;
    GuardaRetorno(proceso, pInstr, 3, proceso.m_pRunVariables && proceso.m_pRunVariables->OrdenarArray(GetIdInstruccion(pInstr, 1), eOrden));
}

static void EjecutaArrayEliminarItem(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const int nPosicion = CalculaEntero(proceso, pInstr, 2);
    GuardaRetorno(proceso, pInstr, 3, proceso.m_pRunVariables && proceso.m_pRunVariables->DeleteDatoArray(GetIdInstruccion(pInstr, 1), nPosicion));
}

static void EjecutaArrayEliminarAll(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (proceso.m_pRunVariables)
        proceso.m_pRunVariables->DeleteAllArray(GetIdInstruccion(pInstr, 1));
}

static void EjecutaArrayGetSize(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 2, proceso.m_pRunVariables ? proceso.m_pRunVariables->GetSizeArray(GetIdInstruccion(pInstr, 1)) : 0);
}

// --- Message -----------------------------------------------------------------------------------------------------------

static void EjecutaMensaje(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szTexto = CalculaMensaje(proceso, pInstr, 1);
    const auto eTipo = VCGestorMensajes::ETipoMensaje(GetEleccionInstruccion(pInstr, 2));
    const unsigned int nSegundos = unsigned(qMax(0, CalculaEntero(proceso, pInstr, 3)));
    const bool bTitulo = !IsEmptyParamInstruccion(pInstr, 4);
    const QString szTitulo = bTitulo ? CalculaTexto(proceso, pInstr, 4) : QString();
    const auto cursor = proceso.CursorNormal();
    VCGestorMensajes *pGestor = GetGestorMensajes();
    if (proceso.HayInterfaz())
        bTitulo ? pGestor->Send(szTexto, szTitulo, eTipo, nSegundos) : pGestor->Send(szTexto, eTipo, nSegundos);
    else
        bTitulo ? pGestor->Send(VCGestorMensajes::SalidaError, szTexto, szTitulo, eTipo, nSegundos)
                : pGestor->Send(VCGestorMensajes::SalidaError, szTexto, eTipo, nSegundos);
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesVariables[] = {
    {EMIComandoInstruccion::ArraySet, EjecutaArraySet},
    {EMIComandoInstruccion::ArrayInsertarItem, EjecutaArrayInsertarItem},
    {EMIComandoInstruccion::ArrayOrdenar, EjecutaArrayOrdenar},
    {EMIComandoInstruccion::ArrayEliminarItem, EjecutaArrayEliminarItem},
    {EMIComandoInstruccion::ArrayEliminarAll, EjecutaArrayEliminarAll},
    {EMIComandoInstruccion::ArrayGetSize, EjecutaArrayGetSize},
    {EMIComandoInstruccion::For, EjecutaFor},
    {EMIComandoInstruccion::Mensaje, EjecutaMensaje},
    {EMIComandoInstruccion::ModificarVariableGlobal, EjecutaModificarVariableGlobal},
    {EMIComandoInstruccion::RecorrerBuffer, EjecutaRecorrerBuffer},
    {EMIComandoInstruccion::SetVariableLocal, EjecutaSetVariableLocal},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesVariables(aInstruccionesVariables);
