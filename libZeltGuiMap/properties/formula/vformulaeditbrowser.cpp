/*
 * A line edit for formulas that shows the names of boxes, while its signals carry their ids.
 * setFormula() turns a stored formula into editable text and keeps its language, and getFormula()
 * makes the stored form again from both. The text can also be edited in VCEditorFormulasDlg, which
 * gives back a language and a text.
 */
#include "vformulaeditbrowser.h"
#include "formula/vcformula.h"
#include "shell/vcgestorrecursos.h"
#include "textoformula.h"
#include "vceditorformulasdlg.h"

static constexpr int LongitudMaximaFormulaEnLinea = 131072;

VFormulaEditBrowser::VFormulaEditBrowser(QWidget *pParent) : VLineEditBrowser(pParent)
{
    setMaxLength(LongitudMaximaFormulaEnLinea);
    SetLenguaje(VCFormula::eKorlan);
    // The signals of the base class would pass on the text as typed. If they stayed connected, a
    // change would be announced a second time, with names instead of ids.
    disconnect(m_pEditor, &QLineEdit::textChanged, this, &VLineEditBrowser::textChanged);
    disconnect(m_pEditor, &QLineEdit::textEdited, this, &VLineEditBrowser::textEdited);
    connect(m_pEditor, &QLineEdit::textChanged, this, &VFormulaEditBrowser::OnTextChanged);
    connect(m_pEditor, &QLineEdit::textEdited, this, &VFormulaEditBrowser::OnTextEdited);
}

void VFormulaEditBrowser::SetLenguaje(int nLenguaje)
{
    m_nLenguaje = nLenguaje;
    SetIcono(GetGestorRecursos()->GetIcono(nLenguaje == VCFormula::eJavaScript ? VCGestorRecursos::ts_localizarscript
                                                                               : VCGestorRecursos::tg_formula));
}

void VFormulaEditBrowser::setFormula(int nLenguaje, QString const &szFormula)
{
    SetLenguaje(nLenguaje);
    if (szFormula.size() > maxLength())                      // or the text would be cut, and stored like that
        setMaxLength(szFormula.size());
    setText(szFormula);
}

void VFormulaEditBrowser::setFormula(VCFormula const &formula)
{
    setFormula(formula.AnalizaTipoLenguaje(), TextoFormula::Editable(formula));
}

void VFormulaEditBrowser::setFormula(QString const &szFormula)
{
    setFormula(VCFormula(szFormula));
}

void VFormulaEditBrowser::getFormula(VCFormula &formula) const
{
    formula = TextoFormula::Almacenable(m_nLenguaje, text());
}

QString VFormulaEditBrowser::getFormula() const
{
    return TextoFormula::Almacenable(m_nLenguaje, text()).GetFormula();
}

QString VFormulaEditBrowser::ConIdsDeCaja(QString const &szTexto) const
{
    QString szAlmacenado = szTexto;
    // A script is passed on unchanged. Only in other languages are the names of boxes replaced.
    if (m_nLenguaje != VCFormula::eJavaScript)
        VCFormula::CambiaNombreCajaPorIdCaja(szTexto, szAlmacenado);
    return szAlmacenado;
}

void VFormulaEditBrowser::OnTextChanged(QString const &szTexto)
{
    emit textChanged(ConIdsDeCaja(szTexto));
}

void VFormulaEditBrowser::OnTextEdited(QString const &szTexto)
{
    emit textEdited(ConIdsDeCaja(szTexto));
}

void VFormulaEditBrowser::onPressBrowser()
{
    if (!m_pMapObjeto)
        return;
    VCEditorFormulasDlg dlg(this);
    dlg.m_bFichasExtension = m_bFichasExtension;
    dlg.SetOrigen(m_pMapObjeto, m_pMapTabla);
    dlg.SetFormulaEditable(m_nLenguaje, text(), cursorPosition());
    PosicionaVentanaRespectoPadre(&dlg);
    // The dialog also opens for a read-only field, but its result is then dropped.
    if (dlg.exec() != QDialog::Accepted || isReadOnly())
        return;
    QString szTexto;
    const int nLenguaje = dlg.GetFormulaEditable(szTexto);
    // Accepting without a change neither marks the field as modified nor emits a signal.
    if (nLenguaje == m_nLenguaje && szTexto == text())
        return;
    setFormula(nLenguaje, szTexto);
    // setText() of a QLineEdit clears the modified flag and doesn't emit textEdited, so both are
    // done by hand, after the text is set.
    setModified(true);
    emit m_pEditor->textEdited(ConIdsDeCaja(szTexto));       // OnTextEdited() then emits textEdited of this field
}
