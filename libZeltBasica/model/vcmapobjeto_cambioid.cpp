// Updates the references to an object that gets another identifier or moves to another box.
#include "vcmapobjeto.h"
#include "catalogue/data/componenteactualizacion.h"
#include "catalogue/data/componentebusqueda.h"
#include "catalogue/data/tubolista.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/subindexador.h"
#include "catalogue/forms/control.h"
#include "catalogue/frames/action.h"
#include "catalogue/views/indicelocalizador.h"
#include "filaobjeto.h"
#include "vcmapobjdetabla.h"

namespace {

// Calls fila() for each property row, then hijo() for each child. If fila() has returned true for a row, because it has
// changed the value, marks the object as modified and returns true.
template <typename Fila, typename Hijo>
bool Recorre(VCMapObjeto *pObjeto, Fila fila, Hijo hijo)
{
    bool bCambia = false;
    // The call to fila() stands before the ||, so it runs for every row, even after an earlier row
    // has changed. With the operands the other way round, the first change would end the updates
    // of this object.
    for (int n = 0; n < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); n++)
        bCambia = fila(VCFilaObjeto(pObjeto, n)) || bCambia;
    // The children come after the object's own rows, and what they return is dropped: the result
    // of Recorre() describes pObjeto alone. A child that changes is marked as modified in its own
    // call of Recorre().
    RecorreHijos(pObjeto, hijo);
    if (bCambia)
        pObjeto->SetModified();
    return bCambia;
}

// The associated table is read through VCMapObjDeTabla and not through a property row, so the
// functions that change a table's reference call this in addition to Recorre(). False for an
// object of another class, or one associated with a different table.
bool CambiaTablaAsociada(VCMapObjeto *pObjeto, VCIdentificadorRef const &vieja, VCIdentificadorRef const &nueva)
{
    VCMapObjDeTabla *pDeTabla = dynamic_cast<VCMapObjDeTabla *>(pObjeto);
    if (!pDeTabla || pDeTabla->GetTablaAsociada() != vieja)
        return false;
    pDeTabla->SetTablaAsociada(nueva);
    return true;
}

// The text is parsed first and the references are compared, not the strings. Text that SetID()
// refuses is no reference and gives false.
bool EsReferencia(QString const &sz, VCIdentificadorRef const &buscada)
{
    VCIdentificadorRef ref;
    return ref.SetID(sz) && ref == buscada;
}

// Returns the reference with the new identifier as its last part.
VCIdentificadorRef ConIdentificador(VCIdentificadorRef const &vieja, VCIdentificadorPrimario const &nuevo)
{
    const QString sz = vieja.GetTexto();
    const int nCorte = qMax(sz.lastIndexOf(QLatin1Char('.')), sz.lastIndexOf(QLatin1Char('@')));
    VCIdentificadorRef nueva;
    nueva.SetID(sz.left(nCorte + 1) + nuevo.GetTexto());
    return nueva;
}

// Property rows that name a field, or an index, of the row's table by its identifier alone.
constexpr VCFilaDeTipo aNombranCampo[] = {
    FILA_DE(ComponenteActualizacion, Campo), FILA_DE(Action, Campo), FILA_DE(Control, CampoComando),
    FILA_DE(TuboLista, CampoEnlazadoATablaMaestraEnDestino)
};
// OnChangeIDIndice() changes a row of class Identificador only if it is in this list. A new
// property that names an index in this way has to be added here, or it keeps the old identifier.
constexpr VCFilaDeTipo aNombranIndice[] = {
    FILA_DE(ComponenteBusqueda, Indice), FILA_DE(IndiceLocalizador, Indice), FILA_DE(Campo, IndiceHermano),
    FILA_DE(Campo, IndiceIndirecto), FILA_DE(Historico, Indice), FILA_DE(Subindexador, Indice)
};

