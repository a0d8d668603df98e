/*
 * Parses a formula once into what other code asks of it: its class, its text without blanks, the
 * fields and references it names, and its steps for evaluation. A script is only searched for
 * field names and gets no steps. In other formulas LeeNombres() classifies word by word, and then
 * VCCompiladorFormula compiles the text into this object. An error is kept untranslated until
 * GetError() is called.
 */
#include "vcanalisisformula.h"
#include "funcionesformula.h"
#include "vccalculador.h"
#include "vccompiladorformula.h"
#include "vcformula.h"
#include <QCoreApplication>
#include <QRegularExpression>

VCAnalisisFormula::VCAnalisisFormula(QString const &szFormula)
{
    if (VCFormula::EsJavaScript(szFormula)) {
        m_nClase = VCFormula::eScript;
        // A script can read more than the record's fields, and its blanks can matter, so the text
        // stays as it is.
        m_bSoloCampos = false;
        m_szCompacto = szFormula;
        LeeCamposDeScript(szFormula);
        return;
    }
    LeeNombres(szFormula);
    VCCompiladorFormula(szFormula, *this).Compila();
    m_pasos.shrink_to_fit();
    m_literales.shrink_to_fit();
    // Reallocation copies the names, and a copy starts with nLugar at 0. Nothing is lost here,
    // before the first evaluation has stored a place.
    m_nombres.shrink_to_fit();
}

QString VCAnalisisFormula::GetError() const
{
    if (!m_szError)
        return QString();
    const QString szError = QCoreApplication::translate("VCCalculador", m_szError);
    return szError.contains(QLatin1String("%1")) ? szError.arg(m_szErrorDe) : szError;
}

void VCAnalisisFormula::AddCampo(VCIdentificadorPrimario const &id)
{
    if (!m_campos.contains(id))
        m_campos.append(id);
}

// Adds the fields that the script reads by a literal name, as in theRegister.fieldToInt("CLIENTE.ID").
void VCAnalisisFormula::LeeCamposDeScript(QString const &szScript)
{
    // The group stops at a dot or a quote, so "CLIENTE.ID" gives CLIENTE, the first field of the
    // path.
    static const QRegularExpression lectura(
        QStringLiteral("\\btheRegister\\s*\\.\\s*(?:\\w*[fF]ield\\w*|calcDynamicFormula)\\s*\\(\\s*[\"']([^\"'.]+)"));
    for (QRegularExpressionMatchIterator it = lectura.globalMatch(szScript); it.hasNext();)
        AddCampo(VCIdentificadorPrimario(it.next().captured(1)));
}

namespace {
struct PalabraClasificada
{
    int nClase = VCFormula::eCualquiera;      // VCFormula::EClase of a formula that consists of this word alone
    bool bSoloCampos = true;                  // the value depends on nothing but the record's fields
    VCIdentificadorPrimario campo;            // field that the word names; of a path, the first one
    VCIdentificadorRef referencia;
};
}

// Only an unbroken word whose parts are all identifiers gets a class: A gives eCampo, A.B gives
// eRutaCampo. The first part is recorded even if the word is broken or a later part is wrong.
static void ClasificaCampo(QStringRef const &sz, bool bRota, PalabraClasificada &clasificada)
{
    using Lexico = VCLexicoFormula;
    const QVector<QStringRef> partes = sz.split(QLatin1Char('.'));
    if (!bRota && std::all_of(partes.begin(), partes.end(), Lexico::EsIdentificador))
        clasificada.nClase = partes.size() == 1 ? VCFormula::eCampo : VCFormula::eRutaCampo;
    if (Lexico::EsIdentificador(partes.first()))
        clasificada.campo = VCIdentificadorPrimario(partes.first().toString());
}

static bool DaSoloCampos(QString const &szFuncion, bool bDeCampo)
{
    if (bDeCampo) {
        // AveriguaFuncionCampo() expects the name with its bracket. The temporary string lives
        // until the end of the statement, long enough for the pointer.
        const int nFuncion = VCCalculador::AveriguaFuncionCampo((szFuncion + QLatin1Char('(')).constData());
        return nFuncion >= 0 && nFuncion != VCCalculador::eIsModified && nFuncion != VCCalculador::eCalcDynamicFormula;
    }
    const int nFuncion = BuscaFuncionFormula(szFuncion);
    VCFilaFuncion const *pFila = nFuncion < 0 ? nullptr : FuncionFormula(nFuncion).pFila;
    return pFila && (pFila->eForma == VCFilaFuncion::Normal || pFila->EsPerezosa());
}

