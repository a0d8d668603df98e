// Scripts refer to files of their own box as "(CurrentProject)/FOLDER/FILE": a copy of the
// box then works without changing them.
#include "catalogue/processes/eventoslot.h"
#include "model/filaobjeto.h"
#include "boxes/files/vcbankdir.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/values/vcidentificadortotal.h"
#include "sendasscript.h"
#include "vcmapcaja.h"

static const QLatin1String szMacro("(CurrentProject)");

// Replaces the macro by the box's identifier, but only directly behind a double quote and before a
// slash. In box X1, "(CurrentProject)/F/a.js" in quotes becomes "X1/F/a.js"; the macro in single
// quotes or in running text stays.
QByteArray VCMapCaja::ResolverMacrosJavaScript_Text(QByteArray const &baTexto) const
{
    const QByteArray baPatron = QByteArray("\"") + szMacro.data() + '/';
    // An empty result means that there was nothing to replace. It can't be confused with a changed
    // text, which has at least the quote and the slash.
    return baTexto.contains(baPatron) ? QByteArray(baTexto).replace(baPatron, '"' + m_szID.toUtf8() + '/') : QByteArray();
}

// Returns true only if a JavaScript formula contained the macro. In the other cases resuelta is
// not written, so the caller must go on with the original formula.
bool VCMapCaja::ResolverMacrosJavaScript_Formula(VCFormula const &formula, VCFormula &resuelta) const
{
    if (formula.AnalizaTipoLenguaje() != VCFormula::eJavaScript)
        return false;
    const QByteArray baScript = ResolverMacrosJavaScript_Text(formula.GetFormulaJavaScript().toUtf8());
    if (!baScript.isEmpty())
        resuelta.SetFormulaJavaScript(QString::fromUtf8(baScript.constData()));
    return !baScript.isEmpty();
}

bool VCMapCaja::ResolverMacrosJavaScript_Path(QString &szPath) const
{
    if (!szPath.startsWith(szMacro))
        return false;
    // Only the leading macro is exchanged; the rest of the path is kept.
    szPath.replace(0, szMacro.size(), m_szID);
    return true;
}

bool VCMapCaja::PonerMacrosJavaScript_Path(QString &szPath) const
{
    // Every string starts with an empty one, so without the first test a box with no identifier
    // would put the macro in front of any path.
    if (m_szID.isEmpty() || !szPath.startsWith(m_szID))
        return false;
    szPath.replace(0, m_szID.size(), szMacro);
    return true;
}

// --- The whole box ---

namespace {

// Calls senda for each path of a script file in an object and its children, and texto for each script. Both return true if
// they have changed the value, which is then stored.
template <typename Senda, typename Texto>
void RecorreScripts(VCMapObjeto *pObjeto, Senda const &senda, Texto const &texto)
{
    // The object's own script comes first, then its properties, then its children by recursion.
    // The callbacks get copies, and a copy is written back only when they return true; a search
    // that returns false thus leaves the object as it was.
    const EMITipoMapObjeto eTipo = pObjeto->GetTipo();
    if (eTipo == EMITipoMapObjeto::EventoSlot) {
        QByteArray baScript = GetFileScriptEventoSlot(pObjeto).toUtf8();
        if (texto(baScript))
            SetFileScriptEventoSlot(pObjeto, QString::fromUtf8(baScript));
    }
    for (int n = 0; n < VCMapObjeto::GetNumeroPropiedades(eTipo); n++) {
        const VCFilaObjeto fila(pObjeto, n);
        if (fila.eEfectivo == EMITipoDeDato::SendaScript) {
            QString szSenda = fila.Texto();
            if (senda(szSenda))
                pObjeto->SetDataPropiedad(n, szSenda);
            // A path is not a formula, so it must not go on to CambiaFormulas.
            continue;
        }
        CambiaFormulas(pObjeto, fila, false, [&](VCFormula const &formula, VCFormula &cambiada) {
            // For a formula in another language texto gets an empty text, in which there is
            // nothing to replace.
            QByteArray baScript = formula.AnalizaTipoLenguaje() == VCFormula::eJavaScript ? formula.GetFormulaJavaScript().toUtf8() : QByteArray();
            if (!texto(baScript))
                return false;
            cambiada.SetFormulaJavaScript(QString::fromUtf8(baScript));
            return true;
        });
    }
    RecorreHijos(pObjeto, [&](VCMapObjeto *pHijo) { RecorreScripts(pHijo, senda, texto); });
}

// Goes through a folder and its subfolders, and calls texto with the content of each file and the
// file itself.
template <typename Texto>
void RecorreFicheros(VCBankDir *pDir, Texto const &texto)
{
    for (VCBankItem *pItem : pDir->GetItems()) {
        if (pItem->EsHistoria())                         // the origins of tables: they only look like paths
            continue;
        if (auto *pSubDir = dynamic_cast<VCBankDir *>(pItem)) {
            RecorreFicheros(pSubDir, texto);
        } else if (auto *pFile = dynamic_cast<VCBankFile *>(pItem)) {
            // The lock is held from the reading to the storing, so that a thread that also takes
            // it can't change the content in between. It is held during texto too.
            const QMutexLocker cierre(&pFile->m_mutex);
            // Worked on as a copy: if texto returns false, the file is neither changed nor marked
            // as modified.
            QByteArray baTexto = pFile->m_baContenido;
            if (!texto(baTexto, pFile))
                continue;
            pFile->AseguraModificable();
            pFile->m_baContenido = baTexto;
            pFile->SetModified();
        }
    }
}

// Visits the objects held directly by the box, kind by kind. Their children are left to the
// visitor; RecorreScripts reaches them by itself.
template <typename Visita>
void RecorrePrincipales(VCMapCaja const *pCaja, Visita const &visita)
{
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++) {
        if (VCMapCaja::Subcaja const *pObjetos = pCaja->GetSubcaja(EMITipoMapObjeto(nTipo))) {
            for (VCMapObjeto *pObjeto : *pObjetos)
                visita(pObjeto);
        }
    }
}

