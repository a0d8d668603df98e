/*
 * Moves property values between map objects and QVariants, and formats them as display text or
 * stored text. ConClasesDeDato maps a data type to its C++ classes, and reading, writing and
 * comparing by row all go through it, so they agree on what a value holds. Common properties use
 * the object's own getters and setters, but share the comparison and the formatting. Display
 * functions read the value first and then format it, except where the object itself supplies the
 * text. The last two functions are a pair: a text must be read back with the same type that wrote
 * it.
 */
#include "valorpropiedad.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/reglas.h"
#include "formula/vccalculador.h"
#include "model/tiposdedato.h"
#include "model/values/vcenumlist.h"
#include "model/vcmapobjdetabla.h"
#include "properties/formula/vcformuladelegate.h"
#include "script/admin/vsysinfo.h"
#include "vcmapobjetopropertymodel.h"

// Calls haz with two empty values: one of the class that map objects store for this type,
// one of the class used in QVariants.
template <typename Haz>
static void ConClasesDeDato(EMITipoDeDato eDato, Haz haz)
{
    using D = EMITipoDeDato;
    // For these types the stored class and the QVariant class are the same. The lambdas passed as
    // haz use only the types of their arguments, through decltype, so the empty values themselves
    // don't matter.
    const auto igual = [&haz](auto const &vacio) { haz(vacio, vacio); };
    switch (eDato) {
    case D::Identificador: return igual(VCIdentificadorPrimario());
    case D::Referencia: return igual(VCIdentificadorRef());
    case D::IdentificadorTotal: return igual(VCIdentificadorTotal());
    case D::TextoIdiomas: return igual(VCStringsMapIdiomas());
    case D::Texto: case D::SegunObjeto: case D::SendaControl: case D::SendaScript: return igual(QString());
    case D::ListaTextos: return igual(QStringList());
    case D::Formula: return igual(VCFormula());
    case D::ListaFormulas: return igual(VCListaFormulas());
    case D::ListaIdFormulas: return igual(VCListaIdFormulas());
    case D::Logico: return igual(false);
    case D::Real: return igual(0.0);
    // Small integers are stored in their own width but travel as int. A Natural8 of 200 is read as
    // int 200; on the way back 300 would be narrowed to 44.
    case D::Entero8: return haz(qint8(), 0);
    case D::Natural8: return haz(quint8(), 0);
    case D::Entero16: return haz(qint16(), 0);
    case D::Natural16: return haz(quint16(), 0);
    case D::Entero32: return igual(0);
    case D::Natural32: return igual(0u);
    case D::Color: return igual(VCColor());
    case D::Fuente: return igual(VCFont());
    case D::Imagen: return igual(VCImagen());
    // haz isn't called for other types: a read then gives an invalid QVariant, a write does
    // nothing and a comparison gives false.
    default: return;
    }
}

// --- Properties of the kind ----------------------------------------------------------------------------------------------

QVariant GetValorPropiedad(VCMapObjeto const *pObjeto, int nFila)
{
    QVariant valor;
    // GetDataPropiedad gives an untyped pointer, so the stored class in ConClasesDeDato must be
    // exactly the class of the object's data. Another class, even another integer width, would
    // misread the memory.
    ConClasesDeDato(VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nFila), [&](auto almacen, auto viaja) {
        valor.setValue<decltype(viaja)>(*static_cast<decltype(almacen) const *>(pObjeto->GetDataPropiedad(nFila)));
    });
    return valor;
}

void SetValorPropiedad(VCMapObjeto *pObjeto, int nFila, QVariant const &valor)
{
    ConClasesDeDato(VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nFila), [&](auto almacen, auto viaja) {
        // A QVariant that can't be converted yields a default value, so an invalid one writes 0,
        // false or an empty text. There is no test for an unchanged value here, unlike in
        // SetValorComun.
        pObjeto->SetDataPropiedad(nFila, decltype(almacen)(valor.value<decltype(viaja)>()));
    });
}

