#pragma once
#include "ui_verdgroupdialog.h"
#include "verdlistdialog.h"

class VERadizoGroup;
class VERadizoSection;
class VERDDocument;

// Edits the groups of a detail, the outermost first. A new group is added to the detail at once, but without header and
// footer. The dialog can be opened again before its changes are applied.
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
    bool check() override;                              // asks before it removes sections that contain items
    void applyRow(int row);
    void applyRemovals();

    VERDDocument *m_document;
    VERadizoSection *m_detail;
    QSet<VERadizoGroup *> m_added;                      // added since the last applyChanges()
};
