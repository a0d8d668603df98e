/*
 * Runs searches, processes and functions on a processor's data and gives the result to the caller
 * as a new processor. A search first builds a question processor with an empty record, which the
 * caller's function may fill in. VCEjecucionBusqueda then takes the values from its formulas and
 * fields, looks them up in the index of each active component and merges the record lists. The
 * merged list becomes a list processor, which is filtered and reversed if the search says so. A
 * process instead leaves its output in the main processor, from where SueltaSalida detaches it.
 */
#include "objetosdatos.h"
#include "catalogue/data/busqueda.h"
#include "catalogue/data/componentebusqueda.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/processes/funcion.h"
#include "formula/vcformula.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcrunvariables.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "vcfichadatos.h"
#include "vcindicebuscado.h"
#include "vcprocesadorfichadatos.h"
#include "vcprocesadorlistadatos.h"
#include <QScopeGuard>

namespace {
// Runs the components of a search. Each one uses an index.
class VCEjecucionBusqueda
{
public:
    // Keeps only a reference, so the question processor must outlive this object.
    explicit VCEjecucionBusqueda(VCProcesadorFichaDatos &pregunta) : m_pregunta(pregunta) {}
    bool Busca(VCMapObjeto const *pBusqueda, VCTabladir &tabladir) const;

private:
    // An empty formula counts as true: a component without a condition is active, and a word
    // search without the formula requires all the words.
    bool EsCierta(VCFormula const &formula) const { return formula.IsEmpty() || m_pregunta.CalcularValor(formula).EsCierto(); }
    std::optional<VCIndiceBuscado> GetIndice(VCMapObjeto const *pComponente) const;
    QList<VCDato> Valores(VCIndiceBuscado const &indice, VCListaFormulas const &formulas) const;
    bool BuscaIndice(VCMapObjeto const *pComponente, VCIndiceBuscado const &indice, VCTabladir &tabladir) const;

    VCProcesadorFichaDatos &m_pregunta;
};
}

// std::nullopt: there is no such index, or it finds records of another table.
std::optional<VCIndiceBuscado> VCEjecucionBusqueda::GetIndice(VCMapObjeto const *pComponente) const
{
    VCEntornoDatos &entorno = *m_pregunta.GetEntorno();
    const VCIdentificadorRef tabla = m_pregunta.GetMapTabla()->GetFullID();
    std::optional<VCIndiceBuscado> indice;
    // A plain index is looked up within the question's table, while a complex one is found by its
    // own reference and can lead to another table. Hence the comparison at the end: lists of
    // different tables can't be merged.
    if (GetComplejidadIndiceComponenteBusqueda(pComponente) == EMIComplejidadIndice::Normal)
        indice.emplace(entorno, tabla, GetIndiceComponenteBusqueda(pComponente));
    else if (GetComplejidadIndiceComponenteBusqueda(pComponente) == EMIComplejidadIndice::Complejo)
        indice.emplace(entorno, GetIndiceComplejoComponenteBusqueda(pComponente));
    return indice && indice->Existe() && indice->GetTablaHallada() == tabla ? indice : std::nullopt;
}

