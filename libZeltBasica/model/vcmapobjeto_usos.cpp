// Finds out who uses an object, what an object uses, and which objects contain a text.
#include "vcmapobjeto.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/instruccion.h"
#include "filaobjeto.h"
#include "vcfoundmapobjetos.h"
#include "model/values/vcidentificadortotalconusos.h"
#include "vcmapobjdetabla.h"
#include <QSet>
#include <array>
#include <bitset>
#include <optional>

namespace {

// Walks an object's property rows and then its children, in two ways. Usa() and ReuneUsos() take a
// pointer to the object searched for and test whether a row or formula leads to it.
// RecorreDependencias() and BuscaAlguno() work the other way round: they turn what each row refers
// to into full identifiers, which the caller compares or collects, and VCTiposBuscados limits the
// rows they read. The public methods choose between these walks; the searches for a script path or
// a text have their own recursion.
bool UsaEnFormula(VCFilaObjeto const &fila, VCMapObjeto const *pTabla, VCFormula const &formula, VCObjetoBuscado const &buscado)
{
    return buscado.PuedeEstar(formula) && fila.pObjeto->OnUsasMapObjetoEnFormula(buscado.pObjeto, &formula, pTabla);
}

// Stops at the first hit. The object's own rows are tested before its children, which are searched
// by the same rules.
bool Usa(VCMapObjeto const *pObjeto, VCObjetoBuscado const &buscado)
{
    for (int n = 0; n < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); n++) {
        const VCFilaObjeto fila(pObjeto, n);
        if (buscado.PuedeEstar(fila)) {
            if (pObjeto->GetObjetoPropiedad(n) == buscado.pObjeto)
                return true;
            // A control path runs through several objects, and being any step of it counts as a
            // use.
            if (fila.EsSendaControl() && fila.ObjetosSenda().contains(buscado.pObjeto))
                return true;
        }
        // Formulas that are stored together as one text (parameters) aren't searched here.
        if (fila.EsFormula() && (fila.eDato != EMITipoDeDato::SegunObjeto || fila.eEfectivo == EMITipoDeDato::Formula)) {
            // The walk over the formulas can't be broken off, so the flag makes the remaining
            // calls do nothing. The walk over the children below works the same way.
            bool bUsa = false;
            fila.RecorreFormulas([&](VCFormula const &formula, int, VCIdentificadorPrimario const *) {
                bUsa = bUsa || UsaEnFormula(fila, fila.Tabla(), formula, buscado);
            });
            if (bUsa)
                return true;
        }
    }
    bool bUsa = false;
    RecorreHijos(pObjeto, [&](VCMapObjeto const *pHijo) { bUsa = bUsa || Usa(pHijo, buscado); });
    return bUsa;
}

// Unlike Usa(), goes on after a hit and notes each one, so a row with three matching formulas
// gives three entries with the same row number. A row that leads directly to the object is noted
// once, because the other branches are then skipped.
void ReuneUsos(VCMapObjeto const *pObjeto, VCObjetoBuscado const &buscado, QList<VCInspectorUsoItem> &usos)
{
    for (int n = 0; n < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); n++) {
        const VCFilaObjeto fila(pObjeto, n);
        const auto anota = [&] { usos.append(VCInspectorUsoItem(pObjeto, n)); };
        if (buscado.PuedeEstar(fila) && pObjeto->GetObjetoPropiedad(n) == buscado.pObjeto) {
            anota();
        } else if (fila.EsFormula()) {
            // In these lists a tube pairs an identifier with each formula, and the identifier can
            // name a field of the destination table. Such a field is used even if no formula
            // mentions it.
            const bool bPares = fila.eDato == EMITipoDeDato::ListaIdFormulas && EsTubo(pObjeto)
                && buscado.pObjeto->GetTipo() == EMITipoMapObjeto::Campo;
            VCMapObjeto const *pDestino = bPares ? TablaDestino(pObjeto) : nullptr;
            fila.RecorreFormulas([&](VCFormula const &formula, int, VCIdentificadorPrimario const *pID) {
                // The parent is compared too, because fields of different tables can share an
                // identifier: if tables A and B both have a field X, only the one in the
                // destination table counts.
                const bool bEsCampo = pDestino && pID && *pID == buscado.id && buscado.pObjeto->GetObjetoPadre() == pDestino;
                if (bEsCampo || UsaEnFormula(fila, fila.Tabla(), formula, buscado))
                    anota();
            });
        } else if (fila.EsSendaControl() && buscado.PuedeEstar(fila)) {
            for (VCMapObjeto const *pPaso : fila.ObjetosSenda()) {
                if (pPaso == buscado.pObjeto)
                    anota();
            }
        }
    }
    RecorreHijos(pObjeto, [&](VCMapObjeto const *pHijo) { ReuneUsos(pHijo, buscado, usos); });
}