// True if buscada refers to the object with the identifier szID in the row's table.
bool EsDeLaTabla(VCFilaObjeto const &fila, QString const &szID, VCIdentificadorRef const &buscada)
{
    // A text test that avoids the search for the table in most rows. It can't decide alone: a
    // reference that ends in ".XCOD" also ends with "COD", so the full comparison below is still
    // needed. The empty identifier is refused first because every string ends with it.
    if (szID.isEmpty() || !buscada.GetTexto().endsWith(szID))
        return false;
    VCIdentificadorRef tabla;
    // GetTablaPropiedad() isn't a const method, hence the cast. It gives the table in which the
    // bare identifier of this row has its meaning.
    const_cast<VCMapObjeto *>(fila.pObjeto)->GetTablaPropiedad(fila.n, tabla);
    return EsReferencia(tabla.GetTexto() + QLatin1Char('.') + szID, buscada);
}

// Compares the plural link that the row refers to, not the identifiers: two links can have the same one.
bool NombraHistorico(VCFilaObjeto const &fila, VCIdentificadorRef const &buscado)
{
    // The row is resolved to the link itself, whose current full identifier is then compared. So
    // the link must still have its old identifier when this runs. A row that resolves to nothing
    // gives false.
    VCMapObjeto const *pHistorico = fila.pObjeto->GetObjetoPropiedad(fila.n);
    return pHistorico && pHistorico->GetFullID() == buscado;
}

// Changes an identifier that is stored as text in a parameter.
bool CambiaParametro(VCMapObjeto *pObjeto, VCFilaObjeto const &fila, EMITipoMapObjeto eTipo, VCIdentificadorRef const &vieja, VCIdentificadorPrimario const &nuevo)
{
    // A SegunObjeto row stores text, and eEfectivo tells how that text has to be read for this
    // object. It is considered only if it now means an identifier of the kind that changes; the
    // same text could name an object of another kind.
    if (fila.eDato != EMITipoDeDato::SegunObjeto || fila.eEfectivo != EMITipoDeDato::Identificador
        || pObjeto->ResuelveTipoMapObjetoPropiedad(fila.n) != eTipo)
        return false;
    if (!(eTipo == EMITipoMapObjeto::Historico ? NombraHistorico(fila, vieja) : EsDeLaTabla(fila, fila.Texto(), vieja)))
        return false;
    // The row stores text, so it gets the text of the identifier. SetDataPropiedad() refuses a
    // value of a class that the row doesn't store.
    pObjeto->SetDataPropiedad(fila.n, nuevo.GetTexto());
    return true;
}

}

// --- The full reference of an object changes -----------------------------------------------------------------------------

bool VCMapObjeto::OnChangeIDMapObjeto_CheckFormula(EMITipoMapObjeto eTipo, VCIdentificadorRef const &vieja, VCIdentificadorRef const &nueva,
                                                   VCFormula const *pFormula, VCFormula &cambiada) const
{
    // A formula without the old text can't need a change, and this test is made before a
    // calculator is constructed. Finding the text proves nothing yet, since it can be part of a
    // longer name; the calculator decides.
    if (!pFormula->GetFormula().contains(vieja.GetTexto()))
        return false;
    VCCalculador calculador(this);
    switch (eTipo) {
    case EMITipoMapObjeto::Variable: return calculador.OnChangeIDVariableGlobal(pFormula, vieja, nueva, cambiada);
    case EMITipoMapObjeto::Funcion: return calculador.OnChangeIDFuncion(pFormula, vieja, nueva, cambiada);
    case EMITipoMapObjeto::Dll: return calculador.OnChangeIDDll(pFormula, vieja, nueva, cambiada);
    case EMITipoMapObjeto::Constante: return calculador.OnChangeIDConstante(pFormula, vieja, nueva, cambiada);
    // Formulas are changed by full reference just for the four kinds above. For another kind the
    // formula stays as it is, even if the text occurs in it.
    default: return false;
    }
}

