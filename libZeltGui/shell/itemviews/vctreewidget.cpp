#include "vctreewidget.h"
#include "vctreeview.h"

VCTreeWidget::VCTreeWidget(QWidget *pParent)
    : QTreeWidget(pParent)
{
}

QModelIndex VCTreeWidget::moveCursor(CursorAction accion, Qt::KeyboardModifiers modificadores)
{
    const QModelIndex siguiente = VCTreeView::moveCursor(this, accion, modificadores);
    return siguiente.isValid() ? siguiente : QTreeWidget::moveCursor(accion, modificadores);
}