// The kinds of main object to search for, and whether to search for plural links. Filas() excludes the property rows that
// can't refer to them: large solutions contain millions of values, and most needn't be read.
class VCTiposBuscados
{
public:
    VCTiposBuscados() { m_tipos.set(); }                 // all kinds; no plural links
    // Starts with the formula rows excluded, as they are the costly ones to analyse, and admits
    // them only if some kind searched for can be named in a formula.
    explicit VCTiposBuscados(QSet<VCIdentificadorTotal> const &buscados) : m_bFormulas(false)
    {
        for (VCIdentificadorTotal const &id : buscados) {
            // An invalid kind would be outside the bitset, and set() would throw.
            if (EsTipoMapObjeto(id.GetTipo()))
                m_tipos.set(std::size_t(id.GetTipo()));
            m_bFormulas = m_bFormulas || SeNombraEnFormulas(id.GetTipo());
            m_bHistoricos = m_bHistoricos || id.GetTipo() == EMITipoMapObjeto::Historico;
        }
    }
    // Returns the rows of a kind that may refer to what is searched for.
    std::vector<int> const &Filas(EMITipoMapObjeto eTipo) const
    {
        // Worked out the first time a kind is asked for. The optional tells "not yet worked out"
        // from "no rows". As this const method writes to the cache, one instance must not be
        // shared between threads without a lock.
        std::optional<std::vector<int>> &filas = m_filas[std::size_t(eTipo)];
        if (!filas) {
            filas.emplace();
            for (int n = 0; n < VCMapObjeto::GetNumeroPropiedades(eTipo); n++) {
                if (PuedenEstar(GetMapPropiedad(eTipo)[n]))
                    filas->push_back(n);
            }
        }
        return *filas;
    }
    void Adelanta(VCMapObjeto const *pObjeto) const      // prefetches the values of the rows in Filas()
    {
        // Maps a row number to the place of its value in the object. A prefetch is only a hint, so
        // these calls affect speed and not results.
        quint16 const *anPosiciones = _apMapinfoObjetos[int(pObjeto->GetTipo())]->anPosiciones;
        for (int n : Filas(pObjeto->GetTipo()))
            __builtin_prefetch(pObjeto->Hueco(anPosiciones[n]));
    }
    // Recognises a row that is stored as a plain identifier but that the object resolves to a
    // Historico. Tests on references alone would miss it.
    bool EsHistorico(VCFilaObjeto const &fila) const
    {
        return m_bHistoricos && fila.eEfectivo == EMITipoDeDato::Identificador
            && fila.pObjeto->ResuelveTipoMapObjetoPropiedad(fila.n) == EMITipoMapObjeto::Historico;
    }

private:
    bool PuedenEstar(VCMapinfoPropiedad const &fila) const
    {
        // Builds a mask with one bit per type and tests the row's bit. For types numbered 3 and 5
        // the mask is 8 + 32 = 40, and a row of type 5 gives 32 & 40, which isn't 0. The type
        // numbers must stay below 32.
        const auto es = [&fila](auto... eDatos) { return (1u << int(fila.eDato) & (... | (1u << int(eDatos)))) != 0; };
        using D = EMITipoDeDato;
        // The first two types are kept whatever is searched for, since only the value or the
        // object tells what they refer to. A reference row declares its kind, so it can be
        // excluded without reading a value.
        return es(D::IdentificadorTotal, D::SegunObjeto) || (m_bFormulas && es(D::Formula, D::ListaFormulas, D::ListaIdFormulas))
            || (es(D::Referencia) && EsTipoMapObjeto(fila.eRefiere) && m_tipos[std::size_t(fila.eRefiere)])
            || (m_bHistoricos && fila.eRefiere == EMITipoMapObjeto::Historico);
    }

