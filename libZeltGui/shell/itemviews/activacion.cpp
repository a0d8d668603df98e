/*
 * Decides whether a key typed in an item view belongs to a search text or activates the current
 * item. ActivaConTecla() asks MideTecla() how long a letter still counts as recent and compares
 * that with its own timer. The timers are static, so all views share one typing state.
 */
#include "activacion.h"
#include <QAbstractItemView>
#include <QApplication>
#include <QElapsedTimer>
#include <QKeyEvent>

int MideTecla(QKeyEvent const *pTecla)
{
    static QElapsedTimer trasLetra;
    static ulong nHora = 0;                              // timestamp of the last letter
    const int nEntre = int(pTecla->timestamp() - nHora);
    // Keys stamped 300 ms apart but handled 900 ms apart give a wait of 600, so 1600 is returned.
    const int nEspera = nHora && pTecla->timestamp() && nEntre >= 0 ? qMax(0, int(trasLetra.elapsed()) - nEntre) : 0;
    if (nEspera && QApplication::keyboardInputInterval())
        QApplication::setKeyboardInputInterval(nMsTecleando + nEspera);
    if (!pTecla->text().trimmed().isEmpty()) {
        trasLetra.start();
        nHora = pTecla->timestamp();
    }
    return nMsTecleando + nEspera;
}

bool ActivaConTecla(QAbstractItemView *pView, bool bEditando, QKeyEvent const *pEvent)
{
    static QElapsedTimer ultimaLetra;
    const int nTecla = pEvent->key();
    const int nTecleando = MideTecla(pEvent);
    // Read before the restart below, or a Backspace that carries text would count itself as recent
    // typing.
    const bool bEscribiendo = ultimaLetra.isValid() && !ultimaLetra.hasExpired(nTecleando);
    if (!pEvent->text().trimmed().isEmpty())
        ultimaLetra.start();
    if (nTecla >= Qt::Key_Home && nTecla <= Qt::Key_PageDown)               // an arrow has chosen another row
        ultimaLetra.invalidate();
    const bool bBorra = nTecla == Qt::Key_Backspace && QApplication::keyboardInputInterval();        // 0: a new search text begins
    if ((nTecla == Qt::Key_Space || bBorra) && bEscribiendo && !bEditando) {
        ultimaLetra.start();
        pView->keyboardSearch(bBorra ? QStringLiteral("\b") : pEvent->text());       // Backspace may come without text
        return true;
    }
    if (nTecla != Qt::Key_Return && nTecla != Qt::Key_Enter && nTecla != Qt::Key_Space)
        return false;
    const QModelIndex actual = pView->currentIndex();
    if (actual.isValid() && (!bEditando || pView->hasFocus()))
        emit pView->activated(actual);
    // The key counts as handled even if no item was activated.
    return true;
}
