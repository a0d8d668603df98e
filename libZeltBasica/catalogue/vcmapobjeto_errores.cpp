// Finds errors in the definition of an object: references to missing objects, formulas that can't be computed …
#include "model/vcmapobjeto.h"
#include "boxes/sendasscript.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/data/tubolista.h"
#include "catalogue/forms/control.h"
#include "catalogue/frames/action.h"
#include "catalogue/data/busqueda.h"
#include "catalogue/data/componenteactualizacion.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/grids/titanband.h"
#include "catalogue/grids/titancol.h"
#include "catalogue/grids/titangrid.h"
#include "catalogue/integration/intercomunicador.h"
#include "catalogue/lists/arbol.h"
#include "catalogue/lists/casillero.h"
#include "catalogue/lists/combobox.h"
#include "catalogue/lists/coverflow.h"
#include "catalogue/lists/listview.h"
#include "catalogue/lists/pvclistaqml.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/funcion.h"
#include "catalogue/reports/calculoinforme.h"
#include "catalogue/views/indicelocalizador.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/views/localizador.h"
#include "catalogue/views/lupa.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/reglas.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "model/filaobjeto.h"
#include "model/vcmaperrorinfo.h"

namespace {

using ETipo = EMITipoMapObjeto;

// Gets the singular name through an output parameter, so that messages can use it inside an arg()
// call.
QString NombreTipo(ETipo eTipo)
{
    QString szNombre;
    VCMapObjeto::GetMapInfoNombreSingular(eTipo, szNombre);
    return szNombre;
}

// Properties that store only an identifier and may be empty. For parameters (aParametros)
// only the last visible one may be empty.
constexpr VCFilaDeTipo aVacias[] = {
    FILA_DE(CalculoInforme, ReiniciarEn), FILA_DE(Subcontrol, FichaExtension), FILA_DE(TuboLista, CampoEnlazadoATablaMaestraEnDestino),
    FILA_DE(Control, FichaExtension), FILA_DE(TitanCol, BandaMadre), FILA_DE(TitanBand, BandaMadre)
};
// Each entry marks the end of a parameter list; PuedeEstarVacia uses it to avoid asking about the
// property after the last one.
constexpr VCFilaDeTipo aParametros[] = {FILA_DE(Funcion, Parametro10), FILA_DE(Intercomunicador, Parametro10)};    // the last one

// Properties for a customised context menu. The property before each of them is the type of menu.
constexpr VCFilaDeTipo aMenus[] = {
    FILA_DE(Rejilla, MenuDeContexto), FILA_DE(Arbol, MenuDeContexto), FILA_DE(Casillero, MenuDeContexto), FILA_DE(CoverFlow, MenuDeContexto),
    FILA_DE(ComboBox, MenuDeContexto), FILA_DE(ListView, MenuDeContexto), FILA_DE(PVCListaQML, MenuDeContexto), FILA_DE(TitanGrid, MenuDeContexto)
};

// Properties for the form that deletes a record.
constexpr VCFilaDeTipo aBajas[] = {
    FILA_DE(Rejilla, FormularioDeBaja), FILA_DE(Arbol, FormularioBaja), FILA_DE(Casillero, FormularioDeBaja), FILA_DE(CoverFlow, FormularioDeBaja),
    FILA_DE(ComboBox, FormularioBaja), FILA_DE(ListView, FormularioBaja), FILA_DE(PVCListaQML, FormularioBaja), FILA_DE(TitanGrid, FormularioDeBaja)
};

// Commands whose first parameter may be empty: they then use the object in which they run.
using EComando = EMIComandoInstruccion;
// This exemption covers just the first parameter; PuedeEstarVacioParametro tests n == 1 before it
// searches the list.
constexpr EComando aComandosSinObjeto[] = {
    EComando::InterfazMostrar, EComando::InterfazOcultar, EComando::InterfazHabilitar, EComando::InterfazDeshabilitar,
    EComando::InterfazEstablecerFoco, EComando::InterfazEstablecerPaleta, EComando::InterfazEstablecerFuente, EComando::InterfazQuitarFoco,
    EComando::InterfazEstaHabilitado, EComando::InterfazEstaVisible, EComando::InterfazTieneFoco, EComando::InterfazEstablecerCSS,
    EComando::InterfazFormularioAlta, EComando::InterfazFormularioBaja, EComando::InterfazFormularioModificacion,
    EComando::InterfazObtenerMultiSeleccion, EComando::InterfazLimpiarMultiSeleccion, EComando::InterfazAddFichaMultiSeleccion,
    EComando::InterfazQuitarFichaMultiSeleccion, EComando::InterfazEstablecerCSS_FileScript
};

// Tells whether an empty identifier in property n is acceptable. Variable properties of the types
// in aParametros follow the rule of the last visible parameter; the rest are looked up in aVacias.
bool PuedeEstarVacia(VCMapObjeto *pObjeto, int n)
{
    const ETipo eTipo = pObjeto->GetTipo();
    for (VCFilaDeTipo const &fila : aParametros) {
        // The Variable test separates the parameters from the other properties of the same type,
        // which go on to the search below.
        if (fila.eTipo == eTipo && VCMapObjeto::GetTipoMapObjetoPropiedad(eTipo, n) == ETipo::Variable)
            return n == fila.n || !pObjeto->IsVisiblePropiedad(n + 1);
    }
    return std::any_of(std::begin(aVacias), std::end(aVacias), [&](VCFilaDeTipo const &fila) { return fila.eTipo == eTipo && fila.n == n; });
}

// Tells whether parameter n of an instruction may be empty. The callers pass a property index as
// n, so this relies on the parameter number and the property index being the same.
bool PuedeEstarVacioParametro(VCMapObjeto const *pInstruccion, int n)
{
    // With a minimum of 2, parameter 3 is optional, while 1 and 2 are required unless the
    // exemption below applies to the first.
    if (n > GetNumeroMinimoParametrosComandoInstruccion(pInstruccion))
        return true;
    return n == 1
        && std::find(std::begin(aComandosSinObjeto), std::end(aComandosSinObjeto), GetComandoInstruccion(pInstruccion)) != std::end(aComandosSinObjeto);
}

}

