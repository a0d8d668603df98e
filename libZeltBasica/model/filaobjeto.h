#pragma once
#include "boxes/registry/vcmapestibador.h"
#include "formula/vccalculador.h"
#include "model/tiposdedato.h"
#include "model/vcmapobjeto.h"

// A row of a kind, for tables of them: FILA_DE(Campo, Longitud).
struct VCFilaDeTipo
{
    EMITipoMapObjeto eTipo;
    int n;
};
#define FILA_DE(Tipo, Constante) VCFilaDeTipo {EMITipoMapObjeto::Tipo, Fila##Tipo::Constante}

// A property row of an object for those who look through all of them: renames, searches for uses, error checks. Where the
// object decides what its text means, eEfectivo tells it, unless the text is empty.
struct VCFilaObjeto
{
    VCFilaObjeto(VCMapObjeto const *p, int nFila)
        : pObjeto(p)
        , n(nFila)
        , eDato(VCMapObjeto::GetTipoDeDatoPropiedad(p->GetTipo(), nFila))
        , eEfectivo(eDato == EMITipoDeDato::SegunObjeto && !Texto().isEmpty() ? p->ResuelveTipoDeDatoPropiedad(nFila) : eDato)
    {
    }

    template <typename T>
    T const &Valor() const { return *static_cast<T const *>(pObjeto->GetDataPropiedad(n)); }
    QString const &Texto() const { return Valor<QString>(); }
    bool EsFormula() const { return eEfectivo == EMITipoDeDato::Formula || eEfectivo == EMITipoDeDato::ListaFormulas || eEfectivo == EMITipoDeDato::ListaIdFormulas; }
    template <std::size_t N>
    bool EstaEn(VCFilaDeTipo const (&aFilas)[N]) const
    {
        return std::any_of(std::begin(aFilas), std::end(aFilas), [this](VCFilaDeTipo const &f) { return f.eTipo == pObjeto->GetTipo() && f.n == n; });
    }
    bool EsSendaControl() const { return eEfectivo == EMITipoDeDato::SendaControl; }

    // Where its objects are looked for; null when there is no table or it isn't loaded.
    VCMapObjeto const *Tabla() const
    {
        VCIdentificadorRef tabla;
        const_cast<VCMapObjeto *>(pObjeto)->GetTablaPropiedad(n, tabla);
        return tabla.IsEmpty() ? nullptr : GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
    }

    // Its formulas in order: f(formula, place, identifier of the pair or null).
    template <typename F>
    void RecorreFormulas(F f) const
    {
        if (eDato == EMITipoDeDato::Formula) {
            f(Valor<VCFormula>(), 0, nullptr);
        } else if (eDato == EMITipoDeDato::ListaFormulas) {
            VCListaFormulas const &formulas = Valor<VCListaFormulas>();
            for (int i = 0; i < formulas.size(); i++)
                f(formulas.at(i), i, nullptr);
        } else if (eDato == EMITipoDeDato::ListaIdFormulas) {
            VCListaIdFormulas const &pares = Valor<VCListaIdFormulas>();
            for (int i = 0; i < pares.size(); i++)
                f(pares.at(i).second, i, &pares.at(i).first);
        } else if (eEfectivo == EMITipoDeDato::Formula) {
            f(VCFormula(Texto()), 0, nullptr);
        } else if (eEfectivo == EMITipoDeDato::ListaFormulas) {
            QList<VCFormula> formulas;
            VCCalculador::SplitParametrosFormula(Texto(), formulas);
            for (int i = 0; i < formulas.size(); i++)
                f(formulas.at(i), i, nullptr);
        }
    }

    // The objects along its control path.
    QList<VCMapObjeto const *> ObjetosSenda() const
    {
        QList<VCMapObjeto const *> objetos;
        if (!Texto().isEmpty())
            pObjeto->GetObjetoPrincipal()->ObtenerObjetosFromIdCompuestoControl(Texto(), objetos);
        return objetos;
    }

    VCMapObjeto const *pObjeto;
    int n;
    EMITipoDeDato eDato;
    EMITipoDeDato eEfectivo;
};

// Stores a value without the rules of its kind: they would look up an object that still has its old identifier.
template <typename T>
bool AsignaFila(VCMapObjeto *pObjeto, int n, T const &valor)
{
    pObjeto->AseguraModificable();
    *static_cast<T *>(pObjeto->GetDataPropiedad(n)) = valor;
    pObjeto->OlvidaDerivados();
    pObjeto->SetModified();
    return true;
}

