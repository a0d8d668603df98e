#pragma once

class QAbstractItemView;
class QKeyEvent;

// Letters that follow one another within this time in a list form one search text.
constexpr int nMsTecleando = 1000;

// Returns nMsTecleando plus the time that a key typed in a list had to wait because the program was busy, as the key's
// timestamp shows. May also extend QApplication::keyboardInputInterval() accordingly.
int MideTecla(QKeyEvent const *pTecla);

// Handles a key of a view. Enter, Return and Space activate the current item. While a search text is being typed, Space
// belongs to it, and Backspace removes its last letter. True: the key was one of these. bEditando: an editor is open in the
// view. Then an item is only activated if the view itself has the focus.
bool ActivaConTecla(QAbstractItemView *pView, bool bEditando, QKeyEvent const *pEvent);