// --- Visibility ----------------------------------------------------------------------------------------------------------

bool VCMapObjeto::IsObjetoVisible(EMITipoMapObjeto, VCIdentificadorRef const &ref) const
{
    // The reference is split into a box and an identifier, and just the box counts: it must be
    // this object's own box or one that it inherits, at whatever depth. The object's type and
    // existence play no part. An object without a box sees nothing.
    VCMapCaja const *pCaja = GetCaja();
    QString szCaja;
    VCIdentificadorPrimario id;
    ref.Partir(szCaja, id);
    return pCaja && (szCaja == pCaja->m_szID || pCaja->HeredasDeLaCaja_Recursivo(szCaja));
}

// Callers first make sure that the object exists, so that a missing object is reported as missing
// and not as one that isn't inherited. Automatic objects are exempt from the rule.
void VCMapObjeto::ControlaErrorObjetoNoVisible(int nPropiedad, EMITipoMapObjeto eTipo, VCIdentificadorRef const &ref, VCMapErrorInfo *pInfo)
{
    if (!EsObjetoAuto() && !IsObjetoVisible(eTipo, ref))
        pInfo->AddErrorPropiedad(nPropiedad, tr("%1 %2 no heredado").arg(NombreTipo(eTipo), ref.GetTexto()));
}

// --- By type of datum ------------------------------------------------------------------------------------------------------

namespace {

// Checks the properties of one object according to their type of datum and writes what it finds to
// one error report. Propiedad is the entry point for a property and sends it to the private method
// for its type; Tabla and Script are also called directly by GetErrores. It keeps plain pointers
// and owns neither object, so both must outlive it. Its methods can be const because they change
// the report, not the members.
class Comprobador
{
public:
    Comprobador(VCMapObjeto *pObjeto, VCMapErrorInfo *pInfo) : m_pObjeto(pObjeto), m_pInfo(pInfo) {}

    void Tabla(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, int nPropiedad) const;
    void Propiedad(int n) const;
    void Script(int n, QByteArray const &baTexto) const;         // checks the files that the script includes

private:
    void Error(int n, QString const &szTexto) const { m_pInfo->AddErrorPropiedad(n, szTexto); }
    // Takes the identifier as text because callers have it in different forms: the stored text, or
    // a readable version of a reference.
    void Inexistente(int n, ETipo eTipo, QString const &szID) const
    {
        Error(n, VCMapObjeto::tr("%1 inexistente: %2").arg(NombreTipo(eTipo), szID));
    }
    void Identificador(VCFilaObjeto const &fila, ETipo eTipo, QString const &szID) const;
    void Referencia(int n, ETipo eTipo, VCIdentificadorRef const &ref) const;
    void Total(VCFilaObjeto const &fila) const;
    void Formulas(VCFilaObjeto const &fila, EMITipoDeDato eDato) const;