// Returns the values to search for. In an index of a table, a part without a formula gets the value of the question
// record's field. The first empty value there ends the key.
QList<VCDato> VCEjecucionBusqueda::Valores(VCIndiceBuscado const &indice, VCListaFormulas const &formulas) const
{
    QList<VCDato> valores;
    int nFormulas = qMin(indice.GetNumeroPartes(), int(formulas.size()));
    // Drops only the empty formulas at the end. With formulas for parts 0 and 2 of four, nFormulas
    // becomes 3 and the gap at part 1 stays.
    while (nFormulas > 0 && formulas[nFormulas - 1].IsEmpty())
        nFormulas--;
    if (indice.EsComplejo()) {
        // A complex index doesn't fall back on the question record. A formula that is empty in the
        // middle still adds a value, so that the later ones keep their positions.
        for (int i = 0; i < nFormulas; i++)
            valores.append(m_pregunta.CalcularFormula(formulas[i]));
        return valores;
    }
    // Stays 0 for the other index types, so that no part is skipped below. Example: with 2
    // alternative keys, 3 parts and no formulas, part 0 is read from the record, part 1 is skipped
    // and part 2 is read, which gives the key {part 0, part 2}.
    const int nClaves = indice.GetTipo() == EMITipoIndice::MultiplesClaves ? GetNumeroClavesIndice(indice.GetMapIndice()) : 0;
    const int nIndice = m_pregunta.GetMapTabla()->LocalizaObjeto(indice.GetMapIndice());
    VCRegistro const *pRegistro = m_pregunta.GetFicha()->m_pRegistro;
    for (int i = 0; i < indice.GetNumeroPartes(); i++) {
        if (i < nFormulas && !formulas[i].IsEmpty()) {
            valores.append(m_pregunta.CalcularFormula(formulas[i]));
            continue;
        }
        // The first parts are alternative keys of the same records: searching for the first one is enough.
        if (i >= 1 && i < nClaves)
            continue;
        // Leaves the loop, so formulas of later parts aren't computed either: a key is compared
        // from the left and can't have a gap.
        if (pRegistro->IsEmptyCampoParte(nIndice, i))
            break;
        VCDato dato;
        pRegistro->GetCampoParte(nIndice, i, dato);
        valores.append(dato);
    }
    return valores;
}

bool VCEjecucionBusqueda::BuscaIndice(VCMapObjeto const *pComponente, VCIndiceBuscado const &indice, VCTabladir &tabladir) const
{
    using M = EMIModoComponenteBusqueda;
    const M eModo = GetModoComponenteBusqueda(pComponente);
    // No values means no restriction. The mode doesn't apply to word indexes, which are always
    // searched by their words.
    if (!indice.EsDePalabras() && eModo == M::TodoElFichero)
        return indice.BuscaParte({}, tabladir);
    const QList<VCDato> desde = Valores(indice, GetFormulasLimiteInicialComponenteBusqueda(pComponente));
    if (indice.EsDePalabras())
        return indice.BuscaPalabras(desde, EsCierta(GetTodasLasPalabrasComponenteBusqueda(pComponente)), tabladir);
    if (eModo == M::ParteIzquierdaClave)
        return indice.BuscaParte(desde, tabladir);
    // Each limit is completed separately: a part that has a formula in neither list gets the
    // question record's value in both, which fixes that part.
    return indice.BuscaLimites(desde, Valores(indice, GetFormulasLimiteFinalComponenteBusqueda(pComponente)), tabladir);
}

// Combines the components in their order. The caller passes an empty list, which stays empty if no
// component is active; that still counts as success.
bool VCEjecucionBusqueda::Busca(VCMapObjeto const *pBusqueda, VCTabladir &tabladir) const
{
    auto const *pComponentes = pBusqueda->GetSublista(EMITipoMapObjeto::ComponenteBusqueda);
    if (!pComponentes)
        return true;
    bool bPrimero = true;
    for (VCMapObjeto const *pComponente : *pComponentes) {
        const std::optional<VCIndiceBuscado> indice = GetIndice(pComponente);
        // Checked before the condition, so a component with an unusable index makes the search
        // fail even while it is inactive.
        if (!indice)
            return false;
        if (!EsCierta(GetCondicionActivoComponenteBusqueda(pComponente)))
            continue;
        VCTabladir halladas;
        // The first active component writes straight into the result and its merge mode is
        // ignored, as crossing with an empty list would find nothing. Example: A is inactive, B
        // crosses and C removes. The result is B's records without C's.
        if (!BuscaIndice(pComponente, *indice, bPrimero ? tabladir : halladas))
            return false;
        if (std::exchange(bPrimero, false))
            continue;
        switch (GetMezclaComponenteBusqueda(pComponente)) {
        case EMIMezclaComponenteBusqueda::Cruzar: tabladir.Cruzar(halladas); break;
        case EMIMezclaComponenteBusqueda::Anadir: tabladir.Anadir(halladas, false); break;
        case EMIMezclaComponenteBusqueda::Quitar: tabladir.Quitar(halladas); break;
        }
    }
    return true;
}

