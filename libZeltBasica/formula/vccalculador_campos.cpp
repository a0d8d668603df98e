/*
 * Reads the fields that a formula names, by a path of identifiers or by place in the table, and
 * runs the functions that can be called on a field. A path is first looked up in the table's
 * definition, which throws if there is no such field; only then is the value taken from
 * m_pRegistro. Without a record the answers are example values, so that a formula can be tried.
 * With a record, fields reached through an extension or a longer path give empty values of the
 * right type. The versions by place rely on EstaEnRegistro to reject places outside the record.
 */
#include "vccalculador.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "vcanalisisformula.h"
#include "vcformula.h"
#include "vclectorregistro.h"
#include "fechas.h"

namespace {

// The type of the empty value counts as much as its emptiness: EjemploDeCampo chooses its example
// by it, and callers return it for fields that they can't read. Field types without a case of
// their own are treated as text.
VCDato VacioDeCampo(EMITipoCampo eTipo)
{
    switch (eTipo) {
    case EMITipoCampo::Numerico:
    case EMITipoCampo::Booleano:
    case EMITipoCampo::FormulaNumerica: return VCDato();
    case EMITipoCampo::Fecha:
    case EMITipoCampo::FormulaFecha: return QDate();
    case EMITipoCampo::Hora: return QTime();
    case EMITipoCampo::Tiempo:
    case EMITipoCampo::FormulaTiempo: return QDateTime();
    default: return QString();
    }
}

// Returns an example value of a field, so that a formula can be tried without a record.
VCDato EjemploDeCampo(EMITipoCampo eTipo)
{
    VCDato dato = VacioDeCampo(eTipo);
    switch (dato.GetTipo()) {
    case VCDato::eNumero: return 1;
    case VCDato::eFecha: return QDate::currentDate();
    case VCDato::eHora: return QTime::currentTime();
    case VCDato::eTiempo: return QDateTime::currentDateTime();
    default: return dato;
    }
}

// Returns the field at the end of a path, and throws if there is none. nColumna: 0, or 1 for the name and 2 for the icon of
// the static table's item that the field points to.
VCMapObjeto const *BuscaCampo(VCMapObjeto const *pTabla, QString const &szRuta, int &nColumna)
{
    // Set before the lookup, because callers pass an uninitialised variable. A null table ends in
    // the same exception as an unknown field.
    nColumna = 0;
    VCMapObjeto const *pCampo = pTabla ? GetCampoByIDCompuesto(pTabla, szRuta, nColumna) : nullptr;
    if (!pCampo)
        VCCalculador::throwErrorCampoInexistente(szRuta);
    return pCampo;
}

}

void VCCalculador::ExigeCampo(VCMapObjeto const *pTabla, QString const &szRuta)
{
    // The column is of no interest here; the possible exception is the whole result of this check.
    int nColumna;
    BuscaCampo(pTabla, szRuta, nColumna);
}

namespace {

// Returns the field's place in the table, or -1 for a path. Throws if there is no such field.
int PlazaCampo(VCMapObjeto const *pTabla, QString const &szRuta)
{
    int nColumna;
    BuscaCampo(pTabla, szRuta, nColumna);
    // With -1, the methods by place treat a path as not being in the record: IsEmptyCampo gives
    // true, HaCambiadoCampo gives false and GetOldCampo gives a default VCDato.
    return szRuta.contains(QLatin1Char('.')) ? -1 : pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szRuta));
}

QString TextoDeItemEstatico(VCMapObjeto const *pCampo, VCDato const &dato)
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo));
    return pTabla ? GetNombreItemTablaEstatica(pTabla, VCIdentificadorPrimario(dato.GetTexto())) : QString();
}

// Accepts the numbers of QLocale::Language and QLocale::Country, or codes such as "es" and "ES".
QLocale IdiomaDe(QString const &szIdioma, QString const &szPais)
{
    bool bNumero = false, bNumeroPais = false;
    const int nIdioma = szIdioma.toInt(&bNumero), nPais = szPais.toInt(&bNumeroPais);
    // The language decides how both texts are read. If it is a number, a country that isn't one
    // becomes AnyCountry; otherwise the codes are joined, so "es" and "ES" give "es_ES".
    if (bNumero)
        return QLocale(QLocale::Language(nIdioma), bNumeroPais ? QLocale::Country(nPais) : QLocale::AnyCountry);
    return QLocale(szPais.isEmpty() ? szIdioma : szIdioma + QLatin1Char('_') + szPais);
}

