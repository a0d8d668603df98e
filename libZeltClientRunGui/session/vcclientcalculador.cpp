/*
 * Gives formulas in the client their values: fields from a ficha or its extensions, global
 * variables and system variables from the branch, and the results of functions, which it runs with
 * a processor of their own. A calculator can be made for a ficha or just for a branch and an
 * object, so the field methods also handle having no ficha. Reading a field then gives a default
 * value, while a missing global variable throws the formula's error.
 */
#include "vcclientcalculador.h"
#include "catalogue/processes/funcion.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcidentificadorref.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "processes/records/vcregistro.h"
#include "processes/vcrunvariables.h"
#include "services/carpetasusuario.h"
#include "vcclientficha.h"
#include "session/vcmainsucursalrundata.h"

// pFicha can't be null: its record and its branch are read here.
VCClientCalculador::VCClientCalculador(VCClientFicha *pFicha)
    : VCCalculador(pFicha->m_pRegistro)
    , m_pFicha(pFicha)
    , m_pSucursal(pFicha->GetSucursal())
{
    InitClientVariablesSistema();
}

VCClientCalculador::VCClientCalculador(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto)
    : VCCalculador(pObjeto)
    , m_pSucursal(pSucursal)
{
    InitClientVariablesSistema();
}

// Needs m_pSucursal, so the constructors call it from their bodies. The values are copied once: a
// later change in the branch doesn't reach this calculator.
void VCClientCalculador::InitClientVariablesSistema()
{
    QString szCache;
    GetPathDirCacheCajasServer(m_pSucursal->m_szServidor, szCache);
    SetVariableSistema(eUserName, m_pSucursal->m_szUsuario);
    SetVariableSistema(eIsAdministrator, unsigned(m_pSucursal->m_usuario.isAdministrator()));
    SetVariableSistema(eCacheClientPath, szCache);
}

QString VCClientCalculador::GetIPServidor() const { return m_pSucursal->m_szIPServidor; }
QString VCClientCalculador::GetIPCliente() const { return m_pSucursal->m_szIPLocal; }

// --- Fields ------------------------------------------------------------------------------------------------------------

VCClientFicha *VCClientCalculador::GetFicha(VCIdentificadorPrimario const &idExtension) const
{
    // An empty identifier means the calculator's own ficha, which can be null. An unknown
    // extension also gives null, so callers have to check.
    return idExtension.IsEmpty() ? m_pFicha : m_mapFichasExtension.value(idExtension);
}

VCMapObjeto const *VCClientCalculador::GetMapTabla(VCIdentificadorPrimario const &idExtension)
{
    // The calculator's own table comes from the base class and not from the ficha, so it is
    // available without one.
    if (idExtension.IsEmpty())
        return m_pMapTabla;
    VCClientFicha const *pFicha = GetFicha(idExtension);
    return pFicha ? pFicha->GetMapTabla() : nullptr;
}

VCDato VCClientCalculador::GetCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta)
{
    VCDato dato;
    if (VCClientFicha *pFicha = GetFicha(idExtension))
        pFicha->GetCampo(szRuta, dato);
    return dato;
}

VCDato VCClientCalculador::GetCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta, QString const &szFormato)
{
    VCDato dato;
    if (VCClientFicha *pFicha = GetFicha(idExtension))
        pFicha->GetCampo(szRuta, dato, szFormato);
    return dato;
}

VCDato VCClientCalculador::GetCampo(QString const &szRuta) { return GetCampo(VCIdentificadorPrimario(), szRuta); }
VCDato VCClientCalculador::GetCampo(QString const &szRuta, QString const &szFormato) { return GetCampo(VCIdentificadorPrimario(), szRuta, szFormato); }

void VCClientCalculador::GetCampo(int nCampo, QString &szTexto) const
{
    // Cleared first, so that the caller gets an empty text and not its old one if there is no
    // ficha.
    szTexto.clear();
    if (m_pFicha)
        m_pFicha->GetCampo(nCampo, szTexto);
}

// Throws the formula's error for a path that no field has.
template <typename Pregunta>
static bool PreguntaEnRuta(VCClientFicha *pFicha, QString const &szRuta, bool bSinMaestro, Pregunta pregunta)
{
    // bSinMaestro is the answer when the path leads to no field that can be asked: either the
    // piece found has no field identifier, or it isn't the whole path.
    const VCClientFicha::VCTramoRuta tramo = pFicha->SigueRuta(szRuta);
    if (tramo.idCampo.IsEmpty())
        return bSinMaestro;
    // Checked before bEntera, so a field that doesn't exist throws even if the path couldn't be
    // followed completely.
    const int nCampo = tramo.GetNumeroCampo();
    if (nCampo < 0)
        VCCalculador::throwErrorCampoInexistente(szRuta);
    return tramo.bEntera ? pregunta(*tramo.pFicha, nCampo) : bSinMaestro;
}

