/*
 * Edits the report's variables in a table with one row for each, where a hidden column holds the
 * variable itself. Input stays in the cells until applyChanges copies it into the variables. Until
 * then the dialog owns the variables it has added, and variables taken from the report are only
 * noted in m_removed. check should succeed before applyChanges, and discardChanges frees what was
 * added.
 */
#include "verdvariabledialog.h"
#include "designer/data/verdreferences.h"
#include "designer/expressions/verdonecolumn.h"
#include "designer/verddocument.h"
#include "designer/verdformgeometry.h"
#include "designer/verdmainwindow.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizovariable.h"
#include "numeros.h"
#include <QInputDialog>
#include <QMessageBox>
#include <QStyledItemDelegate>

// In the order of VERadizoVariable::ResetScope.
static QStringList scopeLabels()
{
    // The position is used both ways: appendModel turns a scope into its label, and applyRow turns
    // the label back into a scope. Page, for example, is 1.
    return {VERDVariableDialog::tr("Report"), VERDVariableDialog::tr("Page"), VERDVariableDialog::tr("Group")};
}

namespace {

// Shows combo boxes to edit function and scope in the cells of the table.
class VERDVariableItemDelegate : public QStyledItemDelegate
{
public:
    using QStyledItemDelegate::QStyledItemDelegate;

    QWidget *createEditor(QWidget *parent, QStyleOptionViewItem const &option, QModelIndex const &index) const override
    {
        // Relies on the order of the columns: ID and expression come before the function and get
        // the usual text editor.
        if (index.column() < VERDVariableDialog::FunctionColumn)
            return QStyledItemDelegate::createEditor(parent, option, index);
        auto *combo = new QComboBox(parent);
        if (index.column() == VERDVariableDialog::FunctionColumn)
            combo->addItems({"COUNT", "SUM", "STD", "AVERAGE", "MIN", "MAX"});
        else
            combo->addItems(scopeLabels());
        // Filling an empty combo box selects its first entry, which would be written over a
        // function that isn't in the list.
        combo->setCurrentIndex(-1);                     // stays -1 if the function isn't in the list
        return combo;
    }

    void setModelData(QWidget *editor, QAbstractItemModel *model, QModelIndex const &index) const override
    {
        // Without a selection the cell keeps its text. Editors that aren't combo boxes are written
        // as usual.
        if (const auto *combo = qobject_cast<QComboBox *>(editor); !combo || combo->currentIndex() >= 0)
            QStyledItemDelegate::setModelData(editor, model, index);
    }
};

}

// Gives the text for the cell, and also the text that check and applyRow compare with to see
// whether the user typed something. Both uses need the same format.
static QString initValueText(VERadizoVariable const *variable)
{
    QLocale locale;
    locale.setNumberOptions(QLocale::OmitGroupSeparator);
    return locale.toString(variable->initValue(), 'g', 15);
}

VERDVariableDialog::VERDVariableDialog(VERDDocument *document, QWidget *parent)
    : VERDListDialog(ColumnCount, parent), m_document(document)
{
    setupUi(this);
    comboScope->addItems(scopeLabels());
    setupModel();
    // Groups keep the IDs of their variables in a list separated by commas, so a comma inside an
    // ID would split it.
    keepOut(QStringLiteral(",{}"), variableID);
    map({{variableID, IdColumn}, {expression, ExpressionColumn}, {initValue, InitValueColumn}});
    mapByText(comboFunc, FunctionColumn);
    mapByText(comboScope, ScopeColumn);
    setList(tableView, {gbProp});
    setUpTable();
    connect(btnAdd, &QPushButton::clicked, this, &VERDVariableDialog::add);
    connect(btnRemove, &QPushButton::clicked, this, &VERDVariableDialog::remove);
    VERDFormGeometry::keep(this);
}

void VERDVariableDialog::setupModel()
{
    m_model->setHorizontalHeaderLabels({tr("ID"), tr("Expression"), tr("Function"), tr("Scope"), tr("Init.val.")});
    for (VERadizoVariable *variable : m_document->reportDef()->orderedVariables()) {
        appendModel(variable, rowCount(), false);
        // Remembers which variables had this scope at the start; resetWithItsGroup handles only
        // those that are new to it.
        if (variable->scope() == VERadizoVariable::Group)
            m_ofGroupBefore.insert(variable);
    }
    m_model->sort(IdColumn);
}

