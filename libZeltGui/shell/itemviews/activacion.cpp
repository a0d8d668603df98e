#include "activacion.h"
#include <QAbstractItemView>
#include <QKeyEvent>

bool ActivaConTecla(QAbstractItemView *pView, bool bEditando, QKeyEvent const *pEvent)
{
    const int nTecla = pEvent->key();
    if (nTecla != Qt::Key_Return && nTecla != Qt::Key_Enter && nTecla != Qt::Key_Space)
        return false;
    const QModelIndex actual = pView->currentIndex();
    if (actual.isValid() && (!bEditando || pView->hasFocus()))
        emit pView->activated(actual);
    return true;
}
