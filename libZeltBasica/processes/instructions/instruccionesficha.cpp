// Instructions for the processor's record.
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/genericos.h"
#include "formula/vccalculador.h"
#include "records/vcficha.h"
#include "model/vcmapobjeto.h"
#include "tablainstrucciones.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "records/vcregistro.h"

// Returns the place of the field that parameter n names; negative if there is none.
static int GetCampoInstruccion(VCProcesadorFicha const &proceso, VCMapObjeto const *pInstr, int n)
{
    return proceso.LocalizaObjetoTabla(EMITipoMapObjeto::Campo, GetIdInstruccion(pInstr, n));
}

static bool ExisteCampo(VCProcesadorFicha const &proceso, int nCampo)
{
    return nCampo >= 0 && proceso.GetMapTabla() && nCampo < proceso.GetMapTabla()->GetNumeroObjetos(EMITipoMapObjeto::Campo);
}

static unsigned int GetDir(VCProcesadorFicha const &proceso)
{
    return proceso.m_pFicha->GetDir();
}

// --- Fields ------------------------------------------------------------------------------------------------------------

static void GuardaCampo(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr, int nCampo)
{
    VCDato dato;
    if (ExisteCampo(proceso, nCampo))
        proceso.m_pFicha->GetCampo(nCampo, dato);
    GuardaRetorno(proceso, pInstr, 2, dato);
}

static void EjecutaGetCampo(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    GuardaCampo(proceso, pInstr, GetCampoInstruccion(proceso, pInstr, 1));
}

static void EjecutaGetCampoPorNum(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    GuardaCampo(proceso, pInstr, CalculaEntero(proceso, pInstr, 1));
}

static VCDato ValorParaCampo(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr, int nCampo)
{
    const VCDato dato = proceso.CalculaParametroParaGuardar(pInstr, 2);
    proceso.m_pFicha->m_pRegistro->AvisaSiDesborda(nCampo, dato);
    return dato;
}

static void EjecutaModificarCampo(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    const int nCampo = GetCampoInstruccion(proceso, pInstr, 1);
    if (nCampo >= 0)
        proceso.m_pFicha->SetCampo(nCampo, ValorParaCampo(proceso, pInstr, nCampo));
}

static void EjecutaSetCampoPorNum(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    const int nCampo = CalculaEntero(proceso, pInstr, 1);
    if (ExisteCampo(proceso, nCampo))
        proceso.m_pFicha->SetCampo(nCampo, ValorParaCampo(proceso, pInstr, nCampo));
}

// Changes a field, but not the fields that depend on it.
static void EjecutaModificarCampoOnly(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    const int nCampo = GetCampoInstruccion(proceso, pInstr, 1);
    if (nCampo >= 0)
        proceso.m_pFicha->m_pRegistro->SetCampo(nCampo, ValorParaCampo(proceso, pInstr, nCampo));
}

static void EjecutaCalculaCamposDependientes(VCProcesadorFicha &proceso, VCMapObjeto const *)
{
    proceso.m_pFicha->CalculaContenidoIncialCamposDependientes();
}

static void EjecutaHaCambiadoCampo(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    const int nCampo = GetCampoInstruccion(proceso, pInstr, 1);
    GuardaRetorno(proceso, pInstr, 2, nCampo >= 0 && proceso.m_pFicha->HaCambiado(nCampo));
}

static void EjecutaHaCambiadoFicha(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    VCRegistro const *pRegistro = proceso.m_pFicha->m_pRegistro;
    GuardaRetorno(proceso, pInstr, 1, !pRegistro->EsIgualAlViejo(pRegistro->GetBuffer()) || pRegistro->IsModifiedAlgunCampoObjeto());
}

// --- Indexes -----------------------------------------------------------------------------------------------------------

static void EjecutaExisteEnIndice(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    const int nIndice = proceso.LocalizaObjetoTabla(EMITipoMapObjeto::Indice, GetIdInstruccion(pInstr, 1));
    GuardaRetorno(proceso, pInstr, 2, nIndice >= 0 && proceso.m_pFicha->ExisteEnIndice(nIndice));
}

// Returns the name of an index. Few indexes have one: for the others it returns the names of their fields.
static QString NombreDeIndice(VCMapObjeto const *pIndice)
{
    if (!pIndice->GetNombre().isEmpty())
        return pIndice->GetNombre();
    QStringList aszCampos;
    for (int i = 0; i < NumeroPartesIndice(pIndice); i++) {
        if (VCMapObjeto const *pCampo = GetMapCampoParte(GetParteIndice(pIndice, i)))
            aszCampos.append(pCampo->GetNombre());
    }
    return aszCampos.join(QLatin1String(", "));
}

static void EjecutaExisteEnIndicesClaveUnica(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    QList<VCMapObjeto *> indices;
    const bool bExiste = proceso.m_pFicha->ExisteEnIndicesClaveUnica(indices);
    QStringList aszNombres;
    if (bExiste) {
        for (VCMapObjeto const *pIndice : qAsConst(indices))
            aszNombres.append(NombreDeIndice(pIndice));
    }
    GuardaRetorno(proceso, pInstr, 1, bExiste);
    GuardaRetorno(proceso, pInstr, 2, aszNombres.join(QLatin1Char('\n')));
}

// --- Related records ---------------------------------------------------------------------------------------------------

static void EjecutaLeerFichaMaestro(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    proceso.EjecutarSubProcesoEn(proceso.CrearSubProcesadorFichaMaestroLee(GetIdInstruccion(pInstr, 1)), pInstr);
}