// bTrasDosPuntos: the word follows the ":" that calls a function of a field.
static PalabraClasificada Clasifica(VCLexicoFormula::Palabra const &palabra, QStringRef const &sz, bool bTrasDosPuntos)
{
    using Lexico = VCLexicoFormula;
    PalabraClasificada clasificada;
    clasificada.bSoloCampos = !palabra.bRota;
    switch (palabra.ePalabra) {
    case Lexico::eCampo: ClasificaCampo(sz, palabra.bRota, clasificada); break;
    case Lexico::eVariableGlobal:
    case Lexico::eConstante:
    case Lexico::eFuncion:
    case Lexico::eLibreria: {
        // A library word ends in the function's name, so X.Y.f is cut to the reference X.Y.
        const QStringRef szRef = palabra.ePalabra == Lexico::eLibreria ? sz.left(sz.lastIndexOf(QLatin1Char('.'))) : sz;
        // SetID() fills in the reference as a side effect, so the order of the conditions matters:
        // broken words and invalid references never reach it.
        const bool bReferencia = !palabra.bRota && Lexico::EsReferencia(szRef) && clasificada.referencia.SetID(szRef.toString());
        if (bReferencia && palabra.ePalabra == Lexico::eVariableGlobal)
            clasificada.nClase = VCFormula::eVariableGlobal;
        clasificada.bSoloCampos = palabra.ePalabra == Lexico::eConstante;
        break;
    }
    case Lexico::eVariableLocal:
        if (!palabra.bRota && Lexico::EsIdentificador(sz))
            clasificada.nClase = VCFormula::eVariableLocal;
        clasificada.bSoloCampos = false;
        break;
    case Lexico::eNombre: {
        const Lexico::EClaseNombre eClase = Lexico::ClaseNombre(sz);
        if (!palabra.bRota && eClase == Lexico::eLocal)
            clasificada.nClase = VCFormula::eVariableLocal;
        // Relies on the order of EClaseNombre: enumerators after eBinario count as depending on
        // more than fields.
        clasificada.bSoloCampos = eClase <= Lexico::eBinario;
        break;
    }
    case Lexico::eLlamada: clasificada.bSoloCampos = DaSoloCampos(sz.toString(), bTrasDosPuntos); break;
    case Lexico::eCampoExtension:
    case Lexico::eRemota: clasificada.bSoloCampos = false; break;
    default: break;
    }
    return clasificada;
}

// Reads single words, so it also works if a function is unknown or a bracket is missing.
void VCAnalisisFormula::LeeNombres(QString const &szFormula)
{
    using Lexico = VCLexicoFormula;
    Lexico lexico(szFormula);
    int nPalabras = 0;
    bool bCompacto = true;
    QString szCompacto;
    Lexico::Palabra anterior;
    for (Lexico::Palabra palabra = lexico.Siguiente(); palabra.ePalabra != Lexico::eFin; palabra = lexico.Siguiente()) {
        const bool bTrasDosPuntos = anterior.ePalabra == Lexico::eDelimitador && szFormula[anterior.nInicio] == QLatin1Char(':');
        const PalabraClasificada clasificada = Clasifica(palabra, lexico.Nombre(palabra), bTrasDosPuntos);
        m_bSoloCampos = m_bSoloCampos && clasificada.bSoloCampos;
        // A class holds for a single word only: A gives eCampo, but in A*B the second word sets
        // eCualquiera, and later words keep it.
        m_nClase = ++nPalabras == 1 ? clasificada.nClase : int(VCFormula::eCualquiera);
        if (!clasificada.campo.IsEmpty())
            AddCampo(clasificada.campo);
        if (!clasificada.referencia.IsEmpty())
            m_referencias.append(clasificada.referencia);

        // Removes blanks inside words too, except in text literals.
        if (palabra.ePalabra == Lexico::eTexto) {
            szCompacto += szFormula.midRef(palabra.nInicio, palabra.nFin - palabra.nInicio);
        } else {
            for (int i = palabra.nInicio; i < palabra.nFin; i++) {
                if (!Lexico::EsBlanco(szFormula[i]))
                    szCompacto += szFormula[i];
            }
        }
        // Stays true while nothing has been left out. In "A +B" the compact text has 2 characters
        // when the + ends at 3, so it turns false.
        bCompacto = bCompacto && szCompacto.size() == palabra.nFin;
        anterior = palabra;
    }
    // Blanks at the end follow the last word, so the loop doesn't see them: for "A " only the
    // comparison of the sizes, 1 and 2, finds them.
    m_szCompacto = bCompacto && szCompacto.size() == szFormula.size() ? szFormula : szCompacto;      // shares the string if equal
    // Without the closing quote it is unclear which words are text, so all names are dropped. The
    // compact text is kept.
    if (lexico.FaltaComilla()) {
        m_nClase = VCFormula::eCualquiera;
        m_bSoloCampos = false;
        m_campos.clear();
        m_referencias.clear();
    }
}