    VCMapObjeto *m_pObjeto;
    VCMapErrorInfo *m_pInfo;
};

// Checks the table of an origin or a destination. Just a record or a list needs one, so other
// kinds of data return at once. The tests go from no table to a missing table to one that isn't
// inherited, and at most one error is added.
void Comprobador::Tabla(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, int nPropiedad) const
{
    if (eOrigen != EMIOrigenDeDatos::Ficha && eOrigen != EMIOrigenDeDatos::Lista)
        return;
    if (tabla.IsEmpty())
        Error(nPropiedad, VCMapObjeto::tr("sin tabla"));
    else if (!GetEstibador()->GetObjeto(ETipo::Tabla, tabla))
        Error(nPropiedad, VCMapObjeto::tr("Tabla inexistente: %2").replace(QLatin1String("%2"), GetEstibador()->ObtenerIDLegible(tabla)));
    else if (m_pObjeto->GetTipo() != ETipo::Instruccion)
        m_pObjeto->ControlaErrorObjetoNoVisible(nPropiedad, ETipo::Tabla, tabla, m_pInfo);
}

// Checks an identifier by asking the object to resolve the property. An empty identifier is
// accepted where the rules above allow it; otherwise it goes on to the same lookup as a filled
// one.
void Comprobador::Identificador(VCFilaObjeto const &fila, ETipo eTipo, QString const &szID) const
{
    if (szID.isEmpty()) {
        // SegunObjeto marks a property whose type depends on the object. Here it selects the rule
        // for instruction parameters; such a property on another kind of object gets no permission
        // to be empty.
        const bool bParametro = fila.eDato == EMITipoDeDato::SegunObjeto;
        if (bParametro ? m_pObjeto->GetTipo() == ETipo::Instruccion && PuedeEstarVacioParametro(m_pObjeto, fila.n) : PuedeEstarVacia(m_pObjeto, fila.n))
            return;
    }
    if (!m_pObjeto->GetObjetoPropiedad(fila.n))
        Inexistente(fila.n, eTipo, szID);
}

// Checks a reference that includes its box. An empty reference is no error here, so a caller that
// requires one has to test that itself, as Total does. An existing object is then checked for
// inheritance, and a missing one is reported by its readable identifier.
void Comprobador::Referencia(int n, ETipo eTipo, VCIdentificadorRef const &ref) const
{
    if (ref.IsEmpty() || !EsTipoMapObjeto(eTipo))
        return;
    if (GetEstibador()->GetObjeto(eTipo, ref))
        m_pObjeto->ControlaErrorObjetoNoVisible(n, eTipo, ref, m_pInfo);
    else
        Inexistente(n, eTipo, GetEstibador()->ObtenerIDLegible(ref));
}

// Checks an identifier that carries its own object type, so the type comes from the value and not
// from the property.
void Comprobador::Total(VCFilaObjeto const &fila) const
{
    VCIdentificadorTotal total;
    // A property declared with this type holds the value itself; one declared as SegunObjeto holds
    // text that has to be parsed first.
    if (fila.eDato == EMITipoDeDato::IdentificadorTotal)
        total = fila.Valor<VCIdentificadorTotal>();
    else
        total.SetIDCompuesto(fila.Texto());
    const bool bParametro = fila.eDato == EMITipoDeDato::SegunObjeto;
    // A required parameter left empty gets its error here. Referencia then returns at once for the
    // empty value, so no second error follows.
    if (bParametro && total.IsEmpty() && !(m_pObjeto->GetTipo() == ETipo::Instruccion && PuedeEstarVacioParametro(m_pObjeto, fila.n)))
        Error(fila.n, VCMapObjeto::tr("Sin objeto"));
    Referencia(fila.n, total.GetTipo(), total);
}

// Adds one error for each file that GetIncludesPerdidos returns. The object's box is passed along
// for that search.
void Comprobador::Script(int n, QByteArray const &baTexto) const
{
    for (QString const &szFichero : GetIncludesPerdidos(baTexto, m_pObjeto->GetCaja()))
        Error(n, VCMapObjeto::tr("Fichero inexistente: %1").arg(szFichero));
}

// Checks all formulas of a property with the same calculator. It uses the table in which
// the property's objects are looked up.
void Comprobador::Formulas(VCFilaObjeto const &fila, EMITipoDeDato eDato) const
{
    VCMapObjeto const *pTabla = fila.Tabla(), *pPrincipal = m_pObjeto->GetObjetoPrincipal();
    // The property's own table comes first. Without one, the main object serves if it is a table;
    // otherwise the calculator works without a table.
    VCCalculador calculador(pPrincipal, pTabla ? pTabla : pPrincipal->GetTipo() == ETipo::Tabla ? pPrincipal : nullptr);
    // Has to be set before the formulas are visited, since the same calculator verifies them all.
    calculador.m_bSoloVerificar = true;
    VCMapCaja const *pCaja = m_pObjeto->GetCaja();
    // Only the list of identifiers and formulas of a tube names fields of a destination. In the
    // other cases the pointer stays null and the field test below is skipped.
    VCMapObjeto const *pDestino = eDato == EMITipoDeDato::ListaIdFormulas && EsTubo(m_pObjeto) ? TablaDestino(m_pObjeto) : nullptr;
    fila.RecorreFormulas([&](VCFormula const &formula, int i, VCIdentificadorPrimario const *pID) {
        VCFormula expandida;
        QString szError;
        // Macros are expanded before verification, when there is a box to resolve them and the
        // expansion succeeds; otherwise the formula is verified as written.
        const bool bExpandida = pCaja && pCaja->ResolverMacrosJavaScript_Formula(formula, expandida);
        // In a list the message carries the position counted from 1, so a failure at index 0 reads
        // "Nº 1 / ...". A single formula shows the bare error.
        if (!calculador.Verificar(bExpandida ? expandida : formula, szError))
            Error(fila.n, eDato == EMITipoDeDato::Formula ? szError : VCMapObjeto::tr("Nº %1 / %2").arg(QString::number(i + 1), szError));
        // The language and the included files are taken from the formula as written, not from its
        // expansion.
        if (formula.AnalizaTipoLenguaje() == VCFormula::eJavaScript)
            Script(fila.n, formula.GetFormulaJavaScript().toUtf8());
        // The identifier paired with the formula must be a field of the destination table. This is
        // tested even when the formula itself is wrong, so one entry can give two errors.
        if (pID && pDestino && !pDestino->GetObjeto(ETipo::Campo, *pID))
            Inexistente(fila.n, ETipo::Campo, pID->GetTexto());
    });
}

// Works out the real type of the datum and sends the property to its check. The declared type in
// fila.eDato tells how the value is stored, while the resolved one tells what it means; the two
// differ for a SegunObjeto property, which is read as text.
void Comprobador::Propiedad(int n) const
{
    const VCFilaObjeto fila(m_pObjeto, n);
    const bool bTexto = fila.eDato == EMITipoDeDato::SegunObjeto;
    const EMITipoDeDato eDato = m_pObjeto->ResuelveTipoDeDatoPropiedad(n);          // also for empty texts
    const ETipo eTipo = m_pObjeto->ResuelveTipoMapObjetoPropiedad(n);
    switch (eDato) {
    case EMITipoDeDato::Identificador:
        Identificador(fila, eTipo, bTexto ? fila.Texto() : fila.Valor<VCIdentificadorPrimario>().GetTexto());
        break;
    case EMITipoDeDato::Referencia: {
        VCIdentificadorRef ref;
        if (bTexto)
            ref.SetID(fila.Texto());
        else
            ref = fila.Valor<VCIdentificadorRef>();
        Referencia(n, eTipo, ref);
        break;
    }
    case EMITipoDeDato::IdentificadorTotal: Total(fila); break;
    case EMITipoDeDato::Formula: Formulas(fila, eDato); break;
    case EMITipoDeDato::ListaFormulas:
    case EMITipoDeDato::ListaIdFormulas:
        // Formula lists are visited only when the property stores them as such; a value kept as
        // text is left alone.
        if (!bTexto)
            Formulas(fila, eDato);
        break;
    case EMITipoDeDato::SendaScript:
        // Wraps the path in an include line so that Script can check it like a file included from
        // code: a.js becomes #include "a.js". An empty path would give an include without a name,
        // so it is skipped.
        if (!fila.Texto().isEmpty())
            Script(n, "#include \"" + fila.Texto().toUtf8() + '"');
        break;
    case EMITipoDeDato::SendaControl: {
        QList<VCMapObjeto const *> objetos;
        QString szError;
        // The path is resolved from the main object, not from the object that holds the property.
        // The list of controls found is discarded; just success and the error text matter.
        if (!m_pObjeto->GetObjetoPrincipal()->AnalizarIdCompuestoControl(fila.Texto(), objetos, szError))
            Error(n, szError);
        break;
    }
    default: break;
    }
}

}

