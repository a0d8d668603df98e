/*
 * Keeps a wheel turn over an unfocused box from changing its selection.
 */
#include "vcombobox.h"
#include <QWheelEvent>

void VComboBox::wheelEvent(QWheelEvent *pEvento)
{
    if (hasFocus())
        QComboBox::wheelEvent(pEvento);
    else
        pEvento->ignore();
}
