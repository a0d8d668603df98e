/*
 * Pairs edits of a dialog with controls that choose a data source and a column. A change in the
 * edit reaches the control through SetText(). A change in the control goes back to the edit or,
 * for line edits in a dialog with a mapper, into the model's current row. m_controles links both
 * sides by the name of the edit, and the source type can decide whether a control is visible and
 * whether it treats its text as a script.
 */
#include "vcveradizofieldpropdlgmodificador.h"
#include "report/items/veradizoitem.h"
#include "vcveradizodesigner.h"
#include "vcveradizofieldeditcontrol.h"
#include "textollano.h"
#include <QComboBox>
#include <QDataWidgetMapper>
#include <QHBoxLayout>
#include <QLineEdit>
#include <QTextEdit>

VCVERadizoFieldPropDlgModificador::VCVERadizoFieldPropDlgModificador(VCVERadizoDesigner *pDesigner, QWidget *pDialogo,
                                                                     QDataWidgetMapper *pMapper)
    : VCVERadizoDlgModificador(pDesigner, pDialogo), m_pMapper(pMapper)
{
    if (pMapper)
        connect(pMapper, &QDataWidgetMapper::currentIndexChanged, this, &VCVERadizoFieldPropDlgModificador::onMapperCurrentIndexChanged);
    if (pDialogo->findChild<QWidget *>("printWhenPanel"))
        PonJuntoA("printWhen", true);
}

VCVERadizoFieldEditControl *VCVERadizoFieldPropDlgModificador::CreaControl(QString const &szEdit, bool bEsScript,
                                                                           QString const &szValorVacio)
{
    VCVERadizoFieldEditControl *pControl = m_pDesigner->CreateFieldEditControl(bEsScript);
    pControl->setObjectName(szEdit + "Control");
    if (!szValorVacio.isEmpty())
        pControl->AddDataSourceVacio(szValorVacio);
    // The key must be the object name of the edit: onTextEdited() finds the mapped column by it,
    // and onMapperCurrentIndexChanged() the edit. A second control for the same name would replace
    // the first in the map.
    m_controles.insert(szEdit, pControl);
    return pControl;
}

VCVERadizoFieldEditControl *VCVERadizoFieldPropDlgModificador::CambiaLineEditPorFormula(QString const &szEdit, bool bEsScript,
                                                                                        QString const &szValorVacio)
{
    auto *pEdit = m_pDialogo->findChild<QLineEdit *>(szEdit);
    if (!pEdit)
        return nullptr;
    VCVERadizoFieldEditControl *pControl = CreaControl(szEdit, bEsScript, szValorVacio);
    pControl->SetText(pEdit->text());
    // Also needed with a mapper: the control must know what the user has just typed.
    connect(pEdit, &QLineEdit::textChanged, pControl, &VCVERadizoFieldEditControl::SetText);
    // Text set by setText() isn't submitted by the mapper on its own, so the control writes into
    // the model.
    if (m_pMapper)
        connect(pControl, &VCVERadizoFieldEditControl::textEdited, this, &VCVERadizoFieldPropDlgModificador::onTextEdited);
    else
        connect(pControl, &VCVERadizoFieldEditControl::textEdited, pEdit, &QLineEdit::setText);
    return pControl;
}

VCVERadizoFieldEditControl *VCVERadizoFieldPropDlgModificador::CambiaTextEditPorFormula(QString const &szEdit, bool bEsScript,
                                                                                        QString const &szValorVacio)
{
    auto *pEdit = m_pDialogo->findChild<QTextEdit *>(szEdit);
    if (!pEdit)
        return nullptr;
    VCVERadizoFieldEditControl *pControl = CreaControl(szEdit, bEsScript, szValorVacio);
    pControl->SetText(TextoLlano(pEdit->document()));
    connect(pEdit, &QTextEdit::textChanged, pControl, &VCVERadizoFieldEditControl::onSetTextFromTextEdit);
    // setPlainText() emits textChanged again, but the control ignores that while it is emitting
    // textEdited.
    connect(pControl, &VCVERadizoFieldEditControl::textEdited, pEdit, &QTextEdit::setPlainText);
    return pControl;
}