    mutable std::array<std::optional<std::vector<int>>, NumeroTiposMapObjeto> m_filas;     // cache of Filas()
    std::bitset<NumeroTiposMapObjeto> m_tipos;
    bool m_bFormulas = true;
    bool m_bHistoricos = false;
};

// Calls anota(full identifier, object, row) for each object of the kinds in tipos that pObjeto itself depends on, and for
// some objects of other kinds. Row -1 is the associated table.
template <typename Anota>
void RecorreSusDependencias(VCMapObjeto const *pObjeto, VCTiposBuscados const &tipos, Anota const &anota)
{
    // The associated table isn't held in a property row, so the loop below wouldn't find it. It is
    // reported without consulting tipos.
    if (pObjeto->EsObjetoAsociadoTabla())
        anota(VCIdentificadorTotal(EMITipoMapObjeto::Tabla, static_cast<VCMapObjDeTabla const *>(pObjeto)->GetTablaAsociada()), pObjeto, -1);
    for (int n : tipos.Filas(pObjeto->GetTipo())) {
        const VCFilaObjeto fila(pObjeto, n);
        const bool bTexto = fila.eDato == EMITipoDeDato::SegunObjeto;
        // A row whose type depends on the object holds its value as text, which must first be
        // parsed into a local identifier. A row of a fixed type is read in place.
        if (fila.eEfectivo == EMITipoDeDato::Referencia || (bTexto && fila.eEfectivo == EMITipoDeDato::Texto)) {
            VCIdentificadorRef deTexto;
            if (bTexto)
                deTexto.SetID(fila.Texto());
            VCIdentificadorRef const &ref = bTexto ? deTexto : fila.Valor<VCIdentificadorRef>();     // no copy: most are empty
            const EMITipoMapObjeto eTipo = pObjeto->ResuelveTipoMapObjetoPropiedad(n);
            const bool bSegura = fila.eEfectivo == EMITipoDeDato::Referencia;     // other texts may not be references
            // A true reference is reported even if its object doesn't exist. A text is reported
            // only if an object of the resolved kind is found under it, which keeps ordinary words
            // out.
            if (!ref.IsEmpty() && (bSegura || (EsTipoMapObjeto(eTipo) && GetEstibador()->GetObjeto(eTipo, ref))))
                anota(VCIdentificadorTotal(eTipo, ref), pObjeto, n);
        } else if (fila.eEfectivo == EMITipoDeDato::IdentificadorTotal) {
            VCIdentificadorTotal deTexto;
            if (bTexto)
                deTexto.SetIDCompuesto(fila.Texto());
            VCIdentificadorTotal const &total = bTexto ? deTexto : fila.Valor<VCIdentificadorTotal>();
            if (!total.IsEmpty())
                anota(total, pObjeto, n);
        } else if (tipos.EsHistorico(fila)) {
            // The row holds only a plain identifier, so the object must be found to get its full
            // one. If it isn't found, nothing is reported.
            if (VCMapObjeto const *pUsado = pObjeto->GetObjetoPropiedad(n))
                anota(VCIdentificadorTotal(pUsado->GetTipo(), pUsado->GetFullID()), pObjeto, n);
        } else if (fila.EsFormula() && !(bTexto && fila.eEfectivo != EMITipoDeDato::Formula)) {
            fila.RecorreFormulas([&](VCFormula const &formula, int, VCIdentificadorPrimario const *) {
                QString const &sz = formula.GetFormula();
                // A cheap test that avoids setting up a calculator: a formula such as "1 + 2",
                // with none of these characters, is taken to name no main object.
                if (!sz.contains(QLatin1Char('$')) && !sz.contains(QLatin1Char('~')) && !sz.contains(QLatin1Char(':')))
                    return;
                QList<VCMapObjeto const *> objetos;
                VCCalculador(pObjeto).GetMainObjetosFormula(formula, objetos);
                for (VCMapObjeto const *pUsado : qAsConst(objetos))
                    anota(VCIdentificadorTotal(pUsado->GetTipo(), pUsado->GetFullID()), pObjeto, n);
            });
        }
    }
}