// The format only applies to dates, times and moments; numbers and texts come back as their plain
// text.
QString ConFormato(VCDato const &dato, QString const &szFormato)
{
    switch (dato.GetTipo()) {
    case VCDato::eFecha: return dato.GetFecha().toString(szFormato);
    case VCDato::eHora: return dato.GetHora().toString(szFormato);
    case VCDato::eTiempo: return MomentoONada(dato.GetTiempo()).toString(szFormato);
    default: return dato.GetTexto();
    }
}

}

// The field is looked up first, so an unknown path throws with or without a record. After that
// there are three cases: a field of the record itself, the item of a static table that such a
// field points to, and everything else, which can't be read from this record.
VCDato VCCalculador::GetCampo(QString const &szRuta)
{
    int nColumna;
    VCMapObjeto const *pCampo = BuscaCampo(m_pMapTabla, szRuta, nColumna);
    if (!m_pRegistro)
        return nColumna ? VCDato(QString()) : EjemploDeCampo(GetTipoCampo(pCampo));
    VCDato dato;
    const int nPunto = szRuta.indexOf(QLatin1Char('.'));
    // No point in the path, so the field belongs to the record and its place in the table is
    // enough.
    if (nPunto < 0) {
        m_pRegistro->GetCampo(m_pMapTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szRuta)), dato);
    } else if (nColumna && szRuta.indexOf(QLatin1Char('.'), nPunto + 1) < 0) {
        // The field contains the identifier of an item of the static table.
        m_pRegistro->GetCampo(m_pMapTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szRuta.left(nPunto))), dato);
        // Until here dato holds the item's identifier, read from the field before the point (for
        // "A.B" that is "A"); now its text replaces it.
        dato = TextoDeItemEstatico(pCampo, dato);
    } else {
        dato = nColumna ? VCDato(QString()) : VacioDeCampo(GetTipoCampo(pCampo));        // this class doesn't read masters
    }
    return dato;
}

VCDato VCCalculador::GetCampo(QString const &szRuta, QString const &szFormato)
{
    // A plain field of the record is formatted by the record reader. Paths and example values
    // don't come from there, so they are read as a VCDato and formatted by ConFormato.
    if (m_pRegistro && !szRuta.contains(QLatin1Char('.'))) {
        QString szTexto;
        m_pRegistro->GetCampo(PlazaCampo(m_pMapTabla, szRuta), szTexto, szFormato);
        return szTexto;
    }
    return ConFormato(GetCampo(szRuta), szFormato);
}

bool VCCalculador::IsEmptyCampo(QString const &szRuta)
{
    const int nCampo = PlazaCampo(m_pMapTabla, szRuta);
    // PlazaCampo has already thrown if the field doesn't exist, so a negative place can only mean
    // a path, which counts as empty.
    return nCampo < 0 || IsEmptyCampo(nCampo);
}

bool VCCalculador::HaCambiadoCampo(QString const &szRuta)
{
    const int nCampo = PlazaCampo(m_pMapTabla, szRuta);
    return nCampo >= 0 && HaCambiadoCampo(nCampo);
}

VCDato VCCalculador::GetOldCampo(QString const &szCampo)
{
    return GetOldCampo(PlazaCampo(m_pMapTabla, szCampo));
}

VCDato VCCalculador::GetOldCampo(int nCampo)
{
    VCDato dato;
    if (EstaEnRegistro(nCampo))
        m_pRegistro->GetOldCampo(nCampo, dato);
    return dato;
}

// An empty identifier, or that of the calculator's own table, gives m_pMapTabla, which can itself
// be null. Any other is looked up among the extensions of the origin's main object. The result is
// null if a link of that chain is missing, and callers hand it on to BuscaCampo, which then
// throws.
VCMapObjeto const *VCCalculador::GetMapTabla(VCIdentificadorPrimario const &idExtension)
{
    if (idExtension.IsEmpty() || (m_pMapTabla && m_pMapTabla->GetIdentificador() == idExtension))
        return m_pMapTabla;
    VCMapObjeto const *pPrincipal = m_pMOOrigen ? m_pMOOrigen->GetObjetoPrincipal() : nullptr;
    VCMapObjeto const *pExtension = pPrincipal ? pPrincipal->GetObjeto(EMITipoMapObjeto::FichaExtension, idExtension) : nullptr;
    return pExtension ? GetTablaFichaExtension(pExtension) : nullptr;
}

