#include "activacion.h"
#include <QAbstractItemView>
#include <QElapsedTimer>
#include <QKeyEvent>

bool ActivaConTecla(QAbstractItemView *pView, bool bEditando, QKeyEvent const *pEvent)
{
    static QElapsedTimer ultimaLetra;
    const int nTecla = pEvent->key();
    const bool bEscribiendo = ultimaLetra.isValid() && !ultimaLetra.hasExpired(nMsTecleando);
    if (!pEvent->text().trimmed().isEmpty())
        ultimaLetra.start();
    if (nTecla >= Qt::Key_Home && nTecla <= Qt::Key_PageDown)               // an arrow has chosen another row
        ultimaLetra.invalidate();
    if (nTecla == Qt::Key_Space && bEscribiendo && !bEditando) {
        ultimaLetra.start();
        pView->keyboardSearch(pEvent->text());
        return true;
    }
    if (nTecla != Qt::Key_Return && nTecla != Qt::Key_Enter && nTecla != Qt::Key_Space)
        return false;
    const QModelIndex actual = pView->currentIndex();
    if (actual.isValid() && (!bEditando || pView->hasFocus()))
        emit pView->activated(actual);
    return true;
}