bool SonDatosIguales(QVariant const &uno, QVariant const &otro, EMITipoDeDato eDato)
{
    bool bIguales = false;
    ConClasesDeDato(eDato, [&](auto almacen, auto viaja) {
        // Both sides are converted to the stored class first, because Igual receives bare
        // addresses. As a result, 256 and 0 are equal for Natural8, and an invalid QVariant equals
        // a default value.
        const decltype(almacen) primero(uno.value<decltype(viaja)>()), segundo(otro.value<decltype(viaja)>());
        bIguales = OperacionesDato(eDato)->Igual(&primero, &segundo);
    });
    return bIguales;
}

static QString TextoListaFormulas(VCMapObjeto *pObjeto, int nFila, VCListaFormulas const &formulas)
{
    VCEnumList lugares;
    pObjeto->GetItemsPropiedad(nFila, lugares);
    QStringList partes = lugares.m_aszTextos;
    // Names and formulas are paired by position, up to the shorter list. With places A, B, C and
    // two formulas, C keeps its bare name; formulas beyond the last place aren't shown.
    for (int n = 0; n < qMin(partes.size(), formulas.size()); n++)
        partes[n] += VCMapObjetoPropertyModel::tr("(%1)").arg(VCFormulaDelegate::GetTextoCelda(formulas.at(n)));
    return partes.join(VCMapObjetoPropertyModel::tr(", "));
}

static QString TextoListaIdFormulas(VCListaIdFormulas const &pares)
{
    // Each pair carries its own identifier, so the object isn't needed to label the formulas.
    QStringList partes;
    for (auto const &[id, formula] : pares)
        partes.append(VCMapObjetoPropertyModel::tr("%1(%2)").arg(id.GetTexto(), VCFormulaDelegate::GetTextoCelda(formula)));
    return partes.join(VCMapObjetoPropertyModel::tr(", "));
}

static QString CadaUnoConSuBlanco(QStringList const &textos)
{
    // The last text gets a space too: "a" and "b" give "a b ". An empty list gives an empty text
    // instead of a lone space.
    return textos.isEmpty() ? QString() : textos.join(QLatin1Char(' ')) + QLatin1Char(' ');
}

// Returns the value for Qt::DisplayRole for types that don't need the object.
static QVariant VistaDeValor(QVariant const &valor, EMITipoDeDato eDato)
{
    using D = EMITipoDeDato;
    switch (eDato) {
    case D::Identificador: return valor.value<VCIdentificadorPrimario>().GetTexto();
    case D::Referencia: return valor.value<VCIdentificadorRef>().ObtenerIDLegible();
    case D::IdentificadorTotal: return valor.value<VCIdentificadorTotal>().ObtenerIDLegible();
    case D::TextoIdiomas: return valor.value<VCStringsMapIdiomas>().GetCurrentString(true);
    case D::ListaTextos: return CadaUnoConSuBlanco(valor.toStringList());
    case D::Formula: return VCFormulaDelegate::GetTextoCelda(valor.value<VCFormula>());
    case D::ListaIdFormulas: return TextoListaIdFormulas(valor.value<VCListaIdFormulas>());
    case D::Logico: return valor.toBool() ? VCMapObjetoPropertyModel::tr("Verdadero") : VCMapObjetoPropertyModel::tr("Falso");
    case D::Fuente: return valor.value<VCFont>().getDescripcion();
    case D::SendaScript: return GetEstibador()->ObtenerPathLegibleFileScript(valor.toString());
    // Numbers, plain texts, colours and images pass through unchanged. So would a ListaFormulas,
    // which is why GetVistaPropiedad handles that type before calling this function.
    default: return valor;
    }
}