VCVERadizoFieldEditControl *VCVERadizoFieldPropDlgModificador::PonJuntoA(QString const &szEdit, bool bEsScript,
                                                                         QString const &szValorVacio)
{
    // Checks the layout before a control is created, so that no control is left without a place.
    auto *pEdit = m_pDialogo->findChild<QLineEdit *>(szEdit);
    QLayout *pLayout = pEdit ? pEdit->parentWidget()->layout() : nullptr;
    if (!pLayout)
        return nullptr;
    VCVERadizoFieldEditControl *pControl = CambiaLineEditPorFormula(szEdit, bEsScript, szValorVacio);
    auto *pPareja = new QWidget;
    // replaceWidget() hands over the old layout item, which must be deleted here. The edit itself
    // survives and moves into the new row.
    delete pLayout->replaceWidget(pEdit, pPareja);
    auto *pFila = new QHBoxLayout(pPareja);
    pFila->setContentsMargins(0, 0, 0, 0);
    QWidget *pAnterior = pEdit->previousInFocusChain();
    pFila->addWidget(pEdit, 1);
    pFila->addWidget(pControl);
    // New widgets would come last in the tab order. The chain is rebuilt from the widget before
    // the edit: that widget, the edit, then the parts of the control. With parts a and b, the loop
    // sets edit to a, then a to b.
    QWidget::setTabOrder(pAnterior, pEdit);
    pAnterior = pEdit;
    for (QWidget *pParte : pControl->findChildren<QWidget *>(QString(), Qt::FindDirectChildrenOnly))
        QWidget::setTabOrder(std::exchange(pAnterior, pParte), pParte);
    return pControl;
}

// The index of the combo box is used as the source type, so its entries must be in the order of
// VERadizoItem::SourceType. A null control is accepted, which lets callers pass on the result of
// PonJuntoA().
void VCVERadizoFieldPropDlgModificador::SetComboSourceType(QString const &szCombo, VCVERadizoFieldEditControl *pControl, QObject *pDonde)
{
    const auto *pCombo = (pDonde ? pDonde : m_pDialogo)->findChild<QComboBox *>(szCombo);
    if (!pCombo || !pControl)
        return;
    m_pControlSegunTipo = pControl;
    connect(pCombo, qOverload<int>(&QComboBox::currentIndexChanged), this, &VCVERadizoFieldPropDlgModificador::onSourceTypeChanged);
    // The signal comes only with a change, so the present type is applied here.
    // m_pControlSegunTipo must be set before this.
    onSourceTypeChanged(pCombo->currentIndex());
}

void VCVERadizoFieldPropDlgModificador::onSourceTypeChanged(int nTipo)
{
    const bool bLeeFuentes = nTipo == VERadizoItem::DataSource || nTipo == VERadizoItem::Expression;
    for (VCVERadizoFieldEditControl *pControl : qAsConst(m_controles)) {
        // Leaves out the control of "printWhen", which is in the same map but doesn't depend on
        // the source type. If no control has been set, the type applies to all of them.
        if (m_pControlSegunTipo && pControl != m_pControlSegunTipo)
            continue;
        // Without any data source there is nothing to choose, so the control stays hidden even for
        // a suitable type.
        pControl->setVisible(bLeeFuentes && pControl->GetComboDataSources()->count() > 0);
        if (bLeeFuentes)
            pControl->SetEsScript(nTipo == VERadizoItem::Expression);
    }
}

void VCVERadizoFieldPropDlgModificador::onTextEdited(QString const &szTexto)
{
    // key() returns an empty string for a sender that isn't in the map, and nothing is written.
    const QString szEdit = m_controles.key(qobject_cast<VCVERadizoFieldEditControl *>(sender()));
    if (!szEdit.isEmpty())
        EscribeEnMapper(m_pMapper, szEdit, szTexto);
}

// The mapper fills the edits before it emits this signal, so they already show the new row. Each
// key is looked up as a QLineEdit, so a modifier with a mapper must hold controls of line edits
// only.
void VCVERadizoFieldPropDlgModificador::onMapperCurrentIndexChanged(int)
{
    for (auto it = m_controles.cbegin(); it != m_controles.cend(); ++it)
        it.value()->SetText(m_pDialogo->findChild<QLineEdit *>(it.key())->text());
}
