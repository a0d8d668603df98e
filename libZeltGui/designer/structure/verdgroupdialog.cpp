/*
 * Copies the groups of one detail into rows and edits them there; the row order is the nesting
 * order. The variables that a group resets have no mapped widget: they are one comma-separated
 * text in a cell, which two methods exchange with the check marks in listVars. add() creates a
 * group in the definition at once and records it in m_added, while remove() only deletes the row.
 * applyChanges() writes the rows back and finds the removed groups by comparing the detail with
 * the rows; discardChanges() takes out the groups in m_added.
 */
#include "verdgroupdialog.h"
#include "designer/data/verdreferences.h"
#include "designer/expressions/verdexpressionbuilderdialog.h"
#include "designer/expressions/verdonecolumn.h"
#include "designer/expressions/verdwordcompleter.h"
#include "designer/verddocument.h"
#include "designer/verdformgeometry.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizovariable.h"
#include <QDataWidgetMapper>

VERDGroupDialog::VERDGroupDialog(VERDDocument *document, VERadizoSection *detail, QWidget *parent)
    : VERDListDialog(ColumnCount, parent), m_document(document), m_detail(detail)
{
    setupUi(this);
    setWindowTitle(tr("Data grouping [%1]").arg(detail->id));
    for (VERadizoGroup *group : qAsConst(detail->groups))
        appendModel(group, rowCount());
    // The entries must exist before setList(), which selects the first row and thereby sets their
    // check marks.
    setupListVars();
    setUpCompleter();
    map({{groupID, IdColumn}, {wGroupExp, ExpressionColumn}, {cbHeader, HeaderColumn}, {cbFooter, FooterColumn},
         {cbReprint, ReprintColumn}, {spHeader, HeaderHeightColumn}, {spFooter, FooterHeightColumn},
         {cbPrintOnNewPage, NewPageColumn}, {pageBreakCond, PageBreakColumn}});
    setList(listGroups, {gbGroup, gbHF, gbBreak, listVars});
    connect(listVars, &QListWidget::itemChanged, this, &VERDGroupDialog::updateModelFromVarList);
    connect(panelButtons->btnAdd, &QPushButton::clicked, this, &VERDGroupDialog::add);
    connect(panelButtons->btnRemove, &QPushButton::clicked, this, &VERDGroupDialog::remove);
    connect(panelButtons->btnUp, &QPushButton::clicked, this, &VERDGroupDialog::up);
    connect(panelButtons->btnDown, &QPushButton::clicked, this, &VERDGroupDialog::down);
    connect(btnExpBuild, &QToolButton::clicked, this, &VERDGroupDialog::openExpressionBuilder);
    VERDFormGeometry::keep(this, splitter);
}

void VERDGroupDialog::appendModel(VERadizoGroup *group, int row)
{
    const VERadizoSection *header = group->header();
    const VERadizoSection *footer = group->footer();
    setCells(row, {{IdColumn, group->groupId()}, {ExpressionColumn, group->expression()},
                   {HeaderColumn, header != nullptr}, {HeaderHeightColumn, header ? header->height : 0.0},
                   {FooterColumn, footer != nullptr}, {FooterHeightColumn, footer ? footer->height : 0.0},
                   {ReprintColumn, group->repeatHeaderOnNextPage()}, {ResetVariablesColumn, group->resetVarList()},
                   {NewPageColumn, group->startsOnNewPage()}, {PageBreakColumn, group->pageBreakExp()}});
    // The flag stays false even for a new group: here, m_added tells which groups are new.
    m_model->setItem(row, PointerColumn, new GroupItem(group, false));
}

void VERDGroupDialog::setupListVars()
{
    for (VERadizoVariable const *variable : m_document->reportDef()->orderedVariables()) {
        if (variable->scope() != VERadizoVariable::Group)
            continue;
        auto *entry = new QListWidgetItem(variable->id());
        entry->setCheckState(Qt::Unchecked);
        listVars->addItem(entry);
    }
}

void VERDGroupDialog::setUpCompleter()
{
    QStringList words {QStringLiteral("%CONST")};
    m_document->loadDataSourceColumnNames(words, nullptr);
    auto *completer = new VERDWordCompleter(words, this);
    completer->setCaseSensitivity(Qt::CaseInsensitive);
    wGroupExp->setCompleter(completer);
}

