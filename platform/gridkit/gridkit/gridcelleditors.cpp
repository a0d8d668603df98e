/*
 * Picks, fills and reads the editors that open in grid cells. The column's type or, where that
 * leaves it open, the kind of value selects the widget, and the value then passes in and out
 * through the widget's Qt user property. The delegate remembers in m_shown what the new editor
 * reports, and on commit it writes to the model only what differs from that. As there is a single
 * m_shown, it describes the editor created last.
 */
#include "gridcelleditors.h"
#include "editormomento.h"
#include "editornumero.h"
#include "grid.h"
#include "gridcolumnbase.h"
#include "gridvalues.h"
#include "gridviewbase.h"
#include <QKeyEvent>
#include <QLineEdit>
#include <QMetaProperty>
#include <QPlainTextEdit>

namespace GridKit {

int editorTypeOf(int columnType, QVariant const &value)
{
    // These two types name no widget, so the value decides. Any other type wins, whatever the cell
    // contains.
    if (columnType != AutoEditor && columnType != DelegateEditor)
        return columnType;
    switch (value.userType()) {
    case QMetaType::Bool: return CheckBoxEditor;
    case QMetaType::QDate: return DateEditor;
    case QMetaType::QTime: return TimeEditor;
    case QMetaType::QDateTime: return DateTimeEditor;
    case QMetaType::QIcon:
    case QMetaType::QImage: return PictureEditor;
    default: return isAmount(value) ? NumericEditor : StringEditor;
    }
}

namespace {
// Shows as many decimals as the number has.
class NumberEditor : public VEditorReal
{
public:
    explicit NumberEditor(QWidget *parent) : VEditorReal(parent)
    {
        // Near 1e15 a double has steps of 0.125, so the eight decimals are only meaningful for
        // much smaller numbers.
        setRange(-1e15, 1e15);
        setDecimals(8);
    }
    QString textFromValue(double value) const override
    {
        if (HayTextoSinLeer())
            return VEditorReal::textFromValue(value);
        // The shortest form turns 2.50000000 into 2.5, and 'f' avoids exponents. Without group
        // separators, digits can be inserted or deleted without leaving a separator in the wrong
        // place.
        return locale().toString(value, 'f', QLocale::FloatingPointShortest).remove(locale().groupSeparator());
    }
};

template <typename Editor> QWidget *withCalendar(QWidget *parent)
{
    auto *editor = new Editor(parent);
    editor->setCalendarPopup(true);
    editor->setDateTime(QDate::currentDate().startOfDay());                  // shown if the cell has no date
    return editor;
}

// Shared by all grids. While it is null, the editors below are used; a new maker affects only
// editors created later.
DateEditorMaker dateEditorMaker = nullptr;
}

void setDateEditorMaker(DateEditorMaker maker) { dateEditorMaker = maker; }

QWidget *createValueEditor(int type, QVariant const &value, QWidget *parent)
{
    // The maker is asked first, and only for the two date types. If it returns null, the switch
    // creates the usual editor; otherwise -1 skips creation.
    QWidget *editor = dateEditorMaker && (type == DateTimeEditor || type == DateEditor) ? dateEditorMaker(type, parent) : nullptr;
    switch (editor ? -1 : type) {
    case MemoEditor: editor = new QPlainTextEdit(parent); break;
    case NumericEditor: editor = new NumberEditor(parent); break;
    case DateTimeEditor: editor = withCalendar<VEditorMomento<QDateTimeEdit>>(parent); break;
    case DateEditor: editor = withCalendar<VEditorMomento<QDateEdit>>(parent); break;
    case TimeEditor: editor = new VEditorMomento<QTimeEdit>(parent); break;
    case -1: break;
    // Types without a case, such as CheckBoxEditor and PictureEditor, get a line edit too.
    default: editor = new QLineEdit(parent);
    }
    // The user property is the one that a Qt widget declares as its main value: text for
    // QLineEdit, plainText for QPlainTextEdit. This makes one line enough for all types, and
    // valueOfEditor() reads the same property back.
    editor->metaObject()->userProperty().write(editor, value);
    return editor;
}

QVariant valueOfEditor(QWidget const *editor) { return editor->metaObject()->userProperty().read(editor); }

GridCellDelegate::GridCellDelegate(Grid *grid) : QStyledItemDelegate(grid), m_grid(grid) {}

QWidget *GridCellDelegate::createEditor(QWidget *parent, QStyleOptionViewItem const &, QModelIndex const &index) const
{
    const QVariant value = index.data(Qt::EditRole);
    GridColumnBase const *column = m_grid->rootView()->getColumn(index.column());
    QWidget *editor = createValueEditor(editorTypeOf(column->editorType(), value), value, parent);
    // A QPlainTextEdit keeps its frame, because it may reach beyond its cell, and it has no
    // alignment property.
    if (!qobject_cast<QPlainTextEdit *>(editor)) {
        editor->setProperty("frame", false);
        editor->setProperty("alignment", int(column->textAlignment()));
    }
    column->editorRepository()->prepareEditor(editor);
    // Read from the editor, not taken from the model, and only after the preparer has run. A cell
    // without a date opens with today's date, for example; compared with the model's empty value,
    // that would count as a change by the user.
    m_shown = valueOfEditor(editor);
    return editor;
}

void GridCellDelegate::setModelData(QWidget *editor, QAbstractItemModel *model, QModelIndex const &index) const
{
    // Typed text may not have become the spin box's value yet, and reading the property would then
    // return the old one.
    if (auto *spinBox = qobject_cast<QAbstractSpinBox *>(editor))
        spinBox->interpretText();
    const QVariant value = valueOfEditor(editor);
    // After a successful write a second commit of the same value does nothing. If the model
    // refuses it, m_shown stays, so that the next commit tries again.
    if (value != m_shown && model->setData(index, value))
        m_shown = value;
}

void GridCellDelegate::updateEditorGeometry(QWidget *editor, QStyleOptionViewItem const &option, QModelIndex const &) const
{
    QRect rect = option.rect;
    if (qobject_cast<QPlainTextEdit *>(editor)) {
        // A long text gets at least five lines. If it would pass the lower edge, it moves up with
        // its height unchanged: 80 pixels from y = 380 in a viewport of 400 begin at 320 instead.
        rect.setHeight(qMax(rect.height(), 5 * option.fontMetrics.lineSpacing()));
        rect.moveBottom(qMin(rect.bottom(), m_grid->viewport()->height() - 1));
    }
    editor->setGeometry(rect);
}

// In a long text Enter begins a new line, and Ctrl+Enter ends editing.
bool GridCellDelegate::eventFilter(QObject *editor, QEvent *event)
{
    // The base class would commit and close the editor when it loses the focus. Skipping its
    // filter here keeps the editor open.
    if (event->type() == QEvent::FocusOut && EstaEnOtroPrograma())
        return false;
    auto const *key = event->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(event) : nullptr;
    if (key && qobject_cast<QAbstractSpinBox *>(editor) && m_grid->takesFromEditor(*key)) {
        // Returning true keeps the key from the editor. An ignored key event goes on to the parent
        // widget, an accepted one ends here.
        event->setAccepted(!TerminaDeTeclear(static_cast<QWidget *>(editor)));         // an invalid text stays
        return true;
    }
    auto *text = qobject_cast<QPlainTextEdit *>(editor);
    if (!text || !key || (key->key() != Qt::Key_Return && key->key() != Qt::Key_Enter) || !(key->modifiers() & Qt::ControlModifier))
        return QStyledItemDelegate::eventFilter(editor, event);
    // The order matters: the view reads the editor on commitData and may dispose of it on
    // closeEditor.
    emit commitData(text);
    emit closeEditor(text, SubmitModelCache);
    return true;
}

}
