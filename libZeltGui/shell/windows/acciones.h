#pragma once
#include <QLatin1String>
#include <qnamespace.h>

class QAction;
class QKeySequence;

// With bToolTip the action's tip shows the keys: "Cortar (Ctrl+X)".
void SetShortcutToAction(QAction *pAction, QKeySequence const &teclas, Qt::ShortcutContext contexto, bool bToolTip);

// One of Qt's print-preview pictures, by its name there ("zoom-in", "page-setup"…).
void setupActionIconQtPrintPreview(QAction *pAction, QLatin1String const &szNombre);
