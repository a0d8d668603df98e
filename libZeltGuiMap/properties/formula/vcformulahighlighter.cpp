/*
 * Splits each line of a formula into tokens and colours them. highlightBlock() walks through the
 * line: GetTipoEn() tells the kind of token from its first characters, then FormateaTexto()
 * colours a token with a mark and FormateaPalabra() a word without one. The walk goes on behind
 * the last place that they have handled. A marked token that doesn't end in its line becomes the
 * state of the block, so that the next line continues it.
 */
#include "vcformulahighlighter.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "formula/vccalculador.h"
#include "model/vcmapobjeto.h"
#include "textoformula.h"
#include "tinta.h"

VCFormulaHighlighter::VCFormulaHighlighter(QTextDocument *pDocument) : QSyntaxHighlighter(pDocument)
{
    enum { Cursiva = 1, Negrita = 2 };
    // The place in this table is the value of ETipo, with eCampo as 0. The assert below checks
    // only the number of styles, so a new kind must be added at the same place in both lists.
    static constexpr std::pair<Qt::GlobalColor, int> aEstilos[] = {
        {Qt::blue, 0},                                       // eCampo
        {Qt::darkCyan, 0},                                   // eVariable
        {Qt::darkCyan, Cursiva},                             // eVariableLocal
        {Qt::darkRed, 0},                                    // eVariableSistema
        {Qt::darkGreen, 0},                                  // eLiteral
        {Qt::darkMagenta, Cursiva},                          // eFuncion
        {Qt::blue, Cursiva},                                 // eFuncionCampo
        {Qt::darkMagenta, 0},                                // eFuncionDll
        {Qt::darkMagenta, Negrita},                          // eFuncionProceso
        {Qt::darkCyan, Negrita},                             // eConstante
        {Qt::darkMagenta, Cursiva | Negrita},                // eFuncionRemota
    };
    static_assert(std::size(aEstilos) == eFuncionRemota + 1, "a style for each kind of token");
    for (auto const &[color, nEstilo] : aEstilos) {
        QTextCharFormat formato;
        formato.setForeground(TintaLegible(color));
        formato.setFontItalic(nEstilo & Cursiva);
        if (nEstilo & Negrita)
            formato.setFontWeight(QFont::Bold);
        m_aFormatos.append(formato);
    }
}

void VCFormulaHighlighter::highlightBlock(QString const &szText)
{
    // The state is -1 before the first line, which is also the value of eNinguno. An empty line
    // skips the loop and so passes an open token on.
    int nAbierto = previousBlockState();
    for (int n = 0; n < szText.size(); n++) {
        const int nTipo = nAbierto != eNinguno ? nAbierto : GetTipoEn(szText, n);
        if (nTipo == eNinguno)
            continue;
        // FormateaTexto() skips the mark of a token. A token continued from the line above has
        // none here, so it starts one place earlier.
        const int nUltimo = nTipo == ePalabra ? FormateaPalabra(szText, n) : FormateaTexto(nTipo, szText, n - (nAbierto != eNinguno));
        nAbierto = nUltimo == -1 && nTipo != ePalabra ? nTipo : eNinguno;
        if (nAbierto != eNinguno)
            break;
        // For an unknown word nUltimo is -1 and n stays, so the next character is tried as the
        // start of a word.
        n = qMax(n, nUltimo);
    }
    setCurrentBlockState(nAbierto);
}

VCFormulaHighlighter::ETipo VCFormulaHighlighter::GetTipoEn(QString const &szText, int nPosicion)
{
    static constexpr std::pair<char const *, ETipo> aMarcas[] = {
        {"\"", eLiteral}, {"#", eCampo}, {"$", eVariable}, {"~", eConstante},
        {"fun:", eFuncionProceso}, {"dll:", eFuncionDll}, {"rfc:", eFuncionRemota},
    };
    const QChar c = szText[nPosicion];
    // The bracket is tested apart from the delimiters, because FormateaFuncion() looks for it in
    // front of the next delimiter.
    if (EsVacio(c) || c == QLatin1Char('(') || VCCalculador::EsDelimitador(c))
        return eNinguno;
    for (auto const &[pszMarca, eTipo] : aMarcas) {
        if (szText.midRef(nPosicion).startsWith(QLatin1String(pszMarca)))
            return eTipo;
    }
    return ePalabra;
}

int VCFormulaHighlighter::FormateaHasta(int nTipo, QString const &szText, int nDesde, int nFin)
{
    nDesde = qMax(nDesde, 0);
    setFormat(nDesde, (nFin < 0 ? szText.size() : nFin) - nDesde, m_aFormatos.at(nTipo));
    // With nFin 9 the result is 8. An end at place 0 would give -1, which means that the token is
    // still open, hence the lower limit.
    return nFin < 0 ? -1 : qMax(nFin - 1, 0);
}

