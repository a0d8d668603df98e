/*
 * Checks a formula without evaluating it, and supplies the lookups that throw a translated QString
 * when an object is missing. A script gets a syntax check. Any other formula must first have
 * compiled without an error; then the names that the compiler collected are looked up one by one.
 * EvaluaLlamada uses the same lookups, so both report a missing object in the same words.
 */
#include "vccalculador.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/vcmapobjeto.h"
#include "vcanalisisformula.h"
#include "vcformula.h"
#include "idiomaformula.h"
#include <QCoreApplication>
#include <QScriptEngine>

// Returns true exactly if szError is empty; an older text in it is cleared first.
bool VCCalculador::Verificar(VCFormula const &formula, QString &szError)
{
    szError.clear();
    if (formula.AnalizaTipoLenguaje() == VCFormula::eJavaScript) {
        // The includes are resolved first, so the line number in the message counts in the
        // expanded script.
        const QByteArray baScript = GetEstibador()->ResolverIncludesFileScript_ModoEdicion(formula.GetFormulaJavaScript().toUtf8(),
                                                                                           m_pMOOrigen ? m_pMOOrigen->GetCaja() : nullptr);
        const QScriptSyntaxCheckResult resultado = QScriptEngine::checkSyntax(QString::fromUtf8(baScript));
        if (resultado.state() != QScriptSyntaxCheckResult::Valid)
            szError = Traduce(QT_TRANSLATE_NOOP("VCCalculador", "Error en script: %1\n%2")).arg(resultado.errorMessage()).arg(resultado.errorLineNumber());
        return szError.isEmpty();
    }
    VCAnalisisFormula const &analisis = formula.GetAnalisis();
    szError = analisis.GetError();
    if (!szError.isEmpty())
        return false;
    try {
        // The first missing name ends the loop by its exception, so one error is reported at a
        // time.
        for (VCNombreFormula const &nombre : analisis.m_nombres)
            ExigeNombre(nombre);
    } catch (QString const &sz) {
        szError = sz;
    }
    return szError.isEmpty();
}

// Throws the error that the evaluation would throw if the named object doesn't exist.
void VCCalculador::ExigeNombre(VCNombreFormula const &nombre)
{
    switch (nombre.eClase) {
    case VCNombreFormula::Campo: ExigeCampo(m_pMapTabla, nombre.szNombre); break;
    // nombre.id holds the table that CampoOFuncion split off, szNombre the fields after it.
    case VCNombreFormula::CampoExtension: ExigeCampo(GetMapTabla(nombre.id), nombre.szNombre); break;
    case VCNombreFormula::Variable: {
        // An object that can't have variables uses those of its caller, which is unknown here.
        VCMapObjeto const *pPrincipal = m_pMOOrigen ? m_pMOOrigen->GetObjetoPrincipal() : nullptr;
        // Three outcomes: no main object is an error, a main object that can have variables must
        // have this one, and one that can't have them passes.
        const bool bTiene = pPrincipal && VCMapObjeto::EsSubObjetoDelObjeto(pPrincipal->GetTipo(), EMITipoMapObjeto::Variable);
        if (!pPrincipal || (bTiene && !pPrincipal->GetObjeto(EMITipoMapObjeto::Variable, nombre.id)))
            throwErrorVariableInexistente(nombre.szNombre);
        break;
    }
    case VCNombreFormula::Global:
        if (!GetEstibador()->GetObjeto(EMITipoMapObjeto::Variable, nombre.ref))
            throwErrorVariableInexistente(nombre.szNombre);
        break;
    case VCNombreFormula::Constante: ExigeConstante(nombre); break;
    case VCNombreFormula::Funcion: ExigeFuncion(nombre); break;
    case VCNombreFormula::Libreria: ExigeFuncionLibreria(nombre); break;
    // The server is an argument known at evaluation, so a remote function passes unchecked.
    case VCNombreFormula::Remota: break;
    }
}

VCMapObjeto const *VCCalculador::ExigeConstante(VCNombreFormula const &nombre)
{
    VCMapObjeto const *pConstante = GetEstibador()->GetObjeto(EMITipoMapObjeto::Constante, nombre.ref);
    if (!pConstante)
        throw Traduce(QT_TRANSLATE_NOOP("VCCalculador", "Error: Constante inexistente %1")).arg(nombre.szNombre);
    return pConstante;
}

VCMapObjeto const *VCCalculador::ExigeFuncion(VCNombreFormula const &nombre)
{
    VCMapObjeto const *pFuncion = GetEstibador()->GetObjeto(EMITipoMapObjeto::Funcion, nombre.ref);
    if (!pFuncion)
        throw Traduce(QT_TRANSLATE_NOOP("VCCalculador", "Error. Función inexistente %1")).arg(nombre.szNombre);
    return pFuncion;
}

// nombre.ref names the library and nombre.id the function in it, so each failure has its own
// message.
void VCCalculador::ExigeFuncionLibreria(VCNombreFormula const &nombre)
{
    VCMapObjeto const *pLibreria = GetEstibador()->GetObjeto(EMITipoMapObjeto::Dll, nombre.ref);
    if (!pLibreria)
        throwErrorDllInexistente(nombre);
    if (!pLibreria->GetObjeto(EMITipoMapObjeto::DllFuncion, nombre.id))
        throw Traduce(QT_TRANSLATE_NOOP("VCCalculador", "Error. Función inexistente %1")).arg(nombre.id.GetTexto());
}

void VCCalculador::throwErrorDllInexistente(VCNombreFormula const &nombre)
{
    throw Traduce(QT_TRANSLATE_NOOP("VCCalculador", "Error. Dll %1 inexistente")).arg(nombre.szNombre);
}