// Like RecorreSusDependencias(), but includes the dependencies of all objects below.
template <typename Anota>
void RecorreDependencias(VCMapObjeto const *pObjeto, VCTiposBuscados const &tipos, Anota const &anota)
{
    RecorreSusDependencias(pObjeto, tipos, anota);
    RecorreHijos(pObjeto, [&](VCMapObjeto const *pHijo) { RecorreDependencias(pHijo, tipos, anota); });
}

// True if the object or one below it depends on an object in buscados. Prefetches the next children while it reads one: the
// objects of a solution are rarely in the processor's cache, and waiting for memory would take most of the time.
bool BuscaAlguno(VCMapObjeto const *pObjeto, QSet<VCIdentificadorTotal> const &buscados, VCTiposBuscados const &tipos)
{
    bool bUsa = false;
    RecorreSusDependencias(pObjeto, tipos, [&](VCIdentificadorTotal const &usado, VCMapObjeto const *, int) {
        // What an automatic object itself uses doesn't count, but its children are still visited
        // and judged on their own.
        bUsa = bUsa || (!pObjeto->EsObjetoAuto() && buscados.contains(usado));
    });
    for (int i = 0; i < VCMapObjeto::GetNumeroTiposSubObjetos(pObjeto->GetTipo()) && !bUsa; i++) {
        // Written as plain loops because the prefetching needs to see the next siblings, and
        // because both loops can then end at the first hit.
        const QList<VCMapObjeto *> hijos = pObjeto->HijosEnOrden(VCMapObjeto::GetTipoSubObjeto(pObjeto->GetTipo(), i));
        for (int n = 0; n < hijos.size() && !bUsa; n++) {
            // Works in two stages, because finding a child's values requires reading the child
            // itself. At n = 0 it fetches child 4 and the values of child 2, whose own memory was
            // requested earlier if it wasn't among the first four.
            if (n + 4 < hijos.size())
                __builtin_prefetch(&hijos.at(n + 4)->m_bHistoricoAuto);
            if (n + 2 < hijos.size())
                tipos.Adelanta(hijos.at(n + 2));
            bUsa = BuscaAlguno(hijos.at(n), buscados, tipos);
        }
    }
    return bUsa;
}

}

// --- Who uses an object ------------------------------------------------------------------------------------------------

bool VCMapObjeto::UsasElObjeto(VCMapObjeto const *pOtro) const
{
    return pOtro && Usa(this, VCObjetoBuscado(pOtro));
}

bool VCMapObjeto::UsasElObjeto(VCMapObjeto const *pOtro, VCIdentificadorTotalConUsos &usos) const
{
    if (!pOtro)
        return false;
    // Only an empty record is given this object's identity. A record already in use keeps its own
    // and gathers further uses, so the result below compares counts to tell whether this call
    // added some.
    if (usos.IsEmpty()) {
        usos.SetID(GetFullID().GetBytes());
        usos.SetTipo(m_eTipo);
    }
    const int nAntes = usos.m_aUsos.size();
    ReuneUsos(this, VCObjetoBuscado(pOtro), usos.m_aUsos);
    return usos.m_aUsos.size() > nAntes;
}

