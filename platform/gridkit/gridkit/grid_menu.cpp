/*
 * Builds the grid's context menu anew for each request and carries out the chosen entry.
 * contextMenuEvent finds the point and the column under it, has the add methods fill the menu in
 * turn, and then offers it to the slots of contextMenu, which may change it or take over. The
 * entries do nothing until they are triggered; then they alter a copy of the sort rules or of the
 * filter and hand it back whole, or set the column and the options directly. The column may be
 * null, and then the entries that need one are left out.
 */
#include "grid.h"
#include "gridcelleditors.h"
#include "gridmodelcontroller.h"
#include "gridviewbase.h"
#include <QContextMenuEvent>
#include <QDialog>
#include <QDialogButtonBox>
#include <QFormLayout>
#include <QMenu>

namespace GridKit {

// The grid is the context of the connection, so the slot is dropped if the grid goes away. A slot
// may take the new checked state as a bool or leave it out. The action is returned so that the
// caller can disable it.
template <typename Slot> static QAction *addChoice(QMenu &menu, QString const &text, bool checked, Grid *grid, Slot slot)
{
    QAction *action = menu.addAction(text);
    action->setCheckable(true);
    action->setChecked(checked);
    QObject::connect(action, &QAction::triggered, grid, slot);
    return action;
}

void Grid::contextMenuEvent(QContextMenuEvent *event)
{
    if (m_view->options().mainMenuDisabled() || !m_view->model()) {
        // An ignored event goes on to the parent widget, which may show a menu of its own.
        event->ignore();
        return;
    }
    QPoint point = viewport()->mapFromGlobal(event->globalPos());
    if (event->reason() == QContextMenuEvent::Keyboard) {
        // Scrolling comes first because the rectangles below depend on what is on screen.
        scrollToLine(m_view->focusedLine());
        const QRect cell = visualRect(model()->index(m_view->focusedRowIndex(), m_view->focusedColumnIndex()));
        const QRect line = lineRect(m_view->focusedLine());
        // Takes the middle of the focused cell. A focused line without such a cell, for example a
        // group title, gives a point just inside its top left corner, and if there is no line
        // either, the body does.
        point = !cell.isEmpty() ? cell.center() : (line.isEmpty() ? bodyRect() : line).topLeft() + QPoint(20, 10);
    }
    QMenu menu;                                           // no parent: the grid may be deleted while the menu is open
    ContextMenuEventArgs args {hitTest(point), &menu, viewport()->mapToGlobal(point)};
    GridColumnBase *column = m_view->getColumn(args.hitInfo.column);
    // Pictures can be neither sorted nor filtered by value: the sorting entries are left out, and
    // addFilterEntries() gets null.
    if (column && !column->holdsPictures())
        addSortingEntries(menu, column);
    addColumnEntries(menu, column);
    addFilterEntries(menu, column && !column->holdsPictures() ? column : nullptr, args.hitInfo.row);
    addSummaryEntries(menu, column);
    // A slot of contextMenu may delete the grid. The menu and the arguments are on the stack and
    // outlive it, but m_view must not be used again until alive has been tested.
    const QPointer<Grid> alive(this);
    emit m_view->contextMenu(&args);
    if (alive && !args.handled)
        menu.exec(args.globalPos);
}

void Grid::addSortingEntries(QMenu &menu, GridColumnBase *column)
{
    const int index = column->index();
    const std::pair<int, QString> orders[] = {{Ascending, tr("Orden &ascendente")}, {Descending, tr("Orden &descendente")},
                                              {Unsorted, tr("Sin &ordenar")}};
    for (auto const &[order, text] : orders) {
        // A structured binding cannot be captured by name in C++17, hence the copy of order.
        addChoice(menu, text, column->sortOrder() == order, this, [this, index, order = order] {
            GridSortRules rules;
            for (GridSortRule const &rule : m_view->modelController()->sortRules()) {
                // A new order replaces the sorting by other columns but not the rules of grouped
                // ones. With groups by column 1 and sorting by column 3, choosing ascending for
                // column 5 keeps 1, drops 3 and adds 5. Choosing no order keeps all the others and
                // affects this column alone.
                if (order == Unsorted || m_view->getColumn(rule.column)->groupIndex() >= 0)
                    rules.push_back(rule);
            }
            rules.setOrder(index, order);
            m_view->modelController()->setSortRules(rules);
        });
    }
    menu.addSeparator();
    addChoice(menu, tr("A&grupar por esta columna"), column->groupIndex() >= 0, this, [this, index](bool grouped) {
        // The number of columns as the place puts the new group behind all existing ones; -1 takes
        // the column out of the groups.
        m_view->groupBy(index, grouped ? m_view->columnCount() : -1);
    })->setEnabled(m_view->options().columnMovingEnabled());
    menu.addSeparator();
}

void Grid::addColumnEntries(QMenu &menu, GridColumnBase *column)
{
    const auto show = [this](GridColumnBase *which, bool visible) {
        which->setVisible(visible);
        emit m_view->columnsUpdated();
    };
    // With a single column left in the geometry hiding is disabled, so the grid never loses its
    // last title through this menu; a hidden column can still be shown.
    const bool movable = m_view->options().columnMovingEnabled(), several = m_view->geometry().columns().size() > 1;
    if (column)
        menu.addAction(tr("Oc&ultar esta columna"), this, [=] { show(column, false); })->setEnabled(movable && several && column->isVisible());
    QMenu *columns = menu.addMenu(tr("&Columnas"));
    for (GridColumnBase *each : m_view->columnsByPlace()) {
        // A single ampersand in a menu text marks the shortcut letter, so a caption such as A&B
        // has to be passed as A&&B to appear unchanged.
        addChoice(*columns, each->caption().replace(QLatin1Char('&'), QLatin1String("&&")), each->isVisible(), this,
                  [=](bool visible) { show(each, visible); })->setEnabled(movable && (several || !each->isVisible()));
    }
    if (m_view->options().columnSizingEnabled())
        menu.addAction(m_bestFit);
    menu.addSeparator();
}

void Grid::addFilterEntries(QMenu &menu, GridColumnBase *column, int row)
{
    using C = GridFilterCondition;
    GridModelController *controller = m_view->modelController();
    // Adds to the filter that is set when the entry is triggered, so conditions chosen one after
    // the other accumulate.
    const auto add = [controller](C const &condition) {
        GridFilter filter = controller->filter();
        filter.push_back(condition);
        controller->setFilter(filter);
    };
    if (column) {
        const int index = column->index();
        // The sample decides which conditions are offered and fills the editor. Over a title there
        // is no row, so the focused row is used, or row 0 if none has the focus.
        const QVariant sample = controller->valueAt(row >= 0 ? row : qMax(m_view->focusedRowIndex(), 0), index);
        if (row >= 0)
            menu.addAction(tr("Filtrar por este &valor"), this, [=] { add({index, C::Equal, sample}); });
        QMenu *conditions = menu.addMenu(tr("&Filtrar"));
        // A truth value has only two possible operands, so both are offered directly and no dialog
        // is needed.
        if (sample.userType() == QMetaType::Bool) {
            for (const bool value : {true, false})
                conditions->addAction(column->editorRepository()->valueToText(value), this, [=] { add({index, C::Equal, value}); });
        } else {
            const std::pair<C::Operator, QString> operators[] = {
                {C::Equal, tr("Igual a")}, {C::NotEqual, tr("Distinto de")}, {C::Contains, tr("Contiene")},
                {C::BeginsWith, tr("Empieza por")}, {C::Less, tr("Menor que")}, {C::Greater, tr("Mayor que")}};
            for (auto const &[op, text] : operators) {
                conditions->addAction(text + QLatin1String("..."), this, [=, op = op, text = text] {
                    // Contains and BeginsWith compare text whatever the type of the column, so
                    // they start from an empty text and not from the sample. An invalid operand
                    // means that the dialog was cancelled, and the filter stays as it is.
                    if (const QVariant operand = askOperand(column, text, op == C::Contains || op == C::BeginsWith ? QString() : sample);
                        operand.isValid())
                        add({index, op, operand});
                });
            }
            conditions->addAction(tr("Vacío"), this, [=] { add({index, C::Empty, {}}); });
        }
    }
    menu.addAction(tr("&Quitar el filtro"), this, [controller] { controller->setFilter({}); })->setEnabled(controller->filter().isActive());
    menu.addSeparator();
}

QVariant Grid::askOperand(GridColumnBase const *column, QString const &label, QVariant const &sample)
{
    // The dialog belongs to the grid and exec() runs an event loop. If the grid is deleted
    // meanwhile, the dialog goes with it and this pointer becomes null.
    const QPointer<QDialog> dialog = new QDialog(this);
    dialog->setWindowTitle(tr("Filtrar por %1").arg(column->caption()));
    QWidget *editor = createValueEditor(editorTypeOf(AutoEditor, sample), sample, dialog);
    editor->setMinimumWidth(220);
    // Called by name because the class of the editor depends on the value; an editor without such
    // a slot is simply not selected.
    QMetaObject::invokeMethod(editor, "selectAll");
    auto *buttons = new QDialogButtonBox(QDialogButtonBox::Ok | QDialogButtonBox::Cancel);
    connect(buttons, &QDialogButtonBox::accepted, dialog, &QDialog::accept);
    connect(buttons, &QDialogButtonBox::rejected, dialog, &QDialog::reject);
    auto *layout = new QFormLayout(dialog);
    layout->addRow(label, editor);
    layout->addRow(buttons);
    // The editor is a child of the dialog, so it may be read only while the dialog exists.
    // Otherwise the result is invalid, and the caller then leaves the controller alone.
    const QVariant operand = dialog->exec() == QDialog::Accepted && dialog ? valueOfEditor(editor) : QVariant();
    delete dialog;
    return operand;
}

void Grid::addSummaryEntries(QMenu &menu, GridColumnBase *column)
{
    GridTableViewOptions *options = &m_view->options();
    if (column) {
        const bool amounts = isAmount(m_view->modelController()->valueAt(qMax(m_view->focusedRowIndex(), 0), column->index()));
        // The types are bits that can be combined. A column of text gets Minimum, Maximum and
        // Count, so the sum and the average do not appear in its menu.
        const int possible = column->holdsPictures() ? Count : amounts ? AllSummaries : Minimum | Maximum | Count;
        const std::pair<int, QString> types[] = {{Sum, tr("Suma")}, {Minimum, tr("Mínimo")}, {Maximum, tr("Máximo")},
                                                 {Count, tr("Número de fichas")}, {Average, tr("Media")}, {NoSummary, tr("Ninguno")}};
        QMenu *summaries = menu.addMenu(tr("&Total de esta columna"));
        for (auto const &[type, text] : types) {
            // A type of 0 skips this test and is offered for every column.
            if (type && !(type & possible & column->dataBinding()->supportedSummaryTypes()))
                continue;
            addChoice(*summaries, text, column->footerSummary() == type, this, [=, type = type] {
                column->setFooterSummary(type);
                column->setDefaultGroupSummary(type);
                // Choosing a summary also shows the line of totals; choosing none does not hide
                // it, because other columns may still need it.
                options->setFooterSummaryVisible(type || options->footerSummaryVisible());
            });
        }
    }
    addChoice(menu, tr("&Panel de grupos"), options->groupsHeader(), this, [options](bool shown) { options->setGroupsHeader(shown); });
    addChoice(menu, tr("&Línea de totales"), options->footerSummaryVisible(), this,
              [options](bool shown) { options->setFooterSummaryVisible(shown); });
}

}