QVariant GetVistaPropiedad(VCMapObjeto *pObjeto, int nFila)
{
    const QVariant valor = GetValorPropiedad(pObjeto, nFila);
    const EMITipoDeDato eDato = VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nFila);
    // The kind of editor is examined before the data type: a value picked from a list is shown by
    // its description, while the data type alone would show the raw number or text.
    switch (pObjeto->ResuelveTipoEditorPropiedad(nFila)) {
    case EMITipoEditor::Enumeracion: return pObjeto->GetDataPropiedadTextoEnum(nFila);
    case EMITipoEditor::EleccionTextos: return pObjeto->GetDataPropiedadDescripcionString(nFila);
    case EMITipoEditor::Plataforma: return VSysInfo::GetSOStringSelection(VSysInfo::ePlatformSO(valor.toInt()));
    default: break;
    }
    if (eDato == EMITipoDeDato::ListaFormulas)
        return TextoListaFormulas(pObjeto, nFila, valor.value<VCListaFormulas>());
    // A SegunObjeto value is stored as text and the object decides its real type. Only a reference
    // is converted, to show its legible identifier; other types show the stored text.
    if (eDato == EMITipoDeDato::SegunObjeto && pObjeto->ResuelveTipoDeDatoPropiedad(nFila) == EMITipoDeDato::Referencia)
        return VistaDeValor(StringVariableToVariant(valor.toString(), EMITipoDeDato::Referencia), EMITipoDeDato::Referencia);
    return VistaDeValor(valor, eDato);
}

// --- Common properties ---------------------------------------------------------------------------------------------------

EMITipoDeDato GetTipoDeDatoComun(EPropiedadComun eComun)
{
    using D = EMITipoDeDato;
    // The position in the table is the value of the enumerator, so both must keep the same order.
    static constexpr D aeDatos[] = {D::Identificador, D::TextoIdiomas, D::Natural32, D::Texto, D::Referencia};
    // The cast turns a negative value into a huge one, -1 into 4294967295, so a single comparison
    // rejects values on both sides of the table.
    return uint(eComun) < std::size(aeDatos) ? aeDatos[eComun] : D::Ninguno;
}

QVariant GetValorComun(VCMapObjeto const *pObjeto, EPropiedadComun eComun)
{
    switch (eComun) {
    case VCMapObjeto::Identificador: return QVariant::fromValue(pObjeto->GetIdentificador());
    case VCMapObjeto::Nombre: return QVariant::fromValue(pObjeto->GetNombres());
    // Unsigned, to match the Natural32 that GetTipoDeDatoComun gives for styles.
    case VCMapObjeto::Estilos: return uint(pObjeto->GetEstilos());
    case VCMapObjeto::Comentarios: return pObjeto->GetComentarios();
    case VCMapObjeto::TablaAsociada:
        // The downcast depends on this test. Other objects give an invalid QVariant, which the
        // comparison treats as an empty reference.
        if (pObjeto->EsObjetoAsociadoTabla())
            return QVariant::fromValue(static_cast<VCMapObjDeTabla const *>(pObjeto)->GetTablaAsociada());
        return QVariant();
    default: return QVariant();
    }
}

void SetValorComun(VCMapObjeto *pObjeto, EPropiedadComun eComun, QVariant const &valor)
{
    // An unchanged value doesn't reach the setters. For a property outside the table the type is
    // Ninguno, so the comparison gives false and the switch below ignores the property.
    if (SonDatosIguales(GetValorComun(pObjeto, eComun), valor, GetTipoDeDatoComun(eComun)))
        return;
    switch (eComun) {
    case VCMapObjeto::Identificador: pObjeto->SetIdentificador(valor.value<VCIdentificadorPrimario>(), false); break;
    case VCMapObjeto::Nombre: pObjeto->SetNombres(valor.value<VCStringsMapIdiomas>()); break;
    case VCMapObjeto::Estilos: pObjeto->SetEstilos(int(valor.toUInt())); break;
    case VCMapObjeto::Comentarios: pObjeto->SetComentarios(valor.toString()); break;
    case VCMapObjeto::TablaAsociada:
        if (pObjeto->EsObjetoAsociadoTabla())
            static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(valor.value<VCIdentificadorRef>());
        break;
    default: break;
    }
}