// Checks a single property with a temporary report and returns the text of its first error, or an
// empty string if there is none. The origin, destination and per-kind checks of GetErrores aren't
// run.
QString GetErrorDePropiedad(VCMapObjeto *pObjeto, int nPropiedad)
{
    VCMapErrorInfo info(pObjeto->GetTipo(), pObjeto->GetIdentificador(), nullptr);
    Comprobador(pObjeto, &info).Propiedad(nPropiedad);
    return info.m_aErrores.isEmpty() ? QString() : info.m_aErrores.first().second;
}

// Adds an error and returns false if the command can't be used with the data at its place. The parameters aren't checked
// then, because the objects that they name are missing for the same reason.
static bool AceptaElOrigen(VCMapObjeto *pInstruccion, VCMapErrorInfo *pInfo)
{
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = GetOrigenInstruccion(pInstruccion, tabla);
    if (AceptaOrigenComandoInstruccion(GetComandoInstruccion(pInstruccion), eOrigen))
        return true;
    pInfo->AddErrorPropiedad(FilaInstruccion::Comando, VCMapObjeto::tr("No puede usarse con este origen: %1").arg(GetDescripcionOrigenDeDatos(eOrigen)));
    return false;
}

// Fills the report for this object and its descendants and returns whether it has errors. The
// order is: origin and destination tables, script of a slot, properties, checks by kind, and
// finally the children. The caller of a child uses the result to decide whether the child's node
// stays in the report.
bool VCMapObjeto::GetErrores(VCMapErrorInfo *pInfo)
{
    // A disabled instruction returns before its children are visited, so a whole disabled block
    // gives no errors.
    if (m_eTipo == EMITipoMapObjeto::Instruccion && GetDesactivadaInstruccion(this))
        return false;
    const Comprobador comprobador(this, pInfo);
    VCIdentificadorRef origen, destino;
    const EMIOrigenDeDatos eOrigen = GetOrigen(origen), eDestino = GetDestino(destino);
    // TablaOrigen and TablaDestino take the place of a property number, because these tables are
    // worked out and needn't be a property of the object.
    comprobador.Tabla(eOrigen, origen, VCMapErrorInfo::TablaOrigen);
    comprobador.Tabla(eDestino, destino, VCMapErrorInfo::TablaDestino);
    if (m_eTipo == EMITipoMapObjeto::EventoSlot && GetLenguajeEventoSlot(this) == VCFormula::eJavaScript)
        comprobador.Script(FilaEventoSlot::Script, GetFileScriptEventoSlot(this).toUtf8());
    // The short circuit keeps AceptaElOrigen from being called for other kinds of object. When it
    // fails, just the property loop is skipped: the checks by kind and the children still run.
    const bool bFueraDeSitio = m_eTipo == EMITipoMapObjeto::Instruccion && !AceptaElOrigen(this, pInfo);
    for (int n = 0; n < GetNumeroPropiedades(m_eTipo) && !bFueraDeSitio; n++) {
        // Disabled properties may keep old values, which aren't checked.
        if (IsEnablePropiedad(n))
            comprobador.Propiedad(n);
    }
    GetErroresEspecificos(pInfo);
    RecorreHijos(this, [pInfo](VCMapObjeto *pHijo) {
        // The node is created first because the child needs somewhere to write. It is removed
        // again if the child reports nothing, so the tree keeps only branches with errors.
        VCMapErrorInfo *pInfoHijo = pInfo->AddSubObjeto(pHijo->GetTipo(), pHijo->GetIdentificador());
        if (!pHijo->GetErrores(pInfoHijo))
            pInfo->DelSubObjeto(pInfoHijo);
    });
    return pInfo->TieneErrores();
}

