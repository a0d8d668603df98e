/*
 * Gives formulas their local, system and global variables. The local values sit in a
 * VCRunVariables, which AsegurarRunVariablesLocales creates at first use unless SetRunVariables
 * has supplied one; m_bRunVariablesPropias records whether the calculator must delete it. The
 * global functions check that the variable exists and return what VCRunVariables::DatoVacio makes
 * of it.
 */
#include "vccalculador.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/data/variable.h"
#include "processes/vcrunvariables.h"
#include "vcanalisisformula.h"

VCDato *VCCalculador::GetVariableLocal(VCIdentificadorPrimario const &id)
{
    AsegurarRunVariablesLocales();
    return m_pRunVariables ? m_pRunVariables->GetDato(id) : nullptr;
}

void VCCalculador::SetVariableLocal(VCIdentificadorPrimario const &id, VCDato const &dato)
{
    // The lookup also makes sure that m_pRunVariables exists, which the next call dereferences.
    if (!GetVariableLocal(id))
        throwErrorVariableInexistente(id.GetTexto());
    m_pRunVariables->SetDato(id, dato);
}

void VCCalculador::AsegurarRunVariablesLocales()
{
    // The origin has priority over the table. If both are null, no variables are created and a
    // later access tries again.
    VCMapObjeto const *pObjeto = m_pMOOrigen ? m_pMOOrigen : m_pMapTabla;
    if (!m_pRunVariables && pObjeto)
        SetRunVariables(new VCRunVariables(pObjeto), true);
}

void VCCalculador::SetRunVariables(VCRunVariables *pVariables, bool bPropias)
{
    // Setting the same pointer again must not delete it, since it is about to be stored.
    if (m_bRunVariablesPropias && m_pRunVariables != pVariables)
        delete m_pRunVariables;
    m_pRunVariables = pVariables;
    m_bRunVariablesPropias = bPropias;
}

// Hands over the pointer together with the duty to delete it: if bPropias is true, the caller now
// owns the variables.
VCRunVariables *VCCalculador::SoltarRunVariables(bool &bPropias)
{
    VCRunVariables *pVariables = m_pRunVariables;
    bPropias = m_bRunVariablesPropias;
    m_pRunVariables = nullptr;
    m_bRunVariablesPropias = false;
    return pVariables;
}

VCDato *VCCalculador::GetVariableSistema(int n)
{
    // Taken before the list grows, so InitVariablesSistema runs on the first use, when entries
    // already exist. With n = 3 the first call appends entries 0 to 3; a negative n gives entry 0.
    const bool bPrimera = m_aVariablesSistema.isEmpty();
    while (m_aVariablesSistema.size() <= qMax(0, n))
        m_aVariablesSistema.append(new VCDato);
    if (bPrimera)
        InitVariablesSistema();
    return m_aVariablesSistema.at(qMax(0, n));
}

VCDato VCCalculador::GetVariableGlobal(VCIdentificadorRef const &ref)
{
    VCMapObjeto *pVariable = GetEstibador()->GetObjeto(EMITipoMapObjeto::Variable, ref);
    if (!pVariable)
        throwErrorVariableInexistente(ref.GetTexto());
    return VCRunVariables::DatoVacio(pVariable);
}

VCDato VCCalculador::GetVariableGlobal(VCIdentificadorRef const &ref, int nElemento)
{
    VCMapObjeto *pVariable = GetEstibador()->GetObjeto(EMITipoMapObjeto::Variable, ref);
    if (!pVariable)
        throwErrorVariableInexistente(QStringLiteral("%1[%2]").arg(ref.GetTexto()).arg(nElemento));
    return VCRunVariables::DatoVacio(pVariable);
}

// --- For the evaluation ---

VCDato const *VCCalculador::BuscaVariable(VCNombreFormula const &nombre)
{
    AsegurarRunVariablesLocales();
    return m_pRunVariables ? m_pRunVariables->BuscaDato(nombre.id, nombre.nLugar) : nullptr;
}

// Reads an element beyond the end as an empty value, so that a wrong index doesn't enlarge the array.
bool VCCalculador::CargaElemento(VCNombreFormula const &nombre, int nElemento, VCValorFormula &valor)
{
    AsegurarRunVariablesLocales();
    if (nElemento < 0 || !m_pRunVariables || !m_pRunVariables->EsArray(nombre.id))
        return false;
    VCDato const *pDato = m_pRunVariables->LeeElemento(nombre.id, nElemento);
    valor = pDato ? VCValorFormula(*pDato) : VCValorFormula::VacioDeTipo(m_pRunVariables->GetTipoDato(nombre.id));
    return true;
}

int VCCalculador::MideArray(VCNombreFormula const &nombre)
{
    AsegurarRunVariablesLocales();
    if (!m_pRunVariables || !m_pRunVariables->EsArray(nombre.id))
        throwErrorVariableInexistente(nombre.szNombre);
    return m_pRunVariables->GetSizeArray(nombre.id);
}