// Formulas can name main objects, fields of the formula's table, and variables of their own main object.
bool VCMapObjeto::OnUsasMapObjetoEnFormula(VCMapObjeto const *pOtro, VCFormula const *pFormula, VCMapObjeto const *pTabla) const
{
    QList<VCMapObjeto const *> objetos;
    VCCalculador calculador(this, pTabla);
    // The kind of pOtro decides what is extracted from the formula. A field without a table, or
    // any other kind, leaves the list empty and gives false.
    if (EsPrincipal(pOtro))
        calculador.GetMainObjetosFormula(*pFormula, objetos);
    else if (pOtro->GetTipo() == EMITipoMapObjeto::Campo && pTabla)
        calculador.GetCamposFormula(*pFormula, objetos);
    else if (pOtro->GetTipo() == EMITipoMapObjeto::Variable)
        calculador.GetVariablesLocalesFormula(*pFormula, objetos);
    return objetos.contains(pOtro);
}

// One VCTiposBuscados serves the whole recursion, so the rows of a kind are worked out once and
// not for each object.
bool UsaAlguno(VCMapObjeto const *pObjeto, QSet<VCIdentificadorTotal> const &buscados)
{
    return BuscaAlguno(pObjeto, buscados, VCTiposBuscados(buscados));
}

bool VCMapObjeto::UsasElObjeto(VCIdentificadorTotal const &id) const
{
    bool bUsa = false;
    // Compares identifiers, so a reference to an object that doesn't exist is found too. Unlike
    // UsaAlguno(), this counts automatic objects and walks the whole tree even after a hit.
    RecorreDependencias(this, VCTiposBuscados({id}), [&](VCIdentificadorTotal const &usado, VCMapObjeto const *, int) { bUsa = bUsa || usado == id; });
    return bUsa;
}

bool VCMapObjeto::UsasElObjeto(VCIdentificadorTotal const &id, VCIdentificadorTotalConUsos &usos) const
{
    // Collects into a local record, so usos is replaced as a whole on success and left untouched
    // when the result is false. The overload that takes a pointer appends instead.
    VCIdentificadorTotalConUsos hallados(m_eTipo, GetFullID());
    RecorreDependencias(this, VCTiposBuscados({id}), [&](VCIdentificadorTotal const &usado, VCMapObjeto const *pQuien, int n) {
        if (usado == id)
            hallados.m_aUsos.append(VCInspectorUsoItem(pQuien, n));
    });
    if (hallados.m_aUsos.isEmpty())
        return false;
    usos = hallados;
    return true;
}

// --- What an object uses -----------------------------------------------------------------------------------------------

void VCMapObjeto::GetObjetosQueUsas(QList<VCIdentificadorTotal> &usados) const
{
    // Starts with what the caller already has, so a list can be built up over several objects
    // without repeats. New entries keep the order in which they are found.
    QSet<VCIdentificadorTotal> vistos;
    for (VCIdentificadorTotal const &usado : qAsConst(usados))
        vistos.insert(usado);
    RecorreDependencias(this, VCTiposBuscados(), [&](VCIdentificadorTotal const &usado, VCMapObjeto const *, int) {
        if (!vistos.contains(usado)) {
            vistos.insert(usado);
            usados.append(usado);
        }
    });
}

void VCMapObjeto::GetObjetosQueUsas(QList<VCIdentificadorTotalConUsos> &usados) const
{
    // Maps an identifier to its position in usados, so repeated uses are added to the same entry
    // without searching the list.
    QHash<VCIdentificadorTotal, int> lugares;
    for (int i = 0; i < usados.size(); i++)
        lugares.insert(usados.at(i), i);
    RecorreDependencias(this, VCTiposBuscados(), [&](VCIdentificadorTotal const &usado, VCMapObjeto const *pQuien, int n) {
        const int nLugar = lugares.value(usado, -1);
        if (nLugar < 0) {
            lugares.insert(usado, usados.size());
            usados.append(VCIdentificadorTotalConUsos(usado));
        }
        // nLugar was read before the append, so it is still -1 for a new entry, which is now the
        // last one. With 3 entries before, the new one is at 3, and size() - 1 = 4 - 1 gives the
        // same place.
        usados[nLugar < 0 ? usados.size() - 1 : nLugar].m_aUsos.append(VCInspectorUsoItem(pQuien, n));
    });
}

