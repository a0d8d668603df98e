#pragma once

class QAbstractItemView;
class QKeyEvent;

constexpr int nMsTecleando = 1000;                       // behind a letter: so long what comes belongs to what is being typed

// Enter, Return and Space activate a view's current item instead of reaching Qt's own handling.
// A space within a name that is being typed belongs to it. True when the key was one of them. While an editor is open elsewhere in the view (bEditando) they do nothing.
bool ActivaConTecla(QAbstractItemView *pView, bool bEditando, QKeyEvent const *pEvent);
