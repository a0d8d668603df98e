// Instructions that load a list by an index. Their nested instructions run once for the whole list, even if it is empty.
#include "tablainstrucciones.h"
#include "processes/vcprocesador.h"

// Returns the values of the parameters from nPrimero on, up to the first empty one.
static QList<VCDato> ValoresClave(VCProcesador &proceso, VCMapObjeto const *pInstr, int nPrimero)
{
    QList<VCDato> valores;
    for (int n = nPrimero; n <= MaxParametrosInstruccion && !IsEmptyParamInstruccion(pInstr, n); n++)
        valores.append(proceso.CalculaParametroInstruccion(pInstr, n));
    return valores;
}

static void EjecutaCargarLista(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QList<VCDato> valores = ValoresClave(proceso, pInstr, 3);
    proceso.EjecutarSubProcesoEn(proceso.CargarLista(GetReferenciaInstruccion(pInstr, 1), GetIdInstruccion(pInstr, 2), valores), pInstr);
}

static void EjecutaCargarListaIndiceComplejo(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QList<VCDato> valores = ValoresClave(proceso, pInstr, 2);
    proceso.EjecutarSubProcesoEn(proceso.CargarListaIndiceComplejo(GetReferenciaInstruccion(pInstr, 1), valores), pInstr);
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesCargarLista[] = {
    {EMIComandoInstruccion::CargarLista, EjecutaCargarLista},
    {EMIComandoInstruccion::CargarListaIndiceComplejo, EjecutaCargarListaIndiceComplejo},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesCargarLista(aInstruccionesCargarLista);