void VCMapObjeto::GetObjetosQueUsas(EMITipoMapObjeto eTipo, QList<VCIdentificadorRef> &usados) const
{
    QList<VCIdentificadorTotal> todos;
    GetObjetosQueUsas(todos);
    // The result replaces the caller's list here, whereas the other overloads add to it.
    usados.clear();
    for (VCIdentificadorTotal const &usado : qAsConst(todos)) {
        if (usado.GetTipo() == eTipo)
            usados.append(usado);
    }
}

void VCMapObjeto::GetObjetosQueUsasDeTuCaja(QList<VCIdentificadorTotal> &usados) const
{
    VCMapCaja const *pCaja = GetCaja();
    // In these cases usados is returned unchanged.
    if (!EsPrincipal(this) || !pCaja)
        return;
    GetObjetosQueUsas(usados);
    const auto ajeno = [pCaja](VCIdentificadorTotal const &usado) {
        QString szCaja;
        VCIdentificadorPrimario id;
        usado.Partir(szCaja, id);
        return szCaja != pCaja->m_szID;
    };
    // Filters the whole list, including entries the caller passed in, so afterwards only objects
    // of this box remain.
    usados.erase(std::remove_if(usados.begin(), usados.end(), ajeno), usados.end());
}

bool VCMapObjeto::UsasElScript(QString const &szPath) const
{
    // Macros in a path are resolved through the box, and only for a main object. Without one, the
    // stored text is compared as it is.
    VCMapCaja const *pCaja = EsPrincipal(this) ? GetCaja() : nullptr;
    for (int n = 0; n < GetNumeroPropiedades(m_eTipo); n++) {
        const VCFilaObjeto fila(this, n);
        if (fila.eEfectivo != EMITipoDeDato::SendaScript)
            continue;
        // A copy, because the macros are expanded in place and the stored path must not change.
        QString szSenda = fila.Texto();
        if (pCaja)
            pCaja->ResolverMacrosJavaScript_Path(szSenda);
        if (szSenda == szPath)
            return true;
    }
    bool bUsa = false;
    RecorreHijos(this, [&](VCMapObjeto const *pHijo) { bUsa = bUsa || pHijo->UsasElScript(szPath); });
    return bUsa;
}

// --- Which objects hold a text -----------------------------------------------------------------------------------------