VCDato VCCalculador::GetCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta)
{
    VCMapObjeto const *pTabla = GetMapTabla(idExtension);
    // m_pRegistro holds a record of m_pMapTabla only, so its values may be used just for that
    // table.
    if (pTabla && pTabla == m_pMapTabla)
        return GetCampo(szRuta);
    int nColumna;
    const EMITipoCampo eTipo = GetTipoCampo(BuscaCampo(pTabla, szRuta, nColumna));
    // For another table only the definition is known: an empty value if there is a record, an
    // example if there is none.
    return nColumna ? VCDato(QString()) : m_pRegistro ? VacioDeCampo(eTipo) : EjemploDeCampo(eTipo);
}

VCDato VCCalculador::GetCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta, QString const &szFormato)
{
    VCMapObjeto const *pTabla = GetMapTabla(idExtension);
    return pTabla && pTabla == m_pMapTabla ? GetCampo(szRuta, szFormato) : VCDato(ConFormato(GetCampo(idExtension, szRuta), szFormato));
}

bool VCCalculador::IsEmptyCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta)
{
    VCMapObjeto const *pTabla = GetMapTabla(idExtension);
    if (pTabla && pTabla == m_pMapTabla)
        return IsEmptyCampo(szRuta);
    // Called only for its exception, so that a wrong field name is reported here too.
    PlazaCampo(pTabla, szRuta);
    return true;
}

bool VCCalculador::HaCambiadoCampo(VCIdentificadorPrimario const &idExtension, QString const &szRuta)
{
    VCMapObjeto const *pTabla = GetMapTabla(idExtension);
    if (pTabla && pTabla == m_pMapTabla)
        return HaCambiadoCampo(szRuta);
    PlazaCampo(pTabla, szRuta);
    return false;
}

// --- By place in the table ---

bool VCCalculador::EstaEnRegistro(int nCampo) const
{
    // The common guard of all the methods by place. It is also false when there is no record at
    // all.
    return m_pRegistro && nCampo >= 0 && nCampo < NumeroCampos(m_pMapTabla);
}

// Leaves szTexto unchanged if the field isn't in the record, so the caller must set it beforehand.
// Without a record there is no example, just as EjemploDeCampo leaves texts empty.
void VCCalculador::GetCampo(int nCampo, QString &szTexto) const
{
    if (EstaEnRegistro(nCampo))
        m_pRegistro->GetCampo(nCampo, szTexto);
}

// Without a record the result is 1 for any place, even -1. With a record, a place outside the
// table leaves nValor unchanged. The versions for dates and times work in the same way.
void VCCalculador::GetCampo(int nCampo, VCDecimal &nValor) const
{
    if (!m_pRegistro)
        nValor = 1;
    else if (EstaEnRegistro(nCampo))
        m_pRegistro->GetCampo(nCampo, nValor);
}

void VCCalculador::GetCampo(int nCampo, QDate &fecha) const
{
    if (!m_pRegistro)
        fecha = QDate::currentDate();
    else if (EstaEnRegistro(nCampo))
        m_pRegistro->GetCampo(nCampo, fecha);
}

void VCCalculador::GetCampo(int nCampo, QTime &hora) const
{
    if (!m_pRegistro)
        hora = QTime::currentTime();
    else if (EstaEnRegistro(nCampo))
        m_pRegistro->GetCampo(nCampo, hora);
}

void VCCalculador::GetCampo(int nCampo, QDateTime &tiempo) const
{
    if (!m_pRegistro)
        tiempo = QDateTime::currentDateTime();
    else if (EstaEnRegistro(nCampo))
        m_pRegistro->GetCampo(nCampo, tiempo);
}

bool VCCalculador::IsEmptyCampo(int nCampo) const
{
    return !EstaEnRegistro(nCampo) || m_pRegistro->IsEmpty(nCampo);
}

bool VCCalculador::HaCambiadoCampo(int nCampo) const
{
    return EstaEnRegistro(nCampo) && m_pRegistro->HaCambiado(nCampo);
}

