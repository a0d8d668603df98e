#pragma once
#include "ui_verdvariabledialog.h"
#include "verdlistdialog.h"
#include <QSet>

class VERadizoVariable;
class VERDDocument;

using VERDVariableItem = VERDStandardPointerItem<VERadizoVariable>;

// Edits the report's variables. The dialog owns new variables until applyChanges() or discardChanges().
class VERDVariableDialog : public VERDListDialog, private Ui::VERDVariableDialogUI
{
    Q_OBJECT
public:
    enum Column : int { IdColumn, ExpressionColumn, FunctionColumn, ScopeColumn, InitValueColumn, PointerColumn, ColumnCount };

    VERDVariableDialog(VERDDocument *document, QWidget *parent);

    void setCurrentVariable(QString const &id) { selectName(id); }
    void applyChanges();
    void discardChanges();

public slots:
    void add();
    void remove();

private:
    void setupModel();
    void appendModel(VERadizoVariable *variable, int row, bool isNew);
    void setUpTable();
    VERDVariableItem *item(int row) const { return pointerItem<VERadizoVariable>(row, PointerColumn); }
    bool check() override;
    void applyRow(int row);
    void resetWithItsGroup(VERadizoVariable const *variable);

    VERDDocument *m_document;
    QSet<VERadizoVariable const *> m_ofGroupBefore;     // had the scope Group before: their groups don't change
    QList<VERadizoVariable *> m_removed;                // still owned by the definition
};
