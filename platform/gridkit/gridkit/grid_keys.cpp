// Keyboard input, and the editors that keys and mouse open.
#include "grid.h"
#include "gridcelleditors.h"
#include "gridmodelcontroller.h"
#include "gridviewbase.h"
#include <QApplication>
#include <QDateTimeEdit>
#include <QIdentityProxyModel>
#include <QKeyEvent>
#include <QLineEdit>

namespace GridKit {

// Tries the uses of a key in a fixed order: group titles, movement, selection, then opening an
// editor. Group titles must come before movement, or Left and Right would change the column
// instead of closing and opening the group.
void Grid::keyPressEvent(QKeyEvent *event)
{
    // Slots that run during a key may delete the grid, so members are touched afterwards only if
    // this pointer still holds.
    const QPointer<Grid> alive(this);
    const int key = event->key();
    const bool enter = key == Qt::Key_Return || key == Qt::Key_Enter;
    const bool plain = !(event->modifiers() & (Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier));
    // Early returns leave the key consumed. The branches for editors set this again, so a key
    // without effect goes on to the parent widget.
    event->accept();
    // Space keeps the mark because it switches the box; any other key that arrives here ends it.
    // Tab is offered to focusNextPrevChild() first, which still finds the mark set.
    m_atBox &= key == Qt::Key_Space;
    // Keys without text, such as arrows or F2, end the scan period. Return carries a text, so it
    // still finds the period running.
    if (event->text().isEmpty())
        m_scan = {};
    if (m_editor && !takesFromEditor(*event))
        return;
    if (groupKey(key))
        return;
    if (moveByKey(event)) {
        if (alive)
            activate(KeyboardFocus);
    } else if (event->matches(QKeySequence::SelectAll)) {
        selectAll();
    } else if (key == Qt::Key_Space && event->modifiers() == Qt::ControlModifier) {
        const int row = m_view->focusedRowIndex();
        m_view->selectRow(row, m_view->selection()->contains(row) ? Deselect : Select);
    } else if (enter && !m_scan.hasExpired()) {
        QApplication::beep();
    } else if (enter || key == Qt::Key_F2) {
        event->setAccepted(activate(enter ? Enter : KeyF2));
    } else {
        // A plain Space is printable too and takes this way, which is how it reaches a check box
        // in activate().
        const bool letter = plain && !event->text().isEmpty() && event->text().at(0).isPrint();
        event->setAccepted(letter && activate(KeyPress, event));
        if (alive && letter && !event->isAccepted())
            m_scan.setRemainingTime(1000);
    }
}

// Opens an editor for text from an input method: accented letters, or words in other scripts. Waits
// until the text is complete: the editor gets the focus, which ends composing, and some input methods
// would then send the unfinished text again.
void Grid::inputMethodEvent(QInputMethodEvent *event)
{
    // While composing, the commit string is empty and the event is left alone. Once complete, the
    // event goes through activate() to the new editor, so the first text isn't lost.
    event->setAccepted(!event->commitString().isEmpty() && state() != EditingState && activate(KeyPress, event));
}

// Input methods show their suggestions at the focused cell.
QVariant Grid::inputMethodQuery(Qt::InputMethodQuery query) const
{
    const QRect cell = visualRect(m_cells->index(m_view->focusedRowIndex(), m_view->focusedColumnIndex()));
    return query == Qt::ImCursorRectangle ? cell : QAbstractItemView::inputMethodQuery(query);
}

bool Grid::takesFromEditor(QKeyEvent const &event) const
{
    GridColumnBase const *column = m_view->getColumn(m_view->focusedColumnIndex());
    return (event.key() == Qt::Key_Up || event.key() == Qt::Key_Down) && !(event.modifiers() & Qt::ControlModifier)
        && column && !(column->editorRepository()->editorActivationPolicy() & EatingKeyEvents);
}

bool Grid::groupKey(int key)
{
    const GridOrder::Line line = m_view->order().lineAt(m_view->focusedLine());
    if (line.kind != GridOrder::Line::GroupTitle)
        return false;
    const bool opens = key == Qt::Key_Plus || key == Qt::Key_Right, closes = key == Qt::Key_Minus || key == Qt::Key_Left;
    if (!opens && !closes && key != Qt::Key_Return && key != Qt::Key_Enter)
        return false;
    // Plus and Right open, Minus and Left close, and Return toggles: on an open group both flags
    // are false and isOpen() is true, so the group is closed.
    m_view->setGroupOpen(line.index, opens || (!closes && !m_view->order().isOpen(line.index)));
    return true;
}

// True means that the key is a movement key, even if the focus was already at the edge and stayed
// there.
bool Grid::moveByKey(QKeyEvent const *event)
{
    const Qt::KeyboardModifiers keys = event->modifiers() & (Qt::ShiftModifier | Qt::ControlModifier);
    const int lines = m_view->order().lineCount(), columns = m_view->columnCount();
    const bool control = keys & Qt::ControlModifier;
    if (event->modifiers() & Qt::AltModifier)
        return false;
    switch (event->key()) {
    case Qt::Key_Up: stepLine(-1, keys); break;
    case Qt::Key_Down: stepLine(1, keys); break;
    case Qt::Key_PageUp: stepLine(-linesOnScreen(), keys); break;
    case Qt::Key_PageDown: stepLine(linesOnScreen(), keys); break;
    case Qt::Key_Left: stepColumn(-1); break;
    case Qt::Key_Right: stepColumn(1); break;
    // A step as long as the whole order reaches the first line from anywhere, since stepLine()
    // cuts it to the range. Ctrl is taken out of the modifiers because it chose the movement here
    // and should not affect the selection. The cast to void gives both branches the same type.
    case Qt::Key_Home: control ? stepLine(-lines, keys & Qt::ShiftModifier) : void(stepColumn(-columns)); break;
    case Qt::Key_End: control ? stepLine(lines, keys & Qt::ShiftModifier) : void(stepColumn(columns)); break;
    default: return false;
    }
    return true;
}

// Moves the focus by some lines, but never to a line of sums.
void Grid::stepLine(int steps, Qt::KeyboardModifiers modifiers)
{
    GridOrder const &order = m_view->order();
    const int target = qBound(0, m_view->focusedLine() + steps, qMax(order.lineCount() - 1, 0));
    for (const int step : {steps < 0 ? -1 : 1, -1}) {
        int line = target;
        while (order.lineAt(line).kind == GridOrder::Line::GroupSums)
            line += step;
        if (order.lineAt(line).kind != GridOrder::Line::None) {
            m_view->focusLine(line, modifiers);
            return;
        }
    }
}

bool Grid::stepColumn(int step)
{
    std::vector<GridGeometry::Place> const &places = m_view->geometry().columns();
    GridGeometry::Place const *place = m_view->geometry().placeOf(m_view->focusedColumnIndex());
    if (places.empty())
        return false;
    // Steps count positions among the placed columns, not column indexes. Without a focused place
    // the start is -1, so a step of 1 leads to the first column. Larger steps stop at either end.
    const int from = place ? int(place - places.data()) : -1, to = qBound(0, from + step, int(places.size()) - 1);
    m_view->setFocusedColumnIndex(places[to].index);
    return to != from;
}

// --- Editors -----------------------------------------------------------------------------------------------------------

// A slot of editorStarting() may run a modal form. Afterwards the row may have moved or be
// gone, hence the persistent index.
bool Grid::activate(int activation, QEvent *typed)
{
    const QPointer<Grid> alive(this);
    const QPersistentModelIndex index = m_cells->index(m_view->focusedRowIndex(), m_view->focusedColumnIndex());
    GridColumnBase *column = m_view->getColumn(index.column());
    if (!column || m_editor)
        return false;
    const bool box = column->editorType() == CheckBoxEditor;
    const bool blank = typed && typed->type() == QEvent::KeyPress && static_cast<QKeyEvent *>(typed)->key() == Qt::Key_Space;
    // Check boxes have a fixed policy instead of that of their repository. KeyPress belongs to it
    // only for Space, so typing a letter doesn't switch the box.
    const int policy = box ? int(ClickFocused | Click | KeyF2 | (blank ? KeyPress : 0))
                           : column->editorRepository()->editorActivationPolicy();
    const bool opens = (policy & activation) && (index.flags() & Qt::ItemIsEditable) && !column->holdsPictures();
    // An activation within Opening still sends editorStarting() for a cell that can't be edited,
    // and counts as an effect.
    if (!opens && !(activation & Opening))
        return false;
    EditorEventArgs args {GridRow(index.row()), column, activation};
    emit m_view->editorStarting(&args);
    // The slot may have deleted the grid, handled the activation itself, removed the row or moved
    // the focus; in each case no editor opens.
    if (alive && opens && !args.handled && index.isValid() && index.row() == m_view->focusedRowIndex())
        openEditor(index, typed);
    return true;
}

bool Grid::openEditor(QModelIndex const &index, QEvent *typed)
{
    GridColumnBase const *column = m_view->getColumn(index.column());
    QAbstractItemDelegate *delegate = column->editorRepository()->delegate();
    const QVariant value = delegate ? QVariant() : index.data(Qt::EditRole);
    const int type = delegate ? DelegateEditor : editorTypeOf(column->editorType(), value);
    // A check box gets no editor: its value is flipped and submitted at once. The proxy is watched
    // because writing may delete it together with the grid.
    if (type == CheckBoxEditor) {
        const QPointer<QAbstractItemModel> cells(m_cells);
        return cells->setData(index, !value.toBool()) && cells && cells->submit();
    }
    // The editor is placed at the cell's visible rectangle, so the cell has to be in sight first.
    scrollTo(index);
    // A null delegate removes an earlier one for this column, and the grid's own delegate applies
    // again.
    setItemDelegateForColumn(index.column(), delegate);
    // AllEditTriggers forces editing, which the NoEditTriggers set in the constructor would
    // otherwise prevent.
    if (type == PictureEditor || !edit(index, AllEditTriggers, nullptr) || !(m_editor = indexWidget(index)))
        return false;
    if (column->editorRepository()->editorActivationPolicy() & EatingMouseEvents)
        m_editor->setAttribute(Qt::WA_NoMousePropagation);
    QLineEdit *line = qobject_cast<QLineEdit *>(m_editor) ? static_cast<QLineEdit *>(m_editor.data()) : m_editor->findChild<QLineEdit *>();
    if (auto *date = qobject_cast<QDateTimeEdit *>(m_editor))
        date->setSelectedSection(date->sectionAt(0));     // digits replace a selected section, but not the whole text
    else if (line && (typed || column->editorRepository()->autoSelect()))
        line->selectAll();
    else if (line)
        line->end(false);
    // Passes on the key or text that opened the editor, to the inner widget if that one takes the
    // input.
    if (typed)
        QApplication::sendEvent(m_editor->focusProxy() ? m_editor->focusProxy() : m_editor.data(), typed);
    return true;
}

void Grid::commitEditor()
{
    const QPointer<Grid> alive(this);
    // Writing the value may run slots that delete the grid, hence the check before closing.
    if (m_editor)
        commitData(m_editor);
    if (alive)
        dropEditor();
}

// Closes the editor without writing its value; commitEditor() writes it first.
void Grid::dropEditor()
{
    if (m_editor)
        closeEditor(m_editor, QAbstractItemDelegate::NoHint);
}

void Grid::closeEditor(QWidget *editor, QAbstractItemDelegate::EndEditHint hint)
{
    using D = QAbstractItemDelegate;
    if (editor != m_editor)                               // called again when the editor loses the focus
        return;
    // Cleared before the base class closes the editor, because that moves the focus and leads back
    // here; the second call then returns at the check above.
    m_editor = nullptr;
    const bool goesOn = hint == D::EditNextItem || hint == D::EditPreviousItem;
    // The base class would move its own current index for these hints, which the grid doesn't use,
    // so editNext() does the moving.
    QAbstractItemView::closeEditor(editor, goesOn ? D::NoHint : hint);
    if (goesOn)
        editNext(hint == D::EditNextItem ? 1 : -1);
}

// A check box has no editor that would pass on the Tab key, so the grid moves on itself.
bool Grid::focusNextPrevChild(bool next)
{
    if (!m_atBox)
        return QAbstractItemView::focusNextPrevChild(next);
    // Cleared first, because editNext() sets it again if the next editable cell is a check box
    // too.
    m_atBox = false;
    editNext(next ? 1 : -1);
    return true;
}

// Enables input methods again: QAbstractItemView disables them, because its own current index is never set here.
void Grid::focusInEvent(QFocusEvent *event)
{
    QAbstractItemView::focusInEvent(event);
    setAttribute(Qt::WA_InputMethodEnabled);
}

void Grid::focusOutEvent(QFocusEvent *event)
{
    m_atBox = false;
    QAbstractItemView::focusOutEvent(event);
}

// Moves to the next editable cell of the record, and opens its editor. If there is none, writes the record.
void Grid::editNext(int step)
{
    const QPointer<Grid> alive(this);
    while (stepColumn(step) && alive) {
        const QModelIndex index = m_cells->index(m_view->focusedRowIndex(), m_view->focusedColumnIndex());
        GridColumnBase const *column = m_view->getColumn(index.column());
        if (!column || !(index.flags() & Qt::ItemIsEditable) || column->holdsPictures())
            continue;
        // A check box is only marked as reached. Calling openEditor() would switch its value just
        // by tabbing through.
        m_atBox = column->editorType() == CheckBoxEditor;
        if (!m_atBox)
            openEditor(index, nullptr);
        return;
    }
    if (alive)
        m_cells->submit();
}

}
