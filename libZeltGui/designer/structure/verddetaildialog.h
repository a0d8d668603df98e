#pragma once
#include "ui_verddetaildialog.h"
#include "verdlistdialog.h"

class VERadizoSection;
class VERDDocument;
class VERDGroupDialog;

// The report's details, in the order in which they print. One that is added is in the definition at once, so that it
// can be given groups; Cancel takes it out again. The groups change when the details do.
class VERDDetailDialog : public VERDListDialog, private Ui::VERDDetailDialogUI
{
    Q_OBJECT
public:
    enum Column : int {
        IdColumn, HeightColumn, SourceColumn, PageBreakColumn, NewPageColumn, PointerColumn, SecondarySourceColumn,
        AlternateModeColumn, DefaultColorColumn, ColorColumn, ColumnCount
    };

    VERDDetailDialog(VERDDocument *document, VERadizoSection *section, QWidget *parent);       // the section may be null

    void setCurrentDetail(VERadizoSection *section);
    void setChanged(bool changed) { m_changed = changed; }
    void applyChanges();                                // only of what has changed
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
    QList<VERadizoSection *> m_removed;                 // still in the definition
    QHash<VERadizoSection *, VERDGroupDialog *> m_groups;               // accepted, and not yet applied
};