static void EjecutaModificarFichaMaestro(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    const unsigned int nTransaccion = proceso.ControlTransaccion();
    const VCProcesadorDestroyer pMaestro(proceso.CrearSubProcesadorFichaMaestroLockLee(nTransaccion, GetIdInstruccion(pInstr, 1)));
    if (!pMaestro)
        return;
    pMaestro->EjecutarSubProceso(pInstr);
    // The nested instructions may have rolled back the transaction, and so released the lock.
    VCProcesador const *pPrincipal = proceso.GetProcesadorPrincipal();
    if (pPrincipal->m_bFinalizar || pPrincipal->m_nTransaccion != nTransaccion)
        return;
    VCProcesador::Escribe(*pMaestro->GetFicha(), &VCFicha::Modificar, nTransaccion);
    proceso.m_pFicha->InitFichaMaestro(GetIdInstruccion(pInstr, 1));         // the cached master is outdated
}

static void EjecutaCargarHistorico(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    proceso.EjecutarSubProcesoEn(proceso.CargarHistorico(GetIDActualHistorico(proceso.GetMapTabla(), GetIdInstruccion(pInstr, 1), pInstr), true), pInstr);
}

// --- Baskets, output and objects in memory: only for stored records ----------------------------------------------------

static void EjecutaCestaAddFicha(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    if (const unsigned int nDir = GetDir(proceso))
        proceso.AddDirCesta(GetParamInstruccion(pInstr, 1), nDir);
}

static void EjecutaCestaQuitarFicha(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    if (const unsigned int nDir = GetDir(proceso))
        proceso.QuitarDirDeCesta(GetParamInstruccion(pInstr, 1), nDir);
}

static void EjecutaCestaExisteFicha(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    const unsigned int nDir = GetDir(proceso);
    // NoEsta + 1 is 0: the result counts from 1, and 0 means that the record isn't in the basket.
    GuardaRetorno(proceso, pInstr, 2, nDir ? proceso.LocalizarDirEnCesta(GetParamInstruccion(pInstr, 1), nDir) + 1 : 0u);
}

static void EjecutaCrearCopiaFichaMemoria(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    proceso.CrearCopiaFichaMemoria(GetParamInstruccion(pInstr, 1), proceso.m_pFicha);
}

static void EjecutaAddFichaSalida(VCProcesadorFicha &proceso, VCMapObjeto const *)
{
    VCProcesador *pSalida = proceso.GetProcesadorPrincipal()->m_pProcesadorSalida.get();
    const unsigned int nDir = GetDir(proceso);
    if (!nDir || !pSalida || !proceso.GetMapTabla() || !pSalida->EsTuTablaOrigen(proceso.GetMapTabla()->GetFullID()))
        return;
    if (VCProcesadorLista *pLista = qobject_cast<VCProcesadorLista *>(pSalida))
        pLista->AddDir(nDir);
    else if (pSalida->m_eOrigen == EMIOrigenDeDatos::Ficha)
        pSalida->GetFicha()->CopyFrom(proceso.m_pFicha);
}

static void EjecutaAddFichaObjeto(VCProcesadorFicha &proceso, VCMapObjeto const *pInstr)
{
    const std::shared_ptr<VCProcesador> pObjeto = proceso.CompartirObjetoMemoria(GetParamInstruccion(pInstr, 1));
    const unsigned int nDir = GetDir(proceso);
    if (!nDir || !pObjeto)
        return;
    if (VCProcesadorLista *pLista = qobject_cast<VCProcesadorLista *>(pObjeto.get()))
        pLista->AddDir(nDir);
    else if (pObjeto->m_eOrigen == EMIOrigenDeDatos::Ficha)
        pObjeto->GetFicha()->Leer(nDir);
}

static constexpr VCFilaInstruccion<VCProcesadorFicha> aInstruccionesFicha[] = {
    {EMIComandoInstruccion::APIKORGetCampoPorNum, EjecutaGetCampoPorNum},
    {EMIComandoInstruccion::APIKORSetCampoPorNum, EjecutaSetCampoPorNum},
    {EMIComandoInstruccion::CestaAddFicha, EjecutaCestaAddFicha},
    {EMIComandoInstruccion::CestaExisteFicha, EjecutaCestaExisteFicha},
    {EMIComandoInstruccion::CestaQuitarFicha, EjecutaCestaQuitarFicha},
    {EMIComandoInstruccion::ExisteEnIndice, EjecutaExisteEnIndice},
    {EMIComandoInstruccion::ExisteEnIndicesClaveUnica, EjecutaExisteEnIndicesClaveUnica},
    {EMIComandoInstruccion::GetCampo, EjecutaGetCampo},
    {EMIComandoInstruccion::HaCambiadoCampo, EjecutaHaCambiadoCampo},
    {EMIComandoInstruccion::HaCambiadoFicha, EjecutaHaCambiadoFicha},
    {EMIComandoInstruccion::LeerFichaMaestro, EjecutaLeerFichaMaestro},
    {EMIComandoInstruccion::ModificarCampo, EjecutaModificarCampo},
    {EMIComandoInstruccion::ModificarFichaMaestro, EjecutaModificarFichaMaestro},
    {EMIComandoInstruccion::CrearCopiaFichaMemoria, EjecutaCrearCopiaFichaMemoria},
    {EMIComandoInstruccion::CargarHistorico, EjecutaCargarHistorico},
    {EMIComandoInstruccion::AddFichaSalida, EjecutaAddFichaSalida},
    {EMIComandoInstruccion::AddFichaObjeto, EjecutaAddFichaObjeto},
    {EMIComandoInstruccion::ModificarCampoOnly, EjecutaModificarCampoOnly},
    {EMIComandoInstruccion::CalculaCamposDependientes, EjecutaCalculaCamposDependientes},
};
extern const VCFamiliaInstrucciones<VCProcesadorFicha> InstruccionesFicha(aInstruccionesFicha);