// Lets cambia(old formula, new formula) rewrite the formulas of a row; true when it did with any. Parameters held as one
// text only count when asked for.
template <typename Cambia>
bool CambiaFormulas(VCMapObjeto *pObjeto, VCFilaObjeto const &fila, bool bParametros, Cambia cambia)
{
    if (!fila.EsFormula())
        return false;
    bool bCambia = false;
    if (fila.eDato == EMITipoDeDato::Formula) {
        VCFormula nueva;
        bCambia = cambia(fila.Valor<VCFormula>(), nueva);
        if (bCambia)
            pObjeto->SetDataPropiedad(fila.n, nueva);
    } else if (fila.eDato == EMITipoDeDato::ListaFormulas) {
        VCListaFormulas formulas = fila.Valor<VCListaFormulas>();
        for (int i = 0; i < formulas.size(); i++) {
            VCFormula nueva;
            if (cambia(formulas.at(i), nueva)) {
                formulas[i] = nueva;
                bCambia = true;
            }
        }
        if (bCambia)
            AsignaFila(pObjeto, fila.n, formulas);
    } else if (fila.eDato == EMITipoDeDato::ListaIdFormulas) {
        VCListaIdFormulas pares = fila.Valor<VCListaIdFormulas>();
        for (int i = 0; i < pares.size(); i++) {
            VCFormula nueva;
            if (cambia(pares.at(i).second, nueva)) {
                pares[i].second = nueva;
                bCambia = true;
            }
        }
        if (bCambia)
            AsignaFila(pObjeto, fila.n, pares);
    } else if (fila.eEfectivo == EMITipoDeDato::Formula) {
        VCFormula nueva;
        bCambia = cambia(VCFormula(fila.Texto()), nueva);
        if (bCambia)
            pObjeto->SetDataPropiedad(fila.n, nueva.GetFormula());
    } else if (bParametros) {
        QStringList aszParametros;
        fila.RecorreFormulas([&](VCFormula const &formula, int, VCIdentificadorPrimario const *) {
            VCFormula nueva;
            const bool bEsta = cambia(formula, nueva);
            aszParametros.append((bEsta ? nueva : formula).GetFormula());
            bCambia = bCambia || bEsta;
        });
        if (bCambia)
            pObjeto->SetDataPropiedad(fila.n, aszParametros.join(QLatin1Char(',')));
    }
    return bCambia;
}

// An object looked for in many rows. Most are told apart by its identifier alone, before anything is looked up.
struct VCObjetoBuscado
{
    explicit VCObjetoBuscado(VCMapObjeto const *p) : pObjeto(p), id(p->GetIdentificador()), szID(id.GetTexto()) {}

    bool PuedeEstar(VCFormula const &formula) const { return formula.GetFormula().contains(szID); }
    bool PuedeEstar(VCFilaObjeto const &fila) const
    {
        switch (fila.eDato) {
        case EMITipoDeDato::Identificador: return fila.Valor<VCIdentificadorPrimario>() == id;
        case EMITipoDeDato::Referencia: return fila.Valor<VCIdentificadorRef>().GetBytes().contains(id.GetBytes());
        case EMITipoDeDato::IdentificadorTotal: return fila.Valor<VCIdentificadorTotal>().GetBytes().contains(id.GetBytes());
        case EMITipoDeDato::Texto:
        case EMITipoDeDato::SegunObjeto:
        case EMITipoDeDato::SendaControl: return fila.Texto().contains(szID);
        default: return false;
        }
    }

    VCMapObjeto const *pObjeto;
    VCIdentificadorPrimario const id;
    QString szID;
};

// Calls f(child) for the children in the order their kinds are listed, each kind by identifier.
template <typename F>
void RecorreHijos(VCMapObjeto const *pObjeto, F f)
{
    for (int i = 0; i < VCMapObjeto::GetNumeroTiposSubObjetos(pObjeto->GetTipo()); i++) {
        if (VCContenedorMapObjetos::Subcaja const *pHijos = pObjeto->GetSubcaja(VCMapObjeto::GetTipoSubObjeto(pObjeto->GetTipo(), i))) {
            const VCContenedorMapObjetos::Subcaja hijos = *pHijos;       // f may change it
            for (VCMapObjeto *pHijo : hijos)
                f(pHijo);
        }
    }
}

inline bool EsPrincipal(VCMapObjeto const *pObjeto)
{
    return pObjeto->GetParent() && pObjeto->GetParent()->GetTipoContenedor() == VCContenedorMapObjetos::Caja;
}

// Main objects of other kinds are named by references alone.
inline bool SeNombraEnFormulas(EMITipoMapObjeto eTipo)
{
    return eTipo == EMITipoMapObjeto::Variable || eTipo == EMITipoMapObjeto::Funcion || eTipo == EMITipoMapObjeto::Dll
        || eTipo == EMITipoMapObjeto::Constante;
}

// Whether the object, or one below it that isn't derived, depends on one of those main objects or plural links.
bool UsaAlguno(VCMapObjeto const *pObjeto, QSet<VCIdentificadorTotal> const &buscados);

// The pairs of a pipe name fields of its destination.
inline bool EsTubo(VCMapObjeto const *pObjeto)
{
    return pObjeto->GetTipo() == EMITipoMapObjeto::TuboLista || pObjeto->GetTipo() == EMITipoMapObjeto::TuboFicha;
}

inline VCMapObjeto const *TablaDestino(VCMapObjeto const *pTubo)
{
    VCIdentificadorRef tabla;
    pTubo->GetDestino(tabla);
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
}
