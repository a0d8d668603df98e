// Instructions for the names and numbers of a table's fields. Kept for old processes.
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjeto.h"
#include "tablainstrucciones.h"

static VCMapObjeto const *GetTabla(VCMapObjeto const *pInstr)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetReferenciaInstruccion(pInstr, 1));
}

static void EjecutaGetCampoNombrePorID(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pTabla = GetTabla(pInstr);
    VCMapObjeto const *pCampo = pTabla ? GetCampoByIDPrimario(pTabla, GetIdInstruccion(pInstr, 2)) : nullptr;
    GuardaRetorno(proceso, pInstr, 3, pCampo ? pCampo->GetNombre() : QString());
}

static void EjecutaGetCampoNombrePorNum(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pTabla = GetTabla(pInstr);
    const int nCampo = pTabla ? CalculaEntero(proceso, pInstr, 2) : -1;
    GuardaRetorno(proceso, pInstr, 3, nCampo >= 0 && nCampo < NumeroCampos(pTabla) ? GetCampo(pTabla, nCampo)->GetNombre() : QString());
}

static void EjecutaGetNumeroCampoPorID(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pTabla = GetTabla(pInstr);
    GuardaRetorno(proceso, pInstr, 3, pTabla ? pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, GetIdInstruccion(pInstr, 2)) : -1);
}

static void EjecutaGetNumeroCampos(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pTabla = GetTabla(pInstr);
    GuardaRetorno(proceso, pInstr, 2, pTabla ? NumeroCampos(pTabla) : 0);
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesApikor[] = {
    {EMIComandoInstruccion::APIKORGetCampoNombrePorID, EjecutaGetCampoNombrePorID},
    {EMIComandoInstruccion::APIKORGetCampoNombrePorNum, EjecutaGetCampoNombrePorNum},
    {EMIComandoInstruccion::APIKORGetNumeroCampoPorID, EjecutaGetNumeroCampoPorID},
    {EMIComandoInstruccion::APIKORGetNumeroCampos, EjecutaGetNumeroCampos},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesApikor(aInstruccionesApikor);
