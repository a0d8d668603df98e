/*
 * Finds the map objects that a formula's text names, and rewrites the text when one of their
 * identifiers changes. Both work on the words of VCLexicoFormula and not on the compiled steps, so
 * spacing and the rest of the text survive a change. The searches walk the words with
 * RecorrePalabras; the changes pass through Reescribe, which uses the same walk and joins the
 * untouched text with the new names. A script or a formula with an open quote yields no objects
 * and no change.
 */
#include "vccalculador.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "model/vcmapobjeto.h"
#include "vcformula.h"
#include "vclexicoformula.h"

using Lexico = VCLexicoFormula;

namespace {

// Calls palabra(lexico, word) for each word. False: the formula is a script or lacks a closing quote, so
// the caller must discard what it has found.
template <typename Palabra>
bool RecorrePalabras(VCFormula const &formula, Palabra palabra)
{
    if (formula.AnalizaTipoLenguaje() == VCFormula::eJavaScript)
        return false;
    Lexico lexico(formula.GetFormula());
    for (Lexico::Palabra p = lexico.Siguiente(); p.ePalabra != Lexico::eFin; p = lexico.Siguiente())
        palabra(lexico, p);
    return !lexico.FaltaComilla();
}

// Copies the formula to nueva with the replacements that cambia makes by calling pon(from, to, new text) in ascending
// order. False: nothing was replaced, and nueva stays unchanged.
template <typename Cambia>
bool Reescribe(VCFormula const *pFormula, VCFormula &nueva, Cambia cambia)
{
    if (!pFormula)
        return false;
    QString const &sz = pFormula->GetFormula();
    QString szNueva;
    // End of the source text already dealt with; 0 also means that pon hasn't run. On "abcdEFGhi",
    // pon(4, 7, "XY") adds "abcd" and "XY" and sets it to 7, and the tail "hi" follows at the end,
    // giving "abcdXYhi".
    int nCopiado = 0;
    const auto pon = [&](int nDesde, int nHasta, QString const &szNuevo) {
        szNueva += sz.midRef(nCopiado, nDesde - nCopiado);
        szNueva += szNuevo;
        nCopiado = nHasta;
    };
    const bool bEntera = RecorrePalabras(*pFormula, [&](Lexico const &lexico, Lexico::Palabra const &palabra) { cambia(lexico, palabra, pon); });
    if (!bEntera || !nCopiado)
        return false;
    szNueva += sz.midRef(nCopiado);
    nueva.SetFormula(szNueva);
    return true;
}

bool EsReferencia(QStringRef const &sz, VCIdentificadorRef const &buscada)
{
    VCIdentificadorRef ref;
    return ref.SetID(sz.toString()) && ref == buscada;
}

// Replaces each matching reference from nNombre to nFin, which leaves the prefix before the name
// as it is. A word of kind eFuncion must also be a call.
bool CambiaReferencia(VCFormula const *pFormula, Lexico::EPalabra ePalabra, VCIdentificadorRef const &vieja,
                      VCIdentificadorRef const &nueva, VCFormula &formulaNueva)
{
    return Reescribe(pFormula, formulaNueva, [&](Lexico const &lexico, Lexico::Palabra const &palabra, auto const &pon) {
        const bool bNombre = ePalabra != Lexico::eFuncion || palabra.bLlama;
        if (palabra.ePalabra == ePalabra && bNombre && EsReferencia(lexico.Nombre(palabra), vieja))
            pon(palabra.nNombre, palabra.nFin, nueva.GetTexto());
    });
}

// Returns the offset of the "." between library and function. -1: the word isn't a call of a library function.
int PuntoFuncionLibreria(Lexico const &lexico, Lexico::Palabra const &palabra)
{
    const QStringRef sz = lexico.Nombre(palabra);
    if (palabra.ePalabra != Lexico::eLibreria || !palabra.bLlama || sz.count(QLatin1Char('.')) != 2)
        return -1;
    return sz.position() + sz.lastIndexOf(QLatin1Char('.'));
}

// A local variable has two spellings: a word of its own kind, or a plain name that ClaseNombre
// puts in the class eLocal rather than among numbers or system variables.
bool EsVariableLocal(Lexico const &lexico, Lexico::Palabra const &palabra)
{
    const QStringRef sz = lexico.Nombre(palabra);
    return palabra.ePalabra == Lexico::eVariableLocal ? Lexico::EsIdentificador(sz)
                                                      : palabra.ePalabra == Lexico::eNombre && Lexico::ClaseNombre(sz) == Lexico::eLocal;
}

}

