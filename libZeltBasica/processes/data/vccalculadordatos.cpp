/*
 * Supplies formulas with their data: fields come from the calculator's own record or from an
 * additional one, variables and functions from the environment. The overloads with idExtension
 * choose the record through GetFicha(), where an empty identifier means the own record. A missing
 * record counts as empty and unchanged, whereas a missing global variable throws.
 */
#include "vccalculadordatos.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcidentificadorref.h"
#include "objetosdatos.h"
#include "processes/vcprocesador.h"
#include "records/vcregistro.h"
#include "vcentornodatos.h"
#include "vcfichadatos.h"
#include <QCoreApplication>

// The environment is taken from the record, so pFicha can't be null and must outlive the
// calculator.
VCCalculadorDatos::VCCalculadorDatos(VCFichaDatos *pFicha)
    : VCCalculador(pFicha->m_pRegistro)
    , m_pFicha(pFicha)
    , m_pEntorno(pFicha->GetEntorno())
{
}

// m_pFicha stays null: fields of the own record then read as empty and unchanged.
VCCalculadorDatos::VCCalculadorDatos(VCEntornoDatos *pEntorno, VCMapObjeto const *pObjeto)
    : VCCalculador(pObjeto)
    , m_pEntorno(pEntorno)
{
}

// --- Fields ------------------------------------------------------------------------------------------------------------

VCFichaDatos *VCCalculadorDatos::GetFicha(VCIdentificadorPrimario const &idExtension) const
{
    // Null for an unknown identifier, and also for an empty one if there is no own record; callers
    // have to check.
    return idExtension.IsEmpty() ? m_pFicha : m_mapFichasExtension.value(idExtension);
}

VCMapObjeto const *VCCalculadorDatos::GetMapTabla(VCIdentificadorPrimario const &idExtension)
{
    // Doesn't go through GetFicha(), because a calculator without a record can still have a table
    // description from its base class.
    if (idExtension.IsEmpty())
        return m_pMapTabla;
    VCFichaDatos const *pFicha = GetFicha(idExtension);
    return pFicha ? pFicha->GetMapTabla() : nullptr;
}

VCDato VCCalculadorDatos::GetCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta)
{
    VCDato dato;
    if (VCFichaDatos *pFicha = GetFicha(idExtension))
        pFicha->GetCampo(szRuta, dato);
    return dato;
}

VCDato VCCalculadorDatos::GetCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta, QString const &szFormato)
{
    VCDato dato;
    if (VCFichaDatos *pFicha = GetFicha(idExtension))
        pFicha->GetCampo(szRuta, dato, szFormato);
    return dato;
}

VCDato VCCalculadorDatos::GetCampo(QString const &szRuta) { return GetCampo(VCIdentificadorPrimario(), szRuta); }
VCDato VCCalculadorDatos::GetCampo(QString const &szRuta, QString const &szFormato)
{
    return GetCampo(VCIdentificadorPrimario(), szRuta, szFormato);
}

void VCCalculadorDatos::GetCampo(int nCampo, QString &szTexto) const
{
    // Cleared first, so that without a record the caller doesn't get its old text back.
    szTexto.clear();
    if (m_pFicha)
        m_pFicha->GetCampo(nCampo, szTexto);
}

// Returns pregunta(record, place) for the field at the end of a path, or bSinMaestro if a master on the way is
// missing. Throws if there is no such field.
template <typename Pregunta>
static bool PreguntaEnRuta(VCFichaDatos *pFicha, QString const &szRuta, bool bSinMaestro, Pregunta pregunta)
{
    const VCFichaDatos::VCTramoRuta tramo = pFicha->SigueRuta(szRuta);
    if (tramo.idCampo.IsEmpty())
        return bSinMaestro;
    const int nCampo = tramo.GetNumeroCampo();
    // Checked before bEntera, so a wrong field name throws even when a master on the way is
    // missing.
    if (nCampo < 0)
        VCCalculador::throwErrorCampoInexistente(szRuta);
    return tramo.bEntera ? pregunta(*tramo.pFicha, nCampo) : bSinMaestro;
}

