/*
 * Hands the text and source type of a field to the expression builder and writes both back if the
 * user accepts.
 */
#include "verdfieldexpwidget.h"
#include "report/items/veradizoitem.h"
#include "textollano.h"
#include "verdexpressionbuilderdialog.h"
#include <QComboBox>

VERDFieldExpWidget::VERDFieldExpWidget(QWidget *parent) : QWidget(parent)
{
    setupUi(this);
    connect(btnBuildExpr, &QToolButton::clicked, this, &VERDFieldExpWidget::openExpressionBuilder);
}

void VERDFieldExpWidget::openExpressionBuilder()
{
    if (!m_item || !m_sourceTypeCombo)
        return;
    const auto built = VERDExpressionBuilderDialog::build(m_document, parentWidget(), m_item->availableSourceTypes(),
                                                          {m_sourceTypeCombo->currentIndex(), TextoLlano(editor->document())});
    if (!built)
        return;
    // The text is set first, so that slots reacting to the new source type already find the new
    // text.
    editor->setPlainText(built->text);
    m_sourceTypeCombo->setCurrentIndex(built->type);
}