// Calls parte(table, identifier, field or null) for each part of a # or ## path whose table is known.
template <typename Parte>
static void RecorreRuta(VCCalculador &calculador, Lexico const &lexico, Lexico::Palabra const &palabra, Parte parte)
{
    if (palabra.ePalabra != Lexico::eCampo && palabra.ePalabra != Lexico::eCampoExtension)
        return;
    QVector<QStringRef> partes = lexico.Nombre(palabra).split(QLatin1Char('.'));
    VCIdentificadorPrimario idExtension;
    if (palabra.ePalabra == Lexico::eCampoExtension)
        idExtension.SetID(partes.takeFirst().toString());
    VCMapObjeto const *pTabla = calculador.GetMapTabla(idExtension);
    for (int i = 0; pTabla && i < partes.size(); i++) {
        VCMapObjeto const *pCampo = pTabla->GetObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(partes[i].toString()));
        // A part without a field is passed on too, with null, since OnChangeIDCampo compares texts
        // and needs no field. The path can't be followed beyond it.
        parte(pTabla, partes[i], pCampo);
        const EMITipoCampoPuntero ePuntero = pCampo ? GetTipoCampoPuntero(pCampo) : EMITipoCampoPuntero::Ninguno;
        // A path goes on through a field that links to a table; a link of the kind Estatica ends
        // it like an ordinary field.
        pTabla = ePuntero == EMITipoCampoPuntero::Ninguno || ePuntero == EMITipoCampoPuntero::Estatica ? nullptr : GetMapTablaEnlazada(pCampo);
    }
}

// Appends to campos without clearing it, and a field named twice appears twice. Without
// m_pMapTabla nothing is added, not even from ## paths.
void VCCalculador::GetCamposFormula(VCFormula const &formula, QList<VCMapObjeto const *> &campos)
{
    QList<VCMapObjeto const *> hallados;
    const bool bEntera = m_pMapTabla && RecorrePalabras(formula, [&](Lexico const &lexico, Lexico::Palabra const &palabra) {
        RecorreRuta(*this, lexico, palabra, [&hallados](VCMapObjeto const *, QStringRef const &, VCMapObjeto const *pCampo) {
            if (pCampo)
                hallados.append(pCampo);
        });
    });
    if (bEntera)
        campos += hallados;
}

// Unlike the two other searches this one clears the list first, and it empties it again if the
// walk fails. Names that GetEstibador() doesn't find are skipped, so the result can hold fewer
// objects than the formula names.
void VCCalculador::GetMainObjetosFormula(VCFormula const &formula, QList<VCMapObjeto const *> &objetos)
{
    objetos.clear();
    const bool bEntera = RecorrePalabras(formula, [&](Lexico const &lexico, Lexico::Palabra const &palabra) {
        QStringRef sz = lexico.Nombre(palabra);
        EMITipoMapObjeto eTipo = EMITipoMapObjeto::Ninguno;
        switch (palabra.ePalabra) {
        case Lexico::eVariableGlobal: eTipo = EMITipoMapObjeto::Variable; break;
        case Lexico::eConstante: eTipo = EMITipoMapObjeto::Constante; break;
        case Lexico::eFuncion: eTipo = EMITipoMapObjeto::Funcion; break;
        case Lexico::eLibreria:
            eTipo = EMITipoMapObjeto::Dll;
            sz = sz.left(sz.lastIndexOf(QLatin1Char('.')));
            break;
        default: return;
        }
        VCIdentificadorRef ref;
        VCMapObjeto const *pObjeto = ref.SetID(sz.toString()) && !ref.IsEmpty() ? GetEstibador()->GetObjeto(eTipo, ref) : nullptr;
        if (pObjeto)
            objetos.append(pObjeto);
    });
    if (!bEntera)
        objetos.clear();
}