// Here the stored values are compared with the old reference. The overload that takes a
// VCMapObjeto resolves the rows to their object instead.
bool VCMapObjeto::OnChangeIDMapObjeto(EMITipoMapObjeto eTipo, VCIdentificadorRef const &vieja, VCIdentificadorRef const &nueva)
{
    const auto fila = [&](VCFilaObjeto const &f) {
        const bool bTexto = f.eDato == EMITipoDeDato::SegunObjeto;
        switch (f.eEfectivo) {
        case EMITipoDeDato::Referencia:
        case EMITipoDeDato::Texto:
            if (bTexto) {
                // The kind is tested before the text, because a parameter can contain the same
                // reference for a different kind of object.
                return ResuelveTipoMapObjetoPropiedad(f.n) == eTipo && EsReferencia(f.Texto(), vieja) && AsignaFila(this, f.n, nueva.GetTexto());
            }
            // Plain text shares this case only for the sake of the parameters above. In a row that
            // is declared as text, the content isn't treated as a reference, even if it looks like
            // one.
            if (f.eEfectivo == EMITipoDeDato::Texto || GetTipoMapObjetoPropiedad(m_eTipo, f.n) != eTipo || f.Valor<VCIdentificadorRef>() != vieja)
                return false;
            SetDataPropiedad(f.n, nueva);
            return true;
        case EMITipoDeDato::IdentificadorTotal: {
            // The kind is part of these values, so an object of another kind with the same
            // reference doesn't match.
            const VCIdentificadorTotal viejo(eTipo, vieja), nuevo(eTipo, nueva);
            if (!bTexto)
                return f.Valor<VCIdentificadorTotal>() == viejo && AsignaFila(this, f.n, nuevo);
            // In a parameter the value is in its compound text form. It has to be parsed, compared
            // and written in that form again; if either conversion fails, the row keeps its text.
            VCIdentificadorTotal total;
            QString szNuevo;
            return total.SetIDCompuesto(f.Texto()) && total == viejo && nuevo.GetIDCompuesto(szNuevo) && AsignaFila(this, f.n, szNuevo);
        }
        default:
            // The remaining rows go to CambiaFormulas(), which passes a formula to the lambda and
            // receives the changed one in cambiada when the lambda returns true.
            return CambiaFormulas(this, f, false, [&](VCFormula const &formula, VCFormula &cambiada) {
                return OnChangeIDMapObjeto_CheckFormula(eTipo, vieja, nueva, &formula, cambiada);
            });
        }
    };
    const bool bCambia = Recorre(this, fila, [&](VCMapObjeto *pHijo) { pHijo->OnChangeIDMapObjeto(eTipo, vieja, nueva); });
    // The associated table is replaced after the rows and the children have been handled. The call
    // stands before "|| bCambia" so that it also runs when a row has already changed.
    return (eTipo == EMITipoMapObjeto::Tabla && CambiaTablaAsociada(this, vieja, nueva)) || bCambia;
}

// --- The identifier of an object changes ---------------------------------------------------------------------------------

bool VCMapObjeto::DeboCheckearFormulas(VCMapObjeto const *pCambiado) const
{
    const EMITipoMapObjeto eTipo = pCambiado->GetTipo();
    // A main object is named in formulas according to its kind alone. Below that level, fields and
    // DLL functions can occur in the formulas of any object, but a variable is local: its
    // identifier can only be meant by formulas under the same main object.
    if (EsPrincipal(pCambiado))
        return SeNombraEnFormulas(eTipo);
    return eTipo == EMITipoMapObjeto::Campo || eTipo == EMITipoMapObjeto::DllFuncion
        || (eTipo == EMITipoMapObjeto::Variable && pCambiado->GetObjetoPrincipal() == GetObjetoPrincipal());
}

