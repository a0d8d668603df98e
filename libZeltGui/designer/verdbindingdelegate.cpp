#include "verdbindingdelegate.h"
#include "verdbinding.h"
#include <QEvent>

void VERDBindingDelegate::setEditorData(QWidget *editor, QModelIndex const &index) const
{
    const QVariant value = index.data(Qt::EditRole);
    if (VERDBinding::shown(editor) != value)            // keeps cursor and undo of an editor that has just committed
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

// Only commits on loss of focus. Return and Escape are left to the dialog.
bool VERDBindingDelegate::eventFilter(QObject *editor, QEvent *event)
{
    if (event->type() == QEvent::FocusOut && editor->isWidgetType())
        emit commitData(static_cast<QWidget *>(editor));
    return false;
}
