#include "vcdragcombobox.h"
#include "inicioarrastre.h"
#include <QPointer>

VCDragComboBox::VCDragComboBox(QWidget *pParent)
    : QComboBox(pParent)
{
}

void VCDragComboBox::mousePressEvent(QMouseEvent *pEvent)
{
    if (pEvent->button() == Qt::LeftButton)
        dragStartPos = pEvent->pos();
    QComboBox::mousePressEvent(pEvent);
}

void VCDragComboBox::mouseMoveEvent(QMouseEvent *pEvent)
{
    if (!EsInicioArrastre(pEvent, dragStartPos)) {
        QWidget::mouseMoveEvent(pEvent);
        return;
    }
    const QPointer<VCDragComboBox> vivo(this);                       // the drop may close the window
    emit iniciarDrag(this);
    if (vivo)
        mouseReleaseEvent(pEvent);                       // ends the pressed state: the drag took the real release
}
