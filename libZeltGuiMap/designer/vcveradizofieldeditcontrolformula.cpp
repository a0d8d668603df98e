/*
 * Adds a formula browser, reduced to its button, to the base control with its combo box of data
 * sources. The selected source determines the table that formulas refer to. Edited formulas leave
 * through emitTextEdited, and SetEditorText brings a stored column back into the browser.
 */
#include "vcveradizofieldeditcontrolformula.h"
#include "objetosdeinforme.h"
#include "properties/formula/vformulaeditbrowser.h"
#include <QComboBox>
#include <QLayout>
#include <QToolButton>

VCVERadizoFieldEditControlFormula::VCVERadizoFieldEditControlFormula(bool bEsScript, QWidget *pParent)
    : VCVERadizoFieldEditControl(bEsScript, pParent), m_pBrowser(new VFormulaEditBrowser(this))
{
    layout()->addWidget(m_pBrowser);
    connect(GetComboDataSources(), qOverload<int>(&QComboBox::currentIndexChanged), this,
            &VCVERadizoFieldEditControlFormula::onComboDSItemModelsChanged);
    // The connection reports later changes only, so the source that is already selected is applied
    // here.
    onComboDSItemModelsChanged(GetComboDataSources()->currentIndex());
    connect(m_pBrowser->getLineEdit(), &QLineEdit::textEdited, this, &VCVERadizoFieldEditControl::emitTextEdited);
    m_pBrowser->getLineEdit()->hide();
    auto *pBoton = m_pBrowser->findChild<QToolButton *>();
    pBoton->setFocusPolicy(Qt::TabFocus);               // the hidden line can't have the focus
    // Focus given to the browser goes on to its button, the part that remains visible.
    m_pBrowser->setFocusProxy(pBoton);
    m_pBrowser->setFixedWidth(pBoton->width());
}

void VCVERadizoFieldEditControlFormula::SetEditorText(QString const &szColumna)
{
    m_pBrowser->setEnabled(!GetComboDataSources()->currentText().isEmpty());
    if (m_pBrowser->getFormula() != szColumna)
        m_pBrowser->setFormula(szColumna);
}

void VCVERadizoFieldEditControlFormula::onComboDSItemModelsChanged(int nIndex)
{
    const bool bEsFuente = !GetComboDataSources()->itemText(nIndex).isEmpty();
    const QString szDato = GetComboDataSources()->itemData(nIndex).toString();
    m_pBrowser->setEnabled(bEsFuente);
    // An entry without text means that no source is selected, as does index -1. Its data is sent
    // in place of a formula.
    if (!bEsFuente) {
        emitTextEdited(szDato);
        return;
    }
    m_pBrowser->m_pMapTabla = ObjetosDeInforme::Tabla(ObjetosDeInforme::TablaDeModelo(szDato));
    m_pBrowser->m_pMapObjeto = m_pBrowser->m_pMapTabla;
    // The formula is the same but now belongs to another source, so it is sent again. An empty one
    // isn't.
    if (const QString szFormula = m_pBrowser->getFormula(); !szFormula.isEmpty())
        emitTextEdited(szFormula);
}