bool VCCalculadorDatos::IsEmptyCampoFicha(VCFichaDatos *pFicha, QString const &szRuta) const
{
    // Behind a missing master a field counts as empty. HaCambiadoCampoFicha() passes false
    // instead, so the same field counts as unchanged.
    return !pFicha || PreguntaEnRuta(pFicha, szRuta, true, [](VCFicha const &ficha, int nCampo) { return ficha.IsEmpty(nCampo); });
}

bool VCCalculadorDatos::HaCambiadoCampoFicha(VCFichaDatos *pFicha, QString const &szRuta) const
{
    return pFicha && PreguntaEnRuta(pFicha, szRuta, false, [](VCFicha const &ficha, int nCampo) { return ficha.HaCambiado(nCampo); });
}

bool VCCalculadorDatos::IsEmptyCampo(QString const &szRuta) { return IsEmptyCampoFicha(m_pFicha, szRuta); }
bool VCCalculadorDatos::HaCambiadoCampo(QString const &szRuta) { return HaCambiadoCampoFicha(m_pFicha, szRuta); }

bool VCCalculadorDatos::IsEmptyCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta)
{
    return IsEmptyCampoFicha(GetFicha(idExtension), szRuta);
}

bool VCCalculadorDatos::HaCambiadoCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta)
{
    return HaCambiadoCampoFicha(GetFicha(idExtension), szRuta);
}

VCDato VCCalculadorDatos::GetOldCampo(QString const &szCampo)
{
    const VCIdentificadorPrimario id(szCampo);
    // Looks the name up directly in the record's own table, so a path through a master isn't
    // followed here. An unknown name gives a negative number, which the overload below turns into
    // an empty value.
    return m_pFicha ? GetOldCampo(m_pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, id)) : VCDato();
}

VCDato VCCalculadorDatos::GetOldCampo(int nCampo)
{
    VCDato dato;
    // Rejects numbers outside the table: with 10 fields, only 0 to 9 reach the record.
    if (m_pFicha && nCampo >= 0 && nCampo < NumeroCampos(m_pFicha->GetMapTabla()))
        m_pFicha->m_pRegistro->GetOldCampo(nCampo, dato);
    return dato;
}

// --- Global variables and functions ------------------------------------------------------------------------------------

VCDato VCCalculadorDatos::GetVariableGlobal(VCIdentificadorRef const &ref)
{
    const std::optional<VCDato> dato = m_pEntorno->GetVariableGlobal(ref);
    if (!dato)
        throwErrorVariableInexistente(ref.GetTexto());
    return *dato;
}

VCDato VCCalculadorDatos::GetVariableGlobal(VCIdentificadorRef const &ref, int nElemento)
{
    const std::optional<VCDato> dato = m_pEntorno->GetVariableGlobal(ref, nElemento);
    // Names the element too: element 3 of a variable X is reported as X[3].
    if (!dato)
        throwErrorVariableInexistente(QStringLiteral("%1[%2]").arg(ref.GetTexto()).arg(nElemento));
    return *dato;
}

VCDato VCCalculadorDatos::RunMapFuncion(VCMapObjeto const *pFuncion, QList<VCDato> &argumentos)
{
    // The holder frees the processor on every way out, also when an exception passes. The result
    // is copied into the return value before that.
    const VCProcesadorDestroyer pProcesador(PreparaFuncion(*m_pEntorno, pFuncion, argumentos));
    if (pProcesador->EjecutarProceso(pFuncion, nullptr, nullptr))
        return pProcesador->m_datoRetorno;
    // A run that returns false isn't always an error: if GetFin() is set, the function just gives
    // an empty value. Otherwise a QString is thrown, so a handler must catch that type.
    if (!pProcesador->GetFin())
        throw QCoreApplication::translate("VCCalculador", "La función %1 no ha podido terminar").arg(pFuncion->GetNombre());
    return VCDato();
}
