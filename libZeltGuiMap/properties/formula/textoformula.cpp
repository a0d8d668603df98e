/*
 * Converts formulas between their stored text and the text that the user edits, and writes the
 * references that get inserted into that text. Classic formulas are stored with box identifiers
 * and edited with box names, so they are translated both ways; JavaScript is passed on as it is.
 * The functions that build references take the language and produce either a call on a script
 * object or a marked name in the classic syntax.
 */
#include "textoformula.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/data/variable.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/processes/funcion.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/vcmapobjeto.h"

namespace TextoFormula {

QString ConNombresDeCaja(QString const &szAlmacenado)
{
    QString szTexto;
    VCFormula::CambiaIdCajaPorNombreCaja(szAlmacenado, szTexto);
    return szTexto;
}

QString Editable(VCFormula const &formula)
{
    // The stored text itself tells the language. Almacenable cannot tell it from edited text, so
    // its caller has to pass the language.
    return VCFormula::EsJavaScript(formula.GetFormula()) ? formula.GetFormulaJavaScript() : ConNombresDeCaja(formula.GetFormula());
}

VCFormula Almacenable(int nLenguaje, QString const &szEditable)
{
    VCFormula formula;
    if (nLenguaje == VCFormula::eJavaScript) {
        // Trimming serves just for this test; a script that is not blank is stored with its spaces
        // and line breaks intact.
        if (!szEditable.trimmed().isEmpty())             // else the formula stays empty
            formula.SetFormulaJavaScript(szEditable);
        return formula;
    }
    QString szAlmacenado;
    VCFormula::CambiaNombreCajaPorIdCaja(szEditable, szAlmacenado);
    formula.SetFormula(szAlmacenado);
    return formula;
}

int CierreDeLiteral(QString const &szTexto, int nDesde)
{
    // A backslash advances two places, so an escaped quote does not close the literal. In "a\"b",
    // starting at 1, the index goes 1, 2, 4, 5 and 5 is returned. The start must lie after the
    // opening quote; a literal that is never closed gives -1.
    for (int n = nDesde; n < szTexto.size(); n += szTexto[n] == QLatin1Char('\\') ? 2 : 1) {
        if (szTexto[n] == QLatin1Char('"'))
            return n;
    }
    return -1;
}

bool AcabaDentroDeLiteral(QString const &szTexto)
{
    // Each turn goes from an opening quote to its closing one, and the next search starts behind
    // that. For "a" + "b the first literal closes, the second does not, and the result is true.
    for (int n = szTexto.indexOf(QLatin1Char('"')); n >= 0; n = szTexto.indexOf(QLatin1Char('"'), n + 1)) {
        n = CierreDeLiteral(szTexto, n + 1);
        if (n < 0)
            return true;
    }
    return false;
}

// --- Names -------------------------------------------------------------------------------------------------------------

static char const *LecturaDeCampo(VCMapObjeto const *pCampo)
{
    // A null field is treated as text, so the caller still gets a usable reading function.
    switch (pCampo ? GetTipoCampo(pCampo) : EMITipoCampo::Alfa256) {
    case EMITipoCampo::Booleano: return "Bool";
    case EMITipoCampo::Numerico:
    // The decimals decide: a field with 0 decimals is read as an integer, one with 2 as a double.
    case EMITipoCampo::FormulaNumerica: return GetDecimalesCampo(pCampo) ? "Double" : "Int";
    case EMITipoCampo::Tiempo:
    case EMITipoCampo::FormulaTiempo: return "DateTime";
    case EMITipoCampo::Fecha:
    case EMITipoCampo::FormulaFecha: return "Date";
    case EMITipoCampo::Hora: return "Time";
    default: return "String";
    }
}

static char const *LecturaDeVariable(VCMapObjeto const *pVariable)
{
    switch (GetTipoVariable(pVariable)) {
    case EMITipoVariable::Numerico: return GetDecimalesVariable(pVariable) ? "Double" : "Int";
    case EMITipoVariable::Fecha: return "Date";
    case EMITipoVariable::Hora: return "Time";
    case EMITipoVariable::Tiempo: return "DateTime";
    // A boolean variable is read as an integer, whereas a boolean field is read with Bool.
    case EMITipoVariable::Booleano: return "Int";
    default: return "String";
    }
}

static QString Llamada(char const *pszFuncion, char const *pszLectura, QString const &szArgumento)
{
    // The three parts are replaced in a single pass, so a percent sign in the argument is not
    // taken for a placeholder. With theRegister.fieldTo, Double and X the result is
    // theRegister.fieldToDouble("X").
    return QStringLiteral("%1%2(\"%3\")").arg(QLatin1String(pszFuncion), QLatin1String(pszLectura), szArgumento);
}

static QString Referencia(char const *pszMarca, VCMapObjeto const *pObjeto)
{
    // The marker goes in front of the full identifier before the translation, because the
    // conversion works on stored text. The result is therefore in editable form and must pass
    // through Almacenable before it is stored.
    return ConNombresDeCaja(QLatin1String(pszMarca) + pObjeto->GetFullID().GetTexto());
}

static QString NombreDeParametro(VCMapObjeto const *pParametro, VCIdentificadorPrimario const &id)
{
    // The identifier stands in when the parameter is missing or has no name, so an argument is
    // never blank.
    return pParametro && !pParametro->GetNombre().isEmpty() ? pParametro->GetNombre() : id.GetTexto();
}

QString DeCampoJavaScript(VCMapObjeto const *pCampo, QString const &szSenda)
{
    return Llamada("theRegister.fieldTo", LecturaDeCampo(pCampo), szSenda);
}

QString DeConstante(int nLenguaje, VCMapObjeto const *pConstante)
{
    if (nLenguaje == VCFormula::eJavaScript)
        return Llamada("theApp.constant", "", pConstante->GetIdRefForJavaScript());
    return Referencia("~", pConstante);
}

QString DeVariableGlobal(int nLenguaje, VCMapObjeto const *pVariable)
{
    if (nLenguaje == VCFormula::eJavaScript)
        return Llamada("theApp.globalVarTo", LecturaDeVariable(pVariable), pVariable->GetIdRefForJavaScript());
    return Referencia("$", pVariable);
}

QString DeVariableLocal(int nLenguaje, VCMapObjeto const *pVariable)
{
    // A local variable is written with its own identifier alone, without its box, so there is no
    // name to translate in either language.
    const QString szID = pVariable->GetIdentificador().GetTexto();
    return nLenguaje == VCFormula::eJavaScript ? Llamada("theRegister.varTo", LecturaDeVariable(pVariable), szID) : szID;
}

QString DeVariableSistema(int nLenguaje, int nVariable)
{
    if (nLenguaje == VCFormula::eJavaScript)
        return QStringLiteral("theRegister.%1()").arg(VCCalculador::GetNombreFuncionJavaScriptVariableSistema(nVariable));
    return VCCalculador::GetIDVariableSistema(nVariable);
}

QString DeFuncionDll(VCMapObjeto const *pFuncion)
{
    // The names are put in as placeholders for the arguments, in the order of the function's
    // parameters. A function without parameters gives empty brackets.
    QStringList parametros;
    for (VCMapObjeto const *pParametro : FilasSelector::Hijos(pFuncion, EMITipoMapObjeto::DllFuncionParam))
        parametros.append(NombreDeParametro(pParametro, pParametro->GetIdentificador()));
    return QStringLiteral("%1.%2(%3)").arg(Referencia("dll:", pFuncion->GetObjetoPadre()), pFuncion->GetIdentificador().GetTexto(),
                                           parametros.join(QLatin1String(", ")));
}

QString DeFuncionProceso(VCMapObjeto const *pFuncion)
{
    QList<VCIdentificadorPrimario> ids;
    GetIdVariablesFuncion(pFuncion, ids);
    QStringList parametros;
    // An identifier whose variable is not found still adds its own text, so the number and order
    // of the arguments hold. For A, named Price, and B, without a name, the brackets contain
    // Price, B.
    for (VCIdentificadorPrimario const &id : qAsConst(ids))
        parametros.append(NombreDeParametro(pFuncion->GetObjeto(EMITipoMapObjeto::Variable, id), id));
    return QStringLiteral("%1(%2)").arg(Referencia("fun:", pFuncion), parametros.join(QLatin1String(", ")));
}

}