// --- By kind -----------------------------------------------------------------------------------------------------------------

// Returns true if the given object belongs to another table than pObjeto.
static bool EsDeOtraTabla(VCMapObjeto const *pObjeto, EMITipoMapObjeto eTipo, VCIdentificadorRef const &ref)
{
    // An empty reference or a missing object gives false, so this check speaks up only when there
    // are two tables to compare.
    VCMapObjeto const *pOtro = ref.IsEmpty() ? nullptr : GetEstibador()->GetObjeto(eTipo, ref);
    return pOtro && GetIDTablaAsociada(pOtro) != GetIDTablaAsociada(pObjeto);
}

// Returns true if a formula reads fields of another table, directly or through computed fields.
static bool LeeOtraTabla(VCFormula const &formula, VCMapObjeto const *pTabla, int nNivel = 0)
{
    // Computed fields can refer to each other in a circle, so the recursion needs a limit. Levels
    // 0 to 19 are examined; at level 20 the answer is false.
    constexpr int nMaximoNivel = 20;
    QList<VCMapObjeto const *> campos;
    VCCalculador(pTabla).GetCamposFormula(formula, campos);
    // Suppose that a formula reads computed field A of pTabla, and A reads a field of another
    // table. Level 0 finds A in its own table and follows its formula; level 1 finds the foreign
    // field and returns true.
    return nNivel < nMaximoNivel && std::any_of(campos.begin(), campos.end(), [=](VCMapObjeto const *pCampo) {
        return pCampo->GetObjetoPadre() != pTabla
            || (EsCampoFormula(GetTipoCampo(pCampo)) && LeeOtraTabla(GetFormulaCampo(pCampo), pTabla, nNivel + 1));
    });
}

// Returns true if the instruction is inside the "Fichero: Abrir" block of its file. Outside of it nothing
// is read or written, and no error is shown.
static bool TieneSuFicheroAbierto(VCMapObjeto const *pInstruccion)
{
    // Climbs through the enclosing instructions and stops at the first parent of another kind.
    // Blocks can be nested: a line read from file A inside the block of B, itself inside that of
    // A, is found on the second step. The files are matched by comparing the first parameters.
    for (VCMapObjeto const *p = pInstruccion->GetObjetoPadre(); p && p->GetTipo() == EMITipoMapObjeto::Instruccion; p = p->GetObjetoPadre()) {
        if (GetComandoInstruccion(p) == EMIComandoInstruccion::FicheroAbrir && GetParamInstruccion(p, 1) == GetParamInstruccion(pInstruccion, 1))
            return true;
    }
    return false;
}

// Returns true if the form has buttons, but they can only close it, and it handles no events.
static bool SoloSeCierra(VCMapObjeto const *pFormulario)
{
    int nBotones = 0;
    for (int n = 0; n < NumeroControles(pFormulario); n++) {
        VCMapObjeto const *pControl = GetControl(pFormulario, n);
        // Controls other than buttons don't count, neither for nor against.
        if (GetTipoControl(pControl) != EMITipoControl::Boton && GetTipoControl(pControl) != EMITipoControl::BotonSvg)
            continue;
        const EMIComandosControl eComando = GetComandoControl(pControl);
        // One button with some other command is enough to say no, since that command might do the
        // deletion.
        if (eComando != EMIComandosControl::Aceptar && eComando != EMIComandosControl::AceptarControlado
            && eComando != EMIComandosControl::Cancelar && eComando != EMIComandosControl::CancelarControlado)
            return false;
        nBotones++;
    }
    // A form with Aceptar and Cancelar gives nBotones = 2 and, without events, true. A form
    // without buttons gives false, so it isn't reported.
    return nBotones > 0 && !pFormulario->GetNumeroObjetos(EMITipoMapObjeto::EventoConnect);
}

