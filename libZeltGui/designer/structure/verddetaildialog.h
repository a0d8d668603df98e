#pragma once
#include "ui_verddetaildialog.h"
#include "verdlistdialog.h"

class VERadizoSection;
class VERDDocument;
class VERDGroupDialog;

// Edits the report's details, in the order in which they are printed. A new detail is added to the definition at once, so
// that it can get groups; Cancel removes it. Changes to the groups are applied together with those to the details.
class VERDDetailDialog : public VERDListDialog, private Ui::VERDDetailDialogUI
{
    Q_OBJECT
public:
    enum Column : int {
        IdColumn, HeightColumn, SourceColumn, PageBreakColumn, NewPageColumn, PointerColumn, SecondarySourceColumn,
        AlternateModeColumn, DefaultColorColumn, ColorColumn, ColumnCount
    };

    VERDDetailDialog(VERDDocument *document, VERadizoSection *section, QWidget *parent);       // section may be null

    void setCurrentDetail(VERadizoSection *section);
    void setChanged(bool changed) { m_changed = changed; }
    void applyChanges();                                // applies only what has changed
    void discardChanges();

public slots:
    void apply(QAbstractButton *button);
    void doGrouping();
    void add();
    void remove();
    void up() { m_changed |= moveCurrentRow(-1); }
    void down() { m_changed |= moveCurrentRow(1); }
    void onChanged() { m_changed = true; }

private:
    using DetailItem = VERDStandardPointerItem<VERadizoSection>;

    void appendModel(VERadizoSection *section, int row, bool isNew);
    DetailItem *item(int row) const { return pointerItem<VERadizoSection>(row, PointerColumn); }
    bool check() override;
    void applyRow(int row);
    void applyDetails();
    void removeDetail(VERadizoSection *section);

    VERDDocument *m_document;
    bool m_changed = false;
    QList<VERadizoSection *> m_removed;                 // removed from the list, but still in the definition
    QHash<VERadizoSection *, VERDGroupDialog *> m_groups;               // accepted, but not applied yet
};