void VERDVariableDialog::appendModel(VERadizoVariable *variable, int row, bool isNew)
{
    setCells(row, {{IdColumn, variable->id()}, {ExpressionColumn, variable->expression()},
                   {FunctionColumn, variable->functionToName()}, {ScopeColumn, scopeLabels().at(variable->scope())},
                   {InitValueColumn, initValueText(variable)}});
    // The variable travels with its row, so sorting or removing rows can't mix up cells and
    // variables.
    m_model->setItem(row, PointerColumn, new VERDVariableItem(variable, isNew));
}

void VERDVariableDialog::setUpTable()
{
    tableView->setItemDelegate(new VERDVariableItemDelegate(this));
    tableView->hideColumn(InitValueColumn);
    tableView->hideColumn(PointerColumn);
    tableView->setColumnWidth(ExpressionColumn, 200);
    tableView->horizontalHeader()->setStretchLastSection(true);
    tableView->horizontalHeader()->setHighlightSections(false);
    tableView->verticalHeader()->hide();
}

void VERDVariableDialog::add()
{
    const int row = rowCount();
    auto *variable = new VERadizoVariable;
    // The number is the count of rows: with three rows the proposal is var3. After a removal that
    // ID may be in use already, which is left to the check for unique names.
    variable->setID(tr("var%1").arg(row));
    appendModel(variable, row, true);
    selectForTyping(row, variableID);
}

void VERDVariableDialog::remove()
{
    const VERDVariableItem *current = item(currentRow());
    if (!current)
        return;
    const QString question = tr("The report still uses the variable %1.\nRemove it all the same?");
    // Asks with the ID stored in the variable and not the one in the cell, because the report
    // still uses the old ID. A new variable isn't in the report yet, so there is no question.
    if (!current->isNew && VERDReferences::isVariableUsed(m_document, current->object->id())
        && !confirmRemoval(question.arg(current->object->id())))
        return;
    if (current->isNew) {
        qCDebug(veradizoLog, "Remove variable %p", static_cast<void *>(current->object));
        delete current->object;
    } else {
        // The report keeps the variable until applyChanges, so discarding needs no undo.
        m_removed.append(current->object);
    }
    // Comes last, because the row owns the item that current points to.
    removeCurrentRow();
}

bool VERDVariableDialog::check()
{
    for (int row = 0; row < rowCount(); row++) {
        const QString typed = text(row, InitValueColumn);
        double value;
        // Unchanged text passes without being read. The largest double, the initial value of a
        // minimum, is rounded up to 1.79769313486232e+308 with 15 digits, which is too large to be
        // read back.
        if (typed.trimmed().isEmpty() || typed == initValueText(item(row)->object) || LeeNumero(typed, QLocale(), value))
            continue;
        selectForTyping(row, initValue);
        QMessageBox::warning(this, tr("Error"), tr("%1 is no number.").arg(typed));
        return false;
    }
    if (!checkUniqueNames(variableID))
        return false;
    // Only informs the user; the result of the check doesn't depend on it. It runs last, so that
    // it isn't shown for input that is refused.
    for (int row = 0; row < rowCount(); row++)
        VERDOneColumn::tellIfCalculation(this, text(row, ExpressionColumn));
    return true;
}

void VERDVariableDialog::applyRow(int row)
{
    VERadizoVariable *variable = item(row)->object;
    // The initial value of a minimum is the largest number, which no other function can use.
    const double before = variable->function() == VERadizoVariable::Min ? 0 : variable->initValue();
    // Must be compared before the setters run, while the variable still gives the text that its
    // cell was filled with.
    const bool typed = text(row, InitValueColumn) != initValueText(variable);
    variable->setID(text(row, IdColumn));
    variable->setExpression(text(row, ExpressionColumn));
    variable->setFunction(text(row, FunctionColumn));
    // A label that isn't found gives -1, which becomes 0, the scope Report.
    variable->setScope(VERadizoVariable::ResetScope(qMax(0, scopeLabels().indexOf(text(row, ScopeColumn)))));
    double value = before;
    // Only typed text is read. Otherwise the number is kept as it was, since the cell shows just
    // 15 digits: a third would come back as 0.333333333333333.
    if (typed)
        LeeNumero(text(row, InitValueColumn), QLocale(), value);
    variable->setInitValue(value);
}