// Returns true if the process changes its own record, also inside an If or a loop that works on the same record.
static bool CambiaSuFicha(VCMapObjeto const *pProceso)
{
    // Disabled instructions are ignored together with what they contain. The recursion enters just
    // those whose body works on the same record; a body with other data changes some other record.
    QList<VCMapObjeto const *> instrucciones;
    pProceso->GetObjetos(EMITipoMapObjeto::Instruccion, instrucciones);
    return std::any_of(instrucciones.begin(), instrucciones.end(), [](VCMapObjeto const *pInstr) {
        const EMIComandoInstruccion eComando = GetComandoInstruccion(pInstr);
        return !GetDesactivadaInstruccion(pInstr)
            && (eComando == EMIComandoInstruccion::ModificarCampo || eComando == EMIComandoInstruccion::ModificarCampoOnly
                || (GetInstruinfo(eComando).eCuerpo == EMICuerpoInstruccion::Mismo && CambiaSuFicha(pInstr)));
    });
}

// Tells whether the instruction runs a process on the server, waits for it, and that process
// changes the record it receives. Both the instruction and the process must work on a single
// record. The table is a required output argument and its value isn't used.
static bool CambiaUnaCopiaDeLaFicha(VCMapObjeto *pInstr)
{
    VCIdentificadorRef tabla;
    if (GetComandoInstruccion(pInstr) != EMIComandoInstruccion::EjecutarProceso
        || EMIModoEjecucionInstruccion(GetParamInstruccion(pInstr, 2).toInt()) != EMIModoEjecucionInstruccion::ServidorSincrono
        || GetOrigenInstruccion(pInstr, tabla) != EMIOrigenDeDatos::Ficha)
        return false;
    // A process that can't be found gives false here; its absence is a matter for the check of the
    // parameter.
    VCMapObjeto const *pProceso = pInstr->GetObjetoPropiedad(1);
    return pProceso && pProceso->GetOrigen(tabla) == EMIOrigenDeDatos::Ficha && CambiaSuFicha(pProceso);
}

// Checks the circular use of a field in its own formulas, the table that its pointer type requires
// and, for static tables, whether the codes fit.
static void ErroresDeCampo(VCMapObjeto const *pCampo, VCMapErrorInfo *pInfo)
{
    using F = FilaCampo;
    const EMITipoCampoPuntero ePuntero = GetTipoCampoPuntero(pCampo);
    if ((TieneContenidoInicialCampo(pCampo) || TieneFormulaCampo(pCampo)) && !EsOK_ControlRedundanciaFormulasCampo(pCampo)) {
        // If the field has both an initial content and a formula, the error goes to the initial
        // content.
        pInfo->AddErrorPropiedad(TieneContenidoInicialCampo(pCampo) ? F::ContenidoInicial : F::Formula,
                                 VCMapObjeto::tr("El campo interviene en esta fórmula o en la de uno de los campos que intervienen (recursivo)"));
    }
    if ((ePuntero == EMITipoCampoPuntero::Maestro || ePuntero == EMITipoCampoPuntero::IndirectoReal || ePuntero == EMITipoCampoPuntero::IndirectoVirtual)
        && GetIDTablaEnlazada(pCampo).IsEmpty())
        pInfo->AddErrorPropiedad(F::TablaEnlazada, VCMapObjeto::tr("inexistente"));
    // What follows concerns just fields linked to a static table.
    if (ePuntero != EMITipoCampoPuntero::Estatica)
        return;
    if (GetIDTablaEstaticaEnlazada(pCampo).IsEmpty())
        pInfo->AddErrorPropiedad(F::TablaEstaticaEnlazada, VCMapObjeto::tr("inexistente"));
    if (VCMapObjeto const *pEstatica = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo))) {
        const int nCodigo = GetLongitudCodigoTablaEstatica(pEstatica);
        // If the longest code has 5 characters and the field has 3, some codes don't fit; a field
        // of exactly 5 is accepted.
        if (GetLongitudCampo(pCampo) < nCodigo)
            pInfo->AddErrorPropiedad(F::Longitud,
                                     VCMapObjeto::tr("Hay códigos de %1 que no caben: el más largo tiene %2").arg(pEstatica->GetNombre()).arg(nCodigo));
    }
}

// Checks the condition and the value of a component that accumulates. The total stays true only if
// a record gives the same amount when it is added and when it is later taken away, so both
// formulas must depend on the fields of the record alone. Other modes aren't checked.
static void ErroresDeComponenteActualizacion(VCMapObjeto const *pComponente, VCMapErrorInfo *pInfo)
{
    using F = FilaComponenteActualizacion;
    if (GetModoComponenteActualizacion(pComponente) != EMIModoActualizacion::Acumular)
        return;
    // The component hangs from an update, and this from the table, so the table is two levels up.
    VCMapObjeto const *pTabla = pComponente->GetObjetoPadre()->GetObjetoPadre();
    const auto comprueba = [&](int nFila, VCFormula const &formula) {
        // Reading another table is tested first and hides the second message. The second test
        // leaves out scripts and formulas that already have an error of their own.
        if (LeeOtraTabla(formula, pTabla))
            pInfo->AddErrorPropiedad(nFila,
                                     VCMapObjeto::tr("Lee datos de otra tabla: cuando cambien, el total dejará de ser cierto. Guárdelos en un campo de esta"));
        else if (formula.GetClase() != VCFormula::eScript && formula.GetError().isEmpty() && !formula.DependeSoloDeCampos())
            pInfo->AddErrorPropiedad(nFila,
                                     VCMapObjeto::tr("Mañana puede dar otro valor, y el total dejará de ser cierto. Guárdelo en un campo de esta tabla"));
    };
    comprueba(F::Condicion, GetCondicionComponenteActualizacion(pComponente));
    comprueba(F::Valor, GetFormulaValorComponenteActualizacion(pComponente));
}

