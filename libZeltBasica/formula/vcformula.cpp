/*
 * Keeps the text of a formula together with its parse, and translates box references within such
 * text. Queries about class, fields, errors or length go through GetAnalisis(), which parses on
 * demand and stores the result in m_pAnalisis; a change of the text has to drop it. Each formula
 * that points to a parse holds one count of its ref, and the last one deletes it. The translation
 * works on plain strings: CambiaCajas() walks the text and lets a lambda replace the identifier or
 * name behind a mark.
 */
#include "vcformula.h"
#include "vcanalisisformula.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "vclexicoformula.h"
#include <QCoreApplication>
#include <QDataStream>

// Registers the types by name too, for code that looks up the type of a property by its name.
static const int nTipoFormula = qRegisterMetaType<VCFormula>("VCFormula") + qRegisterMetaType<QList<VCFormula>>("QList<VCFormula>")
    + qRegisterMetaType<QList<QPair<VCIdentificadorPrimario, VCFormula>>>("QList<QPair<VCIdentificadorPrimario,VCFormula>>");

// Part of the stored text, so it also goes into streams. With another marker, scripts saved before
// would be taken for eKorlan.
static const QLatin1String szMarcaJavaScript("/*JAVASCRIPT*/");

VCFormula::VCFormula(VCFormula const &otra)
    : m_szFormula(otra.m_szFormula)
    , m_pAnalisis(otra.m_pAnalisis.loadAcquire())
{
    // Relaxed is enough: the pointer was loaded with acquire above, and no other thread knows this
    // object yet.
    if (VCAnalisisFormula *p = m_pAnalisis.loadRelaxed())
        p->ref.ref();
}

VCFormula &VCFormula::operator=(VCFormula const &otra)
{
    // The temporary takes its count before the old parse is released, so self-assignment works
    // too.
    return *this = VCFormula(otra);
}

VCFormula &VCFormula::operator=(VCFormula &&otra) noexcept
{
    m_szFormula.swap(otra.m_szFormula);
    // Swaps the two pointers. No count changes, and the old parse is released when otra is cleared
    // or destroyed.
    otra.m_pAnalisis.storeRelease(m_pAnalisis.fetchAndStoreOrdered(otra.m_pAnalisis.loadAcquire()));
    return *this;
}

void VCFormula::SetFormula(QString const &szFormula)
{
    // Blanks at the end are cut only if there is one at the start: " a " becomes "a", but "a "
    // stays. The copy is made before ClearParse(), so szFormula may even refer to a string inside
    // the parse.
    const QString szTexto = szFormula.startsWith(QLatin1Char(' ')) ? szFormula.trimmed() : szFormula;
    ClearParse();
    m_szFormula = szTexto;
}

void VCFormula::SetFormulaJavaScript(QString const &szScript)
{
    // The text now starts with the marker, so SetFormula() trims nothing and the script keeps its
    // blanks.
    SetFormula(szMarcaJavaScript + szScript);
}

QString VCFormula::GetFormulaJavaScript() const
{
    // Cuts off 14 characters without looking at them, so call it only if EsJavaScript() is true
    // for the text.
    return m_szFormula.mid(szMarcaJavaScript.size());
}

bool VCFormula::EsJavaScript(QString const &szFormula)
{
    return szFormula.startsWith(szMarcaJavaScript);
}

int VCFormula::AnalizaTipoLenguaje() const
{
    return EsJavaScript(m_szFormula) ? eJavaScript : eKorlan;
}

QString VCFormula::GetDescripcionLenguaje(int nLenguaje)
{
    switch (nLenguaje) {
    case eKorlan: return QCoreApplication::translate("VCFormula", "Korlan");
    case eJavaScript: return QCoreApplication::translate("VCFormula", "JavaScript");
    default: return QString();
    }
}

void VCFormula::ClearParse()
{
    VCAnalisisFormula *p = m_pAnalisis.loadAcquire();
    if (!p)
        return;
    m_pAnalisis.storeRelease(nullptr);
    // deref() returns false when the count reaches zero, that is, when no copy uses the parse any
    // longer.
    if (!p->ref.deref())
        delete p;
}

VCAnalisisFormula const &VCFormula::GetAnalisis() const
{
    VCAnalisisFormula *p = m_pAnalisis.loadAcquire();
    if (!p) {
        p = new VCAnalisisFormula(m_szFormula);
        // The count of this formula. It must be there before the pointer is published, as another
        // thread may copy the formula right after.
        p->ref.ref();
        VCAnalisisFormula *pOtro = nullptr;
        if (!m_pAnalisis.testAndSetOrdered(nullptr, p, pOtro)) {     // another thread has stored its parse first
            // No other thread has seen p, so it can be deleted without regard to its count.
            delete p;
            p = pOtro;
        }
    }
    return *p;
}

void VCFormula::Parse() const
{
    GetAnalisis();
}

