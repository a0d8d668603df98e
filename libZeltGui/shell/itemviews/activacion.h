#pragma once

class QAbstractItemView;
class QKeyEvent;

constexpr int nMsTecleando = 1000;                       // behind a letter: so long what comes belongs to what is being typed

// The same for this key of a list: longer by what it had to wait for the program, as its own time tells. All searches go by it.
int MideTecla(QKeyEvent const *pTecla);

// Enter, Return and Space activate a view's current item instead of reaching Qt's own handling.
// A space within a name that is being typed belongs to it, and Backspace takes back its last letter. True when the key was one of them. While an editor is open elsewhere in the view (bEditando) they do nothing.
bool ActivaConTecla(QAbstractItemView *pView, bool bEditando, QKeyEvent const *pEvent);
