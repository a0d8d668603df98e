// Scripts name files of their own box through "(CurrentProject)", so that a box can be copied without editing them.
#include "catalogue/processes/eventoslot.h"
#include "model/filaobjeto.h"
#include "boxes/files/vcbankdir.h"
#include "boxes/files/vcbankfile.h"
#include "vcmapcaja.h"

static const QLatin1String szMacro("(CurrentProject)");

QByteArray VCMapCaja::ResolverMacrosJavaScript_Text(QByteArray const &baTexto) const
{
    const QByteArray baPatron = QByteArray("\"") + szMacro.data() + '/';
    return baTexto.contains(baPatron) ? QByteArray(baTexto).replace(baPatron, '"' + m_szID.toUtf8() + '/') : QByteArray();
}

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
    szPath.replace(0, szMacro.size(), m_szID);
    return true;
}

bool VCMapCaja::PonerMacrosJavaScript_Path(QString &szPath) const
{
    if (m_szID.isEmpty() || !szPath.startsWith(m_szID))
        return false;
    szPath.replace(0, m_szID.size(), szMacro);
    return true;
}

// --- Everywhere in the box ---

void VCMapCaja::ResolverMacrosJavaScript()
{
    ResolverMacrosJavaScript_BankDir(&m_bankDir);
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++) {
        if (Subcaja const *pObjetos = GetSubcaja(EMITipoMapObjeto(nTipo))) {
            for (VCMapObjeto *pObjeto : *pObjetos)
                ResolverMacrosJavaScript_Objeto(pObjeto);
        }
    }
}

void VCMapCaja::ResolverMacrosJavaScript_BankDir(VCBankDir *pDir)
{
    for (VCBankItem *pItem : pDir->GetItems()) {
        if (VCBankDir *pSubDir = dynamic_cast<VCBankDir *>(pItem)) {
            ResolverMacrosJavaScript_BankDir(pSubDir);
        } else if (VCBankFile *pFile = dynamic_cast<VCBankFile *>(pItem)) {
            const QMutexLocker cierre(&pFile->m_mutex);
            const QByteArray baTexto = ResolverMacrosJavaScript_Text(pFile->m_baContenido);
            if (baTexto.isEmpty())
                continue;
            AseguraModificable();
            pFile->m_baContenido = baTexto;
            pFile->SetModified();
        }
    }
}

void VCMapCaja::ResolverMacrosJavaScript_Objeto(VCMapObjeto *pObjeto)
{
    const EMITipoMapObjeto eTipo = pObjeto->GetTipo();
    if (eTipo == EMITipoMapObjeto::EventoSlot) {
        const QByteArray baScript = ResolverMacrosJavaScript_Text(GetFileScriptEventoSlot(pObjeto).toUtf8());
        if (!baScript.isEmpty())
            SetFileScriptEventoSlot(pObjeto, QString::fromUtf8(baScript));
    }
    for (int n = 0; n < VCMapObjeto::GetNumeroPropiedades(eTipo); n++) {
        const VCFilaObjeto fila(pObjeto, n);
        if (fila.eDato == EMITipoDeDato::SendaScript) {
            QString szPath = fila.Texto();
            if (ResolverMacrosJavaScript_Path(szPath))
                pObjeto->SetDataPropiedad(n, szPath);
        } else {
            CambiaFormulas(pObjeto, fila, false, [this](VCFormula const &formula, VCFormula &resuelta) {
                return ResolverMacrosJavaScript_Formula(formula, resuelta);
            });
        }
    }
    RecorreHijos(pObjeto, [this](VCMapObjeto *pHijo) { ResolverMacrosJavaScript_Objeto(pHijo); });
}