bool VCMapObjeto::OnChangeIDMapObjeto_CheckFormula(VCMapObjeto *pCambiado, VCIdentificadorPrimario const &nuevo, VCFormula const *pFormula,
                                                   VCFormula &cambiada, VCMapObjeto const *pTabla) const
{
    // The old reference is read from the object, so it must still have its old identifier here.
    const VCIdentificadorRef vieja = pCambiado->GetFullID();
    if (EsPrincipal(pCambiado))
        return OnChangeIDMapObjeto_CheckFormula(pCambiado->GetTipo(), vieja, ConIdentificador(vieja, nuevo), pFormula, cambiada);
    // An object inside another one is changed with its new identifier alone, and a local variable
    // is also searched for by its bare identifier. A field needs the table that the formula refers
    // to; if pTabla is null, the last line returns false before it calls the calculator.
    VCCalculador calculador(this, pTabla);
    if (pCambiado->GetTipo() == EMITipoMapObjeto::Variable)
        return calculador.OnChangeIDVariableLocal(pFormula, pCambiado->GetIdentificador(), nuevo, cambiada);
    if (pCambiado->GetTipo() == EMITipoMapObjeto::DllFuncion)
        return calculador.OnChangeIDFuncionDll(pFormula, vieja, nuevo, cambiada);
    return pCambiado->GetTipo() == EMITipoMapObjeto::Campo && pTabla && calculador.OnChangeIDCampo(pFormula, vieja, nuevo, cambiada);
}

// Changes a value that refers to the object directly, not in a formula or a path.
static bool CambiaDirecta(VCMapObjeto *pObjeto, VCFilaObjeto const &fila, EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &nuevo, VCIdentificadorRef const &refNueva)
{
    const bool bTexto = fila.eDato == EMITipoDeDato::SegunObjeto;
    // The rows of a plural link are set with SetDataPropiedad(), which also runs the rules of its
    // kind for a change. The comma expressions below report a change after that call.
    const bool bHistorico = pObjeto->GetTipo() == EMITipoMapObjeto::Historico;
    switch (fila.eEfectivo) {
    case EMITipoDeDato::Identificador:
        if (bTexto)
            return AsignaFila(pObjeto, fila.n, nuevo.GetTexto());
        return bHistorico ? (pObjeto->SetDataPropiedad(fila.n, nuevo), true) : AsignaFila(pObjeto, fila.n, nuevo);
    case EMITipoDeDato::Referencia:
        if (bTexto)
            return AsignaFila(pObjeto, fila.n, refNueva.GetTexto());
        // Nothing is written to a calculated row, but true still makes Recorre() mark the object
        // as modified.
        if (VCMapObjeto::GetTipoEditorPropiedad(pObjeto->GetTipo(), fila.n) == EMITipoEditor::Calculada)
            return true;                                 // computed again when it is read
        return bHistorico ? (pObjeto->SetDataPropiedad(fila.n, refNueva), true) : AsignaFila(pObjeto, fila.n, refNueva);
    case EMITipoDeDato::IdentificadorTotal: {
        const VCIdentificadorTotal total(eTipo, refNueva);
        QString szTotal;
        total.GetIDCompuesto(szTotal);
        return bTexto ? AsignaFila(pObjeto, fila.n, szTotal) : AsignaFila(pObjeto, fila.n, total);
    }
    // False isn't the end of the search: EnFila() goes on with paths, text and formulas.
    default: return false;
    }
}

// Changes the identifier in a control path. If the path begins with a full stop (from the main frame), it still does.
static bool CambiaSenda(VCMapObjeto *pObjeto, VCFilaObjeto const &fila, VCMapObjeto const *pCambiado, VCIdentificadorPrimario const &nuevo)
{
    // The path is resolved to its objects and built again from their identifiers, so a control of
    // the same name elsewhere doesn't match. If b gets the identifier d, "a.b.c" becomes "a.d.c",
    // and ".a.b.c" becomes ".a.d.c".
    const QList<VCMapObjeto const *> objetos = fila.ObjetosSenda();
    if (!objetos.contains(pCambiado))
        return false;
    QStringList aszPartes;
    for (VCMapObjeto const *pPaso : objetos)
        aszPartes.append((pPaso == pCambiado ? nuevo : pPaso->GetIdentificador()).GetTexto());
    // The list of objects has no element for the initial full stop, so join() can't restore it.
    const QString szPunto = fila.Texto().startsWith(QLatin1Char('.')) ? QStringLiteral(".") : QString();
    return AsignaFila(pObjeto, fila.n, szPunto + aszPartes.join(QLatin1Char('.')));
}