static QString GetNombreEstilosActivos(VCMapObjeto const *pObjeto)
{
    QStringList nombres, activos;
    VCMapObjeto::GetDescripcionesEstilos(nombres);
    for (int n = 0; n < nombres.size(); n++) {
        // Bit n stands for name n, so the order of the descriptions matters. Styles with value 5
        // select names 0 and 2. The shift is done before the &.
        if (pObjeto->GetEstilos() >> n & 1)
            activos.append(nombres.at(n));
    }
    return CadaUnoConSuBlanco(activos);
}

QVariant GetVistaComun(VCMapObjeto const *pObjeto, EPropiedadComun eComun)
{
    // Through VistaDeValor the styles would appear as a plain number.
    if (eComun == VCMapObjeto::Estilos)
        return GetNombreEstilosActivos(pObjeto);
    return VistaDeValor(GetValorComun(pObjeto, eComun), GetTipoDeDatoComun(eComun));
}

// --- Values stored as texts ----------------------------------------------------------------------------------------------

QVariant StringVariableToVariant(QString const &szTexto, EMITipoDeDato eDato)
{
    using D = EMITipoDeDato;
    // Declared before the switch because a jump to a later case can't cross the initialization of
    // a local object.
    VCIdentificadorTotal id;
    VCListaFormulas formulas;
    switch (eDato) {
    case D::Ninguno: case D::Texto: case D::SendaControl: case D::SendaScript: return szTexto;
    case D::Identificador: return QVariant::fromValue(VCIdentificadorPrimario(szTexto));
    case D::Referencia:
        // A reference is read with SetID, but a total identifier below with SetIDCompuesto, the
        // counterpart of the GetIDCompuesto that writes it.
        id.SetID(szTexto);
        return QVariant::fromValue(VCIdentificadorRef(id));
    case D::IdentificadorTotal:
        id.SetIDCompuesto(szTexto);
        return QVariant::fromValue(id);
    // split keeps empty parts, so an empty text gives a list with one empty text, not an empty
    // list.
    case D::ListaTextos: return szTexto.split(QLatin1Char(','));
    case D::Formula: return QVariant::fromValue(VCFormula(szTexto));
    case D::ListaFormulas:
        VCCalculador::SplitParametrosFormula(szTexto, formulas);
        return QVariant::fromValue(formulas);
    // A text that isn't a number converts to 0 without an error: "abc" gives false here, and 0 for
    // the numeric types below.
    case D::Logico: return szTexto.toInt() != 0;
    case D::Real: return szTexto.toDouble();
    case D::Entero8: case D::Entero16: case D::Entero32: return szTexto.toInt();
    case D::Natural8: case D::Natural16: case D::Natural32: return szTexto.toUInt();
    default: return QVariant();
    }
}

QString VariantToStringVariable(QVariant const &valor, EMITipoDeDato eDato)
{
    using D = EMITipoDeDato;
    QString szTexto;
    QStringList partes;
    switch (eDato) {
    case D::Identificador: return valor.value<VCIdentificadorPrimario>().GetTexto();
    case D::Referencia: return valor.value<VCIdentificadorRef>().GetTexto();
    case D::IdentificadorTotal:
        valor.value<VCIdentificadorTotal>().GetIDCompuesto(szTexto);
        return szTexto;
    case D::ListaTextos: return valor.toStringList().join(QLatin1Char(','));
    case D::Formula: return valor.value<VCFormula>().GetFormula();
    case D::ListaFormulas:
        // The formulas are joined with commas into the single text that SplitParametrosFormula
        // takes apart.
        for (VCFormula const &formula : valor.value<VCListaFormulas>())
            partes.append(formula.GetFormula());
        return partes.join(QLatin1Char(','));
    // Gives "1" or "0", which toInt can read back. QVariant::toString would give "true", and that
    // would be read as false.
    case D::Logico: return QString::number(valor.toBool());
    default: return valor.toString();
    }
}