// Removes variables first and adds new ones last: a renamed variable may get the ID of a removed one, and
// a new variable the old ID of a renamed one.
void VERDVariableDialog::applyChanges()
{
    VERadizoDef *def = m_document->reportDef();
    // Emptying the list at the same time keeps a second call from removing the same variables
    // again.
    for (VERadizoVariable *variable : std::exchange(m_removed, {})) {
        qCDebug(veradizoLog, "Remove variable %p", static_cast<void *>(variable));
        def->removeVariable(variable);
    }
    VERDReferences renamed;
    for (int row = 0; row < rowCount(); row++) {
        // Notes the old ID before applyRow overwrites it. New variables are left out, as they had
        // no earlier ID in the report.
        if (!item(row)->isNew)
            VERDReferences::note(renamed.variables, item(row)->object->id(), text(row, IdColumn));
        applyRow(row);
    }
    renamed.rename(m_document);
    def->refileVariables();
    for (int row = 0; row < rowCount(); row++) {
        // Clears the mark as the definition takes the variable, so that neither a later call adds
        // it again nor discardChanges deletes it.
        if (std::exchange(item(row)->isNew, false))
            def->addVariable(item(row)->object);
    }
    // Runs after renaming and adding, because the groups' lists are searched for the final IDs.
    for (int row = 0; row < rowCount(); row++)
        resetWithItsGroup(item(row)->object);
    m_document->setDocumentModified();
    m_document->updateDataSourceTree(m_document->mainWindow()->dataSourceTree(), false, true, false, true);
}

// The scope Group alone doesn't reset a variable: a group must have it in its list. If the scope is new, adds the variable to
// the only group, or asks the user for one.
void VERDVariableDialog::resetWithItsGroup(VERadizoVariable const *variable)
{
    const bool wasOfGroup = m_ofGroupBefore.contains(variable);
    QMap<QString, VERadizoGroup *> groups;
    for (VERadizoSection const *detail : m_document->reportDef()->details()) {
        for (VERadizoGroup *group : detail->groups) {
            // Compares whole IDs, so var1 isn't found in a list that has only var10.
            if (group->resetVarList().split(QLatin1Char(',')).contains(variable->id()))
                return;
            // The detail's ID in front keeps groups with the same ID in different details apart.
            groups.insert(detail->id + QLatin1Char('.') + group->groupId(), group);
        }
    }
    // A variable that had the scope Group from the start is left alone, even if no group lists it,
    // so the user isn't asked about it at every change.
    if (wasOfGroup || variable->scope() != VERadizoVariable::Group || groups.isEmpty())
        return;
    QString chosen = groups.firstKey();
    if (groups.size() > 1)
        chosen = QInputDialog::getItem(this, windowTitle(), tr("Group whose end resets %1:").arg(variable->id()), groups.keys(), 0, false);
    if (VERadizoGroup *group = groups.value(chosen)) {
        const QString list = group->resetVarList();
        // The comma is added only behind existing entries: "a" and "b" give "a,b", while an empty
        // list becomes just "b".
        group->setResetVarList(list.isEmpty() ? variable->id() : list + QLatin1Char(',') + variable->id());
    }
}

void VERDVariableDialog::discardChanges()
{
    for (int row = 0; row < rowCount(); row++) {
        // Variables of the report are skipped, as they don't belong to the dialog. Clearing the
        // mark keeps a second call from deleting a variable twice.
        if (!std::exchange(item(row)->isNew, false))
            continue;
        qCDebug(veradizoLog, "(discard) Remove variable %p", static_cast<void *>(item(row)->object));
        delete item(row)->object;
    }
}
