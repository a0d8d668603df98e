#include "vclistview.h"
#include "activacion.h"

VCListView::VCListView(QWidget *pParent)
    : QListView(pParent)
{
}

void VCListView::keyPressEvent(QKeyEvent *pEvent)
{
    if (!ActivaConTecla(this, state() == EditingState, pEvent))
        QListView::keyPressEvent(pEvent);
}
