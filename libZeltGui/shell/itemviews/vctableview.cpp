#include "vctableview.h"
#include "activacion.h"

VCTableView::VCTableView(QWidget *pParent)
    : QTableView(pParent)
{
}

void VCTableView::keyPressEvent(QKeyEvent *pEvent)
{
    if (!ActivaConTecla(this, state() == EditingState, pEvent))
        QTableView::keyPressEvent(pEvent);
}