// Handles the first part of each pair, which names a field of the destination table by its
// identifier alone. The formulas in the second part are changed by CambiaFormulas() in EnFila().
static bool CambiaPares(VCMapObjeto *pObjeto, VCFilaObjeto const &fila, VCMapObjeto const *pCambiado, VCIdentificadorPrimario const &nuevo)
{
    if (fila.eDato != EMITipoDeDato::ListaIdFormulas || !EsTubo(pObjeto) || pCambiado->GetTipo() != EMITipoMapObjeto::Campo)
        return false;
    // The changes are made in a copy, and the row is assigned once, after the loop.
    VCListaIdFormulas pares = fila.Valor<VCListaIdFormulas>();
    bool bCambia = false;
    for (int i = 0; i < pares.size(); i++) {
        if (pares.at(i).first != pCambiado->GetIdentificador())
            continue;
        // The destination table is looked up at the first pair with the right name, not for later
        // ones. If A becomes C in pairs for A, B and A, the first pair makes the test and the
        // third is changed without it. When the field belongs to another table, the function
        // returns before the copy has been changed.
        if (!bCambia && TablaDestino(pObjeto) != pCambiado->GetObjetoPadre())
            return false;
        pares[i].first = nuevo;
        bCambia = true;
    }
    return bCambia && AsignaFila(pObjeto, fila.n, pares);
}

namespace {

// A change of identifier, applied to one object after another.
struct Cambio
{
    // The old reference is taken from the object at this moment, so a Cambio must be constructed
    // before the object gets its new identifier.
    Cambio(VCMapObjeto *p, VCIdentificadorPrimario const &nuevoID)
        : buscado(p), pObjeto(p), nuevo(nuevoID), refVieja(p->GetFullID()), refNueva(ConIdentificador(refVieja, nuevoID)) {}

    bool EnFila(VCMapObjeto *pQuien, VCFilaObjeto const &fila) const;
    bool EnObjeto(VCMapObjeto *pQuien) const;