int VCFormula::GetClase() const
{
    return GetAnalisis().m_nClase;
}

QString VCFormula::GetTextoCompacto() const
{
    return GetAnalisis().m_szCompacto;
}

QList<VCIdentificadorPrimario> VCFormula::GetCampos() const
{
    return GetAnalisis().m_campos;
}

QList<VCIdentificadorRef> VCFormula::GetReferencias() const
{
    return GetAnalisis().m_referencias;
}

VCIdentificadorPrimario VCFormula::GetVariableLocal() const
{
    VCAnalisisFormula const &analisis = GetAnalisis();
    if (analisis.m_nClase != eVariableLocal)
        return VCIdentificadorPrimario();
    QString const &sz = analisis.m_szCompacto;
    // "@total" gives "total"; a text without @ is taken whole.
    return VCIdentificadorPrimario(sz.startsWith(QLatin1Char('@')) ? sz.mid(1) : sz);
}

bool VCFormula::DependeSoloDeCampos() const
{
    return GetAnalisis().m_bSoloCampos;
}

QString VCFormula::GetError() const
{
    return GetAnalisis().GetError();
}

bool VCFormula::EsEditable() const
{
    const int nClase = GetClase();
    // Relies on the order of EClase: eCualquiera lies below the range and eScript above it. A new
    // value must respect this.
    return nClase >= eCampo && nClase <= eVariableLocal;
}

bool VCFormula::DependeDelCampo(VCIdentificadorPrimario const &id) const
{
    return GetAnalisis().m_campos.contains(id);
}

int VCFormula::GetLenResultado(VCMapObjeto const *pTabla) const
{
    constexpr int LargoDesconocido = 40;
    VCAnalisisFormula const &analisis = GetAnalisis();
    if (analisis.m_nClase == eCampo || analisis.m_nClase == eRutaCampo) {
        int nColumna = 0;
        VCMapObjeto const *pCampo = pTabla ? GetCampoByIDCompuesto(pTabla, analisis.m_szCompacto.mid(1), nColumna) : nullptr;
        // Without a table, without a matching field or with a column other than 0, the length
        // counts as unknown.
        return pCampo && !nColumna ? GetLongitudVisualIdealCampo(pCampo) : LargoDesconocido;
    }
    // The size is tested first, so m_pasos[0] exists. A formula that is just the text literal
    // "abc" gives 3; literals of other types give 40.
    const bool bLiteral = analisis.m_pasos.size() == 2 && analisis.m_pasos[0].eOrigen == VCPasoFormula::Literal;
    if (bLiteral && analisis.m_literales[0].GetTipo() == VCDato::eTexto)
        return analisis.m_literales[0].T().size();
    return LargoDesconocido;
}

// --- Replacing box identifiers by names, and back ---

namespace {

// Copies the text to szSalida. Behind each ~, $, fun: and dll: outside of quotes it calls cambia(text, offset, copy).
// cambia can append a replacement to the copy. It returns the offset from which copying continues.
template <typename Cambia>
void CambiaCajas(QString const &szEntrada, QString &szSalida, Cambia cambia)
{
    if (VCFormula::EsJavaScript(szEntrada)) {
        szSalida = szEntrada;
        return;
    }
    const QString sz = szEntrada;                        // szEntrada and szSalida may be the same object
    QString szNueva;
    szNueva.reserve(sz.size() + 32);
    for (int n = 0; n < sz.size();) {
        const ushort c = sz[n].unicode();
        int nLargo = 1;
        bool bMarca = c == '~' || c == '$';
        if (c == '\\') {
            // Takes the next character along, so an escaped mark or quote has no effect. midRef()
            // clips the length if the backslash is the last character.
            nLargo = 2;
        } else if (c == '"') {
            // Steps over an escaped quote inside the literal. If the closing quote is missing, the
            // rest of the text counts as quoted.
            while (n + nLargo < sz.size() && sz[n + nLargo] != QLatin1Char('"'))
                nLargo += sz[n + nLargo] == QLatin1Char('\\') ? 2 : 1;
            nLargo++;
        } else if ((c == 'f' || c == 'd') && (!n || !sz[n - 1].isLetterOrNumber())) {
            // Reached only at the start of a word, so the end of "xfun:" is no mark.
            const QStringRef szMarca = sz.midRef(n, 4);
            bMarca = szMarca == QLatin1String("fun:") || szMarca == QLatin1String("dll:");
            nLargo = bMarca ? 4 : 1;
        }
        // The mark itself is copied before cambia runs. To change nothing, cambia appends nothing
        // and returns the offset it was given.
        szNueva += sz.midRef(n, nLargo);
        n += nLargo;
        if (bMarca)
            n = cambia(sz, n, szNueva);
    }
    szSalida = szNueva;
}

int SaltaBlancos(QString const &sz, int n)
{
    while (n < sz.size() && VCLexicoFormula::EsBlanco(sz[n]))
        n++;
    return n;
}

// False: CambiaNombreCajaPorIdCaja() couldn't replace the name by the identifier again, so the identifier must stay.
bool SirveNombreCaja(QString const &szNombre, QList<VCMapCaja *> const &cajas)
{
    if (szNombre.isEmpty())
        return false;
    for (QChar c : szNombre) {
        if (c == QLatin1Char('@') || c == QLatin1Char('"') || c == QLatin1Char('\\') || c == QLatin1Char('\n') || c == QLatin1Char('\r'))
            return false;
    }
    int nVeces = 0;
    for (VCMapCaja const *pCaja : cajas) {
        // With two boxes of the same name, the way back couldn't tell which one was meant.
        nVeces += pCaja->m_szNombre == szNombre;
        // The way back would take such a name for an identifier and leave it as it is.
        if (pCaja->m_szID == szNombre)
            return false;
    }
    return nVeces == 1;
}

}