static void ErroresDeIndice(VCMapObjeto const *pIndice, VCMapErrorInfo *pInfo)
{
    const int nPartes = NumeroPartesIndice(pIndice);
    if (!nPartes)
        pInfo->AddErrorPropiedad(FilaIndice::NumeroDePartes, VCMapObjeto::tr("Ninguna"));
    // Other types of index get 0 keys, so the loop below doesn't run for them.
    const int nClaves = GetTipoIndice(pIndice) == EMITipoIndice::MultiplesClaves ? GetNumeroClavesIndice(pIndice) : 0;
    // Compares the parts with the first one. With 3 keys and lengths 10, 10 and 8, just i = 2 adds
    // an error. qMin keeps the loop within the existing parts: 4 keys with 2 parts compare only
    // part 1.
    for (int i = 1; i < qMin(nClaves, nPartes); i++) {
        if (GetLongitudRealParte(GetParteIndice(pIndice, i)) != GetLongitudRealParte(GetParteIndice(pIndice, 0)))
            pInfo->AddErrorPropiedad(FilaIndice::NumeroDeClaves, VCMapObjeto::tr("Las %1 primeras partes han de ser de la misma longitud").arg(nClaves));
    }
}

// Checks both tables with the same rules: they must exist and must not live in memory. It also
// requires the resolution field when that property is visible, and at least one part.
static void ErroresDeIndiceComplejo(VCMapObjeto *pIndice, VCMapErrorInfo *pInfo)
{
    using F = FilaIndiceComplejo;
    VCIdentificadorRef const &busquedas = GetTablaBusquedasIndiceComplejo(pIndice);
    const auto compruebaTabla = [pInfo](int n, VCIdentificadorRef const &tabla) {
        VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
        if (!pTabla)
            pInfo->AddErrorPropiedad(n, VCMapObjeto::tr("Tabla inexistente %1").arg(tabla.GetTexto()));
        else if (GetResidenciaTabla(pTabla) == EMIResidenciaTabla::Memoria)
            pInfo->AddErrorPropiedad(n, VCMapObjeto::tr("El servidor no ve las tablas en memoria: este índice no encontrará nada"));
    };
    // The primary table is reported under TablaOrigen, while the search table has a property of
    // its own.
    compruebaTabla(VCMapErrorInfo::TablaOrigen, GetTablaPrimariaIndiceComplejo(pIndice));
    compruebaTabla(F::TablaParaBusquedas, busquedas);
    if (pIndice->IsVisiblePropiedad(F::ResolucionDir) && !GetCampoResolucionDirIndiceComplejo(pIndice))
        pInfo->AddErrorPropiedad(F::ResolucionDir, VCMapObjeto::tr("El campo ha de apuntar a la tabla %1").arg(busquedas.GetTexto()));
    if (!NumeroPartesIndiceComplejo(pIndice))
        pInfo->AddErrorPropiedad(F::NumeroDePartes, VCMapObjeto::tr("Ninguna"));
}

// Adds the checks that depend on the command. They are independent of each other, so one
// instruction can get several errors. Commands of the obsolete groups still work, but they are
// reported in the same list as the real errors.
static void ErroresDeInstruccion(VCMapObjeto *pInstr, VCMapErrorInfo *pInfo)
{
    using F = FilaInstruccion;
    const EComando eComando = GetComandoInstruccion(pInstr);
    const EINGruposInstrucciones eGrupo = GetInstruinfo(eComando).eGrupo;
    if (eGrupo == EINGruposInstrucciones::API)
        pInfo->AddErrorPropiedad(F::Comando, VCMapObjeto::tr("El grupo de comandos APIKOR está obsoleto aunque todavía operativo."));
    if (eGrupo == EINGruposInstrucciones::Scripts)
        pInfo->AddErrorPropiedad(F::Comando, VCMapObjeto::tr("El grupo de comandos Scripts está obsoleto aunque todavía operativo."));
    if ((eComando == EComando::FicheroGrabarLinea || eComando == EComando::FicheroLeerLinea) && !TieneSuFicheroAbierto(pInstr))
        pInfo->AddErrorPropiedad(F::Parametro1, VCMapObjeto::tr("Ha de estar dentro del \"Fichero: Abrir\" de su fichero"));
    if (eComando == EComando::BDCrearManejador && GetParamInstruccion(pInstr, 2).isEmpty())
        pInfo->AddErrorPropiedad(F::Parametro2, VCMapObjeto::tr("Ninguno"));
    if (CambiaUnaCopiaDeLaFicha(pInstr))
        pInfo->AddErrorPropiedad(F::Parametro2, VCMapObjeto::tr("El servidor trabaja con una copia de la ficha: lo que allí se cambia no vuelve a esta"));
}

