#pragma once
#include "ui_verdgroupdialog.h"
#include "verdlistdialog.h"

class VERadizoGroup;
class VERadizoSection;
class VERDDocument;

// The groups of one detail, the outermost first. One that is added is in the detail at once, as yet without bands. It may be
// opened again before its changes are applied.
class VERDGroupDialog : public VERDListDialog, private Ui::VERDGroupDialogUI
{
    Q_OBJECT
public:
    enum Column : int {
        IdColumn, ExpressionColumn, HeaderColumn, FooterColumn, ReprintColumn, HeaderHeightColumn, FooterHeightColumn,
        ResetVariablesColumn, PointerColumn, NewPageColumn, PageBreakColumn, ColumnCount
    };

    VERDGroupDialog(VERDDocument *document, VERadizoSection *detail, QWidget *parent);

    void setCurrentGroup(VERadizoGroup *group);
    void applyChanges();                                // asks before it removes groups
    void discardChanges();

public slots:
    int exec() override;
    void add();
    void remove();
    void up() { moveCurrentRow(-1); }
    void down() { moveCurrentRow(1); }
    void openExpressionBuilder();

private:
    using GroupItem = VERDStandardPointerItem<VERadizoGroup>;

    void appendModel(VERadizoGroup *group, int row);
    void setupListVars();
    void setUpCompleter();
    GroupItem *item(int row) const { return pointerItem<VERadizoGroup>(row, PointerColumn); }
    void slotItemChanged(QModelIndex const &current, QModelIndex const &previous) override;
    void updateVarListFromModel();
    void updateModelFromVarList();
    bool check() override;                              // asks before it removes what is drawn
    void applyRow(int row);
    void applyRemovals();

    VERDDocument *m_document;
    VERadizoSection *m_detail;
    QSet<VERadizoGroup *> m_added;                      // since the last time that changes were applied
};