    // PuedeEstar() rules out rows and formulas before the more costly steps: resolving a row to
    // its object, or analysing a formula.
    VCObjetoBuscado buscado;
    VCMapObjeto *pObjeto;
    VCIdentificadorPrimario nuevo;
    // Members are initialised in the order of their declaration, and refNueva is computed from
    // refVieja. Keep refVieja first.
    VCIdentificadorRef refVieja, refNueva;
};

// Tries the forms of a reference in turn: a direct value, a control path, a reference in a text
// parameter, then formulas. Call it while the old identifiers are still in place, because rows are
// resolved to objects through them.
bool Cambio::EnFila(VCMapObjeto *pQuien, VCFilaObjeto const &fila) const
{
    const EMITipoMapObjeto eTipo = pObjeto->GetTipo();
    // For these two classes the descriptor fixes the kind of object that the row refers to. If it
    // is another kind, the row needs no further test.
    if ((fila.eDato == EMITipoDeDato::Identificador || fila.eDato == EMITipoDeDato::Referencia)
        && VCMapObjeto::GetTipoMapObjetoPropiedad(pQuien->GetTipo(), fila.n) != eTipo)
        return false;
    if (fila.eDato == EMITipoDeDato::IdentificadorTotal && !VCMapObjeto::EsMainObjeto(eTipo))
        return false;
    if (buscado.PuedeEstar(fila)) {
        // The object that the row resolves to is compared by address, so equal identifiers in
        // different tables or boxes aren't confused.
        if (pQuien->GetObjetoPropiedad(fila.n) == pObjeto && CambiaDirecta(pQuien, fila, eTipo, nuevo, refNueva))
            return true;
        if (fila.EsSendaControl())
            return CambiaSenda(pQuien, fila, pObjeto, nuevo);
        if (fila.eDato == EMITipoDeDato::SegunObjeto && fila.eEfectivo == EMITipoDeDato::Texto)
            return pQuien->ResuelveTipoMapObjetoPropiedad(fila.n) == eTipo && EsReferencia(fila.Texto(), refVieja) && AsignaFila(pQuien, fila.n, refNueva.GetTexto());
    }
    if (!fila.EsFormula())
        return false;
    // The tests go from cheap to costly: whether this object's formulas can name the changed one
    // at all, then whether this formula may contain it, and last the analysis, for which
    // fila.Tabla() is needed.
    const bool bFormulas = pQuien->DeboCheckearFormulas(pObjeto) && CambiaFormulas(pQuien, fila, true, [&](VCFormula const &formula, VCFormula &cambiada) {
        return buscado.PuedeEstar(formula) && pQuien->OnChangeIDMapObjeto_CheckFormula(pObjeto, nuevo, &formula, cambiada, fila.Tabla());
    });
    // bFormulas is already computed and CambiaPares() stands before the ||, so both run. A list of
    // pairs can name the same field as a destination and in its formulas.
    return CambiaPares(pQuien, fila, pObjeto, nuevo) || bFormulas;
}

bool Cambio::EnObjeto(VCMapObjeto *pQuien) const
{
    // The rows of the changed object itself are skipped, but its children are visited, since they
    // can refer to it.
    const bool bCambia = Recorre(pQuien, [&](VCFilaObjeto const &fila) { return pQuien != pObjeto && EnFila(pQuien, fila); },
                                 [this](VCMapObjeto *pHijo) { EnObjeto(pHijo); });
    return (pObjeto->GetTipo() == EMITipoMapObjeto::Tabla && CambiaTablaAsociada(pQuien, refVieja, refNueva)) || bCambia;
}

}

bool VCMapObjeto::OnChangeIDMapObjeto(VCMapObjeto *pCambiado, VCIdentificadorPrimario const &nuevo)
{
    // One Cambio serves the whole tree below this object, so the old and new references are
    // computed once.
    return Cambio(pCambiado, nuevo).EnObjeto(this);
}

// --- Changes of one kind of reference --------------------------------------------------------------------------------------

bool VCMapObjeto::OnChangeIDSubObjeto(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &viejo, VCIdentificadorPrimario const &nuevo)
{
    // Bare identifiers are compared, without a test of the object that contains them. The object
    // on which this is called therefore sets the scope: every match in it and below it is changed.
    const auto fila = [&](VCFilaObjeto const &f) {
        if (f.eEfectivo == EMITipoDeDato::Identificador) {
            if (ResuelveTipoMapObjetoPropiedad(f.n) != eTipo)
                return false;
            if (f.eDato == EMITipoDeDato::Identificador)
                return f.Valor<VCIdentificadorPrimario>() == viejo && AsignaFila(this, f.n, nuevo);
            // A parameter stores the identifier as text, so both the comparison and the new value
            // use text.
            return f.Texto() == viejo.GetTexto() && (SetDataPropiedad(f.n, nuevo.GetTexto()), true);
        }
        // Of the kinds handled here, just variables are searched for in formulas, as local
        // variables. The calculator is made for the object that has the formula, not for the one
        // where the search began.
        return eTipo == EMITipoMapObjeto::Variable && CambiaFormulas(this, f, false, [&](VCFormula const &formula, VCFormula &cambiada) {
            return VCCalculador(this).OnChangeIDVariableLocal(&formula, viejo, nuevo, cambiada);
        });
    };
    return Recorre(this, fila, [&](VCMapObjeto *pHijo) { pHijo->OnChangeIDSubObjeto(eTipo, viejo, nuevo); });
}