// A script file or folder, and the texts by which scripts of one box refer to it.
class SendaNombrada
{
public:
    // Position 0 holds the full path and position 1, if present, the form with the macro. In box
    // X1, the path X1/F gives "X1/F and "(CurrentProject)/F, each with its opening quote only.
    // CambiaSendaScript depends on this order.
    SendaNombrada(VCMapCaja const *pCaja, QString const &szSenda) : m_pCaja(pCaja), m_szSenda(szSenda)
    {
        QString szPropia = szSenda;
        m_baEntreComillas = {'"' + szSenda.toUtf8()};
        if (pCaja->PonerMacrosJavaScript_Path(szPropia))
            m_baEntreComillas.append('"' + szPropia.toUtf8());
    }
    // The argument is taken by value because the macro in it is resolved before the comparison.
    // The slash keeps out names that only begin alike: X1/F covers X1/F/a.js but not X1/F2/a.js.
    bool EsEnSenda(QString szOtra) const
    {
        m_pCaja->ResolverMacrosJavaScript_Path(szOtra);
        return szOtra == m_szSenda || szOtra.startsWith(m_szSenda + QLatin1Char('/'));
    }
    bool EstaEnTexto(QByteArray const &baTexto) const
    {
        // The closing quote finds the path itself, the slash something inside it.
        return std::any_of(m_baEntreComillas.begin(), m_baEntreComillas.end(),
                           [&](QByteArray const &ba) { return baTexto.contains(ba + '"') || baTexto.contains(ba + '/'); });
    }

    // Not owned: the box must live longer than this object.
    VCMapCaja const *m_pCaja;
    QString m_szSenda;
    // The path behind an opening quote. For a path in this box, also the form with "(CurrentProject)".
    QByteArrayList m_baEntreComillas;
};

}

void VCMapCaja::ResolverMacrosJavaScript()
{
    ResolverMacrosJavaScript_BankDir(&m_bankDir);
    RecorrePrincipales(this, [this](VCMapObjeto *pObjeto) { ResolverMacrosJavaScript_Objeto(pObjeto); });
}

// Changes the text in place and turns the empty result for "nothing to replace" into false, as
// RecorreScripts and RecorreFicheros expect.
static bool ResuelveTexto(VCMapCaja const *pCaja, QByteArray &baTexto)
{
    const QByteArray baResuelto = pCaja->ResolverMacrosJavaScript_Text(baTexto);
    if (!baResuelto.isEmpty())
        baTexto = baResuelto;
    return !baResuelto.isEmpty();
}

void VCMapCaja::ResolverMacrosJavaScript_BankDir(VCBankDir *pDir)
{
    RecorreFicheros(pDir, [this](QByteArray &baTexto, VCBankFile const *) { return ResuelveTexto(this, baTexto); });
}

void VCMapCaja::ResolverMacrosJavaScript_Objeto(VCMapObjeto *pObjeto)
{
    RecorreScripts(pObjeto, [this](QString &szSenda) { return ResolverMacrosJavaScript_Path(szSenda); },
                   [this](QByteArray &baTexto) { return ResuelveTexto(this, baTexto); });
}

