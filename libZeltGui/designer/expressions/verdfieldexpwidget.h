#pragma once
#include "ui_verdfieldexpwidget.h"

class QComboBox;
class VERadizoItem;
class VERDDocument;

// Edits the text of a label or field in one language. The caller sets item, document and
// combo box, or hides the button that needs them.
class VERDFieldExpWidget : public QWidget, public Ui::VERDFieldExpWidgetUI
{
    Q_OBJECT
public:
    explicit VERDFieldExpWidget(QWidget *parent = nullptr);

    void setItem(VERadizoItem *item) { m_item = item; }
    void setDocument(VERDDocument *document) { m_document = document; }
    void setSourceTypeCombo(QComboBox *combo) { m_sourceTypeCombo = combo; }
    void hideExpButton() { btnBuildExpr->hide(); }

public slots:
    void openExpressionBuilder();

private:
    VERadizoItem *m_item = nullptr;
    VERDDocument *m_document = nullptr;
    QComboBox *m_sourceTypeCombo = nullptr;
};