// Returns the place behind the name of the box with which a reference begins, or nDesde if
// there is none. The name may contain delimiters.
static int FinDeCaja(QString const &szText, int nDesde)
{
    int nFin = nDesde;
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        // The result is the place of the @, so the caller's search for the end skips delimiters in
        // the name. In $A-B@C, a box A-B gives 4.
        if (szText.midRef(nDesde).startsWith(pCaja->m_szNombre + QLatin1Char('@')))
            nFin = qMax(nFin, nDesde + pCaja->m_szNombre.size());
    }
    return nFin;
}

int VCFormulaHighlighter::FormateaTexto(int nTipo, QString const &szText, int nDesde)
{
    if (nTipo == eLiteral) {
        const int nCierre = TextoFormula::CierreDeLiteral(szText, nDesde + 1);
        return FormateaHasta(nTipo, szText, nDesde, nCierre < 0 ? -1 : nCierre + 1);
    }
    // Only the bracket ends these names. Delimiters before it belong to the name.
    if (nTipo == eFuncionDll || nTipo == eFuncionProceso || nTipo == eFuncionRemota)
        return FormateaHasta(nTipo, szText, nDesde, szText.indexOf(QLatin1Char('('), nDesde + 1));
    const int nFin = BuscaDelimitador(szText, nTipo == eCampo ? nDesde + 1 : FinDeCaja(szText, nDesde + 1));
    const int nUltimo = FormateaHasta(nTipo, szText, nDesde, nFin);
    // An unknown function returns -1. qMax() then keeps the end of the field, so that the token
    // doesn't count as open.
    if (nTipo == eCampo && nFin >= 0 && szText[nFin] == QLatin1Char(':'))
        return qMax(nUltimo, FormateaFuncion(eFuncionCampo, szText, nFin + 1));
    return nUltimo;
}

int VCFormulaHighlighter::FormateaFuncion(ETipo eTipo, QString const &szText, int nDesde)
{
    const int nDelimitador = BuscaDelimitador(szText, nDesde);
    // The bracket must come before the next delimiter. For "Abs (x)" nLargo is 4, the lookup gets
    // "Abs(" without the blank, and the returned place is 4, that of the bracket.
    const int nLargo = szText.midRef(nDesde, nDelimitador < 0 ? -1 : nDelimitador - nDesde).indexOf(QLatin1Char('('));
    if (nLargo < 0)
        return -1;
    const QString szLlamada = Trim(szText, nDesde, nDesde + nLargo + 1);
    if ((eTipo == eFuncion ? VCCalculador::AveriguaFuncion : VCCalculador::AveriguaFuncionCampo)(szLlamada.constData()) < 0)
        return -1;
    setFormat(nDesde, nLargo, m_aFormatos.at(eTipo));
    return nDesde + nLargo;
}

int VCFormulaHighlighter::FormateaPalabra(QString const &szText, int nDesde)
{
    const int nAbre = FormateaFuncion(eFuncion, szText, nDesde);
    if (nAbre >= 0)
        return nAbre;
    const int nDelimitador = BuscaDelimitador(szText, nDesde);
    // Without a delimiter the end is the size and not -1, so a word without a mark is never
    // carried over to the next line.
    const int nFin = nDelimitador < 0 ? szText.size() : nDelimitador;
    const QString szPalabra = Trim(szText, nDesde, nFin);
    VCMapObjeto::Subcaja const *pLocales = m_pMOOrigen ? m_pMOOrigen->GetVariablesLocales() : nullptr;
    // Local variables are looked up first, so they win over a system variable with the same name.
    if (pLocales && pLocales->contains(VCIdentificadorPrimario(szPalabra)))
        return FormateaHasta(eVariableLocal, szText, nDesde, nFin);
    for (int n = 0; n <= VCCalculador::eSerieTotal; n++) {
        if (szPalabra == VCCalculador::GetIDVariableSistema(n))
            return FormateaHasta(eVariableSistema, szText, nDesde, nFin);
    }
    return -1;
}

bool VCFormulaHighlighter::EsVacio(QChar c)
{
    return c == QLatin1Char(' ') || c == QLatin1Char('\t') || c == QLatin1Char('\n') || c == QLatin1Char('\v')
        || c == QLatin1Char('\r');
}

int VCFormulaHighlighter::BuscaDelimitador(QString const &szText, int nDesde)
{
    for (int n = nDesde; n < szText.size(); n++) {
        if (VCCalculador::EsDelimitador(szText[n]))
            return n;
    }
    return -1;
}

QString VCFormulaHighlighter::Trim(QString const &szText, int nDesde, int nFin)
{
    QString szCompacto;
    std::remove_copy_if(szText.begin() + nDesde, szText.begin() + nFin, std::back_inserter(szCompacto), EsVacio);
    return szCompacto;
}