// On entry a holds the n arguments; on return a[0] holds the result. The caller must provide a[0]
// even if n is 0. The functions that need the field's value or state come first and return at
// once; the others work mostly on the field's definition.
void VCCalculador::EvaluaFuncionCampo(VCNombreFormula const &nombre, int nFuncion, VCValorFormula *a, int n)
{
    const bool bExtension = nombre.eClase == VCNombreFormula::CampoExtension;
    VCIdentificadorPrimario const idExtension = bExtension ? nombre.id : VCIdentificadorPrimario();
    QString const &szRuta = nombre.szNombre;
    switch (nFuncion) {
    case eFormatValue: {
        // The format must be taken out before a[0] is overwritten with the result.
        const QString szFormato = a[0].GetTexto();
        a[0] = VCValorFormula(bExtension ? GetCampo(idExtension, szRuta, szFormato) : GetCampo(szRuta, szFormato));
        a[0].Convierte('T');
        return;
    }
    case eIsEmpty: a[0] = bExtension ? IsEmptyCampo(idExtension, szRuta) : IsEmptyCampo(szRuta); return;
    case eIsModified: a[0] = bExtension ? HaCambiadoCampo(idExtension, szRuta) : HaCambiadoCampo(szRuta); return;
    default: break;
    }

    // For a field without extension idExtension is empty, and GetMapTabla gives the calculator's
    // own table.
    VCMapObjeto const *pTabla = GetMapTabla(idExtension);
    int nColumna;
    VCMapObjeto const *pCampo = BuscaCampo(pTabla, szRuta, nColumna);
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    const auto esObjeto = [&](EMITipoCampoObjeto eObjeto) { return eTipo == EMITipoCampo::Objeto && GetTipoCampoObjeto(pCampo) == eObjeto; };
    switch (nFuncion) {
    // Takes the last part of the path: "A.B" gives "B". Without a point lastIndexOf gives -1, so
    // mid(0) returns the whole name.
    case eGetID: a[0] = szRuta.mid(szRuta.lastIndexOf(QLatin1Char('.')) + 1); break;
    case eGetDiskLen: a[0] = GetLongitudCampo(pCampo); break;
    case eGetMemLen: a[0] = GetLongitudCampoEnMemoria(pCampo); break;
    // Relies on the order of EMITipoCampo: the alphanumeric types must not come after AlfaUTF16,
    // nor other types before it.
    case eIsAlpha: a[0] = eTipo <= EMITipoCampo::AlfaUTF16; break;
    case eIsNumber: a[0] = eTipo == EMITipoCampo::Numerico; break;
    case eIsFormula: a[0] = EsCampoFormula(eTipo); break;
    case eIsObject: a[0] = eTipo == EMITipoCampo::Objeto; break;
    case eIsImage: a[0] = esObjeto(EMITipoCampoObjeto::Dibujo); break;
    case eIsRichText: a[0] = esObjeto(EMITipoCampoObjeto::TextoEnriquecido); break;
    case eIsSigned: a[0] = GetSignoCampo(pCampo); break;
    case eDecimales: a[0] = GetDecimalesCampo(pCampo); break;
    case eMinValue:
    case eMaxValue: {
        double dMinimo = 0, dMaximo = 0;
        GetRangosMinimoMaximoCampo(pCampo, dMinimo, dMaximo);
        VCDecimal nValor;
        // The limits go through a text of 15 significant digits, which drops the noise of binary
        // fractions: a double close to 99.99 arrives as "99.99".
        nValor = QString::number(nFuncion == eMinValue ? dMinimo : dMaximo, 'g', 15);
        a[0] = nValor.Ordenado();
        break;
    }
    case eCalcDynamicFormula:
        // The field's text is itself a formula and is calculated by this same calculator, with its
        // record. That makes sense only for its own table, so in other cases the result is an
        // empty value.
        if (pTabla == m_pMapTabla && m_pMapTabla && GetMapTablaEnlazada(pCampo) == m_pMapTabla)
            a[0] = VCValorFormula(Calcular(VCFormula(GetCampo(idExtension, szRuta).GetTexto())));
        else
            a[0] = VCValorFormula();
        break;
    case eGetName:
        // The second argument may be read only if n is above 1. Without arguments a[0] is just the
        // slot for the result.
        if (n)
            a[0] = pCampo->GetNombres().GetString(IdiomaDe(a[0].GetTexto(), n > 1 ? a[1].GetTexto() : QString()));
        else
            a[0] = pCampo->GetNombre();
        break;
    default: break;
    }
}