// Follows a change of path from szAntes to szAhora through the objects and files of one box.
// Returns whether something was changed.
bool CambiaSendaScript(VCMapCaja *pCaja, QString const &szAntes, QString const &szAhora)
{
    const SendaNombrada antes(pCaja, szAntes), ahora(pCaja, szAhora);
    bool bCambia = false;
    const auto senda = [&](QString &szSenda) {
        if (!antes.EsEnSenda(szSenda))
            return false;
        // The macro must be resolved first, because the replacement counts the characters of the
        // full path. In box X1, a change from X1/F to X1/G takes (CurrentProject)/F/a.js through
        // X1/F/a.js and X1/G/a.js to (CurrentProject)/G/a.js.
        const bool bMacro = pCaja->ResolverMacrosJavaScript_Path(szSenda);
        szSenda.replace(0, szAntes.size(), szAhora);
        if (bMacro)
            pCaja->PonerMacrosJavaScript_Path(szSenda);
        return bCambia = true;
    };
    const auto texto = [&](QByteArray &baTexto) {
        if (!antes.EstaEnTexto(baTexto))
            return false;
        for (int i = 0; i < antes.m_baEntreComillas.size(); i++) {
            // Each form is replaced by the new path in the same form. If the new path has no form
            // with the macro, value falls back to the full path.
            for (const char c : {'"', '/'})
                baTexto.replace(antes.m_baEntreComillas.at(i) + c, ahora.m_baEntreComillas.value(i, ahora.m_baEntreComillas.first()) + c);
        }
        return bCambia = true;
    };
    RecorrePrincipales(pCaja, [&](VCMapObjeto *pObjeto) { RecorreScripts(pObjeto, senda, texto); });
    RecorreFicheros(&pCaja->m_bankDir, [&](QByteArray &baTexto, VCBankFile const *) { return texto(baTexto); });
    return bCambia;
}

QStringList GetQuienesNombranSenda(QString const &szSenda)
{
    QStringList aszQuienes;
    for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
        const SendaNombrada nombrada(pCaja, szSenda);
        bool bNombra = false;
        // The "&& false" makes the callbacks return false whatever they find, so this search
        // stores nothing. The hits are gathered in bNombra.
        const auto senda = [&](QString const &szOtra) { return (bNombra = bNombra || nombrada.EsEnSenda(szOtra)) && false; };
        const auto texto = [&](QByteArray const &baTexto) { return (bNombra = bNombra || nombrada.EstaEnTexto(baTexto)) && false; };
        RecorrePrincipales(pCaja, [&](VCMapObjeto *pObjeto) {
            // Reset for each main object. A hit in one of its children is reported under the main
            // object, and once only.
            bNombra = false;
            RecorreScripts(pObjeto, senda, texto);
            if (bNombra)
                aszQuienes.append(VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID()).ObtenerIDLegible());
        });
        RecorreFicheros(&pCaja->m_bankDir, [&](QByteArray const &baTexto, VCBankFile const *pFile) {
            // Files inside the path itself are left out: they don't count as users of their own
            // folder.
            if (!nombrada.EsEnSenda(pFile->GetFullPath()) && nombrada.EstaEnTexto(baTexto))
                aszQuienes.append(GetEstibador()->ObtenerPathLegibleFileScript(pFile->GetFullPath()));
            return false;
        });
    }
    return aszQuienes;
}

QStringList GetScriptsPerdidosEn(VCMapObjeto const *pObjeto, VCMapCaja const *pCaja)
{
    QStringList aszPerdidos;
    const auto texto = [&](QByteArray baTexto) {
        // The macro stands for the box that holds the object, which need not be pCaja. It is
        // resolved here, before the includes are looked up with pCaja.
        ResuelveTexto(pObjeto->GetCaja(), baTexto);
        aszPerdidos += GetIncludesPerdidos(baTexto, pCaja);
        return false;
    };
    // A path is wrapped in an include line, so that the same check serves for paths and for
    // scripts. An empty path names no file and is skipped.
    const auto senda = [&](QString const &szSenda) { return !szSenda.isEmpty() && texto("#include \"" + szSenda.toUtf8() + '"'); };
    // The const_cast is needed because RecorreScripts can write; both callbacks return false here,
    // so nothing is stored in the object.
    RecorreScripts(const_cast<VCMapObjeto *>(pObjeto), senda, texto);
    return aszPerdidos;
}