void VERDGroupDialog::setCurrentGroup(VERadizoGroup *group)
{
    for (int row = 0; row < rowCount(); row++) {
        if (item(row)->object == group)
            selectRow(row);
    }
}

void VERDGroupDialog::slotItemChanged(QModelIndex const &current, QModelIndex const &previous)
{
    // This moves the mapper, whose row is currentRow(). In the other order, the check marks would
    // be those of the group just left.
    VERDListDialog::slotItemChanged(current, previous);
    updateVarListFromModel();
}

void VERDGroupDialog::updateVarListFromModel()
{
    // Otherwise a changed mark would call updateModelFromVarList(), which knows only the listed
    // variables: if b is listed and x isn't, the cell b,x could shrink to b just by being
    // selected.
    const QSignalBlocker notByTheUser(listVars);
    const QStringList ticked = text(currentRow(), ResetVariablesColumn).split(QLatin1Char(','), Qt::SkipEmptyParts);
    for (int i = 0; i < listVars->count(); i++)
        listVars->item(i)->setCheckState(ticked.contains(listVars->item(i)->text()) ? Qt::Checked : Qt::Unchecked);
}

void VERDGroupDialog::updateModelFromVarList()
{
    QStringList ticked;
    for (int i = 0; i < listVars->count(); i++) {
        if (listVars->item(i)->checkState() == Qt::Checked)
            ticked.append(listVars->item(i)->text());
    }
    setCells(currentRow(), {{ResetVariablesColumn, ticked.join(QLatin1Char(','))}});
}

// Cancel restores the list as it was when the dialog was opened.
int VERDGroupDialog::exec()
{
    QStandardItemModel before;
    for (int row = 0; row < rowCount(); row++) {
        QList<QStandardItem *> cells;
        // clone() needs an item in each cell, so appendModel() must also fill any column that is
        // added later. The copy of a GroupItem points to the same group.
        for (int column = 0; column < ColumnCount; column++)
            cells.append(m_model->item(row, column)->clone());
        before.appendRow(cells);
    }
    groupID->setFocus();                                // otherwise the last button keeps the focus, and Enter presses it
    const int result = VERDListDialog::exec();
    if (result != Accepted) {
        // Only the rows are restored. Groups added meanwhile stay in the definition and in m_added
        // until applyRemovals() or discardChanges() takes them out.
        m_model->removeRows(0, rowCount());
        while (before.rowCount() > 0)
            m_model->appendRow(before.takeRow(0));
        selectRow(0);
    }
    return result;
}

void VERDGroupDialog::add()
{
    const int row = rowCount();
    VERadizoGroup *group = m_document->reportDef()->addGroup(m_detail);
    qCDebug(veradizoLog, "Add group %p", static_cast<void *>(group));
    group->setId(tr("Group%1").arg(row));
    m_added.insert(group);
    appendModel(group, row);
    // The group has no sections yet, so appendModel() has put false and 0 into these cells.
    // applyRow() creates the sections if the boxes are still ticked then.
    setCells(row, {{HeaderColumn, true}, {HeaderHeightColumn, 4.0}, {FooterColumn, true}, {FooterHeightColumn, 4.0}});
    QStringList ofGroups;                               // with only one detail, its first group resets all listed variables
    for (int i = 0; i < listVars->count() && row == 0 && m_document->reportDef()->details().size() == 1; i++)
        ofGroups.append(listVars->item(i)->text());
    setCells(row, {{ResetVariablesColumn, ofGroups.join(QLatin1Char(','))}});
    tabWidget->setCurrentWidget(tabGroupProp);
    selectForTyping(row, groupID);
}

// The group itself stays in the definition until applyRemovals() finds no row for it, so that
// Cancel can bring the row back.
void VERDGroupDialog::remove()
{
    if (currentRow() >= 0)
        removeCurrentRow();
}

void VERDGroupDialog::openExpressionBuilder()
{
    mapper->submit();
    const int type = VERadizoItem::DataSource;
    if (const auto built = VERDExpressionBuilderDialog::build(m_document, this, {type}, {type, wGroupExp->text()}))
        setCells(currentRow(), {{ExpressionColumn, built->text}});
}

