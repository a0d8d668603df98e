// Instructions for named objects in memory (handles) and their local variables. They ignore unknown names.
#include "model/values/vcidentificadortotal.h"
#include "processes/vcprocesador.h"
#include "processes/vcrunvariables.h"
#include "tablainstrucciones.h"

// Creates objects in memory under a name and reads or writes their local variables, single or by
// array position. Parameter 1 holds the name, and the handlers for variables first turn it into
// the object's shared variable store. They then copy a value out to a return parameter or
// calculate one and store it, so an object must be created before its variables are used. If the
// object or value isn't found, a read leaves its return variable untouched.
static void EjecutaCrearManejadorObjeto(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCIdentificadorTotal id;
    // An identifier that can't be parsed, or that leads to no object, creates nothing.
    if (VCMapObjeto *pObjeto = id.SetIDCompuesto(GetParamInstruccion(pInstr, 2)) ? id.GetMapObjeto() : nullptr)
        proceso.CreaNuevoObjetoMemoria(GetParamInstruccion(pInstr, 1), pObjeto);
}

static std::shared_ptr<VCRunVariables> VariablesDeManejador(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // Returning a shared pointer keeps the variables alive for the caller, even if the object is
    // removed meanwhile.
    VCProcesador const *pObjeto = proceso.GetObjetoMemoria(GetParamInstruccion(pInstr, 1));
    return pObjeto ? pObjeto->m_pRunVariables : nullptr;
}

static void EjecutaGetVariableLocalObjeto(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const auto pVariables = VariablesDeManejador(proceso, pInstr);
    // CopiaDato gives a copy or nothing, so no reference into the store remains while the result
    // is saved.
    if (const auto dato = pVariables ? pVariables->CopiaDato(GetIdInstruccion(pInstr, 2)) : std::nullopt)
        GuardaRetorno(proceso, pInstr, 3, *dato);
}

// Returns an empty text for an empty formula. This empties variables of any type; the number 0 would become "0" in a text.
static VCDato ValorOpcional(VCProcesador &proceso, VCMapObjeto const *pInstr, int n)
{
    return IsEmptyParamInstruccion(pInstr, n) ? VCDato(QString()) : proceso.CalculaParametroInstruccion(pInstr, n);
}

static void EjecutaSetVariableLocalObjeto(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // The new value is calculated only when the object exists.
    if (const auto pVariables = VariablesDeManejador(proceso, pInstr))
        pVariables->SetDato(GetIdInstruccion(pInstr, 2), ValorOpcional(proceso, pInstr, 3));
}

static void EjecutaGetItemArrayObjeto(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const auto pVariables = VariablesDeManejador(proceso, pInstr);
    // Here the value is a pointer into the store, so pVariables must stay in scope until
    // GuardaRetorno has finished.
    if (VCDato const *pDato = pVariables ? pVariables->GetDato(GetIdInstruccion(pInstr, 2), CalculaEntero(proceso, pInstr, 3)) : nullptr)
        GuardaRetorno(proceso, pInstr, 4, *pDato);
}

static void EjecutaSetItemArrayObjeto(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (const auto pVariables = VariablesDeManejador(proceso, pInstr)) {
        // The position is passed on as calculated, without a range check here.
        const int nPosicion = CalculaEntero(proceso, pInstr, 3);
        pVariables->SetDato(GetIdInstruccion(pInstr, 2), nPosicion, ValorOpcional(proceso, pInstr, 4));
    }
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesManejadores[] = {
    {EMIComandoInstruccion::CrearManejadorObjeto, EjecutaCrearManejadorObjeto},
    {EMIComandoInstruccion::GetVariableLocalObjeto, EjecutaGetVariableLocalObjeto},
    {EMIComandoInstruccion::SetVariableLocalObjeto, EjecutaSetVariableLocalObjeto},
    {EMIComandoInstruccion::GetVariableLocalObjeto_ItemArray, EjecutaGetItemArrayObjeto},
    {EMIComandoInstruccion::SetVariableLocalObjeto_ItemArray, EjecutaSetItemArrayObjeto},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesManejadores(aInstruccionesManejadores);
