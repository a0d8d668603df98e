/*
 * Shows several formulas as one line of text and leaves their editing to a dialog. The lists of
 * formulas or pairs are the data; ActualizaLineEdit() rebuilds the text from them, and nothing
 * here reads it back. An accepted dialog replaces the list and then the text, while a cancelled
 * one changes neither.
 */
#include "vceditbrowserformulalist.h"
#include "shell/vcgestorrecursos.h"
#include "textoformula.h"
#include "vcformulalistdlg.h"

VCEditBrowserFormulas::VCEditBrowserFormulas(QWidget *pParent) : VLineEditBrowser(pParent, true)
{
    SetIcono(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_formula));
    m_pEditor->setReadOnly(true);
}

void VCEditBrowserFormulaList::ActualizaLineEdit()
{
    QStringList partes = m_aszNombres;
    // Names without a formula are shown alone: names A and B with the single formula x give "A(x),
    // B".
    for (int n = 0; n < qMin(partes.size(), m_aFormulas.size()); n++)
        partes[n] += tr("(%1)").arg(TextoFormula::ConNombresDeCaja(m_aFormulas.at(n).GetFormula()));
    setText(partes.join(tr(", ")));
}

void VCEditBrowserFormulaList::onPressBrowser()
{
    VCFormulaListDlg dlg(m_pMapObjeto, m_pMapTabla, &m_aszNombres, m_aFormulas, m_szTitulo, this);
    dlg.resize(qMax(width(), dlg.width()), dlg.sizeHint().height());
    PosicionaVentanaRespectoPadre(&dlg);
    if (dlg.exec() != QDialog::Accepted)
        return;
    m_aFormulas = dlg.m_aFormulas;
    ActualizaLineEdit();
}

void VCEditBrowserFormulaIdentificadorList::ActualizaLineEdit()
{
    QStringList partes;
    // Both texts are inserted by one call of arg(), so a %2 within an identifier isn't taken for a
    // place to fill.
    for (auto const &[id, formula] : qAsConst(m_aPares))
        partes.append(tr("%1(%2)").arg(id.GetTexto(), TextoFormula::ConNombresDeCaja(formula.GetFormula())));
    setText(partes.join(tr(", ")));
}

void VCEditBrowserFormulaIdentificadorList::onPressBrowser()
{
    VCFormulaIdentificadorListDlg dlg(m_pMapObjeto, m_pMapTabla, m_candidatos, m_aPares, m_szTitulo, this);
    PosicionaVentanaRespectoPadre(&dlg);
    if (dlg.exec() != QDialog::Accepted)
        return;
    m_aPares = dlg.m_aPares;
    ActualizaLineEdit();
}
