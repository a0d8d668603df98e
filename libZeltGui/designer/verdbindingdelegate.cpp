#include "verdbindingdelegate.h"
#include "verdbinding.h"
#include <QEvent>

void VERDBindingDelegate::setEditorData(QWidget *editor, QModelIndex const &index) const
{
    const QVariant value = index.data(Qt::EditRole);
    if (VERDBinding::shown(editor) != value)            // an editor that has just committed keeps its cursor and its undo
        VERDBinding::show(editor, value);
    m_shown.insert(editor, VERDBinding::shown(editor));
}

void VERDBindingDelegate::setModelData(QWidget *editor, QAbstractItemModel *model, QModelIndex const &index) const
{
    const QVariant entered = VERDBinding::shown(editor);
    if (entered == m_shown.value(editor))
        return;
    m_shown.insert(editor, entered);
    model->setData(index, entered, Qt::EditRole);
}

// Keys are left alone: Return and Escape are the dialog's.
bool VERDBindingDelegate::eventFilter(QObject *editor, QEvent *event)
{
    if (event->type() == QEvent::FocusOut && editor->isWidgetType())
        emit commitData(static_cast<QWidget *>(editor));
    return false;
}