void VCFormula::CambiaIdCajaPorNombreCaja(QString const &szEntrada, QString &szSalida)
{
    const QList<VCMapCaja *> cajas = GetEstibador()->GetAllCajas();
    CambiaCajas(szEntrada, szSalida, [&cajas](QString const &sz, int nDesde, QString &szNueva) {
        const int nInicio = SaltaBlancos(sz, nDesde);
        int nFin = nInicio;
        // An identifier ends at the first character that is no letter, digit, dot or underscore.
        // It counts only if @ follows, with or without blanks between.
        while (nFin < sz.size() && (sz[nFin].isLetterOrNumber() || sz[nFin] == QLatin1Char('.') || sz[nFin] == QLatin1Char('_')))
            nFin++;
        const int nArroba = SaltaBlancos(sz, nFin);
        if (nArroba >= sz.size() || sz[nArroba] != QLatin1Char('@'))
            return nDesde;
        const QStringRef szID = sz.midRef(nInicio, nFin - nInicio);
        for (VCMapCaja const *pCaja : cajas) {
            if (szID == pCaja->m_szID && SirveNombreCaja(pCaja->m_szNombre, cajas)) {
                szNueva += sz.midRef(nDesde, nInicio - nDesde);
                szNueva += pCaja->m_szNombre;
                // With a box ab1 named Main Box, "~ab1 @X" becomes "~Main Box @X": nDesde is 1,
                // nFin is 4, and CambiaCajas() copies the rest from there, blank included.
                return nFin;
            }
        }
        return nDesde;
    });
}

void VCFormula::CambiaNombreCajaPorIdCaja(QString const &szEntrada, QString &szSalida)
{
    const QList<VCMapCaja *> cajas = GetEstibador()->GetAllCajas();
    CambiaCajas(szEntrada, szSalida, [&cajas](QString const &sz, int nDesde, QString &szNueva) {
        const int nSinBlancos = SaltaBlancos(sz, nDesde);
        // True if szTexto stands at n and @ follows it, possibly after blanks. Upper and lower
        // case must match.
        const auto cabe = [&sz](int n, QString const &szTexto) {
            const int nArroba = SaltaBlancos(sz, n + szTexto.size());
            return !szTexto.isEmpty() && nArroba < sz.size() && sz[nArroba] == QLatin1Char('@') && sz.midRef(n, szTexto.size()) == szTexto;
        };
        // Names can contain delimiters, and blanks also at their ends: the longest name that matches is replaced.
        VCMapCaja const *pMejor = nullptr;
        int nMejor = nDesde;
        for (VCMapCaja const *pCaja : cajas) {
            // An identifier wins over names, even over one found earlier in the loop.
            if (cabe(nSinBlancos, pCaja->m_szID))
                return nDesde;                           // already an identifier
            // Tries the name with and without the blanks in front. In "~ Main@X" both " Main" at 1
            // and "Main" at 2 fit; the longer " Main" wins.
            for (int nInicio : {nDesde, nSinBlancos}) {
                if (cabe(nInicio, pCaja->m_szNombre) && (!pMejor || pCaja->m_szNombre.size() > pMejor->m_szNombre.size())) {
                    pMejor = pCaja;
                    nMejor = nInicio;
                }
            }
        }
        if (!pMejor)
            return nDesde;
        // Keeps the blanks that precede the name and don't belong to it.
        szNueva += sz.midRef(nDesde, nMejor - nDesde);
        szNueva += pMejor->m_szID;
        return nMejor + pMejor->m_szNombre.size();
    });
}

QDataStream &operator<<(QDataStream &flujo, VCFormula const &formula)
{
    // Writes the text alone; the parse is created anew after reading.
    return flujo << formula.GetFormula();
}

QDataStream &operator>>(QDataStream &flujo, VCFormula &formula)
{
    // The text is overwritten directly, without SetFormula(), so the old parse must go first or
    // GetAnalisis() would keep returning it. Blanks at the start stay as they were stored.
    formula.ClearParse();
    return flujo >> formula.m_szFormula;
}