bool VERDGroupDialog::check()
{
    // Collects the sections that applyRow() would remove. A group that has no header or footer
    // anyway adds a null pointer.
    QList<VERadizoSection *> removed;
    for (int row = 0; row < rowCount(); row++) {
        if (!cell(row, HeaderColumn).toBool())
            removed.append(item(row)->object->header());
        if (!cell(row, FooterColumn).toBool())
            removed.append(item(row)->object->footer());
    }
    if (!m_document->mayRemove(removed, this))
        return false;
    // This doesn't keep the dialog open: the result is true in any case.
    for (int row = 0; row < rowCount(); row++)
        VERDOneColumn::tellIfCalculation(this, text(row, ExpressionColumn));
    return true;
}

void VERDGroupDialog::applyRow(int row)
{
    VERadizoDef *def = m_document->reportDef();
    VERadizoGroup *group = item(row)->object;
    group->setId(text(row, IdColumn));
    // The first row gets level 0, the third level 2.
    group->setNestedLevel(short(row));
    group->setGroupExp(text(row, ExpressionColumn));
    // An existing header is reused and only gets its height; a new one is created if there is
    // none. With the box ticked, height 4 and no header, the group gets a new header of height 4.
    // The footer works the same way.
    if (cell(row, HeaderColumn).toBool())
        (group->header() ? group->header() : def->addGroupHeader(group))->height = cell(row, HeaderHeightColumn).toDouble();
    else
        def->removeGroupHeader(group);
    if (cell(row, FooterColumn).toBool())
        (group->footer() ? group->footer() : def->addGroupFooter(group))->height = cell(row, FooterHeightColumn).toDouble();
    else
        def->removeGroupFooter(group);
    group->setReprintHeaderOnNextPage(cell(row, ReprintColumn).toBool());
    group->setStartsOnNewPage(cell(row, NewPageColumn).toBool());
    group->setResetVarList(text(row, ResetVariablesColumn));
    group->setPageBreakExp(text(row, PageBreakColumn));
}

void VERDGroupDialog::applyRemovals()
{
    // Starts with all groups of the detail and strikes out those that still have a row: with
    // groups A, B, C and rows C, A, only B is left. The copy also keeps the loop below independent
    // of changes to the detail's own list.
    QList<VERadizoGroup *> removed = m_detail->groups;
    for (int row = 0; row < rowCount(); row++)
        removed.removeOne(item(row)->object);
    QString ids;
    for (VERadizoGroup *group : qAsConst(removed)) {
        if (!m_added.contains(group))
            ids += QLatin1Char('\n') + group->groupId();
    }
    // The question names only groups that existed before. If the user refuses, these stay in the
    // definition without a row, but added ones are removed all the same.
    const bool confirmed = ids.isEmpty() || confirmRemoval(tr("Are you sure to remove group(s):%1?").arg(ids));
    for (VERadizoGroup *group : qAsConst(removed)) {
        if (confirmed || m_added.contains(group))
            m_document->reportDef()->removeGroup(m_detail, group);
    }
}

void VERDGroupDialog::applyChanges()
{
    VERDReferences renamed;
    for (int row = 0; row < rowCount(); row++) {
        // Has to come before applyRow(), which overwrites the old ID. For a new group, the ID from
        // add() was only a proposal.
        if (!m_added.contains(item(row)->object))
            VERDReferences::note(renamed.groups, item(row)->object->groupId(), text(row, IdColumn));
        applyRow(row);
    }
    renamed.rename(m_document);
    applyRemovals();
    // Cleared only now, because the loop above and applyRemovals() both need it. From here on,
    // these groups count as existing.
    m_added.clear();
    m_document->reportDef()->sortGroups(m_detail);
    m_document->updateSectionsByReportDef();
    m_document->setDocumentModified();
}

void VERDGroupDialog::discardChanges()
{
    // Other edits exist only in the rows, so nothing else has to be undone.
    for (VERadizoGroup *group : std::exchange(m_added, {}))
        m_document->reportDef()->removeGroup(m_detail, group);
}