// Runs the checks that the type of datum can't express. The two tables of properties are searched
// first, because they cover several kinds of list, and then the switch handles the rules of a
// single kind.
void VCMapObjeto::GetErroresEspecificos(VCMapErrorInfo *pInfo)
{
    const auto error = [pInfo](int n, QString const &szTexto) { pInfo->AddErrorPropiedad(n, szTexto); };
    for (VCFilaDeTipo const &baja : aBajas) {
        // GetDataPropiedad gives untyped data, so the cast is right only while each entry of
        // aBajas is a property that stores a VCIdentificadorTotal. The type is compared first, so
        // the data of another kind of object isn't read. A form that isn't found gives null and no
        // error here.
        VCMapObjeto const *pFormulario = baja.eTipo == m_eTipo
            ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, *static_cast<VCIdentificadorTotal const *>(GetDataPropiedad(baja.n))) : nullptr;
        if (pFormulario && SoloSeCierra(pFormulario))
            error(baja.n, tr("%1 no tiene ningún botón \"Eliminar\"").arg(pFormulario->GetNombre()));
    }
    for (VCFilaDeTipo const &menu : aMenus) {
        if (menu.eTipo != m_eTipo)
            continue;
        // Relies on the menu type being the property just before the menu. Just a customised menu
        // needs a reference; with another type an empty one is correct.
        const int nTipoMenu = variantDataPropiedad(menu.n - 1).toInt();
        if (nTipoMenu == int(EMITipoDeMenupopupGeneric::Personalizado) && static_cast<VCIdentificadorRef const *>(GetDataPropiedad(menu.n))->IsEmpty())
            error(menu.n, tr("inexistente"));
    }
    switch (m_eTipo) {
    case EMITipoMapObjeto::Tabla:
        if (!NumeroCampos(this))
            error(FilaTabla::NumeroDeCampos, tr("Ninguno"));
        break;
    case EMITipoMapObjeto::Campo: ErroresDeCampo(this, pInfo); break;
    case EMITipoMapObjeto::ComponenteActualizacion: ErroresDeComponenteActualizacion(this, pInfo); break;
    case EMITipoMapObjeto::Indice: ErroresDeIndice(this, pInfo); break;
    case EMITipoMapObjeto::IndiceComplejo: ErroresDeIndiceComplejo(this, pInfo); break;
    case EMITipoMapObjeto::Subcontrol: {
        VCMapObjeto const *pFormulario = GetMapObjetoFormularioSubcontrol(this);
        VCIdentificadorRef tablaFormulario, tabla;
        // Without a form there is no table to compare.
        if (!pFormulario)
            break;
        // Both calls return the table through their argument. The form must work on the same table
        // that the subcontrol provides.
        pFormulario->GetOrigen(tablaFormulario);
        GetIDTablaDelSubcontrol(this, tabla);
        if (tablaFormulario != tabla)
            error(FilaSubcontrol::Formulario, tr("la tabla del subformulario no es la adecuada"));
        break;
    }
    case EMITipoMapObjeto::Busqueda:
        if (EsDeOtraTabla(this, EMITipoMapObjeto::Formulario, GetFormularioBusqueda(this)))
            error(FilaBusqueda::Formulario, tr("No pertenece a la misma tabla que la búsqueda"));
        break;
    case EMITipoMapObjeto::Lupa:
        if (EsDeOtraTabla(this, EMITipoMapObjeto::Formulario, GetFormularioLupa(this)))
            error(FilaLupa::Formulario, tr("No pertenece a la misma tabla que la lupa"));
        break;
    case EMITipoMapObjeto::Localizador:
        if (EsDeOtraTabla(this, EMITipoMapObjeto::Rejilla, GetRejillaLocalizador(this)))
            error(FilaLocalizador::Rejilla, tr("No pertenece a la misma tabla que el localizador"));
        break;
    case EMITipoMapObjeto::IndiceLocalizador:
        if (EsDeOtraTabla(this, EMITipoMapObjeto::Formulario, GetFormularioIndiceLocalizador(this)))
            error(FilaIndiceLocalizador::FormularioDePersonalizacion, tr("No pertenece a la misma tabla que el localizador"));
        break;
    case EMITipoMapObjeto::EventoConnect:
        if (GetSignalEventoConnect(this) == EMISignalEventoConnect::ContentsChanged)
            error(FilaEventoConnect::Senal, tr("La señal Contents Changed del control Visor HTML está obsoleta"));
        break;
    case EMITipoMapObjeto::Instruccion: ErroresDeInstruccion(this, pInfo); break;
    case EMITipoMapObjeto::Action:
        if (GetComandoAction(this) == EMIComandoAction::PaginaWebConInspector)
            error(FilaAction::Comando, tr("El comando en stock para acciones Página web con inspector está obsoleto"));
        break;
    default: break;
    }
}