VCProcesador *EjecutarBusqueda(VCMapObjeto const *pBusqueda, VCProcesador &contexto,
                               std::function<bool(VCProcesadorFichaDatos &)> const &pregunta)
{
    VCEntornoDatos &entorno = *dynamic_cast<VCConEntorno &>(contexto).GetEntorno();
    // This record goes to the final list. The question gets an empty one of its own, created from
    // it.
    std::unique_ptr<VCFichaDatos> pFicha(entorno.CreaFicha(static_cast<VCMapObjDeTabla const *>(pBusqueda)->GetTablaAsociada()));
    if (!pFicha->m_pRegistro)
        return nullptr;
    const std::unique_ptr<VCProcesadorFichaDatos> pPregunta(entorno.CreaProcesadorFicha(pFicha->CreaVacia()));
    pPregunta->InitObjetoMain(pBusqueda);
    // Only a search that is the context's main object shares its variables; in other contexts they
    // belong to something else.
    const bool bVariables = contexto.m_pMOMain == pBusqueda;
    if (bVariables)
        pPregunta->SetDatosVariablesFrom(&contexto);
    // Returns the variables on every exit from here on, also after a cancelled or failed search.
    // Declared after pPregunta, so it runs while that processor still exists.
    const auto devuelve = qScopeGuard([&] {
        if (bVariables)
            contexto.SetDatosVariablesFrom(pPregunta.get());
    });
    auto pTabladir = std::make_unique<VCTabladir>();
    // The order matters: the question must be filled in before Busca reads its values, and a
    // cancelled question skips the search.
    if ((pregunta && !pregunta(*pPregunta)) || !VCEjecucionBusqueda(*pPregunta).Busca(pBusqueda, *pTabladir))
        return nullptr;
    std::unique_ptr<VCProcesadorListaDatos> pLista(VCProcesadorListaDatos::CreaCon(pFicha.release(), std::move(pTabladir)));
    if (!GetFormulaFiltroBusqueda(pBusqueda).IsEmpty()) {
        // The filter formula is computed by the list's processor, so that one needs the search's
        // variables with the values they have after the question.
        pLista->InitObjetoMain(pBusqueda);
        pLista->SetDatosVariablesFrom(pPregunta.get());
        if (!pLista->Filtrar(GetFormulaFiltroBusqueda(pBusqueda), false, nullptr))
            return nullptr;
    }
    // After the filter, so that only the records that remain are reversed.
    if (EsInvertirListaBusqueda(pBusqueda))
        pLista->InvertirOrden();
    return pLista.release();
}

VCProcesador *PreparaFuncion(VCEntornoDatos &entorno, VCMapObjeto const *pFuncion, QList<VCDato> const &argumentos)
{
    VCProcesador *pProcesador = entorno.CreaProcesadorSinOrigen(pFuncion);
    QList<VCIdentificadorPrimario> parametros;
    GetIdVariablesFuncion(pFuncion, parametros);
    // Arguments are matched with parameters by position. With 3 parameters and 2 arguments the
    // third isn't set here; surplus arguments are ignored.
    for (int i = 0; i < qMin(parametros.size(), argumentos.size()); i++)
        pProcesador->m_pRunVariables->SetDato(parametros.at(i), argumentos.at(i));
    return pProcesador;
}

VCProcesador *SueltaSalida(VCProcesador &contexto)
{
    // Taking the output empties the member, so a second call returns null until another run leaves
    // an output.
    VCProcesador *pSalida = contexto.GetProcesadorPrincipal()->m_pProcesadorSalida.release();
    if (pSalida)
        pSalida->QuitaProcesadorPadre();
    return pSalida;
}

VCProcesador *EjecutarObjetoProceso(VCMapObjeto const *pProceso, VCProcesador &contexto, bool &bOK, QWidget *pParent)
{
    contexto.EjecutarProceso(pProceso, pParent, nullptr);
    // The result is read from the main processor after the run, not from contexto, which can be a
    // subprocess of it.
    bOK = contexto.GetProcesadorPrincipal()->m_bRetorno;
    return SueltaSalida(contexto);
}
