#pragma once
#include "boxes/registry/vcmapestibador.h"
#include "formula/vccalculador.h"
#include "model/tiposdedato.h"
#include "model/vcmapobjeto.h"

// A property row of a kind of map object, for lists of rows. FILA_DE(Campo, Longitud) makes one.
struct VCFilaDeTipo
{
    EMITipoMapObjeto eTipo;
    int n;
};
#define FILA_DE(Tipo, Constante) VCFilaDeTipo {EMITipoMapObjeto::Tipo, Fila##Tipo::Constante}

// A property row of an object, for code that goes through all rows: renaming, searches for uses, error
// checks. eEfectivo is the type of the value. It differs from eDato if the object decides what its text
// means (SegunObjeto) and the text isn't empty.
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

    // Returns the table whose fields, indexes etc. the row refers to; null if there is none or it isn't loaded.
    VCMapObjeto const *Tabla() const
    {
        VCIdentificadorRef tabla;
        const_cast<VCMapObjeto *>(pObjeto)->GetTablaPropiedad(n, tabla);
        return tabla.IsEmpty() ? nullptr : GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
    }

    // Calls f(formula, place, identifier) for each formula of the row. The identifier is null unless
    // the row has pairs of identifier and formula.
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

    // Returns the objects that the row's control path leads through.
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

// Stores a value without running the rules of its kind, which would look up an object that still has its old identifier.
template <typename T>
bool AsignaFila(VCMapObjeto *pObjeto, int n, T const &valor)
{
    pObjeto->AseguraModificable();
    *static_cast<T *>(pObjeto->GetDataPropiedad(n)) = valor;
    pObjeto->OlvidaDerivados();
    pObjeto->SetModified();
    return true;
}

// Calls cambia(formula, changed formula) for each formula of a row, and stores the changed ones. Returns true if any has
// changed. bParametros: also changes formulas that are stored together as one text.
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

// An object searched for in many rows. PuedeEstar() excludes most rows by the identifier alone, without looking up objects.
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

// Calls f(child) for each child: by kind, in the order of the descriptor, then by identifier.
template <typename F>
void RecorreHijos(VCMapObjeto const *pObjeto, F f)
{
    for (int i = 0; i < VCMapObjeto::GetNumeroTiposSubObjetos(pObjeto->GetTipo()); i++) {
        if (VCContenedorMapObjetos::Subcaja const *pHijos = pObjeto->GetSubcaja(VCMapObjeto::GetTipoSubObjeto(pObjeto->GetTipo(), i))) {
            const VCContenedorMapObjetos::Subcaja hijos = *pHijos;       // a copy: f may change the map
            for (VCMapObjeto *pHijo : hijos)
                f(pHijo);
        }
    }
}

inline bool EsPrincipal(VCMapObjeto const *pObjeto)
{
    return pObjeto->GetParent() && pObjeto->GetParent()->GetTipoContenedor() == VCContenedorMapObjetos::Caja;
}

// True for the kinds of main object that formulas can name.
inline bool SeNombraEnFormulas(EMITipoMapObjeto eTipo)
{
    return eTipo == EMITipoMapObjeto::Variable || eTipo == EMITipoMapObjeto::Funcion || eTipo == EMITipoMapObjeto::Dll
        || eTipo == EMITipoMapObjeto::Constante;
}

// True if the object or one below it depends on one of these main objects or plural links. Ignores
// objects that the system created (EsObjetoAuto()).
bool UsaAlguno(VCMapObjeto const *pObjeto, QSet<VCIdentificadorTotal> const &buscados);

// True for a pipe (tubo). The identifiers in its pairs name fields of the destination table.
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