static bool ContienePropiedad(VCFilaObjeto const &fila, QString const &szTexto, Qt::CaseSensitivity eMayusculas)
{
    const auto contiene = [&](QString const &sz) { return sz.contains(szTexto, eMayusculas); };
    // A JavaScript formula is searched in the form that GetFormulaJavaScript() gives, not in the
    // one from GetFormula().
    const auto contieneFormula = [&](VCFormula const &formula) {
        return contiene(formula.AnalizaTipoLenguaje() == VCFormula::eJavaScript ? formula.GetFormulaJavaScript() : formula.GetFormula());
    };
    // Goes by the declared type, not the effective one, so a row whose type depends on the object
    // is searched as text whatever it represents.
    switch (fila.eDato) {
    case EMITipoDeDato::Identificador: return contiene(fila.Valor<VCIdentificadorPrimario>().GetTexto());
    case EMITipoDeDato::Referencia: return contiene(fila.Valor<VCIdentificadorRef>().GetTexto());
    case EMITipoDeDato::IdentificadorTotal: return contiene(fila.Valor<VCIdentificadorTotal>().GetTexto());
    case EMITipoDeDato::TextoIdiomas: {
        QMap<int, QString> const &textos = fila.Valor<VCStringsMapIdiomas>().m_aszTextos;
        return std::any_of(textos.begin(), textos.end(), contiene);
    }
    case EMITipoDeDato::Texto:
    case EMITipoDeDato::SegunObjeto:
    case EMITipoDeDato::SendaControl:
    case EMITipoDeDato::SendaScript: return contiene(fila.Texto());
    case EMITipoDeDato::ListaTextos: {
        QStringList const &textos = fila.Valor<QStringList>();
        return std::any_of(textos.begin(), textos.end(), contiene);
    }
    case EMITipoDeDato::Formula:
    case EMITipoDeDato::ListaFormulas:
    case EMITipoDeDato::ListaIdFormulas: {
        bool bContiene = false;
        fila.RecorreFormulas([&](VCFormula const &formula, int, VCIdentificadorPrimario const *pID) {
            bContiene = bContiene || (pID && contiene(pID->GetTexto())) || contieneFormula(formula);
        });
        return bContiene;
    }
    default:
        // For the first row of an instruction, the description of the command is searched instead
        // of the stored value. Other values are searched as converted to text, so "12" finds the
        // number 120.
        if (fila.pObjeto->GetTipo() == EMITipoMapObjeto::Instruccion && fila.n == 0)
            return contiene(GetDescripcionComandoInstruccion(fila.pObjeto));
        return contiene(fila.pObjeto->variantDataPropiedad(fila.n).toString());
    }
}

void VCMapObjeto::GetObjetosByContent(QString const &szTexto, VCFoundMapObjetos &hallados, Qt::CaseSensitivity eMayusculas) const
{
    const auto contiene = [&](QString const &sz) { return sz.contains(szTexto, eMayusculas); };
    // Holds row numbers together with the codes for identifier, name and comments, so those codes
    // must not coincide with a row number. An empty szTexto is contained in any string, so it
    // matches them all.
    QList<int> aCodigos;
    if (contiene(m_identificador.GetTexto()))
        aCodigos.append(VCFoundMOItem::Identificador);
    if (std::any_of(m_nombres.m_aszTextos.begin(), m_nombres.m_aszTextos.end(), contiene))
        aCodigos.append(VCFoundMOItem::Nombre);
    if (contiene(m_szComentarios))
        aCodigos.append(VCFoundMOItem::Comentarios);
    for (int n = 0; n < GetNumeroPropiedades(m_eTipo); n++) {
        if (ContienePropiedad(VCFilaObjeto(this, n), szTexto, eMayusculas))
            aCodigos.append(n);
    }
    if (!aCodigos.isEmpty())
        hallados.add(this, aCodigos);

    for (int i = 0; i < GetNumeroTiposSubObjetos(m_eTipo); i++) {
        const EMITipoMapObjeto eHijo = GetTipoSubObjeto(m_eTipo, i);
        // Children with a physical order are read from their sublist, which keeps that order. The
        // others, or those without a sublist, are looked for in the subcaja.
        if (Sublista const *pLista = EsOrdenFisico(eHijo) ? GetSublista(eHijo) : nullptr) {
            for (VCMapObjeto const *pHijo : *pLista)
                pHijo->GetObjetosByContent(szTexto, hallados, eMayusculas);
        } else if (Subcaja const *pHijos = GetSubcaja(eHijo)) {
            for (VCMapObjeto const *pHijo : *pHijos)
                pHijo->GetObjetosByContent(szTexto, hallados, eMayusculas);
        }
    }
    // The associated table isn't a property row either, so it is tested apart and added in a
    // second call, after the matches of the children.
    VCMapObjDeTabla const *pDeTabla = dynamic_cast<VCMapObjDeTabla const *>(this);
    if (pDeTabla && contiene(pDeTabla->GetTablaAsociada().GetTexto()))
        hallados.add(this, VCFoundMOItem::TablaAsociada);
}