bool VCMapObjeto::OnChangeIDCampo(VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo)
{
    const auto fila = [&](VCFilaObjeto const &f) {
        if (f.eDato == EMITipoDeDato::Identificador)
            return f.EstaEn(aNombranCampo) && EsDeLaTabla(f, f.Valor<VCIdentificadorPrimario>().GetTexto(), viejo) && AsignaFila(this, f.n, nuevo);
        // A parameter isn't in aNombranCampo; its kind is known only once it has been resolved for
        // this object.
        if (CambiaParametro(this, f, EMITipoMapObjeto::Campo, viejo, nuevo))
            return true;
        return f.EsFormula() && CambiaFormulas(this, f, false, [&](VCFormula const &formula, VCFormula &cambiada) {
            // The table of the row is looked up only if the formula contains "#". Otherwise pTabla
            // stays null and the formula is left unchanged.
            VCMapObjeto const *pTabla = formula.GetFormula().contains(QLatin1Char('#')) ? f.Tabla() : nullptr;
            return pTabla && VCCalculador(this, pTabla).OnChangeIDCampo(&formula, viejo, nuevo, cambiada);
        });
    };
    return Recorre(this, fila, [&](VCMapObjeto *pHijo) { pHijo->OnChangeIDCampo(viejo, nuevo); });
}

bool VCMapObjeto::OnChangeIDIndice(VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo)
{
    const auto fila = [&](VCFilaObjeto const &f) {
        // A row of another class can name an index just as a parameter. Formulas aren't searched
        // here.
        if (f.eDato != EMITipoDeDato::Identificador)
            return CambiaParametro(this, f, EMITipoMapObjeto::Indice, viejo, nuevo);
        // The new identifier is set with SetDataPropiedad(), so the rules of the kind for a change
        // of index run too.
        return f.EstaEn(aNombranIndice) && EsDeLaTabla(f, f.Valor<VCIdentificadorPrimario>().GetTexto(), viejo) && (SetDataPropiedad(f.n, nuevo), true);
    };
    return Recorre(this, fila, [&](VCMapObjeto *pHijo) { pHijo->OnChangeIDIndice(viejo, nuevo); });
}

bool VCMapObjeto::OnChangeIDHistorico(VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo)
{
    const auto fila = [&](VCFilaObjeto const &f) {
        // No list of rows is needed for plural links: the kind in the descriptor selects them. An
        // empty identifier is excluded before NombraHistorico() resolves the row.
        if (f.eDato != EMITipoDeDato::Identificador)
            return CambiaParametro(this, f, EMITipoMapObjeto::Historico, viejo, nuevo);
        return GetTipoMapObjetoPropiedad(m_eTipo, f.n) == EMITipoMapObjeto::Historico
            && !f.Valor<VCIdentificadorPrimario>().IsEmpty() && NombraHistorico(f, viejo) && AsignaFila(this, f.n, nuevo);
    };
    return Recorre(this, fila, [&](VCMapObjeto *pHijo) { pHijo->OnChangeIDHistorico(viejo, nuevo); });
}

bool VCMapObjeto::OnChangeIDFuncionDll(VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo)
{
    const auto fila = [&](VCFilaObjeto const &f) {
        return CambiaFormulas(this, f, false, [&](VCFormula const &formula, VCFormula &cambiada) {
            // A formula that calls no DLL function lacks the "dll:" prefix and is passed over
            // before a calculator is constructed.
            return formula.GetFormula().contains(QLatin1String("dll:")) && VCCalculador(this).OnChangeIDFuncionDll(&formula, viejo, nuevo, cambiada);
        });
    };
    return Recorre(this, fila, [&](VCMapObjeto *pHijo) { pHijo->OnChangeIDFuncionDll(viejo, nuevo); });
}
