// Dependencies between fields through their formulas, and formulas that consist of a field.
#include "campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/tabla.h"
#include <QSet>
#include <algorithm>

// Finds which fields a field's value or pointer depends on, and resolves formulas that are just a
// field or a path of fields. The dependency tests start from the formula that gives a field its
// value: its own formula if it is computed, otherwise its initial contents. The lookups take the
// path from the formula's text and search a table for the pointer it starts with, the fields along
// it, or its last field.
static VCFormula const &FormulaDelValor(VCMapObjeto const *pCampo)
{
    return EsCampoFormula(GetTipoCampo(pCampo)) ? GetFormulaCampo(pCampo) : GetContenidoInicialCampo(pCampo);
}

// Looks only at the initial contents. A reference of the field to itself doesn't count.
bool DependeDeOtrosCampos(VCMapObjeto const *pCampo)
{
    const QList<VCIdentificadorPrimario> campos = GetContenidoInicialCampo(pCampo).GetCampos();
    return std::any_of(
        campos.begin(), campos.end(), [pCampo](VCIdentificadorPrimario const &id) { return id != pCampo->GetIdentificador(); });
}

// Follows the references from field to field and returns false if they lead back to pCampo. If A
// uses B and B uses A, the walk from A takes B, then meets A. Without a parent table, only direct
// references are checked.
bool EsOK_ControlRedundanciaFormulasCampo(VCMapObjeto const *pCampo)
{
    VCMapObjeto const *pTabla = pCampo->GetObjetoPadre();
    QList<VCIdentificadorPrimario> pendientes = FormulaDelValor(pCampo).GetCampos();
    QSet<VCIdentificadorPrimario> vistos;
    while (!pendientes.isEmpty()) {
        const VCIdentificadorPrimario id = pendientes.takeLast();
        if (id == pCampo->GetIdentificador())
            return false;
        // Ends the walk on a cycle without pCampo. If A uses B, and B and C use each other, the
        // result for A is true and the result for B is false.
        if (vistos.contains(id))
            continue;
        vistos.insert(id);
        if (VCMapObjeto const *pOtro = pTabla ? GetCampoByIDPrimario(pTabla, id) : nullptr)
            pendientes += FormulaDelValor(pOtro).GetCampos();
    }
    return true;
}

bool CampoPunteroIndirectoDependeDelCampo(VCMapObjeto const *pCampo, VCMapObjeto const *pOtro)
{
    VCListaFormulas const &formulas = GetFormulasDeResolucionCampo(pCampo);
    return std::any_of(formulas.begin(), formulas.end(),
        [pOtro](VCFormula const &formula) { return formula.DependeDelCampo(pOtro->GetIdentificador()); });
}

// The table's code index decides the dependency: the code field and the fields of the index's
// parts count. For SingularPorIndice, the fields in the resolution formulas count too.
bool CampoPunteroSingularDePluralDependeDelCampo(VCMapObjeto const *pCampo, VCMapObjeto const *pOtro)
{
    VCMapObjeto const *pTabla = pCampo->GetObjetoPadre();
    VCMapObjeto const *pIndice = pTabla ? GetIndiceCodigo(pTabla) : nullptr;
    if (!pIndice)
        return false;
    if (EsCampoCodigo(pOtro))
        return true;
    for (int i = 0; VCMapObjeto const *pParte = GetParteIndice(pIndice, i); i++) {
        if (GetMapCampoParte(pParte) == pOtro)
            return true;
    }
    return GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::SingularPorIndice
        && CampoPunteroIndirectoDependeDelCampo(pCampo, pOtro);
}

// Returns the path in a formula without the prefix that marks a field; empty if the formula is no field or path.
static QString RutaDeFormula(VCFormula const &formula)
{
    const int eClase = formula.GetClase();
    return eClase == VCFormula::eCampo || eClase == VCFormula::eRutaCampo ? formula.GetTextoCompacto().mid(1) : QString();
}

// Returns the pointer field at the start of a path with one or two parts. *pCampoEnlazado is
// written only if the second part is found in the linked table, so the caller must initialize it.
VCMapObjeto *GetCampoPunteroFormula(VCFormula const &formula, VCMapObjeto const *pTabla, VCIdentificadorPrimario *pCampoEnlazado)
{
    const QStringList partes = RutaDeFormula(formula).split(QLatin1Char('.'));
    // Splitting an empty path gives one empty part, so first() is valid below.
    if (partes.size() > 2 || !pTabla)
        return nullptr;
    VCMapObjeto *pCampo = GetCampoByIDPrimario(pTabla, VCIdentificadorPrimario(partes.first()));
    if (!pCampo || GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Ninguno)
        return nullptr;
    if (partes.size() == 2 && pCampoEnlazado) {
        VCMapObjeto const *pEnlazada = GetMapTablaEnlazada(pCampo);
        if (VCMapObjeto const *pSegundo
            = pEnlazada ? GetCampoByIDPrimario(pEnlazada, VCIdentificadorPrimario(partes.last())) : nullptr)
            *pCampoEnlazado = pSegundo->GetIdentificador();
    }
    return pCampo;
}

void GetCampoDescompuestoFormula(VCFormula const &formula, VCMapObjeto const *pTabla, QList<VCMapObjeto *> &campos)
{
    campos.clear();
    int nColumna = 0;
    const QString szRuta = RutaDeFormula(formula);
    if (!szRuta.isEmpty())
        RecorreRutaCampo(pTabla, szRuta, nColumna, &campos);
}

VCMapObjeto *GetMapCampoFormula(VCFormula const &formula, VCMapObjeto const *pTabla, int *pnColumna)
{
    int nColumna = 0;
    const QString szRuta = RutaDeFormula(formula);
    VCMapObjeto *pCampo = pTabla && !szRuta.isEmpty() ? GetCampoByIDCompuesto(pTabla, szRuta, nColumna) : nullptr;
    if (pnColumna)
        *pnColumna = nColumna;
    return pCampo;
}

// Returns null if the lookup reports a column other than 0, although GetMapCampoFormula() returns
// the field in that case.
VCMapObjeto *GetCampoFinalFormula(VCFormula const &formula, VCMapObjeto const *pTabla)
{
    int nColumna = 0;
    VCMapObjeto *pCampo = GetMapCampoFormula(formula, pTabla, &nColumna);
    return nColumna == 0 ? pCampo : nullptr;
}