bool VCClientCalculador::IsEmptyCampoFicha(VCClientFicha *pFicha, QString const &szRuta) const
{
    // With no ficha or no reachable record, a field counts as empty. The path isn't examined
    // without a ficha, so a wrong one doesn't throw then.
    return !pFicha || PreguntaEnRuta(pFicha, szRuta, true, [](VCFicha const &ficha, int nCampo) { return ficha.IsEmpty(nCampo); });
}

bool VCClientCalculador::HaCambiadoCampoFicha(VCClientFicha *pFicha, QString const &szRuta) const
{
    // The opposite default to that of IsEmptyCampoFicha(): what can't be reached hasn't changed.
    return pFicha && PreguntaEnRuta(pFicha, szRuta, false, [](VCFicha const &ficha, int nCampo) { return ficha.HaCambiado(nCampo); });
}

bool VCClientCalculador::IsEmptyCampo(QString const &szRuta) { return IsEmptyCampoFicha(m_pFicha, szRuta); }
bool VCClientCalculador::HaCambiadoCampo(QString const &szRuta) { return HaCambiadoCampoFicha(m_pFicha, szRuta); }

bool VCClientCalculador::IsEmptyCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta)
{
    return IsEmptyCampoFicha(GetFicha(idExtension), szRuta);
}

bool VCClientCalculador::HaCambiadoCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta)
{
    return HaCambiadoCampoFicha(GetFicha(idExtension), szRuta);
}

VCDato VCClientCalculador::GetOldCampo(QString const &szCampo)
{
    // Takes the name of a field in the ficha's own table, not a path. The index found goes
    // unchecked to the other overload, which tests its range.
    return m_pFicha ? GetOldCampo(m_pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szCampo))) : VCDato();
}

VCDato VCClientCalculador::GetOldCampo(int nCampo)
{
    VCDato dato;
    // With 5 fields, 0 to 4 are valid; -1 or 5 gives a default value, with no error.
    if (m_pFicha && nCampo >= 0 && nCampo < NumeroCampos(m_pFicha->GetMapTabla()))
        m_pFicha->m_pRegistro->GetOldCampo(nCampo, dato);
    return dato;
}

// --- Global variables and functions ------------------------------------------------------------------------------------

VCDato VCClientCalculador::GetVariableGlobal(VCIdentificadorRef const &ref)
{
    VCDato const *pDato = m_pSucursal->GetVariableGlobal(ref);
    // Has to throw, because the pointer is dereferenced next. The caller receives a copy of the
    // value.
    if (!pDato)
        throwErrorVariableInexistente(ref.GetTexto());
    return *pDato;
}

VCDato VCClientCalculador::GetVariableGlobal(VCIdentificadorRef const &ref, int nElemento)
{
    VCDato const *pDato = m_pSucursal->GetVariableGlobal(ref, nElemento);
    // The error names the element as well, for example "precios[3]".
    if (!pDato)
        throwErrorVariableInexistente(QStringLiteral("%1[%2]").arg(ref.GetTexto()).arg(nElemento));
    return *pDato;
}

// Runs the function in a new processor, so its variables are separate from those of other calls.
// Arguments are only passed in: what the function does to its parameters isn't copied back to the
// list.
VCDato VCClientCalculador::RunMapFuncion(VCMapObjeto const *pFuncion, QList<VCDato> &argumentos)
{
    VCProcesadorSinOrigenClient procesador(m_pSucursal, pFuncion);
    QList<VCIdentificadorPrimario> parametros;
    GetIdVariablesFuncion(pFuncion, parametros);
    // Pairs them by position up to the shorter list. With 3 parameters and 2 arguments, the third
    // parameter isn't set here; with 2 and 3, the last argument is ignored.
    for (int i = 0; i < qMin(parametros.size(), argumentos.size()); i++)
        procesador.m_pRunVariables->SetDato(parametros.at(i), argumentos.at(i));
    // A failed run gives a default value, which the formula can't tell from a function that
    // returned one.
    return procesador.EjecutarProceso(pFuncion, nullptr, nullptr) ? procesador.m_datoRetorno : VCDato();
}