// Looks in the main object of m_pMOOrigen, so without an origin nothing is appended. The temporary
// list keeps variables unchanged if the walk fails.
void VCCalculador::GetVariablesLocalesFormula(VCFormula const &formula, QList<VCMapObjeto const *> &variables)
{
    VCMapObjeto const *pPrincipal = m_pMOOrigen ? m_pMOOrigen->GetObjetoPrincipal() : nullptr;
    QList<VCMapObjeto const *> halladas;
    const bool bEntera = pPrincipal && RecorrePalabras(formula, [&](Lexico const &lexico, Lexico::Palabra const &palabra) {
        if (!EsVariableLocal(lexico, palabra))
            return;
        if (VCMapObjeto const *pVariable = pPrincipal->GetObjeto(EMITipoMapObjeto::Variable, VCIdentificadorPrimario(lexico.Nombre(palabra).toString())))
            halladas.append(pVariable);
    });
    if (bEntera)
        variables += halladas;
}

bool VCCalculador::OnChangeIDVariableGlobal(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorRef const &nuevo, VCFormula &nueva)
{
    return CambiaReferencia(pFormula, Lexico::eVariableGlobal, viejo, nuevo, nueva);
}

bool VCCalculador::OnChangeIDConstante(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorRef const &nuevo, VCFormula &nueva)
{
    return CambiaReferencia(pFormula, Lexico::eConstante, viejo, nuevo, nueva);
}

bool VCCalculador::OnChangeIDFuncion(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorRef const &nuevo, VCFormula &nueva)
{
    return CambiaReferencia(pFormula, Lexico::eFuncion, viejo, nuevo, nueva);
}

bool VCCalculador::OnChangeIDDll(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorRef const &nuevo, VCFormula &nueva)
{
    return Reescribe(pFormula, nueva, [&](Lexico const &lexico, Lexico::Palabra const &palabra, auto const &pon) {
        const int nPunto = PuntoFuncionLibreria(lexico, palabra);
        if (nPunto >= 0 && EsReferencia(lexico.Recorta(palabra.nNombre, nPunto), viejo))
            pon(palabra.nNombre, nPunto, nuevo.GetTexto());
    });
}

// viejo is the whole reference, library and function, whereas nuevo is the function's name alone;
// hence the comparison covers the whole word and the replacement starts after the full stop.
bool VCCalculador::OnChangeIDFuncionDll(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo, VCFormula &nueva)
{
    return Reescribe(pFormula, nueva, [&](Lexico const &lexico, Lexico::Palabra const &palabra, auto const &pon) {
        const int nPunto = PuntoFuncionLibreria(lexico, palabra);
        if (nPunto >= 0 && EsReferencia(lexico.Nombre(palabra), viejo))
            pon(nPunto + 1, palabra.nFin, nuevo.GetTexto());
    });
}

// viejo is the table's full identifier, a full stop and the field. The table comes from walking
// the path, so a field of the same name in another table isn't touched. Several parts of one path
// can match; they arrive from left to right, as pon requires.
bool VCCalculador::OnChangeIDCampo(VCFormula const *pFormula, VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo, VCFormula &nueva)
{
    return Reescribe(pFormula, nueva, [&](Lexico const &lexico, Lexico::Palabra const &palabra, auto const &pon) {
        RecorreRuta(*this, lexico, palabra, [&](VCMapObjeto const *pTabla, QStringRef const &szParte, VCMapObjeto const *) {
            if (pTabla->GetFullID().GetTexto() + QLatin1Char('.') + szParte == viejo.GetTexto())
                pon(szParte.position(), szParte.position() + szParte.size(), nuevo.GetTexto());
        });
    });
}

// Compares the spelling exactly, capitals included, and replaces the name without touching what
// stands before it.
bool VCCalculador::OnChangeIDVariableLocal(VCFormula const *pFormula, VCIdentificadorPrimario const &viejo, VCIdentificadorPrimario const &nuevo, VCFormula &nueva)
{
    const QString szVieja = viejo.GetTexto();
    return Reescribe(pFormula, nueva, [&](Lexico const &lexico, Lexico::Palabra const &palabra, auto const &pon) {
        const QStringRef sz = lexico.Nombre(palabra);
        if (EsVariableLocal(lexico, palabra) && sz == szVieja)
            pon(sz.position(), sz.position() + sz.size(), nuevo.GetTexto());
    });
}
